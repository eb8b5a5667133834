/** Samples in a second. */
export const RATE = 44100

/** One channel of sound. */
export type Wave = Float32Array<ArrayBuffer>

export const silence = (seconds: number): Wave => new Float32Array(Math.ceil(seconds * RATE))

/** Chance that falls the same way in every run: a sound made again is the same file. */
export type Random = () => number
export function seeded(seed: number): Random {
  let state = Math.imul(seed + 1, 0x9e3779b1)
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

export function noise(seconds: number, random: Random): Wave {
  const wave = silence(seconds)
  for (let i = 0; i < wave.length; i++) wave[i] = random() * 2 - 1
  return wave
}

/** A curve through points `[seconds, value]`, straight between them and level outside. */
export type Curve = readonly (readonly [number, number])[]
export function follow(curve: Curve, seconds: number): number {
  let [from, value] = curve[0]
  for (const [until, next] of curve) {
    if (seconds < until) return value + ((next - value) * Math.max(0, seconds - from)) / (until - from || 1)
    from = until
    value = next
  }
  return value
}

/** Shapes the loudness; the curve's values are squared, which ears take as even. */
export function shape(wave: Wave, curve: Curve): Wave {
  for (let i = 0; i < wave.length; i++) wave[i] *= follow(curve, i / RATE) ** 2
  return wave
}

/** A hit: up in `rise` seconds, then falling by 60 dB in `fall`. */
export function strike(wave: Wave, rise: number, fall: number): Wave {
  for (let i = 0; i < wave.length; i++) {
    const seconds = i / RATE
    wave[i] *= Math.min(1, seconds / rise) * 10 ** ((-3 * seconds) / fall)
  }
  return wave
}

/** The sum of waves that begin together. */
export function blend(...parts: (readonly [Wave, number])[]): Wave {
  const sum: Wave = new Float32Array(Math.max(...parts.map(([wave]) => wave.length)))
  for (const [wave, gain] of parts) for (let i = 0; i < wave.length; i++) sum[i] += wave[i] * gain
  return sum
}

export type Filter = 'low' | 'high' | 'band'
/**
 * Lets the part below, above or around `hertz` through. A filter that moves takes a function of the time in seconds.
 * `focus` above 0.7 stresses the region itself.
 */
export function filter(
  wave: Wave,
  kind: Filter,
  hertz: number | ((seconds: number) => number),
  focus = 0.7,
): Wave {
  const damping = 1 / focus
  let [g, a1, a2, a3, s1, s2] = [0, 0, 0, 0, 0, 0]
  const tune = (frequency: number) => {
    g = Math.tan((Math.PI * Math.min(frequency, RATE * 0.45)) / RATE)
    a1 = 1 / (1 + g * (g + damping))
    a2 = g * a1
    a3 = g * a2
  }
  if (typeof hertz === 'number') tune(hertz)
  for (let i = 0; i < wave.length; i++) {
    if (typeof hertz === 'function' && i % 32 === 0) tune(hertz(i / RATE))
    const input = wave[i]
    const rest = input - s2
    const band = a1 * s1 + a2 * rest
    const low = s2 + a2 * s1 + a3 * rest
    s1 = 2 * band - s1
    s2 = 2 * low - s2
    wave[i] = kind === 'low' ? low : kind === 'band' ? damping * band : input - damping * band - low
  }
  return wave
}
