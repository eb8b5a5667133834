import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  pine,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { snow } from '../toon.ts'

/** Out of a wardrobe: between fur coats a little girl looks into a snowy wood, where a faun with umbrella and parcels stands by a burning street lamp. */
export default function behindTheCoats(): string {
  const r = dice(139),
    post = 560,
    lamp: Lamp = { from: [-0.75, -0.66], rim: '#ffe6a0', shade: '#1f2c66', depth: 0.5, edge: 0.95 }
  const snowy = (x: number, y: number, h: number, c: string, seed: number) =>
    pine(x, y, h, c, seed) +
    many(7, i => {
      const t = 0.14 + i * 0.115,
        w = h * 0.2 * t
      return shape(
        soft(
          `${x - w},${y - h * (1 - t)} ${x - w * 0.3},${y - h * (1.05 - t)} ${x},${y - h * (1.1 - t)} ${x + w * 0.5},${y - h * (1.045 - t)} ${x + w * 0.2},${y - h * (1.01 - t)}`,
        ),
        '#ffffff',
        'opacity=".85"',
      )
    })
  // A fur coat on its hanger, its edge lit by the snow.
  const coat = (x: number, w: number, c: string, side: 1 | -1) => {
    const glint = { from: side > 0 ? 180 : 0, sun: '#cfe6ff', shade: '#0c0614', lit: 0.7, dim: 0.95 }
    return (
      line(`M${x - w * 0.3} 60L${x} 30L${x + w * 0.3} 60M${x} 30V14`, '#c89a5a', 5) +
      furry(
        { length: 15, seed: x, height: 0.3 },
        round(
          glint,
          w * 0.13,
          shape(
            soft(
              `${x - w * 0.18},52 ${x},64 ${x + w * 0.18},52 ${x + w * 0.44},80 ${x + w * 0.54},300 ${x + w * 0.6},600! ${x - w * 0.6},600! ${x - w * 0.54},300 ${x - w * 0.44},80`,
            ),
            c,
          ),
        ),
        round(
          glint,
          w * 0.09,
          shape(
            ribbon(
              [
                [x - side * w * 0.28, 110],
                [x - side * w * 0.4, 270],
                [x - side * w * 0.36, 420],
              ],
              [w * 0.32, w * 0.3, w * 0.26],
              12,
              true,
            ),
            c,
          ),
        ),
        // A big collar.
        round(
          glint,
          9,
          shape(
            soft(
              `${x - w * 0.3},60 ${x},96 ${x + w * 0.3},60 ${x + w * 0.26},120 ${x},190 ${x - w * 0.26},120`,
            ),
            light(c, 0.2),
          ),
        ),
      )
    )
  }
  const umbrella =
    line('M0 3V-34', '#5a3a34', 1) +
    group(
      'translate(3 -10) rotate(6)',
      lit(
        lamp,
        0.7,
        shape(
          soft(
            '-22,-25! -17,-37 0,-44 17,-37 22,-25! 15,-27.5 11,-25! 5.4,-27.4 0,-25! -5.4,-27.4 -11,-25! -15,-27.5',
          ),
          '#b83444',
        ),
      ),
      line('M-11-25Q-8-38 0-44Q8-38 11-25M0-44V-25', '#7a1c34', 0.5),
      shape(soft('-15,-38 -8,-43 0,-45.4 8,-43 14,-39 6,-41 -4,-40'), '#ffffff'),
    )
  const faun = figure(690, 440, 232, pose(-2, [66, 84, 0.9, 0.8], [34, 150, 1, 0.8], [14, -26], [-8, -34]), {
    view: 'side',
    flip: true,
    lamp,
    skin: '#e0a078',
    hair: '#8a5030',
    style: 'curls',
    mood: 'smile',
    top: '#e0a078',
    legs: '#7a4a34',
    shoes: '#2c1c28',
    hat:
      line('M0-8.4Q-2-13 1.4-15.6', '#d8c09a', 2) +
      shape(soft('-1,0 -6,-3 -9,-1 -5,2'), '#e0a078') +
      shape(soft('4.6,4.6! 6.4,5.4 6,10 3.6,8.4'), '#8a5030'),
    chest:
      shape(soft('-5,-2 5,-2 6.4,2 4,5.6 -4,5.4 -6.4,2'), '#c8303c') +
      shape(soft('-4,3 0,4 -1,20 -6,20'), '#c8303c') +
      line('M-5.6 17H-1.2M-5.4 14H-1', '#ffe0c0', 0.8),
    hold: [
      shape('M-8-12H7V-2H-8Z', '#c89a68') +
        line('M-8-7H7M0-12V-2', '#8a3a34', 0.8) +
        shape('M-6-19H5V-12H-6Z', '#e8d0a8') +
        line('M-.5-19V-12', '#3a6a5a', 0.8),
      umbrella,
    ],
    behind: shape(ribbon(points('-4,30 -12,36 -16,30'), [2, 2, 3.4], 8), '#7a4a34'),
  })
  const girl = figure(352, 560, 310, pose(2, [-30, -62], [18, 30], [-4, -2], [5, 3]), {
    view: 'back',
    head: 1.26,
    lamp: { ...lamp, from: [0.85, -0.5], rim: '#ffeebc' },
    hair: '#7a4a30',
    style: 'bob',
    skin: '#e8b090',
    top: '#3c4c8a',
    legs: '#3c4c8a',
    shoes: '#4a2c30',
    bare: true,
    skirt: ['#3c4c8a', 20, 13],
    behind: line('M-6 3Q0 6 6 3', '#fff0e0', 1.4),
  })
  const pole =
    lit(
      lamp,
      2,
      shape(`M${post - 5} 190H${post + 5}L${post + 7} 400H${post - 7}Z`, '#24364c'),
      shape(
        soft(
          `${post - 9},380! ${post + 9},380! ${post + 13},410 ${post + 19},440! ${post - 19},440! ${post - 13},410`,
        ),
        '#24364c',
      ),
      rect(post - 22, 204, 44, 4, '#24364c'),
    ) +
    shape(
      `M${post - 13} 188L${post - 21} 142H${post + 21}L${post + 13} 188Z`,
      linear(0, 142, 0, 188, [0, '#fffde8'], [1, '#ffd060']),
    ) +
    line(`M${post - 5} 188L${post - 8} 142M${post + 5} 188L${post + 8} 142`, '#24364c', 1.8) +
    shape(`M${post - 26} 143L${post - 8} 124H${post + 8}L${post + 26} 143Z`, '#24364c') +
    shape(
      soft(`${post - 26},141 ${post - 9},121 ${post},116 ${post + 9},121 ${post + 26},141 ${post},134`),
      '#ffffff',
    )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 430, [0, '#4a6ab0'], [0.6, '#9cc0e8'], [1, '#e0f0fc'])) +
    many(16, i => snowy(190 + i * 40 + r() * 14, 392, 170 + r() * 110, '#8aaed8', i)) +
    fog(380, 90, '#eaf6ff', 0.75, 5) +
    many(9, i =>
      i === 4 || i === 5 ? '' : snowy(200 + i * 70 + r() * 20, 414, 250 + r() * 90, '#4a74a8', i + 20),
    ) +
    rect(0, 400, W, 140, linear(0, 400, 0, 540, [0, '#eef8ff'], [1, '#a8c4ea'])) +
    shape(soft('160,420! 300,398 440,412 600,396 800,414! 800,470! 160,470!'), '#f8fdff') +
    glow(post, 168, 270, '#ffd26a', 0.95) +
    oval(post + 20, 440, 230, 32, radial(post + 20, 440, 230, [0, '#ffe690', 0.95], [1, '#fff0b8', 0])) +
    blur(2, shape(soft(`690,438 780,446 860,462 790,452`), '#7a96cc')) +
    // Cloven footprints lead away between the trees.
    many(9, i => oval(720 + i * 9 - (i % 2) * 14, 432 - i * 4, 5 - i * 0.35, 2.2 - i * 0.12, '#9ab8e4')) +
    pole +
    faun +
    // His hooves sink into the snow.
    round(
      { from: 270, sun: '#ffffff', shade: '#8aa4d8' },
      5,
      shape(soft('560,466 640,434 690,424 750,434 830,466'), '#f4faff'),
    ) +
    snow(9, 130, 0.95, 500) +
    // The wardrobe: its floor, the coats on both sides, the rail above.
    shape(
      'M0 540V500Q200 470 480 486T960 500V540Z',
      linear(0, 480, 0, 540, [0, '#dcecfc'], [0.3, '#7a5a54'], [1, '#2c1820']),
    ) +
    coat(36, 190, '#7a3c2c', -1) +
    coat(926, 190, '#5c5470', 1) +
    coat(164, 150, '#b07040', -1) +
    coat(842, 130, '#e0c8a4', 1) +
    girl +
    rect(0, 0, W, 22, '#24121a') +
    rect(0, 20, W, 11, linear(0, 20, 0, 31, [0, '#d8a868'], [1, '#6a3c2c'])) +
    snow(33, 22, 0.8) +
    vignette(0.5, mix('#0a0614', '#24121a', 0.4))
  )
}
