import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { dashes } from '../props.ts'

/** On a raft in the swell at noon: close to us a volleyball with a red face and straw hair, tied to the mast; behind it a bearded man paddles. */
export default function companionOnTheRaft(): string {
  const r = dice(137),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#ffffff', shade: '#1c4a70', depth: 0.5, fine: 0.7 },
    rope = '#d8b078'
  const swell = (y: number, h: number, top: string, foot: string, k: number) => {
    const crest = `M-40 ${y}${many(5, i => `q${60 + i * 6} ${-h} ${120 + i * 12} ${-h * 0.2}t${110} ${h * 0.3}`)}`
    return (
      shape(`${crest}V600H-40Z`, linear(0, y - h, 0, y + 90, [0, top], [1, foot])) +
      line(crest, '#eafff8', 2.4 * k, 'opacity=".8"') +
      many(Math.round(30 * k), () => {
        const x = r() * W,
          w = (10 + r() * 40) * k
        return line(
          `M${x} ${y + 12 + r() * 60}q${w / 2} ${-5 * k} ${w} 0`,
          light(top, 0.55),
          2 * k,
          'opacity=".5"',
        )
      })
    )
  }
  const log = (x1: number, y1: number, x2: number, y2: number, w: number, c: string) =>
    lit(
      lamp,
      3,
      shape(
        ribbon(
          [
            [x1, y1],
            [(x1 + x2) / 2, (y1 + y2) / 2 - 3],
            [x2, y2],
          ],
          [w, w * 1.04, w * 0.8],
          8,
        ),
        c,
      ),
    ) +
    line(
      `M${x1} ${y1 + 5}L${x2} ${y2 + 3}M${x1 + 60} ${y1 - 6}L${x2 - 40} ${y2 - 5}`,
      dark(c, 0.35),
      2,
      'opacity=".5"',
    ) +
    oval(x1, y1, w * 0.28, w * 0.52, light(c, 0.45)) +
    `<ellipse cx="${x1}" cy="${y1}" rx="${w * 0.15}" ry="${w * 0.3}" fill="none" stroke="${dark(c, 0.2)}" stroke-width="2"/>`
  const raft =
    many(6, i =>
      log(
        70 - i * 7,
        396 + i * 25,
        900 + i * 16,
        378 + i * 27,
        30 + i * 2,
        ['#a8784a', '#b8885a', '#9a6a42'][i % 3]!,
      ),
    ) +
    many(2, i => {
      const x = i ? 806 : 190
      return (
        many(6, k =>
          line(`M${x - 12} ${380 + k * 26}q12-8 24 0M${x - 10} ${388 + k * 26}q12-8 24 0`, rope, 5),
        ) + line(`M${x} 376L${x + (i ? 26 : -20)} 536`, dark(rope, 0.3), 4)
      )
    })
  // The ball: panels, a smeared hand of red for a face, straw and twigs for hair.
  const ball = (() => {
    const R = 104,
      disc = `M${-R} 0a${R} ${R} 0 1 0 ${2 * R} 0a${R} ${R} 0 1 0 ${-2 * R} 0Z`,
      seams =
        'M-104-16Q-30-70 104-30M-104 4Q-20-46 100-2M-60-86Q-40 0-84 62M-36-98Q-10 30-50 92M-50 92Q30 40 102 22M-22 102Q50 70 90 52'
    return (
      many(34, i => {
        const a = -2.5 + i * 0.057 + r() * 0.1,
          l = 54 + r() * 66
        return line(
          `M${Math.cos(a) * 84} ${Math.sin(a) * 92}q${Math.cos(a) * l * 0.5 - 8} ${Math.sin(a) * l * 0.7} ${Math.cos(a) * l + r() * 30 - 15} ${Math.sin(a) * l}`,
          mix('#c89a4a', '#fff0b0', r() * 0.7),
          3 + r() * 3,
        )
      }) +
      lit(lamp, 5, shape(disc, radial(30, -46, 190, [0, '#ffffff'], [0.5, '#f4ead8'], [1, '#b8a8a0']))) +
      clip(
        disc,
        line(seams, '#b8a494', 3),
        // Palm and fingers.
        shape(soft('-54,-6 -34,-34 4,-40 40,-24 52,12 34,48 -4,62 -40,44'), '#b8321f'),
        many(4, i =>
          shape(
            ribbon(
              [
                [-34 + i * 24, -24 - (i % 3) * 4],
                [-42 + i * 29, -58 - (i === 1 || i === 2 ? 12 : 0)],
                [-48 + i * 33, -80 - (i === 1 || i === 2 ? 14 : 0)],
              ],
              [21, 18, 14],
              10,
              true,
            ),
            '#b8321f',
          ),
        ),
        shape(ribbon(points('-40,24 -66,18 -84,2'), [24, 19, 14], 8, true), '#b8321f'),
        // Wiped clear: two eyes, nose and a mouth.
        oval(-20, -4, 9, 12, '#f6ead8') + oval(19, -6, 9, 12, '#f6ead8') + line('M-2 6L2 18', '#f6ead8', 5),
        line('M-24 32Q2 46 26 28', '#f6ead8', 7),
        oval(-19, -1, 4, 5.4, '#4a1414') + oval(20, -3, 4, 5.4, '#4a1414'),
        many(26, () =>
          oval(r() * 180 - 90, r() * 180 - 90, 1 + r() * 2.4, 1 + r() * 2, '#8a6a54', 'opacity=".5"'),
        ),
      )
    )
  })()
  const mast = (x: number) =>
    lit(
      lamp,
      3,
      shape(
        ribbon(
          [
            [x, 470],
            [x + 5, 220],
            [x + 16, -20],
          ],
          [24, 20, 15],
          10,
        ),
        '#a87a4e',
      ),
    ) + line(`M${x - 6} 420L${x + 4} 20M${x + 5} 380L${x + 10} 120`, '#6a4630', 2, 'opacity=".6"')
  const paddle =
    line('M-12-34L10 32', '#b8885a', 1.8) + shape(soft('8,28! 13,30 17,44 13,50 8,46'), '#c89a6a')
  const man = figure(652, 402, 402, pose(22, [30, 140], [40, 66], [88, -26, 0.9], [84, -84, 0.92], 4), {
    on: 'hips',
    view: 'side',
    lamp,
    skin: '#c87c50',
    hair: '#9a6a3c',
    style: 'long',
    mood: 'calm',
    top: '#c87c50',
    legs: '#8a7a6a',
    sleeves: 'short',
    shoes: '#c87c50',
    bare: true,
    bulk: 1.04,
    waist: 0.84,
    skirt: ['#8a7a6a', 5, 7.4],
    hold: [undefined, paddle],
    hat:
      shape(soft('5.8,3.6! 7.4,5 7,10 4,14.4 0,14 -2.6,9 -1.4,4 2,5.4'), '#9a6a3c') +
      line('M2 8Q3 11 2.4 13M5 7Q5.4 10 4.4 13M-5-5Q-8 2-7 8', '#d8a870', 0.5) +
      line('M4.2 4.6L6.4 4.4', '#6a3a2c', 0.7),
    chest: line('M2 10Q5 11 5.6 9M-1 20H4', '#8a4a34', 0.6),
  })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 260, [0, '#2fa4dc'], [0.6, '#8fdcf0'], [1, '#e4fbf4'])) +
    sun(806, 84, 30, '#ffffff', '#fffbe0') +
    cloud(560, 170, 330, '#ffffff', '#b8e0ec', 5, 0.95) +
    cloud(190, 150, 250, '#ffffff', '#b8e0ec', 9, 0.85) +
    group(
      'rotate(-3 480 270)',
      rect(-40, 222, W + 80, 400, linear(0, 222, 0, 420, [0, '#2c9cc0'], [1, '#2cc0b8'])) +
        swell(262, 22, '#3cc0c8', '#25a4b0', 0.7) +
        swell(316, 34, '#44d0c4', '#1c98a4', 1),
    ) +
    glow(806, 330, 220, '#ffffff', 0.35) +
    many(40, () => oval(640 + r() * 320, 236 + r() * 120, 4 + r() * 16, 1.3, '#ffffff', 'opacity=".8"')) +
    raft +
    // The sail: a curved wall of plastic lashed to the mast.
    lit(
      lamp,
      4,
      shape(
        soft('352,20! 470,-12! 502,80 498,200 470,312! 350,300! 372,190 374,90'),
        linear(350, 0, 500, 0, [0, '#c8dce8'], [0.5, '#ffffff'], [1, '#dcecf2']),
      ),
    ) +
    line('M384 60Q440 50 498 66M388 130Q440 122 504 138M384 210Q440 204 498 218', '#9ab8cc', 2.4) +
    man +
    mast(330) +
    blur(7, oval(300, 440, 120, 12, '#3a2430', 'opacity=".55"')) +
    group('translate(282 312) rotate(-6)', ball) +
    // Ropes hold it to the mast.
    line('M186 268Q280 214 384 262M180 350Q276 426 386 356', dark(rope, 0.45), 10) +
    line('M186 268Q280 214 384 262M180 350Q276 426 386 356', rope, 6.4) +
    dashes('M186 268Q280 214 384 262M180 350Q276 426 386 356', dark(rope, 0.35), 5, '1.6 7') +
    // Water runs over the near logs.
    many(20, () => {
      const x = r() * W,
        y = 500 + r() * 36,
        w = 20 + r() * 60
      return line(`M${x} ${y}q${w / 2}-9 ${w} 0`, '#eafff8', 2.6, 'opacity=".7"')
    }) +
    shape('M-10 545V520Q120 496 260 518T560 516T800 520T970 506V545Z', '#28b4b0', 'opacity=".85"') +
    line('M-10 520Q120 496 260 518T560 516T800 520T970 506', '#f4fffa', 4, 'opacity=".9"') +
    vignette(0.32, '#0c3a5c')
  )
}
