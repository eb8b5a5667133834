import { grip } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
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
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { patchy } from '../surface.ts'

const lamp: Glow = { from: 240, sun: '#ffe8b0', shade: '#241048', lit: 0.8, dim: 0.9 },
  flame: Glow = { from: 330, sun: '#ffb04a', shade: '#140a2c', lit: 1, dim: 0.95 }

/** The sweetest thing one of them could think of, as tall as a tower: a man of white puffs with a sailor's cap. His face is 300 wide around 0, 0. */
function sweetest(): string {
  const white = '#fff6ea',
    puff = (x: number, y: number, rx: number, ry: number, size = 26) =>
      round(lamp, size, oval(x, y, rx, ry, white))
  return (
    puff(0, 420, 250, 190, 34) +
    puff(-236, 270, 92, 80) +
    puff(0, 238, 232, 116, 30) +
    // Collar and scarf.
    round(
      lamp,
      9,
      shape(
        soft('-176,176! -110,206 0,216 110,206 210,160! 190,224 90,262 0,270 -90,262 -160,226'),
        '#2c5ac8',
      ),
    ) +
    line('M-196 178Q-90 236 0 240Q90 236 196 178', '#ffffff', 7) +
    round(lamp, 7, shape(soft('-22,236! 22,236! 58,330 30,350! 0,290 -34,352! -56,330'), '#e02c3c')) +
    round(lamp, 30, shape(both('0,-150 96,-140 158,-74 168,20 146,110 80,168 0,180'), white)) +
    // Fold of the cheeks, eyes, smile.
    line('M-126 52Q-104 84-72 82M126 52Q104 84 72 82', '#c8a4c4', 6, 'opacity=".7"') +
    [-1, 1]
      .map(
        s =>
          oval(s * 56, -14, 15, 24, '#1c1230') +
          oval(s * 56 - 5, -24, 5, 7, '#ffffff') +
          line(`M${s * 36}-64Q${s * 58}-78 ${s * 82}-60`, '#3a2448', 8),
      )
      .join('') +
    shape(soft('-78,62! -40,84 0,90 40,84 78,62! 56,112 0,130 -56,112'), '#8a1c38') +
    shape(soft('-44,110 0,98 44,110 0,128'), '#ff7a8a') +
    haze(-96, 50, 40, 30, '#ff9aa8', 0.5) +
    haze(96, 50, 40, 30, '#ff9aa8', 0.5) +
    // Cap.
    round(
      lamp,
      12,
      shape(soft('-118,-128! -140,-190 -70,-226 20,-236 110,-214 140,-168 118,-118! 0,-156'), white),
    ) +
    round(
      lamp,
      7,
      shape(
        soft('-126,-120! -60,-160 0,-168 60,-158 126,-110! 120,-76 60,-122 0,-130 -60,-124 -120,-84'),
        '#2c5ac8',
      ),
    ) +
    round(lamp, 5, shape(soft('112,-106! 150,-90 172,-40! 150,-52 140,-22! 126,-60 114,-84'), '#e02c3c'))
  )
}

/** A hunter from behind in khaki overalls; the machine on his back hums. His head lies at 0, 0. */
function hunter(): string {
  const khaki = '#a89468',
    steel = '#3a3a4c',
    skin = '#d8986c'
  const hose = (d: string, c: string, w: number) => round(flame, 3, line(d, c, w))
  return (
    round(flame, 20, shape(both('0,70 44,72 84,92 142,116 164,180 158,420! 0,420!'), khaki)) +
    round(
      flame,
      10,
      shape(ribbon(points('-120,140 -160,230 -176,330 -168,440'), [70, 84, 76, 70], 18, true), khaki),
    ) +
    round(flame, 7, shape(both('0,30 34,32 40,84 0,96'), mix(skin, '#4a1c3c', 0.25))) +
    round(flame, 5, shape(both('0,86 44,70 58,92 44,112 0,118'), light(khaki, 0.1))) +
    round(flame, 5, oval(-60, 6, 10, 17, skin), oval(60, 6, 10, 17, skin)) +
    round(
      flame,
      13,
      shape(
        soft('-58,8 -66,-30 -46,-66 -6,-80 40,-70 64,-34 58,8! 52,32 34,50 0,56 -34,50 -52,32'),
        '#4a2a24',
      ),
    ) +
    many(13, i =>
      line(`M${-44 + i * 7.4}-56Q${-56 + i * 9.4}-10 ${-36 + i * 6} 44`, '#c87a4a', 2.2, 'opacity=".4"'),
    ) +
    // ---- the machine ----
    round(flame, 6, shape(soft('-88,118! 88,118! 94,150 88,430! -88,430! -94,150'), steel)) +
    round(flame, 6, rect(-66, 102, 58, 74, '#4c4c60', 'rx="8"')) +
    round(flame, 6, rect(4, 106, 66, 54, '#54546a', 'rx="8"')) +
    many(4, i => rect(14, 114 + i * 10, 46, 5, '#1c1a2c', 'rx="2"')) +
    many(3, i => oval(-50 + i * 15, 120, 5, 5, ['#5aff8a', '#ffd84a', '#ff5a4a'][i]!)) +
    rect(-58, 136, 42, 26, '#1c1a2c', 'rx="4"') +
    many(5, i => rect(-54 + i * 8, 142, 5, 14, i < 4 ? '#5ac8ff' : '#2c4a6a')) +
    round(flame, 8, oval(0, 272, 82, 82, '#5a5a70')) +
    oval(0, 272, 62, 62, '#24222f') +
    `<circle cx="0" cy="272" r="62" fill="none" stroke="#8a8aa4" stroke-width="5"/>` +
    many(4, i => {
      const [x, y] = [Math.cos(i * 1.571 + 0.785) * 38, 272 + Math.sin(i * 1.571 + 0.785) * 38]
      return glow(x, y, 44, '#ff3a2c', 0.9) + oval(x, y, 12, 12, '#ff5a3c') + oval(x, y, 6, 6, '#fff0c0')
    }) +
    round(flame, 4, oval(0, 272, 16, 16, '#8a8aa4')) +
    hose('M-78 190C-130 200-120 290-84 320', '#ffc83a', 9)
  )
}

