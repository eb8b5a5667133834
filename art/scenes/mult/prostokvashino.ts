import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { bicycle } from '../props.ts'
import { crown, scatter } from '../toon.ts'

const evening: Lamp = { from: [-0.75, -0.66], rim: '#fff0b8', shade: '#4a2450', edge: 1, depth: 0.44 }
const warm = (size: number, ...body: string[]) =>
  round({ from: 215, sun: '#ffe8b0', shade: '#4a2450', lit: 0.45, dim: 0.65 }, size, ...body)

/** A window with carved boards round it, 100 wide; the light is on inside. */
const carved = (x: number, y: number, s: number) =>
  group(
    `translate(${x} ${y}) scale(${s})`,
    lit(
      evening,
      1.8,
      shape(soft('-66,-78! -58,-92! -30,-96 -22,-112 0,-122 22,-112 30,-96 58,-92! 66,-78!'), '#3f9ab0'),
      rect(-62, -80, 124, 150, '#3f9ab0'),
      rect(-70, 66, 140, 12, '#57b4c4'),
    ),
    many(7, i => oval(-48 + i * 16, -84, 4.4, 4.4, '#fff4e0')),
    shape(soft('0,-114! 8,-102 0,-92! -8,-102'), '#fff4e0'),
    many(2, i => line(`M${i ? 56 : -56} -62q${i ? 6 : -6} 16 0 30t0 30t0 30t0 26`, '#fff4e0', 3)),
    rect(-48, -66, 96, 130, linear(0, -66, 0, 64, [0, '#ffe8a0'], [1, '#f0b060'])),
    // Curtains, a cat-free windowsill with geraniums.
    shape(
      soft('-48,-66! 0,-66! -16,-20 -48,10!') + soft('48,-66! 0,-66! 16,-20 48,10!'),
      '#ffffff',
      'opacity=".85"',
    ),
    rect(-14, 40, 28, 24, '#b8583c'),
    many(7, i => oval(-16 + i * 5.4, 36 - (i % 3) * 8, 9, 7, i % 2 ? '#5a9a4a' : '#e8404a')),
    line('M0-66V64M-48-14H48', '#fff4e0', 6),
    line('M-48-66H48V64H-48Z', '#fff4e0', 6),
  )

