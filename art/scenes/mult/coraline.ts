import { type Lamp, lit } from '../actors.ts'
import { limb, profile } from '../folk.ts'
import {
  blob,
  blur,
  clip,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const kitchen: Lamp = { from: [0.1, -0.99], rim: '#ffd88a', shade: '#150a3a', edge: 1, depth: 0.6 }

/** Inside a long soft tunnel that glows blue and violet a blue-haired girl in a yellow raincoat crawls away from us; at its end a small door opens on a warm kitchen, where a mother with buttons for eyes beckons. */
export default function tunnelToTheOtherMother(): string {
  const r = dice(50),
    [vx, vy] = [586, 206]
  // ---- rings of cloth, each a little crooked, from near to far ----
  const ring = (far: number, seed: number) => {
    const q = dice(seed),
      n = 16
    return blob(
      Array.from({ length: n }, (_, i): Pt => {
        const a = (i / n) * Math.PI * 2,
          k = (1 + (q() - 0.5) * 0.13) / far
        return [vx + Math.cos(a) * 620 * k, vy + 40 / far + Math.sin(a) * 420 * k]
      }),
    )
  }
  const count = 15,
    tunnel =
      rect(0, 0, 960, 540, '#0c0630') +
      many(count, i => {
        const far = 0.9 + i * 0.2 + (i / 7) ** 3 * 0.3,
          t = i / (count - 1),
          base = mix(mix('#1f1470', '#7a3ae0', Math.min(1, t * 1.5)), '#ffb0c8', Math.max(0, t - 0.6) * 1.3),
          d = ring(far, i + 7),
          size = 620 / far
        return (
          shape(
            d,
            radial(vx, vy, size, [0.5, light(base, 0.12)], [0.86, base], [1, mix(base, '#0c0630', 0.55)]),
          ) +
          line(d, mix(base, '#8af0ff', 0.6), 4 / far + 0.6, 'opacity=".75"') +
          clip(
            d,
            // Folds and stitches run along the cloth.
            many(15, j => {
              const a = (j / 15) * Math.PI * 2 + i * 0.31,
                c = Math.cos(a),
                s = Math.sin(a)
              return line(
                `M${(vx + c * size * 0.99).toFixed(1)} ${(vy + 40 / far + s * size * 0.67).toFixed(1)}L${(vx + c * size * 0.8).toFixed(1)} ${(vy + 40 / far + s * size * 0.55).toFixed(1)}`,
                j % 2 ? light(base, 0.4) : mix(base, '#0c0630', 0.5),
                5 / far,
                'opacity=".45"',
              )
            }),
          )
        )
      })

  // ---- the end of the tunnel: door, kitchen, table laid, and her ----
  const [dx, dy, w, h] = [vx - 90, vy - 112, 180, 196],
    frame = `M${dx} ${dy + h}V${dy + 16}Q${dx} ${dy} ${dx + 16} ${dy}H${dx + w - 16}Q${dx + w} ${dy} ${dx + w} ${dy + 16}V${dy + h}Z`,
    button = (x: number, y: number) =>
      oval(x, y, 9.4, 9.4, '#17102a') +
      oval(x, y, 6.6, 6.6, '#2f2648') +
      [-2, 2].map(a => [-2, 2].map(b => oval(x + a, y + b, 1.2, 1.2, '#fff0d0')).join('')).join('') +
      line(`M${x - 7} ${y - 5}Q${x - 3} ${y - 9} ${x + 2} ${y - 8}`, '#ffffff', 1.6, 'opacity=".8"')
  const mother =
    lit(
      { ...kitchen, from: [-0.5, -0.87], shade: '#5a1f3a', depth: 0.4 },
      1.8,
      shape(soft('-40,104! -38,44 -28,10 28,10 38,44 40,104!'), '#c8304a'),
      shape(soft('-24,104! -22,40 -16,24 16,24 22,40 24,104!'), '#fff4e4'),
      limb('-28,18 -52,42 -36,66', [13, 11, 8], '#c8304a'),
      limb('28,18 58,12 66,-22', [13, 11, 8], '#c8304a'),
      limb('0,12 0,-4', [10, 10], '#f4d8c4'),
      shape(
        soft('-31,-26 -34,-48 -22,-68 0,-74 22,-68 34,-48 31,-26 36,-12 22,-14 -22,-14 -36,-12'),
        '#2a1830',
      ),
      shape(soft('0,-64 20,-56 26,-34 16,-10 0,-2 -16,-10 -26,-34 -20,-56'), '#f8e0cc'),
      shape(soft('-24,-40 -16,-62 6,-64 24,-46 22,-56 0,-72 -22,-58'), '#2a1830'),
      // Long fingers curl: come closer.
      limb('66,-24 64,-36 58,-42', [6, 5, 3], '#f8e0cc'),
      limb('68,-24 70,-38 66,-46', [6, 5, 3], '#f8e0cc'),
      limb('70,-22 77,-34 76,-42', [6, 5, 3], '#f8e0cc'),
    ) +
    button(-11, -36) +
    button(11, -36) +
    line('M-12-16Q0-6 12-16', '#c8203a', 3.4) +
    many(4, i => oval(-7.5 + i * 5, 20, 2.4, 2.4, '#ffe9a0'))
  const room = clip(
    frame,
    rect(dx, dy, w, h, linear(0, dy, 0, dy + h, [0, '#ffb04a'], [0.6, '#ffd87a'], [1, '#e8843a'])),
    many(9, i => line(`M${dx + 10 + i * 20} ${dy}V${dy + 130}`, '#e8903a', 3, 'opacity=".4"')),
    glow(dx + 70, dy + 30, 130, '#fffbd0', 1),
    // Lamp, shelf with plates, stove.
    line(`M${dx + 52} ${dy}V${dy + 20}`, '#7a3a2a', 2.4) +
      shape(`M${dx + 30} ${dy + 36}L${dx + 44} ${dy + 18}H${dx + 60}L${dx + 74} ${dy + 36}Z`, '#e8483f') +
      oval(dx + 52, dy + 38, 8, 5, '#fffff0'),
    rect(dx + 4, dy + 70, 44, 4, '#a8502a') +
      many(3, i => oval(dx + 12 + i * 13, dy + 62, 6, 8, i % 2 ? '#7ac0d8' : '#ffffff')),
    rect(dx + 138, dy + 86, 50, 70, '#7a4a6a') +
      many(2, i => oval(dx + 150 + i * 18, dy + 82, 7, 3, '#3a1f3a')) +
      rect(dx + 144, dy + 112, 34, 24, '#ff8a3a'),
    shape(`M${dx} ${dy + 140}H${dx + w}V${dy + h}H${dx}Z`, '#c8603a'),
    group(`translate(${dx + 96} ${dy + 92}) scale(.98)`, mother),
    // The table with a roast, peas and a cake.
    shape(`M${dx - 4} ${dy + 166}H${dx + w + 4}V${dy + 176}H${dx - 4}Z`, '#fff8f0') +
      rect(dx - 4, dy + 175, w + 8, 30, '#e8d0dc'),
    oval(dx + 50, dy + 166, 27, 5, '#c8d8e8') +
      shape(
        soft(
          `${dx + 28},${dy + 164} ${dx + 32},${dy + 148} ${dx + 52},${dy + 142} ${dx + 70},${dy + 150} ${dx + 72},${dy + 164}`,
        ),
        '#b8602a',
      ) +
      oval(dx + 76, dy + 154, 6, 4, '#f8e0b8'),
    rect(dx + 128, dy + 148, 32, 18, '#ffc0d8') +
      rect(dx + 134, dy + 138, 20, 11, '#ffffff') +
      line(`M${dx + 144} ${dy + 138}v-8`, '#e8483f', 2.4),
  )
  const door =
    glow(vx, dy + 100, 330, '#ffb05a', 0.85) +
    lit(
      kitchen,
      2,
      shape(
        `M${dx - 15} ${dy + h + 4}V${dy + 10}Q${dx - 13} ${dy - 15} ${dx + 12} ${dy - 15}H${dx + w - 12}Q${dx + w + 13} ${dy - 15} ${dx + w + 15} ${dy + 10}V${dy + h + 4}Z`,
        '#8a4a3a',
      ),
    ) +
    room +
    line(frame, '#ffe0a0', 3) +
    // The leaf stands open towards us, with its old black key.
    lit(
      kitchen,
      2,
      shape(
        `M${dx + w + 2} ${dy + 6}L${dx + w + 58} ${dy - 22}V${dy + h + 30}L${dx + w + 2} ${dy + h}Z`,
        linear(dx + w, 0, dx + w + 58, 0, [0, '#a85a48'], [1, '#5a2a48']),
      ),
    ) +
    line(
      `M${dx + w + 14} ${dy + 16}L${dx + w + 46} ${dy + 2}V${dy + 84}L${dx + w + 14} ${dy + 88}ZM${dx + w + 14} ${dy + 108}L${dx + w + 46} ${dy + 108}V${dy + h + 6}L${dx + w + 14} ${dy + h - 10}Z`,
      '#e0906a',
      2.4,
    ) +
    oval(dx + w + 9, dy + 100, 4, 6, '#ffd86a')

  // ---- the girl on hands and knees, her eyes on the light ----
  const yellow = '#ffd02a',
    skin = '#ffdcc4',
    girl =
      blur(9, oval(-30, 4, 200, 15, '#0a0428', 'opacity=".7"')) +
      lit(
        kitchen,
        3,
        limb('-84,-92 -30,-52 -34,-18', [46, 38, 30], '#2f3468') +
          limb('-36,-18 -90,-16 -130,-18', [30, 28, 26], '#2f3468') +
          shape(soft('-120,-36 -156,-44 -190,-34 -200,-14 -190,0 -120,-2'), '#c8942a'),
        limb('36,-126 92,-74 112,-16', [36, 30, 24], '#e0aa24') +
          shape(soft('98,-20 124,-18 140,-4 130,4 100,4'), skin),
        limb('-104,-90 -74,-46 -84,-16', [52, 44, 34], '#3f4680') +
          limb('-86,-16 -140,-14 -176,-20', [34, 32, 28], '#3f4680') +
          shape(soft('-164,-42 -206,-54 -240,-42 -250,-16 -240,4 -164,2'), '#ffd84a'),
      ) +
      line('M-246-14H-168M-244-2H-170', '#a8701a', 5) +
      lit(
        kitchen,
        3,
        limb('36,-150 62,-176', [30, 28], skin),
        shape(
          soft('-150,-58! -158,-112 -130,-152 -60,-168 20,-172 62,-152 60,-118 20,-92 -40,-78 -60,-40!'),
          linear(0, -172, 0, -40, [0, '#ffe86a'], [0.5, yellow], [1, '#c8862a']),
        ),
        shape(soft('0,-172 24,-190 54,-176 64,-150 44,-138 20,-146'), '#ffe06a'),
      ) +
      line('M-146-62Q-110-70-64-48M-60-166Q-70-120-44-80', '#b8761f', 3.4) +
      lit(
        kitchen,
        3,
        limb('26,-138 34,-76 44,-18', [40, 33, 26], yellow),
        shape(soft('32,-18 56,-18 74,-4 66,6 34,4'), skin),
      ) +
      group(
        'translate(86 -218) rotate(-16) scale(1.02)',
        lit(
          kitchen,
          2.6,
          profile({ skin, mouth: 'oh', iris: '#6a4a3a', brow: '#24408f' }),
          shape(
            soft(
              '46,-22! 44,-48 20,-64 -14,-64 -46,-44 -58,-8 -54,36 -34,54 -12,44! 0,20 2,-4! 14,-22 30,-30',
            ),
            '#3a6af0',
          ),
        ),
        line('M-10-60Q-44-30-40 30M16-60Q-18-36-16 30', '#8ab0ff', 3.4),
        // A dragonfly clip holds her fringe.
        group(
          'translate(12 -34) rotate(50)',
          line('M0-11V14', '#c8f4ff', 4),
          many(2, i => oval(i ? 9 : -9, -4, 9, 3.6, '#a8f0ff') + oval(i ? 7 : -7, 3, 7, 3, '#a8f0ff')),
        ),
      )
  return (
    tunnel +
    group(`translate(${vx} ${vy}) scale(1.24) translate(${-vx} ${-vy})`, door) +
    // Warm light runs down the floor of the tunnel.
    blur(
      16,
      shape(
        `M${dx - 10} ${dy + h + 22}H${dx + w + 10}L800 560H250Z`,
        linear(0, dy + h, 0, 540, [0, '#ffd07a', 0.9], [1, '#ff9a5a', 0.1]),
      ),
    ) +
    group('translate(290 482) scale(1.12)', girl) +
    // Buttons, thread and a needle lie about; a thin black cat waits at the side.
    scatter(5, 9, q => {
      const x = q() < 0.5 ? 470 + q() * 180 : 820 + q() * 90,
        y = 440 + q() * 76,
        s = 8 + q() * 8,
        c = ['#ff6a8a', '#6af0e0', '#ffe06a', '#c8a0ff'][Math.floor(q() * 4)]!
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) scale(1 .6)`,
        oval(0, 3, s, s, mix(c, '#0c0630', 0.5)),
        oval(0, 0, s, s, c),
        oval(0, 0, s * 0.66, s * 0.66, 'none', `stroke="${mix(c, '#0c0630', 0.35)}" stroke-width="2"`),
        many(4, i => oval(i % 2 ? 2.6 : -2.6, i < 2 ? 2.6 : -2.6, 1.5, 1.5, '#17102a')),
      )
    }) +
    group(
      'translate(800 470) scale(-1.06 1.06)',
      lit(
        { ...kitchen, from: [0.9, -0.4] },
        2.4,
        shape(soft('-44,10! -52,-30 -34,-74 -6,-88 10,-60 18,-20 24,10!'), '#140f2c'),
        limb('-40,0 -80,-10 -92,-50 -76,-70', [12, 10, 8, 5], '#140f2c'),
        shape(
          soft('-24,-90 -30,-128 -18,-136 -4,-114 12,-116 30,-134 38,-122 30,-88 8,-72 -10,-74'),
          '#140f2c',
        ),
      ),
      oval(2, -100, 6, 7, '#8af4ff') +
        oval(20, -100, 6, 7, '#8af4ff') +
        oval(3, -100, 2, 5.4, '#140f2c') +
        oval(21, -100, 2, 5.4, '#140f2c'),
    ) +
    many(16, () =>
      spark(r() * 960, r() * 420, 3 + r() * 8, r() < 0.5 ? '#8af0ff' : '#ffc0f0', 'opacity=".8"'),
    ) +
    vignette(0.55, '#080324')
  )
}
