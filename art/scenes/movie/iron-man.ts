import { attire, pinch, sleeve } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

const lamp: Glow = { from: 262, sun: '#ffe2a8', shade: '#0c1a30', lit: 0.7, dim: 0.85 },
  steel = '#7f95a8',
  copper = '#c87a48',
  ink = '#14202e'

/** A plate of metal with a dark seam and a bright upper edge. */
const plate = (at: string, color: string, size = 8) =>
  round(lamp, size, shape(soft(at), color)) +
  line(soft(at), ink, 2.6) +
  line(soft(at), light(color, 0.6), 1, 'transform="translate(-.6 2.200)" opacity=".55"')
const rivet = (x: number, y: number, s = 4) =>
  oval(x + 0.6, y + 1.2, s, s, ink) +
  oval(x, y, s * 0.86, s * 0.86, '#e0c090') +
  oval(x - s * 0.25, y - s * 0.3, s * 0.3, s * 0.3, '#fff')

/** An iron glove that lies palm down and points to the right, 420 long: hoops round the forearm, a hinged back, fingers of three rings each. */
const glove = () => {
  const finger = (x: number, y: number, turn: number, long: number, w: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      many(3, i => {
        const at = [0, 0.4, 0.72][i]! * long,
          to = [0.44, 0.76, 1.04][i]! * long,
          h = (w / 2) * (1 - i * 0.1)
        return (
          plate(
            `${at},${-h}! ${to},${-h * 0.94} ${to + (i === 2 ? h * 0.7 : 3)},0 ${to},${h * 0.94} ${at},${h}! ${at + 4},0`,
            i % 2 ? copper : steel,
            5,
          ) + (i ? rivet(at + 6, 0, 3.2) : '')
        )
      }),
    )
  return (
    finger(222, -46, -40, 118, 40) +
    finger(318, 56, 13, 92, 27) +
    finger(332, 24, 5, 112, 30) +
    finger(332, -10, -3, 118, 31) +
    finger(318, -44, -11, 106, 30) +
    plate('196,-72! 262,-78 322,-62 338,-20 336,30 318,70 256,82 196,72! 206,0', steel, 14) +
    plate('224,-52! 292,-50 312,-22 312,26 292,54 224,54! 236,0', copper, 9) +
    many(4, i => rivet(238 + (i % 2) * 54, i < 2 ? -38 : 40, 4.6)) +
    many(4, i => {
      const x = 150 - i * 48,
        h = 70 + i * 9
      return (
        plate(
          `${x - 12},${-h - 4}! ${x + 52},${-h + 3}! ${x + 66},0 ${x + 52},${h - 3}! ${x - 12},${h + 4}! ${x + 4},0`,
          i % 2 ? light(steel, 0.12) : dark(steel, 0.1),
          13,
        ) + many(5, k => rivet(x + 40 + Math.cos((k - 2) * 0.62) * 12 - 4, (k - 2) * h * 0.4, 4))
      )
    }) +
    // Two buckles of leather: it is worn for the first time.
    plate('20,-100! 42,-99! 52,0 42,99! 20,100! 30,0', '#7a4a34', 4) +
    plate('24,-24! 62,-22! 66,20! 28,24!', '#e0b060', 3)
  )
}

