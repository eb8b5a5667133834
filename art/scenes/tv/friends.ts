import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
  foliage,
  glow,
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
  skyline,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const spray: Lamp = { from: [0, -1], rim: '#d8f4ff', shade: '#140a3c', edge: 1, depth: 0.55 }

/** Seen from behind an orange sofa that somebody has carried into the park: six friends, arm in arm and soaked, watch the fountain dance in the night; coloured umbrellas and a lit floor lamp stand among them. */
export default function sixOnASofa(): string {
  const r = dice(1994)
  const jet = (x: number, y: number, h: number, spread: number, n: number) =>
    many(n, i => {
      const t = (i / (n - 1)) * 2 - 1,
        dx = t * spread
      return line(
        `M${x} ${y}C${x + dx * 0.3} ${y - h * (1.2 - Math.abs(t) * 0.25)} ${x + dx * 0.8} ${y - h * (1.1 - Math.abs(t) * 0.3)} ${x + dx} ${y + 6}`,
        i % 2 ? '#ffffff' : '#a8e4ff',
        3,
        'opacity=".7"',
      )
    }) +
    scatter(Math.round(x + h), 40, q =>
      oval(
        x + (q() - 0.5) * spread * 1.7,
        y - h * (0.5 + q() * 0.55),
        1 + q() * 3,
        1 + q() * 3,
        '#ffffff',
        'opacity=".85"',
      ),
    )
  const basin = (x: number, y: number, w: number, h: number) =>
    lit(
      spray,
      2,
      shape(
        soft(
          `${x - w},${y}! ${x + w},${y}! ${x + w * 0.7},${y + h * 0.7} ${x + w * 0.2},${y + h} ${x - w * 0.2},${y + h} ${x - w * 0.7},${y + h * 0.7}`,
        ),
        linear(x - w, 0, x + w, 0, [0, '#c8d0f0'], [0.5, '#9aa4d8'], [1, '#5a62a8']),
      ),
    ) +
    oval(x, y, w, w * 0.1, '#e8f0ff') +
    oval(x, y + 1, w * 0.93, w * 0.075, '#4ac0f4')
  const fountain =
    glow(480, 150, 330, '#7ad8ff', 0.8) +
    rect(462, 120, 36, 190, linear(462, 0, 498, 0, [0, '#c8d0f0'], [1, '#5a62a8'])) +
    jet(480, 214, 150, 190, 17) +
    basin(480, 214, 164, 44) +
    jet(480, 112, 88, 84, 13) +
    basin(480, 112, 78, 28) +
    jet(250, 312, 130, 74, 11) +
    jet(710, 312, 130, 74, 11) +
    many(34, i =>
      line(
        `M${326 + i * 9.4} 216q${(i % 3) - 1} 40 ${(i % 5) - 2} ${78 + (i % 4) * 6}`,
        '#d8f4ff',
        2,
        'opacity=".45"',
      ),
    ) +
    lit(
      spray,
      2.4,
      rect(120, 312, 720, 46, linear(0, 312, 0, 358, [0, '#b8c0ec'], [1, '#4a5298']), 'rx="8"'),
    ) +
    rect(130, 306, 700, 10, '#5ac8f8', 'rx="5"') +
    many(13, i => line(`M${150 + i * 55} 322v30`, '#6a74b8', 2.4))

  // ---- six backs: hair and jumpers are all we need ----
  const skins = ['#f2c49c', '#f6caa4', '#eab48c', '#f4c8a0', '#f0bc94', '#f6cca8']
  type Pal = {
    x: number
    y: number
    k: number
    top: string
    hair: string
    style: string
    tilt: number
    more?: string
  }
  const strands = (d: string, c: string, s: string) =>
    lit(
      spray,
      2.2,
      shape(soft(d), linear(-40, -60, 40, 60, [0, light(c, 0.24)], [0.5, c], [1, dark(c, 0.35)])),
    ) + line(s, light(c, 0.4), 2.6, 'opacity=".5"')
  const hairs: Record<string, (c: string) => string> = {
    short: c =>
      strands(
        '-33,2 -38,-28 -24,-54 0,-61 24,-54 38,-28 33,2 20,16 0,18 -20,16',
        c,
        'M-14-54Q-24-24-18 12M6-58Q4-20 4 14M22-50Q28-20 20 10',
      ),
    gelled: c =>
      strands(
        '-33,2 -39,-30 -30,-58 -20,-72 -10,-62 0,-76 10,-62 20,-72 30,-58 39,-30 33,2 20,18 0,20 -20,18',
        c,
        'M-14-60Q-22-24-16 12M8-62Q6-20 6 14',
      ),
    bun: c =>
      strands(
        '-33,4 -38,-28 -24,-54 0,-61 24,-54 38,-28 33,4 16,20 0,24 -16,20',
        c,
        'M-24-44Q-8-40 0-52M24-44Q8-40 0-52M-20 8Q-6-20 0-40M20 8Q6-20 0-40',
      ) +
      lit(spray, 2, oval(0, -62, 19, 17, c)) +
      line('M-12-62Q0-74 12-62', light(c, 0.4), 2.6, 'opacity=".6"'),
    layers: c =>
      strands(
        '-36,-6 -40,-32 -24,-58 0,-64 24,-58 40,-32 36,-6 48,44 36,64! 20,54 0,66 -20,54 -36,64! -48,44',
        c,
        'M-10-60Q-34 0-36 58M2-62Q-4 0-10 60M12-58Q30 0 32 58M6-60Q12 0 12 60',
      ),
    straight: c =>
      strands(
        '-36,-6 -40,-32 -24,-58 0,-64 24,-58 40,-32 36,-6 42,66! 22,72 0,74 -22,72 -42,66!',
        c,
        'M-8-62Q-24 0-26 70M4-62Q0 0-4 72M12-60Q24 0 22 70',
      ),
    waves: c =>
      strands(
        '-36,-6 -42,-32 -24,-58 0,-64 24,-58 42,-32 36,-6 54,20 42,44 56,70 34,88 10,78 -12,90 -36,84 -54,66 -42,42 -54,16',
        c,
        'M-10-60Q-40 0-26 40T-34 82M4-62Q-10 10 4 44T-4 84M14-58Q36 0 24 40T34 80',
      ),
  }
  const pals: Pal[] = [
    { x: 176, y: 356, k: 1, top: '#8a5ad0', hair: '#e8c070', style: 'waves', tilt: -5 },
    { x: 296, y: 342, k: 1.04, top: '#3a6ac8', hair: '#3a2420', style: 'gelled', tilt: 4 },
    { x: 418, y: 352, k: 1, top: '#e8485a', hair: '#2a1a24', style: 'straight', tilt: 6 },
    { x: 536, y: 344, k: 1.02, top: '#f0b030', hair: '#6a4430', style: 'short', tilt: -6 },
    { x: 660, y: 354, k: 1, top: '#3fae9a', hair: '#c88a4a', style: 'layers', tilt: 5 },
    { x: 782, y: 340, k: 1.06, top: '#5a4a58', hair: '#241a1c', style: 'short', tilt: -4 },
  ]
  const pal = (p: Pal, i: number) =>
    group(
      `translate(${p.x} ${p.y}) scale(${p.k})`,
      lit(
        spray,
        2.4,
        shape(
          soft('-70,130! -70,60 -56,40 -20,28 20,28 56,40 70,60 70,130!'),
          linear(-70, 0, 70, 0, [0, light(p.top, 0.16)], [1, dark(p.top, 0.24)]),
        ),
        rect(-13, 8, 26, 28, dark(skins[i]!, 0.14)),
      ),
      [
        [-30, 62],
        [26, 56],
      ]
        .map(([x, y]) => line(`M${x} ${y}q8 22 2 52`, dark(p.top, 0.4), 3, 'opacity=".5"'))
        .join(''),
      group(
        `translate(0 -14) rotate(${p.tilt})`,
        lit(
          spray,
          2,
          oval(-35, -8, 6, 10, skins[i]!),
          oval(35, -8, 6, 10, skins[i]!),
          oval(0, -14, 34, 40, skins[i]!),
        ),
        hairs[p.style]!(p.hair),
      ),
    )
  // Arms laid over the neighbours' shoulders.
  const hug = (x1: number, x2: number, y: number, c: string, skin: string) =>
    lit(
      spray,
      2,
      limb(`${x1},${y + 8} ${(x1 + x2) / 2},${y - 6} ${x2},${y + 4}`, [30, 25, 20], c),
      oval(x2 + Math.sign(x2 - x1) * 8, y + 5, 13, 11, skin),
      many(3, i =>
        limb(
          `${x2 + Math.sign(x2 - x1) * 10},${y + 1 + i * 6} ${x2 + Math.sign(x2 - x1) * 24},${y + 3 + i * 7}`,
          [8, 7],
          skin,
        ),
      ),
    )
  const umbrella = (x: number, y: number, c: string, t: number, k = 1) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${k})`,
      line('M0 0V290', '#3a2440', 6),
      lit(
        spray,
        2.4,
        shape(
          soft(
            '-104,4! -88,-44 -40,-78 0,-86 40,-78 88,-44 104,4! 82,-10 64,2! 44,-12 22,2! 0,-10 -22,2! -44,-12 -64,2! -82,-10',
          ),
          linear(-100, 0, 100, 0, [0, light(c, 0.3)], [1, dark(c, 0.25)]),
        ),
      ),
      line('M0-86Q-54-60-64 2M0-86Q-20-50-22 2M0-86Q20-50 22 2M0-86Q54-60 64 2M0-86V-98', dark(c, 0.4), 2.4),
    )
  // ---- the sofa's back: velvet, buttons, a fringe ----
  const back = soft('-20,560! 40,470 60,432 110,418 480,404 850,418 900,432 920,470 980,560!')
  const sofa =
    lit(spray, 3.4, shape(back, linear(0, 404, 0, H, [0, '#ff9a4a'], [0.3, '#e8702e'], [1, '#8a2f30']))) +
    clip(
      back,
      many(26, i => {
        const row = i % 2,
          x = 90 + Math.floor(i / 2) * 64 + row * 32,
          y = 452 + row * 40
        return (
          line(
            `M${x} ${y}L${x - 32} ${y + 40}M${x} ${y}L${x + 32} ${y + 40}`,
            '#a83f28',
            2.4,
            'opacity=".55"',
          ) +
          oval(x, y, 5.4, 5, '#8a2c28') +
          oval(x - 1.4, y - 1.6, 1.8, 1.6, '#ffc890')
        )
      }),
      line('M60 436Q480 412 900 436', '#ffd0a0', 3, 'opacity=".8"'),
    )
  return (
    sky([0, '#141248'], [0.4, '#2f2f8a'], [0.66, '#5a4aa8']) +
    stars(7, 120, 180) +
    skyline(9, 268, 200, '#27246a', '#ffd27a', 0.9) +
    many(14, i => foliage(i * 74, 300, 56, 40 + r() * 12, '#2c5a78', i, 0)) +
    shape(
      soft('-20,340! 480,326 980,340! 980,560! -20,560!'),
      linear(0, 326, 0, H, [0, '#5a5ab0'], [1, '#2a2468']),
    ) +
    fountain +
    umbrella(250, 176, '#e8404a', -12, 0.94) +
    umbrella(612, 168, '#4ac07a', 8, 0.94) +
    // The lamp, as if this were a living room.
    glow(884, 190, 190, '#ffc860', 0.95) +
    line('M884 226V470', '#c8a060', 8) +
    lit(
      spray,
      2.4,
      shape(
        soft('846,120! 922,120! 948,226! 820,226!'),
        linear(820, 0, 948, 0, [0, '#ffe9a8'], [0.5, '#fff8dc'], [1, '#f0b860']),
      ),
    ) +
    many(15, i => line(`M${823 + i * 8.8} 226v11`, '#e8a850', 3)) +
    pals.map(pal).join('') +
    hug(250, 196, 404, '#3a6ac8', skins[1]!) +
    hug(584, 640, 404, '#f0b030', skins[3]!) +
    hug(366, 322, 410, '#e8485a', skins[2]!) +
    umbrella(72, 236, '#3fa0e8', -24, 0.8) +
    sofa +
    // A big cup left on the edge.
    group(
      'translate(478 412)',
      lit(
        spray,
        2,
        shape(soft('-34,-34! 34,-34! 26,0 12,8 -12,8 -26,0'), '#5ac0a8'),
        line('M32-26Q56-28 50-10T26-4', '#4aa890', 8),
      ),
      oval(0, -34, 34, 7, '#c8fff0') + oval(0, -34, 28, 5, '#5a3424'),
    ) +
    scatter(5, 90, q =>
      oval(
        q() * W,
        q() * 400,
        1 + q() * 2.4,
        1.4 + q() * 3,
        '#e8f8ff',
        `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`,
      ),
    ) +
    scatter(8, 12, q => spark(200 + q() * 560, 40 + q() * 220, 4 + q() * 8)) +
    blur(10, rect(0, 530, W, 20, '#140a3c', 'opacity=".4"')) +
    rect(0, 0, W, H, radial(884, 190, 420, [0, '#ffc860', 0.2], [1, '#ffc860', 0])) +
    vignette(0.45, '#0c0830')
  )
}
