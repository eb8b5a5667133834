import { sample } from '../../people/draw.ts'
import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  fog,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** High in a ruin full of ivy a girl with a backpack feeds a giraffe that looks in through the broken wall; a grey-bearded man watches. */
export default function giraffeAtTheBrokenWall(): string {
  const r = dice(2003),
    cam = camera({ eye: [0, 1.5, 0], turn: 4, tilt: 1, shades: { left: 0.2, right: -0.3 } }),
    lamp: Lamp = { from: [0.74, -0.67], rim: '#fff0b0', shade: '#14283a', depth: 0.5, fine: 0.8 },
    wall = cam.wall(5.2, 3.2, -3.6),
    left = cam.leftWall(-3.6, 3.2, 0.4)
  // What is left of the far wall.
  const gap = wall(
    'M2.5 0L2.7 .5L2.45 .9L2.8 1.3L2.6 1.9L2.9 2.3L3.5 2.5L4.3 2.42L5 2.6L5.8 2.5L6.6 2.62L7.4 2.5L7.4 0Z',
  )
  const ruin = (x: number, w: number, top: number, c: string, lean = 0) =>
    group(
      `rotate(${lean} ${x} 420)`,
      shape(
        `M${x} 460V${top + 12}L${x + w * 0.2} ${top}L${x + w * 0.4} ${top + 18}L${x + w * 0.7} ${top + 4}L${x + w} ${top + 22}V460Z`,
        linear(0, top, 0, 420, [0, c], [1, light(c, 0.5)]),
      ),
      many(Math.floor((380 - top) / 15), j =>
        many(Math.floor((w - 10) / 12), i =>
          r() < 0.75 ? rect(x + 6 + i * 12, top + 28 + j * 15, 7, 9, dark(c, 0.35), 'opacity=".6"') : '',
        ),
      ),
      many(4, i =>
        foliage(x + w * (0.1 + i * 0.26), top + 16 + (i % 2) * 40, w * 0.17, 13, '#6aa85a', i + x),
      ),
    )
  const ivy = (x: number, y: number, l: number, c: string, sway = 0) =>
    line(`M${x} ${y}q${sway} ${l / 2} ${sway * 0.4} ${l}`, dark(c, 0.3), 2.6) +
    many(Math.floor(l / 9), i => {
      const t = (i * 9) / l,
        s = i % 2 ? 1 : -1
      return group(
        `translate(${(x + sway * t * 0.9 + s * 6).toFixed(0)} ${(y + i * 9).toFixed(0)}) rotate(${s * 40 + r() * 30})`,
        shape(soft('0,-7 6,-2 3,6! 0,8 -3,6! -6,-2'), r() < 0.35 ? light(c, 0.35) : c),
      )
    })
  // The giraffe: a neck from below, its head low and turned to the girl.
  const hide = '#e8b868',
    path = points('900,600 880,470 826,340 764,226 700,150'),
    neck = ribbon(path, [196, 150, 118, 92, 78], 24)
  const patches = many(13, k => {
    const p = sample(path, 28),
      [x, y] = p[k * 2 + 1]!,
      [px, py] = p[k * 2]!,
      d = Math.hypot(x - px, y - py),
      [nx, ny] = [(py - y) / d, (x - px) / d], // across the neck
      w = 196 - k * 9.4
    return many(4, i => {
      const at = ((i - 1.5 + (k % 2) * 0.5) * w) / 3.3,
        size = w * 0.13
      return shape(
        poly(
          Array.from({ length: 7 }, (_, j): Pt => {
            const a = (j / 7) * 6.283 + k,
              s = size * (0.8 + r() * 0.4)
            return [x + nx * at + Math.cos(a) * s, y + ny * at + Math.sin(a) * s]
          }),
        ),
        '#b0622f',
      )
    })
  })
  const head = group(
    'translate(694 148) rotate(12)',
    lit(
      { ...lamp, edge: 0.9 },
      2,
      shape(soft('30,-34 56,-76 72,-82 74,-64 52,-22'), '#d8a058'),
      line('M2-50L-4-92M24-52L28-92', '#b8783c', 13),
      oval(-4, -96, 10, 8, '#5a3020'),
      oval(29, -96, 10, 8, '#5a3020'),
      shape(
        soft(
          '52,20 46,-32 20,-56 -12,-54 -40,-34 -84,-12 -124,2 -142,16 -140,38 -118,48 -84,42 -44,40 -8,50 26,56',
        ),
        linear(0, -56, 0, 56, [0, '#fbdc9a'], [0.5, hide], [1, '#c08a50']),
      ),
    ),
    shape(soft('-100,0 -124,4 -140,18 -138,36 -118,46 -96,42 -88,20'), '#c89a74'),
    shape(soft('34,-44 48,-66 64,-72 62,-60 46,-32'), '#f4c8a0'),
    shape(soft('-2,-40 12,-46 26,-36 22,-22 4,-24'), '#b8683a', 'opacity=".75"'),
    shape(soft('20,0 36,-6 42,12 30,26 16,16'), '#b8683a', 'opacity=".75"'),
    shape(soft('-24,18 -8,10 4,22 -6,36 -22,32'), '#b8683a', 'opacity=".75"'),
    oval(-22, -18, 12, 13, '#2a1820'),
    oval(-26, -23, 4.4, 4.6, '#ffffff'),
    line('M-38-26Q-24-40-8-24M-38-26l-9-4M-33-32l-7-7M-26-35l-3-9', '#2a1820', 3.4),
    oval(-126, 12, 6, 4, '#5a3430'),
    line('M-138 32Q-116 38-92 32', '#6a3c34', 3.4),
    // The tongue reaches for the leaves.
    shape(ribbon(points('-128,36 -150,46 -172,40 -184,28'), [13, 11, 9, 5], 12, true), '#8a5a80'),
  )
  const branch = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      line('M0 0Q40-16 92-20M34-11L52-34M60-17L76 4', '#6a4a30', 4),
      many(17, i => {
        const t = i / 16,
          s = i % 2 ? 1 : -1
        return group(
          `translate(${24 + t * 74} ${-9 - t * 12 + s * 9}) rotate(${s * 52 - 10})`,
          shape(soft('0,-5 9,-6 19,0! 9,6 0,5'), i % 3 ? '#6ac04a' : '#a8e06a'),
        )
      }),
    )
  return (
    sky([0, '#8fc4c8'], [0.4, '#f0e8b0'], [0.7, '#ffd890']) +
    glow(720, 150, 460, '#fff6c0', 0.95) +
    ruin(300, 74, 150, '#7aa098', -4) +
    ruin(400, 96, 80, '#8aaca0', 5) +
    ruin(520, 70, 190, '#7aa098') +
    ruin(610, 110, 120, '#94b4a4', -3) +
    ruin(740, 80, 60, '#8aaca0', 3) +
    ruin(850, 110, 150, '#94b4a4') +
    fog(390, 120, '#fff0b8', 0.65) +
    many(9, i => foliage(300 + i * 82, 428, 66, 44, i % 2 ? '#7ab054' : '#629a50', i)) +
    // The room round the gap: a ceiling with bare rods, a board, school desks.
    (() => {
      const room = `M0 0H960V540H0Z${gap}`
      return `<path d="${room}" fill-rule="evenodd" fill="${linear(0, 0, 960, 0, [0, '#2c4448'], [0.5, '#6a7a68'], [1, '#3a4a48'])}"/>`
    })() +
    line(gap, '#e8dcb0', 5) +
    shape(left(tile(0, 0, 4.8, 3.2)), linear(0, 0, 230, 0, [0, '#1c3038'], [1, '#4a6058'])) +
    line(left(joints(0, 0, 4.8, 3.2, 0.5, 0.25, 0.5)), '#16262e', 1.6, 'opacity=".5"') +
    shape(left(tile(1.1, 0.7, 2.6, 1.1)), '#2c5a4a') +
    line(left(tile(1.1, 0.7, 2.6, 1.1)), '#8a6a4a', 7) +
    line(
      left('M1.4 1.1Q1.7 .9 2 1.1M1.4 1.4H2.4M2.8 1L3.2 1.5M3.2 1L2.8 1.5'),
      '#d8e8d8',
      2.4,
      'opacity=".5"',
    ) +
    shape(
      cam.floor(0, -3.6, 5.2)(tile(0, 0, 9, 5.2)),
      linear(0, 350, 0, 540, [0, '#c8b484'], [0.4, '#6a6a58'], [1, '#22343a']),
    ) +
    line(cam.floor(0, -3.6, 5.2)(joints(0, 0, 9, 5, 0.6, 0.6)), '#22343a', 1.6, 'opacity=".5"') +
    beam([760, 40], [200, 540], 190, 420, '#fff3b0', 0.42, 16) +
    blur(14, shape('M420 352H900L560 540H40Z', '#ffe69a', 'opacity=".35"')) +
    cam.box([-2.7, 0, 3.6], [0.9, 0.72, 0.5], '#8a6a4a', {}, 24) +
    cam.box([-2.3, 0, 2.5], [0.5, 0.42, 0.5], '#a8704a', {}, -14) +
    many(7, i =>
      foliage(
        [40, 130, 250, 330, 420, 880, 930][i]!,
        [520, 500, 392, 364, 356, 500, 480][i]!,
        [60, 40, 34, 40, 30, 60, 50][i]!,
        [34, 22, 18, 20, 12, 34, 40][i]!,
        '#4a8a4c',
        i + 3,
      ),
    ) +
    many(16, i =>
      ivy(
        [18, 52, 90, 150, 206, 262, 300, 352, 420, 470, 540, 610, 860, 900, 930, 952][i]!,
        -10,
        [190, 120, 250, 90, 150, 110, 210, 70, 96, 50, 74, 44, 90, 170, 120, 240][i]!,
        i % 2 ? '#3f8a4a' : '#56a04c',
        (i % 5) * 5 - 10,
      ),
    ) +
    // Giraffe.
    lit(
      { ...lamp, edge: 0.9 },
      2.6,
      shape(neck, linear(640, 0, 900, 0, [0, '#c08a50'], [0.5, hide], [1, '#ffe0a0'])),
    ) +
    clip(neck, patches) +
    shape(ribbon(points('958,474 920,376 848,264 768,148 736,108'), [20, 17, 15, 12, 7], 18), '#8a4a2c') +
    head +
    // The girl holds out a branch; the man stands back a little.
    blur(7, oval(214, 516, 80, 9, '#0e1c24', 'opacity=".7"')) +
    blur(7, oval(380, 520, 70, 8, '#0e1c24', 'opacity=".7"')) +
    actor(212, 516, 392, pose(0, [16, 34], [20, 44], [-8, -5], [9, 2], -4), {
      view: 'side',
      lamp,
      skin: '#d8a080',
      hair: '#6a5c54',
      style: 'short',
      mood: 'smile',
      top: '#5a6a4a',
      legs: '#4a5468',
      shoes: '#3a2a24',
      bulk: 1.12,
      chest:
        line('M-4 3L5 20', '#6a4a34', 2) +
        line('M-5.4 30H5.6', '#4a3428', 2.2) +
        line('M-5 12H5M-5 20H5M-1 4V31', '#3f4c38', 0.5, 'opacity=".7"'),
      hat:
        shape(soft('6.4,3.4 4.4,2.8 1.4,3.4 -2,2 -3.4,4.4 -1,7 3.4,9 6.4,8.4 6.8,5.6'), '#8a8078') +
        line('M4.4 5L6.6 4.6', '#5a3430', 0.6),
      behind: line('M-9-6L-7 34', '#3a2c28', 2) + line('M-9-9V-3', '#2c2224', 3),
    }) +
    branch(484, 252, 1.12, -24) +
    actor(378, 520, 332, pose(4, [30, 60], [84, 122, 1, 1], [-12, -8], [10, 2], -10), {
      view: 'side',
      lamp,
      skin: '#f0c4a0',
      hair: '#6a3c28',
      style: 'tail',
      mood: 'smile',
      top: '#b8443c',
      legs: '#3f5a80',
      shoes: '#e8e0d8',
      waist: 0.9,
      behind:
        shape(soft('-2,1 -8,0 -14,5 -16,16 -14,27 -6,29 -2,24'), '#4a7a6a') +
        shape(soft('-9,14 -15,15 -15,24 -9,26'), '#3a6058') +
        oval(-12, 8, 1.8, 1.8, '#ffd25a'),
      chest: line('M-3 1Q3 6 1 16', '#3a6058', 1.8) + line('M-4 28H4.6', '#8a2c2c', 0.8),
    }) +
    many(40, () => oval(r() * 960, r() * 500, 1.2 + r() * 1.3, 1.2 + r(), '#fff6c0', 'opacity=".8"')) +
    ivy(960, 300, 240, '#2f6a40', -30) +
    vignette(0.48, '#0a1c22')
  )
}
