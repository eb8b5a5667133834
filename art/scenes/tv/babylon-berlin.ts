import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import {
  beam,
  blur,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  person,
  points,
  poses,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'

/** From behind the singer on a gilded stage of the twenties: top hat, long leather coat, arms raised into the spotlights, and the whole ballroom copies her move. */
export default function ballroomCopiesTheSinger(): string {
  const r = dice(1929),
    lamp: Lamp = { from: [0, -1], rim: '#ffe9a0', shade: '#021418', depth: 0.6, fine: 0.6 },
    gold = '#e8b04a'
  // Two balconies in a curve, columns with fans of brass, palms of light.
  const balcony = (y: number, sag: number, h: number) =>
    shape(
      `M-10 ${y}Q480 ${y + sag} 970 ${y}V${y + h}Q480 ${y + h + sag} -10 ${y + h}Z`,
      linear(0, y, 0, y + h, [0, '#f4c86a'], [0.3, '#b87a34'], [1, '#4a3420']),
    ) +
    many(33, i => {
      const t = i / 32,
        x = t * 960,
        py = y + sag * 2 * t * (1 - t) + 5
      return (
        line(
          `M${x - 11} ${py + h - 12}V${py + 13}L${x} ${py + 3}L${x + 11} ${py + 13}V${py + h - 12}`,
          '#ffe6a0',
          1.6,
          'opacity=".75"',
        ) +
        glow(x, py + h - 4, 13, '#fff0b0', 0.9) +
        oval(x, py + h - 4, 2.6, 2.6, '#ffffff')
      )
    }) +
    // Guests up there lift their arms as well.
    many(h > 44 ? 17 : 0, i => {
      const t = (i + 0.5) / 17,
        x = t * 960,
        py = y + sag * 2 * t * (1 - t) + 4
      return person(x, py + 34, 74, poses.lift, ['#123c40', '#2a2c4a', '#3a2434'][i % 3]!, {
        hair: (['short', 'bun', 'hat'] as const)[i % 3],
      })
    })
  const column = (x: number) =>
    shape(
      `M${x - 17} 0H${x + 17}L${x + 13} 320H${x - 13}Z`,
      linear(x - 17, 0, x + 17, 0, [0, '#0c3a40'], [0.5, '#2c8a8a'], [1, '#0c3a40']),
    ) +
    many(7, i => line(`M${x} 74L${x - 42 + i * 14} ${20 + Math.abs(i - 3) * 7}`, gold, 4)) +
    many(4, i => line(`M${x - 14 + i * 9} 82V316`, '#7ad0c0', 1, 'opacity=".5"'))
  // The crowd: nearer rows are larger; everybody does what she does.
  const row = (y: number, h: number, count: number, c: string, rim: string, seed: number) => {
    const q = dice(seed)
    return many(count, i => {
      const x = ((i + 0.5 + (q() - 0.5) * 0.35) / count) * 1000 - 20,
        tone = mix(c, ['#5a2c3c', '#2c3c5c', '#4a4428'][i % 3]!, 0.4)
      return person(
        x,
        y + q() * 6,
        h * (0.92 + q() * 0.14),
        {
          arms: [
            [-152 - q() * 10, -176],
            [152 + q() * 10, 176],
          ],
          legs: [
            [-4, -2],
            [4, 2],
          ],
        },
        tone,
        {
          rim,
          from: x < 480 ? 1 : -1,
          hair: (['short', 'bun', 'short', 'hat', 'long'] as const)[Math.floor(q() * 5)],
        },
      )
    })
  }
  const coat = '#2a2630',
    shine = (d: string, w = 3, a = 0.6) => line(d, '#a8b4d0', w, `opacity="${a}"`),
    // One raised arm with its glove; the other is its mirror image.
    arm = (s: number) =>
      group(
        `scale(${s} 1)`,
        lit(
          lamp,
          2,
          shape(ribbon(points('74,236 118,186 128,110 112,44'), [78, 60, 48, 38], 22, true), coat),
        ),
        shine('M136 176Q146 130 134 64', 4),
        shine('M104 170Q122 168 140 178M112 146Q124 146 146 152', 2.4, 0.4),
        lit(lamp, 1.4, shape('M90 46L134 40L130 26L92 30Z', '#4a4658')),
        group(
          'translate(112 32) rotate(-96) scale(.78)',
          hand(lamp, '#e8e4ee', {
            glove: true,
            fingers: [
              [-14, 2],
              [-4, 2],
              [7, 2],
              [20, 2],
            ],
            thumb: [-56, 10],
          }),
        ),
      )
  const singer =
    arm(1) +
    arm(-1) +
    lit(
      lamp,
      2.2,
      shape(soft('-26,150! 26,150! 32,204! -32,204!'), '#d8b098'),
      shape(both('0,196 38,198 82,212 106,240 100,310 84,372 96,450 124,620! 0,620'), coat),
    ) +
    // Leather: hard lights along the folds, a belt drawn tight.
    shine('M-84 236Q-92 300-74 366', 5) +
    shine('M84 236Q92 300 74 366', 5) +
    shine(
      'M-62 400Q-76 480-92 600M-24 410Q-30 500-34 600M30 410Q34 500 40 600M70 400Q86 490 100 600',
      4,
      0.5,
    ) +
    line('M0 210V376M0 400V600', '#0c0a12', 3) +
    shape('M-86 370Q0 384 86 370L88 396Q0 410-88 396Z', '#14121a') +
    shine('M-84 374Q0 388 84 374', 2) +
    lit(lamp, 1.8, shape(both('0,206 40,186 56,190 62,212 40,236 0,242'), '#34303c')) +
    // Short dark hair below the top hat.
    lit(
      lamp,
      1.8,
      oval(-44, 122, 7, 12, '#d8b098'),
      oval(44, 122, 7, 12, '#d8b098'),
      shape(both('0,70 38,78 46,106 42,144 22,160 0,162'), '#17121a'),
    ) +
    lit(
      lamp,
      2,
      shape(
        both('0,2 50,6 56,14 46,92! 0,96'),
        linear(
          -56,
          0,
          56,
          0,
          [0, '#16141c'],
          [0.3, '#4a4656'],
          [0.5, '#1c1a24'],
          [0.8, '#3a3646'],
          [1, '#121018'],
        ),
      ),
      shape(both('0,84 46,82 78,80 86,88 60,100 0,104'), '#24212c'),
    ) +
    line('M-46 78Q0 90 46 78', '#6a2434', 10)
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#062428'], [0.5, '#1c6468'], [1, '#062024'])) +
    glow(480, 170, 460, '#ffe0a0', 0.8) +
    balcony(34, 44, 44) +
    balcony(150, 60, 48) +
    [60, 250, 710, 900].map(column).join('') +
    // A chandelier of glass rods.
    line('M480-10V30', gold, 4) +
    many(19, i =>
      line(
        `M${480 - 108 + i * 12} 40V${66 + Math.sin((i / 18) * Math.PI) * 44}`,
        i % 2 ? '#fff6d0' : '#ffd98a',
        5,
      ),
    ) +
    glow(480, 74, 170, '#fff3c8', 0.8) +
    row(396, 120, 22, '#2c7478', '#3a8a88', 1) +
    fog(322, 50, '#ffe6b0', 0.42, 4) +
    row(486, 186, 14, '#14484e', '#c8a860', 2) +
    fog(380, 60, '#ffd898', 0.25, 7) +
    row(612, 290, 9, '#0a2c32', '#ffd98a', 3) +
    // Light from the far end of the hall falls right into our eyes.
    many(3, i => {
      const x = [176, 480, 784][i]!
      return (
        glow(x, 128, 86, '#ffffff', 1) +
        beam([x, 128], [480 + (x - 480) * 0.2, 560], 22, 330, '#fff3c8', 0.42, 9) +
        oval(x, 128, 13, 13, '#ffffff')
      )
    }) +
    many(70, () => oval(r() * 960, r() * 430, 1.5, 1.5, '#fff6d0', 'opacity=".7"')) +
    // Boards and footlights.
    shape(
      'M-10 452Q480 424 970 452V560H-10Z',
      linear(0, 438, 0, 540, [0, '#d8963a'], [0.2, '#8a5430'], [1, '#2c1a1c']),
    ) +
    line('M-10 452Q480 424 970 452', '#ffe6a0', 4) +
    many(15, i =>
      line(
        `M${i * 68} ${450 - Math.sin((i / 14) * Math.PI) * 13}L${(i - 7) * 150 + 480} 560`,
        '#4a2a20',
        2,
        'opacity=".6"',
      ),
    ) +
    many(15, i => {
      const x = 34 + i * 64,
        y = 449 - Math.sin((i / 14) * Math.PI) * 13
      return Math.abs(x - 480) < 70
        ? ''
        : glow(x, y - 4, 40, '#ffe9a0', 0.8) +
            shape(`M${x - 15} ${y + 8}V${y - 2}A15 12 0 0 1 ${x + 15} ${y - 2}V${y + 8}Z`, '#3a2420')
    }) +
    blur(14, shape('M400 470L560 470L640 560H320Z', '#140c10', 'opacity=".6"')) +
    group('translate(480 62) scale(.86)', singer) +
    vignette(0.5, '#020c10')
  )
}
