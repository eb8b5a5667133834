import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  toned,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** In silver shades: a jet of steam makes a blonde with a ukulele jump; behind her two broad figures in cloche hats totter along with sax and double bass. */
export default function steamAndHeels(): string {
  const r = dice(188),
    view = camera({ eye: [0, 1.35, 0], turn: -16, tilt: -2 }),
    floor = view.floor(0, -2.6, 60),
    train = view.leftWall(-2.6, 3.9, 1.2),
    lamp: Lamp = { from: [0.6, -0.75], rim: '#ffffff', shade: '#101018', depth: 0.5 }
  // ---- sleeping cars along the platform ----
  const cars =
    shape(train('M0 0.3H58V3.9H0Z'), linear(0, 0, 560, 0, [0, '#3c3c46'], [1, '#8a8a94'])) +
    shape(train('M0 0H58V0.34H0Z'), '#b8b8c0') +
    shape(train('M0 3.15H58V3.9H0Z'), '#1c1c24') +
    line(train('M0 0.85H58M0 2.35H58M0 3.1H58'), '#e8e8ee', 2.4) +
    many(22, i => {
      const x = 54 - i * 2.5
      return (
        shape(train(tile(x, 1.05, 1.5, 1.05)), i % 4 === 1 ? '#d8d8dc' : '#fffff4') +
        shape(train(`M${x} 1.05h1.5v0.4q-0.75 0.22 -1.5 0Z`), '#8a8a94') +
        line(train(`M${x + 0.75} 1.05v1.05`), '#3c3c46', 2)
      )
    }) +
    many(
      5,
      i =>
        shape(train(tile(50 - i * 12, 0.95, 0.9, 2.3)), '#2a2a34') +
        shape(train(tile(50.15 - i * 12, 1.1, 0.6, 0.8)), '#e8e8e4'),
    ) +
    many(24, i => {
      const x = 56 - i * 2,
        [px, py] = view.at(-2.55, 0.35, x),
        k = view.size(0, 0, x)
      return oval(px, py, k * 0.3, k * 0.42, '#101018') + oval(px, py, k * 0.18, k * 0.26, '#6a6a74')
    })
  const roof =
    shape(
      view.flat([-2.2, 4.4, 60], [5, 4.4, 60], [5, 4.4, 1.5], [-2.2, 4.4, 1.5]),
      linear(0, 0, 0, 230, [0, '#5a5a64'], [1, '#c8c8cc']),
    ) +
    many(12, i =>
      line(view.flat([-2.2, 4.4, 58 / (1 + i * 0.6)], [5, 4.4, 58 / (1 + i * 0.6)]), '#3a3a44', 3),
    ) +
    many(7, i => {
      const z = 44 / (1 + i * 0.9),
        [x, y] = view.at(3.9, 0, z),
        [, t] = view.at(3.9, 4.4, z),
        k = view.size(0, 0, z)
      return (
        rect(
          x - k * 0.1,
          t,
          k * 0.2,
          y - t,
          linear(x - k * 0.1, 0, x + k * 0.1, 0, [0, '#4a4a54'], [1, '#c8c8d0']),
        ) +
        glow(x - k * 0.6, t + k * 0.9, k * 1.1, '#ffffff', 0.7) +
        oval(x - k * 0.6, t + k * 0.9, k * 0.18, k * 0.18, '#ffffff')
      )
    })
  const crowd = many(16, i => {
    const z = 19 - i * 0.55
    return figure(
      ...view.foot(-1.5 + ((i * 37) % 43) / 18, z, 1.72),
      {
        arms: [
          [-10, -4],
          [10, 6],
        ],
        legs: [
          [-8, -6],
          [9, 4],
        ],
      },
      {
        view: i % 2 ? 'back' : 'front',
        lamp,
        top: ['#4a4a54', '#6a6a72', '#34343e'][i % 3]!,
        legs: '#2a2a34',
        mood: 'none',
        hair: '#24242c',
        hat: shape(soft('-6,-4 -5,-10 5,-10 6,-4'), '#3a3a44') + shape('M-9-4H9V-2.6H-9Z', '#3a3a44'),
        skirt: i % 2 ? ['#5a5a64', 24, 9] : undefined,
      },
    )
  })
  // ---- two musicians who have never walked in heels ----
  const cloche = (c: string, band: string) =>
    shape(soft('-8,2! -8.6,-5 -5,-11 0,-12.4 5,-11 8.6,-5 8,2! 4,-1.6 0,-2.4 -4,-1.6'), c) +
    line('M-8.2-1.4Q0-6 8.2-1.4', band, 2) +
    shape(soft('5,-5 9,-9 10,-5 8,-2'), band)
  const collar = (c: string) =>
    many(13, i => {
      const a = Math.PI * (0.06 + i * 0.074)
      return oval(-Math.cos(a) * 8.4, 1 + Math.sin(a) * 5, 3, 2.6, i % 2 ? c : light(c, 0.35))
    })
  const sax = group(
    'rotate(-16)',
    line('M-3-16Q-8-19-9-13', '#b8b8b8', 1.6),
    lit(
      lamp,
      0.4,
      shape(
        ribbon(points('-3,-16 0,-6 3,8 8,14 13,8 14,-2'), [1.6, 2.6, 4.2, 5, 6, 9], 26),
        linear(-4, 0, 14, 0, [0, '#ffffff'], [0.5, '#c8c8c0'], [1, '#6a6a70']),
      ),
    ),
    many(
      7,
      i =>
        oval(-1 + i * 0.9, -8 + i * 2.8, 1.1, 1.1, '#ffffff') +
        oval(-1 + i * 0.9, -8 + i * 2.8, 0.5, 0.5, '#6a6a70'),
    ),
  )
  const bass = group(
    'translate(700 300) rotate(13) scale(1.5)',
    lit(
      lamp,
      1.6,
      shape(
        soft(
          '0,-64 26,-58 34,-36 22,-12 34,14 42,50 24,78 0,84 -24,78 -42,50 -34,14 -22,-12 -34,-36 -26,-58',
        ),
        linear(-42, 0, 42, 0, [0, '#d8d8d4'], [0.4, '#9a9a98'], [1, '#3c3c44']),
      ),
    ),
    `<path d="M0 -59Q24 -54 29 -36Q18 -12 29 16Q37 50 21 73Q0 80 -21 73Q-37 50 -29 16Q-18 -12 -29 -36Q-24 -54 0 -59Z" fill="none" stroke="#2a2a34" stroke-width="1.6" opacity=".6"/>`,
    line('M-16-6Q-22 8-14 22M16-6Q22 8 14 22', '#1c1c24', 2.8),
    rect(-4.6, -150, 9.2, 150, '#24242c'),
    lit(lamp, 1, shape(soft('-7,-150! -6,-172 2,-180 8,-170 7,-150!'), '#4a4a52')),
    many(4, i => line(`M${i % 2 ? 7 : -7} ${-170 + i * 6}h${i % 2 ? 8 : -8}`, '#c8c8cc', 2.6)),
    rect(-14, 30, 28, 4, '#e8e8e4'),
    shape('M-7 44H7L4 74H-4Z', '#24242c'),
    line('M-3-148V46M-1-148V46M1-148V46M3-148V46', '#f4f4f0', 0.5),
    line('M0 84V100', '#c8c8cc', 3),
  )
  const one = figure(
      548,
      478,
      386,
      pose(-5, [-34, 44, 1, 0.9], [24, -70, 1, 0.8], [-9, 6, 1, 0.94], [12, -10]),
      {
        lamp,
        skin: '#d0d0cc',
        top: '#54545e',
        legs: '#54545e',
        bare: true,
        shoes: '#18181f',
        bulk: 1.26,
        skirt: ['#54545e', 29, 10.5, 1],
        chest:
          collar('#b8b8b4') +
          line('M0 6V34', '#2a2a32', 0.7) +
          many(3, i => oval(2, 14 + i * 6, 1.1, 1.1, '#e8e8e4')) +
          group('translate(-4 22)', sax),
        face: face({
          skin: '#d0d0cc',
          hair: '#34343c',
          style: 'bob',
          lips: '#2c2c34',
          mouth: 'calm',
          turn: -0.3,
          gaze: [-1, 0],
          worry: 0.4,
          jaw: 1.16,
        }),
        hat: group('translate(0 -1) scale(1.04)', cloche('#e0e0dc', '#34343c')),
      },
    ),
    two = figure(
      772,
      500,
      410,
      pose(6, [-62, -128, 1, 0.9], [-10, -60, 1, 0.9], [-14, 8], [8, -6, 1, 0.92]),
      {
        lamp,
        skin: '#dcdcd8',
        top: '#8e8e96',
        legs: '#8e8e96',
        bare: true,
        shoes: '#18181f',
        bulk: 1.3,
        skirt: ['#8e8e96', 29, 11, -1],
        chest:
          collar('#e8e8e4') +
          line('M0 6V34', '#4a4a54', 0.7) +
          many(3, i => oval(2, 14 + i * 6, 1.1, 1.1, '#24242c')) +
          line('M-5 1Q0 14 5 1', '#ffffff', 1),
        face: face({
          skin: '#dcdcd8',
          hair: '#5a5a62',
          style: 'bob',
          lips: '#24242c',
          mouth: 'grin',
          turn: -0.5,
          gaze: [-1, 0],
          eyes: 'wide',
          jaw: 1.18,
        }),
        hat: group('translate(0 -1) scale(1.04)', cloche('#2c2c36', '#d8d8d4')),
      },
    )
  // ---- the blonde leaps aside, hat flying, ukulele at her chest ----
  const ukulele = group(
    'translate(3 16) rotate(-28) scale(.8)',
    lit(lamp, 0.5, shape(soft('-11,0 -9,-7 -3,-6 1,-4.4 6,-5.4 9,0 6,5.4 1,4.4 -3,6 -9,7'), '#b8b8b4')),
    oval(0, 0, 2.3, 2.3, '#24242c'),
    rect(7, -1, 14, 2, '#34343c'),
    rect(20, -1.8, 5, 3.6, '#4a4a52', 'rx=".6"'),
  )
  const blonde = figure(
    296,
    436,
    360,
    pose(-10, [-70, -110, 1, 0.9], [16, -84, 1, 0.84], [-22, -46], [16, 24]),
    {
      lamp: { ...lamp, from: [-0.6, -0.75] },
      skin: '#f0f0ec',
      top: '#24242e',
      legs: '#24242e',
      bare: true,
      shoes: '#18181f',
      waist: 0.78,
      skirt: ['#24242e', 24, 9, -4],
      chest: collar('#fafaf6') + ukulele,
      face: face({
        skin: '#f0f0ec',
        hair: '#fcfcf4',
        style: 'waves',
        lips: '#34343c',
        mouth: 'shout',
        eyes: 'wide',
        turn: 0.4,
        gaze: [0.8, 0.4],
        over:
          many(15, i => {
            const a = 3.2 + i * 0.21,
              d = i % 2 ? 66 : 84
            const [x, y] = [Math.cos(a) * d, -12 + Math.sin(a) * d]
            return oval(
              x,
              y,
              22,
              20,
              radial(x - 7, y - 10, 30, [0, '#ffffff'], [0.6, '#ecece4'], [1, '#a8a8a8']),
            )
          }) +
          shape(soft('-52,-70! -30,-112 20,-118 50,-84! 14,-96 -22,-92'), '#24242e') +
          shape(soft('30,-104 62,-140 74,-126 52,-96'), '#e8e8e4'),
      }),
    },
  )
  const steam = (far: number) =>
    many(17, i => {
      const t = (i * 2 + far) / 33,
        x = 50 + t * 330 + (r() - 0.5) * 34 * t,
        y = 492 - t * 34 + (r() - 0.5) * 70 * t,
        s = 10 + t * 40
      return oval(
        x,
        y,
        s * 1.15,
        s,
        radial(
          x - s * 0.2,
          y - s * 0.4,
          s * 1.4,
          [0, '#ffffff', 0.95],
          [0.6, '#e8e8ec', 0.7],
          [1, '#a8a8b4', 0.1],
        ),
      )
    })
  return toned(
    '#17121f',
    '#fff6e4',
    rect(0, 0, W, 540, linear(0, 0, 0, 320, [0, '#6a6a74'], [1, '#f4f4ee'])),
    glow(view.at(0, 1.6, 60)[0], view.at(0, 1.6, 60)[1], 240, '#ffffff', 0.9),
    roof,
    shape(floor('M0 0H12V60H0Z'), linear(0, 290, 0, 540, [0, '#d8d8d4'], [1, '#5c5c64'])),
    line(floor(joints(0, 0, 12, 60, 1, 1)), '#4a4a52', 1.2, 'opacity=".5"'),
    cars,
    crowd,
    blur(
      5,
      oval(296, 488, 70, 9, '#101018', 'opacity=".6"'),
      oval(552, 484, 90, 9, '#101018', 'opacity=".7"'),
      oval(774, 506, 96, 10, '#101018', 'opacity=".7"'),
    ),
    group('translate(46 494)', shape('M-40 0H10V-14H-40Z', '#24242c'), oval(10, -7, 7, 10, '#8a8a92')),
    bass,
    one,
    two,
    steam(1),
    blonde,
    blur(3, steam(0)),
    many(30, () => oval(r() * W, r() * 500, 1 + r(), 1 + r(), '#ffffff', 'opacity=".4"')),
    vignette(0.5, '#08080c'),
  )
}
