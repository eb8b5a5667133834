import type { Instrument } from './instruments.ts'
import { loudness } from './loudness.ts'
import { echo, type Room } from './room.ts'
import { type Note, toHertz } from './score.ts'
import { filter, RATE, seeded, silence, type Wave } from './wave.ts'

/** Where a sound stands: `pan` from -1 (left) to 1, `room` the share that comes back from the walls. */
export type Place = { pan?: number; room?: number }

/** Adds `wave` to `sum`. What rings past the end is heard at the beginning: for a loop that is the next round. */
function lay(wave: Wave, sum: Wave, at: number, gain: number) {
  let to = at % sum.length
  for (let i = 0; i < wave.length; i++) {
    sum[to] += wave[i] * gain
    if (++to === sum.length) to = 0
  }
}

/** Two channels and what goes into the room. */
export class Stage {
  readonly left: Wave
  readonly right: Wave
  readonly walls: Wave

  constructor(seconds: number) {
    this.left = silence(seconds)
    this.right = silence(seconds)
    this.walls = silence(seconds)
  }

  add(wave: Wave, seconds: number, gain: number, { pan = 0, room = 0.2 }: Place = {}) {
    const at = Math.round(seconds * RATE)
    lay(wave, this.left, at, gain * Math.cos(((pan + 1) * Math.PI) / 4))
    lay(wave, this.right, at, gain * Math.sin(((pan + 1) * Math.PI) / 4))
    if (room) lay(wave, this.walls, at, gain * room)
  }

  /** Everything together with the room's answer. */
  hear(room: Room): Wave[] {
    const [left, right] = echo(this.walls, room)
    lay(this.left, left, 0, 1)
    lay(this.right, right, 0, 1)
    return [left, right]
  }
}

export type Part = Place & {
  play: Instrument
  notes: Note[]
  /** Loudness beside the other parts, in dB. */
  level: number
}

export type Song = {
  /** Beats in a minute, and in the whole piece. */
  tempo: number
  beats: number
  /** Where the second half of a beat falls: 0.5 is straight, 0.67 a full swing. */
  swing?: number
  /** Time for the last notes to fade, if the piece does not repeat. */
  fade?: number
  room: Room
  parts: Part[]
}

/** Plays a song with the small unevenness of people. */
export function perform({ tempo, beats, swing = 0.5, fade = 0, room, parts }: Song): Wave[] {
  const beat = 60 / tempo
  const swung = (at: number) => {
    const part = at - Math.floor(at + 1e-6)
    const isEven = Math.abs(part * 4 - Math.round(part * 4)) < 1e-4
    if (!isEven) return at // triplets
    return at - part + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing))
  }
  const stage = new Stage(beats * beat + fade)
  const alone = silence(beats * beat + fade)
  parts.forEach(({ play, notes, level, ...place }, index) => {
    const random = seeded(index)
    alone.fill(0)
    for (const { at, beats, keys, force } of notes) {
      const start = swung(at) * beat
      const seconds = swung(at + beats) * beat - start
      const touch = force * (0.93 + 0.14 * random())
      keys.forEach((key, i) => {
        const late = 0.004 * random() + 0.006 * i // fingers follow one another
        const wave = play({ hertz: toHertz(key), seconds, force: touch, random })
        lay(wave, alone, Math.round((start + late) * RATE), 0.35 + 0.65 * touch)
      })
    }
    stage.add(alone, 0, 10 ** ((level - loudness([alone]).whole - 20) / 20), place)
  })
  return stage.hear(room)
}

/** Peaks are rounded off between these two levels; the mp3 adds a little again. */
const [ROUND, PEAK] = [0.5, 0.8]

/** Brings a sound to its loudness, in LUFS, and keeps its peaks within bounds. */
export function master(channels: Wave[], target: number, looped: boolean): Wave[] {
  const cleaned = channels.map(channel => {
    if (!looped) return filter(channel.slice(), 'high', 35)
    // The filter needs to have heard the end before the beginning.
    const before = channel.slice(-RATE)
    const all: Wave = new Float32Array(before.length + channel.length)
    all.set(before)
    all.set(channel, before.length)
    return filter(all, 'high', 35).slice(before.length)
  })
  const measured = loudness(cleaned)
  const gain = 10 ** ((target - (looped ? measured.whole : measured.peak)) / 20)
  return cleaned.map(channel =>
    channel.map(value => {
      const size = Math.abs(value * gain)
      if (size < ROUND) return value * gain
      return Math.sign(value) * (ROUND + (PEAK - ROUND) * Math.tanh((size - ROUND) / (PEAK - ROUND)))
    }),
  )
}
