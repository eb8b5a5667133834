import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  cloud,
  dark,
  dice,
  fog,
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
  sea,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const dawn: Lamp = { from: [0.2, -0.98], rim: '#ffe2a8', shade: '#0a0f2a', edge: 1, depth: 0.5 }
const skin = '#2a2c48'

/** We fly close behind: a black dragon's long tail ends in one fin of his own and one made of red leather on rods; far ahead, between his spread wings, a boy in a fur waistcoat leans into the turn. Below, rocks stand in the sea like teeth, with a village of dragon-headed roofs. */
export default function redTailFin(): string {
  const r = dice(2010)
  const stack = (x: number, y: number, w: number, h: number, c: string) => {
    const d = soft(
      `${x - w * 0.6},${y}! ${x - w * 0.44},${y - h * 0.5} ${x - w * 0.5},${y - h * 0.9} ${x - w * 0.2},${y - h}! ${x + w * 0.3},${y - h * 0.96}! ${x + w * 0.5},${y - h * 0.7} ${x + w * 0.4},${y - h * 0.3} ${x + w * 0.6},${y}!`,
    )
    return (
      rough(
        { grain: [26, 70], height: 0.35, from: 300 },
        shape(d, linear(x - w / 2, 0, x + w / 2, 0, [0, dark(c, 0.3)], [0.6, c], [1, light(c, 0.3)])),
      ) +
      shape(
        soft(
          `${x - w * 0.52},${y - h * 0.88} ${x - w * 0.2},${y - h * 1.03} ${x + w * 0.3},${y - h} ${x + w * 0.52},${y - h * 0.72} ${x + w * 0.2},${y - h * 0.84} ${x - w * 0.1},${y - h * 0.8} ${x - w * 0.3},${y - h * 0.84}`,
        ),
        '#7ab05a',
      ) +
      oval(x, y, w * 0.72, 5, '#ffffff', 'opacity=".7"')
    )
  }
  const hall = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape('M-30 0V-16L0-44L30-16V0Z', '#8a5a44'),
      shape(soft('-42,-6! -22,-22 0,-54! 22,-22 42,-6! 20,-20 0,-40 -20,-20'), '#5a7a4a'),
      line('M-2-50Q-14-64-24-58M2-50Q14-64 24-58', '#c89a5a', 4),
      rect(-6, -14, 12, 14, '#ffc860'),
    )
  // ---- wings: long fingers with skin between them, seen from behind against the light ----
  const wing = (s: 1 | -1) => {
    const tips: Pt[] = [
        [446, -128],
        [392, 10],
        [310, 74],
        [214, 104],
        [118, 112],
      ],
      web = `M14-14C130-128 300-172 446-128${many(4, i => {
        const [a, b] = [tips[i]!, tips[i + 1]!]
        return `Q${(a[0] + b[0]) / 2 - 22} ${(a[1] + b[1]) / 2 - 26} ${b[0]} ${b[1]}`
      })}Q70 74 20 40Z`
    return group(
      `scale(${s} 1)`,
      lit(
        { ...dawn, from: [dawn.from[0] * s, dawn.from[1]] },
        2.6,
        shape(web, linear(0, -150, 0, 110, [0, '#5a4a6a'], [0.4, '#3a3558'], [1, '#232444'])),
      ),
      ...tips
        .slice(1)
        .map(
          ([x, y]) =>
            line(`M150-104Q${x * 0.7} ${y * 0.2 - 60} ${x} ${y}`, '#1a1c34', 5) +
            line(`M150-104Q${x * 0.7} ${y * 0.2 - 60} ${x} ${y}`, '#7a6a8a', 1.4, 'opacity=".7"'),
        ),
      lit(
        { ...dawn, from: [dawn.from[0] * s, dawn.from[1]] },
        2,
        shape(
          ribbon(
            [
              [10, -10],
              [150, -110],
              [300, -150],
              [448, -130],
            ],
            [34, 20, 12, 4],
            30,
          ),
          skin,
        ),
      ),
    )
  }
  // ---- the rider, from behind: arms forward, knees gripping ----
  const boy = group(
    'translate(0 -70) scale(.98)',
    lit(
      dawn,
      2,
      limb('-18,20 -44,30 -40,62', [22, 18, 14], '#6a5a48') +
        limb('18,20 44,30 40,62', [22, 18, 14], '#6a5a48'),
      shape(soft('-50,54 -34,52 -30,74 -48,76') + soft('50,54 34,52 30,74 48,76'), '#8a5a3a'),
      limb('-24,-32 -42,-12 -26,8', [16, 14, 11], '#5a8a5a') +
        limb('24,-32 42,-12 26,8', [16, 14, 11], '#5a8a5a'),
      shape(soft('-24,26! -30,-24 -18,-44 18,-44 30,-24 24,26! 0,32'), '#5a8a5a'),
      shape(soft('-26,16! -31,-22 -20,-46 0,-50 20,-46 31,-22 26,16! 14,22 6,15 -4,23 -12,15'), '#8a6a48'),
      rect(-7, -58, 14, 14, '#e0a884'),
      shape(
        soft(
          '-24,-72 -28,-92 -18,-110! -10,-104 0,-116! 8,-106 22,-110! 28,-92 24,-72 16,-58! 6,-62 0,-54! -8,-62 -16,-57!',
        ),
        '#8a5030',
      ),
    ),
    many(9, i => line(`M${-20 + i * 5} ${-36 + (i % 3) * 14}q3 6 0 11`, '#c89a6a', 2.6, 'opacity=".7"')),
  )
  // ---- the body runs from the shoulders to the tail close to us ----
  const back = points('480,214 486,270 470,340 500,420 560,500'),
    body =
      lit(
        dawn,
        3,
        shape(
          ribbon(back, [92, 82, 60, 44, 34], 40),
          linear(400, 0, 580, 0, [0, '#1a1c34'], [0.5, '#34365a'], [1, '#1c1e3a']),
        ),
        shape(soft('444,176! 452,120 470,96 490,96 508,120 516,176! 500,214 460,214'), skin),
      ) +
      many(13, i => {
        const t = i / 12,
          x = 482 + Math.sin(t * 5.4) * (t < 0.5 ? -4 : 1) + Math.max(0, t - 0.5) * 130,
          y = 236 + t * 236
        return shape(
          soft(`${x - 8 + t * 2},${y}! ${x},${y - 22 + t * 8}! ${x + 8 - t * 2},${y}! ${x},${y + 5}`),
          '#4a4c74',
        )
      }) +
      many(36, () => {
        const t = r() * 0.5,
          x = 480 + (r() - 0.5) * (76 - t * 50),
          y = 220 + t * 250
        return oval(x, y, 4 + r() * 3, 3, r() < 0.5 ? '#4a4c74' : '#14162c', 'opacity=".6"')
      }) +
      // Ears and horns of the head beyond the rider.
      lit(
        dawn,
        2,
        shape(soft('458,110! 436,74 440,62 462,86 474,104!'), skin),
        shape(soft('502,110! 524,74 520,62 498,86 486,104!'), skin),
      )
  const own = soft('560,486! 600,450 668,410 746,396! 760,430 742,470 700,506 640,526 580,524!'),
    made = soft('552,486! 510,452 440,420 362,418! 344,450 360,492 404,522 470,536 540,526!')
  const fins =
    lit(dawn, 3, shape(own, linear(560, 400, 750, 520, [0, '#2a2c48'], [0.6, '#4a4468'], [1, '#7a5a70']))) +
    line('M566 494Q650 440 744 404M570 506Q660 476 740 456M574 516Q650 508 700 502', '#15172c', 5) +
    lit(dawn, 3, shape(made, linear(350, 410, 550, 530, [0, '#ff7a4a'], [0.4, '#d8342e'], [1, '#7a1426']))) +
    line('M546 492Q460 446 364 424M542 504Q450 484 352 468M540 516Q460 520 392 514', '#c89a5a', 7) +
    line('M546 490Q460 444 364 422M542 502Q450 482 352 466M540 514Q460 518 392 512', '#ffe0a0', 2) +
    many(5, i =>
      line(`M${404 + i * 28} ${436 + i * 6}l-3 10M${396 + i * 28} ${484 + i * 3}l-2 10`, '#5a1020', 3),
    ) +
    // Straps and a cable run up to the rider's foot.
    lit(
      dawn,
      1.6,
      shape(
        ribbon(
          [
            [526, 470],
            [560, 484],
            [592, 474],
          ],
          [20, 22, 20],
          10,
        ),
        '#8a5a3a',
      ),
    ) +
    line('M540 478Q500 380 452 300T436 214', '#c89a5a', 3)
  return (
    sky([0, '#3a4a9a'], [0.25, '#a87ab0'], [0.45, '#ff9a7a'], [0.58, '#ffe0a0']) +
    sun(620, 236, 50, '#fffbe0', '#ffd080') +
    cloud(180, 170, 330, '#ffd8c8', '#a87ab0', 4) +
    cloud(850, 120, 280, '#ffe4d0', '#b88ab8', 9) +
    sea(300, '#ffc090', '#2a5a8a', '#fff2c0', 620, 5, 260) +
    fog(304, 24, '#ffe0b0', 0.7) +
    stack(70, 340, 80, 150, '#8a7a94') +
    stack(196, 330, 50, 96, '#a08a9c') +
    stack(880, 350, 100, 190, '#7a6a8a') +
    stack(760, 330, 44, 80, '#a890a0') +
    hall(66, 194, 0.62) +
    hall(880, 168, 0.72) +
    hall(842, 186, 0.5) +
    // A longship no larger than a toy.
    group(
      'translate(300 392) scale(.7)',
      shape(soft('-50,-4! -60,-24 -44,-6 0,4 44,-6 60,-24 50,-4! 30,14 -30,14'), '#5a3a3a'),
      rect(-2, -62, 4, 62, '#5a3a3a'),
      shape(soft('-28,-58! 28,-58! 34,-34 28,-14! -28,-14! -22,-34'), '#f4e4cc'),
      line('M-14-56V-16M6-56V-16M24-56V-16', '#c8443a', 6),
    ) +
    group('translate(480 216)', wing(-1), wing(1)) +
    body +
    group('translate(480 236)', boy) +
    fins +
    // Air that streams past, a few drops.
    many(12, i =>
      line(
        `M${40 + ((i * 211) % 880)} ${60 + ((i * 97) % 420)}q40 ${(i % 3) * 4 - 4} ${90 + (i % 4) * 30} ${(i % 5) * 6 - 12}`,
        '#ffffff',
        2,
        'opacity=".35"',
      ),
    ) +
    scatter(5, 40, q => oval(q() * W, q() * H, 1 + q() * 2.4, 1 + q() * 2, '#fff2d0', 'opacity=".6"')) +
    rect(0, 0, W, H, radial(620, 236, 560, [0, '#ffe0a0', 0.26], [1, '#ffe0a0', 0])) +
    vignette(0.4, '#14123a')
  )
}
