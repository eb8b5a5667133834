/*
 * Paints a close view of an eye and returns it as one string of SVG markup. The aircraft is drawn
 * round its own origin, set into the reflected beach, clipped to a disc and laid into the iris,
 * which in turn is clipped to the eyeball. Skin, brow, lids and lashes are built round that, and
 * leaf shadows go over the whole. One random generator serves the iris and then the lashes, so the
 * order in which they are built affects the picture.
 */
import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  curve,
  dice,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { disc } from '../room.ts'
import { blend, rough } from '../surface.ts'
import { sample, scatter } from '../toon.ts'

/**
 * Iris and reflection are measured from this centre and radius, but the lids and the eyeball have
 * fixed coordinates. Moving the eye means changing those as well.
 */
const noon: Glow = { from: 250, sun: '#ffe8b8', shade: '#4a1c30', lit: 0.6, dim: 0.7 },
  skin = '#dd9a70',
  [ex, ey, er] = [486, 268, 172]

/** An airliner that breaks apart behind its wings, about 200 long, its nose to the left. */
function wreck(): string {
  // The blue shade must stand after the spread, or the one in `noon` would win. It gives the white
  // hull a cool shadow side.
  const hull = (d: string) => round({ ...noon, shade: '#2a3a6a' }, 4, shape(soft(d), '#f6f8ff'))
  // The far wing precedes the hull, which hides its root, and the near wing follows it. The hull's
  // right end and the tail's left end are both zigzags, so they read as one torn edge. Flames are
  // added after the hull to cover the break at about x 36 to 44.
  return (
    blur(
      3.4,
      shape(soft('30,-8 60,-40 64,-90 100,-150 120,-150 92,-80 78,-30 40,8'), '#3a3448', 'opacity=".8"'),
    ) +
    // The tail goes its own way.
    group(
      'translate(76 -26) rotate(38) scale(1.1)',
      shape(soft('30,-8! 56,-50! 76,-50! 66,-6!'), '#2a5ab0'),
      hull('-4,-14! 6,-9 2,-2 8,4 -2,13! 40,9 84,-4! 70,-12 40,-14'),
      shape('M46-2L78 26L90 26L70-4Z', '#b8c6e4'),
      line('M6 2H62', '#2a5ab0', 3.4),
      many(6, i => oval(12 + i * 7, -5, 1.7, 2, '#2a3a5a')),
    ) +
    shape('M-10-8L34-64L46-64L26-6Z', '#a8b8d8') +
    hull('-104,4 -92,-8 -70,-14 44,-14! 36,-7 44,-1 36,6 42,13! -70,14 -94,12') +
    shape(soft('-96,-4! -84,-9 -80,-3 -92,0!'), '#2a3a5a') +
    line('M-98 6H38', '#2a5ab0', 3.4) +
    many(15, i => oval(-70 + i * 7, -2.6, 1.7, 2, '#2a3a5a')) +
    round({ ...noon, shade: '#2a3a6a' }, 2, shape('M-24 4L-2 66L14 68L22 4Z', '#d8e2f6')) +
    oval(-8, 34, 10, 5.4, '#8a9ac0') +
    shape(soft('36,-12! 56,-22 50,-8 66,-4 50,4 56,14 36,12!'), '#ff8a2c') +
    shape(soft('38,-7! 50,-10 46,-2 54,2 38,7!'), '#fff0a0') +
    scatter(5, 18, r =>
      group(
        `translate(${(50 + r() * 40).toFixed()} ${(-44 + r() * 70).toFixed()}) rotate(${(r() * 180).toFixed()})`,
        rect(-2.4, -1.4, 3 + r() * 5, 3, r() < 0.5 ? '#ffffff' : '#2c2838'),
      ),
    )
  )
}

