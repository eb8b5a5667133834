import { type Lamp, lit } from '../actors.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { blend, patchy } from '../surface.ts'

/** On the steps of a New York museum on a sunny autumn morning schoolgirls with headbands all stare at their phones at once; on the flip phone in our own hand glows the print of a kiss. */
export default function everyPhoneAtOnce(): string {
  const r = dice(2007),
    sun: Glow = { from: 215, sun: '#fff2c8', shade: '#4a4478', lit: 0.6, dim: 0.6 },
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fff2c8', shade: '#4a4478', depth: 0.4 },
    stone = '#ead9c4'

  // The front: pairs of columns on tall feet, arches between them, banners.
  const column = (x: number) =>
    rect(
      x - 17,
      8,
      34,
      190,
      linear(x - 17, 0, x + 17, 0, [0, '#fff3dc'], [0.45, '#e8d0b8'], [1, '#9a86a0']),
    ) +
    many(4, i => line(`M${x - 10 + i * 7} 12V170`, '#a894a4', 1.4, 'opacity=".5"')) +
    rect(x - 22, 166, 44, 40, linear(x - 22, 0, x + 22, 0, [0, '#fff3dc'], [1, '#a894a4'])) +
    rect(x - 25, 164, 50, 5, '#fff6e4') +
    rect(x - 23, 0, 46, 9, '#fff6e4')
  const bay = (x: number, c: string) =>
    rect(x - 46, 0, 92, 204, '#c8b4ac') +
    shape(
      `M${x - 34} 204V66A34 40 0 0 1 ${x + 34} 66V204Z`,
      linear(0, 20, 0, 204, [0, '#5a4a70'], [1, '#8a7490']),
    ) +
    shape(`M${x - 34} 204V66A34 40 0 0 1 ${x + 34} 66`, 'none', 'stroke="#fff3dc" stroke-width="4"') +
    shape(
      `M${x - 18} 34H${x + 18}V150L${x} 142L${x - 18} 150Z`,
      linear(0, 34, 0, 150, [0, light(c, 0.2)], [1, dark(c, 0.2)]),
    ) +
    oval(x, 76, 10, 14, '#ffe6b8', 'opacity=".8"')
  const front =
    rect(0, 0, 960, 210, '#d8c4b8') +
    [112, 356, 604, 848].map((x, i) => bay(x, ['#c83a4a', '#2f6a8a', '#d89a2c', '#7a4a8a'][i]!)).join('') +
    [34, 190, 278, 434, 526, 682, 770, 926].map(column).join('') +
    rect(0, 200, 960, 12, linear(0, 200, 0, 212, [0, '#fff6e4'], [1, '#b8a4a4']))
  // Steps, each a little taller than the one above.
  let y = 212
  const steps = many(13, i => {
    const h = 11 + i * 2.5,
      tread = 5 + i * 1.3,
      at = y
    y += h
    return (
      rect(0, at, 960, tread + 1, linear(0, at, 960, at, [0, '#fff4de'], [1, light(stone, 0.3)])) +
      rect(
        0,
        at + tread,
        960,
        h - tread + 1,
        linear(0, at + tread, 0, at + h, [0, mix(stone, '#6a5a88', 0.5)], [1, mix(stone, '#6a5a88', 0.26)]),
      )
    )
  })

  type Girl = {
    hair: string
    style: 'long' | 'waves' | 'bob' | 'bun'
    band: string
    skin?: string
    coat?: string
    turn?: number
    eyes?: 'wide' | 'open'
  }
  /** Sits on a step at x, y with her feet two steps lower. */
  const girl = (
    x: number,
    y: number,
    k: number,
    { hair, style, band, skin = '#f2c4a0', coat = '#2a3464', turn = 0.2, eyes = 'wide' }: Girl,
  ) => {
    const plaid = soft('-24,-14! 24,-14! 32,4 27,19! 0,22 -27,19! -32,4')
    const both = (draw: (s: number) => string) => draw(-1) + draw(1)
    return group(
      `translate(${x} ${y}) scale(${k})`,
      blur(4, oval(8, 4, 42, 8, '#4a3c68', 'opacity=".5"') + oval(8, 72, 30, 5, '#4a3c68', 'opacity=".5"')),
      both(
        s =>
          round(
            sun,
            3,
            shape(
              ribbon(points(`${s * 11},8 ${s * 12},36 ${s * (8 + turn * 4)},66`), [15, 13, 8], 10),
              '#fff8ee',
            ),
          ) +
          round(
            sun,
            2,
            shape(soft(`${s * 3},62! ${s * 14},62! ${s * 17},74 ${s * 8},78 ${s * 2},74`), '#2c2034'),
          ),
      ),
      round(sun, 5, shape(plaid, '#8a2c44')),
      clip(
        plaid,
        many(7, i =>
          line(`M${-27 + i * 9}-14L${-34 + i * 11.4} 22`, i % 2 ? '#e8c06a' : '#4a1c3c', 1.8, 'opacity=".8"'),
        ),
        line('M-34-4Q0 0 34-4M-34 8Q0 13 34 8', '#4a1c3c', 2, 'opacity=".8"'),
      ),
      round(sun, 5, shape(soft('-17,-10! -21,-44 -23,-58 -8,-69 8,-69 23,-58 21,-44 17,-10!'), coat)),
      shape('M-8-69L0-42L8-69Z', '#ffffff'),
      shape('M-2.4-62H2.4L3.4-46L0-41L-3.4-46Z', band),
      // Thumbs at work; the light of the screen falls on chin and shirt.
      glow(0, -46, 40, '#c8f4ff', 0.95),
      both(
        s =>
          round(
            sun,
            3,
            shape(ribbon(points(`${s * 20},-57 ${s * 27},-36 ${s * 7},-32`), [13, 12, 8], 14, true), coat),
          ) + oval(s * 6, -34, 4.6, 4.2, skin),
      ),
      round(sun, 1.4, rect(-6.4, -50, 12.8, 18, band, 'rx="2.6"')),
      oval(0, -45, 1.6, 1.6, '#2c2034'),
      group(
        'translate(0 -88) rotate(4) scale(1.9)',
        face({
          skin,
          hair,
          style,
          turn,
          gaze: [0, 1],
          eyes,
          lips: '#c83a5a',
          mouth: 'shout',
          worry: 0.5,
          iris: '#4a6a8a',
          over:
            line('M-62-30Q-44-82 4-90Q50-82 66-34', dark(band, 0.3), 15) +
            line('M-61-32Q-43-82 4-90Q49-82 65-36', band, 11) +
            line('M-50-60Q-34-80-10-86', light(band, 0.6), 3),
        }),
      ),
      oval(0, -78, 12, 8, radial(0, -76, 12, [0, '#d8f8ff', 0.55], [1, '#d8f8ff', 0])),
    )
  }

  // ---- the phone, opened, and the hand that holds it ----
  const shellPink = '#f0a8b4',
    skin = '#f0bc98'
  const kiss = (k: number) =>
    group(
      `scale(${k})`,
      shape(soft('-46,0! -30,-12 -14,-26 0,-18 14,-26 30,-12 46,0! 24,-3 0,3 -24,-3'), '#e0123c'),
      shape(soft('-42,5! -22,4 0,9 22,4 42,5! 28,24 0,32 -28,24'), '#e0123c'),
      many(15, i =>
        line(
          `M${-35 + i * 5} ${-9 - (i % 3) * 3}l${(i - 7) * -0.3} 7M${-31 + i * 4.4} ${9 + (i % 2) * 3}l${(i - 7) * 0.3} 9`,
          '#ffd8dc',
          1.3,
          'opacity=".65"',
        ),
      ),
    )
  const phone = group(
    'rotate(-7)',
    // Lower half with its keys, leaning towards us, then the lid with the screen.
    round(sun, 6, shape(soft('-72,6! 72,6! 80,168! 66,182 -66,182 -80,168!'), shellPink)),
    `<rect x="-56" y="18" width="112" height="34" rx="10" fill="#fff4f0"/>`,
    oval(0, 35, 15, 13, '#e8808c') + oval(0, 35, 7, 6, '#fff4f0'),
    many(12, i =>
      round(sun, 1.6, rect(-56 + (i % 3) * 40, 62 + Math.floor(i / 3) * 26, 32, 17, '#fff4f0', 'rx="6"')),
    ),
    round(sun, 6, rect(-72, -196, 144, 196, shellPink, 'rx="16"')),
    rect(-60, -184, 120, 166, '#2c1830', 'rx="8"'),
    rect(-54, -178, 108, 154, linear(0, -178, 0, -24, [0, '#fff0f4'], [1, '#ffc8d4']), 'rx="4"'),
    // A snapshot taken from across the street, and her signature.
    rect(-46, -170, 92, 56, '#5a4a78'),
    clip(
      'M-46-170H46V-114H-46Z',
      glow(10, -140, 50, '#ffd890', 0.8),
      shape(
        soft('-14,-110! -16,-130 -8,-138 -8,-152 2,-154 6,-146 4,-136 10,-130 10,-110!') +
          soft('8,-110! 10,-130 8,-136 8,-148 16,-152 24,-146 22,-136 28,-128 30,-110!'),
        '#1c1430',
      ),
    ),
    line('M-46-170H46V-114H-46Z', '#ffffff', 3),
    group('translate(0 -70) rotate(-8)', kiss(0.94)),
    rect(-66, -6, 132, 14, dark(shellPink, 0.25), 'rx="6"'),
    oval(0, -190, 9, 2, dark(shellPink, 0.4)),
  )
  const finger = (at: string, w: number[]) => {
    const [px, py] = points(at).at(-1)!
    return round(
      sun,
      5,
      shape(ribbon(points(at), w, 18, true), skin) + oval(px, py, w.at(-1)! / 2, w.at(-1)! / 2, skin),
    )
  }
  const hold =
    finger('60,190 -40,170 -92,140 -84,122', [40, 34, 28, 22]) +
    finger('60,150 -40,124 -94,100 -86,82', [40, 34, 28, 22]) +
    finger('60,112 -40,84 -92,60 -84,44', [40, 34, 28, 22])
  const thumb =
    round(sun, 14, shape(soft('70,60! 112,70 138,130 150,230 160,330! -20,330! 0,240 40,190 62,140'), skin)) +
    finger('112,190 96,130 52,96 26,84', [60, 44, 31, 25]) +
    group('translate(26 82) rotate(204)', oval(4, 0, 12, 8, '#c8143c'), oval(6, -2, 5, 2, '#ffb8c4'))
  const cuff =
    round(sun, 12, shape(soft('-46,300! 176,280! 220,420! -60,420!'), '#2a3464')) +
    round(sun, 6, shape(soft('-34,280! 168,262! 176,290! -42,310!'), '#ffffff'))

  return (
    front +
    steps +
    haze(160, 110, 420, 240, '#fff2c8', 0.5) +
    // Boughs of the park throw their shade on the stone.
    blend(
      'multiply',
      0.5,
      patchy(
        { grain: [130, 70], cover: 0.5, edge: 5, seed: 8 },
        rect(0, 0, 960, 540, linear(0, 0, 960, 400, [0, '#8a78b0'], [0.6, '#b0a0c8'], [1, '#d8c8dc'])),
      ),
    ) +
    girl(330, 250, 0.94, { hair: '#8a4a2c', style: 'bob', band: '#3a8a7a', turn: 0.3 }) +
    girl(896, 262, 0.96, { hair: '#c88a3c', style: 'waves', band: '#f0c040', turn: -0.4 }) +
    girl(444, 290, 1.3, {
      hair: '#2c1c24',
      style: 'long',
      band: '#f0203c',
      skin: '#fad0b0',
      coat: '#f6ead8',
      turn: 0.15,
    }) +
    girl(104, 322, 1.36, { hair: '#1c1420', style: 'bob', band: '#f0c040', skin: '#8a5a40', turn: 0.5 }) +
    girl(270, 364, 1.56, { hair: '#e8bc6a', style: 'waves', band: '#2f6ab0', skin: '#fad0b0', turn: 0.35 }) +
    girl(866, 396, 1.42, { hair: '#5a2c24', style: 'long', band: '#3a8a7a', skin: '#d89a74', turn: -0.5 }) +
    // A latte and a yoghurt forgotten on the steps.
    lit(lamp, 1, shape('M366 462H392L388 500H370Z', '#fff8ee'), rect(363, 456, 32, 8, '#c83a4a', 'rx="2"')) +
    many(32, () => {
      const [x, y, a, s] = [r() * 960, r() * 540, r() * 360, 0.7 + r() * 1.5],
        c = ['#f0a02c', '#d8602c', '#f4c84a'][Math.floor(r() * 3)]!
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${a.toFixed()}) scale(${s.toFixed(2)})`,
        shape('M-8 0Q-3-6 8 0Q-3 6-8 0Z', c),
        line('M-11 0H6', dark(c, 0.3), 0.8),
      )
    }) +
    glow(652, 220, 300, '#ffc8dc', 0.5) +
    group('translate(652 296) scale(1.2)', hold, phone, thumb, cuff) +
    vignette(0.36, '#2c1c40')
  )
}
