import { type Lamp, pose } from '../actors.ts'
import { type Face, face } from '../faces.ts'
import { figure, glowOf } from '../figure.ts'
import { emerge, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

const lamp: Lamp = { from: [-0.6, -0.8], rim: '#fff8e8', shade: '#8a5a9a', depth: 0.45, fine: 0.7 },
  skin = '#f4c0a0'

const star = (x: number, y: number, r: number, color: string, more = '') =>
  shape(
    poly(
      Array.from({ length: 10 }, (_, i): Pt => {
        const a = (i * Math.PI) / 5 - Math.PI / 2,
          d = i % 2 ? r * 0.46 : r
        return [x + Math.cos(a) * d, y + Math.sin(a) * d]
      }),
    ),
    color,
    `stroke="${color}" stroke-width="${r * 0.2}" stroke-linejoin="round" ${more}`,
  )

/** In a street all in pastels, where everybody smiles at a phone, a hand holds up a cracked one: on its lit half a woman beams below five stars, in the black glass of the other half she weeps. */
export default function fiveStarsAndATear(): string {
  const r = dice(2011)
  // The phone: 0, 0 is its middle.
  const [w, h] = [134, 226],
    pane = `M${-w + 12} ${-h + 12}H${w - 12}V${h - 12}H${-w + 12}Z`,
    // The break runs from the upper right to the lower left, through the point where the phone fell on its face.
    crack = points('70,-230 44,-176 58,-140 22,-92 34,-52 4,-14 12,30 -24,74 -8,118 -44,160 -36,196 -62,230'),
    black = poly([...crack, [200, 300], [200, -300]])
  const she = (o: Face) =>
    group(
      'translate(-4 26) scale(17.5)',
      face({ skin, hair: '#c8683c', style: 'waves', lips: '#e0507a', iris: '#4a9a8a', ...o }),
    )
  const score = (x: number, y: number, s: number, color: string, digits: string[]) =>
    digits.map((d, i) => group(`translate(${x + i * s * 13} ${y}) scale(${s})`, line(d, color, 2.6))).join('')
  const four = 'M7 14V0L0 9.5H10',
    eight = 'M5 6.6C-1 6.6 0 0 5 0C10 0 11 6.6 5 6.6C-2 6.6-2 14 5 14C12 14 12 6.6 5 6.6',
    dot = 'M3 14H3.1',
    one = 'M2 3L6 0V14',
    zero = 'M5 0C-1 0-1 14 5 14C11 14 11 0 5 0'
  const phone =
    round(
      { ...glowOf(lamp), shade: '#1c1830' },
      5,
      shape(
        `M${-w} ${-h + 26}Q${-w} ${-h} ${-w + 26} ${-h}H${w - 26}Q${w} ${-h} ${w} ${-h + 26}V${h - 26}Q${w} ${h} ${w - 26} ${h}H${-w + 26}Q${-w} ${h} ${-w} ${h - 26}Z`,
        '#2a2638',
      ),
    ) +
    clip(
      pane,
      rect(-w, -h, 2 * w, 2 * h, linear(0, -h, 0, h, [0, '#ffd0dc'], [0.6, '#ffe8d8'], [1, '#b8f0dc'])),
      many(5, i => oval(-90 + i * 52, -150 + ((i * 61) % 90), 26, 26, '#ffffff', 'opacity=".35"')),
      she({ mouth: 'grin', worry: 0.1 }),
      many(5, i => star(-88 + i * 44, -176, 15, '#ffb62e')),
      score(-110, 176, 1.9, '#e0507a', [four, dot, eight]),
      // Dead glass: only what it mirrors.
      clip(
        black,
        rect(-w, -h, 2 * w, 2 * h, '#0c0a16'),
        `<g opacity=".62">${she({ mouth: 'sad', worry: 1, gaze: [0, 0.6], skin: '#8a90b0', hair: '#3c3450', lips: '#5a4a70', iris: '#2c3050' })}</g>`,
        // Mascara that has run, a tear.
        line('M44 44Q48 70 42 92M52 42Q60 66 56 84M36 42Q36 60 33 72', '#06040c', 4, 'opacity=".85"'),
        oval(50, 104, 6, 9, '#c8e8ff'),
        oval(48, 101, 2, 3, '#ffffff'),
        many(5, i => star(-88 + i * 44, -176, 14, '#2c2840')),
        score(44, 176, 1.9, '#ff4a5a', [zero, dot, one]),
        shape('M60-240L130-240L-20 260H-90Z', '#ffffff', 'opacity=".07"'),
      ),
      // The web of the crack.
      line(`M${crack.map(p => p.slice(0, 2).join(' ')).join('L')}`, '#ffffff', 3.4),
      many(15, i => {
        const a = (i / 15) * 6.283 + 0.2,
          l = 70 + r() * 190,
          k = (r() - 0.5) * 0.5
        return line(
          `M4-14L${(4 + Math.cos(a) * l * 0.4).toFixed()} ${(-14 + Math.sin(a) * l * 0.4).toFixed()}L${(4 + Math.cos(a + k) * l).toFixed()} ${(-14 + Math.sin(a + k) * l).toFixed()}`,
          '#ffffff',
          1.3 + r(),
          'opacity=".75"',
        )
      }),
      many(3, i =>
        line(
          poly(
            Array.from({ length: 11 }, (_, k): Pt => {
              const a = (k / 11) * 6.283,
                d = (i + 1) * 24 * (0.7 + r() * 0.5)
              return [4 + Math.cos(a) * d, -14 + Math.sin(a) * d]
            }),
          ),
          '#ffffff',
          1.2,
          'opacity=".6"',
        ),
      ),
    ) +
    oval(0, -h + 7, 4, 3, '#5a5470')
  // The hand that holds it: the palm behind, the thumb on one edge, four fingertips on the other.
  const glowing = glowOf(lamp),
    nail = (x: number, y: number, t: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        oval(0, 0, t * 0.42, t * 0.32, '#7ae0c0'),
        oval(-t * 0.1, -t * 0.1, t * 0.2, t * 0.07, '#ffffff', 'opacity=".7"'),
      ),
    thumb =
      shape(
        ribbon(
          points(`${-w + 16},232 ${-w - 28},150 ${-w - 8},78 ${-w + 20},38`),
          [14, 52, 40, 31],
          24,
          true,
        ),
        skin,
      ) + oval(-w + 20, 38, 15.5, 15.5, skin),
    palm =
      round(
        glowing,
        16,
        shape(
          soft('-166,90 -176,150 -150,210 -104,260 -84,360! 84,360! 96,270 150,220 160,130 140,60 -130,60'),
          skin,
        ),
        thumb,
      ) + round(glowing, 10, shape(soft('-112,300! 0,286 112,300! 130,400! -130,400!'), '#ff9ab4')),
    fingers =
      many(4, i => {
        const [y, tip] = [52 + i * 38, w - 24 + (i === 3 ? 8 : 0)]
        return (
          round(glowing, 6, rect(tip - 14, y - 10, w + 16 - tip + 14, 29, skin, 'rx="14.5"')) +
          nail(tip - 2, y + 4, 25, 186)
        )
      }) +
      group(
        `translate(${-w} 130)`,
        emerge([0, 70], [0, 20], group(`translate(${w} -130)`, round(glowing, 7, thumb))),
      ) +
      nail(-w + 20, 38, 31, -52)
  const house = (x: number, c: string, roof: string) =>
    rect(x, 150, 150, 200, linear(0, 150, 0, 350, [0, light(c, 0.3)], [1, c])) +
    shape(`M${x - 12} 152L${x + 75} 84L${x + 162} 152Z`, roof) +
    many(
      4,
      i =>
        rect(x + 22 + (i % 2) * 70, 176 + Math.floor(i / 2) * 76, 36, 44, '#fffaf4') +
        rect(x + 26 + (i % 2) * 70, 180 + Math.floor(i / 2) * 76, 28, 36, '#a8dce8'),
    ) +
    rect(x + 60, 288, 30, 62, '#ffffff')
  const walker = (
    x: number,
    y: number,
    s: number,
    top: string,
    legs: string,
    hair: string,
    flip: boolean,
    lady: boolean,
  ) =>
    figure(x, y, s, pose(2, [40, 100], [30, 112], [-16, -26], [18, 4], 10), {
      lamp,
      view: 'side',
      flip,
      top,
      legs,
      hair,
      skin,
      style: lady ? 'bob' : 'short',
      mood: 'smile',
      shoes: '#ffffff',
      skirt: lady ? [legs, 26, 11] : undefined,
      bare: lady,
      hold: [undefined, shape('M-1.4-5H2.2V3H-1.4Z', '#2a2638')],
    }) +
    many(3, i =>
      star(x + (flip ? -44 : 44) + i * 7 * (flip ? -1 : 1), y - s * 0.72 - i * 26, 9 - i * 1.6, '#ffb62e'),
    )
  return (
    sky([0, '#a8e4e4'], [0.4, '#ffe0e4'], [1, '#ffd0d8']) +
    blur(
      2.2,
      cloud(200, 100, 260, '#ffffff', '#f4c8dc', 3),
      cloud(800, 80, 240, '#ffffff', '#f4c8dc', 6),
      house(-40, '#ffc0a8', '#f08a8a'),
      house(130, '#b8ecd4', '#6ac0b0'),
      house(300, '#ffd8ec', '#d88ac0'),
      house(500, '#fff0b8', '#f0b070'),
      house(680, '#b8ecd4', '#6ac0b0'),
      house(850, '#ffc0a8', '#f08a8a'),
      rect(-10, 346, 980, 200, linear(0, 346, 0, 540, [0, '#c8f0c8'], [0.2, '#9adcb4'], [1, '#6ab8a0'])),
      shape('M-10 400H970V480H-10Z', '#fff0ec'),
      many(12, i => foliage(20 + i * 86, 362, 34, 20, i % 2 ? '#f08ab0' : '#7ac8a0', i)),
      walker(110, 452, 250, '#ffb0c0', '#ffffff', '#e8b050', false, true),
      walker(262, 430, 220, '#a8dcd0', '#f4e8f0', '#6a4434', true, false),
      walker(720, 436, 224, '#ffe0a0', '#f0a0b8', '#3c2a34', false, true),
      walker(872, 456, 250, '#c8b8f0', '#fff4f0', '#b87a4a', true, false),
    ) +
    glow(480, 260, 330, '#ffffff', 0.5) +
    group('translate(480 250) rotate(5)', palm, phone, fingers) +
    vignette(0.25, '#8a3a6a')
  )
}
