import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** A brown study with closed blinds: a heavy man in evening dress, rose in his buttonhole, a cat on his lap, has his hand kissed. */
export default function handKiss(): string {
  const r = dice(72),
    lamp: Lamp = { from: [0.25, -0.97], rim: '#ffc878', shade: '#120818', depth: 0.65, edge: 0.8 },
    leather = linear(0, 200, 0, 520, [0, '#8a4a2c'], [0.5, '#5e2c24'], [1, '#2a1220'])
  const book = (x: number, y: number, h: number) =>
    rect(x, y - h, 9, h, ['#6a2a2a', '#4a3a2c', '#2c4a44', '#7a5a2e', '#3a2c44'][Math.floor(r() * 5)]!) +
    rect(x, y - h + 7, 9, 2, '#c8984a')
  const shelf = (x: number, w: number) =>
    rect(x, 40, w, 330, '#2c1618') +
    many(
      4,
      j =>
        many(Math.floor((w - 12) / 10), i => book(x + 7 + i * 10, 116 + j * 82, 46 + r() * 18)) +
        rect(x, 116 + j * 82, w, 7, '#6a3c26'),
    )
  const blind =
    rect(300, 20, 330, 260, '#1c1020') +
    many(
      21,
      i =>
        rect(
          310,
          28 + i * 12,
          310,
          9,
          linear(310, 0, 620, 0, [0, '#5a3224'], [0.5, '#8a5430'], [1, '#5a3224']),
        ) + rect(310, 36 + i * 12, 310, 1.8, '#ffd890', `opacity="${(0.55 + r() * 0.4).toFixed(2)}"`),
    ) +
    line('M370 26V278M560 26V278', '#2c1618', 2.4) +
    rect(292, 12, 346, 14, '#7a4a2c')
  const cat =
    lit(
      lamp,
      1,
      shape(soft('-13,2 -12,-5 -4,-8 6,-7 12,-3 13,3 6,6 -6,6'), '#9a9088'),
      shape(soft('11,2 17,4 16,10 12,14! 13,8'), '#8a8078'),
      shape(soft('-17,-2 -18,-8 -18,-13! -14,-10 -11,-10 -7,-13! -7,-7 -9,-2 -13,0'), '#aaa098'),
    ) +
    line('M-8-6Q-6-2-8 3M-2-8Q0-3-2 4M4-7Q6-2 4 5', '#6a6060', 0.9) +
    oval(-14.6, -6.4, 0.8, 0.6, '#2a1a20') +
    oval(-10.6, -6.4, 0.8, 0.6, '#2a1a20') +
    shape('M-13.2-4.6H-12L-12.6-3.8Z', '#d88a8a')
  const chair =
    lit(
      lamp,
      4,
      shape(soft('206,520! 200,300 214,214 262,178 350,170 438,178 486,214 500,300 494,520!'), leather),
    ) +
    many(12, i => oval(250 + (i % 4) * 66, 212 + Math.floor(i / 4) * 42, 4, 3.4, '#2a1220')) +
    many(3, i =>
      line(`M${230 + i * 70} ${196}Q${262 + i * 70} 240 ${296 + i * 70} 196`, '#2a1220', 2, 'opacity=".5"'),
    )
  const armrest = (x: number) =>
    lit(
      lamp,
      3,
      shape(
        soft(
          `${x - 36},540! ${x - 40},420 ${x - 30},388 ${x},380 ${x + 30},388 ${x + 40},420 ${x + 36},540!`,
        ),
        leather,
      ),
    ) + many(5, i => oval(x - 22 + i * 11, 398 + Math.abs(i - 2) * 2, 2.4, 2.4, '#ffc86a'))
  const rose =
    oval(-5.4, 8, 2, 2, '#e83a4a') +
    oval(-5.8, 7.4, 0.9, 0.9, '#ff9a8a') +
    line('M-5.2 9.6L-4.8 12', '#4f8a4a', 0.6)
  const front =
    shape('M-4.4 .2L0 19L4.4 .2Q0 3-4.4 .2Z', '#fff0dc') +
    shape('M0 2.4L-4 .4V5ZM0 2.4L4 .4V5Z', '#1a1020') +
    shape('M-4.6-.4L-8 6L-5 8L0 19L-1.8 10ZM4.6-.4L8 6L5 8L0 19L1.8 10Z', '#3c3048') +
    oval(0, 9, 0.5, 0.5, '#2a1a2a') +
    oval(0, 13, 0.5, 0.5, '#2a1a2a') +
    rose
  return (
    rect(0, 0, W, 540, linear(0, 0, W, 0, [0, '#3a1c18'], [0.5, '#7a4426'], [1, '#3a1c1c'])) +
    many(14, i => rect(i * 70, 0, 3, 380, '#2a1214', 'opacity=".5"')) +
    shelf(-10, 196) +
    shelf(780, 190) +
    blind +
    rect(0, 372, W, 170, linear(0, 372, 0, 540, [0, '#5a2c20'], [1, '#1c0c18'])) +
    many(7, i => beam([330 + i * 44, 60], [160 + i * 90, 500], 7, 34, '#ffcf8a', 0.26, 4)) +
    // Behind them the desk with its lamp.
    glow(716, 214, 250, '#ffb45a', 0.85) +
    rect(640, 306, 330, 20, linear(0, 306, 0, 326, [0, '#c8844a'], [1, '#6a3420'])) +
    rect(656, 326, 300, 130, '#3e1c1c') +
    many(3, i => rect(672 + i * 96, 342, 84, 50, '#5a2a20') + oval(714 + i * 96, 366, 4, 4, '#ffc86a')) +
    line('M716 306V236', '#d8a04a', 6) +
    oval(716, 304, 26, 6, '#d8a04a') +
    lit(lamp, 2, shape(soft('668,238! 676,206 700,192 732,192 756,206 764,238!'), '#3f7a56')) +
    rect(668, 236, 96, 5, '#fff0b0') +
    lit(lamp, 1.6, rect(812, 288, 54, 18, '#7a2a2e'), rect(818, 272, 46, 16, '#3a5a54')) +
    oval(900, 300, 16, 5, '#d8c8b0') +
    chair +
    figure(
      350,
      424,
      500,
      pose(0, [-26, 34, 0.95, 0.9], [46, 74, 0.95, 0.95], [-14, -2, 0.4], [14, 2, 0.4], 2),
      {
        on: 'hips',
        lamp,
        skin: '#d8966a',
        hair: '#5a4a4a',
        mood: 'calm',
        turn: 0.45,
        top: '#2c2238',
        legs: '#241a30',
        shoes: '#120a18',
        bulk: 1.42,
        chest: front,
        hat:
          shape(soft('-5.6,3 -4.6,6.6 -2,8.4 2.6,8.4 5,6.4 5.8,3 4,6 0,6.8 -4,6'), '#c07a54') +
          line('M-.6 3.6Q1.2 2.8 3 3.6', '#4a3a3e', 1.1) +
          line('M-5-3.4L-3.6-4.4M-2.4 1.4l1.6.5M3 1.8l1.4-.6', '#8a4a3a', 0.4),
      },
    ) +
    group('translate(338 414) scale(4.3)', cat) +
    armrest(212) +
    armrest(488) +
    // The visitor bows low over the offered hand.
    oval(690, 530, 110, 10, '#0c0612', 'opacity=".6"') +
    figure(712, 532, 420, pose(58, [28, 62], [34, 78], [-8, -12], [12, -6], 22), {
      flip: true,
      view: 'side',
      lamp,
      skin: '#d09068',
      hair: '#2a1c20',
      mood: 'none',
      top: '#5a4a52',
      legs: '#42343e',
      shoes: '#1a1018',
      hat: line('M3-.2Q4 .6 5-.2', '#2a1620', 0.6),
      bulk: 1.1,
    }) +
    blur(
      3,
      ...many(
        20,
        () => `${oval(300 + r() * 400, 60 + r() * 340, 1.6, 1.6, '#ffe0a8', 'opacity=".7"')}|`,
      ).split('|'),
    ) +
    rect(
      0,
      0,
      W,
      540,
      radial(420, 250, 560, [0, '#1a0a14', 0], [0.6, '#1a0a14', 0.2], [1, '#0c0410', 0.75]),
    ) +
    vignette(0.3, '#0c0410')
  )
}
