import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints } from '../room.ts'

/** Lightning lights an empty cell: behind a torn film-star poster gapes a hole as wide as a man; on the bunk lie a tiny rock hammer and a hollowed-out book. */
export default function holeBehindThePoster(): string {
  const r = dice(179),
    view = camera({ eye: [0, 1.4, 0], tilt: 2 }),
    lamp: Lamp = { from: [-0.75, -0.6], rim: '#e0f0ff', shade: '#0a1230', depth: 0.6, edge: 0.95 },
    z = 4.3,
    wall = view.wall(z, 3, -2.2),
    side = view.leftWall(-2.2, 3, 0.4)
  // ---- the hole, dug through concrete: rings of broken stone, far away a grey light ----
  const [hx, hy] = view.at(0.3, 1.5, z),
    ring = (k: number, seed: number): Pt[] => {
      const q = dice(seed)
      return Array.from({ length: 24 }, (_, i): Pt => {
        const a = (i / 24) * 6.283,
          d = k * (0.9 + q() * 0.2)
        return [hx + Math.cos(a) * d * 0.9, hy + Math.sin(a) * d, i % 3 ? undefined : 1]
      })
    }
  const tunnel =
    many(8, i => {
      const k = 126 * 0.81 ** i,
        c = ['#c8c0b4', '#7a7486', '#5a5876', '#454668', '#34385e', '#2a305a', '#3c4a78', '#8aa8d0'][i]!
      return lit({ ...lamp, from: [0.5, 0.7] }, 2.4 - i * 0.2, shape(poly(ring(k, 40 + i)), c))
    }) + glow(hx, hy, 44, '#cfe6ff', 0.9)
  const cracks = many(9, i => {
    const a = i * 0.7 + 0.3,
      x = hx + Math.cos(a) * 116,
      y = hy + Math.sin(a) * 128
    return line(
      `M${x} ${y}l${Math.cos(a) * 22 + 5} ${Math.sin(a) * 20 - 4}l${Math.cos(a) * 16 - 6} ${Math.sin(a) * 18 + 5}`,
      '#2c3052',
      2.4,
    )
  })
  // ---- the poster hangs from one corner and curls away; a star in an evening gown before a seaside sky ----
  const poster = (() => {
    const sheet = soft(
      '-112,-168! 20,-174 98,-168! 92,-104 70,-60! 60,-66 40,-20! 24,-30 6,30! -14,22 -30,88! -60,70 -84,120! -108,60 -118,-40',
    )
    return group(
      `translate(${hx - 96} ${hy - 6}) rotate(4) scale(1.06)`,
      blur(6, group('translate(9 12)', shape(sheet, '#0a0e28', 'opacity=".7"'))),
      lit(lamp, 2.4, shape(sheet, linear(0, -170, 0, 120, [0, '#ff9a70'], [0.5, '#ffd08a'], [1, '#4ab0b8']))),
      clip(
        sheet,
        oval(52, -116, 30, 30, '#fff4c8'),
        many(5, i =>
          line(`M-130 ${28 + i * 14}Q-60 ${18 + i * 14} 60 ${30 + i * 14}`, '#ffffff', 3, 'opacity=".6"'),
        ),
        // Her waves of red hair, bare shoulder, long glove
        shape(
          soft(
            '-78,-118 -62,-156 -28,-164 2,-150 14,-118 6,-92 26,-70 8,-44 -12,-60 -70,-54 -92,-76 -72,-92',
          ),
          '#a8342e',
        ),
        shape(
          soft('-46,-86! -50,-52 -86,-36 -98,20 -92,130! 20,130! 8,10 2,-30 -18,-50 -20,-86!'),
          '#f8d0b0',
        ),
        shape(soft('-92,-14! -60,-2 -36,-14 -4,2! 16,60 30,130! -112,130! -100,50'), '#2a2a5e'),
        line('M-70 0Q-64 60-74 120M-30-4Q-24 50-14 110', '#5a5a9a', 3),
        shape(soft('-60,-118 -52,-142 -28,-146 -10,-132 -8,-106 -22,-82 -42,-82 -56,-98'), '#fcdcc0'),
        line('M-50-114q7 -5 13 0M-27-116q7 -5 12 0', '#4a1c2c', 2.6),
        line('M-50-123q7 -6 14 -3M-28-126q8 -4 13 2', '#7a2c2c', 2),
        shape('M-39-95Q-33-100-29-96Q-24-100-19-95Q-28-87-39-95Z', '#d8283c'),
        oval(-14, -112, 1.6, 1.6, '#4a1c2c'),
        shape(soft('-66,-108! -68,-140 -40,-160 -12,-148 0,-120! -14,-138 -34,-142 -52,-130'), '#c8463a'),
        line('M-114-60L92-78M-114 26L60 14', '#ffffff', 1.4, 'opacity=".4"'),
      ),
      // Paper curls forward along the tear and shows its pale back
      lit(
        lamp,
        1.4,
        shape(soft('98,-168! 92,-104 70,-60! 86,-84 112,-104 118,-140!'), '#e8e4f0'),
        shape(soft('70,-60! 40,-20! 66,-30 84,-62!'), '#d8d4ea'),
        shape(soft('40,-20! 6,30! 34,18 54,-18!'), '#e8e4f0'),
        shape(soft('6,30! -30,88! 2,72 20,34!'), '#d8d4ea'),
      ),
      rect(-120, -176, 26, 12, '#fff0cc', 'transform="rotate(-28 -108 -170)" opacity=".9"'),
      rect(82, -176, 26, 12, '#fff0cc', 'transform="rotate(24 95 -170)" opacity=".9"'),
    )
  })()
  // ---- window on the left with the storm in it; its light falls on the floor ----
  const pane = wall('M0.36 0.42H1.2V1.34H0.36Z'),
    bolt = 'M128 50L146 92L130 98L160 142L146 148L176 216'
  const window =
    shape(wall('M0.28 0.34H1.28V1.44H0.28Z'), '#c0cae6') +
    clip(
      pane,
      rect(0, 0, 300, 300, linear(0, 40, 0, 240, [0, '#3a4a9a'], [1, '#a8c8ff'])),
      glow(150, 120, 110, '#ffffff', 1),
      line(bolt, '#c8e0ff', 9, 'opacity=".6"'),
      line(bolt, '#ffffff', 3.6),
      many(16, i => line(`M${92 + i * 9} ${50 + (i % 5) * 30}l-5 22`, '#e8f4ff', 1.4, 'opacity=".7"')),
    ) +
    line(wall('M0.57 0.42V1.34M0.78 0.42V1.34M0.99 0.42V1.34'), '#1c2248', 9) +
    line(wall('M0.36 0.88H1.2'), '#1c2248', 7)
  const floorAt = (x: number, d: number) => view.at(x, 0, d)
  const patch = many(4, i => {
    const x = -0.9 + i * 0.34
    return shape(
      poly([floorAt(x, 3.9), floorAt(x + 0.26, 3.9), floorAt(x + 0.86, 2.3), floorAt(x + 0.56, 2.3)]),
      '#cfe4ff',
      'opacity=".5"',
    )
  })
  // ---- bunk close to us with the hollow book, the hammer, carved chessmen ----
  const chess = (x: number, y: number, s: number, c: string, crown: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      oval(0, 1, 15, 5, '#0a1230', 'opacity=".6"'),
      lit(
        lamp,
        1.2,
        shape(soft('-12,0! -10,-7 -5,-12 -4,-28 -8,-32 8,-32 4,-28 5,-12 10,-7 12,0!'), c),
        shape(soft(crown), c),
      ),
    )
  const bed =
    shape(
      soft('-20,452! 200,436 480,432 760,438 980,456! 980,560! -20,560!'),
      linear(0, 432, 0, 540, [0, '#b8c0dc'], [0.3, '#7a86b4'], [1, '#343c70']),
    ) +
    many(8, i =>
      line(
        `M${40 + i * 130} ${450 - Math.sin(i / 2.2) * 10}Q${70 + i * 126} 490 ${20 + i * 134} 545`,
        i % 2 ? '#4a5690' : '#dfe6fa',
        4,
        'opacity=".5"',
      ),
    ) +
    many(3, i =>
      line(
        `M-10 ${470 + i * 9}Q480 ${446 + i * 9} 970 ${472 + i * 9}`,
        ['#c8485a', '#f0e4cc', '#c8485a'][i]!,
        4,
        'opacity=".65"',
      ),
    )
  const book = group(
    'translate(452 478) scale(1.18)',
    blur(4, oval(0, 22, 150, 12, '#0a1230', 'opacity=".7"')),
    lit(lamp, 2, shape('M-136-14L0 6L136-14L146 16L0 38L-146 16Z', '#3c1f34')),
    lit(
      lamp,
      1.6,
      shape(
        soft('-128,-24! -66,-34 0,-8! 0,28! -66,6 -138,12!'),
        linear(-130, 0, 0, 0, [0, '#fff8e4'], [1, '#d8c8b8']),
      ),
      shape(
        soft('128,-24! 66,-34 0,-8! 0,28! 66,6 138,12!'),
        linear(0, 0, 130, 0, [0, '#d8c8b8'], [1, '#fff4dc']),
      ),
    ),
    many(6, i =>
      line(`M-118 ${-18 + i * 5}Q-66 ${-27 + i * 5}-16 ${-8 + i * 5}`, '#a89a98', 1.4, 'opacity=".8"'),
    ),
    // The hammer's own shape is cut into the pages
    shape(soft('24,-2! 90,-19 96,-10! 32,8!'), '#4a3440'),
    shape(soft('84,-30! 104,-26 108,-2! 92,-4!'), '#4a3440'),
  )
  const hammer = group(
    'translate(700 470) rotate(-17) scale(1.3)',
    blur(3, rect(-56, 8, 112, 9, '#0a1230', 'opacity=".6"')),
    lit(
      lamp,
      1.4,
      rect(-58, -5, 96, 10, linear(0, -5, 0, 5, [0, '#e0a060'], [1, '#7a4030']), 'rx="4"'),
      shape(
        soft('32,-24! 46,-28 50,-8 52,14 44,32! 36,14 30,-6'),
        linear(30, 0, 52, 0, [0, '#f0f4ff'], [1, '#6a78a8']),
      ),
      rect(30, -8, 22, 16, '#8a98c4', 'rx="2"'),
    ),
  )
  const stone = shape(
    wall('M0 0H5.8V3H0Z'),
    radial(hx - 100, hy - 60, 560, [0, '#a8b4d8'], [0.5, '#6a76a8'], [1, '#2c3468']),
  )
  return (
    rect(0, 0, W, 540, '#232a5a') +
    stone +
    line(wall(joints(0, 0, 5.8, 3, 0.62, 0.3, 0.5)), '#333c72', 1.8, 'opacity=".7"') +
    many(80, () =>
      oval(
        300 + r() * 640,
        30 + r() * 360,
        1 + r() * 3,
        1 + r() * 2,
        mix('#dfe8ff', '#2c3468', r()),
        'opacity=".4"',
      ),
    ) +
    shape(side('M0 0H3.9V3H0Z'), linear(0, 0, 330, 0, [0, '#1f2654'], [1, '#3c4684'])) +
    line(side(joints(0, 0, 3.9, 3, 0.62, 0.3, 0.5)), '#1a2048', 1.8, 'opacity=".7"') +
    window +
    shape(
      view.flat([-2.2, 0, z], [3.6, 0, z], [3.6, 0, 0.5], [-2.2, 0, 0.5]),
      linear(0, 350, 0, 540, [0, '#59659c'], [1, '#232a5a']),
    ) +
    patch +
    // Scratched days and small shelf with stones
    many(7, g => {
      const [x, y] = [748 + (g % 4) * 36, g < 4 ? 92 : 128]
      return many(5, i =>
        line(
          i < 4 ? `M${x + 4 + i * 6} ${y + (i % 2) * 2}v24` : `M${x} ${y + 22}l27 -17`,
          '#e0e8ff',
          2,
          'opacity=".75"',
        ),
      )
    }) +
    lit(lamp, 2, rect(748, 230, 150, 10, '#7a5a5a')) +
    chess(776, 230, 0.9, '#e8ecfa', '-7,-32 -8,-46 0,-54 8,-46 7,-32') +
    chess(812, 230, 0.9, '#b8c0dc', '-9,-32! -9,-46! -4,-42! 0,-46! 4,-42! 9,-46! 9,-32!') +
    chess(850, 230, 0.9, '#e8ecfa', '-7,-32 -10,-44 -2,-56 8,-48 10,-38 4,-32') +
    tunnel +
    cracks +
    poster +
    many(26, () => {
      const x = hx - 120 + r() * 260,
        y = 372 + r() * 36,
        s = 3 + r() * 10
      return lit(
        lamp,
        0.8,
        shape(
          poly([
            [x - s, y + s * 0.4],
            [x - s * 0.4, y - s * 0.6],
            [x + s * 0.7, y - s * 0.4],
            [x + s, y + s * 0.5],
          ]),
          '#8a90b4',
        ),
      )
    }) +
    bed +
    book +
    hammer +
    chess(250, 486, 1.2, '#dfe4f6', '-9,-32! -9,-46! -4,-42! 0,-46! 4,-42! 9,-46! 9,-32!') +
    beam([150, 130], [520, 520], 50, 400, '#dfeeff', 0.5, 14) +
    vignette(0.55, '#050820')
  )
}