/** From the roof of a tall house a hunter in khaki, a humming machine on his back, fires at a giant man of white puffs in a sailor's cap, who looks round the corner of a skyscraper and smiles. Two more beams cross his. */
export default function sweetestThing(): string {
  const r = dice(1984)
  const tower = (x: number, y: number, w: number, color: string, lit: string, step = 17) => {
    let windows = ''
    for (let wy = y + 18; wy < 540; wy += step * 1.35)
      for (let wx = x + 9; wx < x + w - 12; wx += step)
        if (r() < 0.55)
          windows += `M${wx.toFixed()} ${wy.toFixed()}h${(step * 0.5).toFixed(1)}v${(step * 0.75).toFixed(1)}h-${(step * 0.5).toFixed(1)}Z`
    return (
      shape(
        `M${x} 560V${y}H${x + w}V560Z`,
        linear(x, 0, x + w, 0, [0, light(color, 0.12)], [1, dark(color, 0.25)]),
      ) + shape(windows, lit, 'opacity=".85"')
    )
  }
  /** A stream that crackles from one point to the other. */
  const stream = ([x1, y1]: Pt, [x2, y2]: Pt) => {
    const l = Math.hypot(x2 - x1, y2 - y1),
      [nx, ny] = [(x2 - x1) / l, (y2 - y1) / l]
    const way = (sway: number, n: number) =>
      `M${x1} ${y1}${many(n, i => {
        const t = (i + 1) / n,
          k = i === n - 1 ? 0 : (r() - 0.5) * sway
        return `L${(x1 + (x2 - x1) * t + k * ny).toFixed(1)} ${(y1 + (y2 - y1) * t - k * nx).toFixed(1)}`
      })}`
    return (
      blur(9, line(way(16, 9), '#ff6a1c', 24, 'opacity=".8"')) +
      line(way(26, 12), '#ff8a2c', 9) +
      line(way(14, 10), '#fff4b0', 5) +
      line(way(54, 15), '#7ac8ff', 3.4) +
      line(way(60, 17), '#c8f0ff', 2)
    )
  }
  const meet: Pt = [548, 292]
  return (
    sky([0, '#1c1450'], [0.4, '#5a2c8a'], [0.75, '#e0608a'], [1, '#ffb06a']) +
    patchy({ grain: [340, 90], cover: 0.55, edge: 2.4, seed: 4 }, rect(0, 0, 960, 330, '#2a1450')) +
    haze(640, 240, 420, 300, '#ffb48a', 0.6) +
    tower(372, 250, 84, '#5a3a80', '#ffd88a', 13) +
    tower(880, 190, 110, '#5a3a80', '#ffd88a', 13) +
    group('translate(716 254)', sweetest()) +
    // He holds on to the corner of the tower that hides him.
    tower(800, 96, 200, '#3a2868', '#ffcf7a', 20) +
    shape('M792 84H990V104H792Z', '#6a4a9a') +
    round(lamp, 12, ...[0, 1, 2].map(i => oval(838 + i * 3, 268 + i * 46, 44, 27, '#fff6ea'))) +
    tower(-20, 190, 130, '#3a2868', '#ffcf7a', 18) +
    tower(430, 440, 170, '#3a2868', '#ffcf7a', 15) +
    tower(600, 470, 190, '#33225e', '#ffcf7a', 15) +
    // ---- beams ----
    stream([724, 580], meet) +
    stream([510, 580], meet) +
    stream([462, 312], meet) +
    glow(meet[0], meet[1], 150, '#ffd06a', 0.95) +
    many(9, i =>
      line(
        `M${meet[0]} ${meet[1]}l${(Math.cos(i * 0.7) * (34 + r() * 34)).toFixed(1)} ${(Math.sin(i * 0.7) * (34 + r() * 34)).toFixed(1)}`,
        '#fffbe0',
        4,
      ),
    ) +
    oval(meet[0], meet[1], 20, 20, '#ffffff') +
    // ---- the hunter on his parapet ----
    group('translate(214 190)', hunter()) +
    round(
      flame,
      12,
      shape(ribbon(points('318,312 336,410 356,424 366,396'), [74, 84, 66, 46], 20, true), '#a89468'),
    ) +
    group(
      'translate(372 352) rotate(64) scale(.72)',
      grip(
        flame,
        '#4a3a4c',
        round(flame, 5, rect(-15, -150, 30, 250, '#4c4c60', 'rx="6"')) +
          rect(-9, -186, 18, 44, '#c8c8dc', 'rx="4"') +
          rect(-15, -118, 30, 10, '#ff5a3c') +
          rect(-15, -96, 30, 6, '#ffd84a'),
        '#4a3a4c',
      ),
    ) +
    vignette(0.4, '#140a30')
  )
}
