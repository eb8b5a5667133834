// The three hints of the quiz, the verdicts on an answer, and everything that points.
import { animationPicture as part } from '../kit/animationPicture.ts'
import { at, box, corners, disc, down, edge, fill, glint, inside, solid, spot, stroke } from '../kit/paint.ts'
import { neon, type Ramp, tone, warm } from '../kit/palette.ts'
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

// ---- arrows ----
/** A stout arrow pointing down, 84 x 158. */
const downArrow = () =>
  solid(
    corners(
      [
        [25, 14],
        [59, 14],
        [59, 82],
        [76, 82],
        [42, 147],
        [8, 82],
        [25, 82],
      ],
      9,
    ),
    tone.gold,
    138,
    0.032,
  ) + glint(33, 30, 3, 11)
const tutorialArrow = () =>
  solid(
    corners(
      [
        [24, 8],
        [56, 8],
        [56, 50],
        [72, 50],
        [40, 99],
        [8, 50],
        [24, 50],
      ],
      8,
    ),
    tone.gold,
    92,
    0.04,
  ) + glint(31.5, 21, 2.8, 7)
const redArrow = () =>
  solid(
    corners(
      [
        [6, 19],
        [31, 19],
        [31, 6],
        [61, 29],
        [31, 52],
        [31, 39],
        [6, 39],
      ],
      5,
    ),
    tone.red,
    52,
    0.06,
  ) + glint(14, 23.5, 5, 1.8)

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
/** Lies over the whole photo and its frame. */
function cover(colour: 'green' | 'red'): string {
  const { halo, tube, core } = neon[colour]
  const outline = box(13, 13, 334, 629, 26)
  return (
    fill(box(3, 3, 354, 649, 30), down(`${halo}70`, `${halo}28@0.45`, `${halo}c0`)) +
    stroke(outline, halo, 20, 'opacity="0.5"') +
    stroke(outline, tube, 11) +
    stroke(outline, core, 4.5)
  )
}

const ring = (size: number, colour: string, core: string) => {
  const middle = size / 2
  const d = disc(middle, middle, middle * 0.8)
  return stroke(d, colour, size * 0.09, 'opacity="0.5"') + stroke(d, core, size * 0.04)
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
    part('intro_arrow_0', downArrow),
    part('training_arrow_0', tutorialArrow),
    part('arrow_red_small_0', redArrow),
    part('trueCircle', () => verdict(true)),
    part('falseCircle', () => verdict(false)),
    part('trueCover', () => cover('green')),
    part('falseCover', () => cover('red')),
    part('tap_hand', tapHand),
    part('tap_ring', () => ring(120, warm.glow, warm.core)),
  ]),
} satisfies Family