/** A summer evening before a log house: a striped cat bites into his sandwich the wrong way round, so that the sausage lies on the tongue, and a dog takes aim at a jackdaw with a camera built like a rifle, on whose barrel the bird is sitting. At the fence the postman leans on his bicycle. */
export default function sausageSideDown(): string {
  // ---- the house of round logs, close behind them ----
  const logs = many(11, i => {
    const y = 96 + i * 31
    return (
      rect(
        392,
        y,
        600,
        32,
        linear(0, y, 0, y + 32, [0, '#f0b070'], [0.35, '#d08850'], [1, '#7a4440']),
        'rx="6"',
      ) +
      line(
        `M${410 + ((i * 67) % 90)} ${y + 12}h${90 + ((i * 41) % 120)}M${690 + ((i * 53) % 80)} ${y + 18}h${70 + ((i * 31) % 90)}`,
        '#8a5038',
        1.8,
        'opacity=".6"',
      ) +
      oval(390, y + 16, 17, 16, '#e8b878') +
      `<circle cx="390" cy="${y + 16}" r="9" fill="none" stroke="#a8683c" stroke-width="2"/>` +
      oval(390, y + 16, 3, 3, '#a8683c')
    )
  })
  const house =
    logs +
    shape('M330 112L640-90L1000-70V96L660 106Z', linear(330, 100, 900, 0, [0, '#b8605a'], [1, '#7a3f5c'])) +
    many(12, i =>
      line(`M${360 + i * 52} ${104 - i * 6}L${640 + i * 30} -90`, '#6a3450', 2.4, 'opacity=".5"'),
    ) +
    shape('M322 116L344 92L1000 70V92Z', '#57b4c4') +
    many(22, i => shape(`M${340 + i * 30} ${110 - i * 1.05}h26l-13 18Z`, '#3f9ab0')) +
    carved(560, 226, 0.92) +
    carved(820, 222, 0.92)

  // ---- the postman, far off ----
  const postman =
    lit(
      evening,
      1.8,
      limb('-10,-78 -16,-40 -14,-6', [20, 16, 12], '#4a4460'),
      limb('10,-78 14,-40 18,-6', [20, 16, 12], '#4a4460'),
      shape(soft('-26,0! -22,-10 -6,-10 -4,0!') + soft('8,0! 10,-10 26,-10 30,0!'), '#2a2238'),
      shape(soft('-24,-150! 0,-158 24,-150! 34,-100 38,-36! 0,-30 -38,-36! -34,-100'), '#7a8a8a'),
      limb('24,-142 46,-112 62,-96', [18, 16, 12], '#7a8a8a'),
      oval(0, -174, 18, 21, '#f0bc94'),
      oval(12, -170, 7, 6, '#e89478'),
      shape(soft('-22,-180! -24,-204 0,-212 24,-204 26,-182! 0,-188'), '#3f5a7a'),
      shape(soft('8,-184! 30,-184 36,-178! 12,-176'), '#2a3c5a'),
    ) +
    shape(soft('2,-162! 10,-166 22,-162! 16,-154 6,-154'), '#5a3a34') +
    oval(8, -178, 2.2, 2.6, '#1a1420') +
    line('M-16-148Q10-120 26-92', '#8a4a2c', 4) +
    lit(evening, 1.2, rect(-40, -104, 34, 30, '#a8602f', 'rx="4"')) +
    // The parcel he will not hand over without papers.
    lit(evening, 1.4, rect(-46, -140, 36, 30, '#e0b47c')) +
    line('M-28-140V-110M-46-125H-10', '#8a5a3a', 2)

  // ---- the cat ----
  const grey = '#a4a8bc',
    band = '#5a5a78',
    head = soft(
      '0,-92 50,-84 84,-50 96,-6! 112,10! 94,16 104,34! 78,42 40,66 0,72 -40,66 -78,42 -104,34! -94,16 -112,10! -96,-6 -84,-50 -50,-84',
    )
  const cat =
    warm(10, limb('96,230 170,236 196,170 176,110', [40, 38, 32, 20], grey)) +
    line('M176 214l26 18M190 176l28 2M182 138l24-10', band, 11) +
    warm(
      14,
      shape(soft('-60,50! 60,50! 100,110 118,200 122,300! -122,300! -118,200 -100,110'), grey),
      clip(
        soft('-60,50! 60,50! 100,110 118,200 122,300! -122,300! -118,200 -100,110'),
        oval(0, 180, 66, 110, '#fff8ee'),
        line(
          'M-130 120Q-90 116-64 132M-130 166Q-100 160-72 176M-130 212Q-104 206-76 222M130 120Q90 116 64 132M130 166Q100 160 72 176M130 212Q104 206 76 222',
          band,
          13,
        ),
      ),
    ) +
    warm(
      10,
      shape(soft('-80,-50! -92,-126 -80,-138! -34,-84!') + soft('80,-50! 92,-126 80,-138! 34,-84!'), grey),
      shape(head, grey),
      clip(
        head,
        line(
          'M-26-96L-20-58M0-98V-54M26-96L20-58M-112-24L-70-16M-116 6L-74 6M112-24L70-16M116 6L74 6',
          band,
          11,
        ),
        shape(soft('0,-6 30,-2 62,22 50,54 0,76 -50,54 -62,22 -30,-2'), '#fff8ee'),
      ),
    ) +
    shape(soft('-76,-66! -82,-114! -52,-82!') + soft('76,-66! 82,-114! 52,-82!'), '#e8a0a8') +
    many(2, i => {
      const x = i ? 32 : -32
      return (
        oval(x, -22, 21, 25, '#fffef0') +
        oval(x + 5, -18, 11, 15, '#5a9a4a') +
        oval(x + 5, -17, 5, 11, '#1a1420') +
        oval(x + 1, -25, 4, 5, '#ffffff')
      )
    }) +
    shape('M-55-32Q-34-54-10-32L-11-24Q-34-40-54-24Z', grey) +
    line('M14-52Q34-64 56-50', band, 6) +
    shape(soft('-13,2! 0,-2 13,2! 8,13 0,17 -8,13'), '#e87a84') +
    shape(soft('-30,24! 0,20 30,24! 26,50 0,60 -26,50'), '#7a2438') +
    shape(soft('-20,44 0,36 20,44 14,56 0,59 -14,56'), '#f08a94') +
    line('M-40 16L-128 2M-42 24L-130 28M40 16L128 2M42 24L130 28', '#fffaf0', 2.4)
  /** Bread above, sausage below. */
  const sandwich = group(
    'translate(2 44) rotate(-5)',
    many(4, i =>
      lit(
        evening,
        1.4,
        oval(-45 + i * 31, 17 + (i % 2) * 3, 25, 12, '#f0808a'),
        oval(-45 + i * 31, 15 + (i % 2) * 3, 22, 9, '#f8a4a4'),
      ),
    ) + many(12, i => oval(-58 + i * 10.6, 15 + ((i * 7) % 6), 2.2, 1.6, '#fff0e0')),
    lit(
      evening,
      2,
      shape(soft('-80,10! -88,-10 -64,-26 0,-32 64,-26 88,-10 80,10! 0,14'), '#c87a3a'),
      shape(soft('-76,10! -78,-4 -56,-14 0,-18 56,-14 78,-4 76,10! 0,13'), '#ffe4ac'),
    ),
    scatter(4, 16, r => oval(-60 + r() * 120, -10 + r() * 14, 3, 1.8, '#e8b878')),
  )
  const paws = (s: number) =>
    warm(
      8,
      limb(`${s * 92},110 ${s * 132},130 ${s * 92},62`, [48, 42, 34], grey),
      oval(s * 84, 52, 23, 19, '#fff8ee'),
    ) +
    line(`M${s * 106} 128l${s * 40} 6M${s * 110} 96l${s * 20} 10`, band, 10) +
    line(`M${s * 74} 42v14M${s * 84} 39v15`, '#b8a8a8', 2.4)

  // ---- the dog and his camera ----
  const tan = '#e0b078',
    ear = '#7a4a3a'
  const dog =
    warm(
      12,
      shape(soft('-70,300! -76,180 -56,100 -20,60 40,70 74,120 88,200 92,300!'), tan),
      shape(soft('-30,140 10,120 50,150 54,240 10,290 -30,260'), light(tan, 0.45)),
    ) +
    warm(
      10,
      shape(shag('-56,-14 -50,-56 -10,-78 34,-70 58,-40 60,-8 40,32 0,50 -40,36', 4, 46, 0.4), tan),
      shape(soft('36,-28 70,-24 98,-10 102,8 82,24 46,30 26,10'), light(tan, 0.35)),
      oval(100, -10, 13, 11, '#2a1c2a'),
      shape(soft('-34,-60! -66,-54 -84,-10 -80,44 -58,58 -42,34 -34,-10'), ear),
    ) +
    oval(96, -14, 4, 3, '#ffffff', 'opacity=".7"') +
    // One eye shut to aim.
    line('M18-28Q30-18 42-28', '#2a1c2a', 4.6) +
    line('M14-46Q28-52 44-44', ear, 6) +
    line('M92 20Q70 36 50 26', '#8a5a44', 3.4) +
    shape(soft('74,28! 86,26! 84,46 74,44'), '#f08a94')
  const camera =
    // Wooden stock against the shoulder, body, the long lens, a grip with its trigger.
    lit(
      evening,
      2.2,
      shape(soft('-20,-8! -14,28! -48,52 -96,96! -122,74 -70,30'), '#b8683a'),
      shape(soft('16,40! 42,40! 36,88 14,88!'), '#b8683a'),
    ) +
    lit(
      evening,
      2.2,
      rect(-22, -30, 84, 62, '#3a3448', 'rx="6"'),
      rect(-10, -46, 46, 18, '#c8ccd8', 'rx="4"'),
      rect(62, -24, 96, 48, linear(0, -24, 0, 24, [0, '#8a88a0'], [0.3, '#4a465c'], [1, '#1f1a2c'])),
      rect(
        152,
        -33,
        54,
        66,
        linear(0, -33, 0, 33, [0, '#a8a6bc'], [0.3, '#565268'], [1, '#241f32']),
        'rx="4"',
      ),
    ) +
    line('M-22-12H62M78-24V24M100-24V24M122-24V24', '#c8ccd8', 2.6) +
    oval(206, 0, 9, 31, radial(204, -8, 30, [0, '#d8f4ff'], [0.5, '#6a8ad8'], [1, '#2a2458'])) +
    oval(0, -38, 6, 5, '#3a3448') +
    line('M44 34Q58 40 50 54', '#3a3448', 4)
  const jackdaw =
    lit(
      evening,
      1.8,
      line('M-6 0V14M6 0V14', '#3a3040', 3.4),
      shape(soft('-64,6! -34,-24 -8,-48 20,-46 30,-22 18,2 -10,8 -34,2'), '#3a3850'),
      shape(soft('2,-50 16,-70 38,-66 44,-48 32,-34 10,-32'), '#3a3850'),
      shape(soft('40,-60! 66,-54! 40,-46!'), '#6a6478'),
      shape(soft('-52,2! -28,-22 0,-28 8,-12 -16,0'), '#56547a'),
    ) +
    oval(8, -46, 12, 13, '#a8a8c0', 'opacity=".8"') +
    oval(30, -56, 5.4, 5.4, '#ffffff') +
    oval(31.4, -56, 2.6, 3, '#1a1420')

  return (
    sky([0, '#f4a88a'], [0.4, '#ffd8a0'], [0.7, '#fff4d0']) +
    glow(120, 190, 260, '#fff8d8', 0.9) +
    oval(120, 190, 38, 38, '#fffbe4') +
    cloud(250, 96, 240, '#fff0dc', '#e8a8a0', 5) +
    ridge(3, 300, 40, '#c8b070', '#b0a060') +
    many(6, i => crown(i + 4, 20 + i * 66, 292 - (i % 2) * 14, 84, 88, i % 2 ? '#8a9a48' : '#a0a850')) +
    house +
    shape('M0 356Q300 340 960 392V540H0Z', linear(0, 350, 0, 540, [0, '#c8c060'], [1, '#6a8a40'])) +
    scatter(6, 110, r => {
      const y = 366 + r() * 170
      return line(
        `M${(r() * 960).toFixed()} ${y.toFixed()}q2-9 7-${(7 + r() * 11).toFixed()}`,
        r() < 0.5 ? '#ecdc80' : '#5a7a38',
        2,
        'opacity=".7"',
      )
    }) +
    // Fence with its gate open.
    many(15, i =>
      i === 6 || i === 7
        ? ''
        : lit(
            evening,
            1,
            shape(
              `M${-6 + i * 27} 392V312L${4 + i * 27} 300L${14 + i * 27} 312V392Z`,
              i % 2 ? '#e8c89a' : '#d8b088',
            ),
          ),
    ) +
    rect(0, 326, 156, 8, '#b88a68') +
    rect(214, 326, 176, 8, '#b88a68') +
    blur(5, oval(150, 408, 110, 8, '#3a2a4a', 'opacity=".45"')) +
    group('translate(86 404) scale(.9)', postman) +
    group('translate(196 372) scale(.92)', bicycle(evening, '#3f6a9a')) +
    // The bench, the two of them, the table's edge with milk and sausage.
    blur(10, oval(560, 520, 380, 24, '#3a2a3a', 'opacity=".5"')) +
    group('translate(410 268) scale(.94)', cat, sandwich, paws(-1), paws(1)) +
    group(
      'translate(660 292) scale(.94)',
      dog,
      group('translate(98 -24) rotate(-4) scale(.84)', camera, group('translate(128 -42)', jackdaw)),
    ) +
    warm(8, limb('640,398 690,420 762,340', [52, 44, 32], tan), oval(764, 328, 20, 18, light(tan, 0.3))) +
    line('M754 318v14M764 315v15M774 318v13', dark(tan, 0.4), 2.4) +
    shape('M-10 486H970V508H-10Z', linear(0, 486, 0, 508, [0, '#ffd8a0'], [1, '#c88a5a'])) +
    rect(0, 506, 960, 40, linear(0, 506, 0, 540, [0, '#9a5a44'], [1, '#5a2f40'])) +
    warm(6, shape(soft('226,488! 214,452 226,424 236,404! 284,404! 294,424 306,452 294,488!'), '#f4ecdc')) +
    oval(260, 404, 24, 6, '#ffffff') +
    line('M294 424Q324 424 318 452Q314 470 300 468', '#e0d4c8', 8) +
    line('M222 444Q260 456 300 444', '#4a8ad0', 5) +
    warm(5, limb('548,478 600,472 650,478', [26, 28, 26], '#d85a64')) +
    line('M572 462l-3 24M596 459l-2 26M620 460l-1 26', '#fff0e0', 2, 'opacity=".5"') +
    oval(547, 478, 7, 13, '#f8a4a4') +
    line('M661 478l14-5', '#a83a44', 5) +
    warm(6, shape(soft('90,488! 82,458 112,438 160,440 184,462 178,488!'), '#c8783a')) +
    line('M108 452l12 14M132 446l12 16M156 450l8 14', '#ffe0a8', 4) +
    vignette(0.38, '#3a1838')
  )
}
