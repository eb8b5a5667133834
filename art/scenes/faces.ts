// Heads with an expression, for people seen near. Drawn 150 high around 0, 0 (eyes at 0, chin at 76) and given back in the
// unit of `actor`: pass one as its `face`, or scale it up for a close view.
import {
  blur,
  clip,
  dark,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  ribbon,
  shape,
  soft,
} from './kit.ts'

export interface Face {
  skin?: string
  /** -1 looks to the left, 0 at us, 1 to the right. */
  turn?: number
  /** Where the eyes look, each -1 to 1. */
  gaze?: [number, number]
  eyes?: 'open' | 'wide' | 'closed' | 'narrow' | 'none'
  iris?: string
  /** Brows: 1 worried, -1 angry. */
  worry?: number
  mouth?: 'calm' | 'smile' | 'grin' | 'laugh' | 'shout' | 'sad' | 'wry'
  lips?: string
  /** Width of the jaw. */
  jaw?: number
  /** Lines of age, 0 to 1. */
  age?: number
  hair?: string
  style?: keyof typeof styles
  beard?: 'full' | 'stubble' | 'moustache'
  glasses?: 'round' | 'square' | 'dark' | 'shades'
  /** Painted under the hair (veil, scarf) and on top of all (hat, mask), in the unit of this file. */
  under?: string
  over?: string
}

/** Hair by what lies behind the head and what frames the face; seen turned a little to the right. */
const styles = {
  bald: ['', ''],
  crop: [
    '-56,8 -63,-30 -44,-78 2,-90 46,-76 62,-34 56,4',
    '-55,6! -62,-32 -44,-76 2,-89 46,-75 61,-34 55,2! 50,-26 38,-46 10,-52 -20,-50 -42,-42 -50,-20',
  ],
  parted: [
    '-56,16 -64,-30 -44,-80 2,-92 48,-78 63,-34 56,10',
    '-54,14! -64,-30 -46,-78 0,-92 48,-80 62,-36 56,6! 50,-24 44,-42! 20,-46 -6,-52 -26,-62! -36,-44 -50,-24',
  ],
  quiff: [
    '-56,14 -64,-30 -46,-80 2,-96 48,-82 63,-34 56,10',
    '-54,12! -64,-30 -52,-74 -20,-104 24,-112 58,-96 60,-74! 62,-40 56,4! 50,-30 40,-48 12,-56 -18,-54 -40,-42 -49,-22',
  ],
  mop: [
    '-60,30 -70,-24 -50,-84 2,-98 52,-84 70,-26 60,26',
    '-56,24! -70,-20 -52,-80 0,-98 52,-84 69,-28 58,20! 52,-10 46,-30! 36,-16 30,-34! 10,-18 4,-38! -14,-20 -22,-40! -36,-18 -44,-30!',
  ],
  bob: [
    '-66,-24 -46,-84 2,-96 50,-82 68,-24 74,40 58,66 0,56 -58,66 -74,40',
    '-64,52! -70,-20 -50,-82 2,-97 52,-82 70,-22 66,52! 54,30 53,-16 44,-24! 20,-19 -10,-19 -46,-23! -54,-14 -52,28',
  ],
  long: [
    '-64,-28 -46,-84 2,-96 50,-82 66,-28 78,50 74,130 40,150 0,110 -44,150 -80,126 -76,46',
    '-60,72! -74,20 -64,-40 -40,-86 4,-96 50,-82 66,-28 76,24 64,74! 58,30 54,-14 40,-44 14,-66 2,-74! -14,-58 -42,-36 -55,-8 -56,34',
  ],
  waves: [
    '-66,-30 -44,-86 4,-98 52,-84 68,-30 88,10 72,40 86,72 54,92 0,74 -54,92 -86,72 -70,40 -86,6',
    '-60,50! -82,30 -66,-6 -76,-34 -46,-84 0,-99 50,-88 74,-40 66,-6 82,28 62,52! 56,20 58,-20 34,-54 6,-68 -12,-74! -20,-52 -48,-36 -56,-8 -54,24',
  ],
  bun: [
    '-58,4 -64,-34 -44,-82 2,-94 48,-80 64,-34 58,4',
    '-55,8! -64,-34 -44,-80 2,-93 48,-79 63,-34 55,6! 50,-22 32,-56 4,-68 -12,-70! -30,-54 -49,-24',
  ],
  receding: [
    '-58,24 -64,-20 -50,-66 0,-84 50,-66 64,-22 58,22',
    '-54,22! -65,-18 -54,-62 -26,-80 -34,-58! -46,-40 -50,-12',
  ],
} satisfies Record<string, [string, string]>

