import { type Lamp, lit } from '../actors.ts'
import { shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  cloud,
  dark,
  dice,
  fog,
  group,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  ridge,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { scatter } from '../toon.ts'

/** Dawn over a Highland loch: a girl in a tartan shawl whistles, and her black sheepdog leaps over the dry-stone wall towards her with a lost lamb's bell in its mouth. */
export default function dogComesToTheLass(): string {
  const r = dice(660),
    lamp: Lamp = { from: [0.7, -0.7], rim: '#fff0c0', shade: '#2c2050', depth: 0.5 },
    warm: Glow = { from: 315, sun: '#fff0c0', shade: '#2c2050', lit: 0.6, dim: 0.8 }
  /** Cloth of crossing bands, a patch of it round x, y, cut to an outline. */
  const tartan = (d: string, x: number, y: number, turn: number) =>
    clip(
      d,
      shape(d, '#b8283c'),
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        many(15, i => {
          const at = (i - 7) * 27
          return (
            line(`M${at}-200V200M-200 ${at}H200`, '#1c4a44', 11, 'opacity=".6"') +
            line(`M${at + 13}-200V200M-200 ${at + 13}H200`, '#ffd86a', 1.7, 'opacity=".8"')
          )
        }),
      ),
    )
  // ---- the dog in full leap to the left, its shoulder at 0, 0 ----
  const ink = '#2a2438',
    white = '#fff4e4'
  /** A part of the coat: a tufted outline, rounded by the light, with strands that lie back in the wind. */
  const coat = (at: string, color: string, tuft = 5, count = 46) => {
    const d = shag(at, tuft, count, 0.1),
      pts = points(at),
      [x1, x2, y1, y2] = [0, 1].flatMap(k => [
        Math.min(...pts.map(p => p[k]!)),
        Math.max(...pts.map(p => p[k]!)),
      ]) as [number, number, number, number]
    return (
      round(warm, 9, shape(d, color)) +
      clip(
        d,
        many(Math.round((x2 - x1) * (y2 - y1) * 0.006), () => {
          const [x, y] = [x1 + r() * (x2 - x1), y1 + r() * (y2 - y1)]
          return line(
            `M${x.toFixed()} ${y.toFixed()}q10 ${(r() * 5).toFixed(1)} ${(16 + r() * 14).toFixed()} ${(2 + r() * 7).toFixed()}`,
            r() < 0.5 ? light(color, 0.3) : dark(color, 0.35),
            2,
            'opacity=".5"',
          )
        }),
      )
    )
  }
  const dog = group(
    'translate(628 232) rotate(-8) scale(.93)',
    coat('146,-14 190,-40 240,-52 286,-40 300,-22 262,-8 214,2 156,18', ink, 9, 40),
    coat('258,-50 290,-44 306,-24 280,-12 258,-14', white, 8, 18),
    coat('-10,12 -54,34 -98,38 -124,46 -122,58 -92,60 -44,60 8,44', dark(ink, 0.2), 3, 36),
    coat('130,2 172,34 216,44 254,68 250,80 206,72 160,60 120,40', dark(ink, 0.2), 3, 36),
    coat('-44,-42 10,-46 80,-36 142,-34 172,-8 160,28 118,32 60,22 14,46 -30,46 -58,10', ink, 7, 70),
    coat('-48,-46 -12,-50 10,-20 6,26 -20,58 -50,46 -70,8', white, 9, 40),
    coat('-14,8 -66,8 -112,-6 -146,-6 -150,6 -112,18 -62,36 -4,40', white, 3, 40),
    coat('112,-18 164,-14 184,16 214,40 262,50 264,62 212,66 162,46 114,36', ink, 4, 44),
    coat('216,42 262,49 266,62 214,66', white, 2, 20),
    // Head: white muzzle and blaze, one ear up, one tipped over by the wind.
    group(
      'translate(-74 -46) rotate(-6)',
      round(warm, 4, shape(soft('14,-30! 34,-66 58,-60 66,-40! 44,-38 36,-20!'), ink)),
      coat('36,-16 20,-40 -10,-38 -26,-20 -30,4 -10,26 22,32 46,14', ink, 5, 34),
      round(warm, 4, shape(soft('-8,-34! -2,-68 16,-74 30,-56! 38,-44 20,-28!'), light(ink, 0.08))),
      round(
        warm,
        4,
        shape(soft('-8,-36! -26,-20 -52,-2 -78,6 -84,16 -76,24 -48,28 -18,26 -4,10! -14,-8'), white),
      ),
      shape(soft('-46,26! -76,22! -72,34 -48,38 -26,32!'), '#c8384a'),
      shape(soft('-22,28! -46,36 -66,36 -60,44 -34,46 -14,36!'), white),
      oval(-82, 11, 8, 7, '#1a1424'),
      oval(-84, 8, 2.4, 1.6, '#ffffff'),
      oval(-22, -10, 6.4, 7, '#8a4a1c'),
      oval(-23, -10, 3.6, 4.4, '#120c1c'),
      oval(-25, -13, 2, 2, '#ffffff'),
      line('M-14-21Q-24-25-32-16', '#fff4e4', 3),
      // The bell on its ribbon.
      line('M-58 30Q-66 48-60 62', '#4a8ae0', 5),
      lit(lamp, 1.2, shape(soft('-74,92! -70,68 -60,60 -50,68 -46,92! -60,98'), '#f0b83a')),
      oval(-60, 98, 5, 5, '#8a5a1c'),
    ),
    line('M-34-24Q-50 4-40 30', '#4a8ae0', 8),
  )
  // ---- the girl, near us and from behind: red hair in the wind, shawl of tartan ----
  const shawl = soft('176,262 230,250 286,264 330,330 346,430 356,560! 96,560! 108,430 126,330'),
    girl =
      round(warm, 10, shape(soft('196,224! 262,224! 270,280! 190,280!'), '#f0b890')) +
      round(warm, 14, tartan(shawl, 226, 400, 22)) +
      line(
        'M232 262Q222 390 236 545M160 300Q140 420 142 545M300 300Q316 420 316 545',
        '#5a1030',
        4,
        'opacity=".45"',
      ) +
      many(34, i => line(`M${100 + i * 7.6} 536v14`, '#ffd86a', 2.4)) +
      // Two fingers at her lips; the elbow stands out.
      round(
        warm,
        9,
        tartan(soft('262,262! 300,338! 350,318 404,276 420,244! 398,216! 350,246 310,262'), 356, 256, 40),
      ) +
      round(
        warm,
        5,
        shape(soft('392,220! 372,190 330,170 310,166 300,178 318,190 350,206 376,244!'), '#f0b890'),
      ) +
      round(
        warm,
        12,
        shape(soft('230,90 282,108 300,158 288,212 256,246 204,246 172,212 160,158 180,108'), '#f0b890'),
      ) +
      round(
        warm,
        10,
        shape(
          soft(
            '232,78 286,94 306,144 296,196 270,224! 258,262 240,300 218,262 182,232 150,238 112,222! 136,206 150,176 154,124 182,92',
          ),
          '#c8481c',
        ),
      ) +
      many(15, i => {
        const t = i / 14
        return line(
          `M${206 + t * 50} 84Q${156 + t * 150} 150 ${134 + t * 140 - (t < 0.4 ? 12 : 0)} ${218 + t * 10 + (i % 3) * 6}`,
          i % 2 ? '#ff9a4a' : '#8a2418',
          2.4,
          'opacity=".55"',
        )
      }) +
      round(warm, 5, shape(soft('176,88 200,52 246,44 288,66 298,96! 240,84 180,104!'), '#2a5a7a')) +
      oval(236, 46, 13, 12, '#ff7a5a')
  const stone = (x: number, y: number, w: number, h: number) => {
    const c = ['#8a86a8', '#a89ab0', '#76789c', '#b8a8b4'][Math.floor(r() * 4)]!
    return round(
      warm,
      4,
      shape(
        soft(
          `${x},${y + h * 0.3} ${x + w * 0.2},${y} ${x + w * 0.8},${y + 2} ${x + w},${y + h * 0.4} ${x + w * 0.9},${y + h} ${x + w * 0.1},${y + h}`,
        ),
        c,
      ),
    )
  }
  const wall =
    shape('M330 404H980V500H330Z', '#3c3560') +
    many(5, j => {
      let x = 310 - (j % 2) * 22,
        art = ''
      while (x < 935) {
        const w = 34 + r() * 44
        art += stone(x, 388 + j * 22, w, 24)
        x += w - 1
      }
      return art
    })
  const sheep = (x: number, y: number, s: number, flip = 1) =>
    group(
      `translate(${x} ${y}) scale(${s * flip} ${s})`,
      line('M-12 8V22M-4 9V22M10 8V22M16 6V22', '#3a3048', 3.4),
      many(9, i =>
        oval(-16 + (i % 5) * 9, -4 - (i > 4 ? 8 : 0) + (i % 2) * 3, 9, 8, i % 2 ? '#fff6e8' : '#e0d4e4'),
      ),
      shape(soft('-24,-12 -34,-10 -38,0 -30,4 -22,0'), '#3a3048'),
    )
  return (
    sky([0, '#7aa8e0'], [0.35, '#c8bce8'], [0.58, '#ffd8c0'], [1, '#ffe8c8']) +
    sun(716, 150, 26, '#fffbe8', '#ffe0a0') +
    cloud(190, 90, 260, '#fff0ec', '#b8a4dc', 3, 0.9) +
    cloud(860, 74, 220, '#fff6ec', '#c0a8dc', 8, 0.85) +
    mountain(470, 300, 150, 420, '#f4d4dc', '#a49cd8', 3) +
    mountain(880, 300, 172, 460, '#f8d8d8', '#9c94d4', 7) +
    mountain(660, 300, 112, 380, '#f0ccd8', '#9490d0', 5) +
    mountain(60, 300, 140, 420, '#ecc8d8', '#948ccc', 8) +
    ridge(5, 290, 34, '#8a86c4', '#b894c4') +
    fog(282, 34, '#fff0e4', 0.5, 4) +
    // The loch with a ruined tower on its island.
    shape('M-10 296H970V372H-10Z', linear(0, 296, 0, 372, [0, '#ffe0c8'], [1, '#8a9ad4'])) +
    many(40, () => oval(430 + r() * 520, 300 + r() * 60, 10 + r() * 40, 1.3, '#fffbe8', 'opacity=".6"')) +
    group(
      'translate(450 300)',
      shape(soft('-70,6 -40,-8 10,-12 60,2 74,8'), '#5a5a90'),
      shape('M-26-6V-60L-18-54L-10-62L-2-54L6-60V-6ZM6-6V-30L30-34V-6Z', '#4a4a80'),
      oval(-9, -36, 3, 5, '#ffd890'),
    ) +
    shape(
      soft('-20,352! 200,330 480,360 760,344 980,366! 980,560! -20,560!'),
      linear(0, 340, 0, 540, [0, '#8aa860'], [0.5, '#5c8450'], [1, '#34563c']),
    ) +
    sheep(820, 368, 1.1) +
    sheep(886, 378, 1.3, -1) +
    sheep(742, 372, 1.0, -1) +
    sheep(424, 374, 0.9) +
    // Heather in flower.
    scatter(6, 260, q => {
      const y = 362 + q() ** 0.8 * 60,
        s = 2 + ((y - 350) / 60) * 3
      return oval(
        q() * 960,
        y,
        s * 1.6,
        s,
        ['#c86ac0', '#e08ad0', '#9a4aa4'][Math.floor(q() * 3)]!,
        'opacity=".8"',
      )
    }) +
    wall +
    blur(8, oval(650, 396, 170, 9, '#1c1838', 'opacity=".5"')) +
    beam([716, 150], [420, 520], 40, 420, '#fff0c0', 0.3, 12) +
    dog +
    // Bits of turf fly from its hind paws.
    many(9, i =>
      oval(880 + r() * 50, 300 + r() * 60, 3 + r() * 4, 2 + r() * 3, i % 2 ? '#4a6a3c' : '#c86ac0'),
    ) +
    shape(
      soft('-20,500! 240,470 520,500 760,486 980,500! 980,560! -20,560!'),
      linear(0, 480, 0, 540, [0, '#6a8c48'], [1, '#2c4a38']),
    ) +
    scatter(16, 300, q => {
      const x = q() * 960,
        y = 488 + q() * 54,
        c = ['#d078c8', '#f0a0dc', '#9a4aa4', '#7a9a4c'][Math.floor(q() * 4)]!
      return line(
        `M${x.toFixed()} ${(y + 12).toFixed()}q${(q() * 6 - 3).toFixed(1)}-10 ${(q() * 10 - 5).toFixed(1)}-${(16 + q() * 12).toFixed(1)}`,
        c,
        4.4,
        'opacity=".85"',
      )
    }) +
    haze(232, 540, 220, 40, '#2c2050', 0.5) +
    girl +
    vignette(0.28, '#2c2050')
  )
}
