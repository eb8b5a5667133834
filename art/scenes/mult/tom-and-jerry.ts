import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { eye, scatter } from '../toon.ts'

const kitchen: Lamp = { from: [0.2, -0.98], rim: '#fff3b8', shade: '#2a1a5a', edge: 0.95, depth: 0.6 }

/** From inside the mouse hole: a small mouse waits with a mallet behind its cheese, while outside a grey cat lies flat and peers in. */
export default function mouseHole(): string {
  // ---- the bright kitchen through the arch ----
  const arch = 'M236 452V250C236 110 340 40 480 40C620 40 724 110 724 250V452Z'
  const tiles = many(6, j => {
    const y = 300 + j * j * 7 + j * 8,
      h = 15 + j * 14
    return many(18, i => {
      const at = (x: number, yy: number) => 480 + (x - 9) * (34 + (yy - 300) * 0.55)
      return (i + j) % 2
        ? shape(
            `M${at(i, y)} ${y}L${at(i + 1, y)} ${y}L${at(i + 1, y + h)} ${y + h}L${at(i, y + h)} ${y + h}Z`,
            '#5ac0d0',
          )
        : ''
    })
  })
  const room =
    rect(200, 20, 560, 300, linear(0, 40, 0, 300, [0, '#ffe27a'], [1, '#fff6c8'])) +
    glow(620, 110, 210, '#ffffff', 0.95) +
    // A cooker, a table and a chair: huge, seen from the floor.
    rect(262, 120, 110, 182, linear(262, 0, 372, 0, [0, '#e8604a'], [1, '#ff9a6a'])) +
    rect(278, 170, 78, 92, '#8a2a3a', 'rx="8"') +
    rect(286, 180, 62, 60, '#ffb84a', 'rx="6"') +
    [284, 306, 328, 350].map(x => oval(x, 142, 7, 7, '#fff3d0')).join('') +
    rect(256, 112, 122, 12, '#ffc8a0') +
    rect(560, 60, 90, 110, '#bfeaff') +
    line('M560 60H650V170H560ZM605 60V170M560 114H650', '#ffffff', 8) +
    rect(486, 172, 220, 15, '#b5703a') +
    rect(500, 186, 15, 116, '#a8602f') +
    rect(680, 186, 15, 116, '#8a4a2a') +
    shape('M512 186H690V206Q600 222 512 206Z', '#f4708a', 'opacity=".85"') +
    rect(200, 296, 560, 170, '#f4fbf0') +
    tiles

  // ---- the cat: chin on the floor, one paw already at the hole ----
  const fur = '#8a94b8'
  const cat =
    lit(
      kitchen,
      4,
      // Back and tail behind the head.
      shape(ribbon(points('620,330 690,280 676,180 706,120'), [40, 34, 28, 20], 24, true), fur),
      shape(soft('430,410! 470,300 560,262 650,290 700,360 706,420!'), dark(fur, 0.12)),
    ) +
    oval(480, 424, 180, 14, '#2a4a7a', 'opacity=".45"') +
    lit(
      kitchen,
      4,
      shape(soft('360,262 352,180! 378,168 424,218'), fur) +
        shape(soft('546,218 590,168 616,180! 606,262'), fur),
      shape(
        soft(
          '344,330 352,262 400,220 484,208 566,220 614,262 624,330 640,366 590,404 484,420 378,404 328,366',
        ),
        fur,
      ),
      shape(soft('376,372 420,330 484,344 548,330 592,372 560,404 484,416 408,404'), '#f4f4fb'),
    ) +
    shape(soft('370,244 366,200 398,226'), '#ffa8b8') +
    shape(soft('598,244 602,200 570,226'), '#ffa8b8') +
    oval(436, 292, 36, 42, '#fff6a8') +
    oval(534, 292, 36, 42, '#fff6a8') +
    oval(444, 306, 12, 24, '#2f6a3a') +
    oval(526, 306, 12, 24, '#2f6a3a') +
    oval(439, 296, 5, 7, '#ffffff') +
    oval(521, 296, 5, 7, '#ffffff') +
    shape('M396 262Q440 256 478 290L472 250L400 236Z', fur) +
    shape('M574 262Q530 256 492 290L498 250L570 236Z', fur) +
    line('M396 262Q442 258 476 290M574 262Q528 258 494 290', '#2f3358', 7) +
    shape(soft('466,340 484,334 502,340 494,354 474,354'), '#ff7a8a') +
    line('M484 354V366M484 366Q456 390 424 374M484 366Q512 390 544 374', '#3f446a', 4) +
    shape('M446 380L454 400L464 384ZM522 380L514 400L504 384Z', '#ffffff') +
    line('M410 358L336 344M410 370L330 372M558 358L632 344M558 370L638 372', '#ffffff', 2.6) +
    lit(kitchen, 3, shape(soft('300,438 304,404 336,392 368,404 372,438 336,446'), '#f4f4fb')) +
    line('M324 420V440M346 420V440', '#8a94b8', 3.4)

  // ---- the mouse's home: a cotton reel, a match box bed, a stamp on the wall ----
  const wall = '#6a3a4a'
  const brown = '#b5743f'
  const mouse =
    lit(
      { ...kitchen, from: [-0.85, -0.5] },
      3,
      line('M44 96Q96 110 92 60Q90 30 116 28', brown, 7),
      shape(ribbon(points('-14,70 -26,100 -22,122'), [22, 16, 13]), dark(brown, 0.15)) +
        shape(ribbon(points('20,70 26,100 22,122'), [22, 16, 13]), brown),
      shape(soft('-52,126 -28,112 -10,118 -10,128!  -50,130!'), '#e8b07a') +
        shape(soft('-6,130! 0,114 26,112 38,122 36,130!'), '#e8b07a'),
      shape(soft('-38,70 -32,18 -14,-4 20,-4 38,30 40,74 22,98 -20,98'), brown),
      shape(soft('-36,72 -30,26 -14,14 2,30 4,70 -14,92'), '#f0cc98'),
      oval(-40, -72, 32, 34, brown),
      oval(44, -74, 32, 34, brown),
      oval(-42, -70, 21, 23, '#f0a898'),
      oval(43, -71, 20, 22, '#f0a898'),
      shape(soft('-46,-30 -36,-62 0,-74 36,-62 46,-28 30,0 -4,10 -36,0 -64,-14'), brown),
      shape(soft('-64,-16 -48,-28 -16,-24 -6,-6 -20,8 -42,2'), '#f0cc98'),
    ) +
    oval(-64, -18, 6, 5, '#3a1a2a') +
    eye(-26, -40, 11, -0.8, -0.1) +
    eye(6, -40, 12, -0.8, -0.1) +
    line('M-38-56L-20-60M-2-60L18-54', '#6a3a2a', 4) +
    line('M-48-4Q-34 6-20-4', '#6a3a2a', 3.4) +
    line('M-46-14L-74-2M-44-10L-66 8', '#fff0d0', 1.8)
  const mallet = lit(
    { ...kitchen, from: [-0.85, -0.5] },
    3,
    line('M0 60L-26-86', '#d89a5a', 12),
    group(
      'translate(-28 -100) rotate(-10)',
      shape(
        soft('-62,-30! 62,-30! 66,0 62,30! -62,30! -66,0'),
        linear(0, -30, 0, 30, [0, '#f0b070'], [1, '#a8602f']),
      ),
      rect(-52, -31, 11, 62, '#e8503f'),
      rect(41, -31, 11, 62, '#e8503f'),
    ),
  )
  const cheese = lit(
    { ...kitchen, from: [-0.3, -0.95] },
    3,
    shape('M-84 0L70-44L96-6V52L-84 56Z', '#f0a82a'),
    shape('M-84 0L70-44L96-6Z', '#ffe47a'),
    shape('M-84 0L96-6V52L-84 56Z', linear(-84, 0, 96, 0, [0, '#ffd24a'], [1, '#e89a2a'])),
    oval(-44, 26, 14, 12, '#d8861f'),
    oval(10, 14, 10, 9, '#d8861f'),
    oval(46, 34, 15, 13, '#d8861f'),
    oval(-8, 42, 8, 7, '#d8861f'),
    oval(30, -24, 12, 5, '#e8b03a'),
  )

  return (
    room +
    group('translate(0 8)', cat) +
    shape(
      `M-10-10H970V550H-10Z${arch}`,
      linear(0, 0, 0, H, [0, '#3a1f48'], [0.6, wall], [1, '#4a2440']),
      'fill-rule="evenodd"',
    ) +
    // Wallpaper of newsprint and laths.
    scatter(3, 16, (r, i) =>
      i > 3 && i < 12
        ? line(`M${i * 62} -10V${40 + Math.abs(i - 7.7) ** 2 * 5}`, '#2a1438', 5, 'opacity=".5"')
        : line(`M${i * 62} -10L${i * 62 + r() * 20 - 10} 460`, '#2a1438', 5, 'opacity=".5"'),
    ) +
    // The thickness of the wall round the arch.
    line(arch, '#2a1238', 30) +
    line(arch, '#d8885a', 17) +
    line(arch, '#ffd8a0', 4) +
    shape(
      'M236 452H724L960 560H0Z',
      linear(0, 452, 0, 540, [0, '#fff0b0'], [0.3, '#e0a868'], [1, '#7a4050']),
    ) +
    shape('M0 452H236L0 560ZM960 452H724L960 560Z', '#3f2048') +
    // The cat's shadow reaches into the room.
    blur(4, shape('M330 452L300 400H640L640 452L700 540H250Z', '#4a2a5a', 'opacity=".35"')) +
    // Left: bed and picture.
    group(
      'translate(110 458)',
      lit(
        kitchen,
        2.6,
        rect(-96, -34, 176, 44, '#e8b84a', 'rx="4"'),
        shape(soft('-90,-34 -60,-52 40,-50 78,-34! 78,-18! -90,-18!'), '#5a9ae0'),
        shape(soft('-88,-40 -70,-60 -38,-56 -36,-40'), '#ffffff'),
      ),
      many(5, i => oval(-30 + i * 22, -32, 5, 5, '#fff6a0')),
    ) +
    group(
      'translate(112 220) rotate(-4)',
      rect(-44, -54, 88, 108, '#fff3dc'),
      rect(-35, -45, 70, 90, linear(0, -45, 0, 45, [0, '#7ad0e8'], [1, '#e8f8d0'])),
      shape('M-24 40L-10 0L34-14L30 40Z', '#ffc83a'),
      oval(0, 20, 6, 6, '#d8861f'),
      line(
        many(8, i => `M${-44 + i * 12.6}-54v.1M${-44 + i * 12.6} 54v.1`),
        wall,
        8,
      ),
    ) +
    group(
      'translate(892 478)',
      lit(
        kitchen,
        2.6,
        oval(0, 26, 46, 12, '#d89a5a'),
        rect(-32, -40, 64, 64, '#e8507a'),
        oval(0, -42, 46, 12, '#f0b878'),
      ),
      line('M-32-26H32M-32-14H32M-32-2H32M-32 10H32', '#b03060', 3),
    ) +
    oval(806, 510, 84, 12, '#2a1038', 'opacity=".5"') +
    group('translate(796 372) scale(1.08)', mouse) +
    group('translate(768 356) rotate(-2) scale(1.06)', mallet) +
    lit(
      { ...kitchen, from: [-0.85, -0.5] },
      2.6,
      shape(ribbon(points('770,396 750,420 764,404'), [18, 16, 15], 10, true), brown),
      shape(ribbon(points('830,394 812,420 772,396'), [18, 16, 14], 12, true), brown),
      oval(764, 396, 12, 11, '#e8b07a'),
      oval(768, 376, 12, 11, '#e8b07a'),
    ) +
    oval(520, 524, 130, 12, '#4a1f40', 'opacity=".45"') +
    group('translate(500 474) scale(.9)', cheese) +
    vignette(0.55, '#14082a')
  )
}
