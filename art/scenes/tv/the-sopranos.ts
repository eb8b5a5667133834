/*
 * Draws ducks leaving a garden pool while a man in a dressing gown stands in the water, and
 * returns the scene as one string. One function paints a single bird and builds its wings feather
 * by feather; the other makes house, man and newspaper as separate strings and stacks them from
 * the sky forward. The finished man is used twice, upright and upside down as his own reflection.
 */
import type { Lamp } from '../actors.ts'
import { garment, hand, pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { patchy, wavy } from '../surface.ts'
import { fade, ripples, sample, scatter, splash } from '../toon.ts'

const dawn: Glow = { from: 215, sun: '#fff0c0', shade: '#2a3a78', lit: 0.75, dim: 0.7 },
  lamp: Lamp = { from: [-0.8, -0.6], rim: '#fff6d8', shade: '#2a3a78', depth: 0.5 }

/** A wild duck that flies to the right, about 230 from bill to tail; `lift` turns its wings. */
function duck(x: number, y: number, s: number, turn: number, drake: boolean, lift = 0): string {
  // The body outline is kept because it also clips the drake's brown breast. The bone runs from
  // the shoulder at 0, 0 to the far end of the wing, and the feathers are planted along it.
  const coat = drake ? '#b8a89c' : '#a8784c',
    body = soft('-66,-4 -40,-24 0,-30 40,-26 74,-30 90,-18 78,0 48,20 6,30 -36,24'),
    bone = points('0,0 -14,-34 4,-74 30,-104')
  // Long feathers fan out from the bone, from the body to the tip; a blue mirror between white bars; short feathers cover their roots.
  const wing = (c: string) => {
    const row = (count: number, long: number, w: number, paint: (i: number) => string, from = 0) =>
      sample(bone, count)
        .map(([px, py], i) => {
          // t runs from 0 at the body to 1 at the tip, so count must be at least 2 or the division
          // gives NaN. The angle turns from 190 degrees, pointing back, to 282, up and slightly
          // forward; the power holds the inner feathers back, 229 degrees at t = 0.5 instead of
          // 236. With long = 104 the length grows from about 81 to 116.
          const t = i / (count - 1),
            a = ((190 + t ** 1.25 * 92) * Math.PI) / 180,
            l = long * (0.78 + t * 0.34),
            at = (k: number, bend: number): Pt => [
              px + Math.cos(a + bend) * l * k,
              py + Math.sin(a + bend) * l * k,
            ],
            far = from ? 0.94 : 1
          // Small opposite bends at the middle and the tip give the feather a slight curve, and
          // the ribbon narrows to half its width at the end.
          return shape(
            ribbon(
              [at(from, 0), at((from + far) / 2, 0.04), at(far, -0.04)],
              from ? [w, w] : [w, w * 1.1, w * 0.5],
              8,
            ),
            paint(i),
          )
        })
        .join('')
    // The rows go from long to short, so later ones cover the roots of earlier ones. In the
    // mirror, white of length 80 shows past blue of 74, and white of 54 covers the inner part of
    // the blue, which leaves a blue band between two white ones. The clip keeps the mirror behind
    // the shoulder, at x below 0.
    return round(
      dawn,
      2.2,
      row(16, 104, 21, i => (i % 2 ? c : dark(c, 0.16))),
      clip(
        'M-200 30L-200-62L0-52V30Z',
        row(16, 80, 21, () => '#ffffff'),
        row(16, 74, 21, () => '#3556d0'),
        row(16, 54, 21, () => '#ffffff'),
      ),
      row(13, 50, 21, i => (i % 2 ? light(c, 0.16) : dark(c, 0.04))),
      row(10, 27, 24, i => (i % 2 ? light(c, 0.3) : light(c, 0.14))),
      shape(ribbon(points('8,6 -8,-34 8,-76 32,-106'), [26, 20, 14, 6], 20, true), light(c, 0.3)),
    )
  }
  // The bird is drawn with its bill at x = 152; the negative x scale mirrors it, so in the picture
  // the bill points left, and a negative turn raises it. The far wing is painted first, darker and
  // 24 degrees away from the near one, which comes last and lies over the body. A drake asks for 0
  // speckles.
  return group(
    `translate(${x} ${y}) scale(${-s} ${s}) rotate(${turn})`,
    group(`translate(24 -16) rotate(${24 + lift}) scale(.94 1)`, wing(dark(coat, 0.32))),
    shape(soft('-60,10! -96,18 -112,30! -92,30 -60,26!'), '#f08a2c'),
    round(
      dawn,
      3,
      shape(
        soft('-52,-8! -96,-18 -122,-10! -112,0 -120,8! -86,12 -52,14!'),
        drake ? '#4a4048' : dark(coat, 0.2),
      ),
    ),
    round(dawn, 7, shape(body, coat)),
    drake ? clip(body, oval(66, -4, 34, 40, '#8a4a34')) : '',
    round(
      dawn,
      5,
      shape(
        soft('70,-28 86,-34 100,-48 118,-50 128,-38 122,-24 104,-16 84,-8'),
        drake ? '#1f8a5a' : light(coat, 0.1),
      ),
    ),
    drake ? line('M78-29Q84-20 86-10', '#ffffff', 5) : line('M108-40Q118-36 126-37', dark(coat, 0.4), 3),
    shape(soft('123,-42! 140,-34 152,-30 150,-25 134,-24 122,-26!'), '#ffc02c'),
    oval(114, -39, 2.8, 3, '#140c14'),
    oval(113, -40, 1, 1, '#ffffff'),
    many(drake ? 0 : 12, i =>
      line(
        `M${-40 + (i % 6) * 18} ${-8 + Math.floor(i / 6) * 14}q5 5 10 0`,
        dark(coat, 0.4),
        2,
        'opacity=".7"',
      ),
    ),
    group(`translate(16 -14) rotate(${lift})`, wing(coat)),
  )
}

/** On a sunny morning the wild ducks leave the swimming pool of a big suburban house; a heavy man in a white dressing gown, a cigar in one hand and bread in the other, stands in the water and looks after them while his newspaper floats away. */
export default function ducksLeaveThePool(): string {
  // The numbers from r go to the glints on the water. A gable's eaves lie 0.42 of its width below
  // the ridge: gable(372, 118, 62) has them at about 111.6 and its ridge at x = 431, which is also
  // the middle of the small pane at 412.
  const r = dice(1999)
  // ---- the house on its lawn ----
  const pane = (x: number, y: number, w: number, h: number) =>
      rect(x - 3, y - 3, w + 6, h + 6, '#fffaf0') +
      rect(x, y, w, h, linear(0, y, 0, y + h, [0, '#5a86b8'], [1, '#b8dcec'])) +
      line(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h / 2}H${x + w}`, '#fffaf0', 2),
    gable = (x: number, w: number, top: number) =>
      shape(
        `M${x} 226V${top + w * 0.42}L${x + w / 2} ${top}L${x + w} ${top + w * 0.42}V226Z`,
        linear(x, 0, x + w, 0, [0, '#fbe2c0'], [1, '#d8a890']),
      ) +
      line(
        `M${x - 9} ${top + w * 0.42 + 8}L${x + w / 2} ${top - 3}L${x + w + 9} ${top + w * 0.42 + 8}`,
        '#5a5078',
        9,
      )
  // The walls end at y = 226, and the lawn, painted later from y = 214, hides their feet.
  const house =
    shape('M330 130L384 66H800L860 130Z', linear(0, 66, 0, 130, [0, '#7a6c98'], [1, '#564c78'])) +
    rect(436, 34, 30, 60, '#c88a74') +
    rect(432, 30, 38, 8, '#fbe2c0') +
    rect(344, 128, 500, 98, linear(344, 0, 844, 0, [0, '#fbe2c0'], [1, '#d8a890'])) +
    gable(372, 118, 62) +
    gable(716, 118, 62) +
    pane(412, 122, 38, 32) +
    pane(756, 122, 38, 32) +
    many(2, i => pane(398 + i * 342, 172, 66, 44)) +
    many(3, i => pane(520 + i * 62, 140, 36, 28)) +
    many(
      3,
      i =>
        shape(`M${512 + i * 62} 226V192Q${538 + i * 62} 170 ${564 + i * 62} 192V226Z`, '#fffaf0') +
        shape(`M${517 + i * 62} 226V194Q${538 + i * 62} 176 ${559 + i * 62} 194V226Z`, '#6a92ba'),
    )

  // ---- the man, drawn around the root of his neck ----
  const gown = '#f8f4f0',
    skin = '#e0a47c'
  // The copy changes dim for the gown and leaves dawn untouched for the rest. The nape stays a
  // list of points because the hair needs it twice, as a shape and as a clip.
  const cloth = { ...dawn, dim: 0.5 },
    nape =
      '-49,-70! -48,-106 -28,-126 4,-130 34,-122 49,-100 49,-70! 44,-48 34,-34 18,-38 0,-32 -18,-38 -34,-34 -44,-48'
  // From y = 0 the head rises to about -126 and the calves reach down to 392. They start at 270,
  // under the gown's hem. The sleeves end at -140, 190 and 198, 14, where the hands are set later,
  // so a sleeve and its hand must be moved together.
  const man =
    // Calves, thick and pale.
    round(
      dawn,
      7,
      shape(ribbon(points('-46,270 -50,320 -44,392'), [58, 56, 36], 14), skin),
      shape(ribbon(points('46,270 50,320 46,392'), [58, 56, 36], 14), skin),
    ) +
    garment(
      cloth,
      gown,
      soft(
        '-36,-10! 0,-4 36,-10! 82,6 112,40 116,108 106,166 120,250 128,306! 60,316 0,308 -64,318 -132,304! -122,250 -108,166 -118,108 -112,40 -82,6',
      ),
      ['-58,46 -122,100 -140,190', '58,50 148,84 198,14'],
      [86, 74, 62],
      16,
    ) +
    line('M-108 166Q0 186 108 164', '#c8c0d0', 15) +
    line('M-108 163Q0 182 108 161', '#ffffff', 7) +
    line(
      'M-60 190Q-72 250-70 310M-10 196Q-6 250-12 306M54 190Q70 250 66 312M-70 60Q-60 110-76 150M66 70Q60 120 78 150',
      '#8a90c0',
      4,
      'opacity=".45"',
    ) +
    // Collar, neck with its fold, ears, dark hair that grows thin on top.
    round(dawn, 6, shape('M-40-40H40L46 4H-46Z', skin)) +
    line('M-34-16Q0-8 34-16', dark(skin, 0.4), 3, 'opacity=".6"') +
    round(dawn, 6, shape(soft('-56,6! -44,-12 0,-2 44,-12 56,6! 30,26 0,30 -30,26'), light(gown, 0.2))) +
    round(dawn, 3, oval(-48, -66, 9, 15, skin), oval(48, -66, 9, 15, skin)) +
    round(
      dawn,
      9,
      shape(soft('0,-124 34,-114 48,-84 46,-52 38,-30 0,-24 -38,-30 -46,-52 -48,-84 -34,-114'), skin),
    ) +
    // Dark hair, cropped at the nape and thin on the crown.
    round(dawn, 8, shape(soft(nape), '#3a2a2c')) +
    clip(
      soft(nape),
      blur(5, oval(2, -104, 17, 12, skin, 'opacity=".75"')),
      many(15, i =>
        line(
          `M${(i - 7) * 3} ${-104 + Math.abs(i - 7)}Q${(i - 7) * 8} -80 ${(i - 7) * 6.4} -36`,
          i % 2 ? '#6a5254' : '#241a20',
          2,
          'opacity=".6"',
        ),
      ),
    )
  const bread =
    round(
      dawn,
      4,
      shape(soft('-34,-30! -44,-52 -22,-66 0,-60 22,-66 44,-52 34,-30! 32,26 -32,26'), '#c8803c'),
    ) +
    shape(soft('-28,-30! -36,-50 -20,-58 0,-53 20,-58 36,-50 28,-30! 26,20 -26,20'), '#ffe6b8') +
    scatter(5, 12, q => oval(-22 + q() * 44, -46 + q() * 60, 2.4, 1.6, '#e8b878'))
  const cigar =
    line('M62 14V-58', '#6a3a24', 15) +
    line('M58 8V-54', '#b8744a', 4) +
    line('M62-60V-66', '#ff8a3c', 14) +
    line('M62-68V-74', '#e0dce4', 13)
  // The morning paper drifts away, folded in the middle.
  const paper = group(
    'translate(250 452) rotate(-7) scale(1.1)',
    blur(5, shape('M-116 12L96 8L130 52L-90 58Z', '#0a4a7a', 'opacity=".5"')),
    round(
      dawn,
      3,
      shape(soft('-124,0! -70,-8 -12,0! 8,44! -50,38 -104,48!'), '#fffaf0'),
      shape(soft('-12,0! 40,-12 96,-4! 126,38! 60,32 8,44!'), '#f4ece4'),
    ),
    many(6, i =>
      line(
        `M${-96 + i * 3} ${14 + i * 5}l36-4M${-50 + i * 3} ${10 + i * 5}l34 0M${8 + i * 3} ${10 + i * 5}l34-5`,
        '#8a86a0',
        1.8,
      ),
    ),
    line('M-106 6L-28 1', '#3a3450', 6),
    shape('M48 0L90-1L108 26L66 28Z', '#a8a4b8'),
    line('M-12 0L8 44', '#b8b0c4', 2),
  )
  // Both hands are painted before the man, so his sleeves cover the wrists. The negative y scale
  // mirrors the hand with the cigar.
  const figureOfMan = group(
    'translate(700 180) scale(.84)',
    group(
      'translate(196 16) rotate(-62) scale(.62)',
      pinch(dawn, skin, { between: group('translate(132 -2) rotate(74) scale(1.1)', bread), closed: true }),
    ),
    group(
      'translate(-139 184) rotate(94) scale(.6 -.6)',
      hand(lamp, skin, {
        fingers: [
          [-2, 12],
          [2, 14],
          [6, 16],
          [10, 18],
        ],
        thumb: [-24, 10],
        between: cigar,
      }),
    ),
    man,
  )
  // The reflection maps y to 980 - y, a mirror at y = 490. Clipped to 482 and below, it shows what
  // lies between 420 and 498 in the upright figure, and it is painted first so that he stands over
  // it. The wisp of smoke has fixed coordinates near the cigar and does not follow when
  // figureOfMan is moved.
  return (
    sky([0, '#8ac8f0'], [0.28, '#ffe6c0'], [0.42, '#ffd0a0']) +
    cloud(150, 130, 300, '#ffffff', '#f4c8b8', 5) +
    glow(60, 130, 380, '#fff0b0', 0.9) +
    many(9, i => foliage(300 + i * 78, 176 - (i % 3) * 18, 62, 74, i % 2 ? '#4a9a5a' : '#3a8a5a', i)) +
    house +
    foliage(60, 176, 110, 70, '#5aa84a', 3) +
    foliage(210, 196, 90, 46, '#4a9a4a', 5) +
    foliage(920, 170, 90, 90, '#3a7a52', 7) +
    rect(0, 214, 960, 40, linear(0, 214, 0, 250, [0, '#a8d85a'], [1, '#5aa04a'])) +
    many(8, i => foliage(330 + i * 74, 226, 30, 15, '#3a8a4a', i + 20)) +
    rect(0, 246, 960, 26, linear(0, 246, 0, 272, [0, '#fff2dc'], [1, '#e0c0a8'])) +
    many(14, i => line(`M${i * 76 - 20} 247l-16 24`, '#c8a090', 2)) +
    rect(0, 270, 960, 12, '#7ac0d8') +
    many(60, i => line(`M${i * 17} 271v11`, '#ffffff', 1.4, 'opacity=".6"')) +
    // ---- water ----
    rect(0, 280, 960, 270, linear(0, 280, 0, 540, [0, '#aef0ea'], [0.3, '#4accd4'], [1, '#1a86b8'])) +
    clip(
      'M0 280H960V540H0Z',
      patchy(
        { grain: [130, 26], cover: 0.42, edge: 6, seed: 4, fine: 2 },
        rect(0, 280, 960, 270, '#e0fff6', 'opacity=".6"'),
      ),
    ) +
    clip(
      'M0 482H960V560H0Z',
      wavy({ grain: [60, 12], sway: 5 }, group('translate(0 980) scale(1 -1)', fade(0.4, figureOfMan))),
    ) +
    many(30, () => {
      // One number sets height, length and thickness, so glints grow as they come nearer: t = 0
      // gives radii of 12 and 1 at y = 290, and t near 1 almost 56 and 3.2 at 520.
      const t = r()
      return oval(
        r() * 960,
        290 + t * 230,
        12 + t * 44,
        1 + t * 2.2,
        r() < 0.5 ? '#ffe8b0' : '#ffffff',
        'opacity=".6"',
      )
    }) +
    haze(60, 140, 460, 240, '#fff0b0', 0.4) +
    figureOfMan +
    ripples(700, 496, 190, '#ffffff', 3) +
    paper +
    splash(3, 372, 378, 200, 60) +
    duck(112, 92, 0.42, -22, false, -40) +
    duck(512, 138, 0.7, -20, false, -44) +
    duck(212, 282, 1.16, -14, true, -38) +
    blur(2.6, line('M536 356Q520 330 536 306T526 250', '#ffffff', 5, 'opacity=".55"')) +
    vignette(0.34, '#10184a')
  )
}
