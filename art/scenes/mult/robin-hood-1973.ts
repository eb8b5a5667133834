import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  grass,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { crown, scatter } from '../toon.ts'

const noon: Lamp = { from: [-0.6, -0.8], rim: '#fff6c0', shade: '#3a2450', edge: 1, depth: 0.46 }

/** A round tent with stripes and a pennant; its foot at x, y. */
const tent = (x: number, y: number, w: number, a: string, b: string) => {
  const roof = `M${x} ${y - w * 1.25}Q${x + w * 0.2} ${y - w * 0.86} ${x + w * 0.6} ${y - w * 0.66}H${x - w * 0.6}Q${x - w * 0.2} ${y - w * 0.86} ${x} ${y - w * 1.25}Z`
  const walls = `M${x - w * 0.54} ${y - w * 0.66}H${x + w * 0.54}L${x + w * 0.6} ${y}H${x - w * 0.6}Z`
  return (
    lit(
      noon,
      2,
      shape(walls, b),
      clip(
        walls,
        many(5, i =>
          shape(
            `M${x - w * 0.5 + i * w * 0.22} ${y - w * 0.7}h${w * 0.11}L${x - w * 0.5 + i * w * 0.245 + w * 0.1} ${y}h${-w * 0.12}Z`,
            a,
          ),
        ),
      ),
      shape(roof, a),
      clip(
        roof,
        many(3, i =>
          shape(`M${x} ${y - w * 1.3}L${x - w * 0.42 + i * w * 0.34} ${y - w * 0.6}h${w * 0.17}Z`, b),
        ),
      ),
    ) +
    many(9, i =>
      shape(
        `M${x - w * 0.6 + i * w * 0.1333} ${y - w * 0.67}h${w * 0.1333}l${-w * 0.0667} ${w * 0.09}Z`,
        i % 2 ? a : b,
      ),
    ) +
    line(`M${x} ${y - w * 1.24}v${-w * 0.26}`, '#6a4434', 2.4) +
    shape(
      `M${x} ${y - w * 1.5}q${w * 0.16} ${-w * 0.05} ${w * 0.32} ${w * 0.03}q${-w * 0.14} ${w * 0.06} ${-w * 0.32} ${w * 0.09}Z`,
      a,
    )
  )
}

