import { limb, shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  bulb,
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
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { furry } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const spot: Glow = { from: 250, sun: '#fff4c0', shade: '#2c0a3a', lit: 0.7, dim: 0.8 },
  red = '#c81c34',
  green = '#6cc02c'

/** A green felt head with half balls for eyes, 210 wide around 0, 0. */
function frog(): string {
  const head = both('0,-52 56,-54 98,-26 110,14 92,52 48,76 0,82')
  return (
    // Collar of eleven points.
    many(7, i =>
      group(
        `translate(0 84) rotate(${(i - 3) * 26})`,
        round(spot, 3, shape(soft('-17,0! 17,0! 3,66! -3,66!'), i % 2 ? '#b4dc4a' : '#a0d038')),
      ),
    ) +
    round(spot, 8, shape(both('0,60 34,62 32,100 0,104'), dark(green, 0.1))) +
    round(spot, 17, shape(head, green)) +
    // The wide mouth, a little open.
    shape(soft('-98,10! -50,32 0,38 50,32 98,10! 74,46 0,62 -74,46'), '#7a1430') +
    shape(soft('-40,46 0,40 40,46 30,56 0,59 -30,56'), '#ff7a8a') +
    line('M-100 9Q-50 32 0 38Q50 32 100 9', dark(green, 0.45), 4) +
    many(2, i =>
      group(
        `translate(${i ? 46 : -46} -58)`,
        round({ ...spot, dim: 0.5 }, 9, oval(0, 0, 36, 35, '#fffdf4')),
        oval(4, 6, 12, 12, '#14101c'),
        line('M-13 6H21', '#14101c', 6),
        oval(0, 1, 3.6, 3.6, '#ffffff'),
      ),
    )
  )
}

/** A lady with a snout, 230 wide around 0, 0, looking to the left. */
function diva(): string {
  const skin = '#f8b49c',
    gold = '#ffd25a'
  return (
    round(
      spot,
      12,
      shape(
        soft('-66,-86 20,-126 110,-96 150,0 160,120 120,190 60,170 -20,120 -110,150 -124,60 -104,-20'),
        gold,
      ),
    ) +
    round(spot, 9, shape(soft('-76,-60! -92,-118 -78,-136! -40,-118 -26,-84!'), skin)) +
    shape(soft('-74,-72 -82,-112 -74,-120 -50,-104 -42,-84'), '#e0707c') +
    round(spot, 18, shape(soft('0,-92 60,-80 96,-30 94,30 60,80 0,98 -56,84 -92,36 -92,-30 -56,-78'), skin)) +
    oval(-62, 42, 22, 15, '#ff7a8a', 'opacity=".45"') +
    oval(56, 38, 24, 15, '#ff7a8a', 'opacity=".45"') +
    many(2, i => {
      const x = i ? 34 : -50
      return (
        oval(x, -24, 27, 27, '#b48ae0') +
        oval(x, -16, 22, 21, '#fffdf8') +
        oval(x - 7, -13, 11, 13, '#3a8ae0') +
        oval(x - 8, -13, 5.4, 7, '#14101c') +
        oval(x - 11, -18, 3.4, 3.4, '#ffffff') +
        line(`M${x - 26} -18Q${x} -46 ${x + 26} -18`, '#2a1424', 6) +
        many(4, k => line(`M${x - 24 + k * 7} ${-24 - k * 5}l${-11 + k * 3} -13`, '#2a1424', 4))
      )
    }) +
    round(spot, 9, oval(-18, 26, 36, 29, light(skin, 0.12))) +
    oval(-30, 26, 7, 10, '#a0485a') +
    oval(-6, 26, 7, 10, '#a0485a') +
    shape(soft('-54,62! -16,68 22,58! 2,84 -34,84'), '#a01c3c') +
    tresses(
      gold,
      [
        '-60,-70 -20,-116 40,-110 92,-60 116,20',
        '-40,-90 10,-130 80,-100 130,-20 150,70',
        '-10,-104 60,-130 130,-70 160,20 140,120',
      ],
      {
        count: 46,
        width: 14,
        stray: 8,
        seed: 4,
        sheen: 0.3,
        deep: '#8a4a14',
      },
    ) +
    tresses(gold, ['-50,-92 -90,-70 -112,-10 -104,50', '-30,-98 -70,-64 -94,-10 -98,40'], {
      count: 16,
      width: 12,
      stray: 5,
      seed: 7,
      deep: '#8a4a14',
    })
  )
}

/** The drummer: eyes, teeth and hair; 0, 0 is his nose. */
function drummer(): string {
  const fur = '#e0441c'
  const stick = (s: number) =>
    group(
      `scale(${s} 1)`,
      round(spot, 3, line('M120 30L218-104', '#f0c888', 13) + oval(220, -108, 11, 13, '#f8dca8')),
      furry(
        { length: 9, seed: 3 },
        round(
          spot,
          8,
          limb('150,60 142,10 156,-14', [54, 46, 42], fur),
          limb('126,0 150,8', [26, 24], light(fur, 0.1)),
          limb('124,20 148,28', [26, 24], light(fur, 0.1)),
        ),
      ),
    )
  return (
    furry(
      { length: 24, seed: 9 },
      shape(
        shag('-140,140 -150,30 -126,-60 -80,-110 0,-132 80,-110 126,-60 150,30 140,140', 30, 70),
        '#c02818',
      ),
    ) +
    furry(
      { length: 12, seed: 4 },
      round(spot, 16, shape(shag('-104,140 -112,20 -84,-50 0,-72 84,-50 112,20 104,140', 10, 60), fur)),
    ) +
    shape(soft('-84,30! 0,14 84,30! 78,120 0,140 -78,120'), '#3a0c1c') +
    many(6, i =>
      round(spot, 2, shape(`M${-72 + i * 25} ${25 - Math.sin((i / 5) * 3.14) * 6}h20l-3 26h-13Z`, '#fffdf0')),
    ) +
    round(spot, 7, oval(0, 4, 19, 15, '#f08a6a')) +
    many(2, i => {
      const x = i ? 38 : -38
      return (
        round({ ...spot, dim: 0.5 }, 8, oval(x, -40, 30, 31, '#fffdf4')) +
        oval(x + (i ? -5 : 5), -38, 8, 8, '#14101c') +
        line(`M${x - 30} ${i ? -62 : -80}L${x + 30} ${i ? -80 : -62}`, '#1c0c14', 15)
      )
    }) +
    stick(1) +
    stick(-1)
  )
}

/** Before the show: between two red velvet curtains a green frog, a lady with a snout and lilac gloves, a wild drummer and somebody with a hooked blue nose, upside down, peep at the audience. */
export default function isTheHouseFull(): string {
  const [l, r] = [292, 672] // where the curtains end
  // Velvet in folds; the edge is held by a gold cord.
  const drape = (x1: number, x2: number, seed: number) => {
    const n = 8,
      w = (x2 - x1) / n
    return (
      rect(x1, -10, x2 - x1, 560, dark(red, 0.3)) +
      many(n, i => {
        const x = x1 + i * w,
          b = ((i * 37 + seed) % 13) - 6
        return shape(
          soft(
            `${x - 6},-20! ${x + w * 0.6},-20! ${x + w * 0.8 + b},200 ${x + w * 0.9},380 ${x + w + 4},560! ${x - 4},560! ${x + 4 + b},300`,
          ),
          linear(
            x - 4,
            0,
            x + w,
            0,
            [0, dark(red, 0.55)],
            [0.3, red],
            [0.5, '#ff5a5a'],
            [0.72, red],
            [1, dark(red, 0.6)],
          ),
        )
      })
    )
  }
  const fringe = (x1: number, x2: number) =>
    round(spot, 3, rect(x1, 468, x2 - x1, 16, '#f0b030')) +
    many(Math.floor((x2 - x1) / 11), i =>
      round(spot, 2, rect(x1 + 1 + i * 11, 482, 8, 30, i % 2 ? '#ffd25a' : '#e8a020', 'rx="3"')),
    )
  const finger = (x: number, y: number, s: number) =>
    round(spot, 5, limb(`${x - s * 22},${y + 5} ${x},${y - 3} ${x + s * 22},${y + 3}`, [19, 18, 16], green))
  const nose = '#5a7ad8'
  const stage =
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#3a1450'], [1, '#7a2458'])) +
    // Behind: arches with bulbs.
    blur(
      2.4,
      many(3, i =>
        line(
          `M${360 + i * 120 - 52} 560V190Q${360 + i * 120} 70 ${360 + i * 120 + 52} 190V560`,
          ['#ffb030', '#ff7aa0', '#ffb030'][i]!,
          15,
        ),
      ),
      many(3, i =>
        many(7, k =>
          bulb(308 + i * 120 + k * 17, 190 - Math.sin((k / 6) * 3.14) * 60, 5, '#ffe08a', k % 2 === 0),
        ),
      ),
    ) +
    glow(480, 260, 300, '#ffd890', 0.55) +
    // ---- upside down from above ----
    group(
      'translate(488 134) rotate(174) scale(.84)',
      round(spot, 12, shape(both('0,-66 40,-60 58,-20 50,30 0,50'), nose)),
      many(9, i => line(`M${-24 + i * 6} ${-60 + Math.abs(i - 4) * 2}l${(i - 4) * 5} -30`, '#3a2458', 6)),
      many(
        2,
        i =>
          round({ ...spot, dim: 0.5 }, 7, oval(i ? 25 : -25, -28, 25, 26, '#fff0a0')) +
          oval(i ? 19 : -19, -26, 8, 9, '#14101c'),
      ),
      round(
        spot,
        9,
        shape(
          ribbon(points('0,-14 4,18 -4,54 -30,74 -50,60'), [34, 36, 32, 26, 18], 26, true),
          light(nose, 0.15),
        ),
        oval(-50, 60, 9, 9, light(nose, 0.15)),
      ),
    ) +
    group('translate(490 450) scale(.92)', drummer()) +
    group('translate(640 228) rotate(-7) scale(1.06)', diva()) +
    // Her glove has already found him.
    group('translate(352 236) rotate(9) scale(1.12)', frog()) +
    round(spot, 8, limb('700,388 590,372 462,324', [62, 54, 42], '#b48af0')) +
    group(
      'translate(-44 -26)',
      round(spot, 6, limb('504,354 470,336 446,340', [46, 42, 22], '#b48af0')),
      round(spot, 5, limb('486,330 452,316 428,322', [22, 21, 17], '#c29cf8')),
      round(spot, 5, limb('482,350 446,338 424,344', [22, 21, 17], '#c29cf8')),
      round(spot, 5, limb('486,370 452,362 430,366', [21, 20, 16], '#c29cf8')),
      oval(458, 330, 10, 8, '#ffd25a'),
      shape('M444 320L451 309H465L472 320L458 336Z', '#a8f0ff'),
      shape('M451 309H465L458 320Z', '#ffffff'),
      spark(470, 306, 16),
    ) +
    // ---- velvet ----
    blur(
      12,
      rect(l - 14, -10, 34, 560, '#1c0428', 'opacity=".55"'),
      rect(r - 20, -10, 34, 560, '#1c0428', 'opacity=".55"'),
    ) +
    drape(-10, l, 5) +
    drape(r, 970, 2) +
    fringe(-10, l) +
    fringe(r, 970) +
    // Green fingers hold it back.
    many(4, i => finger(l - 2, 330 + i * 21, -1)) +
    // ---- valance ----
    many(7, i => {
      const x = -40 + i * 150
      return (
        round(
          spot,
          8,
          shape(
            `M${x} -20H${x + 150}V20Q${x + 75} 92 ${x} 20Z`,
            linear(0, -20, 0, 70, [0, dark(red, 0.35)], [1, red]),
          ),
        ) +
        line(`M${x} 20Q${x + 75} 92 ${x + 150} 20`, '#f0b030', 9) +
        line(`M${x + 8} 20Q${x + 75} 84 ${x + 142} 20`, '#fff0a0', 2)
      )
    })
  return (
    group('translate(480 246) scale(1.13) translate(-480 -246)', stage) +
    haze(440, 240, 460, 330, '#fff0b0', 0.16) +
    scatter(7, 26, q =>
      oval(120 + q() * 720, 60 + q() * 420, 1 + q() * 1.8, 1 + q() * 1.8, '#fff4c8', 'opacity=".6"'),
    ) +
    vignette(0.45, '#1a0424')
  )
}
