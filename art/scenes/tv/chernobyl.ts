import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  beam,
  blur,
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
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const pale: Lamp = { from: [-0.6, -0.8], rim: '#e8f0d8', shade: '#10141c', edge: 0.9, depth: 0.6 }
const fire: Lamp = { from: [0.7, 0.7], rim: '#8ae0ff', shade: '#10141c', edge: 0.9, depth: 0.5 }

/** On the roof of a burst power station, under a red and white chimney: men in gas masks and lead aprons have ninety seconds each. The first tips a shovel of black blocks over the edge, from which a blue light shines up; the counter on his chest has run off the scale. */
export default function ninetySeconds(): string {
  const r = dice(1986)
  // ---- the chimney, seen from its foot ----
  const chimney =
    many(9, i => {
      const [t, u] = [i / 9, (i + 1) / 9],
        y = (k: number) => 372 - 420 * k ** 0.86,
        w = (k: number) => 62 - 34 * k,
        x = (k: number) => 640 + 12 * k,
        c = i % 2 ? '#d8d4c4' : '#b83a34'
      return shape(
        poly([
          [x(t) - w(t), y(t)],
          [x(u) - w(u), y(u)],
          [x(u) + w(u), y(u)],
          [x(t) + w(t), y(t)],
        ] as Pt[]),
        linear(x(t) - w(t), 0, x(t) + w(t), 0, [0, light(c, 0.2)], [0.35, c], [1, dark(c, 0.6)]),
      )
    }) +
    many(3, i => {
      const k = 0.22 + i * 0.27,
        y = 372 - 420 * k ** 0.86,
        w = 74 - 34 * k
      return (
        line(
          `M${640 + 12 * k - w} ${y}H${640 + 12 * k + w}M${640 + 12 * k - w} ${y - 12}H${640 + 12 * k + w}`,
          '#2a2a34',
          3.4,
        ) + many(9, j => line(`M${640 + 12 * k - w + (j * w) / 4} ${y}v-12`, '#2a2a34', 1.6))
      )
    }) +
    line('M604 372L626 -40', '#2a2a34', 3)

  // ---- rubble: blocks of graphite with a hole through them, torn pipes ----
  const block = (x: number, y: number, s: number, t: number) =>
    group(
      `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${t.toFixed(0)}) scale(${s.toFixed(2)})`,
      shape('M-26-8L-14-20H26L14-8Z', '#5a6270') +
        shape('M14-8L26-20V4L14 16Z', '#14161e') +
        shape('M-26-8H14V16H-26Z', linear(-26, -8, 14, 16, [0, '#3c424e'], [1, '#1c2028'])) +
        oval(-6, 4, 7, 7, '#0a0c12') +
        line('M-26-8H14', '#8a94a4', 1.4),
    )
  const roof = soft(
    '-20,386! 160,372 360,366 560,372 700,392! 712,420 690,440 722,470 700,500 730,560! -20,560!',
  )

  // ---- the man in front: white hood, mask, plates of lead tied on with string ----
  const suit = '#8a8c7c',
    lead = '#5c626e'
  const plate = (d: string, k = 0) =>
    lit(pale, 1.8, shape(soft(d), linear(0, -200, 0, 0, [0, light(lead, 0.24 - k)], [1, dark(lead, 0.2)])))
  const man = group(
    'translate(420 520) scale(1.24)',
    blur(7, oval(0, 2, 110, 12, '#06080c', 'opacity=".7"')),
    lit(
      pale,
      2.4,
      limb('-14,-138 -70,-84 -118,-16', [42, 34, 26], dark(suit, 0.2)),
      shape(soft('-138,-30 -106,-30 -92,-6 -98,2 -150,2 -152,-10'), '#2a2c2c'),
      limb('10,-140 56,-84 50,-16', [46, 38, 28], suit),
      shape(soft('32,-26 66,-28 92,-8 98,2 30,2'), '#2f3230'),
    ),
    lit(pale, 2.4, limb('-6,-238 -52,-206 -18,-158', [32, 28, 24], dark(suit, 0.24))),
    lit(
      pale,
      2.4,
      shape(
        soft('-42,-128! -46,-190 -24,-250 22,-262 56,-236 52,-176 40,-122! 0,-112'),
        linear(-50, 0, 60, 0, [0, light(suit, 0.2)], [1, dark(suit, 0.3)]),
      ),
    ),
    plate('-30,-230! 40,-244! 50,-180 42,-132! -34,-136! -40,-184'),
    plate('-38,-130! 44,-126! 52,-74! 6,-66 -46,-78!', 0.1),
    line('M-34-206L48-214M-40-160L48-158M6-242L2-134', '#c8c4a8', 3),
    // The little counter, its needle at the end.
    lit(pale, 1.4, rect(-6, -206, 30, 24, '#c8a848', 'rx="3"')) +
      oval(9, -194, 9, 8, '#fff6d0') +
      line('M9-191L16-198', '#d82a2a', 2.6),
    // Hood and mask look down along the shovel.
    group(
      'translate(34 -292) rotate(14)',
      lit(
        pale,
        2.4,
        shape(
          soft('-44,32 -48,-10 -30,-44 6,-52 36,-36 42,-4 30,34 -8,46'),
          linear(-48, 0, 42, 0, [0, '#f0f0e4'], [1, '#9a9c94']),
        ),
      ),
      lit(
        fire,
        2.2,
        shape(soft('2,-30 30,-30 48,-12 52,10 40,32 14,38 0,14'), '#2e3a34'),
        shape(soft('40,8 62,14 76,32 66,48 46,46 34,30'), '#4a564c'),
      ),
      lit(fire, 1.6, oval(32, -10, 13, 14, '#14181a')),
      oval(32, -10, 9.4, 10.4, radial(36, -4, 14, [0, '#c8f4ff'], [0.6, '#4a9ac0'], [1, '#1c3a4a'])),
      line('M-36-14Q0-4 20-30', '#2a302c', 5),
      oval(64, 34, 8, 7, '#1c2420'),
    ),
    // Both arms on the shaft; the blade already hangs over the edge.
    line('M-30-166L222-96', '#a8865a', 9),
    line('M-30-168L222-98', '#d8b888', 2.6),
    lit(
      fire,
      2,
      shape(
        soft('206,-120! 250,-112 292,-88! 284,-62 240,-66 200,-82!'),
        linear(200, -120, 290, -60, [0, '#8a94a0'], [1, '#3a424e']),
      ),
    ),
    lit(pale, 2.4, limb('34,-240 92,-214 118,-142', [36, 32, 26], suit)),
    lit(pale, 1.8, oval(118, -132, 17, 15, '#3a3430'), oval(-22, -160, 15, 14, '#3a3430')),
  )
  // ---- those who wait for the siren ----
  const waiting = (x: number, y: number, k: number, run: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        pale,
        2,
        limb(`-8,-120 ${-20 - run},-62 ${-14 - run * 2},-4`, [30, 24, 18], '#5c6058'),
        limb(`8,-120 ${20 + run},-62 ${14 + run * 0.6},-4`, [30, 24, 18], '#686c62'),
        shape(soft('-34,-106! -38,-170 -28,-214 28,-214 38,-170 34,-106! 0,-98'), '#74786c'),
        shape(soft('-26,-206! 26,-206! 30,-100! -30,-100!'), '#4c525c'),
        limb('-30,-204 -48,-160 -30,-124', [22, 19, 15], '#686c62'),
        limb('30,-204 50,-160 34,-124', [22, 19, 15], '#686c62'),
        shape(soft('-26,-226 -28,-258 0,-278 28,-258 26,-226 0,-214'), '#d8d8cc'),
        shape(soft('-18,-246 0,-256 18,-246 16,-222 0,-206 -16,-222'), '#2a342e'),
      ),
      oval(-8, -240, 6, 6, '#a8c8c0') + oval(8, -240, 6, 6, '#a8c8c0') + oval(0, -216, 8, 7, '#4a564c'),
      line(`M-44-130L${-60 + run}-300`, '#8a6a48', 6),
      shape(`M${-72 + run}-300H${-48 + run}L${-52 + run}-336H${-68 + run}Z`, '#6a7480'),
    )
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#4a5650'], [0.4, '#8a9680'], [0.7, '#c8c8a4'])) +
    patchy(
      { grain: [260, 90], cover: 0.6, edge: 2.4, seed: 4 },
      rect(0, 0, W, 400, '#2c3634', 'opacity=".6"'),
    ) +
    patchy(
      { grain: [180, 60], cover: 0.45, edge: 3, seed: 11 },
      rect(0, 0, W, 400, '#e8e4c0', 'opacity=".4"'),
    ) +
    // A helicopter with a sling load in the haze.
    `<g opacity=".6">${group('translate(180 96)', shape(soft('-50,0 -34,-16 14,-18 34,-8 92,-12! 96,-6 34,6 10,16 -34,14'), '#2c3432'), line('M-70-24H74', '#2c3432', 3), line('M0-18V-26M94-24V4M0 16V70', '#2c3432', 3), shape('M-10 70H10L14 86H-14Z', '#2c3432'))}</g>` +
    chimney +
    // The far wall of the turbine hall, blown open.
    rough(
      { grain: [60, 40], height: 0.4, from: 230 },
      shape(
        'M-10 372V268H120V240H330V276L372 300L392 372Z',
        linear(0, 240, 0, 372, [0, '#7a8074'], [1, '#4a504c']),
      ),
      shape('M880 372V250H980V372Z', '#6a7068'),
    ) +
    many(8, i => rect(20 + i * 42, 298, 22, 30, '#2a302e')) +
    // ---- the pit on the right: blue light out of the core ----
    rect(
      690,
      372,
      290,
      190,
      radial(850, 560, 300, [0, '#e8ffff'], [0.25, '#6ad8ff'], [0.6, '#1c5a8a'], [1, '#0c1c2c']),
    ) +
    // Its far rim: torn walls, girders bent like grass.
    rough(
      { grain: [40, 50], height: 0.5, from: 60 },
      shape(
        'M690 380L716 330L744 346L770 322L800 352L842 316L866 340L906 296L940 318L980 280V450L944 428L916 452L880 420L846 446L812 414L780 436L750 408L716 430L690 410Z',
        linear(0, 290, 0, 450, [0, '#5c645c'], [0.6, '#2a3a40'], [1, '#2f7a9c']),
      ),
    ) +
    line(
      'M760 430L796 356L842 330M850 440L872 372L930 340M920 450L900 398M800 420L860 396L948 420',
      '#1c262c',
      7,
    ) +
    line('M762 428L798 354M852 438L874 370M802 418L862 394', '#7ad0f0', 1.8, 'opacity=".8"') +
    beam([860, 560], [800, -40], 110, 330, '#8ae8ff', 0.5, 16) +
    glow(840, 540, 260, '#7ae0ff', 0.8) +
    rough(
      { grain: [50, 26], height: 0.55, from: 225 },
      shape(roof, linear(0, 366, 0, H, [0, '#8a8c7c'], [0.4, '#5c6058'], [1, '#2a2e2e'])),
    ) +
    waiting(88, 430, 0.66, 0) +
    waiting(166, 424, 0.62, 0) +
    waiting(262, 430, 0.64, 12) +
    Array.from({ length: 46 }, (): [number, number, number, number] => [
      r() * 690,
      388 + r() * 150,
      0,
      r() * 90 - 45,
    ])
      .sort((a, b) => a[1] - b[1])
      .map(([x, y, , t]) => block(x, y, 0.3 + ((y - 380) / 150) * 0.6, t))
      .join('') +
    line('M20 520Q120 480 240 512M540 420q40-30 90-12', '#6a4a34', 9) +
    man +
    // What falls off the blade.
    block(742, 452, 0.8, 30) +
    block(786, 492, 0.9, -50) +
    block(772, 410, 0.6, 70) +
    scatter(3, 40, q => oval(720 + q() * 120, 400 + q() * 130, 1.4 + q() * 3, 1.4 + q() * 3, '#20242c')) +
    // The film itself is struck: white specks and flashes.
    scatter(6, 170, q => {
      const s = 0.7 + q() ** 4 * 3
      return oval(
        q() * W,
        q() * H,
        s,
        s * (0.5 + q()),
        '#ffffff',
        `opacity="${(0.4 + q() * 0.6).toFixed(2)}"`,
      )
    }) +
    many(5, () =>
      line(
        `M${(r() * W).toFixed(0)} ${(r() * H).toFixed(0)}l${(r() * 60 - 30).toFixed(0)} ${(r() * 30).toFixed(0)}`,
        '#ffffff',
        1.4,
        'opacity=".6"',
      ),
    ) +
    vignette(0.6, '#0a0e10')
  )
}
