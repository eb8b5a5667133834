import { actor, type Lamp, lit, suitFront } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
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
} from '../kit.ts'
import { camera, tile } from '../room.ts'

/** In a room of red curtains with a zigzag floor an agent in a black suit sits in an armchair with a cup of coffee; before him a very short man in red dances with his back to us. */
export default function danceBeforeTheCurtains(): string {
  const lamp: Lamp = { from: [-0.35, -0.94], rim: '#ffd0b0', shade: '#2a0414', depth: 0.55, fine: 0.7 },
    cam = camera({ eye: [0, 1.5, 0], tilt: 7 }),
    Z = 8.4,
    floor = cam.floor(0, -9, Z)
  const curtain = (
    x1: number,
    x2: number,
    top: number,
    foot: (t: number) => number,
    n: number,
    from: string,
  ) =>
    many(n, i => {
      const [a, b] = [x1 + ((x2 - x1) * i) / n, x1 + ((x2 - x1) * (i + 1)) / n],
        [p, q] = [foot(i / n), foot((i + 1) / n)]
      return (
        shape(
          `M${a} ${top}H${b + 0.8}V${q}Q${(a + b) / 2} ${(p + q) / 2 + 7} ${a} ${p}Z`,
          linear(a, 0, b, 0, [0, '#4a0416'], [0.3, from], [0.52, '#ff5a4a'], [0.7, from], [1, '#4a0416']),
        ) + shape(`M${a} ${p - 50}L${b} ${q - 50}V${q}L${a} ${p}Z`, '#2a0210', 'opacity=".3"')
      )
    })
  const [, back] = cam.at(0, 0, Z)
  // Chevrons run from side to side, black and cream.
  const zigzag = many(30, j =>
    shape(
      floor(
        `M0 ${j * 0.56}${many(37, i => `L${i * 0.5} ${j * 0.56 + (i % 2 ? 0.5 : 0)}`)}L18 ${j * 0.56 + 0.28}${many(37, i => `L${18 - i * 0.5} ${j * 0.56 + 0.28 + (i % 2 ? 0.5 : 0)}`)}Z`,
      ),
      '#241420',
    ),
  )
  const chair = (x: number, z: number, c: string, turn: number, seat = '') => {
    const [px, py] = cam.at(x, 0, z),
      k = cam.size(x, 0.5, z) / 100
    return (
      blur(10, oval(px, py, 74 * k, 12 * k, '#140410', 'opacity=".7"')) +
      group(
        `translate(${px} ${py}) scale(${(k * turn).toFixed(3)} ${k.toFixed(3)})`,
        line('M-44-10V0M44-10V0M-30-14V-6M34-14V-6', '#2a0c14', 7),
        lit({ ...lamp }, 1.6, shape(soft('-46,-96! -40,-112 40,-112 46,-96! 46,-30! -46,-30!'), c)),
        line('M-24-108V-50M0-110V-50M24-108V-50', dark(c, 0.4), 1.6, 'opacity=".6"'),
        seat,
        lit(
          { ...lamp },
          1.6,
          shape(soft('-42,-46! 42,-46! 50,-34 46,-22 -46,-22 -50,-34'), light(c, 0.1)),
          shape(soft('-62,-66 -52,-72 -40,-66 -38,-12! -60,-12!'), c),
          shape(soft('62,-66 52,-72 40,-66 38,-12! 60,-12!'), c),
        ),
      )
    )
  }
  const agent = cam.foot(-0.95, 5.5, 1.86),
    [ax, ay, ah] = agent
  return (
    rect(0, 0, 960, 540, '#3a0412') +
    curtain(120, 840, -10, t => back + 3 + Math.sin(t * 40) * 2, 24, '#b80f24') +
    shape(
      floor(tile(0, 0, 18, 9)),
      linear(0, back, 0, 540, [0, '#d8b8a8'], [0.4, '#fff0dc'], [1, '#d8b0a0']),
    ) +
    zigzag +
    shape(
      floor(tile(0, 0, 18, 9)),
      linear(0, back, 0, 540, [0, '#7a0a20', 0.6], [0.4, '#7a0a20', 0.1], [1, '#2a0414', 0.45]),
    ) +
    curtain(-10, 190, -10, t => 540 - t * (540 - back) * 1.02 + 6, 7, '#a00c22') +
    curtain(770, 970, -10, t => back + t * (540 - back) * 1.02, 7, '#a00c22') +
    // A white goddess without arms, a lamp like a planet.
    (() => {
      const [x, y] = cam.at(2.35, 0, 7.6)
      return (
        blur(6, oval(x, y, 44, 7, '#140410', 'opacity=".7"')) +
        lit(
          lamp,
          1.4,
          shape(`M${x - 24} ${y}V${y - 26}H${x + 24}V${y}Z`, '#d8c4c8'),
          shape(
            soft(
              `${x - 14},${y - 26}! ${x - 17},${y - 70} ${x - 11},${y - 96} ${x - 20},${y - 118} ${x - 17},${y - 136} ${x - 6},${y - 146} ${x - 5},${y - 156} ${x - 9},${y - 168} ${x},${y - 182} ${x + 9},${y - 170} ${x + 6},${y - 156} ${x + 8},${y - 146} ${x + 19},${y - 134} ${x + 16},${y - 116} ${x + 11},${y - 96} ${x + 20},${y - 66} ${x + 15},${y - 26}!`,
            ),
            '#fff4ee',
          ),
        ) +
        line(
          `M${x - 13} ${y - 84}Q${x + 4} ${y - 70} ${x + 16} ${y - 80}M${x - 8} ${y - 76}Q${x - 12} ${y - 50} ${x - 6} ${y - 28}M${x + 6} ${y - 74}Q${x + 10} ${y - 50} ${x + 6} ${y - 28}`,
          '#c8a0b0',
          2,
        )
      )
    })() +
    (() => {
      const [x, y] = cam.at(-2.9, 0, 7.4)
      return (
        line(`M${x} ${y}V${y - 196}`, '#c89a5a', 5) +
        oval(x, y, 22, 5, '#8a5a3a') +
        glow(x, y - 214, 130, '#fff0c8', 0.9) +
        oval(x, y - 214, 25, 25, '#fffbe8') +
        line(`M${x - 38} ${y - 206}Q${x} ${y - 196} ${x + 38} ${y - 222}`, '#c89a5a', 3.4)
      )
    })() +
    chair(1.25, 6.4, '#2c2230', -1) +
    chair(-0.95, 5.5, '#3a2c3c', 1) +
    // He sits upright, the cup in his hand, and does not move.
    actor(
      ax,
      ay - ah * 0.27,
      ah,
      {
        arms: [
          [-16, 30, 1, 0.8],
          [18, -118, 0.9, 0.8],
        ],
        legs: [
          [-52, 5, 0.56, 0.82],
          [52, -5, 0.56, 0.82],
        ],
      },
      {
        on: 'hips',
        lamp,
        skin: '#f4c8a8',
        hair: '#140c14',
        top: '#1c1a26',
        legs: '#1c1a26',
        shoes: '#0c0a12',
        chest: suitFront('#1c1a26', '#ffffff', '#0c0a14') + rect(3.6, 9.6, 2.2, 0.8, '#ffffff'),
        face: face({
          skin: '#f4c8a8',
          hair: '#140c14',
          style: 'parted',
          mouth: 'calm',
          turn: 0.35,
          gaze: [0.5, 0.2],
          worry: -0.1,
        }),
        hold: [
          '',
          shape('M-2.6-4H2.6L2 0H-2Z', '#ffffff') +
            line('M2.4-3.2Q4.4-2.6 2.2-1', '#ffffff', 0.7) +
            line('M-.8-5.4q-1-1.6 0-3M1-5.4q1-1.6 0-3', '#fff0e0', 0.5, 'opacity=".8"'),
        ],
      },
    ) +
    // The dancer, all in red, snaps his fingers; his shadow does something else.
    blur(
      3,
      `<g opacity=".5" transform="translate(700 492) skewX(-52) scale(1 .42)">${line('M-10-110L-34-60L-14 0M14-110L26-56L40 0M-16-190L-62-170L-86-214M16-190L60-214L50-262', '#140410', 26)}${oval(0, -158, 31, 56, '#140410')}${oval(0, -238, 27, 31, '#140410')}</g>`,
    ) +
    actor(
      646,
      506,
      262,
      {
        lean: -7,
        arms: [
          [-78, -150],
          [66, 164],
        ],
        legs: [
          [-22, 12, 0.78, 0.78],
          [32, -10, 0.78, 0.78],
        ],
      },
      {
        view: 'back',
        lamp,
        skin: '#f0c0a0',
        hair: '#241418',
        style: 'short',
        top: '#e01c2c',
        legs: '#c8141f',
        shoes: '#8a0c1c',
        bulk: 1.28,
        head: 1.36,
        skirt: ['#e01c2c', 8, 9.4],
        chest: line('M0 6V33', '#8a0c1c', 0.7) + line('M-6 24Q0 25 6 24', '#8a0c1c', 0.5),
      },
    ) +
    glow(640, 250, 260, '#ffb0a0', 0.16) +
    vignette(0.55, '#1c020c')
  )
}
