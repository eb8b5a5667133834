import { attire, freeHand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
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
  points,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { bareTree, both } from '../props.ts'
import { patchy } from '../surface.ts'
import { sample } from '../toon.ts'

/** The sun goes down behind the house on the right; all else is dusk. */
const dusk: Glow = { from: 335, sun: '#ffd07a', shade: '#160a30', lit: 0.95, dim: 1 },
  velvet = '#1f7a4c',
  gold = '#e8a83a',
  skin = '#e8aa86'

/** Before a blood-red sky stands a woman in a wide dress of green velvet, sewn from curtains with their golden cords and tassels; red earth trickles from her raised fist, and on the hill wait the white columns of her home. */
export default function redEarth(): string {
  const r = dice(1939)
  const tassel = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(.94)`,
      round(dusk, 4, oval(0, 0, 9, 10, gold), shape(soft('-8,8! 8,8! 15,56! 0,61 -15,56!'), gold)),
      many(6, i =>
        line(`M${-6 + i * 2.4} 14L${-11 + i * 4.4} 54`, i % 2 ? '#fff0a8' : '#8a4a1c', 1.8, 'opacity=".8"'),
      ),
      line('M-9 12H9', '#8a4a1c', 3),
    )
  /** A ringlet: rolls of hair, one on the other, smaller towards the tip. */
  const curl = (way: string, w: number) =>
    sample(points(way), 13)
      .map(([x, y], i, all) => {
        const [px, py] = all[Math.max(0, i - 1)]!,
          [nx, ny] = all[Math.min(12, i + 1)]!,
          k = w * (1.35 - i * 0.05)
        return group(
          `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${((Math.atan2(ny - py, nx - px) * 180) / Math.PI - 66).toFixed()})`,
          oval(0, 0, k * 1.08, k * 0.68, '#1c0a18'),
          oval(
            0,
            -0.6,
            k,
            k * 0.56,
            linear(-k, 0, k, 0, [0, '#3a1824'], [0.6, '#6a3430'], [0.85, '#d8784a'], [1, '#6a3430']),
          ),
        )
      })
      .join('')
  // ---- the house on its hill ----
  const house = group(
    'translate(752 268)',
    shape('M-128-34L0-86L128-34Z', '#5a2434'),
    rect(-116, -34, 232, 12, '#fff0dc'),
    rect(-108, -22, 216, 86, '#c88a84'),
    many(
      5,
      i =>
        rect(-84 + i * 38, -12, 16, 28, i === 1 || i === 4 ? '#ffe08a' : '#4a2038') +
        rect(-84 + i * 38, 26, 16, 36, i === 2 ? '#ffe08a' : '#4a2038'),
    ),
    many(6, i =>
      rect(
        -110 + i * 41.4,
        -22,
        12,
        88,
        linear(-110 + i * 41.4, 0, -98 + i * 41.4, 0, [0, '#b87a88'], [0.6, '#fff4e4'], [1, '#ffd890']),
      ),
    ),
    rect(-122, 62, 244, 8, '#fff0dc'),
    shape('M-70-56V-96H-52V-62ZM52-62V-96H70V-56Z', '#7a3038'),
  )
  // ---- she, from behind; 0, 0 is the middle of her waist ----
  const skirt = both('0,-14! 44,-18 110,10 210,70 300,170 330,300! 0,320')
  const valance = soft(
    '-46,-14! 0,-6 46,-14! 112,14 172,64! 128,66 92,92! 50,84 0,112! -50,84 -92,92! -128,66 -172,64! -112,14',
  )
  const folds = [-0.86, -0.66, -0.46, -0.27, -0.1, 0.08, 0.26, 0.45, 0.65, 0.85]
  const she =
    round(dusk, 30, shape(skirt, velvet)) +
    clip(
      skirt,
      blur(
        3,
        folds
          .map((t, i) =>
            shape(
              ribbon(points(`${t * 40},-6 ${t * 150},50 ${t * 290},160 ${t * 345},310`), [3, 20, 34, 48], 18),
              i % 2 ? dark(velvet, 0.55) : light(velvet, 0.3),
              `opacity="${i % 2 ? 0.55 : 0.32}"`,
            ),
          )
          .join(''),
      ),
    ) +
    // A valance drawn up over the hips, its fringe all round the edge.
    line(valance, '#8a4a1c', 34) +
    line(valance, gold, 32, 'style="stroke-linecap:butt" stroke-dasharray="4 3"') +
    line(valance, '#fff0a8', 30, 'style="stroke-linecap:butt" stroke-dasharray="1.4 12.6"') +
    round(dusk, 11, shape(valance, '#2a9058')) +
    line(valance, '#e8b04a', 4) +
    line(
      'M-34-10Q-90 30-128 66M-22-8Q-50 40-60 84M22-8Q50 40 60 84M34-10Q90 30 128 66M0-6V100',
      '#0c4434',
      5,
      'opacity=".45"',
    ) +
    attire(
      dusk,
      velvet,
      both('0,-150 60,-156 100,-146 108,-112 82,-70 50,-30 44,-10 0,-4'),
      [
        ['-70,-124 -122,-88 -118,-34 -56,-4', [54, 60, 50, 36]],
        ['70,-128 140,-112 188,-136 192,-200', [54, 62, 50, 44]],
      ],
      14,
    ) +
    line('M0-146V-8M-36-140Q-20-70-16-8M36-140Q20-70 16-8', '#0c3a30', 3.4, 'opacity=".6"') +
    many(8, i => oval(0, -130 + i * 16, 4.4, 4.4, gold))

  const cord =
    line('M-47-14Q0 4 47-14', '#8a4a1c', 12) +
    line('M-47-15Q0 3 47-15', gold, 8) +
    line('M-44-15Q0 2 46-15', '#fff0a8', 8, 'stroke-dasharray="2 7" opacity=".8"') +
    line('M10-4Q34 20 26 60M6-2Q4 30-14 74', gold, 6) +
    tassel(26, 64, -4) +
    tassel(-15, 78, 8)
  // Her right hand: clenched, seen from the side of the little finger.
  const fist = group(
    'translate(196 -258) rotate(6) scale(1.12)',
    freeHand(
      dusk,
      skin,
      '-32,40 -38,4 -32,-26 -4,-38 28,-30 38,-4 34,26 24,44',
      [
        ['-2,10 -2,34 0,60', [56, 42, 40]],
        ['-20,-16 -28,-32 -24,-40', [22, 22, 20]],
        ['-6,-20 -8,-38 -4,-46', [23, 23, 21]],
        ['10,-20 12,-38 14,-44', [23, 23, 21]],
        ['24,-14 28,-28 30,-36', [22, 21, 19]],
        ['-18,26 -40,6 -34,-16 -14,-20', [28, 24, 21, 18], 0.3],
      ],
      { size: 7 },
    ),
  )
  const grains = many(90, i => {
    const t = i / 90,
      s = 1.4 + r() * 3.4
    return oval(
      158 + (r() - 0.5) * (10 + t * 46) - t * 40,
      -222 + t * 250,
      s,
      s,
      ['#ff9a4a', '#c84a24', '#7a2418'][i % 3]!,
    )
  })
  const head =
    round(dusk, 8, shape(soft('-24,-180! 24,-180! 34,-140 60,-132! 0,-116 -60,-132! -34,-140'), skin)) +
    // A lace collar, pinned with a curtain ring.
    round(dusk, 5, shape(both('0,-158 30,-164! 74,-142 96,-124! 50,-120 0,-112'), '#f4dcc0')) +
    round(dusk, 12, shape(both('0,-288 40,-280 58,-244 56,-206 42,-178 20,-162 0,-160'), '#2c1420')) +
    round(
      dusk,
      12,
      tresses(
        '#4a2028',
        [
          '-4,-286 -50,-262 -58,-216 -30,-180',
          '-2,-286 -22,-256 -24,-210 -12,-176',
          '2,-286 22,-256 24,-210 12,-176',
          '4,-286 50,-262 58,-216 30,-180',
        ],
        { count: 44, width: 10, sun: '#c85a3a', sheen: 0.2, seed: 4, stray: 2 },
      ),
    ) +
    // Curls below the ribbon that the wind has loosened.
    curl('22,-170 30,-120 18,-76 -14,-40', 12) +
    curl('6,-168 0,-112 -34,-72 -78,-54', 14) +
    curl('-10,-170 -34,-122 -78,-100 -126,-100', 14) +
    curl('-26,-174 -60,-146 -98,-142 -140,-158', 12) +
    round(
      dusk,
      5,
      shape(soft('-6,-184 -40,-206 -54,-186! -38,-168'), '#2fae6a'),
      shape(soft('6,-184 40,-206 54,-186! 38,-168'), '#2fae6a'),
      shape(soft('0,-180 -60,-190 -130,-214 -196,-204! -140,-194 -70,-170'), '#2fae6a'),
      shape(soft('0,-176 -50,-160 -110,-180 -172,-164! -120,-160 -50,-146'), '#249a5a'),
    ) +
    round(dusk, 3, oval(0, -184, 11, 12, '#249a5a'))
  return (
    sky([0, '#4a0c2c'], [0.3, '#b81c2c'], [0.52, '#ff6a2a'], [0.66, '#ffc85a']) +
    glow(880, 318, 560, '#ffb030', 0.95) +
    patchy(
      { grain: [420, 34], cover: 0.5, edge: 5, seed: 6, fine: 3 },
      rect(0, 0, 960, 250, linear(0, 0, 0, 250, [0, '#2a0828', 0.9], [1, '#d82c2c', 0])),
    ) +
    glow(884, 306, 190, '#fff0a0', 0.9) +
    oval(884, 306, 50, 50, '#fffbe4') +
    ridge(5, 352, 30, '#b83a34', '#7a2030') +
    house +
    shape(
      soft('-20,400! 200,372 480,356 640,334 752,330 900,340 990,366! 990,580! -20,580!'),
      linear(0, 330, 0, 540, [0, '#a82c28'], [0.3, '#6a1c28'], [1, '#240c24']),
    ) +
    many(13, i =>
      line(
        `M${560 + i * 34} ${346 + Math.abs(i - 6) * 2}Q${520 + i * 46} 430 ${380 + i * 74} 560`,
        '#ff7a3a',
        2.6,
        'opacity=".35"',
      ),
    ) +
    haze(760, 346, 260, 20, '#ffb04a', 0.6) +
    bareTree(70, 560, 560, 54, '#1c0820', 8, 0.1) +
    group(
      'translate(366 388) scale(1.02)',
      fist,
      she,
      round(dusk, 4, shape(soft('164,-214! 192,-206 222,-214! 218,-188! 192,-180 168,-188!'), '#f4dcc0')),
      cord,
      head,
      grains,
    ) +
    vignette(0.45, '#1a0418')
  )
}
