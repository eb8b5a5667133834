import { actor, type Lamp, lit, pose } from '../actors.ts'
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
  oval,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, type Sheet, tile } from '../room.ts'

/** A scooter bursts through the swing doors into a hospital corridor, straight at us: on it three students with a sick old man wedged between them; nurses leap aside, papers fly. */
export default function emergency(): string {
  const r = dice(210),
    lamp: Lamp = { from: [0, -1], rim: '#fffbe0', shade: '#2c4a6a', depth: 0.45, edge: 0.95, fine: 0.5 },
    cam = camera({ eye: [0, 1.15, 0], tilt: -2, roll: -3.5 }),
    [half, high, far] = [2.5, 3, 9]
  // ---- corridor: mint dado, doors, lamps; the swing doors stand open in the sun ----
  const side = (on: Sheet) =>
    shape(on(tile(0, 0, far + 4, high)), '#f4f6ea') +
    shape(on(tile(0, 1.75, far + 4, 1.25)), linear(0, 250, 0, 540, [0, '#7ad0b8'], [1, '#3a8a84'])) +
    shape(on(tile(0, 1.7, far + 4, 0.08)), '#ff9a4a') +
    shape(on(tile(0, 2.86, far + 4, 0.14)), '#2a5a64') +
    many(
      4,
      i =>
        shape(on(tile(1.6 + i * 2.6, 0.75, 1.05, 2.25)), '#fffbe8') +
        shape(on(tile(1.7 + i * 2.6, 0.85, 0.85, 2.15)), '#5aa8b0') +
        shape(on(tile(1.9 + i * 2.6, 1.05, 0.45, 0.5)), '#dff6f4'),
    ) +
    many(3, i => shape(on(tile(3.1 + i * 2.6, 0.95, 0.7, 0.5)), ['#ffd04a', '#ff7a6a', '#6ac0e8'][i]!))
  const floor = cam.floor(0, -half, far + 4)
  const ceiling = cam.sheet([-half, high, far + 4], [1, 0, 0], [0, 0, -1])
  const door = (s: number) => {
    // Hinged at the wall, swung towards us.
    const x = s * 1.25,
      on = cam.sheet([x, 2.35, far], [s * 0.25, 0, -0.97], [0, -1, 0])
    return (
      shape(on(tile(0, 0, 1.25, 2.35)), '#e87a4a') +
      shape(on(tile(0.08, 0.08, 1.09, 2.2)), linear(0, 120, 0, 380, [0, '#ffb070'], [1, '#c85a3a'])) +
      shape(on(tile(0.35, 0.4, 0.55, 0.62)), '#fffbe8') +
      shape(on(tile(0.08, 1.85, 1.09, 0.3)), '#d8dce0')
    )
  }
  const end = cam.wall(far, high, -half)
  const corridor =
    shape(ceiling(tile(0, 0, half * 2, far + 4)), '#fffdf0') +
    many(5, i =>
      shape(ceiling(tile(1.9, 5 + i * 1.8, 1.2, 0.5)), '#ffffff', 'stroke="#b8d8d0" stroke-width="2"'),
    ) +
    shape(end(tile(0, 0, half * 2, high)), '#d8ece0') +
    shape(end(tile(1.2, 0.62, 2.6, 2.4)), '#ffffff') +
    side(cam.leftWall(-half, high, 0)) +
    side(cam.rightWall(half, high, far)) +
    shape(floor(tile(0, 0, half * 2, far + 4)), linear(0, 330, 0, 540, [0, '#fff6dc'], [1, '#a8c8c8'])) +
    many(26, i =>
      i % 2
        ? shape(
            floor(many(5, j => tile(((j * 2 + (i >> 1)) % 10) * 0.5, 4 + i * 0.34, 0.5, 0.34))),
            '#7ab8b8',
            'opacity=".4"',
          )
        : '',
    )
  const [dx, dy] = cam.at(0, 1.2, far)
  // ---- people aside: a nurse on each side, a doctor with a tea glass ----
  const nurse = (x: number, y: number, h: number, s: 1 | -1, cloth: string, cap: boolean) =>
    actor(
      x,
      y,
      h,
      pose(
        s * 22,
        s > 0 ? [-96, -150] : [-70, -128],
        s > 0 ? [70, 128] : [96, 150],
        s > 0 ? [-34, -62] : [-52, -14],
        s > 0 ? [52, 14] : [34, 62],
        s * 6,
      ),
      {
        lamp,
        skin: '#b8744c',
        hair: '#1c1420',
        style: cap ? 'bun' : 'short',
        mood: 'shock',
        turn: -s * 0.8,
        top: cloth,
        sleeves: cap ? 'short' : 'long',
        legs: cap ? '#fffaf4' : '#4a5a7a',
        shoes: '#ffffff',
        skirt: cap ? [cloth, 20, 12, s * -4] : [cloth, 18, 9, s * -8],
        waist: cap ? 0.84 : 1,
        hat: cap
          ? shape(soft('-5,-7.4! -4,-12 0,-13 4,-12 5,-7.4!'), '#ffffff') +
            shape('M-.7-11.6H.7V-10.4H1.9V-9H.7V-7.8H-.7V-9H-1.9V-10.4H-.7Z', '#e8443c')
          : '',
        chest: cap
          ? line('M-3.4 0L0 5L3.4 0', '#3a8a9a', 1)
          : shape('M-3 0L0 12L3 0L0 2Z', '#5a9ad8') + line('M-4 0Q-6 12 0 15Q6 12 4 0', '#3a3448', 1),
      },
    )
  // ---- the scooter from ahead: wheel on the ground at 0, 0; the riders behind its shield ----
  const paint = '#ffc83a'
  const legs = many(2, i => {
    const q = i ? 1 : -1
    return lit(
      lamp,
      2,
      shape(
        soft(`${q * 58},-34 ${q * 86},-34 ${q * 92},-18 ${q * 84},-12 ${q * 58},-12 ${q * 54},-22`),
        '#fffaf0',
      ),
      shape(
        ribbon(
          [
            [q * 20, -140],
            [q * 74, -128],
            [q * 72, -34],
          ],
          [40, 38, 25],
          16,
          true,
        ),
        i ? '#3a5a9a' : '#44669e',
      ),
    )
  })
  const scooter =
    legs +
    lit(lamp, 2, shape(soft('-15,-6 -17,-60 0,-74 17,-60 15,-6 0,2'), '#2a2434')) +
    many(6, i => line(`M-13 ${-12 - i * 9}L0 ${-8 - i * 9}L13 ${-12 - i * 9}`, '#5a5468', 2.4)) +
    lit(
      lamp,
      2,
      shape(
        soft('-24,-46! -24,-76 0,-92 24,-76 24,-46! 12,-62 -12,-62'),
        linear(-24, 0, 24, 0, [0, dark(paint, 0.2)], [0.4, light(paint, 0.5)], [1, dark(paint, 0.2)]),
      ),
    ) +
    lit(
      lamp,
      2.4,
      shape(
        both('0,-206 26,-204 46,-188 58,-140 62,-84 50,-58! 28,-70 0,-76'),
        linear(
          -60,
          0,
          60,
          0,
          [0, dark(paint, 0.15)],
          [0.35, light(paint, 0.6)],
          [0.6, paint],
          [1, dark(paint, 0.3)],
        ),
      ),
    ) +
    line('M0-204V-80', dark(paint, 0.3), 3) +
    rect(-20, -116, 40, 18, '#fffaf0') +
    line('M-14-107H14', '#3a3448', 4) +
    many(2, i => {
      const s = i ? 1 : -1
      return (
        line(`M${s * 16} -212Q${s * 60} -226 ${s * 96} -214`, '#5a5468', 8) +
        line(`M${s * 78} -219L${s * 104} -212`, '#2a2434', 13) +
        line(`M${s * 56} -222L${s * 84} -262`, '#5a5468', 4) +
        lit(lamp, 1.4, oval(s * 90, -270, 17, 13, '#8a94a8')) +
        oval(s * 90, -270, 12, 9, '#dff2ff') +
        oval(s * 42, -170, 7, 7, '#ff8a2a')
      )
    }) +
    lit(lamp, 2, shape(soft('-30,-204 -26,-238 0,-248 26,-238 30,-204 0,-196'), paint)) +
    glow(0, -220, 90, '#fffbe0', 0.9) +
    oval(0, -220, 20, 19, '#ffffff') +
    `<circle cx="0" cy="-220" r="20" fill="none" stroke="#8a94a8" stroke-width="4"/>`
  const rider = (
    x: number,
    y: number,
    h: number,
    look: { skin: string; top: string; f: Parameters<typeof face>[0]; chest?: string },
    lean: number,
    a: [number, number, number?, number?],
    b: [number, number, number?, number?],
  ) =>
    actor(x, y, h, pose(lean, a, b, [0, 0], [0, 0], lean * 0.3), {
      on: 'hips',
      bust: true,
      lamp,
      skin: look.skin,
      top: look.top,
      legs: look.top,
      bulk: 1.1,
      face: face({ skin: look.skin, hair: '#1c1420', ...look.f }),
      chest: look.chest ?? '',
    })
  const [sx, sy] = [478, 526]
  const team =
    // The third stands up at the back and cheers him on; the second holds the sick man.
    rider(
      sx + 64,
      sy - 232,
      400,
      {
        skin: '#c8865c',
        top: '#5a8ad8',
        f: { style: 'parted', turn: -0.4, mouth: 'shout', eyes: 'wide', worry: 0.8, glasses: 'square' },
        chest: shape('M-3.6-.4L0 8L3.6-.4Z', '#ffffff'),
      },
      6,
      [-30, 30],
      [138, 160],
    ) +
    rider(
      sx - 76,
      sy - 196,
      400,
      {
        skin: '#d8a078',
        top: '#58b070',
        f: { style: 'mop', turn: 0.5, mouth: 'shout', eyes: 'wide', worry: 1, beard: 'stubble' },
        chest: line('M-7 12H7M-7 18H7', '#fff0c0', 1.6),
      },
      -9,
      [-50, 20],
      [40, 70],
    ) +
    rider(
      sx + 44,
      sy - 150,
      366,
      {
        skin: '#b88a6c',
        top: '#f4ecdc',
        f: {
          hair: '#e8e4e0',
          style: 'receding',
          turn: 0.6,
          mouth: 'wry',
          eyes: 'closed',
          beard: 'moustache',
          age: 1,
        },
        chest:
          shape(soft('-10,2 0,-1 10,2 12,33 -12,33'), '#a85a5a') +
          line('M-8 8L10 26M-9 18L4 32', '#e8b08a', 1.4),
      },
      13,
      [-10, 20],
      [10, -20],
    ) +
    rider(
      sx - 8,
      sy - 118,
      440,
      {
        skin: '#d89a6c',
        top: '#e8503c',
        f: { style: 'quiff', turn: 0.1, mouth: 'grin', eyes: 'wide', gaze: [0, 0], worry: -0.1 },
        chest: shape('M-3.6-.4L0 8L3.6-.4L0 2Z', '#fff6e0') + line('M-8 12L8 12', '#ffc83a', 2),
      },
      -3,
      [-35, -143, 1, 1.02],
      [35, 143, 1, 1.02],
    )
  return (
    corridor +
    glow(dx, dy, 330, '#fff6c0', 0.95) +
    many(14, i => {
      const a = (i / 14) * 6.283
      return shape(
        `M${dx} ${dy}L${dx + Math.cos(a) * 700} ${dy + Math.sin(a) * 700}L${dx + Math.cos(a + 0.1) * 700} ${dy + Math.sin(a + 0.1) * 700}Z`,
        '#fffbe0',
        'opacity=".16"',
      )
    }) +
    door(-1) +
    door(1) +
    // A trolley rolls away.
    group(
      'translate(790 372) rotate(-9)',
      line('M-46 0V48M46 0V48M-50 24H50', '#8a94a8', 4),
      rect(-54, -8, 108, 10, '#dfe6ea'),
      oval(-46, 54, 7, 7, '#3a3448'),
      oval(46, 54, 7, 7, '#3a3448'),
      rect(-32, -30, 14, 22, '#6ac0e8'),
      rect(-10, -24, 26, 16, '#ffffff'),
      rect(24, -34, 10, 26, '#ff9a6a'),
    ) +
    nurse(176, 486, 316, -1, '#8ad0e0', true) +
    nurse(796, 498, 330, 1, '#ffffff', false) +
    nurse(898, 424, 220, 1, '#f0b0c0', true) +
    blur(7, oval(sx, sy + 4, 130, 11, '#1c3448', 'opacity=".55"')) +
    team +
    group(`translate(${sx} ${sy}) scale(1.08)`, scooter) +
    blur(
      6,
      many(9, i => oval(sx - 130 + i * 32, sy + 6 - (i % 2) * 8, 24, 9, '#ffffff', 'opacity=".6"')),
    ) +
    // Patients' files in the air.
    many(24, i => {
      const [x, y, s] = [i % 2 ? r() * 300 : 660 + r() * 290, 30 + r() * 420, 0.6 + r() * 0.8]
      return group(
        `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(r() * 360).toFixed(0)}) scale(${s.toFixed(2)})`,
        shape(
          soft('-14,-18! 12,-20! 15,17! -12,20!'),
          i % 5 ? '#ffffff' : '#ffd86a',
          'stroke="#a8c0c8" stroke-width="1"',
        ),
        line('M-8-10H7M-8-3H8M-7 4H6', '#8ab0c0', 1.6),
      )
    }) +
    rect(0, 0, W, 540, radial(480, 250, 640, [0.5, '#1c3a5a', 0], [1, '#1c3a5a', 0.42])) +
    vignette(0.15, '#1c3a5a')
  )
}
