import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  rain,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { scatter } from '../toon.ts'

const room: Lamp = { from: [-0.6, -0.8], rim: '#ffe0a8', shade: '#0c1440', edge: 1, depth: 0.55 }

/** From an upstairs window in New York on a wet night: on the sill lies a blue French horn, and down in the street, among nothing but black umbrellas, goes one yellow one. */
export default function oneYellowUmbrella(): string {
  const r = dice(2005),
    cam = camera({
      eye: [0, 15, -2],
      tilt: 50,
      roll: -7,
      zoom: 0.72,
      shades: { top: 0.3, front: -0.1, left: -0.2, right: -0.2 },
    }),
    ground = cam.floor(0, -40, 60)
  const zebra = many(13, i => shape(ground(tile(31.6 + i * 1.3, 47.2, 0.7, 4.2)), '#aab0d8', 'opacity=".8"'))
  // ---- an umbrella from above: eight panels, a tip, drops that run off ----
  const umbrella = (x: number, z: number, c: string, k = 1) => {
    const [px, py] = cam.at(x, 1.9, z),
      s = cam.size(x, 1.9, z) * 0.78 * k,
      turn = r() * 45,
      at = (i: number, d: number): Pt => {
        const a = ((i * 45 + turn) * Math.PI) / 180
        return [px + Math.cos(a) * s * d, py + Math.sin(a) * s * d * 0.84]
      }
    return (
      blur(s * 0.12, oval(px + s * 0.5, py + s * 0.95, s * 0.7, s * 0.4, '#060a24', 'opacity=".65"')) +
      // Legs and a coat's hem below.
      shape(
        soft(
          `${px - s * 0.2},${py + s * 0.4} ${px + s * 0.22},${py + s * 0.4} ${px + s * 0.24},${py + s * 1.02} ${px - s * 0.16},${py + s * 1.02}`,
        ),
        '#1a1c40',
      ) +
      many(8, i => {
        const [a, b] = [at(i, 1), at(i + 1, 1)],
          [mx, my] = at(i + 0.5, 0.86),
          sun = Math.cos(((i + 0.5) * 45 + turn - 235) * (Math.PI / 180))
        return shape(
          `M${px.toFixed(1)} ${(py - s * 0.12).toFixed(1)}L${a[0].toFixed(1)} ${a[1].toFixed(1)}Q${mx.toFixed(1)} ${my.toFixed(1)} ${b[0].toFixed(1)} ${b[1].toFixed(1)}Z`,
          sun > 0 ? light(c, sun * 0.26) : dark(c, -sun * 0.42),
          `stroke="${dark(c, 0.45)}" stroke-width="${(s * 0.025).toFixed(1)}"`,
        )
      }) +
      oval(px, py - s * 0.12, s * 0.06, s * 0.06, light(c, 0.4))
    )
  }
  const crowd: [number, number][] = []
  for (let i = 0; i < 400 && crowd.length < 46; i++) {
    const side = r(),
      p: [number, number] =
        side < 0.36
          ? [-10.5 + r() * 4, 2 + r() * 26]
          : side < 0.72
            ? [7 + r() * 5, 2 + r() * 26]
            : [-8 + r() * 17, 9.4 + r() * 2.6]
    if (
      Math.hypot(p[0] - 2.3, p[1] - 11.4) > 3.1 &&
      crowd.every(q => Math.hypot(q[0] - p[0], q[1] - p[1]) > 1.75)
    )
      crowd.push(p)
  }
  const cab = (x: number, z: number, c: string, long = 4.6) =>
    blur(
      4,
      shape(
        cam.flat(
          [x - 1.2, 0, z - 0.3],
          [x + 1.3, 0, z - 0.3],
          [x + 1.3, 0, z + long + 0.4],
          [x - 1.2, 0, z + long + 0.4],
        ),
        '#060a24',
        'opacity=".7"',
      ),
    ) +
    cam.box([x, 0.3, z + long / 2], [1.9, 0.7, long], c, {
      front: on =>
        shape(on(tile(0.1, 0.2, 0.4, 0.24)), '#ff5a4a') + shape(on(tile(1.4, 0.2, 0.4, 0.24)), '#ff5a4a'),
    }) +
    cam.box([x, 1, z + long * 0.46], [1.6, 0.55, long * 0.5], dark(c, 0.1), {
      front: on => shape(on(tile(0.12, 0.08, 1.36, 0.42)), '#1c2450'),
      top: on => shape(on(tile(0.5, 0.9, 0.6, 0.3)), '#fff6d0'),
    })

  // ---- the horn: coils of blue lacquer, valves, and a bell like a flower ----
  const tube = (at: string, w: number, c = '#1f62e8') => {
    const way = points(at)
    return (
      lit({ ...room, edge: 0.5 }, 1.6, shape(ribbon(way, [w, w], 50), dark(c, 0.25))) +
      shape(ribbon(way, [w * 0.66, w * 0.66], 50), c) +
      shape(
        ribbon(
          way.map(([x, y]): Pt => [x - w * 0.08, y - w * 0.14]),
          [w * 0.2, w * 0.2],
          50,
        ),
        '#c8e8ff',
      )
    )
  }
  const ring = (x: number, y: number, R: number, w: number) =>
    [
      [dark('#1f62e8', 0.35), w],
      ['#1f62e8', w * 0.66],
      ['#5aa0ff', w * 0.3],
    ]
      .map(([c, k]) => `<circle cx="${x}" cy="${y}" r="${R}" fill="none" stroke="${c}" stroke-width="${k}"/>`)
      .join('') +
    line(
      `M${x - R * 0.86} ${y - R * 0.44}A${R} ${R} 0 0 1 ${x + R * 0.1} ${y - R * 0.99}`,
      '#e8f6ff',
      w * 0.24,
    )
  const horn = group(
    'translate(286 366) rotate(-6) scale(.94)',
    blur(12, oval(40, 128, 240, 24, '#0a0c2c', 'opacity=".7"')),
    tube('-118,-44 -176,-78 -222,-88 -256,-84', 13),
    lit(room, 2, shape(soft('-250,-96 -274,-94 -282,-84 -274,-74 -250,-74'), '#e8eefc')),
    ring(0, 0, 112, 25),
    ring(4, 4, 78, 19),
    tube('-40,-58 -44,0 -36,62', 15),
    tube('-10,-66 -12,0 -6,68', 15),
    tube('20,-62 18,0 24,64', 15),
    many(
      3,
      i =>
        lit(
          room,
          2,
          rect(
            -52 + i * 30,
            -26,
            24,
            44,
            linear(-52 + i * 30, 0, -28 + i * 30, 0, [0, '#ffffff'], [0.5, '#a8b8e0'], [1, '#5a6a9c']),
            'rx="6"',
          ),
        ) + oval(-40 + i * 30, -30, 12, 7, '#e8eefc'),
    ),
    tube('84,-78 140,-70 170,-30', 30),
    // The bell opens towards us.
    lit(
      room,
      3,
      shape(
        soft('92,-84! 150,-100 196,-84 232,-40 252,14! 232,92 166,122 96,102! 110,52 116,0 104,-44'),
        linear(90, -90, 250, 110, [0, '#5aa8ff'], [0.4, '#1f62e8'], [1, '#0c2684']),
      ),
    ),
    lit(
      room,
      2.4,
      `<ellipse cx="174" cy="56" rx="92" ry="62" transform="rotate(-32 174 56)" fill="#3f8aff"/>`,
    ),
    `<ellipse cx="176" cy="58" rx="80" ry="51" transform="rotate(-32 176 58)" fill="#0c2272"/>`,
    `<ellipse cx="166" cy="48" rx="50" ry="29" transform="rotate(-32 166 48)" fill="#060f44"/>`,
    line('M104 88Q100 40 150 10Q196-14 236 0', '#e8f6ff', 4, 'opacity=".9"'),
  )
  return (
    rect(0, 0, W, H, '#0c1234') +
    // ---- the street ----
    shape(ground('M0 0H80V100H0Z'), linear(0, 0, 0, H, [0, '#1c2458'], [1, '#2c3676'])) +
    shape(
      ground('M24 0H33.500V100H24ZM46.500 0H54V100H46.5Z'),
      linear(0, 0, 0, H, [0, '#3a4488'], [1, '#5a62a8']),
    ) +
    line(ground('M33.5 0V100M46.5 0V100'), '#98a4e0', 3) +
    line(ground('M40 0V46M40 52V100'), '#e8c060', 4) +
    zebra +
    // Wet asphalt: shop windows, brake lights and lamps swim in it.
    blur(
      8,
      ...many(16, i => {
        const [x, y] = cam.at(-6 + (i % 4) * 4, 0, 1 + Math.floor(i / 4) * 8)
        return oval(
          x,
          y,
          20 + (i % 3) * 12,
          46,
          ['#ffb04a', '#ff5a5a', '#5ac8ff', '#ffe08a'][i % 4]!,
          'opacity=".34"',
        )
      })
        .split('/>')
        .filter(Boolean)
        .map(s => `${s}/>`),
    ) +
    cab(-3.2, 15.5, '#f4b82a') +
    cab(3, 20, '#c8d0e8') +
    cab(-3.2, 23, '#e8a020') +
    cab(3.1, 2.2, '#f4b82a') +
    crowd
      .sort((a, b) => b[1] - a[1])
      .map(([x, z]) => umbrella(x, z, ['#23274e', '#2a2c56', '#1c2046'][Math.floor(r() * 3)]!))
      .join('') +
    (() => {
      const [x, y] = cam.at(2.3, 1.9, 11.4)
      return glow(x, y, 190, '#ffd84a', 0.75) + umbrella(2.3, 11.4, '#ffcb1f', 1.7)
    })() +
    rain(5, 150, 0.16, 0.5) +
    // ---- the pane: drops, a warm reflection, the frame ----
    shape(
      poly([
        [0, 0],
        [330, 0],
        [110, 540],
        [0, 540],
      ]),
      '#ffd890',
      'opacity=".08"',
    ) +
    scatter(8, 90, q => {
      const [x, y, s] = [q() * W, q() * 420, 1.6 + q() ** 3 * 6]
      return (
        shape(
          `M${x} ${y - s * 1.8}q${s * 1.3} ${s * 1.9} 0 ${s * 2.8}q${-s * 1.3} ${-s * 0.9} 0 ${-s * 2.8}Z`,
          '#e8f0ff',
          'opacity=".55"',
        ) + oval(x - s * 0.2, y, s * 0.2, s * 0.3, '#ffffff')
      )
    }) +
    lit(room, 2.4, rect(916, -10, 60, 440, linear(916, 0, 960, 0, [0, '#e8d8c8'], [1, '#8a7a8a']))) +
    lit(
      room,
      3,
      shape(
        soft('-20,428! 300,420 700,420 980,428! 980,560! -20,560!'),
        linear(0, 420, 0, H, [0, '#fff0dc'], [0.3, '#d8b8a0'], [1, '#6a4a5c']),
      ),
    ) +
    clip(
      'M0 420H960V540H0Z',
      many(6, i =>
        line(`M-10 ${444 + i * 18}Q480 ${438 + i * 19} 970 ${446 + i * 18}`, '#a88878', 1.6, 'opacity=".4"'),
      ),
    ) +
    horn +
    // A mug, a napkin with a note to oneself.
    group(
      'translate(800 446)',
      blur(6, oval(16, 46, 70, 11, '#2a1434', 'opacity=".55"')),
      lit(
        room,
        2.4,
        shape(
          soft('-42,-56! 42,-56! 38,30 26,46 -26,46 -38,30'),
          linear(-42, 0, 42, 0, [0, '#ff8a6a'], [0.5, '#d8443c'], [1, '#7a1c34']),
        ),
        line('M40-34Q78-40 72-6T36 20', '#c83a38', 11),
      ),
      oval(0, -56, 42, 10, '#ffb0a0') + oval(0, -55, 35, 7, '#4a2024'),
      blur(5, line('M-10-70q-12-18 2-34t-2-36M14-68q-8-18 4-32t0-32', '#ffffff', 7, 'opacity=".4"')),
    ) +
    vignette(0.48, '#060a28')
  )
}
