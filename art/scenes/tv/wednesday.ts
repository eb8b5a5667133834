import type { Lamp } from '../actors.ts'
import { grip, hand } from '../bodies.ts'
import { face } from '../faces.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { plait, tresses } from '../hair.ts'
import {
  clip,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, tile } from '../room.ts'
import { patchy } from '../surface.ts'
import { ripples } from '../toon.ts'

const lamp: Lamp = { from: [0, -1], rim: '#f4fffa', shade: '#0a1838', depth: 0.5 },
  day: Glow = { from: 270, sun: '#d8fff4', shade: '#0a1838', lit: 0.8, dim: 0.85 },
  pale = '#f0dcd4',
  black = '#26263c'

/** A piranha that looks to the right, 100 long around 0, 0. */
const piranha =
  round(
    day,
    4,
    shape(soft('-34,0! -58,-24 -52,0 -58,24!'), '#3a5a6a'),
    shape(soft('-6,-26! -14,-46 -30,-40 -28,-18!'), '#3a5a6a'),
    shape(soft('-40,0 -26,-24 6,-34 34,-22 46,-4 50,6! 40,8! 47,14 40,26 16,34 -16,24'), '#6a94a0'),
    shape(soft('-26,14 10,12 38,14! 46,16 40,26 16,34 -10,28'), '#e8503c'),
  ) +
  oval(29, -9, 8, 8, '#ffe05a') +
  oval(31, -9, 4, 5, '#140c1c') +
  line('M18-22L38-15', '#1c2c3c', 4) +
  many(5, i => shape(`M${24 + i * 5} ${8 - i * 0.4}l2.6-7l2.6 7Z`, '#ffffff')) +
  many(4, i => shape(`M${26 + i * 5} 7l2.6 7l2.6-7Z`, '#ffffff')) +
  many(6, i => oval(-18 + (i % 3) * 12, -14 + Math.floor(i / 3) * 12, 3, 2, '#b8e4e0', 'opacity=".6"'))

