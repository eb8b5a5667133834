import { type Lamp, lit } from '../actors.ts'
import { kid, limb } from '../folk.ts'
import {
  blur,
  cloud,
  dark,
  fog,
  frond,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const torches: Lamp = { from: [0.5, -0.86], rim: '#ffe08a', shade: '#2a1a5a', edge: 1, depth: 0.5 }

/** Evening at a stone-age drive-in: somebody has hung a rack of giant ribs on the side of a car of logs and stone rollers; its nose goes up, and two neighbours kick with bare feet in the air. */
export default function tooManyRibs(): string {
  const stone = (w: number, h: number, c: string) =>
    radial(-w * 0.3, -h * 0.4, Math.max(w, h) * 1.5, [0, light(c, 0.4)], [0.5, c], [1, dark(c, 0.4)])
  // ---- valley: volcano, palms, a long-neck that serves as a crane, houses like boulders ----
  const hut = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        torches,
        3,
        shape(soft('-86,6! -92,-40 -66,-78 -10,-88 60,-80 92,-44 88,6!'), stone(90, 80, c)),
        shape(soft('-104,-66 -40,-104 50,-106 108,-70 60,-76 -40,-72'), dark(c, 0.15)),
      ),
      shape(soft('-18,8! -20,-30 0,-46 22,-30 20,8!'), '#3a1f48'),
      glow(-52, -36, 34, '#ffc84a', 0.8),
      oval(-52, -36, 12, 10, '#ffe89a'),
      oval(56, -36, 13, 10, '#ffe89a'),
    )
  const valley =
    sky([0, '#3a2a8a'], [0.3, '#c8509a'], [0.56, '#ff9a5a'], [0.7, '#ffe08a']) +
    stars(4, 60, 130) +
    cloud(180, 130, 280, '#ffb0a0', '#a850a8', 3, 0.85) +
    cloud(700, 90, 240, '#ff9ab0', '#9048a8', 7, 0.8) +
    mountain(560, 350, 230, 520, '#c8709a', '#5a3a90', 5) +
    shape(soft('528,128! 560,116 592,128! 580,140 560,136 542,142'), '#ffb03a') +
    many(5, i =>
      oval(
        566 + i * 16 + (i % 2) * 8,
        100 - i * 20,
        16 + i * 6,
        12 + i * 5,
        '#e8a0b8',
        `opacity="${0.75 - i * 0.12}"`,
      ),
    ) +
    shape(soft('-20,360! 160,330 380,340 620,326 800,340 980,326! 980,430! -20,430!'), '#7a4a98') +
    hut(120, 372, 0.7, '#d88a9a') +
    hut(300, 366, 0.5, '#b890c8') +
    lit(
      torches,
      3,
      shape(
        soft(
          '980,400! 900,404 860,380 850,330 866,300 900,290! 880,240 862,180 858,120 874,84 900,78 924,92 918,112 896,116 888,140 896,200 924,270 980,290!',
        ),
        '#7ac08a',
      ),
    ) +
    oval(896, 93, 4.6, 5.4, '#2a1a48') +
    line('M922 104Q910 108 902 104', '#3a6a5a', 2.6) +
    many(6, i => oval(884 + (i % 3) * 18, 220 + i * 22, 7, 5, '#4a9a78')) +
    [
      [40, 420, 150, 1],
      [820, 410, 140, 0.9],
    ]
      .map(
        ([x, y, h, k]) =>
          line(`M${x} ${y}Q${x! + 12} ${y! - h! * 0.6} ${x! + 4} ${y! - h!}`, '#7a4a58', 14 * k!) +
          [-168, -134, -92, -50, -12, 20]
            .map((a, i) => frond(x! + 4, y! - h!, 92 * k!, a, i % 2 ? '#3a8a78' : '#4a9a80', 11))
            .join(''),
      )
      .join('') +
    shape(
      soft('-20,410! 200,396 460,402 720,394 980,404! 980,560! -20,560!'),
      linear(0, 394, 0, H, [0, '#f0a868'], [0.4, '#a8607a'], [1, '#3f2468']),
    ) +
    fog(404, 26, '#ffd0a0', 0.4)

  // ---- the kiosk: a slab on posts, torches, a sign with a bone on it ----
  const flame = (x: number, y: number, k: number) =>
    glow(x, y - 14 * k, 70 * k, '#ffa83a', 0.9) +
    shape(
      soft(
        `${x},${y - 44 * k}! ${x + 12 * k},${y - 18 * k} ${x + 8 * k},${y} ${x - 8 * k},${y} ${x - 12 * k},${y - 16 * k}`,
      ),
      '#ff8a2a',
    ) +
    shape(
      soft(`${x + 1},${y - 28 * k}! ${x + 6 * k},${y - 10 * k} ${x},${y} ${x - 6 * k},${y - 8 * k}`),
      '#fff0a0',
    )
  const bone = (c = '#fff6e0') =>
    limb('-34,0 34,0', [15, 15], c) +
    [-1, 1].map(s => oval(s * 38, -8, 11, 10, c) + oval(s * 38, 8, 11, 10, c)).join('')
  const kiosk =
    lit(
      torches,
      3,
      rect(704, 236, 20, 176, stone(10, 176, '#b8889a')),
      rect(884, 236, 20, 176, '#a87890'),
      shape(soft('672,240! 690,206 800,196 920,206 940,240! 800,250'), '#c898a8'),
    ) +
    glow(804, 300, 130, '#ffc85a', 0.7) +
    lit(
      torches,
      2.4,
      rect(700, 336, 210, 76, '#b07a5a', 'rx="8"'),
      rect(690, 326, 230, 16, '#e0b088', 'rx="6"'),
    ) +
    many(5, i => rect(712 + i * 40, 346, 6, 62, '#7a4a50')) +
    group('translate(804 172) rotate(-6) scale(1.3)', lit(torches, 2, bone())) +
    line('M770 200L776 182M838 198L834 178', '#7a4a58', 6) +
    flame(686, 206, 1) +
    flame(926, 206, 0.9)

  // ---- the car: two logs, two rollers, a cloth roof; tail down, nose up ----
  const bark = (x1: number, x2: number, y: number, w: number) =>
    lit(
      torches,
      3,
      rect(
        x1,
        y - w / 2,
        x2 - x1,
        w,
        linear(0, y - w / 2, 0, y + w / 2, [0, '#e8a868'], [0.5, '#a8643f'], [1, '#5a3040']),
        `rx="${w / 2}"`,
      ),
    ) +
    oval(x2 - 5, y, w * 0.3, w * 0.48, '#f4cc94') +
    oval(x2 - 5, y, w * 0.16, w * 0.28, 'none', 'stroke="#b87a4a" stroke-width="2"') +
    many(5, i =>
      line(
        `M${x1 + 30 + i * ((x2 - x1) / 5.6)} ${y - 5 + (i % 2) * 8}h${34}`,
        '#6a3a38',
        2.4,
        'opacity=".6"',
      ),
    )
  const roller = (x: number, y: number, r: number) =>
    lit(torches, 3.4, group(`translate(${x} ${y})`, oval(0, 0, r, r, stone(r, r, '#a8a0b8')))) +
    oval(x, y, r * 0.22, r * 0.22, '#6a3a38') +
    scatter(x, 9, q =>
      oval(
        x + (q() - 0.5) * r * 1.4,
        y + (q() - 0.5) * r * 1.4,
        3 + q() * 4,
        2 + q() * 3,
        '#7a7090',
        'opacity=".7"',
      ),
    ) +
    line(`M${x - r * 0.7} ${y - r * 0.4}l${r * 0.3} ${r * 0.14}l-${r * 0.1} ${r * 0.2}`, '#6a6080', 3)
  const skin = '#ffc8a0',
    driver = (x: number, hair: string, pelt: string, turn: number, tall: number, arms: string) =>
      group(
        `translate(${x} 0)`,
        lit(
          torches,
          2.6,
          shape(soft(`-36,10! -42,-40 -30,${-74 - tall} 30,${-74 - tall} 42,-40 36,10!`), pelt),
          limb(`0,${-72 - tall} 0,${-86 - tall}`, [26, 26], skin),
        ),
        scatter(x + 60, 6, q =>
          shape(
            soft(
              `${-26 + q() * 44},${-54 + q() * 40} ${-16 + q() * 44},${-58 + q() * 40} ${-14 + q() * 40},${-44 + q() * 40}`,
            ),
            '#2f1f44',
          ),
        ),
        group(
          `translate(0 ${-122 - tall}) scale(.84)`,
          lit(
            torches,
            2.6,
            kid({ skin, turn, mouth: 'oh', look: [turn * 1.2, 0.4] }),
            shape(
              soft(
                '-48,-6! -56,-34 -38,-62 -6,-70! 8,-62 30,-66 50,-42 50,-8! 38,-30 10,-36 -20,-32 -40,-26',
              ),
              hair,
            ),
          ),
          shape(
            soft(
              `${turn * 20 - 34},18 ${turn * 20 - 12},22 ${turn * 20},20 ${turn * 20 + 12},22 ${turn * 20 + 32},18 ${turn * 16 + 24},42 ${turn * 16},50 ${turn * 16 - 26},42`,
            ),
            '#b8807a',
            'opacity=".6"',
          ),
          oval(turn * 20, 33, 8, 9, '#7a2438'),
          lit(torches, 1.6, oval(turn * 26, 14, 15, 12, '#ffb898')),
        ),
        arms,
      )
  const foot = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      lit(
        torches,
        2,
        limb('0,-46 2,-8', [22, 18], skin),
        shape(soft('-10,-10 10,-12 34,-2 40,8 20,13 -10,12'), skin),
      ),
      many(4, i => oval(32 - i * 8, 8 + (i > 2 ? 1 : 0), 5, 4.6, light(skin, 0.3))),
    )
  const car =
    foot(-46, 88, 20) +
    foot(0, 94, -16) +
    foot(50, 86, 30) +
    foot(92, 94, -10) +
    bark(-196, 196, 38, 38) +
    line('M-150 20L-138-176M134 20L124-180', '#8a5040', 11) +
    driver(66, '#f4d070', '#a8643a', -0.5, -14, '') +
    driver(-44, '#2a1f3a', '#ff8a2a', 0.5, 4, '') +
    lit(
      torches,
      3,
      limb('-70,-62 -112,-96 -104,-146', [22, 19, 15], skin),
      limb('-16,-66 12,-44 34,-62', [22, 19, 15], skin),
    ) +
    lit(
      torches,
      3,
      shape(
        soft(
          '-176,-168! -120,-196 -20,-206 90,-200 164,-178! 150,-160 90,-170 40,-160 -10,-172 -60,-162 -110,-172 -150,-156',
        ),
        '#e8d0a0',
      ),
    ) +
    many(6, i => line(`M${-130 + i * 48} -188Q${-124 + i * 48} -176 ${-134 + i * 50} -164`, '#b89068', 2.6)) +
    lit(
      torches,
      3,
      shape(
        soft('-150,26! -148,-20 -90,-30 0,-26 100,-30 146,-18 150,26!'),
        linear(0, -30, 0, 26, [0, '#c87a48'], [1, '#7a4040']),
      ),
    ) +
    many(7, i => line(`M${-126 + i * 42} -22V20`, '#5a3040', 3, 'opacity=".6"')) +
    roller(-158, 52, 56) +
    roller(164, 50, 52) +
    bark(-190, 200, 22, 20)
  // The ribs: as tall as the car, grilled on both sides.
  const ribs = lit(
    torches,
    3.4,
    ...[0, 1, 2, 3, 4, 5].map(
      i =>
        limb(
          `${-92 + i * 30},${-16 - i * 5} ${-132 + i * 36},-96 ${-110 + i * 40},${-190 + i * 7}`,
          [27, 22, 15],
          '#fff4dc',
        ) + oval(-110 + i * 40, -192 + i * 7, 11, 10, '#fffaf0'),
    ),
    shape(
      soft('-122,14 -112,-64 -60,-104 20,-104 92,-78 112,-20 96,26 0,44 -80,38'),
      radial(-20, -60, 150, [0, '#ff9a5a'], [0.5, '#c8502f'], [1, '#6a1f3a']),
    ),
  )
  return (
    valley +
    kiosk +
    blur(8, oval(390, 500, 270, 18, '#1f1048', 'opacity=".65"')) +
    // Dust where the tail has come down.
    group('translate(412 378) rotate(-14) scale(.92)', car) +
    group(
      'translate(240 400) rotate(-20) scale(.9)',
      ribs,
      line('M-96-30Q-20-62 84-36M-100 0Q-10-26 96-6M-84 24Q0 8 84 20', '#5a1a34', 6, 'opacity=".7"'),
      line('M-70-60Q-30-82 10-84', '#ffe0b0', 7, 'opacity=".8"'),
    ) +
    scatter(8, 15, r =>
      oval(110 + r() * 260, 494 + r() * 18, 11 + r() * 17, 8 + r() * 8, '#ffd8b0', 'opacity=".6"'),
    ) +
    many(3, i => line(`M${128 - i * 15} ${306 - i * 14}q10-20 0-34`, '#ffffff', 4, 'opacity=".55"')) +
    line('M622 292l26-12M630 320l30 0M606 268l16-22', '#fff6d0', 5) +
    // A tray, a stone cup and the bird that was supposed to hold it all.
    group(
      'translate(668 478)',
      lit(
        torches,
        2.4,
        shape(soft('-34,-4! 30,-10 44,2! 0,8'), '#b8a8b8'),
        shape('M-12-8L-16-46H16L12-8Z', '#c8b0a8'),
      ),
      line('M4-46L14-70', '#ff7a6a', 5),
    ) +
    group(
      'translate(852 470) scale(1.06)',
      lit(
        torches,
        2.6,
        line('M-6-24V0M12-24V0M-14 2H2M6 2H22', '#f0a03a', 5),
        shape(soft('-36,-46 -12,-74 26,-72 44,-46 26,-22 -10,-20'), '#9a70e0'),
        shape(soft('0,-70 4,-108 24,-120 44,-108 42,-70'), '#a880ec'),
        shape(soft('38,-110! 100,-100 40,-88!'), '#ffc04a'),
        shape(soft('8,-112! -14,-128 -30,-126! 4,-100'), '#ff7a8a'),
      ),
      oval(30, -104, 7, 8, '#ffffff'),
      oval(33, -103, 3, 4, '#2a1a48'),
      line('M22-116L38-114', '#4a2a8a', 3.6),
    ) +
    vignette(0.42, '#1a0f44')
  )
}
