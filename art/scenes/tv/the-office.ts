/*
 * Draws one comic office scene and returns it as a string of SVG markup. The parts are built as
 * strings first, and the last expression joins them from back to front, so later ones cover
 * earlier ones. The man and the desk are used twice, once plain and once enlarged inside the
 * jelly, which is what makes the block look transparent.
 */
import { face } from '../faces.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  letters,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { wavy } from '../surface.ts'

const neon: Glow = { from: 262, sun: '#f6fff4', shade: '#2c3050', lit: 0.7, dim: 0.75 },
  shirt = '#d8a02c'

/** A stapler from the side, 300 long, its foot at y = 0. */
const stapler = () =>
  round(neon, 4, shape(soft('-150,-12! 130,-12 150,-4 146,6! -150,6!'), '#2c2a3a')) +
  round(neon, 3, shape('M-128-34H128L136-18H-128Z', '#c4ccd8')) +
  line('M-118-27H122', '#ffffff', 3) +
  round(
    neon,
    6,
    shape(
      soft('-152,-8! -150,-52 -120,-72 -60,-78 60,-70 128,-56 150,-44 146,-32! -110,-36! -112,-10!'),
      '#34324a',
    ),
  ) +
  shape(soft('-110,-60 -60,-69 60,-62 122,-50 60,-54 -60,-60'), '#a8acd0', 'opacity=".8"') +
  oval(-132, -38, 9, 9, '#c4ccd8') +
  oval(-132, -38, 4, 4, '#5a5f78') +
  rect(112, -14, 28, 5, '#c4ccd8')

