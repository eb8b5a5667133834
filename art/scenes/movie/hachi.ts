import { acts, type Lamp, lit } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { snow } from '../toon.ts'

/** A sandy dog sits in falling snow on a round flower bed and looks at the lit doors of a small railway station. */
export default function stillWaiting(): string {
  const r = dice(165),
    view = camera({ eye: [0, 1.25, 0], tilt: -1 }),
    floor = view.floor(0, -14, 30),
    lamp: Lamp = { from: [0.85, -0.5], rim: '#ffdf98', shade: '#26346e', depth: 0.55 }
  // ---- the station: brick, a deep snow-laden roof, a clock over three doors ----
  const z = 15.5,
    wall = view.wall(z, 4.1, 0.6),
    roof = view.sheet([-0.1, 5.9, z + 2], [1, 0, 0], [0, -0.72, -1])
  const door = (x: number) =>
    shape(wall(tile(x - 0.12, 1.12, 1.64, 3)), '#5a2f3c') +
    shape(wall(tile(x, 1.24, 1.4, 2.86)), linear(0, 180, 0, 320, [0, '#fff2b8'], [1, '#ffb44e'])) +
    line(
      wall(`M${x + 0.7} 1.24v2.86M${x} 1.8h1.4M${x} 3.2h1.4M${x + 0.35} 1.24v0.56M${x + 1.05} 1.24v0.56`),
      '#7a3f3a',
      2.6,
    )
  const pane = (x: number) =>
    shape(wall(tile(x - 0.1, 1.4, 1.1, 1.5)), '#f4e4e8') +
    shape(wall(tile(x, 1.5, 0.9, 1.3)), '#ffcf74') +
    line(wall(`M${x + 0.45} 1.5v1.3M${x} 2.1h0.9`), '#8a4a40', 2)
  const [cx, cy] = view.at(5.3, 4.86, z - 1),
    station =
      shape(wall('M0 0H9.6V4.1H0Z'), linear(0, 120, 0, 320, [0, '#6a3a54'], [1, '#b8604c'])) +
      line(wall(joints(0, 0, 9.6, 4.1, 0.5, 0.2, 0.5)), '#4a2848', 0.7, 'opacity=".5"') +
      pane(0.6) +
      pane(8.1) +
      door(2.2) +
      door(4) +
      door(5.8) +
      shape(wall('M-0.9 0.2H10.5V0.7H-0.9Z'), '#33294e') +
      many(7, i => line(wall(`M${-0.4 + i * 1.75} 0.7V4.1`), '#33294e', 6)) +
      shape(roof('M0 0H11V2.9H0Z'), linear(0, 70, 0, 185, [0, '#dfe8ff'], [1, '#8aa0da'])) +
      line(roof('M0 2.9H11'), '#ffffff', 5) +
      shape(
        `M${cx - 54} ${cy + 42}V${cy - 22}L${cx} ${cy - 62}L${cx + 54} ${cy - 22}V${cy + 42}Z`,
        '#7a4456',
      ) +
      line(`M${cx - 64} ${cy - 18}L${cx} ${cy - 66}L${cx + 64} ${cy - 18}`, '#eef3ff', 11) +
      glow(cx, cy + 4, 90, '#ffd78a', 0.6) +
      oval(cx, cy + 4, 25, 25, '#33294e') +
      oval(cx, cy + 4, 21, 21, '#fff4d0') +
      line(`M${cx} ${cy + 4}V${cy - 10}M${cx} ${cy + 4}L${cx + 5} ${cy + 14}`, '#33294e', 3)
  const people = [
    [3.4, 9.6, '#33305e', 1],
    [6.2, 10.4, '#4a3560', 1],
    [7.6, 9, '#2c3866', -1],
  ].map(([x, d, c, f]) =>
    figure(...view.foot(x as number, d as number, 1.72), acts.stroll, {
      view: 'side',
      flip: f === -1,
      lamp,
      top: c as string,
      legs: '#262850',
      hair: '#262850',
      skirt: [c as string, 22, 8],
      mood: 'none',
      hat: shape(soft('-6,-4 -5,-10 5,-10 6,-4'), '#4a3a6a'),
    }),
  )
  const lantern = (x: number, d: number) => {
    const [px, py] = view.at(x, 0, d),
      k = view.size(x, 1, d)
    return (
      glow(px, py - k * 3.2, k * 2.4, '#ffc060', 0.75) +
      line(`M${px} ${py}V${py - k * 3}`, '#2a3160', k * 0.08) +
      oval(px, py - k * 3.2, k * 0.2, k * 0.26, '#fff4c8') +
      shape(
        `M${px - k * 0.3} ${py - k * 3.4}L${px} ${py - k * 3.7}L${px + k * 0.3} ${py - k * 3.4}Z`,
        '#e8efff',
      )
    )
  }
  // ---- the dog: sitting, nose towards the doors, snow on his back ----
  const sand = '#e0a05c',
    cream = '#fff0d4',
    tuft = (x: number, y: number, a: number, l: number, c: string) =>
      group(`translate(${x} ${y}) rotate(${a})`, shape(`M-4 0Q0 ${l * 0.6} 1 ${l}Q5 ${l * 0.5} 5 0Z`, c))
  const dog = group(
    'translate(344 440) scale(1.16)',
    // Tail rolled over the back
    lit(
      lamp,
      2,
      shape(
        ribbon(points('-70,-34 -106,-52 -112,-92 -82,-104 -66,-84'), [28, 36, 36, 30, 10], 22, true),
        sand,
      ),
    ),
    shape(
      ribbon(points('-94,-66 -100,-88 -82,-96 -72,-84'), [10, 16, 14, 4], 14, true),
      cream,
      'opacity=".85"',
    ),
    lit(
      lamp,
      2.6,
      shape(
        soft('-78,-8 -84,-50 -62,-96 -28,-134 -2,-176 46,-186 66,-150 62,-96 56,-40 40,-4 0,4 -50,6'),
        linear(-80, 0, 66, 0, [0, '#a86a4c'], [0.6, sand], [1, '#f4bc74']),
      ),
    ),
    shape(soft('66,-152! 70,-118 58,-76 50,-56 42,-92 40,-130'), cream),
    many(8, i => tuft(60 - i * 2.6, -132 + i * 10, 12 + i * 3, 17, cream)),
    // Haunch and legs
    lit(
      lamp,
      2,
      shape(
        soft('-76,4! -82,-40 -52,-70 -14,-56 -2,-24 4,4!'),
        linear(-80, -60, 0, 0, [0, '#c88450'], [1, sand]),
      ),
    ),
    lit(
      lamp,
      1.6,
      shape(ribbon(points('50,-84 58,-40 56,0'), [30, 22, 18], 10, true), dark(sand, 0.2)),
      shape(soft('46,-4 62,-6 78,3 78,10! 46,10!'), dark(cream, 0.15)),
    ),
    lit(
      lamp,
      1.8,
      shape(
        ribbon(points('26,-112 34,-84 36,-44 32,0'), [6, 36, 27, 20], 12, true),
        linear(0, -100, 0, 10, [0, sand], [0.6, sand], [1, cream]),
      ),
      shape(soft('22,-6 42,-8 58,2 58,10! 20,10!'), cream),
    ),
    lit(lamp, 1.6, shape(soft('-30,-4 4,-8 22,2 20,10! -44,10! -44,2'), cream)),
    line('M44 3v6M51 3v6M8 2v7M14 3v6M66 4v5M72 4v5', '#b87a58', 1.6),
    // Head in profile
    lit(
      lamp,
      2.2,
      shape(soft('-2,-214 -4,-256 6,-268! 24,-244 34,-226'), '#b8743f'),
      shape(
        soft(
          '-8,-178 -12,-212 10,-238 42,-242 66,-228 76,-210 104,-202 112,-192 106,-178 78,-170 52,-160 20,-156',
        ),
        linear(0, -240, 0, -160, [0, '#f0b468'], [0.7, sand], [1, '#c88450']),
      ),
      shape(soft('14,-228 16,-270 26,-280! 44,-254 50,-232'), sand),
    ),
    shape(soft('22,-236 25,-264! 38,-250 42,-236'), '#f4c8a0'),
    shape(soft('48,-176 66,-200 82,-196 106,-188 104,-178 78,-170 50,-162 16,-160 24,-174'), cream),
    shape(soft('102,-204 113,-202 115,-192 108,-188 100,-194'), '#241830'),
    line('M107-186Q94-178 78-182', '#7a4448', 2.4),
    oval(66, -212, 5, 5.6, '#241830'),
    oval(67.6, -214, 1.8, 1.8, '#ffffff'),
    oval(62, -224, 6, 3, cream, 'opacity=".9"'),
    // Collar, snow
    line('M-6-172Q30-146 58-158', '#c8324a', 8),
    oval(52, -152, 5, 6, '#ffd070'),
    shape(soft('-64,-98! -48,-118 -26,-140 -8,-166! -14,-142 -32,-118 -50,-100'), '#f4f8ff'),
  )
  return (
    sky([0, '#1c2c6a'], [0.5, '#5a78b8'], [0.62, '#b8b4d8']) +
    ridge(8, 250, 70, '#5a72b0', '#8a9cd0') +
    ridge(3, 280, 40, '#44599c', '#7a8cc8') +
    shape(floor('M0 0H30V30H0Z'), linear(0, 290, 0, 540, [0, '#b8c4ec'], [0.5, '#8a9cd8'], [1, '#5468b4'])) +
    fog(292, 40, '#dfe6ff', 0.4, 4) +
    station +
    blur(8, shape(floor('M16.6 14.6L22 14.6L22.6 26H13.4Z'), '#ffd07a', 'opacity=".75"')) +
    glow(640, 300, 300, '#ffbe5e', 0.5) +
    people.join('') +
    lantern(-3, 14) +
    lantern(10.4, 9) +
    lantern(-5.6, 8) +
    // Footprints lead past, none stops.
    many(18, i => {
      const [x, y] = view.at(2.3 + (i % 2) * 0.24 + i * 0.12, 0, 10 - i * 0.4)
      return oval(x, y, 24 / (10 - i * 0.4), 10 / (10 - i * 0.4), '#5a6cb8', 'opacity=".7"')
    }) +
    // Round bed: a stone ring, earth under snow, dry twigs
    group(
      'translate(356 452)',
      blur(10, oval(0, 42, 320, 34, '#1c2860', 'opacity=".7"')),
      shape(
        'M-296 0V34A296 54 0 0 0 296 34V0Z',
        linear(-296, 0, 296, 0, [0, '#4a568e'], [0.7, '#8a7ea4'], [1, '#f0b888']),
      ),
      many(15, i => {
        const a = (i / 14) * Math.PI
        return line(`M${Math.cos(a) * 296} ${Math.sin(a) * 53}v33`, '#343e78', 2.2)
      }),
      oval(0, 0, 298, 54, '#e8eeff'),
      oval(0, 1, 272, 45, radial(80, -10, 300, [0, '#f4f6ff'], [1, '#98a8e0'])),
      many(16, i => {
        const a = i * 0.41 + 2.9,
          x = Math.cos(a) * 236,
          y = Math.sin(a) * 30
        return (
          line(
            `M${x} ${y}q${-4 + (i % 3) * 5} -20 ${(i % 5) * 4 - 8} -36M${x} ${y - 14}l9 -12`,
            '#4a3a5e',
            2.4,
          ) + oval(x + (i % 5) * 4 - 8, y - 37, 5, 3, '#ffffff')
        )
      }),
      oval(-10, 6, 110, 18, '#6a7cc8', 'opacity=".75"'),
    ) +
    dog +
    beam([980, 200], [420, 430], 40, 240, '#ffcf80', 0.22, 16) +
    snow(7, 190, 0.95) +
    many(14, () => oval(r() * W, r() * 540, 4 + r() * 4, 4 + r() * 4, '#ffffff', 'opacity=".6"')) +
    vignette(0.5, '#0c1440')
  )
}
