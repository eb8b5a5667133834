import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dark,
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
  vignette,
  W,
} from '../kit.ts'
import { chain } from '../props.ts'

/** A workshop in a cave: a man with a blue light in his chest hammers a red-hot iron mask; grey limbs of armour hang from chains. */
export default function maskOnTheAnvil(): string {
  const r = dice(134),
    fire: Lamp = { from: [0.86, 0.4], rim: '#ff9a4a', shade: '#0c0a1c', depth: 0.7, edge: 0.95, fine: 0.7 },
    iron = (x1: number, x2: number) => linear(x1, 0, x2, 0, [0, '#3c4250'], [0.5, '#7c8290'], [1, '#c8a088'])
  const rock = (y: number, rough: number, c: string, up: boolean) => {
    const pts = Array.from({ length: 20 }, (_, i): Pt => [i * 52 - 14, y + (r() - 0.5) * rough, 1])
    return shape(poly([...pts, [W + 30, up ? -10 : 550], [-20, up ? -10 : 550]]), c)
  }
  // The mask: a bucket of plates with slits for eyes and mouth, glowing from within the metal.
  const hot = linear(0, -110, 0, 96, [0, '#5c4a56'], [0.3, '#b8402c'], [0.62, '#ff7a2a'], [1, '#ffdc70'])
  const mask = group(
    'translate(640 292) rotate(-7) scale(1.08)',
    lit(
      { from: [-0.6, -0.8], rim: '#ffd08a', shade: '#3a0c1c', depth: 0.7, edge: 0.9 },
      4,
      shape(soft('-78,-30 -70,-84 -30,-108 28,-108 68,-84 78,-30 78,40! 54,98! -54,98! -78,40!'), hot),
    ),
    // Brow plate, face plate and jaw, riveted together.
    lit(
      { from: [-0.4, -0.9], rim: '#ffe2a0', shade: '#5c1420', depth: 0.5 },
      2.4,
      shape('M-84-42L-62-58H62L84-42L78-20L12-26H-12L-78-20Z', '#c8482c'),
      shape('M-60 10L-16 2H16L60 10L52 52H-52Z', '#ff8a34'),
      shape('M-50 62H50L42 100H-42Z', '#ffb04a'),
    ),
    shape('M-66-14L-14-18L-16-3L-60 2ZM66-14L14-18L16-3L60 2Z', '#2a0a1c'),
    shape('M-34 24H34V33H-34Z', '#2a0a1c'),
    line('M-22 74V92M-8 74V92M8 74V92M22 74V92', '#a8381c', 4),
    line('M0-108V-58M-44-100L-38-58M44-100L38-58', '#3a1c2c', 3),
    many(11, i => oval(-60 + i * 12, -43, 3, 3, '#5c1420')),
    many(10, i => oval(i < 5 ? -69 : 69, -2 + (i % 5) * 17, 3, 3, '#5c1420')),
  )
  const anvil =
    lit(
      { ...fire, from: [0, -1] },
      4,
      shape(
        soft('452,402! 560,392! 800,392! 806,424! 734,440 716,470 726,540! 566,540! 578,470 562,440 500,430'),
        linear(0, 390, 0, 540, [0, '#8a6a6a'], [0.2, '#4a4456'], [1, '#1c1a2c']),
      ),
    ) + oval(648, 398, 110, 9, '#ffb04a', 'opacity=".8"')
  const arm = (x: number, y: number) =>
    chain(x, -10, y, 11, '#565a6c') +
    lit(
      fire,
      3,
      shape(
        soft(
          `${x - 30},${y + 10} ${x - 14},${y - 10} ${x + 16},${y - 10} ${x + 32},${y + 12} ${x + 24},${y + 52}! ${x - 22},${y + 52}!`,
        ),
        iron(x - 30, x + 30),
      ),
      shape(
        soft(
          `${x - 17},${y + 56}! ${x + 18},${y + 56}! ${x + 24},${y + 100} ${x + 20},${y + 140}! ${x - 18},${y + 140}! ${x - 22},${y + 100}`,
        ),
        iron(x - 22, x + 24),
      ),
      shape(
        soft(
          `${x - 19},${y + 144}! ${x + 20},${y + 144}! ${x + 22},${y + 172} ${x + 8},${y + 190} ${x - 12},${y + 188} ${x - 22},${y + 168}`,
        ),
        iron(x - 22, x + 22),
      ),
    ) +
    many(4, i => line(`M${x - 11 + i * 8} ${y + 166}V${y + 184}`, '#23263a', 2.4)) +
    many(8, i => oval(x - 16 + (i % 4) * 11, i < 4 ? y + 44 : y + 66, 2, 2, '#23263a')) +
    line(`M${x - 18} ${y + 104}H${x + 20}`, '#23263a', 2.6)
  const leg = (x: number, y: number) =>
    chain(x - 20, -10, y, 10, '#565a6c') +
    chain(x + 20, -10, y, 10, '#565a6c') +
    lit(
      fire,
      3,
      shape(
        soft(
          `${x - 34},${y}! ${x + 34},${y}! ${x + 32},${y + 60} ${x + 22},${y + 96}! ${x - 22},${y + 96}! ${x - 34},${y + 60}`,
        ),
        iron(x - 34, x + 34),
      ),
      oval(x, y + 108, 24, 18, '#767c8c'),
      shape(
        soft(
          `${x - 22},${y + 118}! ${x + 22},${y + 118}! ${x + 30},${y + 180} ${x + 26},${y + 214}! ${x - 26},${y + 214}! ${x - 28},${y + 180}`,
        ),
        iron(x - 28, x + 30),
      ),
    ) +
    line(`M${x - 30} ${y + 22}H${x + 30}M${x - 24} ${y + 150}H${x + 26}`, '#23263a', 3)
  const hammer =
    line('M0 5L1-21', '#a8683c', 1.9) +
    shape('M-5-28H7.4L8-19.4H-5.6Z', '#4a4e60') +
    line('M-4.4-27.4H6.8', '#ffb070', 0.9)
  const smith = figure(300, 592, 650, pose(13, [60, 92], [122, 158], [-6, -4], [10, 6], 10), {
    on: 'hips',
    bust: true,
    view: 'side',
    lamp: fire,
    skin: '#c88460',
    hair: '#241820',
    mood: 'calm',
    top: '#5a5c68',
    sleeves: 'short',
    legs: '#2c2c3c',
    bulk: 1.35,
    hold: [line('M-1.4 5L3.4-12M1.6 5L6.6-11.4', '#2c2a3a', 1.1), hammer],
    hat:
      shape(soft('5.8,4.6! 6.2,6.8 3.6,8 0.6,6.8 1.6,6 3.8,6.4 4.6,5!'), '#241820') +
      line('M4.6 3.6L6.6 3.5', '#241820', 0.7),
    chest: line('M-4 20Q0 23 5 20M-4 27Q1 30 5 27', '#34343f', 0.6),
  })
  return (
    rect(
      0,
      0,
      W,
      540,
      radial(660, 320, 640, [0, '#a8482c'], [0.35, '#5c2a34'], [0.7, '#2a1c34'], [1, '#120e20']),
    ) +
    rock(120, 110, '#4a2830', true) +
    // A furnace burns at the back.
    shape(soft('812,420! 812,300 850,250 900,246 950,290 960,420!'), '#2a1a28') +
    shape(
      soft('836,410! 836,320 866,284 900,284 932,320 934,410!'),
      radial(886, 400, 110, [0, '#fff0a0'], [0.4, '#ffa63a'], [1, '#d8401c']),
    ) +
    glow(886, 360, 230, '#ff8a2c', 0.85) +
    rock(70, 90, '#2c1c2c', true) +
    rock(430, 40, '#3a2230', false) +
    leg(520, 20) +
    arm(724, 30) +
    arm(96, 70) +
    glow(640, 310, 340, '#ff7a2a', 0.75) +
    rock(496, 30, '#1c1424', false) +
    smith +
    // The lamp in his chest.
    oval(382, 436, 21, 25, '#14283c') +
    oval(383, 436, 16, 20, '#5ce0ff') +
    glow(383, 436, 190, '#4ad4ff', 0.7) +
    glow(383, 436, 40, '#f4feff', 1) +
    anvil +
    mask +
    glow(640, 310, 190, '#ffc24a', 0.4) +
    // Sparks of the last blow.
    many(80, () => {
      const a = Math.PI * (1 + r()),
        d = 60 + r() ** 0.6 * 230,
        x = 600 + Math.cos(a) * d,
        y = 226 + Math.sin(a) * d * 0.8
      return line(
        `M${x} ${y}l${Math.cos(a) * (4 + r() * 12)} ${Math.sin(a) * 8 + 2}`,
        r() < 0.5 ? '#fff0a0' : '#ffa63a',
        1.4 + r() * 1.6,
      )
    }) +
    blur(
      14,
      many(5, i => oval(i * 240, 20 + r() * 60, 150, 26, dark('#7a4a4a', 0.4), 'opacity=".5"')),
    ) +
    vignette(0.6, '#08060f')
  )
}
