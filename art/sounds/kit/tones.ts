import { RATE, type Random, silence, type Wave } from './wave.ts'

/** One of the ways in which a struck or plucked thing swings. `fall` is the time in which it loses 60 dB. */
export type Mode = { hertz: number; level: number; fall: number }

/** Strings, bars, bells, plates: everything that is hit once and then rings by itself. */
export function ring(modes: Mode[], seconds: number): Wave {
  const wave = silence(seconds)
  for (const { hertz, level, fall } of modes) {
    if (hertz > 15_000 || Math.abs(level) < 1e-4) continue
    const turn = (2 * Math.PI * hertz) / RATE
    const keep = 10 ** (-3 / (fall * RATE))
    const c1 = 2 * keep * Math.cos(turn)
    const c2 = -keep * keep
    let before = 0
    let now = level * keep * Math.sin(turn)
    const end = Math.min(wave.length, Math.ceil(fall * 1.2 * RATE))
    for (let i = 1; i < end; i++) {
      wave[i] += now
      const next = c1 * now + c2 * before
      before = now
      now = next
    }
  }
  return wave
}

export type Breath = {
  hertz: number
  /** Until the player stops; the tone then fades. */
  seconds: number
  /** Strength of the overtones, from the first on. */
  overtones: number[]
  attack: number
  release: number
  /** How much of each next overtone is left, at the softest and at full strength: loud is bright. */
  soft: number
  bright: number
  /** Vibrato, in parts of the pitch; it sets in late. */
  vibrato?: number
  /** How much stronger the tone starts: the tongue's push. */
  accent?: number
  /** Where the pitch comes from, in semitones below the note. */
  scoop?: number
  random: Random
}

/** Winds, bowed strings, voices, whistling: everything that a player keeps sounding. */
export function breathe(tone: Breath): Wave {
  const {
    hertz,
    seconds,
    overtones,
    attack,
    release,
    soft,
    bright,
    vibrato = 0,
    accent = 0,
    scoop = 0,
    random,
  } = tone
  const wave = silence(seconds + release)
  const isHeard = (level: number, i: number) => hertz * (i + 1) < 12_000 && level * bright ** i > 0.003
  const levels = Float64Array.from(overtones.slice(0, overtones.findLastIndex(isHeard) + 1))
  const speed = 4.8 + random() * 0.8
  const start = random()
  // The hand is never quite still.
  const drift = [0.31, 0.73, 1.27].map(rate => ({ rate, from: random() * 2 * Math.PI }))
  let angle = 0
  let [pitch, strength, goal] = [1, 0, 0]
  for (let i = 0; i < wave.length; i++) {
    if (i % 16 === 0) {
      const time = i / RATE
      const wobble = drift.reduce(
        (sum, { rate, from }) => sum + Math.sin(rate * 2 * Math.PI * time + from),
        0,
      )
      const late = Math.min(1, Math.max(0, (time - 0.18) / 0.5))
      const wave = Math.sin(2 * Math.PI * (speed * time + start))
      pitch = 1 + vibrato * late * wave + 0.0008 * wobble - 0.0578 * scoop * Math.exp(-time / 0.045)
      const rise = time < attack ? 0.5 - 0.5 * Math.cos((Math.PI * time) / attack) : 1
      const left = (seconds + release - time) / release
      const fall = left < 1 ? 0.5 - 0.5 * Math.cos(Math.PI * Math.max(0, left)) : 1
      // Players lean into a long note and let it go.
      const lean = Math.sin((Math.PI * Math.min(time, seconds)) / seconds) * Math.min(1, seconds)
      const push = accent * Math.exp(-time / 0.09)
      goal = rise * fall * (0.8 + 0.2 * lean + push + 0.02 * wobble + vibrato * 6 * late * wave)
    }
    strength += (goal - strength) * 0.05
    const clear = Math.min(0.96, soft + (bright - soft) * strength)
    angle += (2 * Math.PI * hertz * pitch) / RATE
    const step = 2 * clear * Math.cos(angle)
    const square = clear * clear
    let [first, second] = [0, 0]
    for (let k = levels.length - 1; k >= 0; k--) {
      const next = levels[k] + step * first - square * second
      second = first
      first = next
    }
    wave[i] = strength * first * Math.sin(angle)
  }
  return wave
}
