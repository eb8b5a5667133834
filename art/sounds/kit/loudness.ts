import { RATE, type Wave } from './wave.ts'

/**
 * How ears weigh pitches, as two filters `[b0, b1, b2, a1, a2]` for 44.1 kHz: what lies above 1.7 kHz counts 4 dB more,
 * the deepest bass hardly at all.
 */
const HIGH = [1.5308412, -2.6509799, 1.1690791, -1.6636551, 0.7125954]
const DEEP = [1, -2, 1, -1.9891697, 0.989199]

/** Power of each tenth of a second, after three empty ones. */
function weigh(channels: Wave[]): Float64Array {
  const step = RATE / 10
  const tenths = new Float64Array(Math.ceil(channels[0].length / step) + 3)
  const [b0, b1, b2, a1, a2] = HIGH
  const [, , , c1, c2] = DEEP
  for (const channel of channels) {
    let [x1, x2, y1, y2, z1, z2] = [0, 0, 0, 0, 0, 0]
    for (let tenth = 3, i = 0; tenth < tenths.length; tenth++) {
      const end = Math.min(channel.length, i + step)
      let sum = 0
      for (; i < end; i++) {
        const x = channel[i]
        const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2
        const z = y - 2 * y1 + y2 - c1 * z1 - c2 * z2
        x2 = x1
        x1 = x
        y2 = y1
        y1 = y
        z2 = z1
        z1 = z
        sum += z * z
      }
      tenths[tenth] += sum / step
    }
  }
  return tenths
}

/**
 * Loudness as broadcasters measure it (ITU-R BS.1770), in LUFS: `whole` is the average without the pauses, `peak` that
 * of the loudest 0.4 seconds.
 */
export function loudness(channels: Wave[]): { whole: number; peak: number } {
  const tenths = weigh(channels)
  // A sound in one channel comes from both speakers.
  const share = channels.length === 1 ? 2 / 4 : 1 / 4
  const blocks: number[] = []
  for (let i = 3; i < tenths.length; i++)
    blocks.push(share * (tenths[i] + tenths[i - 1] + tenths[i - 2] + tenths[i - 3]))
  const level = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12)
  const mean = (list: number[]) => list.reduce((sum, value) => sum + value, 0) / Math.max(1, list.length)
  const heard = blocks.filter(power => level(power) > -70)
  const gate = level(mean(heard)) - 10
  return { whole: level(mean(heard.filter(power => level(power) > gate))), peak: level(Math.max(...blocks)) }
}
