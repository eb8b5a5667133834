import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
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
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { fade, scatter } from '../toon.ts'

const dusk: Lamp = { from: [0.3, -0.95], rim: '#ffe4c8', shade: '#3a2a6a', edge: 1, depth: 0.4 }

/** A tower of glass with a curved temple roof on top. */
const tower = (x: number, y: number, w: number, h: number, tone: string, seed: number) => {
  const r = dice(seed),
    tiers = 1 + Math.floor(r() * 3)
  return (
    rect(x - w / 2, y - h, w, h + 200, linear(0, y - h, 0, y, [0, tone], [1, light(tone, 0.3)])) +
    scatter(seed, Math.round((w * h) / 260), q =>
      rect(
        x - w / 2 + 4 + Math.floor(q() * (w / 9 - 1)) * 9,
        y - h + 8 + Math.floor(q() * (h / 11)) * 11,
        5,
        6,
        q() < 0.7 ? '#ffe0a0' : '#8af0f0',
        'opacity=".8"',
      ),
    ) +
    many(tiers, i => {
      const ry = y - h - i * 17,
        rw = w * (0.8 - i * 0.2)
      return (
        rect(x - rw * 0.4, ry - 15, rw * 0.8, 16, light(tone, 0.1)) +
        shape(
          `M${x - rw * 0.86} ${ry - 8}Q${x - rw * 0.4} ${ry - 12} ${x - rw * 0.3} ${ry - 24}H${x + rw * 0.3}Q${x + rw * 0.4} ${ry - 12} ${x + rw * 0.86} ${ry - 8}Q${x} ${ry - 2} ${x - rw * 0.86} ${ry - 8}Z`,
          mix(tone, '#c83a4a', 0.5),
        )
      )
    }) +
    line(`M${x} ${y - h - tiers * 17 - 6}v-18`, tone, 2)
  )
}
/** A wind turbine that floats over the city like a carp. */
const carp = (x: number, y: number, s: number, c: string) =>
  line(`M${x} ${y + 10 * s}L${x + 14 * s} ${y + 150 * s}`, '#5a3a7a', 0.8) +
  group(
    `translate(${x} ${y}) scale(${s})`,
    lit(
      dusk,
      1,
      shape(
        soft(
          '-46,0 -40,-16 -10,-20 24,-12 46,-4! 62,-18 70,-14! 62,0 70,16! 60,16 46,4! 24,14 -10,20 -40,16',
        ),
        c,
      ),
    ),
    oval(-34, 0, 9, 14, '#fff4e0'),
    oval(-34, 0, 4, 7, dark(c, 0.5)),
    many(3, i => line(`M${-16 + i * 16} ${-17 + i * 3}q10 ${17 - i * 3} 0 ${34 - i * 6}`, '#fff4e0', 4)),
  )

