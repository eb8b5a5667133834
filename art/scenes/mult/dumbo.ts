import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  beam,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const spot: Lamp = { from: [0, 1], rim: '#fff8c8', shade: '#3a1a6a', edge: 0.95, depth: 0.5 }

/** Looking up into a circus tent: in the crossing spotlights a baby elephant glides on ears like sails, a black feather in its trunk. */
export default function flyingElephant(): string {
  const apex: Pt = [480, -30]
  // ---- the canvas: stripes run together at the mast, their seams carry bulbs ----
  const n = 22,
    rim = (i: number): Pt => {
      const a = Math.PI * (1 - i / n)
      return [480 + Math.cos(a) * 980, 130 + Math.sin(a) * 560 - 130 * Math.abs(Math.cos(a))]
    }
  const canvas = Array.from({ length: n }, (_, i) => {
    const a = rim(i),
      b = rim(i + 1),
      m: Pt = [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - 26]
    return shape(
      `M${apex[0]} ${apex[1]}L${a[0]} ${a[1]}Q${m[0]} ${m[1]} ${b[0]} ${b[1]}Z`,
      radial(
        480,
        -30,
        620,
        [0, i % 2 ? '#ffb84a' : '#8a1f3a'],
        [0.5, i % 2 ? '#ffe9b0' : '#e0404a'],
        [1, i % 2 ? '#d88a5a' : '#7a1f48'],
      ),
    )
  }).join('')
  const lights = Array.from({ length: 11 }, (_, i) => {
    const [x, y] = rim(i * 2 + 1)
    return Array.from({ length: 8 }, (_, j) => {
      const t = 0.2 + j * 0.1,
        px = apex[0] + (x - apex[0]) * t,
        py = apex[1] + (y - apex[1]) * t,
        s = 1.6 + t * 3.4
      return px < -10 || px > 970
        ? ''
        : oval(px, py, s * 2.6, s * 2.6, '#fff0a0', 'opacity=".3"') + oval(px, py, s, s, '#fffbe0')
    }).join('')
  }).join('')

  // ---- the little elephant flies to the right: its ears are wings, the hind legs trail ----
  const grey = '#8a94c0',
    far = dark(grey, 0.26)
  const wing = (d: string, inner: string, veins: string, c: string) =>
    lit(spot, 3.2, shape(soft(d), linear(0, -260, 0, -60, [0, light(c, 0.2)], [1, dark(c, 0.1)]))) +
    shape(soft(inner), linear(0, -240, 0, -70, [0, '#ffd0cc'], [1, '#d88a9a'])) +
    line(veins, '#b8687e', 3.4, 'opacity=".6"')
  const leg = (at: string, w: number[], c: string, [x, y, t]: [number, number, number]) =>
    limb(at, w, c) +
    group(
      `translate(${x} ${y}) rotate(${t})`,
      shape(soft('-21,-9! 21,-9! 23,9 0,15 -23,9'), c),
      many(3, i => oval(-13 + i * 13, 10, 6, 4.6, '#fff4e0')),
    )
  const elephant =
    wing(
      '112,-104! 128,-176 176,-232 236,-252 276,-236! 256,-204 258,-172 226,-156 214,-124 176,-112 140,-82',
      '126,-108! 142,-170 184,-216 234,-232 250,-226! 236,-196 236,-174 208,-160 196,-134 164,-122',
      'M134-108Q170-170 240-222M140-104Q184-140 226-172',
      far,
    ) +
    lit(
      spot,
      3,
      line('M-116-20Q-150-34-160-8T-186 2', grey, 8),
      leg('-78,26 -112,58 -146,66', [52, 42, 38], far, [-154, 68, 78]),
      leg('34,30 70,62 112,58', [46, 38, 35], far, [120, 56, -74]),
      shape(
        soft('-122,8 -118,-38 -78,-68 -6,-72 60,-58 84,-14 66,30 10,54 -62,56 -108,42'),
        linear(0, -72, 0, 56, [0, light(grey, 0.2)], [0.6, grey], [1, dark(grey, 0.2)]),
      ),
    ) +
    line('M-70 40Q-20 54 40 40M-96-30Q-86-44-70-50', dark(grey, 0.3), 3, 'opacity=".5"') +
    lit(
      spot,
      3,
      leg('-92,20 -124,72 -152,100', [58, 46, 40], grey, [-160, 106, 46]),
      leg('50,28 92,84 140,90', [50, 42, 37], grey, [150, 90, -80]),
      // The trunk lifts a black feather.
      shape(ribbon(points('140,-52 186,-26 222,-40 234,-80 222,-108'), [48, 32, 24, 19, 15], 40, true), grey),
      shape(
        soft('58,-60 60,-108 92,-138 136,-136 166,-108 170,-66 148,-32 110,-22 74,-34'),
        radial(100, -110, 110, [0, light(grey, 0.3)], [0.7, grey], [1, dark(grey, 0.12)]),
      ),
    ) +
    line(
      'M168-44Q176-36 172-26M188-34Q194-26 190-18M206-34Q212-28 212-20M220-52L232-46M224-74L238-74',
      dark(grey, 0.35),
      3,
    ) +
    oval(138, -88, 15, 17, '#ffffff') +
    oval(143, -86, 8.4, 10, '#3a5ab0') +
    oval(144, -87, 4.4, 5.4, '#141030') +
    oval(140, -92, 3, 3.4, '#ffffff') +
    line('M122-110Q136-120 152-110', dark(grey, 0.4), 4) +
    oval(122, -58, 13, 9, '#ff9aa8', 'opacity=".5"') +
    line('M140-46Q128-36 116-42', dark(grey, 0.45), 3.4) +
    line('M104-138Q98-154 106-160M112-139Q118-152 128-152', dark(grey, 0.2), 3.4) +
    wing(
      '88,-88! 66,-150 10,-216 -70,-250 -146,-232 -172,-196! -134,-186 -122,-152 -84,-148 -62,-116 -20,-112 10,-80 56,-62 84,-64',
      '70,-92! 48,-148 0,-200 -70,-230 -134,-216 -148,-200! -116,-178 -104,-158 -72,-154 -48,-126 -10,-122 20,-94',
      'M62-92Q0-170-140-206M56-88Q0-130-102-162M48-86Q10-104-40-124',
      grey,
    ) +
    group(
      'translate(222 -118) rotate(18)',
      shape(soft('0,10 -14,-24 -10,-66 6,-96! 18,-62 16,-24'), '#1f1a3a'),
      line('M0 12Q4-40 6-90', '#8a90d0', 2.4),
      line('M-10-30L1-22M-9-50L3-42M14-34L2-22M15-56L4-46', '#8a90d0', 1.6),
    ) +
    // A mouse rides on the head and shouts for joy.
    group(
      'translate(92 -142) scale(.9)',
      lit(
        spot,
        1.6,
        limb('-6,-12 -18,-30', [6, 5], '#a87a5a') + limb('6,-12 18,-32', [6, 5], '#a87a5a'),
        shape(soft('-10,2 -9,-16 0,-24 9,-16 10,2'), '#a87a5a'),
        oval(-11, -40, 8, 8, '#a87a5a'),
        oval(10, -42, 8, 8, '#a87a5a'),
        shape(soft('-11,-30 -4,-40 8,-38 20,-28 8,-20 -6,-20'), '#b88a68'),
      ),
      oval(19, -28, 2.4, 2.4, '#2a1424') + oval(6, -32, 1.8, 2.2, '#2a1424'),
    )

  // ---- below us: the ring's edge, heads and raised hands of the crowd ----
  const r = dice(9)
  const people = Array.from({ length: 26 }, (_, i) => {
    const x = i * 39 - 8 + r() * 10,
      y = 506 + r() * 18 + Math.abs(x - 480) * -0.05,
      s = 18 + r() * 5,
      c = ['#3a1a5a', '#4a1f58', '#2f1a58'][i % 3]!
    const hat =
      i % 6 === 2
        ? shape(
            `M${x - s * 0.7} ${y - s * 0.7}L${x + 4} ${y - s * 2.6}L${x + s * 0.7} ${y - s * 0.7}Z`,
            '#5a2a6a',
          )
        : i % 7 === 4
          ? oval(x, y - s * 1.2, s * 0.5, s * 0.45, c)
          : ''
    const arms =
      i % 4 === 1
        ? line(
            `M${x - s} ${y + 26}L${x - s * 1.7} ${y - 30}M${x + s} ${y + 26}L${x + s * 1.6} ${y - 36}`,
            c,
            9,
          )
        : ''
    return lit(
      { ...spot, from: [0, -1], rim: '#ffd890' },
      2,
      arms,
      shape(
        soft(
          `${x - s * 1.7},570! ${x - s * 1.4},${y + s * 1.3} ${x},${y + s * 0.8} ${x + s * 1.4},${y + s * 1.3} ${x + s * 1.7},570!`,
        ),
        c,
      ),
      oval(x, y, s * 0.86, s, c),
      hat,
    )
  }).join('')
  const flags = (y: number, sag: number, from: number, to: number, k: number) => {
    const at = (t: number): Pt => [from + (to - from) * t, y + Math.sin(t * Math.PI) * sag]
    return (
      line(`M${from} ${y}Q${(from + to) / 2} ${y + sag * 2} ${to} ${y}`, '#fff3d0', 2) +
      Array.from({ length: 13 }, (_, i) => {
        const [x, py] = at((i + 0.5) / 13)
        return shape(
          `M${x - 10 * k} ${py}H${x + 10 * k}L${x} ${py + 22 * k}Z`,
          ['#4ac0f0', '#ffe04a', '#7ae07a', '#ff7ab0'][i % 4]!,
        )
      }).join('')
    )
  }
  return (
    rect(0, 0, W, H, '#5a1440') +
    canvas +
    rect(
      0,
      0,
      W,
      H,
      radial(480, 230, 640, [0, '#fff0b0', 0.25], [0.5, '#5a1a6a', 0.15], [1, '#1f0a40', 0.75]),
    ) +
    lights +
    rect(468, -10, 24, 40, '#ffd86a') +
    oval(480, 32, 26, 12, '#c8783a') +
    oval(480, 29, 26, 10, '#ffe08a') +
    // A trapeze hangs still; nobody needs it tonight.
    line('M136-10L164 170M246-10L226 170', '#fff0d0', 3) +
    line('M156 170H234', '#ffd86a', 8) +
    line('M760-10L742 110M852-10L820 110', '#fff0d0', 2.6) +
    line('M736 110H826', '#ffd86a', 7) +
    beam([40, 560], [520, 150], 30, 420, '#fffbd0', 0.75, 9) +
    beam([920, 560], [450, 150], 30, 420, '#d8f0ff', 0.7, 9) +
    glow(480, 250, 300, '#fff8d0', 0.9) +
    flags(60, 40, -20, 400, 1) +
    flags(60, 40, 560, 980, 1) +
    group('translate(456 306) rotate(-10) scale(1.02)', elephant) +
    scatter(12, 70, q =>
      group(
        `translate(${(q() * W).toFixed()} ${(60 + q() * 420).toFixed()}) rotate(${(q() * 180).toFixed()})`,
        rect(-4, -2.4, 8, 5, ['#ffe04a', '#ff7ab0', '#5ad0f0', '#8ae87a', '#ffffff'][Math.floor(q() * 5)]!),
      ),
    ) +
    [40, 920]
      .map(
        x =>
          lit(
            { ...spot, from: [0, -1] },
            2,
            group(
              `translate(${x} 520) rotate(${x < 480 ? 40 : -40})`,
              rect(-26, -34, 52, 60, '#4a3a7a', 'rx="8"'),
            ),
          ) + oval(x + (x < 480 ? 22 : -22), 494, 20, 14, '#fffff0'),
      )
      .join('') +
    people +
    vignette(0.4, '#1a0838')
  )
}
