import { cloak, hats, type Lamp, type Look, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  fog,
  group,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  ribbon,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'

/** Nine wanderers in single file climb a snowy ridge at noon: pointed hat and staff first, four little ones in the middle. */
export default function snowRidge(): string {
  const r = dice(9),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#ffffff', shade: '#27427c', depth: 0.45 }
  const path = (x: number) => 498 - x * 0.13 - Math.sin(x / 150) * 10
  const bag = (c: string) =>
    shape(soft('-12,4 -6,1 -4,12 -5,22 -12,22 -14,12'), c) +
    shape(soft('-13,0 -5,-1 -5,4 -13,5'), light(c, 0.25))
  const walker = (x: number, h: number, o: Partial<Look> & { top: string }, stride = 0) =>
    oval(x - 12, path(x) + 3, h * 0.26, 4, '#5a86bc', 'opacity=".55"') +
    figure(
      x,
      path(x) + 4,
      h,
      pose(7, [-22 + stride, 4], [26 - stride, 52], [-20 + stride, -30 + stride], [24 - stride, 2]),
      { view: 'side', lamp, legs: dark(o.top, 0.35), mood: 'none', ...o },
    )
  const little = (x: number, c: string, hair: string, stride: number) =>
    walker(
      x,
      112,
      {
        top: c,
        hair,
        style: 'curls',
        behind: cloak(dark(c, 0.25), 46, 5),
        skirt: [c, 8],
        legs: '#7a5a44',
        shoes: '#e0aa84',
        bare: true,
        chest: bag('#8a6a4a'),
      },
      stride,
    )
  const blade = shape('M-1.2-3H1.2L.8 30L0 34L-.8 30Z', '#dfeaf6') + line('M-5-3H5M0-3V-9', '#b08a3a', 1.8)
  const axe =
    line('M0-34V26', '#6a4636', 2.4) + shape('M-1-34C-16-46-16-14-1-22ZM1-34C16-46 16-14 1-22Z', '#8298bc')
  const bow = line('M3-38C22-16 22 16 3 38', '#7a4a2c', 2.2) + line('M3-38V38', '#ffffff', 0.6)
  const quiver = group(
    'translate(-7 4) rotate(-18)',
    shape('M-3-8H3V22H-3Z', '#7a5236'),
    line('M-2-8V-16M0-8V-17M2-8V-15', '#fff3d6', 1.3),
  )
  return (
    sky([0, '#2f7fd6'], [0.5, '#7cc0f0'], [0.85, '#dff2fb']) +
    sun(820, 76, 30, '#ffffff') +
    cloud(640, 140, 230, '#ffffff', '#b8dcf4', 3, 0.7) +
    mountain(110, 470, 250, 460, '#f4faff', '#8fb4dc', 3) +
    mountain(600, 460, 240, 420, '#f4faff', '#8fb4dc', 6) +
    mountain(900, 460, 300, 460, '#f4faff', '#86addb', 8) +
    fog(400, 70, '#ffffff', 0.5, 4) +
    mountain(350, 540, 450, 720, '#ffffff', '#4f78b4', 11) +
    mountain(740, 500, 220, 430, '#ffffff', '#5f88c0', 14) +
    // Wind tears the snow off the highest peak.
    blur(
      5,
      ...many(
        5,
        i =>
          `${shape(
            ribbon(
              points(
                `350,92 ${300 - i * 9},${80 + i * 6} ${230 - i * 16},${88 + i * 9} ${150 - i * 12},${66 + i * 16}`,
              ),
              [5, 12, 16, 2],
            ),
            linear(350, 0, 120, 0, [0, '#ffffff', 0.8], [1, '#ffffff', 0]),
          )}|`,
      ).split('|'),
    ) +
    fog(430, 60, '#eaf6ff', 0.5, 6) +
    shape(
      `M0 ${path(0)}${many(33, i => `L${i * 30} ${path(i * 30).toFixed(1)}`)}V540H0Z`,
      linear(0, 360, 0, 540, [0, '#ffffff'], [0.5, '#d0e6f8'], [1, '#7fa8d8']),
    ) +
    many(44, i => oval(16 + i * 20, path(16 + i * 20) + 7 + (i % 2) * 4, 4.5, 1.8, '#7fa6d6')) +
    // From the rear: the guard, the archer, two little ones, the dwarf, two more, the captain, the old man in front.
    walker(
      76,
      196,
      {
        top: '#5a6a5e',
        hair: '#4a3a34',
        style: 'long',
        behind: cloak('#3f5248', 62, 9),
        skirt: ['#5a6a5e', 14],
        hold: [undefined, blade],
      },
      6,
    ) +
    walker(186, 192, {
      top: '#7fa46a',
      hair: '#f4dc94',
      style: 'long',
      skirt: ['#7fa46a', 14],
      legs: '#6a5a4a',
      chest: quiver,
      hold: [undefined, bow],
    }) +
    little(296, '#a04a3a', '#6a4028', 5) +
    little(374, '#4f8a4a', '#a8703a', -2) +
    walker(466, 128, {
      top: '#8a5a3a',
      hair: '#a8482a',
      bulk: 1.6,
      skirt: ['#6a4636', 16, 11],
      behind: cloak('#5a3434', 50, 4),
      hat: hats.helmet('#a8b4c8'),
      chest: shape(soft('-1,-6 7,-8 10,4 6,20! -1,8'), '#c8602c'),
      hold: [undefined, axe],
    }) +
    little(566, '#c8923a', '#5a3826', 4) +
    little(642, '#6a62a4', '#7a5232', -3) +
    walker(
      738,
      196,
      {
        top: '#8a3a3e',
        hair: '#8a5a3a',
        style: 'long',
        behind: cloak('#5a2a3a', 62, 8),
        chest: oval(-7, 15, 5, 10, '#c8a468') + oval(-8, 15, 2, 3.4, '#8a6a3a'),
        skirt: ['#8a3a3e', 14],
        legs: '#4a3a42',
      },
      3,
    ) +
    walker(856, 204, {
      top: '#9aa4b8',
      hair: '#eef4fa',
      style: 'long',
      skirt: ['#9aa4b8', 42, 11, -5],
      behind: cloak('#7884a0', 72, 10),
      hat: shape(soft('-12,-3.4 -5,-5 -4,-12 -8,-25! 0,-17 5,-5 12.4,-3.4 5,-1.8 -5,-1.8'), '#66759a'),
      chest: shape(soft('0,-7 7,-8 10,2 7,22! 2,9'), '#f8fbff'),
      hold: [
        undefined,
        line('M0-46L-2 24', '#7a5236', 2) + shape(soft('-3,-46 -1,-52 3,-51 4,-46 1,-44'), '#8a6244'),
      ],
    }) +
    many(60, () => oval(r() * W, 60 + r() * 460, 1 + r() * 1.8, 1 + r() * 1.4, '#ffffff', 'opacity=".8"')) +
    vignette(0.3, '#123a7a')
  )
}
