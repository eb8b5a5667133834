import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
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
  oval,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

/** In a half-basement flat a family of four folds towers of pizza boxes under the one street-level window, through which passing legs, rain and a street lamp can be seen; a landscape stone stands on the sill. */
export default function halfBasement(): string {
  const r = dice(212),
    lamp: Lamp = { from: [0.1, -0.99], rim: '#d8ffc8', shade: '#0a1c1c', depth: 0.65, edge: 0.9, fine: 0.55 },
    [wx, wy, ww, wh] = [196, 34, 568, 172],
    board = '#c8945c'
  // ---- the street outside, seen from the height of its asphalt ----
  const walker = (x: number, cloth: string, shoe: string, s: number, skirt = '') =>
    group(
      `translate(${x} 188) scale(${s} 1)`,
      lit(
        { ...lamp, rim: '#ffe8a0' },
        1.4,
        shape(soft('-10,-170! 6,-170! 4,-90 16,-30 13,-10! 1,-10! -6,-80'), dark(cloth, 0.25)),
        shape(soft('-4,-170! 16,-170! 8,-96 -20,-50 -34,-22! -46,-30! -20,-80'), cloth),
        shape(soft('0,-13 14,-13 26,-4 26,1! -1,1!'), shoe),
        shape(soft('-48,-32 -36,-22 -30,-6 -36,-3! -54,-22!'), shoe),
      ),
      skirt ? shape(soft('-18,-180! 22,-180! 30,-116! -28,-116!'), skirt) : '',
    )
  const street = `<svg x="${wx}" y="${wy}" width="${ww}" height="${wh}" viewBox="${wx} ${wy} ${ww} ${wh}">${
    rect(wx, wy, ww, wh, linear(0, wy, 0, wy + wh, [0, '#1c3a44'], [0.6, '#4a7a6c'], [1, '#a8b87a'])) +
    many(
      6,
      i =>
        rect(180 + i * 104, 10, 88, 158, ['#5a5a4c', '#3a5a5a', '#6a4a44'][i % 3]!) +
        rect(194 + i * 104, 60, 26, 40, i % 2 ? '#ffd87a' : '#24403f') +
        line(`M${236 + i * 104} 20V150`, '#24403f', 3),
    ) +
    glow(640, 66, 150, '#ffe08a', 1) +
    line('M640 190V64H600', '#1c2c2c', 6) +
    oval(598, 68, 15, 6, '#fffbd0') +
    rect(wx, 160, ww, 50, linear(0, 160, 0, 206, [0, '#6a7a6a'], [1, '#2c4440'])) +
    many(26, i =>
      oval(210 + i * 22, 172 + ((i * 13) % 28), 20, 2, '#e8f0b0', `opacity="${i % 3 ? 0.3 : 0.7}"`),
    ) +
    // A wet scooter wheel, bin bags, two passers-by and a cat.
    lit(lamp, 1.2, oval(244, 152, 38, 38, '#16242a')) +
    oval(244, 152, 23, 23, '#8a9a98') +
    shape(soft('206,118! 226,92 300,84 330,110! 300,116 260,108'), '#c84a3c') +
    walker(416, '#3a4a6a', '#16161f', 1) +
    walker(518, '#e8c8a8', '#b83a44', -0.94, '#a83a44') +
    lit(
      lamp,
      1.2,
      shape(soft('700,190! 690,160 706,134 728,128 750,140 762,168 756,190!'), '#2a3a44'),
      shape(soft('660,190! 656,168 676,154 700,166 704,190!'), '#3a4a50'),
    ) +
    line(
      many(
        120,
        () => `M${(wx + r() * ww).toFixed(0)} ${(r() * 190).toFixed(0)}l-4 ${(14 + r() * 22).toFixed(0)}`,
      ),
      '#e8f8e0',
      1.1,
      'opacity=".55"',
    )
  }</svg>`
  const frame =
    rect(wx - 16, wy - 14, ww + 32, 14, '#4a5a50') +
    rect(wx - 16, wy, 16, wh, '#3c4c46') +
    rect(wx + ww, wy, 16, wh, '#2c3c3a') +
    many(3, i => rect(wx + ((i + 1) * ww) / 4 - 4, wy, 8, wh, '#5a6a5c')) +
    many(15, i => rect(wx + 18 + i * 38, wy, 3.4, wh, '#1c2828', 'opacity=".8"')) +
    rect(wx, wy + 64, ww, 4, '#1c2828', 'opacity=".8"') +
    shape(`M${wx - 26} ${wy + wh}H${wx + ww + 26}L${wx + ww + 40} ${wy + wh + 18}H${wx - 40}Z`, '#8a9a7c') +
    rect(wx - 40, wy + wh + 18, ww + 80, 7, '#3c4c46')
  // ---- a stone like a mountain on its wooden foot ----
  const stone = group(
    'translate(480 214)',
    lit(
      lamp,
      1.4,
      rough(
        { grain: 26, height: 1, seed: 6, from: 250, fine: 4 },
        shape(
          soft('-64,-4! -56,-26 -34,-40 -20,-62 -6,-72! 8,-56 24,-48 34,-54 50,-28 64,-4!'),
          linear(0, -70, 0, 0, [0, '#a8b4a8'], [1, '#2c3a40']),
        ),
      ),
      shape(soft('-74,-6! 74,-6! 66,7 -66,7'), '#5a3424'),
    ),
  )
  // ---- boxes, flat and folded; green and red bands, no name ----
  const tower = (x: number, y: number, n: number, w: number, seed: number) => {
    const q = dice(seed)
    return (
      blur(5, oval(x, y + 2, w * 0.66, 9, '#060f10', 'opacity=".7"')) +
      many(n, i => {
        const dx = (q() - 0.5) * 9 + i * (q() - 0.48),
          py = y - i * 15,
          c = i % 4 === 3 ? light(board, 0.25) : board
        return group(
          `translate(${(x + dx).toFixed(1)} ${py})`,
          rect(
            -w / 2,
            -14,
            w,
            14,
            linear(-w / 2, 0, w / 2, 0, [0, dark(c, 0.35)], [0.5, c], [1, dark(c, 0.45)]),
          ),
          rect(-w / 2, -14, w, 1.8, light(c, 0.45)),
          rect(-w * 0.26, -10, w * 0.2, 6, '#b8402c'),
          rect(w * 0.02, -10, w * 0.2, 6, '#3a7a4a'),
        )
      }) +
      shape(
        `M${x - w / 2} ${y - n * 15}L${x - w * 0.4} ${y - n * 15 - 13}H${x + w * 0.4}L${x + w / 2} ${y - n * 15}Z`,
        light(board, 0.3),
      )
    )
  }
  const half =
    shape(soft('-13,-6! 10,-9! 13,3! -11,6!'), board) +
    shape(soft('-13,-6! 10,-9! 13,-20! -8,-17!'), light(board, 0.25)) +
    line('M-9-1L9-3', '#b8402c', 1.6)
  /** Sits cross-legged on the floor. */
  const seated = (
    x: number,
    y: number,
    h: number,
    cloth: string,
    trousers: string,
    f: Parameters<typeof face>[0],
    o: {
      a?: [number, number]
      b?: [number, number]
      flip?: boolean
      bulk?: number
      chest?: string
      nod?: number
    },
  ) =>
    actor(x, y, h, pose(2, [-14, 44], [16, -48], [0, 0], [0, 0], o.nod ?? 4), {
      on: 'hips',
      bust: true,
      lamp,
      skin: '#e0b48c',
      top: cloth,
      legs: trousers,
      bulk: o.bulk ?? 1.06,
      flip: o.flip,
      face: face({ skin: '#e0b48c', hair: '#181a20', ...f }),
      chest:
        (o.chest ?? '') +
        lit(
          lamp,
          0.7,
          shape(soft('-5,30 -17,32 -24,38 -17,43 4,41 8,36'), dark(trousers, 0.15)),
          shape(soft('5,30 17,32 24,38 17,43 -4,42 -8,37'), trousers),
        ) +
        oval(-8, 42, 4.4, 2.2, '#f0ece0'),
      hold: [undefined, half],
    })
  return (
    rough(
      { grain: 160, height: 0.45, seed: 8, fine: 4, from: 280 },
      rect(0, 0, W, 460, linear(0, 0, 0, 460, [0, '#4a6a58'], [0.6, '#5a7254'], [1, '#34483c'])),
    ) +
    // Damp in the corners, pipes, shelves with too many things.
    patchy(
      { grain: [180, 120], cover: 0.4, seed: 3, edge: 3 },
      rect(0, 0, W, 460, '#1c3430', 'opacity=".5"'),
    ) +
    line('M-10 16H970M60 16V330', '#8a9a84', 9) +
    line('M-10 13H970', '#c8d4b0', 2) +
    many(
      3,
      j =>
        rect(790, 70 + j * 74, 180, 8, '#3c3028') +
        many(8, i => {
          const h = 22 + ((i * 17 + j * 31) % 34)
          return rect(
            796 + i * 20,
            70 + j * 74 - h,
            15,
            h,
            ['#a84a3c', '#c8b07a', '#4a7a88', '#7a8a5a', '#d8d4c0'][(i + j * 2) % 5]!,
          )
        }),
    ) +
    street +
    frame +
    patchy({ grain: 90, cover: 0.34, seed: 9, edge: 3 }, rect(wx, wy, ww, wh, '#c8d8b8', 'opacity=".35"')) +
    // Socks dry on a round hanger.
    line('M148 24V62', '#c8d4b0', 2) +
    `<ellipse cx="148" cy="68" rx="52" ry="12" fill="none" stroke="#c8d4b0" stroke-width="3"/>` +
    many(7, i => {
      const x = 100 + i * 16,
        y = 74 + Math.sin((i / 6) * 3.14) * 6
      return (
        rect(x - 1, y - 5, 3, 8, '#e8a04a') +
        shape(
          soft(
            `${x - 5},${y}! ${x + 5},${y}! ${x + 5},${y + 30} ${x + 13},${y + 40} ${x + 8},${y + 45} ${x - 4},${y + 36}`,
          ),
          ['#e8e4d8', '#8a9ab8', '#c87a6a', '#e8e4d8', '#5a6a5a'][i % 5]!,
        )
      )
    }) +
    stone +
    // Light falls from the window on the floor.
    rect(0, 440, W, 110, linear(0, 440, 0, 540, [0, '#7a6a48'], [1, '#2c2c24'])) +
    many(9, i => line(`M${480 + (i - 4) * 96} 440L${480 + (i - 4) * 150} 545`, '#3c3828', 1.4)) +
    blur(
      12,
      shape(
        poly([
          [250, 236],
          [710, 236],
          [860, 540],
          [100, 540],
        ]),
        '#e8f0a8',
        'opacity=".2"',
      ),
    ) +
    tower(92, 470, 17, 120, 4) +
    tower(868, 468, 20, 124, 7) +
    tower(480, 452, 9, 112, 9) +
    seated(
      240,
      452,
      380,
      '#6a7a9a',
      '#3a4450',
      { style: 'crop', turn: 0.5, gaze: [0.4, 0.8], mouth: 'wry', age: 0.9, beard: 'stubble', jaw: 1.06 },
      { bulk: 1.2, chest: shape('M-3.6-.4L0 5L3.6-.4Z', '#e8e4d8') },
    ) +
    seated(
      718,
      454,
      370,
      '#b86a5a',
      '#4a3a44',
      { style: 'bun', turn: -0.5, gaze: [0.4, 0.8], lips: '#a84a44', mouth: 'calm', age: 0.6 },
      { bulk: 1.16, chest: many(16, i => oval([-5, 2, 5, -2][i % 4]!, 5 + i * 1.5, 0.9, 0.9, '#ffe0b0')) },
    ) +
    seated(
      376,
      486,
      372,
      '#e8e0cc',
      '#4a5a4a',
      { style: 'mop', turn: 0.4, gaze: [0.3, 0.9], mouth: 'calm', worry: 0.3 },
      { chest: line('M-7 13H7', '#5a8a7a', 3) },
    ) +
    seated(
      588,
      488,
      362,
      '#3a4a4c',
      '#6a6a74',
      { style: 'long', turn: -0.35, gaze: [0.4, 0.9], lips: '#b85a54', mouth: 'wry' },
      { bulk: 0.98 },
    ) +
    // Flat sheets in front, still to be folded.
    many(7, i =>
      group(
        `translate(${486 + (i % 3) * 8 - 8} ${536 - i * 4}) rotate(${(i % 4) * 2 - 3})`,
        shape(
          'M-120 0L-96-22H96L120 0Z',
          i % 2 ? light(board, 0.2) : board,
          'stroke="#6a4424" stroke-width=".8"',
        ),
      ),
    ) +
    rect(440, 496, 30, 10, '#b8402c', 'transform="skewX(-8) translate(74 0)"') +
    tower(14, 560, 11, 130, 12) +
    tower(950, 562, 13, 130, 15) +
    vignette(0.62, '#04100f')
  )
}
