import { hand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { blend, patchy, rough } from '../surface.ts'

/** On a hill in the Highlands at daybreak a dark-haired woman in a white dress of the forties lays both hands on a cleft standing stone; light breaks from the cleft, and in it stands the shadow of a man in a kilt. */
export default function throughTheStone(): string {
  const r = dice(1743),
    dawn: Glow = { from: 0, sun: '#ffe6a8', shade: '#1c2a34', lit: 0.8, dim: 0.9 }
  const stone = (at: string, c: string, seed: number, size = 14) =>
    round(dawn, size, rough({ grain: [34, 60], height: 0.8, from: 330, seed }, shape(soft(at), c)))
  // The ring behind, paler the farther it stands.
  const ring = [
    ['-34,0! -40,-70 -28,-140 -4,-158 16,-150 26,-90 30,0!', 96, 356, 1, 0.35],
    ['-30,0! -34,-80 -22,-150 4,-166 24,-146 28,-70 30,0!', 214, 346, 0.72, 0.5],
    ['-36,0! -40,-80 -34,-150 -8,-178 20,-160 34,-100 38,0!', 896, 366, 1.15, 0.3],
  ] as const
  // The great stone; in its cleft burns another century.
  const great = soft(
      '296,530! 280,440 300,330! 284,230 308,124! 350,66 462,20! 560,32 672,12! 740,52 778,146! 762,250 790,340! 776,430 804,530!',
    ),
    gap = soft(
      '630,52! 640,110 664,146! 662,200 688,262! 674,310 678,352! 692,400 690,522! 546,522! 540,440 560,364! 556,320 542,282! 552,240 568,226! 560,180 572,150! 600,120',
    )
  const cloth = '#f4efe2'
  // A man of another time: plaid over the shoulder, kilt, sword; only his outline.
  const dusk = '#3a1a24'
  const highlander = group(
    'translate(616 506) scale(1.22)',
    line('M40-150L62-22M34-150L52-158', dusk, 4.6),
    [-1, 1]
      .map(
        s =>
          shape(ribbon(points(`${s * 11},-70 ${s * 15},-34 ${s * 13},-2`), [19, 17, 10], 12, true), dusk) +
          shape(soft(`${s * 4},2! ${s * 8},-8 ${s * 18},-8 ${s * 27},1 ${s * 24},5!`), dusk),
      )
      .join(''),
    [-1, 1]
      .map(s =>
        shape(
          ribbon(
            points(`${s * 25},-192 ${s * 39},-158 ${s * 40},-134 ${s * 31},-112`),
            [17, 17, 14, 10],
            16,
            true,
          ),
          dusk,
        ),
      )
      .join(''),
    // Kilt with its pleats and the sporran.
    shape(soft('-24,-126! 24,-126! 38,-62! 22,-57 0,-55 -22,-57 -38,-62!'), '#4a2028'),
    many(8, i => line(`M${-20 + i * 5.7}-122L${-33 + i * 9.4}-60`, '#8a4434', 1.5, 'opacity=".8"')),
    line('M-28-104Q0-98 28-104M-33-80Q0-73 33-80', '#8a4434', 1.5, 'opacity=".8"'),
    shape(soft('-9,-112! 9,-112! 10,-94 0,-86 -10,-94'), dusk),
    shape(soft('-9,-214! 9,-214! 29,-204 34,-184 26,-122! -26,-122! -34,-184 -29,-204'), dusk),
    shape(soft('-31,-198! -8,-210 10,-176 30,-118! 18,-114 -8,-152'), '#5c2a30'),
    shape(
      soft('-10,-212! -9,-226 9,-226 10,-212!') +
        soft('-13,-236 -9,-252 3,-256 13,-248 14,-234 10,-222 0,-217 -10,-223'),
      dusk,
    ),
    shape(soft('-12,-236 -16,-222 -12,-214 -6,-222') + soft('12,-236 17,-222 12,-213 7,-222'), dusk),
  )
  // She, from behind: victory rolls come undone, belted tea dress, wind in the hem.
  const arm = (s: number) => {
    const way = s < 0 ? '-42,-268 -74,-292 -96,-352' : '42,-268 72,-296 92,-356'
    return (
      round(dawn, 5, shape(ribbon(points(way), [26, 22, 15], 16, true), '#e8b494')) +
      round(
        dawn,
        6,
        shape(
          ribbon(
            points(s < 0 ? '-34,-272 -58,-278 -74,-296' : '34,-272 58,-280 73,-300'),
            [34, 33, 29],
            12,
            true,
          ),
          cloth,
        ),
      )
    )
  }
  const palm = (s: number) =>
    group(
      `translate(${s * 94} -350) rotate(${s * -4}) scale(${s * 0.48} .48) rotate(-90)`,
      hand({ from: [0.9, -0.4], rim: '#ffe6a8', shade: '#3a2434' }, '#e8b494', {
        fingers: [[-9], [-2], [5], [14]],
        thumb: [-46, 10],
      }),
    )
  const skirt = soft(
    '-34,-176! 34,-176! 58,-110 86,-20! 60,-10 38,-17 10,-7 -18,-16 -44,-6 -72,-18! -52,-110',
  )
  const woman = group(
    'translate(412 516) scale(.96)',
    blur(7, oval(-16, 2, 92, 12, '#0c1c1c', 'opacity=".7"')),
    many(2, i =>
      round(
        dawn,
        4,
        shape(
          ribbon(points(i ? '18,-30 20,-14 18,2' : '-18,-30 -19,-14 -17,2'), [19, 15, 10], 10),
          '#d8a084',
        ),
        shape(soft(i ? '10,-4! 27,-4! 30,8 22,12 8,9' : '-10,-4! -27,-4! -28,8 -20,12 -8,9'), '#7a4a34'),
      ),
    ),
    round(dawn, 12, shape(skirt, cloth)),
    clip(
      skirt,
      many(9, i =>
        line(`M${-24 + i * 6}-176Q${-40 + i * 11}-90 ${-66 + i * 17}-4`, '#8a96a4', 3, 'opacity=".45"'),
      ),
    ),
    arm(-1) + arm(1),
    round(
      dawn,
      10,
      shape(
        soft('-12,-292! 12,-292! 40,-282 46,-262 36,-220 31,-178! -31,-178! -36,-220 -46,-262 -40,-282'),
        cloth,
      ),
    ),
    line('M0-286V-180M-26-240Q-20-210-22-184M26-240Q20-210 22-184', '#8a96a4', 1.8, 'opacity=".6"'),
    rect(-33, -186, 66, 12, '#d8cfc0', 'rx="3"'),
    round(dawn, 4, shape(soft('-9,-312! 9,-312! 10,-288 0,-282 -10,-288'), '#e0aa8a')),
    palm(-1) + palm(1),
    // Curls to the shoulders.
    round(
      { ...dawn, lit: 1 },
      8,
      shape(
        soft(
          '-27,-328 -24,-356 0,-370 24,-356 28,-328 36,-306 30,-282 14,-272 0,-278 -16,-270 -33,-282 -35,-306',
        ),
        '#3a2424',
      ),
      ...Array.from({ length: 13 }, (_, i) =>
        oval(-31 + i * 5.2, -282 + Math.sin(i * 2.1) * 9, 10, 11, '#3a2424'),
      ),
    ),
    many(15, i =>
      line(
        `M${-24 + i * 3.6} ${-350 + Math.abs(i - 7) * 3}q${(i - 7) * 1.6} 24 ${(i - 7) * 0.8} 40t${i % 2 ? 5 : -5} 24`,
        i % 3 ? '#6a4438' : '#1c1018',
        1.8,
        'opacity=".8"',
      ),
    ),
  )
  return (
    sky([0, '#3c5a78'], [0.3, '#8aa0a8'], [0.52, '#f0c890'], [0.66, '#ffe4b0']) +
    patchy(
      { grain: [260, 50], cover: 0.5, edge: 2.6, seed: 4 },
      rect(0, -10, 960, 360, '#dfe0dc', 'opacity=".8"'),
    ) +
    patchy(
      { grain: [220, 34], cover: 0.42, edge: 3, seed: 8 },
      rect(0, -10, 960, 360, '#ffd8a0', 'opacity=".8"'),
    ) +
    ridge(4, 300, 90, '#8a9ea4', '#b8b4a0') +
    ridge(9, 330, 60, '#5e7c78', '#9aa488') +
    fog(324, 56, '#ffe9c4', 0.4) +
    ring
      .map(([at, x, y, k, pale], i) =>
        group(`translate(${x} ${y}) scale(${k})`, stone(at, mix('#5a6a70', '#c8c0a8', pale), i + 2, 8)),
      )
      .join('') +
    // The hilltop.
    shape(
      'M-10 372Q260 322 480 340T970 366V560H-10Z',
      linear(0, 330, 0, 540, [0, '#8a9a54'], [0.3, '#4a6a40'], [1, '#16302c']),
    ) +
    many(210, () => {
      const t = r() ** 0.8,
        [x, y] = [r() * 960, 350 + t * 190],
        l = 6 + t * 22
      return line(
        `M${x.toFixed()} ${y.toFixed()}q${(2 + r() * 5).toFixed()} ${(-l * 0.6).toFixed()} ${(4 + r() * 9).toFixed()} ${(-l).toFixed()}`,
        r() < 0.4 ? '#c8c070' : r() < 0.5 ? '#6a8a4c' : '#1c3c34',
        1.2 + t * 1.4,
        'opacity=".7"',
      )
    }) +
    many(40, () => {
      const t = r(),
        [x, y] = [r() < 0.5 ? r() * 320 : 640 + r() * 320, 372 + t * 150]
      // Spikes of heather.
      return many(9, i =>
        oval(
          x + (i % 2 ? 1 : -1) * (4 - i * 0.35) * (0.4 + t * 0.7),
          y - i * (1.6 + t * 2),
          1.4 + t * 1.8,
          1.7 + t * 2.2,
          i % 3 ? '#c88ac0' : '#8a4a94',
        ),
      )
    }) +
    blur(12, oval(540, 522, 280, 18, '#0c1c1c', 'opacity=".7"')) +
    glow(616, 250, 460, '#ffd27a', 0.5) +
    round(
      { ...dawn, from: 300, lit: 0.5 },
      20,
      rough({ grain: [60, 110], height: 1, from: 330, seed: 21 }, shape(great, '#6e7a80')),
    ) +
    clip(
      great,
      patchy(
        { grain: 50, cover: 0.34, edge: 5, seed: 6 },
        rect(270, 0, 530, 540, linear(0, 0, 0, 540, [0, '#a8a860', 0.5], [1, '#4a6a3c', 0.9])),
      ),
      line(
        'M300 300Q360 330 352 420T390 530M470 10Q452 60 484 110M740 70Q716 120 742 180T724 330',
        '#1c2a34',
        3,
        'opacity=".6"',
      ),
    ) +
    // The cleft: light from the other side, and him.
    blend('screen', 0.75, blur(22, shape(gap, '#ffb24a'))) +
    // The thickness of the stone, lit from within.
    shape(gap, linear(540, 0, 690, 0, [0, '#8a6a4c'], [0.5, '#d89a54'], [1, '#a87a50'])) +
    line(gap, '#ffdf9a', 1.6) +
    shape(
      gap,
      linear(0, 60, 0, 520, [0, '#fffbe4'], [0.6, '#ffe29a'], [1, '#ffb050']),
      'transform="translate(616 522) scale(.9 .96) translate(-616 -522)"',
    ) +
    clip(gap, glow(616, 270, 130, '#ffffff', 0.9), highlander, haze(616, 512, 100, 50, '#ffd890', 0.9)) +
    // Grass at its foot.
    many(90, i => {
      const x = 270 + i * 6.2 + r() * 5,
        l = 12 + r() * 22
      return line(
        `M${x.toFixed()} 534q${(r() * 4).toFixed()} ${(-l * 0.6).toFixed()} ${(r() * 12 - 3).toFixed()} ${(-l).toFixed()}`,
        i % 3 ? '#3c5c3c' : '#a8a860',
        2.6,
      )
    }) +
    woman +
    many(26, () => {
      const s = 1 + r() * 2.6
      return oval(
        500 + r() * 230,
        60 + r() * 420,
        s,
        s,
        '#fff3c0',
        `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`,
      )
    }) +
    fog(528, 40, '#ffe9c4', 0.16, 5) +
    vignette(0.46, '#0c1c28')
  )
}
