import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  beam,
  clip,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { patchy } from '../surface.ts'

const stage: Glow = { from: 290, sun: '#e8fff8', shade: '#120a50', lit: 0.85, dim: 0.9 },
  blue = '#58aee8',
  deep = '#2a54b8',
  lamp: Lamp = { from: [0.4, -0.9], rim: '#e8fff8', shade: '#120a50', depth: 0.6 }

/** A feeler that hangs from her head: thick, soft, with pale rings that grow narrower. */
const feeler = (at: string, w: number[], c = blue) => {
  const way = points(at),
    [x, y] = way.at(-1)!
  return round(
    stage,
    w[0]! * 0.28,
    shape(ribbon(way, w, 30, true), c),
    oval(x, y, w.at(-1)! / 2, w.at(-1)! / 2, c),
  )
}

/** Narrow shoulders, a bodice of ribs, four small lights within. */
function body(): string {
  const fingers = hand(lamp, light(blue, 0.12), {
    fingers: [
      [-14, -5, 1.3],
      [-4, -3, 1.4],
      [6, 2, 1.34],
      [17, 6, 1.2],
    ],
    thumb: [-50, 10, 1.2],
    nails: '#d8f8ff',
  })
  const arm = (way: string, w: number[]) => round(stage, 9, limb(way, w, blue))
  return (
    round(stage, 12, limb('0,50 0,150', [50, 50], blue)) +
    arm('-92,176 -176,236 -262,196', [46, 36, 25]) +
    arm('92,176 176,216 240,128', [46, 36, 25]) +
    group('translate(-262 196) rotate(196) scale(.8 -.7)', fingers) +
    group('translate(240 128) rotate(-62) scale(.8 .7)', fingers) +
    round(stage, 18, shape(both('0,118 34,124 84,142 118,172 104,236 78,290 86,420 0,420'), blue)) +
    round(stage, 14, shape(both('0,196 40,180 84,186 100,196 90,250 76,292 92,430 0,430'), deep)) +
    pair(() =>
      many(5, i =>
        line(
          `M${4 + i * 17} ${196 - Math.min(i, 3) * 4}Q${2 + i * 14} 290 ${4 + i * 19} 430`,
          '#7ac8f4',
          3,
          'opacity=".5"',
        ),
      ),
    ) +
    // What she carries for the fifth: fire, water, earth, air.
    ['#ff7a3c', '#5af0ff', '#7aff8a', '#fff6a0']
      .map(
        (c, i) =>
          glow(-33 + i * 22, 262 + (i % 2) * 20, 34, c, 1) +
          oval(-33 + i * 22, 262 + (i % 2) * 20, 4.4, 9, '#ffffff'),
      )
      .join('')
  )
}

/** The singer round the point between her eyes: a tall soft crown, a narrow face with closed eyes, feelers down to the hips. */
function diva(): string {
  return (
    feeler('-40,-110 -120,-90 -150,20 -138,150 -160,270', [72, 62, 50, 38, 14], deep) +
    feeler('40,-110 120,-90 150,20 138,150 160,270', [72, 62, 50, 38, 14], deep) +
    body() +
    round(stage, 20, shape(both('0,-186 52,-176 92,-130 96,-70 66,-20 0,-10'), mix(blue, deep, 0.35))) +
    pair(() => line('M14-180Q46-150 50-60M34-176Q72-140 74-50', '#bfeeff', 3, 'opacity=".4"')) +
    round(stage, 14, shape(both('0,-74 34,-68 52,-34 50,6 38,42 18,66 0,72'), light(blue, 0.28))) +
    feeler('-44,-84 -84,-20 -82,90 -60,180 -70,250', [46, 42, 34, 26, 10]) +
    feeler('44,-84 84,-20 82,90 60,180 70,250', [46, 42, 34, 26, 10]) +
    // Crown and face meet in a soft fold; marks run down from it.
    round(stage, 9, shape(both('0,-68 26,-64 46,-44 56,-14 68,-10 78,-46 64,-98 0,-112'), blue)) +
    pair(
      () =>
        shape(soft('12,-8 26,-20 42,-16 44,-4 28,2'), '#2a5ac0', 'opacity=".45"') +
        line('M12-3Q27 7 42-5', '#10184c', 3.4) +
        line('M40-2l7 4M34 2l5 6', '#10184c', 2) +
        line('M12-24Q28-34 46-22', '#2a54b8', 3.4) +
        line('M38 20Q44 6 54 0', '#bfeeff', 2, 'opacity=".6"'),
    ) +
    line('M-3-6Q-8 12-9 20Q-2 26 6 20', '#2a5ac0', 3, 'opacity=".7"') +
    round(stage, 3, shape(both('0,32 9,32 16,42 12,56 0,60'), '#3a5ad0')) +
    shape(both('0,37 8,37 11,43 8,52 0,55'), '#141050')
  )
}

