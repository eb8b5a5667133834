import { actor, type Lamp, lit, pose } from '../actors.ts'
import { hand } from '../bodies.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, joints, type Sheet, tile } from '../room.ts'
import { blend } from '../surface.ts'

/** The rush of a great Brazilian station hall, sun in dusty shafts: at a little table an elderly woman writes letters for a queue of travellers, a boy with a wooden top waits beside her. */
export default function lettersForSale(): string {
  const r = dice(209),
    lamp: Lamp = {
      from: [-0.55, -0.84],
      rim: '#fff0b8',
      shade: '#3a1c30',
      depth: 0.55,
      edge: 0.95,
      fine: 0.5,
    },
    cam = camera({ eye: [0, 1.5, 0], tilt: -4 }),
    stone = '#d8a05c'
  // ---- hall: pillars in two rows, arched windows high on the left, a clock over the platforms ----
  const [, fy] = cam.at(0, 0, 46),
    arch = (x: number, y: number, w: number, h: number) =>
      `M${x} ${y + h}V${y + w / 2}C${x} ${y - w * 0.16} ${x + w} ${y - w * 0.16} ${x + w} ${y + w / 2}V${y + h}Z`
  const windows = (on: Sheet) =>
    many(
      7,
      i =>
        shape(on(arch(1.4 + i * 6, 0.8, 3.6, 4.6)), '#fffbe0') +
        line(
          on(`M${3.2 + i * 6} .9V5.4M${1.4 + i * 6} 2.9H${5 + i * 6}M${1.4 + i * 6} 4.2H${5 + i * 6}`),
          '#c88a4c',
          2,
        ),
    )
  const pillar = (x: number, z: number) =>
    cam.box([x, 0, z], [1.1, 8.6, 1.1], stone, {
      front: on => line(on('M.2 .3V8.4M.55 .3V8.4M.9 .3V8.4'), dark(stone, 0.3), 1.4, 'opacity=".5"'),
    }) + cam.box([x, 0, z], [1.4, 0.9, 1.4], '#3a7a70')
  const hall =
    rect(0, 0, W, 540, '#b8743c') +
    shape(
      cam.leftWall(-9, 10.4, 0.3)(tile(0, 0, 46, 10.4)),
      linear(0, 0, 420, 0, [0, '#a8643c'], [1, '#f0c078']),
    ) +
    windows(cam.leftWall(-9, 10.2, 0.3)) +
    shape(
      cam.rightWall(9, 10.4, 46)(tile(0, 0, 45.7, 10.4)),
      linear(540, 0, W, 0, [0, '#e8b068'], [1, '#7a4838']),
    ) +
    many(
      7,
      i =>
        shape(cam.rightWall(9, 10.2, 46)(arch(1.4 + i * 6, 5, 3.6, 5.2)), '#5a3440') +
        shape(cam.rightWall(9, 10.2, 46)(tile(1.6 + i * 6, 7, 3.2, 0.7)), i % 2 ? '#3a9a88' : '#e8c04a'),
    ) +
    shape(
      cam.sheet([-9, 10.4, 46], [1, 0, 0], [0, 0, -1])(tile(0, 0, 18, 45)),
      linear(0, 0, 0, fy, [0, '#6a3c34'], [1, '#e8b070']),
    ) +
    many(9, i =>
      shape(cam.sheet([-9, 10.3, 46], [1, 0, 0], [0, 0, -1])(tile(0, i * 5, 18, 0.5)), '#8a5040'),
    ) +
    (() => {
      const end = cam.wall(46, 10.4, -9)
      return (
        shape(end(tile(0, 0, 18, 10.4)), '#ffdc98') +
        many(4, i => shape(end(arch(1 + i * 4.2, 4, 3.4, 6.4)), '#fffbe8')) +
        (([x, y]) =>
          oval(x!, y!, 22, 22, '#3a2430') +
          oval(x!, y!, 18, 18, '#fffbe8') +
          line(`M${x} ${y! - 12}V${y}L${x! + 8} ${y! + 5}`, '#3a2430', 2.6))(cam.at(0, 7.8, 46))
      )
    })() +
    shape(
      cam.floor(0, -9, 46)(tile(0, 0, 18, 45.6)),
      linear(0, fy, 0, 540, [0, '#ffe8b0'], [0.4, '#d8945c'], [1, '#8a4c40']),
    ) +
    line(cam.floor(0, -9, 46)(joints(0, 0, 18, 45.6, 1.5, 1.5)), '#a8603c', 1, 'opacity=".5"') +
    [34, 26, 18].map(z => pillar(-5.2, z) + pillar(5.2, z)).join('') +
    pillar(-5.2, 10.5) +
    pillar(5.2, 10.5)
  // ---- travellers stream past, too fast to see their faces ----
  const tones = ['#3a7a88', '#c8503c', '#e8b45a', '#7a4a6a', '#f0e0c8', '#4a6a4a', '#a86a4a']
  const crowd = (n: number, z: number, blurred: number) =>
    blur(
      blurred,
      many(n, i => {
        const x = -6.5 + (13 * i) / n + r() * 0.6,
          c = tones[(i * 3 + Math.round(z)) % 7]!,
          [px, py, ph] = cam.foot(x, z + r() * 1.4, 1.55 + r() * 0.25),
          s = ph / 100,
          flip = r() < 0.5 ? -1 : 1
        return group(
          `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${(s * flip).toFixed(3)} ${s.toFixed(3)})`,
          shape(soft('-3,-50 6,-50 16,-26 22,-2! 15,0 2,-34 -8,-20 -20,-6! -25,-10 -12,-34'), dark(c, 0.5)),
          shape(both('0,-86 9,-84 12,-70 9,-44 0,-42'), c),
          shape(soft('8,-80 16,-66 20,-50! 15,-49 9,-62'), dark(c, 0.12)),
          oval(2, -93, 6, 7.4, mix('#7a4634', '#d89a70', r())),
          shape(soft('-4,-94 -3,-101 4,-102 8,-96 2,-97'), '#2a1820'),
          i % 3 ? '' : rect(15, -50, 17, 21, mix(c, '#5a3020', 0.6)),
        )
      }),
    )
  // ---- the three that matter ----
  const tableY = 424
  const dora = actor(452, 540, 600, pose(6, [-16, 50, 1, 0.9], [22, -44, 1, 0.86], [0, 0], [0, 0], 14), {
    on: 'hips',
    bust: true,
    lamp,
    skin: '#e8b48c',
    top: '#5a9a94',
    legs: '#5a4a5a',
    bulk: 1.12,
    face: face({
      skin: '#e8b48c',
      hair: '#a87a5c',
      style: 'crop',
      turn: 0.5,
      gaze: [0.2, 0.95],
      eyes: 'narrow',
      lips: '#b85a50',
      mouth: 'calm',
      worry: -0.2,
      age: 1,
      glasses: 'round',
      under: shape(soft('-62,-20 -56,-74 -10,-102 40,-94 66,-50 62,14! 40,-40 -40,-40 -58,22!'), '#8a5c48'),
    }),
    chest:
      shape('M-4-.8L0 8L4-.8L0 2Z', '#e8b48c') +
      shape('M-4.4-.8L-6.4 3L-1 11L0 8ZM4.4-.8L6.4 3L1 11L0 8Z', '#fff0d8') +
      many(22, i =>
        oval([-5.4, 3, -1.4, 5.6, -4, 1][i % 6]!, 9 + i * 1.1, 0.9, 0.7, i % 2 ? '#fff0c8' : '#e8806a'),
      ),
  })
  const boy = actor(706, 566, 420, pose(-2, [-16, 62, 1, 0.9], [18, -58, 1, 0.9], [0, 0], [0, 0], 4), {
    on: 'hips',
    bust: true,
    lamp,
    skin: '#c8825a',
    top: '#f4d04a',
    sleeves: 'short',
    legs: '#4a6a9a',
    bulk: 0.98,
    head: 1.28,
    face: face({
      skin: '#c8825a',
      hair: '#2a1820',
      style: 'crop',
      turn: -0.7,
      gaze: [0.7, -0.2],
      eyes: 'wide',
      mouth: 'calm',
      worry: 0.7,
    }),
    chest:
      shape('M-7 12H7V17H-7Z', '#3a9a6a') +
      line('M-3.6-.4Q0 2.4 3.6-.4', '#3a9a6a', 1.2) +
      line('M-7 6L-3 0M7 6L3 0', '#5a3424', 1.4),
  })
  // Turned wood with painted rings and a cord.
  const top = group(
    'translate(704 488) rotate(14) scale(1.2)',
    lit(
      { ...lamp, fine: 1 },
      1.2,
      shape(
        both('0,-30 4,-30 5,-20 20,-15 24,-4 14,12 4,26 0,34'),
        linear(-24, 0, 24, 0, [0, '#ffb85a'], [0.5, '#d8783a'], [1, '#8a3c28']),
      ),
    ),
    line('M-23-7Q0 3 23-7', '#d8283c', 4),
    line('M-19 3Q0 12 19 3', '#fff0c8', 3),
    line('M-2-24Q30-40 44-10T66 20', '#fff0d8', 2),
  )
  const client = (
    x: number,
    h: number,
    cloth: string,
    skin: string,
    style: 'short' | 'bun' | 'curls',
    hold: string,
  ) =>
    actor(x, 566, h, pose(4, [30, 84, 1, 0.9], [24, 92], [0, 0], [0, 0], 4), {
      on: 'hips',
      bust: true,
      view: 'side',
      lamp,
      skin,
      hair: '#2a1820',
      style,
      mood: 'smile',
      top: cloth,
      legs: cloth,
      bulk: 1.12,
      hold: [undefined, hold],
      chest: line('M1 0Q5 6 5.4 14', light(cloth, 0.5), 1),
    })
  const envelope =
    shape('M-4-5H14V6H-4Z', '#fffaf0') +
    line('M-4-5L5 2L14-5', '#c8a890', 0.6) +
    rect(10.4, -4.2, 2.8, 3, '#3a9a6a')
  const letters =
    many(9, i =>
      group(
        `translate(${330 + i * 2.4} ${tableY + 20 - i * 4.4}) rotate(${(i % 3) * 4 - 4})`,
        rect(-44, -3, 88, 6, i % 2 ? '#fffaf0' : '#f0dcc0'),
        rect(-44, 2, 88, 1.4, '#b88a70'),
      ),
    ) + line(`M288 ${tableY - 4}H376M332 ${tableY - 22}V${tableY + 24}`, '#d8503c', 2.4)
  return (
    hall +
    crowd(20, 30, 0.8) +
    crowd(15, 20, 1.6) +
    // Sun through the high windows.
    blend(
      'screen',
      0.8,
      blur(
        9,
        many(5, i =>
          shape(
            poly([
              [20 + i * 64, 60 + i * 34],
              [64 + i * 56, 66 + i * 32],
              [560 + i * 70, 540],
              [400 + i * 76, 540],
            ]),
            linear(0, 60, 0, 540, [0, '#ffe8a0', 0.75], [1, '#ffb860', 0.05]),
          ),
        ),
      ),
    ) +
    crowd(10, 10.5, 3.4) +
    many(90, () => {
      const s = 0.6 + r() * 1.6
      return oval(r() * 820, r() * 470, s, s, '#fffbe0', `opacity="${(0.3 + r() * 0.6).toFixed(2)}"`)
    }) +
    client(70, 540, '#b8503c', '#a8643c', 'bun', '') +
    client(196, 590, '#4a6a8a', '#8a5034', 'short', envelope) +
    dora +
    // The table with its cloth, a painted sign with an envelope, stamps, a tin for pens.
    shape(
      `M250 ${tableY}H660L700 ${tableY + 52}H214Z`,
      linear(0, tableY, 0, tableY + 52, [0, '#ffdca0'], [1, '#d8945c']),
    ) +
    shape(
      `M214 ${tableY + 52}H700V560H214Z`,
      linear(0, tableY + 52, 0, 540, [0, '#a85a3c'], [1, '#5a2a30']),
    ) +
    line(`M214 ${tableY + 52}H700`, '#fff0c0', 3) +
    group(
      'translate(330 514)',
      rect(-64, -24, 128, 46, '#fff3d0'),
      rect(-50, -14, 42, 26, '#ffffff', 'stroke="#3a5a7a" stroke-width="2.4"'),
      line('M-50-14L-29 2L-8-14', '#3a5a7a', 2.4),
      line('M8-10H50M8 0H50M8 10H34', '#c8503c', 3),
    ) +
    letters +
    group(
      `translate(610 ${tableY + 14})`,
      many(4, i =>
        line(`M${-8 + i * 6}-20L${-14 + i * 10}-52`, ['#d8503c', '#3a6a9a', '#3a9a6a', '#e8b04a'][i]!, 4),
      ),
      lit(lamp, 1.4, rect(-17, -28, 34, 36, linear(-17, 0, 17, 0, [0, '#e8ecf0'], [1, '#7a8090']))),
    ) +
    // The sheet she writes on, and her hands.
    shape(`M420 ${tableY + 8}L540 ${tableY + 4}L556 ${tableY + 44}L414 ${tableY + 46}Z`, '#fffdf4') +
    many(4, i => line(`M${430 - i} ${tableY + 15 + i * 6}q20 -3 40 0t${54 - i * 22} 0`, '#3a5a8a', 1.6)) +
    group(
      `translate(560 ${tableY - 6}) rotate(158) scale(.72 -.72)`,
      line('M70 6L26-84', '#2a3a6a', 7),
      hand(lamp, '#e8b48c', {
        fingers: [
          [6, 20],
          [8, 30],
          [12, 36],
          [16, 38],
        ],
        thumb: [-14, 20],
      }),
    ) +
    group(`translate(370 ${tableY + 4}) rotate(24) scale(.7)`, hand(lamp, '#e8b48c', {})) +
    boy +
    top +
    glow(180, 40, 420, '#ffe090', 0.4) +
    rect(0, 0, W, 540, radial(460, 280, 620, [0.5, '#2a0c1c', 0], [1, '#2a0c1c', 0.5])) +
    vignette(0.2, '#2a0c1c')
  )
}
