import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  birds,
  blur,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { rough } from '../surface.ts'

/** Seen from behind at sunrise: at the top of a broad flight of steps a man in grey tracksuit and woollen cap throws up his fists; below him lies the waking city at the end of a long avenue. */
export default function topOfTheSteps(): string {
  const r = dice(76),
    view = camera({ eye: [0, 22, 0], tilt: 6, shades: { top: 0.3, front: -0.1, left: 0.24, right: -0.34 } }),
    lamp: Lamp = { from: [0.42, -0.9], rim: '#fff0c0', shade: '#2c1c54', depth: 0.72, edge: 1 },
    dawn = { from: 300, sun: '#ffe6b8', shade: '#2c1c54', lit: 0.9, dim: 0.9 }
  // ---- the city: an avenue with trees, towers in the haze ----
  const towers = [
    ...Array.from({ length: 9 }, (_, i) => [
      -330 + i * 82 + (i > 3 ? 30 : 0),
      900 - (i % 3) * 60,
      60 + ((i * 53) % 120),
    ]),
    ...Array.from({ length: 6 }, (_, i) => [-230 - i * 36, 620 - i * 60, 50 + ((i * 31) % 50)]),
    ...Array.from({ length: 6 }, (_, i) => [230 + i * 36, 620 - i * 60, 44 + ((i * 43) % 60)]),
  ]
    .sort((a, b) => b[1]! - a[1]!)
    .map(([x, z, h], i) => {
      const c = z! > 800 ? '#c88cb0' : '#94689c',
        panes = (on: (d: string) => string) => {
          let d = ''
          for (let y = 5; y < h! - 6; y += 8)
            for (let u = 5; u < 40; u += 9) if (r() < 0.5) d += tile(u, y, 4.4, 4.6)
          return shape(on(d || 'M0 0Z'), r() < 0.4 ? '#ffe0a0' : '#7a5490', 'opacity=".7"')
        }
      return (
        view.box([x!, 0, z!], [46, h!, 46], c, { front: panes }) +
        (i % 4 === 0
          ? line(`M${view.at(x!, h!, z!).join(' ')}L${view.at(x!, h! + 34, z!).join(' ')}`, c, 3)
          : '')
      )
    })
    .join('')
  // The town hall with its tall spire closes the avenue.
  const hall = group(
    `translate(${view
      .at(0, 0, 1000)
      .map(v => v!.toFixed(0))
      .join(' ')}) scale(.86)`,
    round(dawn, 4, rect(-46, -54, 92, 54, '#b47ca0')),
    round(
      dawn,
      4,
      shape('M-16-50V-118H16V-50ZM-12-118V-146Q0-176 12-146V-118ZM-3-160L0-200L3-160Z', '#c48cac'),
    ),
    oval(0, -100, 8, 8, '#fff0c8'),
  )
  const ground = view.floor(0, -400, 1000),
    trees = many(22, i => {
      const z = 960 * 0.86 ** i,
        at = (x: number) => {
          const [px, py] = view.at(x, 0, z),
            k = view.size(x, 0, z)
          return px < -40 || px > 1000 || z < 46
            ? ''
            : round(
                dawn,
                Math.max(1, k * 1.6),
                oval(px, py - k * 6, k * 6.6, k * 7, ['#6c9480', '#7c9c7c'][i % 2]!),
              )
        }
      return at(-26) + at(26)
    })
  // ---- the uppermost steps and a landing of pale stone ----
  const landing = 'M-20 470Q480 446 980 470V560H-20Z',
    steps =
      many(4, i =>
        shape(
          `M${-20 - i * 10} ${420 + i * 13}H${980 + i * 10}V${434 + i * 13}H${-20 - i * 10}Z`,
          linear(0, 420 + i * 13, 0, 434 + i * 13, [0, '#ffe8cc'], [0.3, '#d8a8b0'], [1, '#8c6494']),
        ),
      ) +
      rough(
        { grain: [160, 14], height: 0.25, seed: 5, from: 300 },
        shape(landing, linear(0, 450, 0, 540, [0, '#f4ccbc'], [1, '#8a6494'])),
      )
  const lantern = (x: number) =>
    round(dawn, 5, rect(x - 24, 400, 48, 90, '#c898a8'), rect(x - 31, 394, 62, 12, '#dcb0b4')) +
    line(`M${x} 394V300`, '#4a2c5c', 8) +
    glow(x, 278, 80, '#ffd890', 0.8) +
    shape(`M${x - 15} 260H${x + 15}L${x + 10} 298H${x - 10}Z`, '#fff0c0') +
    line(
      `M${x - 15} 260H${x + 15}L${x + 10} 298H${x - 10}ZM${x - 18} 258L${x} 242L${x + 18} 258`,
      '#4a2c5c',
      4,
    )
  const champion = figure(480, 508, 412, pose(0, [-132, -168], [132, 168], [-13, -6], [13, 6]), {
    view: 'back',
    lamp,
    bulk: 1.2,
    skin: '#d89c78',
    top: '#a0a4b8',
    legs: '#9498b0',
    shoes: '#2c2438',
    hair: '#2c2030',
    hat:
      shape(soft('-6.5,-1.6 -6.4,-6.6 -3,-9.8 3,-9.8 6.4,-6.6 6.5,-1.6 0,-.4'), '#2c3460') +
      line('M-6.3-1.4Q0 .2 6.3-1.4', '#4a5488', 1.6),
    chest:
      // A towel in the collar, a damp patch, the hem's ribbing.
      round(dawn, 1.4, shape(soft('-5,-2 0,-.4 5,-2 6,2 3,5 0,3.6 -3,5 -6,2'), '#f0ece8')) +
      shape(soft('-3,8 0,6.6 3,8 2.4,19 0,25 -2.4,19'), '#70748c', 'opacity=".5"') +
      line('M-7.6 31Q0 33 7.6 31M-5 12Q-4.6 22-5.4 29M5 12Q4.6 22 5.4 29', '#6a6e88', 0.6, 'opacity=".7"'),
  })
  const breath = haze(556, 74, 60, 20, '#ffffff', 0.5) + haze(600, 58, 46, 16, '#ffffff', 0.35)
  return (
    sky([0, '#5a5cb8'], [0.3, '#c07cc0'], [0.5, '#ff9c9c'], [0.66, '#ffd8a0'], [1, '#c8a0b8']) +
    stars(4, 40, 90) +
    [0, 1, 2, 3, 4]
      .map(i => haze(150 + i * 190, 60 + ((i * 53) % 120), 230, 12 + (i % 2) * 6, '#ffe0d0', 0.7))
      .join('') +
    glow(560, 214, 430, '#fff4c8', 0.95) +
    oval(560, 214, 40, 40, radial(554, 208, 44, [0, '#ffffff'], [1, '#fff0b8'])) +
    shape(ground('M0 0H800V970H0Z'), linear(0, 200, 0, 470, [0, '#f4c0b0'], [1, '#7a5a90'])) +
    hall +
    towers +
    fog(250, 60, '#ffe6d0', 0.5) +
    shape(ground('M382 0H418V960H382Z'), linear(0, 200, 0, 470, [0, '#fff0d8'], [1, '#b890b0'])) +
    line(ground('M400 0V960'), '#fffbe8', 2, 'stroke-dasharray="9 7" opacity=".8"') +
    rough({ grain: [17, 12], height: 0.34, seed: 3, fine: 2 }, trees) +
    fog(400, 50, '#ffd8d0', 0.35, 4) +
    steps +
    lantern(110) +
    lantern(850) +
    blur(6, shape('M440 506L520 506L430 560L250 560Z', '#4a2c6c', 'opacity=".5"')) +
    champion +
    breath +
    birds(4, 250, 150, 260, 8, '#4a2c6c') +
    birds(9, 740, 180, 200, 7, '#4a2c6c') +
    vignette(0.36, '#241448')
  )
}
