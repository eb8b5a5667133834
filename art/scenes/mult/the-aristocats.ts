/*
 * Composes a moonlit rooftop concert as one SVG string. One function draws every cat from a few
 * options, with its feet at the origin, so a performer is a set of colours, limb paths and extras
 * that the return then places and scales. Instruments are separate groups in coordinates of their
 * own, and paws meet them only because the numbers of both agree. Houses come from a seeded
 * generator and are the same each time for the same seed. The return stacks sky, roofs and players
 * from back to front.
 */
import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  beam,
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
  mix,
  oval,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

/**
 * The one lamp of this picture: each lit call below takes it, so a change here relights cats,
 * instruments and chimney together.
 */
const moon: Lamp = { from: [0.3, -0.95], rim: '#fff2c0', shade: '#2a1450', edge: 1, depth: 0.48 }

/**
 * What tells one cat from another; apart from the fur colour each field can be left out. The
 * strings are of two kinds: tail and arms are point lists for limb, while hat and collar are
 * finished markup.
 */
interface Cat {
  fur: string
  /**
   * Colours the chest and the muzzle; without it a lighter tone of the fur is used.
   */
  belly?: string
  eye?: 'shut' | 'open'
  /** Drawn over the head and over the body; the paws, as limbs from the shoulder. */
  hat?: string
  /**
   * Painted after the near paw and before the head, so the chin overlaps it.
   */
  collar?: string
  /**
   * The first entry is the near paw, in front of the body in the fur colour. The second is the far
   * one, darker and behind the body. A single entry therefore gives a cat with only its near paw
   * showing.
   */
  arms?: string[]
  tail?: string
  sing?: boolean
  /**
   * Stretches the trunk sideways and nothing else: at 1.16 its right side moves from 36 to about
   * 42, while head, chest patch and limbs keep their places.
   */
  plump?: number
}
/** A cat that sits and looks to the right, 200 high with its ears; the tail lies behind it. */
const cat = ({
  fur,
  belly = light(fur, 0.45),
  eye = 'shut',
  hat = '',
  collar = '',
  arms = [],
  tail = '-40,-10 -80,-6 -104,-40 -86,-74',
  sing,
  plump = 1,
}: Cat) => {
  // The darker tone marks what is turned away: far ear, far paw and the line of the haunch. The
  // parts follow in fixed order, from the tail over body, near paw and collar to the head and
  // face, with the hat last.
  const shade = dark(fur, 0.28)
  return (
    lit(moon, 2.2, limb(tail, [20, 22, 20, 12], fur)) +
    (arms[1] ? lit(moon, 2, limb(arms[1], [22, 18, 15], shade)) : '') +
    lit(
      moon,
      2.4,
      group(
        `scale(${plump} 1)`,
        shape(soft('-14,-124 16,-122 30,-92 36,-50 32,0! -46,0! -60,-26 -52,-62 -34,-96'), fur),
      ),
      shape(soft('8,-6 30,-12 44,-4 44,2! 4,2!'), fur),
    ) +
    shape(soft('10,-112 26,-92 31,-54 26,-30 8,-44 2,-82'), belly, 'opacity=".85"') +
    line('M-40-18Q-44-52-14-54Q8-50 4-16', shade, 2.6, 'opacity=".6"') +
    (arms[0] ? lit(moon, 2, limb(arms[0], [24, 19, 16], fur)) : '') +
    collar +
    lit(
      moon,
      2.2,
      shape(soft('8,-176! 16,-198 26,-210! 32,-192 30,-172!'), shade),
      shape(
        soft(
          '-40,-142! -32,-176 -8,-190 18,-186 34,-170 39,-156 50,-149 51,-140 42,-130 24,-121 0,-117 -22,-122! -46,-116! -36,-128 -54,-130!',
        ),
        fur,
      ),
      shape(soft('-28,-170! -26,-198 -18,-214! -4,-200 6,-184!'), fur),
    ) +
    shape(soft('-20,-178! -20,-194 -16,-204! -8,-194 -2,-184!'), mix(fur, '#ff8aa0', 0.5)) +
    shape(soft('24,-146 40,-150 50,-146 46,-134 28,-126 16,-134'), belly) +
    shape(soft('46,-150! 55,-149 52,-142!'), '#f0708a') +
    (sing
      ? shape(soft('26,-134! 36,-136 44,-138! 42,-124 32,-122'), '#8a2040')
      : line('M49-141Q42-132 32-136', '#6a2440', 2.2)) +
    (eye === 'shut'
      ? line('M12-156Q20-149 30-156M30-156L36-160M27-153L33-155', '#3a1c3a', 2.8)
      : oval(22, -157, 7, 9, '#fffbe8') +
        oval(25, -156, 4, 6.4, '#2a5a3a') +
        oval(26, -156, 2, 4, '#1a1020') +
        line('M14-163Q22-170 31-163', '#3a1c3a', 2.6)) +
    line('M34-138L64-144M34-134L64-132', '#ffffff', 1.2, 'opacity=".7"') +
    hat
  )
}
/**
 * Both loops form one shape, as their two paths are joined into a single string, and so do the two
 * tails. The knot comes last and covers the point where the four meet.
 */
