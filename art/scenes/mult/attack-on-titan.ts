import { type Act, type Lamp, lit } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  birds,
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'
import { sample, scatter } from '../toon.ts'

const blaze: Lamp = { from: [0.3, -0.95], rim: '#ffe0a0', shade: '#2c1030', edge: 1, depth: 0.55 },
  form: Glow = { from: 290, sun: '#ffd8a0', shade: '#3a0c24', lit: 0.5, dim: 0.85 }

/** A hand without skin, each finger as thick as a house, closes over the top of the wall that guards a town; out of its steam a soldier in a short cape flies at it on two wires, a blade in each fist. */
export default function handOnTheWall(): string {
  const raw = ['#cc4440', '#a82c38', '#dc5c4c', '#b83a3e']
  /** A finger over the edge: bellies of muscle between the joints, sinews across them, one long tendon on top. */
  const finger = (at: string, w: number, seed: number) => {
    const mid = sample(points(at), 61),
      long = Math.hypot(mid[60]![0] - mid[0]![0], mid[60]![1] - mid[0]![1]),
      // Thick at the joints, thin between them, round at both ends.
      widths = Array.from({ length: 61 }, (_, i) => {
        const t = i / 60,
          end = Math.min(1, (Math.min(t, 1 - t) * long) / (w * 0.46))
        return (
          w *
          (0.96 + 0.07 * Math.cos((t - 0.1) * 18)) *
          Math.max(0.06, Math.sqrt(1 - (1 - end) ** 2)) *
          (1.04 - t * 0.3)
        )
      }),
      body = ribbon(points(at), widths, 61),
      beside = (t: number, k: number): Pt => {
        const i = Math.max(1, Math.min(59, Math.round(t * 60))),
          [ax, ay] = mid[i - 1]!,
          [bx, by] = mid[i + 1]!,
          l = Math.hypot(bx - ax, by - ay)
        return [mid[i]![0] - ((by - ay) / l) * k * w * 0.5, mid[i]![1] + ((bx - ax) / l) * k * w * 0.5]
      },
      belly = (from: number, to: number, k: number, c: string) =>
        shape(
          ribbon(
            [beside(from, k * 0.86), beside((from + to) / 2, k), beside(to, k * 0.8)],
            [2, w * 0.17, w * 0.2, w * 0.17, 2],
            18,
          ),
          c,
        ),
      /** Where the muscles end, bone and gristle shine through. */
      joint = (t: number) => {
        const [x, y] = beside(t, 0)
        return oval(x, y, w * 0.5, 24, '#d89080') + oval(x, y, w * 0.34, 16, '#f4ccb0')
      },
      [tx, ty] = mid[58]!
    return (
      round(
        { ...form, from: 325, lit: 0.45, dim: 1 },
        15,
        shape(body, '#7a1c30') +
          clip(
            body,
            joint(0.12),
            joint(0.47),
            joint(0.76),
            round(
              { ...form, lit: 0.8 },
              2.6,
              ...[
                [-0.1, 0.14],
                [0.1, 0.49],
                [0.45, 0.78],
                [0.74, 1.02],
              ].flatMap(([a, b], j) =>
                [-0.84, -0.6, -0.36, -0.12, 0.12, 0.36, 0.6, 0.84].map((k, i) =>
                  belly(a!, b! + ((i * 3 + j) % 4) * 0.008, k, raw[(i * 3 + j + seed) % 4]!),
                ),
              ),
            ),
            // Sinews fan out from the tendon at each joint.
            many(18, i => {
              const j = [0.12, 0.47, 0.76][i % 3]!,
                k = Math.floor(i / 3) * 0.3 - 0.75
              return line(
                `M${beside(j - 0.05, k * 0.5)}L${beside(j, k * 0.8)}L${beside(j + 0.05, k)}`,
                '#ffe4d0',
                2.2,
                'opacity=".75"',
              )
            }),
          ),
      ) +
      lit(
        blaze,
        1.8,
        shape(
          soft(
            `${tx - w * 0.2},${ty - 2} ${tx - w * 0.17},${ty - w * 0.26} ${tx + w * 0.17},${ty - w * 0.26} ${tx + w * 0.2},${ty - 2} ${tx},${ty + w * 0.06}`,
          ),
          '#d8a48c',
        ),
      )
    )
  }
  /** The back of the hand: muscles and tendons spread from the wrist, high in the steam, to four knuckles. */
  const plate = soft('560,-40! 752,-40! 800,80 880,196 896,330! 380,330! 392,214 500,96'),
    fan = (t: number, w: number[], c: string) =>
      shape(
        ribbon(
          [
            [566 + t * 180, -50],
            [496 + t * 310, 110],
            [400 + t * 470, 300],
          ],
          w,
          20,
        ),
        c,
      ),
    backOfHand = round(
      { ...form, from: 320, lit: 0.4 },
      20,
      shape(plate, '#7a1c30') +
        clip(
          plate,
          round(
            { ...form, lit: 0.7 },
            2.6,
            ...Array.from({ length: 21 }, (_, i) => fan(i / 20, [6, 20, 22, 14], raw[(i * 3) % 4]!)),
          ),
          round(
            { ...form, lit: 0.7 },
            2,
            ...[0.1, 0.36, 0.62, 0.88].map(t => fan(t, [12, 9, 22], '#f4ccb0')),
          ),
        ),
    ),
    fingers =
      finger('438,196 424,266 414,350 430,440', 112, 1) +
      finger('812,206 834,276 838,350 816,430', 108, 0) +
      finger('556,166 546,256 542,360 550,480', 124, 2) +
      finger('688,166 694,256 698,370 688,490', 126, 3)

  // ---- the wall: dressed stone, fifty metres of it, cracked under the grip ----
  const r = dice(50),
    top = 284,
    stones = many(8, j =>
      many(13, i => {
        const h = 40,
          x = i * 84 - 40 - (j % 2) * 42,
          y = top + 26 + j * h
        return rect(x + 1.5, y + 1.5, 81, h - 3, mix('#c8a890', '#8a7488', r() * 0.7 + j * 0.04), 'rx="3"')
      }),
    ),
    wall =
      lit(
        blaze,
        3,
        rough(
          { grain: 34, height: 0.5, from: 290, seed: 8, fine: 2 },
          rect(-20, top + 24, W + 40, H, '#6a5468'),
          stones,
        ),
      ) +
      rect(-20, top + 24, W + 40, H - top, linear(0, top, 0, H, [0, '#2c1030', 0], [1, '#2c1030', 0.62])) +
      lit(
        blaze,
        3,
        rough(
          { grain: 30, height: 0.4, from: 290, seed: 3, fine: 2 },
          rect(-20, top - 4, W + 40, 34, '#d8b89c'),
        ),
      ) +
      line(
        many(14, i => `M${i * 74 + 10} ${top - 2}v28`),
        '#8a6a70',
        2.4,
      )
  const crack = (x: number, y: number, a: number, l: number) => {
    let [px, py, d] = [x, y, `M${x} ${y}`]
    for (let i = 0; i < 5; i++) {
      const t = a + (r() - 0.5) * 1.3
      px += Math.cos(t) * l * 0.2
      py += Math.sin(t) * l * 0.2
      d += `L${px.toFixed(0)} ${py.toFixed(0)}`
    }
    return line(d, '#2c1428', 3.4) + line(d, '#ffd8a8', 1.2, 'opacity=".5" transform="translate(2 2)"')
  }
  const rubble = scatter(7, 34, q => {
    const x = 320 + q() * 540,
      y = 440 + q() * 110,
      s = 4 + q() ** 2 * 17
    return group(
      `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(q() * 180).toFixed(0)})`,
      lit(
        blaze,
        1.4,
        shape(
          `M${-s} ${-s * 0.5}L${s * 0.4} ${-s * 0.8}L${s} ${s * 0.2}L${s * 0.1} ${s * 0.8}L${-s * 0.8} ${s * 0.5}Z`,
          q() < 0.5 ? '#b89a8c' : '#8a7084',
        ),
      ),
    )
  })

  // ---- behind it, in the steam, a head higher than the towers: only a dark shape with two sparks ----
  const head =
    shape(
      soft('410,300! 440,220 424,120 452,20 530,-50 640,-60 724,-14 756,80 744,170 716,220 760,300!'),
      linear(0, -40, 0, 300, [0, '#7a2434', 0.95], [1, '#b8483c', 0.5]),
    ) +
    // Deep sockets, a spark in each.
    [530, 652]
      .map(
        x =>
          oval(x, 88, 30, 19, '#4a0f24') +
          glow(x + 2, 88, 60, '#ffd070', 0.95) +
          oval(x + 2, 88, 9, 7, '#fffbe0'),
      )
      .join('')

  // ---- the soldier, nearest to us, seen from behind ----
  const blade = (s: number) =>
      group(
        `rotate(${s * 8})`,
        shape('M-1.2-2H1.2V4H-1.2Z', '#3a2c34'),
        shape('M-1.8 3.4H1.8V4.6H-1.8Z', '#c8ccd8'),
        shape('M-1.3 4.6H1.3V30L-.2 33.5L-1.3 31Z', '#f4f8ff'),
        line('M-1.3 10H1.3M-1.3 15H1.3M-1.3 20H1.3M-1.3 25H1.3', '#8a94b4', 0.4),
      ),
    leap: Act = {
      lean: -6,
      nod: -10,
      arms: [
        [-96, -58],
        [112, 148],
      ],
      legs: [
        [-22, -52],
        [16, -38],
      ],
    },
    cape =
      shape(soft('-6,-2 6,-2 10,5 10,16 15,27! 7,25 2,31! -5,27 -12,33! -16,22 -11,10'), '#4a7a4c') +
      line('M-4 3Q-8 16-11 29M3 3Q3 16 2 28M8 6Q10 16 13 25', '#2c4c38', 0.7, 'opacity=".8"') +
      // Two crossed feathers would be a badge; a plain lighter yoke says the same.
      shape(soft('-6,-2 6,-2 9,4 0,7 -9,4'), '#5f9460'),
    soldier = group(
      'translate(186 420) rotate(38)',
      figure(0, 0, 250, leap, {
        view: 'back',
        on: 'hips',
        lamp: blaze,
        skin: '#f0bc94',
        hair: '#4a2c2a',
        style: 'short',
        top: '#b8804a',
        legs: '#f0ece4',
        boots: '#5a3830',
        shoes: '#5a3830',
        behind: cape,
        hold: [blade(1), blade(-1)],
        chest:
          shape('M-13 27L-7 26L-7 33L-14 35ZM13 27L7 26L7 33L14 35Z', '#a8b0c0') +
          line('M-7 28H7', '#5a3830', 1.4),
      }),
    )
  const wires: Pt[] = [
      [428, 296],
      [560, 292],
    ],
    lines = wires
      .map(
        ([x, y], i) =>
          line(
            `M${190 + i * 22} ${404 + i * 18}Q${(x + 210) / 2 + 10} ${(y + 424) / 2 + 12} ${x} ${y}`,
            '#fff6e0',
            2.2,
          ) + shape(`M${x - 8} ${y + 10}L${x + 3} ${y - 5}L${x + 2} ${y + 8}Z`, '#e8ecf4'),
      )
      .join('')
  return (
    sky([0, '#7a2a3c'], [0.2, '#d8583c'], [0.42, '#ffae5a'], [0.6, '#ffe09a']) +
    glow(620, 130, 480, '#fff0b0', 0.85) +
    birds(5, 130, 100, 200, 7, '#5a1f34') +
    group('translate(-330 20)', head) +
    patchy(
      { grain: [190, 110], cover: 0.48, edge: 2.6, seed: 12 },
      rect(
        0,
        0,
        W,
        320,
        linear(0, 0, 0, 300, [0, '#ffe8d0', 0.55], [0.5, '#fff0dc', 0.9], [1, '#fff4e0', 1]),
      ),
    ) +
    backOfHand +
    wall +
    many(3, i =>
      [
        [430, 430],
        [550, 468],
        [688, 478],
        [816, 420],
      ]
        .map(([x, y]) => crack(x!, y!, 0.5 + i * 1.05, 70 + r() * 80))
        .join(''),
    ) +
    blur(
      9,
      ...[
        [440, 396],
        [564, 424],
        [704, 430],
        [842, 396],
      ].map(([x, y]) => oval(x!, y!, 54, 74, '#2c1030', 'opacity=".6"')),
    ) +
    fingers +
    // Steam rises from the raw flesh.
    [
      [370, 180, 90],
      [500, 150, 90],
      [660, 140, 100],
      [830, 170, 100],
      [900, 100, 130],
    ]
      .map(([x, y, s]) => haze(x!, y!, s!, s! * 0.5, '#fff4e4', 0.45))
      .join('') +
    blur(
      7,
      line(
        'M360 190Q330 130 364 90T350 10M570 160Q600 120 566 70M800 180Q850 130 816 70T850-20',
        '#fff8ec',
        16,
        'opacity=".5"',
      ),
    ) +
    rubble +
    fog(540, 60, '#e8b8a0', 0.35, 5) +
    lines +
    // Gas from the gear on his hips.
    [0, 1, 2, 3, 4]
      .map(i => haze(160 - i * 34, 446 + i * 22, 18 + i * 11, 13 + i * 7, '#fffaf0', 0.8 - i * 0.12))
      .join('') +
    soldier +
    scatter(9, 50, q =>
      oval(
        q() * W,
        q() * H,
        1.4 + q() * 2.4,
        1.4 + q() * 2.4,
        q() < 0.6 ? '#ffd080' : '#ff8a4a',
        'opacity=".85"',
      ),
    ) +
    vignette(0.5, '#24081c')
  )
}
