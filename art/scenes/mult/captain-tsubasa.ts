import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  person,
  points,
  poses,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const day: Glow = { from: 300, sun: '#ffffff', shade: '#14286a', lit: 0.7, dim: 0.7 },
  lamp: Lamp = { from: [0.4, -0.9], rim: '#ffffff', shade: '#14286a' }

/** A pitch so long that it bends with the globe: high above it a boy in white and blue hangs upside down in the air and hits the ball with an overhead kick; the goal he aims at only just looks over the horizon. */
export default function overheadKick(): string {
  const r = dice(10),
    // The pitch is a ball of grass with its middle far below.
    [gx, gy, R] = [470, 1340, 960],
    /** A place on it: `a` degrees to the side, `near` 0 on the horizon and 1 at our feet. */
    at = (a: number, near: number): [number, number] => {
      const k = near ** 1.5,
        t = (a * (1 + k * 2.6) * Math.PI) / 180
      return [gx + Math.sin(t) * (R - k * 150), gy - Math.cos(t) * (R - k * 190)]
    },
    way = (from: [number, number], to: [number, number]) =>
      `M${Array.from({ length: 13 }, (_, i) =>
        at(from[0] + ((to[0] - from[0]) * i) / 12, from[1] + ((to[1] - from[1]) * i) / 12)
          .map(v => v.toFixed(1))
          .join(' '),
      ).join('L')}`
  const heaven =
    sky([0, '#0f4ac0'], [0.45, '#4ab0f4'], [0.75, '#d8f8ff']) +
    glow(300, 120, 430, '#ffffff', 0.85) +
    cloud(120, 330, 300, '#ffffff', '#a8d4f4', 4) +
    cloud(790, 344, 360, '#ffffff', '#a8d4f4', 9) +
    cloud(480, 372, 240, '#ffffff', '#b8dcf4', 3)
  const globe = `M${gx - R} ${gy}a${R} ${R} 0 1 1 ${2 * R} 0Z`
  const pitch =
    blur(7, line(`M-40 ${gy - 800}A${R} ${R} 0 0 1 1000 ${gy - 800}`, '#e8ffd8', 16, 'opacity=".9"')) +
    shape(globe, linear(0, 380, 0, H, [0, '#a8e070'], [0.3, '#4ab84a'], [1, '#14784a'])) +
    clip(
      globe,
      // Mown bands follow the curve.
      many(8, i => {
        const [a, b] = [(i / 8) ** 1.3, ((i + 0.5) / 8) ** 1.3],
          edge = (n: number) => way([-32, n], [32, n]).slice(1)
        return shape(`M${edge(a)}L${edge(b).split('L').reverse().join('L')}Z`, '#ffffff', 'opacity=".13"')
      }),
      line(way([-27, 0], [-27, 1]) + way([27, 0], [27, 1]), '#ffffff', 4.5),
      line(way([-27, 0.34], [27, 0.34]), '#ffffff', 4),
      line(
        many(25, i => {
          const [a, b] = at(Math.cos(i * 0.2618) * 4.6, 0.34 + Math.sin(i * 0.2618) * 0.14)
          return `${i ? 'L' : 'M'}${a.toFixed(1)} ${b.toFixed(1)}`
        }),
        '#ffffff',
        3.4,
      ),
      scatter(5, 90, q => {
        const [x, y] = at(q() * 50 - 25, 0.4 + q() * 0.6)
        return line(
          `M${x.toFixed(1)} ${y.toFixed(1)}l${(q() * 6 - 3).toFixed(1)} -9`,
          q() < 0.5 ? '#a8f08a' : '#0f6a40',
          2.4,
          'opacity=".7"',
        )
      }),
    )
  // The goal: only its upper half has risen yet. A keeper in a cap waits.
  const [hx, hy] = at(-21.6, 0),
    goal = group(
      `translate(${hx} ${hy}) rotate(-21.6)`,
      line(
        many(13, i => `M${-54 + i * 9} -44V20`) + many(6, i => `M-54 ${-44 + i * 9}H54`),
        '#ffffff',
        1,
        'opacity=".8"',
      ),
      line('M-56 20V-46H56V20', '#ffffff', 6),
      person(4, 22, 56, poses.stand, '#d83a34', { rim: '#ffd0b0' }),
      rect(-2, -33, 13, 4, '#ffffff'),
    )
  const runner = (a: number, n: number, h: number, c: string) => {
    const [x, y] = at(a, n)
    return group(
      `translate(${x} ${y}) rotate(${a}) scale(-1 1)`,
      haze(0, 2, h * 0.3, 3, '#0c4a3a', 0.7),
      person(0, 0, h, poses.run, c, { rim: '#ffffff' }),
    )
  }

  // ---- speed: rays from the point where boot and ball meet ----
  const [bx, by] = [356, 112],
    rays = many(64, i => {
      const a = (i / 64) * Math.PI * 2 + r() * 0.06,
        from = 210 + r() * 170,
        w = 0.004 + r() * 0.016,
        p = (b: number, d: number) =>
          `${(bx + Math.cos(b) * d).toFixed(0)} ${(by + Math.sin(b) * d).toFixed(0)}`
      return Math.sin(a) > 0.78
        ? ''
        : shape(
            `M${p(a, from)}L${p(a - w, 1100)}L${p(a + w, 1100)}Z`,
            '#ffffff',
            `opacity="${(0.25 + r() * 0.5).toFixed(2)}"`,
          )
    })

  // ---- the ball, squeezed by its own speed ----
  const panel = (x: number, y: number, s: number, t: number) =>
      shape(
        `M${many(5, i => {
          const a = t + (i * Math.PI * 2) / 5
          return `${i ? 'L' : ''}${(x + Math.cos(a) * s).toFixed(1)} ${(y + Math.sin(a) * s).toFixed(1)}`
        })}Z`,
        '#1c2444',
      ),
    disc = 'M-58 0a58 58 0 1 0 116 0a58 58 0 1 0-116 0Z'
  const ball = group(
    `translate(${bx - 76} ${by + 2}) rotate(4)`,
    // Wind and fire it drags along.
    many(7, i =>
      shape(
        soft(
          `-20,${-62 + i * 20}! 60,${-70 + i * 22} ${190 + ((i * 47) % 90)},${-74 + i * 25}! 70,${-50 + i * 18}`,
        ),
        ['#ffe45a', '#ffffff', '#ff9a2e', '#8af0ff'][i % 4]!,
        'opacity=".85"',
      ),
    ),
    glow(0, 0, 140, '#ffffff', 0.95),
    group(
      'scale(1.28 .92)',
      round(day, 12, shape(disc, '#ffffff')),
      clip(
        disc,
        panel(-6, 2, 19, 0.3),
        panel(46, -16, 16, 0.9),
        panel(14, -54, 16, 0.2),
        panel(-46, -34, 16, 0.5),
        panel(-48, 34, 16, 1),
        panel(10, 56, 17, 0.7),
        panel(52, 34, 13, 0.1),
        line('M8-12L34-22M2 20L6 42M-24 6L-42-22M-22 14L-36 30M-2-16L10-40M16 10L42 26', '#1c2444', 2.6),
      ),
    ),
    line('M-92-40q-18 40 0 82M-108-26q-12 26 0 54', '#ffffff', 5),
  )

  // ---- the boy: pelvis at 500, 330, head to the left, right leg overhead ----
  const skin = '#f4b48c',
    white = '#fbfdff',
    blue = '#1f56d0',
    leg = (thigh: string, shin: string, foot: string, tone = 0) => {
      const c = (v: string) => dark(v, tone)
      return (
        round(day, 8, limb(thigh, [66, 60, 46], c(skin)), limb(shin, [44, 48, 28], c(skin))) +
        round(day, 8, limb(shin.replace(/^\S+ /, ''), [46, 28], c(white))) +
        round(day, 6, shape(soft(foot), c('#1c2444')))
      )
    }
  const far =
    // Left leg swings down, left arm reaches back for balance.
    leg(
      '510,330 580,314 640,296',
      '640,296 686,330 730,384',
      '716,372! 744,366 758,386 752,420 730,446! 716,440 722,410',
      0.16,
    ) +
    round(day, 6, limb('372,352 330,284 268,252', [34, 30, 22], dark(skin, 0.12))) +
    group(
      'translate(270 253) rotate(204) scale(.56 -.56)',
      hand(lamp, dark(skin, 0.12), {
        fingers: [
          [-16, 4],
          [-2, 4],
          [12, 4],
          [28, 6],
        ],
        thumb: [-52, 10],
      }),
    ) +
    round(day, 6, limb('380,356 350,306', [54, 50], dark(white, 0.12)))
  const torso = soft(
      '560,294 574,330 552,372 500,400 430,424 376,430 342,404 346,364 382,334 440,318 510,290',
    ),
    shirt =
      round(day, 16, shape(torso, white)) +
      clip(
        torso,
        line('M520 294Q548 340 524 392', dark(white, 0.35), 3, 'opacity=".5"'),
        line('M470 314Q452 350 470 392M430 330Q416 372 430 416', dark(white, 0.3), 3, 'opacity=".4"'),
        // His number runs along the back.
        group(
          'translate(446 372) rotate(-22) scale(1.15)',
          line('M-26-12L-14-22V24M-24 24H-4', blue, 10),
          `<ellipse cx="22" cy="1" rx="14" ry="21" fill="none" stroke="${blue}" stroke-width="10"/>`,
        ),
      )
  const shorts =
    round(
      day,
      12,
      shape(soft('500,286 552,272 596,284 612,316 598,356 560,380 522,390 506,350'), blue),
      limb('546,318 566,262 572,236', [92, 84, 76], blue),
    ) + line('M604 250L536 238M548 380Q580 360 600 330', '#ffffff', 6)
  const kick = leg(
    '552,310 574,240 560,172',
    '562,176 522,136 462,112',
    '476,92! 450,84 430,92 410,80! 392,84 398,108 420,126 456,132!',
  )
  const head =
    round(day, 6, limb('366,394 326,404', [46, 42], skin)) +
    group(
      'translate(292 400) rotate(-96) scale(-1.12 1.12)',
      round(day, 10, shape(soft('-48,-6 -40,-40 -6,-54 30,-48 46,-22 48,6 36,34 10,48 -20,44 -42,22'), skin)),
      round(day, 4, shape(soft('-42,4 -56,14 -58,20 -44,22'), skin)),
      round(day, 4, oval(12, 12, 9, 13, skin)),
      line('M8 6q8-2 8 10', dark(skin, 0.4), 2.4),
      // Of his face we see a cheek and one eye that never leaves the ball.
      oval(-26, 2, 7, 11, '#ffffff') +
        oval(-28, 0, 4.6, 8, '#2a1c34') +
        line('M-38-16L-18-14', '#1c1830', 5) +
        line('M-36 26q6 6 14 4', '#a8404a', 4),
      round(
        { ...day, lit: 0.5 },
        8,
        shape(
          soft(
            '-50,-12! -62,-40! -40,-46! -44,-78! -14,-66! 4,-94! 20,-66! 50,-80! 50,-50! 78,-46! 62,-18! 80,8! 54,10! 56,36! 34,26 26,6 14,-8! 0,-24 -10,-10! -20,-28 -32,-12!',
          ),
          '#1f1c38',
        ),
      ),
      line('M-10-62Q0-46 4-34M26-58Q30-40 28-24M52-40Q46-26 38-18', '#5a6aa8', 3, 'opacity=".8"'),
    )
  const near =
    round(day, 6, limb('372,410 384,470 430,500', [36, 32, 23], skin)) +
    group(
      'translate(428 499) rotate(24) scale(.62)',
      hand(lamp, skin, {
        fingers: [
          [-18, 4],
          [-3, 4],
          [12, 4],
          [28, 6],
        ],
        thumb: [-54, 10],
      }),
    ) +
    round(day, 8, limb('374,404 382,452', [60, 56], white)) +
    line('M356 458L410 448', blue, 8)
  return (
    heaven +
    goal +
    pitch +
    runner(-5, 0.1, 40, '#2a3a6a') +
    runner(7, 0.16, 52, '#f4f8ff') +
    runner(14, 0.26, 66, '#2a3a6a') +
    rays +
    // His shadow, far below.
    haze(500, 516, 190, 15, '#0a4a3a', 0.75) +
    far +
    shirt +
    kick +
    shorts +
    head +
    near +
    ball +
    shape(
      ribbon(points('760,470 800,330 740,180 610,90 470,72'), [0, 16, 26, 22, 3], 40),
      '#ffffff',
      'opacity=".5"',
    ) +
    shape(
      ribbon(points('730,440 760,320 710,200 600,120 480,96'), [0, 8, 12, 10, 2], 40),
      '#8ae4ff',
      'opacity=".7"',
    ) +
    glow(392, 106, 70, '#ffffff', 0.9) +
    spark(394, 104, 44, '#fffbd0') +
    scatter(8, 26, q =>
      spark(bx - 120 + q() * 330, by - 90 + q() * 190, 3 + q() * 9, q() < 0.5 ? '#ffe45a' : '#ffffff'),
    ) +
    rect(0, 0, W, H, radial(380, 200, 740, [0.5, '#0a2a7a', 0], [1, '#0a2a7a', 0.4])) +
    vignette(0.2, '#061c50')
  )
}
