import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  birds,
  cloud,
  dice,
  glow,
  grass,
  group,
  line,
  linear,
  many,
  mix,
  mountain,
  oval,
  pines,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Along the crest of a flowering Alpine meadow a woman with a guitar skips ahead of seven children, all in clothes cut from one curtain. */
export default function curtainClothes(): string {
  const r = dice(171),
    lamp: Lamp = { from: [0.7, -0.75], rim: '#fffbd0', shade: '#3a3a7a', depth: 0.38 },
    cloth = '#8fae5a'
  // White leaves printed on green: the pattern everybody wears.
  const print = (w: number, top: number, foot: number) =>
    many(14, i => {
      const x = -w + ((i * 5.3) % (w * 2)),
        y = top + ((i * 4.1) % (foot - top))
      return group(`translate(${x} ${y}) rotate(${i * 50})`, shape('M0-2Q1.6 0 0 2Q-1.6 0 0-2Z', '#f4f6dc'))
    })
  const skin = '#f4c49c'
  const steps = [
    pose(6, [-52, -20], [58, 90], [-30, -76], [48, 8]),
    pose(4, [-64, -90], [70, 104], [-22, -60], [36, 14]),
    pose(8, [-40, -10], [120, 150], [-34, -88], [52, 2]),
  ]
  // Heights fall from the eldest to the smallest; x, y follow the crest.
  const crest = (x: number) =>
    398 - Math.sin(((x - 60) / 860) * Math.PI) * 42 + (x > 700 ? (x - 700) * 0.05 : 0)
  const children = [
    [596, 190, 'girl', '#c8824a', 'long'],
    [524, 182, 'boy', '#e8c070', 'parted'],
    [455, 174, 'girl', '#7a4a30', 'bob'],
    [390, 160, 'boy', '#5a3828', 'mop'],
    [327, 150, 'girl', '#e8b860', 'waves'],
    [270, 136, 'girl', '#8a5434', 'bob'],
    [216, 116, 'girl', '#f0d080', 'bun'],
  ] as const
  const child = ([x, h, kind, hair, style]: (typeof children)[number], i: number) => {
    const girl = kind === 'girl'
    return (
      oval(x, crest(x) + 4, h * 0.22, 4, '#2c5a34', 'opacity=".5"') +
      figure(x, crest(x) - (i % 3 === 1 ? 9 : 2), h, steps[i % 3]!, {
        view: 'side',
        lamp,
        skin,
        top: girl ? cloth : '#fff4e0',
        legs: girl ? '#fff4e0' : cloth,
        bare: true,
        shoes: '#6a4434',
        sleeves: 'short',
        head: 1.2 + i * 0.045,
        bulk: 1.05,
        skirt: girl ? [cloth, 20, 12, -4] : undefined,
        waist: 0.86,
        chest: girl
          ? print(4, 8, 30) + shape('M-5 12H5.4L6 31H-6Z', '#fff4e0', 'opacity=".35"')
          : line('M-3 1L-4 32M3.4 2L5 32', cloth, 1.8) + line('M-4 14H5', cloth, 1.6),
        face: face({
          skin,
          hair,
          style,
          turn: 0.75,
          mouth: (['laugh', 'smile', 'grin'] as const)[i % 3],
          lips: girl ? '#d8606a' : undefined,
          over: girl && style === 'bun' ? shape(soft('-60,-70 -76,-96 -46,-96 -40,-78'), cloth) : '',
        }),
      })
    )
  }
  const guitar = group(
    'translate(1 25) rotate(-26)',
    lit(
      lamp,
      0.5,
      shape(
        soft('-11,0 -9,-7 -3,-6.4 1,-4.6 7,-5.6 10,0 7,5.6 1,4.6 -3,6.4 -9,7'),
        linear(0, -7, 0, 7, [0, '#ffc874'], [1, '#c8702e']),
      ),
    ),
    oval(1.4, 0, 2.5, 2.5, '#5a2a24'),
    rect(8, -1.1, 21, 2.2, '#7a3f2c'),
    rect(28, -1.7, 5.4, 3.4, '#5a2a24', 'rx=".6"'),
    line('M-7-.5H30M-7 .5H30', '#fff4d8', 0.25),
    rect(-8, -2, 1.2, 4, '#5a2a24'),
  )
  const [mx, mh] = [718, 262]
  const maria = figure(
    mx,
    crest(mx) - 16,
    mh,
    pose(-5, [30, 96, 0.9, 0.8], [28, 62, 0.9, 0.9], [-36, -88], [50, 16], -10),
    {
      view: 'side',
      lamp,
      skin,
      top: '#fff0dc',
      sleeves: 'long',
      legs: '#fff0dc',
      bare: true,
      shoes: '#6a3a34',
      skirt: ['#c86a4a', 30, 17, -8],
      waist: 0.84,
      chest: shape('M-5 10L-4 2L-2 2L-1 12H2L3 2.4L4.6 3L6 12L5.6 32H-5.6Z', '#c86a4a') + guitar,
      face: face({ skin, hair: '#e8b45a', style: 'crop', turn: 0.7, mouth: 'laugh', lips: '#d8505a' }),
    },
  )
  const flower = (x: number, y: number, s: number, c: string) =>
    line(`M${x} ${y}V${y + s * 5}`, '#2f7a3c', s * 0.4) +
    many(5, i => oval(x + Math.cos(i * 1.257) * s, y + Math.sin(i * 1.257) * s * 0.8, s * 0.72, s * 0.6, c)) +
    oval(x, y, s * 0.5, s * 0.45, c === '#ffffff' ? '#ffc83a' : '#fff3c0')
  return (
    sky([0, '#2f86e0'], [0.45, '#9ad4f4'], [0.6, '#f4f8e4']) +
    glow(820, 60, 330, '#fffbd0', 0.95) +
    cloud(250, 120, 320, '#ffffff', '#b8cff0', 3) +
    cloud(620, 84, 220, '#ffffff', '#c4d8f4', 7, 0.9) +
    birds(3, 470, 130, 130, 6, '#3a5a9a') +
    mountain(140, 350, 220, 480, '#eaf2ff', '#7a98d0', 4, 1) +
    mountain(840, 350, 240, 520, '#f4f6ff', '#7a94cc', 9, 1) +
    mountain(480, 350, 270, 560, '#ffffff', '#86a2d8', 2, 1) +
    ridge(5, 330, 44, '#6a9ab4', '#8ac0a8') +
    pines(3, 350, 44, 46, '#3f7a7a') +
    ridge(11, 356, 22, '#6ab06a', '#4f9a58') +
    // A lake and a village with its onion tower far below
    oval(200, 352, 92, 8, '#a8e0f4') +
    many(
      6,
      i =>
        rect(90 + i * 21, 330 + (i % 2) * 5, 15, 12, '#fff4e4') +
        shape(`M${87 + i * 21} ${331 + (i % 2) * 5}h21l-10 -9Z`, '#c8604a'),
    ) +
    rect(220, 306, 9, 34, '#fff4e4') +
    shape(soft('218,307! 217,299 224,290 232,299 231,307!'), '#4a8a7a') +
    // The crest with everybody on it
    group(
      'translate(480 436) scale(1.2) translate(-474 -398)',
      shape(
        soft(
          `-20,${crest(0) + 10}! 100,${crest(100) - 2} 300,${crest(300)} 480,${crest(480)} 660,${crest(660)} 820,${crest(820)} 980,${crest(980)}! 980,560! -20,560!`,
        ),
        linear(0, 350, 0, 540, [0, '#c8e86a'], [0.3, '#7cc050'], [1, '#2f7a48']),
      ) +
        many(70, () => {
          const x = r() * W,
            y = crest(x) + 16 + r() * 130
          return line(
            `M${x} ${y}q${14 + r() * 26} -5 ${40 + r() * 60} 0`,
            mix('#e8ff9a', '#3a9a4a', r()),
            2,
            'opacity=".4"',
          )
        }) +
        [...children]
          .reverse()
          .map((c, i) => child(c, 6 - i))
          .join('') +
        oval(mx, crest(mx) + 4, 56, 6, '#2c5a34', 'opacity=".5"') +
        maria,
    ) +
    many(120, i => {
      const y = 442 + (i / 120) ** 1.3 * 98
      return flower(
        r() * W,
        y,
        1.8 + ((y - 420) / 120) * 5 * (0.6 + r() * 0.6),
        ['#ffffff', '#ff6a7a', '#ffd23a', '#6a8af0', '#f0a0e0'][i % 5]!,
      )
    }) +
    grass(5, 552, 40, '#256a3e', 120) +
    vignette(0.28, '#1c3a6a')
  )
}