/** Dusk in a loft above the bay: from behind a huge white robot, round as a balloon, whom a boy hugs so that only his hands, his hair and his red shoes show; the window gives back the robot's face: two dots and a line. */
export default function balloonHug(): string {
  const white = '#fdf6f4',
    hoodie = '#2f4f9a',
    skin = '#f0bc94',
    hair = '#241a34'

  // ---- the city: a red bridge hung from a temple gate, hills, glass and curved roofs ----
  const gate = group(
    'translate(150 316) scale(.9)',
    shape('M-30 60V-96H-20V60ZM20 60V-96H30V60Z', '#d83a3f'),
    shape('M-46-116Q0-106 46-116L42-98Q0-92-42-98Z', '#b82a3a'),
    rect(-36, -82, 72, 9, '#d83a3f'),
    rect(-30, -44, 60, 7, '#d83a3f'),
  )
  const city =
    sky([0, '#5a3f9a'], [0.3, '#d8609a'], [0.52, '#ff9a7a'], [0.66, '#ffd8a0']) +
    sun(560, 300, 44, '#fff2c8', '#ffb070') +
    cloud(170, 130, 280, '#ffb8a8', '#c8609c', 3) +
    cloud(640, 170, 320, '#ffd0a8', '#e07898', 7) +
    ridge(4, 330, 46, '#b86aa8', '#f0a8a0') +
    rect(0, 338, 960, 80, linear(0, 338, 0, 400, [0, '#ffc8a0'], [1, '#c86a9a'])) +
    many(40, i =>
      rect((i * 137) % 960, 344 + ((i * 29) % 50), 20 + (i % 5) * 8, 1.6, '#fff0c8', 'opacity=".6"'),
    ) +
    line('M-20 300Q70 312 150 224Q320 360 470 224Q560 320 680 330', '#c83a4a', 3.4) +
    many(26, i =>
      line(
        `M${i * 26} 334V${i * 26 < 150 ? 300 - ((i * 26) / 150) ** 2 * 74 : i * 26 < 470 ? 224 + Math.sin(((i * 26 - 150) / 320) * Math.PI) * 82 : 224 + ((i * 26 - 470) / 210) * 108}`,
        '#c83a4a',
        1.2,
        'opacity=".7"',
      ),
    ) +
    rect(-10, 332, 700, 7, '#b82a3a') +
    gate +
    many(17, i => {
      const x = [30, 76, 118, 214, 262, 318, 376, 428, 540, 596, 640, 690, 738, 792, 836, 880, 936][i]!
      return tower(
        x,
        470,
        34 + (i % 4) * 9,
        70 + ((i * 53) % 90) + (x > 560 ? 70 : 0),
        ['#6a3f8a', '#5a3a86', '#7a4690'][i % 3]!,
        i + 3,
      )
    }) +
    carp(96, 66, 0.8, '#e8503f') +
    carp(300, 42, 0.5, '#f0a03a') +
    carp(890, 120, 0.62, '#e8503f')

  // ---- the robot from behind: everything is one soft balloon, the dusk shines through its edges ----
  const vinyl = (cx: number, cy: number, r: number) =>
    radial(cx, cy, r, [0, '#d8cce8'], [0.55, '#ece2f0'], [0.86, white], [1, '#ffe6d8'])
  const back =
    blur(12, oval(0, 396, 210, 20, '#1a0c3a', 'opacity=".6"')) +
    lit(
      dusk,
      3,
      shape(
        soft('-112,300! -20,312! -22,380 -50,394 -98,394 -122,372') +
          soft('112,300! 20,312! 22,380 50,394 98,394 122,372'),
        '#e0d4ea',
      ),
      shape(
        soft(
          '0,-26 60,-10 112,44 142,136 156,232 134,314 70,348 0,354 -70,348 -134,314 -156,232 -142,136 -112,44 -60,-10',
        ),
        vinyl(0, 190, 190),
      ),
      shape(soft('0,-92 36,-86 56,-62 52,-34 24,-18 -24,-18 -52,-34 -56,-62 -36,-86'), vinyl(0, -50, 56)),
    ) +
    line(
      'M-44-22Q0-8 44-22M-108 56Q-74 18 0 14Q74 18 108 56M-150 250Q0 300 150 250M0 14V286M-122 314Q-70 330-18 314M122 314Q70 330 18 314',
      '#b0a0c8',
      2.4,
      'opacity=".7"',
    ) +
    `<circle cx="64" cy="84" r="17" fill="none" stroke="#b0a0c8" stroke-width="2.4"/>` +
    oval(64, 84, 9, 9, '#d8cce8')
  const arms =
    lit(
      dusk,
      3,
      shape(
        soft('-98,22 -156,72 -194,160 -186,240 -154,264 -128,236 -124,150') +
          soft('98,22 156,72 194,160 186,240 154,264 128,236 124,150'),
        vinyl(0, 130, 200),
      ),
    ) + line('M-176 116Q-150 104-128 118M176 116Q150 104 128 118', '#b0a0c8', 2.4, 'opacity=".7"')
  /** A sleeve comes round the robot's side and does not reach far. */
  const grip = (s: number) =>
    lit(dusk, 1.8, limb(`${s * 160},196 ${s * 128},188 ${s * 104},194`, [36, 34, 30], hoodie)) +
    many(4, i =>
      limb(
        `${s * 108},${184 + i * 6.6} ${s * 86},${181 + i * 7.4} ${s * 74},${184 + i * 7.4}`,
        [9, 8.6, 7],
        skin,
      ),
    ) +
    line(`M${s * 112} 180V208`, dark(hoodie, 0.4), 4)
  const shoes =
    lit(
      dusk,
      1.8,
      shape(soft('-18,386! -16,362 0,358 6,386!') + soft('16,386! 10,360 26,360 38,374 40,386!'), '#e0423f'),
    ) + line('M-18 386H6M16 386H40', '#fff6ee', 5)

  // ---- the same two in the glass ----
  const mirrored =
    shape(soft('0,-92 40,-84 60,-58 54,-30 24,-16 -24,-16 -54,-30 -60,-58 -40,-84'), '#fff6f4') +
    shape(
      soft(
        '0,-14 64,0 112,48 142,136 156,232 134,314 70,348 0,354 -70,348 -134,314 -156,232 -142,136 -112,48 -64,0',
      ),
      linear(0, 0, 0, 340, [0, '#fff6f4'], [1, '#e8c8d8']),
    ) +
    shape(
      soft('-104,40 -160,96 -150,180 -84,214 -40,196 -70,150') +
        soft('104,40 160,96 150,180 84,214 40,196 70,150'),
      '#fffaf8',
    ) +
    oval(-26, -54, 8, 9.4, '#20142c') +
    oval(26, -54, 8, 9.4, '#20142c') +
    line('M-26-54H26', '#20142c', 3.4)
  const boyInGlass =
    shape(soft('-54,360! -58,220 -46,150 0,136 46,150 58,220 54,360!'), hoodie) +
    shape(
      soft(
        '-48,120! -60,92 -44,96! -50,64 -30,72! -18,46 0,64! 20,44 28,68! 50,60 44,88! 60,92 48,122! 20,142 -20,142',
      ),
      hair,
    ) +
    line('M-30 158Q0 178 30 158', '#1f3a7a', 6)

  const pane = 'M52 26H908V412H52Z'
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#33205a'], [1, '#1f1440'])) +
    clip(
      pane,
      city,
      // The face in the glass lies over darker houses, or it would drown in the sunset.
      blur(26, oval(716, 250, 150, 170, '#4a2468', 'opacity=".75"')),
      fade(0.74, group('translate(716 188) scale(.8)', mirrored, boyInGlass)),
      shape('M560 0H640L470 420H390ZM680 0H704L534 420H510Z', '#ffffff', 'opacity=".12"'),
    ) +
    line('M52 26H908V412H52ZM480 26V412', '#24163f', 12) +
    line('M56 30H904M56 30V408', '#8a5a9a', 2) +
    // Sill, floor with the warm light on it, a cat that does not care, the red charging case.
    rect(30, 408, 900, 18, '#5a3a78') +
    rect(30, 408, 900, 4, '#ffc8a8') +
    shape('M0 426H960V540H0Z', linear(0, 426, 0, 540, [0, '#5a3468'], [1, '#2a1848'])) +
    shape('M90 426H880L960 540H20Z', '#ff9a8a', 'opacity=".2"') +
    many(7, i => line(`M${100 + i * 130} 426L${-60 + i * 180} 540`, '#1f1240', 2.4, 'opacity=".6"')) +
    group(
      'translate(850 408)',
      lit(
        dusk,
        2,
        limb('-52,-8 -84,0 -96,20', [15, 14, 10], '#4a3444'),
        shape(soft('-58,0! -60,-30 -30,-44 10,-42 42,-34 52,-12 48,0!'), '#fff0e0'),
        shape(soft('-56,-16 -40,-40 -8,-43 -20,-22'), '#e8884a'),
        shape(soft('18,-30 20,-62! 34,-54 48,-54 62,-62! 62,-30 42,-14'), '#fff0e0'),
        shape(soft('20,-62! 34,-54 36,-38 19,-36'), '#4a3444'),
      ),
      line('M28-34Q33-30 38-34M46-34Q51-30 56-34M41-26Q44-22 47-26', '#3a2030', 2.2),
    ) +
    round(
      { from: 280, sun: '#ffc8a8', shade: '#3a0c3a', lit: 0.5, dim: 0.8 },
      6,
      shape(soft('70,520! 66,470 78,452! 184,452! 196,470 192,520! 176,528 86,528'), '#d8343f'),
    ) +
    rect(84, 462, 94, 8, '#ff8a7a', 'rx="4"') +
    oval(131, 494, 17, 17, '#fff6f4') +
    shape(soft('131,504! 119,492 121,485 127,485 131,490! 135,485 141,485 143,492'), '#d8343f') +
    glow(350, 300, 300, '#ffd0b8', 0.35) +
    group('translate(350 128) scale(1.02)', shoes, back, grip(-1), grip(1), arms) +
    vignette(0.5, '#120830')
  )
}