/** A workshop at night: somebody has an arm in a riveted glove of steel and copper, made at this bench, and tightens its last screw with the other hand. */
export default function theLastScrew(): string {
  const r = dice(63),
    skin = '#c98a62',
    shirt = '#e6dcc8',
    bench = 'M-10 312H970V560H-10Z'
  // Spanners, hammers and files hang on the wall, each before its painted outline.
  const tools = many(11, i => {
    const x = 60 + i * 82,
      long = 92 + r() * 50,
      kind = i % 3
    const art =
      kind === 0
        ? line(`M0 14V${long - 12}`, '#8aa4b0', 9) +
          many(2, k =>
            group(
              `translate(0 ${k ? long - 6 : 8}) scale(1 ${k ? -1 : 1})`,
              shape('M-13-10L-5-2H5L13-10L15 4L6 13H-6L-15 4Z', '#8aa4b0'),
            ),
          )
        : kind === 1
          ? rect(-5, 10, 10, long, '#b07848', 'rx="4"') + shape('M-24-4H14L24 4V16H-24Z', '#6a8494')
          : line(`M0 ${long * 0.4}V${long}`, '#9ab2bc', 6) +
            rect(-9, 0, 18, long * 0.44, i % 2 ? '#c85a44' : '#d8a040', 'rx="7"')
    return group(`translate(${x} 60)`, round(lamp, 4, art))
  })
  const driver =
      line('M0 30V128', '#dce8f0', 7) +
      shape('M-3.500 122H3.500L6 138H-6Z', '#dce8f0') +
      round(
        lamp,
        5,
        shape(soft('-13,-92! 13,-92! 17,-60 14,-10 16,14 8,34! -8,34! -16,14 -14,-10 -17,-60'), '#d8502e'),
      ) +
      line('M-6-84V10M6-84V10', '#8a2420', 2.4),
    hand = pinch(lamp, skin, { between: group('translate(112 4) rotate(-24)', driver), closed: true })
  return (
    // ---- wall ----
    rect(0, 0, 960, 540, linear(0, 0, 0, 320, [0, '#10262f'], [1, '#2a6464'])) +
    many(260, i =>
      oval(14 + (i % 37) * 26, 20 + Math.floor(i / 37) * 42, 2.2, 2.2, '#0c2028', 'opacity=".6"'),
    ) +
    tools +
    haze(470, 250, 520, 230, '#ffd890', 0.4) +
    // The forge still glows behind, its door open.
    glow(880, 250, 230, '#ff7a30', 0.9) +
    rect(806, 196, 160, 124, '#2c2430', 'rx="10"') +
    shape(
      'M832 312V262Q832 222 886 222T940 262V312Z',
      linear(0, 222, 0, 312, [0, '#ff8a30'], [1, '#fff0b0']),
    ) +
    // ---- bench ----
    rough({ grain: [260, 16], height: 0.55, from: 262, seed: 4 }, shape(bench, '#9a6444')) +
    shape(bench, linear(0, 312, 0, 540, [0, '#ffd890', 0.22], [0.5, '#5a2c30', 0.1], [1, '#1a1028', 0.7])) +
    line('M0 313H960', '#ffe2a8', 3, 'opacity=".7"') +
    line('M0 384H960M0 470H960', '#4a2830', 3, 'opacity=".7"') +
    // The plan it was built from.
    group(
      'translate(600 448) rotate(-5)',
      shape('M-40-40H300L330 110H-60Z', '#2c5c94') +
        line(
          'M-10-14H262M-18 20H272M-26 54H284M40-38L20 108M110-38L100 108M180-38L186 108M250-38L266 108',
          '#7aa8d8',
          1,
          'opacity=".5"',
        ) +
        line(
          'M20 52Q90 14 150 26L260 16M24 78Q90 62 150 70L268 64M150 26L152 70M200 22L204 68M74 30L78 68',
          '#e8f4ff',
          2.4,
        ),
    ) +
    haze(430, 440, 360, 70, '#ffe2a8', 0.35) +
    blur(
      12,
      shape(soft('90,420 300,470 620,458 740,440 620,500 300,524 90,500'), '#1c0c20', 'opacity=".8"'),
    ) +
    // ---- the arm in the glove ----
    attire(lamp, shirt, soft('-60,250! 60,262! 130,290 140,380 120,470! -60,500!'), []) +
    line('M20 280Q40 370 10 470M70 282Q92 370 66 460', dark(shirt, 0.35), 3, 'opacity=".6"') +
    plate('96,272! 134,276 146,376 130,468! 92,474! 106,376', light(shirt, 0.2), 7) +
    group('translate(150 376) rotate(-2) scale(1.16)', glove()) +
    // ---- the other hand ----
    sleeve(
      { from: [-0.2, -0.98], rim: lamp.sun, shade: lamp.shade },
      [
        [1010, -60],
        [840, 0],
        [641, 68],
      ],
      [190, 136, 92],
      shirt,
    ) +
    group('translate(625 74) rotate(-24) scale(-1.36 1.36)', hand) +
    glow(487, 325, 34, '#fff2c0', 0.9) +
    // Filings and sparks in the lamplight.
    many(40, () => {
      const s = 0.8 + r() * 1.8
      return oval(200 + r() * 600, 60 + r() * 300, s, s, '#ffe2a8', 'opacity=".6"')
    }) +
    vignette(0.55, '#081420')
  )
}
