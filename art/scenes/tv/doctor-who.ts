import { actor, type Lamp, pose } from '../actors.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  ridge,
  sea,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { camera, disc, type Sheet, tile } from '../room.ts'

/** On a violet beach under a ringed planet a tall blue box has landed crooked; a lean man in a long coat leaves it. */
export default function blueBoxOnTheBeach(): string {
  const r = dice(63),
    blue = '#1f56b8',
    lamp: Lamp = { from: [0.8, -0.6], rim: '#ffd0f0', shade: '#1a1048', depth: 0.5 },
    cam = camera({
      eye: [0.42, 0.62, -6.1],
      turn: 2,
      tilt: -7,
      roll: -5,
      shades: { front: 0, right: 0.16, left: -0.35, top: 0.3 },
    })
  // One side: corner posts, two doors of four panels, the upper ones are windows.
  const panels = (on: Sheet, open: boolean) =>
    many(2, i => {
      const x = 0.2 + i * 0.6
      return (
        shape(on(tile(x - 0.04, 0.36, 0.56, 1.98)), dark(blue, 0.5)) +
        shape(on(tile(x - 0.015, 0.385, 0.51, 1.93)), blue) +
        many(4, j => {
          const y = 0.45 + j * 0.47
          return j
            ? shape(on(tile(x + 0.05, y, 0.38, 0.38)), dark(blue, 0.42)) +
                shape(
                  on(
                    `M${x + 0.08} ${y + 0.38}H${x + 0.43}V${y + 0.04}L${x + 0.4} ${y + 0.04}V${y + 0.35}H${x + 0.08}Z`,
                  ),
                  '#6fa8ff',
                  'opacity=".75"',
                )
            : shape(on(tile(x + 0.04, y, 0.4, 0.38)), '#e8f0ff') +
                many(6, k =>
                  shape(
                    on(tile(x + 0.06 + (k % 3) * 0.125, y + 0.025 + Math.floor(k / 3) * 0.175, 0.11, 0.155)),
                    k % 3 === 1 ? '#fff0a8' : '#ffd878',
                  ),
                )
        })
      )
    }) +
    (open ? '' : line(on('M.76 .36V2.34'), dark(blue, 0.6), 3)) +
    shape(on(tile(0.08, 0.07, 1.24, 0.2)), '#0c1a48') +
    shape(on(tile(0.14, 0.1, 1.12, 0.14)), '#f4f8ff')
  const side = (on: Sheet) => panels(on, false)
  const box =
    cam.box([0, 2.68, 0], [0.18, 0.34, 0.18], '#d8ecff', {}, -24) +
    cam.box([0, 2.56, 0], [1.24, 0.12, 1.24], blue, {}, -24) +
    cam.box([0, 2.46, 0], [1.5, 0.1, 1.5], blue, {}, -24) +
    cam.box([0, -0.08, 0], [1.56, 0.14, 1.56], blue, {}, -24) +
    cam.box(
      [0, 0.06, 0],
      [1.4, 2.4, 1.4],
      blue,
      {
        right: side,
        front: on =>
          panels(on, true) +
          // The left door stands open on a golden room, far too large for the box.
          shape(on(tile(0.16, 0.36, 0.58, 2)), linear(250, 0, 345, 0, [0, '#fff8d0'], [1, '#ffa83a'])) +
          many(15, i =>
            shape(
              on(disc(0.25 + (i % 3) * 0.2, 0.5 + Math.floor(i / 3) * 0.27, 0.075)),
              '#fff3b8',
              'opacity=".9"',
            ),
          ) +
          shape(on('M.16 2.36V1.7L.74 1.62V2.36Z'), '#d8742a') +
          shape(on('M.3 1.78L.36 1.5H.6L.66 1.76Z'), '#8a4420') +
          shape(on(tile(0.43, 0.36, 0.11, 1.16)), '#a8f4ff') +
          shape(on(tile(0.465, 0.36, 0.04, 1.16)), '#ffffff'),
      },
      -24,
    )
  const [lx, ly] = cam.at(0, 2.95, 0)
  const planet = 'M560 178A170 170 0 1 0 900 178A170 170 0 1 0 560 178Z'
  const ring = (half: string) =>
    clip(
      half,
      group(
        'rotate(-17 730 178)',
        many(
          5,
          i =>
            `<ellipse cx="730" cy="178" rx="${222 + i * 19}" ry="${34 + i * 6.4}" fill="none" stroke="${['#ffd8b0', '#ff9ac0', '#ffe8d0', '#c88af0', '#ffc0d8'][i]}" stroke-width="${[9, 15, 6, 13, 4][i]}" opacity=".85"/>`,
        ),
      ),
    )
  return (
    sky([0, '#170f4e'], [0.4, '#5a2a9c'], [0.66, '#d85ab0'], [0.76, '#ffb0a8']) +
    stars(5, 150, 300) +
    glow(730, 178, 420, '#ff9ae0', 0.6) +
    ring('M0 0H960V118L0 408Z') +
    shape(
      planet,
      linear(860, 40, 600, 320, [0, '#ffe0b8'], [0.35, '#f48ab0'], [0.75, '#8a3fae'], [1, '#3a1f7c']),
    ) +
    clip(
      planet,
      group(
        'rotate(-17 730 178)',
        many(7, i =>
          oval(
            730 + (i % 2) * 30,
            62 + i * 38,
            190,
            7 + (i % 3) * 5,
            ['#fff0d0', '#a83a98', '#ffc0a8'][i % 3]!,
            'opacity=".3"',
          ),
        ),
        oval(800, 220, 34, 14, '#ffe8c8', 'opacity=".6"'),
      ),
    ) +
    ring('M0 408L960 118V540H0Z') +
    oval(500, 80, 17, 17, linear(515, 65, 488, 94, [0, '#e8fff8'], [1, '#4a8ac8'])) +
    cloud(90, 330, 380, '#ffa8c8', '#9a4ab8', 5, 0.8) +
    cloud(900, 366, 300, '#ffb8c0', '#b04ab0', 9, 0.8) +
    ridge(12, 384, 40, '#8a3aa0', '#c860b0', true) +
    sea(384, '#e88ac0', '#5a2a98', '#ffe8d8', 700, 4, 260) +
    // Wet sand, foam, thin crystals that grow here like reeds.
    shape(
      soft('-20,440! 180,430 420,452 640,446 980,470! 980,560! -20,560!'),
      linear(0, 430, 0, 540, [0, '#c87ad0'], [0.3, '#8a48b0'], [1, '#3c1c74']),
    ) +
    line('M-10 439Q180 428 420 450T960 468', '#fff0fa', 5, 'opacity=".9"') +
    line('M-10 448Q200 438 420 460T960 478', '#ffd0f0', 2.5, 'opacity=".6"') +
    many(90, () =>
      oval(
        r() * 960,
        470 + r() * 66,
        1 + r() * 3,
        0.8 + r(),
        r() < 0.5 ? '#ffc8f0' : '#2c1560',
        'opacity=".5"',
      ),
    ) +
    [70, 96, 130, 846, 884, 912]
      .map((x, i) => {
        const h = [86, 130, 60, 70, 120, 84][i]!,
          lean = (i % 3) * 8 - 8
        return (
          shape(
            `M${x - 11} 512L${x + lean - 6} ${512 - h}L${x + lean + 3} ${500 - h}L${x + 2} 514Z`,
            '#7ae0ff',
          ) +
          shape(
            `M${x + 2} 514L${x + lean + 3} ${500 - h}L${x + lean + 9} ${514 - h}L${x + 13} 510Z`,
            '#3a5ad0',
          )
        )
      })
      .join('') +
    blur(9, shape('M250 500L560 506L470 528L120 524Z', '#1c0f50', 'opacity=".7"')) +
    glow(lx, ly, 120, '#bfe8ff', 0.95) +
    box +
    blur(12, shape('M318 482L400 486L352 536H210Z', '#ffd070', 'opacity=".7"')) +
    fog(500, 34, '#f0a0e0', 0.22, 8) +
    oval(206, 512, 70, 7, '#1c0f50', 'opacity=".6"') +
    actor(
      206,
      512,
      356,
      { ...pose(2, [-20, -8], [62, 100], [-18, -30], [20, 6]), flat: false },
      {
        view: 'side',
        flip: true,
        lamp,
        hair: '#5a3020',
        style: 'short',
        mood: 'smile',
        top: '#7a5238',
        legs: '#2c3a6e',
        shoes: '#f4eef4',
        skirt: ['#7a5238', 30, 9, -9],
        hat: shape(
          soft('-4,-7.4 -2,-10.4! 0,-9.6 2.4,-11.8! 3.6,-9.8 6.4,-10.6! 6.4,-7 5,-4.4 1,-5.4'),
          '#5a3020',
        ),
        hold: [
          '',
          line('M0 2V7', '#c8d4e8', 1.8) + oval(0, 8.4, 1.5, 1.5, '#8fe8ff') + glow(0, 8.4, 13, '#4ac8ff', 1),
        ],
      },
    ) +
    vignette(0.42, '#120a3c')
  )
}
