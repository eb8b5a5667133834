import type { Files } from '../../workshop/family.ts'
import { scene } from '../kit/make.ts'
import { drop, slide, thump } from '../kit/things.ts'
import { filter, noise, seeded, strike } from '../kit/wave.ts'

export default {
  // A card slides over another and lands on cloth. Heard several times a second while they are shuffled.
  'sounds/card.mp3': () =>
    scene(
      0.16,
      { seconds: 0.15, bright: 6000 },
      stage => {
        const random = seeded(32)
        stage.add(slide(random, 0.09, 2200, 5200), 0, 0.7)
        stage.add(thump(random, 0.35), 0.07, 0.5)
      },
      { loud: -23 },
    ),

  // A cream pie hits its mark, sticks for a moment, and slides down with a whistle.
  'sounds/pie.mp3': () =>
    scene(
      2,
      { seconds: 0.3, bright: 6000 },
      stage => {
        const random = seeded(31)
        const cream = (seconds: number, from: number, to: number) =>
          filter(
            strike(noise(seconds, random), 0.004, seconds),
            'band',
            time => from + ((to - from) * time) / seconds,
            1.1,
          )
        stage.add(thump(random, 0.6), 0, 0.9)
        stage.add(cream(0.26, 2600, 500), 0, 1.3)
        for (const at of [0.1, 0.17, 0.27]) stage.add(drop(420 + 300 * random(), 900, 0.05), at, 0.35)
        stage.add(drop(1250, 420, 0.85), 0.85, 0.4)
        stage.add(cream(0.12, 900, 400), 1.75, 0.6)
      },
      { loud: -17 },
    ),
} satisfies Files
