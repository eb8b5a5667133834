import { type Lamp, lit } from '../actors.ts'
import { limb as tube } from '../folk.ts'
import {
  blur,
  bulb,
  dark,
  dice,
  glow,
  group,
  letters,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** A dark living room: coloured bulbs hang over a painted alphabet and spell a warning; something presses through the wallpaper, the woman grips her axe. */
export default function alphabetLights(): string {
  const r = dice(17),
    cam = camera({ eye: [0.4, 1.45, -0.2], turn: -12.5, tilt: 0, shades: { left: -0.15, right: -0.4 } }),
    lamp: Lamp = { from: [-0.86, -0.5], rim: '#ffb46a', shade: '#0c0620', depth: 0.6, fine: 0.7 },
    Z = 4.1,
    wall = cam.wall(Z, 2.7, -4.4),
    rows = ['ABCDEFGH', 'IJKLMNOPQ', 'RSTUVWXYZ'],
    hues = ['#ff4a4a', '#ffc23a', '#4f9dff', '#5fd06a', '#ff7ad0'],
    on = 'RUN',
    ink = '#160c18'
  let wires = '',
    bulbs = '',
    paint = '',
    shine = ''
  rows.forEach((row, j) => {
    const top = 0.3 + j * 0.56,
      step = 3.5 / row.length
    let wire = `M1.3 ${top - 0.16}`
    ;[...row].forEach((c, i) => {
      const x = 1.4 + step / 2 + i * step + (r() - 0.5) * 0.04,
        y = top + (r() - 0.5) * 0.05,
        hue = hues[(i * 2 + j) % 5]!,
        burns = on.includes(c),
        [bx, by] = cam.at(x - 4.4, 2.7 - y, Z - 0.04),
        size = cam.size(x - 4.4, 1.6, Z)
      wire += `Q${x - step / 2} ${y + 0.04} ${x} ${y - 0.04}`
      bulbs += bulb(bx, by, size * 0.028, hue, burns)
      const sheet = cam.sheet(
        [x - 4.4 - 0.1 + r() * 0.02, 2.7 - y - 0.13, Z],
        [0.02, 0.0015 * (r() - 0.5) * 4, 0],
        [0, -0.019, 0],
      )
      if (burns) shine += glow(bx, by + size * 0.2, size * 0.66, hue, 0.9)
      paint +=
        line(sheet(letters[c]!), burns ? '#2a0e1c' : ink, size * 0.04) +
        line(sheet(`M${2 + r() * 6} 13v${3 + r() * 6}`), ink, size * 0.012, 'opacity=".8"')
    })
    wires += line(wall(`${wire}Q5 ${top} 5.1 ${top - 0.14}`), '#12281e', 3.4)
  })
  // A long body without a face stretches the paper from behind, its fingers spread.
  const [gx, gy] = cam.at(1.22, 1.5, Z),
    skin = linear(-90, 0, 90, 0, [0, '#a87c68'], [0.45, '#5a4050'], [1, '#1c1228']),
    limb = (d: string, w: number[]) => shape(ribbon(points(d), w, 14, true), skin),
    arm = (s: 1 | -1) =>
      limb(`${s * 46},34 ${s * 84},40 ${s * 92},-6`, [30, 20, 17]) +
      many(4, i =>
        limb(
          `${s * (80 + i * 8)},-2 ${s * (70 + i * 14)},-30 ${s * (66 + i * 17)},${-62 + Math.abs(i - 1.4) * 12}`,
          [9, 7, 5],
        ),
      ) +
      limb(`${s * 84},6 ${s * 62},-8 ${s * 52},-24`, [9, 7, 5]),
    body = soft(
      '0,-98 24,-88 32,-56 22,-22 14,-6! 22,10 56,22 58,52 42,88 38,330! -38,330! -42,88 -58,52 -56,22 -22,10 -14,-6! -22,-22 -32,-56 -24,-88',
    ),
    stranger = group(
      `translate(${gx.toFixed(0)} ${gy.toFixed(0)}) scale(1.08)`,
      blur(
        10,
        group(
          'translate(14 12)',
          `<g opacity=".8">${shape(body, '#080410')}${arm(-1).replaceAll(skin, '#080410')}${arm(1).replaceAll(skin, '#080410')}</g>`,
        ),
      ),
      lit({ ...lamp, edge: 0.5, depth: 0.3 }, 2, arm(-1), arm(1), shape(body, skin)),
      blur(
        4,
        oval(-11, -62, 8, 10, '#1c1024', 'opacity=".7"') +
          oval(12, -62, 8, 10, '#1c1024', 'opacity=".7"') +
          oval(1, -32, 8, 15, '#120a1a', 'opacity=".8"'),
      ),
      blur(2, line('M-30 50Q0 62 30 50M-28 72Q0 84 28 72M-26 94Q0 106 26 94', '#1c1024', 4, 'opacity=".5"')),
      // Folds of paper pull towards it.
      line(
        'M-26-92L-62-130M22-92L52-134M-108-40L-136-62M-58 60L-112 96M60 60L104 104M0-100V-140',
        '#d89a78',
        2.2,
        'opacity=".35"',
      ),
    )
  const crochet = (x: number, y: number) => cam.sheet([x, y, 3.06], [1, 0, 0], [0, -1, -0.1])
  const sofa = '#7a4a3a'
  return (
    rect(0, 0, 960, 540, '#120a1c') +
    shape(wall(tile(-1, 0, 9, 2.7)), linear(0, 0, 960, 0, [0, '#b8925e'], [0.5, '#8a6a4e'], [1, '#3a2a3c'])) +
    line(wall(many(24, i => `M${i * 0.3 - 0.2} 0V2.7`)), '#5a3f36', 1.6, 'opacity=".55"') +
    many(150, i => {
      const x = -0.05 + (i % 25) * 0.3,
        y = 0.14 + Math.floor(i / 25) * 0.44 + (i % 2) * 0.22,
        [px, py] = cam.at(x - 4.4, 2.7 - y, Z),
        k = cam.size(x - 4.4, 1.4, Z) / 240
      return group(
        `translate(${px.toFixed(0)} ${py.toFixed(0)}) scale(${k.toFixed(2)})`,
        oval(0, 0, 6, 6, '#c8684e', 'opacity=".65"'),
        oval(-10, 6, 8, 3, '#4f6a48', 'opacity=".65"'),
        oval(10, 6, 8, 3, '#4f6a48', 'opacity=".65"'),
      )
    }) +
    shape(
      wall(tile(-1, 0, 9, 2.7)),
      linear(0, 0, 960, 0, [0, '#1a1040', 0.25], [0.5, '#1a1040', 0.5], [1, '#0c0626', 0.75]),
    ) +
    glow(40, 250, 340, '#ffb45a', 0.8) +
    stranger +
    shine +
    paint +
    wires +
    bulbs +
    shape(wall(tile(-1, 2.5, 9, 0.2)), '#3a2426') +
    shape(cam.floor(0, -5, Z)(tile(0, 0, 10, 4)), linear(0, 420, 0, 540, [0, '#6a3f30'], [1, '#1c0e1c'])) +
    line(cam.floor(0, -5, Z)(joints(0, 0, 10, 4, 12, 0.22)), '#1c0e1c', 1.6, 'opacity=".6"') +
    // Sofa with a crochet blanket, floor lamp, telephone torn from the wall.
    cam.box([-1.9, 0.08, 3.5], [2.3, 0.8, 0.3], sofa) +
    cam.box([-1.9, 0.08, 3.1], [2.1, 0.36, 0.7], light(sofa, 0.08), {
      front: o => line(o('M.7 0V.36M1.4 0V.36'), dark(sofa, 0.5), 3),
    }) +
    cam.box([-0.78, 0.08, 3.2], [0.24, 0.56, 0.86], sofa) +
    many(30, i =>
      shape(
        crochet(-2.3, 0.95)(tile((i % 6) * 0.13, Math.floor(i / 6) * 0.1, 0.12, 0.09)),
        ['#d8483f', '#e8b04a', '#3f8a86', '#f0e0c8', '#8a4a8a'][(i * 2 + Math.floor(i / 6)) % 5]!,
      ),
    ) +
    line(cam.flat([-3.05, 0, 3.5], [-3.05, 1.35, 3.5]), '#2c1a20', 8) +
    (() => {
      const [x, y] = cam.at(-3.05, 1.42, 3.5) as Pt
      return (
        shape(
          `M${x - 58} ${y + 42}L${x - 32} ${y - 40}H${x + 32}L${x + 58} ${y + 42}Z`,
          linear(0, y - 40, 0, y + 42, [0, '#fff0b8'], [1, '#ffb04a']),
        ) + oval(x, y + 42, 58, 8, '#fff8dc')
      )
    })() +
    // She stands with her back to us.
    blur(16, oval(636, 544, 150, 20, '#080414', 'opacity=".8"')) +
    group(
      'translate(620 252)',
      lit(
        lamp,
        2.6,
        // A field jacket too big for her; the left arm crosses over to the handle.
        tube('-62,72 -112,156 -64,232', [52, 44, 36], '#3c4a30'),
        shape(
          soft('-92,330! -88,200 -90,110 -66,62 -24,46 24,46 66,62 90,110 88,200 92,330!'),
          linear(-90, 0, 90, 0, [0, '#7a8454'], [0.4, '#4a5a3a'], [1, '#28301f']),
        ),
      ),
      line('M0 66V300M-60 96Q0 108 60 96M-70 290Q0 302 70 290', '#28321e', 4, 'opacity=".7"'),
      lit(lamp, 2, shape(soft('-34,52! 0,62 34,52! 30,34 -30,34'), '#5a6a44')),
      group(
        'translate(112 60) rotate(13)',
        line('M0 230V-112', '#a8683c', 15),
        line('M-4 230V-112', '#ffcf9a', 3),
        lit(
          lamp,
          2,
          shape(
            soft('-10,-138! 12,-138! 14,-94! -10,-94! -30,-96 -62,-74! -74,-116 -62,-158! -30,-136'),
            linear(-74, 0, 14, 0, [0, '#ffffff'], [0.25, '#a8b4cc'], [1, '#4a5270']),
          ),
        ),
      ),
      // Her right fist holds it just below the blade.
      lit(
        lamp,
        2.6,
        tube('64,78 132,156 122,66', [52, 42, 34], '#4a5a3a'),
        shape(soft('104,48 110,26 126,20 142,28 146,48 138,66 112,66'), '#e0a888'),
      ),
      line('M108 38H140M108 48H142', '#a8684a', 2.4),
      // Long brown hair that has not seen a comb for days.
      lit(
        lamp,
        2.6,
        shape(
          soft(
            '-46,-10 -44,-58 -22,-86 6,-90 34,-78 48,-46 46,0 56,50 46,104! 30,84 18,110! 2,88 -14,112! -28,86 -48,102! -56,48',
          ),
          linear(-50, 0, 50, 0, [0, '#a8683c'], [0.5, '#5a3226'], [1, '#2c1a1c']),
        ),
      ),
      line(
        'M-12-86Q-36-20-34 84M2-90Q-10 0-12 96M14-86Q18 0 16 94M26-80Q42-20 38 78',
        '#b8784a',
        3,
        'opacity=".55"',
      ),
    ) +
    vignette(0.55, '#080414')
  )
}
