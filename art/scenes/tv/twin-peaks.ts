import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera } from '../room.ts'
import { patchy, wavy } from '../surface.ts'

const lamp: Glow = { from: 245, sun: '#fff4e4', shade: '#2a0618', lit: 0.7, dim: 0.95 }

/** Heavy curtains: folds of uneven width, each a tube of light and shade. */
function curtain(foot: number): string {
  const r = dice(1990)
  let x = -20,
    art = ''
  while (x < W) {
    const w = 24 + r() * 30,
      sway = (r() - 0.5) * 12
    art += shape(
      `M${x} -10Q${x + sway} 150 ${x} ${foot}Q${x + w / 2} ${foot + 7} ${x + w + 1} ${foot}Q${x + w + 1 + sway} 150 ${x + w + 1} -10Z`,
      linear(
        x,
        0,
        x + w,
        0,
        [0, '#4a0410'],
        [0.3, '#c8101c'],
        [0.48, '#f0342c'],
        [0.7, '#a80c1a'],
        [1, '#3a0410'],
      ),
    )
    x += w
  }
  return (
    art +
    rect(
      0,
      0,
      W,
      foot + 8,
      linear(0, 0, 0, foot, [0, '#20020c', 0.75], [0.5, '#20020c', 0], [1, '#20020c', 0.4]),
    )
  )
}

const mist = '#fff0e8'
/** An owl of steam, seen from the front with its wings spread; 0, 0 is the middle of its face. */
function owl(): string {
  const wing = (s: number) =>
    many(3, row =>
      many(9 - row, i => {
        // Feathers fan out from the wrist, the far ones longest; each row covers the roots of the one below.
        const t = i / (8 - row),
          a = ((-24 + t * 112) * Math.PI) / 180,
          l = [150, 104, 62][row]! * (1 - t * 0.3),
          x = s * (150 - t * 110 - row * 4),
          y = -24 + t * 46 - Math.sin(t * 3) * 10
        const tip: Pt = [x + s * Math.cos(a) * l, y + Math.sin(a) * l]
        return shape(
          ribbon(
            [[x, y], [x + s * Math.cos(a - 0.16) * l * 0.5, y + Math.sin(a - 0.16) * l * 0.5], tip],
            [16, 30, 5],
            12,
          ),
          linear(x, y, ...(tip as [number, number]), [0, mist, 0.95], [0.7, mist, 0.55], [1, mist, 0.12]),
          'stroke="#7a1020" stroke-opacity=".35" stroke-width="1.6"',
        )
      }),
    ) +
    shape(
      ribbon(
        [
          [s * 24, 44],
          [s * 70, 4],
          [s * 120, -26],
          [s * 168, -34],
        ],
        [50, 44, 34, 12],
        18,
        true,
      ),
      mist,
    )
  return (
    wing(-1) +
    wing(1) +
    shape(
      both('0,10 44,24 56,70 40,130 14,172 0,180'),
      linear(0, 10, 0, 180, [0, mist], [0.6, mist, 0.85], [1, mist, 0.3]),
    ) +
    many(5, row =>
      many(6 - Math.floor(row / 2), i => {
        const x = (i - (5 - Math.floor(row / 2)) / 2) * 15
        return line(`M${x - 6} ${62 + row * 17}q6 9 12 0`, '#a04048', 2.4, 'opacity=".5"')
      }),
    ) +
    shape(both('0,-46 22,-52 50,-74! 54,-40 60,-8 46,28 16,42 0,46'), mist)
  )
}

const gaze = () =>
  [-1, 1]
    .map(
      s =>
        oval(s * 25, -6, 27, 30, radial(s * 25, -6, 30, [0.4, '#e8b0a4', 0.9], [1, mist, 0.2])) +
        line(`M${s * 8} -22L${s * 46} -44`, '#8a2430', 6) +
        oval(s * 24, -6, 15, 15, '#ffb020') +
        oval(s * 24, -6, 8, 8, '#1c0810') +
        oval(s * 24 - 4, -11, 3, 3, '#ffffff'),
    )
    .join('') + shape(both('0,2! 7,8 5,18 0,27!'), '#5a1c28')

