/*
 * Composes a street scene as one SVG string, painted from the sky forwards. Houses and cab are
 * placed in space through one camera, whereas the bus, the woman and the water are drawn directly
 * in canvas units and have to be matched to them by eye. The water is split into several sprays
 * around the figure, so that she stands inside the splash: one is painted before her legs, two
 * after her bag. Hem and loose drops draw from one shared random sequence, while each spray starts
 * its own from a seed.
 */
import { builds, car } from '../car.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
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
import { camera, disc, tile } from '../room.ts'
import { spark } from '../toon.ts'

/** A New York street after the rain, seen from the height of the kerb: a woman in a white tulle skirt and silver high heels jumps back from the puddle that a passing bus throws up; the bus carries a picture of a reclining woman, a yellow cab waits behind. */
export default function tulleAndThePuddle(): string {
  // The skirt takes 31 numbers for each of its 6 layers, 186 in all, before the drops take theirs.
  // Another call in between, or a different number of layers, shifts every drop.
  const r = dice(1998),
    noon: Glow = { from: 240, sun: '#fffaf0', shade: '#5a4a80', lit: 0.65, dim: 0.6 },
    skin = '#f4c4a0',
    satin = '#d8dcec'

  // ---- the street ----
  const cam = camera({ eye: [0, 1.15, 0], tilt: -2, shades: { front: 0, left: -0.1, right: -0.2 } })
  // x is the left edge and w the width. The calls step by 5.5 with a width of 5.4, which leaves a
  // gap of 0.1 between neighbours.
  const house = (x: number, w: number, c: string) =>
    cam.box([x, 0, 15], [w, 9, 6], c, {
      // The callback receives on, which carries flat paths onto the front wall. There y counts
      // down from the roof, so the street is at 9: the door spans 6.1 to 9. Door and steps come
      // after the windows because they overlap the middle one in the lower row. Each step is 0.34
      // lower than the last and 0.14 wider on either side.
      front: on =>
        many(2, j =>
          many(3, i => {
            // For w = 5.4 the windows start at 0.5, 2.1 and 3.7 and are 1.2 wide, so the last ends
            // at 4.9 and the margins match.
            const [a, b] = [0.5 + (i * (w - 0.6)) / 3, 2.4 + j * 3]
            // The frame is a larger tile beneath the pane, reaching 0.12 beyond it at the sides
            // and 0.2 above and below.
            return (
              shape(on(tile(a - 0.12, b - 0.2, w / 3 - 0.36, 2.2)), light(c, 0.35)) +
              shape(on(tile(a, b, w / 3 - 0.6, 1.8)), '#5a7a9c') +
              shape(on(`M${a} ${b}H${a + 0.5}L${a} ${b + 1}Z`), '#d8ecf4') +
              line(on(`M${a} ${b + 0.9}H${a + w / 3 - 0.6}`), '#fff6ea', 2.4)
            )
          }),
        ) +
        // A stoop with its door.
        shape(on(tile(w * 0.36, 6.1, w * 0.28, 2.9)), dark(c, 0.5)) +
        many(4, k =>
          shape(
            on(tile(w * 0.3 - k * 0.14, 7.7 + k * 0.34, w * 0.4 + k * 0.28, 0.34)),
            k % 2 ? '#d8c4b4' : '#b8a49c',
          ),
        ),
    })
  // Kept as an object and not just its art, because the taxi markings need its side, front and see
  // functions to sit on the turned body.
  const cab = car(cam, builds.saloon, [-3.1, 0, 8.8], 66, '#ffc21c', { glass: '#6a90a8', floor: '#3a3c60' })
  // The chequered band is 17 tiles of 0.14, set alternately at 0.62 and 0.69; as each is 0.07
  // high, the two rows touch without overlapping. The roof sign takes only its position from the
  // car and is drawn flat in canvas units, so it would not turn with the cab.
  const taxi =
    cab.art +
    many(17, i => shape(cab.side(tile(1.5 + i * 0.14, i % 2 ? 0.62 : 0.69, 0.14, 0.07)), '#2a2438')) +
    shape(cab.front(disc(-0.66, 0.68, 0.13, 0.1)) + cab.front(disc(0.66, 0.68, 0.13, 0.1)), '#fffbe0') +
    shape(cab.front(tile(-0.45, 0.56, 0.9, 0.2)), '#5a5a70') +
    group(
      `translate(${cab.see(2.9, 1.42, 0).join(' ')})`,
      rect(-17, -16, 34, 15, '#fff6d0', 'rx="3"'),
      rect(-12, -12, 24, 7, '#ffc21c'),
    )

  // ---- the bus, close by and fast ----
  const lounging =
    // She lies on her side, head in her hand.
    shape(soft('-120,34! -116,16 -84,6 -40,10 -10,-4 22,-20 48,-16 60,2 62,34!'), '#fff0dc') +
    shape(ribbon(points('-30,16 -90,20 -140,30 -168,24'), [26, 20, 13, 7], 18, true), '#f4c4a0') +
    shape(ribbon(points('54,28 74,6 70,-26'), [15, 13, 10], 12, true), '#f4c4a0') +
    oval(62, -34, 17, 20, '#f4c4a0') +
    shape(soft('50,-50 66,-62 88,-50 94,-26 90,2 76,8! 78,-16 72,-38 56,-42!'), '#d89a4a')
  // Runs on to x = 1000, beyond the canvas edge at 960, so the bus seems to continue out of the
  // picture. The clip repeats the rectangle of the advertisement's picture, 563 to 953 by 191 to
  // 309, and trims the skyline bars that hang below it. The wheel bolts sit 0.785 apart, about an
  // eighth of a turn in radians.
  const bus =
    shape(
      'M520 34Q520 10 548 10H1000V452H520Z',
      linear(0, 10, 0, 452, [0, '#ffffff'], [0.42, '#e4ecf4'], [0.7, '#a8b8d4'], [1, '#5a6890']),
    ) +
    rect(540, 34, 440, 116, '#24345c', 'rx="10"') +
    many(
      4,
      i =>
        rect(
          548 + i * 112,
          40,
          102,
          104,
          linear(0, 40, 0, 144, [0, '#b8dcec'], [0.6, '#5a84a8'], [1, '#2c4a74']),
          'rx="7"',
        ) +
        shape(
          `M${560 + i * 112} 144L${610 + i * 112} 40H${628 + i * 112}L${578 + i * 112} 144Z`,
          '#ffffff',
          'opacity=".3"',
        ),
    ) +
    rect(520, 158, 480, 10, '#2f6ac0') +
    // The advertisement.
    rect(556, 184, 404, 132, '#fff8f4', 'rx="4"') +
    rect(563, 191, 390, 118, linear(563, 0, 953, 0, [0, '#f08ab0'], [1, '#8a5ac0'])) +
    clip(
      'M563 191H953V309H563Z',
      many(13, i => rect(570 + i * 31, 270 - ((i * 37) % 46), 24, 80, '#6a3c90', 'opacity=".5"')),
      group('translate(766 266) scale(1.05)', lounging),
    ) +
    rect(520, 336, 480, 6, '#f4f8fc') +
    oval(792, 436, 92, 92, '#1c2040') +
    round(noon, 8, oval(792, 440, 76, 76, '#2a2838')) +
    oval(792, 440, 46, 46, '#c8d0e0') +
    oval(792, 440, 34, 34, '#8a94b0') +
    many(8, i => oval(792 + Math.cos(i * 0.785) * 24, 440 + Math.sin(i * 0.785) * 24, 4, 4, '#3a3c58'))

  // ---- she ----
  /** A sandal on its heel, the ankle at 0, 0, 62 above the ground, toes to the right. */
  const sandal = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      line('M-15 22Q-19 42-15 61', dark(satin, 0.35), 6.4) + line('M-16 24Q-20 42-16 60', '#ffffff', 1.8),
      round(
        noon,
        4,
        shape(soft('-13,-14! -17,8 -14,24 4,27 28,42 54,52 80,56 90,50 76,40 50,26 22,6 13,-14!'), skin),
      ),
      many(
        4,
        i =>
          oval(88 - i * 7, 51.5 - i * 2, 4, 3.4, skin) + oval(90 - i * 7, 50 - i * 2.4, 2.6, 1.8, '#e0405c'),
      ),
      round(
        noon,
        2,
        shape(soft('-19,18! -8,28 6,30 28,45 54,56 92,59! 90,63 52,61 24,51 2,37 -17,32!'), satin),
      ),
      round(noon, 2, line('M56 56Q58 36 70 36M42 51Q46 28 58 28M-15 8Q0 16 16-4M-16 0Q0 8 15-10', satin, 6)),
      oval(2, 7, 4, 4, '#ffffff'),
      spark(3, 6, 12),
    )
  // Needs one width for each point, from hip to ankle.
  const leg = (at: string, w: number[]) => round(noon, 10, shape(ribbon(points(at), w, 28, true), skin))
  // Each sandal follows its own leg and is set within a few units of that leg's last point, so it
  // covers the cut end of the ankle. The open tops of the thighs disappear under the skirt, which
  // is painted later. A turn of 26 tips the toes of the left foot downwards.
  const legs =
    leg('392,210 378,300 354,356 330,412', [62, 50, 44, 25]) +
    sandal(328, 414, 26) +
    leg('446,200 474,296 486,360 488,424', [66, 52, 46, 25]) +
    sandal(488, 430, 0) +
    line('M372 300q14 10 30 2M462 300q14 10 30 0', mix(skin, '#8a3a54', 0.5), 2.4, 'opacity=".5"')

  // Tulle in many thin layers, blown up by the bus: each hem has its own frills.
  const layer = (i: number) => {
    // Fifteen frills need 31 points: even ones are where two frills meet, odd ones are the low
    // points between. swell narrows each layer by 7 percent, from 1 for the first to 0.65 for the
    // sixth.
    const n = 15,
      swell = 1 - i * 0.07,
      hem = Array.from({ length: n * 2 + 1 }, (_, k): Pt => {
        // t runs from 0 to 1 along the hem while the angle falls from pi to 0, so the cosine goes
        // from -1 to 1.
        const t = k / (n * 2),
          a = Math.PI * (1.0 - t) // from the left hem to the right
        // The sine makes the hem hang deepest in the middle, and t * 34 lifts it towards the
        // right. Without the random part, layer 0 starts at y 78, reaches 260 at k = 15 (78 + 186
        // + 13 - 17) and ends at 44.
        return [
          424 + Math.cos(a) * 214 * swell + (t - 0.4) * 26,
          78 +
            Math.sin(a) * (186 - i * 13) * (0.62 + 0.38 * Math.sin(a)) +
            (k % 2 ? 13 : 0) -
            t * 34 +
            r() * 5,
        ]
      })
    // After slice(1) the index k lags one behind the hem: k = 0 takes hem[1] as control point and
    // hem[2] as end, and odd k add nothing. The hem must therefore have an odd number of points,
    // or the last hem[k + 2] would be undefined.
    const d = `M392 2Q300 20 ${hem[0]![0].toFixed()} ${hem[0]![1].toFixed()}${hem
      .slice(1)
      .map(([x, y], k) =>
        k % 2
          ? ''
          : `Q${x.toFixed()} ${(y + 9).toFixed()} ${hem[k + 2]![0].toFixed()} ${hem[k + 2]![1].toFixed()}`,
      )
      .join('')}Q560 8 458 2Z`
    // The fill is partly transparent, so the layers beneath shine through. The fold lines start
    // from even hem points and gather at the waist: a hem x of 210 is 214 left of centre, and 16
    // percent of that puts the upper end at 390.
    return (
      shape(
        d,
        radial(
          424,
          20,
          260,
          [0, '#ffffff', 0.95],
          [0.6, i % 2 ? '#ffe4ec' : '#fff6f4', 0.6],
          [1, i % 2 ? '#f8c4d4' : '#ffffff', 0.78],
        ),
      ) +
      line(
        hem
          .filter((_, k) => k % 2 === 0)
          .map(
            ([x, y]) =>
              `M${(424 + (x - 424) * 0.16).toFixed()} 4Q${(424 + (x - 424) * 0.7).toFixed()} ${(y * 0.4).toFixed()} ${x.toFixed()} ${y.toFixed()}`,
          )
          .join(''),
        i % 2 ? '#e8a8bc' : '#d8b8d0',
        1.2,
        'opacity=".55"',
      )
    )
  }
  // The widest layer is painted first, which leaves a rim of each one showing around the next. The
  // waistband comes last and covers the point where all layers and folds converge.
  const skirt =
    many(6, i => layer(i)) + round(noon, 5, shape(soft('386,-20! 464,-20! 462,10 424,16 388,10!'), '#f0a0b8'))
  // A small bag with a golden clasp swings from her elbow.
  const bag = group(
    'translate(214 96) rotate(14)',
    line('M-34-18Q-10-110 40-130M34-18Q30-90 40-130', '#c8843c', 4.4),
    round(noon, 8, shape(soft('-52,-20! 52,-20! 56,10 46,34 -46,34 -56,10'), '#8a4ac0')),
    many(34, i =>
      oval(
        -44 + (i % 9) * 11,
        -10 + Math.floor(i / 9) * 11,
        3.4,
        3.4,
        ['#e0a8ff', '#b87ae8', '#ffffff'][i % 3]!,
      ),
    ),
    rect(-12, -22, 24, 20, '#ffd060', 'rx="4"'),
    rect(-5, -16, 10, 8, '#8a4ac0', 'rx="2"'),
  )

  // ---- what the wheel throws up ----
  const [wx, wy] = [772, 500]
  /** A drop's way from the tyre: out at an angle, then down again. */
  const arcOf = (a: number, d: number, t: number): Pt => [
    wx + Math.cos(a) * d * t,
    wy + Math.sin(a) * d * t + d * 0.34 * t * t,
  ]
  // from and to are angles in radians on a canvas where y points down, so 3.14 is left and 4.71
  // straight up. long is the reach before variation. With its own seed, one spray can be changed
  // without disturbing the others.
  const spray = (count: number, from: number, to: number, long: number, seed: number) => {
    // Each jet stays within its own slot of the angle range, because the random part moves it by
    // at most 0.7 of a slot. The jets are thus sorted by angle, and the sheet strung through them
    // at t = 0.66 does not fold over itself.
    const q = dice(seed),
      jets = Array.from(
        { length: count },
        (_, i) => [from + ((to - from) * (i + q() * 0.7)) / count, long * (0.72 + q() * 0.5)] as const,
      ),
      sheet = soft(
        `${wx},${wy + 6}! ${jets
          .map(([a, d]) => arcOf(a, d, 0.66).slice(0, 2).join(','))
          .join(' ')} ${wx + 10},${wy}!`,
      )
    // The sheet lies under the jets and fills the gaps between them with thin water.
    return (
      shape(
        sheet,
        radial(wx, wy, long, [0, '#6a94b8', 0.8], [0.45, '#a8cce4', 0.6], [0.8, '#f4fcff', 0.75]),
      ) +
      jets
        .map(([a, d], i) => {
          // Four moments of the flight, matched by the four widths of the ribbon below. For a jet
          // of 100 pointing straight up, the end lies 100 - 34 = 66 above the tyre point. The
          // loose drop at 1.07 sits just beyond the tip.
          const way = [0.12, 0.4, 0.7, 1].map(t => arcOf(a, d, t)),
            w = 9 + q() * 12,
            [x, y] = arcOf(a, d, 1.07)
          // The ribbon swells and then tapers to 0.6, and the white streak follows the same points
          // from the second to the last.
          return (
            shape(
              ribbon(way, [w * 0.5, w, w * 0.8, 0.6], 14),
              ['#ffffff', '#8ab8d8', '#e0f2fc', '#b8d8ec'][i % 4]!,
              `opacity="${(0.55 + q() * 0.4).toFixed(2)}"`,
            ) +
            line(
              `M${way[1]!.join(' ')}Q${way[2]!.join(' ')} ${way[3]!.join(' ')}`,
              '#ffffff',
              1.6,
              'opacity=".8"',
            ) +
            oval(x, y, 2 + w * 0.2, 2 + w * 0.26, '#f4fcff')
          )
        })
        .join('')
    )
  }
  // Painted over the sprays, as loose spatter in front of the figure.
  const drops = many(110, () => {
    // Angles run from 0.98 to 1.48 pi, from the left to almost straight up. The cube favours small
    // drops: a random value of 0.5 gives 2.6, while the largest come near 9.6.
    const t = r(),
      a = Math.PI * (0.98 + t * 0.5),
      d = 130 + r() * 210,
      s = 1.6 + r() ** 3 * 8
    // Each drop uses five random numbers in a fixed order, the last two for stretch and colour;
    // about four in ten are white.
    return oval(
      760 + Math.cos(a) * d,
      470 + Math.sin(a) * d * 0.94,
      s,
      s * (0.8 + r() * 0.5),
      r() < 0.4 ? '#ffffff' : '#a8c8e0',
      'opacity=".9"',
    )
  })
  // Reflections and puddle precede the legs, so the feet stand on the wet road. The rings drift
  // left by 12 as they widen, and fade from 0.75 to 0.21. Legs, skirt and bag must keep this
  // order, since each hides the upper ends of the one before or hangs in front of it.
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 300, [0, '#a8d4ec'], [1, '#f4f0ea'])) +
    house(-11.5, 5.4, '#a85a48') +
    house(-6, 5.4, '#c89a7a') +
    house(-0.5, 5.4, '#8a5450') +
    foliage(56, 60, 120, 80, '#8ab85a', 3, 1) +
    line('M60 120V340', '#5a4048', 11) +
    rect(0, 318, 960, 230, linear(0, 318, 0, 540, [0, '#a8a4b8'], [0.4, '#6a6c90'], [1, '#3c3e68'])) +
    haze(300, 322, 460, 18, '#fff6ea', 0.6) +
    taxi +
    bus +
    // A wet road gives everything back.
    haze(170, 482, 200, 28, '#ffc21c', 0.6) +
    haze(430, 506, 130, 34, '#ffe0ec', 0.6) +
    oval(600, 498, 330, 32, linear(0, 466, 0, 530, [0, '#d8ecf8'], [0.5, '#8ab0d0'], [1, '#4a6090'])) +
    many(
      7,
      i =>
        `<ellipse cx="${660 - i * 12}" cy="${500 - i}" rx="${70 + i * 38}" ry="${6 + i * 4}" fill="none" stroke="#ffffff" stroke-width="2" opacity="${0.75 - i * 0.09}"/>`,
    ) +
    spray(24, 3.5, 4.9, 330, 4) +
    blur(
      5,
      oval(360, 486, 60, 7, '#1c2048', 'opacity=".5"') + oval(520, 496, 74, 8, '#1c2048', 'opacity=".5"'),
    ) +
    legs +
    skirt +
    bag +
    spray(20, 3.3, 4.4, 250, 9) +
    spray(15, 3.2, 5.2, 130, 12) +
    drops +
    glow(120, 30, 300, '#fffbe4', 0.5) +
    vignette(0.34, '#24244c')
  )
}
