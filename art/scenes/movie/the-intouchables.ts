import { type Lamp, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

const gala: Glow = { from: 285, sun: '#fff0c0', shade: '#1c1640', lit: 0.7, dim: 0.85 },
  lamp: Lamp = { from: [0.3, -0.95], rim: '#fff0c0', shade: '#1c1640', depth: 0.5 }

/** Over the shoulder of a man in a wheelchair: in a gilded salon a tall dark-skinned man in a black suit dances wildly for him, the string players in tails let their bows sink. */
export default function danceForTheBirthday(): string {
  const cam = camera({ eye: [0, 1.5, 0], tilt: 3 })

  // ---- the salon ----
  const wall = cam.wall(8, 4.2, -6),
    pane = tile(0, 0, 1.9, 2.75),
    /** A French window: evening sky, dark park, gathered curtains. */
    window = (x: number) => {
      const on = cam.sheet([x - 6, 3.75, 8], [1, 0, 0], [0, -1, 0]),
        curtain = (s: number, from: number) =>
          round(
            { ...gala, dim: 0.6 },
            4,
            shape(
              on(
                `M${from} -.1L${from + s * 0.9} -.1Q${from + s * 0.8} 1.2 ${from + s * 0.1} 1.7L${from + s * 0.16} 3L${from - s * 0.4} 3L${from - s * 0.4} -.1Z`,
              ),
              '#a83a54',
            ),
          ) +
          line(
            on(
              many(
                4,
                i =>
                  `M${from + s * (i * 0.2 - 0.16)} 0Q${from + s * (i * 0.18 - 0.2)} 1.100 ${from - s * 0.06} 1.650`,
              ),
            ),
            '#6a1c3c',
            2,
            'opacity=".6"',
          )
      return (
        shape(on(tile(-0.12, -0.12, 2.14, 2.99)), '#d8a848') +
        shape(on(pane), linear(0, 20, 0, 270, [0, '#24408a'], [0.6, '#8a7ac0'], [1, '#ffb08a'])) +
        clip(
          on(pane),
          many(7, i => oval(cam.at(x - 6 + i * 0.34, 1.2, 8)[0], 262 - (i % 3) * 12, 34, 30, '#2a3a64')),
        ) +
        line(on('M.95 0V2.75M0 .7H1.9M0 1.4H1.9M0 2.100H1.9'), '#fff6e0', 4.4) +
        curtain(1, 0) +
        curtain(-1, 1.9)
      )
    },
    salon =
      rect(0, 0, 960, 540, '#e8d4b0') +
      shape(wall(tile(0, 0, 12, 4.2)), linear(0, 0, 0, 360, [0, '#fbeed2'], [1, '#d0a890'])) +
      window(1.9) +
      window(5.9) +
      window(9.6) +
      many(
        2,
        i =>
          line(wall(tile(4.25 + i * 3.9, 0.5, 1.1, 2.6)), '#d8a848', 4) +
          line(wall(tile(4.35 + i * 3.9, 0.6, 0.9, 2.4)), '#fff8e0', 1.8),
      ) +
      shape(wall(tile(0, 3.3, 12, 0.1)), '#d8a848') +
      shape(cam.floor(0, -6, 8)(tile(0, 0, 12, 7)), linear(0, 350, 0, 540, [0, '#d89a5a'], [1, '#7a4038'])) +
      line(cam.floor(0, -6, 8)(joints(0, 0, 12, 7, 0.8, 0.4, 0.5)), '#7a4438', 1.6, 'opacity=".5"') +
      haze(610, 470, 330, 60, '#fff0c8', 0.8)
  const chandelier = group(
    'translate(470 52)',
    glow(0, 20, 240, '#fff0b8', 0.8),
    line('M0-80V44', '#b8842f', 6),
    many(9, i => {
      const a = (i / 9) * Math.PI * 2 + 0.35,
        [x, y] = [Math.cos(a) * 104, 14 + Math.sin(a) * 15]
      return (
        line(`M0 40Q${x * 0.6} ${y + 46} ${x} ${y}`, '#d8a848', 4) +
        line(`M${x * 0.5} ${y + 28}v16M${x} ${y + 4}v13`, '#eafaff', 3.4, 'opacity=".85"') +
        line(`M${x} ${y}V${y - 18}`, '#fffaf0', 5) +
        glow(x, y - 26, 22, '#ffe9a0', 0.9) +
        oval(x, y - 26, 3.2, 7, '#ffffff')
      )
    }),
    oval(0, 46, 10, 12, '#eafaff'),
  )

  // ---- the players ----
  const violin = (k: number) =>
    group(
      `scale(${k})`,
      shape(soft('-4,-7 0,-8 4,-7 4.4,-3 3,0 4.6,4 4,9 0,10 -4,9 -4.6,4 -3,0 -4.4,-3'), '#b8602c'),
      line('M0-6V-18', '#3a2028', 1.6),
      line('M0 6V-16', '#f0e0c0', 0.3),
    )
  const player = (
    x: number,
    z: number,
    flip: boolean,
    hair: string,
    style: 'short' | 'bun' | 'bald',
    big = false,
  ) =>
    cam.box([x, 0, z], [0.5, 0.48, 0.5], '#a8483c') +
    (big
      ? group(
          `translate(${cam.at(x - 0.42, 0.5, z - 0.3).join(' ')}) scale(${cam.size(x, 1, z) * 0.02})`,
          violin(2.5),
        )
      : '') +
    figure(...cam.foot(x, z, 1.72), pose(0, [20, 70], [24, 86], [78, 2], [70, 6], -6), {
      lamp,
      view: 'side',
      flip,
      top: '#20203a',
      legs: '#20203a',
      hair,
      style,
      mood: 'shock',
      chest: shape('M2 0L6 12L5.6 0Z', '#ffffff'),
      hold: [
        undefined,
        big
          ? line('M-10 4L16-2', '#f0e0c0', 0.9)
          : group('translate(-3 -6) rotate(72)', violin(0.9)) + line('M-4 6L18-12', '#f0e0c0', 0.7),
      ],
    })
  const quartet =
    player(-0.35, 6, false, '#8a8490', 'short') +
    player(0.45, 6.8, false, '#5a3428', 'bun') +
    player(3.5, 6.9, true, '#c8c0c8', 'bald') +
    player(2.56, 5.3, true, '#3a2428', 'short', true)

  // ---- the dancer ----
  const suit = '#24244a',
    skin = '#7a4a36'
  const dancer =
    blur(6, oval(626, 488, 110, 13, '#3a1c38', 'opacity=".7"')) +
    figure(612, 486, 424, pose(-7, [-66, -152], [72, 168], [-12, 4], [58, -24], -8), {
      lamp,
      top: suit,
      legs: suit,
      skin,
      shoes: '#14122a',
      skirt: [suit, 7, 9.5, 3],
      chest:
        shape('M-4.4-1L-1 26H4L4.4-1Q0 2-4.4-1Z', '#fffaf0') +
        line('M0 4L1.6 26', '#c8c0d0', 0.4) +
        shape('M-4.6-1.6L-7 5L-4.6 7L-1.4 25L-3.4 10ZM4.6-1.6L7 5L4.8 7L3.6 25L3.6 10Z', light(suit, 0.16)),
      face: face({
        skin,
        hair: '#17121c',
        style: 'crop',
        mouth: 'laugh',
        eyes: 'closed',
        turn: -0.3,
        jaw: 1.08,
      }),
    })

  // ---- the wheelchair from behind, its owner leans into the cushion ----
  const wheel = (x: number, y: number, rx: number, ry: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="none" stroke="#1c1a30" stroke-width="15"/><ellipse cx="${x + 8}" cy="${y}" rx="${rx - 9}" ry="${ry - 11}" fill="none" stroke="#e4ecf8" stroke-width="5"/>` +
    many(12, i =>
      line(
        `M${x} ${y}L${x + Math.cos(i * 0.524) * (rx - 4)} ${y + Math.sin(i * 0.524) * (ry - 5)}`,
        '#c8d0e0',
        1.8,
      ),
    ) +
    oval(x, y, 9, 12, '#e4ecf8')
  const chair =
    wheel(84, 470, 34, 104) +
    // Seat back, tubes, grips that point at us.
    round(gala, 12, shape(soft('92,306! 316,296! 326,560! 96,560!'), '#2c2c48')) +
    line('M206 304V560M112 330Q206 346 306 326', '#12122a', 4, 'opacity=".7"') +
    line('M94 560V300Q94 284 76 284M318 560V292Q318 276 336 276', '#d8e0ee', 11) +
    line('M92 560V300M316 560V292', '#ffffff', 2.4, 'opacity=".8"') +
    round(gala, 5, shape(ribbon(points('80,284 50,288 34,294'), [24, 26, 24], 8, true), '#1c1a30')) +
    round(gala, 5, shape(ribbon(points('332,276 362,278 380,284'), [24, 26, 24], 8, true), '#1c1a30')) +
    wheel(360, 474, 56, 108)
  const sitter =
    round(
      gala,
      16,
      shape(soft('76,330! 92,282 140,258 262,252 316,276 334,326! 320,420! 90,420!'), '#5a4668'),
    ) +
    round(gala, 5, shape(soft('160,262! 172,238 240,236 254,258! 208,270'), '#ffffff')) +
    round(gala, 6, shape(soft('176,200! 238,200! 244,256! 208,262 170,256!'), '#d8a484')) +
    many(2, i => round(gala, 3, oval(i ? 264 : 152, 158, 9, 17, '#d8a484'))) +
    round(
      gala,
      12,
      shape(soft('208,78 252,90 268,128 264,170 242,208 208,214 174,208 152,170 148,128 164,90'), '#8a6a58'),
    ) +
    tresses(
      '#a88468',
      [
        '202,80 162,90 148,130 160,200',
        '206,79 182,94 178,150 184,210',
        '208,79 208,110 208,160 208,212',
        '212,79 236,94 240,150 232,210',
        '214,80 254,90 268,130 256,200',
      ],
      {
        count: 60,
        width: 8,
        sun: '#fff0d0',
        deep: '#3a2438',
        sheen: 0.24,
        seed: 7,
      },
    ) +
    // Cushion for the head on its arm.
    round(
      gala,
      8,
      shape(soft('148,214! 150,190 208,182 266,190 268,214! 262,244 208,252 154,244'), '#24223c'),
    ) +
    line('M208 250V306', '#d8e0ee', 10)
  return (
    salon +
    chandelier +
    quartet +
    dancer +
    group('translate(-6 22)', sitter, chair) +
    vignette(0.45, '#1c1030')
  )
}
