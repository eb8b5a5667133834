import { type Lamp, lit } from '../actors.ts'
import { kid } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { ripples, scatter } from '../toon.ts'

const dusk: Lamp = { from: [-0.6, -0.8], rim: '#fff0d0', shade: '#3a1f5a', edge: 1, depth: 0.45 }

/** A single red railway carriage glides over shallow water in the evening; at its lit windows sit a quiet girl and a tall black spirit with a pale mask, clouds mirrored all around. */
export default function trainOverWater(): string {
  const level = 404
  // ---- heaped clouds, and the same once more in the water ----
  const heavens =
    cloud(170, 300, 460, '#ffd0c0', '#a878c0', 3) +
    cloud(800, 296, 520, '#ffd8b8', '#b07cc0', 11) +
    cloud(480, 308, 380, '#ffe8c8', '#c890c4', 7) +
    cloud(350, 92, 240, '#ffc8c8', '#9a80d0', 5, 0.8) +
    cloud(690, 128, 170, '#ffc8c8', '#9a80d0', 2, 0.7)
  const island = (x: number, k: number) =>
    group(
      `translate(${x} 322) scale(${k})`,
      shape(soft('-70,4! -40,-8 0,-12 40,-8 74,4!'), '#5a8a7a'),
      shape('M-26-10V-36L-8-50L10-36V-10Z', '#8a5a70'),
      shape('M-32-34L-8-56L16-34Z', '#5a3a68'),
      rect(-14, -30, 12, 12, '#ffe9a0'),
      line('M36-8V-50', '#5a4a60', 5),
      oval(36, -58, 24, 20, '#4a7a72'),
      oval(26, -66, 14, 12, '#6a9a84'),
    )

  // ---- the carriage: 720 long; windows from 0 to 4 ----
  const [x0, top] = [124, 176],
    pane = (i: number) => `M${x0 + 92 + i * 142} 232a12 12 0 0 1 12-12h88a12 12 0 0 1 12 12v92h-112Z`,
    skin = '#ffd0ac'
  const girl = lit(
    dusk,
    2,
    shape(soft('-44,70! -42,26 -22,6 22,6 42,26 44,70!'), '#fffaf0'),
    many(4, i => line(`M-42 ${22 + i * 12}H42`, '#6ab07a', 4.4)),
    shape(soft('-34,-44 -38,-20 -34,14 -22,-4 22,-4 34,14 38,-20 34,-44'), '#5a3030'),
    group('translate(0 -22) scale(.66)', kid({ skin, turn: 0.4, mouth: 'calm', look: [0.3, 0.4] })),
    shape(
      soft('-34,-14! -37,-40 -22,-62 8,-66 32,-52 37,-14! 28,-38 12,-46! 2,-36 -14,-46! -26,-36'),
      '#6a3a34',
    ),
    shape(soft('-18,-60 -32,-74 -44,-66 -42,-50 -32,-52'), '#6a3a34'),
    oval(-24, -60, 5, 5, '#b070d0'),
  )
  // The spirit is half air: the light of the window shines through its hem.
  const spirit =
    shape(
      soft('-56,116! -62,20 -54,-60 -34,-104 0,-116 34,-104 54,-60 62,20 56,116!'),
      linear(0, -110, 0, 110, [0, '#1a1430'], [0.5, '#221a3a', 0.96], [1, '#3a2a58', 0.75]),
    ) +
    line('M-54-40Q-40-100 0-112', '#e8c0d8', 3, 'opacity=".8"') +
    lit(dusk, 1.8, shape(soft('0,-96 21,-84 25,-52 17,-22 0,-12 -17,-22 -25,-52 -21,-84'), '#f8f0f4')) +
    oval(-8, -58, 5, 3.4, '#241a3a') +
    oval(11, -58, 5, 3.4, '#241a3a') +
    line('M-8-50Q-10-40-8-32M11-50Q12-40 10-32', '#b8a0c8', 2) +
    line('M-3-25H6', '#6a5078', 2.4)
  const seat = (i: number) =>
    rect(x0 + 86 + i * 142, 296, 124, 40, '#b8384a', 'rx="8"') +
    rect(x0 + 86 + i * 142, 292, 124, 9, '#f07a70', 'rx="4"')
  const strap = (x: number) =>
    line(`M${x} 214V240`, '#8a5a50', 2.4) + oval(x, 247, 6, 7, 'none', 'stroke="#fff0d0" stroke-width="3"')
  const passengers = [
    many(2, i => strap(x0 + 120 + i * 50)) +
      shape(
        soft(`${x0 + 150},340! ${x0 + 146},280 ${x0 + 168},262 ${x0 + 190},280 ${x0 + 194},340!`),
        '#5a3a68',
        'opacity=".45"',
      ) +
      oval(x0 + 168, 250, 15, 17, '#5a3a68', 'opacity=".45"') +
      shape(`M${x0 + 144} 244H${x0 + 192}L${x0 + 180} 232H${x0 + 156}Z`, '#5a3a68', 'opacity=".45"'),
    seat(1) + group(`translate(${x0 + 290} 296)`, girl) + strap(x0 + 252),
    seat(2) + group(`translate(${x0 + 430} 340) scale(.82 .9)`, spirit) + strap(x0 + 478),
    many(2, i => strap(x0 + 544 + i * 50)) +
      shape(
        soft(`${x0 + 560},340! ${x0 + 556},286 ${x0 + 580},270 ${x0 + 602},286 ${x0 + 604},340!`),
        '#5a3a68',
        'opacity=".4"',
      ) +
      oval(x0 + 580, 258, 14, 16, '#5a3a68', 'opacity=".4"'),
  ]
  const red = '#d8483a',
    train =
      glow(480, 280, 420, '#ffcf7a', 0.45) +
      lit(
        dusk,
        3,
        shape(
          soft(
            `${x0 - 14},${top + 14}! ${x0 + 20},${top - 16} ${x0 + 120},${top - 26} 700,${top - 26} ${x0 + 690},${top - 16} ${x0 + 726},${top + 14}!`,
          ),
          '#8a8aa8',
        ),
        many(4, i => rect(x0 + 110 + i * 150, top - 36, 60, 14, '#6a6a90', 'rx="5"')),
        rect(
          x0,
          top + 12,
          712,
          176,
          linear(0, top, 0, top + 190, [0, '#f8e0b8'], [0.12, '#f4d0a0'], [0.13, red], [1, '#8a2a4a']),
          'rx="14"',
        ),
      ) +
      rect(x0, top + 158, 712, 7, '#f8d8a0') +
      many(
        4,
        i =>
          shape(pane(i), linear(0, 220, 0, 330, [0, '#fff4c0'], [1, '#ffc06a'])) +
          clip(pane(i), passengers[i]!),
      ) +
      many(
        4,
        i =>
          line(pane(i), '#fff0d0', 6) +
          line(
            `M${x0 + 98 + i * 142} 264l30-38M${x0 + 98 + i * 142} 284l48-60`,
            '#ffffff',
            4,
            'opacity=".3"',
          ),
      ) +
      // Doors at both ends, rivets, lamps.
      [x0 + 20, x0 + 646]
        .map(
          x =>
            lit(dusk, 2, rect(x, 206, 48, 152, '#b83a42', 'rx="4"')) +
            rect(x + 9, 218, 30, 60, '#ffd890', 'rx="4"') +
            oval(x + 40, 300, 3, 5, '#ffe9a0'),
        )
        .join('') +
      many(44, i => oval(x0 + 14 + i * 15.9, top + 174, 1.6, 1.6, '#ffd0a0', 'opacity=".8"')) +
      [x0 + 4, x0 + 708].map(x => glow(x, 338, 60, '#fff0a0', 0.9) + oval(x, 338, 8, 8, '#fffde0')).join('') +
      rect(x0 + 30, 362, 652, 20, '#3f2a50') +
      [x0 + 90, x0 + 160, x0 + 552, x0 + 622]
        .map(x => oval(x, 386, 24, 24, '#4a3460') + oval(x, 386, 13, 13, '#8a7aa0'))
        .join('')

  const poles = many(5, i => {
    const x = 30 + i * 230
    return line(
      `M${x} 410V${112 - i * 3}M${x - 22} ${128 - i * 3}H${x + 22}M${x - 15} ${142 - i * 3}H${x + 15}`,
      '#5a4078',
      4.4,
    )
  })
  const above =
    heavens +
    island(64, 1) +
    island(902, 0.8) +
    glow(130, 200, 300, '#fff0c0', 0.9) +
    poles +
    line(
      `M-200 126${many(6, i => `Q${-85 + i * 230} ${166 - i * 3} ${30 + i * 230} ${126 - i * 3}`)}`,
      '#5a4078',
      2,
    )
  const shallow = mix('#8a6ac0', '#ff9ab0', 0.4)
  return (
    sky([0, '#6a78d8'], [0.3, '#c898e0'], [0.58, '#ffc8b0'], [0.64, '#fff0d0']) +
    above +
    // The mirror: everything upside down, paler, crossed by ripples.
    clip(
      `M0 326H${W}V${H}H0Z`,
      rect(0, 326, W, H - 326, linear(0, 326, 0, H, [0, '#ffe8d0'], [0.3, '#f0b0c8'], [1, '#6a60c0'])),
      `<g opacity=".7">${group('translate(0 652) scale(1 -1)', above)}</g>`,
      rect(0, 326, W, H - 326, linear(0, 326, 0, H, [0, shallow, 0.1], [1, '#3a3a98', 0.5])),
    ) +
    clip(
      `M0 ${level}H${W}V${H}H0Z`,
      `<g opacity=".62">${blur(1.6, group(`translate(0 ${level * 2}) scale(1 -1)`, train))}</g>`,
    ) +
    // Rails just under the surface.
    line('M-10 412H970M-10 424H970', '#8a5a88', 3.4, 'opacity=".7"') +
    many(40, i => rect(i * 25, 407, 9, 21, '#8a5a88', 'opacity=".35"')) +
    train +
    line(`M-10 ${level + 2}H970`, '#fff0e8', 3, 'opacity=".6"') +
    many(4, i => ripples([214, 284, 676, 746][i]!, level + 4, 50, '#ffffff', 2)) +
    scatter(5, 90, r => {
      const t = r() ** 0.8,
        y = 408 + t * 130
      return oval(r() * W, y, 8 + t * 46, 0.8 + t * 1.8, r() < 0.6 ? '#fff0e0' : '#7a68c8', 'opacity=".45"')
    }) +
    // A signal stands in the water near us.
    lit(dusk, 3, line('M896 560V392', '#4a3468', 9), rect(874, 330, 44, 72, '#4a3468', 'rx="10"')) +
    glow(896, 350, 50, '#ff6a5a', 0.9) +
    oval(896, 350, 11, 11, '#ffb0a0') +
    oval(896, 380, 11, 11, '#5a4878') +
    oval(W / 2, 560, 700, 60, radial(W / 2, 560, 700, [0, '#2a2470', 0.35], [1, '#2a2470', 0])) +
    vignette(0.35, '#2a1858')
  )
}
