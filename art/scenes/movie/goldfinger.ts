import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { spark } from '../toon.ts'

/** From the foot of a table of pure gold: a man in a dinner jacket lies strapped to it, a red beam melts its way between his shoes, a stout man looks on. */
export default function beamAndGold(): string {
  const r = dice(189),
    lamp: Lamp = { from: [0.55, -0.8], rim: '#ffb0a0', shade: '#10102e', depth: 0.6 },
    cloth = '#34365e'
  // ---- the table: near edge below us, far edge behind his head ----
  const top: Pt[] = [
      [296, 236],
      [664, 236],
      [850, 500],
      [110, 500],
    ],
    spot: Pt = [480, 424]
  const table =
    blur(12, oval(480, 530, 430, 26, '#050514', 'opacity=".8"')) +
    shape(
      poly(top),
      linear(
        110,
        500,
        800,
        236,
        [0, '#e89a1e'],
        [0.25, '#ffd84a'],
        [0.45, '#fff6b8'],
        [0.6, '#ffc82e'],
        [1, '#c8740e'],
      ),
    ) +
    many(7, i =>
      line(`M${320 + i * 54} 238L${168 + i * 104} 498`, i % 2 ? '#fff6c0' : '#d8860e', 3, 'opacity=".35"'),
    ) +
    shape(
      'M110 500H850L846 534H114Z',
      linear(110, 0, 850, 0, [0, '#8a4410'], [0.4, '#ffdf6a'], [0.55, '#e89a1e'], [1, '#6a3010']),
    ) +
    line('M112 500H848', '#fffbd0', 3.4) +
    line('M296 236L110 500M664 236L850 500', '#fff0a0', 2.6)
  // ---- the man, seen from his soles ----
  const leg = (s: number) => {
    const x = (v: number) => 480 + s * v
    return (
      lit(
        lamp,
        2.6,
        shape(
          soft(`${x(8)},292! ${x(50)},284! ${x(86)},340 ${x(116)},396! ${x(62)},410! ${x(36)},350`),
          linear(x(10), 0, x(110), 0, [0, dark(cloth, 0.2)], [1, light(cloth, 0.14)]),
        ),
      ) +
      line(`M${x(30)} 296Q${x(62)} 350 ${x(88)} 400`, '#5a5c8a', 3, 'opacity=".7"') +
      // Shoe: the sole faces us, a worn patch under the ball
      lit(
        lamp,
        2.4,
        shape(
          soft(
            `${x(62)},430 ${x(60)},396 ${x(72)},356 ${x(94)},340 ${x(116)},352 ${x(124)},390 ${x(118)},430 ${x(106)},452 ${x(78)},452`,
          ),
          '#15152c',
        ),
      ) +
      shape(
        soft(
          `${x(70)},424 ${x(68)},396 ${x(78)},364 ${x(94)},352 ${x(110)},362 ${x(116)},392 ${x(110)},420 ${x(90)},410`,
        ),
        linear(0, 350, 0, 424, [0, '#a8765a'], [1, '#6a4444']),
      ) +
      shape(soft(`${x(74)},426! ${x(90)},418 ${x(108)},424! ${x(106)},444 ${x(78)},446`), '#241a30') +
      oval(x(94), 378, 11, 9, '#c8987a', 'opacity=".55"')
    )
  }
  const band = (d: string, w = 11) =>
    line(d, '#3a1c20', w + 4) + line(d, '#c89a4a', w) + line(d, '#ffe9a0', 2, 'opacity=".8"')
  const arm = (s: number) => {
    const x = (v: number) => 480 + s * v
    return (
      lit(
        lamp,
        2,
        shape(
          ribbon(
            [
              [x(44), 226],
              [x(90), 248],
              [x(148), 276],
            ],
            [44, 36, 28],
            12,
            true,
          ),
          cloth,
        ),
      ) +
      lit(
        lamp,
        1.2,
        shape(
          ribbon(
            [
              [x(144), 274],
              [x(160), 282],
            ],
            [24, 24],
            4,
          ),
          '#ffffff',
        ),
      ) +
      lit(
        lamp,
        1.2,
        shape(
          soft(`${x(158)},274 ${x(176)},274 ${x(192)},284 ${x(200)},296 ${x(186)},300 ${x(166)},296`),
          '#f0b890',
        ),
      ) +
      band(`M${x(136)} 258Q${x(156)} 268 ${x(148)} 298`)
    )
  }
  const body =
    blur(
      7,
      shape(
        soft('330,300! 400,250 560,250 640,300! 600,440 520,452 480,330 440,452 350,440'),
        '#7a3c08',
        'opacity=".6"',
      ),
    ) +
    arm(-1) +
    arm(1) +
    lit(
      lamp,
      2.6,
      shape(
        soft('424,206! 450,198 510,198 536,206! 540,250 532,300! 428,300! 420,250'),
        linear(420, 0, 540, 0, [0, dark(cloth, 0.2)], [1, light(cloth, 0.16)]),
      ),
    ) +
    shape('M462 198L480 282L498 198Q480 208 462 198Z', '#ffffff') +
    many(3, i => oval(480, 226 + i * 15, 2, 2, '#24243e')) +
    shape('M460 199L438 216L454 226L478 284L470 232ZM500 199L522 216L506 226L482 284L490 232Z', '#54588c') +
    shape('M480 208L462 200V218ZM480 208L498 200V218Z', '#15152c') +
    oval(480, 209, 4, 4, '#24243e') +
    shape(soft('508,228 512,218 518,226 514,232'), '#ff4a5a') +
    band('M416 262Q480 250 544 262', 13) +
    rect(470, 248, 20, 16, '#ffe08a', 'rx="3"') +
    leg(-1) +
    leg(1) +
    band('M400 322Q480 296 560 322', 11) +
    group(
      'translate(480 158) rotate(-3) scale(5.6)',
      lit(
        lamp,
        0.3,
        face({
          skin: '#f0b890',
          hair: '#2a1c2c',
          style: 'parted',
          turn: 0.15,
          gaze: [0, 1],
          eyes: 'wide',
          mouth: 'wry',
          worry: 0.8,
          jaw: 1.06,
        }),
      ),
    )
  // ---- the machine leans over from the right; the beam has cut a glowing furrow from the edge up ----
  const [sx, sy] = spot
  const machine = group(
    'translate(742 74) rotate(36.8)',
    lit(
      lamp,
      3,
      rect(
        -64,
        -190,
        128,
        190,
        linear(-64, 0, 64, 0, [0, '#8a94c0'], [0.3, '#dfe4f8'], [1, '#3a3f74']),
        'rx="12"',
      ),
      shape('M-46 0H46L30 34H-30Z', '#5a6298'),
      rect(-20, 34, 40, 34, '#aab4dc', 'rx="4"'),
      shape('M-14 68H14L6 92H-6Z', '#5a6298'),
    ),
    many(5, i => rect(-70, -164 + i * 32, 140, 8, '#4a5088', 'rx="4"')),
    many(3, i => oval(-30 + i * 30, -18, 7, 7, ['#ff4a5a', '#ffc83a', '#4ae08a'][i]!)),
    oval(0, 92, 9, 5, '#ffd0d0'),
  )
  const from: Pt = [687, 148],
    ray = (w: number, c: string, a = 1) => line(`M${from[0]} ${from[1]}L${sx} ${sy}`, c, w, `opacity="${a}"`)
  const laser =
    line(`M${sx} 500V${sy}`, '#8a2408', 13) +
    line(`M${sx} 500V${sy}`, '#ff6a1e', 8) +
    line(`M${sx} 500V${sy}`, '#fff0a0', 3) +
    shape('M473 500H487L484 532Q480 542 476 532Z', '#ffb03a') +
    blur(7, ray(20, '#ff2a3a', 0.8)) +
    ray(7, '#ff4a50') +
    ray(2.8, '#fff0ec') +
    glow(from[0], from[1], 60, '#ff5a5a', 0.9) +
    glow(sx, sy, 120, '#ff5a2a', 0.95) +
    glow(sx, sy, 34, '#ffffff', 1) +
    many(34, i => {
      const a = -Math.PI * (0.05 + r() * 0.9),
        l = 24 + r() * 62
      return line(
        `M${sx + Math.cos(a) * 10} ${sy + Math.sin(a) * 8}q${Math.cos(a) * l * 0.6} ${Math.sin(a) * l * 0.7} ${Math.cos(a) * l} ${Math.sin(a) * l * 0.6 + 8}`,
        i % 3 ? '#ffd04a' : '#ffffff',
        1.4 + r() * 1.4,
      )
    }) +
    spark(sx, sy, 26)
  // ---- the host: stout, ginger, golden waistcoat, hands behind his back ----
  const host = figure(182, 472, 352, pose(0, [-8, 20], [8, -20], [-3, -1], [4, 1]), {
    lamp: { ...lamp, from: [0.9, -0.3], rim: '#ffc87a' },
    skin: '#f4c0a0',
    top: '#8a4a34',
    legs: '#5a3038',
    shoes: '#241424',
    bulk: 1.62,
    waist: 1.16,
    hidden: [true, true],
    chest:
      shape('M-3.4-1L0 10L3.4-1Z', '#ffffff') +
      shape(soft('-2.6,8! 0,12 2.6,8! 4.4,22 3,33! -3,33! -4.4,22'), '#ffc83a') +
      many(4, i => oval(0, 15 + i * 4.4, 0.6, 0.7, '#a8600e')) +
      shape('M-3.4-1.4L-5.6 3L-4.4 5L-2 14L-1.4 8ZM3.4-1.4L5.6 3L4.4 5L2 14L1.4 8Z', '#b86a44') +
      shape('M0 .6L-2.6-.8V2ZM0 .6L2.6-.8V2Z', '#241424'),
    face: face({
      skin: '#f4c0a0',
      hair: '#d8742e',
      style: 'receding',
      turn: 0.7,
      mouth: 'smile',
      eyes: 'narrow',
      gaze: [1, 0.6],
      worry: -0.7,
      jaw: 1.28,
      age: 0.4,
    }),
  })
  const panel = (x: number, y: number, w: number, h: number) =>
    rect(x, y, w, h, '#2c3068', 'rx="6"') +
    many(Math.floor((w - 8) / 22) * Math.floor((h - 8) / 22), i => {
      const px = x + 12 + (i % Math.floor((w - 8) / 22)) * 21,
        py = y + 12 + Math.floor(i / Math.floor((w - 8) / 22)) * 21
      return r() < 0.5
        ? oval(
            px,
            py,
            4.4,
            4.4,
            ['#ff5a5a', '#ffc83a', '#5ae0a8', '#5ab0ff'][Math.floor(r() * 4)]!,
            `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`,
          )
        : rect(px - 6, py - 3, 12, 6, '#4a50a0', 'rx="2"')
    })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#14163e'], [0.5, '#2c3070'], [1, '#0e0f2c'])) +
    many(9, i =>
      rect(
        i * 110 - 10,
        0,
        100,
        330,
        linear(i * 110, 0, i * 110 + 100, 0, [0, '#242862'], [0.5, '#383e88'], [1, '#1c1f50']),
      ),
    ) +
    line('M0 60H960M0 300H960', '#4a50a0', 5) +
    panel(40, 82, 108, 130) +
    panel(268, 78, 130, 92) +
    panel(820, 190, 110, 110) +
    many(3, i =>
      line(
        `M${560 + i * 26} 0V${60 + i * 12}Q${560 + i * 26} ${96 + i * 12} ${620 + i * 20} ${96 + i * 12}H960`,
        mix('#6a74b8', '#ffb04a', i * 0.3),
        10,
      ),
    ) +
    rect(0, 330, W, 210, linear(0, 330, 0, 540, [0, '#3a3a7a'], [1, '#0e0f2c'])) +
    glow(480, 330, 460, '#ffb02e', 0.5) +
    host +
    table +
    body +
    laser +
    machine +
    line('M800 10L850 -30', '#8a94c0', 34) +
    vignette(0.5, '#050514')
  )
}
