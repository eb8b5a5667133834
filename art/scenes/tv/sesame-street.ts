import { type Lamp, lit } from '../actors.ts'
import { hairs, shag } from '../folk.ts'
import {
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
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** Evening on a city street, seen from behind: on the steps a huge yellow bird reads to a shaggy blue fellow who sits in a rain of biscuit crumbs; grumpy eyes look out from under the lid of a dustbin. */
export default function friendsOnTheSteps(): string {
  const r = dice(1969),
    lamp: Lamp = { from: [-0.4, -0.92], rim: '#fff0b0', shade: '#3a1a5a', depth: 0.45 },
    cam = camera({ eye: [0, 1.75, 0], tilt: 3, shades: { left: -0.22, right: -0.22, front: 0.05 } })
  // Houses across the street: bay windows, stoops with rails, cornices.
  const house = (x: number, w: number, h: number, c: string) =>
    cam.box([x, 0, 27], [w, h, 4], c, {
      front: on =>
        line(on(joints(0, 0.4, w, h - 0.5, 0.6, 0.3, 0.5)), dark(c, 0.25), 1, 'opacity=".4"') +
        shape(on(tile(-0.1, 0, w + 0.2, 0.45)), light(c, 0.45)) +
        many(3, j =>
          many(2, i => {
            const [a, b] = [0.5 + i * (w - 2), 0.9 + j * 2.3],
              glows = r() < 0.4
            return (
              shape(on(tile(a - 0.12, b - 0.14, 1.24, 1.7)), light(c, 0.5)) +
              shape(on(tile(a, b, 1, 1.45)), glows ? '#ffe08a' : '#6a7ab8') +
              line(on(`M${a} ${b + 0.7}h1`), light(c, 0.5), 3) +
              (r() < 0.4
                ? many(4, k =>
                    oval(
                      ...(cam.at(x - w / 2 + a + 0.15 + k * 0.25, h - b - 1.4, 25) as [number, number]),
                      5,
                      5,
                      ['#ff5a7a', '#ffd23a'][k % 2]!,
                    ),
                  )
                : '')
            )
          }),
        ),
    })
  const bulk = (d: string, c: string, shade: string) =>
    shape(d, radial(-20, -60, 300, [0, light(c, 0.35)], [0.5, c], [1, shade]))
  // The bird: a mountain of feathers, a long neck.
  const feathers = (seed: number, count: number, [x, y, w, h]: number[], c: string, len: number) => {
    const q = dice(seed),
      list = Array.from({ length: count }, () => [x! + q() * w!, y! + q() * h!] as [number, number]).sort(
        (a, b) => b[1] - a[1],
      )
    return list
      .map(([px, py]) => {
        const tone = [light(c, 0.4), c, dark(c, 0.14), light(c, 0.2)][Math.floor(q() * 4)]!
        return group(
          `translate(${px.toFixed()} ${py.toFixed()}) rotate(${((px - x! - w! / 2) * -0.09 + q() * 16 - 8).toFixed()})`,
          shape(
            `M${-len * 0.24} 0Q${-len * 0.3} ${len * 0.7} 0 ${len}Q${len * 0.3} ${len * 0.7} ${len * 0.24} 0Z`,
            tone,
          ),
        )
      })
      .join('')
  }
  const yellow = '#ffcf24',
    body = shag(
      '0,-250 52,-244 92,-200 118,-120 132,-30 124,60 60,84 -60,84 -124,60 -132,-30 -118,-120 -92,-200 -52,-244',
      13,
      110,
    ),
    neck = shag('-34,-236 -44,-300 -50,-352 -24,-386 14,-390 44,-366 48,-320 40,-270 40,-230', 10, 70)
  const bird =
    lit(lamp, 2.4, bulk(body, yellow, '#d88a10')) +
    clip(body, feathers(4, 210, [-130, -250, 260, 320], yellow, 34)) +
    // He turns his head to his friend: the tip of a beak shows.
    lit(
      lamp,
      2,
      shape(
        soft('36,-344! 60,-350 82,-336 88,-324! 60,-318 40,-318!'),
        linear(0, -350, 0, -318, [0, '#ffc06a'], [1, '#e87a24']),
      ),
    ) +
    lit(lamp, 2, bulk(neck, yellow, '#e09a14')) +
    clip(neck, feathers(7, 150, [-54, -392, 108, 170], yellow, 24)) +
    many(5, i =>
      line(`M${-12 + i * 6} -384q${-8 + i * 4} -26 ${-16 + i * 10} -40`, i % 2 ? '#ffe67a' : '#f0b41c', 6),
    )
  const span = '70,-190 118,-170 160,-110 186,-52 170,-30 140,-44 100,-90',
    wing =
      lit(lamp, 2, bulk(shag(span, 11, 60), yellow, '#d88a10')) +
      clip(soft(span), feathers(9, 50, [70, -190, 120, 150], yellow, 26))
  const blue = '#2f7af0',
    fur = shag(
      '0,-196 40,-192 74,-160 88,-110 112,-60 118,20 90,70 -90,70 -118,20 -112,-60 -88,-110 -74,-160 -40,-192',
      12,
      130,
    )
  const biscuit = (x: number, y: number, s: number, bite = true) =>
    group(
      `translate(${x} ${y}) rotate(${x % 90})`,
      lit(
        lamp,
        1.2,
        shape(
          bite
            ? `M${-s} 0A${s} ${s} 0 1 1 ${s * 0.5} ${s * 0.86}Q${s * 0.1} ${s * 0.9} ${s * 0.1} ${s * 0.5}Q${-s * 0.4} ${s * 0.6} ${-s * 0.4} ${s * 0.2}Q${-s * 0.8} ${s * 0.3} ${-s} 0Z`
            : `M${-s} 0A${s} ${s} 0 1 1 ${s} 0A${s} ${s} 0 1 1 ${-s} 0Z`,
          '#d8964a',
        ),
      ),
      oval(-s * 0.2, -s * 0.4, s * 0.17, s * 0.17, '#5a2c20'),
      oval(s * 0.4, -s * 0.1, s * 0.17, s * 0.17, '#5a2c20'),
      oval(s * 0.1, -s * 0.7, s * 0.14, s * 0.14, '#5a2c20'),
    )
  const arm = '78,-110 108,-132 132,-186 150,-208 166,-190 158,-140 128,-84 96,-64'
  const monster =
    lit(lamp, 2.2, bulk(fur, blue, '#1a3aa0')) +
    clip(fur, hairs(5, 420, [-120, -196, 240, 270], blue, 22, 3)) +
    // Both arms are busy: biscuits fly over his shoulders.
    many(2, i =>
      group(
        `scale(${i ? -1 : 1} 1)`,
        lit(lamp, 2, bulk(shag(arm, 10, 60), blue, '#1a3aa0')),
        clip(soft(arm), hairs(i + 20, 70, [80, -206, 84, 130], blue, 18, 3)),
      ),
    ) +
    biscuit(-154, -204, 30) +
    biscuit(158, -208, 27, false)
  const green = '#5a9a34'
  const bin =
    blur(8, oval(0, 4, 92, 12, '#2a1440', 'opacity=".6"')) +
    // It is dark in there, but for two eyes; green fingers hold the rim.
    shape('M-74-150L-66-212L70-238L74-150Z', '#14201c') +
    many(
      2,
      i =>
        oval(i ? 24 : -22, -176, 16, 15, '#fff6c0') +
        oval(i ? 16 : -30, -173, 6, 7, '#14201c') +
        shape(i ? 'M4-178L42-192V-200H4Z' : 'M-2-178L-40-188V-200H-2Z', '#14201c'),
    ) +
    lit(
      lamp,
      2,
      shape(
        'M-76-150H76L64 0H-64Z',
        linear(-76, 0, 76, 0, [0, '#c8d0e0'], [0.3, '#f0f4fa'], [0.6, '#9aa4bc'], [1, '#6a7290']),
      ),
    ) +
    many(7, i => line(`M${-58 + i * 19} -140L${-50 + i * 16.6} -8`, '#7a84a0', 3.4)) +
    line('M-70-70H70', '#e8eef8', 7) +
    line('M-78-150H78', '#e8eef8', 8) +
    many(4, i =>
      lit(
        lamp,
        1.4,
        bulk(
          shag(
            `${-62 + i * 14},-164 ${-50 + i * 14},-164 ${-49 + i * 14},-136 ${-56 + i * 14},-128 ${-63 + i * 14},-136`,
            4,
            24,
          ),
          green,
          '#2a5a24',
        ),
      ),
    ) +
    group(
      'translate(0 -226) rotate(-11)',
      lit(
        lamp,
        2,
        shape(
          soft('-88,8! -60,-14 0,-24 60,-14 88,8!'),
          linear(0, -24, 0, 8, [0, '#f0f4fa'], [1, '#8a94ae']),
        ),
        rect(-90, 4, 180, 8, '#c8d0e0'),
      ),
      line('M-14-24Q0-42 14-24', '#7a84a0', 6),
    )
  return (
    sky([0, '#5a8ae8'], [0.3, '#ffc8b0'], [0.5, '#fff0b8']) +
    glow(250, 160, 330, '#fff6c8', 0.9) +
    [
      [-19.4, 6.2, 9.4, '#c8705a'],
      [-13, 6.2, 10.4, '#a8587a'],
      [6.4, 6.2, 9.6, '#4a8aa8'],
      [12.8, 6.2, 10.8, '#d88a4a'],
      [-6.6, 6.2, 8.4, '#d86a5a'],
      [19.4, 6.2, 9, '#a8687a'],
      [0, 6.3, 11.4, '#e08a5a'],
    ]
      .map(([x, w, h, c]) => house(x as number, w as number, h as number, c as string))
      .join('') +
    shape(
      cam.floor(0, -30, 25)(tile(0, 0, 60, 24.5)),
      linear(0, 330, 0, 540, [0, '#e0c0c8'], [1, '#a88ab0']),
    ) +
    shape(
      cam.floor(0.01, -30, 21)(tile(0, 0, 60, 14)),
      linear(0, 340, 0, 500, [0, '#9a84b8'], [1, '#6a5a98']),
    ) +
    many(9, i => shape(cam.floor(0.02, -14, 13)(tile(i * 3.1, 0, 1.6, 0.3)), '#fff0c8')) +
    // A lamp post.
    shape(ribbon(points('640,372 640,220 640,110'), [12, 8, 7], 6), '#2c5a5a') +
    shape('M622 108L630 74H650L658 108Z', '#fff3b8') +
    shape('M618 74H662L648 58H632Z', '#2c5a5a') +
    glow(640, 92, 90, '#ffe9a0', 0.8) +
    // Our steps: the broad brown stone they sit on.
    shape('M-10 470H970V560H-10Z', linear(0, 470, 0, 540, [0, '#c88a6a'], [1, '#8a4a4a'])) +
    shape('M-10 470H970V482H-10Z', '#f0c09a') +
    shape(ribbon(points('36,480 36,400'), [16, 16], 4), '#24305a') +
    oval(36, 392, 15, 15, '#3a4a8a') +
    blur(10, oval(370, 478, 300, 14, '#3a1440', 'opacity=".6"')) +
    group('translate(252 440) scale(.95)', bird) +
    // The picture book in his wing.
    group(
      'translate(424 368) rotate(-10)',
      lit(
        lamp,
        1.6,
        shape('M-6-46L56-54V24L-4 34L-62 22V-56Z', '#e83a4a'),
        shape('M-4-42L50-50V18L-4 28L-56 17V-51Z', '#fffbee'),
      ),
      line('M-4-42V28', '#c8b8a8', 2),
      oval(22, -18, 14, 14, '#ffd23a'),
      shape('M-44-34H-18V-10H-44Z', '#4ab0e0'),
      line('M-44 0L-16 5M-44 8L-16 13M10 12L40 7', '#a89ab0', 3),
    ) +
    group('translate(252 440) scale(.95)', wing) +
    group('translate(604 436) scale(.9)', monster) +
    biscuit(474, 196, 17) +
    biscuit(706, 214, 18, false) +
    biscuit(740, 292, 13) +
    biscuit(530, 148, 12) +
    many(70, () =>
      oval(
        590 + (r() + r() - 1) * 190,
        170 + r() * 290,
        1.5 + r() * 3,
        1.5 + r() * 3,
        r() < 0.3 ? '#7a4424' : '#e0a25a',
      ),
    ) +
    group('translate(826 506) scale(1.04)', bin) +
    vignette(0.3, '#3a1450')
  )
}
