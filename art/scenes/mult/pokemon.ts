import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  cloud,
  dark,
  foliage,
  glow,
  grass,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const noon: Glow = { from: 300, sun: '#fffbd0', shade: '#1f3a5a', lit: 0.75, dim: 0.7 },
  ink = '#3a2a4a'

/** A young collector's notebook lies open in a summer meadow, one strange creature after another drawn and ticked, only one frame still empty; behind it the missing one peeps out of the tall grass: two bright eyes under leaves and a tail like a glowing fern. */
export default function oneStillMissing(): string {
  const meadow =
    sky([0, '#3aa8e0'], [0.5, '#c8f0e0'], [0.6, '#fff6c0']) +
    cloud(220, 110, 300, '#ffffff', '#a8d0e8', 3) +
    cloud(760, 84, 260, '#ffffff', '#a8d0e8', 8) +
    ridge(6, 262, 60, '#8ac8a0', '#b8e08a') +
    many(9, i => foliage(40 + i * 112, 270, 60, 34, '#5ab070', i)) +
    rect(0, 280, 960, 260, '#7ac84a') +
    grass(3, 318, 64, '#6fc04a', 420)
  // ---- the one that is missing ----
  const frond = many(9, i => {
    const y = -i * 21,
      l = 52 - i * 4.6,
      c = i > 5 ? '#ffb03a' : '#2ab0a0'
    return [-1, 1]
      .map(s =>
        round(
          noon,
          3,
          shape(soft(`0,${y}! ${s * l * 0.5},${y - 24} ${s * l},${y - 20}! ${s * l * 0.5},${y + 3}`), c),
        ),
      )
      .join('')
  })
  const creature =
    glow(690, 110, 130, '#ffd06a', 0.9) +
    group('translate(640 300) rotate(16)', line('M0 30V-180', '#1f7a7a', 9), frond) +
    round(noon, 14, shape(soft('404,350! 400,270 440,214 500,200 560,214 600,270 596,350!'), '#f08a5a')) +
    many(5, i =>
      group(
        `translate(500 212) rotate(${-64 + i * 32})`,
        round(noon, 4, shape(soft('0,10! -20,-26 0,-74! 20,-26'), i % 2 ? '#4ac0a0' : '#2a9a8a')),
      ),
    ) +
    [462, 540]
      .map(
        x => oval(x, 268, 20, 22, '#fffbe8') + oval(x, 272, 12, 15, ink) + oval(x - 5, 265, 5, 5, '#ffffff'),
      )
      .join('')
  // ---- the notebook ----
  const snail =
    limb('-34,24 30,24 46,0', [14, 16, 12], '#8ab04a') +
    oval(-4, 2, 28, 26, '#e8705a') +
    line('M-4 2q10-8 12 4t-18 8t-12-22', ink, 3)
  const jelly =
    shape(soft('-36,6! -30,-30 0,-40 30,-30 36,6!'), '#8a8ae0') +
    line('M-22 8q-8 14 0 26M0 8q8 14 0 28M22 8q-8 14 0 26', '#8a8ae0', 6)
  const beetle =
    oval(0, 2, 27, 32, '#e8b03a') +
    line('M0-28V34M-26-8L-42-18M-27 8H-44M26-8L42-18M27 8H44', ink, 4) +
    oval(0, -32, 13, 11, ink)
  const card = (x: number, y: number, art: string) =>
    group(
      `translate(${x} ${y})`,
      rect(-62, -54, 124, 108, '#fffdf4', 'rx="7"'),
      line('M-62-54H62V54H-62Z', art ? '#b89a78' : '#e8705a', 4, art ? '' : 'stroke-dasharray="11 9"'),
      art
        ? art + line('M34 38L44 48L62 24', '#3aa050', 7)
        : line('M-14-18Q-12-34 4-33T18-14Q14-4 2 4V14M2 30V31', '#e8705a', 9),
    )
  const book = group(
    'translate(480 424) rotate(-4)',
    haze(10, 84, 370, 40, '#1f4a34', 0.7),
    round(noon, 8, rect(-326, -84, 652, 178, '#c8484a', 'rx="12"')),
    shape(
      soft('-312,-92! -150,-106 0,-84! 0,86! -150,66 -312,80!'),
      linear(-312, 0, 0, 0, [0, '#fff8e0'], [0.85, '#f4e4c0'], [1, '#c8a888']),
    ),
    shape(
      soft('312,-92! 150,-106 0,-84! 0,86! 150,66 312,80!'),
      linear(0, 0, 312, 0, [0, '#c8a888'], [0.15, '#f4e4c0'], [1, '#fff8e0']),
    ),
    card(-230, -14, snail),
    card(-84, -14, jelly),
    card(84, -14, beetle),
    card(230, -14, ''),
  )
  // It holds on to the edge of the book and reads along.
  const paws = [424, 566]
    .map(x =>
      round(
        noon,
        4,
        ...[0, 1, 2].map(i =>
          limb(`${x + i * 15},${318 - i * 1.5} ${x + i * 15},${342 - i * 1.5}`, [16, 15], '#f08a5a'),
        ),
      ),
    )
    .join('')
  const pencil = group(
    'translate(800 470) rotate(-32)',
    round(noon, 4, rect(-90, -11, 150, 22, '#3a7ae0')),
    shape('M-90-11L-124 0L-90 11Z', '#f4d0a0'),
    shape('M-112-4L-124 0L-112 4Z', ink),
    rect(60, -11, 22, 22, '#ff9ab0', 'rx="6"'),
  )
  return (
    meadow +
    creature +
    grass(8, 366, 80, '#5cb44a', 420) +
    grass(12, 420, 66, '#4aa64a', 420) +
    book +
    paws +
    pencil +
    grass(5, 556, 50, dark('#2f8a4a', 0.2), 110) +
    scatter(9, 14, r => spark(560 + r() * 220, 60 + r() * 220, 4 + r() * 8, '#fff6b8')) +
    vignette(0.28, '#0c2a3a')
  )
}
