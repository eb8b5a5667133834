import { type Glow, haze, round } from '../form.ts'
import { clip, dice, glow, group, line, linear, many, oval, rect, shape, soft, vignette } from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { fade, spark } from '../toon.ts'

const red = '#cc1c2c',
  gold = '#f0b234',
  gap = '#1c0a18',
  /** Lamps of the workshop above; the light of the hand from below. */
  lamp: Glow = { from: 250, sun: '#ffe8d8', shade: '#2a0630', lit: 0.85, dim: 1 }

/** A plate of armour with a bright upper edge and the dark of the joint round it. */
const plate = (at: string, color: string, size = 5) =>
  line(soft(at), gap, 5) + round(lamp, size, shape(soft(at), color))

/** A finger of three plates that points up from 0, 0; `l` is its length, `w` its width. */
const finger = (x: number, y: number, turn: number, l: number, w: number, bend = 0) => {
  const part = (from: number, to: number, k: number, color: string, tip = false) => {
    const [a, b, h] = [-l * from, -l * to, (w / 2) * k]
    return plate(
      tip
        ? `${-h},${a}! ${h},${a}! ${h},${b + h * 1.1} ${h * 0.7},${b + h * 0.2} 0,${b} ${-h * 0.7},${b + h * 0.2} ${-h},${b + h * 1.1}`
        : `${-h},${a}! ${h},${a}! ${h * 0.97},${b}! ${-h * 0.97},${b}!`,
      color,
    )
  }
  return group(
    `translate(${x} ${y}) rotate(${turn})`,
    shape(`M${-w * 0.4} 10H${w * 0.4}V${-l * 0.9}H${-w * 0.4}Z`, gap),
    part(-0.02, 0.36, 1, red),
    part(0.38, 0.44, 0.86, gold),
    group(
      `translate(0 ${-l * 0.45}) rotate(${bend}) translate(0 ${l * 0.45})`,
      part(0.46, 0.7, 0.96, red) + part(0.72, 0.77, 0.82, gold) + part(0.79, 1.04, 0.9, red, true),
    ),
  )
}

