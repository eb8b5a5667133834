import { type Lamp, lit } from '../actors.ts'
import { type Glow, round } from '../form.ts'
import {
  beam,
  blur,
  cloud,
  dark,
  dice,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { bicycle } from '../props.ts'
import { crown, scatter, spark } from '../toon.ts'

/** A sunny autumn morning before a high school: between the bicycles in the rack a flying broom is chained up with a padlock, a satchel and a pointed hat hang from it, and a frog waits. */
export default function broomInTheBicycleRack(): string {
  const r = dice(632),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fff4c0', shade: '#3a2464', depth: 0.4 },
    sun: Glow = { from: 235, sun: '#fff4c0', shade: '#4a2464', lit: 0.6, dim: 0.7 }
  // ---- the school: brick, white windows, steps and a clock ----
  const brick = '#d8745a',
    pane = (x: number, y: number) =>
      rect(x - 5, y - 5, 58, 78, '#fff6e4') +
      rect(x, y, 48, 66, linear(0, y, 0, y + 66, [0, '#a8e0f0'], [1, '#5a9ac0'])) +
      line(`M${x + 24} ${y}V${y + 66}M${x} ${y + 32}H${x + 48}`, '#fff6e4', 4) +
      shape(`M${x + 4} ${y + 26}L${x + 18} ${y}H${x + 24}L${x + 4} ${y + 40}Z`, '#ffffff', 'opacity=".5"') +
      rect(x - 9, y + 72, 66, 8, '#e8d0c8')
  const school =
    rect(60, 96, 840, 300, linear(0, 96, 0, 396, [0, '#e88a68'], [1, brick])) +
    many(210, () =>
      rect(
        60 + Math.floor(r() * 42) * 20,
        100 + Math.floor(r() * 29) * 10,
        18,
        8,
        r() < 0.5 ? '#f0a080' : '#c0604c',
        'opacity=".45"',
      ),
    ) +
    rect(48, 84, 864, 18, '#fff6e4') +
    rect(48, 236, 864, 9, '#fff6e4') +
    many(5, i => pane(88 + i * 62, 130) + pane(88 + i * 62, 264)) +
    many(5, i => pane(578 + i * 62, 130) + pane(578 + i * 62, 264)) +
    // The middle part with gable, clock and door.
    shape('M396 396V84L480 24L564 84V396Z', linear(396, 0, 564, 0, [0, '#f0a07c'], [1, '#d8745a'])) +
    line('M388 88L480 22L572 88', '#fff6e4', 11) +
    round(sun, 4, oval(480, 98, 34, 34, '#fff6e4')) +
    many(12, i =>
      line(
        `M${480 + Math.cos(i * 0.5236) * 25} ${98 + Math.sin(i * 0.5236) * 25}L${480 + Math.cos(i * 0.5236) * 28} ${98 + Math.sin(i * 0.5236) * 28}`,
        '#4a2464',
        3,
      ),
    ) +
    line('M480 98V76M480 98L464 107', '#4a2464', 4) +
    pane(416, 158) +
    pane(496, 158) +
    shape('M430 396V290Q480 250 530 290V396Z', '#fff6e4') +
    shape('M438 396V294Q480 262 522 294V396Z', '#3a8a8a') +
    line('M480 274V396', '#fff6e4', 4) +
    oval(472, 340, 3.4, 3.4, '#ffd86a') +
    oval(488, 340, 3.4, 3.4, '#ffd86a')
  // ---- the broom, bristles up, as it leans in the rack ----
  const straw = '#f0b44a',
    broom = group(
      'translate(506 474) rotate(7) scale(.93)',
      lit(lamp, 2, shape(soft('-9,6 -8,-120 -11,-210 -7,-262! 9,-262! 7,-200 11,-110 9,6'), '#9a5a34')),
      line('M-3-20Q-7-120-2-240M4-60Q7-150 3-220', '#5a2c34', 1.8, 'opacity=".6"'),
      oval(2, -104, 4, 7, '#5a2c34', 'opacity=".7"'),
      round(
        sun,
        9,
        shape(
          soft(
            '-14,-250! 14,-250! 46,-300 60,-372 46,-428! 30,-412 18,-434! 2,-414 -14,-438! -28,-414 -46,-430! -58,-370 -44,-300',
          ),
          straw,
        ),
      ),
      many(31, i => {
        const k = (i - 15) / 15
        return line(
          `M${k * 12}-256Q${k * 50}-320 ${k * 50} ${-412 + Math.abs(k) * 14 - (i % 3) * 7}`,
          [dark(straw, 0.4), light(straw, 0.5), '#c87a34'][i % 3]!,
          2.4,
          'opacity=".85"',
        )
      }),
      many(3, i =>
        line(
          `M${-16 - i * 3} ${-258 - i * 13}Q0 ${-248 - i * 13} ${16 + i * 3} ${-258 - i * 13}`,
          '#8a3ac0',
          7,
        ),
      ),
      // A saddle, a bell and a tail lamp: after all it is a vehicle.
      round(sun, 4, shape(soft('8,-118! 36,-132 58,-126 54,-112 24,-102 9,-98!'), '#3a2448')),
      line('M8-196L34-204', '#d8dce8', 5),
      round(sun, 4, oval(40, -206, 12, 12, '#e8ecf8')),
      oval(36, -211, 3.6, 3, '#ffffff'),
      round(sun, 3, rect(6, -150, 20, 14, '#ff3a4a', 'rx="5"')),
    )
  const hat = group(
    'translate(548 88) rotate(16) scale(.86)',
    round(sun, 8, shape(soft('-38,58! -24,6 -8,-40 26,-66 48,-52! 32,-46 26,-24 34,16 42,58!'), '#4a2c8a')),
    shape(soft('-40,44! 0,56 41,44! 45,62! 0,74 -45,62!'), '#ff8a3a'),
    rect(-13, 48, 26, 22, '#ffe07a', 'rx="3"'),
    rect(-6, 54, 12, 10, '#ff8a3a'),
    round(sun, 6, shape(soft('-92,72 -48,54! 0,68 48,54! 94,74 48,92 0,96 -48,92'), '#5a38a4')),
    many(5, i => spark(-14 + (i % 3) * 17, -2 + i * 9 - (i % 2) * 22, 6, '#ffe07a')),
  )
  const satchel = group(
    'translate(424 336) rotate(-7)',
    line('M-34-6Q-6-74 60-92Q66-40 40-4', '#8a3a2c', 8),
    blur(5, rect(-46, 6, 104, 84, '#3a2464', 'rx="12" opacity=".4"')),
    // Homework: a flask, a rolled parchment, a maths book.
    rect(-22, -34, 24, 40, '#3a8ae0') + rect(-18, -28, 16, 5, '#ffffff'),
    round(sun, 3, shape(soft('12,2! 12,-20! 8,-26! 26,-26! 22,-20! 22,2!'), '#c8f0d0')),
    line('M16-30q-8-10 2-18t0-16', '#6ae08a', 4, 'opacity=".8"'),
    round(sun, 3, rect(30, -30, 13, 40, '#fff0c8', 'rx="5"')),
    round(sun, 8, rect(-52, -2, 106, 82, '#c8603a', 'rx="12"')),
    round(sun, 5, shape(soft('-54,-4! 56,-4! 54,36 30,48 -30,48 -52,36'), '#e07a48')),
    ...[-28, 26].map(
      x => rect(x - 5, 20, 10, 40, '#8a3a2c') + round(sun, 2, rect(x - 9, 40, 18, 15, '#ffe07a', 'rx="3"')),
    ),
    spark(0, 22, 13, '#ffe07a'),
  )
  const frog = group(
    'translate(652 474) scale(1.12)',
    blur(5, oval(2, 23, 54, 8, '#3a2464', 'opacity=".5"')),
    round(
      sun,
      5,
      shape(soft('-46,22! -54,0 -38,-14 -18,-4 -12,22!'), '#4a9a3a'),
      shape(soft('46,22! 54,0 38,-14 18,-4 12,22!'), '#4a9a3a'),
    ),
    round(sun, 8, shape(soft('0,-44 28,-38 38,-18 30,10 16,24 -16,24 -30,10 -38,-18 -28,-38'), '#6ac04a')),
    shape(soft('0,-10 20,-8 18,14 0,22 -18,14 -20,-8'), '#e8f4a8'),
    ...[-1, 1].map(
      s =>
        round(sun, 3, oval(s * 19, -44, 13, 13, '#6ac04a')) +
        oval(s * 19, -45, 9, 9, '#fffbe0') +
        oval(s * 19 - 2, -45, 3, 7, '#2a1c3a') +
        line(`M${s * 12} 0V20l-7 4M${s * 12} 20l6 4`, '#4a9a3a', 6),
    ),
    line('M-22-20Q0-8 22-20', '#2a5a2c', 3),
    // It has dressed for school.
    shape('M-14-6L0 0L14-6V8L0 2L-14 8Z', '#ff4a5a'),
  )
  const rack = (x: number) =>
    line(`M${x} 500V424Q${x} 404 ${x + 20} 404T${x + 40} 424V500`, '#3a2464', 10) +
    line(`M${x} 498V424Q${x} 404 ${x + 20} 404T${x + 40} 424V498`, '#c8d4e8', 6)
  const links = many(17, i => {
    const t = i / 16,
      x = 470 + t * 84,
      y = 420 + Math.sin(t * Math.PI) * 32
    return `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="6.4" ry="${i % 2 ? 2.4 : 4.6}" fill="none" stroke="${i % 2 ? '#8a94b0' : '#e8eefa'}" stroke-width="2.8" transform="rotate(${(Math.cos(t * Math.PI) * 46).toFixed()} ${x.toFixed(1)} ${y.toFixed(1)})"/>`
  })
  const bike = (x: number, y: number, k: number, c: string, flip = 1) =>
    blur(4, oval(x, y + 36 * k, 96 * k, 7, '#3a2464', 'opacity=".4"')) +
    group(`translate(${x} ${y}) scale(${k * flip} ${k})`, bicycle(lamp, c))
  return (
    sky([0, '#5ac0f0'], [0.7, '#d8f4f4']) +
    cloud(130, 62, 190, '#ffffff', '#b8d4f0', 3, 0.95) +
    cloud(800, 58, 220, '#ffffff', '#b8d4f0', 6, 0.95) +
    school +
    crown(4, 70, 250, 220, 230, '#f08a2c') +
    rect(60, 330, 20, 80, '#6a3a3c') +
    crown(7, 906, 240, 230, 250, '#e8582c') +
    rect(890, 330, 22, 80, '#6a3a3c') +
    shape(
      'M-10 392H970V550H-10Z',
      linear(0, 392, 0, 540, [0, '#a8c05a'], [0.24, '#8aa84a'], [0.26, '#e8d0c0'], [1, '#b8909c']),
    ) +
    shape('M430 392H530L580 430H380Z', '#e8d0c0') +
    line(
      `${many(12, i => `M${480 + (i - 5.5) * 90} 430L${480 + (i - 5.5) * 130} 545`)}M0 470H960M0 512H960`,
      '#a87a8c',
      2,
      'opacity=".45"',
    ) +
    beam([60, -60], [560, 520], 120, 460, '#fff4c0', 0.28, 14) +
    bike(196, 446, 1.34, '#2a9ac0') +
    bike(790, 446, 1.34, '#3ab08a', -1) +
    many(7, i => rack(104 + i * 118)) +
    line('M70 502H890', '#3a2464', 11) +
    line('M70 500H890', '#c8d4e8', 6) +
    blur(7, shape('M500 486L900 516L896 528L500 498Z', '#3a2464', 'opacity=".35"')) +
    scatter(14, 38, q => {
      const y = q() * 540
      return group(
        `translate(${(q() * 960).toFixed()} ${y.toFixed()}) rotate(${(q() * 360).toFixed()}) scale(${(0.7 + (y / 540) * 0.7).toFixed(2)})`,
        shape(
          soft('-11,0! -4,-6 6,-5 13,0! 6,5 -4,6'),
          ['#f08a2c', '#e8582c', '#ffc83a'][Math.floor(q() * 3)]!,
        ),
        line('M-14 0H8', '#8a3a2c', 1.2),
      )
    }) +
    broom +
    satchel +
    hat +
    links +
    group(
      'translate(513 458)',
      line('M-10-2V-14Q0-26 10-14V-2', '#c8d4e8', 6),
      round(sun, 4, rect(-17, -4, 34, 28, '#ffc83a', 'rx="5"')),
      oval(0, 8, 4, 4, '#4a2464'),
      rect(-1.6, 8, 3.2, 9, '#4a2464'),
    ) +
    frog +
    many(9, i =>
      spark(
        470 + Math.cos(i * 2.4) * (60 + i * 12),
        150 + Math.sin(i * 2.4) * (70 + i * 6),
        5 + (i % 3) * 3,
        '#fff4a8',
      ),
    ) +
    vignette(0.22, '#4a2464')
  )
}
