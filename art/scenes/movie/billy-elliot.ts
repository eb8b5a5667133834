import { actor, type Lamp, lit, pose } from '../actors.ts'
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
  oval,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blend, patchy, rough } from '../surface.ts'

/** Grey morning in a shabby gym: in a line of girls in white tutus at the barre a boy stretches too, boxing gloves round his neck and boots on his feet; through the window miners' houses and the grey sea. */
export default function oneAmongTutus(): string {
  const r = dice(217),
    lamp: Lamp = {
      from: [-0.35, -0.94],
      rim: '#f4fbff',
      shade: '#2c4a5c',
      depth: 0.42,
      edge: 0.95,
      fine: 0.7,
    },
    floorY = 452,
    wall = '#9cc4bc'
  // ---- outside: rows of brick houses run down to the sea, a winding tower ----
  const terrace = (y: number, x0: number, n: number, s: number, c: string) =>
    many(n, i =>
      group(
        `translate(${x0 + i * 46 * s} ${y + i * 5 * s}) scale(${s})`,
        rect(0, -34, 46, 40, i % 2 ? c : dark(c, 0.07)),
        shape('M-2-34L5-50H48V-34Z', '#5a6474'),
        rect(33, -64, 8, 17, dark(c, 0.25)),
        rect(8, -26, 10, 12, '#e4ecf0'),
        rect(28, -22, 9, 24, i % 3 ? '#4a7a8a' : '#a84a4a'),
        i % 2 ? blur(2, oval(42, -76, 9, 6, '#e4e8ec', 'opacity=".8"')) : '',
      ),
    )
  const view = (x: number, y: number, w: number, h: number) =>
    `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="${x} ${y} ${w} ${h}">${
      rect(x, y, w, h, linear(0, y, 0, y + h, [0, '#a8bcc8'], [0.6, '#dfe6e4'], [1, '#c8d0d0'])) +
      patchy(
        { grain: [220, 60], cover: 0.5, seed: 6, edge: 3 },
        rect(x, y, w, h * 0.7, '#f8fafa', 'opacity=".8"'),
      ) +
      rect(x, 176, w, 60, linear(0, 176, 0, 226, [0, '#7a94a4'], [1, '#a4b8c0'])) +
      many(30, () => oval(x + r() * w, 180 + r() * 40, 12, 1, '#f4f8fa', 'opacity=".7"')) +
      line('M560 176H590M566 176V168H580V176', '#4a5a6a', 3) +
      line('M250 222L274 132L298 222M262 178H286M266 160H282M274 132L316 222', '#4a4a5a', 4) +
      `<circle cx="274" cy="132" r="13" fill="none" stroke="#4a4a5a" stroke-width="4"/>` +
      terrace(222, 170, 16, 0.8, '#a86a58') +
      terrace(262, 140, 17, 1.05, '#b87460')
    }</svg>`
  const window = (x: number, w: number) =>
    rect(x - 13, 47, w + 26, 208, '#e8efe8') +
    view(x, 60, w, 180) +
    line(`M${x + w / 3} 60V240M${x + (w * 2) / 3} 60V240M${x} 118H${x + w}`, '#e8efe8', 6) +
    rect(x - 22, 243, w + 44, 12, '#ffffff') +
    shape(
      poly([
        [x + 10, 60],
        [x + 60, 60],
        [x + 4, 190],
        [x, 190],
        [x, 84],
      ]),
      '#ffffff',
      'opacity=".35"',
    )
  // ---- the girls, all alike: one arm on the barre, one raised, a foot pointed ahead ----
  const tutu =
    many(3, j =>
      shape(
        soft(
          `-6,${30 + j} -16,${31 + j * 1.6} -25,${36 + j * 2}! -14,${39 + j * 2.4} 0,${41 + j * 2.2} 14,${39 + j * 2.4} 25,${36 + j * 2}! 16,${31 + j * 1.6} 6,${30 + j}`,
        ),
        ['#dfeaf2', '#f4f8fc', '#ffffff'][j]!,
        'opacity=".88"',
      ),
    ) +
    many(13, i =>
      line(`M${(i - 6) * 0.8} 32L${(i - 6) * 3.6} ${41.5 - Math.abs(i - 6) * 0.6}`, '#b8ccd8', 0.4),
    )
  const girl = (x: number, h: number, hair: string, skin: string, i: number) =>
    blur(3, oval(x + 10, floorY + 26, 42, 5, '#2c4a4c', 'opacity=".45"')) +
    actor(
      x,
      floorY + 28,
      h,
      pose(-2, [-62, -84], [112 + (i % 2) * 4, 150 + (i % 3) * 4], [-2, 0], [34, 32], -8),
      {
        view: 'side',
        lamp,
        skin,
        hair,
        style: 'bun',
        mood: i % 3 ? 'calm' : 'smile',
        top: '#fbfdff',
        sleeves: 'short',
        legs: '#f8dcd8',
        shoes: '#f4b0b8',
        waist: 0.84,
        bulk: 0.88,
        head: 1.1,
        chest: tutu + line('M-3 1L-2 8M3 1L3 8', '#c8dae4', 0.6),
        hat: line('M-8.4-8Q-10-4-6.4-1.6', '#f4a0b0', 1.1),
      },
    )
  const glove = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        { ...lamp, fine: 1 },
        0.5,
        shape(
          soft('-4,0! 4,0! 6,6 7,14 3,19 -4,18 -7,12 -6,5'),
          linear(-7, 0, 7, 0, [0, '#ff6a54'], [0.5, '#d82c34'], [1, '#8a1428']),
        ),
        shape(soft('4,5 9,6 10,12 6,14'), '#c82430'),
      ),
      rect(-4.4, -2.6, 8.8, 4, '#fff0e0'),
    )
  const boy =
    blur(3, oval(500, floorY + 40, 66, 7, '#2c4a4c', 'opacity=".55"')) +
    actor(478, floorY + 42, 330, pose(-7, [-56, -74], [118, 132], [-5, 0], [58, 50], -6), {
      view: 'side',
      lamp,
      skin: '#f8cca8',
      hair: '#8a5a38',
      mood: 'calm',
      top: '#f4f4ee',
      sleeves: 'short',
      legs: '#2c5aa8',
      bare: true,
      shoes: '#3a2c34',
      bulk: 0.98,
      head: 1.2,
      chest:
        line('M-4-1Q0 3 4.6 0', '#3a2c34', 1) +
        shape('M-5.4 29H5.4V33H-5.4Z', '#d8e4f0') +
        line('M2 4L5 30', '#c8d0d4', 0.6),
    }) +
    // The gloves hang by their laces.
    line('M470 250Q452 276 452 300M484 250Q502 274 506 296', '#fff0e0', 2.4) +
    group('translate(452 300) scale(2.5)', glove(0, 0, 12)) +
    group('translate(508 296) scale(2.5)', glove(0, 0, -10))
  const boards = (y: number) =>
    many(23, i =>
      line(`M${480 + (i - 11) * 52} ${y}L${480 + (i - 11) * 92} 550`, '#7a5a44', 1.6, 'opacity=".7"'),
    )
  return (
    rough(
      { grain: 150, height: 0.4, seed: 7, fine: 4, from: 210 },
      rect(0, 0, W, floorY, linear(0, 0, W, 0, [0, light(wall, 0.25)], [0.5, wall], [1, dark(wall, 0.22)])),
    ) +
    rough(
      { grain: 80, height: 0.35, seed: 3, from: 210 },
      rect(0, 272, W, floorY - 272, linear(0, 272, 0, floorY, [0, '#5a8a8c'], [1, '#3c686e'])),
    ) +
    rect(0, 268, W, 7, '#e8efe8') +
    patchy(
      { grain: [90, 50], cover: 0.3, seed: 15, edge: 7 },
      rect(0, 0, W, 266, '#d8d4bc', 'opacity=".4"'),
    ) +
    window(150, 660) +
    // A radiator, a poster of a fight.
    many(13, i =>
      rect(836 + i * 9, 330, 7, 96, linear(836 + i * 9, 0, 843 + i * 9, 0, [0, '#e8efe8'], [1, '#8aa4a4'])),
    ) +
    rect(862, 92, 74, 104, '#e8c48a') +
    shape(soft('880,190! 882,150 894,140 890,124 902,116 912,126 908,140 922,152 922,190!'), '#8a3a3a') +
    rect(870, 100, 58, 8, '#3a2c34') +
    rect(0, floorY, W, 90, linear(0, floorY, 0, 540, [0, '#d8b48c'], [1, '#8a6450'])) +
    boards(floorY) +
    rect(0, floorY - 9, W, 10, '#2c4a50') +
    // Pale light of the window on the floor.
    blend(
      'soft-light',
      0.9,
      blur(
        6,
        shape(
          poly([
            [190, floorY],
            [760, floorY],
            [900, 560],
            [250, 560],
          ]),
          '#ffffff',
        ),
      ),
    ) +
    girl(70, 306, '#5a3828', '#f8d0b0', 0) +
    girl(206, 312, '#c89a54', '#fbd8bc', 1) +
    girl(342, 300, '#2c2028', '#e8b48c', 2) +
    girl(632, 308, '#a8583c', '#fbd8bc', 4) +
    girl(768, 302, '#4a3028', '#c88a64', 5) +
    girl(896, 312, '#e0b868', '#fbd8bc', 6) +
    // The barre runs before their hips.
    lit(
      lamp,
      1.6,
      rect(
        -10,
        floorY - 116,
        980,
        9,
        linear(0, floorY - 116, 0, floorY - 107, [0, '#f0c894'], [1, '#8a5838']),
      ),
    ) +
    many(4, i => rect(128 + i * 278, floorY - 108, 8, 108, '#8a9aa4')) +
    boy +
    // Close to us the ropes of the ring and its corner pad.
    blur(
      2.2,
      line('M-10 508Q300 530 970 500', '#c83a44', 13) +
        line('M-10 504Q300 526 970 496', '#ff8a84', 3) +
        lit(lamp, 3, rect(18, 420, 54, 140, linear(18, 0, 72, 0, [0, '#3a6ac0'], [1, '#1c2f6a']))),
    ) +
    many(40, () => {
      const s = 0.7 + r() * 1.5
      return oval(r() * W, r() * 440, s, s, '#ffffff', `opacity="${(0.2 + r() * 0.5).toFixed(2)}"`)
    }) +
    glow(420, 120, 420, '#f4fbff', 0.25) +
    vignette(0.4, '#14303c')
  )
}
