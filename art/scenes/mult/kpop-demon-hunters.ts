import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blob,
  blur,
  clip,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { sample, scatter, spark } from '../toon.ts'

const neon: Lamp = { from: [0.85, -0.53], rim: '#ff8af0', shade: '#140a3f', edge: 1, depth: 0.5 }

/** On a roof above the neon of Seoul a huge blue tiger grins with round yellow eyes, a magpie in a tiny black hat between his ears; before him a singer with an endless purple plait lowers her glowing sword. */
export default function tigerOnTheRoof(): string {
  const r = dice(55)
  // ---- the city: towers with neon edges, a hill with its mast, the river ----
  const hues = ['#ff4ad0', '#4ae8ff', '#ffe04a', '#a86aff', '#5affb0']
  const towers = Array.from({ length: 26 }, (_, i) => {
    const far = i < 13,
      x = (i % 13) * 78 - 20 + r() * 24,
      w = 46 + r() * 26,
      h = (far ? 110 : 90) + r() * (far ? 150 : 130),
      base = 420,
      c = far ? '#4a2f9a' : '#2a1a68',
      neonEdge = hues[Math.floor(r() * 5)]!
    return (
      rect(x, base - h, w, h + 60, linear(0, base - h, 0, base, [0, c], [1, far ? '#8a3aa8' : '#4a2480'])) +
      many(Math.floor(h / 13), j =>
        r() < 0.75
          ? rect(
              x + 6,
              base - h + 9 + j * 13,
              w - 12 - r() * 18,
              3.6,
              r() < 0.6 ? '#ffe6b0' : neonEdge,
              `opacity="${(0.35 + r() * 0.5).toFixed(2)}"`,
            )
          : '',
      ) +
      (far ? '' : line(`M${x + w} ${base}V${base - h}H${x}`, neonEdge, 2.4, 'opacity=".85"')) +
      (r() < 0.3
        ? line(`M${x + w / 2} ${base - h}v-22`, neonEdge, 2) + oval(x + w / 2, base - h - 22, 3, 3, '#ffffff')
        : '')
    )
  }).join('')
  const city =
    sky([0, '#0f0a3a'], [0.4, '#3a1a80'], [0.75, '#c83ab0'], [0.85, '#ff8ac0']) +
    stars(7, 90, 200) +
    shape(soft('-20,330! 60,280 150,232 220,222 300,250 390,320! 390,430! -20,430!'), '#2f1f78') +
    line('M196 226V128', '#c8b0ff', 6) +
    shape(soft('182,170! 178,152 196,146 214,152 210,170!'), '#f4e8ff') +
    line('M196 146V96', '#ff6ad0', 3) +
    glow(196, 94, 40, '#ff6ad0', 1) +
    towers +
    // Signs of light without words: a heart, a note, a bowl.
    [
      [640, 250, '#ff4ad0', 'M0 16C-30-4-14-26 0-10C14-26 30-4 0 16Z'],
      [760, 210, '#4ae8ff', 'M-8 12V-18L14-24V6M-8 12a6 5 0 1 1-4-5M14 6a6 5 0 1 1-4-5'],
      [872, 262, '#ffe04a', 'M-18-4H18Q16 16 0 16Q-16 16-18-4ZM-8-10q4-6 0-12M4-10q4-6 0-12'],
    ]
      .map(([x, y, c, d]) =>
        group(
          `translate(${x} ${y}) scale(1.16)`,
          glow(0, 0, 54, c as string, 0.7),
          line(d as string, c as string, 5),
          line(d as string, '#ffffff', 1.8),
        ),
      )
      .join('')

  // ---- the tiger, painted as on an old folk picture: flat face, wild eyes, stripes like waves ----
  const blue = '#3a78e8',
    deep = '#1a2a78',
    stripe = (d: string, w: number[]) => shape(ribbon(points(d), w, 14), deep),
    bodyShape = soft(
      '60,130! -30,120 -100,60 -130,-30 -116,-110 -60,-150 40,-160 150,-140 230,-90 262,-10 262,70 230,130!',
    ),
    tiger =
      // Tail and flank.
      lit(
        neon,
        3.4,
        limb('216,90 292,66 310,-20 276,-84 292,-150', [42, 36, 32, 28, 22], blue),
        shape(bodyShape, linear(-100, -150, 240, 130, [0, '#5a9af8'], [0.5, blue], [1, '#2a48a8'])),
      ) +
      [
        ['288,46 308,30 322,14', 17],
        ['318,-32 296,-34 284,-46', 15],
        ['262,-96 282,-100 292,-112', 13],
      ]
        .map(([d, w]) => stripe(d as string, [2, w as number, 2]))
        .join('') +
      clip(
        bodyShape,
        many(
          7,
          i =>
            stripe(`${90 + i * 24},-170 ${104 + i * 25},-110 ${86 + i * 26},-60`, [22, 17, 2]) +
            stripe(`${110 + i * 22},140 ${120 + i * 22},90 ${104 + i * 24},50`, [20, 15, 2]),
        ),
      ) +
      lit(neon, 3, shape(soft('120,204! 116,166 140,120 190,96 240,110 262,150 262,204!'), '#3268cc')) +
      many(3, i => stripe(`${176 + i * 26},98 ${190 + i * 24},130 ${182 + i * 22},156`, [13, 12, 2])) +
      line('M150 204V186M182 204V186', deep, 4) +
      // Forelegs with big soft paws.
      lit(
        neon,
        3,
        limb('-60,60 -76,130 -70,176', [78, 64, 60], blue),
        limb('60,70 66,140 70,180', [78, 66, 62], blue),
        shape(soft('-124,200! -126,168 -90,154 -44,158 -26,184 -28,200!'), light(blue, 0.3)),
        shape(soft('22,204! 18,172 52,158 100,162 122,186 122,204!'), light(blue, 0.3)),
      ) +
      line('M-94 200V184M-64 200V184M52 204V188M84 204V188', deep, 4) +
      stripe('-108,100 -80,108 -56,98', [2, 13, 2]) +
      stripe('32,112 60,120 92,108', [2, 13, 2])
  const eyeBall = (x: number, dx: number) =>
    oval(x, -66, 35, 36, deep) +
    oval(x, -66, 30, 31, radial(x - 6, -74, 40, [0, '#fffbc0'], [0.6, '#ffe04a'], [1, '#ff9a2a'])) +
    oval(x + dx, -62, 8.4, 10, '#0f0a2a') +
    oval(x + dx - 4, -68, 3, 3.4, '#ffffff')
  const headShape = soft('-128,-20 -122,-100 -70,-140 70,-140 122,-100 128,-20 96,56 30,84 -30,84 -96,56'),
    head =
      lit(
        neon,
        3.4,
        shape(soft('-112,-92 -134,-146 -108,-170 -70,-150 -56,-118'), blue) +
          shape(soft('112,-92 134,-146 108,-170 70,-150 56,-118'), blue),
        shape(headShape, radial(-30, -90, 230, [0, '#7ab4ff'], [0.6, blue], [1, '#2a48b0'])),
      ) +
      oval(-102, -136, 15, 17, '#ff9ad8') +
      oval(102, -136, 15, 17, '#ff9ad8') +
      clip(
        headShape,
        many(3, i =>
          many(2, s => {
            const k = s ? 1 : -1
            return stripe(
              `${k * 134},${-34 + i * 30} ${k * 108},${-26 + i * 28} ${k * 86},${-30 + i * 26}`,
              [22, 13, 2],
            )
          }),
        ),
        stripe('-30,-146 -24,-122 -34,-104', [17, 12, 2]),
        stripe('0,-146 0,-116 0,-100', [19, 13, 2]),
        stripe('30,-146 24,-122 34,-104', [17, 12, 2]),
      ) +
      eyeBall(-50, 9) +
      eyeBall(50, -9) +
      // Muzzle, and far too many small teeth in far too wide a grin.
      shape(soft('-58,10 -40,-18 0,-24 40,-18 58,10 36,34 0,30 -36,34'), '#f4f8ff') +
      shape(soft('-20,-26 0,-32 20,-26 12,-10 0,-4 -12,-10'), '#ff6ab0') +
      shape(soft('-92,14! -56,30 0,26 56,30 92,14! 74,54 0,70 -74,54'), '#2a0f48') +
      shape(
        `M-84 20${many(14, i => `L${-78 + i * 12} ${33 + Math.sin((i / 13) * 3.14) * 5}L${-72 + i * 12} ${26 + Math.sin((i / 13) * 3.14) * 3}`)}L84 20L56 29L0 25L-56 29Z`,
        '#ffffff',
      ) +
      shape(
        `M-70 50${many(12, i => `L${-64 + i * 11.6} ${45 + Math.sin((i / 11) * 3.14) * 8}L${-58 + i * 11.6} ${56 + Math.sin((i / 11) * 3.14) * 10}`)}Q0 72-70 50Z`,
        '#ffffff',
      ) +
      line('M-40 8l-56-12M-40 16l-58 2M40 8l56-12M40 16l58 2', '#ffffff', 2.4) +
      many(6, i => oval([-34, -26, -18, 18, 26, 34][i]!, 10 + (i % 2) * 7, 2.4, 2.4, deep))
  const magpie =
    lit(
      neon,
      2,
      shape(soft('28,-4 70,-18 96,-40 90,-22 60,4 34,10'), '#1f2f6a'),
      shape(soft('-24,-4 -22,-30 0,-42 24,-30 38,-6 20,10 -8,10'), '#ffffff'),
      shape(soft('-2,-36 30,-28 52,-8 24,-4 4,-16'), '#1a1a44'),
      shape(soft('-34,-40 -30,-62 -10,-70 8,-58 8,-38 -8,-28 -26,-30'), '#1a1a44'),
      shape('M-32-54L-58-46L-32-42Z', '#3a3458'),
      // The old gentlemen's hat of horsehair.
      shape(soft('-46,-66 -14,-72 22,-62 -10,-58'), '#0a081f'),
      shape('M-24-66L-20-94H0L6-64Z', '#0a081f'),
      line('M-6 8V20M8 8V20', '#3a3458', 3.4),
    ) +
    many(3, i =>
      oval(-16 + i * 0.1, -52, [5.4, 3, 1.2][i]!, [5.4, 3, 1.2][i]!, ['#ffe04a', '#0a081f', '#fff'][i]!),
    ) +
    oval(-24, -51, 3.4, 4, '#ffe04a') +
    oval(-24, -51, 1.6, 2, '#0a081f')

  // ---- the singer from behind; the plait falls to her heels ----
  const plum = '#9a4af0',
    skin = '#ffd8c4',
    plaitWay = sample(points('6,-308 34,-280 30,-210 52,-140 34,-70 56,-14'), 17),
    plait = plaitWay
      .map(([x, y], i) => {
        const s = 19 - Math.abs(i - 5) * 0.7,
          k = i % 2 ? 1 : -1
        return shape(
          blob([
            [x - s, y - 4 * k],
            [x, y - 14],
            [x + s, y + 4 * k],
            [x + s * 0.5 * k, y + 15],
            [x - s * 0.3 * k, y + 13],
          ] as Pt[]),
          i % 2 ? plum : light(plum, 0.14),
        )
      })
      .join(''),
    singer =
      lit(
        neon,
        3,
        // She stands on one leg, the other a step back.
        limb('-14,-150 -44,-86 -72,-20', [36, 27, 17], '#1f1a44') +
          limb('14,-150 30,-82 20,-20', [38, 29, 18], '#2a2458'),
        shape(soft('-86,-52! -58,-42! -54,-8 -46,6! -96,6! -98,-8'), '#e8e0fa') +
          shape(soft('6,-54! 36,-52! 38,-12 58,0 58,6! 6,6!'), '#f4f0ff'),
        limb('-30,-256 -70,-232 -48,-186', [22, 18, 14], '#ffe04a') + oval(-43, -178, 9, 10, skin),
        limb('30,-256 66,-226 92,-186', [24, 20, 15], '#ffe04a') + oval(97, -178, 10, 10, skin),
        // Short gold jacket, dark skirt with tassels.
        shape(soft('-34,-170! -38,-130 -46,-112! 46,-112! 38,-130 34,-170!'), '#2a1f5a'),
        shape(
          soft('-33,-176! -34,-220 -36,-262 0,-274 36,-262 34,-220 33,-176! 0,-170'),
          linear(-34, 0, 34, 0, [0, '#ffb02a'], [0.5, '#ffe04a'], [1, '#fff09a']),
        ),
        limb('0,-270 2,-288', [19, 19], skin),
        shape(soft('-34,-296 -36,-330 -16,-356 20,-356 38,-330 36,-296 18,-276 -16,-276'), plum),
      ) +
      line('M-34-216H34M-34-196H34', '#ff6ab0', 5) +
      many(5, i => line(`M${-34 + i * 17} -114v${16 + (i % 2) * 7}`, '#ff6ab0', 3.6)) +
      lit(neon, 2.6, plait) +
      oval(56, -4, 9, 9, '#ffe04a')
  const sword =
    glow(172, -106, 130, '#7af0ff', 0.9) +
    lit(
      neon,
      2,
      line('M86-190L112-168', '#3a2a78', 12),
      shape(soft('104,-176! 128,-184 132,-158 116,-148!'), '#ffe04a'),
    ) +
    shape(
      soft('116,-172! 190,-116 252,-44! 172,-92 106,-156!'),
      linear(110, -170, 250, -44, [0, '#ffffff'], [0.5, '#a8f8ff'], [1, '#ff9af0']),
    ) +
    line('M116-164Q186-110 246-50', '#ffffff', 3)

  return (
    city +
    // Roof terrace: tiles, wet with light, a low parapet with a string of lamps.
    rect(0, 392, W, 22, linear(0, 392, 0, 414, [0, '#a87af0'], [1, '#4a2a90'])) +
    rect(0, 412, W, 140, linear(0, 412, 0, H, [0, '#4a2a90'], [1, '#140a3f'])) +
    many(15, i => line(`M${480 + (i - 7) * 80} 412L${480 + (i - 7) * 140} 560`, '#2a1668', 2.6)) +
    many(3, i => line(`M0 ${432 + i * 30 + i * i * 6}H960`, '#2a1668', 2.6)) +
    scatter(8, 30, q => {
      const y = 424 + q() * 110
      return oval(q() * W, y, 24 + q() * 60, 3 + q() * 4, hues[Math.floor(q() * 5)]!, 'opacity=".22"')
    }) +
    line('M-10 300Q240 372 480 318T970 300', '#1a0f48', 2.6) +
    many(15, i => {
      const x = 20 + i * 66,
        y = 330 + Math.sin((i / 14) * 6.3) * 20
      return x > 430 && x < 900
        ? ''
        : glow(x, y + 9, 26, hues[i % 5]!, 0.8) + oval(x, y + 9, 6, 8, light(hues[i % 5]!, 0.5))
    }) +
    blur(
      10,
      oval(640, 506, 260, 18, '#0a0630', 'opacity=".7"'),
      oval(250, 516, 120, 12, '#0a0630', 'opacity=".7"'),
    ) +
    group('translate(626 318) scale(.94)', tiger) +
    group('translate(592 258) scale(1.04)', head) +
    group('translate(602 124) scale(1)', magpie) +
    group('translate(236 514) scale(1.16)', singer, sword) +
    scatter(9, 46, q =>
      spark(q() * W, q() * 430, 2 + q() ** 2 * 11, ['#ffffff', '#ff9af0', '#8af4ff'][Math.floor(q() * 3)]!),
    ) +
    vignette(0.45, '#0a0430')
  )
}
