import { type Lamp, lit } from '../actors.ts'
import { limb, profile } from '../folk.ts'
import {
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  mix,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const lamps: Lamp = { from: [0.35, -0.94], rim: '#ffe09a', shade: '#1c1450', edge: 1, depth: 0.55 }

/** Night on a lake: a girl and a young man in a little boat among hundreds of floating paper lanterns, her golden hair heaped up between the thwarts and over the side. */
export default function lanternLake(): string {
  const r = dice(33),
    shore = 300
  /** A paper lantern, lit from within; 0, 0 is its middle. */
  const lantern = (x: number, y: number, s: number, a = 1, turn = 0) =>
    glow(x, y + s * 0.4, s * 3.4, '#ffb048', 0.55 * a) +
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed()}) scale(${s.toFixed(2)})`,
      shape(
        'M-.72-.95Q0-1.25 .72-.95L.56 .95Q0 1.15-.56 .95Z',
        linear(0, -1, 0, 1, [0, '#ff9a4a', a], [0.55, '#ffd87a', a], [1, '#fffbd8', a]),
      ),
      s > 9
        ? line(
            'M-.72-.95Q0-.7 .72-.95M-.56 .95Q0 .72 .56 .95M-.2-1.1L-.16 1M.24-1.1L.2 1',
            '#e8783a',
            0.06,
            'opacity=".7"',
          ) +
            shape(
              'M0-.42L.1-.1L.4-.1L.16 .1L.24 .42L0 .22L-.24 .42L-.16 .1L-.4-.1L-.1-.1Z',
              '#ff8a4a',
              'opacity=".75"',
            )
        : '',
    )
  const far = scatter(8, 210, q => {
    const d = q(),
      x = q() * W,
      y = 20 + q() ** 0.8 * 268
    return oval(
      x,
      y,
      1.4 + d * 2.4,
      1.8 + d * 3.2,
      mix('#ff9a5a', '#fff0b0', q()),
      `opacity="${(0.5 + d * 0.5).toFixed(2)}"`,
    )
  })
  const middle = Array.from(
      { length: 34 },
      () => [r() * W, 20 + r() * 290, 5 + r() * 5, r() * 20 - 10] as const,
    ),
    near = [
      [96, 96, 30, -8],
      [238, 196, 19, 6],
      [366, 76, 23, 4],
      [560, 128, 17, -6],
      [700, 62, 27, 8],
      [846, 176, 36, -5],
      [900, 48, 16, 3],
      [160, 300, 15, 4],
      [640, 236, 13, 6],
    ] as const

  // ---- the island with its castle, windows alight ----
  const castle = group(
    'translate(500 306)',
    glow(0, -50, 210, '#ff9a5a', 0.6),
    shape(
      'M-130 0L-100-24L-84-22V-46H-66V-30L-50-34V-70L-44-84L-38-70V-50H-22V-96L-14-116L-6-96V-60H8V-112L18-138L28-112V-50H42V-78L49-94L56-78V-36H74V-52H90V-22L120-14L140 0Z',
      linear(0, -138, 0, 0, [0, '#7a5ab8'], [1, '#3a2f7a']),
    ),
    scatter(5, 46, q => rect(-96 + q() * 196, -8 - q() * 34, 2.6, 3.6, '#ffe08a')),
    line('M18-138V-150M-14-116V-126', '#c8a0f0', 1.6),
    shape('M18-150L32-146L18-142Z', '#ffd07a'),
  )
  const water =
    rect(0, shore, W, H - shore, linear(0, shore, 0, H, [0, '#a8589a'], [0.25, '#5a3a94'], [1, '#140f48'])) +
    // Reflections: long trembling strokes below each lantern.
    [...middle.map(m => [m[0], m[1], m[2]]), ...near.map(m => [m[0], m[1], m[2] * 0.9])]
      .map(([x, y, s]) => {
        const d = shore + (shore - y!) * 0.62 + 12
        return Array.from({ length: 5 }, (_, i) =>
          oval(
            x! + (r() - 0.5) * s!,
            d + i * s! * 0.9,
            s! * (1.1 - i * 0.16),
            s! * 0.24,
            '#ffc06a',
            `opacity="${0.62 - i * 0.1}"`,
          ),
        ).join('')
      })
      .join('') +
    scatter(14, 120, q => {
      const t = q() ** 1.4
      return oval(
        q() * W,
        shore + 4 + t * 230,
        6 + t * 34,
        0.8 + t * 1.8,
        q() < 0.5 ? '#ffcf8a' : '#8a6ad8',
        'opacity=".4"',
      )
    })

  // ---- the boat, seen from the side with its lantern at the bow ----
  const gold = '#f8c840',
    hull = soft(
      '-250,-56! -226,-8 -180,30 -90,44 90,44 180,30 226,-8 256,-66! 200,-34 90,-20 -90,-20 -196,-30',
    ),
    inside = soft('-250,-56! -180,-52 0,-46 180,-54 256,-66! 200,-30 90,-14 -90,-14 -196,-26')
  const strands = (d: string, c: string, w: number, o = '.8') => line(d, c, w, `opacity="${o}"`)
  const skin = '#ffc8a0'
  // She kneels on the left and looks up; her hair falls behind her and fills the boat.
  const girl =
    lit(
      lamps,
      2.4,
      shape(soft('-50,0! -56,-40 -30,-76 10,-78 52,-50 76,-30 70,0!'), '#a85ac8'),
      shape(soft('-24,-70! -28,-112 -16,-138 12,-140 24,-116 22,-72!'), '#c87ae0'),
      shape('M-14-140L4-116L16-140Z', '#ffe0f0'),
      limb('14,-126 44,-106 74,-124', [17, 14, 10], '#e8b0f0'),
      limb('68,-120 80,-134 84,-148', [11, 10, 7], skin),
      limb('-4,-136 0,-152', [13, 13], skin),
      group('translate(6 -172) rotate(-8) scale(.54)', profile({ skin, brow: '#8a5a2a', iris: '#3a8a4a' })),
      shape(
        soft(
          '30,-192 18,-208 -12,-206 -30,-184 -34,-140 -50,-90 -96,-50 -150,-40 -150,-4 -60,0 -14,-20 -6,-70 -14,-120 -8,-156 2,-186',
        ),
        gold,
      ),
    ) +
    strands('M18-200Q-18-198-22-150T-60-66T-140-22M8-190Q-8-170-12-130T-40-50T-110-12', '#ffeaa0', 4) +
    strands('M-24-176Q-28-120-54-80T-130-36', '#c8843a', 3)
  const man = lit(
    lamps,
    2.4,
    shape(soft('50,0! 60,-44 26,-76 -14,-78 -52,-44 -50,0!'), '#7a5a4a'),
    shape(soft('24,-68! 34,-116 24,-146 -10,-150 -26,-122 -24,-70!'), '#f4e8dc'),
    shape(soft('26,-66! 36,-116 26,-146 8,-150 4,-110 6,-68!'), '#3a7a9a'),
    limb('-14,-132 -44,-112 -56,-84', [20, 17, 12], '#f4e8dc'),
    oval(-58, -78, 8, 8, skin),
    limb('4,-146 0,-162', [15, 15], skin),
    group('translate(-4 -182) scale(-.56 .56)', profile({ skin, brow: '#5a3028' })),
    shape(soft('-28,-196 -22,-216 4,-222 26,-204 28,-172 16,-158 8,-176 -6,-198'), '#6a3a30'),
  )
  const coil = clip(
    'M-260-140H260V4H-260Z',
    lit(
      lamps,
      3,
      shape(soft('-170,6! -178,-34 -140,-62 -80,-58 -20,-44 40,-52 96,-44 130,-20 130,6!'), gold),
    ),
    strands(
      'M-170-14Q-110-66-40-26T120-20M-160-2Q-80-52 10-16T126-6M-168-28Q-130-58-80-44T40-34',
      '#ffeaa0',
      4.4,
    ) + strands('M-164-22Q-100-70-20-30T124-12M-150 2Q-60-34 40-6', '#c07a34', 3),
  )
  const overboard =
    lit(
      lamps,
      3,
      shape(
        soft(
          '-206,-34 -180,-48 -150,-38 -150,-4 -168,26 -176,60 -214,78 -290,84 -350,76 -300,66 -240,56 -206,30 -200,0',
        ),
        gold,
      ),
    ) +
    strands('M-178-40Q-172 0-190 40T-330 76M-164-36Q-162 10-180 46T-270 78', '#ffeaa0', 3.6) +
    strands('M-192-36Q-190 10-202 38T-290 72', '#c07a34', 2.6)
  const boat =
    blur(8, oval(0, 52, 250, 18, '#0a0830', 'opacity=".6"')) +
    shape(inside, '#4a2340') +
    group('translate(-86 -14) scale(1.02)', girl) +
    group('translate(112 -12) scale(1.02)', man) +
    coil +
    lit(lamps, 3, shape(hull, linear(0, -40, 0, 44, [0, '#b8683f'], [1, '#5a2a4a']))) +
    line('M-236-34Q-120 0 0 0T242-42M-214-10Q-110 20 0 20T220-14', '#4a2040', 2.6, 'opacity=".7"') +
    line('M-250-56Q-190-22 0-19T256-66', '#ffd08a', 5) +
    overboard +
    // Bow post with its own lantern.
    line('M250-62Q282-90 278-128Q276-146 258-144', '#8a4a3a', 7) +
    lantern(258, -114, 17)

  return (
    sky([0, '#160f4a'], [0.3, '#3f2a8a'], [0.56, '#c8648a']) +
    stars(6, 90, 200) +
    ridge(4, 296, 40, '#5a3f94', '#a85a94') +
    castle +
    far +
    water +
    fog(shore + 4, 30, '#ffb08a', 0.4) +
    middle.map(([x, y, s, t]) => lantern(x, y, s, 0.95, t)).join('') +
    near.map(([x, y, s, t]) => lantern(x, y, s, 1, t)).join('') +
    blur(20, oval(486, 470, 330, 40, '#ffb05a', 'opacity=".45"')) +
    group('translate(486 440) scale(1.06)', boat) +
    line(
      'M170 500Q240 492 300 500M690 502Q770 492 850 504M340 520Q480 508 640 520',
      light('#ffc06a'),
      3,
      'opacity=".6"',
    ) +
    lantern(790, 470, 22, 1, 8) +
    oval(790, 496, 26, 4, '#ffd08a', 'opacity=".7"') +
    lantern(70, 436, 26, 1, -6) +
    oval(70, 466, 32, 5, '#ffd08a', 'opacity=".7"') +
    vignette(0.5, '#0a0630')
  )
}
