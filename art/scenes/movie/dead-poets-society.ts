import { actor, type Lamp, pose } from '../actors.ts'
import {
  beam,
  blur,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, type Sheet, type Spot, tile } from '../room.ts'
import { blend } from '../surface.ts'

/** Low among the desks of a wood-panelled classroom: one boy in a blazer after another stands up on his desk; at the door, autumn sun behind him, a teacher with coat and scarf turns round. */
export default function standingOnDesks(): string {
  const r = dice(216),
    lamp: Lamp = { from: [0.1, -0.99], rim: '#ffe0a0', shade: '#160a1c', depth: 0.6, edge: 1, fine: 0.8 },
    cam = camera({ eye: [0.1, 0.72, 0], tilt: -9, zoom: 0.94 }),
    oak = '#8a5030',
    [half, high, far] = [4.2, 3.9, 7.8]
  const panels = (on: Sheet, long: number, from: number) =>
    line(
      on(
        many(
          Math.floor(long / 0.9),
          i => tile(i * 0.9 + 0.12, from + 0.2, 0.66, 0.75) + tile(i * 0.9 + 0.12, from + 1.1, 0.66, 0.95),
        ),
      ),
      '#3a1c20',
      2,
    ) +
    line(
      on(
        many(
          Math.floor(long / 0.9),
          i =>
            `M${i * 0.9 + 0.15} ${from + 0.97}V${from + 0.23}H${i * 0.9 + 0.76}M${i * 0.9 + 0.15} ${from + 2.06}V${from + 1.13}H${i * 0.9 + 0.76}`,
        ),
      ),
      '#d89a5c',
      1,
      'opacity=".7"',
    )
  const back = cam.wall(far, high, -half),
    left = cam.leftWall(-half, high, 0),
    right = cam.rightWall(half, high, far)
  const room =
    shape(
      cam.sheet([-half, high, far], [1, 0, 0], [0, 0, -1])(tile(0, 0, half * 2, far)),
      linear(0, 0, 0, 200, [0, '#4a3028'], [1, '#b88a5c']),
    ) +
    many(5, i =>
      shape(
        cam.sheet([-half, high - 0.02, far], [1, 0, 0], [0, 0, -1])(tile(0, i * 1.9, half * 2, 0.3)),
        '#3a1c20',
      ),
    ) +
    shape(back(tile(0, 0, half * 2, high)), '#e8c890') +
    shape(back(tile(0, 1.6, half * 2, 2.3)), oak) +
    panels(back, half * 2, 1.6) +
    shape(left(tile(0, 0, far, high)), linear(0, 0, 300, 0, [0, '#6a4430'], [1, '#e0b87c'])) +
    shape(left(tile(0, 1.6, far, 2.3)), linear(0, 0, 300, 0, [0, '#4a2420'], [1, oak])) +
    panels(left, far, 1.6) +
    shape(right(tile(0, 0, far, high)), linear(660, 0, W, 0, [0, '#e0b87c'], [1, '#5a3828'])) +
    shape(right(tile(0, 1.6, far, 2.3)), linear(660, 0, W, 0, [0, oak], [1, '#3a1c20'])) +
    panels(right, far, 1.6) +
    // Tall windows on the left with red and gold trees.
    many(
      3,
      i =>
        shape(left(tile(1.5 + i * 2.6, 0.35, 1.5, 2.2)), '#fff0d0') +
        shape(left(tile(1.6 + i * 2.6, 0.45, 1.3, 2)), linear(0, 0, 0, 260, [0, '#fff6d0'], [1, '#ffb45a'])) +
        many(7, k =>
          oval(
            ...(cam.at(-half, high - 1 - (k % 3) * 0.45, 1.75 + i * 2.6 + (k % 4) * 0.3) as [number, number]),
            13 - i * 3,
            11 - i * 3,
            ['#e8683a', '#ffc04a', '#c8482c'][k % 3]!,
            'opacity=".85"',
          ),
        ) +
        line(
          left(
            `M${2.25 + i * 2.6} .45V2.45M${1.6 + i * 2.6} 1.1H${2.9 + i * 2.6}M${1.6 + i * 2.6} 1.8H${2.9 + i * 2.6}`,
          ),
          '#6a3c28',
          3,
        ),
    ) +
    // Blackboard with a drawn skull and quill, portraits of old boys.
    shape(back(tile(0.5, 0.9, 2.7, 1.5)), '#6a3c28') +
    shape(back(tile(0.6, 1, 2.5, 1.3)), '#2a4a40') +
    line(
      back(
        'M.9 1.3Q1.3 1.15 1.7 1.3T2.7 1.25M.9 1.55Q1.3 1.42 1.9 1.55M.9 1.8Q1.2 1.7 1.6 1.8T2.4 1.78M2.4 2.1L2.9 1.5M2.5 2Q2.8 1.9 2.9 1.5',
      ),
      '#e8f0e0',
      1.8,
    ) +
    many(
      4,
      i =>
        shape(right(tile(0.7 + i * 1.9, 0.5, 1, 0.8)), '#c8923c') +
        shape(right(tile(0.78 + i * 1.9, 0.58, 0.84, 0.64)), '#4a3430'),
    ) +
    shape(
      cam.floor(0, -half, far)(tile(0, 0, half * 2, far - 0.2)),
      linear(0, 400, 0, 540, [0, '#d8945c'], [1, '#3a1c20']),
    ) +
    line(cam.floor(0, -half, far)(joints(0, 0, half * 2, far - 0.2, 0.3, 20)), '#5a2c24', 1.2)
  // ---- the door: open, the sun behind the teacher ----
  const [dl, dt] = cam.at(0.05, 2.5, far),
    [dr, df] = cam.at(1.5, 0, far)
  const teacher = actor(
    ...cam.foot(0.78, far - 0.4, 1.8),
    pose(-3, [-12, 6], [22, 70, 1, 0.9], [-6, -2], [9, 4], 0),
    {
      lamp: { ...lamp, from: [-0.3, -0.95], rim: '#fffbe0' },
      skin: '#e8b088',
      hair: '#6a4a3c',
      mood: 'smile',
      turn: -0.5,
      top: '#6a4a3a',
      legs: '#4a3a44',
      shoes: '#2a1820',
      bulk: 1.2,
      skirt: ['#6a4a3a', 22, 11, 2],
      chest:
        shape(soft('-5,-2 0,1 5,-2 6.4,2 2,4.6 -6,3'), '#d8483c') +
        shape('M-5 2L-1.6 3L-3 25L-7 24Z', '#d8483c') +
        shape('M1.6 3L5 2L6 17L2.6 18Z', '#c03a34') +
        line('M-6.4 20L-3.2 21M-5.8 12L-2.6 13M2.6 12L5.6 11', '#ffd890', 1.2) +
        line('M0 5V33', '#3a2420', 0.7),
      hold: [undefined, rect(-3, -4, 9, 12, '#a83a3a') + rect(-2, -3, 7, 1.4, '#ffd890')],
    },
  )
  const door =
    rect(dl - 10, dt - 10, dr - dl + 20, df - dt + 10, '#5a2c20') +
    rect(dl, dt, dr - dl, df - dt, linear(0, dt, 0, df, [0, '#ffffff'], [1, '#ffe090'])) +
    shape(
      `M${dr} ${dt}L${dr + 46} ${dt - 26}V${df + 24}L${dr} ${df}Z`,
      linear(dr, 0, dr + 46, 0, [0, '#c8844c'], [1, '#6a3424']),
    ) +
    line(`M${dr + 9} ${dt + 14}L${dr + 38} ${dt + 3}V${dt + 74}L${dr + 9} ${dt + 76}Z`, '#3a1c20', 2)
  // ---- desks in rows; boys on top, seen from behind ----
  const desk = (x: number, z: number) => {
    const box = (at: Spot, size: Spot, c: string) => cam.box(at, size, c)
    return (
      box([x - 0.36, 0, z], [0.06, 0.7, 0.4], '#3a2430') +
      box([x + 0.36, 0, z], [0.06, 0.7, 0.4], '#3a2430') +
      box([x, 0.56, z], [0.8, 0.14, 0.5], '#a8683c') +
      box([x, 0.7, z], [0.9, 0.045, 0.56], '#c8844c')
    )
  }
  const stacks = (x: number, z: number) =>
    cam.box([x + 0.26, 0.745, z], [0.22, 0.05, 0.3], '#a83a3a') +
    cam.box([x + 0.25, 0.795, z], [0.2, 0.05, 0.28], '#3a6a5a')
  const blazer = '#2c3a6a'
  const boy = (
    x: number,
    z: number,
    h: number,
    hair: string,
    i: number,
    act = pose(0, [-8 - (i % 2) * 4, -2], [8, 3 + (i % 3) * 3], [-5, -2], [5, 2], -4),
    y = 0.745,
  ) =>
    actor(...cam.foot(x, z, h, y), act, {
      view: 'back',
      lamp,
      skin: '#f0b88c',
      hair,
      top: i % 3 === 2 ? '#34447a' : blazer,
      legs: '#8a8490',
      shoes: '#20141c',
      bulk: 1.04,
      skirt: [i % 3 === 2 ? '#34447a' : blazer, 9, 8.6],
      behind:
        line('M0 2V40', dark(blazer, 0.5), 0.5) + shape('M-4-1.6Q0 .6 4-1.6L4.4 .6Q0 2.6-4.4 .6Z', '#fff6e8'),
    })
  // Where each stands, farthest first.
  const rows: [number, number, number, string, number][] = [
    [-0.86, 6.7, 1.66, '#c88a4a', 1],
    [2.35, 6.6, 1.7, '#6a4030', 2],
    [-2.25, 5.5, 1.7, '#4a2c24', 3],
    [2.95, 5.3, 1.68, '#2a1820', 4],
    [-1.3, 4.5, 1.72, '#2a1820', 6],
    [1.62, 4.5, 1.7, '#b87a44', 5],
  ]
  return (
    room +
    door +
    glow((dl + dr) / 2, dt + 70, 300, '#ffe49a', 1) +
    teacher +
    blend(
      'screen',
      0.85,
      beam([(dl + dr) / 2, dt + 60], [300, 620], 90, 360, '#ffc86a', 0.55, 12),
      blur(
        10,
        many(3, i =>
          shape(
            poly([
              [40 + i * 110, 60 + i * 44],
              [110 + i * 84, 72 + i * 40],
              [620 + i * 60, 560],
              [430 + i * 70, 560],
            ]),
            '#ffb860',
            'opacity=".22"',
          ),
        ),
      ),
    ) +
    rows
      .map(([x, z, h, hair, i]) => desk(x, z) + (i % 2 ? stacks(x, z) : '') + boy(x, z, h, hair, i))
      .join('') +
    // One more is just climbing up.
    desk(-0.68, 3.5) +
    boy(-0.14, 3.5, 1.66, '#3a2028', 2, pose(-8, [-62, -20], [30, 14], [-116, 4, 0.9, 0.66], [7, 2], -8), 0) +
    many(70, () => {
      const s = 0.7 + r() * 1.7
      return oval(r() * W, r() * 460, s, s, '#fff0b8', `opacity="${(0.3 + r() * 0.6).toFixed(2)}"`)
    }) +
    // Sheets torn from a book lie on the boards.
    many(6, i =>
      group(
        `translate(${[330, 470, 590, 398, 520, 700][i]} ${[512, 524, 500, 530, 490, 530][i]}) rotate(${i * 34}) scale(1 .5)`,
        rect(-20, -26, 40, 52, '#fff3d8'),
        line('M-12-14H12M-12-4H12M-12 6H6', '#b88a6a', 2),
      ),
    ) +
    vignette(0.55, '#14081a')
  )
}
