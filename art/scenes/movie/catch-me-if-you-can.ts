import { hats, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints } from '../room.ts'

/** Through a sixties airport strides a young pilot arm in arm with eight stewardesses in blue; behind a newspaper lurks a man in a hat. */
export default function eightStewardesses(): string {
  const r = dice(183),
    view = camera({ eye: [0, 1.35, 0], tilt: -3 }),
    floor = view.floor(0, -16, 40),
    lamp: Lamp = { from: [0.3, -0.95], rim: '#ffffff', shade: '#2a3a7a', depth: 0.36 }
  // ---- terminal: a ceiling of white sails, a wall of glass, an airliner outside ----
  const rib = (i: number) => {
    const x = 480 + (i - 4) * 118,
      top: Pt[] = [
        [x, 196],
        [x + (i - 4) * 62 - 40, -20],
        [x + (i - 4) * 62 + 42, -20],
      ]
    return shape(poly(top), i % 2 ? '#ffffff' : '#ffe6c4')
  }
  const jet = group(
    'translate(590 204)',
    lit(
      lamp,
      1.6,
      shape(soft('-250,6 -190,-20 -60,-26 140,-26 206,-12 222,2 200,14 60,22 -140,22'), '#ffffff'),
      shape('M-246 0L-296-78H-258L-196-18Z', '#ff6a3a'),
    ),
    line('M-240 4H214', '#ff6a3a', 5),
    many(22, i => rect(-170 + i * 15, -12, 6, 8, '#3a5a9a', 'rx="2"')),
    shape('M-40 10L-118 62H-82L44 12Z', '#c8d8ec'),
    oval(-62, 40, 26, 8, '#dfe8f4'),
    oval(-38, 40, 6, 7, '#3a5a9a'),
    shape('M190-16L212-4L188-4Z', '#3a5a9a'),
  )
  const glass =
    rect(0, 140, W, 160, linear(0, 140, 0, 300, [0, '#7ad0f0'], [1, '#fff4d8'])) +
    many(3, i =>
      shape(
        soft(`${100 + i * 340},196 ${150 + i * 340},172 ${220 + i * 340},180 ${270 + i * 340},198`),
        '#ffffff',
        'opacity=".8"',
      ),
    ) +
    jet +
    rect(0, 268, W, 36, '#b8d0c0') +
    many(15, i => line(`M${i * 69} 140V304`, '#ffffff', 6)) +
    line('M0 140H960M0 212H960', '#ffffff', 5)
  // ---- the row: he in the middle and in front, four at each arm, farther back towards the ends ----
  const blue = '#3f8ae8',
    hairs = ['#e8b050', '#6a3a28', '#c8602e', '#2c1c28', '#f0cf7a', '#8a4a30', '#3a2430', '#d88a3e'],
    skins = ['#f8cca8', '#e8b08a', '#f6c8a4', '#8a5844', '#f8d0b0', '#d89a74', '#f4c4a0', '#f8ccaa']
  const cap = (c: string) =>
    group(
      'translate(1 -1.2) rotate(7)',
      shape(soft('-6.4,-5 -5.4,-10.6 0,-12 5.4,-10.6 6.4,-5 0,-6.4'), c),
      shape('M-6.4-5.4Q0-7 6.4-5.4L6-3.8Q0-5.4-6-3.8Z', '#ffffff'),
      oval(0, -8.6, 1.3, 1.1, '#ffd04a'),
    )
  const lady = (i: number) => {
    const s = i < 4 ? -1 : 1,
      n = i < 4 ? 4 - i : i - 3,
      x = 480 + s * (12 + n * 94),
      y = 506 - n * 17,
      h = 322 - n * 16
    const step = (i + (s > 0 ? 1 : 0)) % 2,
      inner: [number, number, number, number] = [s * -16, s * -66, 0.95, 0.95],
      outer: [number, number, number, number] =
        n === 4 ? [s * 34, s * -88, 0.95, 0.7] : [s * 26, s * -52, 0.95, 0.8]
    return (
      oval(x, y + 2, 34, 6, '#5a5a8a', 'opacity=".5"') +
      figure(
        x,
        y,
        h,
        pose(
          s * -1,
          s < 0 ? outer : inner,
          s < 0 ? inner : outer,
          step ? [-7, -1] : [-3, 2, 1, 0.86],
          step ? [4, -2, 1, 0.86] : [7, 2],
        ),
        {
          lamp,
          skin: skins[i]!,
          top: blue,
          legs: blue,
          bare: true,
          shoes: '#22386e',
          waist: 0.8,
          skirt: [blue, 25, 8, step ? 0.6 : -0.6],
          chest:
            shape('M-3-.6L0 6L3-.6Z', '#ffffff') +
            shape(soft('-4,0! 0,3 4,0! 3,4 0,6.4 -3,4'), '#ff7a3a') +
            line('M0 7V31', '#22569e', 0.6) +
            many(3, k => oval(1.6, 12 + k * 5, 0.7, 0.7, '#ffd04a')) +
            line('M-6.6 31H6.6', '#ffffff', 0.9),
          face: face({
            skin: skins[i]!,
            hair: hairs[i]!,
            style: (['waves', 'bob', 'bun', 'bun', 'waves', 'bun', 'bob', 'waves'] as const)[i]!,
            lips: '#e0384e',
            mouth: i % 3 === 1 ? 'smile' : 'grin',
            turn: s * -0.35 + (i % 3) * 0.15,
          }),
          hat: cap(blue),
        },
      )
    )
  }
  const ladies = [0, 7, 1, 6, 2, 5, 3, 4].map(lady).join('')
  const navy = '#26366e'
  const pilot = figure(
    480,
    522,
    378,
    pose(0, [-18, 52, 0.95, 0.66], [18, -52, 0.95, 0.66], [-5, -1], [6, 0, 1, 0.86]),
    {
      lamp,
      top: navy,
      legs: navy,
      shoes: '#1c1c3a',
      bulk: 1.04,
      skin: '#f4c098',
      chest:
        shape('M-3-.6L0 10L3-.6Z', '#ffffff') +
        shape('M-.9 1.4H.9L1.2 9L0 11L-1.2 9Z', '#16204a') +
        shape('M-3.2-.8L-6.4 4L-4.4 5.4L0 14L-1.2 7ZM3.2-.8L6.4 4L4.4 5.4L0 14L1.2 7Z', '#34488a') +
        many(4, k => oval(k % 2 ? 2.6 : -2.6, 17 + (k >> 1) * 5.4, 0.8, 0.8, '#ffd04a')) +
        shape(soft('-7,9 -4.6,8 -2.4,9 -4.6,10.4'), '#ffd04a') +
        line('M0 14V32', '#16204a', 0.6),
      face: face({
        skin: '#f4c098',
        hair: '#c88a44',
        style: 'parted',
        turn: 0.2,
        mouth: 'grin',
        gaze: [0.4, 0],
      }),
      hat:
        shape(soft('-6,-5 -10,-10 -6,-14 0,-15 6,-14 10,-10 6,-5'), '#ffffff') +
        shape('M-6.6-7.6Q0-9 6.6-7.6V-4.4Q0-6-6.6-4.4Z', navy) +
        shape(soft('-6.4,-4.6! 0,-6 6.4,-4.6! 4.6,-2.6 0,-2.2 -4.6,-2.6'), '#14183a') +
        oval(0, -8.6, 2.2, 1.6, '#ffd04a'),
    },
  )
  // ---- the pursuer on a bench at the left: hat, black-rimmed eyes over the paper ----
  const hunter = group(
    'translate(100 536) scale(1.08)',
    lit(lamp, 2, rect(-70, -66, 150, 14, '#ff8a4a', 'rx="6"'), rect(-70, -120, 150, 44, '#ffa05a', 'rx="9"')),
    line('M-56-54V4M66-54V4', '#6a7aa8', 6),
    lit(
      lamp,
      2,
      shape(soft('-50,-62! -46,-140 -22,-158 22,-158 46,-140 50,-62!'), '#6a6478'),
      shape(soft('-44,-66! -6,-76 10,-40 8,4! -16,4! -20,-34'), '#5a5468'),
      shape(soft('44,-66! 6,-76 0,-40 14,4! 38,4! 34,-34'), '#4e485e'),
    ),
    shape(soft('-18,0! 10,0 14,8! -26,8!'), '#241c30'),
    shape(soft('14,0! 40,0 50,8! 12,8!'), '#241c30'),
    group(
      'translate(0 -186) scale(4.1)',
      lit(
        lamp,
        0.4,
        face({
          hair: '#3a2c34',
          style: 'crop',
          glasses: 'square',
          turn: 0.6,
          gaze: [1, 0],
          eyes: 'narrow',
          worry: -0.6,
          jaw: 1.06,
        }),
        hats.brim('#5a5266', '#241c30'),
      ),
    ),
    lit(
      lamp,
      1.6,
      shape('M-62-162L-4-154V-70L-62-80Z', linear(-62, 0, -4, 0, [0, '#ffffff'], [1, '#d8d4dc'])),
      shape('M62-162L-4-154V-70L62-80Z', linear(-4, 0, 62, 0, [0, '#c8c4d0'], [1, '#f8f4f0'])),
    ),
    many(7, i =>
      line(
        `M-56 ${-146 + i * 9}L-10 ${-139 + i * 8.6}M6 ${-139 + i * 8.6}L56 ${-146 + i * 9}`,
        '#8a8498',
        i ? 2 : 6,
      ),
    ),
    many(2, i => lit(lamp, 1, oval(i ? 62 : -62, -112, 8, 11, '#e8b08a'))),
  )
  const sign = group(
    'translate(806 108)',
    line('M-70-40V-130M70-40V-130', '#8a9ac8', 4),
    lit(lamp, 2, rect(-108, -40, 216, 54, '#ffb52e', 'rx="8"')),
    shape('M-84-12L-52-32V-20H-30V-4H-52V8Z', '#2a2c5a'),
    shape('M-4-20L34-16L50-30H58L50-12L62-8L50-6L40 4H32L36-8L-4-10Z', '#2a2c5a'),
    oval(84, -12, 13, 13, '#2a2c5a'),
    line('M84-20V-12L90-8', '#ffb52e', 3),
  )
  return (
    rect(0, 0, W, 540, '#fff0da') +
    many(9, rib) +
    glass +
    shape(floor('M0 0H32V40H0Z'), linear(0, 300, 0, 540, [0, '#fff0dc'], [0.5, '#e8c8b4'], [1, '#a88aa8'])) +
    line(floor(joints(0, 0, 32, 40, 1.6, 1.6)), '#c89a8a', 1.4, 'opacity=".5"') +
    many(14, i =>
      shape(floor(`M${2 + ((i * 7) % 28)} ${38 - i * 2.2}h1.6v1.6h-1.6Z`), '#ff9a5a', 'opacity=".35"'),
    ) +
    many(7, i =>
      shape(`M${300 + i * 70} 304L${200 + i * 110} 540h54L${330 + i * 70} 304Z`, '#ffffff', 'opacity=".2"'),
    ) +
    glow(480, 250, 380, '#fff8e0', 0.5) +
    sign +
    ladies +
    blur(4, oval(480, 524, 66, 7, '#3a2c5a', 'opacity=".6"')) +
    pilot +
    hunter +
    many(20, () => oval(r() * W, r() * 130, 1.4, 1.4, '#ffffff')) +
    vignette(0.25, '#3a1c4a')
  )
}
