import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  toned,
  W,
} from '../kit.ts'
import { bicycle } from '../props.ts'
import { patchy, rough, worn } from '../surface.ts'

/** Post-war Rome, late in a lost day: a worn-out father and his little son sit on the kerb; behind them stand rows and rows of parked bicycles, and one leans alone beside a sunlit doorway. */
export default function onTheKerb(): string {
  const r = dice(205),
    lamp: Lamp = { from: [0.7, -0.72], rim: '#ffffff', shade: '#16141a', depth: 0.6, edge: 0.8, fine: 0.5 }
  const row = (y: number, s: number, n: number, tone: string, from: number, to: number) =>
    many(n, i =>
      group(
        `translate(${from + ((to - from) * i) / (n - 1)} ${y + (i % 2) * 2}) scale(${i % 5 === 2 ? -s : s} ${s}) rotate(${(r() * 4 - 2).toFixed(1)})`,
        bicycle(lamp, i % 3 ? tone : dark(tone, 0.3), { rim: light(tone, 0.5) }),
      ),
    )
  const window = (x: number, y: number, w: number, h: number) =>
    rect(x - 6, y - 6, w + 12, h + 12, '#c8c2ba') +
    rect(x, y, w, h, '#2c2a30') +
    many(
      2,
      i =>
        rect(x + (i ? w / 2 + 2 : 0), y, w / 2 - 2, h, '#8a857e') +
        many(Math.floor(h / 7), j =>
          line(`M${x + (i ? w / 2 + 5 : 3)} ${y + 4 + j * 7}h${w / 2 - 8}`, '#4a474c', 2),
        ),
    ) +
    rect(x - 12, y + h + 6, w + 24, 7, '#e0dad2')
  const street =
    rough(
      { grain: 150, height: 0.5, seed: 4, fine: 4, from: 320 },
      rect(0, 0, 720, 330, linear(0, 0, 720, 0, [0, '#6a666a'], [1, '#a8a29c'])),
    ) +
    rough(
      { grain: 120, height: 0.5, seed: 9, fine: 4, from: 320 },
      rect(720, 0, 250, 380, linear(720, 0, 960, 0, [0, '#d8d0c6'], [1, '#fffaf0'])),
    ) +
    window(60, 34, 78, 120) +
    window(220, 34, 78, 120) +
    window(380, 34, 78, 120) +
    window(540, 34, 78, 120) +
    // A torn poster, a washing line.
    shape(
      poly([
        [154, 186],
        [208, 184],
        [210, 226],
        [196, 236],
        [204, 262],
        [156, 258],
      ]),
      '#d8d2ca',
    ) +
    many(4, i => line(`M162 ${198 + i * 12}h${38 - i * 5}`, '#6a666a', 3)) +
    line('M300 60Q400 92 540 64', '#3a383c', 1.4) +
    many(5, i =>
      shape(
        soft(
          `${326 + i * 42},${70 + Math.sin(i * 0.8) * 8}! ${352 + i * 42},${71 + Math.sin(i * 0.8) * 8}! ${354 + i * 42},${112 + (i % 2) * 12}! ${340 + i * 42},${108 + (i % 2) * 12} ${324 + i * 42},${113 + (i % 2) * 12}!`,
        ),
        i % 2 ? '#f4f0ea' : '#b8b2ac',
      ),
    ) +
    // The doorway in the last sun.
    rect(784, 96, 112, 266, '#fffaf0') +
    rect(796, 108, 88, 254, '#2a282e') +
    rect(796, 108, 40, 254, linear(796, 0, 836, 0, [0, '#6a625c'], [1, '#3a363a'])) +
    line('M804 122H828V220H804ZM804 236H828V340H804Z', '#8a827a', 2) +
    rect(0, 318, 740, 14, '#5a565a')
  const shoes = '#1c1a20'
  /** Knees drawn up, as one sits on a kerb; laid over the body, measured from the neck with the seat at 33. */
  const knees = (cloth: string, skin?: string) =>
    [-1, 1]
      .map(q => {
        const shin = ribbon(
          [
            [q * 8.4, 23],
            [q * 8, 36],
            [q * 7, 47],
          ],
          [9.6, 8, 5.6],
          12,
          true,
        )
        return (
          lit(
            lamp,
            0.5,
            shape(
              soft(
                `${q * 7 - 3.4},46! ${q * 7 + 3.4},46! ${q * 8 + 4},51 ${q * 8 + 3.6},53.4 ${q * 8 - 3.6},53.4 ${q * 8 - 4},51`,
              ),
              shoes,
            ),
            shape(
              ribbon(
                [
                  [q * 3.6, 33],
                  [q * 8.2, 24],
                ],
                [11, 10],
                6,
                true,
              ),
              dark(cloth, 0.25),
            ),
            shape(shin, skin ?? cloth),
            skin
              ? shape(
                  ribbon(
                    [
                      [q * 8.4, 23],
                      [q * 8.2, 30],
                    ],
                    [10.4, 9.8],
                    5,
                    true,
                  ),
                  cloth,
                )
              : '',
          ) + line(`M${q * 8.4 - 3} 24Q${q * 8.4} 21.6 ${q * 8.4 + 3} 24`, light(cloth, 0.4), 0.6)
        )
      })
      .join('')
  const father = actor(396, 440, 420, pose(6, [-22, 42, 1, 0.9], [26, -46, 1, 0.9], [0, 0], [0, 0], 10), {
    on: 'hips',
    bust: true,
    lamp,
    skin: '#c8b4a4',
    top: '#5a5660',
    legs: '#4a464e',
    bulk: 1.1,
    face: face({
      skin: '#c8b4a4',
      hair: '#1c1a20',
      style: 'crop',
      turn: 0.75,
      gaze: [0.8, 0.2],
      worry: 1,
      mouth: 'sad',
      beard: 'stubble',
      age: 0.8,
      jaw: 0.94,
    }),
    hat:
      shape(soft('-6.4,-4.4! -6,-10.6 -1,-11.6 0,-10.6 2,-11.6 6,-10.2 6.6,-4.4!'), '#8a847e') +
      shape(soft('-6.6,-6.4 0,-5.4 6.6,-6.4 6.8,-4 0,-3 -6.8,-4'), '#2a282e') +
      shape(soft('-10.6,-3.6 -5,-4.6 0,-3.8 5,-4.6 10.6,-3.6 5,-1.8 0,-1.4 -5,-1.8'), '#9a948e'),
    chest:
      shape('M-3.4-.4L0 9L3.4-.4L0 2Z', '#f0ebe4') +
      shape('M-3.8-.8L-6 5L-3.4 6L0 15L-1.4 8ZM3.8-.8L6 5L3.4 6L0 15L1.4 8Z', '#6a6670') +
      line('M0 15V32', '#2a282e', 0.6) +
      group('rotate(-6)', knees('#4a464e')),
  })
  const son = actor(572, 450, 330, pose(-2, [-22, 44, 1, 0.9], [22, -44, 1, 0.9], [0, 0], [0, 0], 0), {
    on: 'hips',
    bust: true,
    lamp,
    skin: '#dcc8b8',
    top: '#8a847c',
    legs: '#6a655f',
    bulk: 1.06,
    head: 1.26,
    face: face({
      skin: '#dcc8b8',
      hair: '#3a3236',
      style: 'crop',
      turn: -0.85,
      gaze: [0.9, -0.3],
      eyes: 'wide',
      worry: 0.9,
      mouth: 'calm',
    }),
    chest:
      shape(soft('-5,-2 0,1 5,-2 6,2 0,5 -6,2'), '#e8e2da') +
      line('M0 5V31', '#3a363a', 0.7) +
      many(3, i => oval(-1.6, 10 + i * 6, 0.7, 0.7, '#2a282e')) +
      knees('#5a555a', '#dcc8b8'),
  })
  return (
    toned(
      '#17130f',
      '#f8f2e6',
      street,
      // Sun falls through a side street on the wall at the right.
      clip(
        'M720 0H970V380H720Z',
        shape(
          poly([
            [720, 0],
            [800, 0],
            [720, 140],
          ]),
          '#4a464c',
          'opacity=".55"',
        ),
      ),
      rect(0, 328, W, 112, linear(0, 328, 0, 440, [0, '#8a8580'], [1, '#a8a29a'])),
      row(330, 0.62, 19, '#5a565c', -10, 712),
      row(364, 0.78, 15, '#46434a', -30, 690),
      row(404, 1.0, 12, '#2e2c34', -50, 668),
      // The one that nobody guards.
      blur(4, oval(848, 382, 96, 8, '#16141a', 'opacity=".6"')),
      group(
        'translate(846 342) rotate(-3) scale(1.12)',
        bicycle({ ...lamp, edge: 1 }, '#16141a', { rim: '#ffffff' }),
      ),
      rough(
        { grain: [40, 20], height: 0.5, seed: 6, from: 320 },
        rect(0, 438, W, 110, linear(0, 438, 0, 540, [0, '#a8a29a'], [1, '#4a474a'])),
      ),
      lit(
        lamp,
        2,
        rect(-10, 432, 980, 26, linear(0, 432, 0, 458, [0, '#f0eae0'], [0.5, '#b8b2aa'], [1, '#6a666a'])),
      ),
      many(9, i => line(`M${i * 118 + 30} 433v24`, '#4a474a', 2)),
      many(52, i => {
        const y = 466 + Math.floor(i / 13) * 22
        return rect(
          (i % 13) * 78 - 20 + (Math.floor(i / 13) % 2) * 38,
          y,
          70,
          17,
          i % 3 ? '#8a857e' : '#6a666a',
          'rx="5" opacity=".5"',
        )
      }),
      blur(
        7,
        oval(384, 506, 130, 13, '#0c0a10', 'opacity=".7"'),
        oval(562, 508, 96, 11, '#0c0a10', 'opacity=".7"'),
      ),
      father,
      son,
      glow(860, 210, 330, '#ffffff', 0.4),
      patchy({ grain: 240, cover: 0.35, seed: 5, edge: 2 }, rect(0, 0, W, 540, '#ffffff', 'opacity=".12"')),
    ) +
    rect(0, 0, W, 540, radial(520, 270, 620, [0.45, '#0a0806', 0], [1, '#0a0806', 0.72])) +
    worn(205, 0.3)
  )
}
