import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  oval,
  rect,
  shape,
  skyline,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const lamps: Glow = { from: 200, sun: '#8ac8ff', shade: '#12082e', lit: 0.75, dim: 0.75 },
  torch: Glow = { from: 190, sun: '#fffbe0', shade: '#3a1a4a', lit: 0.7, dim: 0.7 },
  paint = '#e0202e'

/** Night, blue and red lights: the driver of the red sports car that smokes from speed is a sloth, who smiles very slowly; a small rabbit in police uniform, seen from behind, shines a torch on him, and a fox leans on the patrol car. */
export default function tooFast(): string {
  // ---- the street ----
  const street =
    rect(0, 0, W, H, linear(0, 0, 0, 400, [0, '#0c0c38'], [0.6, '#3a2a7c'], [1, '#8a4a9a'])) +
    skyline(5, 330, 300, '#1c1a54', '#ffd87a', 0.75) +
    rect(0, 350, W, 190, linear(0, 350, 0, H, [0, '#3a2f6c'], [1, '#120e34'])) +
    scatter(3, 40, r =>
      oval(
        r() * W,
        366 + r() * 160,
        30 + r() * 60,
        1.6 + r() * 2,
        r() < 0.5 ? '#5a9aff' : '#ff5a7a',
        `opacity="${(0.2 + r() * 0.3).toFixed(2)}"`,
      ),
    )
  const patrol =
    glow(92, 196, 280, '#2f7aff', 0.95) +
    glow(200, 196, 240, '#ff2f4a', 0.9) +
    round(
      lamps,
      12,
      shape(
        soft('-60,310! -30,300 20,226 60,214 230,214 276,240 310,304 340,330 346,420! -60,430!'),
        '#e8ecff',
      ),
    ) +
    shape(
      soft('34,300! 66,234 150,230 228,234 262,300!'),
      linear(0, 230, 0, 300, [0, '#2a3a7a'], [1, '#12184a']),
    ) +
    rect(60, 196, 84, 20, '#4a9aff', 'rx="8"') +
    rect(150, 196, 84, 20, '#ff4a5a', 'rx="8"') +
    oval(100, 205, 22, 6, '#ffffff') +
    oval(194, 205, 22, 6, '#ffffff') +
    shape('M-60 340H346V374H-60Z', '#2a3f9a') +
    [40, 280].map(x => glow(x, 356, 90, '#fffbe0', 0.9) + oval(x, 356, 24, 15, '#ffffff')).join('')

  // ---- the fox leans on it, arms folded ----
  const fox = (() => {
    const c = '#e8702a',
      navy = '#24387c'
    return group(
      'translate(176 300) scale(1.08)',
      round(lamps, 9, shape(soft('-30,160! -84,150 -116,100 -104,36! -142,90 -138,160 -96,206 -30,204!'), c)),
      shape(soft('-104,36! -126,60 -136,94 -116,98 -102,78'), '#2a1a2c'),
      round(
        lamps,
        8,
        limb('-14,120 -26,200 -40,270', [42, 36, 30], '#1c2654'),
        limb('20,120 26,200 16,270', [42, 36, 30], '#1c2654'),
      ),
      round(lamps, 10, shape(soft('-44,140! -46,60 -30,24 4,16 36,24 50,60 46,140!'), navy)),
      round(
        lamps,
        7,
        limb('-36,40 -46,84 20,94', [28, 26, 22], navy),
        limb('42,40 50,80 -12,84', [28, 26, 22], navy),
      ),
      oval(24, 94, 11, 9, c),
      oval(-17, 84, 11, 9, c),
      shape('M-4 26L4 26L8 62L0 72L-8 62Z', '#12183c'),
      round(
        lamps,
        8,
        shape(soft('-38,-50! -44,-94 -30,-104! -6,-74!'), c),
        shape(soft('10,-74! 34,-106 48,-94! 42,-48!'), c),
      ),
      shape(soft('-34,-62! -36,-88 -14,-74!'), '#2a1a2c'),
      shape(soft('16,-74! 36,-92 38,-62!'), '#2a1a2c'),
      round(
        lamps,
        11,
        shape(soft('2,-78 34,-66 50,-32 66,-8! 44,6 26,26 4,34 -18,26 -38,6 -60,-8! -44,-32 -30,-66'), c),
      ),
      shape(soft('-56,-8! -30,-14 -8,-2 4,-6 16,-2 38,-14 62,-8! 42,6 24,26 4,34 -16,26 -36,6'), '#ffe4c0'),
      // Dark glasses: he has seen it all.
      shape(soft('-36,-34! 4,-30 44,-34! 40,-14 24,-10 8,-20 0,-20 -16,-10 -32,-14'), '#140e28'),
      line('M-30-28l12-3M14-28l12-3', '#8ac8ff', 3),
      shape(soft('-6,2! 14,2! 4,12'), '#2a1626'),
      line('M4 12V16Q18 22 30 10', '#6a2a2a', 3),
    )
  })()

  // ---- the red car ----
  const shell = soft('404,600! 410,420 430,350 500,322 560,232 640,126 720,92 860,84 1000,96! 1000,600!'),
    window = soft('560,318! 606,240 666,152 730,122 850,114 930,118! 926,318!')
  const smoke = blur(
    12,
    scatter(8, 26, r =>
      oval(440 + r() * 540, 530 + r() * 26, 40 + r() * 50, 16 + r() * 18, '#b8a8e8', 'opacity=".4"'),
    ),
  )
  const car =
    round(lamps, 20, shape(shell, paint)) +
    shape(window, linear(0, 120, 0, 318, [0, '#1a1440'], [1, '#3a2450'])) +
    clip(
      window,
      round(
        lamps,
        8,
        rect(820, 150, 90, 190, '#7a2434', 'rx="30"'),
        rect(836, 118, 56, 44, '#7a2434', 'rx="16"'),
      ),
    )
  const bodywork =
    line('M426 372Q620 340 960 344', '#ffb0b0', 5, 'opacity=".8"') +
    blur(5, line('M470 420Q640 380 960 384', '#5a7aff', 12, 'opacity=".55"')) +
    line('M560 330V560M930 324L940 560', dark(paint, 0.5), 4) +
    rect(590, 392, 74, 16, '#ffd0d0', 'rx="8"') +
    line('M596 404H658', dark(paint, 0.5), 4) +
    // Flames painted along the door.
    shape(
      soft('960,440! 820,424 690,446! 780,452 720,470! 800,474 740,498! 830,492 960,500!'),
      linear(690, 0, 960, 0, [0, '#ffd84a'], [1, '#ff8a2a']),
    )

  // ---- the sloth ----
  const fur = '#a08a78',
    claw = (x: number) =>
      round(
        torch,
        3,
        shape(soft(`${x - 7},356! ${x - 9},392 ${x - 2},424! ${x + 6},394 ${x + 7},356!`), '#fff0d0'),
      ),
    sloth =
      clip(
        window,
        round(torch, 14, shape(soft('590,380! 612,300 660,272 740,266 810,286 850,380!'), '#fffaf4')),
      ) +
      // The wind has blown his tie over his shoulder.
      round(
        torch,
        4,
        shape(soft('712,284! 760,276 810,262 846,238! 852,262 816,286 760,300 716,302!'), '#d8303c'),
      ) +
      group(
        'translate(716 200) rotate(-5) scale(1.1)',
        round(
          torch,
          15,
          shape(
            soft(
              '0,-84 42,-78 76,-50 92,-60! 88,-34 104,-30! 90,-8 98,6! 80,24 56,62 0,78 -52,66 -80,28 -84,-16 -66,-58 -36,-80',
            ),
            fur,
          ),
        ),
        round(
          torch,
          4,
          shape(soft('-14,-78! 6,-112 44,-122! 34,-108 66,-110! 44,-94 30,-76!'), dark(fur, 0.25)),
        ),
        round(
          torch,
          11,
          shape(soft('0,-56 40,-48 64,-16 60,26 34,54 0,62 -36,54 -62,26 -66,-16 -42,-48'), '#f0dcb8'),
        ),
        shape(soft('-16,-16! -34,-30 -58,-10 -70,26! -46,20 -22,10'), '#5a4048'),
        shape(soft('14,-16! 32,-30 56,-10 68,26! 44,20 20,10'), '#5a4048'),
        [-34, 32]
          .map(
            x =>
              oval(x, -4, 17, 17, '#ffffff') +
              oval(x - 5, 0, 8, 9, '#2a1a24') +
              oval(x - 8, -3, 2.6, 3, '#ffffff') +
              shape(`M${x - 18} -3A18 18.500 0 0 1 ${x + 18} -3Q${x} -7 ${x - 18} -3Z`, '#8a6a64') +
              line(`M${x - 18} -2Q${x} -7 ${x + 18} -2`, '#4a2a30', 4),
          )
          .join(''),
        round(torch, 4, shape(soft('-18,12! 0,4 18,12! 14,26 0,30 -14,26'), '#3a2430')),
        oval(-6, 13, 5, 2.6, '#c8a0a0'),
        line('M-50 28Q-30 52 0 50Q34 52 52 22M52 22q5-4 4-10M-50 28q-6-3-6-9', '#5a2a34', 4.6),
      ),
    arm =
      round(
        torch,
        11,
        shape(soft('604,322! 660,304 740,296 812,306 846,326! 800,348 700,362 606,370!'), '#fffaf4'),
      ) +
      line(
        'M612 322Q604 346 614 368M690 318Q716 326 740 318M760 338Q790 336 812 326',
        '#a8a0d0',
        4,
        'opacity=".7"',
      ) +
      round(torch, 7, shape(soft('612,326! 582,328 552,344 548,364 580,374 612,368!'), fur)) +
      [556, 574, 592].map(claw).join('')

  // ---- the rabbit: ears, uniform, torch ----
  const grey = '#9a94b0',
    ears = [
      '330,286! 296,230 288,150 304,96 326,92 348,150 360,230 362,288!',
      '372,286! 372,220 392,140 420,92 442,100 440,160 420,230 398,290!',
    ],
    navy = '#2a4aa0',
    rabbit =
      round(lamps, 10, limb('404,520 398,600', [56, 50], '#1c2a64')) +
      round(
        lamps,
        8,
        ...ears.map(e =>
          shape(soft(e), linear(0, 92, 0, 290, [0, '#1c1634'], [0.16, '#1c1634'], [0.3, grey])),
        ),
      ) +
      line('M326 130Q338 200 344 270M414 140Q394 200 386 270', dark(grey, 0.3), 5, 'opacity=".6"') +
      round(
        lamps,
        14,
        shape(soft('282,620! 286,500 300,440 330,420 364,416 400,420 430,442 444,500 448,620!'), navy),
      ) +
      shape(soft('300,456! 328,430 366,446 402,430 428,456! 436,540 366,556 296,540'), '#16224e') +
      line('M366 448V552', '#4a6ad8', 3) +
      rect(284, 536, 164, 18, '#140e24') +
      rect(352, 534, 30, 22, '#ffd84a', 'rx="4"') +
      round(
        lamps,
        14,
        shape(soft('366,272 414,284 438,326 436,372 410,410 366,422 322,410 296,372 294,326 318,284'), grey),
      ) +
      line('M330 396Q366 410 402 396', dark(grey, 0.35), 4, 'opacity=".6"') +
      // The right arm holds the torch.
      round(lamps, 9, limb('432,462 484,446 496,376', [42, 36, 30], navy)) +
      round(lamps, 4, shape(soft('474,372! 484,336 518,310 532,330 508,356 500,390!'), '#2a2440')) +
      oval(527, 319, 9, 14, '#fffbe0', 'transform="rotate(-36 527 319)"') +
      round(lamps, 6, oval(494, 366, 19, 17, grey)) +
      round(lamps, 9, limb('300,462 262,500 286,540', [42, 38, 32], navy))
  return (
    street +
    patrol +
    haze(180, 590, 160, 16, '#0c0828', 0.8) +
    fox +
    car +
    bodywork +
    sloth +
    arm +
    smoke +
    beam([530, 317], [740, 190], 24, 230, '#fffbd0', 0.75, 6) +
    rabbit +
    vignette(0.4, '#08062a')
  )
}
