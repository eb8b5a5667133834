import { actor, type Lamp, type Limb, pose } from '../actors.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, joints, type Sheet, tile } from '../room.ts'

/** In a mint, three robbers in red overalls and moustached masks stand between roaring presses; banknotes rain on them. */
export default function rainOfBanknotes(): string {
  const r = dice(500),
    cam = camera({
      eye: [0, 0.75, 0],
      tilt: -11,
      shades: { right: 0.12, left: 0.12, front: -0.1, bottom: -0.5 },
    }),
    lamp: Lamp = { from: [0.35, -0.94], rim: '#fff0c0', shade: '#2a0618', depth: 0.55, fine: 0.8 },
    steel = '#4a6a78',
    red = '#d81f2c'
  // A printing press: rollers on its flank, paper running over the top.
  const press = (s: 1 | -1, z: number) => {
    const flank = (on: Sheet) =>
      many(4, i => {
        const x = 0.55 + i * 0.62,
          y = 0.75 + (i % 2) * 0.5
        return (
          shape(on(disc(x, y, 0.28)), '#1c2c38') +
          shape(on(disc(x, y, 0.22)), '#9fc0c8') +
          shape(on(disc(x, y, 0.08)), '#1c2c38') +
          line(on(`M${x - 0.18} ${y}H${x + 0.18}M${x} ${y - 0.18}V${y + 0.18}`), '#5a7c88', 3)
        )
      }) +
      line(
        on('M.2 .5Q.55 .2 .86 .75T2.4 .7'.replace('T2.4 .7', 'Q1.17 1.6 1.5 .9Q1.8 .2 2.2 .9L2.8 1.3')),
        '#f0dcc0',
        6,
      ) +
      shape(on(tile(0.15, 1.75, 2.5, 0.3)), '#1c2c38') +
      many(12, i =>
        shape(
          on(tile(0.22 + i * 0.2, 1.82, 0.1, 0.14)),
          ['#ff4a4a', '#ffd25a', '#6fe08a', '#2a3c48'][(i * 7) % 4]!,
        ),
      )
    return (
      cam.box([s * 3.05, 0, z], [1.7, 2.3, 2.9], steel, s > 0 ? { left: flank } : { right: flank }) +
      cam.box([s * 3.05, 2.3, z], [1.9, 0.16, 3], '#6a8c98') +
      cam.box([s * 3.05, 2.46, z - 0.6], [1.3, 0.8, 0.9], steel, {
        front: on => many(5, i => shape(on(tile(0.14, 0.12 + i * 0.13, 1.02, 0.06)), '#1c2c38')),
      }) +
      cam.box([s * 2.1, 2.3, z + 0.3], [0.08, 0.5, 2.2], '#ffb43a')
    )
  }
  const note = (x: number, y: number, w: number, turn: number, bend: number, near: boolean) => {
    const h = w * 0.5,
      c = ['#f4a878', '#f0b48a', '#e89a70'][Math.floor(r() * 3)]!,
      d = `M${-w / 2} ${-h / 2}Q${-w / 6} ${-h / 2 - bend} 0 ${-h / 2}T${w / 2} ${-h / 2}L${w / 2} ${h / 2}Q${w / 6} ${h / 2 + bend} 0 ${h / 2}T${-w / 2} ${h / 2}Z`
    const art = group(
      `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})`,
      shape(d, linear(-w / 2, 0, w / 2, 0, [0, light(c, 0.4)], [0.5, c], [1, dark(c, 0.25)])),
      line(
        `M${-w * 0.42} ${-h * 0.32}H${w * 0.42}V${h * 0.32}H${-w * 0.42}Z`,
        dark(c, 0.35),
        w * 0.02,
        'opacity=".6"',
      ),
      oval(w * 0.12, 0, w * 0.13, h * 0.26, dark(c, 0.3), 'opacity=".55"'),
      rect(-w * 0.34, -h * 0.14, w * 0.2, h * 0.28, '#fff0d8', 'opacity=".8"'),
    )
    return near ? blur(2.4, art) : art
  }
  // A pale face with thin brows and a moustache that curls up.
  const mask =
    shape(
      soft('0,-8 4.8,-6 6.2,-0.6 5.2,4.2 2.4,8 0,8.8 -2.4,8 -5.2,4.2 -6.2,-0.6 -4.8,-6'),
      linear(-6, 0, 6, 0, [0, '#e0c8b4'], [0.6, '#fff2e0'], [1, '#f0dcc8']),
    ) +
    oval(-2.5, -0.5, 1.25, 0.9, '#1c0a14') +
    oval(2.5, -0.5, 1.25, 0.9, '#1c0a14') +
    line('M-4.2-3Q-2.6-5 -1-3.2M4.2-3Q2.6-5 1-3.2', '#2a1418', 0.7) +
    line('M0-.6L-.7 2.6Q0 3.2 .8 2.6', '#b88a78', 0.5) +
    line('M0 3.6Q-2.6 4.4-3.6 2.6Q-4.4 .6-5.4 1.4M0 3.6Q2.6 4.4 3.6 2.6Q4.4 .6 5.4 1.4', '#2a1418', 0.8) +
    line('M-1.5 5.4Q0 6 1.5 5.4', '#b8404a', 0.7) +
    oval(-3.6, 2.2, 1.2, 0.9, '#e88a7a', 'opacity=".35"') +
    oval(3.6, 2.2, 1.2, 0.9, '#e88a7a', 'opacity=".35"')
  const hood =
    shape(
      soft('-8.4,9 -8.6,-1 -6,-8.6 0,-11 6,-8.6 8.6,-1 8.4,9 5,8.4 6.6,2 6,-4 0,-8 -6,-4 -6.6,2 -5,8.4'),
      red,
    ) + line('M-5.6 8Q-7.4 0-5.4-5Q0-10 5.4-5Q7.4 0 5.6 8', dark(red, 0.45), 0.8)
  const robber = (
    x: number,
    y: number,
    h: number,
    arms: [Limb, Limb],
    hold: [string?, string?],
    flip = false,
  ) =>
    actor(x, y, h, pose(0, ...arms, [-8, -3], [8, 3]), {
      flip,
      lamp,
      style: 'bald',
      mood: 'none',
      skin: '#e8c8b0',
      top: red,
      legs: red,
      shoes: '#1c1420',
      bulk: 1.14,
      chest:
        line('M0 2V33', '#7a0a1c', 0.9) +
        line('M0 2V33', '#ffc8a0', 0.3) +
        shape('M-6 10H-2.4V14H-6ZM2.4 10H6V14H2.4Z', dark(red, 0.25)) +
        shape('M-8.4 30H8.4V33.4H-8.4Z', '#2a1420') +
        rect(-1.5, 30.2, 3, 3, '#d8b46a'),
      hat: hood + mask,
      hold,
    })
  const bag =
    shape(soft('-3,2 3,2 8,9 9,18 5,22 -5,22 -9,18 -8,9'), '#8a6a4a') +
    line('M-3 4H3', '#4a3020', 1.4) +
    shape('M-4 1L-6-2L0-1L6-3L4 2Z', '#f4b48a')
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#0c2430'], [0.6, '#2a5a66'], [1, '#16323e'])) +
    // The hall: end wall with a round window, gallery, lamps under the roof.
    shape(cam.wall(15, 9, -7)(tile(0, 0, 14, 9)), linear(0, 60, 0, 430, [0, '#1c4450'], [1, '#5a9a9c'])) +
    line(cam.wall(15, 9, -7)(joints(0, 0, 14, 9, 1.4, 1.5)), '#163842', 2, 'opacity=".5"') +
    glow(480, 120, 330, '#fff0b8', 0.8) +
    shape(cam.wall(14.9, 9, -7)(disc(7, 3, 1.75)), '#fff4cc') +
    line(
      cam.wall(
        14.9,
        9,
        -7,
      )(`${disc(7, 3, 1.75)}${disc(7, 3, 0.8)}M5.25 3H8.75M7 1.25V4.75M5.8 1.8L8.2 4.2M8.2 1.8L5.8 4.2`),
      '#2a5058',
      5,
    ) +
    cam.box([-5.2, 4.3, 9], [2.6, 0.25, 13], '#2a5560') +
    cam.box([5.2, 4.3, 9], [2.6, 0.25, 13], '#2a5560') +
    many(2, i => {
      const x = i ? 3.9 : -3.9
      return (
        line(
          cam.sheet([x, 5.4, 3], [0, 0, 1], [0, -1, 0])(`M0 0H12M0 .5H12${many(13, k => `M${k} 0V.85`)}`),
          '#7fb0b4',
          3,
        ) +
        many(4, k => {
          const [lx, ly] = cam.at(x * 0.6, 6.2, 5 + k * 3)
          return glow(lx, ly, 90 - k * 14, '#ffe9a0', 0.7) + oval(lx, ly, 14 - k * 2, 5, '#fffbe6')
        })
      )
    }) +
    shape(cam.floor(0, -7, 15)(tile(0, 0, 14, 15)), linear(0, 420, 0, 540, [0, '#4a8088'], [1, '#122830'])) +
    press(-1, 11.4) +
    press(1, 11.4) +
    press(-1, 7.2) +
    press(1, 7.2) +
    fog(400, 60, '#a8e0d8', 0.25) +
    press(-1, 3.4) +
    press(1, 3.4) +
    beam([480, 60], [480, 540], 200, 620, '#fff0c0', 0.4, 14) +
    many(34, () => note(120 + r() * 720, r() * 330, 26 + r() * 16, r() * 360, 6 - r() * 12, false)) +
    blur(8, oval(480, 524, 300, 16, '#080c18', 'opacity=".75"')) +
    robber(
      318,
      520,
      372,
      [
        [-16, -6],
        [40, 128, 0.9, 0.8],
      ],
      ['', ''],
    ) +
    robber(
      650,
      520,
      384,
      [
        [-14, -4],
        [26, 12],
      ],
      ['', bag],
      false,
    ) +
    robber(
      484,
      548,
      452,
      [
        [-38, -158],
        [38, 158],
      ],
      ['', ''],
    ) +
    many(26, () => {
      const x = r() * 960
      return note(x, 496 + r() * 44, 46 + r() * 20, (r() - 0.5) * 50, 4, false)
    }) +
    many(16, i =>
      note(
        [70, 180, 246, 392, 580, 700, 812, 900, 130, 856, 60, 760, 560, 330, 420, 930][i]!,
        [150, 300, 70, 56, 40, 130, 250, 90, 420, 400, 280, 40, 250, 30, 30, 330][i]!,
        62 + r() * 30,
        r() * 360,
        10 - r() * 20,
        false,
      ),
    ) +
    note(110, 70, 170, 24, 20, true) +
    note(880, 470, 190, -28, 18, true) +
    vignette(0.5, '#04101c')
  )
}
