import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  foliage,
  glow,
  group,
  H,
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
  W,
} from '../kit.ts'
import { eye, scatter } from '../toon.ts'

const noon: Lamp = { from: [-0.5, -0.86], rim: '#fffbe0', shade: '#2c3a8a', edge: 0.9, depth: 0.4 }
const high: Glow = { from: 240, sun: '#fff8d8', shade: '#3a3a94', lit: 0.7, dim: 0.65 }

/** Down a slide that winds from a tall lookout tower come three puppies in uniform, paws up: one with a red fire helmet, one with a yellow hard hat, one with a blue police cap; at the foot wait a fire engine and a digger of their size. */
export default function downTheSlide(): string {
  /** A puppy that sits facing us, soles first, its seat at 0, 0 and 230 high. */
  const pup = (o: {
    fur: string
    face: string
    ear: string
    vest: string
    hat: string
    spots?: string
    wide?: number
    upright?: boolean
    arms: [string, string]
  }) => {
    const w = o.wide ?? 1,
      ear = (s: number) =>
        o.upright
          ? shape(
              soft(`${s * 24},-216! ${s * 50},-262 ${s * 70},-268! ${s * 74},-222 ${s * 60},-186!`),
              o.ear,
            )
          : shape(
              soft(
                `${s * 44},-212 ${s * 76},-214 ${s * 98},-180 ${s * 96},-142 ${s * 80},-132 ${s * 64},-158`,
              ),
              o.ear,
            )
    const head = soft(
      `${-68 * w},-168 -58,-214 0,-234 58,-214 ${68 * w},-168 ${56 * w},-128 28,-106 0,-102 -28,-106 ${-56 * w},-128`,
    )
    const paw = (s: number) =>
      round(high, 6, limb(`${s * 34},-24 ${s * 58},-10`, [44, 48], o.fur), oval(s * 62, -2, 31, 34, o.face)) +
      oval(s * 62, 8, 14, 12, '#4a3048') +
      [-17, 0, 17].map(d => oval(s * 62 + d, -13 - (d ? 0 : 6), 6.4, 7.4, '#4a3048')).join('')
    return (
      round(high, 7, limb('40,10 84,-4 104,-40', [18, 15, 8], o.fur)) +
      round(high, 8, ...o.arms.map(d => limb(d, [34, 31, 34], o.fur))) +
      round(high, 12, shape(soft('-50,-4 -60,-60 -42,-112 42,-112 60,-60 50,-4 0,10'), o.vest)) +
      line('M0-100V4', dark(o.vest, 0.4), 3) +
      shape(soft('-46,-106! 0,-84 46,-106! 42,-92 0,-70 -42,-92'), light(o.vest, 0.5)) +
      // A round tag with the print of a paw.
      lit(noon, 2, oval(0, -66, 19, 19, '#ffd04a')) +
      oval(0, -61, 7.4, 6, '#8a4a20') +
      [-8, 0, 8].map(d => oval(d, -72 - (d ? 0 : 3), 3.2, 4, '#8a4a20')).join('') +
      round(high, 7, ear(-1), ear(1)) +
      round(high, 12, shape(head, o.fur)) +
      clip(head, o.spots ?? '') +
      shape(
        soft(`${-46 * w},-136 -26,-160 0,-168 26,-160 ${46 * w},-136 ${34 * w},-110 0,-102 ${-34 * w},-110`),
        o.face,
      ) +
      shape(soft('-24,-132! 0,-126 24,-132! 17,-106 0,-98 -17,-106'), '#6a1c38') +
      shape(soft('-11,-114 0,-120 11,-114 8,-98 0,-92 -8,-98'), '#ff7a94') +
      line('M-26-134Q-12-126 0-138Q12-126 26-134', dark(o.face, 0.55), 3) +
      shape(soft('-13,-156 0,-160 13,-156 8,-144 0,-140 -8,-144'), '#2a1c30') +
      oval(-4, -154, 4, 2, '#fff', 'opacity=".7"') +
      eye(-27, -180, 16, 0.2, 0.2, '#3a2a4a', 0.64) +
      eye(27, -180, 16, -0.2, 0.2, '#3a2a4a', 0.64) +
      o.hat +
      paw(-1) +
      paw(1)
    )
  }
  const hats = {
    fire:
      round(
        high,
        7,
        shape(soft('-62,-206! -58,-250 -28,-274 28,-274 58,-250 62,-206! 0,-220'), '#e8303a'),
        shape(soft('-88,-204 -60,-220 0,-228 60,-220 88,-204 50,-200 0,-206 -50,-200'), '#f04048'),
      ) +
      round(high, 4, shape(soft('-6,-278! 6,-278! 9,-226! -9,-226!'), '#c81c34')) +
      lit(noon, 1.6, shape(soft('-20,-258! 0,-266 20,-258! 18,-232 0,-218 -18,-232'), '#ffd04a')) +
      shape(soft('0,-256 8,-242 6,-230 0,-226 -6,-230 -8,-242'), '#e8502f'),
    hard:
      round(
        high,
        8,
        shape(soft('-64,-204! -62,-244 -32,-272 32,-272 62,-244 64,-204! 0,-218'), '#ffc42a'),
        shape(soft('-78,-202 -50,-216 0,-222 50,-216 78,-202 50,-196 0,-204 -50,-196'), '#ffd24a'),
      ) + round(high, 4, shape(soft('-12,-278! 12,-278! 15,-222! -15,-222!'), '#ffe07a')),
    police:
      round(
        high,
        7,
        shape(soft('-64,-234 -72,-258 -30,-276 30,-276 72,-258 64,-234 0,-228'), '#2f62d8'),
        shape(soft('-56,-212! -60,-240! 0,-232 60,-240! 56,-212! 0,-222'), '#1c3f9c'),
      ) +
      shape(soft('-52,-210! 0,-222 52,-210! 40,-198 0,-204 -40,-198'), '#1a1f40') +
      lit(
        noon,
        1.4,
        shape('M0-266L5-255L16-254L8-246L10-235L0-241L-10-235L-8-246L-16-254L-5-255Z', '#ffd04a'),
      ),
  }
  const dot = (x: number, y: number, a: number, b = a) => oval(x, y, a, b, '#2f2a44')
  const fireDog = pup({
    fur: '#fbf6f0',
    face: '#ffffff',
    ear: '#2f2a44',
    vest: '#e8303a',
    hat: hats.fire,
    spots:
      dot(-54, -150, 11, 9) +
      dot(52, -190, 20, 24) +
      dot(-34, -118, 8) +
      dot(40, -120, 7) +
      dot(0, -200, 8, 6),
    arms: ['-44,-92 -92,-124 -112,-176', '44,-92 92,-124 112,-176'],
  })
  const digger = pup({
    fur: '#c88a54',
    face: '#fff0dc',
    ear: '#a8683a',
    vest: '#ffb42a',
    hat: hats.hard,
    wide: 1.16,
    arms: ['-44,-92 -88,-78 -110,-112', '44,-92 94,-120 116,-170'],
  })
  const police = pup({
    fur: '#a8683c',
    face: '#f4d0a0',
    ear: '#6a3f34',
    vest: '#2f62d8',
    hat: hats.police,
    upright: true,
    arms: ['-44,-92 -92,-124 -104,-180', '44,-92 92,-112 112,-160'],
  })

  // ---- the tower: a mast with a glass ring on top, high over the bay ----
  const tower = group(
    'translate(726 300)',
    lit(
      noon,
      3,
      shape(
        'M-30 60L-17-150H17L30 60Z',
        linear(-30, 0, 30, 0, [0, '#ffffff'], [0.5, '#d8e4f8'], [1, '#8a9ad0']),
      ),
    ),
    many(4, i =>
      shape(
        `M${-28 + i * 3} ${36 - i * 50}H${28 - i * 3}L${27 - i * 3} ${16 - i * 50}H${-27 + i * 3}Z`,
        '#e8384a',
      ),
    ),
    lit(noon, 3, shape(soft('-96,-176! -74,-146 0,-134 74,-146 96,-176!'), '#3a7ae0')),
    shape(
      'M-88-176L-78-222H78L88-176Z',
      linear(-88, 0, 88, 0, [0, '#d8fbff'], [0.4, '#7ad4f4'], [1, '#3a8ad0']),
    ),
    line('M-50-176L-46-222M-16-176V-222M16-176V-222M50-176L46-222', '#ffffff', 4),
    shape('M-74-184L-52-216H-36L-58-184Z', '#ffffff', 'opacity=".6"'),
    lit(noon, 3, shape(soft('-104,-168! 0,-158 104,-168! 104,-182! 0,-172 -104,-182!'), '#ffd04a')),
    lit(noon, 3, shape(soft('-92,-222! -60,-246 0,-254 60,-246 92,-222! 0,-214'), '#e8384a')),
    // A periscope looks out over everything.
    lit(noon, 2, limb('0,-250 0,-276 24,-276', [15, 15, 17], '#5a6ab0')) + oval(32, -276, 6, 8, '#bff4ff'),
  )

  // ---- the slide: from the tower in two bends to our feet ----
  const way = points('706,176 560,184 390,196 290,232 360,284 530,306 664,352 676,430 580,500 440,630'),
    sizes = [18, 26, 40, 58, 66, 82, 116, 170, 260, 420]
  const slide =
    blur(9, group('translate(22 26)', shape(ribbon(way, sizes, 60), '#1f5a5a', 'opacity=".4"'))) +
    shape(
      ribbon(
        way,
        sizes.map(s => s * 1.16),
        60,
      ),
      linear(0, 170, 0, H, [0, '#c81c3c'], [1, '#f0404a']),
    ) +
    shape(
      ribbon(
        way,
        sizes.map(s => s * 1.05),
        60,
      ),
      '#ff8a7a',
    ) +
    shape(
      ribbon(
        way,
        sizes.map(s => s * 0.96),
        60,
      ),
      linear(0, 170, 0, H, [0, '#ffb02a'], [1, '#ffd84a']),
    ) +
    shape(
      ribbon(
        way,
        sizes.map(s => s * 0.5),
        60,
      ),
      '#ffe88a',
      'opacity=".55"',
    )

  // ---- vehicles, cut by the edge of the picture ----
  const wheel = (x: number, y: number, r: number) =>
    round(high, 6, oval(x, y, r, r, '#2a2844')) +
    oval(x, y, r * 0.55, r * 0.55, '#d8e0f4') +
    oval(x, y, r * 0.24, r * 0.24, '#6a78a8')
  const engine =
    blur(6, oval(120, 518, 170, 14, '#1f5a4a', 'opacity=".5"')) +
    round(high, 9, shape(soft('-30,340! 150,336! 196,350 214,420! 236,436 240,500! -30,504!'), '#e8303a')) +
    shape(
      soft('104,352! 152,350 180,358 194,412! 104,414!'),
      linear(104, 350, 190, 414, [0, '#d8fbff'], [1, '#5aa4dc']),
    ) +
    shape('M118 352H140L122 412H104Z', '#ffffff', 'opacity=".5"') +
    rect(-30, 440, 266, 11, '#ffffff') +
    rect(-20, 356, 104, 56, '#b81c34', 'rx="8"') +
    many(4, i => line(`M-14 ${368 + i * 11}H78`, '#ff8a80', 3)) +
    round(high, 4, shape(soft('138,338! 142,316 166,316 170,338!'), '#4ab8ff')) +
    glow(154, 322, 50, '#6ad0ff', 0.7) +
    // The ladder.
    group(
      'translate(-10 330) rotate(-9)',
      line(`M-20 0H190M-20 18H190${many(10, i => `M${-10 + i * 22} 0V18`)}`, '#e8eef8', 6),
    ) +
    oval(226, 458, 8, 12, '#fff6c0') +
    wheel(60, 500, 34) +
    wheel(182, 500, 34)
  const excavator =
    blur(6, oval(850, 520, 150, 14, '#1f5a4a', 'opacity=".5"')) +
    round(high, 9, shape(soft('826,394! 838,338 940,334! 990,340! 990,500! 806,500! 800,440!'), '#ffb42a')) +
    shape(
      soft('850,350! 930,348! 934,414! 842,414!'),
      linear(850, 350, 930, 414, [0, '#d8fbff'], [1, '#5aa4dc']),
    ) +
    shape('M868 350H886L866 414H848Z', '#ffffff', 'opacity=".5"') +
    round(high, 6, limb('820,450 762,424 716,462', [21, 19, 17], '#f09a1c')) +
    round(high, 6, shape(soft('734,440! 690,444 672,484 676,512! 740,514!'), '#8a94b8')) +
    many(4, i => shape(`M${676 + i * 16} 510h11l-5 13Z`, '#e8eef8')) +
    wheel(846, 496, 36) +
    wheel(940, 496, 36)
  return (
    sky([0, '#2a8af0'], [0.5, '#8ad4ff'], [0.7, '#e4faff']) +
    cloud(180, 130, 320, '#ffffff', '#a8d0f4', 3) +
    cloud(520, 76, 170, '#ffffff', '#a8d0f4', 6) +
    ridge(5, 296, 50, '#7ab8d8', '#8ad0c0') +
    rect(0, 290, W, 40, linear(0, 290, 0, 330, [0, '#3aa4e0'], [1, '#8ae0f0'])) +
    scatter(3, 16, r => rect(40 + r() * 400, 296 + r() * 24, 10 + r() * 30, 2, '#ffffff', 'opacity=".8"')) +
    shape(
      soft('-20,330! 200,322 420,336 600,304 740,292 980,318! 980,570! -20,570!'),
      linear(0, 300, 0, H, [0, '#a8e46a'], [0.5, '#5cc45a'], [1, '#2f9a58']),
    ) +
    foliage(64, 330, 70, 34, '#4fb458', 3) +
    foliage(892, 312, 70, 36, '#4fb458', 5) +
    tower +
    slide +
    group('translate(300 250) scale(.46)', police) +
    group('translate(654 402) scale(.66)', digger) +
    engine +
    excavator +
    blur(6, oval(440, 514, 110, 14, '#b8601c', 'opacity=".55"')) +
    group('translate(440 494) scale(.98)', fireDog) +
    vignette(0.25, '#1c2a7a')
  )
}
