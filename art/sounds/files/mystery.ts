// What is heard in the pictures of the detective story.
import type { Files } from '../../workshop/family.ts'
import { scene } from '../kit/make.ts'
import { click, creak, crumple, drop, knock, latch, rainfall, slide, thump, thunder } from '../kit/things.ts'
import { seeded } from '../kit/wave.ts'

const office = { seconds: 0.8, bright: 4500 }

export default {
  'sounds/rain.mp3': () =>
    scene(
      10,
      { seconds: 0.5, bright: 7000 },
      stage => {
        stage.add(rainfall(seeded(21), 10), 0, 1, { pan: -0.7, room: 0 })
        stage.add(rainfall(seeded(22), 10), 0, 1, { pan: 0.7, room: 0 })
        stage.add(thunder(seeded(23)), 2.2, 0.9, { pan: 0.2, room: 0.3 })
      },
      { loud: -21, wide: true },
    ),

  'sounds/knocking.mp3': () =>
    scene(1.5, office, stage => {
      const random = seeded(31)
      for (const [at, gain] of [
        [0, 0.8],
        [0.19, 0.9],
        [0.38, 1],
        [0.9, 0.7],
        [1.07, 0.9],
      ])
        stage.add(knock(random), at, gain, { room: 0.35 })
    }),

  'sounds/door_open.mp3': () =>
    scene(
      1.8,
      office,
      stage => {
        const random = seeded(32)
        stage.add(latch(random), 0, 0.9, { room: 0.3 })
        stage.add(creak(random, 1.1), 0.28, 0.55, { room: 0.4 })
        stage.add(thump(random, 0.7), 1.45, 0.5, { room: 0.4 })
      },
      { loud: -17 },
    ),

  'sounds/envelope.mp3': () =>
    scene(
      1.1,
      office,
      stage => {
        const random = seeded(33)
        stage.add(slide(random, 0.3, 1800, 4200), 0, 0.5)
        stage.add(crumple(random, 0.5), 0.28, 0.9)
        stage.add(slide(random, 0.25, 3800, 1600), 0.72, 0.5)
      },
      { loud: -18 },
    ),

  'sounds/flip.mp3': () =>
    scene(
      0.5,
      office,
      stage => {
        const random = seeded(34)
        stage.add(slide(random, 0.26, 1300, 4800), 0, 0.8)
        stage.add(crumple(random, 0.12), 0.2, 0.5)
        stage.add(thump(random, 0.25), 0.27, 0.35)
      },
      { loud: -19 },
    ),

  // A key of an old typewriter.
  'sounds/click_story_intro.mp3': () =>
    scene(
      0.15,
      { seconds: 0.3, bright: 5000 },
      stage => {
        const random = seeded(35)
        stage.add(click(random, 1900), 0, 0.8)
        stage.add(drop(260, 180, 0.05), 0, 0.6)
        stage.add(click(random, 2700), 0.028, 0.4)
      },
      { loud: -21 },
    ),
} satisfies Files
