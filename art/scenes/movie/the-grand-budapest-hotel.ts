import { pinch } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  mountain,
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both, pair } from '../props.ts'

const lobby: Glow = { from: 262, sun: '#fff6dc', shade: '#5a1450', lit: 0.7, dim: 0.75 },
  pink = '#f7a8b8',
  cream = '#fff0e0',
  purple = '#6a2c8a'

/** The hotel as a confectioner would make it, 470 wide with its foot at 0, 0. */
function hotel(): string {
  const pane = (x: number, y: number) =>
    rect(x - 8.5, y - 2, 17, 23, cream, 'rx="2"') +
    rect(x - 6.5, y, 13, 19, '#ffd060') +
    line(`M${x} ${y}v19M${x - 6.5} ${y + 8.55}h13`, '#b8604c', 1.2)
  const wing = (x: number, w: number, h: number, floors: number, cols: number) =>
    round(lobby, 6, rect(x, -h, w, h, pink)) +
    many(
      floors,
      j =>
        many(cols, i => pane(x + (w * (i + 0.5)) / cols, -h + 12 + j * ((h - 12) / floors))) +
        line(`M${x} ${-h + 38 + j * ((h - 12) / floors)}h${w}`, cream, 2.6),
    )
  const roof = (at: string) => round(lobby, 5, shape(soft(at), '#c84a5c'))
  const icing = (x: number, y: number, w: number, n: number) =>
    round(
      lobby,
      3,
      shape(
        `M${x} ${y - 7}H${x + w}V${y + 2}${many(n, i => `q${-w / n / 2} ${i % 2 ? 13 : 21} ${-w / n} 0`)}Z`,
        '#ffffff',
      ),
    )
  return (
    // Outer towers are little choux buns, one on the other.
    pair(
      () =>
        (
          [
            ['#f7b8c8', 30, -28],
            ['#d8c0f0', 25, -76],
            ['#a8d8e0', 19, -115],
          ] as const
        )
          .map(([c, s, y]) => round(lobby, 8, oval(206, y, s * 1.1, s, c)))
          .join('') +
        round(
          lobby,
          4,
          shape(soft('180,-54! 206,-64 232,-54! 226,-46 216,-50 206,-42 196,-50 186,-46'), '#ffffff'),
        ) +
        round(
          lobby,
          4,
          shape(soft('186,-97! 206,-106 226,-97! 220,-90 212,-94 206,-88 198,-94 190,-90'), '#ffffff'),
        ) +
        round(lobby, 3, oval(206, -138, 6.4, 6.4, '#e8344c')),
    ) +
    wing(-172, 344, 128, 4, 13) +
    roof('-180,-126! -166,-158! 166,-158! 180,-126!') +
    many(8, i =>
      i > 2 && i < 5
        ? ''
        : round(lobby, 2, shape(`M${-147 + i * 42}-130v-15q7-11 14 0v15Z`, cream)) +
          rect(-144 + i * 42, -143, 8, 12, '#ffd060'),
    ) +
    icing(-172, -158, 344, 17) +
    // The middle, taller, with its dome.
    wing(-62, 124, 172, 5, 4) +
    roof('-70,-170! -60,-190! 60,-190! 70,-170!') +
    round(lobby, 7, shape(both('0,-246 22,-240 42,-216 46,-188! 0,-188!'), '#c84a5c')) +
    round(lobby, 4, shape(both('0,-254 12,-248 34,-226 42,-208 28,-214 18,-204 8,-216 0,-208'), '#ffffff')) +
    round(lobby, 2, rect(-5, -268, 10, 20, cream)) +
    round(lobby, 2, oval(0, -272, 5, 5, '#ffd060')) +
    pair(
      () =>
        round(
          lobby,
          5,
          shape(both('0,-224 9,-212 15,-196 15,-186! 0,-186!'), '#c84a5c', 'transform="translate(62 0)"'),
        ) + round(lobby, 2, oval(62, -226, 4, 4, '#ffd060')),
    ) +
    // A board for a name, the porch.
    round(lobby, 3, rect(-66, -190, 132, 17, '#ffe9a8', 'rx="3"')) +
    line('M-52-181H-20M-12-181H14M22-181H52', '#a83a5c', 5) +
    round(lobby, 4, shape('M-24 0V-30Q0-54 24-30V0Z', cream)) +
    shape('M-15 0V-28Q0-42 15-28V0Z', '#ffd060') +
    line('M0 0V-36', '#b8604c', 2) +
    round(lobby, 3, shape('M-34-34L34-34L42-22H-42Z', '#c8283c'))
  )
}

