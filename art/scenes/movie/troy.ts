import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

/** By torchlight a crowd hauls an enormous horse of charred ship's timber through the gate of a walled city; a rope ladder hangs from its belly, and nobody looks up. */
export default function theGift(): string {
  const r = dice(192),
    fire: Lamp = { from: [-0.4, 0.92], rim: '#ffb04a', shade: '#0c0a20', depth: 0.6, edge: 0.95 }
  // ---- the horse, 430 high, looking to the left; hulls and planks nailed over a frame ----
  const part = (d: string, a: string, b: string, seed: number, grain: [number, number]) => {
    const path = soft(d)
    return lit(
      fire,
      3,
      rough({ grain, height: 0.55, seed, from: 110 }, shape(path, linear(0, -420, 0, 0, [0, a], [1, b]))),
    )
  }
  const seams = (d: string, ...lines: string[]) =>
    clip(
      soft(d),
      line(lines.join(''), '#160c18', 2.6, 'opacity=".8"'),
      line(lines.join(''), '#ffb060', 0.8, 'transform="translate(0 2.4)" opacity=".5"'),
    )
  const body =
      '-118,-232 -84,-262 -20,-268 60,-262 118,-258 148,-226 144,-180 104,-150 30,-138 -50,-142 -104,-168 -124,-200',
    neck =
      '-128,-190 -134,-250 -150,-320 -176,-372! -140,-420 -96,-418 -62,-372 -34,-310 -10,-250! -40,-200 -90,-170',
    head = '-132,-424 -98,-420 -92,-384 -118,-350 -156,-318 -196,-290 -222,-296 -226,-320 -196,-352 -164,-394'
  const leg = (x: number, top: number, w: number, seed: number, far: boolean) =>
    part(
      `${x - w},${top}! ${x + w},${top}! ${x + w * 0.7},-84 ${x + w * 0.62},-30! ${x + w * 0.9},-8! ${x - w * 0.9},-8! ${x - w * 0.62},-30! ${x - w * 0.72},-84`,
      far ? '#2a1a28' : '#5a3a34',
      far ? '#5a3430' : '#a8603c',
      seed,
      [12, 90],
    ) +
    many(
      3,
      i =>
        line(`M${x - w * 0.8} ${-50 - i * 44}H${x + w * 0.8}`, '#160c18', 5) +
        line(`M${x - w * 0.8} ${-48 - i * 44}H${x + w * 0.8}`, '#c87a44', 1.2),
    )
  const horse =
    leg(-64, -170, 21, 4, true) +
    leg(112, -190, 22, 6, true) +
    part(
      '112,-250 150,-262 186,-220 196,-150 180,-96! 168,-130 158,-180 140,-216',
      '#2a1c2c',
      '#8a4c34',
      9,
      [6, 70],
    ) +
    part(neck, '#3a2830', '#9a5a3c', 3, [100, 14]) +
    seams(
      neck,
      many(9, i => `M-200 ${-196 - i * 26}Q-90 ${-230 - i * 28} 10 ${-186 - i * 24}`),
    ) +
    // Mane of broken oars and ribs.
    many(11, i => {
      const [x, y] = [-92 + i * 9.4, -420 + i * 17]
      return group(
        `translate(${x} ${y}) rotate(${24 + i * 4})`,
        lit(fire, 1.6, rect(-4, -40 + (i % 3) * 7, 9, 50, '#4a2e30')),
      )
    }) +
    part(body, '#3a2630', '#b0663c', 5, [130, 13]) +
    seams(
      body,
      many(8, i => `M-140 ${-160 - i * 15}Q10 ${-134 - i * 17} 170 ${-170 - i * 13}`),
      many(7, i => `M${-90 + i * 36} ${-280 + (i % 2) * 20}v26`),
    ) +
    leg(-88, -190, 25, 7, false) +
    leg(88, -186, 27, 2, false) +
    part(head, '#4a3034', '#b8704a', 8, [80, 13]) +
    seams(head, 'M-132-424Q-150-360-222-300M-104-420Q-120-352-200-288M-226-316Q-190-316-170-300') +
    lit(fire, 1.6, shape('M-128-418L-136-456L-112-424ZM-108-420L-104-456L-92-412Z', '#4a3034')) +
    oval(-146, -378, 8, 9, '#160c18') +
    oval(-147, -376, 4, 4, '#ffb04a') +
    oval(-214, -308, 5, 4, '#160c18') +
    line('M-224-300Q-204-294-184-306', '#160c18', 3) +
    many(40, i => oval(-100 + ((i * 67) % 226), -164 - ((i * 41) % 88), 1.7, 1.7, '#e8a060')) +
    // Hatch, ladder and, in the dark, two eyes.
    rect(-6, -158, 34, 12, '#0c0810') +
    oval(6, -152, 1.8, 1.4, '#ffe8b0') +
    oval(14, -152, 1.8, 1.4, '#ffe8b0') +
    line('M2-148Q-4-100 4-66M22-148Q16-100 24-62', '#e8c088', 2) +
    many(8, i => line(`M${1 - Math.sin(i * 0.5) * 3} ${-138 + i * 10}h20`, '#e8c088', 2)) +
    // Cart of logs on solid wheels.
    lit(fire, 2, rect(-150, -14, 300, 20, '#6a3c2c')) +
    many(
      4,
      i =>
        lit(fire, 2, oval(-116 + i * 77, 16, 25, 25, '#7a4630')) +
        line(`M${-116 + i * 77 - 18} 16h36M${-116 + i * 77} -2v36`, '#2a1420', 3) +
        oval(-116 + i * 77, 16, 6, 6, '#2a1420'),
    )
  // ---- city: two towers and a broken lintel, houses with fires behind ----
  const wallTone = (x: number, w: number) =>
    linear(x, 0, x + w, 0, [0, '#2c2444'], [0.5, '#7a4c4c'], [1, '#3a2c48'])
  const blocks = (x: number, y: number, w: number, h: number) =>
    many(Math.floor(h / 27), j =>
      line(
        `M${x} ${y + j * 27}H${x + w}${many(Math.floor(w / 56), i => `M${x + 28 + i * 56 + (j % 2) * 28 - 14} ${y + j * 27}v27`)}`,
        '#1a1430',
        2,
        'opacity=".7"',
      ),
    )
  const tower = (x: number, w: number, top: number) =>
    lit(
      fire,
      3,
      rough(
        { grain: 60, height: 0.55, seed: x + 40, from: 100 },
        shape(`M${x} 560L${x + 8} ${top}H${x + w - 8}L${x + w} 560Z`, wallTone(x, w)),
      ),
    ) +
    blocks(x + 6, top + 20, w - 12, 480) +
    many(Math.floor(w / 36), i => lit(fire, 1.6, rect(x + 4 + i * 36, top - 24, 24, 28, '#5a3c48')))
  const torch = (x: number, y: number, s: number) =>
    glow(x, y, 110 * s, '#ff9a3a', 0.7) +
    line(`M${x} ${y + 8}L${x + 2} ${y + 44 * s}`, '#3a1c20', 4 * s) +
    shape(
      soft(
        `${x - 8 * s},${y + 4} ${x - 6 * s},${y - 12 * s} ${x + 1},${y - 32 * s}! ${x + 7 * s},${y - 12 * s} ${x + 8 * s},${y + 4} ${x},${y + 9 * s}`,
      ),
      '#ff8a2a',
    ) +
    shape(soft(`${x - 4 * s},${y + 3} ${x},${y - 17 * s}! ${x + 4 * s},${y + 3}`), '#fff0a8')
  // ---- the crowd: two ropes of people leaning into the pull ----
  const tunics = ['#b8503c', '#d8a05a', '#8a5a8a', '#c8b490', '#5a6a8a', '#a84a5a']
  const puller = (x: number, y: number, h: number, i: number) =>
    actor(
      x,
      y,
      h,
      i % 3
        ? pose(32, [66, 98], [58, 84], [-34, -52], [46, 4], -10)
        : pose(26, [70, 104], [52, 92], [-46, -40], [30, -14], -6),
      {
        view: 'side',
        flip: true,
        lamp: { from: [0.5, -0.86], rim: '#ffc878', shade: '#140c28', depth: 0.6, edge: 0.95 },
        skin: '#b8704c',
        hair: '#2a1620',
        style: i % 4 === 1 ? 'curls' : 'short',
        mood: i % 2 ? 'calm' : 'smile',
        top: tunics[i % 6]!,
        sleeves: 'short',
        legs: tunics[i % 6]!,
        bare: true,
        shoes: '#3a2028',
        bulk: 1.08,
        skirt: [tunics[i % 6]!, 13, 9, -4],
      },
    )
  const heads = (y: number, n: number, s: number) =>
    many(n, i => {
      const x = (i / n) * 1000 - 20 + r() * 16,
        up = r() < 0.34,
        t = mix('#2a1830', '#6a3440', r()),
        py = y + r() * 16
      return lit(
        { ...fire, from: [0.2, -0.98] },
        1.4,
        (up ? line(`M${x + 8 * s} ${py + 22 * s}L${x + 20 * s} ${py - 24 * s}`, t, 7 * s) : '') +
          oval(x, py, 10 * s, 12 * s, mix(t, '#9a5a44', 0.4)) +
          shape(
            soft(
              `${x - 24 * s},${py + 60 * s}! ${x - 20 * s},${py + 22 * s} ${x},${py + 11 * s} ${x + 20 * s},${py + 22 * s} ${x + 24 * s},${py + 60 * s}!`,
            ),
            t,
          ),
      )
    })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 420, [0, '#0c1030'], [0.55, '#2c2a5c'], [1, '#a8503c'])) +
    stars(12, 150, 260) +
    patchy(
      { grain: [240, 60], cover: 0.4, seed: 5, edge: 3 },
      rect(0, 0, W, 330, linear(0, 0, 0, 330, [0, '#4a3a6a', 0], [1, '#ff9a5a', 0.5])),
    ) +
    // Temples and terraces on the hill inside the walls.
    many(5, j =>
      many(11, i => {
        const [x, y, w] = [130 + i * 62 + (j % 2) * 30, 226 + j * 30, 56]
        return (
          rect(x, y, w, 90, mix('#3a2c54', '#8a4c4c', j / 5)) +
          rect(x, y, w, 4, '#e8985a', 'opacity=".6"') +
          (r() < 0.7 ? rect(x + 12 + r() * 26, y + 13, 7, 11, '#ffd07a') : '')
        )
      }),
    ) +
    shape('M420 226V176H560V226Z', '#5a3c5a') +
    many(7, i => rect(424 + i * 21, 180, 9, 46, '#e8a878')) +
    shape('M408 178L490 142L572 178Z', '#8a5a60') +
    tower(-40, 220, 90) +
    tower(772, 240, 70) +
    blur(18, oval(500, 430, 380, 70, '#ff9a4a', 'opacity=".4"')) +
    rough(
      { grain: [90, 20], height: 0.4, seed: 2 },
      shape('M-10 440Q480 410 970 440V560H-10Z', linear(0, 420, 0, 540, [0, '#c8744a'], [1, '#3a1c34'])),
    ) +
    torch(196, 236, 1.1) +
    torch(760, 226, 1.1) +
    blur(7, oval(540, 474, 210, 16, '#140818', 'opacity=".7"')) +
    group('translate(548 440) scale(.9)', horse) +
    // Ropes to the people.
    line('M414 430Q330 416 70 424M414 438Q300 452 20 462', '#e8c088', 3.6) +
    many(5, i => puller(338 - i * 62, 474 - (i % 2) * 6, 128, i)) +
    many(5, i => puller(306 - i * 66, 512, 140, i + 2)) +
    torch(440, 392, 0.7) +
    torch(732, 402, 0.8) +
    torch(846, 414, 0.8) +
    heads(486, 26, 0.95) +
    heads(520, 19, 1.3) +
    many(60, () => {
      const s = 0.8 + r() * 1.8
      return oval(
        r() * W,
        40 + r() * 440,
        s,
        s,
        r() < 0.5 ? '#ffd07a' : '#ff8a3a',
        `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`,
      )
    }) +
    vignette(0.55, '#08061c')
  )
}
