import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const surface: Lamp = { from: [-0.2, -0.98], rim: '#e8ffff', shade: '#0a2a66', edge: 0.9, depth: 0.5 }

/** A clownfish as it swims, seen from the side, about 200 long, looking to the right. */
const clownfish = () => {
  const body = soft('96,2 84,-22 50,-44 6,-50 -40,-38 -72,-18 -84,-10 -84,12 -72,20 -40,40 6,50 50,44 84,24'),
    band = (x: number, w: number, bow: number) =>
      line(`M${x}-60Q${x + bow} 0 ${x} 60`, '#2a1a30', w + 7) +
      line(`M${x}-60Q${x + bow} 0 ${x} 60`, '#fffaf0', w)
  const fin = (d: string, edge: string) =>
    lit(surface, 1.6, shape(soft(d), linear(0, -80, 0, 70, [0, '#ffb060'], [1, '#d8581e']))) +
    line(edge, '#2a1a30', 5)
  return (
    fin('-78,-8 -108,-36 -128,-34 -124,0 -128,34 -108,36 -78,10', 'M-110-36Q-134-40-126 0T-110 37') +
    fin('44,-42 30,-70 4,-76 -10,-62 -26,-74 -50,-62 -56,-30', 'M36-66Q10-86-8-62Q-28-82-52-58') +
    fin('20,46 8,74 -14,74 -26,42', 'M12 70Q-6 82-18 66') +
    fin('-38,36 -56,62 -74,54 -66,20', 'M-50 62Q-70 66-74 46') +
    lit(surface, 2.2, shape(body, linear(0, -50, 0, 50, [0, '#ffb45a'], [0.4, '#ff8a2a'], [1, '#c8461e']))) +
    clip(
      body,
      band(44, 17, -16),
      band(-12, 19, 22),
      band(-72, 10, -4),
      many(26, i =>
        line(
          `M${-60 + (i % 9) * 17} ${-26 + Math.floor(i / 9) * 22}q5 5 0 10`,
          '#a8401a',
          1.6,
          'opacity=".35"',
        ),
      ),
      oval(0, -30, 70, 9, '#fff0c0', 'opacity=".25"'),
    ) +
    oval(70, -9, 9.4, 9.4, '#ffd070') +
    oval(70.6, -9, 6.6, 6.6, '#160c20') +
    oval(68, -11.6, 2.2, 2.2, '#ffffff') +
    line('M95 6Q88 13 80 11', '#8a2c1a', 3) +
    fin('22,4 4,-4 -18,10 -20,30 -2,32 16,20', 'M-14 32Q-26 26-18 8')
  )
}
/** A blue surgeonfish with a yellow tail, looking to the left. */
const surgeon = () => {
  const body = soft('-108,4 -96,-22 -56,-52 0,-60 50,-40 84,-12 92,2 84,16 50,42 0,58 -56,48 -94,26')
  return (
    lit(surface, 2, shape(soft('84,-10 112,-44 132,-46 122,0 132,46 112,44 84,14'), '#ffd23a')) +
    line('M110-46L130-48M110 46L130 48', '#1a1440', 5) +
    lit(
      surface,
      1.8,
      shape(soft('-60,-46 -20,-74 40,-62 78,-24 60,-26'), '#2a5ae0'),
      shape(soft('-40,48 0,72 46,60 74,28 50,34'), '#2a5ae0'),
    ) +
    lit(surface, 2.2, shape(body, linear(0, -60, 0, 60, [0, '#5a9aff'], [0.45, '#2a62e8'], [1, '#122a8a']))) +
    clip(
      body,
      shape(
        soft(
          '-72,-20! -40,-44 20,-46 70,-18 96,0! 84,14! 46,16 16,-6 -14,-14 -30,8 10,18 30,30 0,34 -40,18 -52,-4',
        ),
        '#120f3c',
      ),
    ) +
    oval(-82, -6, 9, 9, '#dff0ff') +
    oval(-83.4, -6, 6.2, 6.2, '#10081c') +
    oval(-86, -9, 2, 2, '#ffffff') +
    line('M-106 10Q-100 15-94 13', '#0c1448', 3) +
    lit(surface, 1.4, shape(soft('-34,10 -10,6 12,18 8,32 -16,30'), '#ffd23a'))
  )
}

