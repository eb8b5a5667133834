import { grip } from '../bodies.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  ridge,
  rush,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const sun: Glow = { from: 262, sun: '#fff2c4', shade: '#2a1c30', lit: 0.85, dim: 0.95 },
  olive = '#7c7f48'

/** A glass for martini with its olive, held by the stem at 0, 0; it leans by 10 degrees, the gin stays level. */
const martini = () => {
  const bowl = 'M0-62L-104-176H104Z'
  return (
    line('M0-64V96', '#eaf8f4', 7, 'opacity=".8"') +
    line('M-1.6-64V96', '#ffffff', 2) +
    shape(bowl, '#eafcf4', 'opacity=".28"') +
    clip(
      bowl,
      group(
        'translate(0 -152) rotate(10)',
        rect(-190, 0, 380, 190, linear(0, 0, 0, 90, [0, '#f2ffe4', 0.85], [1, '#a8d8b0', 0.75])),
        oval(0, 1, 96, 7, '#ffffff', 'opacity=".85"'),
      ),
      shape('M-84-170L-62-170L-8-84L-14-76Z', '#ffffff', 'opacity=".55"'),
    ) +
    `<ellipse cx="0" cy="-176" rx="104" ry="10" fill="#ffffff" fill-opacity=".16" stroke="#ffffff" stroke-width="3.4"/>` +
    line('M-104-176L0-62L104-176', '#ffffff', 3, 'opacity=".8"')
  )
}
/** An olive on its stick, standing in the glass. */
const olives = (turn: number) =>
  group(
    `translate(14 -116) rotate(${turn})`,
    line('M0 34V-92', '#d8a05c', 4),
    round(sun, 4, oval(0, 8, 17, 21, '#8aa832')),
    oval(0, -10, 6, 4, '#e0402c'),
    oval(-6, 2, 4, 6, '#f0ffb0', 'opacity=".7"'),
  )

/** A helicopter with a bubble of glass that comes down right before us, a stretcher on either skid. */
function copter(): string {
  const pair = (draw: (s: number) => string) => draw(-1) + draw(1)
  return (
    rush(14, 1.5, oval(0, -104, 330, 15, '#fffbe8', 'opacity=".55"')) +
    line('M-322-98L0-106L322-112', '#4a4a54', 5, 'opacity=".75"') +
    rect(-7, -106, 14, 40, '#3a3844') +
    oval(0, -106, 17, 7, '#2c2834') +
    // Tanks and engine behind the bubble.
    pair(s => round(sun, 5, oval(s * 50, -56, 27, 19, olive))) +
    rect(-38, -70, 76, 40, '#4a4638') +
    many(5, i => line(`M-30 ${-64 + i * 7}H30`, '#2c2834', 3)) +
    // Skids and stretchers.
    pair(
      s =>
        line(`M${s * 26} 52L${s * 66} 96M${s * 30} 40L${s * 100} 62`, '#4a4a3c', 6) +
        round(
          sun,
          5,
          shape(
            soft(`${s * 66},44! ${s * 112},40 ${s * 152},46! ${s * 150},70 ${s * 110},80 ${s * 70},72`),
            '#c8b890',
          ),
        ) +
        round(sun, 5, oval(s * 108, 46, 17, 16, '#e8b490')) +
        shape(soft(`${s * 91},43! ${s * 96},30 ${s * 120},30 ${s * 125},43! ${s * 108},38`), '#ffffff') +
        line(`M${s * 74} 52Q${s * 110} 70 ${s * 148} 54`, '#8a6a44', 5) +
        line(`M${s * 54} 98Q${s * 66} 104 ${s * 78} 96`, '#3a3844', 9),
    ) +
    // The pilot in his bubble.
    round(sun, 5, shape(both('0,-8 26,-4 36,22 34,60 0,60'), '#6a6440')) +
    round(sun, 5, oval(0, -24, 17, 20, '#e0a880')) +
    round(sun, 4, shape(both('0,-52 18,-46 22,-28! 0,-34'), '#565a32')) +
    shape(both('0,-27 16,-28 15,-17 5,-17! 0,-21'), '#2a2430') +
    line('M-22-26V-14M22-26V-14', '#2a2430', 6) +
    `<ellipse cx="0" cy="-2" rx="74" ry="66" fill="${radial(-26, -36, 110, [0, '#ffffff', 0.6], [0.4, '#cfeef4', 0.16], [1, '#5aa0b8', 0.5])}" stroke="#f4fbff" stroke-width="3.4"/>` +
    line('M0-68V63M-72-14Q0-2 72-14', '#f4fbff', 2.4, 'opacity=".65"') +
    shape(soft('-54,-18 -44,-42 -20,-56 -30,-34 -46,-10'), '#ffffff', 'opacity=".7"') +
    round(sun, 4, shape(both('0,48 50,44! 44,62 0,70'), olive))
  )
}

