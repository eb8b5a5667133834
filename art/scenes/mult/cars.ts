import { type Lamp, lit } from '../actors.ts'
import { type Build, car } from '../car.ts'
import {
  blur,
  clip,
  dark,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  rect,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
} from '../kit.ts'
import { camera, disc, type Sheet, tile } from '../room.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const racer: Build = {
  line: [
    ['0.14,0.2! 0,0.34 0.04,0.52! 0.3,0.66 0.9,0.78 1.5,0.84!'],
    ['1.5,0.84! 2.02,1.24!', 'glass'],
    ['2.02,1.24! 2.4,1.3 2.9,1.26!'],
    ['2.9,1.26! 3.6,0.98!', 'glass'],
    ['3.6,0.98! 4.0,0.96 4.4,0.92! 4.46,0.6 4.36,0.24!'],
  ],
  wide: 0.98,
  waist: 0.78,
  lean: 0.5,
  taper: 0.02,
  axles: [0.86, 3.5],
  tyre: 0.35,
  hub: '#f4d06a',
  sill: 0.2,
}
const lorry: Build = {
  line: [
    ['0.06,0.4! 0,0.6 0.02,1.04! 0.1,1.16 0.7,1.22 1.2,1.26!'],
    ['1.2,1.26! 1.42,1.9!', 'glass'],
    ['1.42,1.9! 1.7,1.98 2.2,1.96 2.3,1.9!'],
    ['2.3,1.9! 2.34,1.3!', 'glass'],
    ['2.34,1.3! 2.36,0.96 2.5,0.92! 3.6,0.92 4.5,0.92! 4.54,0.7 4.5,0.44!'],
  ],
  wide: 0.96,
  waist: 1.24,
  lean: 0.14,
  taper: 0.01,
  axles: [0.8, 3.6],
  tyre: 0.42,
  hub: '#b8a08a',
  sill: 0.4,
}
const dusk: Lamp = { from: [0.7, -0.7], rim: '#ffd890', shade: '#2a1648', edge: 1, depth: 0.5 }