export function face(o: Face = {}): string {
  const skin = o.skin ?? '#f0bc94',
    hair = o.hair ?? '#4a2c28',
    turn = o.turn ?? 0,
    t = Math.abs(turn),
    jaw = o.jaw ?? 1,
    style = o.style ?? 'crop',
    [gx, gy] = o.gaze ?? [0.35 * t, 0],
    ink = '#2a1626',
    warm = mix(skin, '#a83848', 0.42),
    deep = mix(skin, '#6a2448', 0.4),
    mx = t * 18, // how far the features move to the side
    [back, front] = styles[style] as [string, string]
  const tress = (d: string) =>
    d && shape(soft(d), linear(-40, -96, 50, 90, [0, light(hair, 0.2)], [0.35, hair], [1, dark(hair, 0.3)]))
  const skull = soft(
    `0,-80 46,-62 ${57 - t * 3},-12 ${55 - t * 2},14 ${(48 - t * 2) * jaw},42 ${26 * jaw + t * 5},70 ${t * 8},78 ${-24 * jaw + t * 6},72 ${-49 * jaw + t * 3},40 -57,-4 -48,-60`,
  )
  const ear = (s: number) =>
    t > 0.45 && s > 0
      ? ''
      : oval(s * 57 + t * 8, 10, 10, 17, linear(0, -8, 0, 26, [0, skin], [1, warm])) +
        oval(s * 58 + t * 8, 11, 5, 10, deep, 'opacity=".5"')

  // ---- features; the far eye is a little narrower ----
  const eye = (s: number) => {
    const x = mx + s * (24 - (s > 0 ? t * 3 : 0)),
      w = (o.lips ? 11.5 : 10.5) - (s > 0 ? t * 2 : 0),
      kind = o.eyes ?? 'open',
      h = { open: o.lips ? 8.6 : 7.4, wide: 10.5, narrow: 4.4, closed: 0, none: 0 }[kind],
      worry = (o.worry ?? 0) * 5
    const brow = `M${x - s * 11} ${-17 - worry + (kind === 'wide' ? -6 : 0)}Q${x + s * 2} ${-24 - worry * 0.2 + (kind === 'wide' ? -7 : 0)} ${x + s * 14} ${-16 + worry * 0.7}`
    if (kind === 'none') return ''
    return (
      line(brow, dark(hair, 0.25), o.lips ? 3.4 : 5.4) +
      (kind === 'closed'
        ? line(`M${x - w} 1Q${x} 9 ${x + w} 1`, ink, 3.6)
        : `<ellipse cx="${x}" cy="1" rx="${w}" ry="${h}" fill="#fffaf2"/>` +
          oval(x + gx * w * 0.45, 1 + gy * h * 0.35, Math.min(6.4, h), Math.min(7, h), o.iris ?? '#5a3424') +
          oval(x + gx * w * 0.45, 1 + gy * h * 0.35, 3.2, Math.min(3.8, h * 0.8), ink) +
          oval(x + gx * w * 0.45 - 2.2, -1.6 + gy * h * 0.35, 1.7, 1.7, '#ffffff') +
          line(
            `M${x - w - 1} ${1.5 - (s < 0 ? 1 : 0)}Q${x} ${-h * 1.42} ${x + w + 1} ${1.5 - (s > 0 ? 1 : 0)}` +
              (o.lips ? `M${x + s * w} 0L${x + s * (w + 5)} -4` : ''),
            ink,
            o.lips ? 3.8 : 3,
          ))
    )
  }
  const lip = o.lips ?? mix(skin, '#9a3040', 0.6),
    m = mx * 1.05,
    bite = (w: number, h: number) =>
      shape(
        `M${m - w} 43Q${m} ${43 + h * 0.32} ${m + w} 43Q${m + w * 0.7} ${43 + h} ${m} ${43 + h}Q${m - w * 0.7} ${43 + h} ${m - w} 43Z`,
        '#6a1c30',
      ) +
      shape(
        `M${m - w * 0.88} 44.5Q${m} ${43 + h * 0.34} ${m + w * 0.88} 44.5Q${m + w * 0.7} ${45 + h * 0.44} ${m} ${45 + h * 0.5}Q${m - w * 0.7} ${45 + h * 0.44} ${m - w * 0.88} 44.5Z`,
        '#fffaf2',
      ) +
      (o.lips
        ? line(
            `M${m - w} 43Q${m} ${43 + h * 0.3} ${m + w} 43Q${m + w * 0.7} ${43 + h} ${m} ${43 + h}Q${m - w * 0.7} ${43 + h} ${m - w} 43Z`,
            lip,
            3.4,
          )
        : '')
  const full = (up: number) =>
    shape(
      `M${m - 14} ${47 - up}Q${m - 5} 42 ${m} 44.5Q${m + 5} 42 ${m + 14} ${47 - up}Q${m} ${59 - up * 0.3} ${m - 14} ${47 - up}Z`,
      lip,
    ) + line(`M${m - 14} ${47 - up}Q${m} ${50 + up * 0.4} ${m + 14} ${47 - up}`, dark(lip, 0.4), 1.8)
  const mouth = {
    calm: () => (o.lips ? full(0) : line(`M${m - 13} 48Q${m} 49.5 ${m + 13} 47`, lip, 4)),
    smile: () => (o.lips ? full(4) : line(`M${m - 17} 43Q${m} 57 ${m + 17} 42`, lip, 4)),
    wry: () => line(`M${m - 13} 49Q${m + 3} 51 ${m + 16} 42`, lip, 4),
    sad: () => line(`M${m - 13} 52Q${m} 44 ${m + 13} 52`, lip, 4),
    grin: () => bite(20, 15),
    laugh: () => bite(22, 25),
    shout: () =>
      oval(m, 52, 11, 14, '#6a1c30') + shape(soft(`${m - 8},44 ${m},41 ${m + 8},44 ${m},48`), '#fffaf2'),
  }[o.mouth ?? 'calm']()

  const mane = soft(
      `${-56 + t * 2},4! ${-54 + t * 3},42 ${-26 + t * 6},88 ${t * 8},96 ${28 + t * 4},86 ${52 - t * 2},40 ${56 - t * 3},4! 46,28 ${m + 20},34 ${m},32 ${m - 20},34 -40,28`,
    ),
    beard =
      o.beard === 'full'
        ? shape(mane, hair)
        : o.beard === 'stubble'
          ? clip(skull, shape(mane, hair, 'opacity=".25"'))
          : ''
  const whiskers =
    o.beard && o.beard !== 'stubble'
      ? shape(
          soft(
            `${m},33 ${m + 12},33 ${m + 26},46! ${m + 10},42 ${m},41 ${m - 10},42 ${m - 26},46! ${m - 12},33`,
          ),
          dark(hair, 0.1),
        )
      : ''
  const lens = (s: number) => {
    const x = mx + s * (24 - (s > 0 ? t * 3 : 0)),
      dim = o.glasses === 'dark' || o.glasses === 'shades',
      frame = dim ? '#20162c' : o.glasses === 'square' ? '#2a1c2c' : '#4a3038',
      w = (o.glasses === 'shades' ? 21 : 17) - (s > 0 ? t * 3 : 0)
    const pane = dim
      ? linear(x - 10, -12, x + 12, 18, [0, '#6a5a86'], [0.35, '#2c2040'], [1, '#140e20'])
      : '#ffffff'
    const d = o.glasses === 'square' ? `M${x - w} -11H${x + w}L${x + w - 2} 14H${x - w + 2}Z` : ''
    return (
      (d
        ? shape(d, pane, 'opacity=".18"') + line(d, frame, 5)
        : `<ellipse cx="${x}" cy="2" rx="${w}" ry="${o.glasses === 'shades' ? 17 : 16}" fill="${pane}" fill-opacity="${dim ? 1 : 0.18}" stroke="${frame}" stroke-width="${dim ? 3 : 4}"/>`) +
      (dim ? line(`M${x - 8} -4L${x - 2} -10`, '#ffffff', 3, 'opacity=".55"') : '')
    )
  }
  const glasses = o.glasses
    ? lens(-1) +
      lens(1) +
      line(
        `M${mx - 8} 0Q${mx} -5 ${mx + 7} 0M${mx - 42} -1L${-55 + t * 4} 0`,
        o.glasses === 'round' ? '#4a3038' : '#20162c',
        4,
      )
    : ''
  return group(
    `scale(${turn < 0 ? -0.1 : 0.1} 0.1)`,
    tress(back),
    o.under ?? '',
    ear(-1),
    ear(1),
    shape(
      skull,
      radial(mx - 6, -14, 110, [0, light(skin, 0.22)], [0.45, skin], [1, mix(skin, '#7a3458', 0.36)]),
    ),
    beard,
    oval(
      mx - 32,
      27,
      13,
      10,
      radial(mx - 32, 27, 13, [0, '#e8586a', o.lips ? 0.4 : 0.26], [1, '#e8586a', 0]),
    ),
    oval(
      mx + 30,
      27,
      12,
      10,
      radial(mx + 30, 27, 12, [0, '#e8586a', o.lips ? 0.4 : 0.26], [1, '#e8586a', 0]),
    ),
    // Nose: a soft side, the tip, a nostril.
    shape(
      soft(
        `${mx + t * 5 - 3},-6! ${mx + t * 11 + 4},14 ${mx + t * 13 + 9},27 ${mx + t * 5},32 ${mx - 8},29! ${mx + t * 4},22`,
      ),
      warm,
      'opacity=".5"',
    ),
    line(`M${mx - 8} 28Q${mx + t * 6} 34 ${mx + t * 13 + 8} 27`, deep, 2.6),
    eye(-1),
    eye(1),
    o.age
      ? line(
          `M${mx - 21} 30Q${mx - 30} 38 ${mx - 27} 50M${mx + 21} 30Q${mx + 29} 38 ${mx + 26} 50M${mx - 34} 15Q${mx - 24} 19 ${mx - 14} 15M${mx + 14} 15Q${mx + 24} 19 ${mx + 33} 15M${mx - 22} -40Q${mx} -44 ${mx + 22} -40M${mx - 17} -49Q${mx} -52 ${mx + 18} -49`,
          deep,
          2.2,
          `opacity="${o.age * 0.7}"`,
        )
      : '',
    mouth,
    whiskers,
    glasses,
    tress(front),
    style === 'bald' || style === 'receding'
      ? ''
      : clip(
          soft(front),
          line('M-44-52Q-26-80 8-82M-30-48Q-16-68 10-71', light(hair, 0.45), 4, 'opacity=".4"'),
        ),
    style === 'receding' ? tress('54,20! 65,-20 56,-58 46,-62! 52,-34 50,-8') : '',
    o.over ?? '',
  )
}

