import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  clip,
  cloud,
  dark,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { sample } from '../toon.ts'

const moon: Glow = { from: 225, sun: '#e8e8ff', shade: '#1c1044', lit: 0.75, dim: 0.75 },
  edge: Lamp = { from: [-0.6, -0.8], rim: '#dfe4ff', shade: '#180c38', edge: 0.9, depth: 0.5 },
  grey = '#8e93bc'

/** Night behind the circus: through the bars of a locked waggon a mother's trunk reaches out and rocks a baby elephant with enormous ears; it sleeps, and a mouse in a red coat has taken off his hat. */
export default function lullabyThroughTheBars(): string {
  // ---- tents, moon, strings of lamps ----
  const tent = (x: number, foot: number, w: number, h: number) => {
    const wall = foot - h * 0.36,
      d = `M${x} ${foot - h}Q${x + w * 0.14} ${wall - h * 0.14} ${x + w / 2} ${wall}L${x + w * 0.44} ${foot}H${x - w * 0.44}L${x - w / 2} ${wall}Q${x - w * 0.14} ${wall - h * 0.14} ${x} ${foot - h}Z`
    return (
      shape(d, '#f0dcd8') +
      clip(
        d,
        many(6, i => {
          const a = -0.5 + i / 6 + 0.02,
            b = a + 1 / 12
          return shape(
            `M${x} ${foot - h}Q${x + w * a * 0.3} ${wall - h * 0.14} ${x + w * a} ${wall}V${foot}H${x + w * b}V${wall}Q${x + w * b * 0.3} ${wall - h * 0.14} ${x} ${foot - h}Z`,
            '#c8486a',
          )
        }),
        rect(
          x - w / 2,
          foot - h,
          w,
          h,
          linear(x - w / 2, 0, x + w / 2, 0, [0, '#3a2a7a', 0.2], [1, '#1c1050', 0.75]),
        ),
      ) +
      line(`M${x - w / 2} ${wall}Q${x} ${wall + 9} ${x + w / 2} ${wall}`, '#ffd46a', 3) +
      line(`M${x} ${foot - h}V${foot - h - 24}`, '#2a1c50', 3) +
      shape(`M${x} ${foot - h - 24}q16-5 28 4q-14 2-28 8Z`, '#ffc04a')
    )
  }
  const grounds =
    sky([0, '#1c1a58'], [0.4, '#4a3f98'], [0.75, '#a87ac0']) +
    stars(7, 150, 300) +
    sun(110, 92, 46, '#fffbe8', '#a8a8ff') +
    cloud(250, 150, 260, '#8a7ac8', '#4a3f90', 5, 0.7) +
    tent(330, 420, 300, 230) +
    tent(90, 430, 260, 170) +
    fog(416, 50, '#c8a0e0', 0.35) +
    shape(
      soft('-20,424! 200,412 500,424 980,410! 980,560! -20,560!'),
      linear(0, 410, 0, H, [0, '#5a4a8a'], [1, '#221848']),
    )

  // ---- the waggon: planks, a barred window, a wheel ----
  const cart =
    rough(
      { grain: [30, 240], height: 0.4, seed: 6 },
      shape('M560 20H980V450H560Z', linear(560, 0, 980, 0, [0, '#a8324a'], [1, '#5a1a3c'])),
    ) +
    many(8, i => line(`M${606 + i * 52} 24V448`, '#4a1434', 3, 'opacity=".6"')) +
    shape('M540 4H980V36H540ZM548 440H980V470H548Z', linear(0, 0, 0, 470, [0, '#ffcf5a'], [1, '#c8822a'])) +
    line('M548 441H980M540 35H980', '#fff0b0', 2.4) +
    rect(626, 74, 300, 206, '#d8982e', 'rx="8"') +
    rect(642, 90, 268, 174, '#140a28') +
    // In the dark a gentle eye with a tear.
    clip(
      'M642 90H910V264H642Z',
      round(moon, 20, shape(soft('660,280! 690,170 740,110 820,90 900,120 930,300!'), dark(grey, 0.42))),
      oval(812, 150, 17, 19, '#f4f4ff'),
      oval(806, 155, 10, 12, '#2a3a7a'),
      oval(803, 150, 3.4, 3.4, '#ffffff'),
      shape(soft('788,148! 800,126 824,126 834,148! 812,140'), dark(grey, 0.3)),
      shape('M800 174q10 18 0 23q-10-5 0-23Z', '#c8e8ff'),
    )
  const bar = (x: number, bend = 0) =>
    lit(
      edge,
      1.6,
      shape(
        ribbon(points(`${x},84 ${x + bend},176 ${x},270`), [13, 13, 13], 14),
        linear(x - 8, 0, x + 8, 0, [0, '#8a86b0'], [1, '#3a3468']),
      ),
    )
  const wheel = group(
    'translate(880 470)',
    `<circle r="78" fill="none" stroke="#ffc85a" stroke-width="15"/><circle r="70" fill="none" stroke="#a8562a" stroke-width="3"/>`,
    many(10, i => line('M0 0V-72', '#e8a03a', 9, `transform="rotate(${i * 36})"`)),
    round(moon, 5, oval(0, 0, 20, 20, '#c8483a')),
  )
  const lantern =
    line('M590 60V92', '#3a2450', 4) +
    glow(590, 116, 190, '#ffb84a', 0.8) +
    shape('M574 92H606L612 138H568Z', '#ffe88a') +
    shape('M570 90H610L602 78H578ZM566 138H614V146H566Z', '#5a3450') +
    line('M590 92V138', '#5a3450', 3)

  // ---- the mother's trunk: a cradle ----
  const way = points('790,140 716,214 664,330 600,440 470,506 320,500 226,440 214,372 250,352'),
    widths = [150, 128, 114, 104, 94, 78, 60, 46, 34],
    trunk = ribbon(way, widths, 60, true)
  const cradle =
    haze(430, 540, 300, 18, '#140a30', 0.8) +
    emerge([810, 110], [744, 190], round(moon, 15, shape(trunk, grey))) +
    clip(
      trunk,
      sample(way, 44)
        .slice(6)
        .map(([x, y], i, all) => {
          const [px, py] = all[Math.max(0, i - 1)]!,
            l = Math.hypot(x - px, y - py) || 1,
            [nx, ny] = [(-(y - py) / l) * 70, ((x - px) / l) * 70]
          return i
            ? line(
                `M${x - nx} ${y - ny}Q${x + (x - px) * 0.8} ${y + (y - py) * 0.8} ${x + nx} ${y + ny}`,
                dark(grey, 0.45),
                2.2,
                'opacity=".4"',
              )
            : ''
        })
        .join(''),
    )

  // ---- the baby: ears like blankets, a yellow cap ----
  const ear = (s: number) => {
    const at = (text: string) =>
        soft(
          points(text)
            .map(([x, y, c]) => `${420 + s * x},${y}${c ? '!' : ''}`)
            .join(' '),
        ),
      outer = '50,196 110,150 186,156 232,218 236,310 204,392 150,424 112,392 92,340 60,300',
      inner = '72,214 118,176 176,180 212,230 216,306 190,374 152,400 126,372 108,324 76,284'
    return (
      round(moon, 14, shape(at(outer), grey)) +
      round({ ...moon, lit: 0.4 }, 12, shape(at(inner), '#e8a0b4')) +
      line(
        `M${420 + s * 92} 230Q${420 + s * 170} 260 ${420 + s * 164} 372M${420 + s * 100} 214Q${420 + s * 190} 220 ${420 + s * 196} 310`,
        '#b86a94',
        3,
        'opacity=".5"',
      )
    )
  }
  const foot = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      round(moon, 8, shape(soft('-34,-50 34,-50 38,10 30,32 -30,32 -38,10'), grey)),
      round(moon, 4, oval(0, 12, 27, 23, '#c8a8c0')),
      many(3, i => oval(-19 + i * 19, -14 + Math.abs(i - 1) * 4, 8.4, 6.4, '#f4ecf8')),
    )
  const body = round(
    moon,
    18,
    shape(soft('420,330 484,350 512,420 500,490 420,510 340,490 328,420 356,350'), grey),
  )
  const face =
    round(
      moon,
      18,
      shape(
        soft(
          '420,168 478,180 514,226 512,280 484,320 454,344 420,350 386,344 356,320 328,280 326,226 362,180',
        ),
        light(grey, 0.06),
      ),
    ) +
    oval(366, 286, 22, 15, '#ff9ab0', 'opacity=".45"') +
    oval(474, 286, 22, 15, '#ff9ab0', 'opacity=".45"') +
    line('M352 250Q372 270 394 252M446 252Q468 270 488 250', '#2a1c4a', 5) +
    line('M358 259l-7 7M370 264l-3 9M482 259l7 7M470 264l3 9', '#2a1c4a', 3) +
    line('M356 222Q372 212 388 220M452 220Q468 212 484 222', dark(grey, 0.4), 4, 'opacity=".7"') +
    // His own little trunk holds on to hers.
    emerge(
      [420, 256],
      [419, 296],
      round(
        moon,
        8,
        shape(
          ribbon(
            points('420,250 418,320 430,366 472,398 520,392 534,366'),
            [62, 48, 40, 32, 25, 18],
            30,
            true,
          ),
          light(grey, 0.06),
        ),
      ),
    ) +
    many(6, i =>
      line(
        `M${400 + i * 2} ${296 + i * 13}q18 9 ${38 - i * 2} ${1 + i * 0.5}`,
        dark(grey, 0.4),
        2.2,
        'opacity=".5"',
      ),
    ) +
    line('M384 322Q396 338 410 336', '#4a3058', 4) +
    // The cap of a clown.
    round(moon, 9, shape(soft('352,190! 388,120 436,66! 470,124 490,190! 420,176'), '#ffc82e')) +
    round(moon, 5, limb('356,192 420,173 486,192', [22, 26, 22], '#e8483f')) +
    round(moon, 4, oval(436, 62, 14, 14, '#fff4e0')) +
    many(3, i => oval(404 + i * 26, 142 + (i % 2) * -18, 6, 6, '#e8483f'))

  // ---- the mouse on an upturned bucket ----
  const mouse = group(
    'translate(112 452) scale(1.08)',
    haze(0, 82, 66, 10, '#140a30', 0.8),
    round(moon, 6, shape('M-40 34H40L50 84H-50Z', '#6a7ab8')),
    line('M-43 48H43M-47 68H47', '#b8c8f0', 3),
    oval(0, 34, 40, 9, '#8a9ad0'),
    round(moon, 4, limb('18,26 46,30 54,10', [6, 5, 3], '#d89a94')),
    round(moon, 7, shape(soft('-18,-18! 18,-18! 24,14 20,34 -20,34 -24,14'), '#d8303f')),
    line('M0-14V30', '#ffd46a', 3),
    many(3, i => oval(-7, -8 + i * 13, 2.6, 2.6, '#ffd46a') + oval(7, -8 + i * 13, 2.6, 2.6, '#ffd46a')),
    round(moon, 5, oval(-22, -62, 18, 19, '#a87a5a'), oval(22, -62, 18, 19, '#a87a5a')),
    oval(-22, -60, 11, 12, '#e8a8a0') + oval(22, -60, 11, 12, '#e8a8a0'),
    round(moon, 7, shape(soft('0,-66 20,-56 24,-38 34,-28 30,-20 8,-14 -12,-16 -24,-34 -18,-56'), '#b88a68')),
    oval(33, -26, 5, 4.4, '#3a1c34'),
    line('M4-40q6 5 12 0', '#2a1430', 3),
    round(moon, 4, limb('16,-8 30,4 20,14', [9, 8, 7], '#d8303f')),
    // His hat, held to his heart.
    round(moon, 4, shape(soft('2,2! 26,0! 30,20! 0,22!'), '#b8283a'), oval(15, 22, 20, 5, '#ffd46a')),
  )
  return (
    grounds +
    cart +
    [660, 694, 874, 900].map(x => bar(x)).join('') +
    wheel +
    lantern +
    ear(-1) +
    ear(1) +
    body +
    cradle +
    bar(734, -14) +
    bar(838, 12) +
    foot(352, 462, -12) +
    foot(488, 462, 12) +
    face +
    mouse +
    rect(0, 0, W, H, radial(430, 280, 640, [0.5, '#100828', 0], [1, '#100828', 0.5])) +
    vignette(0.25, '#100828')
  )
}
