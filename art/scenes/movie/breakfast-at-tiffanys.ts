import { limb } from '../folk.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { fade, spark } from '../toon.ts'

const dawn: Glow = { from: 300, sun: '#ffe8dc', shade: '#1c1440', lit: 0.75, dim: 0.85 },
  skin = '#f0bf9c'

/** At daybreak a woman with piled-up hair, tiara and pearls stands with her back to us before a jeweller's window, coffee and a croissant in her long black gloves; her big dark glasses are mirrored in the pane above the diamonds. */
export default function coffeeAndDiamonds(): string {
  const r = dice(1961)

  // ---- behind the glass: turquoise velvet, diamonds on steps ----
  const gem = (x: number, y: number, s: number, turn = 0) =>
      group(
        `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
        shape('M-20-6L-11-17H11L20-6L0 19Z', '#e8fbff'),
        shape('M-20-6H-8L0 19Z', '#8fd0ec') +
          shape('M8-6H20L0 19Z', '#b4e6f8') +
          shape('M-11-17L-8-6H-20Z', '#ffffff') +
          shape('M11-17L8-6H20Z', '#9ad8f0'),
        line('M-20-6H20M-8-6L0 19L8-6M-11-17L-8-6L0-17L8-6L11-17', '#5aa8cc', 0.9),
      ),
    ring = (x: number, y: number, s: number) =>
      group(
        `translate(${x} ${y}) scale(${s})`,
        blur(4, oval(4, 56, 60, 8, '#0c3a48', 'opacity=".6"')),
        `<ellipse cx="0" cy="20" rx="20" ry="23" fill="none" stroke="#f0dca0" stroke-width="5.4"/>`,
        line('M-15 6Q-23 20-15 34', '#ffffff', 2),
        round(
          { ...dawn, shade: '#0c3a4c' },
          7,
          shape(soft('-44,34 0,27 44,34 50,48 36,59 -36,59 -50,48'), '#2a8088'),
        ),
        gem(0, -9, 0.95),
        spark(8, -22, 17),
      ),
    bust = (x: number, y: number, s: number) => {
      const neck = soft(
        '-20,-120! 20,-120! 22,-84 34,-66 76,-44 84,0 60,60! -60,60! -84,0 -76,-44 -34,-66 -22,-84',
      )
      return group(
        `translate(${x} ${y}) scale(${s})`,
        blur(5, oval(0, 62, 80, 10, '#0c3a48', 'opacity=".6"')),
        round({ ...dawn, shade: '#0c3a4c' }, 13, shape(neck, '#2a8088')),
        many(13, i => {
          const t = (i / 12) * 2 - 1
          return gem(t * 48, -56 + (1 - t * t) * 62, 0.42 + (1 - t * t) * 0.28, t * -30)
        }),
        gem(0, 34, 1.05),
        spark(-12, 20, 20) + spark(34, -20, 11),
      )
    }
  const display =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#bfeee4'], [0.5, '#7ad6cc'], [1, '#2f8f96'])) +
    many(12, i =>
      shape(
        soft(
          `${i * 86 - 20},-20! ${i * 86 + 10},200 ${i * 86 - 14},410! ${i * 86 + 18},410! ${i * 86 + 34},200 ${i * 86 + 22},-20!`,
        ),
        '#2f98a0',
        'opacity=".22"',
      ),
    ) +
    shape(
      'M-10 400H970V560H-10Z',
      linear(0, 400, 0, 540, [0, '#d8fff4'], [0.06, '#6accc4'], [1, '#1f7880']),
    ) +
    shape('M520 340H970V410H500Z', linear(0, 340, 0, 410, [0, '#c8fcf0'], [0.1, '#5cc0ba'], [1, '#2f8a90']))

  // ---- what the pane mirrors: the empty avenue, first light, her face ----
  const block = (x: number, y: number, w: number, far: number, s: number) =>
    shape(
      poly([
        [x, y],
        [x + w, y + far],
        [x + w, 420],
        [x, 440],
      ]),
      linear(0, y, 0, 420, [0, '#7a6aa4'], [1, '#d8a8b4']),
    ) +
    many(9, j =>
      many(4, i =>
        rect(
          x + w * (0.12 + i * 0.22),
          y + 24 + j * 34 + far * (0.12 + i * 0.22),
          w * 0.11,
          17,
          r() < 0.16 ? '#ffe8a0' : '#54488a',
          `opacity="${s}"`,
        ),
      ),
    )
  const street = fade(
    0.34,
    glow(650, 330, 330, '#ffd0b0', 1) +
      block(440, -30, 84, 90, 0.7) +
      block(524, 70, 46, 60, 0.6) +
      block(760, 80, 60, -70, 0.6) +
      block(820, 0, 150, -130, 0.7),
  )
  const [fx, fy] = [690, 196],
    face =
      // Seen dimly: cheeks, lips, the pile of hair; the glasses alone are dark enough to show well.
      fade(
        0.74,
        shape(soft('-52,-30 -50,-110 -36,-168 0,-184 36,-168 50,-110 52,-30'), '#3a2430') +
          shape(
            soft('0,-84 46,-66 56,-10 46,44 22,80 0,88 -22,80 -46,44 -56,-10 -46,-66'),
            radial(-10, -10, 110, [0, '#ffe4d0'], [1, '#e0a090']),
          ) +
          shape(
            soft('-56,4! -60,-50 -34,-92 0,-96 34,-92 60,-50 56,4! 46,-36 22,-66 -6,-72 -30,-58 -46,-30'),
            '#3a2430',
          ) +
          group(
            'translate(0 130)',
            emerge(
              [0, 90],
              [0, -10],
              shape(
                soft('-26,-46! 26,-46! 34,-6 84,16 108,50 112,110! -112,110! -108,50 -84,16 -34,-6'),
                '#f0bca4',
              ),
              many(3, row =>
                many(13, i => {
                  const t = i / 6 - 1
                  return oval(
                    t * (30 + row * 15),
                    row * 15 - 10 + (1 - t * t) * (10 + row * 4),
                    5,
                    5,
                    '#ffffff',
                  )
                }),
              ),
              shape(soft('-84,60! -40,74 0,70 40,74 84,60! 110,130! -110,130!'), '#1c1426'),
            ),
          ),
      ) +
      fade(
        0.85,
        line('M-6 24Q0 30 6 24', '#b0605c', 3) +
          shape(soft('-17,50! -6,45 0,48 6,45 17,50! 0,62'), '#d83a5a') +
          many(2, i => {
            const s = i ? 1 : -1,
              lens = soft(`${s * 5},-16! ${s * 30},-25 ${s * 58},-19 ${s * 56},8 ${s * 34},23 ${s * 12},15`)
            return (
              shape(lens, linear(s * 5, -22, s * 40, 20, [0, '#3a2a4c'], [0.5, '#1c1228'], [1, '#0c0814'])) +
              clip(
                lens,
                gem(s * 32, 2, 0.5),
                shape(`M${s * 30 - 26} 26L${s * 30 - 4}-28h12L${s * 30 - 12} 26Z`, '#ffffff', 'opacity=".3"'),
              ) +
              line(lens, '#0c0814', 3.4)
            )
          }) +
          line('M-6-12Q0-17 6-12', '#0c0814', 5),
      ) +
      spark(0, -132, 24) +
      fade(
        0.8,
        many(7, i => gem(-36 + i * 12, -112 - (3 - Math.abs(i - 3)) * 9, 0.5 + (3 - Math.abs(i - 3)) * 0.1)),
      )

  // ---- the woman, near and from behind ----
  const hair = '#4a2a30',
    updo =
      round(
        dawn,
        15,
        shape(
          soft(
            '-58,30 -66,-20 -62,-66 -50,-110 -34,-148 0,-164 36,-150 54,-112 64,-66 68,-20 58,30 34,54 0,60 -34,54',
          ),
          hair,
        ),
      ) +
      // Strands sweep up from the nape into a roll.
      many(13, i => {
        const t = (i / 12) * 2 - 1
        return line(
          `M${t * 40} ${50 - t * t * 14}Q${t * 76} ${-20 - Math.abs(t) * 10} ${t * 34} -92`,
          i % 2 ? '#8a5448' : '#2a141e',
          2.6,
          'opacity=".6"',
        )
      }) +
      round(dawn, 10, shape(soft('-44,-92 -40,-136 0,-158 42,-136 46,-92 20,-76 -18,-76'), hair)) +
      many(7, i =>
        line(
          `M${-34 + i * 11}-88Q${-40 + i * 13}-126 ${-4 + i * 2}-150`,
          i % 2 ? '#9a6050' : '#2a141e',
          2.6,
          'opacity=".6"',
        ),
      ) +
      shape(soft('-22,-84 0,-74 24,-84 6,-106 -10,-104'), '#2a141e', 'opacity=".7"'),
    tiara =
      line('M-56-92Q0-124 58-92', '#e8eefc', 7) +
      many(9, i => {
        const t = (i / 8) * 2 - 1
        return gem(t * 52, -98 - (1 - t * t) * 24, 0.44 + (1 - t * t) * 0.34, t * 22)
      }) +
      spark(6, -134, 26)
  const gown = soft(
      '-78,250! -40,266 0,272 40,266 78,250! 108,292 104,380 110,470! -110,470! -104,380 -108,292',
    ),
    body = soft(
      '-27,40! 27,40! 30,96 52,124 112,146 138,178 134,240 112,300 108,470! -108,470! -112,300 -134,240 -138,178 -112,146 -52,124 -30,96',
    )
  const pearls =
    [118, 134, 151]
      .map((y, row) =>
        many(19 + row * 2, i => {
          const t = (i / (18 + row * 2)) * 2 - 1,
            w = 38 + row * 17
          return round(
            dawn,
            2,
            oval(t * w, y + (1 - t * t) * (9 + row * 9) - (Math.abs(t) > 0.9 ? 4 : 0), 6.4, 6.4, '#fff4ea'),
          )
        }),
      )
      .join('') +
    group(
      'translate(0 142)',
      round(dawn, 2, shape(soft('-15,-16 15,-16 17,16 0,28 -17,16'), '#e8eefc')),
      gem(0, -5, 0.7),
      gem(0, 15, 0.5),
    )
  const glove = '#1c1424'
  const arm = (at: string, w: number[], color: string) => round(dawn, 9, limb(at, w, color))
  const lady = group(
    'translate(318 206) scale(1.02)',
    // Left arm hangs with the paper cup; right arm lifts the croissant.
    arm('-112,178 -150,250 -172,330', [54, 48, 44], skin),
    round(dawn, 14, shape(body, skin)),
    line('M0 176V246M-46 190Q-70 204-66 240M46 190Q70 204 66 240', '#b06a60', 4, 'opacity=".4"'),
    round(dawn, 12, shape(gown, '#221a2e')),
    line('M0 276V470', '#0c0814', 3) + many(8, i => oval(0, 290 + i * 22, 4, 4, '#5a4c6c')),
    line('M-76 252Q-112 200-86 150M76 252Q112 200 86 150', '#221a2e', 13),
    pearls,
    round(dawn, 4, oval(-60, 6, 8, 15, skin), oval(61, 6, 8, 15, skin)) +
      gem(-62, 28, 0.6) +
      gem(62, 28, 0.6),
    updo,
    tiara,
  )
  const croissant = group(
    'translate(520 262) rotate(-24) scale(1.04)',
    round(
      dawn,
      6,
      ...[
        [-52, 18, 14, 17, 50],
        [-36, 2, 19, 23, 32],
        [-13, -8, 21, 27, 12],
        [13, -8, 21, 27, -12],
        [36, 2, 19, 23, -32],
      ].map(
        ([x, y, a, b, turn]) =>
          `<ellipse rx="${a}" ry="${b}" fill="#e09a48" transform="translate(${x} ${y}) rotate(${turn})"/>`,
      ),
    ),
    line(
      'M-44-6Q-34 2-32 22M-25-26Q-20-8-22 16M0-34Q4-10 0 18M25-26Q22-8 24 16M46-8Q38 4 36 22',
      '#8a4a24',
      3.4,
      'opacity=".75"',
    ),
    shape(soft('38,-18! 44,-8 40,-2 48,4 44,12 52,20! 70,10 60,-20'), '#fff0c8'),
  )
  const raised =
    arm('430,390 470,424 510,444', [56, 50, 44], skin) +
    arm('484,432 536,452 566,378', [50, 48, 40], glove) +
    line('M470 452Q490 430 496 408', '#8a7a9c', 4) +
    line('M512 464Q534 468 548 452M536 424Q550 414 556 396', '#6a5a80', 3, 'opacity=".7"') +
    arm('560,376 548,324 540,296', [40, 36, 34], glove) +
    croissant +
    round(
      dawn,
      6,
      limb('548,302 528,290 508,292', [20, 18, 14], glove),
      limb('552,292 532,274 512,274', [20, 18, 14], glove),
      limb('554,282 540,260 520,256', [19, 17, 13], glove),
      shape(soft('566,310 572,282 556,264 536,276 532,306 548,326'), glove),
    ) +
    round(dawn, 3, limb('556,300 560,270 552,246', [20, 17, 13], glove)) +
    many(6, i => gem(530 + i * 8.6, 346 + i * 2.4, 0.38))
  const cup = group(
    'translate(138 452)',
    many(3, i => line(`M${-14 + i * 14}-74q-9-16 0-30t0-28`, '#ffffff', 4, 'opacity=".5"')),
    arm('42,130 22,70 8,26', [50, 44, 42], glove),
    round(dawn, 6, shape('M-30-62H30L23 34H-23Z', '#fff6ea')),
    shape('M-28.500-38H28.500L27-18H-27Z', '#2f6aa8'),
    round(dawn, 3, shape('M-33-70H33V-58H-33Z', '#ffffff')),
    round(dawn, 4, ...[-8, 8, 23].map(y => limb(`34,${y + 8} 6,${y + 4} -22,${y}`, [20, 17, 13], glove))),
    round(dawn, 4, shape(soft('20,-12 38,-6 46,24 36,52 14,50 16,20'), glove)),
  )
  return (
    display +
    bust(852, 322, 0.86) +
    ring(620, 456, 1.05) +
    ring(742, 474, 1.2) +
    ring(868, 456, 1.05) +
    street +
    group(`translate(${fx} ${fy})`, face) +
    shape('M470-10H590L380 550H260ZM640-10H664L450 550H426Z', '#ffffff', 'opacity=".13"') +
    // Bronze frame of the window on the left.
    round(dawn, 6, rect(-20, -20, 92, 600, '#8a6a5c')) +
    rect(56, -10, 6, 560, '#ffe0b8', 'opacity=".7"') +
    haze(320, 300, 300, 330, '#ffd8c8', 0.4) +
    lady +
    raised +
    cup +
    vignette(0.34, '#1c1040')
  )
}
