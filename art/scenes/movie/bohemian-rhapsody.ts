import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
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

/** From behind on a stadium stage: a singer in white vest and jeans holds half a microphone stand up to a sea of clapping hands. */
export default function halfAStand(): string {
  const r = dice(180),
    lamp: Lamp = { from: [0.55, -0.8], rim: '#fff2b8', shade: '#3a2050', depth: 0.5, edge: 1 }
  // ---- the bowl: tiers full of people, roof with floodlights, evening sky ----
  const tier = (y: number, bend: number, h: number) =>
    `M-20 ${y - bend}Q480 ${y + bend} 980 ${y - bend}V${y - bend + h}Q480 ${y + bend + h} -20 ${y - bend + h}Z`
  const dots = (y: number, bend: number, h: number, n: number) =>
    many(n, () => {
      const x = r() * W,
        t = (x - 480) / 500,
        base = y - bend + bend * (1 - t * t),
        yy = base + r() * h
      return oval(
        x,
        yy,
        1.9,
        2.2,
        ['#f8d0a0', '#ff9a7a', '#fff0d0', '#c87a9a', '#8ab0e0'][Math.floor(r() * 5)]!,
        'opacity=".85"',
      )
    })
  const stands =
    shape(tier(150, 24, 52), linear(0, 130, 0, 220, [0, '#7a4a78'], [1, '#4a2f6a'])) +
    dots(154, 24, 44, 420) +
    shape(tier(206, 22, 12), '#f0a878') +
    shape(tier(218, 20, 66), linear(0, 210, 0, 290, [0, '#6a4478'], [1, '#3f2c66'])) +
    dots(222, 20, 56, 520) +
    shape(tier(276, 16, 10), '#f4c090')
  const roof =
    shape(
      'M-20 96Q480 156 980 96V128Q480 176 -20 128Z',
      linear(0, 96, 0, 170, [0, '#fff0d8'], [1, '#b87a8a']),
    ) +
    many(25, i => {
      const x = i * 40,
        y = 126 + (1 - ((x - 480) / 500) ** 2) * 26
      return line(`M${x} ${y - 26}V${y + 8}`, '#8a5a7a', 2.4)
    })
  const mast = (x: number) =>
    line(`M${x} 120V20`, '#5a3a68', 7) +
    rect(x - 36, 0, 72, 40, '#5a3a68', 'rx="4"') +
    many(8, i => oval(x - 26 + (i % 4) * 17, 11 + (i >> 2) * 18, 6.4, 6.4, '#fffbe0')) +
    glow(x, 20, 120, '#fff2b0', 0.7)
  // ---- the crowd on the pitch: heads far away, hands near, all clapping above their heads ----
  const field = rect(0, 282, W, 260, linear(0, 282, 0, 460, [0, '#a8607a'], [1, '#3a2058']))
  const heads = many(900, i => {
    const t = (i / 900) ** 0.7,
      y = 288 + t * 74,
      s = 1.6 + t * 4
    return oval(
      r() * W,
      y,
      s,
      s * 1.1,
      mix(['#ffd0a0', '#f0a080', '#c87a70', '#ffe4c0'][Math.floor(r() * 4)]!, '#5a2c60', 0.1 + r() * 0.35),
    )
  })
  const hands = (x: number, y: number, s: number, c: string) => {
    const a = (r() - 0.5) * 0.3
    return group(
      `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(a * 57).toFixed()}) scale(${s.toFixed(2)})`,
      shape(
        'M-15 70Q-16 30-9 2L-12-14Q-13-26-8-25L-5-12L-5-30Q-3-37 0-30L1-13L3-31Q7-36 8-28L6-6Q8 0 4 6Q0 30-4 70Z',
        c,
      ),
      shape('M22 70Q22 32 13 4L15-12Q16-24 11-24L8-8L5 0Q6 8 9 10Q10 40 12 70Z', dark(c, 0.2)),
      oval(4, 74, 15, 18, dark(c, 0.45)),
    )
  }
  const crowd = many(190, i => {
    const t = i / 190,
      y = 352 + t * 96,
      s = 0.3 + t * 0.85
    return hands(
      r() * W,
      y,
      s,
      mix(
        ['#ffc896', '#f0a47c', '#b8705a', '#ffdab0', '#8a5048'][Math.floor(r() * 5)]!,
        '#5a2a5a',
        0.3 - t * 0.1,
      ),
    )
  })
  // ---- stage: boards, wedges, cables, the band's edge at both sides ----
  const stage =
    rect(0, 462, W, 80, linear(0, 462, 0, 540, [0, '#a87c84'], [0.25, '#6a4a70'], [1, '#2c1c48'])) +
    rect(0, 458, W, 7, '#ffd8a8') +
    many(3, i => line(`M0 ${478 + i * i * 9 + i * 8}H960`, '#3a2450', 2, 'opacity=".5"'))
  const monitor = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(lamp, 2, shape('M-46 0L-38-34H38L46 0Z', '#3a2c54'), shape('M-38-34L-30-44H30L38-34Z', '#5a4874')),
      line('M-30-6H30M-28-14H28M-26-22H26', '#6a5888', 2),
    )
  const [fx, fy] = [470, 522],
    h = 384
  const singer = figure(fx, fy, h, pose(-5, [-34, -64, 1, 0.94], [142, 170], [-16, -8], [17, 10], -6), {
    view: 'back',
    lamp,
    skin: '#e0a47c',
    hair: '#20141f',
    style: 'short',
    top: '#e0a47c',
    sleeves: 'short',
    legs: '#7aa0d0',
    shoes: '#fff6ea',
    bulk: 1.04,
    waist: 0.84,
    // A vest leaves the shoulder blades bare; belt with studs, band on the upper arm
    chest:
      lit(
        { ...lamp, edge: 0.3 },
        0.6,
        shape(
          soft(
            '-5.4,-.4! -3.6,-1.4! 0,3.4 3.6,-1.4! 5.4,-.4! 4.8,5 7,12 6.6,24 7.6,33! -7.6,33! -6.6,24 -7,12 -4.8,5',
          ),
          '#fffaf2',
        ),
      ) +
      line('M0 8V28M-4 14Q-3 21-4.4 28M4 15Q3 22 4.6 28', '#d8c4d0', 0.6) +
      rect(-7.4, 30.4, 14.8, 2.8, '#2c1c34') +
      many(9, i => oval(-6.2 + i * 1.55, 31.8, 0.55, 0.55, '#ffe08a')),
    hold: [
      '',
      group(
        'rotate(-12)',
        line('M0 26V-14', '#5a6488', 1.7),
        line('M.2 26V-14', '#ffffff', 0.8),
        lit(lamp, 0.3, rect(-1, -22, 2, 9, '#3a3450', 'rx=".8"')),
        oval(0, -23, 2, 2.4, '#c8d0e8'),
        oval(0.5, -23.6, 0.8, 1, '#ffffff'),
      ),
    ],
  })
  const k = h / 100,
    band = (x: number, y: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        rect(-13, -7, 26, 14, '#20142c', 'rx="2"'),
        many(5, i => oval(-9 + i * 4.6, 0, 1.7, 1.7, '#ffe08a')),
      )
  const piano = group(
    'translate(806 470)',
    lit(lamp, 3, shape(soft('-120,-70! -90,-118 20,-132 180,-128! 180,-30! -120,-30!'), '#2c1c3c')),
    rect(-124, -34, 300, 12, '#fff6ea'),
    many(14, i => rect(-118 + i * 20, -34, 7, 7, '#2c1c3c')),
    shape('M-120-22H180V-4H-110Z', '#3a2850'),
    line('M-70-4V60M110-4V60', '#2c1c3c', 12),
    many(4, i =>
      shape(
        `M${-60 + i * 30} -120l3 -26h16l3 25Z`,
        ['#ffd070', '#ffffff', '#ff8a70', '#ffffff'][i]!,
        'opacity=".9"',
      ),
    ),
  )
  const rays = many(7, i => {
    const a = 0.4 + i * 0.2,
      p: Pt[] = [
        [850, 30],
        [850 - Math.cos(a - 0.04) * 900, 30 + Math.sin(a - 0.04) * 900],
        [850 - Math.cos(a + 0.04) * 900, 30 + Math.sin(a + 0.04) * 900],
      ]
    return shape(poly(p), radial(850, 30, 760, [0, '#fff4c0', 0.34], [1, '#fff4c0', 0]))
  })
  return (
    rect(0, 0, W, 300, linear(0, 0, 0, 160, [0, '#6aa8e0'], [0.6, '#ffc89a'], [1, '#ff9a7a'])) +
    glow(850, 30, 360, '#fff6c8', 0.95) +
    cloud(250, 70, 300, '#fff0dc', '#e8a8a0', 4, 0.9) +
    cloud(600, 50, 200, '#fff4e4', '#f0b4a0', 8, 0.8) +
    roof +
    mast(120) +
    mast(330) +
    mast(640) +
    stands +
    field +
    heads +
    many(9, i => {
      const x = 70 + i * 104,
        y = 322 + (i % 3) * 14
      return (
        line(`M${x} ${y}v-40`, '#3a2050', 2) +
        shape(
          `M${x} ${y - 40}q14 -8 26 0t22 -2v18q-10 6 -22 2t-26 0Z`,
          ['#ff5a6a', '#ffd04a', '#5ac0f0', '#ffffff'][i % 4]!,
          'opacity=".9"',
        )
      )
    }) +
    crowd +
    rays +
    stage +
    many(15, i =>
      line(`M${480 + (i - 7) * 84} 465L${480 + (i - 7) * 150} 540`, '#3a2450', 2, 'opacity=".6"'),
    ) +
    monitor(210, 482, 1.1) +
    monitor(346, 474, 0.9) +
    monitor(640, 476, 0.9) +
    line('M60 540Q200 500 330 524T620 512T900 548', '#20142c', 5) +
    line('M470 536Q560 500 700 530', '#20142c', 4) +
    piano +
    blur(6, oval(fx - 40, fy + 4, 130, 11, '#160a2a', 'opacity=".7"')) +
    glow(fx + 20, 190, 200, '#fff0c0', 0.4) +
    singer +
    band(fx + 43, fy - k * 83, -38) +
    vignette(0.42, '#1c0a34')
  )
}
