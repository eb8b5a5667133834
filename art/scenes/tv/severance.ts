/*
 * Builds one SVG picture as a string: the drawing helpers return pieces of markup, and the order
 * in which they are joined is the paint order, so later pieces cover earlier ones. The car park
 * and the corridor are laid out in canvas coordinates, while both figures are drawn around their
 * own spine at x = 0. The last expression moves each figure to the shared line x = 480, lifts one,
 * lowers the other and clips each scene to its own side. The neck and the trunk have to stay alike
 * in both figures, or the halves no longer read as one body.
 */
import { builds, car } from '../car.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blob,
  blur,
  clip,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  perspective,
  points,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera } from '../room.ts'
import { snow } from '../toon.ts'

/** A man seen from behind is cut in two, and the halves do not quite meet: on the left he stands in coat and woollen hat on a snowy car park at night, on the right in a neat suit in an endless white corridor with a green carpet, where a baby goat waits. */
export default function twoHalvesOfAMan(): string {
  // One light for each half, so the same outlines take on different colours and shadows on either
  // side of the cut. The trunk is listed from the middle line x = 0 outwards and serves both men;
  // it runs down to y = 620, below the canvas, so its lower edge stays out of sight even after the
  // shift.
  const lantern: Glow = { from: 215, sun: '#ffe0a8', shade: '#060a20', lit: 0.7, dim: 0.9 },
    tubes: Glow = { from: 285, sun: '#ffffff', shade: '#2c4a5c', lit: 0.6, dim: 0.7 },
    skin = '#e8b898',
    trunk = both('0,318 60,322 124,344 186,382 210,450 218,620! 0,620!')

  // ---- outside: night, snow, the last car ----
  const cam = camera({ eye: [0, 1.5, 0], tilt: 4 }),
    lone = car(cam, builds.saloon, [-3.3, 0, 10.6], -38, '#3c5a78', {
      glass: '#101c38',
      shine: '#a8c4e8',
      floor: '#0a1230',
    }),
    // Snow lies on roof and bonnet, thicker in the middle.
    drift = (u: number, v: number, w: number, x: number, up: number) => {
      // The corners go round the patch in order, along one side of the car and back along the
      // other, so the outline does not cross itself. The third coordinate, 0.72 and -0.72, sets
      // the half width.
      const [a, b, c, d] = [
        lone.see(u, v, 0.72),
        lone.see(w, x, 0.72),
        lone.see(w, x, -0.72),
        lone.see(u, v, -0.72),
      ]
      // Screen y grows downwards, so the extra point between a and b sinks by 2 and the one
      // between c and d rises by up. With c at y 300, d at 304 and up = 10 it lands at 292. The
      // stroke in the fill colour adds 3.5 all round and softens the corners.
      return round(
        lantern,
        4,
        shape(
          blob([
            a,
            [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 2],
            b,
            c,
            [(c[0] + d[0]) / 2, (c[1] + d[1]) / 2 - up],
            d,
          ]),
          '#e8f2ff',
          'stroke="#e8f2ff" stroke-width="7" stroke-linejoin="round"',
        ),
      )
    }
  // Painted from far to near. The remainder test lights windows without a random source: in the
  // top row (j = 0) columns 2 and 13 give 14 and 91, both with remainder 3, and in all 7 of the 85
  // windows are lit. The snow patches must follow the car's art to lie on top of it.
  const outside =
    rect(0, 0, 960, 560, linear(0, 0, 0, 340, [0, '#0a1238'], [1, '#2c4a88'])) +
    // The office itself: a long dark slab, a few windows still lit.
    shape('M-20 90H700V330H-20Z', linear(0, 90, 0, 330, [0, '#142050'], [1, '#20326c'])) +
    many(5, j =>
      many(17, i =>
        rect(8 + i * 32, 106 + j * 42, 24, 26, (i * 7 + j * 5) % 11 === 3 ? '#ffe9a8' : '#0c1640'),
      ),
    ) +
    rect(0, 322, 960, 240, linear(0, 322, 0, 540, [0, '#7a94c8'], [0.4, '#a8c0e8'], [1, '#4a64a0'])) +
    line('M0 420Q200 400 480 430M0 452Q220 430 480 470', '#5a74b0', 9, 'opacity=".5"') +
    line('M66 330V40Q66 22 90 22H132', '#0a1230', 9) +
    glow(140, 34, 210, '#ffd890', 0.95) +
    rect(118, 20, 44, 12, '#fff4cc', 'rx="5"') +
    haze(170, 420, 240, 50, '#ffe9b8', 0.5) +
    lone.art +
    drift(2.3, 1.41, 3.4, 1.41, 10) +
    drift(0.2, 0.92, 1.6, 1.02, 9) +
    snow(6, 150, 0.95)
  // Kept as bare points from the mouth at y 236 up to the crown at 74. The knitted brim, painted
  // later from 196 to 240, hides the open lower edge and the feet of the rib lines.
  const hatRibs = '-92,236! -96,190 -90,132 -60,92 0,74! 60,92 90,132 96,190 92,236!'
  // Ear, shoulder snow and flakes exist on the negative side alone, because the clip removes
  // everything right of x = 0. The flakes use remainders instead of chance: i = 3 gives x = -180 +
  // 21 = -159 and y = 110 + 291 = 401, and x never reaches 0.
  const outie =
    round(lantern, 8, shape('M-46 220H46L58 340H-58Z', skin)) +
    round(lantern, 18, shape(trunk, '#26304a')) +
    line('M-8 380V620M-120 400Q-130 500-128 620', '#10162c', 4, 'opacity=".7"') +
    // Scarf and hat, snow on both.
    round(lantern, 8, shape(both('0,288 62,282 86,306 90,344 60,364 0,370'), '#a83a34')) +
    line('M-84 322Q0 346 84 322M-80 344Q0 364 80 344', '#6a1c24', 4, 'opacity=".6"') +
    round(lantern, 5, oval(-84, 214, 11, 21, skin)) +
    round(lantern, 14, shape(soft(hatRibs), '#5a6a8c')) +
    many(15, i =>
      line(`M${-84 + i * 12} 232Q${-92 + i * 13} 140 ${-28 + i * 4} 84`, '#2c3858', 3, 'opacity=".6"'),
    ) +
    round(lantern, 6, rect(-98, 196, 196, 44, '#6a7a9c', 'rx="16"')) +
    many(16, i => line(`M${-90 + i * 12} 200V236`, '#3c4868', 3.4, 'opacity=".7"')) +
    round(
      lantern,
      5,
      shape(soft('-88,130! -60,88 0,70 0,82 -40,96 -70,120'), '#f4f8ff'),
      shape(soft('-196,396! -176,374 -124,342 -66,322! -90,346 -150,376'), '#f4f8ff'),
    ) +
    many(26, i => oval(-180 + ((i * 67) % 180), 110 + ((i * 97) % 420), 2.6, 2.4, '#ffffff', 'opacity=".85"'))

  // ---- inside: white, white, white and green ----
  const at = perspective(770, 214),
    quad = (x1: number, y1: number, d1: number, x2: number, y2: number, d2: number) =>
      poly([at(x1, y1, d1), at(x2, y2, d1), at(x2, y2, d2), at(x1, y1, d2)])
  // The quad helper repeats one edge at two depths, so the same call makes floor, ceiling or wall.
  // The lamps spread further apart with depth, since i enters squared: they start at 1, 1.52, 2.48
  // and so on. The eighth runs from 13.88 to 14.74, past the end wall at depth 14, which is
  // painted later and covers the rest.
  const corridor =
    rect(0, 0, 960, 560, '#e4ecec') +
    shape(quad(380, -120, 1, 1160, -120, 14), linear(0, 0, 0, 200, [0, '#f8fcfc'], [1, '#dfe8e8'])) +
    many(
      8,
      i =>
        shape(
          quad(650, -120, 1 + i * i * 0.22 + i * 0.3, 890, -120, 1 + i * i * 0.22 + i * 0.3 + 0.16 + i * 0.1),
          '#ffffff',
        ) +
        shape(
          quad(655, -118, 1.02 + i * i * 0.22 + i * 0.3, 885, -118, 1.12 + i * i * 0.22 + i * 0.38),
          '#fffbe8',
        ),
    ) +
    shape(quad(380, 640, 1, 1160, 640, 14), linear(0, 240, 0, 540, [0, '#4aa87a'], [1, '#1c7a54'])) +
    shape(quad(380, -120, 1, 380, 640, 14), linear(480, 0, 740, 0, [0, '#f4f8f8'], [1, '#cfdada'])) +
    shape(quad(1160, -120, 1, 1160, 640, 14), linear(800, 0, 960, 0, [0, '#c4d0d2'], [1, '#eef4f4'])) +
    // Doors without handles, skirting in grey, and a turn at the far end.
    many(5, i => {
      // Doors widen with distance to make up for foreshortening, from 0.34 to 0.74 deep. The
      // fourth ends at 4.59 and the fifth starts at 4.85, so neighbours stay apart.
      const d = 1.25 + i * 0.9,
        e = d + 0.34 + i * 0.1
      // s picks the wall, 0 for x = 380 and 1 for x = 1160, the same values as the wall planes
      // above; the doors stand on the floor at y 640.
      return many(2, s =>
        shape(
          quad(s ? 1160 : 380, 40, d, s ? 1160 : 380, 640, e),
          s ? '#dce6e8' : '#e4ecec',
          'stroke="#a8b8bc" stroke-width="2"',
        ),
      )
    }) +
    line(`M${at(380, 640, 1)}L${at(380, 640, 14)}M${at(1160, 640, 1)}L${at(1160, 640, 14)}`, '#8aa0a0', 4) +
    shape(poly([at(380, -120, 14), at(1160, -120, 14), at(1160, 640, 14), at(380, 640, 14)]), '#f8fcfc') +
    glow(770, 214, 190, '#ffffff', 0.8)
  // Mirrors the other figure's plan: same neck path, same trunk, but with the ear at positive x.
  // The hair comes last so that it falls over ear and nape.
  const innie =
    round(tubes, 8, shape('M-46 220H46L58 340H-58Z', skin)) +
    round(tubes, 18, shape(trunk, '#2f4a74')) +
    line('M0 372V620M124 400Q134 500 130 620', '#162a50', 4, 'opacity=".7"') +
    round(tubes, 4, shape(both('0,300 50,292 66,318! 40,330 0,336'), '#ffffff')) +
    round(tubes, 5, shape(both('0,326 44,318 76,306! 96,330 60,352 0,358'), '#3a5888')) +
    line('M0 349Q62 348 90 318', '#2ab0f4', 9) +
    round(tubes, 5, oval(84, 206, 11, 21, skin)) +
    tresses(
      '#5a3c30',
      [
        '0,100 -40,96 -76,130 -84,190 -60,246',
        '0,98 -20,110 -34,150 -34,200 -26,262',
        '0,98 4,112 4,150 4,204 2,268',
        '0,98 30,104 44,150 40,204 28,262',
        '0,98 50,92 82,130 84,186 60,246',
      ],
      { count: 90, width: 8, sheen: 0.3, sun: '#e8c8a8', deep: '#1c1424', seed: 4, stray: 1 },
    )

  // ---- the kid: a real one ----
  const fur: Glow = { ...tubes, shade: '#6a6a8c', dim: 0.6 }
  // Three widths belong to three points, so every leg needs exactly three. The parameter is a
  // string and hides the perspective function of the same name.
  const leg = (at: string) => shape(ribbon(points(at), [19, 13, 11], 10, true), '#fbf6ec')
  // The feet stand near y = 0, so the translate places the ground contact at canvas y 456. Two
  // legs are painted before the body and two with it, ending 4 lower; the hooves follow that, at
  // -4 for even i and 0 for odd i. Ears and horns precede the head, which hides their roots.
  const goat = group(
    'translate(806 456) scale(1.12)',
    blur(5, oval(4, 4, 76, 11, '#0c4a34', 'opacity=".7"')),
    round(fur, 4, leg('-34,-56 -36,-28 -34,0'), leg('44,-58 46,-28 44,0')),
    round(
      fur,
      9,
      shape(soft('-50,-80 -20,-90 30,-86 58,-78 64,-52 44,-40 -30,-38 -52,-52'), '#fbf6ec'),
      leg('-22,-50 -22,-24 -20,4'),
      leg('32,-52 32,-24 34,4'),
      shape(ribbon(points('-36,-68 -48,-100 -52,-122'), [44, 34, 30], 12, true), '#fbf6ec'),
      shape(soft('58,-78! 76,-98 80,-84 64,-64'), '#fbf6ec'),
    ),
    many(4, i => rect([-42, -27, 38, 27][i]!, i % 2 ? 0 : -4, 13, 8, '#4a3a3c', 'rx="2"')),
    // Head turned to us, ears out, two first horns.
    round(
      fur,
      4,
      shape(soft('-74,-146! -104,-150 -116,-134 -100,-124 -76,-130!'), '#e8d4c4'),
      shape(soft('-32,-146! -2,-150 10,-134 -6,-124 -30,-130!'), '#e8d4c4'),
    ),
    round(fur, 3, shape('M-66-158L-70-178L-58-164ZM-40-158L-36-178L-48-164Z', '#b8a08a')),
    round(
      fur,
      7,
      shape(soft('-53,-170 -34,-162 -28,-138 -36,-112 -53,-100 -70,-112 -78,-138 -72,-162'), '#fffaf2'),
    ),
    many(
      2,
      i =>
        oval(i ? -38 : -68, -138, 5.6, 6.4, '#e8b03a') +
        rect((i ? -38 : -68) - 4.4, -140, 8.8, 4, '#1c1424', 'rx="2"'),
    ),
    shape(soft('-60,-114 -53,-117 -46,-114 -53,-107'), '#e89a94'),
    line('M-53-107V-103Q-58-100-61-103M-53-103Q-48-100-45-103', '#8a5a5a', 2),
  )
  // Both clips, both figures, the white bar and the glow take their x from here.
  const cut = 480
  // The offsets of -10 and 12 make a step of 22 at the seam: the shoulder point at y 318 lands at
  // 308 on the left and 330 on the right. Each translate sits inside its clip, so the figures move
  // while the cutting edge stays put.
  return (
    clip(`M0 0H${cut}V540H0Z`, outside, group(`translate(${cut} -10)`, outie)) +
    clip(`M${cut} 0H960V540H${cut}Z`, corridor, goat, group(`translate(${cut} 12)`, innie)) +
    rect(cut - 2.5, 0, 5, 540, '#ffffff') +
    glow(cut, 150, 60, '#ffffff', 0.35) +
    vignette(0.28, '#08102c')
  )
}