/** At the edge of a school pool a girl with two black plaits, seen from behind, holds out two plastic bags full of piranhas; a lone hand sits on her shoulder and waves at the swimmers. */
export default function newFishForThePool(): string {
  const cam = camera({ eye: [0, 2.1, 0], tilt: 9, zoom: 0.86 }),
    far = cam.wall(17, 7, -9),
    water = cam.floor(0, -7, 16)
  const hall =
    rect(0, 0, 960, 540, '#bfeee4') +
    shape(far('M-6 0H24V7H-6Z'), linear(0, 0, 0, 230, [0, '#f4fff0'], [1, '#8ad0cc'])) +
    many(
      7,
      i =>
        shape(far(tile(0.5 + i * 2.55, 1.2, 1.9, 3.6)), '#ffffff') +
        line(far(`M${1.45 + i * 2.55} 1.2v3.6M${0.5 + i * 2.55} 3h1.9`), '#7ac0c0', 3),
    ) +
    // Water with lanes.
    shape(water('M0 0H14V15H0Z'), linear(0, 180, 0, 540, [0, '#5ae0d8'], [0.4, '#1fb8c4'], [1, '#0a7a9a'])) +
    patchy(
      { grain: [120, 15], cover: 0.42, edge: 9, seed: 7, fine: 2 },
      rect(0, 190, 960, 350, '#d8fff6', 'opacity=".38"'),
    ) +
    patchy(
      { grain: [180, 26], cover: 0.4, edge: 6, seed: 3, fine: 2 },
      rect(0, 200, 960, 340, '#0a7a9a', 'opacity=".4"'),
    ) +
    many(2, i => {
      const x = i ? 11.2 : 2.8
      return many(26, k => shape(water(tile(x, 0.3 + k * 0.5, 0.14, 0.34)), k % 2 ? '#ff5a5a' : '#fff8ee'))
    })

  // ---- swimmers who have seen what is in the bags ----
  const swimmer = (x: number, y: number, s: number, skin: string, cap: string, turn: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      round(
        day,
        6,
        limb('-30,60 -62,20 -70,-40', [26, 24, 18], skin),
        limb('30,60 64,24 76,-30', [26, 24, 18], skin),
      ),
      round(day, 5, oval(-72, -50, 12, 16, skin), oval(78, -42, 12, 16, skin)),
      round(day, 8, shape(both('0,30 30,34 64,60 70,90 0,96'), skin)),
      group(
        'scale(6.4)',
        face({ skin, hair: '#3a2a2c', style: 'bald', eyes: 'wide', mouth: 'shout', worry: 1, turn }),
      ),
      round(day, 5, shape(both('0,-56 30,-50 41,-24 40,-12! 24,-22 0,-24'), cap)),
      oval(-38, 4, 9, 12, cap) + oval(38, 4, 9, 12, cap),
      // The surface cuts him off below the arms.
      oval(0, 92, 112, 34, '#2ac0c8'),
      ripples(0, 66, 106, '#e8fffa', 3),
    )

  // ---- a bag, its neck at 0, 0 ----
  const sack = soft('-14,0! 14,0! 30,26 76,66 90,130 76,196 30,222 -30,222 -76,196 -90,130 -76,66 -30,26')
  const bag = (turn: number) =>
    round({ ...day, lit: 0.3, dim: 0.3 }, 8, shape(sack, '#c8f4f0', 'opacity=".55"')) +
    clip(
      sack,
      rect(-100, 74, 200, 160, linear(0, 74, 0, 222, [0, '#7ae8e0', 0.85], [1, '#1a8aa8', 0.95])),
      oval(0, 74, 78, 9, '#e0fffa'),
      group(`translate(-26 126) rotate(${turn}) scale(.98)`, piranha),
      group(`translate(34 178) rotate(${-turn}) scale(-.92 .92)`, piranha),
      group('translate(48 112) rotate(-8) scale(.6)', piranha),
      group('translate(-42 186) rotate(12) scale(.56)', piranha),
      many(9, i =>
        oval(-50 + i * 13, 96 + ((i * 47) % 80), 3 + (i % 3), 3 + (i % 3), '#ffffff', 'opacity=".7"'),
      ),
    ) +
    line('M-10 6Q-20 34-60 66M10 6Q16 30 52 56M0 6Q2 30-6 60', '#ffffff', 2.4, 'opacity=".8"') +
    shape(soft('-66,80 -76,130 -64,180! -58,130'), '#ffffff', 'opacity=".85"') +
    line('M70 96Q80 140 64 186', '#ffffff', 3, 'opacity=".6"')
  const hold = (turn: number) =>
    bag(turn) +
    group(
      'translate(0 -34) scale(.78)',
      grip(
        day,
        pale,
        shape(
          soft('-12,40! 12,40! 10,-40 26,-84! 8,-72 0,-92! -10,-74 -28,-82! -10,-40'),
          '#e8fffa',
          'opacity=".85"',
        ),
        '#1c1828',
      ),
    )
  const arm =
    round(
      day,
      12,
      shape(ribbon(points('-70,366 -118,308 -166,246 -206,184'), [110, 92, 72, 54], 26, true), black),
    ) + round(day, 4, shape(ribbon(points('-194,204 -208,182'), [64, 66], 6), '#f6f8fa'))

  // ---- the girl ----
  const head =
    round(day, 10, shape(both('0,40 32,44 36,90 60,116 0,126'), pale)) +
    round(day, 5, oval(-84, 14, 12, 19, pale), oval(84, 14, 12, 19, pale)) +
    round(day, 16, shape(both('0,-102 54,-92 88,-46 86,10 64,56 30,70 0,60'), black)) +
    many(2, i =>
      group(
        `scale(${i ? -1 : 1} 1)`,
        tresses(
          '#2c2c44',
          [
            '0,-104 44,-97 80,-62 89,-6 66,72',
            '0,-103 32,-86 62,-42 72,14 64,72',
            '1,-80 30,-44 48,0 56,40 62,74',
            '1,-40 16,-10 30,20 46,50 60,76',
            '0,20 8,36 22,52 40,66 58,78',
          ],
          { count: 70, width: 10, seed: 5 + i, sheen: 0.34, sun: '#b8f0f0', deep: '#0a0a1c', stray: 1 },
        ),
      ),
    ) +
    line('M0-101Q3-40 0 24', pale, 4) +
    line('M0-101Q3-40 0 24', '#a88a94', 1.2)
  // Pointed white collar on black.
  const collar = round(
    day,
    5,
    shape(soft('-58,100! 0,118 58,100! 98,128! 60,158 0,168 -60,158 -98,128!'), '#f6f8fa'),
  )
  const back =
    round(day, 20, shape(both('0,96 40,104 96,130 136,172 150,250 140,400 0,400'), black)) +
    many(9, i => line(`M${-112 + i * 28} ${150 + Math.abs(i - 4) * 5}V400`, '#4a4c6a', 2, 'opacity=".7"'))

  // ---- the thing on her shoulder stands on its wrist and waves ----
  const thing =
    hand(lamp, '#ecc0a4', {
      palm: true,
      fingers: [
        [-20, 2],
        [-6, 2],
        [7, 3],
        [22, 4],
      ],
      thumb: [-62, 8],
    }) +
    round(day, 3, oval(-8, 0, 6, 18, '#9a3a4a')) +
    line('M8-17Q14 0 8 18M2-12l12 2M3-2l12 0M2 8l12-2M34 4L54 22M36 16l12-6M42 22l12-6', '#6a2a34', 2.4)
  return (
    hall +
    haze(480, 60, 520, 190, '#fffbe0', 0.75) +
    // Flags over the lanes.
    line('M-10 40Q480 96 970 40', '#5aa8b0', 2) +
    many(23, i => {
      const x = 12 + i * 42,
        y = 40 + 28 * (1 - ((x - 480) / 490) ** 2)
      return shape(`M${x} ${y}h26l-13 32Z`, ['#ff5a5a', '#ffd23a', '#2a5ac8'][i % 3]!)
    }) +
    swimmer(350, 214, 0.4, '#e8b088', '#f4f8ff', 0.4) +
    swimmer(66, 262, 0.5, '#8a5a40', '#2a4ab8', 0.5) +
    swimmer(900, 268, 0.54, '#d89a70', '#f4f8ff', -0.6) +
    // Tiled edge.
    shape('M-10 486H970V560H-10Z', linear(0, 486, 0, 540, [0, '#f0fff8'], [1, '#6ab8bc'])) +
    line(`M-10 487H970${many(17, i => `M${i * 60} 487L${i * 76 - 130} 560`)}`, '#5aa8b0', 2.4) +
    many(2, i => group(`translate(480 0) scale(${i ? -1 : 1} 1)`, arm)) +
    group('translate(216 170)', hold(12)) +
    group('translate(744 170) scale(-1 1)', hold(-10)) +
    group(
      'translate(480 196)',
      back,
      head,
      collar,
      plait(day, '-62,70 -74,130 -66,220 -72,300', 46, '#2c2c44', { count: 9 }),
      plait(day, '62,70 74,130 66,220 72,300', 46, '#2c2c44', { count: 9 }),
      group('translate(118 150) rotate(-82) scale(.94)', thing),
    ) +
    rect(0, 0, 960, 540, radial(480, 250, 620, [0.6, '#0a3a5a', 0], [1, '#0a3a5a', 0.4])) +
    vignette(0.2, '#0a2a48')
  )
}
