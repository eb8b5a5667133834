import { pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { nearMan, tresses } from '../hair.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  person,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { patchy } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

// The match burns between the two faces; the forge behind them gives each a burning edge.
const flame: Glow = { from: 15, sun: '#ffb45c', shade: '#0a0818', lit: 1.25, dim: 1.3 },
  night = '#17121f',
  skin = '#8a5240',
  tweed = '#5c4e4c',
  coat = '#34303e',
  hot: Glow = { ...flame, from: 300 }

/** The man's head and shoulders, 0, 0 in front of his ear; he looks to the right. */
function smoker(): string {
  const crown = soft('50,-34! 50,-46 32,-62 0,-71 -34,-66 -58,-50 -64,-32 -52,-8! -24,-15 6,-26 34,-31'),
    peak = soft('6,-27! 34,-34 58,-28 76,-8! 56,-12 34,-15 12,-14!')
  const cap = `<g transform="scale(2.62)">${
    // Blades sewn into the edge of the peak.
    many(3, i =>
      group(
        `translate(${[43, 57, 69.5][i]} ${[-12.8, -9.8, -5][i]}) rotate(${[6, 16, 32][i]})`,
        shape(
          'M-6.6-3H6.6V2L5.4 3.2H-5.4L-6.6 2Z',
          linear(0, -2, 0, 3, [0, '#6a7898'], [0.6, '#dfe8f8'], [1, '#ffffff']),
        ),
      ),
    ) +
    round({ ...flame, from: 300, lit: 0.5 }, 2, shape(peak, dark(tweed, 0.25))) +
    line('M14-18Q40-21 70-11', light(tweed, 0.3), 0.8, 'stroke-dasharray="2 1.6"') +
    round({ ...flame, from: 330, lit: 0.7 }, 6, shape(crown, tweed)) +
    clip(
      crown,
      many(26, i =>
        line(`M${-90 + i * 7}-84l14 40l-10 40`, i % 2 ? '#2a2028' : '#8a7a70', 1, 'opacity=".35"'),
      ),
      line('M-4-71Q-34-50-40-12M0-71Q-12-50-6-22M4-71Q26-56 34-28', '#1c141c', 1.4),
    ) +
    oval(0, -71, 5, 2.6, dark(tweed, 0.3))
  }</g>`
  return (
    nearMan(flame, skin) +
    // The peak hides the eyes; the cheek is hollow.
    blur(7, shape(soft('20,-80 60,-90 120,-80 112,-34 90,-14 60,-12 20,-30'), '#240c14', 'opacity=".85"')) +
    haze(52, 58, 44, 62, '#2a0c14', 0.6) +
    // Shaved high above the ear.
    shape(
      soft('-134,-60! -90,-80 20,-80 30,-30 12,-14 4,-36 -26,-40 -44,-6 -46,40 -66,90 -104,100 -130,30'),
      linear(0, -70, 0, 100, [0, '#1c1218', 0.95], [1, '#1c1218', 0.2]),
    ) +
    cap
  )
}

/** The horse's head, painted where it stands; it looks to the left. */
function horse(): string {
  const glowing: Glow = { ...flame, from: 168, lit: 1, dim: 1 },
    black = '#2a2026',
    leather = '#6a3a28'
  return (
    round(
      glowing,
      16,
      shape(
        soft(
          '800,84 770,92 742,118 724,152 694,206 660,262 630,300 604,318 586,338 584,360 596,378! 612,377! 604,392 620,410 646,404 678,382 718,354 756,332 796,320 832,340 860,420 870,560! 1000,560! 1000,80! 900,62 840,66',
        ),
        black,
      ),
    ) +
    // Cheek, cheekbone, the hollow above the eye.
    blur(
      6,
      shape(soft('768,214 806,206 834,240 826,288 792,310 756,296 746,250'), '#5a3a34', 'opacity=".5"'),
    ) +
    line('M836 250Q836 300 792 318', night, 5, 'opacity=".8"') +
    line('M716 226Q690 270 656 308', '#5a3a34', 5, 'opacity=".6"') +
    // Eye and nostril.
    shape(soft('728,176! 742,160 762,160 774,176 760,188 740,188'), '#0c0810') +
    oval(748, 174, 11, 10, '#3a1a14') +
    oval(745, 170, 4, 4.6, '#ffd9a0') +
    line('M722 172Q742 148 778 166', '#4a3434', 5) +
    shape(soft('600,338 614,326 624,334 616,350 602,352'), '#0c0810') +
    line('M598 377Q620 372 640 384', night, 4) +
    // Bridle.
    line('M668 250Q700 290 706 352M790 100Q800 190 706 330M742 122Q780 150 830 142', leather, 11) +
    line(
      'M668 250Q700 290 706 352M790 100Q800 190 706 330',
      light(leather, 0.3),
      2,
      'stroke-dasharray="5 5"',
    ) +
    oval(703, 326, 13, 13, '#d8a048') +
    oval(703, 326, 7, 7, black) +
    // Ears and mane.
    round(glowing, 5, shape(soft('776,98! 766,60 776,20! 800,44 812,84!'), black)) +
    round(glowing, 5, shape(soft('826,80! 826,42 846,8! 862,40 862,76!'), black)) +
    shape(soft('784,90! 782,62 782,42! 796,60 802,86!'), '#5a3430') +
    tresses(
      '#241a20',
      [
        '812,78 780,110 770,150',
        '826,74 812,120 800,170',
        '850,66 850,140 852,220',
        '890,60 900,180 880,330',
        '960,60 980,230 950,420',
      ],
      { seed: 4, count: 70, width: 13, stray: 16, sun: '#6a4038', sheen: 0.35, deep: '#0a0818' },
    )
  )
}

/** At night before a glowing forge a man in a flat cap lights a cigarette; razor blades gleam in the peak of his cap, and a black horse looks on across the flame. */
export default function flameBeforeTheForge(): string {
  const wall = (x: number, y: number, w: number) =>
    rect(x, y, w, 560 - y, linear(0, y, 0, 540, [0, '#2a1a2a'], [1, '#5a2a24']))
  return (
    sky([0, '#120f24'], [0.4, '#4a2434'], [0.7, '#b04a1c'], [1, '#e8802c']) +
    patchy({ grain: [260, 90], cover: 0.55, seed: 5 }, rect(0, 0, 960, 330, '#0e0c1c', 'opacity=".8"')) +
    // Chimneys and forges, out of focus.
    blur(
      2.4,
      shape('M446 300L456 66H490L500 300ZM452 62H494V76H452Z', '#2c1626'),
      shape('M556 330L562 146H590L596 330ZM558 140H594V152H558Z', '#3c1c28'),
      wall(-20, 190, 190),
      wall(150, 240, 240),
      wall(380, 262, 320),
      wall(680, 210, 320),
      many(7, i => rect(396 + i * 38, 282, 20, 28, '#ffb04a')),
      shape('M400 560V420Q400 346 510 346Q620 346 620 420V560Z', '#ffd27a'),
      // A smith swings his hammer over the anvil.
      person(
        430,
        540,
        150,
        {
          lean: 14,
          arms: [
            [120, 160],
            [130, 168],
          ],
          legs: [
            [-16, -10],
            [22, 6],
          ],
        },
        '#6a2818',
      ),
      shape('M470 400L520 386L524 400L474 414Z', '#6a2818'),
      shape('M544 486H600V500L582 508L590 560H552L558 508Z', '#6a2818'),
    ) +
    glow(510, 400, 330, '#ff8a2c', 0.9) +
    patchy({ grain: [230, 70], cover: 0.55, seed: 9 }, haze(520, 170, 420, 190, '#e07a40', 0.7)) +
    horse() +
    group('translate(262 268) rotate(5)', smoker()) +
    // A stiff white collar and the tie below it, the overcoat with its collar turned up.
    round(
      flame,
      5,
      shape(soft('120,440! 190,452 250,446 279,424! 296,452 292,486! 230,510 140,500!'), '#e8dccc'),
    ) +
    round(flame, 5, shape(soft('270,482! 290,466 306,474 312,500 330,560! 250,560!'), '#7a1c30')) +
    round(
      { ...flame, lit: 0.9 },
      13,
      shape(soft('-20,560! -20,430 40,404 110,386! 150,440 200,480 270,500! 340,530 372,560!'), coat),
      shape(soft('92,560! 84,440 100,352! 128,342 150,400 214,458 276,494! 300,560!'), light(coat, 0.06)),
    ) +
    line('M112 360Q150 440 268 494', light(coat, 0.35), 2, 'opacity=".6"') +
    // The cigarette, and the hand that brings the fire.
    group(
      'translate(376 342) rotate(9)',
      round(flame, 2, rect(0, -5.5, 70, 11, '#f4ead8')),
      rect(62, -5.5, 9, 11, '#ff8a2c'),
    ) +
    group(
      'translate(548 524) rotate(-118) scale(1.3 -1.3)',
      round(hot, 10, shape(soft('-150,-34! -20,-27 6,-27! 10,27! -20,34 -150,60!'), coat)),
      round(hot, 3, shape(soft('-2,-24! 12,-24! 15,23! 2,25!'), '#e8dccc')),
      group(
        'translate(12 0)',
        pinch(hot, '#b06a4c', { closed: true, between: line('M98 12L140-8', '#e8c890', 4) }),
      ),
    ) +
    glow(460, 352, 150, '#ffb84a', 0.9) +
    shape(soft('462,366! 447,350 452,330 462,300! 474,328 476,350'), '#ff9a2c') +
    shape(soft('462,364! 453,350 457,336 463,316! 470,336 470,350'), '#fff2b8') +
    spark(421, 238, 26) +
    spark(382, 224, 13) +
    scatter(8, 46, q => {
      const [x, y, k] = [430 + q() * 290, q() * 500, 0.8 + q() ** 3 * 2.6]
      return oval(x, y, k, k, q() < 0.5 ? '#ffb04a' : '#ffe0a0', `opacity="${(0.4 + q() * 0.6).toFixed(2)}"`)
    }) +
    vignette(0.5)
  )
}
