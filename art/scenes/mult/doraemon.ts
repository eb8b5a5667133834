import { type Lamp, lit } from '../actors.ts'
import { kid, limb } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  sea,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const midday: Lamp = { from: [-0.5, -0.87], rim: '#ffffff', shade: '#2f3a8a', edge: 1, depth: 0.42 }

/** On a sunny beach stands nothing but an open pink door: behind it lies a boy's room with straw mats, and a round blue robot cat has just flown out, a tiny propeller on his head. */
export default function doorOnTheBeach(): string {
  const [dx, dy, w, h] = [410, 92, 178, 330]
  // ---- the room seen through the frame: mats, desk with its open drawer, paper doors ----
  const opening = `M${dx} ${dy}H${dx + w}V${dy + h}H${dx}Z`,
    room = clip(
      opening,
      rect(dx, dy, w, h, linear(dx, 0, dx + w, 0, [0, '#d8b088'], [1, '#a87a68'])),
      // Paper doors and a window with the town in it.
      rect(dx - 4, dy + 40, 92, 196, '#fff4d8'),
      line(
        `M${dx + 42} ${dy + 40}V${dy + 236}M${dx + 88} ${dy + 40}V${dy + 236}M${dx} ${dy + 40}H${dx + 88}M${dx} ${dy + 80}H${dx + 88}M${dx} ${dy + 120}H${dx + 88}M${dx} ${dy + 160}H${dx + 88}`,
        '#9a6a4a',
        3.4,
      ),
      rect(dx + 108, dy + 60, 62, 74, '#6a8ad0'),
      oval(dx + 154, dy + 82, 9, 9, '#fff6c8'),
      shape(
        `M${dx + 108} ${dy + 134}V${dy + 112}L${dx + 124} ${dy + 100}L${dx + 140} ${dy + 114}L${dx + 154} ${dy + 106}L${dx + 170} ${dy + 118}V${dy + 134}Z`,
        '#3f4a8a',
      ),
      line(`M${dx + 108} ${dy + 60}h62v74h-62ZM${dx + 139} ${dy + 60}v74`, '#7a4a3a', 4.4),
      // The desk; from its drawer comes a strange light.
      glow(dx + 138, dy + 196, 60, '#8af4ff', 0.9),
      rect(dx + 96, dy + 164, 90, 12, '#c87a48'),
      rect(dx + 104, dy + 176, 80, 82, '#a85f3f'),
      shape(`M${dx + 102} ${dy + 186}H${dx + 178}L${dx + 166} ${dy + 206}H${dx + 92}Z`, '#e0985a'),
      shape(`M${dx + 108} ${dy + 189}H${dx + 170}L${dx + 163} ${dy + 200}H${dx + 100}Z`, '#d0fbff'),
      rect(dx + 112, dy + 148, 30, 16, '#e0585a') + rect(dx + 116, dy + 140, 24, 8, '#5a9a6a'),
      shape(
        `M${dx} ${dy + 236}H${dx + w}V${dy + h}H${dx}Z`,
        linear(0, dy + 236, 0, dy + h, [0, '#a8b060'], [1, '#e0dc90']),
      ),
      line(
        `M${dx - 10} ${dy + 270}H${dx + w}M${dx + 60} ${dy + 236}L${dx + 20} ${dy + h}M${dx + 120} ${dy + 236}L${dx + 138} ${dy + h}`,
        '#4a6a48',
        5,
      ),
      // Comics on the floor.
      group(
        `translate(${dx + 70} ${dy + 292}) rotate(-12)`,
        rect(-17, -8, 34, 16, '#ff7a8a'),
        rect(-11, -4, 22, 4, '#fff0d8'),
      ),
      rect(dx, dy, w, h, linear(dx, 0, dx + w, 0, [0, '#4a2a58', 0.45], [0.4, '#4a2a58', 0])),
    )
  const pink = '#ff7aa8',
    door =
      blur(
        5,
        shape(soft(`${dx - 20},420! ${dx + w + 24},420! 820,520 760,548 560,500`), '#8a6a58', 'opacity=".5"'),
      ) +
      lit(
        midday,
        4,
        rect(
          dx - 24,
          dy - 26,
          w + 48,
          h + 34,
          linear(dx, 0, dx + w, 0, [0, '#ff9ac0'], [1, '#f0608f']),
          'rx="7"',
        ),
      ) +
      room +
      line(opening, '#d84a80', 4) +
      // The leaf stands open towards us on the right.
      lit(
        midday,
        4,
        shape(
          `M${dx + w + 4} ${dy}L${dx + w + 118} ${dy - 26}V${dy + h + 44}L${dx + w + 4} ${dy + h}Z`,
          linear(dx + w, 0, dx + w + 118, 0, [0, '#f0608f'], [1, pink]),
        ),
      ) +
      [
        [0.1, 0.42],
        [0.52, 0.9],
      ]
        .map(([a, b]) => {
          const y = (t: number, k: number) => dy - 26 * k + t * (h + 70 * k)
          return line(
            `M${dx + w + 24} ${y(a!, 0.18)}L${dx + w + 98} ${y(a!, 0.82)}V${y(b!, 0.82)}L${dx + w + 24} ${y(b!, 0.18)}Z`,
            '#ffb8d4',
            4.4,
          )
        })
        .join('') +
      oval(dx + w + 102, dy + 176, 7, 9, '#ffe08a') +
      rect(dx - 28, dy + h + 2, w + 56, 10, '#d84a80', 'rx="4"')

  // ---- the cat from behind: a ball on a ball, with whiskers, red collar and tail ----
  const blue = '#2a94f0',
    cat =
      oval(0, -182, 64, 7, '#ffffff', 'opacity=".55"') +
      line('M0-168V-182', '#e8a83a', 4) +
      lit(
        midday,
        2,
        shape(soft('-56,-184 -6,-190 0,-182 -10,-178'), '#ffd04a'),
        shape(soft('56,-180 6,-188 0,-182 10,-176'), '#ffd04a'),
        oval(0, -166, 9, 5, '#ffd04a'),
      ) +
      lit(
        midday,
        3.4,
        limb('-24,40 -56,66 -78,62', [36, 32, 28], blue),
        limb('24,40 34,74 24,96', [36, 32, 28], blue),
        oval(-84, 62, 18, 22, '#ffffff'),
        oval(22, 104, 24, 15, '#ffffff'),
        limb('-44,-16 -92,-34 -124,-66', [32, 28, 24], blue),
        oval(-132, -74, 20, 20, '#ffffff'),
        shape(
          soft('-56,-20 -58,20 -34,52 0,60 34,52 58,20 56,-20 0,-36'),
          radial(-16, -10, 100, [0, '#6ac4ff'], [0.6, blue], [1, '#1a5cc0']),
        ),
        limb('46,-16 90,6 116,-18', [32, 28, 24], blue),
        oval(124, -26, 20, 20, '#ffffff'),
      ) +
      line(
        'M-70-96L-112-108M-72-84L-116-84M-68-72L-108-60M70-96L112-108M72-84L116-84M68-72L108-60',
        '#2a2440',
        2.8,
      ) +
      lit(
        midday,
        3.4,
        shape(
          soft('-82,-92 -62,-150 0,-170 62,-150 82,-92 60,-40 0,-26 -60,-40'),
          radial(-26, -124, 130, [0, '#8ad4ff'], [0.55, blue], [1, '#1a5cc0']),
        ),
      ) +
      line('M-56-42Q0-16 56-42', '#e8383f', 13) +
      line('M-54-45Q0-20 54-45', '#ff8a7a', 3) +
      line('M0 44L16 66', '#2a2440', 4) +
      lit(midday, 2, oval(20, 72, 13, 13, '#f0383f'))

  // ---- the boy hurries over the sill ----
  const skin = '#ffd0a8',
    boy =
      lit(
        midday,
        2.6,
        limb('-8,-62 -34,-40 -62,-28', [24, 20, 16], skin),
        limb('10,-62 26,-34 20,-4', [24, 20, 16], skin),
        shape(soft('-84,-34 -72,-44 -60,-22 -70,-12'), '#ffffff') +
          shape(soft('8,4! 10,-10 30,-10 42,4!'), '#ffffff'),
        shape(soft('-28,-50! -26,-78 26,-78 30,-46! 4,-54'), '#3f58a8'),
        limb('-20,-118 -48,-130 -66,-158', [19, 17, 14], '#ffd04a'),
        oval(-70, -166, 10, 10, skin),
        shape(soft('-27,-70! -28,-104 -24,-128 24,-128 28,-104 27,-70!'), '#ffd04a'),
        limb('20,-118 46,-104 62,-120', [19, 17, 14], '#ffd04a'),
        oval(66, -126, 10, 10, skin),
      ) +
      group(
        'translate(-2 -164) scale(.8)',
        lit(midday, 3, kid({ skin, turn: -0.35, mouth: 'laugh' })),
        lit(
          midday,
          2.6,
          shape(
            soft('-48,-12! -54,-40 -30,-64 10,-66 46,-50 52,-10! 42,-26 26,-34! 10,-28 -10,-36! -28,-26'),
            '#2a2440',
          ),
        ),
        [-26, 13]
          .map(x => oval(x, 2, 17, 18, '#ffffff', 'fill-opacity=".25" stroke="#2a2440" stroke-width="3.6"'))
          .join(''),
        line('M-9 1L-4 1M30 0L47 4', '#2a2440', 3.4),
      )

  const palm = (x: number, y: number, k: number) =>
    lit(
      midday,
      3,
      shape(
        soft(
          `${x - 16 * k},${y}! ${x - 22 * k},${y - 150 * k} ${x - 54 * k},${y - 290 * k}! ${x - 38 * k},${y - 296 * k}! ${x - 2 * k},${y - 150 * k} ${x + 12 * k},${y}!`,
        ),
        '#b8784f',
      ),
    ) +
    many(9, i =>
      line(`M${x - 14 * k - i * 3.2 * k} ${y - 30 * k - i * 27 * k}q10 5 ${20 * k}-3`, '#8a5040', 2.6),
    ) +
    [-170, -132, -92, -50, -14, 20, 164]
      .map((a, i) => frond(x - 46 * k, y - 296 * k, 150 * k, a, i % 2 ? '#2f9a5a' : '#46b060', 14))
      .join('')
  return (
    sky([0, '#1f8af0'], [0.4, '#7ad0ff'], [0.6, '#f0ffff']) +
    sun(84, 92, 32, '#fffff4', '#fffbe0') +
    cloud(250, 300, 340, '#ffffff', '#a0d4f8', 6) +
    cloud(830, 296, 300, '#ffffff', '#a0d4f8', 2) +
    shape(soft('660,312! 720,284 790,270 850,284 930,312!'), '#58b090') +
    sea(308, '#2fb8dc', '#6af0dc', '#ffffff', 240, 8, 190) +
    // The beach with its line of foam.
    shape(soft('-20,440! 140,416 300,400 480,396 680,404 860,424 980,440! 980,560! -20,560!'), '#ffffff') +
    shape(
      soft('-20,452! 140,426 300,410 480,404 680,412 860,434 980,452! 980,560! -20,560!'),
      linear(0, 404, 0, H, [0, '#fff0c0'], [0.3, '#ffe098'], [1, '#e8a868']),
    ) +
    scatter(4, 130, r =>
      oval(
        r() * W,
        430 + r() * 110,
        1 + r() * 3,
        0.8 + r() * 1.4,
        r() < 0.5 ? '#ffffff' : '#c8845a',
        'opacity=".6"',
      ),
    ) +
    palm(892, 470, 1.16) +
    shape(soft('820,486! 850,462 900,456 944,466 980,486! 980,500 820,500'), '#f4c07a') +
    door +
    blur(3, oval(486, 470, 70, 9, '#8a5a48', 'opacity=".5"')) +
    group('translate(486 468) scale(1.16)', boy) +
    blur(6, oval(214, 500, 96, 13, '#8a5a48', 'opacity=".45"')) +
    group('translate(222 290) rotate(-8) scale(1.18)', cat) +
    // Footprints lead nowhere yet; shells, a ball, a crab.
    lit(
      midday,
      2,
      oval(770, 494, 32, 32, '#ffffff'),
      shape(
        'M770 462Q744 494 770 526Q796 494 770 462ZM738 494Q748 474 760 466Q742 492 758 522Q742 512 738 494Z',
        '#ff6a6a',
      ),
    ) +
    group(
      'translate(350 516)',
      lit(midday, 2, shape(soft('0,-16 12,-6 16,8 0,12 -16,8 -12,-6'), '#ffb8c8')),
      line('M0-12V10M-6-8L-10 8M6-8L10 8', '#e07a98', 1.8),
    ) +
    scatter(9, 22, r => spark(r() * W, 316 + r() * 80, 3 + r() * 8, '#ffffff')) +
    vignette(0.24, '#1a3a8a')
  )
}
