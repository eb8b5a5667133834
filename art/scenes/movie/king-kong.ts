import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  birds,
  blur,
  clip,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  skyline,
  soft,
  toned,
  vignette,
} from '../kit.ts'
import { biplane } from '../props.ts'
import { furry, patchy, worn } from '../surface.ts'

/** Dawn high above the city: a giant ape clings to the spire of the tallest house, holds a woman in a white dress in one hand and roars at the biplanes that circle it. */
export default function onTheSpire(): string {
  const dawn = { from: 330, sun: '#ffffff', shade: '#08080e', lit: 0.95, dim: 0.9 },
    lamp: Lamp = { from: [0.8, -0.5], rim: '#ffffff', shade: '#101018', depth: 0.6 },
    fur = '#4c4a54',
    skin = '#77747e'
  const limb = (size: number, d: string, seed: number) =>
    furry({ length: 13, seed }, round(dawn, size, shape(soft(d), fur)))
  // ---- the top of the tower ----
  const steel = linear(400, 0, 620, 0, [0, '#3c3c48'], [0.55, '#a8a8b4'], [1, '#f0f0f4'])
  const block = (x: number, y: number, w: number, h: number) =>
    rect(x, y, w, h, steel) +
    many(Math.floor(w / 17), i => rect(x + 8 + i * 17, y + 12, 6, h - 12, '#24242e', 'opacity=".6"')) +
    rect(x - 7, y, w + 14, 10, '#e8e8ee')
  const tower =
    shape('M506-30H514L518 120H502Z', steel) +
    round(dawn, 8, shape('M474 206Q474 116 510 108Q546 116 546 206Z', '#a0a0ac')) +
    line('M492 206Q490 140 506 112M528 206Q530 140 514 112M510 110V206', '#3c3c48', 3) +
    block(456, 204, 108, 110) +
    block(420, 312, 180, 110) +
    block(376, 420, 268, 160)
  // ---- the ape behind and beside it ----
  const face = group(
    'translate(372 172) rotate(-8)',
    furry(
      { length: 12, seed: 5 },
      round(
        dawn,
        17,
        shape(soft('0,-92 42,-80 66,-44 68,0 52,44 20,66 -24,62 -58,34 -70,-8 -62,-52 -36,-82'), fur),
      ),
    ),
    round(
      dawn,
      10,
      shape(soft('4,-42 40,-40 58,-18 56,4 64,24 58,52 30,66 -4,60 -22,40 -24,16 -32,-6 -26,-32'), skin),
    ),
    round(
      dawn,
      6,
      shape(soft('-32,-34 -4,-48 14,-38 32,-48 62,-32 60,-18 34,-24 14,-20 -8,-24 -32,-18'), '#3c3a44'),
    ),
    oval(-9, -13, 7, 5.6, '#f4f4f0'),
    oval(36, -14, 7, 5.6, '#f4f4f0'),
    oval(-6, -13, 3.4, 4, '#08080e'),
    oval(39, -14, 3.4, 4, '#08080e'),
    shape(soft('4,2 14,-2 26,2 30,12 16,15 0,12'), '#3c3a44'),
    oval(8, 8, 3.4, 3, '#08080e'),
    oval(22, 8, 3.4, 3, '#08080e'),
    shape(soft('-10,24! 16,18 46,22! 50,42 34,58 6,56 -10,42'), '#0c0a10'),
    shape('M-6 25L-1 39L4 23ZM32 21L38 37L43 23Z', '#ffffff'),
    shape('M2 55L6 43L11 56ZM28 57L33 44L37 55Z', '#ffffff'),
    shape(soft('6,46 20,40 34,46 24,54'), '#8a8690'),
    many(6, i => rect(6 + i * 4.4, 20, 3.8, 5, '#ffffff')),
  )
  const hand = (x: number, y: number, turn: number, flip = 1) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${flip} 1)`,
      round(
        dawn,
        7,
        many(4, i =>
          shape(
            soft(
              `${-31 + i * 16},-20 ${-17 + i * 16},-20 ${-15 + i * 16},4 ${-18 + i * 16},25 ${-30 + i * 16},25 ${-33 + i * 16},4`,
            ),
            skin,
          ),
        ),
      ),
      line('M-15-12V16M1-12V16M17-12V16', '#24222c', 2.4, 'opacity=".7"'),
    )
  const body =
    limb(28, '250,260 300,222 380,214 450,236 480,290 484,380 468,470 440,560! 250,560! 226,440 230,330', 2) +
    clip(
      soft('250,260 300,222 380,214 450,236 480,290 484,380 468,470 440,560! 250,560! 226,440 230,330'),
      round(
        { ...dawn, lit: 0.3, dim: 0.45 },
        18,
        shape(soft('316,278 352,264 388,274 396,320 372,350 340,348 316,324'), '#55525e'),
      ),
      round(
        { ...dawn, lit: 0.3, dim: 0.45 },
        18,
        shape(soft('396,274 428,266 456,284 456,326 430,346 404,334'), '#55525e'),
      ),
    )
  const plane = (x: number, y: number, k: number, turn: number, flip: 1 | -1) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k * flip} ${k})`,
      biplane(lamp, '#8c8c9c', '#e8e8ee', oval(0, -18, 7, 8, '#3c3a44')),
    )
  const bullets = (x: number, y: number, dx: number, dy: number) =>
    line(
      many(7, i => `M${x + dx * i} ${y + dy * i}l${dx * 0.4} ${dy * 0.4}`),
      '#ffffff',
      2.6,
    )
  const lady = group(
    'translate(152 228) rotate(4)',
    figure(0, 0, 104, pose(-6, [-60, -130], [50, 120], [-14, -6], [8, 14]), {
      on: 'hips',
      lamp,
      top: '#ffffff',
      legs: '#e4e0e4',
      bare: true,
      skin: '#e4e0e4',
      skirt: ['#ffffff', 34, 12, 6],
      hair: '#f4f4f4',
      style: 'bob',
      mood: 'shock',
    }),
  )
  return (
    toned(
      '#0e1020',
      '#f6f0e2',
      sky([0, '#3c4050'], [0.5, '#9c9cac'], [0.8, '#f0f0f0'], [1, '#c8c8d0']),
      glow(860, 330, 420, '#ffffff', 0.9),
      patchy(
        { grain: [330, 70], cover: 0.5, edge: 3, seed: 4 },
        rect(0, 0, 960, 330, linear(0, 0, 0, 330, [0, '#ffffff', 0.55], [1, '#ffffff', 0])),
      ),
      skyline(5, 470, 130, '#a8a8b4', '#ffffff', 0.4),
      fog(440, 60, '#f4f4f8', 0.5),
      skyline(12, 530, 150, '#7c7c88', '#ffffff', 0.5),
      fog(520, 70, '#e8e8f0', 0.55, 5),
      birds(3, 700, 400, 160, 5, '#4c4a54'),
      plane(800, 120, 0.92, -12, -1),
      bullets(716, 142, -26, 5),
      plane(880, 300, 0.56, 10, -1),
      plane(88, 84, 0.6, 12, 1),
      // Far arm round the spire, body, near arm with the woman in its fist.
      body,
      tower,
      limb(20, '420,262 456,226 500,196 548,178 566,196 560,226 524,250 480,286 446,316', 3),
      hand(546, 196, 66),
      face,
      furry(
        { length: 13, seed: 7 },
        round(
          dawn,
          19,
          shape(
            ribbon(points('290,272 240,322 186,360 152,338 146,292'), [84, 74, 64, 56, 42], 26, true),
            fur,
          ),
        ),
      ),
      lady,
      hand(148, 280, -6),
      blur(9, rect(0, 500, 960, 50, '#e8e8f0', 'opacity=".4"')),
      vignette(0.5, '#08080e'),
    ) + worn(6, 0.3)
  )
}
