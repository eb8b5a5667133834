import type { Instrument, Touch } from './instruments.ts'
import { type Mode, ring } from './tones.ts'
import { blend, filter, noise, RATE, type Random, seeded, shape, strike, type Wave } from './wave.ts'

/** A drummer never hits twice the same: four takes of each stroke, made once, follow one another by chance. */
function takes(play: (random: Random, force: number) => Wave): Instrument {
  const made = new Map<string, Wave>()
  return ({ random, force }: Touch) => {
    const take = Math.floor(random() * 4)
    const level = Math.round(force * 10) / 10
    const key = `${take} ${level}`
    let wave = made.get(key)
    if (!wave) {
      wave = play(seeded(take * 100 + 7), level).map(value => value * level)
      made.set(key, wave)
    }
    return wave
  }
}

/** Wire brush, laid on the snare drum. */
export const brushTap = takes((random, force) =>
  blend(
    [filter(filter(strike(noise(0.2, random), 0.004, 0.11 + 0.05 * force), 'high', 900), 'low', 6500), 0.8],
    [
      ring(
        [
          { hertz: 192, level: 1, fall: 0.12 },
          { hertz: 331, level: 0.6, fall: 0.08 },
        ],
        0.15,
      ),
      0.22,
    ],
  ),
)

/** Wire brush, drawn over the skin in half a circle. */
export const brushSweep = takes(random => {
  const length = 0.5 + 0.08 * random()
  return filter(
    filter(
      shape(noise(length, random), [
        [0, 0],
        [length * 0.6, 0.9],
        [length, 0],
      ]),
      'high',
      1500,
    ),
    'low',
    (seconds: number) => 3800 + 2400 * Math.sin((seconds / length) * Math.PI),
  )
})

/** The many tones of a thin plate, thickening upwards. */
function plate(random: Random, low: number, high: number, count: number, fall: number): Mode[] {
  return Array.from({ length: count }, (_, i) => {
    const hertz = low * (high / low) ** ((i + random()) / count)
    return {
      hertz,
      level: ((0.4 + random()) * (hertz / low) ** 0.25) / Math.sqrt(count),
      fall: fall * (0.5 + random()) * (low / hertz) ** 0.25,
    }
  })
}

export const ride = takes((random, force) =>
  blend(
    [ring(plate(random, 640, 11000, 110, 1.3 + force), 2), 0.4],
    [filter(strike(noise(0.08, random), 0.0005, 0.05), 'band', 5200, 0.8), 0.5],
  ),
)

export const hiHat = takes(random =>
  blend(
    [filter(ring(plate(random, 2500, 12000, 40, 0.12), 0.15), 'high', 2500), 0.7],
    [filter(strike(noise(0.1, random), 0.001, 0.06), 'high', 6000), 0.35],
  ),
)

/** A cymbal rolled with soft mallets, swelling and dying. */
export const swell = takes(random =>
  filter(
    shape(blend([ring(plate(random, 300, 8000, 90, 9), 3.6), 1], [noise(3.6, random), 0.12]), [
      [0, 0],
      [1.4, 0.9],
      [3.6, 0],
    ]),
    'high',
    500,
  ),
)

export const kick = takes(random => {
  const wave = noise(0.3, random)
  let angle = 0
  for (let i = 0; i < wave.length; i++) {
    const seconds = i / RATE
    angle += (2 * Math.PI * (52 + 60 * Math.exp(-seconds / 0.02))) / RATE
    wave[i] = Math.sin(angle) * Math.min(1, seconds / 0.003) * Math.exp(-seconds / 0.07)
  }
  return blend([wave, 1], [filter(strike(noise(0.03, random), 0.001, 0.02), 'band', 900), 0.3])
})

/** The stick's side on the rim. */
export const rim = takes((random, force) =>
  blend(
    [
      ring(
        [
          { hertz: 455, level: 0.5, fall: 0.07 },
          { hertz: 1120, level: 0.8, fall: 0.06 },
          { hertz: 1790, level: 0.7 * force, fall: 0.05 },
          { hertz: 2740, level: 0.4 * force, fall: 0.03 },
        ],
        0.1,
      ),
      0.8,
    ],
    [filter(strike(noise(0.01, random), 0.0003, 0.008), 'band', 2400), 0.4],
  ),
)

export const shaker = takes(random =>
  filter(
    filter(
      shape(noise(0.11, random), [
        [0, 0],
        [0.03, 0.9],
        [0.06, 0.5],
        [0.11, 0],
      ]),
      'high',
      4200,
    ),
    'low',
    9500,
  ),
)

/** Finger, thumb, palm: two sounds so close that they are one. */
export const snap = takes(random => {
  const finger = filter(strike(noise(0.1, random), 0.0006, 0.05), 'band', 2300 + 300 * random(), 2.5)
  const palm = filter(strike(noise(0.1, random), 0.0006, 0.07), 'band', 1250 + 100 * random(), 2)
  const wave: Wave = new Float32Array(finger.length + 400)
  finger.forEach((value, i) => {
    wave[i] += value * 0.6
    wave[i + 330] += palm[i]
  })
  return wave
})
