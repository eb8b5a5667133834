import { type Act, actor, type Lamp, type Look, lit } from '../actors.ts'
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
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  ridge,
  rush,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'

/** Between olive tents with red crosses a helicopter with stretchers on its skids sets down in the dust; a doctor in a flowered shirt runs towards it, everybody ducks. */
export default function stretchersFromTheSky(): string {
  const r = dice(1972),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#fff6d0', shade: '#3a2c44', depth: 0.5, fine: 0.8 },
    olive = '#7a8048',
    cam = camera({ eye: [0, 1.6, 0], tilt: 0 })
  // A ridge tent with open front; the cross is on the roof that faces us.
  const tent = (x: number, z: number, w: number, h: number, cross: boolean) => {
    const [a, b, c] = [x - w / 2, x + w / 2, z - 1.6],
      tone = mix(olive, '#c8c098', Math.min(0.6, z * 0.016)),
      roof = cam.sheet([a, h, z], [1, 0, 0], [0, -(h - 1.3) / 1.8, -1.6 / 1.8])
    return (
      shape(cam.flat([a, 0, c], [b, 0, c], [b, 1.3, c], [a, 1.3, c]), dark(tone, 0.25)) +
      many(Math.floor(w / 0.8), i =>
        line(cam.flat([a + i * 0.8, 0, c], [a + i * 0.8, 1.3, c]), dark(tone, 0.45), 1.6),
      ) +
      shape(
        cam.flat([a, h, z], [b, h, z], [b + 0.1, 1.25, c - 0.1], [a - 0.1, 1.25, c - 0.1]),
        linear(0, cam.at(0, h, z)[1], 0, cam.at(0, 1.25, c)[1], [0, light(tone, 0.35)], [1, tone]),
      ) +
      many(5, i =>
        line(
          roof(`M${(i * w) / 4} 0Q${(i * w) / 4 + 0.1} 1 ${(i * w) / 4} 1.8`),
          dark(tone, 0.25),
          1.4,
          'opacity=".6"',
        ),
      ) +
      (cross
        ? shape(roof(disc(w / 2, 0.92, 0.84, 0.8)), '#fffaf0') +
          shape(roof(`M${w / 2 - 0.18} .34h.36v.4h.5v.36h-.5v.4h-.36v-.4h-.5v-.36h.5Z`), '#d8242c')
        : '') +
      line(
        cam.flat([a, 1.25, c], [a - 1, 0, c - 0.9]) + cam.flat([b, 1.25, c], [b + 1, 0, c - 0.9]),
        '#e8dcc0',
        1.4,
      )
    )
  }
  const pod = (flip: number) =>
    // A covered stretcher on the skid, somebody wrapped in a blanket.
    group(
      `scale(${flip} 1)`,
      lit(lamp, 1.4, shape(soft('-66,10 -58,-10 58,-10 68,4 60,14 -60,14'), '#8a8a58')),
      shape(soft('-50,-8! -30,-20 34,-20 44,-8!'), '#c8b890'),
      oval(48, -14, 9, 8, '#e8b490'),
      shape('M40-20Q48-26 57-18L56-14Q48-18 40-15Z', '#ffffff'),
      line('M-24-20V12M14-20V12', '#5a4a34', 4),
    )
  // Bubble of glass, engine in the open, a lattice tail: one unit is 1.6 cm.
  const copter = group(
    'translate(476 196) rotate(-5) scale(1.26)',
    // Tail boom.
    line('M40-6L292-40M40 32L292-30M40 12L292-35', '#5a5c3c', 4.4),
    line(
      many(
        10,
        i => `M${50 + i * 24} ${-7 - i * 3.2}L${62 + i * 24} ${28 - i * 5.6}L${74 + i * 24} ${-10 - i * 3.2}`,
      ),
      '#6a6c48',
      2.6,
    ),
    line('M40-8L292-42', '#d8d8a0', 1.4),
    rush(2, 2, oval(298, -38, 8, 44, '#ffffff', 'opacity=".5"')),
    lit(lamp, 1.4, shape('M280-44L306-72L312-66L300-30L284-28Z', '#8a8c5a')),
    // Engine and tanks.
    lit(
      lamp,
      1.6,
      rect(14, -30, 52, 60, '#5a5448', 'rx="6"'),
      oval(40, -40, 34, 14, '#a8a868'),
      oval(40, -40, 34, 14, olive),
    ),
    many(6, i => line(`M20 ${-18 + i * 8}H60`, '#2c2834', 3)),
    line('M26-48V-92', '#3a3844', 9),
    // Rotor: a disc of speed with two blades in it.
    rush(10, 1, oval(26, -98, 330, 15, '#fffbe8', 'opacity=".42"')),
    line('M-300-92L26-98L350-108', '#4a4a54', 5, 'opacity=".75"'),
    oval(26, -96, 13, 6, '#2c2834'),
    // The bubble with pilot.
    oval(-42, -4, 74, 64, '#3a4a44', 'opacity=".35"'),
    shape(soft('-26,54 -40,20 -30,-6 -8,-14 12,-2 14,54'), '#6a6440'),
    oval(-20, -26, 14, 15, '#e0a880'),
    shape(soft('-36,-26 -34,-42 -18,-48 -4,-40 -4,-26! -18,-32'), '#5a5c34'),
    rect(-35, -31, 17, 8, '#2a2430', 'rx="4"'),
    shape(ribbon(points('-14,2 -34,16 -60,14'), [12, 10, 7], 8, true), '#6a6440'),
    line('M-60 14L-66 40', '#2a2430', 4),
    `<ellipse cx="-42" cy="-4" rx="74" ry="64" fill="${radial(-70, -36, 120, [0, '#ffffff', 0.7], [0.35, '#cfeef4', 0.22], [1, '#5aa0b8', 0.42])}" stroke="#f4fbff" stroke-width="3"/>`,
    line('M-42-68Q-60-4-42 60M14-44Q-40-30-112-24', '#f4fbff', 2.4, 'opacity=".7"'),
    shape(soft('-94,-36 -80,-56 -58,-62 -66,-40 -86,-14'), '#ffffff', 'opacity=".65"'),
    shape(soft('-84,48! 20,50! 26,64 -70,64'), olive),
    // Skids.
    line('M-60 62L-76 98M20 62L34 98', '#3a3844', 6),
    line('M-118 86Q-110 100-92 100H72', '#3a3844', 8),
    line('M-116 84Q-108 97-92 97H72', '#c8c8a8', 2),
    group('translate(-20 84)', pod(1)),
  )
  const runner = (x: number, y: number, h: number, flip: boolean, look: Omit<Look, 'lamp'>, act: Act) =>
    blur(8, oval(x, y, h * 0.24, 8, '#5a3c34', 'opacity=".55"')) +
    actor(x, y, h, act, { view: 'side', flip, lamp, ...look })
  const dash: Act = {
    lean: 26,
    nod: -8,
    arms: [
      [-52, 24],
      [46, 118],
    ],
    legs: [
      [-26, -86],
      [60, 6],
    ],
  }
  const dust = (seed: number, count: number, x: number, y: number, w: number, h: number, a: number) => {
    const q = dice(seed)
    return blur(
      9,
      many(count, () =>
        oval(
          x + (q() + q() - 1) * w,
          y - q() * h,
          40 + q() * 60,
          18 + q() * 26,
          q() < 0.5 ? '#ffe9c0' : '#e8c48c',
          `opacity="${a}"`,
        ),
      ),
    )
  }
  const flowers = many(17, i => {
    const [x, y] = [-5.4 + (i % 4) * 3.4 + (i % 8 > 3 ? 1.6 : 0), 3 + Math.floor(i / 4) * 7]
    return (
      many(5, k =>
        oval(
          x + Math.cos(k * 1.257) * 1.1,
          y + Math.sin(k * 1.257) * 1.1,
          0.8,
          0.8,
          i % 2 ? '#ffffff' : '#ffe04a',
        ),
      ) + oval(x, y, 0.6, 0.6, '#ff8a2a')
    )
  })
  return (
    sky([0, '#7ab8d8'], [0.35, '#cfe6dc'], [0.6, '#fff0c8']) +
    glow(120, 40, 330, '#fffbe0', 0.8) +
    ridge(6, 250, 120, '#8fae9a', '#c8cca0') +
    ridge(11, 290, 90, '#8a9a68', '#b8b078') +
    many(60, () => {
      const x = r() * 960
      return oval(x, 262 + r() * 34, 7 + r() * 9, 5 + r() * 5, '#6a7c4c', 'opacity=".6"')
    }) +
    shape(
      cam.floor(0, -60, 70)(tile(0, 0, 120, 69)),
      linear(0, 270, 0, 540, [0, '#e8cc98'], [0.4, '#d8ac74'], [1, '#a87850']),
    ) +
    tent(-13, 27, 7, 3.2, true) +
    tent(-2, 30, 7, 3.2, false) +
    tent(11, 28, 8, 3.2, true) +
    tent(-7.5, 16, 6, 3, true) +
    tent(9.4, 15, 6, 3, true) +
    // A jeep, a rack of buckets, and the post that tells how far home is.
    (() => {
      const [x, y] = [112, 470]
      return (
        line(`M${x} ${y}V${y - 250}`, '#7a5438', 11) +
        line(`M${x - 3} ${y}V${y - 250}`, '#c89a6a', 3) +
        [
          [0, 1, 104, '#fffaf0'],
          [34, -1, 92, '#e8d8a8'],
          [66, 1, 84, '#fffaf0'],
          [98, -1, 70, '#d8c08a'],
          [130, 1, 96, '#fffaf0'],
        ]
          .map(([d, s, l, c]) =>
            group(
              `translate(${x} ${y - 240 + (d as number)}) rotate(${((d as number) % 9) - 4}) scale(${s} 1)`,
              lit(lamp, 1.2, shape(`M-16-11H${l}L${(l as number) + 15} 0L${l} 11H-16Z`, c as string)),
              line(`M-4-1H${(l as number) - 14}`, '#5a4438', 5, 'stroke-dasharray="7 4 3 4 9 4"'),
            ),
          )
          .join('')
      )
    })() +
    dust(4, 30, 500, 400, 420, 60, 0.4) +
    blur(12, oval(470, 396, 250, 16, '#5a3c34', 'opacity=".5"')) +
    copter +
    dust(7, 26, 480, 410, 400, 36, 0.42) +
    runner(
      262,
      506,
      252,
      false,
      {
        skin: '#f0bc94',
        hair: '#2a1c1c',
        style: 'short',
        mood: 'calm',
        top: '#e8404a',
        sleeves: 'short',
        legs: '#8a8a58',
        shoes: '#3a2c28',
        skirt: ['#e8404a', 5, 7],
        chest: flowers,
        hat:
          shape(soft('-6,-3.6! -5.4,-9 0,-11 5.6,-9 6,-4!'), '#f0d898') +
          shape(soft('-11.6,-3 -5,-5 0,-4.4 6,-5.2 12,-4.4 6,-2.4 0,-2'), '#e0c07a') +
          line('M-6-4.8Q0-3.8 6-5', '#d8404a', 1.3),
      },
      dash,
    ) +
    runner(
      756,
      498,
      236,
      true,
      {
        skin: '#f4c8a8',
        hair: '#e8b45a',
        style: 'bun',
        mood: 'calm',
        top: '#8a8a58',
        legs: '#7a7a4c',
        shoes: '#3a2c28',
        chest: shape('M2 8H5V12H2Z', '#fffaf0') + line('M2.6 10H4.4M3.5 9V11', '#d8242c', 0.7),
        hat: shape(soft('-6.6,-3 -6,-8.6 0,-10.4 6,-8 8,-4! 0,-4.6'), '#6a6c40'),
      },
      {
        ...dash,
        arms: [
          [60, 140],
          [-40, 40],
        ],
      },
    ) +
    runner(
      868,
      524,
      262,
      true,
      {
        skin: '#e0a880',
        hair: '#3a2a24',
        style: 'short',
        mood: 'shock',
        top: '#7a7c4a',
        legs: '#6a6c40',
        shoes: '#3a2c28',
        hat:
          shape(soft('-6.4,-2.4 -6.6,-8 -2,-10.8 4,-9.6 6.2,-4! 9.6,-3!'), '#5a5c34') +
          `<circle cx="4" cy="0" r="2" fill="#ffffff" fill-opacity=".4" stroke="#2a2430" stroke-width=".6"/>`,
      },
      {
        lean: 22,
        arms: [
          [120, 170],
          [30, 96],
        ],
        legs: [
          [-20, -60],
          [46, 4],
        ],
      },
    ) +
    dust(15, 16, 480, 560, 480, 24, 0.42) +
    many(50, () =>
      line(`M${r() * 960} ${300 + r() * 220}l${9 + r() * 12}-${2 + r() * 3}`, '#fff3d0', 1.6, 'opacity=".6"'),
    ) +
    vignette(0.28, '#3a2438')
  )
}
