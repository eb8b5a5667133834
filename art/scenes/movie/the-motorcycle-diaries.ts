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
  mix,
  mountain,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { motorbike } from '../props.ts'
import { patchy, rough } from '../surface.ts'

/** Thin clear light in a wide Andean valley: two young men push an overloaded old motorcycle up a gravel road, llamas look on, snow peaks ahead. */
export default function upThePass(): string {
  const r = dice(220),
    lamp: Lamp = { from: [0.66, -0.75], rim: '#fffbe0', shade: '#3a2c5a', depth: 0.5, edge: 0.95, fine: 0.9 }
  // ---- llamas: 100 high, looking to the left; woollen tassels in their ears ----
  const llama = (x: number, y: number, h: number, wool: string, flip: boolean, tassel: string) => {
    const leg = (at: string, far = false) =>
      shape(ribbon(points(at), [11, 7, 5], 8, true), far ? dark(wool, 0.35) : wool)
    return group(
      `translate(${x} ${y}) scale(${(flip ? -h : h) / 100} ${h / 100})`,
      blur(2, oval(6, 0, 38, 4, '#3a2440', 'opacity=".5"')),
      lit(
        { ...lamp, from: [flip ? -0.66 : 0.66, -0.75] },
        1.4,
        leg('-12,-30 -14,-14 -13,0', true),
        leg('30,-30 34,-14 32,0', true),
        leg('-18,-30 -20,-14 -20,0'),
        leg('24,-30 26,-14 24,0'),
        rough(
          { grain: 9, height: 0.22, seed: 4 },
          shape(
            soft('-28,-44 -26,-58 -8,-60 20,-60 38,-54 42,-38 36,-26 22,-22 4,-24 -16,-22 -26,-30'),
            wool,
          ),
          shape(ribbon(points('-18,-44 -26,-62 -30,-88'), [24, 15, 11], 12, true), wool),
        ),
        shape(soft('-24,-94 -32,-98 -42,-92 -49,-87 -47,-82 -36,-81 -26,-84'), wool),
        shape(soft('-30,-95 -31,-107! -26,-96'), wool),
        shape(soft('-25,-94 -24,-106! -21,-93'), wool),
      ),
      oval(-35, -90, 1.7, 2, '#1c1220'),
      line('M-48-84L-43-84', '#3a2430', 1),
      oval(-31, -106, 2.4, 3, tassel),
      oval(-23, -105, 2.4, 3, tassel),
      line('M-36-72Q-28-68-20-74', tassel, 3),
      shape(soft('38,-52 46,-50 46,-36! 40,-40'), wool),
    )
  }
  // ---- the old machine, packed like a mule ----
  const bag = (d: string, c: string) =>
    lit(lamp, 2, shape(soft(d), linear(0, -160, 0, -20, [0, light(c, 0.3)], [0.5, c], [1, dark(c, 0.35)])))
  const load =
    bag('-150,-40! -148,-84 -112,-92 -84,-86 -80,-40! -100,-30 -136,-30', '#8a5a3a') +
    line('M-146-66H-84M-128-88V-34M-102-88V-34', '#4a2c24', 4) +
    bag('-146,-88 -150,-112 -116,-124 -60,-122 -40,-108 -44,-86', '#5a7a5c') +
    many(3, i => line(`M${-126 + i * 32}-122Q${-130 + i * 32}-104 ${-124 + i * 32}-87`, '#e8c87a', 4)) +
    bag('-136,-118 -132,-146 -96,-154 -56,-148 -50,-122', '#b84a3a') +
    line('M-130-136H-54', '#ffd88a', 3) +
    lit(lamp, 1.4, rect(-122, -166, 62, 15, '#3a5a8a')) +
    line('M-154-150L-34-76M-40-152L-150-84', '#e8d0a0', 2.4) +
    lit(lamp, 1.2, oval(-150, -62, 11, 15, '#a8b0bc')) +
    line('M-70-166V-196M-78-196H-62', '#8a5a3a', 4) +
    // A spare tyre hangs at the side.
    `<circle cx="-112" cy="-44" r="25" fill="none" stroke="#241c2c" stroke-width="11"/><circle cx="-112" cy="-44" r="29" fill="none" stroke="#6a6078" stroke-width="1.6"/>`
  const coat = '#a8683c'
  const pusher = actor(330, 478, 262, pose(34, [74, 96], [66, 88], [-36, -50], [44, 0], -16), {
    view: 'side',
    lamp,
    skin: '#d89a70',
    hair: '#2a1a20',
    mood: 'calm',
    top: coat,
    legs: '#5a6478',
    shoes: '#3a2428',
    bulk: 1.12,
    skirt: [coat, 6, 7],
    hat:
      shape(soft('-6.6,-3.4! -7,-8 -1,-11 5,-10 7,-5.4! 0,-4.6'), '#3a3a4a') +
      oval(1, -6.6, 4.6, 1.8, '#c8dce8') +
      line('M-6-5L8-5.6', '#2a2030', 1),
    chest:
      shape(soft('-5,-2 0,1 4.6,-1.4 5.4,2 0,4.6 -6,3'), '#f4e4c8') +
      line('M5 8V30M-2 20H3', dark(coat, 0.4), 0.6),
  })
  const steerer = actor(506, 436, 268, pose(16, [6, 36], [16, 44], [-28, -44], [36, 2], -12), {
    view: 'side',
    lamp,
    skin: '#e8b088',
    hair: '#1c1420',
    style: 'short',
    mood: 'smile',
    top: '#5a7a88',
    legs: '#8a7a5c',
    shoes: '#3a2428',
    bulk: 1.02,
    hat: shape(soft('-7,-5 -8.4,-1! -5,-9 0,-11 5,-9.6 7,-6! 2,-6'), '#1c1420'),
    chest:
      shape(soft('-5,-2 0,1 4.6,-1.4 5.4,2 0,4 -5,2'), '#d8483c') +
      line('M-4 3L-10 12', '#d8483c', 1.8) +
      line('M5 8V30', '#34505c', 0.6),
  })
  const gravel =
    'M-20 540L-20 512Q240 500 430 470T760 396Q850 366 806 340T700 318Q660 308 700 300L716 300Q700 308 736 316T866 346Q900 380 800 424T560 516L500 560H-20Z'
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 330, [0, '#1c5ab0'], [0.5, '#5aa4dc'], [1, '#cfeaf0'])) +
    glow(900, 30, 380, '#fffbe0', 0.9) +
    patchy(
      { grain: [300, 34], cover: 0.3, seed: 12, edge: 3 },
      rect(0, 0, W, 200, linear(0, 0, 0, 200, [0, '#ffffff', 0.5], [0.6, '#ffffff', 0.9], [1, '#ffffff', 0])),
    ) +
    mountain(210, 320, 230, 430, '#ffffff', '#7a94c8', 5, 1) +
    mountain(560, 320, 286, 520, '#ffffff', '#7088c0', 9, 1) +
    mountain(850, 330, 210, 420, '#ffffff', '#7a94c8', 3, 1) +
    mountain(390, 320, 150, 330, '#f0f4ff', '#8aa0cc', 14, 1) +
    blur(12, rect(-30, 270, 1020, 90, '#cfe4f0', 'opacity=".55"')) +
    // Slopes of dry grass; old terraces; a river that glitters.
    rough(
      { grain: [120, 40], height: 0.45, seed: 3, from: 320 },
      shape(
        soft('-20,286! 60,262 160,280 300,318 420,324! 420,420! -20,420!'),
        linear(0, 260, 0, 400, [0, '#c8a85c'], [1, '#8a7a54']),
      ),
      shape(
        soft('980,256! 900,262 820,290 700,312 560,324! 560,420! 980,420!'),
        linear(0, 250, 0, 400, [0, '#e0bc6c'], [1, '#a88a54']),
      ),
    ) +
    many(6, i =>
      line(
        `M-10 ${302 + i * 13}Q140 ${292 + i * 13} ${330 - i * 8} ${330 + i * 9}`,
        '#7a6a4c',
        2,
        'opacity=".55"',
      ),
    ) +
    rough(
      { grain: [150, 26], height: 0.4, seed: 8, from: 320 },
      shape(
        soft('-20,352! 200,344 420,330 620,324 800,328 980,318! 980,560! -20,560!'),
        linear(0, 320, 0, 540, [0, '#d8b868'], [0.5, '#c0944c'], [1, '#7a5a40']),
      ),
    ) +
    line('M-10 372Q150 360 260 372T470 350T560 334', '#eaf8ff', 5) +
    line('M-10 374Q150 362 260 374T470 352T560 336', '#6ab0d8', 2) +
    // The road climbs in bends to the pass.
    rough(
      { grain: [26, 12], height: 0.4, seed: 11, from: 320 },
      shape(gravel, linear(0, 300, 0, 540, [0, '#f8e4c0'], [1, '#c8a07c'])),
    ) +
    line('M-20 512Q240 500 430 470T760 396', '#8a6a50', 2, 'opacity=".6"') +
    llama(188, 428, 112, '#fffaf0', true, '#e8443c') +
    llama(96, 446, 124, '#b87a4c', true, '#3aa08a') +
    llama(876, 452, 128, '#f4e4cc', false, '#e8a02c') +
    llama(790, 380, 56, '#8a5a44', false, '#e8443c') +
    llama(256, 400, 70, '#d8c0a0', true, '#e8a02c') +
    blur(6, shape(soft('190,486 420,470 700,430 716,438 540,484 300,506'), '#3a2440', 'opacity=".5"')) +
    steerer +
    pusher +
    group('translate(498 428) rotate(-9) scale(.88)', motorbike(lamp, '#4a5464', load)) +
    // Smoke from the tired engine, stones, tufts of hard grass.
    blur(
      6,
      many(8, i =>
        oval(362 - i * 17, 470 - i * 5, 12 + i * 2, 8 + i * 1.6, '#e8dcd0', `opacity="${0.7 - i * 0.07}"`),
      ),
    ) +
    many(60, () => {
      const t = r(),
        [x, y, s] = [r() * W, 440 + t * 96, 1.4 + t * r() * 7]
      return (
        oval(x - s * 0.5, y + s * 0.5, s * 1.6, s * 0.5, '#4a2c40', 'opacity=".45"') +
        oval(x, y, s, s * 0.7, mix('#fff0d0', '#a8805c', r()))
      )
    }) +
    many(13, i =>
      group(
        `translate(${[30, 70, 320, 620, 700, 760, 820, 900, 940, 560, 20, 680, 860][i]} ${[500, 530, 536, 530, 500, 532, 490, 520, 486, 540, 470, 536, 540][i]})`,
        many(9, j =>
          line(
            `M0 0Q${(j - 4) * 3} -14 ${(j - 4) * 6} ${-20 - r() * 12}`,
            j % 2 ? '#f8dc8a' : '#a88044',
            1.6,
          ),
        ),
      ),
    ) +
    vignette(0.32, '#2a1c4a')
  )
}
