import type { Files } from '../../workshop/family.ts'
import { scene } from '../kit/make.ts'
import { click, drop, slide } from '../kit/things.ts'
import { seeded } from '../kit/wave.ts'

const near = { seconds: 0.25, bright: 6000 }

// They are heard all the time, so they are short and quiet.
export default {
  'sounds/switcher.mp3': () =>
    scene(
      0.2,
      near,
      stage => {
        const random = seeded(1)
        stage.add(click(random, 1500), 0, 0.6)
        stage.add(click(random, 2100), 0.045, 1)
      },
      { loud: -25 },
    ),

  'sounds/close_popup.mp3': () =>
    scene(
      0.3,
      near,
      stage => {
        const random = seeded(2)
        stage.add(slide(random, 0.12, 2600, 900), 0, 0.25)
        stage.add(drop(640, 300, 0.13), 0.005, 0.8)
      },
      { loud: -22 },
    ),

  'sounds/menu_maximize.mp3': () =>
    scene(
      0.4,
      near,
      stage => {
        const random = seeded(3)
        stage.add(slide(random, 0.18, 900, 3200), 0, 0.3)
        stage.add(drop(330, 700, 0.16), 0.02, 0.8)
      },
      { loud: -22 },
    ),

  // One peg of a fortune wheel passes the pointer. A spin plays it once for every twelfth of a turn.
  'sounds/insertionpoint.mp3': () =>
    scene(
      0.08,
      { seconds: 0.05, bright: 6000 },
      stage => {
        stage.add(click(seeded(4), 1150), 0, 1, { room: 0 })
        stage.add(drop(520, 410, 0.05), 0, 0.5, { room: 0 })
      },
      { loud: -24 },
    ),
} satisfies Files