/** On the sunny sea floor lies a lost diver's mask: an orange clownfish with white bands examines it, a blue fish with a yellow tail above it, and a boat is mirrored in the glass. */
export default function lostMask(): string {
  const r = dice(2003)
  // ---- the mask: a big oval of glass in black rubber, half in the sand ----
  const glass = soft(
    '-196,-26 -176,-96 -104,-124 0,-126 104,-124 176,-96 196,-26 172,48 112,78 56,62 26,26 0,12 -26,26 -56,62 -112,78 -172,48',
  )
  const mask = group(
    'translate(610 360) rotate(-9)',
    lit(
      surface,
      3,
      line('M-200-30Q-300-70-330 20T-400 70', '#1c1c34', 25),
      line('M200-30Q290-40 320 40', '#1c1c34', 25),
    ),
    many(7, i => line(`M${-226 - i * 14} ${-50 - i * 2}l-7 20`, '#4a4a74', 3)),
    lit(
      surface,
      3.4,
      shape(
        soft(
          '-222,-30 -198,-118 -112,-150 0,-154 112,-150 198,-118 222,-30 194,70 118,106 50,92 18,58 0,50 -18,58 -50,92 -118,106 -194,70',
        ),
        linear(0, -150, 0, 110, [0, '#4a4a78'], [0.4, '#26264a'], [1, '#0e0e26']),
      ),
    ),
    shape(glass, '#0a3a70'),
    clip(
      glass,
      // What the glass mirrors: bright water, the keel of a boat, its wake.
      rect(-200, -130, 400, 220, linear(0, -130, 0, 80, [0, '#c8fff8'], [0.35, '#4ac0e0'], [1, '#0f4a90'])),
      many(12, i => line(`M${-200 + i * 36} -130L${-240 + i * 44} 90`, '#ffffff', 6, 'opacity=".14"')),
      lit(surface, 1.6, shape(soft('10,-86! 30,-58 80,-44 130,-52 160,-86!'), '#27305e')),
      rect(78, -48, 8, 20, '#27305e') + oval(82, -26, 17, 4.6, '#27305e'),
      shape(soft('8,-88! -40,-96 -110,-84 -190,-92! -190,-72! -100,-70 -40,-78!'), '#ffffff', 'opacity=".7"'),
      many(16, i => oval(-180 + i * 12, -72 + (i % 3) * 8, 3 + (i % 3), 3, '#ffffff', 'opacity=".7"')),
      shape('M-170-126H-120L-190 80H-220ZM-98-126H-84L-150 80H-164Z', '#ffffff', 'opacity=".28"'),
    ),
    line(glass, '#8a8ac0', 5),
    line('M-190-40Q-168-100-100-116', '#ffffff', 4, 'opacity=".8"'),
  )
  const coral = (x: number, y: number, s: number, c: string, seed: number) => {
    const q = dice(seed),
      grow = (px: number, py: number, a: number, l: number, w: number, n: number): string => {
        const [ex, ey] = [px + Math.sin(a) * l, py - Math.cos(a) * l]
        return (
          shape(
            ribbon(
              [
                [px, py],
                [(px + ex) / 2 + (q() - 0.5) * l * 0.2, (py + ey) / 2],
                [ex, ey],
              ],
              [w, w * 0.9, w * 0.8],
              8,
            ),
            c,
          ) +
          oval(ex, ey, w * 0.4, w * 0.4, c) +
          (n
            ? grow(ex, ey, a - 0.28 - q() * 0.3, l * 0.78, w * 0.76, n - 1) +
              grow(ex, ey, a + 0.28 + q() * 0.3, l * 0.78, w * 0.76, n - 1)
            : '')
        )
      }
    return lit({ ...surface, depth: 0.3 }, 1.4, grow(x, y, 0, s, s * 0.34, 4))
  }
  const sponge = (x: number, y: number, h: number, c: string) =>
    lit(
      surface,
      2.4,
      shape(
        soft(
          `${x - h * 0.2},${y}! ${x - h * 0.26},${y - h * 0.5} ${x - h * 0.22},${y - h}! ${x + h * 0.22},${y - h}! ${x + h * 0.26},${y - h * 0.5} ${x + h * 0.2},${y}!`,
        ),
        linear(x - h * 0.25, 0, x + h * 0.25, 0, [0, light(c, 0.3)], [1, dark(c, 0.35)]),
      ),
      oval(x, y - h, h * 0.22, h * 0.07, dark(c, 0.5)),
    )
  const anemone = (x: number, y: number) =>
    many(26, i => {
      const a = (i - 12.5) / 13,
        l = 84 + Math.sin(i * 2.4) * 17 + Math.sin(i * 5.1) * 10
      return (
        lit(
          { ...surface, depth: 0.35 },
          1.2,
          limb(
            `${x + a * 44},${y} ${x + a * 66 + Math.sin(i) * 8},${y - l * 0.5} ${x + a * 92},${y - l * (1 - Math.abs(a) * 0.35)}`,
            [15, 12, 11],
            i % 2 ? '#c86ad0' : '#a850b8',
          ),
        ) + oval(x + a * 92, y - l * (1 - Math.abs(a) * 0.35), 7, 6.4, '#ffd0f0')
      )
    })
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#7aeee8'], [0.2, '#2ab0dc'], [0.6, '#1464b4'], [1, '#0c2f74'])) +
    glow(300, -60, 460, '#f0fff0', 0.95) +
    many(7, i =>
      beam([210 + i * 44, -60], [-60 + i * 190, 460], 26, 110 + (i % 3) * 40, '#e8fff8', 0.34, 10),
    ) +
    // A shoal, drop-offs, corals far and near.
    scatter(4, 34, q => {
      const [x, y, s] = [640 + q() * 280, 70 + q() * 90, 5 + q() * 4]
      return shape(
        `M${x} ${y}q${s} ${-s * 0.8} ${s * 2.4} 0l${s} ${-s * 0.6}v${s * 1.2}l${-s} ${-s * 0.6}q${-s * 1.4} ${s * 0.8} ${-s * 2.4} 0Z`,
        '#0f5aa0',
        'opacity=".6"',
      )
    }) +
    shape(
      soft('-20,380! 90,330 200,360 330,330 470,372 640,350 800,330 980,372! 980,560! -20,560!'),
      linear(0, 330, 0, H, [0, '#2a80c4'], [1, '#123a84']),
      'opacity=".75"',
    ) +
    coral(70, 420, 44, '#3a8ac8', 3) +
    coral(880, 410, 48, '#3a86c8', 8) +
    shape(
      soft('-20,440! 160,410 360,424 560,436 760,416 980,430! 980,560! -20,560!'),
      linear(0, 410, 0, H, [0, '#f4e8c0'], [0.35, '#a8b0b8'], [1, '#2a4a8a']),
    ) +
    many(26, i =>
      line(
        `M${-20 + ((i * 131) % 960)} ${446 + ((i * 37) % 90)}q30 -7 60 0t50 0`,
        '#fff6d8',
        2,
        'opacity=".35"',
      ),
    ) +
    coral(36, 480, 40, '#ff7a6a', 12) +
    coral(924, 486, 42, '#ffa04a', 5) +
    sponge(858, 480, 86, '#e87ab0') +
    sponge(900, 500, 62, '#f0a05a') +
    anemone(156, 476) +
    blur(9, oval(600, 452, 250, 18, '#0a2050', 'opacity=".55"')) +
    mask +
    // The sand has begun to cover it.
    shape(
      soft('300,500! 390,448 470,446 560,456 660,440 760,424 850,440 980,500! 980,560! 200,560!'),
      linear(0, 424, 0, H, [0, '#e4dcc0'], [0.4, '#a4aebc'], [1, '#2a4a8a']),
    ) +
    many(40, () => oval(350 + r() * 480, 452 + r() * 56, 1.6 + r() * 2, 1.2, '#8a7a6a', 'opacity=".5"')) +
    blur(7, oval(330, 436, 84, 9, '#0a2050', 'opacity=".4"')) +
    group('translate(318 286) rotate(9) scale(1.14)', clownfish()) +
    group('translate(786 188) rotate(-9) scale(.92)', surgeon()) +
    // A snapped strap end, a shell, bubbles.
    shape(soft('236,512 252,490 278,486 300,500 300,514 268,520'), '#ffc0b0') +
    line('M252 514L262 488M270 516L274 486M288 514L288 490', '#d87a7a', 2.4) +
    scatter(5, 54, q => {
      const s = 2 + q() ** 3 * 12
      return `<circle cx="${(q() * W).toFixed(0)}" cy="${(q() * H * 0.9).toFixed(0)}" r="${s.toFixed(1)}" fill="#ffffff" fill-opacity=".14" stroke="#f0ffff" stroke-width="${(0.7 + s * 0.13).toFixed(1)}" opacity=".8"/>`
    }) +
    vignette(0.4, '#06205a')
  )
}