const ribbonBow = (x: number, y: number, s: number, color: string) =>
  group(
    `translate(${x} ${y}) scale(${s})`,
    lit(
      moon,
      1.4,
      shape(soft('0,0! -26,-16 -32,2 -24,14! ') + soft('0,0! 26,-16 32,2 24,14!'), color),
      shape(soft('-4,2! -16,26 -8,30! 2,8!') + soft('4,2! 16,26 8,30! -2,8!'), dark(color, 0.15)),
      oval(0, 0, 7, 7, light(color, 0.2)),
    ),
  )

/** Midnight on the roofs of Paris: a white cat with a blue bow plays an old grand piano, her three kittens sing on the lid, a ginger tom plucks the double bass and a grey cat with a bowler blows the trumpet; coloured light beams up behind the roofs. */
export default function roofJazz(): string {
  /** A row of houses with mansard roofs, dormers and chimney pots. */
  const roofs = (base: number, h: number, wall: string, roof: string, lamp: string, seed: number) => {
    // A house uses its draws in a fixed order: width, height, chimney, then three for each of the
    // three window columns. One more draw would alter the rest of the row.
    const q = dice(seed)
    // Starts left of the picture so that the first house is cut by its edge.
    let x = -30,
      art = ''
    // Ends because a house is at least 90 wide, and the last one may run past 980.
    while (x < 980) {
      // With base 420 and h 90 the eaves lie between y 312 and 357. The chimney stands somewhere
      // in the middle half of the house.
      const w = 90 + q() * 90,
        top = base - h * (0.7 + q() * 0.5),
        mid = x + w * (0.25 + q() * 0.5)
      // The chimney goes first and the roof hides its foot. The wall reaches 260 below the base
      // whatever the height of the house, so no gap opens at the bottom.
      art +=
        rect(mid - 22, top - 56, 44, 44, dark(wall, 0.15)) +
        many(4, i => rect(mid - 20 + i * 11, top - 70, 7, 16, '#c8684a')) +
        shape(
          `M${x - 4} ${top}L${x + 12} ${top - 40}H${x + w - 12}L${x + w + 4} ${top}Z`,
          linear(0, top - 40, 0, top, [0, light(roof, 0.2)], [1, roof]),
        ) +
        rect(x, top, w, base - top + 260, wall) +
        many(3, i => {
          // The columns stand at 0.2, 0.5 and 0.8 of the width. This draw lights the dormer alone;
          // the two windows under it make their own.
          const wx = x + w * (0.2 + i * 0.3),
            on = q() < 0.45
          return (
            rect(wx - 7, top - 28, 14, 20, on ? lamp : dark(roof, 0.4), 'rx="6"') +
            rect(wx - 8, top + 18, 16, 28, q() < 0.4 ? lamp : dark(wall, 0.4)) +
            rect(wx - 8, top + 66, 16, 28, q() < 0.4 ? lamp : dark(wall, 0.4))
          )
        })
      // The next house begins exactly where this wall ends, and the roofs overlap by their eaves.
      x += w
    }
    return art
  }
  // Ends at y 366, lower than the lowest eaves of the back row at 357, so the houses painted
  // afterwards hide its foot.
  const tower = (x: number) =>
    rect(x, 236, 34, 130, '#4a3a8a') +
    many(2, i => rect(x + 5 + i * 14, 250, 9, 40, '#2a1f60', 'rx="4"')) +
    rect(x - 3, 230, 40, 8, '#5a4a9c')

  // ---- the piano from the side, its lid raised like a sail ----
  const piano =
    lit(
      moon,
      2.4,
      shape(
        soft('86,-112! 300,-262! 330,-250 330,-196 322,-112!'),
        linear(100, -260, 330, -110, [0, '#3f2a5c'], [1, '#1a1030']),
      ),
      line('M238-112L262-206', '#d8a040', 5),
      shape('M70-6L76-62H90L92-6ZM290-6L296-62H310L312-6Z', '#2a1a44'),
      shape(
        soft('0,-104! 18,-112! 334,-112! 338,-60! 20,-60! 0,-78!'),
        linear(0, -112, 0, -60, [0, '#5a3f7a'], [0.3, '#2f1f4c'], [1, '#1a1030']),
      ),
    ) +
    many(13, i => rect(84 + i * 17, -112, 2, 6, '#ffd87a')) +
    rect(-10, -92, 40, 8, '#fffaf0') +
    many(4, i => rect(-8 + i * 10, -96, 5, 6, '#1a1030')) +
    oval(80, -3, 7, 5, '#d8a040') +
    oval(302, -3, 7, 5, '#d8a040') +
    line('M30-84H326', '#8a6ab0', 2, 'opacity=".7"')

  const gold = line('M-16-118Q6-108 24-120', '#f0b83a', 7)
  // After placing and scaling, her paws come down near 264,360 and 284,358, right over the keys,
  // which begin at y 372. Moving cat, stool or piano alone breaks this contact.
  const lady = cat({
    fur: '#fff6ee',
    belly: '#ffffff',
    collar: gold + ribbonBow(16, -110, 0.62, '#4a7af0'),
    arms: ['6,-92 34,-48 62,-16', '16,-92 52,-54 80,-18'],
    tail: '-40,-8 -86,4 -124,-30 -110,-82 -134,-112',
  })
  // The extra goes in as hat, the last layer, so a bow can sit on top of an ear.
  const kitten = (fur: string, bow: string, sing: boolean, extra = '') =>
    cat({
      fur,
      sing,
      collar: ribbonBow(18, -112, 0.7, bow),
      arms: ['10,-70 20,-36 22,-4'],
      hat: extra,
      tail: '-40,-8 -70,-20 -74,-62 -60,-90',
    })

  // ---- double bass and its player ----
  const bass = group(
    'rotate(14)',
    lit(
      moon,
      2.2,
      rect(-5, -262, 10, 120, '#4a2430'),
      shape(soft('-8,-262! -12,-284 0,-296 12,-284 8,-262!'), '#8a3f30'),
      shape(
        soft(
          '-14,-158! 14,-158! 40,-138 36,-104 28,-92 46,-66 46,-24 22,0 -22,0 -46,-24 -46,-66 -28,-92 -36,-104 -40,-138',
        ),
        linear(-40, 0, 40, 0, [0, '#e8904a'], [1, '#8a3a2c']),
      ),
    ),
    line('M-3-250V-30M3-250V-30', '#ffe8b0', 1.3),
    line('M-22-84Q-14-70-20-52M22-84Q14-70 20-52', '#3a1828', 3.4),
    rect(-14, -44, 28, 6, '#3a1828'),
  )
  // The first arm is drawn again in the return, in picture coordinates and over the bass, so the
  // plucking paw passes in front of the strings. Fur colour, position and scale must agree with
  // that copy.
  const tom = cat({
    fur: '#e8823a',
    belly: '#ffe0b0',
    eye: 'open',
    arms: ['0,-92 40,-70 66,-62', '16,-100 56,-130 70,-168'],
    plump: 1.12,
  })
  // Its origin is the mouthpiece, set at the cat's muzzle, and the turn of -22 degrees lifts the
  // bell.
  const horn = group(
    'translate(50 -136) rotate(-22)',
    lit(
      moon,
      1.6,
      shape(soft('0,-3! 70,-4 92,-20! 96,0 92,20! 70,4 0,3!'), '#ffc83a'),
      line('M16 2Q16 18 30 18H52Q64 16 62 2', '#e8a02a', 6),
    ),
    many(3, i => rect(30 + i * 9, -14, 5, 12, '#fff0b0')),
    oval(94, 0, 5, 19, '#a8602a'),
  )
  // The crown covers the near ear, and the brim follows to close its lower edge.
  const bowler =
    lit(
      moon,
      1.6,
      shape(soft('-34,-186! -28,-214 -4,-224 18,-212 20,-186!'), '#3a2a5c'),
      shape(soft('-44,-184! -8,-194 32,-186! 30,-178 -8,-184 -42,-176!'), '#3a2a5c'),
    ) + line('M-32-190Q-6-198 20-190', '#e04a6a', 5)
  // Horn and hat share the last layer and so lie over face and paw. The tail runs down to y 64,
  // below the feet, and hangs in front of the chimney.
  const trumpeter = cat({
    fur: '#8a8ab0',
    belly: '#d8d8ec',
    arms: ['4,-96 44,-104 78,-134'],
    hat: horn + bowler,
    tail: '-40,-10 -62,0 -66,34 -50,64',
    collar: ribbonBow(16, -112, 0.66, '#e04a6a'),
    plump: 1.16,
  })

  // Used as the filled roof and again as the clip for its seams, which are drawn longer than the
  // roof.
  const ridge = soft('-20,470! 300,450 620,452 980,476! 980,560! -20,560!')
  // The coloured beams stand between the two rows of houses, so the front row hides where they
  // begin. The lid of the piano lies at 464 - 112, or 352, and the kittens' feet at 353. The
  // joints of the bricks shift with odd and even courses. Of the notes, each third one is single
  // with a flag, and the remainder turns them between -20 and 19 degrees.
  return (
    sky([0, '#1a1050'], [0.5, '#4a2a8a'], [0.85, '#c05a98']) +
    stars(8, 90, 260) +
    glow(300, 196, 400, '#ffe8a0', 0.6) +
    oval(300, 196, 152, 152, linear(0, 44, 0, 348, [0, '#fffbe0'], [1, '#ffdc8a'])) +
    [
      [246, 140, 26],
      [350, 236, 34],
      [268, 264, 18],
      [370, 130, 14],
    ]
      .map(([x, y, s]) => oval(x!, y!, s!, s! * 0.8, '#f0cc84', 'opacity=".5"'))
      .join('') +
    tower(640) +
    tower(694) +
    roofs(420, 90, '#4a3a86', '#5f5aa8', '#ffd87a', 3) +
    // Light of all colours out of the garret.
    ['#ff4aa0', '#4affc0', '#ffd83a', '#4ab0ff']
      .map((c, i) => beam([560 + i * 46, 500], [330 + i * 200, -60], 30, 190, c, 0.62, 8))
      .join('') +
    roofs(500, 70, '#33266a', '#4a4494', '#ffb85a', 9) +
    shape(ridge, linear(0, 450, 0, 540, [0, '#7a72b8'], [0.3, '#4a4290'], [1, '#1f1850'])) +
    clip(
      ridge,
      many(22, i => line(`M${i * 46 - 20} 440L${i * 52 - 90} 560`, '#2a2068', 2.4)) +
        many(3, i =>
          line(
            `M-10 ${482 + i * 24}Q480 ${462 + i * 26} 970 ${486 + i * 24}`,
            '#8a82c8',
            1.6,
            'opacity=".5"',
          ),
        ),
    ) +
    blur(
      8,
      oval(360, 462, 240, 12, '#120a34', 'opacity=".6"'),
      oval(790, 470, 110, 10, '#120a34', 'opacity=".6"'),
    ) +
    // Stool, piano, and the white cat before the moon.
    lit(
      moon,
      2,
      shape(soft('150,376! 236,376! 240,392 146,392!'), '#c83a5a'),
      line('M162 392L150 460M224 392L236 460', '#3a1f44', 8),
    ) +
    group('translate(262 464)', piano) +
    group('translate(196 378) scale(1.1)', lady) +
    group('translate(348 353) scale(.5)', kitten('#4a4664', '#e04a4a', true)) +
    group('translate(424 353) scale(.5)', kitten('#f0954a', '#4a8af0', false)) +
    group(
      'translate(500 353) scale(.5)',
      kitten('#fff6ee', '#ff7ab0', true, ribbonBow(-6, -196, 0.8, '#ff7ab0')),
    ) +
    group('translate(720 470) scale(1.02)', tom) +
    group('translate(800 474) scale(1.02)', bass) +
    lit(moon, 2, limb('718,376 762,396 792,404', [24, 19, 16], '#e8823a')) +
    // The trumpeter has a chimney to himself.
    lit(
      moon,
      2.4,
      rect(36, 226, 76, 300, linear(36, 0, 112, 0, [0, '#7a3a5a'], [1, '#b8604a'])),
      rect(28, 214, 92, 16, '#c8785a'),
    ) +
    many(16, i =>
      line(
        `M36 ${246 + i * 18}H112M${i % 2 ? 62 : 50} ${246 + i * 18}v18M${i % 2 ? 96 : 82} ${246 + i * 18}v18`,
        '#5a2848',
        1.8,
        'opacity=".7"',
      ),
    ) +
    group('translate(84 216) scale(.72)', trumpeter) +
    // Notes rise from the trumpet and the strings.
    [
      [196, 60, 0.8],
      [252, 52, 1],
      [452, 70, 0.8],
      [520, 122, 1],
      [640, 60, 0.9],
      [724, 146, 0.8],
      [790, 70, 1.1],
      [900, 130, 0.9],
    ]
      .map(([x, y, s], i) =>
        group(
          `translate(${x} ${y}) rotate(${((i * 17) % 40) - 20}) scale(${s})`,
          line(i % 3 ? 'M8 0V-34L28-40V-8' : 'M8 0V-34Q22-30 22-14', '#ffffff', 4.4),
          oval(1, 0, 9, 7, '#ffffff'),
          i % 3 ? oval(21, -8, 9, 7, '#ffffff') : '',
        ),
      )
      .join('') +
    spark(866, 48, 16) +
    vignette(0.5, '#0c0430')
  )
}
