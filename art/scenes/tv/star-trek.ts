import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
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
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy } from '../surface.ts'
import { scatter } from '../toon.ts'

const screen: Lamp = { from: [0, -1], rim: '#a8e8ff', shade: '#140c34', edge: 1, depth: 0.5 }

/** The bridge of a starship, seen from behind the captain: he sits in a square chair in a gold shirt, beside him stands a man in blue with pointed ears and hands on his back, at the desks sit officers in red. On the great screen the stars rush past a green planet, and an empty suit of sparks shows that somebody is just beaming aboard. */
export default function bridgeFromBehind(): string {
  const r = dice(1966)
  const [gold, blue, red] = ['#e8ac24', '#2f86d8', '#dc3038']
  // ---- the screen ----
  const pane = soft(
      '150,70! 300,44 480,38 660,44 810,70! 836,170 810,286! 660,300 480,304 300,300 150,286! 124,170',
    ),
    view =
      clip(
        pane,
        rect(120, 30, 720, 290, radial(480, 168, 420, [0, '#2a4ab8'], [0.4, '#141c5a'], [1, '#060820'])),
        many(130, () => {
          const a = r() * 6.283,
            d = 26 + r() * 340,
            l = d * 0.16
          return line(
            `M${(480 + Math.cos(a) * d).toFixed(1)} ${(168 + Math.sin(a) * d * 0.6).toFixed(1)}l${(Math.cos(a) * l).toFixed(1)} ${(Math.sin(a) * l * 0.6).toFixed(1)}`,
            r() < 0.7 ? '#ffffff' : '#8ad4ff',
            0.6 + d * 0.007,
            'opacity=".85"',
          )
        }),
        glow(690, 190, 170, '#7affc0', 0.5),
        oval(
          690,
          190,
          92,
          92,
          radial(656, 150, 150, [0, '#d8ffc8'], [0.35, '#4ac08a'], [0.75, '#145a6a'], [1, '#06203a']),
        ),
        clip(
          'M598 190a92 92 0 1 0 184 0a92 92 0 1 0-184 0Z',
          patchy(
            { grain: [90, 22], cover: 0.5, edge: 4, seed: 3 },
            rect(590, 90, 200, 200, '#f0ffe8', 'opacity=".7"'),
          ),
        ),
        oval(570, 110, 13, 13, radial(566, 106, 18, [0, '#ffffff'], [1, '#8a94b8'])),
        many(36, i => rect(120, 34 + i * 8, 720, 2, '#8ad4ff', 'opacity=".06"')),
      ) +
      line(pane, '#8a94b8', 13) +
      line(pane, '#2a2c48', 4)

  // ---- the round wall: desks with little lamps that mean something ----
  const lamps = (x: number, y: number, n: number, rows: number, s: number) =>
    many(n * rows, i =>
      rect(
        x + (i % n) * s * 1.5,
        y + Math.floor(i / n) * s * 1.4,
        s,
        s * 0.7,
        ['#ff5a4a', '#ffd04a', '#5ad08a', '#5ac8f4', '#ffffff', '#3a3c5a'][Math.floor(r() * 6)]!,
        'rx="2"',
      ),
    )
  const station = (x: number, s: 1 | -1) =>
    group(
      `translate(${x} 0) scale(${s} 1)`,
      shape('M0 60L150 20V330L0 310Z', linear(0, 0, 150, 0, [0, '#5a5e8a'], [1, '#2a2c52'])),
      shape('M18 84L132 56V150L18 160Z', '#101430'),
      line(
        `M26 130${many(11, i => `L${34 + i * 9} ${(116 - Math.sin(i * 1.3) * 15).toFixed(0)}`)}`,
        '#5affb0',
        3,
      ),
      shape('M18 176L132 172V216L18 214Z', '#1c2048'),
      shape('M-20 306L160 334V380L-20 340Z', linear(0, 306, 0, 380, [0, '#c8443c'], [1, '#5a1c34'])),
    )

  // ---- the crew ----
  const back = (c: string) => linear(-80, 0, 80, 0, [0, light(c, 0.12)], [0.5, c], [1, dark(c, 0.3)])
  const head = (hair: string, skin: string, ears: 'round' | 'pointed', cut: string) =>
    lit(
      screen,
      2.2,
      rect(-13, 22, 26, 26, dark(skin, 0.12)),
      ears === 'pointed'
        ? shape(
            soft('-34,12! -42,-6 -52,-34! -36,-20 -30,0') + soft('34,12! 42,-6 52,-34! 36,-20 30,0'),
            skin,
          )
        : oval(-36, -4, 7, 11, skin) + oval(36, -4, 7, 11, skin),
      shape(soft('-33,12 -36,-16 -24,-42 0,-50 24,-42 36,-16 33,12 18,30 -18,30'), skin),
      shape(soft(cut), hair),
    ) + line('M-16-44Q-22-14-16 14M0-50V16M16-44Q22-14 16 14', light(hair, 0.3), 2.4, 'opacity=".5"')
  const captain = group(
    'translate(452 392) scale(1.12)',
    lit(
      screen,
      2.6,
      limb('-68,62 -108,88 -104,130', [34, 28, 24], gold),
      limb('68,62 108,88 104,130', [34, 28, 24], gold),
      shape(soft('-78,160! -80,70 -58,44 -18,34 18,34 58,44 80,70 78,160!'), back(gold)),
    ),
    shape(soft('-30,38 0,47 30,38 24,30 -24,30'), '#1c1830'),
    [-104, 104].map(x => line(`M${x - 11} 128H${x + 11}M${x - 11} 135H${x + 11}`, '#ffe9a0', 3)).join(''),
    group(
      'translate(0 -8)',
      head('#b8803c', '#f0c09a', 'round', '-35,2 -38,-22 -24,-48 2,-55 26,-46 38,-20 35,2 18,20 0,23 -18,20'),
    ),
  )
  const chair =
    blur(9, oval(452, 548, 200, 22, '#0a0820', 'opacity=".7"')) +
    lit(
      screen,
      3,
      shape(
        soft('340,560! 336,482 352,462 552,462 568,482 564,560!'),
        linear(340, 0, 564, 0, [0, '#3a3654'], [0.5, '#5a5478'], [1, '#241f3c']),
      ),
    ) +
    lit(
      screen,
      2.6,
      rect(296, 486, 58, 60, '#8a4a34', 'rx="6"'),
      rect(550, 486, 58, 60, '#8a4a34', 'rx="6"'),
      rect(290, 478, 70, 15, '#c8ccdc', 'rx="5"'),
      rect(544, 478, 70, 15, '#c8ccdc', 'rx="5"'),
    ) +
    lamps(300, 480, 5, 1, 8) +
    lamps(554, 480, 5, 1, 8) +
    line('M356 494H548', '#8a84a8', 3)
  const science = group(
    'translate(684 330) scale(1.14)',
    blur(6, oval(0, 190, 66, 10, '#0a0820', 'opacity=".6"')),
    lit(
      screen,
      2.4,
      limb('-18,96 -20,140 -20,184', [32, 27, 22], '#1f1c34') +
        limb('18,96 20,140 20,184', [32, 27, 22], '#262238'),
      shape(soft('-40,104! -46,64 -58,22 -42,-2 -16,-12 16,-12 42,-2 58,22 46,64 40,104! 0,112'), back(blue)),
      // Hands folded behind him.
      limb('-52,18 -62,58 -12,84', [24, 21, 16], dark(blue, 0.08)),
      limb('52,18 62,58 14,82', [24, 21, 16], blue),
      oval(2, 84, 14, 10, '#e8c49c'),
    ),
    shape(soft('-26,-8 0,0 26,-8 20,-15 -20,-15'), '#1c1830'),
    group(
      'translate(0 -52)',
      head('#1c1624', '#e8c8a0', 'pointed', '-35,10 -38,-20 -24,-46 0,-53 24,-46 38,-20 35,10 20,18 -20,18'),
    ),
  )
  const seated = (x: number, y: number, k: number, skin: string, hair: string, cut: string, more = '') =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        screen,
        2.4,
        shape(soft('-56,110! -60,40 -44,10 -16,0 16,0 44,10 60,40 56,110!'), back(red)),
        limb('-50,30 -72,64 -50,90', [24, 21, 17], red),
        limb('50,30 72,64 50,90', [24, 21, 17], red),
      ),
      shape(soft('-24,4 0,12 24,4 18,-4 -18,-4'), '#1c1830'),
      group('translate(0 -42)', head(hair, skin, 'round', cut), more),
      lit(screen, 2, shape(soft('-50,120! -48,74 -30,60 30,60 48,74 50,120!'), '#4a466a')),
    )
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#2a2c52'], [0.6, '#3a3a6a'], [1, '#14122c'])) +
    shape('M-10-10H970V26Q480-16-10 26Z', '#5a5e8a') +
    many(13, i => oval(40 + i * 73, 16 - Math.sin((i / 12) * 3.14) * 12, 15, 5, '#fff6d0')) +
    station(-20, 1) +
    station(980, -1) +
    lamps(6, 186, 6, 2, 12) +
    lamps(850, 186, 6, 2, 12) +
    glow(480, 170, 460, '#5aa8ff', 0.5) +
    view +
    // The helm: a long red desk with its back to us, two seats.
    shape(
      soft('-20,372! 200,346 480,338 760,346 980,372! 980,560! -20,560!'),
      linear(0, 338, 0, H, [0, '#5a5a94'], [1, '#1c1a3c']),
    ) +
    blur(12, oval(480, 384, 330, 30, '#8ad4ff', 'opacity=".25"')) +
    lit(
      screen,
      2.4,
      shape('M210 330H610L640 372H180Z', linear(0, 330, 0, 372, [0, '#e8584a'], [1, '#8a2438'])),
    ) +
    lamps(214, 338, 24, 2, 10) +
    seated(
      256,
      346,
      0.74,
      '#8a5a40',
      '#1c141c',
      '-37,14 -44,-14 -38,-42 -14,-62 16,-62 40,-42 44,-12 37,14 20,26 -20,26',
    ) +
    seated(
      566,
      344,
      0.7,
      '#f0c8a4',
      '#3a2a2c',
      '-35,2 -38,-22 -24,-48 2,-55 26,-46 38,-20 35,2 18,18 -18,18',
    ) +
    seated(
      120,
      410,
      0.98,
      '#7a4a34',
      '#16101a',
      '-38,20 -46,-10 -40,-44 -16,-64 16,-64 40,-44 46,-10 38,20 20,32 -20,32',
      oval(38, -4, 9, 12, '#d8dcec') + line('M38-16Q30-60 0-66', '#d8dcec', 3),
    ) +
    science +
    // Somebody arrives in a column of glitter on the right.
    rect(
      838,
      250,
      96,
      250,
      linear(
        838,
        0,
        934,
        0,
        [0, '#ffe9a0', 0],
        [0.25, '#fff6d0', 0.6],
        [0.5, '#ffe9a0', 0.16],
        [0.75, '#fff6d0', 0.6],
        [1, '#ffe9a0', 0],
      ),
    ) +
    scatter(8, 190, q => {
      const t = q(),
        w = t < 0.2 ? 15 : t < 0.55 ? 30 : 19
      return oval(
        886 + (q() + q() - 1) * w,
        262 + t * 226,
        1 + q() * 3,
        1 + q() * 3,
        q() < 0.6 ? '#ffffff' : '#ffd870',
        'opacity=".95"',
      )
    }) +
    oval(886, 494, 62, 11, '#ffe9a0', 'opacity=".7"') +
    captain +
    chair +
    vignette(0.5, '#0a081f')
  )
}
