import { hats, type Lamp, lit, pose, suitFront } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dark,
  dice,
  glow,
  line,
  linear,
  many,
  oval,
  points,
  rain,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** A wet street at night: a man in a soaked suit swings from a lamp post, face to the rain, his furled umbrella held wide. */
export default function swingingFromTheLamp(): string {
  const r = dice(132),
    post = 418,
    lamp: Lamp = { from: [-0.45, -0.9], rim: '#fff0b8', shade: '#0a2436', depth: 0.55, fine: 0.8 }
  const puppet = (x: number, y: number, dress: string) =>
    shape(
      soft(
        `${x - 13},${y} ${x + 13},${y} ${x + 9},${y + 36} ${x + 26},${y + 106}! ${x - 26},${y + 106}! ${x - 9},${y + 36}`,
      ),
      dress,
    ) +
    oval(x, y - 14, 8, 10, dark(dress, 0.15)) +
    rect(x - 1.5, y + 106, 3, 20, '#6a3a30')
  const hat = (x: number, y: number, c: string) =>
    rect(x - 2, y, 4, 358 - y, '#8a4a30') +
    oval(x, y, 22, 4.4, c) +
    shape(soft(`${x - 12},${y} ${x - 11},${y - 13} ${x},${y - 16} ${x + 11},${y - 13} ${x + 12},${y}`), c)
  const shop = (x: number, w: number, awning: string, goods: string) =>
    rect(x - 12, 150, w + 24, 250, '#174654') +
    rect(x, 186, w, 172, linear(0, 186, 0, 358, [0, '#ffe9a0'], [0.6, '#ffc25a'], [1, '#e88a3c'])) +
    goods +
    shape(`M${x} 186L${x + w * 0.3} 186L${x + w * 0.08} 358H${x}Z`, '#fff8d8', 'opacity=".25"') +
    line(`M${x + w / 2} 186V358M${x} 232H${x + w}`, '#174654', 4) +
    many(Math.round(w / 20), i =>
      shape(
        `M${x - 14 + (i * (w + 28)) / Math.round(w / 20)} 150h${(w + 28) / Math.round(w / 20)}l-3 44q-${w / 40} 10-${(w + 20) / Math.round(w / 20)} 0Z`,
        i % 2 ? '#fff0cc' : awning,
      ),
    ) +
    rect(x - 12, 358, w + 24, 44, '#0f3442') +
    rect(x, 366, w, 26, '#1c5462')
  const wall =
    rect(0, 0, W, 404, linear(0, 0, 0, 404, [0, '#0a2c3e'], [1, '#1f5a66'])) +
    many(120, () =>
      rect(Math.floor(r() * 40) * 24, Math.floor(r() * 12) * 12, 22, 10, '#2c6a74', 'opacity=".28"'),
    ) +
    many(
      7,
      i =>
        rect(36 + i * 136, 22, 54, 84, '#06202e') +
        rect(42 + i * 136, 28, 42, 72, i === 1 || i === 5 ? '#ffd27a' : '#16485a') +
        line(`M${63 + i * 136} 28V100M${42 + i * 136} 62H${84 + i * 136}`, '#06202e', 3),
    ) +
    rect(0, 118, W, 12, '#2f7680')
  const umbrella =
    line('M-7 3.4Q-10.4 5-9.6 1.6M-7 3.4L1 0', '#8a4a2c', 1.5) +
    shape(ribbon(points('1,0 16,-6 34,-13'), [2, 4.4, 0.8], 8), '#2c2440') +
    line('M3-.4L31-11.6M8-4L30-12', '#6a5c8a', 0.5) +
    line('M34-13L37-14.2', '#d8c8a0', 0.8)
  const man = figure(post + 84, 470, 352, pose(25, [-112, -98], [112, 104], [-24, -19], [56, 22], -16), {
    lamp,
    skin: '#f0b890',
    hair: '#3a2420',
    mood: 'smile',
    turn: 0.5,
    top: '#8496b4',
    legs: '#7486a6',
    shoes: '#3a2430',
    bulk: 1.02,
    chest: suitFront('#8496b4', '#fff6e8', '#c8503c'),
    hat: hats.brim('#6c7c9c', '#2c3450'),
    hold: [undefined, umbrella],
  })
  const pole = (x: number) =>
    lit(
      lamp,
      2,
      shape(`M${x - 6} 112H${x + 6}L${x + 8} 400H${x - 8}Z`, '#1c5a5c'),
      shape(
        soft(
          `${x - 9},396 ${x + 9},396 ${x + 15},440 ${x + 24},470! ${x + 26},492! ${x - 26},492! ${x - 24},470! ${x - 15},440`,
        ),
        '#1c5a5c',
      ),
      rect(x - 13, 388, 26, 9, '#2c7472'),
      rect(x - 11, 206, 22, 6, '#2c7472'),
      rect(x - 34, 126, 68, 5, '#1c5a5c'),
    )
  const lantern = (x: number) =>
    shape(
      `M${x - 16} 110L${x - 25} 62H${x + 25}L${x + 16} 110Z`,
      linear(0, 62, 0, 110, [0, '#fffbe0'], [1, '#ffd86a']),
    ) +
    line(`M${x - 8} 108L${x - 12} 64M${x + 8} 108L${x + 12} 64`, '#1c5a5c', 2) +
    lit(
      lamp,
      1.4,
      shape(`M${x - 30} 63L${x - 9} 42H${x + 9}L${x + 30} 63Z`, '#1c5a5c'),
      oval(x, 39, 5, 6, '#1c5a5c'),
      rect(x - 19, 108, 38, 7, '#1c5a5c'),
    )
  const splash = (x: number, y: number, s: number) =>
    many(11, i => {
      const a = Math.PI * (1.06 + i * 0.088)
      return line(
        `M${x + Math.cos(a) * s * 0.5} ${y + Math.sin(a) * s * 0.3}q${Math.cos(a) * s * 0.3} ${Math.sin(a) * s * 0.6} ${Math.cos(a) * s} ${Math.sin(a) * s * 0.5}`,
        '#e8fbff',
        2,
        'opacity=".8"',
      )
    })
  return (
    wall +
    shop(
      64,
      220,
      '#c8503c',
      hat(104, 306, '#7a3a4a') +
        hat(164, 290, '#2f5a6a') +
        hat(230, 308, '#a8503c') +
        hat(136, 256, '#5a3a5a') +
        hat(208, 250, '#8a5a2c'),
    ) +
    shop(
      596,
      270,
      '#2f8a84',
      puppet(650, 240, '#a83c54') + puppet(734, 232, '#3a5a8a') + puppet(816, 240, '#7a4a8a'),
    ) +
    // A door between the shops.
    rect(340, 170, 128, 232, '#0c3040') +
    rect(352, 182, 104, 220, '#7a3a30') +
    rect(366, 196, 76, 96, '#ffb85a') +
    oval(444, 312, 4, 4, '#ffe08a') +
    rect(0, 400, W, 62, linear(0, 400, 0, 462, [0, '#2c6a72'], [1, '#1a4c5a'])) +
    many(12, i => line(`M${i * 92 - 30} 462L${90 + i * 72} 402`, '#123c4a', 1.6)) +
    rect(0, 462, W, 12, '#5a9a98') +
    rect(0, 474, W, 70, linear(0, 474, 0, 540, [0, '#0e3444'], [1, '#061c2c'])) +
    // Everything warm runs down the wet ground.
    blur(
      7,
      many(11, i => rect(72 + i * 20, 404, 10 + r() * 12, 60 + r() * 70, '#ffc05a', 'opacity=".5"')) +
        many(13, i => rect(604 + i * 20, 404, 10 + r() * 12, 60 + r() * 70, '#ffb04a', 'opacity=".5"')) +
        rect(post - 18, 494, 36, 46, '#fff0a8', 'opacity=".8"'),
    ) +
    many(40, () =>
      oval(
        r() * W,
        408 + r() * 124,
        8 + r() * 34,
        1.3,
        '#bdf0ee',
        `opacity="${(0.2 + r() * 0.4).toFixed(2)}"`,
      ),
    ) +
    glow(post, 88, 270, '#ffc850', 0.9) +
    beam([post, 80], [post, 560], 50, 560, '#fff0b0', 0.3, 16) +
    rain(4, 120, 0.16, 0.35) +
    pole(post) +
    lantern(post) +
    man +
    // The fingers close round the post.
    splash(600, 504, 34) +
    splash(250, 512, 26) +
    splash(770, 520, 30) +
    rain(31, 90, 0.16, 0.6) +
    many(50, () => {
      const x = r() * W,
        y = 410 + r() * 124
      return `<ellipse cx="${x}" cy="${y}" rx="${4 + r() * 9}" ry="${1.4 + r() * 1.4}" fill="none" stroke="#dffaff" stroke-width="1" opacity=".6"/>`
    }) +
    vignette(0.5, '#04141f')
  )
}
