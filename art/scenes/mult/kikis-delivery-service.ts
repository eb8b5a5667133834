import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  fog,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, type Spot, tile } from '../room.ts'
import { crown, fade, scatter } from '../toon.ts'

const sunny: Lamp = { from: [-0.55, -0.83], rim: '#fffbe0', shade: '#2a2a6a', edge: 1, depth: 0.45 }

// From sixty metres above the roofs one looks down to the harbour and out to sea.
const cam = camera({ eye: [0, 62, 0], tilt: 15.4, zoom: 0.92 })
const spots = (color: string, ...at: Spot[]) => shape(cam.flat(...at), color)

/** A house with a pitched roof whose ridge runs across the view (`along`) or towards us; `y` is its foot on the slope. */
const house = (
  x: number,
  y: number,
  z: number,
  w: number,
  d: number,
  h: number,
  roof: string,
  wall: string,
  along: boolean,
) => {
  const [l, r, n, f, t] = [x - w / 2, x + w / 2, z - d / 2, z + d / 2, y + h],
    up = t + (along ? d : w) * 0.46,
    shade = mix(wall, '#7a6aa8', 0.42),
    side = x > 0 ? l : r, // the side wall that shows
    lean = 0.7, // how far the eaves stand out
    windows = (on: (d: string) => string, wide: number, c: string) => {
      let d = ''
      for (let row = 0; row * 3.4 + 2.4 < h; row++)
        for (let i = 0; i < Math.floor(wide / 3); i++) d += tile(1 + i * 3, 1.2 + row * 3.4, 1.3, 1.7)
      return shape(on(d), c)
    }
  const walls =
    spots(x > 0 ? wall : shade, [side, y, n], [side, y, f], [side, t, f], [side, t, n]) +
    windows(x > 0 ? cam.leftWall(l, t, n) : cam.rightWall(r, t, f), d, '#5a6a9a') +
    spots(wall, [l, y, n], [r, y, n], [r, t, n], [l, t, n]) +
    windows(cam.wall(n, t, l), w, '#4a5f9a')
  const chimney = cam.box([x + w * 0.2, up - 1.6, z + d * 0.1], [1.4, 3.2, 1.4], '#c88a70')
  return along
    ? spots(
        dark(roof, 0.2),
        [l, up, z],
        [r, up, z],
        [r + lean, t - lean, f + lean],
        [l - lean, t - lean, f + lean],
      ) +
        walls +
        spots(x > 0 ? wall : shade, [side, t, n], [side, t, f], [side, up, z]) +
        spots(
          light(roof, 0.1),
          [l - lean, up, z],
          [r + lean, up, z],
          [r + lean, t - lean, n - lean],
          [l - lean, t - lean, n - lean],
        ) +
        spots(
          light(roof, 0.4),
          [l - lean, up, z],
          [r + lean, up, z],
          [r + lean, up - 0.5, z - 0.6],
          [l - lean, up - 0.5, z - 0.6],
        ) +
        chimney
    : walls +
        spots(wall, [l, t, n], [r, t, n], [x, up, n]) +
        shape(cam.wall(n, up, x)(disc(0, (up - t) * 0.62, 0.8)), '#4a5f9a') +
        [r, l]
          .sort((a, b) => Math.abs(b) - Math.abs(a))
          .map(e =>
            spots(
              e < x ? light(roof, 0.16) : dark(roof, 0.22),
              [x, up, n - lean],
              [x, up, f + lean],
              [e + Math.sign(e - x) * lean, t - lean, f + lean],
              [e + Math.sign(e - x) * lean, t - lean, n - lean],
            ),
          )
          .join('') +
        chimney
}

