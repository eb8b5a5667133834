import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, disc, joints, tile } from '../room.ts'
import { rough, wavy } from '../surface.ts'
import { sample, scatter } from '../toon.ts'

const noon: Glow = { from: 262, sun: '#fff6b0', shade: '#3a1a3a', lit: 0.85, dim: 0.75 },
  rim: Lamp = { from: [0.15, -0.99], rim: '#fffbd8', shade: '#4a1f34', edge: 1, depth: 0.4 }

/** High noon in a town without water: a thin chameleon in a Hawaiian shirt, a tin star on his chest, stands alone with his hand over the holster; at the far end of the street coils a rattlesnake in a black hat. */
export default function newSheriff(): string {
  const cam = camera({
      eye: [0, 0.9, 0],
      turn: -14,
      tilt: -5,
      zoom: 0.92,
      shades: { right: -0.12, left: -0.3, front: -0.06 },
    }),
    at = (x: number, y: number, z: number) => cam.at(x, y, z) as [number, number]
  const desert =
    sky([0, '#2fa4b4'], [0.4, '#a8dccc'], [0.66, '#fff0c0']) +
    glow(640, -10, 460, '#fffbe0', 1) +
    oval(640, 34, 34, 34, '#ffffff') +
    mountain(560, 372, 120, 300, '#f0b080', '#c07a6a', 4) +
    mountain(900, 372, 150, 260, '#f4b888', '#b87068', 9, -1) +
    mountain(120, 372, 90, 340, '#f4c090', '#c88474', 12)
  const street =
    shape(
      cam.flat([-60, 0, 0.7], [60, 0, 0.7], [60, 0, 120], [-60, 0, 120]),
      linear(0, 350, 0, H, [0, '#ffe8b0'], [0.5, '#f0c080'], [1, '#c88a5a']),
    ) +
    // Mud that has forgotten the rain.
    line(
      scatter(7, 150, r => {
        const z = 1.4 + r() ** 2 * 16,
          x = -6 + r() * 12,
          [a, b, c] = [
            at(x, 0, z),
            at(x + (r() - 0.5) * 0.9, 0, z + (r() - 0.3) * 0.7),
            at(x + (r() - 0.5) * 1.6, 0, z + (r() - 0.5) * 1.3),
          ]
        return `M${a}L${b}L${c}`
      }),
      '#9a5a44',
      2,
      'opacity=".55"',
    )

  // ---- a town of what people throw away ----
  const planks = (w: number, h: number) => (on: (d: string) => string) =>
    line(on(joints(0, 0, w, h, 9, 0.3)), '#6a3a34', 1.6, 'opacity=".5"')
  const shop = (
    x: number,
    z: number,
    w: number,
    h: number,
    d: number,
    wall: string,
    art: (on: (d: string) => string) => string,
  ) => {
    const side = x < 0 ? 'right' : 'left'
    return cam.box([x, 0, z], [w, h, d], wall, {
      front: planks(w, h),
      [side]: (on: (d: string) => string) => planks(d, h)(on) + art(on),
    })
  }
  const door = (x: number, h: number, c: string) => (on: (d: string) => string) =>
    shape(on(tile(x, h - 1.7, 0.9, 1.7)), '#3a1f2a') +
    shape(on(tile(x, h - 1.2, 0.42, 0.8)), c) +
    shape(on(tile(x + 0.48, h - 1.2, 0.42, 0.8)), c) +
    many(3, i =>
      line(
        on(`M${x + 0.04} ${h - 1.05 + i * 0.2}h.34M${x + 0.52} ${h - 1.05 + i * 0.2}h.34`),
        dark(c, 0.4),
        1.6,
      ),
    )
  const pane = (x: number, y: number) => (on: (d: string) => string) =>
    shape(on(tile(x, y, 0.8, 0.8)), '#4a7a80') +
    line(on(`M${x + 0.4} ${y}v.8M${x} ${y + 0.4}h.8`), '#ffe8c0', 2.4)
  const porch = (x: number, z: number, d: number, s: number) =>
    shape(
      cam.flat(
        [x, 2.2, z - d / 2],
        [x + s * 1.1, 2, z - d / 2],
        [x + s * 1.1, 2, z + d / 2],
        [x, 2.2, z + d / 2],
      ),
      '#b85a44',
    ) +
    many(4, i =>
      line(
        `M${at(x + s * 1.05, 2, z - d / 2 + 0.1 + (i * (d - 0.2)) / 3)}L${at(x + s * 1.05, 0, z - d / 2 + 0.1 + (i * (d - 0.2)) / 3)}`,
        '#7a4434',
        5,
      ),
    )
  const [jx, jy] = at(0.6, 0, 27),
    k = cam.size(0.6, 0, 27)
  /** The water tower is an empty bottle, upside down. */
  const bottle = group(
    `translate(${jx} ${jy}) scale(${k / 31})`,
    line('M-40 0L-26-90M40 0L26-90M-36-26L30-70M36-26L-30-70', '#7a4434', 7),
    rect(-46, -98, 92, 9, '#9a5a3f'),
    shape(
      soft(
        '-10,-98! -10,-112! -44,-130 -46,-150! -46,-236! -30,-248 30,-248 46,-236! 46,-150! 44,-130 10,-112! 10,-98!',
      ),
      linear(
        -46,
        0,
        46,
        0,
        [0, '#e8fff8', 0.85],
        [0.3, '#7ac8c8', 0.55],
        [0.8, '#a8e4dc', 0.6],
        [1, '#ffffff', 0.9],
      ),
    ),
    line('M-46-180Q0-172 46-180M-46-212Q0-204 46-212', '#ffffff', 3, 'opacity=".8"'),
    shape('M0-92q7 13 0 18q-7-5 0-18Z', '#3ab0e8'),
    oval(0, -2, 26, 5, '#a86a4a'),
  )
  const town =
    bottle +
    shop(-6.2, 30, 4, 3.4, 6, '#e0a070', pane(2, 1)) +
    shop(7.2, 30, 4, 3, 6, '#d8905f', pane(2, 1)) +
    shop(
      -5.8,
      21,
      3.6,
      4.2,
      6,
      '#c87a54',
      on => door(2.6, 4.2, '#f0c080')(on) + pane(0.8, 1)(on) + pane(4, 1)(on),
    ) +
    porch(-4, 21, 6, 1) +
    // A mail box is the bank, a petrol can the saloon.
    shop(
      6.4,
      21.5,
      3.6,
      4.4,
      6,
      '#4a80a0',
      on => shape(on(disc(3, 1.1, 1.1, 0.5)), '#24405a') + door(2.5, 4.4, '#e8b070')(on),
    ) +
    shop(
      6.2,
      13,
      3.2,
      4.6,
      5.6,
      '#c8443a',
      on =>
        line(on('M.6 .6L5 4M5 .6L.6 4'), '#e87a5a', 7) + door(2.2, 4.6, '#f0c080')(on) + pane(0.6, 1.2)(on),
    ) +
    porch(4.6, 13, 5.6, -1) +
    shop(-5.4, 13.4, 3, 3.8, 5, '#e8b078', on => door(2, 3.8, '#5a9a94')(on))

  // ---- the other one, trembling in the heat ----
  const [sx, sy] = at(1.3, 0, 17),
    snake = group(
      `translate(${sx} ${sy}) scale(1.08)`,
      haze(0, 0, 52, 8, '#7a3f3a', 0.8),
      wavy(
        { grain: [60, 18], sway: 1.4 },
        lit(
          rim,
          1.4,
          oval(0, -6, 40, 10, '#5a4a3a'),
          oval(2, -16, 33, 9.5, '#6a5642'),
          oval(-1, -26, 25, 8.5, '#5a4a3a'),
          shape(ribbon(points('4,-26 20,-46 8,-66 -2,-80'), [17, 15, 12, 12], 16), '#6a5642'),
          shape(ribbon(points('-34,-8 -52,-24 -50,-48'), [9, 7, 6], 12), '#6a5642'),
          many(4, i => oval(-50, -50 - i * 6, 5 - i * 0.6, 3.6, '#e8c890')),
          shape(soft('-16,-78 -6,-90 8,-86 8,-76 -4,-70'), '#6a5642'),
          shape(soft('-22,-86! -8,-90 18,-86! 10,-92 8,-104 -10,-104 -10,-92'), '#1c1420'),
        ),
      ),
    )

  // ---- the shadow of a hawk slides over the street ----
  const hawk = blur(
    3,
    shape(
      soft(
        '560,470! 640,440 700,452! 716,436! 740,450! 830,430 900,452! 820,462 764,474! 770,500! 728,494! 700,476! 630,470',
      ),
      '#7a3a40',
      'opacity=".42"',
    ),
  )

  // ---- the chameleon ----
  const skin = '#6ab04a',
    belly = '#c8dc8a',
    red = '#d83a34'
  const scales = (seed: number, outline: string, x: number, y: number, w: number, h: number, n: number) =>
    clip(
      outline,
      scatter(seed, n, r => {
        const s = 1.6 + r() * 3.4
        return oval(
          x + r() * w,
          y + r() * h,
          s,
          s,
          r() < 0.5 ? light(skin, 0.35) : dark(skin, 0.35),
          'opacity=".5"',
        )
      }),
    )
  const head = soft(
      '526,196 518,176 486,158 452,118 410,78 356,44 322,44! 306,82 300,132 308,180 330,214 380,236 440,240 496,230 520,216',
    ),
    crest = sample(points('316,50 340,40 380,58 412,80 440,104'), 10)
      .map(([x, y], n) =>
        shape(`M${x - 9} ${y + 4}L${x + 3 - n * 0.4} ${y - 17}L${x + 12} ${y + 12}Z`, '#3f8a4a'),
      )
      .join('')
  const shirt = soft(
      '236,330! 300,296 340,306 392,312 420,300 470,322! 500,380! 486,420 500,560! 212,560! 226,430 210,396',
    ),
    flowers = [
      [258, 372, 0],
      [330, 400, 30],
      [268, 462, 60],
      [446, 362, 20],
      [470, 452, 50],
      [330, 510, 10],
      [412, 506, 70],
      [240, 530, 33],
      [216, 420, 12],
      [396, 430, 44],
    ]
      .map(([x, y, t], i) =>
        group(
          `translate(${x} ${y}) rotate(${t}) scale(${i % 3 ? 1.05 : 1.35})`,
          shape(soft('6,6! 24,4 36,14! 22,20 8,14'), '#3f9a6a'),
          many(5, j => oval(0, -11, 7.4, 11, i % 2 ? '#ffe08a' : '#fff6ec', `transform="rotate(${j * 72})"`)),
          oval(0, 0, 4, 4, '#f08a3a'),
        ),
      )
      .join('')
  const hand = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      round(
        noon,
        3,
        limb('0,0 10,18 4,38', [17, 13, 9], skin),
        limb('0,0 20,16 22,38', [17, 13, 9], skin),
        limb('0,0 -14,12 -16,32', [16, 12, 9], light(skin, 0.1)),
        oval(2, 2, 14, 13, skin),
      ),
    )
  const star = (x: number, y: number, r: number) => {
    const p = Array.from({ length: 10 }, (_, i) => {
      const a = (i * Math.PI) / 5 - 1.45,
        d = i % 2 ? r * 0.46 : r
      return `${(x + Math.cos(a) * d).toFixed(1)} ${(y + Math.sin(a) * d).toFixed(1)}`
    })
    return (
      round(
        noon,
        3,
        shape(`M${p.join('L')}Z`, '#f0c04a'),
        ...p
          .filter((_, i) => !(i % 2))
          .map(q => {
            const [a, b] = q.split(' ').map(Number) as [number, number]
            return oval(a, b, 4.4, 4.4, '#ffd86a')
          }),
      ) + oval(x, y, r * 0.3, r * 0.3, '#b87a2a', 'opacity=".5"')
    )
  }
  const sheriff =
    // The tail rolls up behind him.
    round(
      noon,
      7,
      shape(
        ribbon(
          points('250,560 150,520 96,450 96,372 146,330 200,352 206,404 166,424 140,396 158,374'),
          [64, 54, 46, 40, 34, 28, 22, 17, 12, 7],
          80,
        ),
        skin,
      ),
    ) +
    line('M112 480Q84 430 84 392M74 440l12 2M80 404l12 4M90 360l10 8', dark(skin, 0.4), 3, 'opacity=".5"') +
    // One thumb in the belt.
    round(noon, 5, limb('246,352 172,430 216,512', [34, 28, 22], dark(skin, 0.1))) +
    round(noon, 8, shape(soft('262,318! 224,336 190,376 192,404! 222,420 262,410'), dark(red, 0.08))) +
    round(
      noon,
      9,
      shape(soft('352,200 330,236 324,280 340,330 390,336 412,300 404,262 410,230'), belly),
      shape(soft('322,190 310,240 312,290 336,330 346,300 340,260 352,214'), skin),
    ) +
    line('M346 250q26 8 56 0M340 272q28 8 60 0M342 292q30 8 62-2', dark(belly, 0.35), 2, 'opacity=".5"') +
    rough({ grain: [70, 120], height: 0.35, fine: 2 }, round(noon, 12, shape(shirt, red))) +
    clip(
      shirt,
      flowers,
      shape(soft('340,306! 392,314 404,306! 396,420 392,560! 366,560! 362,420'), belly),
      line('M372 330V560', dark(belly, 0.3), 2),
      many(6, i => line(`M358 ${350 + i * 32}q16 7 38 0`, dark(belly, 0.3), 2, 'opacity=".5"')),
    ) +
    round(
      noon,
      5,
      shape(soft('338,304! 306,296 318,336 352,392! 362,360 350,326'), light(red, 0.08)),
      shape(soft('402,306! 432,296 428,334 400,392! 394,356 400,326'), light(red, 0.08)),
    ) +
    line('M362 400L364 560M396 400L394 560', dark(red, 0.45), 3) +
    star(292, 378, 33) +
    // Holster and belt; the hand waits above.
    round(noon, 5, shape('M204 520Q350 556 506 516L510 548Q350 584 200 552Z', '#6a3a2a')) +
    round(noon, 6, shape(soft('484,500! 530,488! 548,580! 492,590!'), '#7a442c')) +
    round(noon, 4, shape(soft('500,500! 506,462 522,452 536,464 532,498!'), '#fff0d8')) +
    line('M506 470q12 4 26 0', '#a8845a', 2) +
    round(noon, 7, limb('468,350 566,392 548,446', [38, 29, 20], skin)) +
    round(noon, 9, shape(soft('430,316! 470,318 524,350 512,392 470,410 432,380'), red)) +
    clip(
      soft('430,316! 470,318 524,350 512,392 470,410 432,380'),
      group(
        'translate(480 362) scale(1.1)',
        many(5, j => oval(0, -11, 7.4, 11, '#fff6ec', `transform="rotate(${j * 72})"`)),
        oval(0, 0, 4, 4, '#f08a3a'),
      ),
    ) +
    hand(548, 444, 8) +
    // The head on its crooked neck.
    crest +
    round(noon, 14, shape(head, skin)) +
    scales(4, head, 300, 40, 230, 200, 150) +
    clip(
      head,
      shape(soft('300,212! 350,212 430,214 530,200! 530,250! 300,250!'), belly, 'opacity=".9"'),
      line('M326 60Q340 120 318 190M346 52Q372 100 366 130', dark(skin, 0.4), 4, 'opacity=".4"'),
    ) +
    line('M524 198Q480 196 430 208T338 204Q330 200 332 190', '#2a3a24', 4.6) +
    oval(508, 180, 3, 4, '#2a3a24') +
    round(noon, 10, oval(420, 150, 53, 51, light(skin, 0.06))) +
    many(
      4,
      i =>
        `<ellipse cx="${424 + i * 3}" cy="${150 + i * 0.6}" rx="${45 - i * 8.6}" ry="${43 - i * 8.4}" fill="none" stroke="${i % 2 ? dark(skin, 0.35) : light(skin, 0.4)}" stroke-width="3.4" opacity=".7"/>`,
    ) +
    oval(437, 152, 17, 16, '#ffe27a') +
    oval(441, 152, 9, 10, '#1c1420') +
    oval(438, 147, 3.4, 3.4, '#ffffff') +
    // A drop of sweat.
    shape('M356 92q10 17 0 23q-10-6 0-23Z', '#c8f4ff')
  return (
    desert +
    street +
    town +
    wavy({ grain: [120, 14], sway: 2.4 }, haze(jx, jy - 2, 300, 22, '#fffbe0', 0.9)) +
    snake +
    hawk +
    haze(330, 552, 330, 34, '#7a3a3a', 0.6) +
    sheriff +
    // A ball of thorns rolls by.
    group(
      'translate(796 486)',
      haze(4, 34, 50, 8, '#7a3a3a', 0.6),
      many(
        16,
        i =>
          `<ellipse rx="${34 - (i % 4) * 5}" ry="${14 + (i % 5) * 5}" fill="none" stroke="${i % 2 ? '#9a6a3a' : '#c89a5a'}" stroke-width="2" transform="rotate(${i * 23})"/>`,
      ),
    ) +
    rect(
      0,
      0,
      W,
      H,
      radial(640, 60, 900, [0.3, '#fff6c0', 0.16], [0.6, '#7a2a3a', 0], [1, '#7a2a3a', 0.35]),
    ) +
    vignette(0.25, '#4a1430')
  )
}
