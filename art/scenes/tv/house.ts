import { actor, type Lamp, type Look, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { blur, glow, group, line, linear, many, oval, radial, rect, shape, vignette } from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** A stubbly doctor without a white coat leans on his cane and tosses a big ball; behind glass his young colleagues ponder a whiteboard. */
export default function caneAndBall(): string {
  const cam = camera({ eye: [0, 1.5, 0], turn: -8, tilt: 1 }),
    lamp: Lamp = { from: [0.75, -0.66], rim: '#f4ffff', shade: '#1c2c4a', depth: 0.42 },
    back = cam.wall(6.4, 2.9, -5),
    right = cam.rightWall(2.9, 2.9, 6.4),
    floor = cam.floor(0, -5, 6.4),
    roof = cam.sheet([-5, 2.9, 6.4], [1, 0, 0], [0, 0, -1])
  // Blinds in front of a hospital corridor.
  const doctor = (x: number, z: number, look: Partial<Look>, act: Parameters<typeof actor>[3], tall = 1.74) =>
    actor(...cam.foot(x, z, tall), act, {
      lamp,
      top: '#f6faff',
      legs: '#4a5a7e',
      skirt: ['#f6faff', 20, 9],
      ...look,
    })
  const board = cam.wall(5.9, 2.35, -1.5)
  const scrawl = (x: number, y: number, w: number, c: string) =>
    line(
      board(
        `M${x} ${y}${many(Math.round(w / 0.07), i => `q.02 ${i % 3 ? -0.07 : -0.13} .035 0q.02 .06 .035 0`)}`,
      ),
      c,
      2.6,
    )
  return (
    rect(0, 0, 960, 540, '#9fc4cc') +
    // Ceiling with light panels, floor that mirrors them.
    shape(roof(tile(0, 0, 8, 6.4)), linear(0, 0, 0, 130, [0, '#b8d4d8'], [1, '#e8f6f4'])) +
    line(roof(joints(0, 0, 8, 6, 1, 1)), '#8fb0b8', 1.6) +
    many(6, i => shape(roof(tile(1 + (i % 3) * 2, 1 + Math.floor(i / 3) * 2, 1, 1)), '#ffffff')) +
    shape(floor(tile(0, 0, 8, 6.4)), linear(0, 380, 0, 540, [0, '#8fb8c0'], [1, '#4a7888'])) +
    line(floor(joints(0, 0, 8, 6, 1, 1)), '#5f8c98', 1.6, 'opacity=".6"') +
    blur(
      9,
      many(3, i => shape(floor(tile(1 + i * 2, 1, 0.9, 4.6)), '#e8fffc', 'opacity=".35"')),
    ) +
    // The far wall: glass, behind it the corridor with lifts and a nurse's desk.
    shape(back(tile(0, 0, 8, 2.9)), linear(0, 120, 0, 400, [0, '#d8f0ee'], [1, '#a8ccd0'])) +
    shape(back(tile(0, 0.5, 4, 2.4)), '#7fa8b8') +
    many(
      3,
      i =>
        shape(back(tile(0.5 + i * 1.2, 0.8, 0.9, 2.1)), ['#c89a6a', '#5f8ca0', '#c89a6a'][i]!) +
        shape(back(tile(0.62 + i * 1.2, 1, 0.3, 0.7)), '#e8fbff'),
    ) +
    line(back('M0 .5H8M0 2.8H8M.1 .5V2.9M2 .5V2.9M4 .5V2.9M6 .5V2.9'), '#f4fbfc', 7) +
    many(15, i => line(back(`M0 ${0.56 + i * 0.05}H4`), '#eef8f8', 2.4, 'opacity=".75"')) +
    shape(back('M1 .5L1.8 .5L.6 2.9H0V2.4ZM3.2 .5H3.5L2.4 2.9H2.1Z'), '#ffffff', 'opacity=".25"') +
    // Window side: evening over the campus, a lamp.
    shape(right(tile(0, 0, 6.4, 2.9)), linear(600, 0, 960, 0, [0, '#b8d4d4'], [1, '#7a9ca8'])) +
    shape(right(tile(0.5, 0.6, 1.9, 1.3)), linear(0, 130, 0, 330, [0, '#3f7ab8'], [1, '#ffd0a0'])) +
    line(right(tile(0.5, 0.6, 1.9, 1.3)), '#f4fbfc', 7) +
    line(right('M1.45 .6V1.9M.5 1.25H2.4'), '#f4fbfc', 4) +
    many(
      5,
      i =>
        shape(right(tile(2.8, 0.7 + i * 0.42, 1.3, 0.36)), '#8a6248') +
        many(13, k =>
          shape(
            right(tile(2.85 + k * 0.09, 0.78 + i * 0.42 + (k % 3) * 0.02, 0.07, 0.26)),
            ['#b8404a', '#3f6a9a', '#d8a84a', '#4a8a6a', '#e8e0d0'][(k * 3 + i) % 5]!,
          ),
        ),
    ) +
    // The whiteboard and those who puzzle over it.
    shape(board(tile(-0.06, -0.06, 2.72, 1.52)), '#7a94a4') +
    shape(board(tile(0, 0, 2.6, 1.4)), linear(0, 170, 0, 330, [0, '#ffffff'], [1, '#e4f0f4'])) +
    scrawl(0.2, 0.3, 0.75, '#24406e') +
    scrawl(0.2, 0.56, 0.5, '#24406e') +
    scrawl(0.2, 0.82, 0.9, '#24406e') +
    line(board('M.16 .8L1.14 .76'), '#d83a4a', 4) +
    scrawl(0.2, 1.08, 0.6, '#24406e') +
    line(
      board('M1.5 .24C1.3 .5 1.5 1.1 1.8 1.1C2.1 1.1 2.3 .5 2.1 .24C2 .1 1.7 .1 1.5 .24M1.6 .5Q1.8 .4 2 .5'),
      '#24406e',
      3,
    ) +
    line(board('M2.2 .3L2.4 .2M2.2 .8L2.46 .9'), '#d83a4a', 4) +
    doctor(
      -0.95,
      5.3,
      { view: 'back', hair: '#d8a860', style: 'short' },
      pose(0, [-10, -4], [24, 150], [-4, -2], [4, 2]),
      1.8,
    ) +
    doctor(
      0.35,
      5.2,
      { view: 'back', hair: '#4a2a20', style: 'tail', waist: 0.85, legs: '#8a3a4e' },
      pose(0, [-20, 40, 1, 0.8], [20, -40, 1, 0.8], [-4, -2], [4, 2]),
      1.68,
    ) +
    doctor(
      1.35,
      5,
      { view: 'side', flip: true, skin: '#7a4a34', hair: '#1c1418', style: 'short', mood: 'calm' },
      pose(-2, [20, 120], [30, 150], [-4, -2], [4, 2]),
      1.82,
    ) +
    // Table in front: pills, a mug, files.
    cam.box([1.62, 0.72, 2.7], [2.3, 0.06, 1], '#c8a078') +
    cam.box([1.62, 0, 2.9], [1.9, 0.72, 0.1], '#6a5a58') +
    [
      [0, '#e8eef4'],
      [0.03, '#f4d88a'],
      [0.06, '#e8eef4'],
    ]
      .map(([y, c]) =>
        cam.box(
          [1.25, 0.78 + (y as number), 2.7],
          [0.36, 0.03, 0.48],
          c as string,
          {},
          9 + (y as number) * 200,
        ),
      )
      .join('') +
    group(
      'translate(846 452)',
      lit(lamp, 1.4, rect(-21, -52, 42, 56, '#f08a2a'), rect(-24, -68, 48, 19, '#ffffff')),
      rect(-21, -38, 42, 26, '#fff6e8'),
      line('M-15-30H14M-15-24H8M-15-18H12', '#8a94a8', 2),
      many(4, i => oval(-34 - i * 15, 2 + (i % 2) * 8, 6.5, 3.6, '#ffffff')),
    ) +
    blur(12, oval(300, 548, 160, 22, '#1c3448', 'opacity=".7"')) +
    // The man with the cane, larger than all.
    line('M394 322L440 566', '#5a3424', 13) +
    line('M397 322L443 566', '#b87a4a', 3) +
    line('M394 324Q384 292 352 304', '#5a3424', 14) +
    actor(300, 800, 745, pose(2, [-30, -154, 1, 1], [22, 12, 0.95, 0.95], [-5, -3], [7, 3]), {
      lamp: { ...lamp, fine: 0.5 },
      skin: '#e4b090',
      hair: '#5a4438',
      mood: 'calm',
      turn: -0.6,
      top: '#2e3850',
      legs: '#3f5a86',
      chest:
        shape('M-3.8 0L-5 33H5L3.8 0Q0 3-3.8 0Z', '#7fb4e4') +
        shape('M-3.8 0L0 4L3.8 0L5 4L2 7.4L0 4L-2 7.4L-5 4Z', '#a8d0f4') +
        line('M0 4V33', '#4a80b8', 0.5) +
        many(4, i => oval(0, 9 + i * 6, 0.5, 0.5, '#f4fbff')) +
        shape('M-3.8-.6L-7 4L-4.6 7L-6 10L-3 33H-7V0ZM3.8-.6L7 4L4.6 7L6 10L3 33H7V0Z', '#3c4866'),
      face: face({
        skin: '#e8b696',
        hair: '#5a4438',
        style: 'crop',
        beard: 'stubble',
        turn: -0.45,
        gaze: [-0.5, -0.6],
        iris: '#3a80c8',
        worry: -0.4,
        mouth: 'wry',
        age: 0.7,
      }),
    }) +
    // The ball in the air.
    group(
      'translate(176 96)',
      line('M-54 70Q-60 30-44-4M62 74Q66 40 56 10', '#ffffff', 4, 'opacity=".7"'),
      oval(0, 0, 47, 47, radial(14, -18, 70, [0, '#ff8a7a'], [0.5, '#d8323f'], [1, '#7a1430'])),
      shape('M-44-17Q0 2 46-10L47 6Q0 20-46-1Z', '#e8eef4'),
      line('M-44-17Q0 2 46-10M-46-1Q0 20 47 6', '#7a1430', 2),
      oval(16, -26, 11, 6, '#ffffff', 'opacity=".6"'),
    ) +
    glow(900, 60, 300, '#ffffff', 0.3) +
    vignette(0.35, '#12284a')
  )
}
