import { type Lamp, lit } from '../actors.ts'
import { haze } from '../form.ts'
import {
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  shape,
  vignette,
} from '../kit.ts'
import { camera, disc, type Sheet, tile } from '../room.ts'
import { patchy } from '../surface.ts'

/** A black hole bends the light of its own glowing disc into a ring; a wheel-shaped ship of twelve pods, small before it, turns towards the edge. */
export default function ringBeforeTheBlackHole(): string {
  const r = dice(2014),
    HOLE = 138
  const arc = (rx: number, ry: number, up: boolean) => `M${-rx} 0A${rx} ${ry} 0 0 ${up ? 1 : 0} ${rx} 0`
  /** Threads of fire that run along the disc; `k` 0 lies at its inner edge. */
  const threads = (count: number, draw: (k: number) => string, wide: number) =>
    many(count, i => {
      const k = r(),
        c = mix(mix('#ffffff', '#ffd08a', Math.min(1, k * 2)), '#c8501c', Math.max(0, k * 1.6 - 0.7))
      return line(
        draw(k),
        c,
        wide * (0.4 + r()),
        `opacity="${((1 - k * 0.75) * (0.2 + r() * 0.6)).toFixed(2)}" ${i % 3 ? '' : `stroke-dasharray="${(60 + r() * 300).toFixed()} ${(20 + r() * 120).toFixed()}"`}`,
      )
    })
  const hole =
    // Light from behind, lifted over the hole and drawn under it.
    glow(0, 0, 480, '#ff9a3a', 0.6) +
    blur(
      5,
      shape(
        `M-420 4C-300-20-236-250 0-252C236-250 300-20 420 4Z`,
        radial(0, 0, 262, [0.5, '#fff6dc'], [0.66, '#ffc070'], [0.85, '#d8682a', 0.7], [1, '#8a2c10', 0]),
      ),
      shape(
        `M-420 0C-280 10-216 206 0 208C216 206 280 10 420 0Z`,
        radial(0, 0, 212, [0.6, '#ffe8b8'], [0.76, '#f09a48', 0.8], [1, '#8a2c10', 0]),
      ),
    ) +
    threads(64, k => arc(HOLE + 22 + k * 96 + k * k * 60, HOLE + 14 + k * 92, true), 3.4) +
    threads(34, k => arc(HOLE + 20 + k * 60, HOLE + 12 + k * 48, false), 2.6) +
    oval(0, 0, HOLE + 9, HOLE + 9, '#1c0804') +
    blur(3, `<circle r="${HOLE + 4}" fill="none" stroke="#ffd08a" stroke-width="10"/>`) +
    `<circle r="${HOLE + 3}" fill="none" stroke="#fffaf0" stroke-width="4"/>` +
    oval(0, 0, HOLE, HOLE, '#000000') +
    // The disc itself, seen from its edge, passes before the hole.
    blur(
      7,
      oval(
        0,
        12,
        620,
        27,
        linear(
          -620,
          0,
          620,
          0,
          [0, '#c8501c', 0],
          [0.2, '#f08a3a'],
          [0.42, '#fff4d8'],
          [0.6, '#ffe0a8'],
          [0.82, '#d8682a'],
          [1, '#8a2c10', 0],
        ),
      ),
    ) +
    patchy(
      { grain: [260, 7], cover: 0.55, edge: 5, seed: 4, fine: 2 },
      oval(
        0,
        12,
        600,
        30,
        linear(-600, 0, 600, 0, [0, '#ffb060', 0], [0.4, '#ffffff'], [0.7, '#ffd08a'], [1, '#ff9a4a', 0]),
      ),
    ) +
    many(46, () => {
      const k = r() * 2 - 1,
        w = 60 + r() * 300,
        x = (r() - 0.5) * 760
      return oval(
        x,
        12 + k * 20,
        w * (1 - Math.abs(k) * 0.4),
        0.8 + r() * 1.6,
        r() < 0.6 ? '#ffffff' : '#8a3410',
        `opacity="${(0.25 + r() * 0.5).toFixed(2)}"`,
      )
    })
  // ---- the ship: twelve pods in a ring, seen from above its rim ----
  const cam = camera({
      eye: [0, 3.4, -7.2],
      tilt: 25,
      shades: { top: 0.3, front: -0.34, left: -0.2, right: 0.12 },
    }),
    lamp: Lamp = { from: [0.55, -0.84], rim: '#ffd08a', shade: '#0a0a1c', depth: 0.55 },
    hull = '#b8a89c'
  const panels = (w: number, h: number) => (on: Sheet) =>
    line(on(`M0 ${h * 0.5}H${w}M${w * 0.33} 0V${h}M${w * 0.66} 0V${h}`), '#4a465c', 1.6) +
    shape(on(tile(w * 0.08, h * 0.16, w * 0.17, h * 0.2)), '#5a566e') +
    shape(on(tile(w * 0.72, h * 0.6, w * 0.18, h * 0.22)), '#dcd4cc')
  const pods = Array.from({ length: 12 }, (_, i) => {
    const a = (i * 30 + 8) * (Math.PI / 180)
    return { a, x: Math.cos(a) * 1.95, z: Math.sin(a) * 1.95, i }
  })
  const parts = [
    // Tunnels between the pods.
    ...pods.map(({ a }) => {
      const b = a + Math.PI / 12,
        [x, z] = [Math.cos(b) * 1.93, Math.sin(b) * 1.93]
      return {
        z: z + 0.02,
        art: cam.box([x, 0.1, z], [0.34, 0.2, 0.22], '#6a667c', {}, (b * 180) / Math.PI + 90),
      }
    }),
    ...pods.map(({ a, x, z, i }) => ({
      z,
      art: cam.box(
        [x, -0.04, z],
        [0.74, 0.44, i % 3 ? 0.5 : 0.62],
        i % 3 ? hull : '#d8c8b8',
        {
          top: panels(0.74, i % 3 ? 0.5 : 0.62),
          front: on =>
            panels(0.74, 0.44)(on) +
            (i % 2 ? many(3, k => shape(on(disc(0.2 + k * 0.17, 0.2, 0.045)), '#ffe8a0')) : ''),
          back: on =>
            panels(0.74, 0.44)(on) + many(3, k => shape(on(disc(0.2 + k * 0.17, 0.2, 0.045)), '#ffe8a0')),
        },
        (a * 180) / Math.PI + 90,
      ),
    })),
    // Two arms carry the hub with its landing craft.
    ...[-1, 1].map(s => ({ z: s * 0.9, art: cam.box([0, 0.08, s * 0.98], [0.2, 0.2, 1.3], '#8a869a') })),
    {
      z: 0,
      art: cam.box(
        [0, -0.12, 0],
        [0.62, 0.5, 0.62],
        '#d8c8b8',
        { top: panels(0.62, 0.62), front: panels(0.62, 0.5) },
        20,
      ),
    },
    {
      z: -0.05,
      art:
        cam.box([-0.62, 0.1, 0], [0.7, 0.22, 0.44], '#e0dad8', { top: panels(0.7, 0.44) }) +
        cam.box([0.62, 0.1, 0], [0.7, 0.22, 0.44], '#e0dad8', { top: panels(0.7, 0.44) }),
    },
  ].sort((p, q) => q.z - p.z)
  const ship = lit(lamp, 3, ...parts.map(p => p.art))
  return (
    rect(0, 0, 960, 540, '#04040c') +
    haze(180, 120, 420, 200, '#2a2450', 0.5) +
    haze(820, 470, 420, 180, '#3a1c34', 0.5) +
    // Stars, drawn out in circles by the hole.
    many(150, () => {
      const [x, y] = [r() * 960, r() * 540],
        [dx, dy] = [x - 590, y - 214],
        d = Math.hypot(dx, dy),
        l = Math.max(0, 330 - d) * 0.05,
        s = 0.6 + r() ** 4 * 1.6
      return d < 160
        ? ''
        : line(
            `M${x.toFixed(1)} ${y.toFixed(1)}l${((-dy / d) * l + 0.1).toFixed(1)} ${((dx / d) * l).toFixed(1)}`,
            '#fdf0dc',
            s * 1.6,
            `opacity="${(0.3 + r() * 0.7).toFixed(2)}"`,
          )
    }) +
    group('translate(590 214) rotate(-11)', hole) +
    group('translate(266 404) rotate(-9) scale(.62) translate(-480 -270)', ship) +
    vignette(0.4, '#000004')
  )
}
