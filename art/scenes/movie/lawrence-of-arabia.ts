import { actor, cloak, type Lamp, lit, pose } from '../actors.ts'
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
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blend, rough, wavy } from '../surface.ts'

/** Out of the trembling heat on a flat white desert comes a black rider on a camel, drawn long by the mirage; two men in robes wait by a well. */
export default function outOfTheHeat(): string {
  const r = dice(202),
    lamp: Lamp = {
      from: [-0.35, -0.94],
      rim: '#ffffff',
      shade: '#8a4a3c',
      depth: 0.42,
      edge: 0.95,
      fine: 0.7,
    },
    horizon = 292,
    ink = '#1c1626'
  // ---- the rider, trotting to the right: 250 high, hooves at y = 0 ----
  const leg = (at: string, w: number[]) => shape(ribbon(points(at), w, 20, true), ink)
  const rider =
    leg('46,-92 56,-56 44,-32 62,-4', [24, 12, 8, 6, 9]) +
    leg('38,-92 28,-54 36,-30 14,-8', [22, 12, 8, 6, 9]) +
    leg('-46,-96 -60,-60 -46,-32 -66,-6', [30, 15, 9, 6, 9]) +
    leg('-38,-92 -26,-56 -42,-32 -22,-3', [26, 14, 9, 6, 9]) +
    shape(
      soft('-62,-100 -54,-122 -26,-130 -2,-150 22,-130 50,-120 64,-104 52,-84 18,-76 -20,-78 -50,-82'),
      ink,
    ) +
    leg('-60,-110 -72,-92 -70,-76', [5, 3, 7]) +
    // The long neck dips and rises to a small head.
    leg('48,-104 76,-92 92,-110 96,-140 104,-160', [32, 21, 15, 13, 13]) +
    shape(soft('96,-164 104,-173 117,-168 134,-158 137,-149 126,-146 110,-148 100,-150'), ink) +
    shape(soft('100,-168 97,-179! 106,-171'), ink) +
    line('M130-148Q80-130 22-156', ink, 1.6) +
    // Saddle cloth with tassels; robe and headcloth blown back, a rifle across the knees.
    shape(soft('-40,-134! 34,-130! 38,-96! -38,-92!'), ink) +
    many(8, i => line(`M${-34 + i * 9.6}-96v${14 + (i % 2) * 6}`, ink, 2.4)) +
    shape(
      soft('2,-214 14,-208 20,-180 26,-148 46,-120! 20,-118 -14,-124 -52,-116! -34,-146 -18,-176 -12,-206'),
      ink,
    ) +
    leg('12,-200 30,-176 42,-164', [12, 9, 6]) +
    shape(soft('6,-240 16,-235 18,-222 14,-212 8,-206 -10,-196 -38,-190! -18,-206 -8,-222 -4,-236'), ink) +
    line('M-24-160L66-186', ink, 3.6)
  const robe = (
    x: number,
    h: number,
    cloth: string,
    over: string,
    scarf: string,
    flip: boolean,
    arm: [number, number],
  ) =>
    actor(x, 530, h, pose(flip ? -2 : 2, [-10, 4], arm, [-5, -3], [5, 3]), {
      view: 'back',
      flip,
      lamp,
      skin: '#b87850',
      hair: scarf,
      top: cloth,
      legs: cloth,
      shoes: '#6a3c2c',
      skirt: [cloth, 40, 12.5, 2],
      bulk: 1.1,
      behind:
        cloak(over, 66, 3, 'back') +
        line('M0 12Q1 34 3 64', dark(over, 0.3), 0.7) +
        line('M-10 6Q-13 34-10 65M10 6Q13 34 16 65', light(over, 0.5), 0.5),
      hat:
        shape(soft('0,-9 6.6,-6.6 8,1 9.4,14 4,20! 0,17 -5,20! -9.4,13 -8,1 -6.6,-6.6'), scarf) +
        line('M-7-4.4Q0-2.2 7-4.4M-7.2-2.6Q0-.2 7.2-2.6', '#2a1c24', 1.3) +
        line('M-3 0Q-4 10-5 18M3 0Q4 9 3 17', dark(scarf, 0.2), 0.5),
    })
  return (
    rect(
      0,
      0,
      W,
      horizon + 20,
      linear(0, 0, 0, horizon, [0, '#3f8fc4'], [0.42, '#8cc4dc'], [0.78, '#e4ecdc'], [1, '#fffbe8']),
    ) +
    glow(480, horizon - 20, 460, '#ffffff', 0.75) +
    rect(
      0,
      horizon - 4,
      W,
      260,
      linear(0, horizon - 4, 0, 540, [0, '#fffdf0'], [0.16, '#ffeec8'], [0.5, '#f4cf94'], [1, '#d8935c']),
    ) +
    rough(
      { grain: [260, 14], height: 0.32, seed: 6, from: 262 },
      rect(0, 372, W, 180, linear(0, 372, 0, 540, [0, '#fae0b0'], [0.3, '#f4cf94'], [1, '#d8935c'])),
    ) +
    blur(14, rect(-30, 356, 1020, 34, '#fbe4b8')) +
    // Lakes that are none; far rocks that float on them.
    many(16, () => {
      const [x, y, w] = [r() * W, horizon + 4 + r() * 44, 60 + r() * 200]
      return blur(1.2, oval(x, y, w, 1 + r() * 2.6, r() < 0.6 ? '#9cd0e4' : '#ffffff', 'opacity=".65"'))
    }) +
    blur(
      2,
      shape(
        soft(
          `40,${horizon - 3} 66,${horizon - 17} 130,${horizon - 21} 186,${horizon - 12} 226,${horizon - 3} 130,${horizon + 3}`,
        ),
        '#a8b4c8',
        'opacity=".8"',
      ),
      shape(
        soft(
          `760,${horizon - 4} 800,${horizon - 24} 846,${horizon - 13} 900,${horizon - 18} 944,${horizon - 3} 850,${horizon + 3}`,
        ),
        '#a8b4c8',
        'opacity=".8"',
      ),
    ) +
    // Rider and his broken reflection.
    wavy({ grain: [110, 15], sway: 5, seed: 4 }, group('translate(462 322) scale(.92 1.04)', rider)) +
    `<g opacity=".42">${blur(1.6, wavy({ grain: [160, 9], sway: 16, seed: 9 }, group('translate(462 326) scale(.92 -.3)', rider)))}</g>` +
    many(12, i =>
      blur(
        1.4,
        oval(
          480 + Math.sin(i * 2.3) * 26,
          314 + i * 5.4,
          58 - i * 2,
          1.5,
          i % 3 ? '#fffdf0' : '#9cd0e4',
          'opacity=".85"',
        ),
      ),
    ) +
    blur(
      9,
      many(7, i => oval(420 + i * 20, 330, 24, 8, '#fff6dc', 'opacity=".6"')),
    ) +
    // Sand blown over the ground; stones.
    many(26, () => {
      const [x, y, s] = [r() * W, 420 + r() * 114, 1.5 + r() * 4]
      return (
        oval(x + s, y + s * 0.5, s * 1.8, s * 0.5, '#9a5a44', 'opacity=".5"') +
        oval(x, y, s, s * 0.66, '#fff0d0')
      )
    }) +
    // The well: a low ring of stones, a leather bucket, a rope.
    blur(5, oval(238, 520, 156, 15, '#8a4a3c', 'opacity=".5"')) +
    rough(
      { grain: 40, height: 0.7, seed: 15 },
      shape(
        soft('90,470! 96,446 160,434 240,434 306,446 314,470! 322,512! 200,530 84,512!'),
        linear(84, 0, 322, 0, [0, '#fbe0b8'], [0.5, '#d8a070'], [1, '#96604c']),
      ),
    ) +
    many(9, i => line(`M${96 + i * 27} ${474 + Math.sin(i * 0.4) * 9}v34`, '#8a5040', 2, 'opacity=".6"')) +
    oval(202, 457, 92, 15, '#3a1f30') +
    line('M202 462L240 428Q262 420 300 426', '#8a5a3c', 3.6) +
    lit(lamp, 2, shape(soft('300,424! 340,424! 334,462 306,462'), '#8a4c34')) +
    line('M300 424Q320 404 340 424', '#6a3828', 3) +
    robe(706, 268, '#f4e4cc', '#f8f0e0', '#fffaf0', false, [14, 6]) +
    robe(806, 250, '#8a5a48', '#b8704c', '#e8d4b4', true, [-8, 4]) +
    blur(4, oval(770, 532, 120, 7, '#8a4a3c', 'opacity=".5"')) +
    blend('soft-light', 0.6, glow(480, 240, 520, '#fff6d8', 0.9)) +
    vignette(0.3, '#8a3c34')
  )
}