/** An eye, seen so near that it fills the picture, opens in the shade of palm leaves, sand on the skin round it; it mirrors a beach and, above it, an airliner that breaks in two. */
export default function firstThingHeSees(): string {
  // Each iris streak takes four numbers, 360 in all, before the first lash takes any. Changing the
  // count of streaks or adding a draw there therefore reshapes every lash.
  const r = dice(815)
  // `ball` goes along `top` and back through the inner points of `low`, copied by hand. A change
  // to either lid has to be repeated there, or the eyeball will part from its rim.
  const top: Pt[] = points('118,352 200,236 330,134 486,100 640,124 770,204 872,306'),
    low: Pt[] = points('118,352 210,396 350,442 500,452 650,432 780,378 872,306'),
    ball = soft(
      '118,352! 200,236 330,134 486,100 640,124 770,204 872,306! 780,378 650,432 500,452 350,442 210,396',
    )
  // ---- what he sees ----
  const view = disc(ex, ey, er * 0.88),
    palm = (x: number, y: number, tx: number, ty: number) =>
      shape(
        ribbon(
          [
            [x, y],
            [(x + tx) / 2 + (tx > x ? -8 : 8), (y + ty) / 2],
            [tx, ty],
          ],
          [9, 6, 5],
          12,
        ),
        '#2a2434',
      ) + many(9, i => frond(tx, ty, 54, -190 + i * 25, i % 2 ? '#1c4a3c' : '#2f7a4a', 11))
  // Sea and sand extend to 160 sideways and 170 down, past the disc's radius of about 151, so the
  // clip leaves no gaps. The palms' feet also lie outside it and are cut off. Each trunk bends by
  // 8 against its lean: the left one leans right and bows left.
  const mirrored = clip(
    view,
    rect(
      ex - er,
      ey - er,
      er * 2,
      er * 2,
      linear(0, ey - 130, 0, ey + 130, [0, '#2a8ad8'], [0.5, '#a8e4f4'], [0.66, '#f4fbe8']),
    ),
    haze(ex + 30, ey - 6, 120, 60, '#ffffff', 0.7),
    shape(
      `M${ex - 160} ${ey + 66}Q${ex} ${ey + 46} ${ex + 160} ${ey + 66}V${ey + 170}H${ex - 160}Z`,
      '#1c9ac0',
    ),
    shape(
      `M${ex - 160} ${ey + 92}Q${ex} ${ey + 70} ${ex + 160} ${ey + 92}V${ey + 170}H${ex - 160}Z`,
      '#f8e0a8',
    ),
    line(`M${ex - 160} ${ey + 90}Q${ex} ${ey + 68} ${ex + 160} ${ey + 90}`, '#ffffff', 4),
    palm(ex - 116, ey + 116, ex - 92, ey + 44),
    palm(ex + 112, ey + 112, ex + 84, ey + 38),
    group(`translate(${ex - 26} ${ey - 30}) rotate(-18) scale(1.06)`, wreck()),
  )
  // The reflection covers the iris out to 0.88 of its radius, leaving colour only in the outer
  // ring. The gradient oval after it is darkest at 0.97 of its own radius, about 150, right beside
  // the clip edge at 151, and so hides that hard cut.
  const iris =
    oval(ex, ey, er + 4, er + 4, '#1c1420') +
    oval(
      ex,
      ey,
      er,
      er,
      radial(
        ex,
        ey,
        er,
        [0, '#120a14'],
        [0.78, '#2f5a44'],
        [0.9, '#7ab078'],
        [0.96, '#2f5a4c'],
        [1, '#14242c'],
      ),
    ) +
    many(90, i => {
      // Ninety steps of 4 degrees close the circle. The jitter stays below 3 degrees, so streaks
      // never change places.
      const a = i * 4 + r() * 3,
        from = er * (0.8 + r() * 0.06)
      // A streak is drawn along the x axis from the iris centre and then turned into place. Its
      // inner end, at 0.8 to 0.86 of the radius, disappears under the reflection.
      return line(
        `M${from.toFixed(1)} 0L${(er * (0.9 + r() * 0.08)).toFixed(1)} ${(r() * 4 - 2).toFixed(1)}`,
        ['#c8d88a', '#1c3a34', '#8ac08a', '#d8a860'][i % 4]!,
        2.4,
        `transform="translate(${ex} ${ey}) rotate(${a.toFixed(1)})" opacity=".6"`,
      )
    }) +
    mirrored +
    // The picture melts into the iris.
    oval(
      ex,
      ey,
      er * 0.9,
      er * 0.9,
      radial(ex, ey, er * 0.9, [0.76, '#0c1420', 0], [0.97, '#0c1420', 0.85], [1, '#0c1420', 0]),
    ) +
    shape(
      soft(
        `${ex - 142},${ey - 60} ${ex - 112},${ey - 104} ${ex - 66},${ey - 138} ${ex - 88},${ey - 104} ${ex - 124},${ey - 56}`,
      ),
      '#ffffff',
      'opacity=".8"',
    )

  // The clip lets the upper lid crop the iris, whose dark ring reaches y 92 while the eyeball
  // starts at 100. The lid's shade is added after the iris so that it falls on both iris and
  // white.
  const eye =
    shape(ball, linear(0, 110, 0, 450, [0, '#c8a8a8'], [0.3, '#fff6ee'], [0.8, '#f4e4dc'], [1, '#d8b0a4'])) +
    clip(
      ball,
      ...[
        '870,310 780,300 720,270 690,276',
        '860,320 770,340 700,350 670,340',
        '150,340 230,320 280,270 310,270',
        '160,356 240,370 290,360',
        '800,300 750,260 730,236',
        '210,330 240,290 270,250',
      ].map(p => line(curve(points(p)), '#d8605a', 1.8, 'opacity=".35"')),
      iris,
      // Shade under the lid, the wet corner, light along the lower lid.
      blur(12, shape(ribbon(top, [30, 54, 60, 54, 30], 30), '#2a1020', 'opacity=".6"')),
      round(noon, 6, shape(soft('110,354! 146,330 172,338 186,356 176,372 150,376! 130,366'), '#e0847a')),
      oval(164, 348, 5, 3, '#ffffff', 'opacity=".8"'),
      line('M250 404Q500 474 770 376', '#ffffff', 5, 'opacity=".5"'),
    )
  // ---- lids, folds, brow ----
  const mound = (at: string, w: number[], a = 0.6) =>
    shape(ribbon(points(at), w, 30), '#ffffff', `opacity="${a}"`)
  // The skin fills the whole picture without a hole, because the eye is painted over it later. The
  // white ribbons are handed to `relief` as forms to be shaded; wider and more opaque ones stand
  // for the larger masses.
  const face =
    rough(
      { grain: 26, height: 0.14, seed: 6, from: 250, fine: 2 },
      rect(-10, -10, 980, 560, radial(560, 200, 700, [0, light(skin, 0.16)], [0.6, skin], [1, '#a85c50'])),
    ) +
    relief(
      noon,
      34,
      9,
      // The lid bulges over the ball, a bag lies below it, the bridge of the nose on the left.
      mound('86,346 190,196 330,86 490,50 660,80 800,170 910,306', [10, 40, 56, 60, 54, 40, 12]),
      mound('130,390 320,486 500,506 690,480 850,380', [8, 40, 50, 40, 8], 0.5),
      mound('60,80 220,6 480,-40 760,0 940,140', [60, 90, 100, 90, 60], 0.7),
      mound('-40,140 10,300 -10,560', [90, 110, 130], 0.8),
    ) +
    line('M70 320Q170 150 330 62T670 56Q830 110 924 280', '#6a2a30', 5, 'opacity=".65"') +
    line(
      'M170 440Q330 520 520 534M876 350Q920 372 960 374M880 330Q930 336 970 322M872 372Q910 410 950 424',
      '#7a3434',
      3,
      'opacity=".5"',
    )
  // Hairs spread over x 120 to 880 along a sine arch, with up to 44 of random depth. Halfway
  // along, the arch lies near y -19, so part of the brow is cut off by the upper edge.
  const brow = scatter(4, 230, q => {
    const t = q(),
      x = 120 + t * 760,
      y = 10 - Math.sin(t * 3) * 46 + t * 34 + q() * 44
    // The direction turns along the brow: at the left end a hair runs 30 across and 16 up, at the
    // right end 66 across and 18 down.
    return line(
      `M${x.toFixed()} ${y.toFixed()}q${(16 + t * 24).toFixed()} ${(-16 + t * 16).toFixed()} ${(30 + t * 36).toFixed()} ${(-16 + t * 34).toFixed()}`,
      ['#2a1820', '#4a2c2c', '#1c1018'][Math.floor(q() * 3)]!,
      3.6,
    )
  })
  // `up` is 1 for the upper lid and -1 for the lower, which turns the lashes downwards. The slice
  // drops the first `from` samples, keeping the inner corner bare, and the last one.
  const lashes = (way: Pt[], count: number, l: number, up: number, from: number) =>
    sample(way, count)
      .slice(from, -1)
      .map(([x, y], i, all) => {
        // At least two lashes must remain after the slice, since a single one would give 0 / 0.
        // The fan is upright at 0.42 and leans outwards on both sides. An upper lash at 0.5 with
        // middle draws is about 72 long and ends some 9 to the right and 72 above its root.
        const t = i / (all.length - 1),
          fan = (t - 0.42) * 1.5 + (r() - 0.5) * 0.24,
          k = l * (0.6 + Math.sin(t * 3.1) * 0.4) * (0.8 + r() * 0.35),
          tip: Pt = [x + Math.sin(fan) * k, y - up * Math.cos(fan) * k]
        // The middle point of an upper lash is lowered by 9, so it sags before it rises; for the
        // lower lid that term is 0.
        return shape(
          ribbon(
            [[x, y], [x + Math.sin(fan) * k * 0.34, y - up * k * 0.4 + Math.max(0, up) * 9], tip],
            [7, 5, 0.6],
            10,
          ),
          '#20101a',
        )
      })
      .join('')
  // The lid rims cover the eyeball's edge, and the lashes follow so that they grow out of the
  // rims. In the `multiply` layer white leaves the picture as it is and only the fronds darken it;
  // the white sheet is larger than the picture, which keeps its blurred border out of sight.
  return (
    face +
    brow +
    eye +
    shape(ribbon(low, [3, 10, 13, 12, 4], 40), '#eab09a') +
    shape(ribbon(top, [4, 11, 14, 13, 5], 40), '#2a121c') +
    lashes(
      low.map(([x, y]) => [x, y + 5]),
      34,
      34,
      -1,
      5,
    ) +
    lashes(top, 44, 74, 1, 5) +
    // Sand, sweat, a graze.
    scatter(9, 130, q => {
      // The three draws are taken in this order, and grains come out between 1.6 and 4.2 in
      // radius.
      const [x, t, s] = [q() * 960, q(), 1.6 + q() * 2.6]
      // The square term bends the band of sand along the lower lid: it starts at y 474 for x 500
      // and at about 337 for x 0. The power keeps the grains close to the lid, as a `t` of 0.5
      // moves one down by 33 and not 50.
      return oval(
        x,
        474 - Math.abs(x - 500) ** 2 * 0.00055 + t ** 1.6 * 100,
        s,
        s * 0.8,
        q() < 0.6 ? '#fff0c8' : '#a8744a',
      )
    }) +
    line('M786 452l52 28M806 446l60 34M800 474l40 22', '#b0282c', 4, 'opacity=".8"') +
    [
      [214, 470, 9],
      [300, 514, 7],
      [912, 226, 8],
    ]
      .map(
        ([x, y, s]) =>
          round({ ...noon, sun: '#ffffff' }, 2, oval(x!, y!, s!, s! * 1.2, light(skin, 0.2))) +
          oval(x! - s! * 0.3, y! - s! * 0.4, s! * 0.25, s! * 0.3, '#ffffff'),
      )
      .join('') +
    // Leaves above him throw their shade.
    blend(
      'multiply',
      0.55,
      blur(
        5,
        rect(-20, -20, 1000, 580, '#ffffff'),
        frond(-60, 60, 420, 24, '#4a5a8a', 12),
        frond(1010, 120, 400, 150, '#4a5a8a', 12),
        frond(980, 560, 360, 216, '#4a5a8a', 12),
      ),
    ) +
    glow(ex - 60, ey - 60, 260, '#ffffff', 0.16) +
    vignette(0.5, '#1c0c24')
  )
}
