import { type Lamp, pose } from '../actors.ts'
import { figure, glowOf } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  rain,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { rough } from '../surface.ts'

/** A rainy back alley at night: against the street's light a dark figure in red and blue hangs head down from a thread, face to face with a red-haired woman. */
export default function headDown(): string {
  const r = dice(62),
    view = camera({ eye: [0, 1.5, 0], tilt: -6 }),
    lamp: Lamp = { from: [0.12, -0.99], rim: '#c8e4ff', shade: '#07081f', depth: 0.95, edge: 0.9 },
    side: Lamp = { ...lamp, from: [0.8, -0.6] }
  const wall = (s: -1 | 1) =>
    many(5, i => {
      const n = 4 - i,
        near = 1.2 + n * 4,
        on = s < 0 ? view.leftWall(-2.3, 9, near) : view.rightWall(2.3, 9, near + 4),
        tone = ['#3a2c5c', '#443468', '#50407c', '#62508c', '#7c68a4'][n]!
      return (
        shape(on('M0 0H4V9H0Z'), tone) +
        line(on(joints(0, 0, 4, 9, 0.5, 0.25, 0.5)), '#1c1438', 0.9, 'opacity=".5"') +
        many(9, () =>
          shape(
            on(tile(Math.floor(r() * 8) * 0.5, Math.floor(r() * 36) * 0.25, 0.5, 0.25)),
            '#8c74b0',
            'opacity=".35"',
          ),
        ) +
        many(3, k => {
          const lit = (n * 3 + k + (s > 0 ? 1 : 0)) % 4 === 0
          return (
            shape(on(tile(1.3, 0.6 + k * 2.8, 1.3, 1.8)), '#1a1236') +
            shape(on(tile(1.42, 0.72 + k * 2.8, 1.06, 1.56)), lit ? '#ffd07a' : '#2c3c7c') +
            line(on(`M1.42 ${1.5 + k * 2.8}h1.06`), '#1a1236', 2.4)
          )
        }) +
        (s > 0 && n < 3
          ? many(2, k =>
              line(
                on(
                  `M.8 ${2.6 + k * 2.8}H3.2M.8 ${1.8 + k * 2.8}H3.2${many(9, m => `M${0.8 + m * 0.3} ${1.8 + k * 2.8}v.8`)}M1 ${2.6 + k * 2.8}L2.8 ${5.3 + k * 2.8}`,
                ),
                '#0e0a24',
                2.6,
              ),
            )
          : '')
      )
    })
  // A web in the corner above, hung with drops.
  const hub: Pt = [70, 54],
    spokes = Array.from({ length: 9 }, (_, i): Pt => {
      const a = -0.5 + i * 0.34
      return [hub[0] + Math.cos(a) * 320, hub[1] + Math.sin(a) * 270]
    }),
    rings = [0.16, 0.3, 0.45, 0.6, 0.76, 0.92],
    at = (p: Pt, t: number): Pt => [hub[0] + (p[0] - hub[0]) * t, hub[1] + (p[1] - hub[1]) * t],
    web =
      line(
        spokes.map(p => `M${hub[0]} ${hub[1]}L${p[0].toFixed(0)} ${p[1].toFixed(0)}`).join(''),
        '#dcecff',
        1.5,
        'opacity=".55"',
      ) +
      line(
        rings
          .map(t =>
            spokes
              .slice(1)
              .map((p, i) => {
                const [a, b] = [at(spokes[i]!, t), at(p, t)],
                  m = at([(a[0] + b[0]) / 2, (a[1] + b[1]) / 2], 0.86)
                return `M${a[0].toFixed(1)} ${a[1].toFixed(1)}Q${m[0].toFixed(1)} ${m[1].toFixed(1)} ${b[0].toFixed(1)} ${b[1].toFixed(1)}`
              })
              .join(''),
          )
          .join(''),
        '#dcecff',
        1.4,
        'opacity=".6"',
      ) +
      many(46, () => {
        const p = at(spokes[Math.floor(r() * 9)]!, rings[Math.floor(r() * 6)]!)
        return oval(p[0], p[1] + 2, 2, 2.6, '#ffffff', 'opacity=".85"')
      })
  const shadow = glowOf(lamp),
    red = '#b8203c',
    blue = '#24408c'
  // A hood without a face: light touches only its edge.
  const hood = round(
    shadow,
    2,
    shape(
      soft(
        '0,-7.8 3.6,-7 5.2,-4.4 5.7,-1.4 6.4,1.4 6.6,3.2 6,5 6,6.8 4.4,8 1.6,7.2 -3,6 -6,2 -6.2,-4 -3.4,-7',
      ),
      red,
    ),
  )
  const hanging = group(
    'translate(426 96) rotate(180)',
    figure(0, 0, 430, pose(0, [36, -28], [30, -12], [84, -40, 1, 0.8], [62, -62, 1, 0.8], -6), {
      view: 'side',
      flip: true,
      on: 'hips',
      lamp,
      top: blue,
      legs: blue,
      boots: red,
      shoes: red,
      skin: red,
      face: hood,
      chest:
        round(shadow, 2.4, shape(soft('-4.4,-2 3.6,-2 5.4,3 6,10 4.6,15 1,17 -4,16 -5.6,10 -5.4,3'), red)) +
        line('M-5.2 25.6Q0 27 5.6 25.6', '#b8203c', 2.6),
    }),
  )
  // Her eyes are closed, her wet hair sticks to her neck.
  const lady = (() => {
    const skin = '#e8b498',
      hair = '#d84a24',
      light = glowOf(side)
    return (
      round(
        light,
        1.8,
        shape(
          soft(
            '0,-7.7 3,-7 4.8,-5 5.4,-2.9 5.2,-1 5.8,0.6 7,1.8 6.6,2.5 5.7,2.8! 6.5,3.6 5.9,4.1 6.4,4.8 5.5,5.4 5.6,6.4 4.5,7.4 2.6,7.2 0.8,6.2 -3,5 -6,1 -6,-4',
          ),
          skin,
        ),
      ) +
      line('M3-.6Q4.1 .3 5-.4M2.6-2.5Q4-3.3 5.2-2.6', '#5a2418', 0.45) +
      shape(soft('6.5,3.5! 5,3.6 4,4.2! 5,5 6.4,4.9!'), '#b8303c') +
      round(
        light,
        1.9,
        shape(
          soft(
            '5,-4.4 4,-7.6 0,-9.2 -5.4,-7.6 -8,-2 -8.2,5 -7.4,12 -6,17 -3,18 -1.6,12 -2.4,7 -0.6,3 -0.6,-1.6 2,-4.2',
          ),
          hair,
        ),
      ) +
      line('M1-7.4Q-5-6-6 2T-5.6 14M-1.4-5Q-4.4-1-4.4 5T-3.8 15', '#ff9a5c', 0.5, 'opacity=".6"')
    )
  })()
  const woman = figure(
    506,
    462,
    430,
    pose(2, [44, 158, 0.9, 0.95], [34, 148, 0.9, 0.95], [-4, -2], [4, 3], -14),
    {
      view: 'side',
      flip: true,
      on: 'hips',
      bust: true,
      lamp: side,
      skin: '#e8b498',
      hair: '#d84a24',
      style: 'long',
      top: '#5c4a8c',
      legs: '#2c2450',
      skirt: ['#5c4a8c', 26, 10, -1],
      waist: 0.86,
      face: lady,
    },
  )
  return (
    sky([0, '#0a0a2c'], [0.5, '#3c3c84'], [1, '#8c78b8']) +
    glow(480, 300, 330, '#b8c8ff', 0.9) +
    wall(-1) +
    wall(1) +
    rough(
      { grain: [60, 10], height: 0.3, seed: 4 },
      shape(
        view.floor(0, -2.3, 22)('M0 0H4.6V22H0Z'),
        linear(0, 330, 0, 540, [0, '#a8a4e0'], [0.4, '#4c4484'], [1, '#141030']),
      ),
    ) +
    glow(480, 330, 260, '#e8f0ff', 0.85) +
    fog(360, 70, '#c8d0ff', 0.35) +
    blur(9, shape('M400 540L450 352H520L590 540Z', '#f0f4ff', 'opacity=".3"')) +
    many(26, () => {
      const y = 420 + r() * 116
      return `<ellipse cx="${(150 + r() * 660).toFixed(0)}" cy="${y.toFixed(0)}" rx="${(6 + (y - 400) * 0.1).toFixed(1)}" ry="${(1.6 + (y - 400) * 0.02).toFixed(1)}" fill="none" stroke="#dce8ff" stroke-width="1.4" opacity=".6"/>`
    }) +
    web +
    line('M430-10V110', '#f0f8ff', 2.6) +
    hanging +
    woman +
    rain(3, 190, 0.08, 0.5) +
    vignette(0.55, '#05041a')
  )
}
