import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  rush,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc } from '../room.ts'
import { furry, rough } from '../surface.ts'

/** The evening rush in a great station hall: seen from behind, a small bear with a red hat, blue coat and a label round his neck sits alone on his suitcase, a jar of marmalade beside him. */
export default function lostBear(): string {
  const r = dice(67),
    view = camera({ eye: [0, 1.15, 0], tilt: -6 }),
    lamp: Lamp = { from: [0, -1], rim: '#ffe6b0', shade: '#241440', depth: 0.6 },
    hall = { from: 285, sun: '#ffe6b0', shade: '#1c1040', lit: 0.9, dim: 0.9 }
  // ---- iron arches under a glass roof ----
  const arch = (z: number, wide: number) => {
    const at = view.wall(z, 0, 0)
    return at(
      `M${-8 + wide} 0V-5.2C${-8 + wide} ${-11.4 + wide} ${8 - wide} ${-11.4 + wide} ${8 - wide} -5.2V0`,
    )
  }
  const roof =
    shape(`${arch(46, 0)}Z`, linear(0, 60, 0, 330, [0, '#ffe9b0'], [1, '#fff8e0'])) +
    many(11, i => {
      const z = 44 - i * 3.9,
        t = i / 10
      return (
        line(
          arch(z, 0),
          ['#d8a48c', '#b87c84', '#8c5a7c', '#5c3c6c', '#38285c'][Math.floor(t * 4.99)]!,
          3 + t * t * 22,
        ) + line(arch(z, 0.2), '#ffe6b0', 1 + t * 2.4, `opacity="${0.7 - t * 0.3}"`)
      )
    }) +
    line(
      [-7.2, -5, -2.4, 0, 2.4, 5, 7.2]
        .map(x => {
          const h = 5.2 + Math.sqrt(1 - (x / 8) ** 2) * 4.5,
            [a, b] = [view.at(x, h, 5), view.at(x, h, 46)]
          return `M${a[0]} ${a[1]}L${b[0]} ${b[1]}`
        })
        .join(''),
      '#6a4474',
      3,
      'opacity=".7"',
    )
  const clock = group(
    'translate(480 128)',
    line('M0-140V-40', '#38285c', 6),
    round(hall, 6, oval(0, 0, 48, 48, '#38285c')),
    glow(0, 0, 90, '#fff0c0', 0.5),
    oval(0, 0, 39, 39, '#fff8e4'),
    many(12, i =>
      line(
        `M${Math.sin(i * 0.5236) * 30} ${-Math.cos(i * 0.5236) * 30}L${Math.sin(i * 0.5236) * 35} ${-Math.cos(i * 0.5236) * 35}`,
        '#38285c',
        i % 3 ? 2 : 4,
      ),
    ),
    line('M0 0L-7-17M0 0L21 14', '#38285c', 4),
  )
  // ---- two trains and the crowd that hurries past ----
  const train = (s: 1 | -1, c: string) => {
    const side = s < 0 ? view.leftWall(-5.4, 3.3, 6) : view.rightWall(5.4, 3.3, 36),
      run = (u: number) => (s < 0 ? u : 30 - u)
    return (
      shape(side('M0 0H30V3.6H0Z'), linear(0, 200, 0, 400, [0, c], [1, '#241844'])) +
      shape(side('M0 .2H30V.36H0ZM0 2.2H30V2.36H0Z'), '#ffd890', 'opacity=".7"') +
      many(12, i =>
        shape(
          side(`M${run(0.5 + i * 2.4)} .7H${run(2.1 + i * 2.4)}V1.7H${run(0.5 + i * 2.4)}Z`),
          i % 4 === 2 ? '#8a6a8c' : '#ffe6a0',
        ),
      )
    )
  }
  const coats = ['#4a3c74', '#6c4a74', '#8a5c70', '#3c4c84', '#a87468', '#54407c']
  const crowd = [20, 15, 11.5, 8.6]
    .map((z, row) =>
      rush(
        5 + row * 2.4,
        0.6,
        many(9 - row, i => {
          const x = (i - (8 - row) / 2) * (1.35 - row * 0.04) + r() * 0.7,
            side = x < 0 ? -1 : 1,
            px = row === 3 ? side * (2 + Math.abs(x) * 0.7) : x
          return figure(
            ...view.foot(px, z, 1.66 + r() * 0.2),
            pose(5, [-24, -12], [20, 38], [-19, -30], [22, 6]),
            {
              view: 'side',
              flip: i % 2 > 0,
              lamp,
              mood: 'none',
              top: coats[(i + row) % 6]!,
              legs: '#2c2450',
              skirt: [coats[(i + row) % 6]!, 16, 9, -2],
              style: i % 3 ? 'short' : 'bob',
            },
          )
        }),
      ),
    )
    .join('')
  const floor = view.floor(0, -6, 46)

  // ---- the bear ----
  const fur = '#8a5434',
    coat = '#2c5cb8',
    suitcase =
      blur(9, oval(480, 516, 176, 14, '#1c1040', 'opacity=".75"')) +
      round(
        hall,
        11,
        rough(
          { grain: 22, height: 0.3, seed: 4, fine: 2 },
          shape(
            'M356 414Q356 404 366 404H594Q604 404 604 414V506Q604 514 594 514H366Q356 514 356 506Z',
            '#a8683c',
          ),
        ),
      ) +
      line('M356 446H604', '#5a3028', 4) +
      [396, 546].map(x => round(hall, 3, rect(x, 403, 18, 112, '#7a4430'))).join('') +
      [396, 546].map(x => rect(x - 1, 440, 20, 14, '#e8b850', 'rx="3"')).join('') +
      [
        [366, 414],
        [594, 414],
        [366, 504],
        [594, 504],
      ]
        .map(([x, y]) => round(hall, 2, oval(x!, y!, 12, 12, '#7a4430')))
        .join(''),
    body =
      round(
        hall,
        19,
        shape(
          soft(
            '480,212 520,220 548,250 566,310 578,380 584,420! 540,432 480,434 420,432 376,420! 382,380 394,310 412,250 440,220',
          ),
          coat,
        ),
      ) +
      // Hood of the coat, seam, sleeves; a paw rests on the suitcase.
      round(hall, 11, shape(soft('404,300 392,350 372,392 366,412! 400,420! 424,380 430,320'), coat)) +
      round(hall, 11, shape(soft('556,300 568,350 588,392 594,412! 560,420! 536,380 530,320'), coat)) +
      furry(
        { length: 6, seed: 4 },
        round(hall, 5, oval(381, 414, 19, 14, fur), oval(579, 414, 19, 14, fur)),
      ) +
      line('M480 296V428M430 330Q436 380 424 424M530 330Q524 380 536 424', '#16306c', 3, 'opacity=".6"') +
      round(
        hall,
        12,
        shape(soft('424,222 480,208 536,222 548,256 520,296 480,312 440,296 412,256'), '#2450a4'),
      ) +
      line('M440 262Q480 292 520 262', '#16306c', 3, 'opacity=".6"'),
    head = furry(
      { length: 9, seed: 2 },
      round(hall, 6, oval(414, 146, 21, 20, fur), oval(546, 146, 21, 20, fur)),
      round(
        hall,
        17,
        shape(soft('480,110 530,126 552,164 546,204 516,232 480,238 444,232 414,204 408,164 430,126'), fur),
      ),
    ),
    hat = group(
      'rotate(-5 480 130)',
      round(hall, 13, shape(soft('424,136 426,92 446,64 470,70 486,58 512,66 532,92 536,136'), '#d8303c')),
      line('M468 72Q478 92 470 112', '#8a1434', 4, 'opacity=".6"'),
      line('M422 126Q480 142 538 126', '#8a1434', 9),
      round(
        hall,
        7,
        shape(soft('376,146 424,128 480,136 538,128 586,146 560,168 480,176 400,168'), '#e03c44'),
      ),
    ),
    // The label hangs on a string over his shoulder.
    label =
      line('M436 222Q470 246 520 226Q556 240 570 282', '#f4ead0', 2.6) +
      group(
        'translate(574 302) rotate(13)',
        round(hall, 3, shape('M-17-10L-8-22H8L17-10V26H-17Z', '#fff4d4')),
        oval(0, -13, 3, 3, '#8a5434'),
        line('M-10-1H10M-10 7H10M-10 15H4', '#a87c5c', 2.6),
      )
  const jar = group(
    'translate(690 498)',
    blur(6, oval(4, 14, 50, 9, '#1c1040', 'opacity=".7"')),
    round(hall, 8, shape('M-31-56Q-36-50-36-44V4Q-36 14-26 14H26Q36 14 36 4V-44Q36-50 31-56Z', '#ff9a1c')),
    many(9, i => line(`M${-24 + ((i * 17) % 46)} ${-34 + ((i * 13) % 38)}l8 4`, '#ffd070', 3.4)),
    rect(-36, -34, 72, 30, '#fff4d4'),
    oval(0, -19, 10, 10, '#ff9a1c'),
    line('M0-29V-9M-10-19H10M-7-26L7-12M7-26L-7-12', '#fff4d4', 1.6),
    round(hall, 4, shape('M-34-72H34V-56H-34Z', '#d8303c')),
    line('M-27-48V2', '#ffffff', 4, 'opacity=".55"'),
  )
  const sandwich = group(
    'translate(780 506) rotate(-6)',
    blur(5, oval(0, 10, 50, 7, '#1c1040', 'opacity=".6"')),
    round(hall, 4, shape('M-44 6L40-18L44 6Z', '#fff0d0')),
    shape('M-44 6H44V-1L-34 2Z', '#ff9a1c'),
    round(hall, 3, shape('M-46 5H46L44 14H-44Z', '#e8c490')),
    oval(20, 15, 5, 4, '#ff9a1c'),
  )
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#2c1c50'], [0.5, '#e8a884'], [1, '#3c2458'])) +
    roof +
    glow(480, 250, 400, '#fff4d0', 0.85) +
    rough(
      { grain: [130, 10], height: 0.2, seed: 7, fine: 2 },
      shape(
        floor('M0 0H12V45.5H0Z'),
        linear(0, 310, 0, 540, [0, '#ffe6b8'], [0.3, '#c88c84'], [1, '#5a3868']),
      ),
    ) +
    line(floor('M1 0V45.5M11 0V45.5'), '#fff0c0', 4, 'opacity=".5"') +
    shape(floor(disc(6, 40, 1.5, 2.4)), '#fff4d8', 'opacity=".3"') +
    train(-1, '#8a3c5c') +
    train(1, '#3c5c94') +
    clock +
    many(6, i =>
      blur(14, shape(`M${150 + i * 120}-10h50L${90 + i * 140} 420h-90Z`, '#fff4d0', 'opacity=".12"')),
    ) +
    crowd +
    suitcase +
    body +
    head +
    hat +
    label +
    jar +
    sandwich +
    many(40, () => oval(r() * 960, r() * 440, 0.8 + r() * 1.8, 0.8 + r() * 1.8, '#fff4d0', 'opacity=".7"')) +
    vignette(0.5, '#140a30')
  )
}
