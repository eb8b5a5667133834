import { cloak, type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
  glow,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Six heroes stand back to back on a heap of rubble, towers leaning in from both sides, while a bright hole opens in the sky. */
export default function backToBack(): string {
  const r = dice(135),
    hole: Pt = [480, 74],
    lamp: Lamp = { from: [0, -1], rim: '#c8fbff', shade: '#1f1430', depth: 0.75, edge: 0.95 }
  // Towers seen from below lean towards the hole.
  const tower = (x: number, w: number, top: number, c: string) => {
    const lean = (y: number, px: number) => px + (hole[0] - px) * ((540 - y) / 540) * 0.42,
      corner = (px: number, y: number): Pt => [lean(y, px), y]
    return (
      shape(
        poly([corner(x, 540), corner(x, top), corner(x + w, top + 12), corner(x + w, 540)]),
        linear(x, top, x, 500, [0, mix(c, '#dffcff', 0.3)], [1, dark(c, 0.2)]),
      ) +
      many(60, i => {
        const px = x + 8 + ((i % 4) * (w - 10)) / 4,
          y = top + 26 + Math.floor(i / 4) * 27
        return y > 430 || r() < 0.12
          ? ''
          : shape(
              poly([corner(px, y), corner(px + w / 6, y), corner(px + w / 6, y + 15), corner(px, y + 15)]),
              r() < 0.1 ? '#ffb45a' : dark(c, 0.45),
            )
      })
    )
  }
  const rubble = (n: number, y: number, spread: number, size: number, c: string) =>
    many(n, () => {
      const x = 480 + (r() + r() - 1) * spread,
        s = size * (0.5 + r()),
        py = y + Math.abs(x - 480) * 0.13 + r() * 20,
        tone = mix(c, '#ffe8cc', r() * 0.3)
      return (
        shape(
          `M${x - s} ${py}L${x - s * 0.6} ${py - s * 0.7}L${x + s * 0.4} ${py - s * 0.8}L${x + s} ${py}L${x + s * 0.5} ${py + s * 0.5}L${x - s * 0.7} ${py + s * 0.4}Z`,
          dark(tone, 0.3),
        ) +
        shape(
          `M${x - s} ${py}L${x - s * 0.6} ${py - s * 0.7}L${x + s * 0.4} ${py - s * 0.8}L${x + s} ${py}L${x} ${py - s * 0.2}Z`,
          tone,
        )
      )
    })
  const green = '#5a9448'
  // The giant: drawn by hand, for nobody else has such arms.
  const giant =
    lit(
      lamp,
      4,
      shape(
        soft('420,400 424,330! 536,330! 542,400 536,452! 494,452! 484,390 476,390 466,452! 424,452!'),
        '#6a4a86',
      ),
      shape(soft('418,440 462,440 468,462! 408,462!'), green),
      shape(soft('498,440 542,440 554,462! 494,462!'), green),
      shape(
        soft('480,176 520,182 566,200 574,236 552,288 540,342! 420,342! 408,288 386,236 394,200 440,182'),
        green,
      ),
      oval(414, 226, 40, 44, green),
      oval(546, 226, 40, 44, green),
      shape(ribbon(points('402,214 352,262 342,318 368,366'), [70, 66, 62, 46], 16, true), green),
      shape(ribbon(points('558,214 608,262 618,318 592,366'), [70, 66, 62, 46], 16, true), green),
      shape(soft('340,356 364,344 392,356 398,386 376,402 348,394'), green),
      shape(soft('620,356 596,344 568,356 562,386 584,402 612,394'), green),
      shape(soft('480,120 506,128 514,154 508,186 494,204 466,204 452,186 446,154 454,128'), green),
    ) +
    shape(soft('448,158! 444,128 462,110 498,110 516,128 512,158! 504,138 480,132 456,138'), '#241c34') +
    line('M458 154L476 160M502 154L484 160', '#241c34', 5) +
    oval(468, 165, 3, 2.6, '#fff6d8') +
    oval(492, 165, 3, 2.6, '#fff6d8') +
    shape('M466 182Q480 176 494 182L490 193H470Z', '#2a1a30') +
    line('M469 184H491', '#fff6e0', 3) +
    line(
      'M480 222V318M420 238Q450 264 478 250M540 238Q510 264 482 250M446 290H514M450 312H510',
      dark(green, 0.42),
      3,
      'opacity=".7"',
    ) +
    line('M346 292Q360 300 372 290M614 292Q600 300 588 290', dark(green, 0.42), 3, 'opacity=".7"') +
    many(5, i => line(`M${346 + i * 11} 376v14M${568 + i * 11} 376v14`, dark(green, 0.45), 2.4))
  const round = (rad: number, c: string) => oval(0, 0, rad, rad, c)
  const shield =
    round(11.6, '#c83442') +
    round(8.8, '#f4ecec') +
    round(6.2, '#c83442') +
    round(3.8, '#3c62b8') +
    oval(-3, -4, 3.4, 2, '#ffffff', 'opacity=".4"')
  const hammer =
    line('M0 7V-12', '#7a4a30', 1.6) +
    shape('M-7.6-20H7.6V-11H-7.6Z', '#a8b4c8') +
    shape('M-7.6-20H7.6V-17.6H-7.6Z', '#f0fbff')
  const bow =
    line('M2-21Q14-8 11 0Q14 8 2 21', '#4a3450', 1.7) +
    line('M2-21L-11 0L2 21', '#f0fbff', 0.5) +
    line('M-11 0H15', '#c8b0a0', 0.8) +
    shape('M15-1.4L18.6 0L15 1.4Z', '#f0fbff')
  const face = { lamp, skin: '#e8b08c' }
  const crew =
    // Left to right: archer, man with the shield, armoured man, woman, man with the hammer.
    figure(196, 470, 232, pose(-4, [94, 90], [78, 168, 0.9, 0.7], [-22, -14], [26, 10]), {
      ...face,
      view: 'side',
      flip: true,
      hair: '#6a4630',
      top: '#4a3a5c',
      sleeves: 'short',
      legs: '#33304a',
      hold: [bow],
      behind: shape('M-9-6L-5-8L-1 14L-6 16Z', '#7a4a3a') + line('M-8-6L-10-13M-6-7L-7-14', '#e8dcd0', 0.8),
    }) +
    figure(308, 478, 250, pose(0, [-16, 12], [34, 66, 0.9, 0.8], [-14, -8], [16, 6]), {
      ...face,
      hair: '#c89a50',
      turn: -0.5,
      top: '#2c4684',
      legs: '#243a6e',
      shoes: '#a83040',
      bulk: 1.14,
      chest: line('M-7 6L7 20M-6 28H6', '#5a3a3a', 1.6),
      hat: shape(soft('-6.4,1 -6.8,-4 -4,-9 0,-9.8 4,-9 6.8,-4 6.4,1 4,-1.8 0,-2.4 -4,-1.8'), '#2c4684'),
      hold: [undefined, shield],
    }) +
    figure(640, 478, 244, pose(0, [-18, -4], [56, 92], [-12, -6], [14, 6]), {
      ...face,
      style: 'bald',
      skin: '#c89a3c',
      mood: 'none',
      top: '#96283a',
      legs: '#7a2036',
      shoes: '#96283a',
      bulk: 1.16,
      chest:
        oval(0, 10, 2.6, 2.6, '#f4ffff') +
        line('M-7 16Q0 20 7 16M-5 24H5', '#6a1428', 0.8) +
        shape('M-6.6 25H-3L-4 33H-7ZM6.6 25H3L4 33H7Z', '#c89a3c'),
      hat:
        shape(
          soft('-6.6,5 -7,-4 -3.6,-9.4 3.6,-9.4 7,-4 6.6,5! 4.6,4! 4.6,-4 2,-5.4 -2,-5.4 -4.6,-4 -4.6,4!'),
          '#96283a',
        ) +
        line('M-3.4-.4H-1M1-.4H3.4', '#f4ffff', 1.2) +
        line('M-2 5H2', '#7a4a20', 0.6),
      hold: [undefined, oval(2, 0, 2.4, 2.4, '#f4ffff')],
    }) +
    figure(748, 478, 258, pose(3, [-14, 6], [150, 172], [-16, -8], [16, 6]), {
      ...face,
      hair: '#e8c070',
      style: 'long',
      turn: 0.4,
      top: '#3a4468',
      legs: '#2c3050',
      bulk: 1.2,
      behind: cloak('#c02838', 62, 10, 'back'),
      chest: many(6, i => oval(i % 2 ? 3.4 : -3.4, 6 + Math.floor(i / 2) * 6, 1.6, 1.6, '#c8d8e8')),
      hat:
        shape(soft('-4.4,3.4 0,3 4.4,3.4 3.4,7.6 0,9 -3.4,7.6'), '#c89a50') +
        line('M-1.4 4.8H1.6', '#7a3a3a', 0.6),
      hold: [undefined, hammer],
    }) +
    figure(480, 500, 212, pose(-2, [-30, 60, 1, 0.8], [30, -60, 1, 0.8], [-14, -6], [16, 8]), {
      ...face,
      hair: '#c84a2c',
      style: 'bob',
      top: '#2c2844',
      legs: '#2c2844',
      waist: 0.8,
      bulk: 0.94,
      chest: line('M0 2V20M-5 27H5', '#6a6490', 0.7) + oval(0, 27, 1.4, 1.4, '#c89a3c'),
    })
  return (
    rect(
      0,
      0,
      W,
      540,
      linear(0, 0, 0, 480, [0, '#3a6c90'], [0.4, '#a8b4ac'], [0.75, '#f0cfa0'], [1, '#d8a078']),
    ) +
    // The hole: rings of torn cloud around blinding light.
    many(9, i =>
      blur(
        7,
        `<ellipse cx="${hole[0]}" cy="${hole[1]}" rx="${330 - i * 32}" ry="${96 - i * 9.4}" fill="${mix('#4a6c8c', '#e8ffff', i / 8)}" opacity=".6"/>`,
      ),
    ) +
    glow(hole[0], hole[1], 300, '#7ff0ff', 0.9) +
    oval(hole[0], hole[1], 74, 22, '#ffffff') +
    many(26, () => {
      const a = r() * 6.3,
        d = 60 + r() * 240,
        x = hole[0] + Math.cos(a) * d,
        y = hole[1] + Math.sin(a) * d * 0.3 + 14
      return shape(`M${x - 7} ${y}L${x} ${y - 2.4}L${x + 7} ${y}L${x} ${y + 2.6}Z`, '#28344e')
    }) +
    tower(-60, 150, 60, '#8a8498') +
    tower(100, 110, 170, '#a8988e') +
    tower(880, 150, 40, '#8a8498') +
    tower(756, 112, 150, '#a8988e') +
    fog(400, 120, '#ffe2b8', 0.75) +
    beam([480, 60], [480, 470], 60, 420, '#dffcff', 0.55, 12) +
    blur(
      16,
      many(8, i => oval(60 + i * 120, 440 + r() * 30, 90, 34, '#b88a74', 'opacity=".6"')),
    ) +
    rubble(60, 440, 470, 26, '#a88478') +
    giant +
    rubble(40, 466, 420, 20, '#9a7870') +
    crew +
    rubble(46, 508, 500, 24, '#7a5c60') +
    many(60, () => {
      const s = 1 + r() * 2.6
      return oval(r() * W, 140 + r() * 380, s, s, r() < 0.3 ? '#ffb45a' : '#fff0d8', 'opacity=".8"')
    }) +
    vignette(0.5, '#2a1428')
  )
}
