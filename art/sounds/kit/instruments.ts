import { breathe, type Mode, ring } from './tones.ts'
import { blend, filter, noise, RATE, type Random, strike, type Wave } from './wave.ts'

/** `seconds` is how long the note is held; `force` runs from 0 to 1. */
export type Touch = { hertz: number; seconds: number; force: number; random: Random }
export type Instrument = (touch: Touch) => Wave

/** Ends a ringing note at its written end, within `release` seconds. */
function damp(wave: Wave, seconds: number, release: number): Wave {
  const from = Math.round(seconds * RATE)
  const end = Math.min(wave.length, from + Math.round(release * RATE))
  for (let i = from; i < end; i++) wave[i] *= Math.cos(((i - from) / (end - from)) * (Math.PI / 2)) ** 2
  return wave.slice(0, end)
}

/** A soft hammer or finger needs a moment; without it every note begins with a click. */
function soften(wave: Wave, seconds: number): Wave {
  const count = Math.round(seconds * RATE)
  for (let i = 0; i < count; i++) wave[i] *= 0.5 - 0.5 * Math.cos((Math.PI * i) / count)
  return wave
}

const thud = (random: Random, hertz: number, seconds: number) =>
  filter(strike(noise(seconds, random), 0.002, seconds), 'band', hertz, 1.2)

// ---- struck ----

/** Metal bars over tubes; a fan makes the tone breathe. */
export const vibraphone: Instrument = ({ hertz, seconds, force, random }) => {
  const fall = 7 * (440 / hertz) ** 0.6
  const bar = ring(
    [
      { hertz, level: 1, fall },
      { hertz: hertz * 3.98, level: 0.36 * force, fall: fall * 0.13 },
      { hertz: hertz * 9.9, level: 0.22 * force ** 2, fall: 0.14 },
    ],
    Math.min(fall, seconds + 0.7),
  )
  const start = random()
  for (let i = 0; i < bar.length; i++)
    bar[i] *= 0.87 + 0.13 * Math.sin(2 * Math.PI * ((4.6 * i) / RATE + start))
  return damp(soften(blend([bar, 1], [thud(random, 700, 0.03), 0.16 * force]), 0.0025), seconds + 0.1, 0.5)
}

/** Plucked steel teeth on a small wooden box. */
export const musicBox: Instrument = ({ hertz, force, random }) => {
  const fall = 1.9 * (880 / hertz) ** 0.5
  return soften(
    blend(
      [
        ring(
          [
            { hertz, level: 1, fall },
            { hertz: hertz * 2.002, level: 0.16, fall: fall * 0.5 },
            { hertz: hertz * 6.27, level: 0.14 * force, fall: 0.25 },
            { hertz: hertz * 0.5, level: 0.05, fall: 0.2 },
          ],
          fall,
        ),
        1,
      ],
      [thud(random, 2600, 0.02), 0.2 * force],
    ),
    0.0012,
  )
}

export const marimba: Instrument = ({ hertz, force, random }) => {
  const fall = 1.1 * (220 / hertz) ** 0.6
  return soften(
    blend(
      [
        ring(
          [
            { hertz, level: 1, fall },
            { hertz: hertz * 3.93, level: 0.45 * force, fall: fall * 0.3 },
            { hertz: hertz * 9.2, level: 0.18 * force, fall: 0.05 },
          ],
          fall,
        ),
        1,
      ],
      [thud(random, 480, 0.03), 0.3 * force],
    ),
    0.002,
  )
}

/** A hand bell or the bell on a counter. */
export const bell: Instrument = ({ hertz, force }) => {
  const modes = [
    [0.5, 0.25, 1.3],
    [1, 1, 1],
    [1.003, 0.5, 0.9],
    [2.0, 0.5, 0.7],
    [2.76, 0.4, 0.5],
    [4.07, 0.3, 0.35],
    [5.43, 0.25, 0.25],
    [8.2, 0.12, 0.12],
  ]
  const fall = 2.4 * (1000 / hertz) ** 0.4
  return soften(
    ring(
      modes.map(([ratio, level, time]) => ({
        hertz: hertz * ratio,
        level: level * (ratio > 2 ? force : 1) * 0.6,
        fall: fall * time,
      })),
      fall,
    ),
    0.0008,
  )
}

// ---- strings ----
type Strings = {
  /** Where the string is hit or plucked, as a part of its length. */
  place: number
  /** Overtones above this pitch fade out. */
  bright: number
  /** Time in which the deepest tone loses 60 dB, and the pitch at which that time is halved. */
  fall: number
  half: number
  stiff: number
}
function string(hertz: number, { place, bright, fall, half, stiff }: Strings): Mode[] {
  const modes: Mode[] = []
  for (let k = 1; k <= 40; k++) {
    const pitch = k * hertz * Math.sqrt(1 + stiff * k * k)
    const level = (Math.sin(k * Math.PI * place) / k ** 0.8) * Math.exp(-pitch / bright)
    if (pitch > bright * 6) break
    modes.push({ hertz: pitch, level, fall: fall / (1 + pitch / half) })
  }
  return modes
}

