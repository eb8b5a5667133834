import { type Look, pose } from '../actors.ts'
import { pinch } from '../bodies.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, tile } from '../room.ts'

/** On the marble rail above a ballroom a gloved hand notes the gossip with a quill, a bee hovers over the ink; below couples in pastel Regency gowns and tail coats dance among wisteria. */
export default function gossipAboveTheBall(): string {
  const r = dice(1813),
    cam = camera({ eye: [0, 3.4, 0], tilt: 13, zoom: 1.3 }),
    candle = { from: 250, sun: '#fff6d8', shade: '#4a3a8a', lit: 0.65, dim: 0.65 },
    lamp = { from: [-0.2, -0.98] as [number, number], rim: '#fff0c0', shade: '#4a3a8a', depth: 0.4 }

  // ---- dancers: gowns gathered below the bosom, tail coats, white cravats ----
  const lady = (gown: string, hair: string, skin: string): Look => ({
    view: 'side',
    lamp,
    top: gown,
    legs: gown,
    skin,
    hair,
    style: 'bun',
    waist: 0.8,
    sleeves: 'short',
    shoes: '#ffffff',
    skirt: [gown, 46, 17, -5],
    chest: line('M-4.6 11.6H4.8', '#ffffff', 1.5),
    hat:
      many(5, i => oval(-7 + i * 2.6, -7.4 - Math.sin(i * 0.9) * 1.6, 0.9, 0.9, '#fffbe8')) +
      line('M-7-8Q-12-15-6-19', '#ffffff', 1.2),
  })
  const gentleman = (coat: string, hair: string, skin: string): Look => ({
    view: 'side',
    flip: true,
    lamp,
    top: coat,
    legs: '#fff4e0',
    boots: '#2a2038',
    shoes: '#2a2038',
    skin,
    hair,
    bulk: 1.08,
    skirt: [coat, 20, 5, -6],
    chest: shape('M2.6-1L5.4 1L5.8 12L3.4 8Z', '#ffffff') + line('M1-1.4H4.6', '#ffffff', 2.6),
  })
  const couple = (
    x: number,
    z: number,
    gown: string,
    coat: string,
    hairs: [string, string],
    skins: [string, string],
    turn = 1,
  ) => {
    const [px, py, h] = cam.foot(x, z, 1.8),
      w = h * 0.15 * turn
    return (
      blur(5, oval(px, py, h * 0.34, h * 0.05, '#5a2c6a', 'opacity=".5"')) +
      figure(px + w, py, h, pose(-2, [60, 96], [52, 78], [-8, -4], [10, 4]), {
        ...gentleman(coat, hairs[1], skins[1]),
        flip: turn > 0,
      }) +
      figure(px - w, py, h * 0.92, pose(-5, [92, 116], [66, 94], [-6, -8], [8, 2], -8), {
        ...lady(gown, hairs[0], skins[0]),
        flip: turn < 0,
      })
    )
  }
  // ---- the hall: tall mirrors, gilded frames, wisteria down the walls ----
  const wall = cam.wall(19, 8.4, -13),
    hall =
      shape(wall(tile(0, 0, 26, 8.4)), linear(0, 0, 0, 200, [0, '#b8c8f4'], [1, '#dcd4fa'])) +
      many(7, i => {
        const x = 0.9 + i * 3.6,
          arch = `M${x} 7V2.6C${x} .6 ${x + 2.6} .6 ${x + 2.6} 2.6V7Z`
        return (
          shape(wall(arch), linear(0, 20, 0, 190, [0, '#6a78c0'], [1, '#ffd8b0'])) +
          line(wall(arch), '#f0c870', 4) +
          line(wall(`M${x + 1.3} 1.1V7M${x} 3.2H${x + 2.6}M${x} 5H${x + 2.6}`), '#f8e4b0', 1.6) +
          oval(...(cam.at(-13 + x + 3.1, 4.3, 18.8) as [number, number]), 3, 6, '#fff6c8') +
          glow(...(cam.at(-13 + x + 3.1, 4.3, 18.8) as [number, number]), 34, '#ffd890', 0.7)
        )
      })
  /** Wisteria: a cluster that narrows to its tip. */
  const cluster = (x: number, y: number, l: number) =>
    many(Math.round(l / 3.4), i => {
      const t = (i * 3.4) / l,
        w = l * 0.2 * Math.sin(Math.PI * Math.min(1, 0.3 + t * 0.7))
      return oval(
        x + (r() - 0.5) * w * 2,
        y + t * l,
        5.4 - t * 2,
        4.4 - t * 1.6,
        mix(['#8a6ad8', '#b89af0', '#dcc8ff'][Math.floor(r() * 3)]!, '#ffffff', r() * 0.15),
      )
    })
  const chandelier = group(
    'translate(430 -8)',
    glow(0, 70, 250, '#ffe8a8', 0.75),
    line('M0-20V40', '#d8a84a', 5),
    many(
      2,
      j =>
        `<ellipse cx="0" cy="${j ? 96 : 62}" rx="${j ? 150 : 92}" ry="${j ? 20 : 13}" fill="none" stroke="#e8bc5a" stroke-width="6"/>`,
    ),
    many(18, i =>
      line(
        `M${Math.cos(i * 0.349) * 150} ${96 + Math.sin(i * 0.349) * 20}Q${Math.cos(i * 0.349) * 60} ${110} 0 40`,
        '#fff6dc',
        1.4,
        'opacity=".7"',
      ),
    ),
    many(14, i => {
      const [x, y] = [Math.cos(i * 0.449) * 150, 96 + Math.sin(i * 0.449) * 20]
      return (
        rect(x - 3, y - 26, 6, 24, '#fffaf0') +
        oval(x, y - 33, 4, 8, '#ffd04a') +
        oval(x, y - 31, 2, 4, '#ffffff') +
        glow(x, y - 32, 22, '#ffd870', 0.8) +
        shape(`M${x - 4} ${y + 4}h8l-4 15Z`, '#eaf4ff')
      )
    }),
  )

  // ---- bee ----
  const bee = group(
    'translate(150 356) rotate(-16) scale(.98)',
    blur(9, oval(20, 96, 54, 20, '#5a2c6a', 'opacity=".5"')),
    many(2, i =>
      group(
        `rotate(${i ? -24 : 12})`,
        shape(
          soft('4,-16! -10,-60 14,-92 40,-84 36,-50 20,-20!'),
          linear(0, -90, 0, -16, [0, '#ffffff', 0.85], [1, '#c8dcff', 0.6]),
        ),
        line('M8-20Q6-54 22-84M10-22Q22-52 34-70', '#8a8ac0', 1.4, 'opacity=".7"'),
      ),
    ),
    round(
      { ...candle, dim: 0.9 },
      7,
      shape(soft('-78,4! -62,-24 -26,-32 10,-26 22,0 10,24 -26,30 -62,22'), '#ffc02a'),
    ),
    clip(
      soft('-78,4! -62,-24 -26,-32 10,-26 22,0 10,24 -26,30 -62,22'),
      many(3, i =>
        shape(
          `M${-56 + i * 22}-40Q${-46 + i * 22} 0 ${-56 + i * 22} 40H${-45 + i * 22}Q${-35 + i * 22} 0 ${-45 + i * 22}-40Z`,
          '#3a2030',
        ),
      ),
    ),
    round(candle, 6, oval(26, -4, 25, 24, '#e89a2a')),
    many(26, i =>
      line(
        `M${26 + Math.cos(i * 0.24) * 20} ${-4 + Math.sin(i * 0.24) * 19}l${Math.cos(i * 0.24) * 8} ${Math.sin(i * 0.24) * 8}`,
        '#ffd86a',
        2.2,
      ),
    ),
    round(candle, 4, oval(56, 0, 15, 15, '#3a2030')) +
      oval(61, -4, 5.4, 7.4, '#6a4a6a') +
      oval(59.6, -7, 1.8, 2.4, '#ffffff'),
    line(
      'M62-12Q74-30 88-26M66-10Q82-20 94-12M20 18Q26 34 20 44M6 22Q8 38 0 46M34 16Q44 28 42 40',
      '#3a2030',
      3,
    ),
  )
  // ---- rail, paper, hand with the quill ----
  const feather = group(
    'translate(112 4) rotate(-116) scale(.66)',
    line('M-34 1L250-8', '#fff4dc', 5),
    shape('M-34 1L-48 4L-34-3Z', '#3a2a5a'),
    round(
      candle,
      4,
      shape(soft('50,-4! 80,-40 150,-56 230,-44 276,-14! 250,-2 150,-4'), '#ffffff'),
      shape(soft('64,-2! 100,20 170,28 240,10 276,-14! 250,-8 150,-4'), '#e4dcf8'),
    ),
    many(11, i =>
      line(`M${84 + i * 15}-5l${20 + i}-${30 + Math.sin(i / 3.4) * 10}`, '#b8acd8', 1.4, 'opacity=".7"'),
    ),
  )
  return (
    hall +
    many(16, i =>
      cluster(
        (i % 2 ? 960 : 0) + (i % 2 ? -1 : 1) * (12 + (i >> 1) * 26),
        -10,
        190 - (i >> 1) * 20 + r() * 30,
      ),
    ) +
    // Parquet that mirrors the candles.
    shape(
      cam.floor(0, -20, 19)(tile(0, 0, 40, 19)),
      linear(0, 190, 0, 540, [0, '#ffe4c0'], [0.5, '#f0c09a'], [1, '#b87a8a']),
    ) +
    many(13, j =>
      many(26, i =>
        (i + j) % 2
          ? ''
          : shape(
              cam.flat([-13 + i, 0, 6 + j], [-12 + i, 0, 6 + j], [-12 + i, 0, 7 + j], [-13 + i, 0, 7 + j]),
              '#d8987a',
              'opacity=".3"',
            ),
      ),
    ) +
    many(7, i => haze(60 + i * 140, 236, 26, 50, '#fff6d8', 0.6)) +
    chandelier +
    couple(-4.5, 15.4, '#ffc4d8', '#5a3a6a', ['#e0b060', '#6a4430'], ['#8a5a3c', '#f0c09a']) +
    couple(1.5, 16, '#fff0b8', '#6a3040', ['#b85a30', '#2c1c20'], ['#fbd4b8', '#f0c09a'], -1) +
    couple(5.3, 15, '#c8b4f4', '#2c5a6a', ['#2c1c20', '#a8683a'], ['#a87050', '#f0c09a']) +
    couple(-2.1, 12, '#b8f0d8', '#3a4a8a', ['#6a3a28', '#3a2420'], ['#fbd4b8', '#8a5a3c'], -1) +
    couple(3.25, 11.6, '#ffd0b4', '#4a4a7a', ['#f0d080', '#5a3a2c'], ['#fbd4b8', '#f0c09a'], -1) +
    couple(-0.1, 8.9, '#a8d4fa', '#2a2c54', ['#8a4426', '#1c1018'], ['#fde0c8', '#8a5638']) +
    bee +
    // Marble rail.
    blur(12, rect(-20, 412, 1000, 30, '#4a2464', 'opacity=".5"')) +
    round(candle, 8, rect(-30, 424, 1020, 170, '#f4ecf8', 'rx="10"')) +
    many(7, i =>
      line(
        `M${-20 + i * 160} ${446 + (i % 3) * 20}q60 ${20 + i * 4} 110 10t90 34`,
        '#b8a8d0',
        2.4,
        'opacity=".5"',
      ),
    ) +
    clip(
      'M0 430H960V560H0Z',
      many(9, i => shape(`M${i * 130 - 60} 430q40 26 80 0`, '#d8cce8', 'opacity=".5"')),
    ) +
    group(
      'translate(408 476) rotate(-4)',
      blur(6, rect(-150, -40, 330, 150, '#4a3a7a', 'opacity=".5"')),
      shape('M-160-46L150-50L176 110H-176Z', linear(-160, 0, 170, 0, [0, '#fff6dc'], [1, '#f0dcc0'])),
      line('M-110-26H110M-60-20H60', '#a88ac0', 2) + oval(0, -34, 6, 4, '#a88ac0'),
      many(6, i =>
        line(
          `M-140 ${-4 + i * 17}${many(i === 3 ? 11 : 23, _k => `q${3 + r() * 3}-${5 + r() * 6} ${6 + r() * 2} 0t${4 + r() * 2} ${r() * 2 - 1}`)}`,
          '#4a3a6a',
          2.2,
        ),
      ),
    ) +
    // Inkwell.
    round(
      candle,
      5,
      shape('M86 470H140L150 520H76Z', '#8ab4e8'),
      rect(92, 456, 42, 16, '#e8c060', 'rx="4"'),
    ) +
    oval(113, 457, 17, 5, '#2a2450') +
    // The gloved hand comes from the right.
    round(candle, 8, shape(ribbon(points('1040,580 880,530 730,500'), [150, 104, 66], 16, true), '#cfe4fa')) +
    many(6, i =>
      line(`M${782 + i * 34} ${470 + i * 6}q-8 30 2 ${58 + i * 6}`, '#8ab0dc', 2.4, 'opacity=".6"'),
    ) +
    many(9, i => oval(744 + i * 2, 470 + i * 8, 4.4, 4.4, '#ffffff')) +
    group(
      'translate(740 500) rotate(186) scale(1.5 -1.5)',
      pinch(candle, '#e4f0fc', { between: feather, closed: true, glove: true }),
    ) +
    vignette(0.35, '#3a1c5a')
  )
}
