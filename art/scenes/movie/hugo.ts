import { pinch } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, heads, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  skyline,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { both, cog } from '../props.ts'

/** A candle below on the right; the moon shines through the clock behind. */
const candle: Glow = { from: 25, sun: '#ffe2a0', shade: '#100c34', lit: 0.9, dim: 0.95 },
  brass = '#c8923c',
  steel = '#b8b4bc'

/** A metal limb between two points: a shell that swells in its middle, a joint at each end. */
const shell = (from: Pt, to: Pt, w: number, c = brass) => {
  const at = (t: number): Pt => [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t]
  return (
    round(
      candle,
      w * 0.2,
      shape(ribbon([at(0), at(0.3), at(0.7), at(1)], [w * 0.7, w, w * 0.9, w * 0.6], 16), c),
    ) +
    round(
      candle,
      w * 0.14,
      oval(...(from as [number, number]), w * 0.44, w * 0.44, light(c, 0.15)),
      oval(...(to as [number, number]), w * 0.36, w * 0.36, light(c, 0.15)),
    ) +
    oval(...(from as [number, number]), w * 0.13, w * 0.13, dark(c, 0.6)) +
    oval(...(to as [number, number]), w * 0.11, w * 0.11, dark(c, 0.6))
  )
}
const finger = (at: string, w: number) =>
  points(at)
    .slice(1)
    .map((p, i) => shell(points(at)[i]!, p, w * (1 - i * 0.12), steel))
    .join('')

/** The metal man's head from the side, looking to the right, 106 high like `heads`. */
function face(): string {
  const skull = soft(heads.man)
  return (
    round(candle, 6, shape(skull, steel)) +
    clip(
      skull,
      // Seams and screws; the neck is open and shows its rods.
      line('M-50-26Q-4-34 34-26M8-54Q0-20 2 22Q4 40 24 56M2 22Q-22 30-40 30', '#3a3448', 1.7, 'opacity=".8"'),
      rect(-60, 54, 130, 40, '#14102c'),
      many(5, i => round(candle, 2, rect(-38 + i * 11, 50, 6, 44, brass))),
    ) +
    many(9, i =>
      oval(
        [-44, -30, -14, 6, 24, 5, 8, -10, -32][i]!,
        [-22, -27, -30, -30, -26, -10, 10, 27, 27][i]!,
        1.4,
        1.4,
        '#3a3448',
      ),
    ) +
    shape(soft('18,-6! 25,-13 35,-11! 36,-3 28,0'), '#14102c') +
    oval(31, -6, 3.6, 4.6, '#7ad8ff') +
    oval(30, -8, 1.2, 1.3, '#ffffff') +
    glow(31, -6, 11, '#7ad8ff', 0.8) +
    line('M16-17Q27-23 37-17M42 27L27 26', '#3a3448', 2) +
    line('M26 26L20 46', '#3a3448', 1.4) +
    group('translate(-10 4) scale(.1)', cog(0, 0, 120, 14, brass, { thick: 10 }))
  )
}

