import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { horse } from '../horse.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  toned,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

/** Rome, deep in the night: a blonde woman in a strapless black gown wades through a huge baroque fountain and beckons; on its edge a man in a dark suit still hesitates. */
export default function nightBath(): string {
  const r = dice(204),
    lamp: Lamp = { from: [0.2, -0.98], rim: '#ffffff', shade: '#0a0c14', depth: 0.6, edge: 0.9, fine: 0.6 },
    stone = '#c8c4be'
  const column = (x: number, w: number, top = 30, foot = 300) =>
    rect(
      x - w / 2,
      top,
      w,
      foot - top,
      linear(x - w / 2, 0, x + w / 2, 0, [0, '#4a4a52'], [0.35, '#e8e4de'], [0.7, '#a8a49e'], [1, '#3a3a44']),
    ) +
    many(4, i =>
      line(`M${x - w * 0.36 + i * w * 0.24} ${top + 18}V${foot}`, '#5a5a62', 1.4, 'opacity=".6"'),
    ) +
    rect(x - w * 0.72, foot - 10, w * 1.44, 14, stone) +
    shape(
      `M${x - w * 0.5} ${top + 20}L${x - w * 0.8} ${top - 4}H${x + w * 0.8}L${x + w * 0.5} ${top + 20}Z`,
      '#e8e4de',
    ) +
    line(`M${x - w * 0.5} ${top + 8}q${w * 0.25} 14 ${w * 0.5} 0t${w * 0.5} 0`, '#6a6a72', 2)
  // Facade with a deep niche, windows beside it.
  const palace =
    rect(0, 0, W, 330, linear(0, 0, 0, 330, [0, '#2c2e38'], [1, '#8a8882'])) +
    many(4, i => {
      const x = [70, 196, 764, 890][i]!
      return (
        rect(x - 34, 70, 68, 130, '#6a6a70') +
        rect(x - 26, 78, 52, 120, '#16181f') +
        shape(`M${x - 42} 70L${x} 42L${x + 42} 70Z`, '#8a8882') +
        rect(x - 42, 200, 84, 9, '#a8a49e')
      )
    }) +
    rect(-10, 8, 980, 20, '#a8a49e') +
    rect(-10, 0, 980, 8, '#5a5a62') +
    many(48, i => rect(i * 20, 28, 11, 9, '#8a8882')) +
    shape(
      'M356 330V150C356 20 604 20 604 150V330Z',
      radial(480, 190, 190, [0, '#5a5a60'], [0.6, '#2a2c34'], [1, '#16181f']),
    ) +
    many(9, i =>
      line(
        `M480 150L${480 + Math.cos(Math.PI * (1 + i / 8)) * 122} ${148 + Math.sin(Math.PI * (1 + i / 8)) * 96}`,
        '#6a6a70',
        2,
      ),
    ) +
    line('M352 330V150C352 14 608 14 608 150V330', '#d8d4ce', 9) +
    column(322, 34) +
    column(638, 34) +
    column(244, 26) +
    column(716, 26)
  const marble = (...body: string[]) => rough({ grain: 34, height: 0.35, seed: 3, from: 250 }, ...body)
  // The sea god on his shell, two horses that rear out of the rocks.
  const god = marble(
    actor(480, 244, 200, pose(3, [-30, 30], [74, 40], [-8, -2], [12, 4]), {
      lamp,
      skin: '#88858a',
      hair: '#66646c',
      style: 'curls',
      mood: 'none',
      top: '#88858a',
      sleeves: 'short',
      legs: '#77747a',
      shoes: '#77747a',
      bulk: 1.25,
      skirt: ['#6e6c74', 18, 11, 4],
      hat:
        shape(soft('-5,3 0,5 5,3 4,12 0,16 -4,12'), '#6e6c74') +
        line('M-3.6-.4Q-2.2-1.4-1-.4M3.6-.4Q2.2-1.4 1-.4M0 0V2.6M-1.6 4.4H1.6', '#3a3a42', 0.8),
      chest:
        line('M-5 9Q0 13 5 9M0 11V26M-4 17H4M-4 21H4', '#3a3a42', 0.7) +
        shape(soft('-8,28! -2,20 10,10 16,14! 8,30 0,34'), '#6e6c74'),
    }),
    shape(soft('410,262! 426,250 480,244 534,250 552,262! 520,278 440,278'), '#66646c'),
  )
  const steed = (x: number, y: number, flip: boolean, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      marble(
        toned('#77757a', '#ffffff', horse(0, 0, 112, '#dcd8d2', { lamp, flip, mane: '#a8a49e', trot: true })),
      ),
    )
  const rocks = rough(
    { grain: [60, 46], height: 1.2, seed: 8, fine: 4, from: 250 },
    shape(
      soft(
        '-20,350! 40,304 130,318 200,290 290,308 350,276 420,282 480,272 560,284 620,274 700,306 780,292 860,318 920,300 980,344! 980,420! -20,420!',
      ),
      linear(0, 270, 0, 400, [0, '#dcd8d0'], [1, '#5a5a60']),
    ),
  )
  const fall = (d: [number, number][], w: number[], seed: number) => {
    const body = ribbon(d, w, 14)
    return (
      blur(3, shape(body, '#ffffff', 'opacity=".45"')) +
      patchy({ grain: [7, 120], cover: 0.66, seed, edge: 4 }, shape(body, '#ffffff'))
    )
  }
  const spray = (x: number, y: number, w: number) =>
    blur(
      5,
      many(8, i => oval(x + (i - 3.5) * (w / 7), y - (i % 3) * 5, w * 0.13, 9, '#ffffff', 'opacity=".8"')),
    ) + many(22, () => oval(x + (r() - 0.5) * w * 1.2, y - r() ** 2 * 46, 1.3, 1.7, '#ffffff'))
  const skin = '#c8b4a8',
    gown = '#16161e'
  const wx = 500,
    wy = 486
  // She stands knee-deep; the gown floats behind her on the water.
  const woman =
    shape(
      soft(
        `${wx - 70},${wy - 20} ${wx - 10},${wy - 38} ${wx + 70},${wy - 24} ${wx + 150},${wy - 8} ${wx + 232},${wy + 4}! ${wx + 150},${wy + 20} ${wx + 20},${wy + 20} ${wx - 60},${wy + 8}`,
      ),
      linear(wx - 60, 0, wx + 240, 0, [0, '#0c0c12'], [0.5, '#3a3a46'], [1, '#16161e']),
    ) +
    line(
      `M${wx + 10} ${wy - 12}Q${wx + 110} ${wy - 14} ${wx + 210} ${wy + 8}M${wx} ${wy + 2}Q${wx + 90} ${wy + 2} ${wx + 160} ${wy + 14}`,
      '#a8a8b4',
      2,
      'opacity=".7"',
    ) +
    actor(wx, wy - 158, 392, pose(-5, [-72, -112], [36, 20], [-2, 0], [2, 0], -4), {
      on: 'hips',
      bust: true,
      lamp,
      skin,
      top: skin,
      legs: gown,
      waist: 0.8,
      bulk: 0.86,
      skirt: [gown, 41, 15, 4],
      face: face({
        skin,
        hair: '#f4e4b8',
        style: 'waves',
        turn: -0.75,
        gaze: [0.5, 0],
        eyes: 'narrow',
        lips: '#7a2430',
        mouth: 'smile',
      }),
      chest:
        shape(
          soft('-7.4,9! -3.6,6.4 0,9.4! 3.6,6.4 7.4,9! 6.4,17 6,24 7,33 0,36 -7,33 -6,24 -6.4,17'),
          gown,
        ) +
        line('M-7.2 9.2Q-3.6 6.4 0 9.6Q3.6 6.4 7.2 9.2', '#8a8a96', 0.6) +
        line('M-3 12Q-2 22-4 33M3 12Q2 22 4 33', '#5a5a66', 0.6),
    })
  const man = actor(176, 500, 356, pose(-2, [14, 36], [-8, -2], [-4, -2], [9, 2], 2), {
    view: 'side',
    lamp,
    skin: '#d8c8bc',
    hair: '#16161e',
    mood: 'calm',
    top: '#2a2a34',
    legs: '#22222c',
    shoes: '#0c0c12',
    bulk: 1.1,
    skirt: ['#2a2a34', 8, 7.4],
    chest:
      shape(soft('1,-1! 4.4,1 6,11! 3,7'), '#ffffff') +
      line('M4.4 2L5.8 11', '#0c0c12', 1.3) +
      shape(soft('.6,-1! 2.6,5 5.8,14! 1,9 -1,3'), '#4a4a56') +
      line('M5.8 14V31', '#0c0c12', 0.6) +
      shape('M2 10.6H4.6V12L2 11.6Z', '#ffffff'),
  })
  const pool = shape(
    'M-10 392Q240 376 480 378T970 392V560H-10Z',
    linear(0, 380, 0, 540, [0, '#c8ccd0'], [0.2, '#6a6e78'], [1, '#1c1e28']),
  )
  return toned(
    '#060810',
    '#f6f8fa',
    palace,
    stars(4, 20, 10),
    glow(480, 250, 400, '#ffffff', 0.5),
    god,
    rocks,
    steed(286, 330, true, 16),
    steed(674, 328, false, -16),
    rough(
      { grain: [60, 40], height: 1.1, seed: 18, fine: 4, from: 250 },
      shape(soft('190,400! 210,344 260,326 330,340 370,400!'), '#a8a49e'),
      shape(soft('590,400! 630,340 700,324 750,346 776,400!'), '#a8a49e'),
    ),
    fall(
      [
        [480, 268],
        [480, 300],
        [480, 388],
      ],
      [70, 96, 150],
      4,
    ),
    fall(
      [
        [404, 290],
        [390, 330],
        [384, 392],
      ],
      [26, 40, 62],
      7,
    ),
    fall(
      [
        [566, 292],
        [578, 330],
        [584, 392],
      ],
      [26, 40, 62],
      9,
    ),
    fall(
      [
        [120, 322],
        [112, 350],
        [104, 396],
      ],
      [20, 30, 44],
      5,
    ),
    fall(
      [
        [840, 318],
        [850, 350],
        [856, 396],
      ],
      [20, 30, 44],
      6,
    ),
    pool,
    clip(
      'M-10 392Q240 376 480 378T970 392V560H-10Z',
      patchy(
        { grain: [150, 8], cover: 0.5, seed: 12, edge: 3.4 },
        rect(0, 376, W, 180, linear(0, 376, 0, 540, [0, '#ffffff', 0.95], [1, '#ffffff', 0.5])),
      ),
      blur(8, oval(480, 470, 100, 70, '#0c0e16', 'opacity=".4"')),
    ),
    spray(480, 388, 170),
    spray(384, 392, 70),
    spray(584, 392, 70),
    spray(104, 396, 60),
    spray(856, 396, 60),
    woman,
    // Rings on the water round her, drops from her hand.
    many(
      4,
      i =>
        `<ellipse cx="${wx}" cy="${wy + 10}" rx="${84 + i * 44}" ry="${13 + i * 8}" fill="none" stroke="#ffffff" stroke-width="${2.6 - i * 0.5}" opacity="${0.8 - i * 0.17}"/>`,
    ),
    // The near rim of the basin, with his shoes dry on it.
    lit(
      lamp,
      3,
      rough(
        { grain: 60, height: 0.3, seed: 14 },
        shape(
          soft('-20,494! 120,486 260,496 340,524 380,560! -20,560!'),
          linear(0, 486, 0, 560, [0, '#f0ece6'], [0.3, '#a8a49e'], [1, '#4a4a52']),
        ),
      ),
    ),
    blur(4, oval(186, 501, 60, 6, '#0c0e16', 'opacity=".7"')),
    man,
    many(50, () => {
      const s = 0.7 + r() * 1.8
      return oval(r() * W, 250 + r() * 250, s, s, '#ffffff', `opacity="${(0.3 + r() * 0.7).toFixed(2)}"`)
    }),
    rect(0, 0, W, 540, radial(490, 290, 620, [0.42, '#04060c', 0], [1, '#04060c', 0.85])),
  )
}
