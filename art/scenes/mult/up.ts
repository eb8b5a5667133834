import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  fog,
  foliage,
  frond,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { camera, type Sheet, tile } from '../room.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const day: Lamp = { from: [0.6, -0.8], rim: '#fff8d0', shade: '#2a3a7a', edge: 1, depth: 0.45 }

/** Across a high plateau an old man with a stick and a stout boy with a rucksack pull a whole wooden house behind them on a garden hose; it floats under a cloud of coloured balloons. In the haze a waterfall drops from a flat-topped mountain. */
export default function houseOnALead(): string {
  const r = dice(2009)
  // ---- the house, seen a little from below; its foundations hang in the air ----
  const cam = camera({
    eye: [-5.2, -3.4, -15],
    turn: 14,
    tilt: -4,
    zoom: 1.12,
    shades: { top: 0.2, left: -0.12, right: 0.06, bottom: -0.5 },
  })
  const boards = (w: number, h: number, c: string) => (on: Sheet) =>
    many(Math.floor(h / 0.22), i => line(on(`M0 ${(i + 1) * 0.22}H${w}`), dark(c, 0.2), 1.4, 'opacity=".6"'))
  const window = (on: Sheet, x: number, y: number, w = 0.8, h = 1) =>
    shape(on(tile(x - 0.09, y - 0.09, w + 0.18, h + 0.18)), '#ffffff') +
    shape(on(tile(x, y, w, h)), '#7ac0e8') +
    shape(on(`M${x} ${y + h}L${x + w * 0.5} ${y}H${x + w * 0.8}L${x + w * 0.3} ${y + h}Z`), '#dff4ff') +
    line(on(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h / 2}H${x + w}`), '#ffffff', 3)
  const wall = '#f2b8a0',
    upper = '#8ac8b8',
    roofC = '#6a5aa0'
  const gable = (z: number) => cam.flat([-1.5, 4.5, z], [1.5, 4.5, z], [0, 6.3, z])
  // Seen from below, so what is higher comes first.
  const house =
    cam.box([1.1, 4.6, 0.8], [0.5, 2, 0.5], '#c8644a') +
    shape(gable(-1.15), '#ffe0a0') +
    shape(
      cam.flat([-1.8, 4.3, -1.4], [0.05, 6.55, -1.4], [0.05, 6.55, 1.9], [-1.8, 4.3, 1.9]),
      dark(roofC, 0.2),
    ) +
    shape(cam.flat([1.95, 4.3, -1.4], [0.05, 6.55, -1.4], [0.05, 6.55, 1.9], [1.95, 4.3, 1.9]), roofC) +
    line(
      `M${cam.at(-1.8, 4.3, -1.4).join(' ')}L${cam.at(0.05, 6.55, -1.4).join(' ')}L${cam.at(1.95, 4.3, -1.4).join(' ')}`,
      '#ffffff',
      6,
    ) +
    cam.box([0.1, 2.74, 0.3], [3, 1.8, 3], upper, {
      front: on =>
        boards(3, 1.8, upper)(on) + window(on, 0.45, 0.5, 0.76, 0.9) + window(on, 1.75, 0.5, 0.76, 0.9),
      left: boards(3, 1.8, upper),
      right: on => boards(3, 1.8, upper)(on) + window(on, 1.1, 0.5, 0.76, 0.9),
    }) +
    shape(cam.flat([-2.4, 2.6, -2.2], [2.5, 2.6, -2.2], [2.2, 3.2, -1.4], [-2.1, 3.2, -1.4]), '#8a78c0') +
    cam.box([0.1, 0.24, 0.2], [4.2, 2.5, 3.5], wall, {
      front: on =>
        boards(4.2, 2.5, wall)(on) +
        window(on, 0.4, 0.7) +
        window(on, 3, 0.7) +
        shape(on(tile(1.7, 0.5, 0.84, 2)), '#ffffff') +
        shape(on(tile(1.78, 0.58, 0.68, 1.92)), '#c8443c') +
        shape(on(tile(1.92, 0.74, 0.4, 0.5)), '#ffe8a0'),
      left: on => boards(3.5, 2.5, wall)(on) + window(on, 0.6, 0.7) + window(on, 2.1, 0.7),
      right: on => boards(3.5, 2.5, wall)(on) + window(on, 0.6, 0.7) + window(on, 2.1, 0.7),
    }) +
    cam.box([0, 0, 0], [4.8, 0.24, 4.3], '#fff0dc') +
    [-2.2, -0.8, 0.9, 2.3]
      .map(x => line(`M${cam.at(x, 0.24, -2.05).join(' ')}L${cam.at(x, 2.6, -2.05).join(' ')}`, '#ffffff', 6))
      .join('') +
    line(
      `M${cam.at(-2.3, 0.95, -2.08).join(' ')}L${cam.at(-0.8, 0.95, -2.08).join(' ')}M${cam.at(0.9, 0.95, -2.08).join(' ')}L${cam.at(2.3, 0.95, -2.08).join(' ')}`,
      '#ffffff',
      4,
    ) +
    // Earth that came along.
    shape(
      cam.flat(
        [-2.4, 0, -2.1],
        [2.4, 0, -2.1],
        [1.7, -0.7, -1.6],
        [0.6, -0.3, -1.9],
        [-0.4, -0.9, -1.7],
        [-1.6, -0.35, -1.8],
      ),
      '#7a5038',
    ) +
    shape(cam.flat([2.4, 0, -2.1], [2.4, 0, 2], [1.8, -0.5, 0.6], [1.7, -0.7, -1.6]), '#5a3a34')
  // The whole house, moved to its place over the plateau.
  const k = 0.43,
    place = ([x, y]: [number, number, 1?]): [number, number] => [52 + x * k, 314 + y * k],
    [cx, cy] = place(cam.at(1.1, 6.6, 0.8))

  // ---- the balloons: a ball of them, the near ones last; every string leads down the chimney ----
  const tones = ['#ff5a5a', '#ff9a2e', '#ffd23a', '#5ac85a', '#3aa8f0', '#8a6af0', '#ff7ab8', '#3ac8c0']
  const bunch: [number, number, number, number][] = []
  for (let i = 0; i < 190; i++) {
    const a = r() * 6.283,
      u = r() * 2 - 1,
      d = Math.cbrt(r()) * 1,
      q = Math.sqrt(1 - u * u)
    bunch.push([cx - 6 + Math.cos(a) * q * d * 140, cy - 92 + u * d * 76, Math.sin(a) * q * d, i])
  }
  bunch.sort((a, b) => a[2] - b[2])
  const balloons =
    bunch
      .filter((_, i) => i % 3 === 0)
      .map(([x, y]) =>
        line(
          `M${x.toFixed(0)} ${(y + 14).toFixed(0)}Q${((x + cx) / 2).toFixed(0)} ${((y + cy) / 2 + 20).toFixed(0)} ${cx.toFixed(0)} ${cy.toFixed(0)}`,
          '#f4f8ff',
          1,
          'opacity=".7"',
        ),
      )
      .join('') +
    bunch
      .map(([x, y, z, i]) => {
        const s = 11.5 + z * 3.6,
          c = tones[(i * 5) % 8]!
        return (
          oval(
            x,
            y,
            s,
            s * 1.18,
            radial(x + s * 0.3, y - s * 0.5, s * 1.7, [0, light(c, 0.55)], [0.45, c], [1, dark(c, 0.42)]),
          ) + oval(x + s * 0.34, y - s * 0.5, s * 0.18, s * 0.28, '#ffffff', 'opacity=".85"')
        )
      })
      .join('')

  // ---- the two who pull ----
  const skin = '#f2c4a0'
  const old = group(
    'translate(752 470) scale(1.12)',
    blur(4, oval(0, 2, 44, 6, '#2a4a3a', 'opacity=".5"')),
    lit(
      day,
      1.8,
      limb('-8,-52 -26,-26 -34,-4', [20, 16, 13], '#4a4458') +
        limb('6,-52 20,-28 16,-4', [21, 17, 13], '#565068'),
      shape(soft('-46,4 -40,-8 -24,-6 -20,4') + soft('6,4 8,-8 26,-8 34,4'), '#2a2434'),
      shape(soft('-26,-48! -28,-92 -14,-116 14,-118 26,-96 22,-48! 0,-42'), '#7a5a44'),
      shape(soft('12,-116! 24,-96 22,-48! 10,-46 12,-80'), '#f4f0e8'),
      limb('4,-108 28,-84 48,-70', [17, 15, 12], '#7a5a44'),
      oval(52, -68, 7, 7, skin),
      // A square head, square glasses, white hair at the sides.
      rect(-14, -160, 42, 42, skin, 'rx="11"'),
      shape(soft('-18,-124! -20,-152 -8,-164 0,-162 -4,-148 -4,-130! -10,-122'), '#f4f6fa'),
      oval(32, -138, 8, 8, '#e8a088'),
    ),
    rect(8, -149, 17, 14, '#ffffff', 'stroke="#a8783a" stroke-width="2.6" rx="7" fill-opacity=".6"'),
    oval(19, -142, 2.2, 2.6, '#2a2434'),
    line('M6-154L26-157', '#f4f6fa', 5) + line('M14-127L26-128', '#8a4a44', 2.6),
    line('M54-72L66 0', '#8a5a34', 5) +
      [
        [58, 1],
        [66, 2],
        [74, 1],
      ]
        .map(([x, y]) => oval(x!, y!, 5.4, 5.4, '#c8e04a'))
        .join(''),
  )
  const boy = group(
    'translate(868 484) scale(1.04)',
    blur(4, oval(0, 2, 44, 6, '#2a4a3a', 'opacity=".5"')),
    lit(
      day,
      1.8,
      limb('-10,-38 -24,-20 -26,-4', [19, 16, 14], skin) + limb('8,-38 20,-20 24,-4', [19, 16, 14], skin),
      shape(soft('-38,4 -32,-10 -14,-8 -12,4') + soft('12,4 14,-10 32,-10 40,4'), '#7a4a30'),
      // A rucksack taller than its owner.
      shape(soft('-62,-36! -66,-96 -54,-126 -24,-124 -18,-90 -22,-36!'), '#5a8a4a'),
      rect(-64, -142, 48, 19, '#d8a04a', 'rx="9"'),
      shape(soft('-30,-34! -36,-70 -20,-98 16,-98 32,-70 26,-34! 0,-26'), '#5a9ac0'),
      shape(soft('-30,-44! 28,-44! 26,-26 -28,-26'), '#c8a46a'),
      limb('10,-88 34,-74 44,-96', [15, 13, 11], '#5a9ac0'),
      oval(46, -102, 7, 7, skin),
      shape(soft('-26,-112 -24,-138 0,-152 24,-138 28,-114 14,-94 -12,-94'), skin),
      shape(soft('-28,-126! -22,-152 4,-162 28,-148 30,-132! 44,-128 40,-122 -26,-122'), '#e8583a'),
    ),
    shape('M-4-96L16-96L4-78Z', '#ffe08a'),
    line('M-24-92L22-48', '#8a5a34', 7),
    [0, 1, 2, 3]
      .map(i => oval(-12 + i * 8, -80 + i * 8, 3.4, 3.4, ['#ff5a5a', '#3aa8f0', '#ffffff', '#5ac85a'][i]!))
      .join(''),
    oval(14, -116, 2.4, 3, '#2a2434') + line('M10-104Q16-100 21-105', '#8a4a44', 2.4),
    line('M-58-140V-196', '#8a5a34', 3) + shape('M-58-196L-26-186L-58-176Z', '#ff5a5a'),
  )
  const [px, py] = place(cam.at(1.6, 0.2, -2))
  const hose = `M${px} ${py}C${px + 20} ${py + 70} ${px + 90} 470 560 462S700 420 742 396M742 396Q800 428 850 424`

  // ---- the land: table mountain with its fall, jungle, the bare plateau ----
  const mesa = soft('560,330! 586,236 600,196! 640,186 760,178 900,184! 920,230 960,330!')
  return (
    sky([0, '#2f88dc'], [0.4, '#8ad0f4'], [0.62, '#f4f0d0']) +
    sun(892, 74, 34, '#ffffff', '#fff4c0') +
    cloud(110, 130, 300, '#ffffff', '#b8d8f4', 4) +
    cloud(700, 140, 230, '#ffffff', '#c8e0f4', 9) +
    cloud(60, 330, 260, '#ffffff', '#c8e0f4', 12) +
    rough(
      { grain: [20, 80], height: 0.35, from: 320 },
      shape(mesa, linear(0, 180, 0, 330, [0, '#c8a0a0'], [1, '#a8a8c8'])),
    ) +
    shape(soft('594,204! 640,180 760,170 900,178! 914,196! 860,190 760,186 660,194'), '#7ab878') +
    blur(2, shape(soft('716,184! 738,183! 742,260 752,336! 700,336! 710,260'), '#ffffff', 'opacity=".9"')) +
    fog(326, 50, '#ffffff', 0.85) +
    rect(0, 366, W, 100, linear(0, 366, 0, 460, [0, '#6ab080'], [1, '#a8cc88'])) +
    many(26, i =>
      foliage(
        i * 39 - 10,
        362 + (i % 3) * 7,
        40,
        26 + r() * 9,
        ['#5aa878', '#6ab070', '#4a9a78'][i % 3]!,
        i,
        1,
      ),
    ) +
    fog(372, 22, '#f4fff0', 0.5) +
    lit(
      { ...day, depth: 0.3 },
      3,
      rough(
        { grain: [140, 26], height: 0.35, from: 300 },
        shape(
          soft('-20,470! 160,448 340,456 520,446 700,452 860,462 980,458! 980,560! -20,560!'),
          linear(0, 446, 0, H, [0, '#e8cf9a'], [0.5, '#b89070'], [1, '#6a5a5a']),
        ),
      ),
    ) +
    blur(12, oval(310, 500, 130, 14, '#3a3a5a', 'opacity=".42"')) +
    group(`translate(52 314) scale(${k})`, house) +
    balloons +
    line(hose, '#1f6a34', 7) +
    line(hose, '#5ac85a', 3) +
    boy +
    old +
    many(4, i =>
      frond(-30 + i * 22, 566, 100 + (i % 3) * 30, -96 + i * 13, ['#2f7a54', '#3f8a5a'][i % 2]!, 12),
    ) +
    grass(6, 556, 34, '#4a7a4a', 90).replace(/<rect[^>]*>/, '') +
    // A bird as tall as a man, all colours, thinks itself unseen.
    group(
      'translate(96 462) scale(.72)',
      line('M-6 0V-44M8 0V-44', '#5a6a8a', 5),
      lit(
        day,
        2,
        shape(soft('-60,-70! -26,-96 14,-96 30,-70 14,-42 -22,-42 -80,-30!'), '#3a7ae0'),
        limb('16,-84 34,-130 28,-170', [24, 14, 11], '#ff5aa8'),
        shape(soft('18,-176 26,-190 42,-188 48,-176 36,-166'), '#ff9a2e'),
      ),
      shape('M44-182L72-172L44-168Z', '#ffd23a'),
      oval(36, -178, 2.6, 3, '#1a1430'),
      line('M24-188q-10-16-2-22M30-190q0-16 8-20', '#8a6af0', 4),
    ) +
    scatter(4, 16, q => oval(q() * W, q() * 420, 1.4 + q() * 2, 1.4 + q() * 2, '#ffffff', 'opacity=".7"')) +
    glow(892, 74, 200, '#fff8d8', 0.35) +
    vignette(0.26, '#1a3a7a')
  )
}