/** Seen past the target at the archers' contest: one arrow splits another in the middle of the bull's eye. Behind it a fox with a feathered hat still holds his bow up, a big bear in green laughs, and on the throne sits a thin lion whose crown has slipped down to his eyes. */
export default function splitArrow(): string {
  const orange = '#e8742f',
    cream = '#fff0d0',
    green = '#4f9a3a'

  // ---- the fox, legs apart, bow arm still stretched towards us on the left ----
  const fox =
    blur(7, oval(0, 2, 90, 11, '#1a2a2a', 'opacity=".5"')) +
    lit(
      noon,
      2.4,
      shape(soft('34,-84! 70,-96 112,-70 128,-26 112,10! 96,-6 78,-30 40,-56!'), orange),
      shape(soft('128,-28! 130,0 112,18! 100,-2 110,-20'), cream),
    ) +
    lit(
      noon,
      2.4,
      limb('-18,-96 -34,-50 -36,-8', [28, 21, 15], '#e0b070'),
      limb('18,-96 32,-50 34,-8', [28, 21, 15], '#e0b070'),
      shape(
        soft('-58,0! -54,-16 -36,-18 -24,-10 -24,0!') + soft('24,0! 24,-10 40,-18 56,-14 62,0!'),
        '#8a4a2c',
      ),
      // Drawing arm: the hand is still at his ear.
      limb('36,-176 84,-178 58,-210', [28, 24, 17], green),
      shape(
        soft(
          '-36,-190! 0,-198 36,-190! 44,-160 34,-120 48,-74! 22,-82 0,-72 -22,-82 -48,-74! -34,-120 -44,-160',
        ),
        linear(0, -190, 0, -74, [0, '#74b848'], [1, '#2f6a34']),
      ),
      shape('M-36-122Q0-112 36-122L38-108Q0-98-38-108Z', '#7a4a2c'),
      limb('-34,-178 -82,-190 -128,-206', [28, 23, 16], green),
    ) +
    oval(0, -110, 8, 8, '#ffd04a') +
    lit(
      noon,
      1.8,
      shape(
        ribbon(points('-118,-300 -142,-262 -146,-206 -138,-150 -110,-112'), [4, 9, 11, 9, 4], 26),
        '#8a5430',
      ),
      oval(-136, -208, 11, 13, orange),
      oval(56, -216, 11, 10, orange),
    ) +
    line('M-118-300L-112-206L-110-112', '#fff8e0', 1.4) +
    // Head with cheek tufts, a sly smile, and the hat.
    lit(
      noon,
      2.2,
      shape(
        soft('30,-272! 50,-306 58,-312! 60,-282 44,-252!') +
          soft('-26,-268! -38,-300 -34,-312! -14,-294 -4,-270!'),
        orange,
      ),
      shape(
        soft(
          '-52,-232! -30,-262 0,-272 34,-264 50,-238! 58,-222! 40,-220 44,-206! 18,-204 0,-194 -22,-204 -46,-208! -38,-222 -58,-224!',
        ),
        orange,
      ),
    ) +
    shape(
      soft('-46,-210! -28,-228 -12,-226 0,-234 14,-226 30,-228 42,-208! 18,-203 0,-194 -22,-203'),
      cream,
    ) +
    oval(-12, -240, 7, 8.6, '#fffdf0') +
    oval(16, -240, 7, 8.6, '#fffdf0') +
    oval(-14, -239, 3.8, 5.6, '#3a1c20') +
    oval(14, -239, 3.8, 5.6, '#3a1c20') +
    line('M-22-250Q-12-256-4-249M8-249Q18-256 26-250', '#6a2c1c', 3.4) +
    shape(soft('-9,-224 0,-229 9,-224 0,-214'), '#2a1620') +
    line('M-20-213Q-4-204 22-216', '#7a2c24', 2.8) +
    lit(
      noon,
      2,
      shape(soft('-52,-258! -20,-274 30,-276 62,-262! 40,-312 8,-318 -22,-304'), '#d8b03a'),
      shape(soft('-58,-256! -20,-270 34,-270 66,-260! 30,-254 -22,-252'), '#e8c450'),
      shape(soft('22,-290! 44,-330 84,-350 104,-344! 84,-326 60,-300 30,-280!'), '#e03a2f'),
    ) +
    line('M26-286Q56-324 98-343', '#8a1a20', 2)

  // ---- the bear holds his belly with laughter ----
  const brown = '#8a5a3a'
  const bear =
    blur(7, oval(0, 2, 100, 11, '#1a2a2a', 'opacity=".5"')) +
    lit(
      noon,
      2.4,
      limb('-38,-70 -42,-36 -42,-12', [54, 46, 42], brown),
      limb('38,-70 42,-36 42,-12', [54, 46, 42], brown),
      limb('-66,-178 -104,-140 -62,-112', [46, 40, 32], brown),
      limb('66,-178 104,-140 62,-112', [46, 40, 32], brown),
      shape(
        soft('-60,-206! 0,-216 60,-206! 88,-150 88,-84 70,-48! 0,-38 -70,-48! -88,-84 -88,-150'),
        linear(0, -210, 0, -40, [0, '#5aa05a'], [1, '#24584a']),
      ),
      oval(-42, -292, 17, 17, brown),
      oval(42, -292, 17, 17, brown),
      shape(soft('-56,-246 -48,-282 -20,-300 20,-300 48,-282 56,-246 42,-214 0,-202 -42,-214'), brown),
      shape(soft('-26,-236 -14,-252 14,-252 26,-236 20,-214 0,-208 -20,-214'), '#d8a878'),
    ) +
    shape(soft('-11,-248 0,-253 11,-248 0,-236'), '#2a1620') +
    shape(soft('-18,-230! 0,-226 18,-230! 10,-212 -10,-212'), '#8a2430') +
    line('M-32-262Q-24-270-16-262M16-262Q24-270 32-262', '#2a1620', 4) +
    lit(
      noon,
      1.8,
      shape(soft('-50,-280! -30,-318 10,-324 44,-306 52,-280! 0,-292'), green),
      shape(soft('30,-306! 48,-334 70,-338! 58,-312 40,-296!'), '#f0c83a'),
    )

  // ---- throne, far off: the lion sucks his thumb and pulls his ear ----
  const lion =
    rect(-52, -150, 104, 150, '#8a2438', 'rx="8"') +
    shape('M-56-146L0-176L56-146Z', '#e0a83a') +
    lit(
      noon,
      1.6,
      shape(soft('-36,-70! 0,-80 36,-70! 46,0! -46,0!'), '#c8405a'),
      shape(shag('-36,-98 -26,-126 0,-132 26,-126 36,-98 24,-72 0,-66 -24,-72', 5, 34, 0.3), '#c8843a'),
      oval(0, -98, 23, 25, '#f0bc6a'),
    ) +
    shape(
      soft('-44,-60! -30,-66 -22,-44 -28,-4! -52,-2!') + soft('44,-60! 30,-66 22,-44 28,-4! 52,-2!'),
      '#fff6ec',
    ) +
    oval(-8, -96, 3, 4, '#2a1620') +
    oval(8, -96, 3, 4, '#2a1620') +
    oval(0, -88, 5, 3.6, '#8a3a2a') +
    lit(
      noon,
      1.2,
      limb('26,-60 30,-44 6,-78', [13, 12, 8], '#f0bc6a'),
      limb('-28,-60 -44,-84 -28,-112', [13, 11, 8], '#f0bc6a'),
    ) +
    // The crown has slid down to his eyes.
    lit(noon, 1.2, shape('M-34-104L-40-146L-22-126L0-152L22-126L40-146L34-104Q0-92-34-104Z', '#ffcf3a')) +
    line('M-33-108Q0-97 33-108', '#e8902a', 4) +
    oval(0, -112, 4.6, 5, '#e03a4a') +
    oval(-20, -113, 3.6, 4, '#3a8ae0') +
    oval(20, -113, 3.6, 4, '#3a8ae0')

  // ---- the target, very near on the left, seen slantwise ----
  const face = (k: number, c: string) =>
    `<ellipse rx="${(150 * k).toFixed(1)}" ry="${(216 * k).toFixed(1)}" fill="${c}"/>`
  const straw = many(30, i => {
    const a = (i / 30) * 6.283
    return line(
      `M${Math.cos(a) * 150} ${Math.sin(a) * 216}q${Math.cos(a) * 8} ${Math.sin(a) * 8} ${Math.cos(a + 0.1) * 22} ${Math.sin(a + 0.1) * 20}`,
      i % 2 ? '#d8a040' : '#f0c868',
      3.4,
    )
  })
  const target =
    straw +
    lit(noon, 3, `<ellipse cx="-26" rx="154" ry="220" fill="#b8803a"/>`, face(1.02, '#e8b858')) +
    ['#fff8e8', '#3a3450', '#3f8ad0', '#e0423a', '#ffcf3a']
      .map((c, i) => face(0.95 - i * 0.185, c))
      .join('') +
    `<ellipse rx="150" ry="216" fill="${linear(-150, -100, 150, 160, [0, '#ffffff', 0.2], [0.5, '#ffffff', 0], [1, '#3a1c50', 0.4])}"/>` +
    many(7, i =>
      line(
        `M${[-70, 50, -30, 80, -96, 20, 96][i]} ${[-80, -120, 130, 60, 40, 160, -30][i]}l7 3`,
        '#2a1c34',
        4,
        'opacity=".5"',
      ),
    )

  // Two shafts: the first stands in the bull's eye and gapes; the second drives through it.
  const shaft = (tone: string, w: number) =>
    linear(0, -w, 0, w, [0, light(tone, 0.5)], [0.5, tone], [1, dark(tone, 0.4)])
  const flight = (x: number, c: string) =>
    lit(
      noon,
      2,
      shape(soft(`${x},-6! ${x + 22},-34 ${x + 92},-36! ${x + 76},-6!`), c),
      shape(soft(`${x},6! ${x + 22},30 ${x + 92},32! ${x + 76},6!`), dark(c, 0.2)),
    ) + many(5, i => line(`M${x + 20 + i * 13} -8l9-20M${x + 20 + i * 13} 8l9 18`, dark(c, 0.35), 1.6))
  const arrows = group(
    'rotate(-9)',
    blur(5, line('M0 26L120 60', '#2a1040', 12, 'opacity=".45"')),
    shape('M0-7H96V7H0Z', shaft('#c88a4a', 7)),
    // Halves of the split shaft curl away.
    lit(
      noon,
      1.8,
      shape(soft('90,-7! 150,-22 206,-66 236,-72! 214,-48 160,-6 96,1!'), '#d89a58'),
      shape(soft('90,7! 146,24 196,70 224,86! 192,72 140,30 96,-1!'), '#b8743a'),
    ) +
      shape(soft('206,-66! 232,-100 262,-104! 250,-76 226,-62!'), '#3f8ad0') +
      shape(soft('196,70! 214,102 246,112! 236,86 214,72!'), '#2f6ab0'),
    shape('M96-6H282V6H96Z', shaft('#e8b06a', 6)),
    shape('M62 0L104-12V12Z', '#e8f0f8'),
    flight(222, '#e03a2f'),
    rect(279, -6, 12, 12, '#ffcf3a', 'rx="3"'),
    many(9, i =>
      line(
        `M${92 + (i % 3) * 8} ${[-16, -24, 18, 26, -34, 34, -12, 14, -44][i]}l${12 + i * 2} ${[-14, -20, 12, 20, -18, 22, -26, 26, -12][i]}`,
        '#ffe0a0',
        3,
      ),
    ),
  )

  return (
    sky([0, '#3a9ad8'], [0.45, '#a8dcec'], [0.7, '#fff2c8']) +
    cloud(560, 110, 270, '#ffffff', '#a8c8ea', 3) +
    cloud(880, 80, 230, '#ffffff', '#a8c8ea', 6) +
    many(9, i => crown(i + 2, 300 + i * 84, 268 - (i % 3) * 10, 130, 130, i % 2 ? '#3f8a4a' : '#5a9c48')) +
    tent(920, 336, 118, '#e8483f', '#fff4dc') +
    // The stand with the throne, and a rope of pennants.
    rect(650, 320, 200, 30, '#a8683c') +
    many(14, i => rect(652 + i * 14.2, 320, 8, 24, i % 2 ? '#e8483f' : '#ffcf3a')) +
    group('translate(742 322) scale(.98)', lion) +
    line('M300 120Q520 210 760 130T1000 120', '#8a5a3a', 2) +
    many(14, i => {
      const x = 320 + i * 48,
        t = i / 13,
        y = 132 + Math.sin(t * Math.PI * 2) * 24 + 12
      return shape(`M${x} ${y}h24l-12 24Z`, ['#e8483f', '#ffcf3a', '#3f8ad0', '#5ab04a'][i % 4]!)
    }) +
    shape('M0 350Q500 326 960 346V540H0Z', linear(0, 330, 0, 540, [0, '#a8d05a'], [1, '#3f8a3f'])) +
    scatter(4, 90, r => {
      const y = 356 + r() * 170
      return line(
        `M${(r() * 960).toFixed()} ${y.toFixed()}q2-8 6-${(6 + r() * 9).toFixed()}`,
        r() < 0.5 ? '#d0e880' : '#2f7a3a',
        2,
        'opacity=".7"',
      )
    }) +
    group('translate(868 438) scale(.79)', bear) +
    group('translate(616 474)', fox) +
    grass(12, 528, 30, '#2f7a38', 120) +
    line('M104 420L44 560M210 420L284 560', '#7a4a30', 20) +
    round(
      { from: 220, sun: '#fff0b0', shade: '#3a1c50', lit: 0.2, dim: 0.3 },
      10,
      group('translate(184 268)', target),
    ) +
    glow(196, 262, 120, '#ffffff', 0.5) +
    group('translate(186 268) scale(.9)', arrows) +
    vignette(0.4, '#1a1440')
  )
}