export interface Gaze {
  iris?: string
  hair?: string
  skin?: string
  /** Where it looks, each -1 to 1, as seen on the picture. */
  look?: [number, number]
  /** How far the lids close, 0 to 1, and how low the brow lies over it: 1 angry, 0 calm. */
  narrow?: number
  frown?: number
  lashes?: boolean
}
/** An eye seen very near, 100 wide around 0, 0, with its brow; the right one of the picture, mirror it with `side` -1. */
export function nearEye(side: 1 | -1, o: Gaze = {}): string {
  const { iris = '#3a8ad0', hair = '#2a1a20', skin = '#f0bc94', look = [0, 0], narrow = 0, frown = 0 } = o,
    ink = '#20101c',
    top = 1 - narrow * 0.5,
    low = 1 - narrow * 0.35,
    [x, y] = [look[0] * side * 15, look[1] * 8 - 1],
    ball = soft(
      `-49,7! -27,${-16 * top} 4,${-24 * top} 32,${-16 * top} 51,1! 34,${15 * low} 6,${21 * low} -24,${17 * low}`,
    ),
    lid = points(`-52,10 -28,${-17 * top} 4,${-25 * top} 34,${-17 * top} 57,-3`),
    drop = frown * 15
  return group(
    `scale(${side} 1)`,
    shape(ball, linear(0, -24, 0, 20, [0, '#c8b4bc'], [0.45, '#fffaf4'])),
    clip(
      ball,
      oval(
        x,
        y,
        23,
        23,
        radial(x, y + 4, 24, [0, light(iris, 0.5)], [0.5, iris], [0.86, dark(iris, 0.4)], [1, ink]),
      ),
      many(18, i =>
        line(
          'M0-12V-20',
          light(iris, 0.6),
          1.3,
          `transform="translate(${x} ${y}) rotate(${i * 20})" opacity=".5"`,
        ),
      ),
      oval(x, y, 10, 10, ink),
      oval(x - 8 * side, y - 9, 5.4, 5, '#ffffff'),
      oval(x + 8 * side, y + 9, 2.6, 2.4, '#ffffff', 'opacity=".7"'),
      blur(3, shape(ribbon(lid, [10, 16, 18, 16, 8], 20), ink, 'opacity=".4"')),
      oval(-46, 8, 8, 6, '#e89a94'),
    ),
    line(`M-46 11Q4 ${31 * low} 50 3`, mix(skin, '#8a3044', 0.6), 2, 'opacity=".7"'),
    line(
      `M-40 ${-14 * top - 5}Q4 ${-40 * top - 4} 54 ${-14 * top - 4}`,
      mix(skin, '#6a2440', 0.6),
      2.4,
      'opacity=".7"',
    ),
    shape(ribbon(lid, o.lashes ? [2, 7, 9, 10, 2] : [2, 5, 6, 6, 1], 20), ink),
    o.lashes
      ? many(5, i =>
          shape(
            soft(
              `${10 + i * 10},${-23 * top + i * 3.4}! ${24 + i * 10},${-33 * top + i * 4} ${34 + i * 9.6},${-42 * top + i * 6}! ${22 + i * 10},${-25 * top + i * 4}`,
            ),
            ink,
          ),
        )
      : '',
    shape(
      ribbon(
        points(`-50,${-42 + drop} -18,${-56 + drop * 0.8} 26,${-58 + drop * 0.2} 68,-38`),
        o.lashes ? [9, 14, 11, 2] : [13, 20, 17, 4],
        22,
      ),
      hair,
    ),
    many(9, i =>
      line(
        `M${-44 + i * 11} ${-43 - Math.sin(i * 0.4) * 12 + drop * (0.9 - i * 0.09)}l9-6`,
        light(hair, 0.3),
        1.3,
        'opacity=".5"',
      ),
    ),
  )
}