/** On an office desk a stapler stands inside a trembling block of yellow jelly; right behind it, half seen through it, a man with glasses and a mustard shirt stares in horror. Somebody parts the blinds behind him to watch. */
export default function stillLifeWithStapler(): string {
  // The ceiling starts at the wall's depth, z = 6, and runs 5.8 towards the eye at z = 0, so it
  // stops just in front of the camera. Its lamps sit on the 0.8 grid of the joints, two panels
  // wide and one deep.
  const r = dice(2005),
    cam = camera({ eye: [0, 1.5, 0], tilt: 1 }),
    wall = cam.wall(6, 2.7, -4)
  // ---- ceiling of panels, a window to the boss's room with its blinds ----
  const ceiling = cam.sheet([-4, 2.7, 6], [1, 0, 0], [0, 0, -1]),
    room =
      shape(wall('M0 0H8V3H0Z'), linear(0, 80, 0, 400, [0, '#b8c8c4'], [1, '#8aa0a4'])) +
      shape(ceiling('M0 0H8V5.8H0Z'), '#dce6e0') +
      line(ceiling(joints(0, 0, 8, 5.6, 0.8, 0.8)), '#a8b8b4', 2) +
      [1.6, 4.8]
        .map(x => many(3, i => shape(ceiling(tile(x, 0.8 + i * 1.6, 1.6, 0.8)), '#fffff4')))
        .join('') +
      [240, 700].map(x => haze(x, 20, 260, 90, '#ffffff', 0.7)).join('')
  // The watcher hangs at by + 94, close to the middle of the gap at by + 92, and is painted before
  // the slats, so they hide him except where they part.
  const [bx, by, bw, bh] = [676, 92, 236, 210],
    blinds =
      rect(bx - 9, by - 9, bw + 18, bh + 18, '#5a6470') +
      rect(bx, by, bw, bh, '#2a3444') +
      // He who watches: an eye, a nose, a grin in the gap.
      group(
        `translate(${bx + 104} ${by + 94}) scale(8.6)`,
        face({
          skin: '#eab890',
          hair: '#3a2a28',
          style: 'parted',
          mouth: 'grin',
          gaze: [-0.9, 0.3],
          turn: -0.5,
        }),
      ) +
      many(17, i => {
        // Slats 0 to 7 bend up and the rest down, with a bell curve that fades away from by + 92.
        // Slat 7 lies at by + 90.8 and gets about -20, slat 8 at by + 103.2 about 16, and slat 0
        // stays practically straight.
        const y = by + 4 + i * 12.4,
          gap = Math.exp(-(((y - by - 92) / 24) ** 2)),
          bend = (i < 7.4 ? -1 : 1) * gap * 20
        // The curve reaches half way to its control point, so doubling bend moves the middle of
        // the slat by bend itself.
        return line(
          `M${bx} ${y}H${bx + 36}Q${bx + 104} ${y + bend * 2} ${bx + 172} ${y}H${bx + bw}`,
          i % 2 ? '#e8eee8' : '#d4dcd8',
          9.4,
        )
      }) +
      line(`M${bx + 26} ${by}v${bh}M${bx + bw - 26} ${by}v${bh}`, '#8a98a0', 2)
  const files =
    rect(40, 196, 150, 190, linear(40, 0, 190, 0, [0, '#7a8a90'], [1, '#a0b0b0'])) +
    many(3, i => rect(50, 208 + i * 58, 130, 48, '#94a4a8') + rect(100, 222 + i * 58, 30, 7, '#4a5864')) +
    round(
      neon,
      8,
      shape(soft('74,196! 62,150 96,120 116,150 130,104 150,140 176,130 160,170 158,196!'), '#5a8a5a'),
    )

  // ---- the man; his lower half swims in the jelly ----
  const man =
    round(
      neon,
      16,
      shape(
        soft(
          '410,260! 340,284 244,300 190,340 162,400 156,480! 804,480! 798,400 770,340 716,300 620,284 550,260!',
        ),
        shirt,
      ),
    ) +
    many(9, i => line(`M${250 + i * 58} 320V480`, '#a8701c', 2, 'opacity=".4"')) +
    round(neon, 8, shape(soft('424,250! 536,250! 546,312 480,350 414,312!'), '#dc9a78')) +
    round(
      neon,
      5,
      shape('M414 284L480 346L450 392L386 308ZM546 284L480 346L510 392L574 308Z', light(shirt, 0.25)),
    ) +
    round(neon, 4, shape('M462 344H498L512 480H448Z', '#7a4434')) +
    group(
      'translate(480 168) scale(17.6)',
      face({
        skin: '#f0b894',
        hair: '#6a4430',
        style: 'parted',
        glasses: 'square',
        eyes: 'wide',
        gaze: [0, 0.8],
        mouth: 'shout',
        worry: 0.6,
        jaw: 1.06,
        iris: '#4a6a8a',
      }),
    )
  // He clings to the far edge of the desk.
  const fingers = (s: 1 | -1) =>
    many(4, i => {
      // For s = 1 the fingers stand at 792, 776.5, 761 and 747.5; s = -1 mirrors them about x =
      // 480.
      const x = 480 + s * (312 - i * 15.5 + (i === 3 ? 2 : 0))
      return (
        round(neon, 4, limb(`${x},388 ${x},${402 + (i % 3) * 3}`, [17, 16], '#f0b894')) +
        oval(x, 407 + (i % 3) * 3, 5, 4, '#ffdcc8')
      )
    })
  const desk =
    shape('M-10 396H970V560H-10Z', linear(0, 396, 0, 540, [0, '#e0cca8'], [1, '#b08a6a'])) +
    shape('M-10 396H970V403H-10Z', '#fff4da') +
    haze(480, 470, 420, 70, '#ffc83a', 0.55)

  // ---- the jelly ----
  const block = soft(
      '262,236! 300,222 480,215 660,222 698,236! 716,330 742,440 716,462 480,472 244,462 218,440 244,330',
    ),
    amber = '#f8b41c'
  // In here the desk is painted before the man, the reverse of the order outside, so his body
  // shows down to the foot of the jelly. The amber over both thickens from 0.5 at the top to 0.9
  // at the foot. The stapler comes after it and gets just a thin film of 0.1, so it stays clear
  // while the man grows dim. The outline is added outside the clip, which would cut off the outer
  // half of its stroke.
  const jelly =
    clip(
      block,
      wavy(
        { grain: 90, sway: 13, seed: 3 },
        group('translate(480 340) scale(1.1 1.04) translate(-480 -340)', desk, man),
      ),
      rect(
        200,
        200,
        560,
        290,
        linear(
          0,
          214,
          0,
          470,
          [0, '#ffe27a', 0.5],
          [0.4, amber, 0.66],
          [0.8, '#f49a10', 0.86],
          [1, '#ffd85a', 0.9],
        ),
      ),
      blur(12, shape(soft('300,300 480,270 660,300 690,420 480,450 270,420'), '#ffec9a', 'opacity=".35"')),
      group('translate(484 404) rotate(-4) scale(1.12)', stapler()),
      rect(200, 200, 560, 290, amber, 'opacity=".1"'),
      shape(
        soft('262,236! 300,222 480,215 660,222 698,236! 660,252 480,260 300,252'),
        '#fff2a8',
        'opacity=".75"',
      ),
      // Light gathers along the edges.
      blur(5, line('M232 440Q480 486 728 440', '#fff6b8', 13, 'opacity=".9"')),
      blur(3, line('M266 250Q250 340 232 432', '#fff2b0', 9, 'opacity=".8"')),
      blur(4, line('M694 250Q710 340 728 432', '#b85a08', 13, 'opacity=".7"')),
      many(26, () => {
        // Squaring the random number favours small bubbles: 0.5 gives a radius of 3.75, and the
        // largest stay below 9.
        const [x, y, s] = [240 + r() * 480, 262 + r() * 180, 2 + r() ** 2 * 7]
        return (
          oval(x, y, s, s, '#fff6c8', 'opacity=".5"') +
          oval(x - s * 0.3, y - s * 0.3, s * 0.3, s * 0.3, '#ffffff')
        )
      }),
      shape(soft('296,266! 350,260 330,300 316,404 284,416! 288,340'), '#ffffff', 'opacity=".38"'),
      shape(soft('372,262! 392,260 376,330 368,396! 362,330'), '#ffffff', 'opacity=".3"'),
    ) + line(block, '#d87a08', 2.6, 'opacity=".6"')
  // The strokes start 268 from the middle, just clear of the block's widest corner at 262. The t
  // command mirrors the control point, so the second half of a stroke swings the other way.
  const tremble = [-1, 1]
    .map(s =>
      many(3, i =>
        line(
          `M${480 + s * (268 + i * 17)} ${282 + i * 8}q${s * 13} 24 0 48t0 ${44 - i * 6}`,
          '#fffbe0',
          5 - i,
          `opacity="${0.85 - i * 0.2}"`,
        ),
      ),
    )
    .join('')

  // ---- a mug that praises the boss ----
  const write = (text: string, y: number, k: number) =>
    text
      .split('')
      .map((c, i) =>
        letters[c]
          ? group(
              `translate(${4 + (i - text.length / 2) * 13.4 * k} ${y}) scale(${k})`,
              line(letters[c], '#2a2434', 2.6),
            )
          : '',
      )
      .join('')
  // In write a letter takes 13.4 * k, counted around x = 4: BEST at 1.5 runs from -36.2 to 24.1. A
  // character that letters does not hold is skipped but keeps its space. The handle comes before
  // the body, which hides its ends.
  const mug = group(
    'translate(112 446) rotate(-2)',
    blur(6, oval(6, 62, 84, 13, '#4a2c34', 'opacity=".5"')),
    round(neon, 5, line('M62-30Q112-34 108 6Q104 40 58 36', '#f8f8f4', 15)),
    round(neon, 12, shape(soft('-68,-62! 68,-62! 66,40 58,62 0,70 -58,62 -66,40'), '#f8f8f4')),
    oval(0, -62, 68, 13, '#e0e4e0') + oval(0, -60, 59, 9.4, '#4a2a24'),
    write("WORLD'S", -33, 1.12),
    write('BEST', -8, 1.5),
    write('BOSS', 20, 1.5),
  )
  // The desk must follow the man to hide him below y = 396, and the fingers must follow the desk
  // to lie on it. The plate comes before the jelly that stands on it.
  return (
    room +
    files +
    blinds +
    man +
    desk +
    fingers(1) +
    fingers(-1) +
    blur(8, oval(490, 476, 330, 26, '#5a3424', 'opacity=".5"')) +
    round(neon, 5, oval(480, 468, 318, 32, '#f4f6f2')) +
    `<ellipse cx="480" cy="465" rx="286" ry="24" fill="none" stroke="#a8b4b8" stroke-width="2"/>` +
    jelly +
    tremble +
    mug +
    glow(480, 340, 380, '#ffd23a', 0.16) +
    vignette(0.36, '#1c2038')
  )
}