/** Behind the glass of a station clock at night a metal man draws by himself: a moon with a rocket in its eye. A boy's fingers hold the heart-shaped key that has woken him. */
export default function whatTheMachineRemembers(): string {
  const r = dice(1931)
  // ---- the clock from inside, Paris beyond ----
  const [cx, cy] = [520, 210],
    ring = (d: number, w: number, c: string) =>
      `<circle cx="${cx}" cy="${cy}" r="${d}" fill="none" stroke="${c}" stroke-width="${w}"/>`,
    numerals = ['XII', 'XI', 'X', 'IX', 'VIII', 'VII', 'VI', 'V', 'IV', 'III', 'II', 'I'],
    strokes: Record<string, string> = { X: 'M-7-16L7 16M7-16L-7 16', V: 'M-8-16L0 16L8-16', I: 'M0-16V16' }
  const clock =
    rect(0, 0, W, H, '#100c2c') +
    clip(
      `M${cx - 350} ${cy}a350 350 0 1 0 700 0a350 350 0 1 0 -700 0Z`,
      rect(0, 0, W, H, linear(0, 0, 0, 420, [0, '#1c3a86'], [0.6, '#5a8ad0'], [1, '#c8d8f4'])),
      stars(7, 120, 260),
      glow(640, 90, 200, '#f4f8ff', 0.8) + oval(640, 90, 34, 34, '#fffdf0'),
      rect(0, 400, W, 140, '#2a3a7a'),
      skyline(8, 404, 70, '#2a3a7a', '#ffd890', 0.9),
      shape('M452 420Q474 330 480 210H486Q492 330 514 420H500Q483 384 466 420Z', '#223068') +
        line('M468 366H498M474 318H492', '#223068', 6),
    ) +
    ring(352, 26, '#1c1440') +
    ring(338, 3, '#8ab0e8') +
    ring(236, 4, '#1c1440') +
    numerals
      .map((n, i) =>
        group(
          `translate(${cx} ${cy}) rotate(${i * 30}) translate(0 -286)`,
          [...n]
            .map((c, k) =>
              line(
                strokes[c]!,
                '#1c1440',
                6,
                `transform="translate(${((k - (n.length - 1) / 2) * 19).toFixed(1)} 0) scale(-1 1)"`,
              ),
            )
            .join(''),
        ),
      )
      .join('') +
    group(`translate(${cx} ${cy}) rotate(-52)`, shape('M-7 40L-4-190L0-224L4-190L7 40Z', '#1c1440')) +
    group(`translate(${cx} ${cy}) rotate(64)`, shape('M-9 40L-6-130L0-160L6-130L9 40Z', '#1c1440')) +
    oval(cx, cy, 20, 20, '#1c1440')
  // ---- the writing desk and what stands on the sheet ----
  const ink = '#3a2c5a',
    sheet = 'M520 330L848 322L902 548L500 552Z',
    drawing = group(
      'translate(716 436) skewX(-4)',
      line('M-78 4A78 74 0 1 1 78 2A78 74 0 0 1-78 4Z', ink, 4.4),
      // The rocket has hit the right eye.
      line('M20-26Q30-44 48-52L78-76L96-52L62-30Q48-14 30-10Z', ink, 4),
      line('M66-68L84-44M58-60L72-40', ink, 2.4),
      line('M-48-22Q-34-36-18-24Q-32-12-48-22ZM-54-36Q-34-50-14-38', ink, 3.4),
      oval(-32, -23, 5, 5, ink),
      line(
        'M-4-22Q-14 4-18 10Q-8 20 4 12M-30 38Q0 26 32 36Q18 54-6 52Q-22 50-30 38M8-8Q16 2 24 2M16-14L34 16',
        ink,
        3.4,
      ),
      many(7, i =>
        line(`M${44 + i * 3.4} ${8 + i * 4}L${60 - i * 3} ${26 + i * 4}`, ink, 1.6, 'opacity=".7"'),
      ),
      many(6, i => line(`M${-70 + i * 6} ${24 + i * 6}l14 4`, ink, 1.6, 'opacity=".7"')),
    ),
    desk =
      round(candle, 12, shape('M430 372H960V560H380Z', '#7a4630')) +
      many(7, i =>
        line(`M${400 - i * 4} ${396 + i * 24}H960`, i % 2 ? '#4a2430' : '#b87848', 2.4, 'opacity=".5"'),
      ) +
      blur(7, shape(sheet, '#140c2c', 'opacity=".6" transform="translate(8 9)"')) +
      shape(sheet, linear(500, 0, 900, 0, [0, '#c8b49c'], [0.5, '#ffefcc'], [1, '#fff8e0'])) +
      drawing
  // ---- the machine: a chest full of wheels, an arm, a hand that holds the pen ----
  const window = 'M46 470a70 70 0 1 0 140 0a70 70 0 1 0 -140 0Z',
    machine =
      round(candle, 18, shape(soft('-60,640! -50,440 20,376 120,356 220,372 290,430 306,640!'), brass)) +
      round(candle, 6, shape(soft('22,372! 60,352 140,350 196,366! 190,388 120,376 60,380 26,392!'), steel)) +
      shape(window, '#140c2c') +
      clip(
        window,
        cog(96, 452, 44, 14, '#e0a848'),
        cog(158, 500, 38, 12, steel, { turn: 11 }),
        cog(84, 526, 30, 10, '#c87a4a'),
      ) +
      round(candle, 5, line(window, '#e8b860', 10)) +
      many(8, i =>
        round(candle, 2, oval(116 + Math.cos(i * 0.785) * 84, 470 + Math.sin(i * 0.785) * 84, 5, 5, steel)),
      ) +
      shell([262, 440], [336, 520], 76) +
      shell([336, 520], [520, 436], 64) +
      many(3, i =>
        line(
          `M${376 + i * 8} ${488 + i * 10}L${486 + i * 5} ${436 + i * 9}`,
          dark(brass, 0.5),
          3,
          'opacity=".6"',
        ),
      ) +
      round(candle, 6, oval(336, 520, 26, 26, steel)) +
      cog(336, 520, 17, 10, brass, { thick: 2 })
  const grasp =
    finger('534,456 574,470 604,452', 23) +
    line('M646 470L556 330', '#f4e8d0', 8) +
    line('M644 466L556 330', '#b89a70', 2.4) +
    shape('M640 462L656 486L650 458Z', ink) +
    round(candle, 9, shape(soft('500,418 532,404 566,420 572,446 548,468 514,462'), steel)) +
    finger('556,424 606,404 632,440', 24) +
    finger('552,440 604,426 626,454', 23) +
    finger('544,456 596,446 618,468', 21)
  // ---- the key ----
  const heart = both('0,-10! 14,-34 38,-32 42,-6 22,22 0,40!'),
    key = group(
      'translate(140 18) rotate(4) scale(1.1)',
      glow(0, 40, 110, '#ffd070', 0.9),
      round(
        candle,
        3,
        rect(-6, 36, 12, 74, '#f0b840', 'rx="3"'),
        shape('M4 82H30V92H20V98H30V108H4Z', '#f0b840'),
      ),
      round(
        candle,
        6,
        `<path d="${heart}${both('0,4! 8,-14 22,-14 24,-2 12,14 0,23!')}" fill="#f0b840" fill-rule="evenodd"/>`,
      ),
    ),
    boy =
      group(
        'translate(914 150) scale(-1.12 1.12) rotate(8)',
        pinch(candle, '#f0bc94', { between: key, closed: true }),
      ) +
      round(candle, 13, limb('1030,120 960,130 916,148', [110, 92, 72], '#6a5a7a')) +
      many(4, i => line(`M${924 + i * 9} ${116 - i * 2}q8 30 0 62`, '#3a2c50', 3, 'opacity=".5"'))
  return (
    clock +
    desk +
    group('translate(196 190) rotate(15) scale(2.5)', face()) +
    machine +
    grasp +
    boy +
    haze(860, 470, 190, 120, '#ffb85a', 0.35) +
    many(26, () => oval(360 + r() * 560, 60 + r() * 340, 1.5, 1.5, '#ffe8b0', 'opacity=".7"')) +
    vignette(0.5, '#08041c')
  )
}
