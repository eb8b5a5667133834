import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  skyline,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { spark } from '../toon.ts'

const tube: Lamp = { from: [-0.55, -0.83], rim: '#ffe98a', shade: '#0f0a2c', edge: 1, depth: 0.6 }
const screenlight = (from: number): Glow => ({ from, sun: '#ffe48a', shade: '#120c30', lit: 0.85, dim: 0.95 })
const day: Glow = { from: 300, sun: '#fff6d0', shade: '#4a3a7a', lit: 0.6, dim: 0.6 }

/** In a dark control room an iron glove comes down on the desk and a fat cat pricks its ears: on the big screen a man in a raincoat, seen from behind, flies over the city under a rotor that grows out of his open hat, and beside it a hand on a spring holds a magnifying glass. */
export default function openHat(): string {
  const coat = '#a8968c'
  // ---- the man on the screen; the middle of his hat lies at 0, 0 ----
  const spring = (() => {
    const at = (t: number): [number, number] => [34 + t * 128, -14 - Math.sin(t * 2.5) * 44]
    return `M${Array.from({ length: 120 }, (_, i) => {
      const t = i / 119,
        [x, y] = at(t),
        a = t * 11 * Math.PI * 2
      return `${(x + Math.cos(a) * 7).toFixed(1)} ${(y + Math.sin(a) * 14).toFixed(1)}`
    }).join('L')}`
  })()
  const hero =
    // Rotor: a disc of speed with two blades in it.
    oval(0, -112, 196, 20, '#ffffff', 'opacity=".34"') +
    shape('M-190-118L0-108L190-102L186-112L0-116L-186-126Z', '#5a5488', 'opacity=".8"') +
    line('M0-110V-30', '#6a6490', 8) +
    line('M-2-108V-30', '#d8d4f0', 2.4) +
    oval(0, -111, 12, 8, '#4a4478') +
    // Legs and flapping tails.
    round(
      day,
      5,
      limb('-16,176 -34,232 -74,268', [34, 29, 22], '#4a62a8'),
      limb('18,176 26,236 2,284', [34, 30, 23], '#5670b8'),
    ) +
    round(
      day,
      4,
      shape(soft('-86,258 -66,262 -66,284 -92,296 -104,284'), '#7a4434'),
      shape(soft('-8,280 14,282 16,302 -14,312 -26,300'), '#8a4c38'),
    ) +
    round(
      day,
      8,
      limb('-50,60 -104,78 -150,50', [40, 35, 29], coat),
      limb('50,60 98,98 76,146', [40, 35, 29], coat),
    ) +
    group(
      'translate(-148 52) rotate(206) scale(.44)',
      hand(tube, '#f4c8a0', {
        fingers: [
          [-4, 2, 1.1],
          [4, 30, 0.6],
          [10, 34, 0.6],
          [16, 36, 0.6],
        ],
        thumb: [-46, 10],
      }),
    ) +
    oval(74, 152, 13, 13, '#f4c8a0') +
    round(
      day,
      11,
      shape(
        soft(
          '-60,44 -30,26 30,26 60,44 62,100 52,136 66,190 84,232! 40,216 16,228! 4,206 -30,226! -52,206 -96,216! -70,170 -52,136 -62,100',
        ),
        coat,
      ),
    ) +
    line('M0 36V214M-34 146Q-48 180-60 206M34 146Q46 180 52 212', dark(coat, 0.35), 3, 'opacity=".7"') +
    line('M-54 134Q0 150 54 134', '#8a7a80', 12) +
    many(2, i => rect(-30 + i * 52, 132, 8, 20, dark(coat, 0.25), 'rx="2"')) +
    // Head, collar up, hat with its lid open.
    round(day, 6, limb('0,40 0,4', [38, 42], '#f0bc94')) +
    oval(-30, 10, 6, 9, '#f0bc94') +
    oval(30, 10, 6, 9, '#f0bc94') +
    shape(soft('-30,-6! 30,-6! 30,18 0,26 -30,18'), '#2a2440') +
    round(day, 5, shape(soft('-44,20! -24,30 24,30 44,20! 40,56 0,64 -40,56'), light(coat, 0.15))) +
    round(day, 6, shape(soft('-36,-6! -36,-32! 0,-38 36,-32! 36,-6! 0,2'), '#8f8694')) +
    oval(0, -33, 36, 8, '#2a2440') +
    line('M-36-12Q0-4 36-12', '#3a3050', 8) +
    round(day, 5, shape(soft('-66,-4 -36,-12 0,-8 36,-12 66,-4 36,8 0,11 -36,8'), '#9c92a0')) +
    round(
      day,
      5,
      group(
        'translate(-38 -36) rotate(-112)',
        shape(soft('0,4! 0,-22 16,-34 36,-26 56,-34 72,-22 72,4!'), '#a49aa8'),
      ),
    ) +
    group('translate(-38 -36) rotate(-112)', oval(36, 4, 36, 9, '#2a2440')) +
    line(spring, '#5a5488', 5) +
    line(spring, '#e8e4ff', 2) +
    group(
      'translate(164 -46) rotate(-14)',
      round(day, 4, shape(soft('-10,-10 18,-18 36,-12 40,4 30,18 4,18 -10,10'), '#ffffff')),
      line('M26 4L58 40', '#8a4a34', 9),
      oval(82, 66, 34, 34, '#c8f4ff', 'opacity=".55"'),
      `<circle cx="82" cy="66" r="34" fill="none" stroke="#e8b83a" stroke-width="7"/>`,
      line('M62 54Q70 42 84 42', '#ffffff', 5),
      round(day, 3, limb('22,-6 34,8', [12, 11], '#ffffff'), limb('14,2 27,14', [12, 11], '#ffffff')),
    )

  const pane = soft('206,34! 480,24 754,34! 768,200 754,372! 480,384 206,372! 192,200')
  const screen =
    lit(tube, 4, shape(soft('178,8! 480,-2 782,8! 800,200 782,400! 480,412 178,400! 160,200'), '#332a5c')) +
    shape(pane, '#ffe48a') +
    clip(
      pane,
      sky([0, '#3ab8c8'], [0.34, '#a8ecc0'], [0.62, '#fff0a0']),
      many(5, i => oval(240 + i * 130, 96 + (i % 2) * 60, 60, 13, '#ffffff', 'opacity=".6"')),
      skyline(5, 400, 96, '#3a8a9c', '#fff6c0', 0.8),
      skyline(9, 430, 90, '#2a5f88', '#ffe48a', 0.9),
      group('translate(466 160) rotate(6) scale(.72)', hero),
      many(38, i => rect(180, 20 + i * 10, 600, 2.4, '#1a2a5a', 'opacity=".1"')),
      rect(180, 20, 600, 380, radial(480, 200, 360, [0.6, '#0c1a48', 0], [1, '#0c1a48', 0.6])),
    ) +
    shape('M226 50Q330 40 420 38L300 120Q230 200 214 260Q206 140 226 50Z', '#ffffff', 'opacity=".14"')

  // ---- small monitors: somebody cleverer is on the case as well ----
  const monitor = (x: number, y: number, art: string, c: string) =>
    group(
      `translate(${x} ${y})`,
      lit(tube, 2.4, rect(-64, -50, 128, 100, '#2c2450', 'rx="12"')),
      rect(-54, -41, 108, 82, c, 'rx="10"'),
      clip(
        'M-54-41H54V41H-54Z',
        art,
        many(8, i => rect(-54, -38 + i * 10, 108, 2, '#0c1a48', 'opacity=".16"')),
      ),
    )
  const niece =
    shape(soft('-26,44! -24,18 0,10 24,18 26,44!'), '#3a2a6a') +
    oval(0, -6, 17, 18, '#3a2a6a') +
    shape(soft('-14,-16 -34,-26 -40,-6 -30,6 -20,-6'), '#3a2a6a') +
    shape(soft('14,-16 34,-26 40,-6 30,6 20,-6'), '#3a2a6a') +
    rect(-18, 22, 36, 24, '#ffe48a')
  const dog =
    shape(soft('-24,44! -26,10 -12,-14 12,-14 24,10 26,44!'), '#3a2a6a') +
    oval(0, -14, 19, 17, '#3a2a6a') +
    shape(soft('-12,-26! -36,-24 -40,6 -28,10 -18,-10'), '#3a2a6a') +
    shape(soft('12,-26! 36,-24 40,6 28,10 18,-10'), '#3a2a6a') +
    shape(soft('-24,-28! -10,-44 12,-44 26,-28!'), '#3a2a6a')

  // ---- the desk with its lamps and levers ----
  const desk =
    shape(
      soft('-20,430! 200,404 480,398 760,404 980,430! 980,580! -20,580!'),
      linear(0, 398, 0, H, [0, '#5a4a8a'], [0.3, '#332a60'], [1, '#140f30']),
    ) +
    line('M-20 430Q240 398 480 398T980 430', '#ffe48a', 3, 'opacity=".8"') +
    haze(480, 420, 380, 40, '#ffe48a', 0.45) +
    many(14, i => {
      const x = 330 + (i % 7) * 46,
        y = 444 + Math.floor(i / 7) * 34,
        c = ['#ff5a6a', '#5affb0', '#ffd04a', '#5ac8ff'][(i * 7) % 4]!
      return (
        oval(x, y + 3, 13, 8, '#0f0a28') +
        oval(x, y, 12, 7.4, c) +
        (i % 3 ? '' : glow(x, y, 34, c, 0.7)) +
        oval(x - 3, y - 2.4, 4, 2, '#fff', 'opacity=".8"')
      )
    })

  // ---- the cat, broad as a cushion, the only friend of the house ----
  const fur = '#6a5a86'
  const cat = group(
    'translate(176 520) scale(1.1)',
    blur(6, oval(0, 10, 120, 14, '#0a0620', 'opacity=".7"')),
    round(
      screenlight(310),
      9,
      furry({ length: 12, seed: 3 }, limb('-70,-10 -130,-20 -150,-70 -120,-110', [36, 36, 34, 24], fur)),
    ),
    round(
      screenlight(310),
      14,
      furry(
        { length: 13, seed: 6 },
        shape(soft('-92,20! -104,-50 -70,-112 0,-128 70,-112 104,-50 92,20!'), fur),
      ),
    ),
    round(
      screenlight(310),
      10,
      shape(soft('-60,-186! -66,-232 -50,-240! -18,-206!'), fur) +
        shape(soft('18,-206! 50,-240 66,-232! 60,-186!'), fur),
      furry(
        { length: 14, seed: 8 },
        shape(
          soft('-84,-150 -66,-196 -26,-212 26,-212 66,-196 84,-150 60,-116 0,-104 -60,-116'),
          light(fur, 0.06),
        ),
      ),
    ),
    lit(tube, 1.6, limb('-54,-108 0,-92 54,-108', [13, 14, 13], '#e8384a')),
    many(5, i => spark(-36 + i * 18, -98 + Math.abs(i - 2) * -4, 7, '#ffe48a')),
  )

  // ---- the iron glove ----
  const iron = '#9aa0b8'
  const fist = group(
    'translate(806 462) rotate(-7) scale(1.12)',
    blur(7, oval(-60, 62, 130, 14, '#0a0620', 'opacity=".8"')),
    round(screenlight(215), 9, shape(soft('40,-52! 190,-70! 190,76! 40,58!'), '#5a5a7c')),
    round(screenlight(215), 10, shape(soft('0,-54! 60,-92 84,-88! 90,0 84,92! 60,92 0,58!'), iron)),
    many(5, i => shape(`M72 ${-70 + i * 33}l-26 8l25 8Z`, '#e8ecff')),
    round(
      screenlight(215),
      10,
      shape(soft('-104,-56 -50,-72 6,-60 16,0 6,60 -60,62 -104,50'), light(iron, 0.06)),
    ),
    line('M-40-68Q-26 0-44 60M-14-64Q0 0-16 60', '#4a4a70', 4),
    round(
      screenlight(215),
      6,
      ...[0, 1, 2, 3].map(i =>
        limb(`-92,${-43 + i * 28} -136,${-45 + i * 28} -140,${-30 + i * 27}`, [30, 30, 26], iron),
      ),
    ),
    many(
      4,
      i => line(`M-112 ${-57 + i * 28}v25`, '#4a4a70', 3.4) + oval(-98, -43 + i * 28, 3.4, 3.4, '#f4f6ff'),
    ),
    round(screenlight(215), 6, limb('-56,-48 -104,-70 -140,-62', [30, 27, 22], light(iron, 0.12))),
  )
  return (
    rect(0, 0, W, H, radial(480, 200, 620, [0, '#4a3a80'], [0.6, '#241c50'], [1, '#0f0b28'])) +
    // Pipes and cables up the walls.
    many(
      7,
      i =>
        line(`M${[20, 60, 140, 820, 880, 916, 944][i]} -10V440`, '#171038', 13) +
        line(`M${[17, 57, 137, 817, 877, 913, 941][i]} -10V440`, '#5a4a90', 2.4, 'opacity=".6"'),
    ) +
    monitor(84, 92, niece, '#8af0d0') +
    monitor(876, 92, group('translate(0 14) scale(.84)', dog), '#ffb08a') +
    monitor(
      84,
      214,
      many(4, i => oval(0, 0, 12 + i * 13, 10 + i * 11, 'none', 'stroke="#1a5a48" stroke-width="2"')) +
        line('M0 0L40-28', '#1a5a48', 4),
      '#6ae08a',
    ) +
    glow(480, 200, 520, '#ffe48a', 0.22) +
    screen +
    desk +
    cat +
    fist +
    // Everything on the desk jumps.
    line('M650 452L616 436M640 478L596 476M642 504L602 518M664 430L642 404', '#ffe48a', 5) +
    [
      [566, 440, 20],
      [578, 500, -30],
      [612, 396, 60],
    ]
      .map(([x, y, t]) =>
        group(
          `translate(${x} ${y}) rotate(${t})`,
          lit(tube, 1, shape('M-9-7H9V-2H3V12L0 16L-3 12V-2H-9Z', '#c8d0e8')),
        ),
      )
      .join('') +
    vignette(0.5, '#080420')
  )
}
