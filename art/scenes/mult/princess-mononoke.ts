import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { blades, scatter } from '../toon.ts'

const mist: Lamp = { from: [0.5, -0.87], rim: '#e8fff8', shade: '#1c1450', edge: 1, depth: 0.5 },
  form: Glow = { from: 300, sun: '#f0fff8', shade: '#2a1a60', lit: 0.45, dim: 0.75 }

/** Before dawn in a primeval forest: a girl in a fur cape, her face behind a round red mask, rides a white wolf as big as a horse between giant roots; little white spirits with rattling heads watch from everywhere. */
export default function rattlingHeads(): string {
  // ---- trees older than people ----
  const trunk = (x: number, w: number, c: string, roots = 1.9) =>
    shape(
      soft(
        `${x - w * roots},560! ${x - w * 1.1},440 ${x - w * 0.72},280 ${x - w * 0.8},-30! ${x + w * 0.8},-30! ${x + w * 0.7},280 ${x + w * 1.2},440 ${x + w * roots},560! ${x + w * 0.5},500 ${x},560! ${x - w * 0.5},505`,
      ),
      linear(x - w, 0, x + w, 0, [0, dark(c, 0.3)], [0.65, c], [1, light(c, 0.18)]),
    )
  const backdrop =
    rect(
      0,
      0,
      W,
      H,
      radial(600, 170, 640, [0, '#e4fff0'], [0.28, '#98dcd4'], [0.6, '#4a84ac'], [1, '#241c5c']),
    ) +
    [60, 190, 330, 470, 610, 740, 880].map((x, i) => trunk(x, 22 + (i % 3) * 9, '#78b4c4', 1.6)).join('') +
    fog(400, 130, '#c8f4ec', 0.5, 3) +
    [130, 420, 800].map((x, i) => trunk(x, 44 + i * 8, '#4a6a9c')).join('') +
    fog(430, 110, '#a8e4e0', 0.4, 8) +
    lit(
      mist,
      4,
      rough(
        { grain: [26, 150], height: 0.8, from: 300, seed: 5 },
        trunk(-20, 130, '#3c3272', 1.7),
        trunk(968, 112, '#3c3272', 1.8),
      ),
    ) +
    // Moss and small ferns on the near trunks.
    scatter(4, 60, q => {
      const left = q() < 0.5,
        y = q() * 500
      return oval(
        left ? 60 + q() * 30 : 884 - q() * 26,
        y,
        8 + q() * 18,
        5 + q() * 9,
        ['#3f9a8a', '#6ac4a0', '#2f7a80'][Math.floor(q() * 3)]!,
      )
    })

  // ---- the spirits: a wobbly head, three holes, a body like a root ----
  const spirit = (x: number, y: number, s: number, tilt: number, rattle = false) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      glow(0, -50, 84, '#d8fff4', 0.5),
      round(
        form,
        3,
        limb('-7,-20 -9,-2', [9, 8], '#e8fbf4') + limb('7,-20 10,-2', [9, 8], '#e8fbf4'),
        limb('-10,-34 -22,-22 -20,-12', [7, 6, 5], '#e8fbf4') +
          limb('10,-34 20,-24 22,-14', [7, 6, 5], '#e8fbf4'),
        shape(soft('-10,-42 10,-42 13,-22 8,-12 -8,-12 -13,-22'), '#f4fffa'),
      ),
      group(
        `translate(0 -44) rotate(${tilt})`,
        round(form, 4, shape(soft('-14,-4 -27,-20 -24,-42 -6,-50 14,-46 28,-32 25,-12 12,-1'), '#fbfffd')),
        oval(-11, -26, 4.6, 6, '#1c1838') + oval(11, -29, 6, 5, '#1c1838') + oval(2, -13, 3.6, 5, '#1c1838'),
        rattle
          ? line(
              'M-36-44Q-44-28-36-12M-44-40Q-51-28-45-18M37-50Q46-34 39-16M45-44Q52-33 47-22',
              '#ffffff',
              2.4,
              'opacity=".9"',
            )
          : '',
      ),
    )

  // ---- the wolf: it prowls, the head lower than the shoulders ----
  const white = '#f2f7fc',
    shade = '#a8b8dc',
    /** Fur: a tufted outline, rounded by the light, with strokes along it. */
    pelt = (seed: number, at: string, tuft: number, count: number, box: number[]) => {
      const d = shag(at, tuft, count, 0.9)
      return round(form, 12, shape(d, white)) + clip(d, hairs(seed, 70, box, '#c8d6ee', 24, 2.2))
    },
    leg = (at: string, w: number[], color: string) => {
      const [x, y] = points(at).at(-1)!
      return (
        round(
          form,
          7,
          limb(at, w, color),
          shape(
            soft(
              `${x - 40},${y + 12} ${x - 34},${y - 8} ${x - 8},${y - 18} ${x + 18},${y - 6} ${x + 20},${y + 12}! ${x - 10},${y + 15}`,
            ),
            color,
          ),
        ) + line(`M${x - 27} ${y + 1}v11M${x - 13} ${y}v12`, '#7a8ac0', 2.6)
      )
    }
  const wolf =
    round(
      form,
      9,
      shape(shag('716,250 790,262 850,322 878,420 830,410 776,352 730,320', 9, 60, 0.9), shade),
    ) +
    leg('640,320 632,400 652,446 626,506', [80, 44, 27, 26], shade) +
    leg('372,340 330,410 318,450 290,506', [70, 42, 30, 27], shade) +
    leg('694,310 726,386 716,440 734,512', [104, 60, 30, 28], white) +
    pelt(
      3,
      '330,236 400,206 480,222 560,240 650,226 716,240 754,300 740,360 680,372 600,366 520,390 440,404 372,400 330,350 316,290',
      11,
      110,
      [380, 230, 370, 160],
    ) +
    leg('420,330 412,410 424,450 410,514', [88, 48, 32, 30], white) +
    // Throat, ruff and ears.
    round(form, 5, shape(soft('226,164! 222,112 240,76! 272,112 280,160!'), shade)) +
    pelt(
      5,
      '262,186 320,160 392,184 436,250 424,334 380,404 332,396 292,340 268,270',
      15,
      74,
      [270, 190, 150, 180],
    ) +
    round(form, 6, shape(soft('254,170! 262,112 290,66! 318,114 318,178!'), white)) +
    shape(soft('270,160! 274,118 290,88! 304,122 304,162!'), '#8a7ab8', 'opacity=".75"') +
    // Jaws apart, an old scar, an eye of gold.
    shape(soft('110,262! 170,266 240,262! 232,288 180,296 128,286'), '#8a2444') +
    round(form, 4, shape(soft('120,280! 160,290 220,270 250,262! 262,286 226,306 168,308 128,296'), shade)) +
    shape('M134 286L139 270L147 288ZM186 289L193 273L201 287Z', '#ffffff') +
    round(
      form,
      9,
      shape(
        soft(
          '92,252 98,232 126,220 166,208 192,178 230,154 278,152 316,178 322,226 296,262 250,272 204,268 160,266 112,268',
        ),
        white,
      ),
    ) +
    shape(
      'M112 266L120 288L128 267L138 277L146 267L156 280L163 267L174 278L182 267L194 279L202 268Z',
      '#ffffff',
    ) +
    shape(soft('84,244 92,224 114,220 124,232 112,250 96,254'), '#241c40') +
    oval(100, 230, 6, 3, '#ffffff', 'opacity=".7"') +
    shape(soft('182,206! 196,190 220,188 230,200! 208,212'), '#1c1438') +
    oval(206, 200, 9, 8, '#ffc83a') +
    oval(205, 200, 3, 7, '#1c1438') +
    line('M174 190Q200 170 236 178', '#8a9ac4', 6) +
    line('M150 224L190 232M134 240q4 4 0 8M148 244q4 4 0 8', '#9aa8cc', 3) +
    shape(soft('262,262! 240,296 262,290 258,318! 284,296 290,320! 306,280 304,250!'), white)

  // ---- the girl: cape of white fur, blue dress, the mask ----
  const skin = '#e8b494',
    red = '#c8323a'
  const girl = group(
    'translate(512 206) scale(.94)',
    // The spear, its point ahead of the wolf.
    lit(mist, 1.8, line('M120 40L-150-92', '#8a5a3c', 7)),
    lit(mist, 1.8, shape('M-146-96L-204-124L-152-80Z', '#dfeaf4')),
    line('M-140-87l-8 22M-136-85l0 24M-130-82l8 20', '#f4faff', 4),
    round(
      form,
      6,
      limb('14,10 -44,18 -34,92', [40, 34, 22], skin),
      shape(soft('-30,-70 20,-76 46,-30 50,26! 10,40 -36,30!'), '#34509c'),
      limb('-24,-58 -60,-40 -72,-60', [20, 17, 13], skin),
    ),
    shape(soft('-42,82! -26,80! -22,98 -32,110 -60,110 -62,102 -44,96'), '#5a3a4a'),
    line('M-44 70H-24M-46 60L-24 58', '#f4faff', 5),
    oval(-75, -66, 10, 10, skin),
    line('M-82-70l6 8M-76-74l6 8', dark(skin, 0.4), 2.4),
    // Cape with the ears of its owner.
    round(
      form,
      7,
      shape(soft('-46,-136! -62,-196 -34,-186 -14,-156!'), shade) +
        shape(soft('14,-156! 38,-192 58,-190 48,-132!'), shade),
      shape(
        shag(
          '-48,-130 -24,-164 20,-166 52,-134 60,-90 88,-40 106,40 62,56 44,-16 22,-60 -26,-62 -54,-90',
          9,
          80,
          0.6,
        ),
        '#dfe8f6',
      ),
    ),
    hairs(6, 26, [34, -60, 44, 84], '#b8c8e6', 20, 2.2),
    // Red clay, white rings for eyes, three teeth painted below.
    round(form, 6, shape(soft('-40,-112 -32,-142 -2,-154 28,-142 36,-112 28,-80 -2,-66 -32,-80'), red)),
    [-20, 16].map(x => oval(x, -118, 13, 14, '#fff6dc') + oval(x, -118, 7, 8, '#1c1438')).join(''),
    line('M-34-96Q-2-84 30-96', '#fff6dc', 4),
    shape('M-14-90L-8-76L-2-89L4-76L10-90Z', '#fff6dc'),
    line('M-2-152V-134M-14-150L-12-138M10-150L8-138', '#fff6dc', 4),
    line('M-40-112l-8 2M36-112l8 2', '#fff6dc', 3),
  )
  const root = (at: string, w: number[], c: string) =>
    lit(
      mist,
      3,
      rough({ grain: [90, 24], height: 0.7, from: 290, seed: 7 }, shape(ribbon(points(at), w, 30), c)),
    )
  return (
    backdrop +
    glow(600, 150, 300, '#f4fff4', 0.7) +
    spirit(176, 128, 0.5, 14) +
    spirit(806, 116, 0.56, -18, true) +
    // Branch that carries two of them.
    root('30,166 150,130 230,132', [26, 16, 6], '#4a3f84') +
    root('950,156 830,120 740,126', [30, 18, 6], '#4a3f84') +
    haze(520, 470, 420, 60, '#d8fff4', 0.5) +
    // The ground: a cushion of moss over roots.
    lit(
      mist,
      3,
      shape(
        soft('-20,500! 180,486 420,500 640,494 980,480! 980,580! -20,580!'),
        linear(0, 486, 0, H, [0, '#5ab4a0'], [1, '#1f4a70']),
      ),
    ) +
    scatter(2, 70, q =>
      oval(
        q() * W,
        494 + q() * 40,
        12 + q() * 24,
        4 + q() * 6,
        ['#7ad0b0', '#3f9a90', '#2f7a84'][Math.floor(q() * 3)]!,
        'opacity=".8"',
      ),
    ) +
    blur(7, oval(520, 522, 270, 12, '#12204c', 'opacity=".6"')) +
    wolf +
    girl +
    fog(520, 40, '#c4f0ea', 0.3, 4) +
    // Roots in front, moss on their backs.
    root('-30,470 120,450 260,500 420,556', [90, 70, 46, 20], '#3f3678') +
    root('990,440 860,452 740,500 600,560', [100, 76, 48, 20], '#3f3678') +
    scatter(8, 90, q => {
      const t = q(),
        left = q() < 0.5
      return oval(
        left ? t * 330 : 960 - t * 300,
        (left ? 428 + t * 74 : 416 + t * 92) + q() * 14,
        8 + q() * 16,
        4 + q() * 7,
        ['#3f9a8a', '#7accaa', '#2f7a80'][Math.floor(q() * 3)]!,
      )
    }) +
    spirit(118, 438, 1.2, -22, true) +
    spirit(206, 474, 0.8, 16) +
    spirit(846, 446, 1, 20, true) +
    spirit(760, 486, 0.72, -8) +
    spirit(918, 424, 0.66, -16) +
    spirit(470, 534, 0.86, 10) +
    blades(
      '#1c2458',
      ...Array.from({ length: 34 }, (_, i) => [
        i * 29 + ((i * 13) % 17),
        560,
        i * 29 + ((i * 37) % 60) - 26,
        508 - ((i * 23) % 34),
        9,
      ]),
    ) +
    scatter(12, 60, q =>
      oval(q() * W, q() * H, 1.4 + q() * 2.4, 1.4 + q() * 2.4, '#eafff4', 'opacity=".8"'),
    ) +
    vignette(0.48, '#120c38')
  )
}
