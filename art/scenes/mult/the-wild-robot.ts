import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { crown, eye, scatter } from '../toon.ts'

const autumn: Lamp = { from: [0.55, -0.83], rim: '#fff2b0', shade: '#4a2a5a', edge: 1, depth: 0.48 }

/** Autumn on a cliff above the sea: a tall round-headed robot, overgrown with moss, runs to the edge with outspread arms, and the young goose beside it leaves the ground to join the flock; a fox watches. */
export default function firstFlight(): string {
  const r = dice(57)
  /** A goose in flight from behind, both wings up; used for the whole flock. */
  const far = (x: number, y: number, s: number, up: number) =>
    shape(
      soft(
        `${x},${y}! ${x - s * 0.5},${y - s * up} ${x - s * 1.2},${y - s * up * 0.6}! ${x - s * 0.5},${y - s * up * 0.5} ${x},${y + s * 0.22} ${x + s * 0.5},${y - s * up * 0.5} ${x + s * 1.2},${y - s * up * 0.6}! ${x + s * 0.5},${y - s * up}`,
      ),
      '#5a3f68',
    )
  const flock = many(11, i => {
    const k = Math.ceil(i / 2),
      s = i % 2 ? 1 : -1
    return far(
      640 + s * k * 42 + k * 8,
      70 + k * 17 + (s > 0 ? 0 : k * 5),
      13 + k * 1.6,
      0.5 + ((i * 7) % 5) * 0.14,
    )
  })

  // ---- the goose, nearer: wings beat down, feet still paddle ----
  const feather = (x: number, y: number, len: number, turn: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      shape(soft(`0,-5 ${len * 0.6},${-len * 0.1} ${len},0! ${len * 0.6},${len * 0.1} 0,5`), c),
    )
  const wing = (s: number) =>
    group(
      `scale(${s} 1)`,
      many(8, i => feather(60 + i * 15, -52 - i * 9, 84 - i * 3, 78 - i * 12, i % 2 ? '#5a4238' : '#6f5244')),
      many(7, i => feather(36 + i * 18, -44 - i * 9, 48, 70 - i * 10, i % 2 ? '#b08a68' : '#c8a07a')),
      limb('14,-40 90,-88 172,-112', [34, 26, 11], '#8a6650'),
    )
  const goose =
    lit(
      autumn,
      2.8,
      wing(-1),
      wing(1),
      limb('-12,10 -20,34', [8, 7], '#f0a03a') + limb('14,10 16,38', [8, 7], '#f0a03a'),
      shape(soft('-20,32! -38,48 -20,46 -12,52! -10,34'), '#f0a03a') +
        shape(soft('14,36! 0,52 18,50 28,54! 26,38'), '#f0a03a'),
      shape(soft('-32,-30 -30,6 0,26 30,6 32,-30 16,-54 -16,-54'), '#d8b890'),
      shape(soft('-24,0 0,-10 24,0 30,22 0,36 -30,22'), '#fffaf0'),
      // Neck stretched to the sky, head turned back a last time.
      limb('0,-46 8,-96 2,-134', [32, 22, 20], '#3a3040'),
      shape(soft('-22,-140 -12,-160 12,-162 24,-146 16,-128 -10,-126'), '#3a3040'),
      shape(soft('-18,-148! -44,-142 -46,-136! -18,-132'), '#4a4454'),
      shape(soft('-8,-134 6,-146 16,-134 6,-124'), '#fffaf0'),
    ) +
    oval(-8, -148, 3.6, 4, '#ffffff') +
    oval(-9, -148, 2.2, 2.8, '#14101e')

  // ---- the robot from behind: ball of a head, moss on every shoulder, one knee up ----
  const shell = '#d0dce4',
    joint = (x: number, y: number, s: number) =>
      oval(x, y, s, s, '#6a7a90') + oval(x, y, s * 0.5, s * 0.5, '#a8f0ff'),
    hand = (x: number, y: number, s: number) =>
      [-40, -12, 16]
        .map(a =>
          group(
            `translate(${x} ${y}) scale(${s} 1) rotate(${a})`,
            limb('4,0 24,-2 38,0', [11, 10, 6], '#8a9ab0'),
          ),
        )
        .join(''),
    moss = (seed: number, x: number, y: number, w: number, h: number) =>
      scatter(seed, 22, q =>
        oval(
          x + (q() - 0.5) * w,
          y + (q() - 0.5) * h,
          8 + q() * 9,
          5 + q() * 6,
          ['#7ab04a', '#5a9044', '#a0c85a'][Math.floor(q() * 3)]!,
        ),
      ),
    robot =
      lit(
        autumn,
        3.4,
        // Far leg kicks up behind, near leg stands.
        limb('-26,-150 -52,-92 -38,-34', [34, 26, 24], '#a8b8c8'),
        shape(soft('-70,6! -66,-24 -40,-36 -14,-24 -10,6!'), '#8a9ab0'),
        limb('28,-150 72,-116 64,-54', [34, 26, 22], '#b8c8d4'),
        shape(soft('34,-58 62,-66 90,-54 92,-28 66,-14 40,-28'), '#7a8aa4'),
        limb('-62,-262 -136,-290 -206,-318', [32, 23, 22], '#b8c8d4'),
        limb('62,-262 132,-274 200,-312', [32, 23, 22], '#b8c8d4'),
      ) +
      lit(autumn, 2, hand(-208, -320, -1), hand(202, -314, 1)) +
      lit(
        autumn,
        3.4,
        shape(
          soft('-74,-250 -58,-292 0,-306 58,-292 74,-250 66,-186 34,-146 -34,-146 -66,-186'),
          radial(20, -260, 170, [0, '#ffffff'], [0.5, shell], [1, '#7a8ea8']),
        ),
        rect(-12, -334, 24, 36, '#6a7a90'),
      ) +
      joint(-66, -262, 15) +
      joint(66, -262, 15) +
      joint(-136, -290, 12) +
      joint(132, -274, 12) +
      line('M-62-226Q0-206 62-226M-48-178Q0-164 48-178', '#7a8ea8', 4) +
      glow(0, -248, 46, '#7af0ff', 0.8) +
      oval(0, -248, 13, 13, '#d0fbff') +
      lit(
        autumn,
        3.4,
        oval(0, -374, 58, 55, radial(18, -398, 100, [0, '#ffffff'], [0.5, shell], [1, '#7a8ea8'])),
      ) +
      line('M-56-366Q0-344 56-366M0-428V-350', '#8a9ab0', 3.4) +
      line('M-57-374a58 55 0 0 1 5-24M57-374a58 55 0 0 0-5-24', '#a8f4ff', 6) +
      moss(4, -44, -294, 60, 24) +
      moss(7, 40, -296, 50, 20) +
      moss(9, -20, -412, 62, 22) +
      moss(12, -160, -304, 50, 12) +
      // A tuft of flowers and a nest that nobody has taken down.
      line('M-30-418L-36-444M-16-422L-14-448M-44-410L-56-430', '#5a9044', 3) +
      oval(-36, -447, 6, 6, '#ffd04a') +
      oval(-14, -452, 6, 6, '#ff8ab0') +
      oval(-58, -432, 5, 5, '#ffffff')

  const fox =
    lit(
      autumn,
      2.6,
      shape(shag('-30,0 -80,-4 -112,-40 -100,-76 -74,-70 -50,-40', 6, 40), '#e8703a'),
      shape(soft('-104,-52 -110,-82 -94,-88 -80,-70'), '#fff4e4'),
      shape(soft('-40,6! -46,-40 -24,-84 8,-92 30,-60 34,6!'), '#e8703a'),
      shape(soft('6,6! 2,-40 12,-74 28,-60 30,6!'), '#fff4e4'),
      shape(soft('-26,-112 -22,-156 -2,-134 16,-134 36,-158 42,-112'), '#e8703a'),
      shape(soft('-34,-100 -22,-134 16,-142 44,-124 78,-104 74,-94 40,-82 0,-74 -26,-82'), '#f08044'),
      shape(soft('20,-100 74,-102 70,-92 36,-82 8,-84'), '#fff4e4'),
    ) +
    oval(78, -101, 6, 5, '#2a1a2c') +
    eye(34, -114, 8, 0.6, -0.5, '#2a1a2c', 0.6)

  const leafHues = ['#ff8a2a', '#f0503a', '#ffc03a', '#d83a4a']
  return (
    sky([0, '#4a9ae0'], [0.35, '#a8dcf4'], [0.6, '#fff0c0']) +
    sun(640, 200, 52, '#fffff0', '#ffe9a0') +
    cloud(230, 150, 330, '#fffaf0', '#a8b8e0', 4, 0.9) +
    cloud(860, 220, 280, '#fff4e0', '#b8b8dc', 7, 0.9) +
    // Sea, far islands, the path of the sun.
    rect(0, 318, W, H - 318, linear(0, 318, 0, H, [0, '#ffe9b0'], [0.16, '#5ac0d0'], [1, '#1f6a98'])) +
    shape(soft('-20,322! 60,296 130,282 220,300 300,322!'), '#8a8ac0') +
    shape(soft('760,322! 830,292 900,276 980,294 980,322!'), '#9a8ab8') +
    scatter(5, 110, q => {
      const t = q() ** Math.LOG2E
      return oval(
        640 + (q() - 0.5) * (60 + t * 500),
        322 + t * 200,
        5 + t * 30,
        0.8 + t * 2,
        '#fffbd8',
        'opacity=".7"',
      )
    }) +
    flock +
    // The cliff: a tongue of grass over red rock.
    shape(
      soft('-20,420! 160,404 340,400 520,402 660,410 740,424! 720,452 736,486 700,520 712,560! -20,560!'),
      linear(0, 404, 0, H, [0, '#c8784a'], [1, '#5a2a48']),
    ) +
    many(9, i => line(`M${420 + i * 34} 430l-${8 + (i % 3) * 9} 46l12 60`, '#5a2a48', 3, 'opacity=".5"')) +
    shape(
      soft(
        '-20,412! 160,396 340,392 520,394 660,402 748,418! 700,432 640,428 600,446 540,432 480,448 400,436 320,452 220,440 120,456 -20,446!',
      ),
      linear(0, 392, 0, 452, [0, '#f4d85a'], [1, '#c8903a']),
    ) +
    // Trees in full fire.
    rect(46, 200, 24, 226, '#6a3a3a') +
    rect(152, 250, 16, 160, '#7a4440') +
    crown(3, 58, 150, 230, 200, '#f0703a', '#fff0a0') +
    crown(6, 172, 226, 130, 110, '#ffb03a', '#fffbc0') +
    crown(9, -10, 300, 150, 120, '#d84a40', '#ffd08a') +
    blur(7, oval(382, 432, 120, 11, '#5a2a48', 'opacity=".55"')) +
    group('translate(390 426) rotate(5) scale(.86)', robot) +
    group('translate(706 300) rotate(10) scale(1.02)', goose) +
    blur(5, oval(640, 420, 50, 5, '#5a2a48', 'opacity=".4"')) +
    shape(
      soft('-20,476! 90,470 220,474 320,490 400,524 430,560! -20,560!'),
      linear(0, 470, 0, H, [0, '#f0c04a'], [0.3, '#b8703a'], [1, '#5a2a48']),
    ) +
    group('translate(206 486) scale(1.04)', fox) +
    // Near: a grassy edge, leaves in the wind.
    grass(7, 546, 44, '#8a4a38', 130) +
    scatter(11, 60, q => {
      const x = q() * W,
        y = 60 + q() * 470,
        s = 4 + q() * 7
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(q() * 360).toFixed()})`,
        shape(soft(`${-s},0! 0,${-s * 0.5} ${s},0! 0,${s * 0.5}`), leafHues[Math.floor(q() * 4)]!),
      )
    }) +
    line(`M${540 + r() * 4} 330q20 10 40 4M520 350q26 12 50 4`, light('#ffe9a0'), 4, 'opacity=".8"') +
    vignette(0.34, dark('#5a2a48', 0.3))
  )
}
