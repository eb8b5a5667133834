import { actor, type Lamp, pose } from '../actors.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
  glow,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  pines,
  rect,
  ribbon,
  shape,
  sky,
  vignette,
} from '../kit.ts'

/** Seen from behind, two agents cross their torch beams in a foggy wood; above the trees hangs a ring of white lights. */
export default function lightsAboveTheWood(): string {
  const r = dice(1013),
    lamp: Lamp = { from: [0, -1], rim: '#d8ffe8', shade: '#03100e', depth: 0.5 }
  // A pine trunk: light on the side of the clearing, dead twigs.
  const trunk = (x: number, w: number, c: string, side: 1 | -1) =>
    shape(
      ribbon(
        [
          [x, 560],
          [x - side * w * 0.2, 300],
          [x + side * w * 0.1, -20],
        ],
        [w * 1.35, w, w * 0.8],
        8,
      ),
      linear(
        x - w / 2,
        0,
        x + w / 2,
        0,
        side > 0 ? [0, dark(c, 0.35)] : [0, light(c, 0.4)],
        [0.5, c],
        side > 0 ? [1, light(c, 0.4)] : [1, dark(c, 0.35)],
      ),
    ) +
    many(5, i => {
      const y = 40 + i * 74 + r() * 40,
        s = i % 2 ? 1 : -1,
        l = w * (1.1 + r() * 1.4)
      return line(
        `M${x} ${y}q${s * l * 0.5} ${l * 0.05} ${s * l} ${l * (0.25 + r() * 0.3)}m${-s * l * 0.5} ${-l * 0.2}q${s * l * 0.2} ${l * 0.2} ${s * l * 0.3} ${l * 0.45}`,
        c,
        Math.min(4, Math.max(1.6, w * 0.07)),
      )
    })
  const L: Pt = [424, 238],
    R: Pt = [562, 280]
  // The disc of lights, seen from below.
  const ship =
    oval(480, 84, 268, 58, linear(0, 26, 0, 142, [0, '#0c2a2c'], [1, '#2c6a62'])) +
    oval(480, 94, 214, 40, '#0c2426') +
    oval(480, 98, 104, 18, '#dcfff2') +
    many(22, i => {
      const a = (i / 22) * Math.PI * 2,
        x = 480 + Math.cos(a) * 240,
        y = 90 + Math.sin(a) * 48,
        s = 5 + Math.sin(a) * 1.8
      return glow(x, y, s * 6, '#d8fff0', 0.9) + oval(x, y, s * 1.25, s * 0.8, '#ffffff')
    }) +
    many(12, i => {
      const a = (i / 12) * Math.PI * 2
      return line(
        `M${480 + Math.cos(a) * 116} ${96 + Math.sin(a) * 21}L${480 + Math.cos(a) * 204} ${93 + Math.sin(a) * 38}`,
        '#3f8a7c',
        2,
      )
    })
  const agent = (x: number, h: number, flip: boolean, look: Parameters<typeof actor>[4]) =>
    actor(x, 566, h, pose(0, [-14, -2], [26, 112, 0.9, 0.8], [-4, -3], [6, 3]), {
      flip,
      ...look,
      hidden: [false, true],
    })
  return (
    sky([0, '#041414'], [0.4, '#1c5a52'], [0.62, '#8fd0b4'], [0.8, '#3a7a6a']) +
    glow(480, 190, 460, '#e0fff0', 0.7) +
    pines(4, 330, 230, 15, '#4f8f80') +
    fog(300, 130, '#c8f4e0', 0.5) +
    ship +
    beam([480, 100], [480, 420], 190, 420, '#eafff4', 0.72, 14) +
    many(6, i => trunk([146, 214, 300, 668, 742, 824][i]!, 17, '#47806f', i < 3 ? 1 : -1)) +
    fog(360, 130, '#c8f4e0', 0.5, 5) +
    rect(0, 400, 960, 140, linear(0, 400, 0, 540, [0, '#6aa48e', 0.7], [0.5, '#1f4a40'], [1, '#081a18'])) +
    many(4, i => trunk([92, 250, 728, 870][i]!, 32, '#1f4c44', i < 2 ? 1 : -1)) +
    fog(430, 80, '#a8e4cc', 0.42, 9) +
    // The beams cross right in the middle.
    beam(L, [930, 96], 14, 190, '#fffbe0', 1, 3) +
    beam(R, [40, 96], 14, 190, '#fffbe0', 1, 3) +
    glow(490, 240, 70, '#ffffff', 0.6) +
    many(60, () => {
      const t = r(),
        a = r() < 0.5
      return oval(
        (a ? L[0] + 400 * t : R[0] - 420 * t) + (r() - 0.5) * 60 * t,
        (a ? 238 : 280) - 140 * t + (r() - 0.5) * 80 * t,
        1.4,
        1.4,
        '#ffffff',
        'opacity=".8"',
      )
    }) +
    trunk(22, 84, '#0c2422', 1) +
    trunk(940, 92, '#0c2422', -1) +
    many(26, i => {
      const x = i * 38 + r() * 20
      return Math.abs(x - 480) > 60
        ? line(
            many(
              5,
              k => `M${x} 546q${(k - 2) * 9} -30 ${(k - 2) * 22} ${-32 - r() * 26 + Math.abs(k - 2) * 9}`,
            ),
            '#0c2a24',
            4,
          )
        : ''
    }) +
    blur(10, oval(480, 540, 330, 20, '#020a0a', 'opacity=".7"')) +
    agent(290, 470, false, {
      view: 'back',
      lamp,
      hair: '#2a1c18',
      top: '#27333e',
      legs: '#141c24',
      skirt: ['#27333e', 27, 12, 0],
      chest: line('M0 4V31M-5 12L0 14L5 12', '#0e161e', 0.7),
    }) +
    agent(686, 428, true, {
      view: 'back',
      lamp,
      hair: '#c84a1f',
      style: 'bob',
      top: '#8a7458',
      legs: '#1c2228',
      waist: 0.84,
      skirt: ['#8a7458', 30, 12, 0],
      chest: line('M-6.4 20H6.4', '#4a3a2c', 1.6) + line('M0 4V19', '#5a4a38', 0.7),
    }) +
    // Torches above the shoulders.
    many(2, i => {
      const [x, y] = i ? R : L,
        s = i ? -1 : 1
      return (
        line(`M${x - s * 24} ${y + 7}L${x - s * 2} ${y}`, '#0a1214', 11) +
        line(`M${x - s * 5} ${y + 1}L${x + s * 2} ${y - 1}`, '#5a6a70', 15) +
        glow(x + s * 4, y - 2, 62, '#fffbe0', 1)
      )
    }) +
    vignette(0.62, '#010a0a')
  )
}
