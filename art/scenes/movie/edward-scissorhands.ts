import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { snow, spark } from '../toon.ts'

/** Among pastel houses and hedges cut into animals a pale man with blades for fingers carves an angel of ice; a girl turns in the flying flakes. */
export default function angelOfIce(): string {
  const r = dice(144),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#f0f4ff', shade: '#2c1c5a', depth: 0.5, edge: 0.95, fine: 0.8 }
  // A bush in the shape of a path around x, y.
  const hedge = (x: number, y: number, k: number, flip: number, parts: string[], c: string) =>
    group(
      `translate(${x} ${y}) scale(${k * flip} ${k})`,
      ...parts.map(d =>
        lit(
          lamp,
          3,
          clip(
            d,
            shape(d, linear(0, -190, 0, 0, [0, light(c, 0.16)], [1, dark(c, 0.3)])),
            many(90, () =>
              oval(
                -90 + r() * 190,
                -220 + r() * 225,
                5 + r() * 6,
                4 + r() * 5,
                r() < 0.5 ? light(c, 0.25) : dark(c, 0.22),
                'opacity=".5"',
              ),
            ),
          ),
        ),
      ),
    )
  const swan = [
    soft(
      '-84,0 -92,-40 -60,-66 -10,-56 10,-70 34,-110 22,-140 40,-164 66,-160 92,-146! 62,-136 62,-100 54,-56 58,-20 44,0',
    ),
    soft('-96,-30! -70,-84 -20,-76 14,-40 -30,-20'),
  ]
  const bear = [
    soft('-50,0 -58,-50 -40,-96 0,-110 40,-96 58,-50 50,0'),
    soft('-36,-140 -46,-160 -30,-174 -16,-166 0,-170 16,-166 30,-174 46,-160 36,-140 34,-112 0,-98 -34,-112'),
    soft('-46,-90 -82,-104 -88,-86 -52,-64'),
    soft('46,-90 82,-104 88,-86 52,-64'),
  ]
  const house = (x: number, w: number, h: number, wall: string, roof: string) =>
    rect(x, 372 - h, w, h, linear(x, 0, x + w, 0, [0, light(wall, 0.25)], [1, dark(wall, 0.12)])) +
    shape(`M${x - 14} ${374 - h}L${x + w * 0.3} ${334 - h}H${x + w * 0.8}L${x + w + 14} ${374 - h}Z`, roof) +
    rect(x + w * 0.14, 372 - h * 0.7, w * 0.26, h * 0.34, '#ffe9a8') +
    line(`M${x + w * 0.27} ${372 - h * 0.7}v${h * 0.34}`, '#ffffff', 2.4) +
    rect(x + w * 0.58, 372 - h * 0.66, w * 0.17, h * 0.66, dark(wall, 0.35))
  const ice = (d: string, a = 0.82) =>
    shape(d, linear(0, -330, 0, 0, [0, '#ffffff', a], [0.5, '#b8e4ff', a], [1, '#7ab4f0', a])) +
    line(d, '#ffffff', 2.4)
  const angel = group(
    'translate(466 462)',
    glow(0, -190, 230, '#c8f0ff', 0.7),
    ice('M-74 0L-64-54L60-60L78 0Z', 0.95),
    // Wings, still rough at their edge.
    ice(
      soft(
        '-14,-222 -60,-290 -122,-338 -150,-316! -136,-276 -150,-262! -126,-226 -134,-206! -100,-180 -98,-160! -50,-150 -18,-170',
      ),
    ),
    ice(
      soft(
        '14,-222 60,-290 122,-338 150,-316! 136,-276 150,-262! 126,-226 134,-206! 100,-180 98,-160! 50,-150 18,-170',
      ),
    ),
    line(
      'M-28-210Q-80-250-134-296M-26-194Q-80-216-134-240M-24-180Q-70-186-108-184M28-210Q80-250 134-296M26-194Q80-216 134-240M24-180Q70-186 108-184',
      '#ffffff',
      2,
      'opacity=".85"',
    ),
    ice(both('0,-240 22,-232 28,-190 22,-150 40,-90 58,-54! 0,-50')),
    line('M-14-146Q-20-100-34-58M0-140V-56M14-146Q20-100 34-58', '#ffffff', 2, 'opacity=".8"'),
    ice(
      soft(
        '-24,-214 -40,-180 -10,-166 0,-190! 10,-166 40,-180 24,-214 34,-176 6,-152 0,-170! -6,-152 -34,-176',
      ),
    ),
    ice(both('0,-292 18,-286 22,-266 16,-246 0,-238')),
    line('M-12-268q5 4 9 0M4-268q5 4 9 0M-5-252q5 4 10 0', '#6aa4e0', 2.4),
    `<ellipse cx="0" cy="-306" rx="27" ry="7" fill="none" stroke="#ffffff" stroke-width="4"/>`,
  )
  const fan = (turn: number) =>
    group(
      `rotate(${turn})`,
      [-34, -17, 0, 16, 32]
        .map((a, i) => {
          const l = [13, 18, 20, 18, 14][i]!
          return group(
            `rotate(${a})`,
            shape(
              `M-.9 0L-.7 ${-l * 0.7}L.2 ${-l}L1.1 ${-l * 0.5}L.9 0Z`,
              linear(-1, 0, 1, 0, [0, '#ffffff'], [1, '#7a88b0']),
            ),
            `<ellipse cx="0" cy="1.4" rx="1.1" ry="1.5" fill="none" stroke="#9aa6c8" stroke-width=".6"/>`,
          )
        })
        .join(''),
    )
  const carver = figure(700, 486, 340, pose(-5, [92, 122], [66, 108], [-14, -6], [20, 8], -8), {
    view: 'side',
    flip: true,
    lamp: { ...lamp, from: [-0.9, -0.4] },
    skin: '#f4ecf0',
    hair: '#1c1430',
    mood: 'calm',
    top: '#2c2444',
    legs: '#2c2444',
    shoes: '#161024',
    bulk: 0.9,
    waist: 0.84,
    chest:
      line('M-5 6H5.6M-5 11H5.8M-4.6 16H5.4M-5 22H5.4M-5.6 28H5.6', '#7a7498', 0.9) +
      many(5, i => rect(1.6, 5 + i * 5.4, 2, 2, '#d8dcf0')),
    hat:
      shape(
        soft(
          '5,-4! 9,-9! 4.4,-9 6,-16! 1,-11.4 -1,-18! -4,-11 -10,-15! -9,-8.6 -15,-8! -10,-4 -15.4,1! -9,1.4 -11.4,7! -5,4 -2.4,0.4 -0.6,-1 0.6,-4.4',
        ),
        '#1c1430',
      ) +
      line('M3.4 2.6L4.4 4.2M1 3.4L2.4 3', '#c88a9a', 0.4) +
      shape(soft('2.4,-1.6 5,-1.8 5,1 2.6,1.2'), '#8a7aa8', 'opacity=".5"'),
    hold: [fan(64), fan(50)],
  })
  const girl = figure(196, 500, 268, pose(-6, [-128, -156], [122, 158], [-8, -4], [18, -44], -14), {
    lamp,
    skin: '#f8c8a8',
    hair: '#f4cc70',
    style: 'long',
    mood: 'smile',
    turn: 0.6,
    top: '#ffffff',
    sleeves: 'short',
    legs: '#f8c8a8',
    shoes: '#f0e8f4',
    bare: true,
    waist: 0.8,
    bulk: 0.92,
    skirt: ['#ffffff', 33, 22, 5],
  })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 380, [0, '#5a4aa0'], [0.5, '#b07ac8'], [1, '#ffc8c8'])) +
    // On the hill far behind stands his dark house.
    shape(soft('560,340! 640,230 700,150 730,146 790,210 880,340!'), '#6a5098') +
    shape('M694 156V104L702 84L710 104V120H722V70L731 44L740 70V112H752V92L759 76L766 92V160Z', '#3c2c6a') +
    rect(728, 84, 6, 10, '#ffe08a') +
    house(-30, 150, 92, '#a8e4d0', '#7a90c8') +
    house(160, 142, 84, '#ffb8c8', '#a86aa0') +
    house(346, 150, 90, '#ffe4a0', '#c8809a') +
    house(540, 140, 84, '#a8c8ff', '#7a70b8') +
    house(720, 140, 92, '#d8b0f0', '#8a60a8') +
    house(890, 130, 86, '#b8f0b8', '#6a90a8') +
    rect(0, 370, W, 180, linear(0, 370, 0, 540, [0, '#8ad0a8'], [1, '#2f7a7c'])) +
    shape(soft('-20,400! 200,384 480,394 760,384 980,400! 980,416! 480,408 -20,416!'), '#d8ccec') +
    hedge(100, 420, 0.9, 1, swan, '#3fa078') +
    hedge(866, 426, 1.08, 1, bear, '#3fa078') +
    hedge(318, 408, 0.62, -1, bear, '#58b488') +
    oval(466, 466, 130, 13, '#e8f8ff', 'opacity=".9"') +
    oval(700, 488, 90, 9, '#1c3a5a', 'opacity=".4"') +
    oval(200, 502, 70, 8, '#1c3a5a', 'opacity=".4"') +
    angel +
    carver +
    girl +
    // Ice flies from the blades.
    many(70, () => {
      const t = r(),
        x = 600 - t * 460 + (r() - 0.5) * 90,
        y = 240 - Math.sin(t * 3) * 110 + r() * 130
      return shape(
        `M${x} ${y}l${3 + r() * 5} ${-2 - r() * 3}l${2 + r() * 3} ${4 + r() * 3}Z`,
        '#ffffff',
        'opacity=".9"',
      )
    }) +
    spark(592, 196, 20) +
    spark(370, 178, 12) +
    spark(520, 128, 10) +
    snow(14, 170, 0.95) +
    vignette(0.42, '#1c1244')
  )
}
