// The three hints of the quiz and what they do, the verdicts on an answer, praise, and everything that points.
import { animationPicture as part } from '../kit/animationPicture.ts'
import { star, twinkle } from '../kit/icons.ts'
import {
  at,
  box,
  corners,
  disc,
  down,
  edge,
  fill,
  glint,
  inside,
  solid,
  spot,
  stroke,
  tube,
} from '../kit/paint.ts'
import { neon, night, type Ramp, tone, warm } from '../kit/palette.ts'
import { button } from '../kit/plates.ts'
import { lettering } from '../kit/render.ts'
import type { Family } from '../workshop/family.ts'

// ---- the icons of the hints ----
const rays = () =>
  spot(100, 100, 96, 96, warm.glow, 0.6) +
  Array.from({ length: 10 }, (_, i) =>
    at(100, 100, stroke('M0 -76L0 -90', warm.light, 8), 1, i * 36 + 18),
  ).join('')

function bulb(): string {
  const glass =
    'M100 32C132 32 152 55 152 84C152 104 141 116 131 128C126 134 125 140 124 146L76 146C75 140 74 134 69 128C59 116 48 104 48 84C48 55 68 32 100 32Z'
  const socket = box(76, 142, 48, 32, 9)
  return (
    solid(socket, tone.steel, 60, 0.08) +
    stroke('M80 154H120M80 164H120', tone.steel.shade, 4) +
    solid(glass, { ...tone.gold, light: '#fff3a6', base: '#ffd23c' }, 130, 0.045) +
    spot(100, 86, 44, 44, '#ffffff', 0.8) +
    stroke('M76 90L94 108L126 70', tone.green.deep, 22) +
    stroke('M76 90L94 108L126 70', down(tone.green.light, tone.green.base), 12) +
    glint(68, 66, 5, 13, 32)
  )
}

/** One half of a disc that breaks along a zigzag. */
function half(side: 'left' | 'right'): string {
  const crack = '104 18L90 62L112 88L90 118L108 142L94 182'
  const reach = side === 'left' ? 0 : 200
  const shape = `M${crack}L${reach} 200L${reach} 0Z`
  const ramp = side === 'left' ? tone.blue : tone.red
  const whole = disc(100, 100, 76)
  return (
    inside(shape, fill(disc(100, 100, 81), ramp.deep) + solid(whole, ramp, 150, 0)) +
    inside(whole, stroke(`M${crack}`, ramp.deep, 5)) +
    lettering('50', side === 'left' ? 61 : 139, 100, 50, ramp) +
    (side === 'left' ? glint(58, 50, 13, 5, -42) : '')
  )
}

function watch(): string {
  const dial = disc(100, 112, 52)
  const mark = (i: number) =>
    at(100, 112, stroke(`M0 -${i % 3 ? 44 : 41}V-47`, tone.navy.base, i % 3 ? 3 : 6), 1, i * 30)
  return (
    solid(box(88, 20, 24, 24, 6), tone.gold, 40, 0.07) +
    solid(box(78, 12, 44, 18, 8), tone.red, 40, 0.07) +
    at(100, 112, solid(box(-10, -86, 20, 18, 6), tone.gold, 40, 0.07), 1, 42) +
    solid(disc(100, 112, 70), tone.gold, 140, 0.04) +
    fill(dial, down('#ffffff', '#dcebff'), `stroke="${tone.gold.deep}" stroke-width="4"`) +
    edge(dial, 0, 6, '#9db4d8', 0.6, 2) +
    Array.from({ length: 12 }, (_, i) => mark(i)).join('') +
    glint(54, 78, 13, 5, -48)
  )
}
const hand = () =>
  stroke('M12 68V16', tone.red.deep, 11) +
  stroke('M12 68V16', tone.red.base, 6) +
  solid(disc(12, 68, 8), tone.red, 30, 0.06)

// ---- the little stage on which a hint is acted out ----
const stage = () =>
  spot(345, 196, 330, 190, '#5c7fd0', 0.35) +
  fill('M250 16L440 16L640 330Q345 372 50 330Z', down('#fff8d830', '#fff8d800')) +
  fill(disc(345, 190, 128), down('#2f4788', '#1b2a5e')) +
  tube(disc(345, 190, 128), 'blue', 6)

