import { type Mode, ring } from './tones.ts'
import { blend, filter, noise, RATE, type Random, shape, silence, strike, type Wave } from './wave.ts'

/** Modes from `[hertz, level, fall]`, each a little off: no two strokes are alike. */
const modes = (random: Random, list: number[][], tune = 1): Mode[] =>
  list.map(([hertz, level, fall]) => ({
    hertz: hertz * tune * (0.985 + 0.03 * random()),
    level: level * (0.8 + 0.4 * random()),
    fall,
  }))

const tap = (random: Random, hertz: number, seconds: number) =>
  filter(strike(noise(seconds * 1.5, random), 0.0006, seconds), 'band', hertz, 0.9)

// ---- metal ----

/** A coin that lands on others. */
export const coin = (random: Random) => {
  const tune = 0.85 + 0.4 * random()
  const disc = [
    [3650, 0.5, 0.3],
    [3705, 0.4, 0.26],
    [6320, 0.45, 0.2],
    [8500, 0.3, 0.14],
    [11900, 0.2, 0.08],
  ]
  return blend([ring(modes(random, disc, tune), 0.35), 0.5], [tap(random, 5200, 0.01), 0.35])
}

/** Levers and springs in a till. */
export const clank = (random: Random) =>
  blend(
    [
      ring(
        modes(random, [
          [820, 0.6, 0.09],
          [1430, 0.7, 0.12],
          [2380, 0.6, 0.09],
          [3900, 0.4, 0.05],
        ]),
        0.15,
      ),
      0.5,
    ],
    [tap(random, 2200, 0.02), 0.6],
  )

export const latch = (random: Random) => {
  const wave = silence(0.4)
  const parts = [
    [0, 0.6, 1],
    [0.09, 0.8, 0.85],
    [0.2, 1, 1.15],
  ]
  for (const [at, gain, tune] of parts) {
    const tongue = modes(
      random,
      [
        [640, 0.6, 0.07],
        [1750, 0.6, 0.06],
        [3100, 0.5, 0.05],
        [4600, 0.3, 0.03],
      ],
      tune,
    )
    const part = blend([ring(tongue, 0.1), 0.5], [tap(random, 1900, 0.012), 0.5])
    part.forEach((value, i) => {
      wave[Math.round(at * RATE) + i] += value * gain
    })
  }
  return wave
}

// ---- wood ----

/** Something heavy and soft meets wood. `force` up to 1 makes it brighter. */
export const thump = (random: Random, force: number) =>
  blend(
    [
      ring(
        modes(random, [
          [118, 1, 0.16],
          [196, 0.8, 0.12],
          [345, 0.6 * force, 0.09],
          [610, 0.4 * force, 0.06],
        ]),
        0.2,
      ),
      0.6,
    ],
    [tap(random, 500, 0.03), 0.5 * force],
  )

/** Knuckles on a door. */
export const knock = (random: Random) =>
  blend(
    [
      ring(
        modes(random, [
          [142, 0.5, 0.16],
          [236, 1, 0.15],
          [388, 0.9, 0.11],
          [570, 1.3, 0.09],
          [930, 1.2, 0.07],
          [1620, 0.8, 0.04],
        ]),
        0.25,
      ),
      0.6,
    ],
    [tap(random, 1500, 0.015), 1.1],
  )

/** A nail rings higher the deeper it sits. */
export const hammer = (random: Random, tune: number) =>
  blend(
    [
      ring(
        modes(random, [
          [176, 1, 0.12],
          [318, 0.9, 0.1],
          [640, 0.6, 0.07],
        ]),
        0.2,
      ),
      0.6,
    ],
    [
      ring(
        modes(
          random,
          [
            [1480, 0.5, 0.1],
            [2660, 0.5, 0.13],
            [4250, 0.35, 0.1],
          ],
          tune,
        ),
        0.2,
      ),
      0.6,
    ],
    [tap(random, 2000, 0.012), 1.1],
  )

/** One stroke of a hand saw: teeth catch the board, faster in the middle. */
export function saw(random: Random, forward: boolean): Wave {
  const length = forward ? 0.25 : 0.21
  const wave = noise(length, random)
  let teeth = 0
  for (let i = 0; i < wave.length; i++) {
    const speed = Math.sin((Math.PI * i) / wave.length)
    teeth += ((forward ? 150 : 120) * speed) / RATE
    wave[i] *= speed * (0.25 + 0.75 * (1 - (teeth % 1)) ** 2)
  }
  const board = filter(wave.slice(), 'band', forward ? 760 : 640, 1.5)
  return blend([filter(filter(wave, 'band', forward ? 2700 : 2200, 0.6), 'low', 7000), 0.8], [board, 0.8])
}

