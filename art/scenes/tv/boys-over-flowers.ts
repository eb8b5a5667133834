import { type Act, type Lamp, type Look, pose, suitFront } from '../actors.ts'
import { garment, pinch } from '../bodies.ts'
import { type Face, face } from '../faces.ts'
import { figure, glowOf } from '../figure.ts'
import { type Glow, round } from '../form.ts'
import { tresses } from '../hair.ts'
import { blur, dice, glow, group, line, linear, many, oval, rect, shape, soft, vignette } from '../kit.ts'
import { camera, tile } from '../room.ts'

const lamp: Lamp = { from: [0.2, -0.98], rim: '#fffbe0', shade: '#4a2450', depth: 0.5, edge: 1, fine: 0.8 },
  back: Glow = { ...glowOf(lamp), dim: 0.8 }

/** On the marble stair of a rich school four elegant boys come down out of the light among falling petals; below a girl holds up a blazer in a dry-cleaning bag and looks at them. */
export default function fourOnTheStair(): string {
  const r = dice(2009),
    cam = camera({ eye: [-1.25, 1.5, 0], tilt: -9, turn: 4, shades: { top: 0.3, front: -0.06 } }),
    far = cam.wall(11, 7, -6),
    rise = 0.17,
    tread = 0.34,
    near = 4.2
  const stair = many(16, k => {
    const i = 15 - k
    return cam.box([0.4, 0, near + i * tread + 0.17], [6.4, (i + 1) * rise, tread], '#ece0d4', {
      front: on =>
        shape(on(tile(1.7, 0, 3, rise)), '#9a2038') +
        line(on('M1.7 0H4.7'), '#e0586a', 1.6) +
        line(on('M0 0H6.4'), '#ffffff', 1.6),
      top: on =>
        shape(on(tile(1.7, 0, 3, tread)), '#c83850') +
        line(on(`M1.74 0V${tread}M4.66 0V${tread}`), '#f0c060', 2.4),
    })
  })
  const boy = (x: number, step: number, act: Act, look: Omit<Look, 'lamp' | 'face'>, f: Face) => {
    const [px, py, h] = cam.foot(x, near + step * tread + 0.17, 1.84, (step + 1) * rise)
    return (
      blur(4, oval(px, py, 46, 6, '#4a1430', 'opacity=".6"')) +
      figure(px, py, h, act, {
        lamp,
        skin: '#f6cdaa',
        waist: 0.88,
        face: face({ skin: '#f6cdaa', ...f }),
        ...look,
      })
    )
  }
  const fur = round(
      back,
      1,
      shape(
        soft('-4,-2! -9,1 -9.4,8 -7,16 -4.6,18! -3.4,10 -2,3! 2,3! 3.4,10 4.6,18! 7,16 9.4,8 9,1 4,-2! 0,1'),
        '#d8b890',
      ),
    ),
    curls =
      many(22, i => {
        const a = Math.PI * (0.93 + (i / 21) * 1.14)
        return oval(
          3 + Math.cos(a) * (50 + (i % 2) * 11),
          -34 + Math.sin(a) * (46 + (i % 2) * 9),
          15,
          14,
          i % 3 ? '#2a1c20' : '#443034',
        )
      }) + many(7, i => oval(-38 + i * 13, -54 + (i % 2) * 7, 11, 11, i % 2 ? '#2a1c20' : '#443034'))
  /** A golden balustrade along the steps. */
  const rail = (x: number) => {
    const top = (i: number) => cam.at(x, (i + 1) * rise + 0.85, near + i * tread)
    return (
      many(16, k => {
        const i = 15 - k,
          [ax, ay] = cam.at(x, (i + 1) * rise, near + i * tread + 0.17),
          [bx, by] = cam.at(x, (i + 1) * rise + 0.8, near + i * tread + 0.17),
          w = cam.size(x, 1, near + i * tread) * 0.035
        return (
          line(`M${ax} ${ay}L${bx} ${by}`, '#d89a40', w) +
          oval((ax + bx) / 2, (ay + by) / 2, w * 1.3, w * 2, '#ffe0a0')
        )
      }) +
      shape(
        `M${top(-0.5).join(' ')}L${top(15).join(' ')}l0 5L${top(-0.5)[0]} ${top(-0.5)[1] + 20}Z`,
        '#f0b850',
      )
    )
  }
  // She, with the bag on its hanger held high: under the clear film a blazer with a badge, a ticket pinned to it.
  const bag =
    line('M0-26Q-14-30-12-42Q-8-52 2-48M0-26L-52 6H52Z', '#8a90a8', 4) +
    round(back, 6, shape(soft('-14,0! -50,12 -58,40 -52,230! 52,230! 58,40 50,12 14,0!'), '#3a4a80')) +
    shape('M-14 0L0 90L14 0Z', '#fffaf4') +
    shape('M-4 10H4L6 70L0 82L-6 70Z', '#c8303c') +
    line('M0 90V228', '#1c2850', 2) +
    oval(28, 70, 11, 13, '#f0c050') +
    many(3, i => oval(6, 116 + i * 34, 4, 4, '#f0c050')) +
    shape('M-40 120h34v22h-34Z', '#ffe97a') +
    line('M-36 128h22M-36 135h16', '#8a6a3a', 2) +
    shape(
      soft('-8,-20! -40,-8 -70,16 -74,130 -70,262! -30,254 10,264 72,256! 76,130 70,16 40,-8 8,-20!'),
      '#e8f4ff',
      'opacity=".34"',
    ) +
    line(
      'M-62 20Q-68 130-62 246M-50 30L-54 120M62 30Q68 120 58 200M20 6L52 26M-20 250L-10 200',
      '#ffffff',
      3,
      'opacity=".85"',
    )
  const girl =
    blur(10, oval(190, 560, 230, 40, '#4a1430', 'opacity=".5"')) +
    group('translate(372 282)', bag) +
    garment(
      back,
      '#6a7ab8',
      soft('30,600! 36,470 84,410 150,392 216,410 262,470 270,600!'),
      ['222,452 272,428 310,360 331,304'],
      [84, 70, 50, 34],
    ) +
    group(
      'translate(334 300) rotate(-62) scale(.62)',
      pinch({ ...back, from: back.from + 62 }, '#f4c8a4', { closed: true }),
    ) +
    round(back, 8, shape(soft('112,380! 116,330 186,330 190,380! 176,420 126,420'), '#f0c09c')) +
    round(
      back,
      8,
      shape(
        soft('130,212 190,214 218,248 228,280 236,294 228,302! 230,318 216,342 170,350 120,330'),
        '#f4c8a4',
      ),
    ) +
    tresses(
      '#3a2428',
      [
        '150,176 84,190 62,260 74,340 60,420 74,480',
        '152,174 110,206 104,280 112,350 100,430 112,486',
        '156,174 158,220 154,290 156,350 146,420 152,474',
        '158,176 206,190 210,236 190,290 196,350 184,420',
      ],
      { count: 110, width: 10, stray: 7, sheen: 0.2, sun: '#ffd8a8', cut: 0.1 },
    )
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#f4dcc0'], [1, '#b88a84'])) +
    shape(far('M0 0H13V7H0Z'), linear(0, 0, 0, 300, [0, '#f8e8d0'], [1, '#d8b0a0'])) +
    // A great arched window.
    shape(far('M4.4 6V2.6Q4.4 1.7 5 1.2Q5.7 .7 6.6 .7Q7.5 .7 8.2 1.2Q8.8 1.7 8.8 2.6V6Z'), '#fffef4') +
    line(far('M6.6 .8V6M5.5 1.2V6M7.7 1.2V6M4.4 2.6H8.8M4.4 3.8H8.8'), '#e8c890', 4) +
    line(far('M4.4 6V2.6Q4.4 1.7 5 1.2Q5.7 .7 6.6 .7Q7.5 .7 8.2 1.2Q8.8 1.7 8.8 2.6V6'), '#e0aa50', 9) +
    many(
      2,
      i =>
        shape(far(tile(i ? 9.6 : 3, 0, 0.6, 6)), '#fff6e8') +
        line(far(`M${i ? 9.7 : 3.1} 0V6`), '#d8b8a0', 2),
    ) +
    glow(500, 130, 420, '#fffbe0', 0.95) +
    stair +
    many(2, i => rail(i ? 3.55 : -2.75)) +
    boy(
      -0.75,
      9,
      pose(0, [-20, 22, 1, 0.8], [10, 2], [-3, -1], [7, 4]),
      {
        top: '#fbf6ee',
        legs: '#efe6da',
        shoes: '#d8c8b8',
        chest: suitFront('#f4ece0', '#e8c0cc'),
        skirt: ['#fbf6ee', 7, 8.4],
      },
      { hair: '#8a5a3a', style: 'mop', turn: -0.3, gaze: [-0.6, 0.9], mouth: 'calm' },
    ) +
    boy(
      1.45,
      9,
      pose(0, [24, 128, 1, 0.9], [-22, -124, 1, 0.9], [-5, -2], [6, 2]),
      {
        top: '#5a6ab0',
        legs: '#3a4470',
        chest: shape('M-3 0L0 9L3 0Z', '#ffffff') + line('M-5 1L0 12L5 1', '#e8c050', 1.2),
      },
      { hair: '#5a3424', style: 'parted', turn: -0.4, gaze: [-0.7, 0.8], mouth: 'wry' },
    ) +
    boy(
      2.2,
      7,
      pose(3, [-16, -8], [28, -26, 1, 0.8], [-10, -4], [8, 0]),
      {
        top: '#c8788c',
        legs: '#5a4450',
        chest: suitFront('#c8788c', '#fff6f0', '#5a2440'),
        skirt: ['#c8788c', 7, 8.4],
      },
      { hair: '#3a2424', style: 'quiff', turn: -0.5, gaze: [-0.8, 0.8], mouth: 'smile' },
    ) +
    boy(
      0.42,
      5,
      pose(0, [-24, 24, 1, 0.76], [24, -24, 1, 0.76], [-8, -2], [10, -8]),
      {
        top: '#2a2233',
        legs: '#1e1a2a',
        shoes: '#14101c',
        skirt: ['#2a2233', 30, 13, 3],
        chest: shape('M-3.4 0L0 13L3.4 0Z', '#fff6ec') + shape('M0 13L-1 33H1Z', '#fff6ec') + fur,
      },
      {
        hair: '#2a1c20',
        style: 'crop',
        turn: -0.35,
        gaze: [-0.6, 0.9],
        mouth: 'wry',
        worry: -0.4,
        over: curls,
      },
    ) +
    // Petals.
    many(46, () => {
      const [x, y, s] = [r() * 960, r() * 540, 5 + r() ** 3 * 12]
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(r() * 360).toFixed()})`,
        shape(
          `M0 ${-s}Q${s * 0.8} ${-s * 0.3} ${s * 0.3} ${s * 0.7}Q0 ${s} ${-s * 0.3} ${s * 0.7}Q${-s * 0.8} ${-s * 0.3} 0 ${-s}Z`,
          r() < 0.5 ? '#ff9ab4' : '#ffd0dc',
          'opacity=".9"',
        ),
      )
    }) +
    girl +
    vignette(0.35, '#4a1434')
  )
}
