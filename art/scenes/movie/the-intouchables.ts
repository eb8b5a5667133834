import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  beam,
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
  points,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'

/** On a quay in Paris by night a tall man in a hooded jumper rides on the back of a racing electric wheelchair; its passenger laughs. */
export default function nightRide(): string {
  const r = dice(161),
    lamp: Lamp = { from: [0.5, -0.85], rim: '#ffd98a', shade: '#12163e', depth: 0.5 }
  // The other bank: stone houses with slate roofs, one window in three lit.
  const house = (x: number, w: number, h: number) => {
    const top = 292 - h,
      floors = Math.floor(h / 19),
      bays = Math.floor(w / 15)
    return (
      shape(
        `M${x} ${top}L${x + 7} ${top - 24}H${x + w - 7}L${x + w} ${top}Z`,
        linear(0, top - 24, 0, top, [0, '#3c4c86'], [1, '#27326a']),
      ) +
      rect(x + w * 0.2, top - 34, 6, 12, '#2a3064') +
      rect(x + w * 0.7, top - 36, 8, 14, '#2a3064') +
      rect(x, top, w, h, linear(0, top, 0, 292, [0, '#5a5a94'], [1, '#b88a7c'])) +
      rect(x, top, w, 2.4, '#8f8ab8') +
      many(floors * bays, i => {
        const px = x + 6 + (i % bays) * ((w - 8) / bays),
          py = top + 6 + Math.floor(i / bays) * 18
        return (
          rect(px, py, 5.4, 10, r() < 0.34 ? '#ffd982' : '#343a72') +
          rect(px - 1, py + 10, 7.4, 1.4, '#3a3060')
        )
      })
    )
  }
  const tower = (x: number, y: number, h: number) => {
    const side = (s: number) =>
        shape(
          ribbon(
            points(
              `${x + s * h * 0.2},${y} ${x + s * h * 0.09},${y - h * 0.3} ${x + s * h * 0.035},${y - h * 0.62} ${x},${y - h}`,
            ),
            [h * 0.075, h * 0.05, h * 0.03, 2],
            20,
          ),
          '#ffbe5a',
        ),
      deck = (t: number, w: number) => rect(x - w / 2, y - h * t, w, h * 0.028, '#ffe2a0')
    return (
      glow(x, y - h * 0.45, h * 0.9, '#ffb04a', 0.5) +
      side(-1) +
      side(1) +
      many(13, i => {
        const t = 0.06 + i * 0.06,
          w = h * 0.2 * (1 - t) ** 2.1 + 2
        return t < 0.24
          ? ''
          : line(
              `M${x - w} ${y - h * t}L${x + w} ${y - h * (t + 0.05)}M${x + w} ${y - h * t}L${x - w} ${y - h * (t + 0.05)}`,
              '#ffd080',
              1.2,
            )
      }) +
      line(`M${x - h * 0.15} ${y}Q${x} ${y - h * 0.27} ${x + h * 0.15} ${y}`, '#ffcf7a', 3) +
      deck(0.25, h * 0.27) +
      deck(0.44, h * 0.15) +
      deck(0.9, h * 0.035) +
      beam([x, y - h], [x + 330, y - h - 70], 3, 74, '#fff2c0', 0.55, 4)
    )
  }
  const bridge = many(4, i => {
    const x = 640 + i * 96
    return (
      shape(
        `M${x} 268H${x + 97}V322H${x + 86}C${x + 80} 274 ${x + 16} 274 ${x + 10} 322H${x}Z`,
        linear(0, 266, 0, 322, [0, '#a890ac'], [1, '#7a6a9a']),
      ) +
      glow(x + 48, 256, 30, '#ffd27a', 0.8) +
      rect(x + 47, 254, 2, 14, '#2a2858') +
      oval(x + 48, 252, 3.4, 3.4, '#fff4c8')
    )
  })
  const post = (x: number, k: number) =>
    group(
      `translate(${x} 408) scale(${k})`,
      glow(0, -262, 170, '#ffb648', 0.8),
      lit(
        lamp,
        1.6,
        shape(soft('-5,-250! 5,-250! 6,-60 13,-40 9,-14 17,0! -17,0! -9,-14 -13,-40 -6,-60'), '#1f2a52'),
      ),
      shape('M-15-292H15L10-250H-10Z', linear(0, -292, 0, -250, [0, '#fff8d8'], [1, '#ffc860'])),
      line('M-15-292H15L10-250H-10ZM0-292V-250', '#1f2a52', 3),
      shape(soft('-18,-292! 0,-312 18,-292!'), '#1f2a52'),
    )
  const spokes = (x: number, y: number, s: number) =>
    lit(lamp, 1.4, oval(x, y, s, s, '#171a36')) +
    oval(x, y, s * 0.68, s * 0.68, '#8f9cc8') +
    oval(x, y, s * 0.6, s * 0.6, '#2c3462') +
    // The wheels are blurred by speed.
    many(
      3,
      i =>
        `<path d="M${x - s * 0.5} ${y}a${s * 0.5} ${s * 0.5} 0 0 1 ${s * 0.8} ${-s * 0.36}" transform="rotate(${i * 120} ${x} ${y})" fill="none" stroke="#cfd8f4" stroke-width="${s * 0.07}" opacity=".7"/>`,
    ) +
    oval(x, y, s * 0.16, s * 0.16, '#ffe0a0')
  const seat = (y: string) => linear(0, 250, 0, 400, [0, light(y, 0.2)], [1, dark(y, 0.3)])
  const chair =
    lit(
      lamp,
      1.8,
      shape(
        soft('424,372! 556,372! 566,398 556,424! 438,424! 420,400'),
        linear(0, 372, 0, 424, [0, '#e8435a'], [1, '#8a1c44']),
      ),
      shape(soft('436,252! 452,246 460,252! 478,352 560,352! 566,372 440,376! 430,330'), seat('#39406e')),
      shape(soft('434,206 452,202 458,238! 438,242!'), seat('#39406e')),
    ) +
    rect(480, 318, 88, 11, '#20264c', 'rx="5"') +
    line('M560 318L562 302', '#20264c', 5) +
    oval(562, 299, 6, 5, '#ff8a5a') +
    line('M548 404L622 440L660 436', '#9fb0dc', 7) +
    spokes(566, 454, 25) +
    spokes(420, 452, 27) +
    spokes(496, 430, 52)
  const driver = figure(
      410,
      440,
      356,
      { ...pose(9, [30, 62], [34, 66], [-6, -4], [8, -4]), flat: true },
      {
        view: 'side',
        lamp,
        top: '#8c94b4',
        legs: '#2f3a72',
        shoes: '#f4f0ff',
        skin: '#7c4a36',
        bulk: 1.14,
        chest: shape(soft('-6,-2 4,-3 7,3 3,7 -7,6'), '#a4acc8') + line('M4 6L4.4 14', '#eef0ff', 0.7),
        behind: shape(soft('-2,-3 -9,-2 -11,6 -6,10 0,6'), '#757da0'),
        face: face({
          skin: '#7c4a36',
          hair: '#1c1224',
          style: 'crop',
          turn: 0.85,
          mouth: 'laugh',
          worry: 0.2,
        }),
      },
    ),
    passenger = figure(494, 350, 330, pose(-6, [30, 84], [22, 82], [84, 30], [87, 26], -6), {
      view: 'side',
      on: 'hips',
      lamp,
      top: '#4a3a5e',
      legs: '#57608e',
      shoes: '#2a2038',
      face: face({
        hair: '#7a5f54',
        style: 'parted',
        turn: 0.8,
        mouth: 'laugh',
        gaze: [0.8, -0.2],
        beard: 'stubble',
        age: 0.5,
      }),
    }),
    scarf =
      lit(
        lamp,
        1.4,
        shape(
          ribbon(points('470,256 430,236 372,252 318,226 256,240'), [20, 26, 28, 32, 36], 24),
          linear(256, 0, 478, 0, [0, '#ffdf7a'], [1, '#f0902e']),
        ),
        shape(soft('456,246 490,238 508,246 500,262 462,264'), '#f0a040'),
      ) +
      many(7, i => line(`M${258 - (i % 2) * 4} ${226 + i * 5}l-14 ${i - 4}`, '#ffdf7a', 2.4)) +
      line('M300 216L304 246M340 224L342 256M390 232L394 262', '#b84a2c', 6, 'opacity=".75"')
  return (
    sky([0, '#0c1440'], [0.35, '#2a3580'], [0.56, '#8a5a8c']) +
    stars(5, 90, 180) +
    tower(196, 290, 236) +
    many(15, i => house(300 + i * 46 - (i > 9 ? 0 : 0), 47, 66 + ((i * 37) % 32))) +
    many(3, i => house(-6 + i * 44, 46, 54 + i * 12)) +
    sea(292, '#3a3c80', '#141a4c', '#ffc46a', 250, 9, 330) +
    bridge +
    // Parapet and wet paving run past.
    rect(0, 372, W, 40, linear(0, 372, 0, 412, [0, '#8478a8'], [1, '#3c3870'])) +
    rect(0, 366, W, 10, '#b8a0b8') +
    many(13, i => line(`M${i * 78 + 20} 378v32`, '#2c2c62', 2, 'opacity=".6"')) +
    post(90, 1) +
    post(760, 1) +
    rect(0, 410, W, 130, linear(0, 410, 0, 540, [0, '#4a4886'], [1, '#161a46'])) +
    many(70, () => {
      const y = 418 + r() * 116,
        w = 30 + r() * 90
      return line(
        `M${r() * W} ${y}h${w}`,
        r() < 0.5 ? '#ffc27a' : '#7a80c0',
        1.5 + (y - 410) * 0.02,
        'opacity=".34"',
      )
    }) +
    glow(90, 470, 130, '#ffb648', 0.45) +
    glow(760, 470, 150, '#ffb648', 0.5) +
    group(
      'translate(510 484) scale(1.14) rotate(-2) translate(-492 -484)',
      blur(7, oval(500, 484, 170, 10, '#0a0c2c', 'opacity=".8"')),
      beam([640, 440], [860, 470], 8, 70, '#fff0b0', 0.55, 7),
      rect(376, 437, 70, 8, '#9fb0dc', 'rx="3"'),
      driver,
      chair,
      passenger,
      scarf,
      many(11, i =>
        line(
          `M${150 + (i % 3) * 40} ${190 + i * 27}h${80 + (i % 4) * 36}`,
          '#fff2d0',
          2.2,
          `opacity="${0.2 + (i % 3) * 0.12}"`,
        ),
      ),
    ) +
    vignette(0.5, '#080a28')
  )
}
