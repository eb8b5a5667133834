import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  beam,
  blur,
  dark,
  dice,
  foliage,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** From the cool hall of a villa: in the sunny terrace door a small man in a crumpled raincoat turns back once more, finger raised; his basset and his shabby car wait outside. */
export default function oneMoreThing(): string {
  const r = dice(71),
    cam = camera({ eye: [0, 1.35, 0], tilt: 0 }),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#fff8d8', shade: '#3a2040', depth: 0.46, fine: 0.8 },
    coat = '#d8bc8c',
    palm = (x: number, y: number, h: number, k: number) =>
      shape(
        ribbon(
          [
            [x, y],
            [x + 6, y - h / 2],
            [x + 2, y - h],
          ],
          [13 * k, 9 * k, 8 * k],
          10,
        ),
        '#a87a5a',
      ) + many(9, i => frond(x + 2, y - h, 74 * k, -196 + i * 27, i % 2 ? '#4a9a5a' : '#2f7a4c', 11))
  // The car in centimetres, nose to the left: round, grey, top down, one dent more than last week.
  const body = soft(
    '0,-30! 2,-56 16,-66 92,-72 118,-74! 128,-80! 296,-82 330,-78 400,-70 424,-56 428,-30! 420,-22! 6,-22!',
  )
  const car = group(
    'translate(588 358) scale(.58)',
    blur(8, oval(214, 4, 230, 10, '#5a4a5a', 'opacity=".6"')),
    lit(
      lamp,
      2.4,
      shape(soft('300,-78 312,-104 352,-110 388,-96 396,-72'), '#4a4048'),
      shape('M122-76L146-118H152L140-76Z', '#c8ccd0'),
      shape(body, linear(0, -82, 0, -22, [0, '#dcd8cc'], [0.5, '#b4b0a8'], [1, '#77707c'])),
    ),
    shape('M128-78L148-114L152-78Z', '#dff4fa', 'opacity=".7"'),
    shape(soft('176,-80 180,-104 206,-106 212,-80'), '#8a4438'),
    shape(soft('246,-80 252,-102 284,-104 292,-80'), '#8a4438'),
    line('M160-76V-28M268-78V-28M128-52H300M20-46H120', '#7a7480', 2.6),
    shape(soft('312,-60 338,-66 352,-50 330,-40 314,-46'), '#8c8690'),
    shape(soft('48,-38 70,-44 84,-34 62,-28'), '#a8704a', 'opacity=".7"'),
    oval(14, -48, 10, 12, '#fffbe0'),
    rect(-8, -32, 30, 9, '#e8ecf0'),
    rect(410, -32, 28, 9, '#e8ecf0'),
    many(
      2,
      i =>
        oval(88 + i * 252, -14, 34, 34, '#26202c') +
        oval(88 + i * 252, -14, 19, 19, '#d8dce4') +
        oval(88 + i * 252, -14, 8, 8, '#8a8c9c'),
    ),
    many(4, i =>
      oval(446 + i * 22, -26 - i * 7, 12 + i * 6, 9 + i * 4, '#f0ece8', `opacity="${0.7 - i * 0.15}"`),
    ),
  )
  // The basset sits, one ear over the sill.
  const basset = group(
    'translate(338 488) scale(1.02)',
    blur(5, oval(6, 2, 66, 8, '#4a3040', 'opacity=".6"')),
    lit(
      lamp,
      1.6,
      shape(soft('-8,-58 30,-62 56,-36 62,-6 50,2 -24,2 -30,-26'), '#b8703a'),
      shape(soft('-26,-50 0,-60 10,-30 4,2 -20,2 -28,-20'), '#fff3e0'),
      shape(soft('-34,0! -34,-10 -16,-12 -8,0!'), '#fff3e0'),
      shape(soft('62,-8 84,-14 94,-30! 88,-8 66,2'), '#8a4a2c'),
      shape(soft('-34,-96 -8,-100 6,-84 0,-64 -20,-56 -52,-58 -62,-68 -54,-78'), '#c87f44'),
      shape(soft('-30,-96 -20,-98 -24,-76 -46,-60 -60,-66 -54,-78'), '#fff3e0'),
    ),
    lit(lamp, 1.4, shape(soft('-8,-96 8,-92 18,-66 16,-36 4,-28 -8,-40 -10,-66'), '#7a4028')),
    oval(-60, -70, 7, 6, '#2a1a20'),
    oval(-24, -82, 4, 4.6, '#2a1a20'),
    line('M-32-90Q-26-94-18-90M-30-76Q-24-72-18-76', '#7a4028', 2.4),
    line('M-50-60Q-38-54-26-60', '#7a4028', 2.4),
  )
  return (
    sky([0, '#2f98dc'], [0.3, '#8fd8f0'], [0.46, '#fff6dc']) +
    glow(330, 40, 330, '#fffbe0', 0.9) +
    sea(236, '#2a90c4', '#6ad0dc', '#ffffff', 400, 5, 150) +
    shape(
      soft('560,252! 660,200 780,176 980,150! 980,300! 560,300!'),
      linear(0, 150, 0, 280, [0, '#b89a7a'], [1, '#8fa86a']),
    ) +
    many(
      7,
      i =>
        rect(676 + i * 34, 210 - i * 6, 20, 13, i % 2 ? '#fff6ea' : '#f4d8c0') +
        shape(`M${672 + i * 34} ${210 - i * 6}h28l-6-8h-16Z`, '#d8744a'),
    ) +
    // Drive and hedge, car, pool, balustrade.
    rect(0, 292, 960, 260, linear(0, 292, 0, 400, [0, '#f4e0bc'], [1, '#fff0d4'])) +
    palm(238, 300, 190, 1) +
    palm(716, 300, 220, 1.1) +
    many(6, i => foliage(500 + i * 80, 296, 56, 24, i % 2 ? '#5aa85a' : '#4a9a5c', i)) +
    car +
    shape('M150 330H440L400 372H110Z', linear(0, 330, 0, 372, [0, '#3ac0e0'], [1, '#8ff0f4'])) +
    line('M150 330H440L400 372H110Z', '#ffffff', 6) +
    many(9, i => line(`M${160 + i * 28} ${342 + (i % 3) * 9}q9-4 18 0`, '#ffffff', 2, 'opacity=".8"')) +
    foliage(150, 300, 60, 34, '#e85a9a', 3) +
    shape(cam.floor(0, -4, 12)(tile(0, 0, 8, 12)), linear(0, 378, 0, 540, [0, '#f0b488'], [1, '#c87a5c'])) +
    line(cam.floor(0, -4, 12)(joints(0, 0, 8, 12, 0.5, 0.5)), '#a85a48', 1.6, 'opacity=".6"') +
    // The hall: dark walls frame the door; its two leaves stand open.
    shape(
      'M0 0H960V540H742V44H226V540H0Z',
      linear(0, 0, 960, 0, [0, '#2c1a38'], [0.24, '#5a3450'], [0.76, '#5a3450'], [1, '#24142e']),
    ) +
    line(
      many(14, i => `M${i < 7 ? 14 + i * 30 : 566 + i * 30 - 12} 0V540`),
      '#7a4a62',
      2,
      'opacity=".35"',
    ) +
    line('M226 540V44H742V540', '#f8e8d0', 15) +
    line('M218 540V36H750V540', '#a87a68', 3) +
    many(2, i => {
      const s = i ? 1 : -1,
        x = i ? 742 : 226
      return (
        shape(`M${x} 52L${x + s * 82} 14V584L${x} 540Z`, '#c8ecf4', 'opacity=".34"') +
        line(
          `M${x} 52L${x + s * 82} 14V584M${x} 214L${x + s * 82} 206M${x} 380L${x + s * 82} 396M${x + s * 38} 34V560`,
          '#fff3e0',
          7,
        ) +
        oval(x + s * 70, 300, 6, 9, '#e8b84a')
      )
    }) +
    shape('M226 530H742L860 560H110Z', '#8a5444') +
    beam([330, 60], [560, 560], 160, 400, '#fff6c8', 0.34, 14) +
    // A fine picture and a lamp on the left, on the right the host, who had hoped this was over.
    lit(lamp, 2, rect(30, 96, 96, 126, '#d8a848')) +
    rect(42, 108, 72, 102, linear(42, 108, 114, 210, [0, '#3a6a9a'], [1, '#e8a07a'])) +
    shape('M42 190Q66 150 88 176T114 168V210H42Z', '#2c3a5a') +
    blur(8, oval(486, 520, 104, 9, '#3a1c34', 'opacity=".7"')) +
    basset +
    actor(486, 520, 414, pose(2, [-12, 8, 1, 0.96], [30, 166, 1, 1.02], [-9, -4], [8, 2]), {
      lamp,
      skin: '#e0a884',
      face: face({
        skin: '#e4b08c',
        hair: '#3a2824',
        style: 'mop',
        turn: 0.4,
        gaze: [-0.5, 0],
        eyes: 'narrow',
        worry: 0.6,
        mouth: 'wry',
        age: 0.8,
      }),
      top: coat,
      legs: '#6a4a3c',
      shoes: '#3a2420',
      bulk: 1.06,
      skirt: [coat, 25, 12, -2],
      chest:
        shape('M-3.6 0L-1.6 31H2.4L3.6 0Q0 3-3.6 0Z', '#7a5644') +
        shape('M-3 0L0 12L3 0Q0 3-3 0Z', '#fff6ea') +
        shape('M-1 2H1L1.6 14L0 17L-1.6 14Z', '#4a7a5a') +
        shape(soft('-4,-1! -8,3 -6,8! -2.4,18! -3.4,6'), light(coat, 0.3)) +
        shape(soft('4,-1! 8,3 6,8! 2.8,18! 3.4,6'), light(coat, 0.3)) +
        line('M-6 14L-3 17M-6.4 20L-2.6 22M6 13L4 17L6 20M5.8 24L3 27M-6 27L-3 26', dark(coat, 0.35), 0.6) +
        shape('M-7 23H-3V24.4H-7ZM3.6 22H7V23.4H3.6Z', dark(coat, 0.25)),
      hold: [
        line('M-1 1L-6 5', '#7a4a2c', 1.7) +
          oval(-6.2, 5.2, 0.9, 0.9, '#ff9a4a') +
          line('M-6.4 3Q-9-1-6.6-4T-8-11', '#ffffff', 0.8, 'opacity=".7"'),
        '',
      ],
    }) +
    // The raised finger.
    line('M565 200L563 174', '#e0a884', 8.4) +
    shape(
      soft('980,190 920,196 872,222 856,262 862,310! 828,346 812,420 806,560! 980,560!'),
      linear(800, 0, 960, 0, [0, '#4a2c4c'], [1, '#180e24']),
    ) +
    shape(
      soft('884,226 872,170 886,118 930,100 972,112 980,240! 900,250'),
      linear(870, 0, 960, 0, [0, '#5a3a48'], [1, '#1c1028']),
    ) +
    line(
      'M862 310Q866 262 892 236M812 430Q818 370 836 344M876 176Q878 130 912 108',
      '#ffd8a0',
      3,
      'opacity=".85"',
    ) +
    group(
      'translate(796 424)',
      shape('M-22-34H22L18 22H-18Z', '#fff6e0', 'opacity=".45"'),
      shape('M-20-8H20L18 22H-18Z', '#e89a3a', 'opacity=".85"'),
      rect(-12, -14, 13, 13, '#ffffff', 'opacity=".7"'),
      line('M-22-34L-18 22H18L22-34', '#ffffff', 2.4),
    ) +
    shape(soft('806,418 822,408 840,416 842,446 826,456 806,448'), '#a8705a') +
    many(30, () => oval(240 + r() * 480, 60 + r() * 400, 1.3, 1.3, '#fffbe0', 'opacity=".6"')) +
    vignette(0.35, '#180a1c')
  )
}
