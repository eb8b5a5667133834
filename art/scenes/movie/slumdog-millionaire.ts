import { pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'

const studio: Glow = { from: 350, sun: '#8ad0ff', shade: '#060a2c', lit: 0.9, dim: 0.5 }

/** A young man from the side, looking to the right, from his curls down to the shoulders. */
const profile = soft(
  '250,92 292,62 350,58 406,74 448,104 466,142! 462,166 466,186 460,206! 478,232 500,262 504,276 480,286! 486,298 494,308 478,317! 490,328 488,342 474,350! 482,368 476,392 450,402 408,392 380,384! 372,420 384,456! 470,480 560,520 600,580! 20,580! 40,520 100,484 190,456! 214,420 206,370 186,330 166,270 164,200 186,136',
)
const curls = soft(
  '222,306! 198,300 178,288 166,264 168,232 154,204 162,172 160,140 180,120 188,92 216,78 236,54 268,52 296,34 328,40 360,30 390,44 422,48 442,72 466,86 470,112 480,132 464,146! 448,126 428,132 408,122 392,138 374,140! 366,166 352,182 350,212 340,232! 326,212 300,206 278,222 270,250 272,268! 262,292 244,304',
)
const ear = soft('288,226 310,214 330,228 330,256 314,282 298,292 286,276 280,250')

/** What he has lived through: tin roofs in the evening sun, a train, a girl in yellow on the platform. */
function memories(): string {
  const r = dice(2008),
    tin = ['#c8583c', '#3a8a9a', '#e0a04a', '#8a5a6a', '#5a9a7a', '#b8483c', '#d8c090']
  const shack = (x: number, y: number, w: number, h: number, i: number) =>
    rect(x, y - h, w, h, dark(tin[i % 7]!, 0.3)) +
    shape(
      `M${x - 6} ${y - h + 4}L${x + 4} ${y - h - 15}H${x + w - 4}L${x + w + 6} ${y - h + 4}Z`,
      tin[(i * 3 + 1) % 7]!,
    ) +
    many(Math.floor(w / 9), k =>
      line(`M${x + 4 + k * 9} ${y - h - 13}l-2 15`, '#5a2c34', 1.4, 'opacity=".5"'),
    ) +
    rect(x + w * 0.2, y - h * 0.66, w * 0.22, h * 0.36, r() < 0.6 ? '#ffe07a' : '#4a2434') +
    rect(x + w * 0.6, y - h * 0.7, w * 0.2, h * 0.7, '#3a1c30')
  return (
    rect(0, 0, 640, 600, linear(0, 20, 0, 330, [0, '#f0582c'], [0.5, '#ffa03a'], [1, '#ffe08a'])) +
    glow(390, 190, 260, '#fff6b0', 0.9) +
    oval(390, 190, 40, 40, '#fffbe0') +
    // Domes and chimneys in the haze, kites above.
    shape('M150 300V210h10v-30h8v30h10v30q30-44 60 0v-40h8v40h40v30Z', '#d8703c', 'opacity=".8"') +
    shape('M420 300V224q24-40 48 0V300Z', '#e08a44', 'opacity=".8"') +
    many(2, i =>
      group(
        `translate(${230 + i * 100} ${130 - i * 26})`,
        shape('M0 0L14 16L0 36L-14 16Z', i ? '#2a7ac8' : '#d8283c'),
        line('M0 36q10 30-6 60', '#8a3030', 1.4),
      ),
    ) +
    many(8, i => shack(130 + i * 46, 312, 44, 36 + r() * 34, i)) +
    many(7, i => shack(110 + i * 58, 352, 56, 40 + r() * 24, i + 3)) +
    // The train.
    round(
      { from: 270, sun: '#ffe0a0', shade: '#3a1434', lit: 0.7, dim: 0.7 },
      5,
      shape('M40 340L620 318V410L40 446Z', '#8a2c3c'),
    ) +
    shape('M40 354L620 331V338L40 362Z', '#ffd05a') +
    many(11, i =>
      shape(`M${52 + i * 50} ${372 - i * 1.9}l32-1.2v26l-32 1.8Z`, i % 4 === 2 ? '#5a1c34' : '#ffe49a'),
    ) +
    shape('M0 452L640 404V600H0Z', linear(0, 410, 0, 560, [0, '#e8b070'], [1, '#a85a48'])) +
    line('M0 462L640 414', '#fff0c0', 5) +
    line(
      `${many(12, i => `M${-200 + i * 90} 560L${150 + i * 40} ${450 - i * 3}`)}M0 500L640 452M0 545L640 500`,
      '#8a4444',
      2,
      'opacity=".5"',
    ) +
    blur(5, shape('M286 486L330 482L220 560H110Z', '#5a2440', 'opacity=".55"'))
  )
}

/** In the blue light of a quiz studio a young man in profile thinks about the answer; his head is filled with what he has lived through: tin roofs, a train, a girl with a yellow scarf. */
export default function answersFromLife(): string {
  const r = dice(211),
    warm = { from: [0.5, -0.8] as [number, number], rim: '#fff0b0', shade: '#5a1c34', depth: 0.5 }
  const girl = figure(300, 486, 190, pose(-2, [-12, -4], [40, 120], [-5, -2], [6, 2]), {
    lamp: warm,
    flip: true,
    skin: '#a8683c',
    hair: '#2a1420',
    style: 'long',
    turn: 0.5,
    mood: 'smile',
    top: '#e8702c',
    sleeves: 'short',
    legs: '#c8484a',
    skirt: ['#e8702c', 16, 11, 2],
    waist: 0.86,
    behind: shape(soft('-6,2! -20,6 -40,-2 -62,10 -84,2! -80,20 -58,26 -36,16 -16,20 -2,14!'), '#ffd81c'),
    chest: shape(soft('-7,-1! 0,6 7,-1! 9,4 2,12 -6,9!'), '#ffd81c'),
  })
  // ---- four answers; each is a thing he has come across ----
  const answer = (i: number, icon: string) => {
    const y = 92 + i * 104,
      lit = i === 2,
      plate = `M600 ${y}L632 ${y - 38}H890L922 ${y}L890 ${y + 38}H632Z`
    return (
      line(`M540 ${y}H600M922 ${y}H980`, lit ? '#ffd05a' : '#6ab8ff', 4) +
      (lit ? glow(760, y, 240, '#ffb02c', 0.6) : '') +
      shape(
        plate,
        lit
          ? linear(0, y - 38, 0, y + 38, [0, '#ffe08a'], [0.5, '#ff9a1c'], [1, '#d8601c'])
          : linear(0, y - 38, 0, y + 38, [0, '#2c4ab0'], [0.5, '#0c1650'], [1, '#1c2c80']),
      ) +
      line(plate, lit ? '#fff6d0' : '#8ad0ff', 4) +
      shape(`M644 ${y}l12-13l12 13l-12 13Z`, lit ? '#ffffff' : '#ffb02c') +
      group(`translate(786 ${y})`, icon)
    )
  }
  const ink = '#ffffff',
    icons = [
      // A bow with its arrow.
      line('M-40 22Q0-46 40 22', ink, 6) +
        line('M-40 22H40', ink, 2) +
        line('M0 28V-26M-8-16L0-28L8-16', ink, 4),
      // A revolver.
      shape('M-46-16H44V-4H2Q0 8-12 8L-20 28H-42L-32 2Q-46-2-46-16Z', ink) + oval(-8, -8, 9, 7, '#1c2c80'),
      // A banknote.
      group(
        'rotate(-5)',
        rect(-52, -23, 104, 46, '#4a9a5a', 'rx="4"'),
        rect(-46, -17, 92, 34, '#b8e8a8', 'rx="3"'),
        oval(0, 0, 13, 15, '#4a9a5a'),
        oval(0, -3, 5, 6, '#e8ffd8'),
        shape('M-8 12Q0 0 8 12Z', '#e8ffd8'),
      ),
      // A cricket bat and its ball.
      group('rotate(-24)', rect(-18, -8, 62, 17, ink, 'rx="6"'), line('M-46 0H-18', ink, 7)) +
        oval(38, 16, 9, 9, '#ff5a5a'),
    ]
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#060a3c'], [0.6, '#1430a0'], [1, '#0a1250'])) +
    many(7, i =>
      beam([120 + i * 130, -20], [480 + (i - 3) * 300, 620], 16, 130, i % 2 ? '#4ab0ff' : '#8a6aff', 0.5, 8),
    ) +
    many(
      4,
      i =>
        `<ellipse cx="330" cy="300" rx="${250 + i * 70}" ry="${250 + i * 70}" fill="none" stroke="#5ac0ff" stroke-width="${5 - i}" opacity="${0.6 - i * 0.12}"/>`,
    ) +
    glow(330, 260, 420, '#4a9aff', 0.6) +
    icons.map((icon, i) => answer(i, icon)).join('') +
    // ---- the man ----
    clip(profile, memories(), girl) +
    line(profile, '#8ad8ff', 5, 'opacity=".9"') +
    shape(ear, '#ff9a4a', 'opacity=".5"') +
    line(ear, '#fff0c0', 4) +
    line('M296 238Q314 228 316 246Q316 260 304 264', '#fff0c0', 3) +
    round(studio, 12, shape(curls, '#1a1030')) +
    many(46, () =>
      group(
        `translate(${r() * 960} ${r() * 540}) rotate(${r() * 180})`,
        rect(-5, -2.4, 10, 5, r() < 0.6 ? '#ffd05a' : '#ffffff', 'opacity=".8"'),
      ),
    ) +
    vignette(0.45, '#02041c')
  )
}