/** Seen out of a tent: two army doctors, one in a flowered shirt, clink their martinis while a helicopter with two wounded comes down before them in the dust. */
export default function martinisAtTheFront(): string {
  const r = dice(1972)
  const dust = (seed: number, count: number, y: number, a: number) =>
    blur(
      10,
      scatter(seed, count, q =>
        oval(
          480 + (q() + q() - 1) * 460,
          y - q() * 46,
          44 + q() * 66,
          16 + q() * 24,
          q() < 0.5 ? '#ffe9c0' : '#e8c48c',
          `opacity="${a}"`,
        ),
      ),
    )
  const tent = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape('M-104 0V-44L104-44V0Z', dark(olive, 0.25)),
      shape('M-116-42L-74-100H74L116-42Z', linear(0, -100, 0, -42, [0, '#b8b478'], [1, olive])),
      oval(0, -71, 27, 25, '#fffaf0'),
      shape('M-7-90H7V-78H19V-64H7V-52H-7V-64H-19V-78H-7Z', '#d8242c'),
    )
  const post = group(
    'translate(214 430)',
    line('M0 0V-250', '#7a5438', 11) + line('M-3 0V-250', '#c89a6a', 3),
    ...(
      [
        [0, 1, 84],
        [32, -1, 78],
        [64, 1, 66],
        [96, -1, 62],
        [128, 1, 78],
      ] as const
    ).map(([d, s, l], i) =>
      group(
        `translate(0 ${d - 238}) rotate(${(i % 3) * 4 - 4}) scale(${s} 1)`,
        round(sun, 2, shape(`M-16-12H${l}L${l + 16} 0L${l} 12H-16Z`, i % 2 ? '#e8d49a' : '#fffaf0')),
        line(`M-4 0H${l - 8}`, '#5a4438', 5, 'stroke-dasharray="8 5 3 5 11 5"'),
      ),
    ),
  )
  const flowers = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${(r() * 70).toFixed()}) scale(${s})`,
      many(5, i => shape(soft('0,0 -9,-11 -7,-22 0,-19 7,-22 9,-11'), c, `transform="rotate(${i * 72})"`)),
      oval(0, 0, 4.4, 4.4, '#f08a1c'),
    )
  // An arm from the right edge; the left one is its mirror image.
  const arm = (side: 1 | -1, skin: string, sleeve: string) =>
    group(
      `translate(${480 + side * 138} 424) rotate(${side * -10}) scale(${side * 1.02} 1.02)`,
      round(sun, 14, shape(ribbon(points('62,46 140,96 300,170'), [48, 72, 96], 16, true), skin)),
      sleeve,
      martini(),
      olives(side * 14 + 12),
      oval(0, 98, 58, 9, '#f4fffa', 'opacity=".75"'),
      grip(sun, skin),
    )
  const cloth = (at: string, widths: number[], color: string, ...pattern: string[]) => {
    const d = ribbon(points(at), widths, 10)
    return round(sun, 12, shape(d, color), clip(d, ...pattern))
  }
  const shirt = cloth(
      '186,104 250,134 420,220',
      [118, 134, 170],
      '#d8242c',
      many(9, i =>
        flowers(
          200 + (i % 3) * 60,
          76 + Math.floor(i / 3) * 56 + (i % 3) * 22,
          1.15,
          i % 2 ? '#fff4e4' : '#ffd23a',
        ),
      ),
    ),
    rolled =
      cloth('214,118 280,148 420,220', [112, 126, 170], '#6c6f3c') +
      cloth('186,104 206,114 228,125', [118, 124, 122], '#86894e')
  // The canvas of the tent, tied back on both sides.
  const flap = (s: number) =>
    group(
      `translate(${s > 0 ? 960 : 0} 0) scale(${s} 1)`,
      round(
        { ...sun, from: 180, lit: 0.5 },
        9,
        shape(soft('20,-20! -150,-20! -104,120 -62,250 -44,330 -70,420 -96,560! 20,560!'), '#4a4a34'),
      ),
      line(
        'M-120-10Q-70 130-34 300M-70-10Q-44 150-18 300M-40 350Q-56 440-66 550M-20 350Q-26 440-30 550',
        '#2a2a28',
        4,
        'opacity=".6"',
      ),
      line('M-50 318Q-20 336 20 330', '#d8c498', 8),
    )
  return (
    sky([0, '#6ab4dc'], [0.4, '#d4ecdc'], [0.6, '#fff0c8']) +
    glow(480, 30, 360, '#fffbe0', 0.8) +
    ridge(6, 290, 130, '#8fae9a', '#c8cca0') +
    ridge(11, 330, 90, '#8a9a68', '#b8b078') +
    rect(0, 320, 960, 220, linear(0, 320, 0, 540, [0, '#ecd09a'], [1, '#b8824e'])) +
    tent(330, 350, 0.7) +
    tent(720, 366, 1.05) +
    post +
    dust(4, 26, 370, 0.4) +
    group('translate(480 148)', copter()) +
    dust(7, 26, 420, 0.5) +
    // The dark inside of the tent frames it all.
    shape(soft('-20,-20! 980,-20! 980,40! 800,26 640,36 480,22 320,36 160,26 -20,40!'), '#3c3c30') +
    flap(1) +
    flap(-1) +
    arm(1, '#d89468', rolled) +
    arm(-1, '#f0bc94', shirt) +
    // Where the glasses meet.
    spark(480, 262, 26) +
    scatter(4, 12, q =>
      oval(480 + (q() - 0.5) * 90, 252 - q() * 50, 2 + q() * 3, 2.4 + q() * 3.4, '#f4fff0'),
    ) +
    vignette(0.28, '#3a2438')
  )
}
