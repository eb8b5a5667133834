import { hats, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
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

/** In a shabby office a tired detective in hat and braces is handcuffed to a lanky, grinning cartoon rabbit in red dungarees. */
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
  const rabbit = group(
    'translate(640 300)',
    // Ears, one bent with worry
    tube('-14,-150 -40,-214 -34,-274', [30, 44, 16], white),
    line('M-18-160Q-36-214-33-256', '#ffa0b0', 13),
    tube('20,-150 52,-206 98,-222 126,-186', [30, 40, 40, 14], white),
    line('M26-162Q54-204 96-210Q110-204 118-194', '#ffa0b0', 12),
    // Feet and legs like rubber
    tube('-22,96 -36,140 -24,176', [34, 30, 28], '#e8303e'),
    tube('28,96 48,138 40,176', [34, 30, 28], '#e8303e'),
    toon(soft('-50,170 -8,168 -4,190 -20,202 -84,202 -88,186'), white),
    toon(soft('24,170 62,168 100,184 98,202 30,202 18,190'), white),
    tube('44,-26 92,-6 118,-64 112,-114', [26, 24, 22, 20], white),
    glove(112, -126, 14, true),
    toon(soft('-38,-50 0,-60 38,-50 46,10 52,92 20,112 0,104 -20,112 -52,92 -46,10'), white),
    toon(
      soft('-40,14! -30,-8! -26,12 0,18 26,12 30,-8! 40,14! 55,92 24,116 0,106 -24,116 -55,92'),
      '#e8303e',
    ),
    line('M-34 8L-22-50M34 8L22-50', ink, 15),
    line('M-34 8L-22-50M34 8L22-50', '#e8303e', 8.6),
    oval(-31, 16, 8, 8, ink),
    oval(31, 16, 8, 8, ink),
    oval(-31, 16, 5.4, 5.4, '#ffd23a'),
    oval(31, 16, 5.4, 5.4, '#ffd23a'),
    toon('M-16 40H16V62Q0 70-16 62Z', '#ff5a58', 3),
    shape(soft('-22,80 -14,50 -20,30! -36,60'), '#ff8a78', 'opacity=".5"'),
    // Head: cheeks with fur, wide nervous grin, bow tie
    toon(
      soft(
        '-52,-92 -66,-78! -58,-70 -74,-56! -52,-52 -24,-40 24,-40 52,-52 74,-56! 58,-70 66,-78! 52,-92 40,-146 0,-168 -40,-146',
      ),
      white,
    ),
    toon(soft('-46,-80! -20,-72 20,-72 46,-82! 40,-52 14,-42 -14,-42 -40,-52'), '#7a1a34', 3.6),
    shape(soft('-40,-77! -18,-70 18,-70 41,-79! 36,-64 0,-58 -35,-64'), '#ffffff'),
    line('M-22-71V-62M-7-69V-59M8-69V-59M23-71V-62', '#c8b8c8', 2),
    shape(soft('-14,-52 0,-58 14,-52 8,-45 -8,-45'), '#ff7a88'),
    toon(soft('-30,-98 -26,-140 -10,-148 2,-132 2,-100 -14,-92'), '#ffffff', 3.4),
    toon(soft('30,-98 28,-140 12,-148 0,-132 2,-100 16,-92'), '#ffffff', 3.4),
    oval(-15, -110, 8, 11, '#7a5ad0'),
    oval(12, -110, 8, 11, '#7a5ad0'),
    oval(-16, -109, 4.6, 6.6, ink),
    oval(11, -109, 4.6, 6.6, ink),
    oval(-18, -113, 2.4, 2.8, '#fff'),
    oval(9, -113, 2.4, 2.8, '#fff'),
    line('M-38-152Q-26-168-12-158M12-160Q28-170 40-150', ink, 5),
    toon(soft('-14,-90 0,-97 14,-90 8,-79 -8,-79'), '#ff9ab0', 3.4),
    line('M-46-86L-74-94M-46-79L-76-79M46-86L74-96M46-79L76-81', ink, 1.8),
    // A stiff collar with a tie that has come loose
    toon(soft('-30,-44! 0,-32 30,-44! 34,-28 4,-20 0,-22 -4,-20 -34,-28'), '#ffffff', 3.4),
    toon(soft('-7,-30 7,-30 8,-18 20,16 8,26 -4,12 -8,-18'), '#2fb0a0', 3.4),
  )
  const cuffed = tube('598,272 560,316 530,330', [26, 24, 20], white) + glove(514, 336, 60, false)
  // ---- the detective ----
  const man = figure(350, 522, 420, pose(-3, [-10, 44, 1, 0.92], [30, 34], [-6, -3], [8, 4], 3), {
    lamp,
    top: '#e8dcc0',
    legs: '#5a4a4c',
    shoes: '#3a2430',
    bulk: 1.34,
    skin: '#e8ae86',
    chest:
      shape('M-1.4 1H1.4L2.6 18L0 23L-2.4 18Z', '#a83c3c') +
      line('M-1.6 7L2 9M-2 12L2.2 14', '#ffcf7a', 0.8) +
      line('M-4.4-.4L-4.8 33M4.4-.4L4.8 33', '#7a4a34', 1.6) +
      shape('M-3.6-1.2L-5 3L0 2.4L5 3L3.6-1.2L0 2Z', '#f8f0dc') +
      rect(-7.6, 31, 15.2, 2.6, '#3a2430') +
      rect(-1.2, 31, 2.4, 2.6, '#ffcf5a'),
    face: face({
      skin: '#e8ae86',
      hair: '#4a3430',
      style: 'crop',
      turn: 0.72,
      gaze: [1, 0.1],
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
      x = 466 + t * 54,
      y = 306 + t * 16 + Math.sin(t * Math.PI) * 26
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
    blur(
      6,
      oval(350, 524, 110, 10, '#160a1e', 'opacity=".75"'),
      oval(646, 508, 120, 11, '#160a1e', 'opacity=".75"'),
    ) +
    man +
    rabbit +
    cuffed +
    links +
    cuff(453, 302, -32) +
    cuff(533, 328, 70) +
    many(40, () => {
      const s = 0.8 + r() * 1.6
      return oval(60 + r() * 700, r() * 430, s, s, '#fff0c0', 'opacity=".55"')
    }) +
    vignette(0.55, '#140a1c')
  )
}