/** A thick white mug of black coffee on its saucer; 0, 0 is the middle of its foot. */
const cup = () => {
  const china = '#fff4ea'
  return (
    blur(9, oval(20, 14, 190, 26, '#12020c', 'opacity=".75"')) +
    round(lamp, 5, oval(0, 4, 172, 27, china)) +
    oval(0, -1, 126, 17, radial(0, -1, 126, [0.5, '#b89a9c'], [1, china])) +
    round(lamp, 4, line('M92-130C172-146 172-32 84-44', china, 25)) +
    round(lamp, 16, shape(both('0,-178 110,-174! 108,-110 100,-40 84,-6 50,3 0,5'), china)) +
    line('M-107-120Q0-96 107-120', '#2a8a6a', 7) +
    line('M-106-108Q0-84 106-108', '#2a8a6a', 2.4) +
    // The curtains gleam in the glaze and in the coffee.
    shape(soft('-86,-96! -74,-50 -62,-20! -74,-26 -88,-60'), '#e8303a', 'opacity=".3"') +
    round({ ...lamp, from: 70 }, 2, oval(0, -175, 111, 26, china)) +
    oval(0, -172, 98, 20, '#1c0a0c') +
    clip(
      'M-98-172a98 20 0 1 0 196 0a98 20 0 1 0 -196 0Z',
      blur(
        1.6,
        many(11, i =>
          rect(-92 + i * 18 + (i % 3) * 3, -196, 7 + (i % 2) * 4, 46, '#e01c2c', 'opacity=".75"'),
        ),
      ),
      oval(0, -146, 96, 20, '#1c0a0c', 'opacity=".85"'),
    ) +
    line('M-94-168A98 20 0 0 0 60-156', '#b8743c', 2.6, 'opacity=".8"')
  )
}

/** A slice of cherry pie that points at us, on a plate; 0, 0 is the middle of the plate. */
const pie = () => {
  const crust = '#e8a850',
    r = dice(3)
  return (
    blur(8, oval(14, 12, 168, 24, '#12020c', 'opacity=".75"')) +
    round(lamp, 5, oval(0, 0, 158, 30, '#fff4ea')) +
    oval(0, -3, 118, 19, '#e4ccc4') +
    // Filling between the two crusts, a lattice on top.
    round(lamp, 4, shape(soft('-112,-20! -10,12! 104,-24! 100,-34 -104,-34'), dark(crust, 0.15))) +
    shape('M-112-62L-8-34V6L-110-22Z', linear(-112, 0, 0, 0, [0, '#6a0418'], [1, '#c80c2c'])) +
    shape('M106-66L-8-34V6L104-26Z', linear(0, 0, 106, 0, [0, '#e01838'], [1, '#8a0820'])) +
    many(17, i => {
      const t = i / 16,
        x = -104 + t * 204,
        y = (x < -8 ? -42 + (x + 104) * 0.29 : -14 - (x + 8) * 0.29) + (r() - 0.5) * 12,
        s = 9 + r() * 4
      return (
        oval(x, y, s, s, radial(x - 3, y - 4, s * 1.2, [0, '#ff6a6a'], [0.4, '#d80c30'], [1, '#5a0418'])) +
        oval(x - 3, y - 4, 2.4, 2, '#ffffff', 'opacity=".9"')
      )
    }) +
    round(lamp, 5, shape(soft('-114,-66! -60,-92 20,-96 108,-70! 50,-48 -8,-30! -60,-46'), crust)) +
    clip(
      'M-108-68L16-90L100-70L-8-36Z',
      many(5, i => line(`M${-120 + i * 44}-60L${-20 + i * 44}-104`, '#a00c24', 9)),
      many(5, i => line(`M${-130 + i * 46}-100L${i * 46}-40`, light(crust, 0.25), 9)),
    ) +
    line('M-110-66Q-50-96 20-98Q70-94 106-72', light(crust, 0.35), 11) +
    many(12, i => line(`M${-96 + i * 17} ${-76 - Math.sin((i / 11) * 3.1) * 20}l4 9`, dark(crust, 0.3), 2)) +
    // Juice that runs over the plate.
    shape(soft('-20,2! 0,10 30,4! 44,14 20,20 -12,17'), '#b80c28')
  )
}

