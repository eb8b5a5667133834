import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const street: Lamp = { from: [0, -1], rim: '#fff0a8', shade: '#0c1c2c', edge: 1, depth: 0.6 },
  form: Glow = { from: 270, sun: '#fff2a8', shade: '#0e1c34', lit: 0.5, dim: 0.85 }
const green = '#5aa84a'

/** Down in a brick sewer, under the light of a street grating, four big turtles with a blue, a red, an orange and a purple headband share a steaming pizza; a rat with a stick throws its shadow on the tunnel wall. */
export default function dinnerBelowTheStreet(): string {
  // ---- the tunnel: rings of bricks that shrink into the dark ----
  const ring = (i: number) => {
    const [a, b] = [640 - i * 74, 640 - (i + 1) * 74],
      at = (t: number, d: number): Pt => [480 + Math.cos(t) * d, 236 + Math.sin(t) * d * 0.86],
      n = 40,
      c = ['#9a6a4a', '#7c5444', '#64483f', '#4e3e3e', '#3c343c', '#2c2c38', '#1e2432'][i]!
    return (
      oval(480, 236, a, a * 0.86, c) +
      many(n, k => {
        const t = ((k + (i % 2) * 0.5) / n) * 6.283,
          s = 6.283 / n
        return shape(
          poly([
            at(t + 0.012, a - 4),
            at(t + s - 0.012, a - 4),
            at(t + s - 0.012, b + 5),
            at(t + 0.012, b + 5),
          ]),
          (k * 7 + i * 3) % 5 < 2 ? light(c, 0.1) : dark(c, 0.12 + ((k * 3) % 4) * 0.04),
        )
      })
    )
  }
  const tunnel = many(7, ring)
  const rat =
    shape(
      soft(
        '436,340! 446,270 456,232 466,212! 452,206 424,202 414,196! 436,184 456,170! 446,150 456,134 472,138 478,156! 490,156! 494,136 512,132 520,148 510,168! 522,186 520,206! 536,230 546,280 552,340!',
      ),
      '#141826',
    ) +
    line('M428 338L440 214M438 250L470 262M548 330Q590 330 584 290T600 262', '#141826', 7) +
    line('M424 198L404 190M424 201L402 204', '#141826', 2)
  const pipe = (y: number, c: string) =>
    lit(street, 3, line(`M-20 ${y}H150Q190 ${y} 190 ${y - 40}V-20`, c, 20)) +
    lit(street, 2, rect(60, y - 15, 14, 30, light(c, 0.1)), rect(176, 60, 30, 14, light(c, 0.1)))

  // ---- a turtle from the front, behind the table: eyes white in the band, a slice before the mouth ----
  const band = (c: string, grin: string) =>
    round(form, 7, shape(soft('-58,-6 -50,-50 0,-72 50,-50 58,-6 62,24 40,54 0,62 -40,54 -62,24'), green)) +
    clip(
      soft('-58,-6 -50,-50 0,-72 50,-50 58,-6 62,24 40,54 0,62 -40,54 -62,24'),
      lit(street, 2, shape(soft('-80,-30! -30,-36 0,-28 30,-36 80,-30! 80,10! 34,10 0,0 -34,10 -80,10!'), c)),
    ) +
    shape(soft('-40,-10! -24,-24 -8,-12! -16,0 -32,0'), '#ffffff') +
    shape(soft('40,-10! 24,-24 8,-12! 16,0 32,0'), '#ffffff') +
    oval(-7, 16, 2.4, 3, dark(green, 0.6)) +
    oval(7, 16, 2.4, 3, dark(green, 0.6)) +
    grin
  const body = (s: number) =>
    round(
      form,
      9,
      // Rim of the shell, arms, breastplate.
      shape(soft('-104,80 -92,10 -50,-30 50,-30 92,10 104,80 90,190 -90,190'), '#6a5a34'),
      limb(`${-s * 70},40 ${-s * 104},90 ${-s * 66},142`, [50, 44, 36], green),
    ) +
    round(form, 8, shape(soft('-58,10 0,-4 58,10 66,90 54,180 -54,180 -66,90'), '#e8c870')) +
    line('M-62 62H62M-62 112H62M0 4V180', '#a8803a', 4, 'opacity=".7"')
  const grin =
    shape(soft('-30,28! 0,34 30,28! 18,46 0,50 -18,46'), '#4a1a2c') +
    shape('M-26 30Q0 37 26 30L22 38Q0 43-22 38Z', '#ffffff')
  const chewing = line('M-20 34Q0 42 22 32M30 22Q46 32 34 46', dark(green, 0.5), 4)

  // ---- a turtle from behind: shell, knot, tails of the band ----
  const back = (x: number, y: number, tilt: number, c: string, side: 1 | -1, weapon: string) =>
    group(
      `translate(${x} ${y}) rotate(${tilt})`,
      round(
        form,
        10,
        limb(`${side * 84},-30 ${side * 152},10 ${side * 170},-52`, [62, 52, 40], green),
        limb(`${-side * 84},-30 ${-side * 132},40 ${-side * 120},120`, [62, 54, 42], green),
        limb('0,-110 0,-60', [66, 90], green),
        shape(soft('-62,-150 -54,-196 0,-218 54,-196 62,-150 50,-112 0,-96 -50,-112'), green),
      ),
      clip(
        soft('-62,-150 -54,-196 0,-218 54,-196 62,-150 50,-112 0,-96 -50,-112'),
        lit(street, 2, shape('M-80-182Q0-168 80-182V-142Q0-126-80-142Z', c)),
      ),
      lit(
        street,
        2.4,
        shape(soft('0,-158! 40,-150 74,-112 100,-106! 78,-84 44,-92 10,-146!'), dark(c, 0.12)),
        shape(soft('-4,-156! -14,-110 8,-74 -4,-46! 30,-64 24,-110 10,-154!'), c),
        oval(2, -155, 13, 12, light(c, 0.12)),
      ),
      round(
        form,
        16,
        shape(soft('-112,-20 -92,-84 0,-112 92,-84 112,-20 116,60 84,140 0,170 -84,140 -116,60'), '#5f5230'),
      ),
      round(
        form,
        10,
        shape(soft('-92,-14 -74,-66 0,-90 74,-66 92,-14 94,56 66,118 0,142 -66,118 -94,56'), '#86743e'),
      ),
      // Plates of the shell.
      line(
        'M-34-54L34-54L52 0L34 54L-34 54L-52 0ZM-34-54L-54-80M34-54L54-80M52 0H94M-52 0H-94M34 54L66 116M-34 54L-66 116M-18 54L-16 138M18 54L16 138',
        '#4a3c28',
        6,
      ),
      line('M-30-49H30M-80-8H-56M58-8H84M-28 60H-22', '#c8b46a', 4, 'opacity=".8"'),
      weapon,
      lit(street, 2, shape('M-108-52L96 116L82 132L-116-34Z', '#7a4a2c')),
    )
  const swords = many(2, i =>
    group(
      `rotate(${i ? 38 : -38})`,
      lit(
        street,
        2,
        rect(-7, -190, 14, 62, '#e8e8f0', 'rx="5"'),
        shape('M-20-130H20V-120H-20Z', '#ffc84a'),
        rect(-9, -120, 18, 230, '#2c3450', 'rx="6"'),
      ),
      line('M-7-180l14 12M-7-164l14 12M-7-148l14 12', '#3a4a8a', 3),
    ),
  )
  const staff = group(
    'rotate(34)',
    lit(street, 2, rect(-9, -236, 18, 440, '#a8703c', 'rx="8"')),
    line('M-8-20l16 8M-8-8l16 8M-8 4l16 8M-8 16l16 8', '#6a3ab0', 5),
  )

  // ---- the pizza on a cable drum, a slice on its way up with strings of cheese ----
  const slice = (x: number, y: number, t: number, s: number) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${s})`,
      lit(
        street,
        1.6,
        shape(soft('0,44! -34,-26! 0,-34 34,-26!'), linear(0, -30, 0, 40, [0, '#ffd05a'], [1, '#ffb03a'])),
        shape(soft('-38,-24 0,-44 38,-24 34,-16 0,-30 -34,-16'), '#c87a34'),
      ),
      oval(-8, -8, 8, 7, '#d83a2c') + oval(10, -14, 7, 6, '#d83a2c') + oval(2, 12, 6, 6, '#d83a2c'),
    )
  const table =
    lit(
      street,
      3,
      shape(
        'M300 396L330 540H630L660 396Z',
        linear(300, 0, 660, 0, [0, '#4a3030'], [0.5, '#9a6a44'], [1, '#4a3030']),
      ),
      oval(480, 396, 206, 56, '#c08850'),
    ) +
    many(7, i =>
      line(
        `M${330 + i * 50} ${430 + Math.sin((i / 6) * 3.14) * 20}L${346 + i * 45} 560`,
        '#3a2428',
        3,
        'opacity=".6"',
      ),
    ) +
    lit(street, 2, shape('M324 392L424 352H560L640 392L560 432H400Z', '#f4e8d4')) +
    oval(480, 388, 124, 33, '#c8702e') +
    oval(480, 384, 122, 32, radial(480, 370, 130, [0, '#ffe68a'], [0.7, '#ffbf42'], [1, '#e0862e'])) +
    shape('M480 384L596 372A122 32 0 0 1 540 412Z', '#f4e8d4') +
    line('M480 384L364 376M480 384L420 357M480 384L540 356M480 384L446 414', '#c8702e', 3) +
    scatter(5, 15, (q, i) => {
      const a = 1.2 + (i / 15) * 4.6,
        d = 0.4 + q() * 0.45
      return (
        oval(
          480 + Math.cos(a) * 118 * d,
          383 + Math.sin(a) * 29 * d,
          10,
          4.6,
          i % 4 ? '#d8382c' : '#4a9a3a',
        ) + oval(478 + Math.cos(a) * 118 * d, 382 + Math.sin(a) * 29 * d, 4, 1.6, '#ff9a7a')
      )
    })
  const cheese =
    line('M548 322Q540 356 530 384M560 330Q562 356 556 388M572 322Q590 350 580 382', '#ffdf7a', 5) +
    line('M548 322Q540 356 530 384M572 322Q590 350 580 382', '#fff6c0', 1.6)
  const paw = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      round(
        form,
        4,
        limb('0,0 26,-10 40,4', [22, 19, 15], green),
        limb('0,6 28,8 38,20', [22, 19, 15], green),
        limb('-4,0 6,-26 22,-30', [20, 17, 14], green),
        oval(-4, 4, 20, 19, green),
      ),
    )
  return (
    rect(0, 0, W, H, '#141c2a') +
    tunnel +
    oval(480, 226, 120, 104, radial(480, 250, 130, [0, '#e8c070'], [0.7, '#8a6a50'], [1, '#3a3440'])) +
    clip('M360 226a120 104 0 1 0 240 0a120 104 0 1 0-240 0Z', rat) +
    pipe(250, '#3f7a74') +
    glow(480, -30, 420, '#fff2a8', 0.75) +
    // The grating over their heads cuts the light in strips.
    many(5, i => beam([420 + i * 30, -40], [300 + i * 90, 470], 15, 74, '#fff6c0', 0.4, 5)) +
    lit(street, 2, rect(394, -8, 172, 22, '#2c3440', 'rx="6"')) +
    many(6, i => rect(404 + i * 27, -4, 15, 12, '#fffbe0', 'rx="3"')) +
    group('translate(338 214)', body(1), band('#f08a24', grin)) +
    group('translate(626 206)', body(-1), band('#e03434', chewing)) +
    table +
    cheese +
    slice(560, 296, 196, 1.02) +
    paw(596, 282, 176) +
    slice(404, 288, 24, 0.86) +
    paw(378, 300, -30) +
    glow(480, 380, 190, '#ffd870', 0.5) +
    // Steam.
    blur(
      5,
      line('M440 350Q420 310 446 280T430 220M500 350Q520 300 496 270T514 200', '#fff6d8', 8, 'opacity=".4"'),
    ) +
    back(158, 404, 7, '#3a7af0', 1, swords) +
    back(800, 410, -7, '#8a4ad8', -1, staff) +
    paw(336, 362, -4) +
    paw(628, 360, 196) +
    scatter(7, 34, q => oval(q() * W, q() * H, 1.6 + q() * 2, 2 + q() * 3, '#d8f0d0', 'opacity=".5"')) +
    vignette(0.55, '#060c18')
  )
}
