import { type Lamp, lit } from '../actors.ts'
import { blaze, ringlet } from '../elements.ts'
import { limb, shag } from '../folk.ts'
import { round } from '../form.ts'
import {
  blur,
  dark,
  dice,
  fog,
  glow,
  grass,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  pines,
  points,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { scatter } from '../toon.ts'

const wispLight: Lamp = { from: [-0.85, -0.5], rim: '#a8f0ff', shade: '#0f1c3a', edge: 0.95, depth: 0.5 }

/** A will-o'-the-wisp: a small blue flame with arms that beckon. */
const wisp = (x: number, y: number, s: number, seed: number) =>
  group(
    `translate(${x} ${y}) scale(${s})`,
    glow(0, -10, 86, '#3ad0ff', 0.85),
    blaze(points('0,26 -8,4 6,-18 -4,-46'), [16, 30, 20, 0], {
      colors: ['#2a9af0', '#6ae0ff', '#f0ffff'],
      lick: 16,
      seed,
      count: 4,
    }),
    limb('-8,4 -24,2 -28,-14', [7, 5, 2], '#8aecff'),
    limb('8,4 22,8 32,-4', [7, 5, 2], '#8aecff'),
    oval(-4, -8, 2, 3.4, '#1a5a9a'),
    oval(5, -8, 2, 3.4, '#1a5a9a'),
  )

/** A standing stone with its foot at x, y: rough, leaning, mossy on top, with a carved spiral. */
const stone = (x: number, y: number, h: number, w: number, lean: number, tone: string, sign = false) => {
  const at = (u: number, v: number) => `${(x + u * w + lean * v * h).toFixed(1)},${(y - v * h).toFixed(1)}`
  return (
    blur(8, oval(x, y, w * 0.9, 9, '#0a1a2a', 'opacity=".6"')) +
    round(
      { from: 195, sun: '#b8f0f0', shade: '#0c1630', lit: 0.45, dim: 0.9 },
      w * 0.12,
      shape(
        soft(
          `${at(-0.52, 0)}! ${at(-0.47, 0.3)} ${at(-0.5, 0.62)} ${at(-0.4, 0.92)} ${at(-0.1, 1)} ${at(0.24, 0.95)} ${at(0.42, 0.78)} ${at(0.46, 0.4)} ${at(0.54, 0)}!`,
        ),
        tone,
      ),
      shape(
        soft(
          `${at(-0.4, 0.92)}! ${at(-0.1, 1.01)} ${at(0.25, 0.96)} ${at(0.4, 0.8)}! ${at(0.2, 0.86)} ${at(0, 0.84)} ${at(-0.2, 0.9)}`,
        ),
        '#4f7a5a',
      ),
    ) +
    line(
      `M${at(0.2, 0.74)}L${at(0.1, 0.6)}L${at(0.24, 0.48)}M${at(-0.3, 0.3)}L${at(-0.14, 0.2)}`,
      dark(tone, 0.5),
      2.4,
      'opacity=".7"',
    ) +
    (sign
      ? group(
          `translate(${at(-0.04, 0.62)}) scale(${w / 90})`,
          line(
            'M0 0C8-6 14 4 6 10C-6 18-20 6-14-8C-6-26 24-22 26 2C28 30-6 40-26 22',
            '#7ae0f0',
            4,
            'opacity=".75"',
          ),
        )
      : '')
  )
}

/** Misty dawn in a ring of standing stones, from behind: a girl whose wild red curls fall over her back aims her longbow at a scarred black bear, while blue will-o'-the-wisps beckon between the stones. */
export default function bowInTheRing(): string {
  const r = dice(21),
    skin = '#f6cbb0',
    gown = '#1f5a64'

  // ---- the bear comes on, head low ----
  const fur = '#1c1c30'
  const bear =
    blur(10, oval(0, 4, 150, 18, '#060a18', 'opacity=".7"')) +
    lit(
      { ...wispLight, from: [0.5, -0.86], edge: 0.7 },
      2.4,
      limb('-84,-90 -96,-50 -88,-8', [62, 52, 50], dark(fur, 0.3)),
      limb('86,-90 100,-50 90,-8', [62, 52, 50], dark(fur, 0.3)),
      shape(
        shag('-128,-70 -122,-150 -70,-204 0,-218 70,-204 122,-150 128,-70 80,-40 -80,-40', 8, 90, 0.7),
        fur,
      ),
      limb('-52,-90 -60,-44 -54,-10', [70, 58, 56], fur),
      limb('54,-90 62,-44 54,-10', [70, 58, 56], fur),
      shape(
        shag('-66,-112 -60,-160 -26,-182 26,-182 60,-160 66,-112 44,-72 0,-60 -44,-72', 6, 60, 0.6),
        '#25243c',
      ),
      oval(-50, -172, 17, 17, fur),
      oval(50, -172, 17, 17, fur),
      shape(soft('-28,-118 -18,-134 18,-134 28,-118 24,-82 0,-72 -24,-82'), '#3a3648'),
    ) +
    shape(soft('-14,-126 0,-130 14,-126 8,-114 -8,-114'), '#0a0a14') +
    shape(soft('-20,-102! 0,-108 20,-102! 12,-82 -12,-82'), '#7a1a2a') +
    shape('M-16-103L-12-90L-8-104ZM16-103L12-90L8-104ZM-9-83L-6-92L-3-82ZM9-83L6-92L3-82Z', '#fff8e0') +
    glow(-30, -140, 22, '#ffd08a', 0.8) +
    oval(-30, -140, 4.4, 5, '#ffe8b0') +
    oval(30, -140, 4, 4.4, '#c8d8e8') +
    line('M20-160L42-116M28-162L36-124', '#8a6a7a', 2.6) +
    // Spears and arrows that did not stop him.
    many(3, i =>
      group(
        `translate(${[-70, 40, 84][i]} ${[-196, -210, -186][i]}) rotate(${[-30, 12, 34][i]})`,
        line('M0 6V-46', '#8a6a4a', 3.4),
        shape('M-7-52L0-42L7-52V-66L0-58L-7-66Z', '#d8e0e8'),
      ),
    ) +
    many(5, i => line(`M${-70 + i * 6} -4v8M${40 + i * 6} -4v8`, '#d8d8e0', 2.6))

  // ---- her hair: every curl has a root on the head, swells outwards and falls ----
  const reds = ['#b8321c', '#d84a20', '#e8622a', '#c83c1e', '#f07c38']
  const curls = many(118, i => {
    const row = Math.floor(i / 18),
      u = ((i % 18) + r()) / 18,
      a = Math.PI * (1.06 - u * 1.12),
      q = 1 - row * 0.13,
      out = 34 + q * 64 + r() * 22,
      x = Math.cos(a) * 50 * q,
      y = -Math.sin(a) * 54 * q + (1 - q) * 10,
      fall = 84 + q * 108 + r() * 50 + (1 - Math.abs(Math.cos(a))) * 40,
      way: Pt[] = [
        [x, y],
        [x + Math.cos(a) * out * 0.8, y - Math.sin(a) * out * 0.34 + 12],
        [x + Math.cos(a) * out * 1.04 + (r() - 0.5) * 26, y + fall * 0.56],
        [x + Math.cos(a) * out * 0.92 + (r() - 0.5) * 44, y + fall + 20],
      ]
    return ringlet(way, [12, 24 + r() * 10, 26, 16], reds[Math.floor(r() * 5)]!, r())
  })
  const hair =
    shape(
      shag(
        '-92,0 -60,-66 0,-84 60,-66 92,0 112,80 104,170 50,200 0,190 -56,200 -106,164 -112,80',
        10,
        60,
        0.8,
      ),
      '#6a1820',
    ) +
    lit({ ...wispLight, edge: 0.7, depth: 0.5 }, 1.8, curls) +
    many(14, i => {
      const s = i % 2 ? 1 : -1,
        x = s * (86 + r() * 34),
        y = -60 + r() * 190
      return line(`M${x} ${y}q${s * 16}-10 ${s * 24} 2t${s * 12} 14`, reds[i % 5]!, 2.6)
    })

  const grip: Pt = [-262, 84]
  const bow = lit(
    wispLight,
    1.8,
    shape(
      ribbon(
        points('-196,-140 -232,-70 -256,10 -262,84 -256,158 -232,238 -196,308'),
        [5, 9, 12, 13, 12, 9, 5],
        40,
      ),
      '#8a5434',
    ),
    shape(ribbon(points('-261,62 -262,84 -261,106'), [16, 17, 16], 8), '#3a2430'),
  )
  const archer =
    line('M-196-140L10 76L-196 308', '#e8f4f8', 1.8) +
    // The arm that draws: its hand is lost in the curls, the elbow stands out.
    lit(wispLight, 2.6, limb('110,190 196,132 120,86', [62, 54, 38], gown)) +
    lit(wispLight, 2, limb('166,120 190,124 206,146', [40, 50, 44], '#e8e4dc')) +
    line('M172 100Q186 122 180 150M192 104Q204 126 198 154', '#a8a0b8', 2.4) +
    lit(
      wispLight,
      2.6,
      shape(
        soft('-40,120! 40,120! 104,150 126,196 112,290 104,420! -104,420! -112,290 -126,196 -104,150'),
        linear(0, 120, 0, 420, [0, gown], [1, '#123440']),
      ),
      shape(ribbon(points('-104,186 -178,130 -246,92'), [62, 46, 30], 16, true), gown),
    ) +
    lit(wispLight, 2, shape(soft('-196,118 -168,96 -144,116 -150,150 -178,162 -198,146'), '#e8e4dc')) +
    line('M-182 108Q-170 128-176 154M-162 104Q-152 126-158 150', '#a8a0b8', 2.4) +
    // Arrow on the string, fist round the grip.
    line('M60 78L-330 84', '#c8a070', 5) +
    shape('M-326 74L-362 85L-326 95L-334 85Z', '#e8f8ff') +
    bow +
    lit(
      wispLight,
      1.8,
      shape(
        soft(
          `${grip[0] - 17},${grip[1] - 16} ${grip[0] + 4},${grip[1] - 22} ${grip[0] + 18},${grip[1] - 12} ${grip[0] + 17},${grip[1] + 14} ${grip[0] - 2},${grip[1] + 22} ${grip[0] - 18},${grip[1] + 12}`,
        ),
        skin,
      ),
    ) +
    line(
      `M${grip[0] - 16} ${grip[1] - 7}h16M${grip[0] - 17} ${grip[1] + 1}h17M${grip[0] - 16} ${grip[1] + 9}h15`,
      dark(skin, 0.4),
      1.8,
    ) +
    // Laces down the back, a belt, the strap of the quiver.
    line('M-8 300L8 312M8 300L-8 312M-8 318L8 330M8 318L-8 330M-8 336L8 348M8 336L-8 348', '#d8a860', 2.4) +
    line('M-112 352Q0 372 112 352', '#7a4a34', 13) +
    line('M-108 190Q20 250 118 330', '#8a5434', 10) +
    // Quiver over the hip.
    group(
      'translate(104 330) rotate(16)',
      many(
        5,
        i =>
          line(`M${-14 + i * 7} -30V${-66 - (i % 2) * 8}`, '#c8a070', 3) +
          shape(`M${-18 + i * 7} ${-58 - (i % 2) * 8}l4 8 4-8v-20l-4 7-4-7Z`, i % 2 ? '#f4f0e8' : '#d8503a'),
      ),
      lit(wispLight, 2, shape(soft('-24,-36! 24,-36! 20,110! -18,110!'), '#7a4a34')),
      line('M-23-20H23M-22-10H22', '#d8a860', 3),
    ) +
    hair

  return (
    sky([0, '#1a4a5c'], [0.4, '#4f8e92'], [0.72, '#b8d8c0'], [1, '#3a6a5a']) +
    glow(330, 210, 330, '#eafce0', 0.6) +
    pines(4, 330, 210, 26, '#6fa8a0') +
    fog(300, 100, '#d0ece0', 0.5) +
    bareTree(60, 372, 330, 26, '#2a5258', 4, 0.1) +
    pines(8, 372, 210, 12, '#2f5c60') +
    fog(360, 90, '#b8e0d8', 0.5) +
    stone(98, 372, 120, 48, 0.04, '#5a7a80') +
    stone(392, 366, 112, 44, -0.05, '#5a7a80') +
    stone(486, 368, 130, 50, 0.03, '#54747c') +
    stone(840, 372, 140, 56, -0.04, '#54747c') +
    shape('M0 368Q240 350 480 362T960 360V540H0Z', linear(0, 356, 0, 540, [0, '#5c8c74'], [1, '#14343a'])) +
    fog(376, 50, '#c8ece0', 0.4) +
    wisp(438, 334, 0.42, 3) +
    group('translate(212 432) scale(.98)', bear) +
    stone(36, 462, 300, 118, 0.05, '#3f5c6a', true) +
    stone(872, 470, 320, 120, -0.06, '#3f5c6a', true) +
    grass(6, 498, 34, '#1c4444', 180) +
    wisp(352, 372, 0.6, 5) +
    wisp(396, 440, 0.84, 8) +
    wisp(330, 506, 1.05, 11) +
    group('translate(640 170) scale(1.02)', archer) +
    scatter(7, 40, q =>
      oval(q() * 960, 120 + q() * 400, 1 + q() * 2, 1 + q() * 2, '#b8fff4', 'opacity=".8"'),
    ) +
    vignette(0.55, '#061420')
  )
}
