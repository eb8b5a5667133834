import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  foliage,
  group,
  H,
  line,
  linear,
  many,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { bicycle, dashes } from '../props.ts'
import { scatter } from '../toon.ts'

/** The sun stands low before them: fur and wood have golden edges. */
const low: Lamp = { from: [-0.2, -0.98], rim: '#fff0a8', shade: '#4a2450', edge: 1, depth: 0.5 }
const gold: Glow = { from: 278, sun: '#ffe890', shade: '#4a2450', lit: 0.7, dim: 0.7 }
const warm = (size: number, ...body: string[]) => round(gold, size, ...body)

/** A summer evening on a carved porch. With their backs to us sit a striped cat, who holds his slice of bread with the sausage underneath, and a brown dog with a camera built like a rifle; a jackdaw on the gate looks at both, the postman's bicycle leans on the fence. */
export default function sausageSideDown(): string {
  // ---- the cat: stripes down the back of his head, a long striped tail on the boards ----
  const grey = '#8f94a8',
    band = '#4c4a66',
    back = soft('-52,-236! 52,-236! 86,-180 102,-90 100,-20 60,12 -60,12 -100,-20 -102,-90 -86,-180'),
    skull = shag(
      '0,-372 48,-364 82,-332 96,-290 84,-252 44,-232 0,-226 -44,-232 -84,-252 -96,-290 -82,-332 -48,-364',
      4,
      70,
      0.3,
    )
  const cat =
    warm(14, shape(back, grey), oval(-74, -30, 54, 44, grey), oval(74, -30, 54, 44, grey)) +
    clip(
      back,
      line('M0-240V-20', band, 17),
      line(
        many(
          5,
          i =>
            `M${-118} ${-172 + i * 38}Q${-70} ${-186 + i * 38} -34 ${-166 + i * 38}M118 ${-172 + i * 38}Q70 ${-186 + i * 38} 34 ${-166 + i * 38}`,
        ),
        band,
        14,
      ),
    ) +
    line('M-92-268L-140-262M-90-256L-136-240M92-268L140-262M90-256L136-240', '#fff6e0', 2.4) +
    warm(
      9,
      shape(
        soft('-92,-296! -104,-352 -98,-412! -58,-388 -22,-356!') +
          soft('92,-296! 104,-352 98,-412! 58,-388 22,-356!'),
        grey,
      ),
      shape(skull, grey),
    ) +
    shape(
      soft('-101,-388! -98,-412! -76,-399! -86,-390') + soft('101,-388! 98,-412! 76,-399! 86,-390'),
      band,
    ) +
    clip(
      skull,
      line('M0-380V-272M-26-380Q-30-330-20-290M26-380Q30-330 20-290', band, 12),
      line(
        'M-104-310Q-76-312-58-296M-104-276Q-80-280-60-264M104-310Q76-312 58-296M104-276Q80-280 60-264',
        band,
        11,
      ),
    )
  const tail = 'M70 0C150 34 236 20 226-26C220-54 188-48 194-26',
    catTail = warm(7, line(tail, grey, 31)) + dashes(tail, band, 31, '14 22', 'stroke-dashoffset="-26"')
  /** Bread above, sausage below, a bite gone. */
  const slice =
    many(
      3,
      i =>
        lit(low, 1.6, oval(-52 + i * 46, 21 + (i % 2) * 2, 35, 15, '#e8707e')) +
        oval(-52 + i * 46, 23 + (i % 2) * 2, 29, 9, '#f6a0a4'),
    ) +
    many(14, i => oval(-70 + i * 10.4, 20 + ((i * 7) % 9), 2.4, 1.7, '#ffe4dc')) +
    lit(
      low,
      2.2,
      shape(soft('-86,12! -94,-10 -70,-27 0,-32 58,-28! 62,-16 72,-14 70,-2 80,4 74,13! 0,17'), '#c87a3a'),
      shape(soft('-78,11! -82,-6 -62,-18 0,-22 54,-19! 58,-10 66,-6 64,2 72,8 68,12! 0,15'), '#ffe6b0'),
    ) +
    scatter(4, 18, r => oval(-66 + r() * 110, -14 + r() * 20, 3.4, 2, '#e2b070'))
  const arm =
    warm(10, limb('-78,-186 -150,-150 -158,-236', [56, 48, 36], grey)) +
    line('M-128-182l-14 30M-172-176l36 10M-176-204l34 6', band, 11)
  const paw =
    warm(6, shape(soft('-186,-262 -176,-282 -152,-284 -136,-270 -138,-248 -160,-240 -180,-244'), '#fff6e8')) +
    line('M-170-282q-5 9-2 17M-154-284q-3 9 0 17', '#a89aa4', 2.6)

  // ---- the dog: ears that hang, a strap across his back, the camera on it ----
  const tan = '#b9804e',
    ear = '#6c4030',
    hull = shag(
      '-50,-226 50,-226 90,-170 100,-80 110,-24 66,8 0,12 -66,8 -110,-24 -100,-80 -90,-170',
      4,
      64,
      0.2,
    ),
    dog =
      warm(14, shape(hull, tan)) +
      line('M0-200Q-6-110 0-24', dark(tan, 0.3), 5, 'opacity=".5"') +
      warm(
        10,
        shape(
          shag(
            '0,-352 44,-346 74,-316 80,-272 60,-236 0,-222 -60,-236 -80,-272 -74,-316 -44,-346',
            5,
            60,
            0.5,
          ),
          tan,
        ),
      ) +
      warm(
        7,
        shape(soft('-52,-342! -82,-340 -108,-300 -112,-250 -92,-226 -74,-250 -66,-300'), ear),
        shape(soft('52,-342! 82,-340 108,-300 112,-250 92,-226 74,-250 66,-300'), ear),
      ) +
      line('M-10-350q4-16 14-22M2-350q8-10 18-12', tan, 6) +
      warm(3, limb('-62,-232 0,-216 62,-232', [13, 14, 13], '#c8404a'))
  // The strap comes over one shoulder and goes round the waist on the other side.
  const strap = line('M40-222Q74-206 82-176M-102-70Q-92-36-70-30', '#4a2a34', 12)
  const camera = group(
    'translate(4 -128) rotate(-50) scale(.86)',
    // Stock, grip with its trigger, body, and the long lens.
    lit(
      low,
      2.4,
      shape(soft('-20,-12! -14,26! -60,44 -136,62! -150,20 -134,-2!'), '#c8743c'),
      shape(soft('14,26! 42,26! 38,74 12,74!'), '#c8743c'),
    ),
    line('M-142 4L-136 58', '#4a2a2c', 6),
    line('M-118 16Q-70 8-30 0', '#ffc080', 2.6, 'opacity=".7"'),
    lit(
      low,
      2.4,
      rect(-26, -32, 90, 64, '#443e56', 'rx="7"'),
      rect(-10, -48, 46, 18, '#d4d8e4', 'rx="4"'),
      rect(62, -25, 104, 50, linear(0, -25, 0, 25, [0, '#9a98b0'], [0.3, '#565268'], [1, '#2a2438'])),
      rect(
        160,
        -35,
        58,
        70,
        linear(0, -35, 0, 35, [0, '#b8b6cc'], [0.3, '#625e76'], [1, '#2c263c']),
        'rx="5"',
      ),
    ),
    line('M-26-12H62M80-25V25M104-25V25M128-25V25M170-35V35', '#d4d8e4', 2.8),
    oval(216, 0, 10, 33, '#8ac0f0'),
    oval(18, 8, 13, 13, '#2a2438'),
    oval(18, 8, 7, 7, '#d4d8e4'),
    line('M44 30Q58 38 50 52', '#443e56', 4.4),
  )

  // ---- gate, fence, bird and bicycle ----
  const pale = (x: number, i: number, y = 306) =>
    lit(
      low,
      1.4,
      shape(`M${x} 400V${y + 13}L${x + 11} ${y}L${x + 22} ${y + 13}V400Z`, i % 2 ? '#c89a78' : '#b88a70'),
    )
  const fence =
    rect(0, 330, W, 9, '#8a5c58') +
    rect(0, 374, W, 9, '#8a5c58') +
    many(31, i => (i > 12 && i < 18 ? '' : pale(i * 31 - 4, i))) +
    [392, 548]
      .map(x =>
        lit(
          low,
          2,
          rect(x, 276, 24, 126, '#a8705a', 'rx="3"'),
          rect(x - 5, 268, 34, 11, '#c08868', 'rx="4"'),
        ),
      )
      .join('') +
    many(4, i => pale(422 + i * 31, i, 300 - Math.sin(((i + 0.5) / 4) * 3.14) * 16)) +
    line('M420 372L540 334', '#8a5c58', 9)
  const jackdaw = group(
    'translate(482 287) scale(.92)',
    lit(
      low,
      1.8,
      line('M-6-4V10M6-4V10', '#3a3040', 3.4),
      shape(soft('-66,12! -34,-24 -8,-48 20,-46 30,-22 18,2 -10,8 -34,4'), '#34324c'),
      shape(soft('2,-50 14,-70 36,-68 44,-50 32,-34 10,-32'), '#34324c'),
      shape(soft('40,-60! 64,-52! 40,-46!'), '#5c566c'),
      shape(soft('-54,6! -28,-22 0,-28 8,-12 -16,0'), '#4c4a70'),
    ),
    oval(8, -48, 12, 13, '#9a9ab8', 'opacity=".85"'),
    oval(29, -57, 5, 5, '#ffffff'),
    oval(30, -57, 2.4, 2.8, '#1a1420'),
  )
  const parcel =
    lit(low, 1.2, rect(-78, -66, 44, 30, '#d8a468', 'rx="2"')) +
    line('M-56-66V-36M-78-51H-34', '#a83a44', 2.4)

  // ---- the porch: turned posts, a frieze like lace, boards that run towards us ----
  const blue = '#3f94ac',
    post = (x: number) =>
      warm(
        6,
        shape(
          soft(
            `${x - 24},0! ${x + 24},0! ${x + 24},90! ${x + 14},120 ${x + 25},170 ${x + 15},230! ${x + 24},250! ${x + 24},560! ${x - 24},560! ${x - 24},250! ${x - 15},230! ${x - 25},170 ${x - 14},120 ${x - 24},90!`,
          ),
          blue,
        ),
      ) +
      rect(x - 27, 84, 54, 9, '#e8f0e4') +
      rect(x - 27, 244, 54, 9, '#e8f0e4') +
      shape(soft(`${x},300! ${x + 11},322 ${x},344! ${x - 11},322`), '#e8f0e4')
  const frieze =
    rect(0, -10, W, 30, '#2f7088') +
    lit(
      low,
      1.6,
      many(17, i =>
        shape(
          soft(`${i * 58 - 8},16! ${i * 58 + 50},16! ${i * 58 + 40},40 ${i * 58 + 21},58! ${i * 58 + 2},40`),
          blue,
        ),
      ),
    ) +
    many(17, i => oval(i * 58 + 21, 33, 6, 6, '#ffe6a0') + oval(i * 58 - 8, 22, 3.4, 3.4, '#ffe6a0'))
  const boards =
    shape(`M0 452H${W}V560H0Z`, linear(0, 452, 0, H, [0, '#e8a868'], [1, '#8a4c48'])) +
    line(
      many(13, i => `M${(i - 6) * 84 + 480} 454L${(i - 6) * 128 + 480} 560`),
      '#7a4040',
      3,
      'opacity=".7"',
    ) +
    line('M0 454H960', '#ffe8a0', 4)

  return (
    sky([0, '#7ab0d0'], [0.25, '#ffd8a0'], [0.5, '#fff2b8']) +
    cloud(210, 118, 260, '#fff6dc', '#f0b8a0', 5) +
    cloud(800, 96, 200, '#fff6dc', '#f0b8a0', 9, 0.9) +
    sun(486, 198, 46, '#fffdf0', '#fff0a0') +
    ridge(3, 268, 34, '#b8c088', '#c8c878') +
    many(9, i => foliage(40 + i * 112, 262 - (i % 3) * 6, 46, 24, i % 2 ? '#8a9a58' : '#98a860', i + 2)) +
    rect(0, 272, W, 140, linear(0, 272, 0, 410, [0, '#e4dc80'], [1, '#98aa4c'])) +
    // A path to the village, haycocks in the field.
    shape('M470 272H492L560 420H410Z', '#f0d898') +
    [120, 236, 756, 866]
      .map((x, i) =>
        warm(
          6,
          shape(
            soft(`${x - 32},300! ${x - 20},264 ${x},246 ${x + 20},264 ${x + 32},300!`),
            i % 2 ? '#e0b45c' : '#d4a450',
          ),
        ),
      )
      .join('') +
    haze(486, 280, 380, 46, '#fff6c0', 0.6) +
    fence +
    jackdaw +
    shape('M0 396H960V460H0Z', linear(0, 396, 0, 456, [0, '#b8b850'], [1, '#5c7a3c'])) +
    scatter(6, 70, r => {
      const x = r() * W
      return line(
        `M${x.toFixed()} ${(408 + r() * 44).toFixed()}q2-9 7-${(9 + r() * 13).toFixed()}`,
        r() < 0.5 ? '#e8e07c' : '#4c6a34',
        2.2,
        'opacity=".8"',
      )
    }) +
    blur(4, oval(838, 421, 86, 7, '#3a2a3a', 'opacity=".5"')) +
    group('translate(836 388) scale(.94)', bicycle(low, '#3f5a9a'), parcel) +
    boards +
    blur(
      9,
      oval(326, 496, 150, 16, '#3a1c34', 'opacity=".6"'),
      oval(650, 496, 140, 16, '#3a1c34', 'opacity=".6"'),
    ) +
    group('translate(650 490) scale(.96)', dog, strap, camera) +
    group(
      'translate(324 490) scale(.98)',
      cat,
      arm,
      group('translate(-176 -262) rotate(-5)', slice),
      paw,
      catTail,
    ) +
    frieze +
    post(16) +
    post(944) +
    vignette(0.32, '#3a1838')
  )
}
