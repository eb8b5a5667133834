import { type Act, actor, type Lamp, type Look } from '../actors.ts'
import { blur, dice, glow, group, line, linear, many, oval, radial, rect, ribbon, shape } from '../kit.ts'
import { camera, disc, joints, tile } from '../room.ts'

/** Seen from high up: in the middle of a huge empty white room with a green carpet four small desks stand back to back, two tiny office workers run for the only door. */
export default function fourDesksInNowhere(): string {
  const cam = camera({
      eye: [-1.3, 9, -9.2],
      tilt: 33.2,
      turn: 6,
      zoom: 0.86,
      shades: { top: 0.3, front: -0.06, left: -0.16, right: -0.2 },
    }),
    r = dice(2022),
    lamp: Lamp = { from: [-0.3, -0.95], rim: '#ffffff', shade: '#2c4a6a', depth: 0.35, fine: 0.9 },
    [W1, D, HIGH] = [11, 12, 3.1],
    floor = cam.floor(0, -W1, D),
    back = cam.wall(D, HIGH, -W1),
    left = cam.leftWall(-W1, HIGH, -12),
    right = cam.rightWall(W1, HIGH, D),
    Q = 0.5 // where the desks stand
  // Green partitions in a cross, four grey-blue terminals, each on its own little desk.
  const desk = (x: number, z: number, turn: number) =>
    cam.box(
      [x, 0, z],
      [1.6, 0.72, 1],
      '#f0f4f0',
      {
        top: on =>
          shape(on(tile(0.16, 0.62, 0.5, 0.28)), '#c8d4d8') +
          shape(on(tile(0.78, 0.66, 0.24, 0.2)), '#ffffff') +
          shape(on(disc(1.36, 0.3, 0.09)), '#4a8ac0'),
      },
      turn,
    ) +
    cam.box(
      [x, 0.72, z + (turn ? -0.16 : 0.16)],
      [0.62, 0.5, 0.5],
      '#a8bcc8',
      {
        front: on =>
          shape(on(tile(0.06, 0.06, 0.5, 0.36)), '#123a5a') +
          many(4, k => line(on(`M.1 ${0.13 + k * 0.08}h.4`), '#6ad8ff', 1.4)),
        top: on => line(on('M.1 .1h.42M.1 .2h.42M.1 .3h.42'), '#6a8494', 1.2),
      },
      turn,
    )
  const chair = (x: number, z: number, turn: number) => {
    const [px, py] = cam.at(x, 0, z)
    return (
      blur(4, oval(px + 8, py + 2, 25, 11, '#0c3a34', 'opacity=".5"')) +
      cam.box([x, 0.3, z], [0.56, 0.14, 0.56], '#3a4a5c', {}, turn) +
      cam.box(
        [x + Math.sin((turn * Math.PI) / 180) * 0.24, 0.44, z - Math.cos((turn * Math.PI) / 180) * 0.24],
        [0.56, 0.56, 0.1],
        '#3a4a5c',
        {},
        turn,
      )
    )
  }
  // A runner as one sees him from above: large head, short legs, a long shadow.
  const runner = (x: number, z: number, look: Omit<Look, 'lamp'>, act: Act) => {
    const [px, py] = cam.at(x, 0, z),
      k = cam.size(x, 1, z)
    return (
      blur(
        3,
        shape(
          ribbon(
            [
              [px, py],
              [px + k * 0.7, py + k * 0.28],
              [px + k * 1.4, py + k * 0.5],
            ],
            [k * 0.34, k * 0.4, k * 0.2],
            8,
          ),
          '#0c3a34',
          'opacity=".45"',
        ),
      ) +
      group(
        `translate(${px} ${py}) scale(1 .8)`,
        actor(0, 0, k * 2.3, act, { view: 'back', lamp, head: 1.2, ...look }),
      )
    )
  }
  const [dx, dy] = cam.at(5.5, 0, D)
  return (
    rect(0, 0, 960, 540, '#cfdedf') +
    shape(back(tile(0, 0, W1 * 2, HIGH)), linear(0, 20, 0, 140, [0, '#ffffff'], [1, '#c8dadc'])) +
    line(back(many(15, i => `M${i * 2} 0V${HIGH}`)), '#a8c0c4', 1.6) +
    shape(back(tile(0, HIGH - 0.18, W1 * 2, 0.18)), '#8aa8ac') +
    shape(left(tile(0, 0, D + 12, HIGH)), linear(0, 0, 200, 0, [0, '#dceaea'], [1, '#b0c6ca'])) +
    line(left(many(12, i => `M${i * 2} 0V${HIGH}`)), '#98b2b8', 1.6) +
    shape(right(tile(0, 0, D + 12, HIGH)), linear(760, 0, 960, 0, [0, '#ffffff'], [1, '#d4e4e4'])) +
    line(right(many(14, i => `M${i * 2} 0V${HIGH}`)), '#a8c0c4', 1.6) +
    shape(
      floor(tile(0, 0, W1 * 2, D + 12)),
      linear(0, 60, 300, 540, [0, '#5ac08a'], [0.5, '#2f9a6a'], [1, '#1c6a54']),
    ) +
    line(floor(joints(0, 0, W1 * 2, 25, 1, 1)), '#1c7a58', 1.3, 'opacity=".5"') +
    many(220, () =>
      shape(
        floor(tile(Math.floor(r() * 22), Math.floor(r() * 23), 1, 1)),
        r() < 0.5 ? '#ffffff' : '#0c4a3c',
        'opacity=".05"',
      ),
    ) +
    // The cold light of the ceiling lies on the carpet in soft squares.
    many(160, k => {
      const [i, t] = [k >> 3, (k % 8) * 0.09]
      return shape(
        floor(tile(1 + (i % 5) * 4.2 + t, 0.8 + Math.floor(i / 5) * 4.6 + t, 3.4 - 2 * t, 2.2 - 2 * t)),
        '#d8fff0',
        'opacity=".055"',
      )
    }) +
    // The only way out, and the dark corridor behind it.
    shape(back(tile(W1 + 4.6, 0.5, 1.8, HIGH - 0.5)), '#8aa8ac') +
    shape(
      back(tile(W1 + 4.76, 0.64, 1.48, HIGH - 0.64)),
      linear(0, dy - 100, 0, dy, [0, '#1c2c44'], [1, '#46688a']),
    ) +
    shape(
      cam.flat([4.76, 0, D], [6.24, 0, D], [7.4, 0, D - 2.6], [5.4, 0, D - 2.6]),
      '#0c4a3c',
      'opacity=".35"',
    ) +
    glow(dx, dy - 40, 50, '#8ad0ff', 0.5) +
    // The island.
    blur(
      9,
      shape(
        cam.flat([-1.8, 0, Q - 1.2], [2.5, 0, Q - 1.4], [3.1, 0, Q + 1.2], [-1.5, 0, Q + 1.5]),
        '#06342c',
        'opacity=".55"',
      ),
    ) +
    chair(-0.95, Q + 1.75, 180) +
    chair(1.4, Q + 1.9, 150) +
    desk(-0.9, Q + 0.6, 180) +
    desk(0.9, Q + 0.6, 180) +
    cam.box([0, 0, Q + 0.05], [3.6, 1.24, 0.09], '#3aa884') +
    cam.box([0, 0, Q + 0.6], [0.09, 1.24, 1.1], '#3aa884') +
    desk(-0.9, Q - 0.54, 0) +
    cam.box([0, 0, Q - 0.5], [0.09, 1.24, 1.1], '#3aa884') +
    desk(0.9, Q - 0.54, 0) +
    chair(-1.5, Q - 1.8, -30) +
    chair(0.95, Q - 1.7, 0) +
    // A lost shoe, sheets that still flutter, then the two of them.
    many(9, i => {
      const [px, py] = cam.at(2 + i * 0.3 + r() * 0.7, r() * 0.9, 1 + i * 0.66 + r())
      return group(
        `translate(${px.toFixed()} ${py.toFixed()}) rotate(${(r() * 180).toFixed()}) skewX(-18)`,
        blur(2, rect(-6, 2, 15, 10, '#0c3a34', 'opacity=".4"')),
        rect(-8, -6, 16, 11, '#ffffff'),
      )
    }) +
    runner(
      3.7,
      6.6,
      {
        skin: '#e8b48c',
        hair: '#5a3a24',
        style: 'short',
        top: '#2c4a78',
        legs: '#24385c',
        skirt: ['#2c4a78', 6, 7],
        bulk: 1.1,
      },
      {
        lean: 8,
        arms: [
          [-60, -130],
          [48, 20],
        ],
        legs: [
          [-10, -4, 0.9, 0.5],
          [26, 8],
        ],
      },
    ) +
    runner(
      4.9,
      9,
      {
        skin: '#f0c4a0',
        hair: '#d8542c',
        style: 'long',
        top: '#3a8ac0',
        legs: '#24385c',
        skirt: ['#24385c', 15, 7],
        waist: 0.86,
      },
      {
        lean: 9,
        arms: [
          [-46, -20],
          [62, 136],
        ],
        legs: [
          [-20, -6],
          [16, 6, 0.9, 0.5],
        ],
      },
    ) +
    shape(
      'M0 0H960V540H0Z',
      radial(430, 270, 620, [0, '#eaf2f2', 0], [0.6, '#0c2c3c', 0.06], [1, '#0c2c3c', 0.5]),
    )
  )
}
