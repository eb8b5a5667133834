import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  poly,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** On the porch rail of a white ranch lie a cream Stetson with a smoking bullet hole and a glass of whisky; beyond the fence oil pumps nod in the noon heat, glass towers shimmer on the plain. */
export default function holeInTheStetson(): string {
  const r = dice(1978),
    sun = { from: 285, sun: '#fffbe4', shade: '#4a2c50', lit: 0.7, dim: 0.75 },
    felt = '#f0dcb8'
  /** A nodding oil pump, 230 high and its horse's head to the left; `nod` tips the beam. */
  const pump = (x: number, y: number, s: number, nod: number, c: string) => {
    const steel = (w: number, d: string) => line(d, c, w) + line(d, light(c, 0.5), w * 0.22, 'opacity=".7"')
    const [rx, ry] = [112 * Math.cos((nod * Math.PI) / 180), 112 * Math.sin((nod * Math.PI) / 180)]
    return group(
      `translate(${x} ${y}) scale(${s})`,
      blur(5, oval(20, 2, 170, 9, '#5a3440', 'opacity=".5"')),
      shape('M-70-12H170V0H-70Z', dark(c, 0.2)),
      // Crank with its weight, rod up to the beam.
      steel(9, `M104-42L${rx} ${-178 + ry}`),
      round(
        sun,
        4,
        oval(104, -42, 24, 24, dark(c, 0.1)),
        shape(soft('92,-50! 116,-36! 148,-70 140,-100 112,-104 96,-84'), '#c83a2c'),
      ),
      rect(60, -40, 90, 30, dark(c, 0.3)),
      oval(104, -42, 7, 7, '#f4e0c0'),
      // Legs, beam, head, cable down the well.
      steel(11, 'M-38-8L0-176L44-8'),
      steel(6, 'M-24-66L28-66M-12-116L15-116'),
      line('M-132-150V-8', '#3a2c3c', 3),
      rect(-142, -30, 20, 30, dark(c, 0.3)),
      group(
        `translate(0 -180) rotate(${nod})`,
        round(sun, 4, rect(-112, -10, 234, 20, '#c83a2c', 'rx="3"')),
        round(sun, 5, shape(soft('-104,-18! -118,-30 -138,-24 -148,0 -146,34 -136,60! -108,20!'), '#c83a2c')),
        oval(0, 0, 11, 11, '#f4e0c0'),
        oval(0, 0, 4.6, 4.6, c),
        rect(112, -16, 20, 32, c),
      ),
    )
  }
  // ---- the ranch: white boards, a portico two storeys high ----
  const ranch = group(
    'translate(196 322)',
    shape('M-176-128L-150-168H150L176-128Z', linear(0, -168, 0, -128, [0, '#8a6a70'], [1, '#6a4a5c'])),
    rect(-110, -192, 22, 40, '#b86a54'),
    rect(88, -192, 22, 40, '#b86a54'),
    rect(-160, -128, 320, 130, linear(0, -128, 0, 0, [0, '#e0d4e0'], [1, '#fffaf0'])),
    many(13, i => line(`M-160 ${-120 + i * 10}H160`, '#c8b8cc', 1.2, 'opacity=".7"')),
    many(6, i =>
      [-112, -48]
        .map(
          wy =>
            rect(-146 + i * 52 + (i > 2 ? 8 : 0), wy, 24, 38, '#4a6a8a') +
            rect(-154 + i * 52 + (i > 2 ? 8 : 0), wy, 7, 38, '#3a5a4a') +
            rect(-121 + i * 52 + (i > 2 ? 8 : 0), wy, 7, 38, '#3a5a4a'),
        )
        .join(''),
    ),
    rect(-14, -46, 28, 48, '#7a3a34'),
    shape('M-84-134L0-176L84-134Z', '#fffdf6') + line('M-84-134L0-176L84-134Z', '#c8b8cc', 3),
    rect(-84, -134, 168, 9, '#ffffff'),
    many(4, i => round(sun, 3, rect(-78 + i * 48.4, -126, 11, 128, '#ffffff'))),
    rect(-92, 0, 184, 7, '#f0e4dc'),
  )
  const tower = (x: number, w: number, h: number, c: string) =>
    shape(`M${x} 300V${300 - h}H${x + w}V300Z`, linear(x, 0, x + w, 0, [0, light(c, 0.5)], [1, c])) +
    many(Math.floor(h / 9), i => line(`M${x} ${300 - h + 6 + i * 9}h${w}`, '#ffffff', 1, 'opacity=".5"'))

  // ---- the hat: 400 wide, its brim rolled up at the sides ----
  const crown = soft(
    '-106,-4! -110,-62 -96,-122 -66,-146 -34,-142 0,-128 34,-142 66,-146 96,-122 110,-62 106,-4! 60,10 0,14 -60,10',
  )
  const brown = '#9a6438',
    brim = soft(
      '-212,-58! -172,-40 -130,-20 -90,-10 0,-6 90,-10 130,-20 172,-40 212,-58! 206,-18 166,10 92,30 0,36 -92,30 -166,10 -206,-18',
    )
  const hat = group(
    'translate(322 452) rotate(-2) scale(1.04)',
    blur(10, oval(6, 32, 176, 14, '#3a1c2c', 'opacity=".8"')),
    round(sun, 8, shape(brim, felt)),
    // The crown's shadow on the brim, the rolled edge.
    clip(brim, blur(7, oval(-8, 2, 136, 17, brown, 'opacity=".75"'))),
    line('M-210-52Q-200-14-164 10Q-92 36 0 36Q92 36 164 10Q200-14 210-52', '#fffdf0', 3, 'opacity=".8"'),
    round(sun, 14, shape(crown, felt)),
    clip(
      crown,
      blur(8, shape(soft('-20,-150 0,-124 20,-150 11,-100 0,-86 -11,-100'), brown, 'opacity=".6"')),
      blur(9, shape(soft('88,-126 62,-112 54,-76 74,-66 96,-90'), brown, 'opacity=".5"')),
      blur(9, shape(soft('-92,-120 -70,-106 -64,-74 -80,-66 -100,-90'), brown, 'opacity=".35"')),
      round(sun, 4, shape('M-120-40Q0-12 120-40V-8Q0 22-120-8Z', '#6a3a2c')),
      many(14, i => {
        const x = -104 + i * 16
        return oval(x, -24 + Math.cos((x / 110) * 1.57) * 14 + (i % 2 ? 3 : -3), 2.4, 2.4, '#e8b86a')
      }),
    ),
    round(sun, 3, rect(52, -32, 28, 26, '#e8ecf4', 'rx="5"'), rect(61, -24, 11, 11, '#6a3a2c')),
    // Who did it?
    oval(-36, -86, 13, 14, brown),
    oval(-35, -85, 8.6, 9.6, '#2a1420'),
    many(7, i => {
      const [c, d] = [Math.cos(i * 0.9), Math.sin(i * 0.9)]
      return line(`M${-36 + c * 12} ${-86 + d * 13}l${c * 8} ${d * 8}`, brown, 2)
    }),
  )
  const smoke = blur(
    4,
    shape(
      ribbon(
        [
          [292, 356],
          [276, 300],
          [308, 250],
          [282, 190],
          [306, 130],
        ],
        [5, 12, 20, 26, 34],
        24,
        true,
      ),
      '#ffffff',
      'opacity=".6"',
    ),
  )

  // ---- the glass: cut crystal, two fingers of whisky, ice ----
  const inside = 'M-58-132H58L48 6Q0 20-48 6Z'
  const glass = group(
    'translate(640 474)',
    blur(9, oval(24, 12, 90, 16, '#3a1c2c', 'opacity=".6"')),
    haze(-70, 22, 80, 16, '#ffb83a', 0.95),
    shape('M-62-136H62L52 12Q0 30-52 12Z', '#eef6fa', 'opacity=".4"'),
    clip(
      inside,
      shape('M-70-76H70V30H-70Z', linear(-50, 0, 50, 0, [0, '#ffd06a'], [0.45, '#e88a1c'], [1, '#a8480c'])),
      oval(0, -76, 56, 8, '#ffe09a'),
      group(
        'translate(-20 -78) rotate(-14)',
        round(sun, 5, rect(-24, -22, 46, 42, '#fff6e0', 'rx="7" opacity=".82"')),
        line('M-14-12L10 8', '#ffffff', 3),
      ),
      group(
        'translate(24 -62) rotate(20)',
        round(sun, 5, rect(-20, -20, 40, 38, '#ffe8c0', 'rx="7" opacity=".75"')),
      ),
      many(7, i =>
        shape(
          poly([
            [-54 + i * 18, -30],
            [-45 + i * 18, -48],
            [-36 + i * 18, -30],
            [-45 + i * 18, 4],
          ]),
          '#ffffff',
          `opacity="${0.18 + (i % 3) * 0.12}"`,
        ),
      ),
    ),
    line('M-62-136L-52 12Q0 30 52 12L62-136', '#ffffff', 3.4),
    `<ellipse cx="0" cy="-136" rx="62" ry="9" fill="none" stroke="#ffffff" stroke-width="3.4"/>`,
    line('M-50-122L-43-6', '#ffffff', 6, 'opacity=".85"'),
    line('M46-118L41-50', '#ffffff', 3, 'opacity=".7"'),
  )
  return (
    sky([0, '#5ab4d4'], [0.3, '#b4e0dc'], [0.52, '#fdf0c4'], [0.6, '#f8d89a']) +
    glow(640, 20, 420, '#ffffff', 0.9) +
    cloud(150, 96, 240, '#ffffff', '#d0dce4', 3, 0.7) +
    // The city, thin with heat.
    `<g opacity=".62">${tower(470, 30, 96, '#8ab0c0')}${tower(504, 24, 130, '#a0b8c0')}${tower(532, 36, 84, '#8aa8b8')}${tower(574, 26, 150, '#94b4c4')}${tower(604, 34, 70, '#a8b8b8')}${tower(444, 22, 60, '#a8b8b8')}${oval(656, 232, 13, 13, '#a8c0c8')}${rect(653, 240, 6, 60, '#a8b8b8')}</g>` +
    haze(560, 300, 300, 44, '#fff0c4', 0.95) +
    rect(0, 296, 960, 252, linear(0, 296, 0, 440, [0, '#f4d48a'], [0.5, '#dcaa54'], [1, '#b87a3c'])) +
    many(60, () => {
      const y = 304 + r() ** 1.5 * 130
      return line(
        `M${r() * 960} ${y}h${20 + (y - 300) * 0.8}`,
        r() < 0.5 ? '#fff0b0' : '#a8743c',
        1.6 + (y - 300) * 0.014,
        'opacity=".5"',
      )
    }) +
    pump(604, 316, 0.36, 12, '#6a5464') +
    pump(890, 320, 0.5, -10, '#5a4458') +
    many(9, i => foliage(8 + i * 46, 318, 30, 26 + (i % 3) * 9, '#6a9a4a', i)) +
    ranch +
    shape(soft('-20,322! 180,318 420,326! 380,350 -20,372!'), '#7ab850') +
    // White fence along the drive.
    many(13, i => {
      const t = i / 12,
        x = 20 + t * 940,
        y = 372 - t * 22,
        h = 44 - t * 12
      return rect(x - 4, y - h, 8 - t * 2, h, '#fffdf6')
    }) +
    line('M-10 338L970 320M-10 354L970 332', '#fffdf6', 6) +
    line('M-10 341L970 323M-10 357L970 335', '#b8a0a8', 1.6) +
    pump(738, 402, 1.2, -13, '#4a3850') +
    // Porch rail.
    rough(
      { grain: [260, 12], height: 0.45, from: 270, seed: 4, fine: 2 },
      shape('M-20 436L980 428V560H-20Z', '#b87a54'),
    ) +
    line('M-20 436L980 428', '#ffe8c4', 5) +
    line('M-20 492L980 490', '#6a3a38', 4, 'opacity=".7"') +
    rect(-20, 494, 1000, 60, linear(0, 494, 0, 548, [0, '#6a3440', 0.25], [1, '#3a1830', 0.7])) +
    hat +
    smoke +
    glass +
    vignette(0.32, '#3a1428')
  )
}