/** An old hinge sticks and slips, faster and slower. */
export function creak(random: Random, seconds: number): Wave {
  const wave = silence(seconds)
  let [phase, wobble] = [0, 0]
  for (let i = 0; i < wave.length; i++) {
    const part = i / wave.length
    if (i % 400 === 0) wobble = wobble * 0.8 + (random() - 0.5) * 0.3
    phase += (58 + 65 * Math.sin(part * Math.PI * 0.8) ** 2 * (1 + wobble)) / RATE
    if (phase >= 1) {
      phase -= 1
      wave[i] = (0.6 + 0.4 * random()) * Math.sin(Math.PI * part) ** 0.7
    }
  }
  const hinge = [
    [430, 6, 1],
    [880, 9, 0.8],
    [1540, 9, 0.6],
    [2450, 8, 0.35],
  ]
  return blend(
    ...hinge.map(([hertz, focus, gain]) => [filter(wave.slice(), 'band', hertz, focus), gain * 6] as const),
  )
}

// ---- small things ----

/** A key, a switch, a peg. */
export const click = (random: Random, hertz: number) =>
  blend(
    [
      ring(
        modes(
          random,
          [
            [1, 0.8, 0.035],
            [1.83, 0.6, 0.028],
            [3.1, 0.4, 0.018],
          ].map(([ratio, ...rest]) => [ratio * hertz, ...rest]),
        ),
        0.05,
      ),
      0.6,
    ],
    [tap(random, hertz * 1.6, 0.006), 0.6],
  )

/** A soft tone that glides, like a bubble or a drop. */
export function drop(from: number, to: number, seconds: number): Wave {
  const wave = silence(seconds)
  let angle = 0
  for (let i = 0; i < wave.length; i++) {
    const part = i / wave.length
    angle += (2 * Math.PI * from * (to / from) ** part) / RATE
    wave[i] = (Math.sin(angle) + 0.15 * Math.sin(2 * angle)) * Math.min(1, part / 0.12) * (1 - part) ** 2
  }
  return wave
}

// ---- paper and air ----

/** Something light moves through the air or over a table; its pitch tells from where to where. */
export const slide = (random: Random, seconds: number, from: number, to: number) =>
  filter(
    filter(
      shape(noise(seconds, random), [
        [0, 0],
        [seconds * 0.45, 1],
        [seconds, 0],
      ]),
      'high',
      500,
    ),
    'band',
    (time: number) => from * (to / from) ** (time / seconds),
    0.9,
  )

/** Paper that is torn or pressed: many tiny cracks. */
export function crumple(random: Random, seconds: number): Wave {
  const wave = silence(seconds)
  for (let at = 0; at < wave.length - 200; at += 30 + random() ** 3 * 900) {
    const size = random() ** 3 * Math.sin((Math.PI * at) / wave.length)
    const length = 20 + random() * 120
    for (let i = 0; i < length; i++) wave[Math.floor(at) + i] += (random() * 2 - 1) * size * (1 - i / length)
  }
  return filter(filter(wave, 'high', 1100), 'low', 8500)
}

// ---- weather ----

/** Rain on a street and a window sill, coming and going. */
export function rainfall(random: Random, seconds: number): Wave {
  const far = filter(filter(noise(seconds, random), 'high', 700), 'low', 5200)
  const near = silence(seconds)
  // Drops sing briefly as they close over air.
  for (let at = 0; at < near.length; at += -Math.log(1 - random()) * RATE * 0.006) {
    const hertz = 900 + 4200 * random() ** 1.5
    const length = Math.min(near.length - Math.floor(at), RATE * (0.003 + 0.009 * random()))
    const size = 0.9 * random() ** 4
    for (let i = 0; i < length; i++)
      near[Math.floor(at) + i] +=
        size * (1 - i / length) ** 2 * Math.sin((2 * Math.PI * hertz * i * (1 + i / length / 6)) / RATE)
  }
  const gust = [random(), random()]
  const wave = blend([far, 0.16], [near, 0.9])
  return wave.map((value, i) => {
    const time = i / RATE
    const wind = 1 + 0.16 * Math.sin(time * 0.9 + gust[0] * 6) + 0.1 * Math.sin(time * 2.3 + gust[1] * 6)
    return value * wind * Math.min(1, time / 0.6, (seconds - time) / 3) ** 1.5
  })
}

/** Far away, behind the roofs. */
export function thunder(random: Random): Wave {
  const wave = noise(6, random)
  let level = 0
  let goal = 1
  for (let i = 0; i < wave.length; i++) {
    if (i % 6000 === 0) goal = random() ** 2 * 1.2
    level += (goal - level) * 0.00025
    const time = i / RATE
    wave[i] *= level * Math.min(1, time / 0.25) * Math.max(0, 1 - time / 6) ** 1.5
  }
  return blend(
    [filter(filter(wave.slice(), 'low', 170), 'low', 170), 5],
    [filter(wave, 'band', 330, 0.8), 0.5],
  )
}
