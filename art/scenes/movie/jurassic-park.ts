import { lit } from '../actors.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  fog,
  frond,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  pines,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

// Inside a car in the rain: two plastic cups tremble on the dashboard, behind the windscreen an eye as large as a plate looks in.
export default () => {
  const moon = { from: 250, sun: '#9fd0d8', shade: '#060c1c', lit: 0.5, dim: 0.95 },
    torch = '#ffe0a0',
    r = dice(5)
  const hide = (seed: number, d: string, size: number, color: string) =>
    round(moon, size, rough({ grain: [22, 15], height: 0.34, seed, fine: 2 }, shape(d, color)))

  // ---- the head: snout to the left, the neck fills the right edge ----
  const upper = soft(
      '214,250 208,206 220,168 250,150 284,156 330,152 410,146 470,112 520,86 580,84 650,96 740,74 860,60 1000,60! 1000,420! 800,400 708,350 660,306 600,300 520,312 440,304 360,296 290,298 232,292 210,268',
    ),
    jaw = soft(
      '236,352 300,336 380,342 470,352 560,350 640,330 690,320 760,352 820,420 700,440 560,432 420,416 300,394 246,376',
    ),
    tooth = (x: number, y: number, l: number, w: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        shape(
          soft(`${-w},-6! ${w},-6! ${w * 0.5},${l * 0.55} ${-w * 0.3},${l}! ${-w * 0.9},${l * 0.5}`),
          linear(0, -4, 0, l, [0, '#8f7a5c'], [0.4, '#e6dcb8'], [1, '#fffbe8']),
        ),
      ),
    gum = [264, 292, 318, 346, 376, 404, 436, 464, 494, 522, 552, 580]
  const eye =
    shape(soft('500,176 536,146 590,146 628,176 600,206 548,214 512,204'), '#0b1218') +
    clip(
      soft('512,182 546,156 590,156 616,180 592,202 546,206'),
      oval(
        565,
        180,
        56,
        34,
        radial(556, 176, 50, [0, '#fff08a'], [0.35, '#ffb52a'], [0.8, '#c4520e'], [1, '#5e1c0c']),
      ),
      many(26, i => {
        const a = i * 0.2417
        return line(
          `M${565 + Math.cos(a) * 12} ${180 + Math.sin(a) * 12}L${565 + Math.cos(a) * 40} ${180 + Math.sin(a) * 34}`,
          i % 2 ? '#ffe680' : '#8a300c',
          1.6,
          'opacity=".5"',
        )
      }),
      shape(soft('565,150! 573,180 565,212! 557,180'), '#0a0608'),
      shape(soft('506,178 546,148 592,148 622,178 590,164 546,164'), '#0b1218', 'opacity=".7"'),
    ) +
    oval(549, 170, 7, 5, '#ffffff') +
    oval(586, 190, 3, 2.4, '#ffffff', 'opacity=".7"')
  const head =
    shape(soft('250,290 640,296 700,330 640,352 260,350'), '#2a0a16') +
    shape(soft('330,330 460,322 600,330 640,344 480,352 350,348'), '#8a2c3c') +
    gum.map((x, i) => tooth(x, 296 + (i % 3) * 2, 26 + ((i * 7) % 5) * 4, 8, -4 + (i % 2) * 6)).join('') +
    hide(3, jaw, 20, '#5a6a4a') +
    many(11, i => tooth(286 + i * 31, 346 + Math.sin(i * 0.5) * 3, -20 - ((i * 5) % 4) * 4, 6, 4)) +
    hide(4, upper, 26, '#68784e') +
    line('M262 292Q360 284 440 294T600 290Q660 296 700 340', '#1a241c', 5, 'opacity=".7"') +
    // Brow, cheek and throat: folds of skin.
    hide(8, soft('462,146 500,112 560,104 622,122 650,156 616,146 560,136 506,148 476,168'), 7, '#7c8a58') +
    many(9, i =>
      line(
        `M${650 + i * 34} ${110 + i * 4}Q${630 + i * 38} ${200 + i * 6} ${690 + i * 32} ${320 + i * 6}`,
        '#1a2620',
        6 - i * 0.3,
        'opacity=".28"',
      ),
    ) +
    line(
      'M500 216Q550 236 610 214M512 232Q560 250 624 226M640 168Q664 176 676 200M470 176Q440 196 400 196',
      '#1a2620',
      3.4,
      'opacity=".5"',
    ) +
    shape(soft('228,196 246,182 262,190 248,206'), '#10181a') +
    line('M270 206Q330 196 400 204M290 232Q380 220 470 236', '#1a2620', 4, 'opacity=".3"') +
    eye

  // ---- rain on the glass ----
  const drops = many(150, () => {
    const x = 20 + r() * 920,
      y = 20 + r() * 360,
      s = 1.2 + r() ** 3 * 5
    return (
      oval(x, y, s, s * 1.25, linear(0, y - s, 0, y + s, [0, '#0c1c28', 0.55], [1, '#d8f4ff', 0.75])) +
      (s > 3.4 ? oval(x - s * 0.3, y - s * 0.5, s * 0.25, s * 0.25, '#ffffff') : '')
    )
  })
  const trickles = many(13, i => {
    const x = 40 + i * 72 + r() * 30,
      y = r() * 200
    return line(
      `M${x} ${y}q${r() * 8 - 4} 30 0 60t${r() * 8 - 4} ${40 + r() * 60}`,
      '#cfeaf4',
      2 + r() * 2,
      'opacity=".3"',
    )
  })

  // ---- two cups with rings on the water ----
  const cup = (x: number, y: number, h: number) => {
    const w = h * 0.37,
      side = `M${x - w} ${y - h}L${x - w * 0.74} ${y}Q${x} ${y + 9} ${x + w * 0.74} ${y}L${x + w} ${y - h}Z`,
      level = y - h * 0.66,
      lw = w * 0.91
    return (
      blur(6, oval(x + 14, y + 4, w * 1.2, 9, '#02040c', 'opacity=".8"')) +
      shape(
        side,
        linear(
          x - w,
          0,
          x + w,
          0,
          [0, '#dff6ff', 0.42],
          [0.3, '#9fc8d8', 0.12],
          [0.75, '#9fc8d8', 0.16],
          [1, '#eaffff', 0.5],
        ),
      ) +
      clip(
        side,
        rect(x - w, level, w * 2, h, linear(0, level, 0, y, [0, '#8fd0e0', 0.45], [1, '#2c6c88', 0.55])),
      ) +
      oval(x, level, lw, lw * 0.34, radial(x, level, lw, [0, '#f4ffff'], [1, '#7cc0d4'])) +
      [0.22, 0.46, 0.7, 0.9]
        .map(
          (k, i) =>
            `<ellipse cx="${x}" cy="${level}" rx="${lw * k}" ry="${lw * k * 0.34}" fill="none" stroke="${i % 2 ? '#ffffff' : '#1c5c78'}" stroke-width="${2.6 - i * 0.3}"/>`,
        )
        .join('') +
      `<ellipse cx="${x}" cy="${y - h}" rx="${w}" ry="${w * 0.3}" fill="none" stroke="#f0fdff" stroke-width="3.4"/>` +
      line(`M${x - w * 0.78} ${y - h * 0.86}L${x - w * 0.62} ${y - 12}`, '#ffffff', 4, 'opacity=".7"') +
      line(`M${x + w * 0.8} ${y - h * 0.8}L${x + w * 0.68} ${y - 20}`, '#ffffff', 2, 'opacity=".5"')
    )
  }

  const pane = 'M28 36Q480 8 932 36L952 404Q480 372 8 404Z'
  return (
    sky([0, '#04101e'], [0.6, '#123a4c'], [1, '#1c4a54']) +
    glow(180, 120, 260, '#4a90a0', 0.5) +
    pines(4, 330, 200, 16, '#0a2230') +
    fog(300, 80, '#3a7484', 0.35) +
    many(5, i => frond(20 + i * 46, 372, 150 + (i % 3) * 30, -150 + i * 32, i % 2 ? '#0c2a2c' : '#123a34')) +
    // The torn fence.
    lit(
      { from: [-1, -0.3], rim: '#b8e8f0' },
      1.5,
      shape('M92 90L112 88L134 400H102Z', '#26404c'),
      many(6, i => line(`M${78 + i * 4} ${122 + i * 46}L${134 + i * 4} ${116 + i * 46}`, '#c89a3c', 7)),
    ) +
    line('M112 126Q180 150 176 230T210 330M116 172Q160 210 150 280', '#8fb8c4', 3) +
    glow(102, 80, 50, '#ff9a3c', 0.9) +
    oval(102, 80, 10, 9, '#ffc070') +
    head +
    // A torch shines from the back seat and lights the eye.
    `<g style="mix-blend-mode:screen">${oval(540, 210, 260, 170, radial(540, 200, 250, [0, torch, 0.42], [0.5, torch, 0.14], [1, torch, 0]))}</g>` +
    trickles +
    drops +
    shape('M330 40L470 34L250 392L90 396Z', '#ffffff', 'opacity=".05"') +
    // Frame of the screen, wiper, mirror.
    `<path d="M-20-20H980V560H-20Z${pane}" fill="${linear(0, 0, 0, 420, [0, '#0a1020'], [1, '#141a2c'])}" fill-rule="evenodd"/>` +
    line(pane, '#2c3c54', 5) +
    line('M300 396L690 352', '#05080f', 9) +
    line('M310 392L690 349', '#4a5c70', 1.6) +
    lit(
      { from: [0, -1], rim: '#6f8fa8' },
      1.4,
      shape(soft('384,22! 480,18 576,22! 590,44 576,68! 480,72 384,68! 370,44'), '#0c1220'),
    ) +
    shape(
      soft('390,30! 480,27 570,30! 580,45 570,60! 480,63 390,60! 380,45'),
      linear(384, 0, 576, 0, [0, '#1c3c50'], [0.6, '#3c6878'], [1, '#142c40']),
    ) +
    // The dashboard.
    round(
      { from: 270, sun: '#6c90a4', shade: '#04060e', lit: 0.5 },
      12,
      shape('M-40 600V430Q480 366 1000 430V600Z', '#1c2436'),
    ) +
    line('M0 468Q480 408 960 468', '#0a0e1a', 3) +
    many(3, i => {
      const x = 690 + i * 74
      return (
        oval(x, 496 + i * 3, 27, 22, '#060a12') +
        line(`M${x - 18} 502A20 17 0 0 1 ${x + 18} 502`, '#7fe0a0', 2.4, 'opacity=".8"') +
        line(`M${x} 502L${x + 10 - i * 9} 486`, '#ffb060', 2.4)
      )
    }) +
    glow(764, 500, 130, '#5fd090', 0.16) +
    cup(268, 476, 128) +
    cup(398, 462, 112) +
    vignette(0.5, '#03060f')
  )
}