/** An answer; bars stand for its words, which no language could read at this size. */
function plate(ramp: Ramp, right: boolean): string {
  const words = right ? '#f2ffe0' : '#b9cdf5'
  return (
    button({ width: 300, height: 108, colour: ramp, rim: right ? 'green' : undefined }).body +
    fill(box(right ? 100 : 62, 34, right ? 130 : 176, 15, 7.5), words) +
    fill(box(right ? 100 : 92, 58, right ? 88 : 116, 12, 6), words, 'opacity="0.7"') +
    (right
      ? stroke('M46 52L60 66L82 36', tone.green.deep, 18) + stroke('M46 52L60 66L82 36', '#ffffff', 10)
      : '')
  )
}
const barShape = box(12, 14, 556, 56, 28)
const bar = () =>
  fill(box(6, 8, 568, 68, 34), night.ink) +
  fill(box(9, 11, 562, 62, 31), down(tone.navy.light, tone.navy.base)) +
  fill(barShape, night.ink) +
  edge(barShape, 0, 6, '#050a20', 0.8, 2)
const barFill = () =>
  fill(barShape, down(tone.green.light, `${tone.green.base}@0.6`, tone.green.shade)) +
  edge(barShape, 0, 3, tone.green.shine) +
  fill(box(24, 21, 530, 12, 6), '#ffffff', 'opacity="0.35"')

// ---- arrows ----
/** A stout arrow pointing down, 80 x 130. */
const downArrow = (ramp: Ramp) =>
  solid(
    corners(
      [
        [26, 10],
        [54, 10],
        [54, 66],
        [72, 66],
        [40, 118],
        [8, 66],
        [26, 66],
      ],
      8,
    ),
    ramp,
    110,
    0.035,
  ) + glint(32, 24, 2.6, 8)
const redArrow = () =>
  solid(
    corners(
      [
        [6, 17],
        [34, 17],
        [34, 5],
        [66, 27],
        [34, 49],
        [34, 37],
        [6, 37],
      ],
      5,
    ),
    tone.red,
    52,
    0.06,
  ) + glint(14, 21.5, 5, 1.8)

// ---- verdicts ----
function verdict(right: boolean): string {
  const ramp = right ? tone.green : tone.red
  const sign = right ? 'M45 78L66 98L106 54' : 'M51 51L99 99M99 51L51 99'
  return (
    fill(disc(75, 75, 71), ramp.deep) +
    fill(disc(75, 75, 67), down('#ffffff', '#dbe6fb')) +
    solid(disc(75, 75, 56), ramp, 112, 0.03) +
    stroke(sign, ramp.deep, 27) +
    stroke(sign, down('#ffffff', ramp.shine), 16) +
    glint(42, 44, 10, 4, -44)
  )
}
function verdictFrame(colour: 'green' | 'red'): string {
  const outline = box(31, 31, 310, 606, 34)
  const { halo } = neon[colour]
  return fill(outline, down(`${halo}50`, `${halo}18@0.4`, `${halo}a0`)) + tube(outline, colour, 6)
}
const ring = (size: number, colour: string, core: string) => {
  const middle = size / 2
  const d = disc(middle, middle, middle * 0.8)
  return stroke(d, colour, size * 0.09, 'opacity="0.5"') + stroke(d, core, size * 0.04)
}

// ---- praise: a clapperboard that applauds ----
const praiseRays = () =>
  spot(370, 370, 360, 360, '#ffb648', 0.55) +
  Array.from({ length: 14 }, (_, i) =>
    at(
      370,
      370,
      fill('M-34 -350Q0 -368 34 -350L8 -60L-8 -60Z', down('#ffe69100', '#ffe691b0')),
      1,
      (i * 360) / 14,
    ),
  ).join('')
const stripes = (height: number, lean: number) =>
  Array.from({ length: 7 }, (_, i) => {
    const x = i * 74 - 30
    return `M${x} ${height}L${x + lean} 0L${x + 38 + lean} 0L${x + 38} ${height}Z`
  }).join('')
