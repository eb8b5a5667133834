import { type Lamp, lit } from '../actors.ts'
import { figure } from '../figure.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, disc, tile } from '../room.ts'
import { blend } from '../surface.ts'
import { fade, scatter, snow, spark } from '../toon.ts'

const winter: Lamp = { from: [-0.7, -0.71], rim: '#ffffff', shade: '#3a3a78', edge: 0.95, depth: 0.4 },
  form: Glow = { from: 225, sun: '#fffbe8', shade: '#3a4478', lit: 0.6, dim: 0.65 }

/** From the snowed-up gallery of an abandoned palace we look over an open music box of malachite and gold down into the frozen ballroom: round a red-haired girl in a worn coat dancers of coloured light have begun to waltz. */
export default function onceInDecember(): string {
  const cam = camera({
      eye: [0, 8.5, -9],
      tilt: 28,
      zoom: 1.25,
      shades: { front: -0.04, left: 0.14, right: -0.14, top: 0.2 },
    }),
    WALL = 13.5
  // ---- the hall: tall windows, green columns, torn curtains, drifts in the corners ----
  const wall = cam.wall(WALL, 9, -12),
    window = (x: number) =>
      shape(wall(tile(x - 0.2, 0, 2.2, 7.6)), '#f4e4c0') +
      shape(wall(tile(x, 0, 1.8, 7.4)), linear(0, -40, 0, 110, [0, '#f4fbff'], [1, '#a4d0f4'])) +
      line(wall(`M${x + 0.6} 0V7.4M${x + 1.2} 0V7.4M${x} 6.2H${x + 1.8}M${x} 4.8H${x + 1.8}`), '#e0c890', 3) +
      // Onion domes in the haze outside.
      shape(
        wall(
          `M${x + 0.5} 7.4V6.9C${x + 0.1} 6.6 ${x + 0.8} 6.4 ${x + 0.9} 5.9C${x + 1} 6.4 ${x + 1.7} 6.6 ${x + 1.3} 6.9V7.4Z`,
        ),
        '#8ab4d0',
        'opacity=".8"',
      ) +
      shape(
        wall(
          `M${x - 0.4} 0H${x + 0.35}C${x + 0.2} 2 ${x - 0.05} 5 ${x - 0.15} 7.8L${x - 0.3} 7.2L${x - 0.45} 8Z`,
        ),
        '#b83a54',
      ) +
      shape(
        wall(
          `M${x + 2.2} 0H${x + 1.5}C${x + 1.7} 3 ${x + 1.9} 5 ${x + 2} 7.2L${x + 2.15} 6.6L${x + 2.3} 7.6Z`,
        ),
        '#a83050',
      )
  const column = (x: number, z: number) =>
    cam.box([x, 0, z], [1, 0.7, 1], '#d8c49a') +
    cam.box([x, 0.7, z], [0.66, 9, 0.66], '#2f8078', {
      front: on =>
        line(
          on('M.1 0C.3 2 .1 3 .3 5S.2 7 .4 9M.5 0C.3 1.6 .5 4 .45 6S.6 8 .5 9'),
          '#8ad8b8',
          2,
          'opacity=".6"',
        ),
    })
  const floor = cam.floor(0, -12, WALL),
    [cx, cz] = [12, WALL - 4.6],
    ray = (a: number, d: number) =>
      `${(cx + Math.cos(a) * d).toFixed(2)} ${(cz + Math.sin(a) * d).toFixed(2)}`
  const parquet =
    shape(
      floor(`M0 0H24V${WALL + 9}H0Z`),
      linear(0, 110, 0, H, [0, '#6a9ad0'], [0.5, '#3f68b0'], [1, '#263c84']),
    ) +
    many(24, i =>
      i % 2
        ? shape(
            floor(`M${cx} ${cz}L${ray(i * 0.2618, 6)}L${ray((i + 1) * 0.2618, 6)}Z`),
            '#1f3478',
            'opacity=".5"',
          )
        : '',
    ) +
    [4.5, 4.2, 2.8, 1.3]
      .map((d, i) => line(floor(disc(cx, cz, d)), i % 2 ? '#cfe4f8' : '#d8b070', 3))
      .join('') +
    many(16, i =>
      shape(
        floor(
          `M${ray(i * 0.3927, 3.3)}L${ray(i * 0.3927 + 0.13, 4.2)}L${ray(i * 0.3927, 5.4)}L${ray(i * 0.3927 - 0.13, 4.2)}Z`,
        ),
        '#a8d4f4',
        'opacity=".6"',
      ),
    ) +
    shape(floor(disc(cx, cz, 1.2)), '#e8c88a', 'opacity=".7"')
  // Patches of sun from the windows, and frost over all.
  const patches = [-7, -2, 3]
    .map(x => shape(floor(`M${x + 12} 0H${x + 13.6}L${x + 17} 9H${x + 14.6}Z`), '#cfeaff', 'opacity=".35"'))
    .join('')

  // ---- dancers of light, seen from above ----
  const couple = (c: string, sash: string, turn: number) => {
    const gown = soft('-9,-58 9,-58 18,-36 40,-8 34,6 12,13 -12,13 -34,6 -40,-8 -18,-36')
    return group(
      `scale(${turn} 1)`,
      oval(4, 6, 46, 13, '#3a4a8a', 'opacity=".25"'),
      `<g opacity=".9">${
        // He: white coat, gold shoulders.
        lit(
          winter,
          1.2,
          limb('17,-62 20,-30 22,0', [22, 20, 16], '#f0f4ff'),
          limb('14,-64 -4,-58 -14,-60', [8, 7, 6], '#f0f4ff'),
          limb('26,-64 44,-70 52,-82', [8, 7, 6], '#f0f4ff'),
        )
      }${oval(13, -70, 5, 3, '#ffc83a')}${oval(28, -70, 5, 3, '#ffc83a')}${oval(20, -82, 8, 9, '#f4c8a0')}${shape(soft('12,-84 14,-93 22,-94 29,-88 28,-81 20,-86'), '#6a4438')}${line('M14-66L28-36', sash, 4)}${round(form, 4, shape(gown, c))}${clip(
        gown,
        many(7, i =>
          line(`M${-6 + i * 2} -50Q${-14 + i * 5} -20 ${-36 + i * 12} 12`, light(c, 0.55), 2, 'opacity=".7"'),
        ),
        line('M-40-4Q0 16 40-4', '#fff6d0', 3, 'opacity=".8"'),
      )}${limb('-7,-60 2,-70 14,-72', [7, 6, 5], '#f8d0b0')}${limb('7,-58 32,-66 50,-80', [7, 6, 5], '#f8d0b0')}${oval(0, -72, 8, 9, '#f8d0b0')}${shape(soft('-9,-72 -8,-82 0,-86 8,-82 9,-72 0,-76'), '#b8743a')}${oval(0, -87, 5, 4, '#b8743a')}${line('M-6-83Q0-88 6-83', '#ffe07a', 3)}
    }</g>`,
    )
  }
  const ring = Array.from({ length: 9 }, (_, i) => {
      const a = -0.42 + (i / 8) * 3.98
      return [Math.cos(a) * 5.1, 4.9 + Math.sin(a) * 4.4, i] as const
    }).sort((p, q) => q[1] - p[1]),
    gowns = ['#ffb04a', '#ff8a6a', '#ffd06a', '#f09ab0', '#ffa45a', '#ffc85a'],
    dancers = (back: boolean) =>
      ring
        .filter(([, z]) => z > 4.6 === back)
        .map(([x, z, i]) => {
          const [px, py, s] = cam.foot(x, z, 2.5)
          return group(
            `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${(s / 100).toFixed(3)})`,
            glow(0, -30, 64, '#ffd08a', 0.5),
            couple(gowns[i % 6]!, i % 2 ? '#3a7ac8' : '#d8384a', i % 2 ? 1 : -1),
          )
        })
        .join('')
  // ---- the girl: olive coat, red ponytail; a ball gown of light begins at her hem ----
  const [gx, gy, gs] = cam.foot(-0.9, 3.5, 3.5),
    girl = group(
      `translate(${gx.toFixed(1)} ${gy.toFixed(1)})`,
      oval(6, 4, 64, 15, '#3a4a8a', 'opacity=".35"'),
      glow(0, -60, 120, '#ffe0a0', 0.8),
      figure(
        0,
        2,
        gs,
        {
          lean: -4,
          nod: 8,
          arms: [
            [-104, -150],
            [84, 118],
          ],
          legs: [
            [-5, -3],
            [8, 4],
          ],
        },
        {
          view: 'back',
          lamp: winter,
          skin: '#f8cfb0',
          hair: '#d8592a',
          style: 'tail',
          top: '#6a7a4a',
          legs: '#4a4a5a',
          boots: '#5a4038',
          shoes: '#5a4038',
          skirt: ['#6a7a4a', 13, 11, 3],
          head: 1.25,
          waist: 0.86,
          chest: line('M-7 20Q0 22 7 20', '#3f4a34', 1.2),
        },
      ),
      // Over the coat the gown that she once wore.
      group(
        `scale(${(gs / 172).toFixed(2)})`,
        shape(
          soft('-15,-104! 15,-104! 40,-50 88,2 54,20 0,27 -54,20 -88,2 -40,-50'),
          linear(0, -104, 0, 24, [0, '#ffe9a8', 0.1], [0.5, '#ffd45a', 0.55], [1, '#ffb83a', 0.85]),
        ),
        many(11, i =>
          line(
            `M${-10 + i * 2} -98Q${-24 + i * 4.8} -40 ${-74 + i * 14.8} ${4 + Math.sin((i / 10) * 3.14) * 18}`,
            '#fffbe0',
            2,
            'opacity=".75"',
          ),
        ),
      ),
      many(10, i => spark(-70 + i * 15, -14 + Math.sin(i) * 22, 5 + (i % 3) * 3, '#ffffff')),
    )

  // ---- the music box on the balustrade, very near ----
  const green = (a: number) =>
      linear(-96, 0, 96, 0, [0, light('#2f9a78', a + 0.25)], [0.4, '#2a8a70'], [1, '#14504c']),
    veins = (y: number) =>
      line(
        `M-90 ${y}Q-40 ${y + 16} 0 ${y + 4}T92 ${y + 6}M-92 ${y + 16}Q-30 ${y + 30} 20 ${y + 18}T92 ${y + 20}`,
        '#8ae0b4',
        2.4,
        'opacity=".55"',
      )
  const tub = soft('-98,-54! -94,-8 -72,16 0,26 72,16 94,-8 98,-54! 60,-40 0,-34 -60,-40')
  const box = group(
    'translate(716 474) scale(1.1)',
    blur(7, oval(14, 26, 124, 17, '#3a3a78', 'opacity=".5"')),
    // Lid, open behind, with a mirror.
    lit(winter, 2.6, oval(6, -134, 88, 70, green(0.1))),
    oval(6, -130, 74, 57, '#ffd468'),
    oval(6, -130, 67, 51, radial(-20, -160, 130, [0, '#ffffff'], [0.5, '#bfe8f0'], [1, '#6aa4c0'])),
    line('M-30-150L10-168M-22-128L36-158', '#ffffff', 5, 'opacity=".8"'),
    rect(-24, -82, 48, 14, '#ffc84a', 'rx="5"'),
    // Floor of the box with its tiny waltz.
    oval(0, -54, 98, 25, '#ffd468'),
    oval(0, -55, 86, 20, '#b8324a'),
    glow(0, -90, 110, '#fff0b0', 0.9),
    oval(0, -58, 34, 9, '#ffe9a0'),
    group('translate(0 -60) scale(.94)', couple('#ffcf4a', '#d8384a', 1)),
    lit(winter, 2.8, shape(tub, green(0))),
    clip(tub, veins(-22), veins(4)),
    line('M-98-54Q-60-36 0-32T98-54', '#ffe9a0', 7),
    line('M-95-6Q-70 16 0 25T95-6', '#ffc84a', 7),
    many(9, i => {
      const t = -1 + i / 4
      return group(
        `translate(${t * 84} ${-10 + (1 - t * t) * 16}) rotate(${-t * 24})`,
        shape('M0-15L6 0L0 15L-6 0Z', '#ffd468'),
        oval(0, 0, 2.8, 3.4, '#ffffff'),
      )
    }),
    [-60, 0, 60]
      .map(x =>
        lit(
          winter,
          1.6,
          shape(
            both('0,-4! 12,-2 14,8 6,14 9,22! 0,24!'),
            '#ffc84a',
            `transform="translate(${x} ${22 - Math.abs(x) * 0.16})"`,
          ),
        ),
      )
      .join(''),
    // The key sits in the side, its flower-shaped grip still turns.
    lit(
      winter,
      1.8,
      line('M92-14L122-20', '#ffc84a', 7),
      ...many(
        5,
        i =>
          `<circle cx="${(134 + Math.cos(i * 1.2566) * 11).toFixed(1)}" cy="${(-23 + Math.sin(i * 1.2566) * 11).toFixed(1)}" r="8" fill="#ffd468"/>`,
      ),
    ),
    oval(134, -23, 5, 5, '#c8384a'),
    line('M134-52A30 30 0 0 1 162-34M166-40L162-33L154-36', '#fffbe8', 3),
  )
  const rail =
    lit(winter, 3, rect(-20, 492, W + 40, 70, linear(0, 492, 0, H, [0, '#a8b8e0'], [1, '#5a6aac']))) +
    lit(
      winter,
      2.4,
      shape(
        soft(
          '-20,500! 60,484 200,492 330,480 470,490 600,486 760,492 880,482 980,490! 980,512! 860,518 740,508 600,520 440,508 280,520 120,508 -20,518!',
        ),
        '#eef4ff',
      ),
    )
  const notes: Pt[] = [
    [598, 300],
    [566, 236],
    [620, 180],
  ]
  return (
    rect(0, 0, W, H, '#dcecf6') +
    shape(wall('M0 0H24V9H0Z'), linear(0, 0, 0, 120, [0, '#3f5098'], [1, '#6a86c4'])) +
    [1.5, 5.6, 9.7, 13.8, 17.9, 21.6].map(window).join('') +
    parquet +
    patches +
    [-8.4, -4.2, 4.2, 8.4].map(x => column(x, 12.2)).join('') +
    beam([120, -60], [430, 330], 70, 190, '#d8f0ff', 0.5, 12) +
    beam([420, -60], [700, 300], 70, 180, '#d8f0ff', 0.4, 12) +
    // Snow has drifted in along the walls.
    lit(
      winter,
      2,
      shape(
        floor(
          'M0 0H24V1C22 2.4 20.6 .8 18.8 1.1C17 1.6 15.6 .5 13.6 .9S10 .5 8 1.2C6 1.9 4 .7 2.6 1.6C1.6 2.4 .8 3 0 4Z',
        ),
        '#eef6ff',
      ),
    ) +
    blend('screen', 0.35, dancers(true), dancers(false)) +
    fade(0.55, dancers(true), dancers(false)) +
    girl +
    snow(8, 130, 0.95) +
    rail +
    box +
    notes
      .map(([x, y], i) =>
        group(
          `translate(${x} ${y}) rotate(${i * 10 - 8}) scale(${1.1 - i * 0.14})`,
          oval(0, 0, 8, 6, '#e89a2a'),
          line('M7-1V-30Q18-25 18-14', '#e89a2a', 3.6),
        ),
      )
      .join('') +
    scatter(4, 30, q => spark(480 + q() * 330, 130 + q() * 300, 3 + q() * 9, '#fffbe0')) +
    vignette(0.46, '#141a4c')
  )
}