/** A piano with a strip of felt between hammers and strings. */
export const piano: Instrument = ({ hertz, seconds, force, random }) => {
  const settings = { place: 0.12, bright: 700 + 2300 * force + hertz, half: 900, stiff: 0.0003 }
  const fall = 9 * (130 / hertz) ** 0.5
  // Of the three strings of a note two die soon, and one sings on, a little out of tune.
  const first = string(hertz, { ...settings, fall: fall * 0.35 })
  const second = string(hertz * 1.0005, { ...settings, fall })
  for (const mode of second) mode.level *= 0.35
  const length = Math.min(fall, seconds + 0.25)
  const strings = ring([...first, ...second], length)
  return damp(soften(blend([strings, 0.9], [thud(random, 180, 0.06), 0.25]), 0.003), seconds, 0.18)
}

/** Struck tines before a magnet: pure when soft, growling when hard. */
export const electricPiano: Instrument = ({ hertz, seconds, force }) => {
  const fall = 5.5 * (220 / hertz) ** 0.4
  const length = Math.min(fall, seconds + 0.3)
  const tine = ring([{ hertz, level: 1, fall }], length)
  const bite = 0.4 + 0.7 * force
  for (let i = 0; i < tine.length; i++) {
    const swing = tine[i] * bite
    const size = bite * 10 ** ((-3 * i) / (fall * RATE))
    tine[i] = swing + 0.55 * (swing * swing - (size * size) / 2) - 0.35 * swing ** 3
  }
  const chime = ring(
    [
      { hertz: hertz * 7.1, level: 0.2 * force, fall: 0.35 },
      { hertz: hertz * 17.6, level: 0.06 * force, fall: 0.08 },
    ],
    0.4,
  )
  return damp(soften(blend([tine, 1], [chime, 1]), 0.002), seconds, 0.2)
}

/** The body of a double bass stresses some regions; they are also what a phone's speaker can show of it. */
export const doubleBass: Instrument = ({ hertz, seconds, force, random }) => {
  const length = Math.min(2.6, seconds + 0.2)
  const modes = string(hertz, {
    place: 0.21,
    bright: 520 + 700 * force,
    fall: 3.4,
    half: 260,
    stiff: 0.00006,
  })
  for (const mode of modes) {
    const near = (place: number, width: number) => Math.exp(-(((mode.hertz - place) / width) ** 2))
    mode.level *= 0.8 + 0.7 * near(105, 30) + 0.8 * near(210, 50) + 0.9 * near(640, 200)
  }
  const body = ring(modes, length)
  for (let i = 0; i < body.length; i++) body[i] = Math.tanh(body[i] * 1.3)
  return damp(
    soften(blend([body, 0.8], [thud(random, 900, 0.025), 0.16], [thud(random, 130, 0.08), 0.3]), 0.004),
    seconds,
    0.12,
  )
}

/** A round jazz guitar, plucked with the thumb. */
export const guitar: Instrument = ({ hertz, seconds, force, random }) => {
  const length = Math.min(3, seconds + 0.2)
  const strings = ring(
    string(hertz, { place: 0.27, bright: 900 + 1700 * force, fall: 3.2, half: 700, stiff: 0.00008 }),
    length,
  )
  return damp(soften(blend([strings, 0.9], [thud(random, 1500, 0.012), 0.08]), 0.002), seconds, 0.1)
}

/** Three players who pluck almost together. */
export const pizzicato: Instrument = ({ hertz, force, random }) => {
  const players = [0, 1, 2].map(() => {
    const strings = ring(
      string(hertz * (1 + (random() - 0.5) * 0.005), {
        place: 0.23,
        bright: 900 + 1300 * force,
        fall: 0.9 * (300 / hertz) ** 0.3,
        half: 500,
        stiff: 0.0001,
      }),
      0.9,
    )
    const late = Math.round(random() * 0.012 * RATE)
    const wave: Wave = new Float32Array(strings.length + late)
    wave.set(strings, late)
    return wave
  })
  return soften(
    blend([players[0], 0.45], [players[1], 0.45], [players[2], 0.45], [thud(random, 420, 0.04), 0.2]),
    0.0015,
  )
}

// ---- blown, bowed, sung ----