/** Dusk on a desert road: a red racing car and a rusty breakdown lorry with buck teeth look at us out of windscreens full of eyes; behind them the canyon glows, and in a field small tractors sleep with their lids down. */
export default function eyesInTheWindscreen(): string {
  const cam = camera({ eye: [0, 1.15, 0], tilt: 1.5 }),
    road = cam.floor(0, -5.4, 90),
    land = cam.floor(0, -200, 300)
  type Auto = ReturnType<typeof car>
  /** The windscreen as a sheet: from the middle to the right (as we see it), and from its foot (0) to its top (1). */
  const screen = (a: Auto, b: Build): Sheet => {
    const [from, to] = b.line[1]![0].split(' ').map(p => p.replace('!', '').split(',').map(Number)) as [
      number[],
      number[],
    ]
    return cam.drape((s, t) =>
      a.spot(from[0]! + (to[0]! - from[0]!) * t - 0.012, from[1]! + (to[1]! - from[1]!) * t + 0.006, -s),
    )
  }
  const eyes = (a: Auto, b: Build, half: number, iris: string, lid: string, look: number, sleepy = 0) => {
    const on = screen(a, b),
      pane = on(`M${-half} .04H${half}L${half * 0.86} .97H${-half * 0.86}Z`)
    return (
      shape(pane, '#fdfdff') +
      clip(
        pane,
        [-1, 1]
          .map(
            s =>
              shape(on(disc(s * half * 0.46 + look * 0.1, 0.4, 0.25, 0.43)), iris) +
              shape(on(disc(s * half * 0.46 + look * 0.14, 0.4, 0.14, 0.26)), '#17102a') +
              shape(on(disc(s * half * 0.46 + look * 0.14 - 0.07, 0.56, 0.05, 0.1)), '#ffffff'),
          )
          .join(''),
        shape(
          on(`M${-half} 1.1H${half}V${0.72 - sleepy}Q0 ${0.94 - sleepy} ${-half} ${0.72 - sleepy}Z`),
          lid,
        ),
        line(on(`M${-half} ${0.72 - sleepy}Q0 ${0.94 - sleepy} ${half} ${0.72 - sleepy}`), dark(lid, 0.4), 3),
      ) +
      line(on('M0 .04V.97'), '#b8c0d8', 3)
    )
  }

  // ---- the racer ----
  const red = '#e8282e',
    fast = car(cam, racer, [0.95, 0, 5.5], -30, red, {
      glass: '#3a3a62',
      shine: '#ffd0b0',
      floor: '#1c0c30',
      tread: 40,
    }),
    bonnet = cam.drape((u, s) =>
      fast.spot(u, 0.52 + (u < 0.9 ? Math.sqrt(Math.max(0, u)) * 0.26 : 0.25 + (u - 0.9) * 0.1) + 0.02, -s),
    )
  const racing =
    fast.art +
    shape(bonnet('M.1-.16H1.5V.16H.1Z'), '#fff6e0') +
    shape(bonnet('M.1-.24H1.5V-.19H.1ZM.1 .19H1.5V.24H.1Z'), '#3a6ae0') +
    eyes(fast, racer, 0.78, '#3a9ae8', dark(red, 0.12), -0.5) +
    // Number and flash on its side.
    shape(fast.side(disc(2.05, 0.54, 0.28)), '#fff6e0') +
    line(fast.side('M1.94 .68H2.18L2.02 .38'), '#2a2448', 6) +
    // A wide grin below two bright lamps.
    shape(fast.front('M-.52 .4Q0 .24 .6 .44Q.4 .06 .02 .06T-.52 .4Z'), '#3a0c1e') +
    shape(fast.front('M-.48 .385Q0 .26 .56 .425Q.5 .32 .4 .27Q0 .14 -.38 .27Z'), '#ffffff') +
    [-0.66, 0.66].map(s => shape(fast.front(disc(s, 0.44, 0.15, 0.075)), '#fff8d0')).join('')
  const lamps = [-0.66, 0.66]
    .map(s => {
      const [x, y] = fast.see(0.02, 0.44, -s)
      return glow(x, y, 110, '#fff0b0', 0.75)
    })
    .join('')
  const spoiler = [
    fast.see(4.2, 1.34, -0.98),
    fast.see(4.2, 1.34, 0.98),
    fast.see(4.5, 1.4, 0.98),
    fast.see(4.5, 1.4, -0.98),
  ]

  // ---- the breakdown lorry: turquoise once, rust now ----
  const coat = '#6a9a94',
    old = car(cam, lorry, [-1.75, 0, 7.3], 22, coat, {
      glass: '#4a4a6a',
      shine: '#ffe0b0',
      floor: '#1c0c30',
      tread: 40,
    }),
    rust = (on: Sheet, spots: number[][]) =>
      spots
        .map(
          ([x, y, s]) =>
            shape(on(disc(x!, y!, s!, s! * 0.6)), '#a8582e', 'opacity=".85"') +
            shape(on(disc(x! + s! * 0.1, y!, s! * 0.6, s! * 0.36)), '#c8783c', 'opacity=".9"'),
        )
        .join('')
  const [jx, jy] = old.see(2.9, 0.95, 0),
    [tx, ty] = old.see(4.2, 2.9, -1.5),
    towing =
      lit(dusk, 2, line(`M${jx} ${jy}L${tx} ${ty}`, '#7a5a5a', 13)) +
      line(`M${old.see(2.4, 1.9, 0).join(' ')}L${tx} ${ty}V${ty + 74}`, '#2a2038', 3) +
      lit(dusk, 1.6, line(`M${tx} ${ty + 74}v10q13 4 11 15t-19 4`, '#c8b8b0', 6)) +
      old.art +
      rust(old.front, [
        [-0.6, 0.98, 0.2],
        [0.5, 0.6, 0.16],
        [-0.2, 0.5, 0.12],
      ]) +
      rust(old.side, [
        [0.5, 1, 0.24],
        [1.8, 0.8, 0.2],
        [2.9, 0.66, 0.26],
        [1.5, 1.1, 0.14],
        [4, 0.7, 0.2],
      ]) +
      eyes(old, lorry, 0.76, '#5aa84a', '#8a6a4a', 0.8, 0.05) +
      shape(old.front('M-.5 .86Q0 .66 .5 .86L.42 .58Q0 .46 -.42 .58Z'), '#3a1420') +
      shape(old.front('M-.2 .765H-.02V.6H-.2ZM.02 .765H.2V.6H.02Z'), '#fff4d8') +
      shape(old.front(disc(-0.72, 0.72, 0.15, 0.15)), '#fff2b8') +
      shape(old.front(disc(0.72, 0.72, 0.15, 0.15)), '#6a5a6a') +
      (() => {
        const [x, y] = old.see(1.8, 2.06, 0)
        return (
          glow(x, y, 70, '#ff9a2a', 0.9) +
          lit(
            dusk,
            1.4,
            shape(
              soft(
                `${x - 17},${y + 4}! ${x - 14},${y - 12} ${x},${y - 18} ${x + 14},${y - 12} ${x + 17},${y + 4}!`,
              ),
              '#ffb03a',
            ),
          )
        )
      })()

  // ---- the land ----
  const mesa = (pts: string, c: string) =>
    lit(
      { ...dusk, depth: 0.3 },
      2,
      rough(
        { grain: [200, 22], height: 0.3, from: 320 },
        shape(soft(pts), linear(0, 110, 0, 320, [0, light(c, 0.14)], [1, dark(c, 0.2)])),
      ),
    )
  const tractor = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        dusk,
        2.4,
        oval(-20, -16, 17, 17, '#2a2038'),
        oval(20, -16, 17, 17, '#2a2038'),
        shape(soft('-26,-16! -26,-58 -16,-70 16,-70 26,-58 26,-16!'), '#6a8a4a'),
        rect(-22, -98, 44, 30, '#7a9a54', 'rx="5"'),
      ),
      shape('M-18-92H18V-74H-18Z', '#f4f4ff') +
        rect(-18, -92, 36, 11, '#5a7a40') +
        line('M-18-81H18', '#2a2038', 2.4),
      line('M-12-54H12M-12-46H12M-12-38H12', '#3a4a34', 3),
      line('M12-100V-116', '#4a3a4a', 4),
    )
  const z = (x: number, y: number, s: number) =>
    line(`M${x} ${y}h${s}l${-s} ${s}h${s}`, '#fff0d8', s * 0.2, 'opacity=".7"')
  return (
    sky([0, '#241a5c'], [0.26, '#6a3a94'], [0.44, '#e8607a'], [0.55, '#ffa85a'], [0.62, '#ffe08a']) +
    stars(9, 120, 190) +
    sun(640, 272, 46, '#fff6c8', '#ffb04a') +
    many(9, i =>
      oval(
        40 + i * 118,
        60 + ((i * 67) % 150),
        90 + (i % 3) * 40,
        3 + (i % 2) * 2,
        '#ff9a8a',
        'opacity=".5"',
      ),
    ) +
    mesa('-30,300! -30,150! 60,140! 84,162! 150,160! 176,214! 226,228! 260,300!', '#b04a5a') +
    mesa('700,300! 734,208! 780,196! 790,120! 868,112! 884,190! 980,180! 990,300!', '#b85060') +
    mesa('330,300! 356,250! 430,244! 450,270! 500,300!', '#d87a6a') +
    shape(land('M0 0H400V300H0Z'), linear(0, 290, 0, H, [0, '#e8905a'], [0.3, '#a8505a'], [1, '#3a1c4a'])) +
    many(5, i => tractor(70 + i * 44, 316 + (i % 2) * 8, 0.34 + (i % 2) * 0.06)) +
    z(96, 268, 7) +
    z(110, 252, 10) +
    z(184, 262, 8) +
    shape(road('M0 0H10.8V90H0Z'), linear(0, 290, 0, H, [0, '#c8707a'], [0.3, '#6a4070'], [1, '#281844'])) +
    line(road('M.3 0V90M10.5 0V90'), '#ffe8c0', 4) +
    many(12, i => shape(road(tile(5.3, i * 8, 0.2, 4)), '#ffc84a')) +
    scatter(4, 60, q => {
      const t = q(),
        x = q() < 0.5 ? q() * 200 * (1 - t) : 960 - q() * 160 * (1 - t)
      return oval(x, 330 + t * 200, 4 + t * 16, 1.6 + t * 5, dark('#b8604a', 0.2 + t * 0.3))
    }) +
    // Dust they have thrown up.
    blur(
      14,
      many(9, i => oval(120 + i * 90, 380 - (i % 3) * 22, 70, 30, '#ffc08a', 'opacity=".32"')),
    ) +
    towing +
    racing +
    lit(dusk, 2, shape(poly(spoiler as Pt[]), '#ffc83a')) +
    lamps +
    grass(3, 552, 50, '#1c0f34', 60) +
    vignette(0.42, '#160a34')
  )
}
