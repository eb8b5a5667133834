import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  clip,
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
  perspective,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Looking down the sides of skyscrapers at night: a flying man in a red cape holds a woman in one arm and lifts a broken helicopter with the other. */
export default function caughtInTheAir(): string {
  const r = dice(149),
    vx = 470,
    vy = 404,
    at = perspective(vx, vy),
    lamp: Lamp = { from: [-0.35, 0.94], rim: '#ffd890', shade: '#0c1046', depth: 0.5, edge: 0.95, fine: 0.8 }
  // Roofs are near (1), streets far (6): a tower is its roof and the walls that run down from it.
  const tower = (x1: number, y1: number, x2: number, y2: number, c: string, near = 1) => {
    const wall = (ax: number, ay: number, bx: number, by: number, tone: string) => {
      const corner = (t: number, far: number): Pt => at(ax + (bx - ax) * t, ay + (by - ay) * t, far),
        n = Math.max(3, Math.round(Math.hypot(bx - ax, by - ay) / 42))
      return (
        shape(
          poly([corner(0, near), corner(1, near), corner(1, 7), corner(0, 7)]),
          linear(
            ...(corner(0.5, near).slice(0, 2) as [number, number]),
            vx,
            vy,
            [0, tone],
            [0.8, mix(tone, '#ffb86a', 0.3)],
          ),
        ) +
        many(n * 17, i => {
          const u = (i % n) / n + 0.2 / n,
            z = near * 1.1 ** (1 + Math.floor(i / n)),
            lit = r()
          return lit < 0.2
            ? ''
            : shape(
                poly([
                  corner(u, z),
                  corner(u + 0.6 / n, z),
                  corner(u + 0.6 / n, z * 1.055),
                  corner(u, z * 1.055),
                ]),
                lit < 0.55 ? '#ffd27a' : dark(tone, 0.4),
                `opacity="${lit < 0.55 ? 0.9 : 0.8}"`,
              )
        })
      )
    }
    const roof = [at(x1, y1, near), at(x2, y1, near), at(x2, y2, near), at(x1, y2, near)]
    return (
      (x2 < vx ? wall(x2, y1, x2, y2, c) : '') +
      (x1 > vx ? wall(x1, y1, x1, y2, dark(c, 0.25)) : '') +
      (y2 < vy ? wall(x1, y2, x2, y2, light(c, 0.06)) : '') +
      (y1 > vy ? wall(x1, y1, x2, y1, dark(c, 0.15)) : '') +
      shape(poly(roof), light(c, 0.16)) +
      line(poly(roof), '#9ab4f0', 2.4) +
      // Tanks and vents on the roof.
      many(near < 1.1 ? 7 : 0, () => {
        const [x, y] = at(x1 + 20 + r() * (x2 - x1 - 70), y1 + 20 + r() * (y2 - y1 - 70), near),
          w = 16 + r() * 34
        return (
          rect(x + 7, y + 8, w, w * 0.8, '#0c1450', 'opacity=".5"') +
          rect(x, y, w, w * 0.8, light(c, 0.3)) +
          rect(x + 4, y + 4, w - 8, w * 0.8 - 8, dark(c, 0.1))
        )
      })
    )
  }
  const street = (d: string) =>
    line(d, '#ffcf7a', 15, 'opacity=".9"') + line(d, '#fff3c8', 5, 'stroke-dasharray="2 9"')
  const copter = group(
    'translate(556 104) rotate(-9) scale(0.92)',
    // Broken rotor, bubble of glass, tail boom.
    line('M6-52L-150-66M6-52L96-40L124-66', '#c8d4f0', 6),
    line('M6-52V-34', '#8a9ac8', 9),
    lit(
      lamp,
      3,
      shape(soft('40,-20! 150,-14 236,-22! 240,-8 150,4 40,16!'), '#d8dcec'),
      shape(soft('222,-16 232,-56! 250,-58! 246,-8'), '#d8503c'),
      shape(
        soft('-92,0 -78,-28 -34,-40 30,-38 60,-16 60,14 20,30 -50,30 -84,18'),
        linear(0, -40, 0, 30, [0, '#ffffff'], [1, '#a8b4d8']),
      ),
    ),
    shape(soft('-90,0 -76,-26 -38,-34 -26,-4! -40,16 -82,16'), '#8ae0ff'),
    shape(soft('-18,-32! 16,-32! 18,-4! -16,-4!'), '#5ab4e8'),
    line('M-70-20L-54 8', '#ffffff', 4, 'opacity=".8"'),
    shape('M-30 6H56V13H-32Z', '#d8503c'),
    line('M-72 46H48M-44 28L-50 46M24 28L30 46', '#8a9ac8', 5),
    line('M246-34l26-18M246-34l-10 28', '#c8d4f0', 5),
  )
  const woman = figure(388, 318, 292, pose(6, [60, 40], [104, 150], [14, -24], [34, -30], -10), {
    on: 'hips',
    view: 'side',
    lamp,
    skin: '#f4c0a0',
    hair: '#3a2230',
    style: 'long',
    mood: 'calm',
    top: '#f4ecd8',
    legs: '#8a7ab8',
    shoes: '#3a2a4a',
    bulk: 0.95,
    waist: 0.84,
    bare: true,
    skirt: ['#8a7ab8', 21, 8],
  })
  const hero = figure(466, 338, 326, pose(5, [-58, -72, 1, 0.95], [163, 171], [-9, -14], [10, -26], -6), {
    on: 'hips',
    lamp,
    skin: '#f0b48c',
    hair: '#1c1c34',
    mood: 'calm',
    turn: 0.3,
    top: '#2c66d8',
    legs: '#2c66d8',
    shoes: '#d82c3c',
    bulk: 1.2,
    chest:
      oval(0, 10, 4, 4, '#ffd23c') +
      oval(0, 10, 2.7, 2.7, '#d82c3c') +
      shape('M-7.4 27H7.4V29.6H-7.4Z', '#ffd23c'),
    hat: line('M1-7Q4-6 2.6-3.8', '#1c1c34', 1),
  })
  const cape = (() => {
    const d = soft(
      '436,232! 506,232! 545,280 590,330 690,398 764,470! 700,462 660,500! 600,466 556,496! 510,430 470,360 440,290',
    )
    return (
      lit(
        { ...lamp, from: [-0.2, 0.98] },
        4,
        shape(d, linear(440, 200, 720, 480, [0, '#ff5a4c'], [0.5, '#d82c3c'], [1, '#8a1438'])),
      ) +
      clip(
        d,
        line(
          'M452 210Q520 340 700 470M474 206Q560 340 740 450M440 230Q480 380 620 490',
          '#7a0f34',
          5,
          'opacity=".55"',
        ),
        line('M486 204Q570 320 760 440', '#ff9a7a', 3, 'opacity=".7"'),
      )
    )
  })()
  return (
    rect(0, 0, W, 540, '#15205c') +
    // The avenue far below, full of cars.
    glow(vx, vy, 420, '#ffb45a', 0.75) +
    street(`M${vx - 160} ${vy + 150}L${vx + 130} ${vy - 150}`) +
    street(`M${vx - 150} ${vy - 70}L${vx + 190} ${vy + 96}`) +
    many(60, () =>
      oval(vx + (r() - 0.5) * 240, vy + (r() - 0.5) * 170, 1.6, 1.6, r() < 0.5 ? '#fff3c8' : '#ff8a5a'),
    ) +
    tower(250, 200, 400, 330, '#3a50a8', 1.9) +
    tower(560, 180, 760, 330, '#34489c', 1.7) +
    tower(560, 470, 740, 640, '#3a50a8', 1.8) +
    tower(200, 480, 390, 640, '#34489c', 1.6) +
    tower(-160, -180, 214, 250, '#2c3c8e', 1) +
    tower(760, -160, 1100, 240, '#283684', 1) +
    tower(-200, 380, 170, 760, '#283684', 1.05) +
    tower(800, 400, 1160, 760, '#2c3c8e', 1.05) +
    // Searchlights cross.
    beam([400, 430], [60, -40], 8, 110, '#e8f4ff', 0.34, 6) +
    beam([560, 430], [900, -30], 8, 110, '#e8f4ff', 0.34, 6) +
    blur(16, oval(470, 300, 190, 150, '#0c1450', 'opacity=".5"')) +
    cape +
    copter +
    woman +
    hero +
    many(40, () => line(`M${r() * W} ${r() * 540}l2 ${14 + r() * 24}`, '#dce8ff', 1.4, 'opacity=".35"')) +
    vignette(0.45, '#060a34')
  )
}