/** In the workshop above the sea an armoured hand of red and gold stretches towards us by night; a white light shines in its palm. */
export default function lightInThePalm(): string {
  const r = dice(2008),
    cam = camera({ eye: [0, 1.5, 0], tilt: 1 })
  // ---- the hand, plate by plate, its palm towards us ----
  const palm =
    shape(soft('-104,-20 -70,-60 70,-62 108,-10 104,90 70,160 -60,164 -100,100'), gap) +
    finger(-74, -46, -13, 166, 46, -3) +
    finger(-25, -60, -3, 194, 48) +
    finger(26, -60, 6, 186, 47, 2) +
    finger(74, -44, 17, 146, 42, 5) +
    plate('-100,-30! -54,-48 -50,-8! -96,6!', red) +
    plate('-48,-50! -2,-54 -2,-10! -46,-8!', red) +
    plate('4,-54! 50,-50 46,-8! 2,-10!', red) +
    plate('56,-48! 100,-28 96,10! 50,-6!', red) +
    plate('-98,14! -52,2 -62,60! -50,110! -66,160 -98,104', gold, 7) +
    plate('98,18! 52,4 62,60! 50,112! 64,158 98,110', red, 7) +
    plate('-46,124! 0,134 46,124! 52,168 0,178 -56,168', red, 7) +
    group('translate(80 104) rotate(52)', finger(0, 0, 0, 146, 54, -14)) +
    oval(0, 62, 66, 66, gap) +
    round(lamp, 5, oval(0, 62, 60, 60, '#b8c4d8')) +
    oval(0, 62, 47, 47, '#3a4a68') +
    many(12, i => line('M0-58V-50', gap, 4, `transform="translate(0 62) rotate(${i * 30})"`))
  const back = cam.wall(7, 3.4, -5)
  return (
    // ---- workshop: glass wall above the sea, drawings of light ----
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#0c2434'], [0.6, '#1c4a58'], [1, '#0a1a28'])) +
    shape(back('M0 .4H10V3.2H0Z'), linear(0, 60, 0, 330, [0, '#123a5c'], [0.6, '#3a8a98'], [1, '#6ac0b8'])) +
    // Cliffs and the sea behind the panes.
    clip(
      back('M0 .4H10V3.2H0Z'),
      rect(0, 262, 960, 190, linear(0, 262, 0, 400, [0, '#d8f4e0'], [0.2, '#4ab0b0'], [1, '#1c6a80'])),
      many(40, () => oval(r() * 960, 268 + r() ** 1.4 * 150, 8 + r() * 26, 1.2, '#f0fff0', 'opacity=".6"')),
      shape(soft('-20,266! 60,240 120,250 200,262 260,272! 200,300 120,360! -20,360!'), '#14445a'),
      shape(soft('980,250! 900,232 820,252 740,268! 800,290 860,340 900,360! 980,360!'), '#14445a'),
      many(26, () => oval(r() < 0.5 ? r() * 190 : 960 - r() * 170, 262 + r() * 30, 1.8, 1.8, '#ffe0a0')),
    ) +
    many(9, i => shape(back(tile(i * 1.24, 0.3, 0.1, 3)), '#0a1c2c')) +
    shape(cam.floor(0, -8, 7)(tile(0, 0, 16, 7)), linear(0, 340, 0, 540, [0, '#2a5a68'], [1, '#0a1c2a'])) +
    line(cam.floor(0, -8, 7)(joints(0, 0, 16, 6.4, 1.2, 0.8)), '#5ab0b8', 1.2, 'opacity=".4"') +
    haze(300, 60, 500, 120, '#9ae8f0', 0.35) +
    fade(
      0.75,
      [
        [130, 160, 84],
        [836, 150, 74],
      ]
        .map(
          ([x, y, s]) =>
            glow(x!, y!, s! * 1.5, '#3ae0f0', 0.35) +
            [1, 0.78, 0.4]
              .map(
                k =>
                  `<circle cx="${x}" cy="${y}" r="${s! * k}" fill="none" stroke="#6af4ff" stroke-width="2" ${k === 0.78 ? 'stroke-dasharray="26 9"' : ''}/>`,
              )
              .join('') +
            many(12, i =>
              line(
                `M0 ${-s! * 0.78}V${-s! * 0.62}`,
                '#6af4ff',
                2,
                `transform="translate(${x} ${y}) rotate(${i * 30})"`,
              ),
            ) +
            line(
              `M${x! - s! * 1.2} ${y}H${x! - s! * 0.4}M${x! + s! * 0.4} ${y}H${x! + s! * 1.2}`,
              '#6af4ff',
              1.6,
            ),
        )
        .join(''),
    ) +
    // Two arms of the workshop still hold their tools.
    [-1, 1]
      .map(side =>
        group(
          `translate(480 0) scale(${side} 1)`,
          round(
            { ...lamp, shade: '#06141f' },
            5,
            line('M500 470L420 392L446 288', '#4a6478', 30),
            line('M446 288L392 226', '#6a8698', 18),
            oval(420, 392, 25, 25, '#8aa4b4') + oval(446, 288, 20, 20, '#8aa4b4'),
            line('M392 226L366 232M392 226L384 200', '#c8dce4', 9),
          ),
          oval(420, 392, 9, 9, '#1c3040') + oval(446, 288, 7, 7, '#1c3040'),
        ),
      )
      .join('') +
    group(
      'translate(68 4)',
      // ---- the arm comes towards us ----
      round(lamp, 12, shape(soft('296,440 324,384 410,366 496,384 530,440 512,580! 312,580!'), '#a81828')) +
        line('M300 468Q410 514 526 466', gap, 6) +
        line('M304 490Q410 534 522 488', gold, 12) +
        glow(410, 360, 330, '#bff2ff', 0.75) +
        group('translate(404 306) rotate(-5) scale(.98)', palm) +
        // ---- its light ----
        glow(410, 367, 240, '#e8fcff', 1) +
        oval(410, 367, 44, 44, '#ffffff') +
        many(14, i => {
          const a = i * 0.4488 + r() * 0.2,
            l = 110 + r() * 130
          return line(
            `M${410 + Math.cos(a) * 62} ${367 + Math.sin(a) * 62}L${410 + Math.cos(a) * l} ${367 + Math.sin(a) * l}`,
            '#ffffff',
            2 + r() * 3,
            'opacity=".35"',
          )
        }) +
        line('M120 367H720', '#ffffff', 4, 'opacity=".35"') +
        spark(410, 367, 96, '#ffffff', 'opacity=".8"'),
    ) +
    vignette(0.5, '#040c1a')
  )
}
