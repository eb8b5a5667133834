import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  birds,
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints } from '../room.ts'
import { patchy, rough } from '../surface.ts'

/** Sunrise on the deck of an aircraft carrier: two twin-tailed fighters stand in the steam of the catapult with burning engines, a deck officer kneels and points forward, a pilot with helmet and sunglasses walks past. */
export default function catapult(): string {
  const r = dice(86),
    view = camera({ eye: [0, 2.1, 0], tilt: 2 }),
    lamp: Lamp = { from: [0.2, -0.98], rim: '#ffd890', shade: '#2a0c28', depth: 0.8, edge: 1 },
    dawn = { from: 278, sun: '#ffd890', shade: '#1c0820', lit: 0.95, dim: 0.95 }
  // ---- a fighter from behind: twin tails, two round engines, swept wings ----
  const jet = (x: number, y: number, k: number, burn: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      blur(9, oval(0, 92, 260, 14, '#1c0820', 'opacity=".8"')),
      round(
        dawn,
        8,
        shape(soft('-40,-4! -150,22 -286,44! -290,54 -150,48 -40,40!'), '#5c4458'),
        shape(soft('40,-4! 150,22 286,44! 290,54 150,48 40,40!'), '#5c4458'),
      ),
      // Missiles under the wings, wheels.
      [-196, -128, 128, 196]
        .map(m => round(dawn, 4, oval(m, 62, 8, 8, '#c8a8a0')) + line(`M${m} 48V56`, '#2c1428', 4))
        .join(''),
      line('M-66 40L-78 84M66 40L78 84', '#2c1428', 9),
      [-80, 80].map(m => round(dawn, 4, rect(m - 9, 68, 18, 26, '#1c0c1c', 'rx="6"'))).join(''),
      round(
        dawn,
        15,
        shape(
          soft(
            '0,-66 28,-54 46,-26 92,-12 104,18 92,46 40,56 0,50 -40,56 -92,46 -104,18 -92,-12 -46,-26 -28,-54',
          ),
          '#6c5064',
        ),
      ),
      round(
        { ...dawn, sun: '#ffffff' },
        7,
        shape(soft('0,-70 20,-58 24,-38 0,-32 -24,-38 -20,-58'), '#8c6c7c'),
      ),
      // Tails.
      round(
        dawn,
        6,
        shape('M-66-14L-108-146L-78-148L-40-18Z', '#5c4458'),
        shape('M66-14L108-146L78-148L40-18Z', '#5c4458'),
      ),
      shape('M-100-126L-82-128L-76-106L-93-104ZM100-126L82-128L76-106L93-104Z', '#e85a3c'),
      [-58, 58]
        .map(
          e =>
            round(dawn, 6, oval(e, 18, 36, 36, '#3c2838')) +
            oval(e, 18, 28, 28, '#12060f') +
            glow(e, 18, 90 * burn, '#ff9a2c', 0.95) +
            oval(
              e,
              18,
              25,
              25,
              radial(e, 18, 26, [0, '#ffffff'], [0.45, '#ffe08a'], [0.8, '#ff7a1c'], [1, '#8a1c14']),
            ) +
            many(10, i =>
              line(
                `M${e + Math.cos(i * 0.628) * 17} ${18 + Math.sin(i * 0.628) * 17}L${e + Math.cos(i * 0.628) * 27} ${18 + Math.sin(i * 0.628) * 27}`,
                '#3c1420',
                2,
              ),
            ),
        )
        .join(''),
    )
  const deck = view.floor(0, -30, 70),
    tarmac =
      rough(
        { grain: [130, 9], height: 0.3, seed: 4 },
        shape(
          deck('M0 0H60V69H0Z'),
          linear(0, 290, 0, 540, [0, '#c87858'], [0.3, '#5c3444'], [1, '#1c1024']),
        ),
      ) +
      shape(deck('M29.4 0H30.6V69H29.4Z'), '#ffe6b0', 'opacity=".8"') +
      shape(deck('M22 0H22.4V69H22ZM37.6 0H38V69H37.6Z'), '#e85a3c', 'opacity=".75"') +
      line(deck(joints(0, 0, 60, 69, 4, 6)), '#1c0c20', 1.4, 'opacity=".4"')
  // The island of the ship with its radar.
  const island = group(
    'translate(842 296)',
    round(dawn, 9, shape('M-80 4L-70-96H-40V-130H50V-100H70L84 4Z', '#4a2c40')),
    shape('M-66-88H64V-76H-66Z', '#ffd890', 'opacity=".85"'),
    line('M0-130V-196M-20-170H20M-14-186H14M-46-130V-160M36-130V-168', '#3a2034', 5),
    round(dawn, 4, shape(soft('-30,-196! 0,-182 30,-196! 24,-206 -24,-206'), '#6c4454')),
    oval(0, -212, 3, 3, '#ff4a3c'),
    glow(0, -212, 22, '#ff4a3c', 0.9),
  )
  const steam = (x: number, y: number, rx: number, ry: number, seed: number) =>
    patchy({ grain: [90, 46], cover: 0.62, edge: 3, seed }, haze(x, y, rx, ry, '#fff0d8', 0.95))
  // ---- people in front ----
  const officer = figure(
    636,
    512,
    262,
    pose(8, [84, 92], [-28, -60, 0.9, 0.9], [66, -34, 1, 0.9], [-10, -88, 1, 0.9], -4),
    {
      view: 'side',
      flip: true,
      lamp,
      top: '#ffb81c',
      legs: '#4c3c50',
      shoes: '#1c0c1c',
      skin: '#c8846c',
      bulk: 1.06,
      face:
        round(dawn, 1.8, oval(0, 0, 7.4, 8.2, '#f0d8b0')) +
        shape(soft('1,-3 7.6,-3 7.4,2 2,2.4'), '#241428') +
        oval(-0.6, 1, 2.8, 3.4, '#ffb81c'),
      chest: line('M-5 14H5M-4 2L3 32', '#f4e8d0', 1.4),
    },
  )
  const pilot = figure(268, 522, 380, pose(2, [-20, -6], [16, 30], [-18, -30], [20, 6]), {
    view: 'side',
    lamp,
    top: '#6c6a44',
    legs: '#6c6a44',
    boots: '#2c1c24',
    shoes: '#2c1c24',
    skin: '#d8987c',
    hair: '#2c1a20',
    bulk: 1.14,
    mood: 'calm',
    hat:
      shape(soft('1.8,-2.6! 6.2,-2.2 5.8,0.8 3.4,1.4 1.8,0'), '#140a14') +
      line('M2-2.2L-2-1.4', '#140a14', 0.7) +
      line('M4.2-2L5.4-.6', '#ffd890', 0.5),
    chest:
      line('M-4 2L-3 33M3 2L2 33M-5 18H5.6', '#3c3c2c', 1.1) +
      round(dawn, 0.8, oval(3.4, 10, 2.2, 2.4, '#e85a3c')) +
      shape('M-3-1L3-1.6L5 4L0 6L-4 4Z', '#d8c090'),
    hold: [
      undefined,
      // Helmet under the arm.
      round(
        { ...dawn, sun: '#ffffff' },
        2.4,
        shape(soft('-8,4 -9,-3 -4,-9 4,-9 9,-3 8,4 3,7 -4,7'), '#f0ece4'),
      ) +
        shape(soft('0,-4! 8.6,-3.6 8,2 1,2.6'), '#241428') +
        line('M-6-7Q0-3 2-9', '#e85a3c', 1.8),
    ],
  })
  return (
    sky([0, '#8a2c3c'], [0.3, '#e8603c'], [0.5, '#ffae4c'], [1, '#ffe0a0']) +
    [0, 1, 2, 3, 4]
      .map(i =>
        haze(120 + i * 200, 50 + ((i * 67) % 150), 280, 10 + (i % 3) * 7, i % 2 ? '#ffd890' : '#b83c44', 0.7),
      )
      .join('') +
    glow(470, 262, 460, '#fff0b0', 0.95) +
    oval(470, 258, 74, 74, radial(466, 250, 78, [0, '#ffffff'], [1, '#fff0a8'])) +
    birds(5, 700, 90, 200, 6, '#5a1c30') +
    sea(290, '#ffb060', '#a8483c', '#fff4c0', 470, 4, 90) +
    tarmac +
    island +
    steam(470, 330, 360, 50, 5) +
    jet(700, 322, 0.5, 0.8) +
    steam(730, 356, 200, 30, 8) +
    jet(452, 338, 0.94, 1.15) +
    steam(440, 424, 330, 38, 12) +
    haze(452, 440, 300, 40, '#ff9a3c', 0.4) +
    blur(
      7,
      oval(640, 514, 90, 10, '#140618', 'opacity=".8"'),
      oval(272, 524, 100, 10, '#140618', 'opacity=".8"'),
    ) +
    officer +
    pilot +
    many(50, () =>
      oval(r() * 960, 200 + r() * 330, 0.8 + r() * 1.8, 0.8 + r() * 1.8, '#ffe6a8', 'opacity=".8"'),
    ) +
    vignette(0.5, '#1c0614')
  )
}