/** Two pairs of purple sleeves lift the lid off a pink cake box: inside stands a grand hotel with icing for snow. Behind them the keys of all its rooms. */
export default function fromTheConfectioner(): string {
  const skin = '#f2bc96',
    blue = '#5a9ad8'
  // ---- key rack of the reception ----
  const rack =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#8a2430'], [0.6, '#c8443c'], [1, '#8a1c3c'])) +
    many(4, j =>
      many(13, i => {
        const [x, y] = [i * 76 - 16, 8 + j * 92]
        return (
          rect(x, y, 66, 80, linear(0, y, 0, y + 80, [0, '#4a1024'], [1, '#8a2c34'])) +
          line(`M${x + 33} ${y + 14}v14`, '#f0c060', 3) +
          oval(x + 33, y + 12, 4, 4, '#ffe49a') +
          ((i * 5 + j * 3) % 7
            ? line(`M${x + 33} ${y + 28}v20m0-4h7m-7-6h5`, '#f0c060', 3.4) +
              round(lobby, 2, shape(`M${x + 28} ${y + 50}h10l4 18h-18Z`, '#e84a5c'))
            : rect(x + 18, y + 34, 30, 38, '#fff0dc', `transform="rotate(-4 ${x + 33} 60)"`))
        )
      }),
    ) +
    many(5, j => round(lobby, 4, rect(-10, j * 92 - 10, 980, 13, '#d8803c')))
  // ---- the box, its walls folded down ----
  const flat = (at: string, c: string) => round(lobby, 6, shape(`M${at}Z`, c)),
    box =
      rect(0, 400, W, 150, linear(0, 400, 0, 540, [0, '#7a2c3c'], [1, '#3a1030'])) +
      line('M0 401H960', '#f0a05c', 5) +
      blur(9, oval(480, 500, 440, 34, '#2a0820', 'opacity=".6"')) +
      // Its lining is printed with the mountains.
      flat('206 240L754 240L770 424L190 424', '#a8dce0') +
      clip(
        'M210 246L750 246L764 420L196 420Z',
        mountain(300, 430, 150, 260, '#ffffff', '#88b4d4', 3),
        mountain(660, 430, 160, 280, '#ffffff', '#88b4d4', 8),
        mountain(216, 430, 96, 180, '#f4f8ff', '#9cc4dc', 5),
        mountain(752, 430, 90, 170, '#f4f8ff', '#9cc4dc', 6),
      ) +
      flat('190 424L770 424L836 480L124 480', cream) +
      flat('190 424L124 480L-4 462L96 414', pink) +
      flat('770 424L836 480L964 462L864 414', pink) +
      flat('124 480L836 480L880 548L80 548', pink) +
      line('M110 500H850', '#ffffff', 3, 'opacity=".7"') +
      // Sugar snow around the house.
      blur(
        3,
        many(17, i => oval(196 + i * 36, 442 + (i % 3) * 7, 40, 13, '#ffffff')),
      ) +
      many(9, i =>
        round(
          lobby,
          4,
          oval(
            [214, 262, 300, 338, 620, 660, 704, 742, 576][i]!,
            452 + (i % 2) * 8,
            15,
            11,
            ['#ffffff', '#d8f0e8', '#f8d0e0'][i % 3]!,
          ),
        ),
      )
  // ---- the lid with its bow ----
  const loop = (s: 1 | -1) =>
    round(
      lobby,
      6,
      shape(
        soft(`${480 + s * 4},42! ${480 + s * 34},6 ${480 + s * 88},2 ${480 + s * 92},28 ${480 + s * 60},46!`),
        blue,
      ),
    ) +
    shape(
      soft(`${480 + s * 24},34! ${480 + s * 48},16 ${480 + s * 74},16 ${480 + s * 70},32`),
      dark(blue, 0.45),
    )
  const lid =
    blur(10, rect(230, 96, 500, 40, '#3a0c2c', 'opacity=".45"')) +
    flat('212 36L748 36L766 58L194 58', mix(pink, '#ffffff', 0.45)) +
    flat('194 58L766 58L762 112L198 112', pink) +
    many(27, i => oval(206 + i * 21, 112, 10.5, 6, pink)) +
    round(lobby, 4, shape('M454 36H506L510 58V118H450V58Z', blue)) +
    round(
      lobby,
      5,
      shape(
        soft('470,44! 440,70 418,104! 440,108 456,98! 482,50') +
          soft('490,44! 520,70 542,104! 520,108 504,98! 478,50'),
        light(blue, 0.12),
      ),
    ) +
    loop(1) +
    loop(-1) +
    round(lobby, 4, rect(464, 24, 32, 26, blue, 'rx="8"'))
  // ---- two porters ----
  const arm =
    round(lobby, 16, limb('-120,330 -20,230 78,140', [150, 124, 92], purple)) +
    round(lobby, 6, limb('60,158 84,132', [100, 96], dark(purple, 0.2))) +
    line('M34 122Q60 140 92 176', '#f0c050', 7) +
    many(3, i => round(lobby, 2, oval(10 - i * 24, 190 + i * 24, 7, 7, '#ffd060'))) +
    group('translate(100 116) rotate(-24) scale(1.1)', pinch(lobby, skin, { closed: true }))
  return (
    rack +
    haze(480, 240, 460, 240, '#ffb07a', 0.5) +
    box +
    group('translate(480 446) scale(1.06)', hotel()) +
    group('translate(0 9)', lid) +
    arm +
    group('translate(960 0) scale(-1 1)', arm) +
    vignette(0.35, '#3a0c2c')
  )
}