/** A fresh morning high above a harbour town of red roofs: a girl in a dark dress with a huge red bow rides a broom out to sea, a radio on its stick, a parcel on a string; her black cat clings to the twigs and gulls keep her company. */
export default function firstDelivery(): string {
  const r = dice(31),
    ground = (z: number) => Math.max(0, (150 - z) * 0.13), // the town lies on a slope
    roofs = ['#d8583a', '#e8744a', '#c84a3a', '#e0844a', '#b84c44'],
    walls = ['#fff4dc', '#ffe6c0', '#fffaf0', '#f8d8c0', '#f0e8e0']

  const clock = (() => {
    const [x, y, z] = [46, ground(104), 104],
      face = cam.wall(z - 4, y + 34, x - 4)
    return (
      cam.box([x, y, z], [8, 34, 8], '#f4dcb8') +
      shape(
        face(tile(1.4, 14, 1.2, 5) + tile(5.4, 14, 1.2, 5) + tile(1.4, 24, 1.2, 5) + tile(5.4, 24, 1.2, 5)),
        '#6a5a8a',
      ) +
      shape(face(disc(4, 6, 3.2)), '#fffdf4') +
      line(face('M4 6V3.6M4 6H5.8'), '#3a2a5a', 2) +
      spots('#3f8a8a', [x - 5, y + 34, z + 5], [x - 5, y + 34, z - 5], [x, y + 52, z]) +
      spots('#5fb0a8', [x - 5, y + 34, z - 5], [x + 5, y + 34, z - 5], [x, y + 52, z]) +
      line(`M${cam.at(x, y + 51, z).join(' ')}V${cam.at(x, y + 54, z)[1]}`, '#e8b84a', 2.4)
    )
  })()
  const quarter = many(12, row => {
    const z = 186 - row * 12.4,
      y = ground(z),
      count = 2 + Math.ceil((z * 1.16) / 12)
    // Outer houses first, so that the nearer side walls cover the farther ones.
    // The church stands between the rows.
    return (
      (row === 7 ? clock : '') +
      Array.from({ length: count }, (_, i) => (i - (count - 1) / 2) * 12.6 + (r() - 0.5) * 2)
        .sort((a, b) => Math.abs(b) - Math.abs(a))
        .map(x => {
          const q = r()
          if (q < 0.1) {
            const [px, py] = cam.at(x, y + 3, z),
              s = cam.size(x, y, z)
            return crown(Math.round(x * 7 + z), px, py, s * 11, s * 9, '#4f9a5a')
          }
          return house(
            x,
            y,
            z,
            8.4 + r() * 2.6,
            8 + r() * 2,
            5 + r() * 5,
            roofs[Math.floor(r() * 5)]!,
            walls[Math.floor(r() * 5)]!,
            r() < 0.55,
          )
        })
        .join('')
    )
  })
  const boat = (x: number, z: number, c: string) => {
    const [px, py] = cam.at(x, 0, z),
      s = cam.size(x, 0, z) * 6
    return group(
      `translate(${px} ${py}) scale(${(s / 20).toFixed(3)})`,
      oval(2, 4, 17, 3, '#1f6a9a', 'opacity=".5"'),
      shape('M-14-2H14L9 5H-10Z', '#fffaf0'),
      shape('M0-4V-34L15-5Z', c),
      shape('M-2-5V-28L-12-5Z', light(c, 0.5)),
    )
  }

  // ---- the girl, from the side and a little from behind; the stick runs from left to right under her ----
  const dress = '#2c2a52',
    skin = '#f4c4a0',
    hair = '#3a2430',
    red = '#e8303f'
  const cat =
    lit(
      sunny,
      1.8,
      limb('-20,-6 -44,-18 -50,-46 -38,-62', [11, 10, 8, 5], '#24203a'),
      shape(soft('-24,4! -28,-26 -10,-44 14,-40 24,-18 22,4!'), '#24203a'),
      shape(
        soft('-22,-52! -26,-78 -20,-84! -6,-70 10,-70! 24,-84 28,-78! 26,-52 18,-38 2,-34 -14,-38'),
        '#24203a',
      ),
    ) +
    oval(-8, -55, 8, 9, '#fffdf4') +
    oval(12, -55, 8, 9, '#fffdf4') +
    oval(-6, -55, 3, 5, '#1a1020') +
    oval(14, -55, 3, 5, '#1a1020') +
    oval(3, -45, 2.4, 1.8, '#f08aa0') +
    lit(sunny, 1.4, limb('10,-14 20,0', [10, 8], '#24203a'))
  const broom =
    lit(
      sunny,
      2,
      shape(
        soft('-150,10! -190,-14 -262,-26 -318,-10! -300,4 -324,14! -296,24 -316,40! -250,46 -190,32!'),
        '#d8a048',
      ),
    ) +
    many(12, i =>
      line(
        `M-158 ${12 + (i - 6) * 0.8}Q-220 ${14 + (i - 6) * 6} ${-300 + (i % 3) * 8} ${14 + (i - 6) * 4.6}`,
        i % 2 ? '#f4cc78' : '#a86a34',
        2.2,
      ),
    ) +
    rect(-178, -6, 9, 36, '#c83a3f', 'rx="3"') +
    rect(-192, -9, 8, 42, '#c83a3f', 'rx="3"') +
    lit(sunny, 1.6, line('M-170 12L236-6', '#9a5c34', 11)) +
    line('M-168 9L234-9', '#d89a60', 2.6)
  const radio = group(
    'translate(184 8) rotate(6)',
    line('M-26 6Q-24-18 0-18T26 6', '#7a4434', 4),
    lit(sunny, 1.8, rect(-34, 4, 68, 44, '#e8483f', 'rx="7"')),
    oval(-13, 26, 14, 14, '#fff0d0'),
    many(3, i => line(`M${-22 + i * 2} ${20 + i * 6}H${-4 - i * 2}`, '#8a4a3a', 2)),
    rect(8, 13, 20, 8, '#fff0d0', 'rx="2"'),
    oval(13, 34, 5, 5, '#ffd04a'),
    oval(25, 34, 4, 4, '#ffd04a'),
    line('M28 4L52-30', '#d8dce8', 2.4),
  )
  const parcel = group(
    'translate(112 4) rotate(-5)',
    line('M0 0V40', '#fff0d0', 2.6),
    lit(sunny, 2, rect(-34, 40, 68, 54, '#d8a468', 'rx="3"')),
    line('M0 40V94M-34 66H34', '#c83a4a', 4.4),
    shape(soft('0,40! -20,24 -26,36 -14,44') + soft('0,40! 20,24 26,36 14,44'), '#c83a4a'),
  )
  const girl =
    // Far leg, then the dress full of wind.
    lit(
      sunny,
      2,
      limb('30,26 72,76 26,122', [26, 20, 13], dark(skin, 0.22)),
      shape(soft('12,112! 32,110! 42,126 30,140 -6,142 -4,130'), dark(red, 0.25)),
    ) +
    parcel +
    lit(
      sunny,
      2.6,
      limb('20,26 54,84 -4,118', [30, 22, 14], skin),
      shape(soft('-14,104! 6,108! 12,130 -4,142 -36,136 -32,124'), red),
      shape(
        soft(
          '2,-96! 34,-98! 50,-60 48,-16 66,26 74,58! 40,66 14,48 -30,58 -72,44 -122,58! -98,20 -46,-2 -22,-34 -14,-70',
        ),
        linear(-60, -90, 60, 60, [0, '#4a4684'], [0.5, dress], [1, '#1c1a3e']),
      ),
    ) +
    line(
      'M24-30Q20 20 44 60M8-26Q-10 20-34 54M-10-20Q-50 16-96 40M40-20Q52 20 66 50',
      '#15132f',
      2.6,
      'opacity=".6"',
    ) +
    // The bag on its strap.
    line('M6-92Q40-40 20-6', '#b8683a', 6) +
    lit(sunny, 1.8, shape(soft('-20,-14! 26,-18! 32,12 26,26! -16,28! -24,8'), '#e8924a')) +
    line('M-20-2Q4 8 30-4', '#a85a2c', 3) +
    lit(
      sunny,
      2,
      limb('20,-84 62,-46 104,-8', [28, 23, 17], dress),
      shape(soft('98,-16 112,-18 122,-8 118,6 104,8 96,-2'), skin),
    ) +
    line('M108-14L112-2M115-13L118-1', dark(skin, 0.4), 1.4) +
    // Head turned to the sea: hair, an ear, the line of a cheek.
    lit(
      sunny,
      2.2,
      limb('16,-92 18,-112', [17, 16], dark(skin, 0.15)),
      shape(soft('20,-176 46,-166 58,-144 56,-126 46,-112 24,-104 4,-110'), skin),
      shape(
        soft(
          '-30,-136 -26,-168 0,-188 30,-186 52,-166 55,-146! 46,-152 40,-144! 38,-126 30,-106! 24,-112 18,-104 8,-98! 2,-110 -6,-100! -14,-110 -26,-108!',
        ),
        linear(-20, -190, 30, -100, [0, '#7a4a4c'], [0.5, hair], [1, '#20121f']),
      ),
    ) +
    line('M50-128Q53-125 50-122', '#c07a6a', 2) +
    line('M-16-168Q-20-140-14-116M0-178Q-4-140 2-108M16-180Q18-140 16-114', '#8a5a5a', 2, 'opacity=".5"') +
    lit(
      sunny,
      2.2,
      shape(soft('4,-184! -40,-236 -74,-232 -84,-200 -70,-176 -34,-172!'), red),
      shape(soft('10,-186! 40,-240 76,-240 90,-210 76,-182 42,-176!'), red),
      shape(soft('-6,-180! -34,-150 -52,-146! -40,-166 -16,-186!'), dark(red, 0.2)),
      oval(6, -184, 15, 14, light(red, 0.14)),
    ) +
    line(
      'M-4-188Q-40-200-64-218M16-190Q44-204 68-222M-8-180Q-40-182-62-190M20-182Q46-186 70-196',
      '#9a1430',
      3,
      'opacity=".7"',
    )

  const gull = (x: number, y: number, s: number, up: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      lit(
        sunny,
        1.6,
        shape(soft(`-6,2! -30,${-20 * up} -74,${-26 * up - 4}! -44,${-6 * up} -14,10!`), '#ffffff'),
        shape(soft(`8,2! 34,${-24 * up} 80,${-24 * up - 8}! 46,${-6 * up} 16,10!`), '#f0f4fc'),
        shape(soft('-26,8! -8,-2 18,-4 34,2 42,4! 32,10 10,14 -8,12'), '#ffffff'),
      ),
      shape(`M-74 ${-26 * up - 4}l16 1 2 6ZM80 ${-24 * up - 8}l-16 2-2 7Z`, '#4a4a6a'),
      shape('M40 3l10 2-10 3Z', '#f0a03a'),
      oval(32, 2, 1.8, 1.8, '#1a1020'),
    )
  const horizon = cam.at(0, 0, 9000)[1]
  return (
    sky([0, '#6ab8f0'], [0.1, '#d8f0f4']) +
    rect(0, horizon, 960, 560, linear(0, horizon, 0, 330, [0, '#9ae0e8'], [0.3, '#3fb4d0'], [1, '#1f86b8'])) +
    cloud(220, horizon + 4, 300, '#ffffff', '#b8d8f0', 4) +
    cloud(720, horizon + 4, 380, '#ffffff', '#b8d8f0', 9) +
    scatter(5, 120, q => {
      const t = q() ** 1.7
      return oval(
        q() * 960,
        horizon + 6 + t * 230,
        4 + t * 26,
        0.8 + t * 1.8,
        '#ffffff',
        `opacity="${(0.25 + q() * 0.4).toFixed(2)}"`,
      )
    }) +
    // A headland with a lighthouse, boats.
    shape(
      soft(
        `690,${horizon + 64}! 760,${horizon + 36} 860,${horizon + 26} 980,${horizon + 20}! 980,${horizon + 80}! 840,${horizon + 76}`,
      ),
      '#5aa868',
    ) +
    rect(742, horizon + 8, 9, 34, '#ffffff') +
    rect(741, horizon + 16, 11, 7, '#e8483f') +
    [
      [-120, 420, '#ffffff'],
      [-40, 520, '#ffd86a'],
      [60, 380, '#ff9a7a'],
      [-70, 300, '#ffffff'],
      [96, 290, '#ffd86a'],
      [10, 262, '#ffffff'],
    ]
      .map(([x, z, c]) => boat(x as number, z as number, c as string))
      .join('') +
    // Quay, streets, houses down the slope.
    spots('#e8d4b8', [-400, 0, 200], [400, 0, 200], [400, 0, 150], [-400, 0, 150]) +
    spots('#d8b898', [-400, 0, 150], [400, 0, 150], [400, ground(20), 20], [-400, ground(20), 20]) +
    quarter +
    fog(horizon + 120, 60, '#e0f8fc', 0.25) +
    // Her shadow runs over the roofs.
    blur(
      9,
      fade(
        0.4,
        group(
          'translate(560 486) scale(.62 .2) rotate(-4)',
          limb('-300,0 200,0', [60, 14], '#1c1a4a'),
          oval(0, -20, 90, 90, '#1c1a4a'),
        ),
      ),
    ) +
    gull(236, 74, 0.5, 1) +
    gull(640, 118, 0.56, -0.7) +
    gull(120, 120, 0.7, 0.8) +
    group(
      'translate(440 286) rotate(-9) scale(1.06)',
      broom,
      group('translate(-128 10) rotate(8)', cat),
      radio,
      girl,
    ) +
    vignette(0.35, '#1a2a6a')
  )
}
