import type { Lamp } from '../actors.ts'
import { garment, hand } from '../bodies.ts'
import { type Face, face } from '../faces.ts'
import { type Glow, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  toned,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

const studio: Glow = { from: 250, sun: '#ffffff', shade: '#101018', lit: 0.6, dim: 0.7 },
  lamp: Lamp = { from: [-0.3, -0.95], rim: '#ffffff', shade: '#101018', depth: 0.5 },
  magic: Glow = { from: 90, sun: '#ffb0a0', shade: '#2a0418', lit: 0.9, dim: 0.9 }

/** The two on their sofa: as the programme shows them, or as they are. */
const couple = (real: boolean) => {
  const light = real ? magic : studio,
    head = (x: number, turn: number, o: Face) =>
      round(light, 9, group(`translate(${x} 196) scale(15)`, face({ turn, mouth: 'laugh', ...o }))),
    bust = (d: string, color: string) => round(light, 14, shape(soft(d), color))
  const dress = '190,580! 206,420 260,350 350,332 440,350 480,420 500,580!',
    jacket = '470,580! 486,420 540,352 610,336 690,352 740,420 756,580!'
  const her = real
    ? tresses(
        '#a8442c',
        ['346,66 250,90 210,220 190,330 230,420', '350,66 300,120 262,230 250,330 280,420'],
        { count: 40, width: 16, stray: 10, sun: '#ffb080' },
      ) +
      tresses(
        '#a8442c',
        ['350,66 420,90 452,200 440,300 470,400', '346,66 400,120 430,230 410,330 430,420'],
        { count: 40, width: 16, stray: 10, sun: '#ffb080' },
      ) +
      bust(dress, '#c8203c') +
      shape('M318 330L350 400L382 330L372 290H328Z', '#f4c0a0') +
      head(350, 0.2, {
        hair: '#a8442c',
        style: 'long',
        lips: '#c8203c',
        iris: '#c8203c',
        skin: '#f4c0a0',
        over:
          shape(
            soft(
              '-60,-20! -66,-60 -40,-84 -14,-96 6,-60! 26,-96 50,-84 72,-60 64,-20! 48,-44 24,-52 6,-26! -14,-52 -42,-44',
            ),
            '#c8203c',
          ) + line('M-58-26Q-56-66-16-88L6-52L28-88Q66-66 62-26', '#ff8a7a', 3),
      })
    : garment(light, '#8a9a9c', soft(dress), ['250,410 262,528 350,540 432,502']) +
      clip(
        soft(dress),
        many(60, i =>
          oval(
            200 + (i % 10) * 32 + (Math.floor(i / 10) % 2) * 16,
            356 + Math.floor(i / 10) * 32,
            7,
            7,
            '#f4f4f0',
          ),
        ),
      ) +
      shape('M300 338Q350 420 400 338L376 290H324Z', '#c89478') +
      many(11, i => oval(310 + i * 8, 344 + Math.sin((i / 10) * Math.PI) * 26, 5, 5, '#ffffff')) +
      head(350, 0.2, { hair: '#8a5a44', style: 'waves', lips: '#7a2c3c', skin: '#d8a488' })
  const him = real
    ? shape(soft('520,400! 500,300 560,290 620,330 700,300 760,340 780,580! 500,580!'), '#e8b020') +
      bust(jacket, '#1c7a5c') +
      shape('M560 350L610 440L660 350L690 360L610 520L530 360Z', '#e8b020') +
      shape('M582 280H638V344Q610 366 582 344Z', '#a81c38') +
      head(610, -0.2, {
        skin: '#c02840',
        hair: '#7a1028',
        style: 'bald',
        iris: '#6ae0ff',
        over:
          line(
            'M-54-20Q-44-56-20-72M54-20Q50-50 34-68M-50 24Q-34 30-30 60M50 24Q38 30 34 58M-30-74Q6-58 36-76',
            '#6a0c24',
            3,
          ) + shape('M0-70L14-54L0-34L-14-54Z', '#ffe04a'),
      })
    : garment(light, '#5a6478', soft(jacket), ['700,410 694,528 610,540 530,502']) +
      shape('M574 340L610 450L646 340Z', '#ffffff') +
      shape('M602 354H618L624 430L610 452L596 430Z', '#2c2c38') +
      round(
        light,
        4,
        shape('M570 338L534 366L556 400L540 412L604 520L582 430Z', '#6c7488'),
        shape('M650 338L686 366L664 400L680 412L616 520L638 430Z', '#6c7488'),
      ) +
      shape('M668 446L706 438L710 452L672 460Z', '#ffffff') +
      shape('M582 280H638V340Q610 362 582 340Z', '#b88a70') +
      head(610, -0.2, { hair: '#8a6a48', style: 'parted', skin: '#d0a080' })
  return her + him
}

/** On the sofa of a black-and-white sitcom a couple laugh; between them the picture tears open in a red hexagon, and in it each is half somebody else, in colour. */
export default function theSetTears(): string {
  const r = dice(2021),
    hex = (s: number) =>
      poly(
        Array.from(
          { length: 6 },
          (_, i): Pt => [480 + Math.sin((i * Math.PI) / 3) * s, 214 - Math.cos((i * Math.PI) / 3) * s],
        ),
      ),
    tear = hex(151)
  const room =
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#a8a098'], [0.5, '#d8d0c4'], [1, '#989088'])) +
    // Wallpaper of the fifties: stars and boomerangs.
    many(60, i => {
      const [x, y] = [(i % 12) * 84 + (Math.floor(i / 12) % 2) * 42, Math.floor(i / 12) * 76 + 30]
      return i % 2
        ? spark(x, y, 13, '#8a8278')
        : line(`M${x - 12} ${y + 6}Q${x} ${y - 12} ${x + 12} ${y + 6}`, '#f0e8dc', 5)
    }) +
    // Window with curtains, a lamp, a picture.
    rect(60, 50, 160, 190, '#f4f0e8') +
    rect(72, 62, 136, 166, linear(0, 62, 0, 228, [0, '#e8f0f4'], [1, '#b8c0c4'])) +
    line('M140 62V228M72 140H208', '#f4f0e8', 6) +
    many(2, i =>
      shape(
        soft(i ? '232,36! 190,36! 196,140 214,258! 240,258!' : '48,36! 92,36! 86,140 66,258! 40,258!'),
        '#787068',
      ),
    ) +
    line('M850 250V440', '#3a3430', 8) +
    glow(850, 200, 170, '#ffffff', 0.7) +
    shape('M806 250L826 160H874L894 250Z', '#fffaf0') +
    oval(850, 446, 44, 9, '#3a3430') +
    // The sofa.
    round(
      studio,
      12,
      shape(soft('70,560! 76,360 120,300 240,288 480,284 720,288 840,300 884,360 890,560!'), '#786c68'),
    ) +
    many(9, i => oval(130 + i * 88, 352, 6, 6, '#3a3434')) +
    couple(false) +
    // Her hand in his.
    group(
      'translate(560 490) rotate(176) scale(1.06 -1.06)',
      hand(lamp, '#d0a080', {
        fingers: [
          [0, 16],
          [2, 16],
          [4, 16],
          [6, 16],
        ],
        thumb: [-24, 20],
      }),
    ) +
    group(
      'translate(410 506) rotate(-12) scale(1.02)',
      hand(lamp, '#d8a488', {
        fingers: [
          [-6, 4],
          [0, 6],
          [6, 8],
          [12, 10],
        ],
        thumb: [-36, 14],
        nails: '#5a2c3c',
      }),
    )
  return (
    toned('#14141a', '#f4f4f0', room) +
    blur(16, shape(hex(176), '#ff2a3a', 'opacity=".75"')) +
    clip(
      tear,
      rect(300, 40, 360, 360, radial(480, 230, 230, [0, '#ff6a4a'], [0.5, '#b81c3c'], [1, '#3c0a34'])),
      many(26, i =>
        line(`M300 ${60 + i * 12}H660`, '#ffb0a0', 1, `opacity="${(0.15 + r() * 0.3).toFixed(2)}"`),
      ),
      couple(true),
    ) +
    line(tear, '#ff3a3a', 9, 'opacity=".7"') +
    line(tear, '#ffe0d0', 3) +
    // What rises from her fingers.
    many(7, i => {
      const x = 480 + (i - 3) * 15,
        d = `M${x} ${478 + (i % 2) * 8}C${x - 50 + i * 12} 440 ${x + 40 - i * 10} 410 ${480 + (i - 3) * 8} 366`
      return blur(4, line(d, '#ff2a3a', 8, 'opacity=".6"')) + line(d, '#ffb0a0', 1.8)
    }) +
    many(26, () => spark(390 + r() * 180, 350 + r() * 150, 3 + r() * 7, '#ffd0c0')) +
    vignette(0.5, '#0a0610')
  )
}