/** Overtones of a tone whose body stresses the given regions: `[hertz, width, level]`. */
const voiced = (hertz: number, regions: number[][], slope: number, rest = 0.08) =>
  Array.from({ length: 32 }, (_, i) => {
    const pitch = hertz * (i + 1)
    const body = regions.reduce(
      (sum, [place, width, level]) => sum + level / (1 + ((pitch - place) / width) ** 2),
      rest,
    )
    return body / (i + 1) ** slope
  })

/** Breath that goes along with a tone. */
function withAir(tone: Wave, random: Random, hertz: number, level: number): Wave {
  const air = filter(noise(tone.length / RATE, random), 'band', hertz, 1.5)
  let size = 0
  for (let i = 0; i < tone.length; i++) {
    size += (Math.abs(tone[i]) - size) * 0.002
    tone[i] += air[i] * size * level
  }
  return tone
}

/** A flugelhorn: round, never blaring. */
export const horn: Instrument = ({ hertz, seconds, force, random }) =>
  withAir(
    breathe({
      hertz,
      seconds: Math.max(0.06, seconds * 0.92 - 0.05),
      overtones: voiced(
        hertz,
        [
          [520, 420, 1],
          [1250, 500, 0.35],
        ],
        0.35,
      ),
      attack: 0.075 - 0.05 * force,
      accent: 0.5 * force ** 2,
      release: 0.1,
      soft: 0.35,
      bright: 0.52 + 0.3 * force,
      vibrato: 0.005,
      scoop: 0.4,
      random,
    }),
    random,
    1800,
    0.12,
  )

/** A trumpet behind a mute: thin, near, and a little sad. */
export const mutedTrumpet: Instrument = ({ hertz, seconds, force, random }) =>
  withAir(
    breathe({
      hertz,
      seconds: Math.max(0.06, seconds * 0.94 - 0.04),
      overtones: voiced(
        hertz,
        [
          [800, 450, 1],
          [1800, 600, 0.75],
          [3300, 700, 0.12],
        ],
        0.2,
      ),
      attack: 0.06 - 0.035 * force,
      accent: 0.4 * force ** 2,
      release: 0.1,
      soft: 0.5,
      bright: 0.66 + 0.17 * force,
      vibrato: 0.007,
      scoop: 0.5,
      random,
    }),
    random,
    2600,
    0.1,
  )

/** Only every other overtone: the hollow sound of a clarinet. */
export const clarinet: Instrument = ({ hertz, seconds, force, random }) =>
  withAir(
    breathe({
      hertz,
      seconds: Math.max(0.05, seconds - 0.03),
      overtones: voiced(
        hertz,
        [
          [500, 900, 1],
          [1500, 500, 0.4],
        ],
        0.9,
      ).map((level, i) => level * (i % 2 ? 0.08 + 0.03 * i : 1)),
      attack: 0.045,
      release: 0.08,
      soft: 0.5,
      bright: 0.65 + 0.25 * force,
      vibrato: 0.003,
      scoop: 0.25,
      random,
    }),
    random,
    2200,
    0.08,
  )

/** Someone on the pavement, hands in pockets. */
export const whistle: Instrument = ({ hertz, seconds, random }) =>
  withAir(
    breathe({
      hertz,
      seconds: Math.max(0.05, seconds - 0.05),
      overtones: [1, 0.03, 0.015],
      attack: 0.07,
      release: 0.12,
      soft: 0.8,
      bright: 1,
      vibrato: 0.009,
      scoop: 0.9,
      random,
    }),
    random,
    hertz,
    0.5,
  )

/** A few violins and violas, soft and slow to speak. */
export const strings: Instrument = ({ hertz, seconds, force, random }) => {
  const desk = () =>
    breathe({
      hertz: hertz * (1 + (random() - 0.5) * 0.007),
      seconds,
      overtones: voiced(
        hertz,
        [
          [450, 300, 1],
          [1100, 500, 0.7],
          [2600, 900, 0.5],
        ],
        0.55,
      ),
      attack: 0.35 - 0.2 * force,
      release: 0.45,
      soft: 0.6,
      bright: 0.74 + 0.14 * force,
      vibrato: 0.004,
      random,
    })
  return blend([desk(), 0.4], [desk(), 0.4], [desk(), 0.4])
}

/** A small choir that hums "oo". */
export const choir: Instrument = ({ hertz, seconds, random }) => {
  const singer = () =>
    breathe({
      hertz: hertz * (1 + (random() - 0.5) * 0.008),
      seconds,
      overtones: voiced(
        hertz,
        [
          [360, 140, 1],
          [780, 160, 0.35],
          [2500, 400, 0.05],
        ],
        0.3,
      ),
      attack: 0.25,
      release: 0.4,
      soft: 0.75,
      bright: 0.95,
      vibrato: 0.006,
      scoop: 0.3,
      random,
    })
  return withAir(blend([singer(), 0.4], [singer(), 0.4], [singer(), 0.4]), random, 1600, 0.1)
}
