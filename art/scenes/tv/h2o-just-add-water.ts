import type { Lamp, Limb } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { sample } from '../toon.ts'

/** In a moon pool below the open crater of an island three girls stare at each other: half under water we see that their legs have just become golden tails. */
export default function threeTailsInTheMoonPool(): string {
  const r = dice(2006),
    moon = { from: 270, sun: '#f4fbff', shade: '#5a1c5a', lit: 0.7, dim: 0.6 },
    lamp: Lamp = { from: [0, -1], rim: '#f0fbff', shade: '#123060', depth: 0.5 },
    level = 236,
    gold = '#ff8c1e'

  /** A tail from the hips along `way`, with scales, a fin and a fluke at its end. */
  const tail = (way: Pt[], turn: number, seed: number) => {
    const widths = [66, 70, 60, 46, 31, 18],
      band = ribbon(way, widths, 30, true),
      mid = sample(way, 34),
      [ex, ey] = way.at(-1)!,
      q = dice(seed)
    const scales = many(33, i => {
      const [ax, ay] = mid[i]!,
        [bx, by] = mid[i + 1]!,
        a = Math.atan2(by - ay, bx - ax),
        u = (i / 33) * 5,
        j = Math.min(4, Math.floor(u)),
        w = widths[j]! + (widths[j + 1]! - widths[j]!) * (u - j)
      return many(7, k => {
        const off = (k - 3 + (i % 2) * 0.5) * w * 0.17,
          [x, y] = [ax - Math.sin(a) * off, ay + Math.cos(a) * off],
          s = w * 0.1 + 1.4
        return group(
          `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${((a * 180) / Math.PI).toFixed()})`,
          line(
            `M0-${s.toFixed(1)}Q${(s * 1.5).toFixed(1)} 0 0 ${s.toFixed(1)}`,
            q() < 0.35 ? '#ffe49a' : dark(gold, 0.28),
            1.7,
            'opacity=".75"',
          ),
        )
      })
    })
    const lobe = soft('-8,-8! 20,-30 58,-66 108,-84 122,-76! 112,-40 92,-10 70,4 30,6! 0,8'),
      fluke = group(
        `translate(${ex} ${ey}) rotate(${turn})`,
        many(2, i =>
          group(
            `scale(1 ${i ? -1 : 1})`,
            round(
              moon,
              4,
              shape(lobe, linear(0, 0, 118, -70, [0, gold], [0.6, '#ffb04a'], [1, '#ffd88a', 0.85])),
            ),
            many(7, k =>
              line(
                `M4-2Q${40 + k * 4} ${-34 + k * 5} ${112 - k * 5} ${-74 + k * 11}`,
                '#fff0b8',
                1.5,
                'opacity=".6"',
              ),
            ),
          ),
        ),
      )
    const [hx, hy] = way[0]!
    return (
      fluke +
      round(moon, 9, shape(band, gold)) +
      clip(band, scales) +
      // A frill where the skin begins.
      many(2, i =>
        round(
          moon,
          3,
          shape(
            soft(i ? '0,0! 30,-10 52,18 46,40! 22,30 6,22' : '0,0! -30,-10 -52,18 -46,40! -22,30 -6,22'),
            '#ffb04a',
            `transform="translate(${hx + (i ? 22 : -22)} ${hy + 6})"`,
          ),
        ),
      )
    )
  }
  /** Long wet hair that falls behind the shoulders, drawn from the neck. */
  const locks = (hair: string) =>
    shape(
      soft('-7.4,-17 0,-20 7.4,-17 9.4,-4 10.4,8 9.6,21 6,27 2,23 -2,27 -6,23 -9.6,25 -10.6,8 -9.4,-4'),
      linear(0, -18, 0, 26, [0, hair], [0.6, dark(hair, 0.12)], [1, dark(hair, 0.4)]),
    ) +
    line('M-7-4Q-9 8-7 20M7-4Q9 8 7 20M-4 0Q-5 12-3 22M4 0Q5 12 4 22', light(hair, 0.35), 0.6, 'opacity=".6"')
  const girl = (
    x: number,
    size: number,
    head: NonNullable<Parameters<typeof face>[0]>,
    arms: [Limb, Limb],
    lean: number,
    hold?: string,
  ) => {
    const skin = head.skin!
    return figure(
      x,
      318,
      size,
      {
        lean,
        nod: 0,
        arms,
        legs: [
          [0, 0],
          [0, 0],
        ],
      },
      {
        lamp,
        top: skin,
        legs: skin,
        skin,
        on: 'hips',
        bust: true,
        waist: 0.78,
        head: 1.14,
        face: face(head),
        behind: locks(head.hair!),
        hold: [undefined, hold],
        // Top of golden scales.
        chest:
          many(2, i =>
            shape(
              soft(i ? '0,9! 3,6.4 6.6,7 7,11 4,14 0,13!' : '0,9! -3,6.4 -6.6,7 -7,11 -4,14 0,13!'),
              gold,
            ),
          ) +
          line('M-5 7L-4 0M5 7L4 0', gold, 1) +
          many(10, i =>
            line(`M${-6 + (i % 5) * 2.6} ${9.4 + Math.floor(i / 5) * 2.4}q.8 1.4 1.8 0`, '#ffe49a', 0.4),
          ),
      },
    )
  }
  // Water that one of them has called out of the pool with a finger.
  const ball = group(
    'translate(0 -15)',
    oval(0, 0, 9, 9, linear(-8, -8, 8, 8, [0, '#ffffff', 0.95], [0.4, '#8aeaf4', 0.8], [1, '#2a9ad0', 0.9])),
    line('M-5-3Q-2-7 3-6', '#ffffff', 1.2),
    line('M0 9Q3 13-1 16T1 22', '#bff4fa', 1.6),
    many(4, i => oval([-11, 12, -8, 10][i]!, [-5, -8, 8, 5][i]!, 1.3, 1.3, '#dffaff')),
  )
  const rock = (d: string, c: string, seed: number) =>
    rough({ grain: [70, 46], height: 0.8, from: 285, seed, fine: 3 }, shape(d, c, 'fill-rule="evenodd"'))
  const rim = '246,-20! 280,50 330,92 420,116 540,118 640,96 694,54 724,-20!',
    hole = soft(rim)
  const wave = `M-10 ${level}${many(16, i => `q32 ${i % 2 ? 8 : -8} 62 0`)}`
  return (
    // The sky through the crater.
    rect(0, 0, 960, 548, linear(0, 0, 0, 240, [0, '#2a3a8a'], [1, '#5a6ac0'])) +
    stars(6, 60, 100) +
    glow(484, 48, 210, '#f4f8ff', 1) +
    oval(484, 48, 48, 48, '#fffdf0') +
    oval(470, 36, 11, 9, '#e0e4f0') +
    oval(498, 58, 14, 10, '#e0e4f0') +
    oval(476, 66, 7, 5, '#e0e4f0') +
    rock(`M-10-10H970V300H-10Z${hole}`, '#4a3f7a', 3) +
    line(hole, '#c8d4fa', 5, 'opacity=".8"') +
    // Ferns and creepers hang over the edge.
    sample(points(rim), 26)
      .slice(3, -3)
      .map(([x, y], i) => {
        const l = 12 + r() * 44
        return (
          line(`M${x} ${y}q${(r() - 0.5) * 10} ${l / 2} 0 ${l}`, '#2f7a6a', 2.4) +
          many(Math.round(l / 6), k =>
            oval(
              x + (k % 2 ? 4 : -4),
              y + 2 + k * 6,
              5,
              2.8,
              i % 3 ? '#3a9a7a' : '#6ac8a0',
              `transform="rotate(${k % 2 ? 30 : -30} ${x} ${y + 2 + k * 6})"`,
            ),
          )
        )
      })
      .join('') +
    // Ledge at the back.
    rock(
      soft(
        `-20,${level + 30}! -20,150 60,140 130,176 200,190 260,214 360,222 480,216 600,222 700,212 770,186 850,170 900,136 990,150 990,${level + 30}!`,
      ),
      '#3a3468',
      8,
    ) +
    clip(
      `M-10-10H970V${level + 6}H-10Z`,
      blur(
        12,
        shape(
          `M420 40H548L700 ${level + 10}H260Z`,
          linear(0, 40, 0, level, [0, '#ffffff', 0.6], [1, '#dff0ff', 0.25]),
        ),
      ),
    ) +
    // ---- under water ----
    rect(
      0,
      level,
      960,
      320,
      linear(0, level, 0, 540, [0, '#4ae0d8'], [0.3, '#1aa0c0'], [0.7, '#0c5c98'], [1, '#0a2a64']),
    ) +
    clip(
      `M0 ${level}H960V548H0Z`,
      blur(
        10,
        many(7, i =>
          shape(`M${330 + i * 46} ${level}h30l${(i - 3) * 52 + 40} 320h-80Z`, '#d8fff8', 'opacity=".22"'),
        ),
      ),
    ) +
    rock(
      `M-10 ${level + 6}Q60 330 50 400T130 480T300 520T480 530T680 516T840 470T904 380T970 ${level + 6}V560H-10Z`,
      '#16346e',
      5,
    ) +
    haze(480, 528, 300, 40, '#4ad0e0', 0.5) +
    girl(
      206,
      420,
      {
        skin: '#f8cca8',
        hair: '#7a4a30',
        style: 'bun',
        lips: '#d86a7a',
        eyes: 'wide',
        mouth: 'shout',
        worry: 0.8,
        turn: 0.5,
        gaze: [0.3, 0.9],
        iris: '#5a3a24',
      },
      [
        [-42, -132],
        [40, 138],
      ],
      3,
    ) +
    girl(
      754,
      420,
      {
        skin: '#fbd8bc',
        hair: '#f4d884',
        style: 'bun',
        lips: '#e07a84',
        eyes: 'open',
        mouth: 'smile',
        turn: -0.5,
        gaze: [0.8, 0],
        iris: '#3a8ab0',
      },
      [
        [-44, -150],
        [30, 60],
      ],
      -3,
    ) +
    girl(
      480,
      440,
      {
        skin: '#fcdcc4',
        hair: '#d8884a',
        style: 'bun',
        lips: '#d85a6a',
        eyes: 'wide',
        mouth: 'laugh',
        turn: 0.3,
        gaze: [0.5, -0.4],
        iris: '#3a8a7a',
      },
      [
        [-40, -20],
        [60, 172],
      ],
      0,
      ball,
    ) +
    tail(points('206,304 190,380 214,438 276,470 336,464'), -16, 2) +
    tail(points('754,304 772,384 746,440 690,474 640,478'), 194, 4) +
    tail(points('480,304 474,372 496,424 490,470 462,492'), 140, 6) +
    // The water between us and them, its edge, and the bubbles that the moon draws up.
    rect(
      0,
      level,
      960,
      320,
      linear(0, level, 0, 540, [0, '#3ae0e8', 0.1], [0.5, '#1a9ad0', 0.07], [1, '#0a3a7a', 0.2]),
    ) +
    line(wave, '#ffffff', 5, 'opacity=".85"') +
    line(wave, '#8afaf0', 12, 'opacity=".35"') +
    many(90, () => {
      const a = r() * 6.28,
        d = Math.sqrt(r()),
        x = 480 + Math.cos(a) * d * 400,
        y = level + 10 + r() * 290,
        s = 1.5 + r() ** 3 * 8
      return (
        oval(x, y, s, s, '#dffffa', 'opacity=".35"') +
        oval(x - s * 0.3, y - s * 0.3, s * 0.3, s * 0.3, '#ffffff')
      )
    }) +
    many(22, i => {
      const x = [300, 346, 376, 590, 620, 644][i % 6]! + r() * 30,
        y = level - 8 - r() ** 2 * 150,
        s = 1.6 + r() * 2.6
      return oval(x, y, s, s * 1.2, '#eafdff', 'opacity=".85"')
    }) +
    vignette(0.5, '#060c34')
  )
}
