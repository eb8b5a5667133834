import { pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  poly,
  rect,
  rush,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { camera, type Spot, tile } from '../room.ts'
import { patchy, wavy } from '../surface.ts'

/** On a motor boat far out in the bay at night a black glove holds a glass slide with one red drop against the moon; a wooden box full of such slides lies open on the rail, the neon hotels of the coast glow behind the wake. */
export default function slideAgainstTheMoon(): string {
  const r = dice(2006),
    moon: Glow = { from: 250, sun: '#a8e8f4', shade: '#020812', lit: 1, dim: 1 },
    horizon = 268
  // Hotels of the thirties: rounded corners, bands of neon, a fin with light on top.
  const tubes = ['#ff5a9c', '#3af0e0', '#ffb04a', '#ff7a5a', '#7af0a0']
  const hotel = (x: number, w: number, h: number, i: number) => {
    const c = tubes[i % tubes.length]!,
      top = horizon - h
    return (
      shape(
        `M${x} ${horizon}V${top + 6}Q${x} ${top} ${x + 6} ${top}H${x + w - 6}Q${x + w} ${top} ${x + w} ${top + 6}V${horizon}Z`,
        linear(0, top, 0, horizon, [0, '#10324a'], [1, dark(c, 0.55)]),
      ) +
      many(Math.floor(h / 13), k =>
        line(
          `M${x + 3} ${top + 10 + k * 13}H${x + w - 3}`,
          c,
          1.8,
          `opacity="${(0.35 + r() * 0.6).toFixed(2)}"`,
        ),
      ) +
      (i % 2
        ? rect(x + w / 2 - 4, top - 22, 8, h * 0.8, '#0c2438') +
          line(`M${x + w / 2} ${top - 20}V${top + h * 0.55}`, light(c, 0.5), 2.4)
        : '')
    )
  }
  const coast =
    many(26, i =>
      hotel(
        -14 + i * 38 + r() * 8,
        26 + r() * 16,
        26 + r() ** 2 * 62 + (i > 3 && i < 13 ? 18 : 0),
        Math.floor(r() * 9),
      ),
    ) +
    many(17, i => {
      const [x, h] = [20 + i * 58 + r() * 26, 26 + r() * 18]
      return (
        line(`M${x} ${horizon}q3-${h / 2} 0-${h}`, '#06141f', 2.6) +
        many(6, k => frond(x, horizon - h, 17, -200 + k * 44, '#06141f', 6))
      )
    }) +
    rect(0, horizon - 5, 960, 6, '#06141f')

  // The stern: a flat rail of white paint and teak, the box stands on it.
  const cam = camera({
    eye: [0, 2.35, 0],
    tilt: 1,
    shades: { top: 0.3, front: 0.02, left: -0.05, right: -0.3 },
  })
  // The stern bends away from us in the middle.
  const stern = (y: number) => `M-20 ${y + 46}Q470 ${y - 46} 980 ${y + 46}`
  const box: Spot = [-2.75, 0, 9.4],
    turn = -14
  const rad = (turn * Math.PI) / 180,
    inBox = (a: number, b: number, e: number): Spot => [
      box[0] + a * Math.cos(rad) - e * Math.sin(rad),
      b,
      box[2] + a * Math.sin(rad) + e * Math.cos(rad),
    ]
  // Slides stand one behind the other like records; each shows its drop.
  const slides = many(13, i => {
    const a = -1.2 + i * 0.2,
      tip = 0.16,
      on = cam.sheet(inBox(a + tip, 1.62, 0.42), [Math.sin(rad), 0, -Math.cos(rad)], [-0.09, -1, 0])
    return (
      shape(on(tile(0, 0, 0.84, 1.1)), linear(0, 300, 0, 400, [0, '#e4fbff', 0.72], [1, '#5aa4b8', 0.55])) +
      line(on('M0 0H.84V1.1'), '#ffffff', 1.3, 'opacity=".85"') +
      shape(on('M.42 .2C.62 .2 .62 .5 .42 .5C.22 .5 .22 .2 .42 .2Z'), '#e01a34')
    )
  })
  const shadow = cam.flat(inBox(-1.6, 0, 0.7), inBox(2.2, 0, 0.7), inBox(2.1, 0, -0.7), inBox(-1.5, 0, -0.8))
  const wood = '#8a5434'
  const casket =
    // The lid leans back.
    shape(
      cam.flat(inBox(-1.5, 0.9, 0.6), inBox(1.5, 0.9, 0.6), inBox(1.5, 2.05, 1.15), inBox(-1.5, 2.05, 1.15)),
      linear(0, 250, 0, 340, [0, light(wood, 0.2)], [1, dark(wood, 0.5)]),
    ) +
    line(
      cam.flat(
        inBox(-1.36, 1.04, 0.66),
        inBox(1.36, 1.04, 0.66),
        inBox(1.36, 1.92, 1.09),
        inBox(-1.36, 1.92, 1.09),
      ),
      dark(wood, 0.6),
      1.6,
    ) +
    shape(
      cam.flat(inBox(-1.5, 0.9, -0.6), inBox(1.5, 0.9, -0.6), inBox(1.5, 0.9, 0.6), inBox(-1.5, 0.9, 0.6)),
      '#1c0e14',
    ) +
    cam.box(
      box,
      [3, 0.9, 1.2],
      wood,
      {
        front: on =>
          line(on('M.06 .08H2.94M.06 .82H2.94'), dark(wood, 0.5), 1.4) +
          many(5, i =>
            line(
              on(`M.1 ${0.2 + i * 0.13}Q1.2 ${0.14 + i * 0.14} 2.9 ${0.22 + i * 0.12}`),
              dark(wood, 0.35),
              1.2,
              'opacity=".5"',
            ),
          ) +
          shape(on(tile(1.36, 0, 0.28, 0.24)), '#e8c070') +
          line(on('M1.5 .08V.18'), '#5a3a24', 2),
        top: on => shape(on(tile(0.09, 0.09, 2.82, 1.02)), '#1c0e14'),
      },
      turn,
    ) +
    // Only what stands above the front wall.
    clip(
      poly(
        [inBox(-1.41, 0.9, -0.51), inBox(1.41, 0.9, -0.51)]
          .map(p => cam.at(...p))
          .concat([
            [700, 0],
            [-300, 0],
          ]),
      ),
      slides,
    )

  const sleeve = soft('700,428! 716,388 742,372! 820,412 980,470! 980,600! 850,600 780,520')
  // The slide in the moonlight: seen through it the world is a little brighter.
  const slide = group(
    'translate(112 4) rotate(140)',
    shape(
      'M-158-34H18V34H-158Z',
      linear(-158, -34, -40, 40, [0, '#f4ffff', 0.5], [0.5, '#a8f0f8', 0.2], [1, '#e8ffff', 0.42]),
    ),
    shape('M-24-34H18V34H-24Z', '#f4fbf8', 'opacity=".9"'),
    line('M-158-34H18M-158 34H18M-158-34V34', '#ffffff', 2.4),
    line('M-150-26L-118-26M-150-18L-132-18', '#ffffff', 2, 'opacity=".8"'),
    glow(-92, 0, 44, '#ff2a44', 0.5),
    oval(-92, 0, 20, 19, '#d81030'),
    oval(-92, 0, 13, 12, '#a80820'),
    oval(-99, -7, 5, 3.4, '#ffb8b8'),
  )
  return (
    sky([0, '#020a18'], [0.3, '#06263a'], [0.5, '#15560a']) +
    stars(6, 90, 190) +
    haze(480, horizon, 640, 90, '#ff6aa0', 0.4) +
    glow(560, 150, 330, '#8ae8f0', 0.6) +
    oval(560, 150, 98, 98, '#f2fdf4') +
    clip(
      'M462 150a98 98 0 1 0 196 0a98 98 0 1 0-196 0Z',
      patchy({ grain: 60, cover: 0.42, edge: 3, seed: 5 }, rect(460, 50, 200, 200, '#b8dcd8')),
    ) +
    patchy(
      { grain: [300, 40], cover: 0.4, edge: 2.4, seed: 9 },
      rect(0, -10, 960, 250, '#2a7a8c', 'opacity=".55"'),
    ) +
    coast +
    // Water: the coast again, drawn out and trembling, then the moon's road and the wake.
    rect(0, horizon, 960, 300, linear(0, horizon, 0, 540, [0, '#0c3c4c'], [0.4, '#05202f'], [1, '#020a14'])) +
    clip(
      `M0 ${horizon}H960V540H0Z`,
      wavy(
        { grain: [90, 9], sway: 9, seed: 4 },
        rush(1.5, 12, group(`translate(0 ${horizon * 2.7}) scale(1 -1.7)`, coast)),
      ),
      rect(0, horizon, 960, 280, linear(0, horizon, 0, 460, [0, '#042030', 0.1], [1, '#031522', 0.9])),
      many(90, () => {
        const t = r() ** 1.4
        return oval(
          560 + (r() + r() - 1) * (50 + t * 120),
          horizon + 4 + t * 170,
          5 + t * 34 * r(),
          0.8 + t * 2,
          '#d8fff4',
          `opacity="${(0.35 + r() * 0.5).toFixed(2)}"`,
        )
      }),
      shape(
        soft(`446,${horizon + 2}! 450,${horizon + 2}! 500,330 620,460! 520,460! 466,340`),
        '#c8f8f0',
        'opacity=".12"',
      ),
      shape(
        soft(`446,${horizon + 2}! 442,${horizon + 2}! 390,330 270,460! 370,460! 428,340`),
        '#c8f8f0',
        'opacity=".12"',
      ),
      patchy(
        { grain: [60, 14], cover: 0.5, edge: 6, seed: 3 },
        shape(`M446 ${horizon + 2}L620 460H270Z`, '#e8fffa', 'opacity=".5"'),
      ),
    ) +
    // The stern: white paint, teak, a chrome rail on short posts.
    shape(
      `${stern(440)}V560H-20Z`,
      linear(0, 400, 0, 540, [0, '#e4f4f4'], [0.2, '#9ac0ca'], [1, '#3a6474']),
    ) +
    shape(
      `${stern(456)}V560H-20Z`,
      linear(0, 410, 0, 540, [0, '#b87c50'], [0.5, '#7a4a38'], [1, '#3c2428']),
    ) +
    many(7, i => line(stern(463 + i * (10 + i * 2)), '#2c1822', 1.6, 'opacity=".7"')) +
    many(3, i => {
      const x = [40, 424, 900][i]!,
        rise = 46 * ((x - 480) / 500) ** 2
      return (
        line(`M${x} ${446 + rise}V${392 + rise}`, '#7aa0ac', 7) +
        line(`M${x - 1.5} ${444 + rise}V${392 + rise}`, '#f0ffff', 2)
      )
    }) +
    line(stern(390), '#0c2430', 12) +
    line(stern(389), '#8ab4c0', 9) +
    line(stern(387), '#f4ffff', 2.6) +
    // A cleat with its rope.
    blur(4, oval(470, 486, 60, 8, '#0c0610', 'opacity=".6"')) +
    line('M420 470Q440 482 470 470T520 474', '#e8ecf0', 9) +
    line('M448 484V468M492 484V468', '#6a8a98', 8) +
    many(
      3,
      i =>
        line(`M${456 + i * 11} 462q-8 12 4 20`, '#d8c8a8', 7) +
        line(`M${455 + i * 11} 464q-7 9 2 16`, '#fff6e0', 2),
    ) +
    line('M478 482Q520 512 600 500T700 540', '#d8c8a8', 7) +
    line('M478 480Q520 509 600 497T700 537', '#fff6e0', 1.8, 'opacity=".7"') +
    blur(6, shape(shadow, '#0a0610', 'opacity=".6"')) +
    casket +
    // The hand.
    round({ ...moon, lit: 0.5 }, 16, shape(sleeve, '#22343e')) +
    clip(
      sleeve,
      many(6, i =>
        line(
          `M${716 + i * 9} ${452 + i * 7}Q${744 + i * 9} ${430 + i * 7} ${758 + i * 9} ${386 + i * 7}`,
          '#0c1a24',
          3,
          'opacity=".8"',
        ),
      ),
      line(
        'M800 430Q850 452 890 440M830 520Q900 500 930 470M870 470Q920 500 970 490',
        '#0a1620',
        5,
        'opacity=".7"',
      ),
      line('M802 425Q850 446 888 435M832 514Q896 494 926 464', '#5a8a98', 1.8, 'opacity=".6"'),
    ) +
    group(
      'translate(580 284) rotate(44) scale(-1.5 1.5) translate(-112 -4)',
      pinch(moon, '#1c2430', { between: slide, glove: true, closed: true }),
    ) +
    vignette(0.5, '#01060e')
  )
}
