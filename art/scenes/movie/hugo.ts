import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  dark,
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
  skyline,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both, cog } from '../props.ts'
import { blend, rough } from '../surface.ts'

/** By candlelight in the attic behind a great clock face: a metal man draws by himself with a pen, a boy and a girl with a beret bend over him; through the glass shine the lights of Paris. */
export default function theMetalMan(): string {
  const r = dice(214),
    flame: Lamp = { from: [0.1, 0.99], rim: '#ffd27a', shade: '#0c0c2c', depth: 0.6, edge: 0.95, fine: 0.5 },
    [cx, cy, R] = [480, 196, 286],
    steel = '#b8a88c',
    brass = '#d8a04a'
  const roman = ['XII', 'I', 'II', 'III', 'IIII', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI']
  // Numerals stand the wrong way round: we look at the clock from inside.
  const numeral = (text: string, i: number) => {
    const a = (-i * Math.PI) / 6,
      x = cx + Math.sin(a) * (R - 42),
      y = cy - Math.cos(a) * (R - 42),
      w = { I: 9, V: 20, X: 20 } as Record<string, number>,
      all = [...text].reduce((s, c) => s + w[c]!, 0)
    let at = -all / 2
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${((a * 180) / Math.PI).toFixed(1)}) scale(-1 1)`,
      many(text.length, k => {
        const c = text[k]!,
          x0 = at
        at += w[c]!
        return line(
          c === 'I'
            ? `M${x0 + 4.5} -17V17`
            : c === 'V'
              ? `M${x0 + 2} -17L${x0 + 10} 17L${x0 + 18} -17`
              : `M${x0 + 2} -17L${x0 + 18} 17M${x0 + 18} -17L${x0 + 2} 17`,
          '#1a1430',
          c === 'I' ? 5 : 4.4,
        )
      }),
    )
  }
  const paris = `<g clip-path="none">${
    rect(0, 0, W, 470, linear(0, 0, 0, 430, [0, '#0c1646'], [0.6, '#2a4a9a'], [1, '#7a7ac8'])) +
    glow(640, 90, 170, '#c8dcff', 0.8) +
    oval(640, 90, 27, 27, '#f4f8ff') +
    skyline(14, 372, 70, '#24357a', '#ffd27a') +
    // The iron tower and a river of lamps.
    shape('M276 372L312 230L322 120L326 84L330 120L340 230L376 372H350Q326 316 302 372Z', '#1c2a66') +
    line('M306 262H346M296 300H356M318 190H334', '#3a52a8', 4) +
    many(16, i => oval(326 + (i % 2 ? 1 : -1) * (2 + i * 2.2), 120 + i * 15, 1.8, 1.8, '#ffe49a')) +
    many(60, () =>
      oval(r() * W, 376 + r() * 50, 1.8, 1.4, '#ffd27a', `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`),
    )
  }</g>`
  const clock =
    `<circle cx="${cx}" cy="${cy}" r="${R}" fill="#e8e4f4" opacity=".14"/>` +
    `<circle cx="${cx}" cy="${cy}" r="${R - 76}" fill="none" stroke="#1a1430" stroke-width="5"/><circle cx="${cx}" cy="${cy}" r="${R - 8}" fill="none" stroke="#1a1430" stroke-width="8"/>` +
    many(60, i => {
      const a = (i * Math.PI) / 30
      return line(
        `M${cx + Math.cos(a) * (R - 20)} ${cy + Math.sin(a) * (R - 20)}L${cx + Math.cos(a) * (R - 12)} ${cy + Math.sin(a) * (R - 12)}`,
        '#1a1430',
        i % 5 ? 2 : 5,
      )
    }) +
    roman.map(numeral).join('') +
    many(6, i => {
      const a = (i * Math.PI) / 6 + 0.26
      return line(
        `M${cx - Math.cos(a) * (R - 78)} ${cy - Math.sin(a) * (R - 78)}L${cx + Math.cos(a) * (R - 78)} ${cy + Math.sin(a) * (R - 78)}`,
        '#1a1430',
        2.4,
      )
    }) +
    line(`M${cx} ${cy}L${cx - 150} ${cy - 116}`, '#1a1430', 13) +
    line(`M${cx} ${cy}L${cx + 84} ${cy - 92}`, '#1a1430', 17)
  // The wall round the glass: dark beams and wheels that turn.
  const wall =
    rough(
      { grain: [14, 170], height: 0.3, seed: 7, from: 20 },
      `<path fill-rule="evenodd" fill="${linear(0, 0, 0, 540, [0, '#1c1636'], [1, '#5a3434'])}" d="M0 0H960V540H0ZM${cx - R} ${cy}a${R} ${R} 0 1 0 ${R * 2} 0a${R} ${R} 0 1 0 ${-R * 2} 0Z"/>`,
    ) +
    `<circle cx="${cx}" cy="${cy}" r="${R + 7}" fill="none" stroke="#8a5a3a" stroke-width="15"/><circle cx="${cx}" cy="${cy}" r="${R + 1}" fill="none" stroke="#ffc87a" stroke-width="2" opacity=".7"/>` +
    lit(
      { ...flame, from: [0.7, 0.7] },
      2,
      cog(84, 150, 112, 26, '#a8743c', { turn: 8 }),
      cog(196, 22, 66, 16, '#8a6448', { arms: 5 }),
      cog(30, 330, 74, 18, '#8a6448', { turn: 14 }),
    ) +
    lit(
      { ...flame, from: [-0.7, 0.7] },
      2,
      cog(884, 120, 120, 28, '#a8743c', { turn: 3 }),
      cog(780, 8, 62, 15, '#8a6448', { arms: 5, turn: 9 }),
      cog(936, 318, 82, 20, '#8a6448'),
    )
  // ---- he: a calm face of polished metal, an open chest full of wheels ----
  const shine = (w: number) =>
    linear(
      -w,
      0,
      w,
      0,
      [0, dark(steel, 0.5)],
      [0.28, steel],
      [0.46, '#fff6dc'],
      [0.7, steel],
      [1, dark(steel, 0.55)],
    )
  const limb = (at: string, w: number[], c = steel) => {
    const d = ribbon(points(at), w, 16, true),
      x = points(at)[0]![0]
    return lit(
      flame,
      1.4,
      shape(d, linear(x - 16, 0, x + 16, 0, [0, dark(c, 0.4)], [0.5, light(c, 0.4)], [1, dark(c, 0.35)])),
    )
  }
  const joint = (x: number, y: number, s: number) =>
    lit(
      flame,
      1.2,
      oval(
        x,
        y,
        s,
        s,
        radial(x - s * 0.3, y - s * 0.4, s * 1.4, [0, '#fff0c0'], [0.5, brass], [1, dark(brass, 0.55)]),
      ),
    ) + oval(x, y, s * 0.26, s * 0.26, dark(brass, 0.6))
  const man = group(
    'translate(480 268)',
    lit(flame, 2, shape(both('0,-66 22,-62 60,-46 80,-22 70,60 56,146 0,150'), shine(80))),
    // The open chest.
    shape(both('0,-34 34,-30 48,0 44,70 30,104 0,108'), '#1c1224'),
    cog(-14, 4, 27, 16, brass, { turn: 5 }),
    cog(20, 30, 21, 13, '#c87a4a', { turn: 11, arms: 5 }),
    cog(-16, 56, 24, 15, '#b8a88c', { arms: 5 }),
    cog(16, 80, 17, 11, brass, { arms: 4 }),
    cog(26, -8, 11, 9, '#e8c88a', { arms: 4 }),
    line('M-40-26Q-46 40-30 100M40-26Q46 40 30 100', brass, 4),
    many(12, i =>
      oval(
        (i % 2 ? 1 : -1) * (60 - Math.floor(i / 2) * 2),
        -30 + Math.floor(i / 2) * 28,
        2.4,
        2.4,
        '#fff0c0',
      ),
    ),
    lit(flame, 1, rect(-12, -88, 24, 32, shine(13))),
    line('M-12-80H12M-12-72H12M-12-64H12', '#3a2a2c', 1.8),
    group(
      'translate(0 -138) rotate(7)',
      lit(
        flame,
        2,
        shape(
          both('0,-66 30,-60 47,-30 45,2 32,36 16,54 0,58'),
          radial(-10, -20, 90, [0, '#fffaf0'], [0.5, steel], [1, dark(steel, 0.55)]),
        ),
      ),
      shape(
        both('0,-70 32,-64 50,-34 49,-20 36,-40 0,-48'),
        linear(-50, 0, 50, 0, [0, dark(brass, 0.5)], [0.45, light(brass, 0.5)], [1, dark(brass, 0.5)]),
      ),
      many(2, i => {
        const s = i ? 1 : -1
        return (
          shape(soft(`${s * 7},-6! ${s * 18},-15 ${s * 31},-7! ${s * 18},-1`), '#20182c') +
          oval(s * 18, -6, 5, 5, '#8ae0f0') +
          oval(s * 18 - 1.6, -8, 1.7, 1.7, '#ffffff') +
          line(`M${s * 6} -18Q${s * 18} -27 ${s * 34} -17`, dark(steel, 0.6), 2.6) +
          oval(s * 46, 0, 6, 10, brass)
        )
      }),
      shape('M-1-14L-6 14Q0 18 6 14L1-14Z', dark(steel, 0.2)),
      shape(soft('-12,29! -4,25 0,27 4,25 12,29! 0,36'), '#a85a4a'),
      line('M-12 29Q0 31 12 29', '#4a2430', 1.8),
      line('M0-66V-50M-32 40L-20 26M32 40L20 26', dark(steel, 0.5), 1.6),
    ),
    // Left arm rests, right arm writes.
    limb('-72,-28 -104,40 -96,92', [30, 25, 20]),
    joint(-74, -26, 20),
    joint(-104, 44, 13),
    limb('-98,92 -70,124 -34,136', [20, 16, 12]),
    shape(soft('-40,126 -14,128 -4,138 -14,146 -40,146'), steel),
    limb('72,-28 112,34 112,84', [30, 25, 20]),
    joint(74, -26, 20),
    joint(114, 44, 13),
    limb('112,86 86,112 54,122', [20, 16, 12]),
  )
  const child = (
    x: number,
    y: number,
    h: number,
    f: Parameters<typeof face>[0],
    top: string,
    lean: number,
    a: [number, number],
    b: [number, number],
    o: { hat?: string; chest: string; skin: string },
  ) =>
    actor(x, y, h, pose(lean, a, b, [0, 0], [0, 0], lean * 0.5), {
      on: 'hips',
      bust: true,
      lamp: { ...flame, from: [lean > 0 ? 0.7 : -0.7, 0.7] },
      skin: o.skin,
      top,
      legs: top,
      bulk: 1.02,
      head: 1.16,
      face: face({ skin: o.skin, ...f }),
      hat: o.hat,
      chest: o.chest,
    })
  const boy = child(
    196,
    520,
    540,
    {
      hair: '#4a2c28',
      style: 'mop',
      turn: 0.7,
      gaze: [0.8, 0.7],
      eyes: 'wide',
      iris: '#3a7ab8',
      mouth: 'calm',
      worry: 0.6,
    },
    '#5a6a8a',
    17,
    [-8, 30],
    [34, 78],
    {
      skin: '#f4bc90',
      chest:
        many(9, i => line(`M-6.4 ${6 + i * 3}H6.4`, i % 2 ? '#8a9ac0' : '#3a4464', 1)) +
        shape(soft('-9,0 -3,-1 -2.6,33 -9,33'), '#6a4a3c') +
        shape(soft('9,0 3,-1 2.6,33 9,33'), '#5a3c34') +
        shape(soft('-4.6,-1.6 0,1 4.6,-1.6 5.4,2 0,4.4 -5.4,2'), '#a83c3c'),
    },
  )
  const girl = child(
    770,
    520,
    530,
    {
      hair: '#8a5a34',
      style: 'waves',
      turn: -0.7,
      gaze: [0.8, 0.7],
      eyes: 'wide',
      iris: '#5a7a4a',
      lips: '#c85a5a',
      mouth: 'smile',
    },
    '#8a4a6a',
    -16,
    [-34, -78],
    [8, -30],
    {
      skin: '#fbc8a0',
      hat:
        lit(
          flame,
          0.6,
          shape(soft('-9,-4.6 -10,-8.6 -4,-12.4 4,-12.6 10,-9 9.4,-5.4 4,-6 -4,-5.4'), '#c84a4a'),
        ) + line('M0-12.6L.6-14.4', '#8a2c34', 1),
      chest:
        shape('M-4.4-.8L0 6L4.4-.8L5.6 3L0 10L-5.6 3Z', '#fff0dc') +
        line('M0 10V33', '#5a2c4a', 0.7) +
        many(3, i => oval(1.6, 14 + i * 6, 0.8, 0.8, '#ffd27a')),
    },
  )
  const sheet = group(
    'translate(486 452) rotate(-3)',
    shape('M-96-44H88L112 40H-116Z', '#fff6dc'),
    // What grows under the pen: a moon with a shell in its eye.
    group(
      'translate(-14 -4) scale(1.25 .6)',
      `<circle r="46" fill="none" stroke="#3a2a4a" stroke-width="2.6"/>`,
      line(
        'M-26-10Q-18-18-8-10M-10 22Q4 14 20 24M2-2Q8 8 0 12M-34 14Q-30 24-22 28M-40-34L-52-46M40 30L54 40M-46 20L-60 26',
        '#3a2a4a',
        2.4,
      ),
      line('M10-16L34-48L50-34L26-4Q14-4 10-16ZM36-40L46-32', '#3a2a4a', 2.8),
      many(9, i => line(`M${-30 + i * 7} ${32 - Math.abs(i - 4) * 2}l6 -8`, '#3a2a4a', 1.2)),
    ),
  )
  const candle = (x: number, y: number, h: number) =>
    glow(x, y - h - 14, 230, '#ffb04a', 0.7) +
    lit(
      flame,
      1.2,
      oval(x, y, 31, 9, brass),
      rect(x - 9, y - h, 18, h, linear(x - 9, 0, x + 9, 0, [0, '#fffbe8'], [1, '#e8b88a'])),
    ) +
    shape(
      soft(
        `${x - 9},${y - h}! ${x + 9},${y - h}! ${x + 10},${y - h + 20} ${x + 5},${y - h + 13} ${x},${y - h + 26} ${x - 5},${y - h + 12} ${x - 10},${y - h + 17}`,
      ),
      '#fff6dc',
    ) +
    shape(
      soft(
        `${x - 8},${y - h - 11} ${x - 4},${y - h - 26} ${x + 1},${y - h - 42}! ${x + 7},${y - h - 24} ${x + 8},${y - h - 10} ${x},${y - h - 2}`,
      ),
      '#ffa83a',
    ) +
    shape(
      soft(`${x - 4},${y - h - 10} ${x},${y - h - 28}! ${x + 4},${y - h - 10} ${x},${y - h - 4}`),
      '#fffbd8',
    )
  return (
    paris +
    clock +
    wall +
    glow(480, 420, 440, '#ff9a3a', 0.55) +
    boy +
    girl +
    man +
    // The little desk.
    rough(
      { grain: [140, 12], height: 0.35, seed: 9, from: 100 },
      shape('M230 410H730L800 512H160Z', linear(0, 410, 0, 512, [0, '#c87a44'], [1, '#7a3c2c'])),
    ) +
    rect(160, 512, 640, 40, '#3a1c24') +
    line('M160 512H800', '#ffd27a', 3) +
    sheet +
    // Hand and pen.
    group(
      'translate(534 400)',
      line('M-16 40L20-40', '#20182c', 4.6),
      line('M-16 40L-20 49', '#e8c88a', 3),
      lit(flame, 1.2, shape(soft('-14,8 6,-12 22,-10 24,4 10,16 -6,24'), steel)),
      line('M-10 8L6 20M-4 2L12 14M4-6L18 6', dark(steel, 0.5), 2),
    ) +
    lit(flame, 1.2, shape(soft('628,436! 668,436! 664,466 632,466'), '#3a4a8a')) +
    oval(648, 436, 20, 5, '#120c24') +
    candle(282, 462, 62) +
    candle(704, 474, 46) +
    many(6, i =>
      group(
        `translate(${[236, 322, 610, 690, 364, 742][i]} ${[496, 490, 494, 500, 428, 496][i]}) scale(1 .45)`,
        cog(0, 0, 12 + (i % 3) * 4, 10, i % 2 ? brass : steel, { arms: 4 }),
      ),
    ) +
    blend('soft-light', 0.7, glow(480, 430, 460, '#ffb04a', 1)) +
    vignette(0.62, '#080620')
  )
}
