import { attire } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { patchy } from '../surface.ts'

/** All light comes in through the windows. */
const beamlight: Glow = { from: 285, sun: '#a8fff0', shade: '#04081c', lit: 0.9, dim: 1 },
  gold = '#c8963c',
  [cx, hub] = [508, 132]

/** The president stands with his back to us at the tall windows of his office; outside a disc as wide as the sky hangs over the capital, and its pale beam strikes the white dome. */
export default function throughHisWindows(): string {
  const r = dice(1996)
  // ---- the ship: a disc of 100 seen from below, drawn round its middle and pressed flat ----
  const ring = (d: number, c: string, w: number, more = '') =>
    `<circle r="${d}" fill="none" stroke="${c}" stroke-width="${w}" ${more}/>`
  const disc =
    oval(
      0,
      0,
      470,
      470,
      radial(
        0,
        0,
        470,
        [0, '#c8fff4'],
        [0.12, '#4ab8b8'],
        [0.4, '#2c4a68'],
        [0.85, '#1c2848'],
        [1, '#38406a'],
      ),
    ) +
    many(48, i =>
      group(
        `rotate(${i * 7.5})`,
        shape('M96-4L452-22V22L96 4Z', i % 2 ? '#16203c' : '#34507a', 'opacity=".55"'),
        rect(190 + (i % 4) * 24, -7, 44, 14, i % 5 ? '#0e1630' : '#8affea', `opacity="${i % 5 ? 0.7 : 0.9}"`),
        rect(350 + (i % 3) * 20, -11, 26, 22, '#0e1630', 'opacity=".6"'),
      ),
    ) +
    [150, 250, 345, 440]
      .map(d => ring(d, '#0c1430', 8) + ring(d + 7, '#7ac8d8', 2.6, 'opacity=".8"'))
      .join('') +
    many(8, i =>
      group(
        `rotate(${i * 45 + 20})`,
        shape('M26-8L104-42L118 0L104 42L26 8Z', '#1c2c4c', 'stroke="#8affea" stroke-width="4"'),
      ),
    )
  const ship =
    // The body above its rim, then the underside.
    shape(
      `M${cx - 410} ${hub - 4}C${cx - 350} ${hub - 64} ${cx - 180} ${hub - 104} ${cx} ${hub - 106}S${cx + 350} ${hub - 64} ${cx + 410} ${hub - 4}Z`,
      linear(0, 20, 0, hub, [0, '#7a6a8a'], [1, '#1c2040']),
    ) +
    many(15, i =>
      line(
        `M${cx + (i - 7) * 20} ${hub - 104 + Math.abs(i - 7) * 2}Q${cx + (i - 7) * 44} ${hub - 76} ${cx + (i - 7) * 55} ${hub - 10}`,
        '#141a38',
        3,
        'opacity=".6"',
      ),
    ) +
    group(`translate(${cx} ${hub}) scale(.87 .2)`, disc) +
    `<ellipse cx="${cx}" cy="${hub}" rx="409" ry="94" fill="none" stroke="#ffc890" stroke-width="4"/>`
  const outside =
    rect(
      0,
      0,
      960,
      420,
      linear(0, 0, 0, 400, [0, '#4a1c4c'], [0.4, '#d85a3a'], [0.75, '#ffb85a'], [1, '#ffe0a0']),
    ) +
    patchy(
      { grain: [260, 60], cover: 0.56, edge: 4, seed: 8 },
      rect(0, 0, 960, 330, linear(0, 0, 0, 330, [0, '#5a2448'], [0.6, '#7a2c48'], [1, '#7a2c48', 0])),
    ) +
    ship +
    // Burning cloud rolls out from under its edge.
    many(6, i => {
      const a = [-1.04, 1.04, -0.86, 0.88, -0.66, 0.7][i]!
      return cloud(
        cx + a * 410,
        hub + 50 + (1 - Math.abs(a)) * 130,
        150,
        i % 2 ? '#ffc06a' : '#ff9a54',
        '#8a3048',
        i + 3,
        0.95,
      )
    }) +
    glow(cx, hub + 6, 120, '#e8fffa', 0.95)
  // ---- the town: a dome on its drum, an obelisk, trees ----
  const dome = group(
    `translate(${cx} 0)`,
    shape('M-190 400V352H190V400Z', '#c8d4e0'),
    many(17, i => rect(-180 + i * 22, 356, 9, 40, '#8a8aa8')),
    shape('M-66 354V318H66V354Z', '#dce8ee'),
    many(9, i => rect(-58 + i * 13.4, 322, 5, 30, '#8a90b0')),
    round(beamlight, 6, shape(both('0,234! 12,240! 12,256 34,268 52,294 58,320! 0,322'), '#e8f4f4')),
    many(5, i => rect(-46 + i * 20, 306, 12, 5, '#5a6a90')),
    many(5, i => line(`M0 248Q${(i - 2) * 22} 268 ${(i - 2) * 25} 318`, '#8a9ab8', 1.8)),
    shape('M-3 214H3V242H-3Z', '#e8f4f4'),
  )
  const town =
    shape(soft('-20,372! 120,356 260,366 420,350 620,352 800,366 980,352! 980,430! -20,430!'), '#3a3050') +
    many(22, i =>
      oval(
        20 + i * 44 + r() * 16,
        380 + r() * 12,
        24 + r() * 14,
        15 + r() * 9,
        i % 2 ? '#24324a' : '#2c3c50',
      ),
    ) +
    shape(
      'M776 380L781 262L787 248L793 262L798 380Z',
      linear(776, 0, 798, 0, [0, '#a8b0c8'], [1, '#f4fcfa']),
    ) +
    dome
  const ray =
    blur(12, shape(`M${cx - 26} ${hub}H${cx + 26}L${cx + 44} 236H${cx - 44}Z`, '#5affec', 'opacity=".8"')) +
    blur(3, shape(`M${cx - 12} ${hub}H${cx + 12}L${cx + 15} 226H${cx - 15}Z`, '#f4fffc')) +
    glow(cx, 222, 120, '#b8fff4', 1) +
    oval(cx, 222, 22, 15, '#ffffff') +
    many(20, i => {
      const a = (i / 20) * Math.PI * 2 + r() * 0.2,
        l = 60 + r() * 80
      return line(
        `M${cx + Math.cos(a) * 30} ${222 + Math.sin(a) * 16}L${cx + Math.cos(a) * l} ${222 + Math.sin(a) * l * 0.6}`,
        '#f0fffa',
        1 + r() * 2.4,
        'opacity=".8"',
      )
    })

  // ---- the room ----
  const panes = [
      [52, 244],
      [322, 366],
      [714, 232],
    ] as const,
    holes = panes.map(([x, w]) => `M${x} 404V14H${x + w}V404Z`).join('')
  const frames = panes
    .map(
      ([x, w]) =>
        line(
          `M${x + w / 3} 14V404M${x + (w * 2) / 3} 14V404M${x} 112H${x + w}M${x} 210H${x + w}M${x} 308H${x + w}`,
          '#2c3450',
          5,
        ) +
        line(`M${x + w / 3 + 3} 14V404M${x + (w * 2) / 3 + 3} 14V404`, '#c8fff4', 1.6, 'opacity=".7"') +
        round(
          beamlight,
          3,
          `<path d="M${x} 404V14H${x + w}V404Z" fill="none" stroke="#4a5470" stroke-width="12"/>`,
        ),
    )
    .join('')
  const drape = (x: number, s: 1 | -1, w: number) => {
    const d = soft(
      `${x},-30! ${x + s * w},-30! ${x + s * w * 0.96},120 ${x + s * w * 0.56},250 ${x + s * w * 0.34},300! ${x + s * w * 0.62},360 ${x + s * w * 0.66},470! ${x - s * 6},470!`,
    )
    return (
      round(beamlight, 11, shape(d, gold)) +
      clip(
        d,
        many(6, i =>
          line(
            `M${x + s * w * (0.12 + i * 0.16)} -20Q${x + s * w * (0.12 + i * 0.13)} 160 ${x + s * w * (0.05 + i * 0.05)} 298T${x + s * w * (0.08 + i * 0.1)} 470`,
            i % 2 ? '#ffe0a0' : '#4a2a2c',
            i % 2 ? 3 : 7,
            'opacity=".5"',
          ),
        ),
      ) +
      round(
        beamlight,
        4,
        shape(
          soft(`${x - s * 4},286! ${x + s * w * 0.4},292! ${x + s * w * 0.38},312! ${x - s * 4},310!`),
          '#e8c878',
        ),
      )
    )
  }
  const room =
    shape(
      `M-10-10H970V550H-10Z${holes}`,
      linear(0, 0, 0, 540, [0, '#2a3048'], [0.74, '#1c2038'], [1, '#0c1024']),
      'fill-rule="evenodd"',
    ) +
    frames +
    panes
      .map(([x, w]) => rect(x - 14, 404, w + 28, 15, '#6a7490') + rect(x - 14, 404, w + 28, 3, '#d8fff8'))
      .join('') +
    drape(-14, 1, 116) +
    drape(974, -1, 116)

  // ---- the flag on its pole ----
  const cloth = soft(
      '846,66! 884,90 912,160 926,260 934,360 930,452! 900,440 880,456 856,438 838,452! 832,300',
    ),
    flag =
      line('M842 40V520', '#e8c060', 8) +
      line('M840 40V520', '#fff4c0', 2) +
      round(beamlight, 12, shape(cloth, '#f0ece4')) +
      clip(
        cloth,
        many(5, i => line(`M${852 + i * 17} 60Q${862 + i * 21} 260 ${842 + i * 22} 470`, '#c8283c', 9)),
        shape(soft('820,40! 900,60 918,190 900,214 870,200 830,216!'), '#24407c'),
        many(11, i => oval(846 + (i % 3) * 20 + (i % 2) * 7, 96 + i * 10, 3.6, 3.6, '#ffffff')),
        shape(soft('846,66! 852,200 846,330 852,460! 830,460! 830,66!'), '#0c1024', 'opacity=".4"'),
      ) +
      round(beamlight, 4, shape('M842 12L854 34L842 48L830 34Z', '#ffd870'))

  // ---- the president, from behind ----
  const suit = '#2c3454',
    he =
      attire(
        beamlight,
        suit,
        soft('140,600! 146,420 142,300 160,240 206,212 262,202 318,212 364,240 382,300 378,420 384,600!'),
        [
          ['196,262 124,318 108,420 132,500', [44, 84, 62, 50]],
          ['328,262 402,318 416,420 398,500', [44, 84, 62, 50]],
        ],
        17,
      ) +
      line('M262 206V470M262 470L256 600', '#0a0e20', 4, 'opacity=".7"') +
      round(beamlight, 7, shape(soft('226,150! 298,150! 306,208 262,224 218,208!'), '#b8846c')) +
      round(beamlight, 5, shape(soft('214,196! 262,214 310,196! 316,220 262,236 208,220!'), '#f0f4f4')) +
      [196, 328].map(x => round(beamlight, 4, oval(x, 122, 11, 19, '#c8907a'))).join('') +
      round(
        beamlight,
        12,
        shape(
          soft('262,34 308,46 332,86 330,130 312,166 286,180 262,176 238,180 212,166 194,130 192,86 216,46'),
          '#5a3c30',
        ),
      ) +
      tresses(
        '#6a4636',
        [
          '256,36 214,52 194,100 212,160',
          '258,36 236,70 230,120 238,172',
          '266,36 288,70 294,120 286,172',
          '268,36 310,52 330,100 312,160',
        ],
        { count: 34, width: 8, sun: '#c8f0d8', sheen: 0.18, seed: 3, stray: 2 },
      )
  const desk =
    round(beamlight, 9, shape('M-20 466H980V600H-20Z', '#6a3a2c')) +
    rect(0, 462, 960, 9, '#c8fff0', 'opacity=".6"') +
    blur(10, shape(`M400 470H640L700 560H360Z`, '#8affea', 'opacity=".22"')) +
    // The red telephone, its receiver off the hook.
    group(
      'translate(640 474)',
      blur(5, oval(6, 34, 84, 10, '#04081c', 'opacity=".7"')),
      round(beamlight, 8, shape(soft('-62,30! -50,-16 -30,-28 30,-28 50,-16 62,30! 0,36'), '#d8202c')),
      oval(0, 6, 26, 20, '#ffe8e0'),
      many(10, i => oval(Math.cos(i * 0.63) * 17, 6 + Math.sin(i * 0.63) * 12.6, 3, 2.6, '#8a1020')),
      line('M-52 20Q-90 40-110 16T-150 26', '#8a1020', 5),
      round(
        beamlight,
        5,
        shape(
          soft('-226,10! -206,0 -160,4 -138,14! -140,34 -160,34 -166,24 -200,22 -206,32 -228,30'),
          '#d8202c',
        ),
      ),
    )
  return (
    // The room lies round the view.
    outside +
    town +
    ray +
    room +
    haze(cx, 330, 380, 240, '#6afff0', 0.22) +
    group('translate(268 118) scale(.76)', flag) +
    group('translate(2 128) scale(.78)', he) +
    desk +
    vignette(0.5, '#02040f')
  )
}
