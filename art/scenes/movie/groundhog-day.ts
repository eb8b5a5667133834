import { type Lamp, lit } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { camera, tile } from '../room.ts'
import { snow } from '../toon.ts'

/** Through the windscreen of a red pickup: a groundhog has its paws on the wheel, the man in the winter coat has given up. */
export default function whoIsDriving(): string {
  const r = dice(169),
    view = camera({ eye: [0, 1.9, 0] }),
    lamp: Lamp = { from: [-0.5, -0.85], rim: '#ffffff', shade: '#2c2450', depth: 0.45 }
  const house = (side: -1 | 1, i: number) => {
    const z = 30 - i * 4.6,
      c = ['#e8c06a', '#8ab0a8', '#d8806a', '#b8a0c8', '#f0e0c0', '#7a98c0'][(i + (side > 0 ? 3 : 0)) % 6]!,
      h = 3.4 + ((i * 7) % 4) * 0.5,
      x = side * 8.4
    return (
      view.box([x, 0, z], [5, h, 3.8], c, {
        [side < 0 ? 'right' : 'left']: (on: (d: string) => string) =>
          many(
            4,
            k =>
              shape(
                on(tile(0.5 + (k % 2) * 1.7, 0.5 + (k >> 1) * 1.6, 0.9, 1.1)),
                k % 3 ? '#ffe09a' : '#5a6a94',
              ) + line(on(`M${0.4 + (k % 2) * 1.7} ${1.66 + (k >> 1) * 1.6}h1.1`), '#ffffff', 3),
          ),
        front: (on: (d: string) => string) =>
          many(4, k => shape(on(tile(0.8 + (k % 2) * 2.2, 0.5 + (k >> 1) * 1.6, 1, 1.1)), '#5a6a94')),
      }) +
      shape(view.flat([x - 2.9, h, z - 2.2], [x + 2.9, h, z - 2.2], [x, h + 2, z - 2.2]), light(c, 0.1)) +
      shape(
        view.flat(
          [x - side * 2.9, h, z - 2.2],
          [x, h + 2, z - 2.2],
          [x, h + 2, z + 2],
          [x - side * 2.9, h, z + 2],
        ),
        '#f2f6ff',
      ) +
      line(view.flat([x - 2.9, h, z - 2.2], [x, h + 2, z - 2.2], [x + 2.9, h, z - 2.2]), '#ffffff', 5)
    )
  }
  const red = (y1: number, y2: number) =>
    linear(0, y1, 0, y2, [0, '#ff6a56'], [0.45, '#dc2c3a'], [1, '#8a1638'])
  // ---- the groundhog, both paws on the rim of the wheel ----
  const fur = '#a8744a',
    hair = (x: number, y: number, rx: number, ry: number, n: number) =>
      many(n, i => {
        const a = (i / n) * 6.283
        return shape(
          `M${x + Math.cos(a - 0.13) * rx * 0.95} ${y + Math.sin(a - 0.13) * ry * 0.95}L${x + Math.cos(a + 0.06) * rx * 1.1} ${y + Math.sin(a + 0.06) * ry * 1.1}L${x + Math.cos(a + 0.13) * rx * 0.95} ${y + Math.sin(a + 0.13) * ry * 0.95}Z`,
          '#8a5a3e',
        )
      })
  const hog = [
    lit(
      lamp,
      2,
      hair(0, 62, 55, 62, 46) +
        shape(both('0,-10 40,0 58,50 56,110 0,120'), linear(0, 0, 0, 110, [0, fur], [1, '#6a4034'])),
    ),
    shape(both('0,20 24,30 30,110 0,112'), '#d8a878', 'opacity=".8"'),
    many(
      2,
      i =>
        lit(lamp, 1.4, oval(i ? 36 : -36, -40, 12, 13, '#7a4a36')) + oval(i ? 36 : -36, -39, 6, 7, '#d89a80'),
    ),
    lit(
      lamp,
      2,
      hair(0, -14, 48, 40, 50) +
        shape(
          both('0,-56 28,-50 45,-24 50,4 34,24 0,30'),
          radial(-10, -36, 80, [0, '#c89060'], [0.6, fur], [1, '#7a4a36']),
        ),
    ),
    lit(lamp, 1, shape(both('0,-10 18,-4 27,10 20,24 0,28'), '#f0d0a4')),
    shape(both('0,-12 9,-11 8,-4 0,0'), '#2a1828'),
    oval(-2, -9, 3, 1.6, '#a89aa8'),
    line('M0 0V8M-13 8Q-6 14 0 8Q6 14 13 8', '#5a2c30', 2.6),
    shape('M-6 12H6V22Q0 24-6 22Z', '#fffdf0') + line('M0 12V22', '#c8a88a', 1.4),
    many(2, i => {
      const x = i ? 24 : -24
      return (
        oval(x, -22, 7, 7.6, '#22142a') +
        oval(x - 2, -25, 2.6, 2.6, '#ffffff') +
        line(`M${x - 9} ${-34 - (i ? 3 : 0)}q9 -6 18 0`, '#5a3428', 3.4)
      )
    }),
    line('M-22 8L-50 2M-22 13L-48 16M22 8L50 2M22 13L48 16', '#fff0d8', 1.3, 'opacity=".8"'),
    pair(() => lit(lamp, 1.8, shape(ribbon(points('40,28 66,46 64,72'), [26, 24, 19], 12, true), fur))),
  ].join('')
  const paws = many(2, i => {
    const s = i ? 1 : -1
    return (
      lit(lamp, 1, oval(s * 64, 76, 13, 11, '#7a4a36')) +
      many(4, k => oval(s * 64 - 9 + k * 6, 84, 3.6, 5.4, '#5a3430'))
    )
  })
  const pane = soft('226,68! 480,52 734,68! 798,322! 480,336 162,322!')
  const inside =
    rect(100, 40, 760, 320, linear(0, 50, 0, 340, [0, '#4a3a64'], [1, '#2a2048'])) +
    // Rear window, bench
    shape(
      soft('306,92! 480,84 654,92! 672,190! 288,190!'),
      linear(0, 90, 0, 190, [0, '#cfe4f8'], [1, '#f4f8ff']),
    ) +
    many(7, i =>
      shape(
        `M${312 + i * 52} 200V${150 - ((i * 31) % 22)}l20 -18l20 18V200Z`,
        ['#a8b8d8', '#d8b8b0', '#b8c8c0'][i % 3]!,
      ),
    ) +
    shape(
      soft('176,214! 200,196 480,190 760,196 784,214! 790,350! 170,350!'),
      linear(0, 190, 0, 340, [0, '#a86a4a'], [1, '#5a2c3a']),
    ) +
    many(12, i => line(`M${214 + i * 48} 200V340`, '#6a3440', 2, 'opacity=".6"')) +
    // The man sits behind with his hands in the air
    figure(
      616,
      392,
      540,
      {
        arms: [
          [-32, -148, 1, 0.72],
          [36, 146, 1, 0.78],
        ],
        legs: [
          [0, 0],
          [0, 0],
        ],
        lean: 2,
      },
      {
        on: 'hips',
        bust: true,
        lamp,
        top: '#54688e',
        legs: '#54688e',
        bulk: 1.18,
        chest:
          shape('M-4-1Q0 3 4-1L2 12H-2Z', '#f4e8d8') +
          shape('M-1.2 3H1.2L1.6 14H-1.6Z', '#b8384a') +
          shape(soft('-5,-3! -9,4 -6,9 -1,22! -2,8'), '#8a6248') +
          shape(soft('5,-3! 9,4 6,9 1,22! 2,8'), '#7a5440') +
          line('M0 22V40', '#33446a', 0.8),
        face: face({
          hair: '#5a4038',
          style: 'receding',
          turn: -0.55,
          gaze: [0.9, 0.5],
          eyes: 'narrow',
          mouth: 'wry',
          worry: 0.7,
          age: 0.6,
          jaw: 1.08,
        }),
      },
    ) +
    group('translate(372 196) scale(1.16)', hog) +
    // Dashboard and wheel
    shape(soft('150,318! 300,300 660,300 810,318! 820,360! 140,360!'), '#3a2a50') +
    `<ellipse cx="372" cy="306" rx="112" ry="52" fill="none" stroke="#231a3a" stroke-width="15"/><ellipse cx="372" cy="303" rx="112" ry="52" fill="none" stroke="#7a6a98" stroke-width="3"/>` +
    line('M264 306Q372 288 480 306M372 300V350', '#231a3a', 11) +
    group('translate(372 172) scale(1.16)', paws) +
    rect(452, 60, 66, 21, '#2a2048', 'rx="7"') +
    rect(457, 64, 56, 13, '#a8c4e0', 'rx="4"')
  const lampRound = (x: number) =>
    lit(lamp, 2, oval(x, 444, 43, 43, '#dfe6f6')) +
    oval(x, 444, 34, 34, radial(x - 8, 434, 46, [0, '#fffef0'], [0.5, '#ffe9a0'], [1, '#e0a860'])) +
    line(
      `M${x - 20} 420V468M${x - 7} 412V476M${x + 7} 412V476M${x + 20} 420V468`,
      '#ffffff',
      1.6,
      'opacity=".6"',
    ) +
    glow(x, 444, 110, '#fff0a8', 0.55)
  const truck =
    blur(9, oval(480, 532, 400, 18, '#2a3468', 'opacity=".8"')) +
    rect(140, 470, 92, 70, '#1f1a38', 'rx="16"') +
    rect(728, 470, 92, 70, '#1f1a38', 'rx="16"') +
    lit(lamp, 3, shape(soft('206,50! 480,26 754,50! 778,62 842,350! 118,350! 182,62'), red(26, 340))) +
    clip(
      pane,
      inside,
      shape('M250 60L330 58L250 330L160 330ZM350 58L374 58L296 330H266Z', '#ffffff', 'opacity=".16"'),
    ) +
    line(pane, '#2a1c38', 8) +
    line(pane, '#cfd8ec', 2.4) +
    // Wipers push the snow aside
    shape(soft('172,322! 220,300 330,316 480,318 640,312 752,298 790,322! 480,338'), '#ffffff') +
    line('M300 326L420 296M640 326L742 282', '#241a38', 5) +
    lit(lamp, 3, shape(soft('112,338! 480,318 848,338! 872,390 862,486! 98,486! 88,390'), red(320, 490))) +
    shape(
      soft('150,346 300,330 480,328 660,330 810,346 700,350 480,342 260,350'),
      '#ffffff',
      'opacity=".85"',
    ) +
    line('M480 346V396M236 352Q206 372 204 396M724 352Q754 372 756 396', '#8a1638', 3.4, 'opacity=".7"') +
    rect(266, 402, 428, 74, '#2a1c38', 'rx="12"') +
    many(6, i => rect(276, 410 + i * 11, 408, 5, '#e8eefc', 'rx="2.5"')) +
    many(5, i => rect(340 + i * 68, 404, 5, 70, '#cfd8ec')) +
    lampRound(176) +
    lampRound(784) +
    lit(
      lamp,
      2.4,
      rect(
        78,
        484,
        804,
        32,
        linear(0, 484, 0, 516, [0, '#ffffff'], [0.4, '#cfd8ec'], [1, '#7a88b4']),
        'rx="12"',
      ),
    ) +
    rect(430, 486, 100, 28, '#fff3c8', 'rx="4"') +
    many(5, i => rect(442 + i * 16, 494, 10, 12, '#4a5a94', 'rx="2"')) +
    many(
      2,
      i =>
        lit(lamp, 2, rect(i ? 838 : 66, 214, 56, 74, '#b82038', 'rx="12"')) +
        rect(i ? 845 : 73, 222, 42, 58, '#a8c4e0', 'rx="7"') +
        line(i ? 'M838 270L812 280' : 'M122 270L148 280', '#4a1c38', 8),
    )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 290, [0, '#9fc4ec'], [1, '#fff0e4'])) +
    many(6, i => house(-1, i) + house(1, i)) +
    shape(view.floor(0, -20, 40)('M0 0H40V40H0Z'), linear(0, 270, 0, 540, [0, '#e8f0ff'], [1, '#a8bce8'])) +
    truck +
    snow(11, 130, 0.95) +
    many(10, () => oval(r() * W, r() * 540, 4 + r() * 3, 4 + r() * 3, '#ffffff', 'opacity=".7"')) +
    vignette(0.35, '#1c2450')
  )
}