/** On the opera stage of a starship a blue singer with long feelers spreads her arms before a blue world, four lights within her; a girl with orange hair listens. */
export default function songAmongTheStars(): string {
  // ---- a window as high as the stage: a blue world floats before it ----
  const pane = 'M60 620V330Q60 -60 480 -60T900 330V620Z',
    world = 'M190 300a290 290 0 1 0 580 0a290 290 0 1 0 -580 0Z'
  const space = clip(
    pane,
    rect(0, 0, W, H, linear(0, 0, W, H, [0, '#0c0a34'], [1, '#2a1054'])),
    stars(5, 260, H),
    glow(480, 300, 420, '#4ae0e8', 0.6),
    shape(world, radial(380, 180, 480, [0, '#d8fff0'], [0.35, '#4ad0c8'], [0.7, '#1c6ab0'], [1, '#14286a'])),
    clip(
      world,
      patchy(
        { grain: [210, 60], cover: 0.5, seed: 7, edge: 3 },
        rect(180, 0, 600, 600, '#f4fff8', 'opacity=".8"'),
      ),
      rect(180, 0, 600, 600, radial(380, 200, 480, [0.5, '#140c4c', 0], [1, '#140c4c', 0.8])),
    ),
  )
  // ---- gilded frame, boxes with listeners, velvet ----
  const gold = '#e8a83c',
    frame = round(stage, 8, line(pane, gold, 26)) + line(pane, '#fff0b0', 4, 'transform="translate(0 -7)"'),
    velvet = (x: number, s: 1 | -1) =>
      group(
        `translate(${x} 0) scale(${s} 1)`,
        many(5, i =>
          round(
            stage,
            8,
            shape(
              `M${-40 + i * 34} -20H${4 + i * 34}Q${16 + i * 22} 280 ${-10 + i * 26} 560H${-60 + i * 26}Q${-30 + i * 30} 280 ${-40 + i * 34} -20Z`,
              i % 2 ? '#a81c48' : '#c82c54',
            ),
          ),
        ),
      )
  // ---- who listens: orange hair, two white straps ----
  const skin = '#f4c0a0',
    fan = group(
      'translate(806 376) scale(.92)',
      round(stage, 12, limb('0,70 0,120', [60, 70], skin)),
      round(stage, 16, shape(soft('-140,260! -130,170 -84,128 0,116 84,128 130,170 140,260!'), skin)),
      round(
        stage,
        5,
        shape(
          'M-92 128L-66 122L-40 260H-74ZM92 128L66 122L40 260H74ZM-84 186Q0 200 84 186L82 214Q0 228-82 214Z',
          '#ffffff',
        ),
      ),
      oval(0, -71, 46, 30, '#ec6c18'),
      tresses(
        '#ff7a14',
        [
          '-6,-96 -74,-78 -98,0 -80,96',
          '-4,-97 -40,-84 -56,10 -40,104',
          '0,-97 0,-50 0,30 0,108',
          '4,-97 40,-84 56,10 40,104',
          '6,-96 74,-78 98,0 80,96',
        ],
        { count: 70, width: 17, seed: 4, sun: '#ffe08a', deep: '#8a1c3c', stray: 12, cut: 0.12 },
      ),
    )
  // Outside a flying taxi waits for its fare.
  const taxi = group(
    'translate(206 178) rotate(-7) scale(.98)',
    glow(-26, 24, 26, '#8af4ff', 1) + glow(30, 24, 26, '#8af4ff', 1),
    round(
      stage,
      4,
      shape(soft('-58,14! -60,-2 -34,-8 -22,-24! 16,-24! 32,-6 58,-2 60,12! 44,18 -44,18'), '#ffc21c'),
    ),
    shape(soft('-26,-8! -17,-20! -2,-20! -2,-8!') + soft('3,-8! 3,-20! 13,-20! 25,-8!'), '#1c2a6a'),
    many(12, i => rect(-54 + i * 9, i % 2 ? 1 : 5, 8, 4, '#1c1430')),
    rect(-9, -31, 16, 6, '#fff6c0', 'rx="2"') + oval(58, 6, 4, 4, '#fffbe0') + glow(62, 6, 24, '#fffbe0', 1),
  )
  return (
    rect(0, 0, W, H, '#3a0c34') +
    space +
    taxi +
    velvet(0, 1) +
    velvet(960, -1) +
    frame +
    beam([250, -40], [450, 330], 20, 260, '#6ad0ff', 0.4, 8) +
    beam([710, -40], [510, 330], 20, 260, '#6ad0ff', 0.4, 8) +
    group('translate(456 204) rotate(-4) scale(.98)', diva()) +
    fan +
    vignette(0.45, '#0c0424')
  )
}
