import { actor, type Lamp, lit, pose } from '../actors.ts'
import { hand } from '../bodies.ts'
import { builds, car } from '../car.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  foliage,
  frond,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, disc, tile } from '../room.ts'

/** A lanky youth in a sideways cap has climbed out of a yellow taxi with dice on its mirror; before him a white villa with columns, a stiff butler at the door. */
export default function taxiToTheVilla(): string {
  const r = dice(1990),
    cam = camera({ eye: [0, 1.5, 0], tilt: 1, zoom: 0.95 }),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fffbe0', shade: '#3a2a6a', depth: 0.4, fine: 0.4 },
    Z = 33,
    C = -0.6, // middle of the house
    villa = cam.wall(Z, 9, C - 7.1),
    cream = '#fff8ea',
    taxi = car(cam, builds.saloon, [-2.45, 0, 6.2], -28, '#ffc21f', { glass: '#8fc4dc', floor: '#5a4a7a' })
  const pane = (x: number, y: number, w: number, h: number) =>
    shape(villa(tile(x - 0.12, y - 0.12, w + 0.24, h + 0.24)), '#ffffff') +
    shape(villa(tile(x, y, w, h)), linear(0, 100, 0, 300, [0, '#8fd0ea'], [1, '#4a8ab8'])) +
    line(
      villa(`M${x + w / 2} ${y}v${h}M${x} ${y + h / 3}h${w}M${x} ${y + (h * 2) / 3}h${w}`),
      '#ffffff',
      1.8,
    ) +
    shape(
      villa(tile(x - 0.5, y - 0.1, 0.34, h + 0.2) + tile(x + w + 0.16, y - 0.1, 0.34, h + 0.2)),
      '#3a8a7a',
    )
  const column = (x: number, z = Z - 2.6) => {
    const on = cam.wall(z, 6.6, x)
    return (
      shape(
        on('M-.3 .3H.3L.34 6.2H-.34Z'),
        linear(
          cam.at(x - 0.3, 0, z)[0],
          0,
          cam.at(x + 0.3, 0, z)[0],
          0,
          [0, '#ffffff'],
          [0.45, cream],
          [1, '#b8a8cc'],
        ),
      ) +
      shape(on('M-.46 0H.46L.34 .34H-.34ZM-.46 6.6H.46L.36 6.2H-.36Z'), '#ffffff') +
      line(on('M-.1 .4V6.1M.12 .4V6.1'), '#cfc0dc', 1.4)
    )
  }
  const palm = (x: number, y: number, h: number, lean: number) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + lean * 0.3, y - h * 0.5],
          [x + lean, y - h],
        ],
        [h * 0.06, h * 0.035, h * 0.03],
        12,
      ),
      linear(x - 8, 0, x + 14, 0, [0, '#e0b088'], [1, '#8a5a5a']),
    ) +
    many(11, i =>
      frond(x + lean, y - h, h * 0.36, -196 + i * 21 + (i % 2) * 8, mix('#3f9a4a', '#1f6a54', r())),
    )
  const butler = cam.foot(C - 1.05, 17, 1.95)
  // He stands near us with his back turned, arms wide: is this where he is going to live?
  const skin = '#8a5638',
    pattern = (seed: number, count: number, w: number, h: number) => {
      const q = dice(seed)
      return many(count, i => {
        const [x, y] = [(q() - 0.5) * w, q() * h + 180],
          c = ['#ffe12e', '#ff4f9a', '#2ee0d0', '#ff8a2a', '#ffffff'][i % 5]!
        return i % 3 === 0
          ? group(`translate(${x} ${y}) rotate(${q() * 180})`, shape('M-15 10L0-15L15 10Z', c))
          : i % 3 === 1
            ? line(`M${x - 18} ${y}l9-11l9 11l9-11l9 11`, c, 5)
            : oval(x, y, 9, 9, c) + oval(x, y, 4, 4, '#4a2a9a')
      })
    },
    shirt = both('0,190 38,194 86,212 112,232 116,300 102,372 104,480 108,500! 0,500'),
    arm = (s: number) => {
      const way: Pt[] = [
        [s * 56, 236],
        [s * 150, 272],
        [s * 196, 262],
        [s * 236, 206],
      ]
      return (
        lit(lamp, 1.6, shape(ribbon(way.slice(1), [42, 38, 30, 28], 18, true), skin)) +
        clip(
          ribbon(way.slice(0, 3), [52, 74, 72, 66], 16, true),
          rect(s > 0 ? 40 : -240, 180, 200, 180, '#5a34c0'),
          group(`translate(${s * 130} 20)`, pattern(s + 7, 16, 170, 130)),
        ) +
        line(ribbon(way.slice(0, 3), [52, 74, 72, 66], 16, true), '#2c1a6a', 2, 'opacity=".4"') +
        group(
          `translate(${s * 236} 208) rotate(${s > 0 ? -58 : -122}) scale(.72 ${s * 0.72})`,
          hand(lamp, skin, {
            palm: true,
            fingers: [
              [-16, 3],
              [-4, 3],
              [8, 3],
              [20, 3],
            ],
            thumb: [-62, 12],
          }),
        )
      )
    }
  const youth =
    arm(-1) +
    arm(1) +
    lit(lamp, 1.6, shape(soft('-26,110! 26,110! 30,206! -30,206!'), skin), shape(shirt, '#5a34c0')) +
    clip(
      shirt,
      pattern(3, 46, 230, 320),
      shape('M30 180H130V520H60Q90 360 30 180Z', '#1c1050', 'opacity=".28"'),
      line('M0 200V500M-50 460Q-20 440 10 470', '#2c1a6a', 2.4, 'opacity=".5"'),
    ) +
    shape(both('0,498 104,496 112,640! 0,640'), '#2a6ad0') +
    line('M0 510V620M-60 520Q-66 560-62 620M60 520Q66 560 62 620', '#1a3a8a', 2.6) +
    lit(lamp, 1.6, shape(soft('-34,196! -20,212 20,212 34,196! 26,186 -26,186'), '#ffe12e')) +
    // Head from behind; the peak of the cap points to the right.
    lit(
      lamp,
      1.8,
      oval(-47, 96, 10, 15, skin),
      oval(47, 96, 10, 15, skin),
      shape(both('0,30 38,42 48,82 42,122 24,138 0,142'), '#1c1018'),
      shape(soft('48,52! 92,58 112,72 108,82 70,80 44,78!'), '#ff4f9a'),
      shape(both('0,14 34,22 52,52 52,78! 0,84'), '#2ee0d0'),
    ) +
    line('M0 14V83M-28 24Q-42 50-38 80M28 24Q42 50 38 80', '#108a94', 2.2) +
    shape('M-18 84Q0 58 18 84Z', '#1c1018') +
    oval(0, 14, 7, 4, '#ff4f9a')
  const dice1 = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) rotate(${x % 30}) scale(${s})`,
      rect(-9, -9, 18, 18, '#ffffff', 'rx="4"'),
      oval(-4, -4, 2, 2, '#d8243a'),
      oval(4, 4, 2, 2, '#d8243a'),
      oval(0, 0, 2, 2, '#d8243a'),
    )
  const screen = cam.drape((s, v) => taxi.spot(1.72 + ((v - 1.01) * 0.48) / 0.35, v, -s)),
    [mx, my] = taxi.see(2.1, 1.24, 0)
  return (
    sky([0, '#1c8ae0'], [0.4, '#7fd0f4'], [0.62, '#e8f8f4']) +
    cloud(200, 120, 330, '#ffffff', '#b8dcf4', 3, 0.9) +
    cloud(820, 90, 260, '#ffffff', '#b8dcf4', 9, 0.9) +
    ridge(12, 290, 60, '#8fc8b8', '#bfe0c8') +
    palm(96, 330, 250, 20) +
    palm(200, 326, 190, -16) +
    palm(884, 330, 280, -26) +
    many(16, i => foliage(i * 66 - 20, 300, 50, 34, '#4aa858', i)) +
    // The villa: two wings, a portico of columns with a pediment.
    shape(villa('M-1.2 1.2H15.4V9H-1.2Z'), linear(0, 90, 0, 330, [0, '#ffffff'], [1, '#f4e4d4'])) +
    shape(villa('M-1.6 1.3L0 -.6H14.2L15.8 1.3Z'), linear(0, 60, 0, 110, [0, '#d87a5a'], [1, '#b85a4a'])) +
    [-0.3, 2, 10.6, 12.9].map(x => pane(x + 0.3, 2.3, 1.1, 1.9) + pane(x + 0.3, 5.7, 1.1, 2.5)).join('') +
    pane(6.3, 2.3, 1.8, 1.9) +
    shape(villa('M6 5.2H8.4V9H6Z'), '#ffffff') +
    shape(villa('M6.2 5.5H8.2V9H6.2Z'), '#7a3a3a') +
    shape(villa('M6.2 5.5H7V9H6.2Z'), '#ffd890') +
    cam.box([C, 0, Z - 1.4], [9, 0.6, 3.6], '#f0e0d4', {
      front: on => line(on('M0 .2H9M0 .4H9'), '#c8b4c4', 2),
    }) +
    [-3.7, -1.35, 1.35, 3.7].map(x => column(C + x)).join('') +
    shape(
      cam.flat(
        [C - 4.7, 6.6, Z - 2.6],
        [C + 4.7, 6.6, Z - 2.6],
        [C + 4.7, 7.2, Z - 2.6],
        [C - 4.7, 7.2, Z - 2.6],
      ),
      '#ffffff',
    ) +
    shape(
      cam.flat([C - 4.9, 7.2, Z - 2.6], [C + 4.9, 7.2, Z - 2.6], [C, 9, Z - 2.6]),
      linear(0, 60, 0, 140, [0, '#ffffff'], [1, '#ecdcd8']),
    ) +
    shape(cam.flat([C - 3.2, 7.4, Z - 2.6], [C + 3.2, 7.4, Z - 2.6], [C, 8.6, Z - 2.6]), '#d8c4d4') +
    // Drive and lawn.
    shape(
      cam.floor(0, -30, Z - 3)(tile(0, 0, 60, 29.5)),
      linear(0, 320, 0, 540, [0, '#7fcf5a'], [1, '#3f9a4a']),
    ) +
    shape(
      cam.flat(
        [C - 1.7, 0.01, Z - 3],
        [C + 1.7, 0.01, Z - 3],
        [4.5, 0.01, 9],
        [9, 0.01, 1],
        [-9, 0.01, 1],
        [-7, 0.01, 8.6],
        [0.4, 0.01, 9.4],
      ),
      linear(0, 340, 0, 540, [0, '#ffe9d0'], [1, '#d8b4a8']),
    ) +
    many(20, i => {
      const s = i % 2 ? 1 : -1,
        z = Z - 4 - Math.floor(i / 2) * 1.15
      const [x, y] = cam.at(C + s * (2.1 + (Z - z) * 0.11), 0, z)
      return z > 9.5 ? foliage(x, y - 6, 13, 9, '#e85a8a', i) : ''
    }) +
    actor(...butler, pose(0, [-8, -4], [10, 96, 1, 0.8], [-2, -1], [2, 1]), {
      lamp,
      skin: '#7a4a34',
      hair: '#c8c4cc',
      style: 'bald',
      top: '#241c34',
      legs: '#4a4458',
      bulk: 1.15,
      chest: shape('M-3.4 0L0 15L3.4 0Z', '#ffffff') + rect(-1.6, 1, 3.2, 1.6, '#241c34'),
      skirt: ['#241c34', 14, 8],
      hold: ['', oval(0, 1, 9, 1.6, '#e8f0f8') + shape('M-2 0V-7H2V0Z', '#ffd25a')],
    }) +
    taxi.art +
    shape(taxi.side('M2.02 1.02L2.36 1.3H2.9V1.02ZM2.98 1.02V1.3H3.42L3.78 1.02Z'), '#7fb4d0') +
    shape(
      taxi.side('M2.2 1.02L2.5 1.3H2.62L2.36 1.02ZM3.1 1.02L3.3 1.3H3.4L3.24 1.02Z'),
      '#ffffff',
      'opacity=".6"',
    ) +
    line(taxi.side('M1.9 1V.36M2.94 1V.34M3.8 1V.62'), '#b87a10', 2) +
    many(26, i => shape(taxi.side(`M${0.5 + i * 0.16} ${0.74 + (i % 2) * 0.06}h.08v.06h-.08Z`), '#241c34')) +
    // Inside the screen: the driver's shadow, the mirror, two dice.
    clip(
      screen('M-.8 1.03H.8L.62 1.35H-.62Z'),
      shape(screen('M-.8 1.03H.8L.62 1.35H-.62Z'), linear(0, 180, 0, 300, [0, '#4a7a9a'], [1, '#a8d4e4'])),
      oval(mx + 46, my + 16, 15, 18, '#2a3a5a'),
      shape(
        soft(`${mx + 10},${my + 60} ${mx + 26},${my + 36} ${mx + 66},${my + 36} ${mx + 86},${my + 60}`),
        '#2a3a5a',
      ),
      shape(screen('M-.5 1.03L-.3 1.35H-.16L-.34 1.03Z'), '#ffffff', 'opacity=".5"'),
    ) +
    many(
      2,
      i =>
        shape(taxi.front(disc(i ? 0.7 : -0.7, 0.62, 0.11)), '#fffbe8') +
        line(taxi.front(disc(i ? 0.7 : -0.7, 0.62, 0.12)), '#c8d0e0', 3),
    ) +
    shape(taxi.front('M-.52 .52H.52V.74H-.52Z'), '#3a3448') +
    many(9, i => line(taxi.front(`M${-0.46 + i * 0.115} .54V.72`), '#d8e0ec', 2)) +
    shape(taxi.front('M-.96 .38H.96V.48H-.96Z'), '#e8eef8') +
    cam.box([-2.5, 1.4, 6.15], [0.5, 0.18, 0.2], '#fff6c8', {}, 28) +
    line(`M${mx - 8} ${my - 6}h30`, '#241c34', 7) +
    line(
      `M${mx + 4} ${my - 4}L${mx - 2} ${my + 20}M${mx + 8} ${my - 4}L${mx + 20} ${my + 24}`,
      '#ffffff',
      1.6,
    ) +
    dice1(mx - 3, my + 26, 0.9) +
    dice1(mx + 22, my + 30, 0.9) +
    blur(16, oval(696, 540, 200, 16, '#3a2a5a', 'opacity=".6"')) +
    group('translate(688 74) scale(.86)', youth) +
    vignette(0.25, '#2a1c5a')
  )
}