/** A pocket recorder that stands on its end. */
const recorder = () =>
  blur(7, oval(12, 4, 74, 14, '#12020c', 'opacity=".75"')) +
  round(lamp, 5, shape('M-52-168Q-52-176-44-176H42Q50-176 50-168V-4Q50 4 42 4H-44Q-52 4-52-4Z', '#3a3444')) +
  shape('M-42-162H40V-82H-42Z', '#15101c') +
  shape('M-36-154H34V-98H-36Z', linear(-36, -154, 34, -98, [0, '#8a7a94'], [1, '#4a3c54'])) +
  many(
    2,
    i =>
      oval(-17 + i * 33, -126, 12, 12, '#f4e8dc') +
      many(3, k =>
        line(
          'M0-10V-5',
          '#2a2030',
          4,
          `transform="translate(${-17 + i * 33} -126) rotate(${k * 120 + i * 40})"`,
        ),
      ) +
      oval(-17 + i * 33, -126, 4, 4, '#2a2030'),
  ) +
  many(5, i => rect(-40 + i * 16.5, -70, 13, 17, i === 1 ? '#e02030' : '#a89ab0', 'rx="2"')) +
  many(5, i => line(`M-36 ${-40 + i * 8}H34`, '#15101c', 3.4)) +
  oval(38, -171, 3.6, 2.4, '#ff4040') +
  glow(38, -171, 22, '#ff3030', 0.8)

/** In a room of red curtains and black-and-white zigzags stand a cup of black coffee, a slice of cherry pie and a pocket recorder; the steam of the coffee spreads the wings of an owl. */
export default function owlInTheSteam(): string {
  const cam = camera({ eye: [0, 0.62, 0], tilt: 8 }),
    on = cam.floor(0, -3, 3.6)
  const band = (i: number) => {
    // One zigzag across the floor, as deep as half of what lies between two dark ones.
    const top = Array.from({ length: 41 }, (_, k): Pt => [k * 0.15, i * 0.2 + (k % 2) * 0.16]),
      foot = top.map(([x, y]): Pt => [x, y + 0.1]).toReversed()
    return on(poly([...top, ...foot]))
  }
  return (
    rect(0, 0, W, 540, '#3a0410') +
    shape(cam.flat([-6, 0, 0.2], [6, 0, 0.2], [6, 0, 3.6], [-6, 0, 3.6]), '#f4e8dc') +
    many(20, i => shape(band(i - 1), '#1c0c18')) +
    rect(
      0,
      300,
      W,
      240,
      linear(0, 300, 0, 540, [0, '#7a0818', 0.6], [0.35, '#7a0818', 0.12], [1, '#1c0210', 0.45]),
    ) +
    curtain(cam.at(0, 0, 3.5)[1]) +
    haze(440, 190, 420, 240, '#ff6a50', 0.35) +
    // Steam winds up from the cup into the tail.
    blur(
      5,
      line('M452 304C500 270 410 262 448 226', '#fff0e8', 30, 'opacity=".7"'),
      line('M430 306C400 280 470 260 440 232', '#fff0e8', 13, 'opacity=".6"'),
    ) +
    patchy(
      { grain: [120, 60], cover: 0.82, edge: 2.2, seed: 12 },
      rect(80, 0, 740, 320, mist, 'opacity="0"'), // room for the feathers to sway in
      wavy({ grain: [110, 50], sway: 7, seed: 4 }, group('translate(440 112) scale(.95)', owl())),
    ) +
    group('translate(440 112) scale(.95)', gaze()) +
    group('translate(166 462)', recorder()) +
    group('translate(752 452)', pie()) +
    group('translate(440 478)', cup()) +
    vignette(0.5, '#1c0210')
  )
}
