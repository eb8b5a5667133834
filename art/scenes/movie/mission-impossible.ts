import type { Lamp } from '../actors.ts'
import { grip, hand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { camera, joints, tile } from '../room.ts'

const white: Glow = { from: 250, sun: '#cfe8ff', shade: '#04050e', lit: 0.5, dim: 0.7 },
  amber: Glow = { from: 215, sun: '#ffc070', shade: '#120a1e', lit: 0.9, dim: 0.9 },
  lamp: Lamp = { from: [0, -1], rim: '#ffffff', shade: '#3a2440', depth: 0.5 }

/** A man in black seen from straight above, hanging face down with arms and legs spread; about 440 high round his belt. */
function hanging(): string {
  const cloth = '#23263a',
    harness = 'M-38-112Q-16-60 0-6Q16-60 38-112M-42 6Q0 18 42 6M-2 10Q-24 50-46 66M2 10Q24 50 46 66'
  return (
    // Feet and hands stick out of the black.
    pair(
      () =>
        group(
          'translate(92 196) rotate(-14)',
          round(white, 5, shape(soft('-13,-12 12,-12 15,12 12,38 0,46 -12,38 -15,12'), '#10111c')),
        ) + group('translate(152 -178) rotate(-74) scale(.44)', hand(lamp, '#e8b48c')),
    ) +
    round(
      white,
      11,
      shape(both('0,-128 22,-126 50,-116 60,-90 52,-40 42,10 46,46 30,66 0,70'), cloth),
      pair(
        () =>
          shape(ribbon(points('38,-98 84,-104 122,-120 152,-176'), [42, 40, 35, 21], 24, true), cloth) +
          shape(ribbon(points('22,40 46,100 70,144 92,200'), [52, 48, 38, 25], 24, true), cloth),
      ),
    ) +
    pair(() => line('M44 96q12-8 24-8M62 134q10-6 20-5M92-116q5 8 3 15', '#7a90b8', 2, 'opacity=".5"')) +
    // The harness, its buckle in the small of the back.
    line(harness, '#05060c', 10) +
    line(harness, '#7a8ab4', 1.6) +
    round(white, 3, oval(0, 4, 12, 12, '#b8c4dc')) +
    // The head, seen on its crown.
    round(white, 6, shape(both('0,-142 17,-138 18,-118 0,-112'), '#d8a07c')) +
    pair(() => oval(29, -160, 5, 8, '#e8b48c')) +
    round(white, 9, shape(both('0,-204 20,-199 31,-176 29,-152 17,-133 0,-130'), '#3a2622')) +
    line(
      'M-4-178Q-18-180-22-160M-2-180Q10-194 20-178M0-176Q14-170 16-150M-3-174Q-8-156-4-140',
      '#9a7058',
      2,
      'opacity=".7"',
    )
  )
}

/** From a ventilation shaft we look straight down into a dazzling white vault: a man in black hangs face down on a rope, arms and legs spread, above the keyboard of a lonely computer; gloved hands hold the rope beside us, and a rat looks on. */
export default function fromTheShaft(): string {
  const cam = camera({
      eye: [0, 5.2, 0],
      tilt: 90,
      zoom: 0.8,
      shades: { top: 0, left: -0.1, right: -0.1, front: -0.1, back: -0.1 },
    }),
    [w, d] = [2.5, 1.34],
    floor = cam.floor(0, -w, d),
    walls = [
      cam.leftWall(-w, 4.4, -d),
      cam.rightWall(w, 4.4, d),
      cam.wall(d, 4.4, -w),
      cam.sheet([w, 4.4, -d], [-1, 0, 0], [0, -1, 0]),
    ]
  const hole = 'M92 30Q60 30 60 62V478Q60 510 92 510H868Q900 510 900 478V62Q900 30 868 30Z'
  return (
    rect(0, 0, 960, 540, '#dcecf8') +
    walls
      .map((on, i) => {
        const long = i < 2 ? d * 2 : w * 2
        return (
          shape(on(tile(0, 0, long, 4.4)), ['#c4dcf0', '#d4e6f4', '#b4d0e8', '#e4f0fa'][i]!) +
          line(on(joints(0, 0, long, 4.4, long / (i < 2 ? 4 : 6), 0.62)), '#8ab0d0', 2.4, 'opacity=".8"')
        )
      })
      .join('') +
    // A floor that feels every weight.
    shape(
      floor(tile(0, 0, w * 2, d * 2)),
      radial(480, 270, 460, [0, '#ffffff'], [0.6, '#eef6ff'], [1, '#b8d4ec']),
    ) +
    line(floor(joints(0, 0, w * 2, d * 2, w / 5, d / 3)), '#7aa4c8', 1.8) +
    line(floor(tile(0.04, 0.04, w * 2 - 0.08, d * 2 - 0.08)), '#3a8aff', 3, 'opacity=".7"') +
    // The computer.
    cam.box([-1.15, 0, 0.78], [1.5, 0.75, 0.62], '#c8d8e8', {}) +
    cam.box([-1.15, 0.75, 0.96], [0.62, 0.44, 0.1], '#2a3148', {}) +
    cam.box([-1.15, 0.75, 0.66], [0.66, 0.03, 0.22], '#3a425c', {
      top: on =>
        many(4, i => line(on(`M.05 ${0.04 + i * 0.045}H.61`), '#a8c4e8', 2.4, 'stroke-dasharray="4 2"')),
    }) +
    // His shadow far below, then himself.
    blur(9, group('translate(520 300) rotate(-62) scale(.62)', `<g opacity=".26">${hanging()}</g>`)) +
    group('translate(500 268) rotate(-56) scale(.9)', hanging()) +
    // A drop of sweat on its way to the floor.
    glow(330, 232, 26, '#7ad0ff', 0.8) +
    shape(soft('330,216! 337,230 336,238 330,241 324,238 323,230'), '#5ab4f0') +
    oval(328, 232, 2, 4, '#ffffff') +
    haze(300, 540, 330, 160, '#ff9a4a', 0.35) +
    // The rope comes up to us.
    shape(ribbon(points('500,264 420,390 296,580'), [4, 10, 24], 12), '#141626') +
    many(26, i => {
      const t = 0.06 + (i / 26) * 0.94,
        [x, y, k] = [500 - 80 * t * 2 - 44 * t * t, 264 + 252 * t + 64 * t * t, 3 + t * 9]
      return line(
        `M${x - k} ${y - k * 0.2}L${x + k * 0.8} ${y + k * 0.9}`,
        '#8a9cc4',
        0.6 + t * 1.8,
        'opacity=".8"',
      )
    }) +
    // ---- the shaft: tin, rivets, the warm light of a torch ----
    shape(
      `M-20-20H980V560H-20Z${hole}`,
      linear(0, 0, 960, 540, [0, '#3a2a34'], [0.4, '#5a3c38'], [1, '#1c1226']),
      'fill-rule="evenodd"',
    ) +
    line(hole, '#ffc88a', 5) +
    line('M94 36Q66 36 66 64V476Q66 504 94 504H866Q894 504 894 476V64Q894 36 866 36Z', '#140c1c', 7) +
    many(18, i =>
      many(
        2,
        k =>
          oval(110 + i * 44, k ? 524 : 15, 4.4, 4.4, '#c88a64') +
          oval(109 + i * 44, k ? 523 : 14, 1.6, 1.6, '#ffe4b8'),
      ),
    ) +
    many(9, i => many(2, k => oval(k ? 924 : 36, 70 + i * 50, 4.4, 4.4, '#a8705a'))) +
    // Somebody else lives here.
    line('M884 62Q930 70 928 110T898 160Q886 176 896 190', '#c8808a', 5) +
    round(amber, 8, shape(soft('790,66 806,40 836,24 872,28 896,50 890,72 850,78 812,76'), '#8a6a5c')) +
    round(amber, 5, shape(soft('768,90! 770,70 786,50 812,46 824,62 812,80 788,90'), '#9a7a68')) +
    round(amber, 2.4, oval(812, 46, 11, 12, '#d89a94')) +
    oval(789, 66, 3.6, 4, '#140c1c') +
    oval(788, 64.6, 1.2, 1.2, '#ffffff') +
    oval(769, 89, 3.4, 3, '#e88a94') +
    line('M776 86l-18 10M778 88l-12 16M776 82l-20 2', '#f0d8c8', 1.2) +
    line('M822 74l-8 12M836 76l-6 12', '#e8a09a', 5) +
    // ---- two fists in gloves on the rope ----
    round(amber, 12, shape(ribbon(points('428,464 500,530 560,590'), [54, 84, 108], 12, true), '#3a4a5e')) +
    group('translate(396 430) rotate(33) scale(.84)', grip(amber, '#8a5a3c', '', '#8a5a3c')) +
    round(amber, 12, shape(ribbon(points('250,510 180,540 90,570'), [64, 92, 110], 12, true), '#3a4a5e')) +
    group('translate(334 516) rotate(33) scale(-.96 .96)', grip(amber, '#8a5a3c', '', '#8a5a3c')) +
    vignette(0.3)
  )
}
