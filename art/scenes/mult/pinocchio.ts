import { type Lamp, lit } from '../actors.ts'
import { limb, profile } from '../folk.ts'
import { emerge, type Glow, round } from '../form.ts'
import {
  beam,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { chain } from '../props.ts'
import { rough } from '../surface.ts'
import { sample, scatter, spark } from '../toon.ts'

const star: Glow = { from: 318, sun: '#e8fff4', shade: '#1a1038', lit: 0.75, dim: 0.8 },
  edge: Lamp = { from: [0.7, -0.7], rim: '#d8fff4', shade: '#180c30', edge: 0.9, depth: 0.5 },
  wood = '#e0a468'

/** In the waggon of a puppet showman hangs a cage, and a wooden puppet sits in it: it has shut its eyes for shame, for its nose has grown out between the bars into a branch with leaves and a nest, on which a cricket with top hat and umbrella walks like a rope dancer. A star shines in. */
export default function hisNoseOutgrowsTheCage(): string {
  // ---- the waggon: boards, a little window, puppets on their strings ----
  const [sx, sy] = [800, 96]
  const waggon =
    rough(
      { grain: [26, 300], height: 0.4, seed: 9 },
      rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#3a1f4a'], [0.6, '#5a3458'], [1, '#3a2448'])),
    ) +
    many(12, i => line(`M${i * 86 - 20} 0V540`, '#1c0f30', 4, 'opacity=".6"')) +
    rect(700, 20, 196, 160, '#8a4a34', 'rx="70"') +
    clip(
      'M714 100Q714 34 798 34Q882 34 882 100V166H714Z',
      sky([0, '#1a2a7a'], [0.3, '#3a6ac8']),
      stars(5, 260, 170),
      glow(sx, sy, 110, '#d0fff0', 1),
      spark(sx, sy, 44, '#ffffff'),
      spark(sx, sy, 22, '#ffffff', `transform="rotate(45 ${sx} ${sy})"`),
    ) +
    line('M714 166H882', '#ffc87a', 6) +
    beam([sx, sy + 20], [330, 420], 60, 330, '#c8fff0', 0.34, 12)
  const puppet = (x: number, y: number, k: number, coat: string, hat: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      line('M-12-42V-300M12-42V-300M-46 20V-300M46 10V-300', '#c8b8d0', 1.6, 'opacity=".6"'),
      lit(
        { ...edge, depth: 0.3 },
        2,
        shape(soft('-20,-70! 0,-104 20,-70! 0,-62'), hat),
        oval(0, -46, 22, 25, '#7a5660'),
        shape(soft('-24,-20! 24,-20! 34,50! -34,50!'), coat),
        limb('-22,-12 -40,10 -46,34', [13, 11, 9], coat),
        limb('22,-12 44,0 46,24', [13, 11, 9], coat),
        limb('-14,48 -18,84 -14,116', [14, 12, 10], dark(coat, 0.3)),
        limb('14,48 20,84 26,114', [14, 12, 10], dark(coat, 0.3)),
      ),
      oval(-8, -48, 3, 3.6, '#2a1430') +
        oval(8, -48, 3, 3.6, '#2a1430') +
        line('M-8-34Q0-29 8-34', '#8a2a3a', 3),
    )
  const others =
    puppet(560, 410, 0.92, '#5a2a4c', '#3a3a70') +
    puppet(690, 450, 0.92, '#2c4460', '#6a3a44') +
    puppet(902, 410, 0.92, '#54404a', '#54284e') +
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#2a1440', 0], [1, '#1a0c30', 0.5]))

  // ---- the boy: wood with joints, hat with a feather, blue bow ----
  const [hx, hy] = [268, 268]
  const bright = light(wood, 0.1)
  const boy =
    round(star, 14, shape(soft('170,580! 176,470 212,410 270,396 328,410 356,470 366,580!'), '#ffd23a')) +
    round(star, 10, shape(soft('170,580! 174,470 206,416 240,406! 250,470 252,580!'), '#3a2a3c')) +
    round(star, 10, shape(soft('366,580! 362,480 336,420 312,408! 300,470 300,580!'), '#3a2a3c')) +
    round(star, 7, rect(252, 350, 34, 56, dark(wood, 0.15))) +
    line('M252 374H286', dark(wood, 0.6), 3) +
    // A bow as large as his chest.
    round(
      star,
      6,
      shape(soft('270,414! 226,378 196,392 196,436 226,446!'), '#2f7ae0'),
      shape(soft('274,414! 318,378 348,392 348,436 318,446!'), '#2f7ae0'),
      oval(272, 414, 17, 19, '#3a8af0'),
    ) +
    group(
      `translate(${hx} ${hy}) scale(1.96)`,
      round(star, 6, shape(soft('-6,-46! -40,-40 -54,-10 -48,26 -30,42! -18,20 -6,2'), '#2a1c34')),
      profile({ skin: wood, mouth: 'oh', brow: '#2a1c34', iris: '#2a5ac8' }),
      // He squeezes his eyes shut for shame.
      oval(29, 0, 20, 20, radial(29, 0, 20, [0, bright], [0.75, bright], [1, bright, 0])),
      line('M18 3Q28 11 38 2M18 3l-4-3M22 7l-3 4M28 8l0 5', '#2a1c34', 3),
      // Grain, and the hinge of the jaw.
      line('M-16-30Q6-38 30-30M-20-20Q0-28 14-24M-26 30Q-6 26 8 44', dark(wood, 0.35), 1.4, 'opacity=".5"'),
      line('M24 22Q18 34 22 46', dark(wood, 0.6), 2),
      round(star, 4, oval(-12, 8, 9, 12, wood)),
      oval(-12, 8, 2.6, 2.6, dark(wood, 0.6)),
      round(
        star,
        5,
        shape(
          soft('30,-34! 34,-46 10,-56 -20,-50 -40,-34 -44,-10! -30,-16 -22,4! -14,-14 -4,-22! 10,-28'),
          '#2a1c34',
        ),
      ),
      group(
        'translate(1 13) rotate(4)',
        round(star, 6, shape(soft('-48,-34! -38,-72 -8,-90 26,-76 36,-40! -6,-52'), '#ffc82a')),
        round(star, 4, shape(soft('-50,-28! -40,-44 -4,-54 36,-42! 38,-32! -4,-42 -38,-30'), '#2f7ae0')),
        round(
          star,
          4,
          shape(soft('-66,-20! -50,-40 -10,-50 34,-42 56,-28! 30,-32 -4,-38 -40,-26'), '#ffd84a'),
        ),
        round(
          star,
          3,
          shape(soft('-26,-44! -50,-66 -70,-100 -64,-112! -44,-98 -30,-76 -20,-50!'), '#e8382f'),
        ),
        line('M-26-48Q-50-74-64-108', '#ffb0a0', 1.6),
      ),
    )

  // ---- the nose ----
  const way = points('352,284 440,272 540,262 640,268 740,244 850,232'),
    leaf = (x: number, y: number, t: number, s: number) =>
      group(
        `translate(${x} ${y}) rotate(${t}) scale(${s})`,
        line('M-14 0H4', '#7a5a34', 3.4),
        round(
          { ...star, shade: '#0a3a3a' },
          3,
          shape(soft('0,0! 14,-13 32,-12 46,0! 32,12 14,12'), '#5ac85a'),
        ),
        line('M2 0H38', '#c8f0a0', 1.6),
      )
  const branch =
    emerge(
      [350, 284],
      [364, 282],
      round(
        star,
        6,
        shape(ribbon(way, [36, 32, 28, 25, 19, 5], 40, true), wood),
        shape(ribbon(points('640,268 690,300 736,330'), [20, 12, 3], 12), wood),
        shape(ribbon(points('716,248 750,206 800,196'), [15, 10, 3], 12), wood),
      ),
    ) +
    line('M380 276Q460 266 540 258M400 286Q500 272 620 270', dark(wood, 0.4), 1.8, 'opacity=".6"') +
    oval(482, 268, 7, 5, dark(wood, 0.35), 'opacity=".7"') +
    [
      [736, 330, 40, 1],
      [704, 308, 96, 0.8],
      [690, 298, -20, 0.8],
      [800, 196, -14, 1],
      [770, 198, -78, 0.8],
      [850, 232, 8, 1.1],
      [820, 236, 66, 0.9],
      [790, 238, -46, 0.8],
      [560, 256, -66, 0.7],
    ]
      .map(([x, y, t, s]) => leaf(x!, y!, t!, s!))
      .join('')
  const chick = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s} 1)`,
      shape('M4-12L17-27L12-9ZM9-10L24-15L11-3Z', '#ffb02e'),
      round(star, 4, oval(0, -2, 14, 15, '#4a9af0')),
      oval(3, -7, 2.6, 3.2, '#0c0824'),
      oval(2.4, -8, 0.9, 0.9, '#ffffff'),
    )
  const nest =
    chick(720, 208, -1) +
    chick(748, 206, 1) +
    round(star, 6, shape(soft('690,216! 734,226 778,214! 768,242 734,254 702,244'), '#a8743f')) +
    scatter(6, 26, r => {
      const x = 696 + r() * 74,
        y = 220 + r() * 26
      return line(
        `M${x - 14} ${y}q14 ${r() * 10 - 2} 28-3`,
        r() < 0.5 ? '#e8b878' : '#6a4430',
        2,
        'opacity=".8"',
      )
    })

  // ---- the cricket: one foot before the other ----
  const cricket = group(
    'translate(566 252) scale(1.24)',
    line('M-2-34Q-20-26-16-4M4-34Q18-24 12-2', '#4a8a4a', 5),
    round(
      star,
      2,
      shape(soft('-24,-4! -14,-9 -6,-3! -8,2 -24,2'), '#c8482f'),
      shape(soft('6,-3! 12,-8 24,-3! 24,3 6,3'), '#c8482f'),
    ),
    round(star, 5, shape(soft('-12,-72! 12,-72! 16,-46 10,-30! 0,-34 -14,-18! -20,-26 -15,-50'), '#2a3a6a')),
    shape('M2-70L12-70L9-46L4-44Z', '#ffb84a'),
    round(star, 3, limb('-10,-66 -30,-60 -42,-70', [8, 7, 6], '#2a3a6a')),
    oval(-45, -72, 5, 5, '#ffffff'),
    // The umbrella keeps his balance.
    line('M34-58V-128', '#5a3a3a', 3.4),
    line('M34-58Q34-48 42-50', '#5a3a3a', 3.4),
    round(
      star,
      5,
      shape(
        soft(
          '-22,-118! -8,-148 34,-162 76,-148 90,-118! 76,-124 62,-118! 48,-124 34,-118! 20,-124 6,-118! -8,-124',
        ),
        '#e8382f',
      ),
    ),
    line('M6-118Q14-150 34-160M62-118Q54-150 34-160', '#8a1430', 2),
    round(star, 3, limb('10,-66 26,-60 33,-72', [8, 7, 6], '#2a3a6a')),
    oval(34, -75, 5.4, 5.4, '#ffffff'),
    round(star, 5, shape(soft('0,-102 15,-96 18,-84 10,-72 -8,-72 -16,-84 -13,-97'), '#8ad05a')),
    oval(7, -90, 4.6, 5.4, '#ffffff') +
      oval(8.6, -89, 2.2, 3, '#1a1030') +
      line('M4-78Q10-75 14-80', '#3a5a2a', 2),
    round(star, 3, shape(soft('-14,-100! -12,-126! 12,-126! 13,-100!'), '#3a5ab8')),
    line('M-13-105H13', '#ffc84a', 4),
    line('M-22-99Q0-104 22-99', '#3a5ab8', 5),
  )

  // ---- the cage: bars behind him and before him ----
  const [cx, top, foot] = [252, 96, 500]
  const bars = (list: number[], c: string, w: number, bulge: number) =>
    list
      .map(t => {
        const x = cx + t * 196
        return lit(
          { ...edge, depth: 0.2 },
          1.4,
          shape(
            ribbon(
              points(
                `${cx},${top - 34} ${cx + t * 130},${top + 4} ${x},${top + 92} ${x + t * bulge},330 ${x},${foot}`,
              ),
              [w, w, w, w, w],
              30,
            ),
            c,
          ),
        )
      })
      .join('')
  const ring = (y: number, ry: number, w: number, front: boolean) =>
    lit(
      { ...edge, depth: 0.2 },
      1.6,
      line(`M${cx - 198} ${y}A198 ${ry} 0 0 ${front ? 0 : 1} ${cx + 198} ${y}`, '#c8923a', w),
    )
  const cage = {
    back: bars([-0.7, -0.24, 0.24, 0.7], '#5a4050', 6, 6) + ring(190, 20, 7, false),
    front:
      bars([-1, -0.62, 0.04, 0.56, 1], '#d8a040', 10, 10) +
      ring(190, 22, 9, true) +
      ring(foot - 14, 30, 18, true) +
      round(star, 5, oval(cx, top - 38, 24, 14, '#e8b04a')) +
      `<circle cx="${cx}" cy="${top - 62}" r="15" fill="none" stroke="#e8b04a" stroke-width="7"/>`,
  }
  // A white glove holds on to a bar.
  const palm = round(star, 6, shape(soft('312,404 346,394 358,420 356,460 336,476 310,466'), '#fffdf8')),
    fingers = many(4, i =>
      round(
        star,
        4,
        limb(
          `${344 + (i % 2)},${404 + i * 17} ${370},${400 + i * 17} ${386},${406 + i * 17}`,
          [17, 18, 15],
          '#fffdf8',
        ),
      ),
    )
  return (
    waggon +
    others +
    glow(300, 300, 330, '#a8f0e0', 0.22) +
    chain(cx, -10, top - 70, 13, '#a87a3a') +
    cage.back +
    shape(
      `M${cx - 198} ${foot - 14}A198 30 0 0 0 ${cx + 198} ${foot - 14}A198 26 0 0 0 ${cx - 198} ${foot - 14}Z`,
      '#3a2440',
    ) +
    clip(`M0 0H${W}V${foot}H0Z`, boy) +
    palm +
    cage.front +
    fingers +
    branch +
    nest +
    cricket +
    sample(points('780,120 700,170 640,330 500,380 420,330'), 30)
      .map(([x, y], i) =>
        spark(x + ((i * 37) % 40) - 20, y + ((i * 53) % 40) - 20, 3 + (i % 4) * 2.4, '#e8fff4'),
      )
      .join('') +
    rect(0, 0, W, H, radial(460, 260, 640, [0.5, '#0c0824', 0], [1, '#0c0824', 0.55])) +
    vignette(0.25, '#0c0824')
  )
}
