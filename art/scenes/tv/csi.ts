import { pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { scatter } from '../toon.ts'

/** A hotel bar at night, evidence number 3: under a violet lamp a gloved hand brushes powder over a wine glass, and a fingerprint lights up on it; neon signs blur behind the window. */
export default function fingerprintOnTheGlass(): string {
  const r = dice(606),
    violet: Glow = { from: 200, sun: '#c8a0ff', shade: '#0a0428', lit: 0.8, dim: 0.9 },
    bowl = soft('372,92! 366,170 374,236 410,292 460,314 510,292 546,236 554,170 548,92!')
  /** The whorl of a finger: ridges round a core, broken here and there. */
  const print = group(
    'translate(462 196) rotate(14)',
    clip(
      soft('0,-84 44,-64 58,-10 48,50 14,84 -20,82 -50,44 -58,-12 -42,-64'),
      many(13, i => {
        const k = i + 0.6,
          d = `M${-k * 5.4} ${90 + k * 3}C${-k * 7} ${20 + k} ${-k * 6} ${-6 - k * 7.6} 0 ${-10 - k * 6.6}S${k * 6.4} ${-2 - k * 3} ${k * 5.8} ${26 + k * 2}T${k * 4.4} ${100 + k * 3}`
        return `<path d="${d}" fill="none" stroke="#8afff0" stroke-width="3.3" stroke-linecap="round" stroke-dasharray="${34 + r() * 60} ${4 + r() * 5} ${60 + r() * 70} 5"/>`
      }),
      line('M-4 30C-5 10 4 6 5 22T3 60', '#8afff0', 3.3),
    ),
  )
  const chip = (x: number, y: number, c: string) =>
    rect(x - 30, y - 9, 60, 9, '#0a0428') +
    round(
      violet,
      3,
      shape(`M${x - 30} ${y - 10}V${y}A30 9 0 0 0 ${x + 30} ${y}V${y - 10}Z`, c),
      oval(x, y - 10, 30, 9, c),
    ) +
    many(5, i => rect(x - 25 + i * 11, y - 4 + (i % 4 ? 4 : 1), 5, 7, '#e8d8ff', 'opacity=".85"')) +
    oval(x, y - 10, 19, 5.4, '#e8d8ff', 'opacity=".45"')
  const sign = (x: number, y: number, w: number, h: number, c: string) =>
    `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="12" fill="none" stroke="${c}" stroke-width="9"/>` +
    glow(x + w / 2, y + h / 2, Math.max(w, h), c, 0.5)
  const city = blur(
    7,
    rect(-10, 210, 120, 230, '#1c0c4a') +
      rect(130, 120, 110, 320, '#24105a') +
      rect(262, 200, 90, 240, '#1c0c4a') +
      rect(590, 90, 120, 350, '#24105a') +
      rect(740, 180, 90, 260, '#1c0c4a') +
      rect(850, 130, 120, 310, '#200e52'),
    sign(146, 142, 78, 120, '#ff5a8a'),
    sign(606, 110, 88, 70, '#ff9a3a'),
    sign(864, 154, 84, 150, '#3ad8ff'),
    line('M20 240V400M46 240V400M72 240V400', '#ffb04a', 8),
    line('M628 360L650 220L672 360M636 300H664', '#ff4a9a', 8),
  )
  const bokeh = scatter(11, 46, q => {
    const s = 9 + q() * 20,
      c = ['#ff7a4a', '#ff4a9a', '#4ad8ff', '#ffc85a'][Math.floor(q() * 4)]!
    return oval(q() * 960, 250 + q() * 160, s, s, c, `opacity="${(0.12 + q() * 0.26).toFixed(2)}"`)
  })
  // ---- the hands: one aims the lamp, the other holds the brush ----
  const glove = '#7a8af0',
    cuff = (at: string, w: number[]) => round(violet, 12, shape(ribbon(points(at), w, 20), '#1c2454')),
    brush = group(
      'translate(112 4) rotate(13) translate(-34 0)',
      round(violet, 3, rect(-88, -6, 150, 12, '#e0a860', 'rx="6"')),
      round(violet, 3, rect(54, -10, 30, 20, '#d8d8f4', 'rx="3"')),
      shape(soft('82,-10! 112,-27 146,-24 160,-8 162,8 146,24 112,27 82,10!'), '#3a2860'),
      many(15, i =>
        line(
          `M84 ${(i - 7) * 1.3}Q118 ${(i - 7) * 3.4} ${152 + (i % 3) * 5} ${(i - 7) * 3}`,
          ['#8a70d0', '#c8a8ff', '#5a4490'][i % 3]!,
          2.3,
        ),
      ),
    )
  const torch = group(
    'translate(150 112) rotate(17)',
    round(
      violet,
      7,
      rect(-190, -25, 210, 50, '#343c74', 'rx="10"'),
      shape('M14-28L58-42V42L14 28Z', '#4a5494'),
    ),
    many(7, i => line(`M${-60 + i * 9}-24V24`, '#14183c', 3)),
    shape('M56-41Q72 0 56 41Z', '#f0e0ff'),
    glow(66, 0, 90, '#a05aff', 0.9),
  )
  return (
    sky([0, '#0a0630'], [0.6, '#34107a'], [1, '#6a1c8a']) +
    city +
    bokeh +
    line('M300-10V420M690-10V420', '#08041e', 12) +
    // The bar: dark, polished, with everything mirrored.
    rect(0, 412, 960, 140, linear(0, 412, 0, 540, [0, '#3a1c7a'], [0.2, '#1c0e4a'], [1, '#080420'])) +
    rect(0, 410, 960, 4, '#c08aff', 'opacity=".7"') +
    many(16, () =>
      oval(
        r() * 960,
        424 + r() * 90,
        30 + r() * 70,
        1.6,
        ['#ff7a9a', '#6ad8ff'][Math.floor(r() * 2)]!,
        'opacity=".35"',
      ),
    ) +
    beam([214, 132], [640, 262], 60, 380, '#a05aff', 0.75, 10) +
    haze(460, 470, 200, 26, '#a05aff', 0.6) +
    // Chips, and the marker of the police.
    chip(250, 466, '#d83a6a') +
    chip(256, 454, '#3a6ae0') +
    chip(248, 442, '#d83a6a') +
    chip(170, 496, '#2aa08a') +
    group(
      'translate(690 470)',
      blur(6, oval(8, 24, 70, 9, '#04021a', 'opacity=".8"')),
      shape('M-48 22L-30-62H34L54 22Z', '#f0b81c'),
      shape('M34-62L54 22L68 12L46-60Z', '#8a5a1c'),
      line('M-12-38Q0-52 14-42T4-20Q24-18 16-2T-16-2', '#1c1038', 9),
    ) +
    // The glass, a lipstick's trace on its rim, a last sip of wine.
    blur(4, group('translate(0 936) scale(1 -1)', `<g opacity=".22">${shape(bowl, '#a08aff')}</g>`)) +
    shape(
      bowl,
      linear(
        366,
        0,
        554,
        0,
        [0, '#e0d0ff', 0.5],
        [0.14, '#8a70e0', 0.16],
        [0.8, '#5a3ac0', 0.2],
        [1, '#f0e0ff', 0.55],
      ),
    ) +
    clip(
      bowl,
      shape('M350 262Q460 280 570 262V330H350Z', linear(0, 262, 0, 314, [0, '#d0285a'], [1, '#5a0c3a'])),
      oval(460, 264, 84, 9, '#f05a7a', 'opacity=".8"'),
    ) +
    line(bowl, '#d8c8ff', 2.6, 'opacity=".8"') +
    `<ellipse cx="460" cy="92" rx="88" ry="13" fill="none" stroke="#f0e8ff" stroke-width="3.4"/>` +
    shape(soft('500,98! 520,96 540,90! 540,106 520,114 502,108!'), '#ff3a6a', 'opacity=".8"') +
    shape(
      'M454 312H466L469 430Q472 446 520 452Q460 470 400 452Q448 446 451 430Z',
      linear(400, 0, 520, 0, [0, '#f0e8ff', 0.85], [0.5, '#6a50c0', 0.55], [1, '#e0d0ff', 0.85]),
    ) +
    oval(460, 454, 66, 10, '#c8b8ff', 'opacity=".55"') +
    line('M386 120Q382 200 408 254', '#ffffff', 6, 'opacity=".7"') +
    glow(462, 196, 130, '#3affe0', 0.55) +
    blur(4, print) +
    print +
    torch +
    cuff('-30,250 20,200 52,150', [150, 130, 104]) +
    group('translate(44 168) rotate(-38) scale(1.06)', pinch(violet, glove, { glove: true, closed: true })) +
    // Powder in the air.
    scatter(21, 70, q => {
      const a = q() * 6.3,
        d = 20 + q() * 110,
        s = 0.8 + q() * 2
      return oval(
        560 + Math.cos(a) * d,
        210 + Math.sin(a) * d * 0.8,
        s,
        s,
        '#b8fff4',
        `opacity="${(0.3 + q() * 0.6).toFixed(2)}"`,
      )
    }) +
    cuff('990,420 900,350 836,306', [170, 140, 112]) +
    group(
      'translate(846 312) rotate(208) scale(1.36 -1.36)',
      pinch(violet, glove, { glove: true, between: brush }),
    ) +
    rect(
      0,
      0,
      960,
      540,
      radial(460, 220, 600, [0, '#a05aff', 0.08], [0.5, '#0a0428', 0], [1, '#050216', 0.6]),
    ) +
    vignette(0.3, '#050216')
  )
}
