import type { Files } from '../../workshop/family.ts'
import { scene } from '../kit/make.ts'
import { hammer, saw } from '../kit/things.ts'
import { seeded } from '../kit/wave.ts'

export default {
  // As long as a cinema is under scaffolding: a nail, a board, another nail.
  'sounds/construction.mp3': () =>
    scene(
      3.5,
      { seconds: 0.6, bright: 5000 },
      stage => {
        const random = seeded(6)
        const drive = (from: number, blows: number, tune: number) => {
          for (let i = 0; i < blows; i++)
            stage.add(hammer(random, tune * 1.07 ** i), from + i * 0.27 + random() * 0.015, 0.75 + 0.08 * i)
        }
        drive(0, 4, 1)
        for (let i = 0; i < 4; i++) stage.add(saw(random, i % 2 === 0), 1.2 + i * 0.27, i % 2 ? 0.45 : 0.6)
        drive(2.45, 4, 1.12)
      },
      { loud: -17 },
    ),
} satisfies Files
