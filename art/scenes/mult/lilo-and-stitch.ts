import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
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
  type Pt,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const sun: Lamp = { from: [0.35, -0.94], rim: '#fff2b0', shade: '#0c2a5a', edge: 1, depth: 0.5 }

const palm = (x: number, y: number, h: number, color: string, lean: number) =>
  line(`M${x} ${y}Q${x + lean * 0.2} ${y - h * 0.6} ${x + lean} ${y - h}`, color, 5) +
  [-170, -140, -96, -50, -16, 20, 160].map(a => frond(x + lean, y - h, h * 0.5, a, color, 8)).join('')

/** Inside the pipe of a breaking wave, seen from behind: a little girl in a red leaf-patterned dress and a small blue creature with enormous ears share a surfboard, racing for the sunlit mouth. */
export default function insideTheWave(): string {
  const r = dice(626),
    [cx, cy] = [560, 214]
  // The wall of water: rings that turn round the mouth, brighter towards the light.
  const ring = (k: number, turn: number): Pt[] =>
    Array.from({ length: 40 }, (_, i) => {
      const a = (i / 40) * Math.PI * 2,
        wob = 1 + Math.sin(a * 3 + turn) * 0.035 + Math.sin(a * 5 - turn * 2) * 0.02
      return [
        cx + Math.cos(a) * 236 * k * wob - (k - 1) * 46,
        cy + Math.sin(a) * 158 * k * wob + (k - 1) * 34,
      ]
    })
  const ringPath = (k: number, t: number) =>
    `M${ring(k, t)
      .map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`)
      .join('L')}Z`
  const tones = ['#0f6c9a', '#127fa8', '#1a95b4', '#2aaec0', '#48c6c8', '#74dccc', '#a8eed0', '#d8fbdc']
  const tunnel = tones.map((c, i) => shape(ringPath(2.98 - i * 0.26, (i + 2) * 0.7), c)).join('')
  const streaks = many(110, () => {
    const a = r() * 6.283,
      from = 1.06 + r() * 1.9,
      l = 0.35 + r() * 0.9,
      spin = l * 0.42
    const at = (k: number, b: number) =>
      `${(cx + Math.cos(b) * 236 * k - (k - 1) * 46).toFixed(1)} ${(cy + Math.sin(b) * 158 * k + (k - 1) * 34).toFixed(1)}`
    return line(
      `M${at(from, a)}Q${at(from + l * 0.5, a + spin * 0.3)} ${at(from + l, a + spin)}`,
      r() < 0.6 ? '#e8fff4' : '#0a4a80',
      1 + from * 1.3,
      `opacity="${(0.12 + r() * 0.3).toFixed(2)}"`,
    )
  })
  // ---- outside: island, palms and morning sun ----
  const mouth = ringPath(1, 6.3),
    outside = clip(
      mouth,
      rect(0, 0, W, H, linear(0, 60, 0, 330, [0, '#ff9a7a'], [0.4, '#ffcf8a'], [0.75, '#fff4c0'])),
      glow(640, 176, 260, '#fffbd8', 1),
      oval(640, 176, 36, 36, '#ffffff'),
      mountain(440, 292, 130, 260, '#e8a08a', '#a86a94', 4),
      mountain(800, 292, 90, 240, '#f0b08a', '#b87a94', 7),
      shape(soft('660,296! 700,284 760,280 820,290! 820,304!'), '#7a5a8a'),
      palm(700, 296, 84, '#6a4a80', -14),
      palm(738, 298, 62, '#6a4a80', 10),
      rect(0, 288, W, 200, linear(0, 288, 0, 380, [0, '#ffe0a0'], [0.3, '#7adcd0'], [1, '#2aa0b8'])),
      many(40, () =>
        oval(640 + (r() + r() - 1) * 130, 290 + r() * 80, 8 + r() * 22, 1.4, '#ffffff', 'opacity=".8"'),
      ),
    )
  // Foam where the lip falls, on the right and below.
  const foam = scatter(9, 240, q => {
    const a = -1.1 + q() * 1.7,
      k = 1 + q() ** 2 * 1.1,
      s = 2 + q() ** 3 * 15 * k
    return oval(
      cx + Math.cos(a) * 244 * k,
      cy + Math.sin(a) * 166 * k,
      s,
      s * 0.9,
      q() < 0.3 ? '#bff2ea' : '#ffffff',
      `opacity="${(0.5 + q() * 0.5).toFixed(2)}"`,
    )
  })

  // ---- the girl: arms out, long hair flying back ----
  const skin = '#a8623f',
    hair = '#241a3a'
  const dress = soft('-28,-112 -10,-120 14,-120 30,-112 26,-84 42,-34 0,-24 -44,-34 -26,-84')
  const girl =
    lit(
      sun,
      2,
      limb('-12,-36 -30,-18 -24,4', [19, 16, 13], skin),
      limb('16,-36 34,-20 30,4', [19, 16, 13], skin),
      shape(soft('-42,6 -30,-4 -14,2 -12,9 -42,10'), skin),
      shape(soft('18,4 32,-3 48,4 48,10 18,10'), skin),
      limb('-24,-106 -58,-120 -92,-108', [15, 12, 10], skin) + oval(-95, -107, 7, 6.4, skin),
      limb('26,-106 58,-128 88,-142', [15, 12, 10], skin) + oval(91, -144, 7, 6.4, skin),
      shape(dress, '#e0383c'),
    ) +
    clip(
      dress,
      many(9, i => {
        const [x, y] = [
          [-14, -100],
          [16, -92],
          [-2, -72],
          [-26, -56],
          [22, -60],
          [-6, -42],
          [34, -38],
          [-36, -36],
          [12, -112],
        ][i]!
        return group(
          `translate(${x} ${y}) rotate(${i * 47}) scale(1.2)`,
          shape('M0-9Q7-3 0 10Q-7-3 0-9Z', '#fff0dc'),
          line('M0-6V7', '#e0383c', 1.3),
        )
      }),
    ) +
    lit(
      sun,
      2,
      shape(
        soft(
          '-4,-186 26,-184 40,-158 34,-130 14,-116 -14,-118 -40,-110 -78,-84 -118,-78 -92,-96 -128,-104 -92,-116 -112,-128 -70,-132 -44,-146 -32,-174',
        ),
        hair,
      ),
    ) +
    line(
      'M-10-176Q-36-140-92-112M6-180Q-10-134-70-100M22-178Q22-144 0-126',
      light(hair, 0.3),
      3,
      'opacity=".5"',
    ) +
    group(
      'translate(30 -160)',
      many(5, i => oval(0, -7, 5, 7, '#fff6ee', `transform="rotate(${i * 72})"`)),
      oval(0, 0, 4, 4, '#ffc83a'),
    )
  // ---- the creature: crouching in front, ears in the wind like sails ----
  const blue = '#3f78d8',
    deep = '#2a4aa8'
  const ear = (s: 1 | -1) =>
    group(
      `scale(${s} 1) rotate(${s > 0 ? -4 : 6})`,
      shape(soft('20,-92 40,-124 78,-150 104,-150 112,-130! 100,-124 106,-108 86,-84 48,-72 24,-74'), deep),
      shape(soft('36,-92 54,-116 82,-136 96,-132 88,-108 62,-88'), '#c86aa8'),
    )
  const creature =
    lit(
      sun,
      2,
      ear(-1),
      ear(1),
      limb('-24,-30 -46,-16 -34,0', [26, 20, 16], blue),
      limb('24,-30 48,-16 36,0', [26, 20, 16], blue),
      shape(soft('-56,4 -40,-8 -20,0 -20,8 -56,8'), deep),
      shape(soft('20,0 40,-8 58,4 58,8 20,8'), deep),
      shape(shag('-32,-70 0,-78 32,-70 42,-36 30,-8 0,-2 -30,-8 -42,-36', 3, 56, 0.4), blue),
      limb('-32,-56 -64,-60 -82,-84', [18, 14, 12], blue),
      limb('32,-56 64,-54 90,-72', [18, 14, 12], blue),
      many(
        3,
        i =>
          limb(`-82,-84 ${-94 + i * 9},-100`, [7, 5], blue) +
          limb(`90,-72 ${94 + i * 9},${-90 + i * 6}`, [7, 5], blue),
      ),
      shape(shag('-40,-90 -24,-122 0,-130 24,-122 40,-90 32,-66 0,-58 -32,-66', 3, 56, 0.4), blue),
      shape(soft('-8,-126! -12,-146 0,-134! 4,-152 8,-134! 18,-144 12,-124!'), blue),
    ) +
    shape(soft('-16,-50 0,-56 16,-50 20,-28 0,-14 -20,-28'), dark(blue, 0.35), 'opacity=".6"') +
    line('M0-108V-92M-10-104V-94M10-104V-94', dark(blue, 0.3), 3, 'opacity=".6"')

  const board = soft('250,474 330,440 470,420 610,418 700,428 640,448 500,474 350,492 270,490')
  return (
    tunnel +
    streaks +
    outside +
    line(mouth, '#ffffff', 7, 'opacity=".85"') +
    blur(9, line(mouth, '#e8fff0', 26, 'opacity=".6"')) +
    foam +
    // The water they ride on, white along the board's edge.
    shape(
      soft('-20,500! 180,452 420,440 640,430 820,420 980,440! 980,560! -20,560!'),
      linear(0, 420, 0, H, [0, '#3fc0c4', 0.9], [1, '#0a5288']),
    ) +
    many(18, i =>
      line(
        `M${-40 + i * 60} ${540 - i * 3}Q${120 + i * 50} ${470 - i * 2} ${420 + i * 34} ${440 - (i % 5) * 4}`,
        '#e8fff4',
        2.4,
        'opacity=".28"',
      ),
    ) +
    blur(
      6,
      shape(
        soft('230,492 360,500 520,482 700,436 640,470 500,500 340,516 240,510'),
        '#063a66',
        'opacity=".6"',
      ),
    ) +
    lit(sun, 2.6, shape(board, linear(250, 0, 700, 0, [0, '#ff8a4a'], [0.5, '#ffd05a'], [1, '#fff2b0']))) +
    clip(
      board,
      line('M250 486Q470 456 700 428', '#e0483c', 7),
      line('M300 440L350 500M330 436L384 496', '#ffffff', 7),
    ) +
    scatter(3, 120, q => {
      const t = q(),
        s = 1.6 + q() ** 2 * 9
      return oval(
        262 - t * 200 + q() * 60,
        478 - q() * 90 * t + t * 30,
        s,
        s,
        '#ffffff',
        `opacity="${(0.5 + q() * 0.5).toFixed(2)}"`,
      )
    }) +
    group('translate(420 452) scale(1.24)', girl) +
    group('translate(604 440) scale(1.06)', creature) +
    scatter(14, 60, q => oval(q() * W, q() * H, 1.4 + q() * 3.4, 1.4 + q() * 4, '#ffffff', 'opacity=".7"')) +
    rect(0, 0, W, H, radial(cx, cy, 620, [0, '#fff2b0', 0.2], [0.4, '#fff2b0', 0], [1, '#042a56', 0.5])) +
    vignette(0.35, '#04204a')
  )
}
