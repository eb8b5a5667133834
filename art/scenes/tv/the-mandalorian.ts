import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { patchy } from '../surface.ts'
import { fade, scatter } from '../toon.ts'

const back: Lamp = { from: [0.2, -0.98], rim: '#ffe2a0', shade: '#120c24', edge: 1, depth: 0.3 }

/** Against an enormous setting sun a hunter in helmet and cloak stands on a dune with a long forked rifle and stretches one finger down to an egg-shaped cradle that floats beside him; two long ears and a tiny three-fingered hand reach up out of it. */
export default function oneFinger(): string {
  const r = dice(2019)
  // ---- the hunter: a dark shape, steel only where the sun grazes it ----
  const cloth = '#2a2030',
    steel = '#6a6478'
  const hunter = group(
    'translate(392 462) scale(1.18)',
    lit(
      back,
      2.2,
      // Rifle across the back, forked at the muzzle.
      line('M-62-62L46-318', '#1c1620', 8),
      line('M40-304L36-336M48-300L60-330', '#1c1620', 5),
      // Cloak in the wind.
      shape(
        soft(
          '-18,-236! 26,-236! 40,-200 32,-120 26,-10! 0,2 -30,-6 -64,6 -96,-8! -118,-18 -92,-70 -70,-140 -48,-204',
        ),
        linear(-110, 0, 40, 0, [0, '#4a2c34'], [1, '#20161f']),
      ),
      limb('-12,-110 -16,-58 -18,-8', [30, 24, 20], cloth),
      limb('14,-110 24,-60 28,-8', [30, 24, 20], cloth),
      shape(soft('-34,2! -32,-14 -8,-14 -4,2!'), '#1a1218') +
        shape(soft('16,2! 18,-14 42,-14 48,2!'), '#1a1218'),
      shape(soft('-28,-104! -32,-160 -38,-214 -16,-234 24,-234 44,-212 34,-160 30,-104!'), cloth),
    ),
    lit(
      { ...back, from: [0.7, -0.7] },
      2.4,
      shape(soft('-26,-216 0,-222 30,-216 34,-186 20,-166 -14,-166 -28,-186'), steel),
      shape(soft('-16,-94 0,-96 4,-60 -8,-48 -22,-60'), steel) +
        shape(soft('16,-94 30,-92 34,-58 24,-48 12,-60'), steel),
      shape(soft('24,-232 48,-226 58,-200 40,-188 26,-200'), steel),
      // The arm towards the cradle, one finger out.
      limb('42,-206 84,-178 118,-136', [25, 20, 16], cloth),
      shape(soft('86,-182 104,-168 120,-138 108,-128 90,-150 76,-168'), steel),
      oval(122, -131, 10, 9, '#2a1c20'),
      limb('124,-130 142,-116', [8, 6], '#2a1c20'),
      // The helmet, turned towards the child: no face, a narrow slot.
      shape(
        soft('-26,-242! -30,-278 -16,-306 6,-312 28,-304 38,-278 36,-242! 20,-232 -10,-232'),
        linear(-30, 0, 40, 0, [0, '#3a3444'], [0.6, '#6a6478'], [1, '#c8b8a8']),
      ),
    ),
    shape('M2-280L38-276L37-266L24-264L22-236H14L14-264L2-268Z', '#0c0810'),
    line('M-20-292Q2-302 30-292', '#2a2434', 3),
  )
  // ---- the cradle: an open egg; only ears, the top of a head and a hand are seen ----
  const green = '#5a7a44'
  const cradle = group(
    'translate(664 330) scale(1.12)',
    blur(10, oval(0, 118, 92, 9, '#1c0f24', 'opacity=".6"')),
    lit(
      { ...back, from: [0.5, -0.86] },
      2.4,
      shape(
        soft('-80,6! -84,-34 -60,-80 -16,-100 30,-98 66,-74 84,-30 80,6!'),
        linear(-80, 0, 80, 0, [0, '#3a3446'], [0.7, '#7a7084'], [1, '#d8c4a8']),
      ),
    ),
    shape(soft('-80,4! 80,4! 66,28 0,34 -66,28'), '#160e1c'),
    shape(soft('-62,8! -64,-26 -44,-62 0,-78 44,-62 64,-26 62,8!'), '#160e1c'),
    lit(
      back,
      2,
      shape(soft('-20,-6 -52,-14 -92,-40 -118,-64! -116,-34 -84,-6 -46,8 -20,10'), green),
      shape(soft('20,-8 54,-20 92,-50 116,-76! 116,-44 88,-10 50,6 20,10'), green),
      shape(soft('-34,12! -36,-14 -22,-36 0,-42 22,-36 36,-14 34,12!'), green),
      limb('-30,16 -50,-10 -56,-30', [15, 11, 8], '#6a5444'),
      limb('-56,-32 -66,-46', [6, 5], green) +
        limb('-56,-32 -56,-50', [6, 5], green) +
        limb('-56,-32 -46,-46', [6, 5], green),
    ),
    line('M-30 0Q-60-12-100-48M30-2Q64-16 102-58', '#b87a74', 5, 'opacity=".6"'),
    line('M-14-24Q0-29 14-24M-18-14Q0-20 18-14', dark(green, 0.4), 2.4),
    lit(
      { ...back, from: [0.5, -0.86] },
      2.4,
      shape(
        soft('-88,6! -40,18 0,20 40,18 88,6! 84,40 56,74 10,88 -10,88 -56,74 -84,40'),
        linear(-88, 0, 88, 0, [0, '#322c3c'], [0.6, '#6a6274'], [1, '#d8c4a8']),
      ),
    ),
    line('M-80 30Q0 52 80 30', '#241e2c', 3),
    rect(-12, 48, 24, 7, '#8af0ff', 'rx="3"'),
    glow(0, 51, 40, '#6ae8ff', 0.6),
    blur(5, shape('M-40 90H40L60 116H-60Z', '#8ae8ff', 'opacity=".28"')),
  )
  return (
    sky([0, '#3a1c4a'], [0.25, '#8a3450'], [0.5, '#e87a4a'], [0.72, '#ffc06a']) +
    stars(3, 80, 140) +
    glow(540, 236, 560, '#ffb04a', 0.7) +
    oval(540, 236, 196, 196, linear(0, 40, 0, 432, [0, '#fff6d0'], [0.6, '#ffd880'], [1, '#ff9a4a'])) +
    // A second, smaller sun and thin bands of dust.
    oval(836, 108, 30, 30, '#fff0c8') +
    glow(836, 108, 90, '#ffe0a0', 0.7) +
    many(9, i =>
      oval(120 + i * 108, 96 + ((i * 61) % 190), 120 + (i % 3) * 50, 3 + (i % 3), '#ff9a6a', 'opacity=".42"'),
    ) +
    // Far away: a few round huts and a mast on the horizon.
    fade(
      0.7,
      many(
        4,
        i =>
          shape(
            soft(
              `${70 + i * 52},356! ${74 + i * 52},${336 - (i % 2) * 10} ${94 + i * 52},${326 - (i % 2) * 14} ${114 + i * 52},${336 - (i % 2) * 10} ${118 + i * 52},356!`,
            ),
            '#9a4a4c',
          ) + oval(94 + i * 52, 346, 4, 6, '#ffd890'),
      ),
      line('M206 352V286M198 300H214M200 312H212', '#9a4a4c', 3),
    ) +
    ridge(4, 372, 26, '#c8684a', '#a8503f') +
    fog(370, 34, '#ffc080', 0.6) +
    patchy(
      { grain: [180, 26], cover: 0.5, edge: 3, seed: 8 },
      rect(
        0,
        320,
        W,
        100,
        linear(0, 320, 0, 420, [0, '#ffd8a0', 0], [0.5, '#ffd8a0', 0.6], [1, '#ffd8a0', 0]),
      ),
    ) +
    // ---- the dune ----
    shape(
      soft('-20,440! 140,410 300,440 420,462 560,458 700,470 840,450 980,470! 980,560! -20,560!'),
      linear(0, 410, 0, H, [0, '#a84f3c'], [0.4, '#6a2c3a'], [1, '#2a1228']),
    ) +
    line('M-20 440Q140 396 300 440T560 458T980 468', '#ffd08a', 3, 'opacity=".8"') +
    many(22, i =>
      line(
        `M${-30 + ((i * 127) % 980)} ${472 + ((i * 29) % 64)}q40 -9 90 -2t80 -3`,
        r() < 0.5 ? '#d8784a' : '#3a1628',
        2,
        'opacity=".45"',
      ),
    ) +
    // Their shadows come towards us; footprints lead to the place.
    blur(
      5,
      shape('M352 464H440L380 560H220Z', '#1a0a1c', 'opacity=".6"'),
      oval(690, 510, 90, 13, '#1a0a1c', 'opacity=".45"'),
    ) +
    many(8, i => oval(90 + i * 36, 530 - i * 8 + (i % 2) * 9, 10, 4, '#3a1628', 'opacity=".7"')) +
    hunter +
    cradle +
    scatter(9, 70, q =>
      oval(
        q() * W,
        250 + q() * 280,
        1 + q() * 2.4,
        0.8 + q() * 1.6,
        '#ffe0a8',
        `opacity="${(0.3 + q() * 0.6).toFixed(2)}"`,
      ),
    ) +
    rect(0, 0, W, H, radial(540, 236, 620, [0, '#ffd890', 0.16], [1, '#ffd890', 0])) +
    vignette(0.5, '#180818')
  )
}
