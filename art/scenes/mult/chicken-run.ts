import { type Lamp, lit } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, round } from '../form.ts'
import {
  birds,
  blur,
  clip,
  cloud,
  curve,
  dark,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { crown, sample, scatter } from '../toon.ts'

const dawn: Lamp = { from: [0.82, -0.57], rim: '#fff6b8', shade: '#3a2248', edge: 1, depth: 0.45 },
  form: Glow = { from: 325, sun: '#fff4b8', shade: '#4a2850', lit: 0.55, dim: 0.7 }

/** Sunrise over a chicken farm that looks like a prison camp: a flying machine of planks, tea towels and bicycle cranks, pedalled by a row of hens, clears the barbed wire; from its tail hangs a string of coloured lights, and at its end the farmer's wife with her axe. */
export default function overTheWire(): string {
  // ---- the farm below: rows of huts, a lane, hedges ----
  const hut = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape('M0 6H96L70 16H-30Z', '#3a4a3c', 'opacity=".4"'),
      shape('M0 0V-34L26-58V0Z', '#8a5c40'),
      shape('M26 0V-58L52-34V0Z', '#8a5c40'),
      shape('M52 0V-34L110-34V0Z', '#6a4438'),
      shape(soft('-8,-30! 26,-64! 86,-64! 118,-30! 58,-30!'), '#c8a070'),
      shape('M26-64L58-30H118L86-64Z', linear(26, -64, 118, -30, [0, '#e8c48a'], [1, '#a87850'])),
      rect(17, -24, 18, 24, '#3a2430'),
      line('M42-58L72-30M58-58L90-30', '#8a5c40', 2),
    )
  const land =
    ridge(4, 352, 26, '#b8d88a', '#8ac070') +
    many(12, i => crown(i, 20 + i * 84, 344 - (i % 3) * 8, 40, 26, '#7ab068')) +
    shape(
      soft('-20,372! 240,356 520,364 760,354 980,366! 980,560! -20,560!'),
      linear(0, 356, 0, H, [0, '#b4d46a'], [1, '#4a8a4c']),
    ) +
    shape('M600 372L700 372L980 520V560H820Z', '#e8d49a', 'opacity=".7"') +
    [0, 1, 2]
      .map(r => many(4, i => hut(40 + i * (150 + r * 26) - r * 46, 398 + r * 38, 0.62 + r * 0.16)))
      .join('')

  // ---- wings: spars that spread from the mast, cloth sewn between them ----
  const wing = (tips: Pt[], root: Pt, cloths: string[], far: boolean) =>
    tips
      .slice(1)
      .map((b, i) => {
        const a = tips[i]!,
          c = far ? dark(cloths[i]!, 0.2) : cloths[i]!,
          inner = (p: Pt): Pt => [root[0] + (p[0] - root[0]) * 0.12, root[1] + (p[1] - root[1]) * 0.12],
          mid: Pt = [
            (a[0] + b[0]) / 2 + (root[0] - (a[0] + b[0]) / 2) * 0.13,
            (a[1] + b[1]) / 2 + (root[1] - (a[1] + b[1]) / 2) * 0.13,
          ],
          d = `M${inner(a)}L${a}Q${mid} ${b}L${inner(b)}Z`
        return (
          lit({ ...dawn, edge: 0.5 }, 1.6, shape(d, c)) +
          clip(
            d,
            i % 3 === 1
              ? scatter(i, 60, q =>
                  oval(
                    root[0] + (q() - 0.5) * 620,
                    root[1] + (q() - 0.7) * 420,
                    7,
                    7,
                    '#ffffff',
                    'opacity=".6"',
                  ),
                )
              : many(9, k => {
                  const t = 0.2 + k * 0.1,
                    at = (p: Pt): string =>
                      `${root[0] + (p[0] - root[0]) * t} ${root[1] + (p[1] - root[1]) * t}`
                  return line(
                    `M${at(a)}L${at(b)}`,
                    i % 2 ? '#ffffff' : '#c8484a',
                    i % 2 ? 8 : 4,
                    'opacity=".55"',
                  )
                }),
          )
        )
      })
      .join('') +
    lit(dawn, 1.6, line(tips.map(p => `M${root}L${p}`).join(''), far ? '#7a5038' : '#a87248', 7))
  const cloths = ['#f4e4c0', '#6aa0c8', '#f8f0dc', '#e8b04a', '#f4e4c0', '#c85a5a'],
    rootAt: Pt = [0, -104],
    far = wing(
      [
        [296, -128],
        [302, -182],
        [282, -232],
        [238, -262],
        [178, -270],
        [110, -252],
      ],
      rootAt,
      cloths.toReversed(),
      true,
    ),
    near = wing(
      [
        [-110, -260],
        [-190, -282],
        [-262, -272],
        [-316, -230],
        [-342, -170],
        [-334, -104],
      ],
      rootAt,
      cloths,
      false,
    )

  // ---- hens: pear-shaped, eyes close together, each with something knitted ----
  const hen = (
    x: number,
    y: number,
    c: string,
    scarf: string,
    o: { cock?: boolean; shout?: boolean; goggles?: boolean } = {},
  ) =>
    group(
      `translate(${x} ${y})`,
      round(
        form,
        5,
        shape(
          soft(
            o.cock
              ? '-6,-62! -16,-84 -4,-82! 0,-96 8,-82! 18,-90 16,-74! 24,-72 16,-58!'
              : '-4,-62! -10,-76 0,-76! 4,-86 10,-74! 18,-78 16,-60!',
          ),
          '#e0343a',
        ),
        shape(soft('-30,10 -24,-20 -18,-52 4,-68 24,-52 26,-22 32,10'), c),
      ),
      shape(soft('18,-36! 24,-24 20,-14 14,-24'), '#e0343a'),
      o.shout
        ? shape(soft('16,-48! 44,-52 50,-46! 24,-40!'), '#ffb02e') +
            shape(soft('16,-38! 44,-28 40,-22! 20,-28!'), '#e88a1e') +
            shape('M20-41L44-47L40-30L22-34Z', '#7a2438') +
            shape('M24-42L42-46L40-40L24-37Z', '#ffffff')
        : shape(soft('16,-48! 44,-42 48,-37! 22,-32!'), '#ffb02e') + line('M20-40H44', '#b8641e', 2),
      o.goggles
        ? line('M-20-54H8', '#4a3038', 5) +
            oval(6, -54, 9, 10, '#8ac8d8', 'stroke="#4a3038" stroke-width="4"') +
            oval(21, -54, 7, 9, '#8ac8d8', 'stroke="#4a3038" stroke-width="4"') +
            line('M14-34Q22-24 38-30M14-34Q6-26 0-32', '#ffffff', 6)
        : oval(7, -54, 8, 9, '#ffffff') +
            oval(20, -54, 7, 8.6, '#ffffff') +
            oval(10, -53, 3.4, 4, '#20141c') +
            oval(22, -53, 3.2, 4, '#20141c'),
      lit(dawn, 1.4, shape(soft('-26,-20! 4,-10 28,-22! 31,-8! 4,4 -29,-6!'), scarf)),
      lit(dawn, 1.4, shape(soft('-26,-16! -52,-24 -70,-14! -66,-4! -48,-12 -28,-6!'), scarf)),
      line('M-58-18l-4 10M-50-20l-3 9', light(scarf, 0.5), 2.6),
    )
  const crew =
    hen(-150, -34, '#c8743a', '#4a8ad0') +
    hen(-84, -38, '#fff4e0', '#e8584a', { shout: true }) +
    hen(-16, -38, '#d8925a', '#5aae5a') +
    hen(54, -38, '#b85c34', '#e8b43a', { shout: true }) +
    hen(136, -42, '#fff4e0', '#8a4a3a', { cock: true, goggles: true })

  // ---- the hull: fence boards nailed to a frame; cranks and thin legs below ----
  const hull = 'M-234-42L-206 26L-170 44H176L232 8L258-34Z',
    turn = (x: number, k: number) => {
      const a = k * 1.3,
        [px, py] = [Math.cos(a) * 20, Math.sin(a) * 20]
      return (
        line(`M${x - 12} 40L${x + px} ${78 + py}M${x + 14} 40L${x - px} ${78 - py}`, '#ffa02e', 5) +
        line(`M${x + px} ${78 + py}L${x - px} ${78 - py}`, '#5a5068', 4) +
        line(`M${x + px - 9} ${78 + py}h18M${x - px - 9} ${78 - py}h18`, '#3a2c40', 6) +
        `<circle cx="${x}" cy="78" r="12" fill="none" stroke="#8a8498" stroke-width="4"/>` +
        line(`M${x + px - 6} ${74 + py}l13 2M${x - px - 6} ${74 - py}l13 2`, '#ffa02e', 4)
      )
    }
  const machine = group(
    'translate(500 318) rotate(-9) scale(.98)',
    far,
    // Tail of boards, a mast, stays.
    lit(
      dawn,
      2,
      ...many(5, i =>
        shape(
          `M-210-20L${-330 + i * 10} ${-92 + i * 25}L${-322 + i * 8} ${-70 + i * 25}L-206 0Z`,
          i % 2 ? '#b07a4a' : '#94603e',
        ),
      ),
    ),
    lit(dawn, 2, rect(-8, -112, 16, 80, '#94603e')),
    line('M0-104L-200-34M0-104L224-34', '#5a3a34', 2),
    line('M-156 78H170', '#5a5068', 2.4, 'stroke-dasharray="5 3"'),
    lit(dawn, 1.6, line('M-170 44L-156 78M176 44L170 78M0 44V78', '#7a5038', 6)),
    ...[-150, -84, -16, 54, 136].map(turn),
    crew,
    lit(dawn, 2.6, shape(hull, linear(0, -42, 0, 44, [0, '#c88e58'], [1, '#7a4c3a']))),
    clip(
      hull,
      line('M-240-20H260M-240 2H260M-240 24H260', '#5a3430', 3),
      many(16, i => oval(-214 + i * 30, -31 + (i % 2) * 44, 2.4, 2.4, '#3a2430')),
      rect(-120, -20, 70, 22, '#8ab0b8', 'opacity=".8"'),
      rect(86, 2, 60, 22, '#d8685a', 'opacity=".7"'),
    ),
    lit(dawn, 2, line('M-238-42H262', '#e0a868', 9)),
    // A tin bath for a nose, with a lamp.
    lit(dawn, 2, shape(soft('226,-40! 262,-38 274,-20 256,2 232,8!'), '#c0ccd4')),
    oval(268, -18, 8, 10, '#fff6b0'),
    near,
  )

  // ---- the string of lights, and who holds on to it ----
  const cord: Pt[] = [
      [222, 384],
      [226, 420],
      [190, 430],
      [163, 408],
    ],
    bulbs = sample(cord, 9)
      .map(
        ([x, y], i) =>
          glow(x, y, 24, ['#ff5a5a', '#ffd84a', '#5ac8ff', '#7ae06a'][i % 4]!, 0.8) +
          oval(x, y, 5, 6.6, ['#ff5a5a', '#ffd84a', '#5ac8ff', '#7ae06a'][i % 4]!),
      )
      .join('')
  const wife = group(
    'translate(124 508) rotate(16)',
    figure(
      0,
      24,
      126,
      {
        lean: 4,
        arms: [
          [-112, -140],
          [166, 176],
        ],
        legs: [
          [-34, -60],
          [22, -30],
        ],
      },
      {
        view: 'back',
        lamp: dawn,
        skin: '#e8b494',
        hair: '#4a3a4a',
        style: 'bun',
        top: '#7a6a98',
        legs: '#8a7a90',
        boots: '#3f6a54',
        shoes: '#3f6a54',
        skirt: ['#7a6a98', 19, 11, -5],
        hold: [line('M-8 2L12-2', '#a8703c', 1.8) + shape('M8-8L16-9L17 4L9 3Z', '#dfe8f0'), undefined],
      },
    ),
  )
  const post = (x: number, h: number) =>
    lit(
      dawn,
      2.6,
      shape(
        `M${x - 10} 560L${x - 8} ${540 - h}L${x + 26} ${516 - h}L${x + 30} ${526 - h}L${x + 9} ${546 - h}L${x + 11} 560Z`,
        '#4a3040',
      ),
    )
  const coil = (x0: number, y: number, n: number) =>
    many(
      n,
      i =>
        `<ellipse cx="${x0 + i * 25}" cy="${y + Math.sin(i * 0.8) * 2}" rx="20" ry="23" fill="none" stroke="#3a2a40" stroke-width="2.8"/>`,
    ) +
    line(
      many(n * 2, i => `M${x0 + i * 12.5 - 4} ${y - 22 + ((i * 17) % 44)}l8 7m0-7l-8 7`),
      '#3a2a40',
      2.4,
    )
  return (
    sky([0, '#7ab4cc'], [0.32, '#c4dcc0'], [0.56, '#fff2a8'], [0.7, '#ffdc80']) +
    glow(850, 300, 480, '#fff6b0', 0.95) +
    oval(850, 306, 46, 46, '#fffdec') +
    cloud(140, 120, 260, '#fff8e0', '#c4d0c8', 5) +
    cloud(850, 120, 250, '#fffbe4', '#e0d4a8', 10) +
    birds(7, 700, 70, 160, 4, '#6a7a88') +
    land +
    // Its shadow races over the huts.
    blur(6, oval(600, 470, 210, 15, '#1f3a34', 'opacity=".45"')) +
    line(curve(cord), '#2a3a34', 2.6) +
    machine +
    bulbs +
    wife +
    // Feathers stay behind.
    scatter(5, 16, q => {
      const [x, y, t] = [40 + q() * 330, 250 + q() * 100, q() * 180]
      return group(
        `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${t.toFixed(0)})`,
        shape('M-11 0Q0-8 12 0Q0 6-11 0Z', q() < 0.5 ? '#fffaf0' : '#d8925a'),
        line('M-14 0H8', '#a87a5a', 1),
      )
    }) +
    grass(6, 548, 30, '#2c5a3c', 130) +
    line(`M0 490H${W}M0 522H${W}`, '#3a2a40', 3) +
    [40, 300, 560, 820].map(x => post(x, 62)).join('') +
    coil(330, 462, 26) +
    vignette(0.32, '#2a1c3c')
  )
}
