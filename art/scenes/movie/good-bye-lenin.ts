import { actor, type Lamp, lit, pose } from '../actors.ts'
import { type Build, car } from '../car.ts'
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
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, type Sheet, type Side, type Spot, tile } from '../room.ts'
import { patchy, rough } from '../surface.ts'

/** A broad avenue between grey tower blocks: a helicopter carries off half a bronze statue with outstretched arm, and a woman in a dressing gown in the middle of the road looks up at it. */
export default function statueTakesOff(): string {
  const r = dice(208),
    lamp: Lamp = { from: [0.55, -0.84], rim: '#fff6d0', shade: '#3a3450', depth: 0.5, edge: 0.9, fine: 0.8 },
    cam = camera({ eye: [0.6, 1.1, 0], tilt: -10, shades: { left: 0.3, right: -0.3, front: -0.12 } })
  // ---- slabs of concrete: windows in rows, balconies in two colours ----
  const slab = (wide: number, floors: number, seed: number) => (on: Sheet) => {
    const q = dice(seed),
      cols = Math.floor(wide / 3)
    return (
      line(on(joints(0, 0, wide, floors * 3, 3, 3)), '#7a7680', 1, 'opacity=".6"') +
      many(cols * floors, i => {
        const [x, y] = [(i % cols) * 3, Math.floor(i / cols) * 3]
        return i % cols === 1 || i % cols === cols - 2
          ? shape(on(tile(x + 0.25, y + 0.5, 2.5, 1.1)), '#4a4a5c') +
              shape(on(tile(x + 0.15, y + 1.6, 2.7, 1.15)), seed % 2 ? '#d8945c' : '#7aa0a8')
          : shape(
              on(tile(x + 0.6, y + 0.7, 1.8, 1.4)),
              q() < 0.2 ? '#fff0b0' : q() < 0.5 ? '#5a6478' : '#8a9aac',
            ) + line(on(`M${x + 1.5} ${y + 0.7}V${y + 2.1}`), '#e8e4dc', 1)
      })
    )
  }
  const block = (at: Spot, w: number, floors: number, d: number, seed: number) => {
    const sides: Partial<Record<Side, (on: Sheet) => string>> = {
      left: slab(d, floors, seed),
      right: slab(d, floors, seed),
      front: slab(w, floors, seed + 1),
    }
    return cam.box(at, [w, floors * 3 + 0.6, d], '#b8b0a8', sides)
  }
  // ---- the statue, cut off at the waist: 260 high, its chest at 0, 0 ----
  const metal = '#6a7a5c',
    bronze = (d: string, w = 60) =>
      shape(
        soft(d),
        linear(
          -w,
          -40,
          w,
          60,
          [0, dark(metal, 0.5)],
          [0.45, metal],
          [0.8, light(metal, 0.35)],
          [1, light(metal, 0.65)],
        ),
      )
  const statue = rough(
    { grain: 70, height: 0.28, seed: 5, from: 310 },
    lit(
      { ...lamp, from: [0.6, -0.8], rim: '#fff6d0' },
      2.4,
      // Far arm holds a cap against the coat.
      bronze('44,-62 70,-46 82,0 72,44 44,60! 34,40 50,10 40,-30'),
      bronze(
        '-54,-74! 0,-84 50,-72 66,-40 62,40 72,118! 44,110! 30,124! 4,112! -18,126! -40,112! -66,120! -62,30 -70,-30',
        70,
      ),
      // The arm points the way.
      bronze('-36,-72 -62,-62 -108,-62 -158,-78! -164,-56! -118,-32 -68,-20 -40,-28'),
      bronze(
        '-156,-80 -178,-88 -206,-92 -228,-98! -230,-90! -206,-80 -222,-76 -222,-70 -200,-68 -176,-58 -160,-56',
      ),
      bronze('-20,-78 20,-78 18,-106 -18,-106'),
      // Bald head with a high brow and a small pointed beard, looking along the arm.
      bronze(
        '4,-188 34,-178 44,-150 36,-122 18,-104 -4,-98 -22,-92! -30,-104 -30,-116 -36,-124! -32,-134 -38,-142! -30,-156 -24,-178',
        44,
      ),
    ),
    line(
      'M-30-134Q-22-140-14-136M-30-144Q-20-152-10-146M-34-116Q-26-120-20-114M16-140q8 2 4 14',
      dark(metal, 0.7),
      3,
    ),
    shape(soft('-30,-112! -16,-114 -6,-106 -14,-96 -24,-86! -32,-98'), dark(metal, 0.4)),
    line(
      'M-30-74L-6 0L-4 112M24-76L4-4M-52-60Q-44 20-54 110M40-50Q34 30 44 106M-110-56Q-84-50-60-54',
      dark(metal, 0.65),
      3.4,
    ),
    shape('M-28-76L-44-44L-20-30L-6 0L-18-70ZM22-78L40-48L20-34L4-4L16-70Z', dark(metal, 0.3)),
    many(3, i => oval(8, 26 + i * 28, 4, 4, light(metal, 0.4))),
  )
  // ---- the helicopter that carries it, from below and the side ----
  const machine = '#d8683c',
    copter = group(
      'translate(566 84) rotate(-5) scale(.78)',
      lit(
        lamp,
        2,
        shape(soft('70,-14! 240,-20! 244,-8! 80,18!'), dark(machine, 0.2)),
        shape(soft('232,-16! 252,-58 266,-58 252,-6!'), machine),
        shape(
          soft('-120,8 -104,-22 -60,-36 30,-38 84,-26 110,-4 92,22 20,34 -70,34 -112,24'),
          linear(0, -38, 0, 34, [0, light(machine, 0.5)], [0.5, machine], [1, dark(machine, 0.45)]),
        ),
        shape('M-34-36H44L34-54H-22Z', dark(machine, 0.35)),
      ),
      shape(soft('-112,6 -98,-18 -66,-28! -62,6! -100,14'), '#4a6a88') +
        line('M-88-24L-84 10', '#fff0d8', 2) +
        many(4, i => oval(-36 + i * 28, -8, 9, 9, '#3a4a64') + oval(-39 + i * 28, -11, 3, 3, '#ffffff')),
      line('M-112 16Q0 30 100 12', '#fff0d8', 5),
      line('M-60 34V46M40 34V46M-84 46H66', '#3a3448', 4),
      rect(2, -68, 8, 16, '#3a3448'),
      shape('M-260-62Q0-74 270-60Q0-54-260-62Z', '#3a3448', 'opacity=".55"') +
        oval(6, -62, 250, 13, '#ffffff', 'opacity=".3"') +
        oval(258, -30, 24, 24, '#ffffff', 'opacity=".4"') +
        line('M240-44L276-16', '#3a3448', 3),
    )
  // ---- a small two-stroke car of resin, parked at the kerb ----
  const trabant: Build = {
    line: [
      ['0.05,0.3! 0,0.5 0.03,0.76! 0.2,0.84 0.95,0.9!'],
      ['0.95,0.9! 1.32,1.34!', 'glass'],
      ['1.32,1.34! 1.5,1.4 2.3,1.4 2.5,1.34!'],
      ['2.5,1.34! 2.85,0.94!', 'glass'],
      ['2.85,0.94! 3.3,0.9 3.4,0.8! 3.5,0.6 3.46,0.3!'],
    ],
    wide: 0.75,
    waist: 0.86,
    lean: 0.24,
    taper: 0.05,
    axles: [0.64, 2.7],
    tyre: 0.29,
    sill: 0.27,
  }
  const parked = car(cam, trabant, [-3.2, 0, 8.6], -24, '#a8d0c8', { glass: '#5a7a90', floor: '#3a3448' }),
    other = car(cam, trabant, [4.3, 0, 12.5], 32, '#f0dca8', { glass: '#5a7a90', floor: '#3a3448' })
  const [hx, hy] = cam.at(0, 0, 60)
  const gown = '#d8a0b0'
  const woman = actor(...cam.foot(1.55, 4.5, 1.66), pose(-3, [-26, -6], [20, 8], [-5, -2], [7, 3], -16), {
    view: 'back',
    lamp,
    skin: '#f0c09c',
    hair: '#8a5a44',
    style: 'curls',
    top: gown,
    legs: '#f0c09c',
    shoes: '#8a5a6a',
    skirt: [gown, 34, 12, 2],
    bulk: 1.08,
    behind:
      line('M-5 4Q-7 24-10 66M0 6L1 67M5 4Q7 24 11 65', dark(gown, 0.3), 0.6) +
      shape('M-8.2 20H8.2V24H-8.2Z', '#b8708a') +
      line('M4 24L6 36M6 24L9 34', '#b8708a', 1.6) +
      shape(soft('-5,-1.6 0,.6 5,-1.6 6.4,1.4 0,4 -6.4,1.4'), '#fff0ec') +
      many(16, i =>
        oval(
          [-5, 1.6, 5, -1.8, 3.6, -4.4, 0.4, 5.4][i % 8]!,
          7 + i * 3.5,
          0.9,
          0.9,
          '#fff0ec',
          'opacity=".8"',
        ),
      ),
  })
  const cable = (x: number, y: number) => line(`M${x} ${y}L556 120`, '#3a3448', 2.2)
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, hy, [0, '#8ab4c8'], [0.5, '#d8dcd0'], [1, '#ffe8b8'])) +
    patchy(
      { grain: [340, 90], cover: 0.5, seed: 18, edge: 2.6 },
      rect(0, 0, W, 420, linear(0, 0, 0, 420, [0, '#ffffff', 0.9], [1, '#ffffff', 0])),
    ) +
    glow(760, 210, 420, '#fff2c0', 0.85) +
    // At the end of the avenue the ball of a television tower.
    blur(
      0.7,
      line(`M${hx + 4} ${hy}L${hx + 4} ${hy - 210}`, '#a8a8b4', 5) +
        line(`M${hx + 4} ${hy - 200}V${hy - 262}`, '#c87a6a', 2) +
        oval(hx + 4, hy - 168, 15, 14, '#b8bcc8') +
        oval(hx, hy - 172, 6, 5, '#ffffff'),
    ) +
    block([-17, 0, 70], 14, 11, 20, 3) +
    block([19, 0, 70], 14, 10, 20, 6) +
    block([-16.5, 0, 44], 13, 9, 22, 8) +
    block([18, 0, 43], 13, 11, 22, 5) +
    block([-15, 0, 19], 11, 8, 20, 11) +
    block([16.5, 0, 18], 11, 7, 18, 4) +
    shape(
      cam.flat([-60, 0, 0.4], [60, 0, 0.4], [60, 0, 90], [-60, 0, 90]),
      linear(0, hy, 0, 540, [0, '#c8bcb0'], [1, '#6a6470']),
    ) +
    rough(
      { grain: [120, 22], height: 0.1, seed: 3 },
      shape(
        cam.flat([-4.4, 0, 0.4], [5.8, 0, 0.4], [5.8, 0, 90], [-4.4, 0, 90]),
        linear(0, hy, 0, 540, [0, '#a8a0a0'], [1, '#5a5664']),
      ),
    ) +
    many(9, i =>
      shape(
        cam.flat(
          [0.6, 0.01, 3 + i * 5],
          [0.8, 0.01, 3 + i * 5],
          [0.8, 0.01, 5.4 + i * 5],
          [0.6, 0.01, 5.4 + i * 5],
        ),
        '#f8f0dc',
      ),
    ) +
    // Lamps along the kerb, with red flags left over from yesterday.
    many(12, i => {
      const s = i % 2 ? 1 : -1,
        z = 40 - Math.floor(i / 2) * 6.4,
        x = s > 0 ? 6.1 : -4.7,
        [px, py] = cam.at(x, 0, z),
        k = cam.size(x, 0, z)
      return (
        line(`M${px} ${py}V${py - 5.6 * k}L${px - s * k} ${py - 5.9 * k}`, '#7a7888', Math.max(1, k * 0.09)) +
        shape(
          soft(
            `${px},${py - 4.4 * k}! ${px - s * 0.5 * k},${py - 4.3 * k} ${px - s * k},${py - 4.5 * k}! ${px - s * 0.9 * k},${py - 3.7 * k}! ${px - s * 0.4 * k},${py - 3.6 * k} ${px},${py - 3.7 * k}!`,
          ),
          '#d83a34',
        )
      )
    }) +
    other.art +
    parked.art +
    shape(parked.front(tile(-0.6, 0.52, 0.22, 0.2) + tile(0.38, 0.52, 0.22, 0.2)), '#fffbe0') +
    copter +
    cable(430, 266) +
    group('translate(476 320) rotate(-5) scale(.86)', statue) +
    cable(520, 252) +
    oval(556, 118, 6, 6, '#3a3448') +
    blur(4, oval(...(cam.at(1.8, 0, 4.5) as [number, number]), 60, 6, '#2a2440', 'opacity=".5"')) +
    woman +
    // Papers and leaves whirl in the wind of the rotor.
    many(20, () =>
      group(
        `translate(${(r() * W).toFixed(0)} ${(250 + r() * 270).toFixed(0)}) rotate(${(r() * 360).toFixed(0)})`,
        r() < 0.5 ? rect(-5, -7, 10, 13, '#fffaf0') : shape('M-6 0Q0-5 7 0Q0 5-6 0Z', '#d89a4a'),
      ),
    ) +
    vignette(0.35, '#2a2440')
  )
}
