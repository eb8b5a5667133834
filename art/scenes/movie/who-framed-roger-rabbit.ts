import { hats, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure, glowOf } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** In a shabby office a tired detective hides somebody under his trench coat: two long cartoon ears, two huge feet and a white glove handcuffed to him show. */
export default function handcuffed(): string {
  const r = dice(177),
    lamp: Lamp = { from: [-0.8, -0.6], rim: '#ffe0a0', shade: '#241434', depth: 0.55 },
    ink = '#2a1630'
  // The rabbit lives in another world: flat colours, a black outline, elastic limbs.
  const toon = (d: string, c: string, w = 4.6) => line(d, ink, w * 2) + shape(d, c)
  const tube = (pts: string, w: number[], c: string) => toon(ribbon(points(pts), w, 24, true), c)
  const white = '#f4e6d4',
    glove = (x: number, y: number, turn: number, open: boolean) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        toon(
          open
            ? soft(
                '-15,4 -22,-16 -34,-36 -24,-42 -13,-24 -13,-50 -1,-52 2,-26 10,-48 21,-44 15,-20 30,-22 33,-11 17,2 10,16 -9,16',
              )
            : soft('-18,-16 -2,-23 16,-17 22,0 15,17 -4,21 -20,12'),
          '#ffffff',
          4,
        ),
        open ? '' : line('M-4-16Q4-8 0-2M8-13Q14-5 9 2', ink, 3),
      )
  // Only what does not fit under the coat shows: ears, a glove, two feet.
  const ears =
    tube('470,196 452,120 404,64 382,16', [30, 44, 46, 16], white) +
    line('M458 150Q438 92 398 52L390 36', '#ffa0b0', 14) +
    tube('560,196 592,112 646,88 684,132', [30, 42, 42, 14], white) +
    line('M570 168Q598 112 642 104Q664 106 674 124', '#ffa0b0', 13)
  const feet =
    tube('478,452 474,484', [30, 28], '#e8303e') +
    tube('552,452 560,484', [30, 28], '#e8303e') +
    toon(soft('452,476 496,476 500,500 480,514 410,514 408,496'), white) +
    toon(soft('536,476 580,476 620,494 620,514 548,514 530,500'), white)
  const paw = tube('528,318 566,338 604,330', [28, 26, 22], white) + glove(624, 328, 82, false)
  // ---- the detective ----
  const coat = '#c8a674',
    man = figure(512, 530, 486, pose(1, [-13, 28, 1, 0.9], [36, 62], [-7, -3], [8, 4], 3), {
      lamp,
      top: coat,
      legs: '#5a4a4c',
      shoes: '#3a2430',
      bulk: 1.42,
      skin: '#e8ae86',
      skirt: [coat, 27, 17],
      chest:
        // Something round and restless under the coat.
        round(glowOf(lamp), 4, shape(soft('-8,12 0,8 8,12 12,24 12.4,38 7,49 -7,49 -12.4,38 -12,24'), coat)) +
        shape('M-3.4-.6L0 12L3.4-.6Q0 2-3.4-.6Z', '#f4ead0') +
        shape('M-1 1.4H1L1.6 8L0 11L-1.6 8Z', '#a83c3c') +
        round(
          glowOf(lamp),
          1.4,
          shape('M-3.6-1.2L-9 3L-6.4 7L-8 9L0 17L-.4 12ZM3.6-1.2L9 3L6.4 7L8 9L0 17L.4 12Z', '#d8b888'),
        ) +
        line('M0 17Q2 32 0 54', '#7a5a44', 0.8) +
        many(4, i => oval(-2.2, 22 + i * 8, 0.9, 0.9, '#5a3a34') + oval(3, 22 + i * 8, 0.9, 0.9, '#5a3a34')),
      face: face({
        skin: '#e8ae86',
        hair: '#4a3430',
        style: 'crop',
        turn: 0.5,
        gaze: [0.9, 0.5],
        eyes: 'narrow',
        mouth: 'sad',
        worry: -0.5,
        age: 0.8,
        jaw: 1.16,
        beard: 'stubble',
      }),
      hat: group('translate(0 .4)', hats.brim('#6a5044', '#3a2430')),
    })
  const links = many(6, i => {
    const t = i / 5,
      x = 612 + t * 46 + Math.sin(t * Math.PI) * 26,
      y = 342 - t * 74
    return ['#3a4468', '#ffffff']
      .map(
        (c, w) =>
          `<ellipse cx="${x}" cy="${y}" rx="7.4" ry="4.6" transform="rotate(${i % 2 ? 60 : 10} ${x} ${y})" fill="none" stroke="${c}" stroke-width="${5 - w * 2.4}"/>`,
      )
      .join('')
  })
  const cuff = (x: number, y: number, turn: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="15" ry="8" transform="rotate(${turn} ${x} ${y})" fill="none" stroke="#5a6488" stroke-width="7"/><ellipse cx="${x}" cy="${y}" rx="15" ry="8" transform="rotate(${turn} ${x} ${y})" fill="none" stroke="#eef2fc" stroke-width="3.4"/>`
  // Light through the blind lies in slats on the far wall.
  const slats = many(12, i => {
    const y = 40 + i * 30,
      p: Pt[] = [
        [330, y],
        [900, y + 76],
        [900, y + 91],
        [330, y + 13],
      ]
    return shape(poly(p), '#ffd88a', 'opacity=".42"')
  })
  const wall = rect(0, 0, W, 440, linear(0, 0, W, 0, [0, '#7a5a3c'], [0.5, '#8a5f48'], [1, '#3f2a44']))
  return (
    wall +
    many(24, i => rect(i * 41, 0, 2, 440, '#5a3a3a', 'opacity=".4"')) +
    slats +
    // Window with blind, the city behind it
    rect(38, 36, 226, 250, '#4a2c34') +
    rect(50, 48, 202, 226, linear(0, 48, 0, 274, [0, '#fff4c8'], [1, '#ffb85a'])) +
    many(6, i =>
      rect(56 + i * 33, 150 + ((i * 37) % 60), 27, 124 - ((i * 37) % 60), '#d88a52', 'opacity=".7"'),
    ) +
    many(15, i =>
      shape(
        `M46 ${50 + i * 15}H256L258 ${58 + i * 15}H44Z`,
        linear(0, 50 + i * 15, 0, 58 + i * 15, [0, '#c8955a'], [1, '#6a3f38']),
      ),
    ) +
    line('M80 46V276M222 46V276', '#4a2c34', 2.4) +
    line('M238 276V330', '#e8d0a0', 2) +
    oval(238, 334, 4, 6, '#e8d0a0') +
    // Cabinet, door with clouded glass, a lamp that hangs askew
    rect(786, 90, 126, 350, '#4a2c38') +
    rect(800, 106, 98, 160, linear(800, 0, 898, 0, [0, '#e8c890'], [1, '#8a6a78'])) +
    line('M814 150h70M824 168h50', '#4a2c38', 6, 'opacity=".6"') +
    rect(800, 284, 98, 140, '#3a2030') +
    oval(804, 276, 6, 6, '#ffcf5a') +
    rect(500, 250, 96, 190, linear(500, 0, 596, 0, [0, '#6a7a5a'], [1, '#3a4444'])) +
    many(
      4,
      i =>
        line(`M504 ${296 + i * 46}H592`, '#2a2a34', 2.4) +
        rect(536, 268 + i * 46, 24, 7, '#e8d0a0', 'rx="2"'),
    ) +
    many(4, i =>
      shape(
        `M${508 + i * 18} ${250}l${4 - i * 2} ${-22 - i * 5}h15l2 ${22 + i * 5}Z`,
        ['#f0dcb0', '#c8a078', '#fff0cc', '#b8886a'][i]!,
      ),
    ) +
    rect(0, 430, W, 110, linear(0, 430, 0, 540, [0, '#7a4a3a'], [1, '#2c1830'])) +
    many(14, i =>
      line(`M${480 + (i - 6.5) * 76} 430L${480 + (i - 6.5) * 132} 540`, '#3a2030', 2, 'opacity=".6"'),
    ) +
    line('M0 430H960', '#3a2030', 7) +
    many(7, i => shape(`M${330 + i * 62} 448h34l22 92h-46Z`, '#ffd07a', 'opacity=".2"')) +
    // Desk with bottle, glass, black telephone
    group(
      'translate(118 430)',
      lit(lamp, 2, rect(-150, -34, 258, 18, '#a8683e', 'rx="3"'), rect(-140, -16, 236, 140, '#7a4530')),
      rect(-10, 2, 90, 34, '#5a3028', 'rx="3"'),
      rect(28, 14, 16, 6, '#ffcf5a'),
      lit(
        lamp,
        1.4,
        shape(
          soft('-70,-34! -70,-78 -62,-92 -62,-112! -48,-112! -48,-92 -40,-78 -40,-34!'),
          linear(-70, 0, -40, 0, [0, '#f0b04a'], [1, '#8a4a20']),
        ),
      ),
      rect(-68, -70, 26, 20, '#fff0cc'),
      shape('M-26-34L-29-58H-7L-10-34Z', '#fff4d8', 'opacity=".55"'),
      shape('M-26-35L-27-44H-9L-10-35Z', '#e89a3a'),
      lit(
        lamp,
        1.4,
        shape(soft('26,-34! 32,-56 68,-56 76,-34!'), '#2c2038'),
        shape(soft('22,-58 28,-70 72,-70 80,-58 70,-54 60,-62 40,-62 32,-54'), '#2c2038'),
      ),
      oval(51, -46, 9, 8, '#e8dcc0'),
    ) +
    glow(200, 160, 330, '#ffcf7a', 0.4) +
    blur(6, oval(512, 520, 160, 12, '#160a1e', 'opacity=".75"')) +
    ears +
    feet +
    man +
    paw +
    links +
    cuff(606, 330, 80) +
    cuff(658, 264, 118) +
    many(40, () => {
      const s = 0.8 + r() * 1.6
      return oval(60 + r() * 700, r() * 430, s, s, '#fff0c0', 'opacity=".55"')
    }) +
    vignette(0.55, '#140a1c')
  )
}
