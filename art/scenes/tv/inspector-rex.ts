import { actor, type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { face } from '../faces.ts'
import { shag } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  rect,
  ribbon,
  shape,
  skyline,
  soft,
  stars,
  vignette,
} from '../kit.ts'

/** In a Viennese police office a German shepherd with his paws on the desk steals the sausage roll out of an inspector's hand; in the window the great wheel turns in the blue hour. */
export default function sausageRollForTheDog(): string {
  const r = dice(1994),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#ffd890', shade: '#1a1c40', depth: 0.5 },
    tan = '#d8924c',
    black = '#34283a'
  // The wheel: few large cabins, spokes like a bicycle's.
  const wheel = (x: number, y: number, s: number) =>
    line(`M${x} ${y}L${x - s * 0.42} ${y + s * 1.3}M${x} ${y}L${x + s * 0.42} ${y + s * 1.3}`, '#3a3a6a', 7) +
    `<circle cx="${x}" cy="${y}" r="${s}" fill="none" stroke="#e8a05a" stroke-width="5"/><circle cx="${x}" cy="${y}" r="${s * 0.88}" fill="none" stroke="#e8a05a" stroke-width="2"/>` +
    many(15, i => {
      const a = (i / 15) * 6.283 + 0.1,
        [px, py] = [x + Math.cos(a) * s * 1.03, y + Math.sin(a) * s * 1.03]
      return (
        line(`M${x} ${y}L${x + Math.cos(a) * s} ${y + Math.sin(a) * s}`, '#c88a6a', 1.4) +
        lit(
          lamp,
          1,
          rect(px - 11, py - 2, 22, 17, '#d83a3a', 'rx="2"'),
          shape(`M${px - 12} ${py - 2}Q${px} ${py - 12} ${px + 12} ${py - 2}Z`, '#f4e0c0'),
        ) +
        rect(px - 8, py + 2, 16, 6, '#ffe9a0') +
        glow(px, py + 5, 16, '#ffd27a', 0.6)
      )
    }) +
    oval(x, y, 9, 9, '#e8a05a')
  const fur = (seed: number, count: number, [x, y, w, h]: number[], c: string, len: number, turn: number) => {
    const q = dice(seed)
    return many(count, () => {
      const [px, py] = [x! + q() * w!, y! + q() * h!]
      return line(
        `M${px.toFixed(1)} ${py.toFixed(1)}l${(Math.cos(turn + q() * 0.6) * len).toFixed(1)} ${(Math.sin(turn + q() * 0.6) * len).toFixed(1)}`,
        q() < 0.5 ? light(c, 0.25) : dark(c, 0.3),
        2.2,
        'opacity=".5"',
      )
    })
  }
  // The dog looks to the right: chest and paws on the desk, the muzzle about to close.
  const body = shag('-190,330 -200,150 -176,40 -130,-20 -70,-56 0,-40 50,20 78,120 96,330', 9, 96, 0.9),
    ruff = shag('-66,-70 -20,-60 30,-30 62,20 76,90 70,160 36,214 0,190 -34,120 -62,20', 12, 84, 1)
  const leg = (way: Pt[], c: string) => {
    const [x, y] = way.at(-1)!
    return (
      lit(
        lamp,
        2,
        shape(ribbon(way, [24, 64, 44, 37], 24, true), c),
        shape(
          soft(
            `${x - 20},${y + 14} ${x - 20},${y - 14} ${x + 6},${y - 22} ${x + 36},${y - 14} ${x + 46},${y + 2} ${x + 38},${y + 14}`,
          ),
          c,
        ),
      ) + line(`M${x + 12} ${y - 6}q8 8 4 18M${x + 28} ${y - 6}q7 7 3 17`, dark(c, 0.5), 3)
    )
  }
  const dog =
    lit(lamp, 2.4, shape(body, black)) +
    clip(
      body,
      shape(soft('0,340! -30,220 0,110 60,90 120,160 130,340!'), tan),
      fur(3, 230, [-190, -40, 260, 380], black, 17, 1.4),
    ) +
    leg(
      [
        [10, 90],
        [40, 170],
        [78, 214],
        [128, 212],
      ],
      dark(tan, 0.2),
    ) +
    // Ears up, as always when there is food.
    lit(lamp, 2, shape(soft('-62,-108! -72,-166 -58,-238! -24,-204 -8,-156 -8,-118!'), black)) +
    shape(soft('-50,-122! -60,-166 -51,-214! -28,-190 -18,-148!'), '#d88a78') +
    lit(lamp, 2.2, shape(ruff, tan)) +
    clip(ruff, fur(8, 190, [-66, -60, 140, 270], tan, 21, 1.2)) +
    // The lower jaw with the tongue, then the skull with its dark mask.
    lit(lamp, 2, shape(soft('20,-26! 60,-8 100,0 134,4 148,12 138,24 90,22 44,8'), tan)) +
    shape(soft('48,-20! 100,-8 142,4! 146,12 100,6 52,0'), '#8a2c3c') +
    shape(soft('70,-6 108,0 142,6 156,16 140,18 100,10'), '#ff8f92') +
    lit(
      lamp,
      2.2,
      shape(
        soft(
          '-74,-52 -72,-106 -40,-138 6,-142 42,-126 62,-100 106,-86 148,-76 164,-62 158,-42 128,-32 80,-30 44,-14 4,4 -44,-4',
        ),
        tan,
      ),
    ) +
    shape(soft('58,-96 106,-86 150,-76 164,-60 156,-42 120,-34 90,-36 96,-58 64,-70 44,-80'), black) +
    shape(soft('-70,-94 -40,-138 6,-142 42,-126 56,-106 30,-112 -4,-118 -40,-104'), black) +
    fur(11, 70, [-66, -86, 90, 76], tan, 14, 2.6) +
    lit(lamp, 2, shape(soft('-16,-124! -18,-182 6,-240! 36,-200 44,-152 34,-118!'), black)) +
    shape(soft('-6,-132! -6,-178 8,-216! 28,-188 31,-144!'), '#d88a78') +
    shape('M128-33l5 15l7-16ZM96-33l3 8l5-8Z', '#ffffff') +
    shape('M112 5l4-11l5 12Z', '#ffffff') +
    shape(soft('144,-80 164,-80 174,-68 166,-55 150,-58'), '#140e1c') +
    oval(159, -73, 5, 3, '#ffffff', 'opacity=".75"') +
    oval(26, -90, 11, 11.5, '#140e1c') +
    oval(27, -90, 8.6, 9, '#8a5020') +
    oval(28.6, -90, 5, 5.6, '#0c0a10') +
    oval(31, -94, 2.9, 2.9, '#ffffff') +
    oval(22, -110, 9, 4.4, tan) +
    line('M12-100Q26-108 40-98', '#140e1c', 3) +
    leg(
      [
        [-4, 66],
        [26, 170],
        [84, 234],
        [158, 236],
      ],
      tan,
    )
  const roll = group(
    'translate(556 300) rotate(10)',
    lit(lamp, 1.8, shape(soft('-66,10 -50,32 0,38 50,32 68,10'), '#d8944a')),
    shape(soft('-74,8 -40,18 0,14 40,20 76,6 40,-2 -40,-2'), '#ff9a8a'),
    shape(soft('-68,0 -30,10 10,4 50,10 72,-2 30,-8 -40,-8'), '#ffb8a8'),
    shape('M-50-2L-20 12L6-2Z', '#8ad04a'),
    lit(
      lamp,
      2,
      shape(
        soft('-68,0! -62,-32 -30,-50 10,-52 50,-40 70,0! 0,-8'),
        linear(0, -52, 0, 0, [0, '#ffd08a'], [0.5, '#e09a4a'], [1, '#b8702c']),
      ),
    ),
    line('M-36-42Q-10-30-4-6M12-50Q10-30 2-8M52-36Q28-26 6-8', '#a8642c', 3, 'opacity=".7"'),
  )
  return (
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#2c3468'], [0.6, '#6a5478'], [1, '#a8705a'])) +
    // The window: roofs and domes of the city, the wheel above them.
    rect(56, -10, 520, 372, '#1c2454') +
    clip(
      'M70 0H562V350H70Z',
      rect(70, 0, 492, 350, linear(0, 0, 0, 350, [0, '#2c4aa8'], [0.6, '#8a7ad0'], [1, '#ffb08a'])),
      stars(5, 40, 120),
      glow(440, 330, 240, '#ffd08a', 0.7),
      wheel(392, 146, 108),
      skyline(12, 330, 56, '#2c2a5c', '#ffd87a', 0.8),
      shape(
        'M120 350V270Q120 232 148 226V208H152V226Q180 232 180 270V350ZM224 350V262L238 190L252 262V350Z',
        '#24224c',
      ),
      many(9, i => foliage(280 + i * 36, 346, 26, 20, '#2c3c5c', i)),
    ) +
    line('M70 0V350H562V0M316 0V350M70 176H562', '#e8d8d0', 11) +
    line('M70 0V350H562V0M316 0V350M70 176H562', '#a8a0b8', 2) +
    rect(44, 350, 544, 15, '#f0e0d4') +
    // Wanted notices, a map with pins, a coat rack on the right wall.
    shape('M640 40H900V220H640Z', '#c89a6a') +
    line('M640 40H900V220H640Z', '#7a5040', 7) +
    many(6, i => {
      const [x, y] = [662 + (i % 3) * 78, 58 + Math.floor(i / 3) * 80]
      return group(
        `rotate(${(i % 3) * 4 - 4} ${x + 28} ${y + 30})`,
        rect(x, y, 58, 64, '#fff6e4'),
        oval(x + 29, y + 24, 13, 15, '#a8a0b0'),
        shape(`M${x + 8} ${y + 54}Q${x + 29} ${y + 34} ${x + 50} ${y + 54}Z`, '#a8a0b0'),
        oval(x + 29, y + 3, 4, 4, '#e83a3a'),
      )
    }) +
    line('M691 90L769 170L847 90', '#e83a3a', 2) +
    // The inspector, caught off guard, from the shoulders up.
    actor(
      812,
      806,
      640,
      {
        lean: -7,
        arms: [
          [-14, -4],
          [18, -8],
        ],
        legs: [
          [-4, -2],
          [4, 2],
        ],
      },
      {
        lamp: { ...lamp, fine: 0.5 },
        bust: true,
        skin: '#f0b890',
        hair: '#6a4028',
        mood: 'none',
        top: '#4a6a5c',
        legs: '#34405c',
        bulk: 1.1,
        chest:
          shape('M-3.6 0L0 8L3.6 0L5 3L1 12H-1L-5 3Z', '#cfe0f4') +
          line('M0 12V33M-6 6Q-7 20-6.6 32M6 6Q7 20 6.6 32', '#2c4438', 0.7) +
          many(3, i => oval(1.4, 15 + i * 6, 0.7, 0.7, '#d8c8a8')),
        face: face({
          skin: '#f4c09a',
          hair: '#6a4028',
          style: 'parted',
          eyes: 'wide',
          gaze: [-1, 0.5],
          turn: -0.5,
          mouth: 'shout',
          worry: 0.9,
          beard: 'stubble',
        }),
      },
    ) +
    // His arm with what is left of supper.
    lit(
      lamp,
      2.2,
      shape(
        ribbon(
          [
            [764, 336],
            [728, 440],
            [672, 444],
            [640, 392],
          ],
          [30, 88, 70, 50],
          20,
          true,
        ),
        '#4a6a5c',
      ),
    ) +
    line('M694 402Q712 416 734 410M690 424Q704 436 722 436', '#2c4438', 3) +
    group(
      'translate(644 388) rotate(222) scale(.92)',
      hand(lamp, '#f4c09a', {
        fingers: [
          [0, -6],
          [4, -6],
          [8, -6],
          [14, -6],
        ],
        thumb: [-50, 30, 1.1],
      }),
    ) +
    roll +
    lit(
      lamp,
      1.4,
      shape(
        ribbon(
          [
            [640, 372],
            [624, 346],
            [604, 332],
          ],
          [24, 20, 15],
          10,
          true,
        ),
        '#f4c09a',
      ),
      oval(604, 332, 7.4, 7.4, '#f4c09a'),
    ) +
    // The desk with files, a lamp, a badge.
    shape(
      'M-10 462L970 446V560H-10Z',
      linear(0, 446, 0, 540, [0, '#c8804a'], [0.25, '#9a5a3a'], [1, '#5a2c34']),
    ) +
    line('M-10 462L970 446', '#ffd8a0', 3.4) +
    many(4, i =>
      lit(
        lamp,
        1.2,
        shape(
          `M${690 + i * 3} ${478 - i * 11}H${872 - i * 5}L${880 - i * 5} ${490 - i * 11}H${682 + i * 3}Z`,
          ['#e8d0a0', '#5a8ac8', '#e8d0a0', '#c85a5a'][i]!,
        ),
      ),
    ) +
    blur(10, oval(270, 488, 210, 13, '#1c1030', 'opacity=".6"')) +
    group('translate(330 262) scale(.98)', dog) +
    glow(930, 330, 330, '#ffcf7a', 0.75) +
    lit(lamp, 2, shape(soft('880,330! 900,288 950,284 975,300! 975,346! 880,346!'), '#3a8a5a')) +
    oval(926, 346, 46, 8, '#fffbe0') +
    line('M934 346V462', '#d8a04a', 8) +
    many(14, () => oval(500 + r() * 130, 340 + r() * 120, 2 + r() * 2, 1.6, '#e8b06a')) +
    line('M690 292q-14-6-20-18M700 272q-8-10-8-20M652 246q0-12 6-20', '#ffffff', 3.4, 'opacity=".8"') +
    vignette(0.4, '#0c0c30')
  )
}