function clapper(): string {
  const body = box(12, 14, 416, 302, 34)
  const top = box(12, 14, 416, 72, 20)
  const slate = box(34, 104, 372, 192, 22)
  return (
    solid(body, tone.purple, 300, 0.022) +
    fill(top, '#f4f7ff', `stroke="${tone.purple.deep}" stroke-width="7"`) +
    inside(
      top,
      at(12, 14, fill(stripes(72, 34), tone.purple.base)) +
        fill(box(12, 62, 416, 24), '#1b1356', 'opacity="0.18"'),
    ) +
    fill(slate, down('#33429a', '#1c2a6b'), `stroke="${tone.purple.deep}" stroke-width="6"`) +
    edge(slate, 0, 8, night.ink, 0.5, 3) +
    // Its face: closed, laughing eyes
    stroke('M118 182Q142 150 166 182M274 182Q298 150 322 182', '#ffffff', 14) +
    fill('M166 204Q220 222 274 204Q270 268 220 268Q170 268 166 204Z', '#0f1642') +
    inside(
      'M166 204Q220 222 274 204Q270 268 220 268Q170 268 166 204Z',
      fill(disc(220, 272, 32), tone.red.light),
    ) +
    spot(110, 216, 26, 20, '#ff7fa8', 0.9) +
    spot(330, 216, 26, 20, '#ff7fa8', 0.9) +
    glint(48, 30, 14, 5, -20)
  )
}
function clapperArm(): string {
  const arm = box(12, 16, 416, 74, 20)
  return (
    solid(arm, { ...tone.steel, light: '#ffffff', base: '#f4f7ff', deep: tone.purple.deep }, 300, 0.022) +
    inside(arm, at(12, 16, fill(stripes(74, -34), tone.purple.base))) +
    edge(arm, 0, 4, '#ffffff', 0.8) +
    solid(disc(44, 53, 17), tone.gold, 60, 0.06)
  )
}
const confetti = () => {
  const ramps = [tone.gold, tone.green, tone.red, tone.blue]
  return Array.from({ length: 26 }, (_, i) => {
    const angle = Math.PI * (1.04 + (0.92 * i) / 25)
    const reach = 200 + ((i * 97) % 120)
    const [x, y] = [350 + reach * Math.cos(angle), 360 + reach * Math.sin(angle)]
    const ramp = ramps[i % 4]
    return i % 5 === 0
      ? at(x - 25, y - 25, star(), 0.5)
      : i % 5 === 3
        ? twinkle(x, y, 15)
        : at(x, y, solid(i % 2 ? box(-8, -13, 16, 26, 4) : disc(0, 0, 10), ramp, 40, 0.05), 1, i * 47)
  }).join('')
}

// ---- the hand that shows where to tap; its finger tip lies at (42, 16) ----
function tapHand(): string {
  const skin: Ramp = { ...tone.cream, light: '#ffe9cf', base: '#ffd0a1', shade: '#e79a72', deep: '#6b2f3c' }
  const palm =
    'M32 22Q32 10 43 10Q54 10 54 22L55 62Q58 54 67 55Q75 56 76 65Q79 59 87 61Q95 63 95 72Q99 68 105 71Q112 75 110 86L105 112Q102 126 88 126L60 126Q50 126 44 117L21 88Q14 78 22 72Q29 68 35 76Z'
  return (
    at(0, 0, solid(box(47, 118, 58, 25, 8), tone.blue, 60, 0.07)) +
    solid(palm, skin, 120, 0.035) +
    stroke('M55 62V82M76 65V84M95 73V88', skin.shade, 3.5) +
    fill(box(37, 13.5, 11.5, 13, 5), '#fff4e6', 'opacity="0.85"')
  )
}

export default {
  animations: Object.fromEntries([
    part('hint_rays', rays),
    part('hint_bulb', bulb),
    part('hint_half_left', () => half('left')),
    part('hint_half_right', () => half('right')),
    part('hint_watch', watch),
    part('hint_watch_hand', hand),
    part('intro_stage', stage),
    part('intro_plate', () => plate(tone.navy, false)),
    part('intro_plate_right', () => at(10, 10, plate(tone.green, true))),
    part('intro_bar', bar),
    part('intro_bar_shape', () => fill(barShape, '#ffffff')),
    part('intro_bar_fill', barFill),
    part('intro_arrow', () => downArrow(tone.gold)),
    part('verdict_right', () => verdict(true)),
    part('verdict_wrong', () => verdict(false)),
    part('verdict_right_frame', () => verdictFrame('green')),
    part('verdict_wrong_frame', () => verdictFrame('red')),
    part('verdict_ring', () => ring(200, warm.glow, warm.core)),
    part('praise_rays', praiseRays),
    part('praise_board', clapper),
    part('praise_arm', clapperArm),
    part('praise_confetti', confetti),
    part('arrow_red', redArrow),
    part('tap_hand', tapHand),
    part('tap_ring', () => ring(120, warm.glow, warm.core)),
  ]),
} satisfies Family
