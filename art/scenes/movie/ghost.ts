import { type Lamp, lit } from '../actors.ts'
import { face } from '../faces.ts'
import {
  dark,
  dice,
  glow,
  group,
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
import { both } from '../props.ts'
import { fade, spark } from '../toon.ts'

/** By lamplight a woman shapes wet clay on a potter's wheel; behind her kneels a man of pale light and lays his arms around her. */
export default function handsInClay(): string {
  const r = dice(182),
    lamp: Lamp = { from: [-0.8, -0.5], rim: '#ffe0a0', shade: '#1a1236', depth: 0.55 },
    cold: Lamp = { from: [0.7, -0.6], rim: '#e8fbff', shade: '#2a4a9a', depth: 0.5, edge: 1 },
    skin = '#f0b890'
  const arm = (d: string, w: number[], c: string, l: Lamp) =>
    lit(l, 2.4, shape(ribbon(points(d), w, 22, true), c))
  const hand = (x: number, y: number, turn: number, c: string, l: Lamp) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        l,
        1.4,
        shape(soft('-16,-16 6,-18 20,-8 34,-6 36,1 20,4 34,6 34,13 18,13 28,18 24,24 6,22 -12,16'), c),
      ),
      line('M14-4L32-2M14 6L31 9', dark(c, 0.3), 1.4, 'opacity=".6"'),
    )
  // ---- the clay grows between the hands, wet rings run round it ----
  const clay = '#b8745a',
    pot = group(
      'translate(476 440)',
      lit(
        lamp,
        3,
        shape(
          both('0,-134 34,-132 30,-110 44,-78 58,-40 50,-8 34,0 0,2'),
          linear(-58, 0, 58, 0, [0, '#f0b088'], [0.35, clay], [1, '#5a2c3a']),
        ),
      ),
      oval(0, -132, 33, 9, '#4a2436'),
      `<ellipse cx="0" cy="-133" rx="34" ry="9" fill="none" stroke="#f8c49c" stroke-width="4"/>`,
      many(11, i => {
        const y = -116 + i * 11,
          w = [30, 30, 35, 41, 47, 52, 56, 57, 55, 50, 44][i]!
        return line(`M${-w} ${y}Q0 ${y + 13} ${w} ${y}`, i % 2 ? '#8a4a44' : '#ffd0a8', 2, 'opacity=".5"')
      }),
      shape(soft('-40,-70 -34,-98 -24,-104 -28,-72 -38,-40'), '#fff0d8', 'opacity=".6"'),
    )
  const wheel =
    oval(476, 450, 172, 32, '#2a1a38') +
    lit(
      lamp,
      2.4,
      oval(476, 442, 168, 31, linear(308, 0, 644, 0, [0, '#d8a07a'], [0.5, '#8a5a5a'], [1, '#3a2440'])),
    ) +
    many(
      4,
      i =>
        `<ellipse cx="476" cy="442" rx="${150 - i * 24}" ry="${27 - i * 4.4}" fill="none" stroke="${i % 2 ? '#5a3444' : '#ffd0a0'}" stroke-width="2.4" opacity=".5"/>`,
    ) +
    lit(
      lamp,
      3,
      shape('M300 470Q476 520 652 470L668 560H284Z', linear(284, 0, 668, 0, [0, '#7a5068'], [1, '#2a1838'])),
    ) +
    many(16, () => oval(330 + r() * 300, 476 + r() * 50, 3 + r() * 7, 2 + r() * 4, clay, 'opacity=".7"')) +
    many(14, () => {
      const a = r() * 6.283,
        d = 60 + r() * 90
      return oval(476 + Math.cos(a) * d, 442 + Math.sin(a) * d * 0.18, 3 + r() * 6, 1.6 + r() * 2, '#d89274')
    })
  // ---- she: short dark hair, a man's white shirt with rolled sleeves ----
  const shirt = linear(300, 0, 520, 0, [0, '#fffaf0'], [0.5, '#f4e0d0'], [1, '#a88aa8'])
  const woman =
    lit(
      lamp,
      3.4,
      shape(
        soft(
          '330,230! 372,214 402,206 440,206 476,216 512,234! 540,300 536,400 548,470! 304,470! 316,390 306,300',
        ),
        shirt,
      ),
    ) +
    line(
      'M372 232Q352 330 366 440M470 232Q488 330 474 420M420 236V300M330 330Q360 350 350 430M520 320Q500 350 512 430',
      '#c8a8b8',
      4,
      'opacity=".6"',
    ) +
    shape(soft('396,204! 420,246 446,204! 440,180 400,180'), '#d89a7c') +
    lit(
      lamp,
      1.6,
      shape(soft('396,200! 376,214 398,256! 420,244'), '#ffffff'),
      shape(soft('446,200! 466,214 446,256! 420,244'), '#f4e4e0'),
    ) +
    group(
      'translate(424 138) rotate(7) scale(8)',
      lit(
        lamp,
        0.22,
        face({
          skin,
          hair: '#2c1a26',
          style: 'crop',
          turn: 0.35,
          eyes: 'closed',
          mouth: 'smile',
          lips: '#c84a58',
          over:
            shape(
              soft(
                '-57,0! -66,-36 -46,-78 0,-92 46,-80 64,-38 57,4! 50,-22 40,-34! 24,-22 6,-34! -10,-20 -28,-36! -42,-20 -50,-18!',
              ),
              '#2c1a26',
            ) +
            line('M-40-58Q-14-80 20-74M-30-48Q-8-62 14-60', '#7a5058', 4, 'opacity=".6"') +
            oval(-60, 32, 5, 6, '#ffd98a'),
        }),
      ),
    )
  const arms =
    arm('372,232 334,268 316,330 352,384', [14, 54, 48, 34], '#fff2e4', lamp) +
    arm('352,376 384,396 418,392', [30, 26, 22], skin, lamp) +
    hand(424, 388, -14, skin, lamp) +
    arm('478,232 520,268 548,330 548,374', [14, 54, 46, 34], '#d8c0cc', lamp) +
    arm('550,370 548,392 530,400', [28, 25, 22], dark(skin, 0.12), lamp) +
    group('translate(1060 0) scale(-1 1)', hand(532, 396, -8, dark(skin, 0.08), lamp))
  // ---- he: light without weight; the room shines through him ----
  const pale = linear(520, 60, 720, 470, [0, '#e8fbff'], [0.5, '#8ac8ff'], [1, '#4a7ae0'])
  const chest = lit(
    cold,
    4,
    shape(
      soft('446,214! 500,196 560,186 620,196 680,226! 704,300 694,400 700,480! 500,480! 496,400 470,300'),
      pale,
    ),
  )
  const ghost =
    glow(590, 250, 300, '#6ac0ff', 0.6) +
    fade(
      0.62,
      chest,
      line('M560 206L574 330M620 210Q650 320 630 460M530 250Q540 340 520 440', '#ffffff', 4, 'opacity=".5"'),
    ) +
    fade(0.7, arm('500,232 340,226 286,300 312,372', [60, 56, 50, 40], '#8ac8ff', cold)) +
    fade(
      0.84,
      group(
        'translate(556 126) rotate(-15) scale(8.6)',
        lit(
          cold,
          0.24,
          face({
            skin: '#b8e4ff',
            hair: '#5a9af0',
            style: 'parted',
            turn: -0.55,
            eyes: 'closed',
            mouth: 'smile',
            jaw: 1.08,
          }),
        ),
      ),
    )
  const embrace =
    fade(
      0.74,
      arm('640,214 690,270 702,344 640,410', [16, 64, 56, 42], '#8ac8ff', cold),
      arm('640,408 600,424 566,412', [36, 32, 28], '#b8e4ff', cold),
      group('translate(1128 0) scale(-1 1)', hand(566, 404, -6, '#c8ecff', cold)),
    ) +
    fade(
      0.74,
      arm('290,276 302,330 318,374 356,398', [6, 44, 40, 30], '#8ac8ff', cold),
      hand(372, 402, 8, '#c8ecff', cold),
    )
  const shelf = (y: number) =>
    rect(690, y, 250, 9, '#7a4a44') +
    many(5, i => {
      const x = 718 + i * 48,
        c = ['#c8846a', '#6a8a9a', '#e8c8a0', '#8a5a7a', '#a8683e'][(i + (y > 150 ? 2 : 0)) % 5]!,
        h = 34 + ((i * 17 + y) % 26)
      return lit(
        lamp,
        1.4,
        shape(
          soft(
            `${x - 12},${y}! ${x - 18},${y - h * 0.5} ${x - 7},${y - h * 0.8} ${x - 10},${y - h}! ${x + 10},${y - h}! ${x + 7},${y - h * 0.8} ${x + 18},${y - h * 0.5} ${x + 12},${y}!`,
          ),
          c,
        ),
      )
    })
  return (
    rect(0, 0, W, 540, linear(0, 0, W, 0, [0, '#8a4a3c'], [0.4, '#5a3048'], [1, '#1c1a44'])) +
    many(13, j =>
      line(
        `M0 ${j * 36}H960${many(13, i => `M${i * 78 + (j % 2) * 39} ${j * 36}v36`)}`,
        '#2c1a38',
        1.6,
        'opacity=".35"',
      ),
    ) +
    // Shelves with pots, a lamp
    shelf(126) +
    shelf(224) +
    shelf(322) +
    glow(126, 176, 420, '#ffb050', 0.9) +
    line('M126 470V210', '#3a2030', 9) +
    oval(126, 474, 54, 10, '#2a1626') +
    shape('M78 214L102 130H150L174 214Z', linear(0, 130, 0, 214, [0, '#ffe9b0'], [1, '#fff8dc'])) +
    line('M78 214H174', '#ffb860', 4) +
    glow(126, 220, 110, '#fff0b0', 0.8) +
    // Jukebox glow in the corner
    group(
      'translate(234 330)',
      lit(lamp, 2, shape(soft('-42,140! -42,-20 -30,-56 0,-66 30,-56 42,-20 42,140!'), '#6a2c3c')),
      `<path d="M-32 130V-14Q-30 -52 0 -56Q30 -52 32 -14V130" fill="none" stroke="#ffc04a" stroke-width="7"/><path d="M-20 130V-8Q-18 -38 0 -40Q18 -38 20 -8V130" fill="none" stroke="#ff6a8a" stroke-width="4"/>`,
      rect(-15, 6, 30, 44, '#fff0c0', 'rx="3"'),
      many(5, i => line(`M-10 ${14 + i * 7}H10`, '#a8503e', 2)),
    ) +
    ghost +
    woman +
    wheel +
    pot +
    arms +
    embrace +
    many(60, () => {
      const a = r() * 6.283,
        d = 60 + r() * 190
      return oval(
        600 + Math.cos(a) * d,
        260 + Math.sin(a) * d,
        1 + r() * 2,
        1 + r() * 2,
        '#d8f4ff',
        `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`,
      )
    }) +
    spark(690, 130, 12, '#e8fbff') +
    spark(740, 280, 8, '#e8fbff') +
    spark(640, 70, 8, '#e8fbff') +
    vignette(0.6, '#0c0620')
  )
}
