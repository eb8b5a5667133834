import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

/** On an endless calm sea a volleyball with a red handprint and a tuft of straw drifts away; behind it a bearded man reaches out for it from his raft of logs. */
export default function driftingApart(): string {
  const r = dice(200),
    sun = { from: 300, sun: '#fffbe0', shade: '#1c3c6c', lit: 0.9, dim: 0.85 },
    lamp: Lamp = { from: [0.5, -0.86], rim: '#fffbe0', shade: '#3c2450', depth: 0.6, edge: 0.95 }
  // ---- the ball, turned away from us a little ----
  const ball = group(
    'translate(300 372)',
    // Straw hair.
    many(34, i => {
      const a = -2.7 + (i / 33) * 2.3,
        l = 60 + ((i * 37) % 60)
      return shape(
        ribbon(
          points(
            `${Math.cos(a) * 60},${Math.sin(a) * 92} ${Math.cos(a) * (90 + l * 0.3)},${Math.sin(a) * (118 + l * 0.4)} ${Math.cos(a) * (110 + l) + ((i * 13) % 20) - 10},${Math.sin(a) * (116 + l * 0.7)}`,
          ),
          [9, 6, 1],
          10,
        ),
        ['#e8b850', '#ffe08a', '#b8843c'][i % 3]!,
      )
    }),
    round(sun, 32, rough({ grain: 34, height: 0.22, seed: 5 }, oval(0, 0, 134, 134, '#f0e8dc'))),
    clip(
      'M-134 0a134 134 0 1 0 268 0a134 134 0 1 0-268 0Z',
      // Seams of the panels.
      line('M-140-30Q-40-70 30-140M-140 14Q-20-30 70-130M-134 60Q0 14 104-96', '#a89c98', 4) +
        line('M-60 140Q-20 40 134 20M-10 146Q30 70 140 62M-100 110Q-50 10 134-26', '#a89c98', 4) +
        line('M-138-26Q-38-66 32-136M-58 144Q-18 44 134 24', '#ffffff', 1.4),
      // A hand has left its print; seen from the side only half of it shows.
      group(
        'translate(62 6) rotate(12) scale(.8 1)',
        rough(
          { grain: 16, height: 0.2, seed: 3 },
          shape(soft('-40,-10 -30,-44 0,-54 34,-46 50,-16 50,30 34,64 0,74 -30,60 -42,26'), '#b8301c'),
          shape(soft('-34,-36! -44,-92 -36,-108 -22,-102 -14,-46!'), '#b8301c'),
          shape(soft('-8,-48! -10,-116 2,-128 14,-118 14,-48!'), '#b8301c'),
          shape(soft('20,-44! 30,-108 44,-114 52,-100 40,-36!'), '#b8301c'),
          shape(soft('44,-20! 74,-66 90,-62 86,-46 54,4!'), '#b8301c'),
          shape(soft('-38,16! -84,-4 -98,8 -88,24 -40,48!'), '#b8301c'),
        ),
        many(16, () =>
          oval(-30 + r() * 76, -40 + r() * 100, 2 + r() * 6, 2 + r() * 4, '#f0e8dc', 'opacity=".55"'),
        ),
      ),
      rect(-134, 70, 268, 80, linear(0, 70, 0, 134, [0, '#2c8cb0', 0], [1, '#1c6c9c', 0.75])),
    ),
  )
  // ---- the raft ----
  const log = (x1: number, y1: number, x2: number, y2: number, w: number, c: string) =>
    round(
      sun,
      w * 0.24,
      rough(
        { grain: [70, 8], height: 0.5, seed: y1 },
        shape(
          ribbon(
            [
              [x1, y1],
              [(x1 + x2) / 2, (y1 + y2) / 2],
              [x2, y2],
            ],
            [w, w, w],
            6,
          ),
          c,
        ),
      ),
    ) +
    oval(x1, y1, w * 0.3, w * 0.52, '#e0b078') +
    `<ellipse cx="${x1}" cy="${y1}" rx="${w * 0.16}" ry="${w * 0.3}" fill="none" stroke="#8a5a3c" stroke-width="1.6"/>`
  const raft =
    haze(760, 356, 230, 18, '#0c4070', 0.7) +
    many(6, i =>
      log(592 - i * 4, 312 + i * 8, 930 + i * 5, 308 + i * 8, 11, ['#a8744c', '#8a5c3c', '#b88454'][i % 3]!),
    ) +
    line('M640 308Q632 336 640 358M880 306Q872 334 882 356', '#f0dcb0', 5) +
    line('M640 308Q632 336 640 358M880 306Q872 334 882 356', '#a8845c', 1.4) +
    // Mast and a sail of patched cloth and a curved plastic wall.
    line('M800 310V70', '#7a5038', 9) +
    round(sun, 12, shape(soft('806,84! 880,100 926,150 932,240 920,280! 870,262 806,270!'), '#f4eee4')) +
    line('M812 130Q880 140 926 170M810 190Q880 194 930 220M850 92Q870 180 860 264', '#c8b8a8', 2) +
    round(sun, 4, rect(836, 200, 30, 26, '#7cb0c8')) +
    line('M800 76L650 312M800 76L936 306', '#d8c8a8', 2)
  const man = figure(652, 316, 176, pose(46, [96, 104], [104, 112, 1, 1], [-8, -84], [70, -40], -22), {
    view: 'side',
    flip: true,
    lamp,
    skin: '#c8845c',
    hair: '#8a6038',
    style: 'long',
    top: '#c8845c',
    legs: '#7a6a5c',
    bare: true,
    shoes: '#c8845c',
    mood: 'shock',
    hat: shape(soft('6,3 6.4,8 4,14 0,15 -3,10 -2,4 2,5'), '#8a6038'),
  })
  return (
    sky([0, '#3c8cd0'], [0.4, '#a8dcf0'], [0.56, '#fff4d0'], [1, '#fff4d0']) +
    glow(520, 150, 420, '#fffbe0', 0.8) +
    oval(520, 96, 34, 34, '#ffffff') +
    cloud(150, 216, 300, '#ffffff', '#a8c8e8', 4, 0.95) +
    cloud(860, 250, 230, '#ffffff', '#b0cce8', 8, 0.7) +
    cloud(430, 252, 160, '#ffffff', '#b8d0e8', 6, 0.7) +
    sea(270, '#9ce0e0', '#0c5c9c', '#ffffff', 520, 7, 260) +
    many(9, i => {
      const y = 300 + i * i * 3.2
      return line(
        `M-10 ${y}Q160 ${y - 6 - i} 330 ${y}T660 ${y}T980 ${y}`,
        i % 2 ? '#e8fcff' : '#1c7cac',
        1.4 + i * 0.3,
        'opacity=".4"',
      )
    }) +
    raft +
    man +
    // The ball, its reflection, rings on the water.
    blur(8, oval(300, 506, 130, 26, '#f4e8dc', 'opacity=".45"')) +
    ball +
    patchy({ grain: [90, 12], cover: 0.6, edge: 4, seed: 8 }, haze(300, 478, 210, 26, '#ffffff', 0.95)) +
    [0, 1, 2]
      .map(
        i =>
          `<ellipse cx="300" cy="482" rx="${150 + i * 46}" ry="${17 + i * 6}" fill="none" stroke="#e8fcff" stroke-width="${3.4 - i}" opacity="${0.8 - i * 0.2}"/>`,
      )
      .join('') +
    many(20, () => {
      const a = r() * Math.PI
      return oval(300 + Math.cos(a) * (140 + r() * 60), 478 - r() * 30, 1 + r() * 3, 1 + r() * 3, '#ffffff')
    }) +
    vignette(0.34, '#0c2c5c')
  )
}
