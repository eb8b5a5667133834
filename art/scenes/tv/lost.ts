import { actor, acts, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** Bright noon on a tropical beach: the torn-off tail of an airliner with its rows of seats, one engine burning, dazed people in the sand. */
export default function wreckOnTheBeach(): string {
  const r = dice(815),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#fffbe0', shade: '#2a3a6a', depth: 0.4 },
    palm = (x: number, y: number, h: number, lean: number, c: string) =>
      shape(
        ribbon(
          [
            [x, y],
            [x + lean * 0.3, y - h * 0.5],
            [x + lean, y - h],
          ],
          [h * 0.075, h * 0.05, h * 0.04],
          10,
        ),
        linear(x - 8, 0, x + 20, 0, [0, '#d8b088'], [1, '#6a4a44']),
      ) +
      many(9, i => frond(x + lean, y - h, h * 0.52, -200 + i * 27.5, i % 2 ? c : dark(c, 0.25), 13)) +
      oval(x + lean - 5, y - h + 8, 6, 6, '#7a4a2a') +
      oval(x + lean + 7, y - h + 9, 6, 6, '#8a5a34')
  // The hull: its torn end faces us, the tail lies far back to the right.
  const cx = 520,
    cy = 268,
    R = 152,
    ring = (k: number, ragged = 0): Pt[] =>
      Array.from({ length: 44 }, (_, i) => {
        const a = (i / 44) * Math.PI * 2,
          s = k * R * (1 + (ragged ? ragged * (r() ** 2 * 2.6 - 0.5) : 0))
        return [cx + Math.cos(a) * s * 0.86, cy + Math.sin(a) * s, ragged ? 1 : undefined]
      })
  const hull = 'M500 116C620 108 780 150 952 196C982 206 982 300 952 312C800 356 640 410 520 420Z',
    hole = poly(ring(0.93))
  const seat = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape(
        soft('-22,0! -23,-44 -18,-58 18,-58 23,-44 22,0!'),
        linear(0, -58, 0, 0, [0, light(c, 0.3)], [1, dark(c, 0.4)]),
      ),
      shape(soft('-15,-50 15,-50 15,-38 -15,-38'), '#f0f4ff', 'opacity=".85"'),
    )
  const inside = clip(
    hole,
    rect(380, 100, 300, 340, '#1c2444'),
    oval(cx + 34, cy - 6, 108, 122, '#2c3a62'),
    oval(cx + 60, cy - 12, 76, 86, '#4a6290'),
    oval(cx + 78, cy - 14, 44, 50, '#cfe8f4'),
    // Cabin floor, lockers, seats in rows.
    shape(`M380 ${cy + 62}L${cx + 58} ${cy + 26}H${cx + 98}L680 ${cy + 62}V440H380Z`, '#5a6488'),
    shape(
      `M400 ${cy - 66}L${cx + 50} ${cy - 44}L${cx + 50} ${cy - 26}L396 ${cy - 34}ZM650 ${cy - 80}L${cx + 108} ${cy - 44}L${cx + 108} ${cy - 26}L660 ${cy - 40}Z`,
      '#dfe8f4',
    ),
    many(3, j => {
      const k = 0.42 + j * 0.27,
        y = cy + 34 + j * 24
      return many(4, i =>
        seat(cx + 76 - j * 26 + [-62, -18, 44, 88][i]! * k, y, k * 0.86, i % 3 ? '#3f6ab0' : '#4a78c0'),
      )
    }),
    line(`M452 ${cy - 44}q6 40-2 66M498 ${cy - 34}q-8 30 2 52M588 ${cy - 40}q10 40 0 70`, '#e8f0f8', 2),
    many(3, i =>
      shape(
        soft(
          `${[442, 492, 580][i]},${cy + [22, 18, 30][i]!} ${[458, 508, 596][i]},${cy + [22, 18, 30][i]!} ${[454, 504, 592][i]},${cy + [36, 32, 44][i]!} ${[446, 496, 584][i]},${cy + [36, 32, 44][i]!}`,
        ),
        '#ffd23a',
      ),
    ),
  )
  const smoke = (x: number, y: number, k: number, n: number) =>
    blur(
      7 * k,
      ...Array.from({ length: n }, (_, i) => {
        const t = i / n
        return oval(
          x + t * t * 210 * k + Math.sin(i * 1.9) * 15 * k,
          y - i * 25 * k,
          (18 + i * 6.5) * k,
          (17 + i * 5) * k,
          i % 3 ? '#2c2a40' : '#5a5468',
          `opacity="${(0.95 - t * 0.55).toFixed(2)}"`,
        )
      }),
    )
  const flame = (x: number, y: number, w: number, h: number) =>
    [
      [1, '#ff5a1f'],
      [0.7, '#ffa52a'],
      [0.4, '#fff0a0'],
    ]
      .map(([k, c]) =>
        shape(
          soft(
            `${x - w * (k as number)},${y} ${x - w * 0.7 * (k as number)},${y - h * 0.5 * (k as number)} ${x - w * 0.1},${y - h * (k as number)}! ${x + w * 0.3 * (k as number)},${y - h * 0.55 * (k as number)} ${x + w * 0.66 * (k as number)},${y - h * 0.8 * (k as number)}! ${x + w * (k as number)},${y}`,
          ),
          c as string,
        ),
      )
      .join('')
  const suitcase = (x: number, y: number, w: number, c: string, turn: number) =>
    lit(
      lamp,
      1.4,
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        line(`M${-w * 0.14} ${-w * 0.62}V${-w * 0.74}H${w * 0.14}V${-w * 0.62}`, '#3a2a34', 3.4),
        shape(soft(`${-w / 2},${-w * 0.6}! ${w / 2},${-w * 0.6}! ${w / 2},0! ${-w / 2},0!`), c),
        rect(-w * 0.34, -w * 0.6, w * 0.07, w * 0.6, dark(c, 0.4)),
        rect(w * 0.27, -w * 0.6, w * 0.07, w * 0.6, dark(c, 0.4)),
      ),
    )
  return (
    sky([0, '#2f9fe0'], [0.35, '#8fd8f0'], [0.52, '#e8fbf4']) +
    glow(150, 40, 420, '#fffbe0', 0.95) +
    cloud(330, 150, 300, '#ffffff', '#b8dcf0', 3, 0.9) +
    cloud(60, 210, 240, '#ffffff', '#b8dcf0', 8, 0.8) +
    sea(238, '#1fa8c8', '#8ff0dc', '#ffffff', 200, 5, 300) +
    // Jungle and its mountain on the right.
    shape(
      soft('316,300! 420,214 520,120 610,50 680,40 760,70 860,10 980,30! 980,330!'),
      linear(0, 20, 0, 330, [0, '#4f9f88'], [1, '#2c7a5a']),
    ) +
    smoke(812, 170, 1, 13) +
    [
      [640, 250, 190, 30],
      [730, 240, 220, -34],
      [900, 250, 250, -40],
      [830, 250, 180, 24],
    ]
      .map(([x, y, h, l], i) => palm(x!, y!, h!, l!, ['#3f9a4e', '#2f8a50', '#4aa850', '#2f8a50'][i]!))
      .join('') +
    shape(
      soft('-20,392! 120,372 260,330 420,300 560,296 980,290! 980,560! -20,560!'),
      linear(0, 290, 0, 540, [0, '#fff6dc'], [0.5, '#f4dcaa'], [1, '#d8a878']),
    ) +
    line('M-10 388Q120 368 260 327T430 297', '#ffffff', 9, 'opacity=".9"') +
    many(70, () => {
      const x = r() * 960,
        y = 400 + r() * 130
      return oval(x, y, 6 + r() * 18, 1.6 + r() * 1.6, r() < 0.5 ? '#c89868' : '#fff6e0', 'opacity=".5"')
    }) +
    // The hull with its windows, the stripe and the torn rim.
    shape(soft('470,424 700,380 960,322 990,350 760,420 560,448'), '#8a6a70', 'opacity=".5"') +
    lit(lamp, 2, shape(hull, linear(0, 120, 0, 420, [0, '#ffffff'], [0.45, '#d8e4f0'], [1, '#6a7a9e']))) +
    clip(
      hull,
      shape('M560 318C700 300 850 274 980 250V268C850 296 700 334 560 356Z', '#2f6ac0'),
      shape('M560 362C700 340 850 300 980 272V279C850 310 700 352 560 376Z', '#f0a03a'),
      many(11, i => oval(676 + i * 26, 242 - i * 1.1, 7 - i * 0.33, 10.5 - i * 0.5, '#24406e')),
      line(
        'M700 130Q724 250 700 380M800 150Q820 250 800 350M890 176Q906 250 890 326',
        '#8a9ab8',
        2,
        'opacity=".7"',
      ),
      shape('M610 130L700 140L672 176L640 160ZM760 330L820 316L800 346Z', '#4a4458', 'opacity=".45"'),
    ) +
    shape(poly(ring(1.0, 0.09)), linear(400, 0, 640, 0, [0, '#f4f8ff'], [1, '#8a98b8'])) +
    inside +
    line(hole, '#5a6484', 3) +
    line(
      many(
        9,
        i =>
          `M${cx + Math.cos(i * 0.7) * 128} ${cy + Math.sin(i * 0.7) * 150}q${10 + r() * 20} ${r() * 20} ${r() * 30 - 10} ${26 + r() * 24}`,
      ),
      '#3a3a54',
      2,
    ) +
    // One engine in the sand, still burning.
    smoke(214, 330, 0.9, 12) +
    oval(196, 430, 110, 13, '#8a6a70', 'opacity=".5"') +
    flame(250, 362, 34, 78) +
    lit(
      lamp,
      2,
      shape(
        soft('128,344! 250,352 292,376 296,396 250,424 130,432!'),
        linear(0, 340, 0, 430, [0, '#ffffff'], [0.5, '#c0cee0'], [1, '#5a6888']),
      ),
      oval(130, 388, 30, 45, '#e8f0fa'),
    ) +
    oval(130, 388, 24, 38, '#1c2444') +
    many(14, i =>
      line(`M130 388L${130 + Math.cos(i * 0.449) * 22} ${388 + Math.sin(i * 0.449) * 36}`, '#8a9cc0', 2.6),
    ) +
    oval(130, 388, 6, 9, '#f0a03a') +
    // People: one runs to help, one sits among the luggage, one calls out.
    actor(746, 452, 176, acts.run, {
      view: 'side',
      flip: true,
      lamp,
      hair: '#3a2820',
      mood: 'shock',
      top: '#f4f4f8',
      legs: '#20283e',
      chest: shape('M1 1H3L4.4 12L3 14L1.4 12Z', '#27304a'),
    }) +
    actor(852, 436, 150, pose(-2, [-20, -150], [22, 150], [-5, -2], [5, 2]), {
      lamp,
      hair: '#e8c070',
      style: 'long',
      mood: 'shock',
      top: '#ff8a9a',
      legs: '#4a78b8',
      waist: 0.84,
    }) +
    oval(612, 500, 70, 8, '#8a6a70', 'opacity=".5"') +
    actor(612, 492, 250, pose(8, [30, 60], [40, 96], [126, -8], [114, -16], 12), {
      view: 'side',
      on: 'hips',
      lamp,
      skin: '#a8684a',
      hair: '#1c1418',
      mood: 'none',
      top: '#3fa88a',
      legs: '#c8b088',
    }) +
    suitcase(436, 488, 78, '#c8404e', -9) +
    suitcase(866, 514, 92, '#3a6ab8', 12) +
    suitcase(330, 524, 60, '#e8a03a', 74) +
    shape('M470 516L560 508L590 524L500 534Z', '#f4f8ff') +
    many(9, i =>
      shape(`M${210 + i * 40 + r() * 20} ${486 + r() * 40}l16-5l5 10l-15 5Z`, '#ffffff', 'opacity=".9"'),
    ) +
    frond(-14, 30, 330, 22, '#1f6a4a', 20) +
    frond(-20, -10, 300, 48, '#2a7a50', 20) +
    vignette(0.28, '#0a3a5a')
  )
}
