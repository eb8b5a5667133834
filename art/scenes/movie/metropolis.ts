import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  toned,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { blend, worn } from '../surface.ts'

/** A woman of polished metal sits upright on a chair while rings of light glide up and down around her; in the high window behind her the bridges and towers of a giant city. */
export default function ringsOfLight(): string {
  const r = dice(194),
    cx = 480,
    lamp: Lamp = { from: [0, -1], rim: '#ffffff', shade: '#04060c', depth: 0.5, edge: 0.9 },
    chrome = (w: number) =>
      linear(
        -w,
        0,
        w,
        0,
        [0, '#3a3c46'],
        [0.12, '#d8dae4'],
        [0.24, '#fdfdff'],
        [0.4, '#8a8c98'],
        [0.56, '#5a5c68'],
        [0.7, '#b8bac6'],
        [0.84, '#f4f4fa'],
        [1, '#2a2c36'],
      ),
    dull = (w: number) =>
      linear(
        -w,
        0,
        w,
        0,
        [0, '#1c1e28'],
        [0.3, '#a8aab4'],
        [0.5, '#5a5c66'],
        [0.8, '#c8cad4'],
        [1, '#1c1e28'],
      )
  // ---- the city: towers like organ pipes, bridges between them, small planes ----
  const tower = (x: number, w: number, top: number, tone: string, litUp: string) => {
    const steps = [
      [0, 1],
      [0.2, 0.8],
      [0.44, 0.56],
    ] as const
    return (
      steps
        .map(([d, k]) =>
          rect(
            x - (w * k) / 2,
            top + (0.44 - d) * 170,
            w * k,
            600,
            linear(x - w / 2, 0, x + w / 2, 0, [0, litUp], [0.35, tone], [1, '#14161e']),
          ),
        )
        .join('') +
      line(`M${x} ${top + 4}v-26`, litUp, 2) +
      many(Math.floor(w / 9), i =>
        many(16, j =>
          r() < 0.5
            ? rect(
                x - w / 2 + 5 + i * 9,
                top + 96 + j * 15,
                4,
                8,
                '#fffbe8',
                `opacity="${(0.3 + r() * 0.6).toFixed(2)}"`,
              )
            : '',
        ),
      )
    )
  }
  const bridge = (y: number, tilt: number) =>
    shape(`M180 ${y}L780 ${y + tilt}v9L180 ${y + 9}Z`, '#b8bac6') +
    many(26, i => rect(186 + i * 23, y + (tilt * i) / 26 - 4, 8, 4, i % 3 ? '#2a2c36' : '#ffffff')) +
    many(6, i =>
      shape(`M${210 + i * 100} ${y + 9 + (tilt * (i + 0.3)) / 6}q50 -2 100 0l-8 0q-42 22-84 0Z`, '#4a4c58'),
    )
  const plane = (x: number, y: number, s: number) =>
    shape(`M${x - s} ${y}L${x} ${y - s * 0.2}L${x + s} ${y - s * 0.1}L${x} ${y + s * 0.14}Z`, '#f0f0f8')
  const city =
    rect(170, 0, 620, 430, linear(0, 0, 0, 400, [0, '#5a5c68'], [0.6, '#b8bac4'], [1, '#e8e8ee'])) +
    blur(
      10,
      many(6, i =>
        shape(
          poly([
            [cx + (i - 2.5) * 20, 420],
            [cx + (i - 2.5) * 170 - 26, -10],
            [cx + (i - 2.5) * 170 + 26, -10],
          ]),
          '#ffffff',
          'opacity=".22"',
        ),
      ),
    ) +
    tower(300, 60, 120, '#8a8c98', '#d0d2dc') +
    tower(660, 62, 104, '#8a8c98', '#d0d2dc') +
    tower(410, 46, 150, '#9a9ca8', '#dcdee6') +
    tower(552, 48, 160, '#9a9ca8', '#dcdee6') +
    bridge(250, -16) +
    tower(232, 88, 60, '#5a5c68', '#a8aab6') +
    tower(738, 90, 48, '#5a5c68', '#a8aab6') +
    tower(350, 66, 176, '#5a5c68', '#b0b2be') +
    tower(612, 66, 184, '#5a5c68', '#b0b2be') +
    bridge(322, 18) +
    plane(330, 92, 17) +
    plane(604, 66, 13) +
    plane(420, 40, 9)
  // ---- the hall: a tall window with iron bars, coils and levers ----
  const bars =
    line(
      'M170 0V430M790 0V430M294 0V430M418 0V430M542 0V430M666 0V430M170 66H790M170 200H790M170 430H790',
      '#0c0e16',
      7,
    ) + line('M172 0V430M296 0V430M420 0V430M544 0V430M668 0V430', '#c8cad4', 1.2, 'opacity=".6"')
  const coil = (x: number, h: number) =>
    group(
      `translate(${x} 452)`,
      lit(lamp, 1.6, rect(-44, -24, 88, 60, dull(44)), rect(-30, -h, 60, h - 20, dull(30))),
      many(Math.floor(h / 11) - 3, i =>
        line(`M-31 ${-h + 14 + i * 11}Q0 ${-h + 21 + i * 11} 31 ${-h + 14 + i * 11}`, '#e8d8c0', 4),
      ),
      lit(
        lamp,
        1.4,
        oval(0, -h - 22, 30, 28, radial(-8, -h - 32, 40, [0, '#ffffff'], [0.5, '#8a8c98'], [1, '#2a2c36'])),
      ),
    )
  const dial = (x: number, y: number, s: number, a: number) =>
    oval(x, y, s, s, '#2a2c36') +
    oval(x, y, s * 0.84, s * 0.84, '#f4f4ee') +
    many(9, i => {
      const t = Math.PI * (0.8 + i * 0.175)
      return line(
        `M${x + Math.cos(t) * s * 0.6} ${y + Math.sin(t) * s * 0.6}L${x + Math.cos(t) * s * 0.76} ${y + Math.sin(t) * s * 0.76}`,
        '#2a2c36',
        1.6,
      )
    }) +
    line(`M${x} ${y}L${x + Math.cos(a) * s * 0.66} ${y + Math.sin(a) * s * 0.66}`, '#2a2c36', 2.4)
  const hall =
    rect(0, 0, 172, 540, linear(0, 0, 172, 0, [0, '#14161e'], [1, '#3a3c48'])) +
    rect(788, 0, 172, 540, linear(788, 0, 960, 0, [0, '#3a3c48'], [1, '#14161e'])) +
    many(2, i =>
      group(
        i ? `translate(960 0) scale(-1 1)` : '',
        dial(112, 120, 38, i ? 4 : 5),
        dial(58, 182, 24, 4.4),
        dial(126, 206, 22, 3.6),
        line('M30 250H150M30 262H150', '#8a8c98', 5),
        coil(110, 190),
      ),
    ) +
    shape('M0 430H960V540H0Z', linear(0, 430, 0, 540, [0, '#6a6c78'], [1, '#14161e'])) +
    many(15, i => line(`M${cx + (i - 7) * 52} 430L${cx + (i - 7) * 132} 545`, '#1c1e28', 1.6)) +
    shape('M290 470H670L716 545H244Z', linear(0, 470, 0, 540, [0, '#a8aab4'], [1, '#3a3c48'])) +
    line('M290 470H670', '#ffffff', 3)
  // ---- she: plates like muscles, ribs of steel, a face without a look ----
  const mirror = (...body: string[]) => many(2, i => group(i ? 'scale(-1 1)' : '', ...body))
  const her = group(
    `translate(${cx} 296)`,
    // The chair: a high back with rays.
    lit(lamp, 2, shape(both('0,-150 60,-146 78,-128! 84,120! 92,214! 0,214'), '#22242e')),
    mirror(line('M20-140V150M40-140V160M62-132V170', '#5a5c68', 3)),
    mirror(
      // Arms on the rests, armour at shoulder and elbow.
      lit(lamp, 1.6, rect(82, 62, 42, 15, '#5a5c68'), rect(90, 77, 24, 130, dull(110))),
      lit(lamp, 1.4, shape(ribbon(points('66,-66 88,-20 92,30'), [30, 25, 22], 14, true), chrome(105))),
      many(4, i => line(`M${74 + i * 5} ${-34 + i * 15}q14 4 24-4`, '#14161e', 2)),
      lit(
        lamp,
        1.2,
        oval(93, 30, 15, 15, radial(88, 24, 20, [0, '#ffffff'], [0.6, '#8a8c98'], [1, '#2a2c36'])),
      ),
      lit(
        lamp,
        1.2,
        shape(ribbon(points('94,36 98,52 102,66'), [22, 20, 16], 8), chrome(110)),
        shape(soft('90,58 116,58 119,72 112,84 94,84 88,72'), '#c8cad4'),
      ),
      line('M97 74V85M103 74V86M109 74V85', '#14161e', 1.8),
      // Legs: thighs towards us, knees, shins, feet.
      lit(
        lamp,
        1.6,
        shape(
          soft('8,66 40,60 58,78 56,112 32,120 10,108'),
          radial(34, 84, 44, [0, '#ffffff'], [0.4, '#b0b2be'], [1, '#2a2c36']),
        ),
      ),
      lit(
        lamp,
        1.6,
        shape(
          ribbon(points('34,112 34,150 32,196'), [38, 33, 21], 12),
          linear(
            16,
            0,
            54,
            0,
            [0, '#3a3c46'],
            [0.25, '#ffffff'],
            [0.5, '#8a8c98'],
            [0.8, '#e8eaf2'],
            [1, '#2a2c36'],
          ),
        ),
      ),
      lit(
        lamp,
        1.3,
        oval(34, 112, 20, 18, radial(28, 104, 26, [0, '#ffffff'], [0.6, '#9a9ca8'], [1, '#2a2c36'])),
        shape(soft('20,194 44,194 50,210 46,218 18,218 16,208'), '#b8bac6'),
      ),
      line('M18 146H50M20 154H49', '#14161e', 1.8),
    ),
    // Hips, waist of rings, breast armour.
    lit(lamp, 1.8, shape(both('0,30 38,32 50,56 44,80 16,92 0,96'), chrome(50))),
    many(6, i =>
      lit(
        lamp,
        0.8,
        shape(
          both(
            `0,${-16 + i * 9} ${28 + Math.abs(i - 2) * 2.4},${-17 + i * 9} ${29 + Math.abs(i - 2) * 2.4},${-9 + i * 9} 0,${-6 + i * 9}`,
          ),
          chrome(34),
        ),
      ),
    ),
    lit(lamp, 1.8, shape(both('0,-92 30,-94 66,-86 74,-64 56,-34 40,-12 0,-8'), chrome(74))),
    mirror(
      shape(
        soft('2,-74! 40,-72 58,-58 48,-34 26,-22 2,-20!'),
        radial(24, -56, 44, [0, '#ffffff', 0.9], [0.6, '#b8bac6', 0.5], [1, '#2a2c36', 0.5]),
      ),
      line('M2-20Q28-18 50-34', '#14161e', 2),
      line('M6-88Q20-70 60-74', '#14161e', 2),
      lit(
        lamp,
        1.6,
        oval(70, -74, 21, 18, radial(64, -82, 26, [0, '#ffffff'], [0.5, '#a8aab6'], [1, '#2a2c36'])),
      ),
    ),
    // Neck, helmet with discs at the ears, quiet brow, slit mouth.
    lit(lamp, 1, shape(both('0,-122 15,-122 18,-92 0,-88'), chrome(18))),
    many(4, i => line(`M-16 ${-116 + i * 7}Q0 ${-112 + i * 7} 16 ${-116 + i * 7}`, '#14161e', 1.8)),
    mirror(lit(lamp, 1.2, oval(37, -154, 8, 17, '#c8cad4')), rect(42, -158, 8, 8, '#8a8c98')),
    lit(lamp, 1.8, shape(both('0,-208 24,-203 37,-178 36,-146 26,-122 12,-112 0,-110'), chrome(38))),
    shape(
      both('0,-186 18,-183 26,-166 24,-142 14,-122 0,-117'),
      linear(-26, 0, 26, 0, [0, '#6a6c78'], [0.3, '#ffffff'], [0.55, '#c8cad4'], [1, '#5a5c68']),
    ),
    shape('M-3-208H3V-184H-3Z', '#ffffff'),
    mirror(
      shape(soft('5,-158! 13,-164 22,-159! 14,-154'), '#0c0e16'),
      line('M3-166Q13-175 25-167', '#2a2c36', 2.4),
    ),
    shape('M0-162L-5-140Q0-136 5-140Z', '#8a8c98') + line('M-8-129Q0-126 8-129', '#0c0e16', 3),
  )
  // ---- rings: the far half behind her, the near half in front ----
  const ring = (y: number, w: number, near: boolean) => {
    const d = `M${cx - w} ${y}A${w} ${w * 0.2} 0 0 ${near ? 0 : 1} ${cx + w} ${y}`
    return (
      blur(9, line(d, '#ffffff', 20, 'opacity=".75"')) +
      blur(2, line(d, '#ffffff', 8)) +
      line(d, '#ffffff', 3.4)
    )
  }
  const rings = [
    [72, 160],
    [206, 192],
    [322, 200],
    [430, 208],
  ] as const
  return (
    toned(
      '#070b18',
      '#eefaff',
      city +
        bars +
        hall +
        blur(26, oval(cx, 300, 210, 240, '#ffffff', 'opacity=".42"')) +
        rings.map(([y, w]) => ring(y, w, false)).join('') +
        her +
        rings.map(([y, w]) => ring(y, w, true)).join('') +
        // Sparks jump from the coils to the rings.
        many(4, i => {
          const s = i % 2 ? 1 : -1,
            x = cx + s * 370,
            y = 236 + (i > 1 ? 12 : 0)
          let d = `M${x} ${y}`
          for (let k = 1; k < 8; k++)
            d += `L${x - s * k * 24} ${y + k * (i > 1 ? 11 : -4) + (r() - 0.5) * 26}`
          return blur(3, line(d, '#ffffff', 5, 'opacity=".7"')) + line(d, '#ffffff', 1.8)
        }),
    ) +
    blend('screen', 0.5, glow(cx, 300, 330, '#2c7ab8', 0.8)) +
    rect(0, 0, W, 540, radial(cx, 270, 620, [0.5, '#04060e', 0], [1, '#04060e', 0.7])) +
    worn(194, 0.35, '#ffffff')
  )
}
