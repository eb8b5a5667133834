import { emerge, haze, round } from '../form.ts'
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
  points,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'

/** In an office high over Manhattan a man in a grey suit, seen from behind, has laid his arm along the sofa; smoke rises from his cigarette before a wall of poster drafts. */
export default function armAlongTheSofa(): string {
  const r = dice(1960),
    low = { from: 200, sun: '#ffe0a0', shade: '#1c1c34', lit: 0.8, dim: 0.9 },
    suit = '#3c4250'
  // ---- Manhattan in the evening sun, behind slats ----
  const tower = (x: number, w: number, top: number, c: string, crown = 0) => {
    const steps = crown
      ? `M${x} 420V${top + 60}H${x + w * 0.14}V${top + 26}H${x + w * 0.3}V${top}H${x + w * 0.44}L${x + w * 0.5} ${top - crown}L${x + w * 0.56} ${top}H${x + w * 0.7}V${top + 26}H${x + w * 0.86}V${top + 60}H${x + w}V420Z`
      : `M${x} 420V${top}H${x + w}V420Z`
    return (
      shape(steps, linear(x, 0, x + w, 0, [0, light(c, 0.35)], [0.3, c], [1, dark(c, 0.3)])) +
      clip(
        steps,
        many(Math.floor((420 - top) / 11), j =>
          many(Math.floor(w / 9), i =>
            rect(
              x + 4 + i * 9,
              top + 8 + j * 11,
              4,
              6,
              r() < 0.3 ? '#fff0b0' : dark(c, 0.35),
              `opacity="${r() < 0.3 ? 0.95 : 0.5}"`,
            ),
          ),
        ),
      )
    )
  }
  const view =
    rect(0, 0, 500, 420, linear(0, 0, 0, 400, [0, '#f0a04a'], [0.5, '#ffd08a'], [1, '#fff0c8'])) +
    glow(96, 190, 230, '#fff4c0', 1) +
    oval(96, 190, 36, 36, '#fffbe4') +
    many(12, i => rect(i * 44 - 10, 230 + r() * 60, 40, 220, '#e8a878')) +
    tower(300, 96, 140, '#b87a68') +
    tower(18, 60, 210, '#c88a6a') +
    tower(186, 104, 112, '#a8685c', 74) +
    tower(110, 62, 228, '#98605a') +
    tower(404, 84, 176, '#8a5456', 44) +
    tower(60, 54, 290, '#7a4a50') +
    tower(284, 70, 262, '#6a4250') +
    tower(360, 60, 286, '#7a4a50')
  const slats = many(26, i => rect(0, 8 + i * 16, 500, 2.6, '#fff0d0', 'opacity=".5"'))

  // ---- poster drafts: each sells something else, none with words ----
  const words = (x: number, y: number, w: number) =>
    many(2, i => line(`M${x} ${y + i * 8}H${x + w * (i % 2 ? 0.7 : 1)}`, '#4a3a3c', 2.6, 'opacity=".75"'))
  const sheet = (x: number, y: number, w: number, h: number, turn: number, c: string, ...art: string[]) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      rect(5, 7, w, h, '#14142a', 'opacity=".45"'),
      rect(0, 0, w, h, '#fff6e4'),
      clip(`M7 7H${w - 7}V${h - 30}H7Z`, rect(0, 0, w, h, c), ...art),
      words(10, h - 20, w - 22),
      oval(w / 2, 3, 3.6, 3.6, '#d8402c'),
    )
  const drafts =
    sheet(
      556,
      30,
      112,
      150,
      -2,
      '#8ac4c0',
      shape('M24 122L46 60H70L92 122Z', '#c83a3a'),
      oval(58, 46, 13, 15, '#f0c0a0'),
      shape(soft('40,50 42,26 60,20 78,30 78,56! 70,36 50,34'), '#5a2c24'),
    ) + // a lady in red
    sheet(
      690,
      24,
      128,
      150,
      1.5,
      '#f0b84a',
      shape(soft('10,86! 24,64 44,62 58,46 88,46 102,64 122,68 122,88!'), '#2c6a7a'),
      oval(34, 88, 10, 10, '#1c1c2c'),
      oval(100, 88, 10, 10, '#1c1c2c'),
      shape('M50 62L62 50H84L94 62Z', '#dff0f0'),
    ) + // a car
    sheet(
      838,
      34,
      104,
      140,
      -1,
      '#e8e0d0',
      rect(30, 34, 44, 78, '#c83a3a', 'rx="3"'),
      rect(30, 34, 44, 22, '#ffffff'),
      many(4, i => rect(36 + i * 9, 18 + (i % 2) * 6, 6, 22, '#fff6e4', 'stroke="#a87a5a"')),
    ) + // cigarettes
    sheet(
      562,
      204,
      124,
      118,
      1,
      '#5a7aa8',
      ...[0, 1, 2].map(i => rect(24 + i * 26, 30 + i * 6, 22, 44, '#fff0d0')),
      oval(62, 40, 40, 6, '#ffd04a'),
    ) +
    sheet(
      712,
      196,
      110,
      128,
      -2.5,
      '#d87a6a',
      oval(55, 52, 34, 34, '#fff0dc'),
      oval(55, 52, 26, 26, 'none', 'stroke="#8a4a4a" stroke-width="2"'),
      rect(50, 40, 10, 24, '#8a4a4a', 'rx="5"'),
    ) +
    sheet(
      846,
      200,
      96,
      120,
      2,
      '#4a8a7a',
      shape('M18 90L50 20L82 90Z', '#fff0dc'),
      shape('M50 20L60 90H82Z', '#e0c8a0'),
    )

  // ---- the man: neat dark hair, white collar, shoulders like a board ----
  const back = soft('-40,70! -120,92 -176,120 -206,180 -214,330! 214,330! 206,180 176,120 120,92 40,70! 0,84')
  const smoke = (way: string, w: number[], a: number) =>
    blur(3.4, shape(ribbon(points(way), w, 30, true), '#fff6e8', `opacity="${a}"`))
  const arm = [
    [90, 124],
    [230, 146],
    [330, 160],
    [404, 152],
  ] as [number, number][]
  const man = group(
    'translate(380 236)',
    round(low, 12, shape(back, suit)),
    line('M0 88V330M-150 130Q-120 230-136 330M146 134Q124 230 138 330', dark(suit, 0.5), 3, 'opacity=".55"'),
    // Right arm along the back of the sofa.
    group(
      'scale(4)',
      emerge(
        [24, 30],
        [46, 35],
        group('scale(.25)', round(low, 11, shape(ribbon(arm, [76, 78, 62, 50], 22, true), suit))),
      ),
    ),
    line(
      'M236 120Q252 146 238 176M262 124Q272 148 262 176M158 118Q150 140 158 172',
      dark(suit, 0.5),
      3,
      'opacity=".55"',
    ),
    round(
      low,
      3,
      shape(
        ribbon(
          [
            [398, 153],
            [420, 149],
          ],
          [46, 44],
          4,
        ),
        '#ffffff',
      ),
    ),
    oval(412, 166, 4, 4, '#ffd87a'),
    // Hand hangs over the leather, cigarette between the fingers.
    round(low, 5, shape(soft('416,128! 446,126 470,140 478,160 470,180 444,178 416,172!'), '#e8b088')),
    many(4, i =>
      round(
        low,
        3,
        shape(
          ribbon(
            [
              [458 + (i % 2) * 3, 138 + i * 11],
              [484 - i * 3, 146 + i * 12],
              [486 - i * 5, 170 + i * 10],
            ],
            [14, 13, 10],
            12,
            true,
          ),
          '#e8b088',
        ),
      ),
    ),
    round(low, 3, shape(soft('426,130 450,108 462,110 462,120 446,134'), '#e8b088')),
    line('M478 152L522 128', '#fffaf0', 7) +
      line('M516 131L523 127', '#ff7a3a', 7.4) +
      glow(524, 126, 22, '#ff8a3a', 0.9),
    // Neck, ears, hair cut with a ruler.
    round(low, 6, shape('M-42-6H42L48 84H-48Z', '#dca080')),
    round(low, 4, shape('M-56 76Q0 56 56 76L62 96Q0 74-62 96Z', '#ffffff')),
    round(low, 4, oval(-67, -50, 12, 20, '#e8b088'), oval(67, -50, 12, 20, '#e8b088')),
    round(low, 11, shape(both('0,-142! 40,-136 64,-104 68,-60 62,-24 46,14 30,22! 0,18!'), '#dca080')),
    round(low, 11, shape(both('0,-152! 44,-146 70,-112 72,-66 64,-34 54,-20 46,2 26,12! 0,8!'), '#2c2028')),
    line(
      'M-40-128Q-58-70-44-8M-20-138Q-30-70-22 4M4-142Q4-70 2 2M28-138Q34-70 26 2M48-124Q60-70 46-10',
      light('#2c2028', 0.4),
      2.4,
      'opacity=".5"',
    ),
    line('M-24-146Q-34-120-36-96', '#f0d0b0', 2, 'opacity=".7"'),
  )
  // ---- sofa, side table, glass ----
  const leather = '#b8522c',
    sofa =
      blur(12, rect(60, 400, 900, 30, '#0c0c20', 'opacity=".6"')) +
      round(low, 12, rect(70, 408, 850, 170, leather, 'rx="22"')) +
      many(
        6,
        i =>
          line(`M${196 + i * 124} 424V560`, dark(leather, 0.45), 4, 'opacity=".7"') +
          round(low, 2, oval(134 + i * 124, 474, 7, 7, dark(leather, 0.2))),
      ) +
      line('M92 420H898', light(leather, 0.5), 4, 'opacity=".7"')
  return (
    // Wall with wooden panels.
    rect(0, 0, 960, 548, linear(0, 0, 960, 0, [0, '#5a8a84'], [0.6, '#2f6068'], [1, '#1c3c4c'])) +
    many(7, i => line(`M${536 + i * 72} 0V548`, '#1c3c4c', 2.4, 'opacity=".6"')) +
    group(
      'translate(14 14)',
      rect(-14, -14, 528, 448, '#2c2430'),
      clip('M0 0H500V420H0Z', view, slats),
      line('M250 0V420M0 130H500', '#3a2c38', 9),
      rect(-14, 420, 530, 16, '#6a4a40'),
    ) +
    haze(600, 180, 340, 260, '#ffd890', 0.22) +
    drafts +
    // Evening light falls through the slats on the wall.
    clip(
      'M530 0H960V400H530Z',
      many(9, i =>
        shape(
          poly([
            [530, 40 + i * 36],
            [960, 96 + i * 36],
            [960, 108 + i * 36],
            [530, 52 + i * 36],
          ]),
          '#ffe0a0',
          'opacity=".13"',
        ),
      ),
    ) +
    sofa +
    man +
    smoke('908,354 892,300 926,250 886,190 918,130 880,70 900,-10', [3, 9, 18, 24, 34, 40], 0.6) +
    smoke('906,356 918,310 890,262 912,214 866,150 880,60', [2, 6, 12, 16, 22, 30], 0.4) +
    // A glass of whisky by the window.
    group(
      'translate(96 388)',
      round(low, 4, shape('M-30-50H30L26 20H-26Z', '#ffffff', 'opacity=".35"')),
      shape('M-28-18H28L26 18H-26Z', linear(-28, 0, 28, 0, [0, '#ffc45a'], [1, '#b85a1c'])),
      rect(-18, -26, 19, 18, '#fff6e0', 'opacity=".8" transform="rotate(-10)"'),
      rect(2, -22, 18, 17, '#ffffff', 'opacity=".6" transform="rotate(14)"'),
      line('M-30-50H30', '#ffffff', 2.6),
      line('M-24-44L-21 12', '#ffffff', 3, 'opacity=".8"'),
    ) +
    vignette(0.45, '#0c0c24')
  )
}
