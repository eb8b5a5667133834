import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { round } from '../form.ts'
import { horse } from '../horse.ts'
import {
  blur,
  clip,
  cloud,
  dark,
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
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'

const noon: Lamp = { from: [-0.5, -0.86], rim: '#fffbe0', shade: '#3a2a6a', edge: 1, depth: 0.45 }
const clay = '#e8813f',
  black = '#2a1622'

/** The meander that runs round Greek pots, `size` high. */
const meander = (x: number, y: number, count: number, size: number, color: string) =>
  line(
    many(
      count,
      i =>
        `M${x + i * size * 1.25} ${y + size}v${-size}h${size}v${size * 0.75}h${-size * 0.55}v${-size * 0.36}M${x + i * size * 1.25 + size} ${y + size * 0.999}h${size * 0.25}`,
    ),
    color,
    size * 0.15,
  )

/** A column that lies: fluted shaft with drum joints, capital at each end; `l` long, `w` thick, its middle at 0, 0. */
const column = (l: number, w: number) =>
  lit(
    noon,
    2.4,
    rect(
      -l / 2,
      -w / 2,
      l,
      w,
      linear(0, -w / 2, 0, w / 2, [0, '#fffdf4'], [0.45, '#e8e0e8'], [1, '#9a8ab8']),
    ),
    many(2, i => {
      const s = i ? 1 : -1
      return (
        shape(
          soft(
            `${(s * l) / 2 - s * 6},${-w * 0.5}! ${(s * l) / 2 + s * 12},${-w * 0.72}! ${(s * l) / 2 + s * 12},${w * 0.72}! ${(s * l) / 2 - s * 6},${w * 0.5}!`,
          ),
          '#f4ecea',
        ) + rect((s * l) / 2 + (s > 0 ? 10 : -24), -w * 0.82, 14, w * 1.64, '#fffaf0', 'rx="2"')
      )
    }),
  ) +
  many(5, i =>
    line(
      `M${-l / 2 + 6} ${(i / 4 - 0.5) * w * 0.74}H${l / 2 - 6}`,
      '#8a7aa8',
      2,
      `opacity="${0.25 + i * 0.08}"`,
    ),
  ) +
  line(
    `M${-l / 6} ${-w / 2}q6 ${w / 2} 0 ${w}M${l / 6} ${-w / 2}q6 ${w / 2} 0 ${w}`,
    '#8a7aa8',
    2.4,
    'opacity=".6"',
  )

/** Under a blue noon a young hero with a red headband holds a marble column on one palm, his white winged horse on top of it; on the great clay vase beside him the painted singers come alive, and one steps out of the picture. */
export default function vaseComesAlive(): string {
  const skin = '#e8a070',
    leather = '#9a5434'

  // ---- the vase ----
  const jar = both(
      '30,-236! 66,-236! 64,-222 44,-206! 46,-160 96,-116 128,-44 124,40 92,126 58,176! 64,196! 0,196!',
    ),
    grip = (s: number) =>
      line(`M${s * 46}-190C${s * 120}-204 ${s * 132}-140 ${s * 98}-108`, clay, 17) +
      line(`M${s * 46}-193C${s * 118}-207 ${s * 130}-142 ${s * 98}-112`, light(clay, 0.4), 3)
  // ---- the singers, flat and black with scratched lines; 200 high, looking to the right ----
  const muse = (
    arms: string[],
    ink = black,
    scratch = clay,
    bun = '-18,-190 -8,-202 2,-200 -4,-186 -14,-176 -26,-180',
  ) =>
    shape(soft('-24,-4! -12,-10 4,-4 8,2! -24,2!') + soft('16,-6! 28,-12 42,-4 48,2! 16,2!'), ink) +
    limb(arms[0]!, [12, 9, 6], ink) +
    shape(soft(bun), ink) +
    shape(
      soft(
        '-12,-190 0,-199 12,-195 16,-187! 23,-176! 18,-174! 19,-170 17,-167! 14,-161 6,-160 4,-146! -8,-146! -10,-164 -15,-178',
      ),
      ink,
    ) +
    shape(
      soft(
        '-12,-152 8,-152 17,-138 12,-114 18,-88 32,-44 52,-8! 26,0 -6,-3 -40,-10! -26,-54 -16,-92 -12,-116 -19,-140',
      ),
      ink,
    ) +
    limb(arms[1]!, [12, 9, 6], ink) +
    line(
      'M-14-112Q0-106 13-112M-12-106Q-18-50-32-12M-6-106Q-8-50-14-8M1-106Q4-50 8-6M7-106Q16-50 28-6M11-106Q24-50 42-9M-11-148Q-2-130 12-142',
      scratch,
      1.8,
    ) +
    line('M-38-16Q-6-8 24-6T50-14', scratch, 3) +
    line('M-16-184Q0-192 15-188', scratch, 3) +
    shape(soft('4,-180! 9,-184 14,-180! 9,-177'), scratch) +
    oval(9.5, -180.4, 1.8, 1.8, ink) +
    line('M13-167H17', scratch, 1.6)
  const place = (x: number, k: number, art: string) =>
    group(`translate(${x} 50) scale(${k} ${Math.abs(k)})`, art)
  const frieze =
    place(-92, 0.78, muse(['-8,-142 -34,-166 -30,-206', '8,-140 36,-150 44,-190'])) +
    place(
      -36,
      0.8,
      muse(
        ['-8,-142 -36,-126 -50,-150', '8,-140 38,-132 62,-156'],
        black,
        clay,
        '-10,-200 4,-204 -6,-180 -16,-150 -26,-120 -34,-140 -28,-180',
      ),
    ) +
    // An empty place is left where the third one stood.
    place(22, 0.8, muse(['-8,-142 -34,-160 -40,-200', '8,-140 36,-150 50,-186'], light(clay, 0.42), clay)) +
    place(
      96,
      -0.78,
      muse(
        ['-8,-142 -34,-120 -60,-134', '8,-140 40,-146 54,-182'],
        black,
        clay,
        '-20,-196 -4,-208 8,-202 2,-190 -14,-172 -28,-176',
      ),
    )
  const vase =
    blur(10, oval(40, 196, 150, 20, '#2a1a4a', 'opacity=".5"')) +
    lit(noon, 3, grip(-1), grip(1)) +
    round(
      { from: 215, sun: '#fff0b8', shade: '#6a2440', lit: 0.6, dim: 0.65 },
      26,
      shape(jar, clay),
      clip(
        jar,
        rect(-140, -240, 280, 36, black),
        meander(-70, -196, 7, 18, black),
        rect(-140, -168, 280, 10, black),
        many(17, i => shape(`M${-130 + i * 16} -128q8-26 16 0Z`, black)),
        rect(-140, -128, 280, 9, black),
        rect(-140, 52, 280, 9, black),
        meander(-136, 70, 12, 20, black),
        rect(-140, 100, 280, 8, black),
        many(11, i => shape(`M${-110 + i * 20} 198L${-100 + i * 20} 116L${-90 + i * 20} 198Z`, black)),
        frieze,
      ),
    )
  // ---- the hero from behind ----
  const hero =
    blur(7, oval(10, 2, 110, 12, '#2a1a4a', 'opacity=".5"')) +
    // Cape in the wind.
    lit(
      noon,
      2.6,
      shape(
        soft('-58,-268! 40,-262! 60,-190 120,-120 176,-70! 140,-62 110,-28! 60,-60 20,-100 -10,-160'),
        linear(0, -260, 120, -40, [0, '#3f7ae0'], [1, '#1f3f9a']),
      ),
    ) +
    line('M10-240Q50-140 150-70M-20-230Q30-120 108-36', '#14307a', 3, 'opacity=".6"') +
    lit(
      noon,
      2.6,
      limb('-24,-126 -44,-72 -40,-14', [46, 34, 17], skin),
      limb('26,-126 50,-72 50,-14', [46, 34, 17], skin),
      shape(
        soft('-56,-2! -52,-20 -30,-20 -26,-2 -30,3! -60,3!') + soft('36,-2! 40,-20 62,-20 66,-2 72,3! 38,3!'),
        leather,
      ),
    ) +
    line('M-52-30L-28-36M-54-44L-28-50M40-30L64-36M40-44L66-50', leather, 5) +
    lit(
      noon,
      2,
      ...[-5, -3, -1, 1, 3, 5].map(i =>
        shape(
          soft(
            `${i * 8.6 - 9},-156! ${i * 8.6 + 9},-156! ${i * 11 + 11},-98! ${i * 11},-92 ${i * 11 - 11},-98!`,
          ),
          i % 4 === 1 ? '#b8683c' : leather,
        ),
      ),
    ) +
    lit(
      noon,
      2.6,
      // One arm high, the other fist on the hip.
      limb('-66,-252 -122,-208 -62,-166', [44, 36, 24], skin),
      limb('60,-256 112,-306 92,-374', [48, 44, 25], skin),
      shape(
        soft('-34,-150! -44,-196 -82,-246 -66,-276 -20,-288 20,-288 66,-276 82,-246 44,-196 36,-150!'),
        linear(0, -290, 0, -150, [0, '#c87444'], [1, '#7a3c34']),
      ),
      shape(soft('-38,-166! 38,-166! 38,-148! -38,-148!'), '#f0b83a'),
    ) +
    line(
      'M0-270V-170M-40-250Q-20-232-4-244M40-250Q20-232 4-244M-34-206Q-16-196-4-204M34-206Q16-196 4-204',
      dark(leather, 0.5),
      3,
      'opacity=".55"',
    ) +
    line('M-112-190L-96-176M88-352L112-346', '#f0b83a', 15) +
    lit(
      noon,
      2.2,
      shape(soft('-16,-300! 16,-300! 20,-280 -20,-280'), dark(skin, 0.15)),
      oval(-32, -322, 6, 9, skin),
      oval(32, -322, 6, 9, skin),
      shape(
        soft(
          '-32,-318 -34,-346 -14,-366 -2,-362! 10,-374 24,-362 36,-342 32,-316 20,-298! 8,-304 0,-294! -10,-304 -22,-298!',
        ),
        '#c8602f',
      ),
      shape(soft('-35,-336! 0,-330 36,-338! 35,-324! 0,-317 -33,-322!'), '#e02f34'),
      shape(soft('-30,-332! -52,-324 -66,-334 -88,-318! -62,-316 -50,-312 -32,-322!'), '#e02f34'),
    ) +
    // Palm bent back under the load.
    lit(noon, 1.6, shape(soft('62,-394! 126,-394! 114,-378 102,-366 82,-366 70,-378'), skin))

  // ---- the horse: wings folded like a duck ----
  const feather = (i: number, c: string) =>
    shape(
      ribbon(
        points(`${10 - i * 3},-118 ${-6 - i * 9},${-176 + i * 5} ${-30 - i * 13},${-232 + i * 14}`),
        [14, 24, 4],
        14,
        true,
      ),
      c,
    )
  const steed = horse(0, 0, 88, '#fffaf4', {
    lamp: noon,
    mane: '#2c3aa8',
    air: true,
    tack: lit(
      noon,
      2,
      many(8, i => feather(7 - i, i % 2 ? '#dfe8ff' : '#ffffff')),
      shape(soft('26,-116 18,-142 2,-156 -14,-146 -20,-124 0,-104'), '#ffffff'),
    ),
  })

  return (
    sky([0, '#2a78d8'], [0.5, '#7ac4f0'], [0.72, '#e0f4f0']) +
    // Home of the gods on its cloud.
    glow(826, 240, 210, '#fff6c8', 0.8) +
    cloud(826, 322, 330, '#ffffff', '#a8b8e8', 4) +
    group(
      'translate(826 238)',
      shape('M-50-8L0-32L50-8Z', '#ffe6a0'),
      rect(-46, -8, 92, 6, '#fff4cc'),
      many(6, i => rect(-42 + i * 15.6, -2, 7, 34, '#ffefbc')),
      rect(-52, 32, 104, 6, '#ffe6a0'),
    ) +
    cloud(866, 326, 190, '#ffffff', '#c8cff0', 9) +
    ridge(6, 352, 50, '#7a9ac8', '#a8c8d8') +
    sea(346, '#3fa8d0', '#2a78b8', '#ffffff', 640, 4, 120) +
    // A terrace of marble, broken columns along its edge.
    shape('M0 420L960 404V540H0Z', linear(0, 404, 0, 540, [0, '#fff4dc'], [1, '#d8a88a'])) +
    line(
      'M0 452L960 438M0 498L960 486M210 418L150 540M420 414L410 540M640 410L690 540M850 406L960 520',
      '#b8806a',
      2.4,
      'opacity=".6"',
    ) +
    many(3, i => {
      const [x, h] = [
        [700, 60],
        [790, 104],
        [884, 44],
      ][i] as [number, number]
      return (
        lit(
          noon,
          2,
          rect(x - 20, 412 - h, 40, h, linear(x - 20, 0, x + 20, 0, [0, '#ffffff'], [1, '#b0a0c8'])),
          rect(x - 27, 408, 54, 12, '#f4ecea'),
        ) +
        line(
          `M${x - 9} ${414 - h}V404M${x} ${414 - h}V404M${x + 9} ${414 - h}V404`,
          '#9a8ab8',
          2,
          'opacity=".5"',
        )
      )
    }) +
    group('translate(184 296) scale(1.04)', vase) +
    group(
      'translate(352 502) rotate(7) scale(1.14)',
      blur(6, oval(6, 2, 70, 9, '#2a1a4a', 'opacity=".45"')),
      lit(
        { ...noon, rim: '#ffb070', depth: 0 },
        1.6,
        muse(['-8,-142 -36,-160 -40,-204', '8,-140 40,-152 56,-194']),
      ),
    ) +
    group('translate(578 512) scale(.83)', hero) +
    group('translate(652 167) rotate(-3)', column(430, 40), group('translate(10 -20)', steed)) +
    // Notes of their song.
    many(4, i => {
      const [x, y, k] = [
        [330, 96, 1],
        [392, 62, 0.8],
        [300, 40, 0.7],
        [436, 120, 0.7],
      ][i] as [number, number, number]
      return group(
        `translate(${x} ${y}) rotate(${i * 9 - 16}) scale(${k})`,
        line('M8 0V-34L28-40V-8', black, 5),
        oval(1, 0, 9, 7, black),
        oval(21, -8, 9, 7, black),
      )
    }) +
    vignette(0.35, '#1a1a5a')
  )
}
