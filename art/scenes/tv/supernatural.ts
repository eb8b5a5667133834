import { type Act, actor, type Lamp, type Look, lit } from '../actors.ts'
import { builds, car } from '../car.ts'
import {
  blur,
  cloud,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  pine,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { camera, disc } from '../room.ts'

/** On a lonely night road two brothers stand at the open boot of a long black car full of salt, crosses and lanterns; a circle of signs shines on the inside of the lid. */
export default function bootFullOfSalt(): string {
  const r = dice(2005),
    cam = camera({ eye: [0, 1.55, 0], tilt: 2 }),
    lamp: Lamp = { from: [0.5, 0.7], rim: '#ffc07a', shade: '#040a18', depth: 0.6, fine: 0.7 },
    black = '#1a2030',
    car1 = car(cam, builds.saloon, [0.25, 0, 6.7], 196, black, {
      glass: '#16203a',
      shine: '#9fc0ff',
      floor: '#03060f',
    })
  const road = (z1: number, z2: number, x1: number, x2: number, c: string) =>
    shape(cam.flat([x1, 0.01, z2], [x2, 0.01, z2], [x2, 0.01, z1], [x1, 0.01, z1]), c)
  // The lid stands up: hinged at the rear window, open towards us.
  const hinge = (s: number) => car1.spot(4.02, 1.02, s * 0.72),
    lip = (s: number) => {
      const [x, y, z] = car1.spot(4.3, 1.02, s * 0.74)
      return [x, y + 1.12, z] as [number, number, number]
    }
  const lid = cam.drape((a, b) => {
    const [p, q] = [hinge(a), lip(a)]
    return p.map((v, i) => v + (q[i]! - v) * b) as [number, number, number]
  })
  // The open boot: a hole in the rear deck with light inside.
  const deck = cam.drape((s, u) => car1.spot(u, 0.985 - (u - 4.1) * 0.05, s)),
    [bx, by] = car1.see(4.7, 0.95, 0),
    put = (u: number, s: number, ...art: string[]) => {
      const [x, y] = car1.see(u, 0.9, s)
      return group(`translate(${x.toFixed(1)} ${y.toFixed(1)})`, ...art)
    }
  const cross = (h: number, turn: number) =>
    group(
      `rotate(${turn})`,
      lit(
        lamp,
        1,
        shape(`M-4 0V${-h * 0.6}H-16V${-h * 0.72}H-4V${-h}H4V${-h * 0.72}H16V${-h * 0.6}H4V0Z`, '#e8c07a'),
      ),
    )
  const lantern =
    glow(0, -24, 120, '#ffb85a', 0.95) +
    rect(-12, -40, 24, 32, '#ffe9a8', 'rx="4"') +
    line('M-12-40V-8M0-40V-8M12-40V-8', '#5a3a24', 2.4) +
    shape('M-15-40H15L8-50H-8ZM-15-8H15V0H-15Z', '#7a5434') +
    line('M-9-50Q0-66 9-50', '#7a5434', 3)
  const salt =
    lit(lamp, 1.2, shape(soft('-26,0! -30,-34 -20,-52! 20,-52! 30,-34 26,0!'), '#f4ecdc')) +
    line('M-18-48Q0-56 18-48', '#b89a7a', 4) +
    oval(0, -24, 13, 13, '#5a8ac8') +
    oval(0, -24, 7, 7, '#f4ecdc')
  const tree = (x: number, h: number, c: string) => pine(x, 352, h, c, x)
  const brother = (x: number, z: number, h: number, look: Omit<Look, 'lamp'>, act: Act, flip = false) =>
    blur(10, oval(cam.at(x, 0, z)[0], cam.at(x, 0, z)[1], 60, 9, '#03060f', 'opacity=".7"')) +
    actor(...cam.foot(x, z, h), act, { view: 'side', flip, lamp, ...look })
  return (
    sky([0, '#060c24'], [0.4, '#16305a'], [0.66, '#4a7a9a']) +
    stars(5, 150, 230) +
    glow(250, 96, 250, '#bfe0ff', 0.7) +
    oval(250, 96, 38, 38, '#f4fbff') +
    oval(238, 88, 9, 7, '#c8dcec') +
    oval(262, 108, 6, 5, '#c8dcec') +
    cloud(400, 130, 360, '#5a7aa8', '#1c3256', 5, 0.55) +
    ridge(8, 320, 70, '#2a5272', '#4a7a90') +
    many(24, i => tree(i * 42 + r() * 14, 120 + r() * 60, '#1f4460')) +
    fog(340, 70, '#a8d4e8', 0.4) +
    rect(0, 330, 960, 210, linear(0, 330, 0, 540, [0, '#2c4a5c'], [1, '#0a1420'])) +
    road(0.6, 60, -4.2, 4.2, '#2a3448') +
    many(14, i => road(3 + i * 4, 4.8 + i * 4, -0.08, 0.08, '#e8c860')) +
    road(0.6, 60, -4, -3.88, '#c8d4e0') +
    road(0.6, 60, 3.88, 4, '#c8d4e0') +
    many(9, i =>
      tree(i < 5 ? 10 + i * 44 : 780 + (i - 5) * 60, 290 - (i < 5 ? i * 34 : (8 - i) * 34), '#0a1c2c'),
    ) +
    fog(372, 60, '#8fb8d0', 0.35, 6) +
    // Something with yellow eyes waits between the trees.
    many(2, i => glow(92 + i * 15, 322, 13, '#ffe04a', 0.9) + oval(92 + i * 15, 322, 3, 2, '#fffbe0')) +
    car1.art +
    // Rear window frame, chrome, long red lamps.
    shape(
      deck('M-.84 4.14H.84L.8 5.16H-.8Z'),
      linear(0, by - 60, 0, by + 20, [0, '#5a2c1c'], [1, '#ffc87a']),
    ) +
    glow(bx, by, 230, '#ff9a3a', 0.75) +
    shape(lid('M-1 0H1L1 1H-1Z'), '#0c1220') +
    shape(lid('M-.94 .05H.94V.95H-.94Z'), linear(0, by - 200, 0, by, [0, '#2a3448'], [1, '#7a4a34'])) +
    // Signs in chalk against whatever follows them.
    blur(4, line(lid(disc(0, 0.5, 0.6, 0.39)), '#ffd88a', 8)) +
    line(lid(disc(0, 0.5, 0.6, 0.39) + disc(0, 0.5, 0.47, 0.305)), '#fff3d0', 2.6) +
    line(
      lid(
        `M${Array.from({ length: 5 }, (_, i) => {
          const a = -Math.PI / 2 + (i * 4 * Math.PI) / 5
          return `${(Math.cos(a) * 0.46).toFixed(3)} ${(0.5 - Math.sin(a) * 0.3).toFixed(3)}`
        }).join('L')}Z`,
      ),
      '#fff3d0',
      2.8,
    ) +
    many(10, i => {
      const a = (i / 10) * 6.283,
        x = Math.cos(a) * 0.535,
        y = 0.5 + Math.sin(a) * 0.348
      return line(lid(`M${x - 0.03} ${y - 0.02}l.06 .04M${x} ${y - 0.025}v.05`), '#fff3d0', 1.8)
    }) +
    line(car1.back('M-.96 .78H.96'), '#8fa8d0', 3) +
    line(lid('M-1 0H1L1 1H-1Z'), '#5a78a8', 2.4) +
    put(4.5, -0.62, cross(92, -16)) +
    put(4.55, -0.2, group('scale(1.15)', salt)) +
    put(4.5, 0.24, group('translate(0 4) scale(1.1)', salt)) +
    put(4.56, 0.64, cross(78, 14)) +
    put(4.8, 0.02, group('scale(1.2)', lantern)) +
    put(
      4.9,
      -0.5,
      lit(lamp, 1.2, shape('M-34-6L30-30L34-20L-30 6Z', '#8a5a34')),
      line('M26-26L78-46', '#c8d0dc', 5),
    ) +
    shape(car1.back('M-.92 .62H.92V.94H-.92Z'), linear(0, by, 0, by + 60, [0, '#2c3850'], [1, '#121828'])) +
    many(2, i => {
      const s = i ? 1 : -1,
        [x, y] = car1.see(5.28, 0.72, -s * 0.66)
      return (
        shape(car1.back(`M${s * 0.42} .66H${s * 0.88}V.78H${s * 0.42}Z`), '#ff4a3a') +
        line(car1.back(`M${s * 0.46} .74H${s * 0.84}`), '#ffd0b8', 2.4) +
        glow(x, y, 90, '#ff2a1a', 0.75)
      )
    }) +
    shape(car1.back('M-.24 .52H.24V.64H-.24Z'), '#c8b48a') +
    line(car1.back('M-.2 .58H.2'), '#5a4a6a', 5) +
    shape(
      car1.back('M-1 .36H1V.5H-1Z'),
      linear(0, by + 60, 0, by + 110, [0, '#e8f0fa'], [0.5, '#6a7a98'], [1, '#c8d4e8']),
    ) +
    // The elder in leather, the tall one with long hair.
    brother(
      -1.42,
      4.6,
      1.82,
      {
        skin: '#e8b48c',
        hair: '#6a4a34',
        style: 'short',
        top: '#94694a',
        legs: '#4c6a98',
        shoes: '#241c24',
        bulk: 1.14,
        skirt: ['#94694a', 6, 7],
        chest:
          line('M-1 4V32M2.6 2L5 12', '#5c3f2e', 0.8) +
          shape('M3.6 1L5.6 5L6 14L4.6 10Z', '#8aa0b8') +
          line('M3.6 2Q6 8 6 11', '#e8c07a', 0.5) +
          oval(6, 11.6, 0.8, 1, '#e8c07a'),
      },
      {
        lean: 5,
        arms: [
          [28, 64],
          [34, 74],
        ],
        legs: [
          [-8, -4],
          [9, 2],
        ],
        nod: 10,
      },
    ) +
    brother(
      2.02,
      4.9,
      2.02,
      {
        skin: '#e8b48c',
        hair: '#4a2c20',
        style: 'long',
        top: '#8a9658',
        legs: '#46608c',
        shoes: '#3a2a24',
        bulk: 1.14,
        skirt: ['#8a9658', 7, 7],
        chest: line('M1 4V32M-5 14H5M-5 24H5M-3 4V32', '#5e683c', 0.6),
        hold: ['', line('M0-3V26', '#5a3a24', 2.4) + line('M0-3V-26', '#aab4c8', 1.8)],
      },
      {
        lean: 3,
        arms: [
          [30, 70],
          [-10, 22],
        ],
        legs: [
          [-8, -2],
          [8, 2],
        ],
        nod: 12,
      },
      true,
    ) +
    fog(520, 50, '#7fa8c0', 0.28, 8) +
    vignette(0.6, '#02050f')
  )
}
