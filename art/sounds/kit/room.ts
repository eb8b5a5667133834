import { filter, noise, RATE, seeded, silence, type Wave } from './wave.ts'

/** The fast Fourier transform of `size` values, a power of two. It works in place. */
function fourier(size: number) {
  const cos = Float64Array.from({ length: size / 2 }, (_, i) => Math.cos((2 * Math.PI * i) / size))
  const sin = Float64Array.from({ length: size / 2 }, (_, i) => -Math.sin((2 * Math.PI * i) / size))
  return (real: Float64Array, imaginary: Float64Array) => {
    for (let i = 1, j = 0; i < size; i++) {
      let bit = size >> 1
      for (; j & bit; bit >>= 1) j ^= bit
      j ^= bit
      if (i < j) {
        ;[real[i], real[j]] = [real[j], real[i]]
        ;[imaginary[i], imaginary[j]] = [imaginary[j], imaginary[i]]
      }
    }
    for (let half = 1; half < size; half *= 2) {
      const stride = size / 2 / half
      for (let block = 0; block < size; block += 2 * half)
        for (let k = 0, i = block; k < half; k++, i++) {
          const c = cos[k * stride]
          const s = sin[k * stride]
          const j = i + half
          const re = real[j] * c - imaginary[j] * s
          const im = real[j] * s + imaginary[j] * c
          real[j] = real[i] - re
          imaginary[j] = imaginary[i] - im
          real[i] += re
          imaginary[i] += im
        }
    }
  }
}

export type Room = { seconds: number /** Above this pitch the walls swallow the sound. */; bright: number }

/** What comes back from a hand clap at the left and the right ear. */
function clap({ seconds, bright }: Room): Wave[] {
  return [11, 12].map(seed => {
    const random = seeded(seed)
    const echo = silence(seconds * 1.1)
    // High tones die first: three bands with a time each.
    for (const [low, high, time] of [
      [180, 700, 1],
      [700, bright * 0.6, 0.8],
      [bright * 0.6, bright, 0.45],
    ]) {
      const band = filter(filter(noise(seconds * 1.1, random), 'high', low), 'low', high)
      for (let i = 0; i < band.length; i++) {
        const at = i / RATE
        echo[i] += band[i] * 10 ** ((-3 * at) / (seconds * time)) * (1 - Math.exp(-at / 0.02))
      }
    }
    // The first walls.
    for (let n = 0; n < 9; n++) {
      const at = 0.006 + 0.055 * ((n + random()) / 9)
      echo[Math.round(at * RATE)] += (n % 2 ? -1 : 1) * 1.1 * (1 - at * 9)
    }
    const energy = Math.sqrt(echo.reduce((sum, value) => sum + value * value, 0))
    return echo.map(value => value / energy)
  })
}

/** The room's answer to `source` at both ears. The answer to a loop's end is heard at its beginning. */
export function echo(source: Wave, room: Room): Wave[] {
  const claps = clap(room)
  const size = 2 ** Math.ceil(Math.log2(claps[0].length * 2))
  const length = size - claps[0].length
  const transform = fourier(size)
  // Both ears at once: one is the real part, the other the imaginary one.
  const [wallReal, wallImaginary] = claps.map(wave => {
    const padded = new Float64Array(size)
    padded.set(wave)
    return padded
  })
  transform(wallReal, wallImaginary)
  const left: Wave = new Float32Array(source.length)
  const right: Wave = new Float32Array(source.length)
  for (let from = 0; from < source.length; from += length) {
    const real = new Float64Array(size)
    const imaginary = new Float64Array(size)
    real.set(source.subarray(from, from + length))
    if (!real.some(value => value)) continue
    transform(real, imaginary)
    for (let i = 0; i < size; i++) {
      const re = real[i] * wallReal[i] - imaginary[i] * wallImaginary[i]
      // Parts swapped: the same transform then leads back.
      real[i] = real[i] * wallImaginary[i] + imaginary[i] * wallReal[i]
      imaginary[i] = re
    }
    transform(real, imaginary)
    for (let i = 0, at = from; i < size; i++, at++) {
      if (at >= source.length) at -= source.length
      left[at] += imaginary[i] / size
      right[at] += real[i] / size
    }
  }
  return [left, right]
}
