import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  radial,
  rain,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const bay: Lamp = { from: [0.3, -0.95], rim: '#fff0b8', shade: '#1a1f4a', edge: 1, depth: 0.55 }

/** From inside a Hawaiian veranda: on the top step, backs to us, sit a girl in a red leaf-patterned dress and a small blue creature with huge ears, a ukulele between them, warm rain over the bay. */
export default function ukuleleInTheRain(): string {
  // ---- the bay in sunny rain ----
  const rainbow = ['#ff7a7a', '#ffb05a', '#ffe46a', '#8ae08a', '#6ac0ff', '#b08aff']
    .map((c, i) =>
      oval(520, 330, 400 - i * 13, 290 - i * 13, 'none', `stroke="${c}" stroke-width="14" opacity=".42"`),
    )
    .join('')
  const palm = (x: number, y: number, h: number, lean: number, k: number, c: string) =>
    line(`M${x} ${y}Q${x + lean * 0.2} ${y - h * 0.6} ${x + lean} ${y - h}`, '#7a5040', 11 * k) +
    line(`M${x - 2} ${y}Q${x + lean * 0.2 - 2} ${y - h * 0.6} ${x + lean - 2} ${y - h}`, '#d8a070', 3 * k) +
    [-168, -140, -96, -40, -12, 22, 158, 200]
      .map((a, i) => frond(x + lean, y - h, (96 + (i % 3) * 14) * k, a, i % 2 ? c : dark(c, 0.16), 12))
      .join('') +
    many(3, i => oval(x + lean - 8 * k + i * 8 * k, y - h + 6 * k, 6 * k, 7 * k, '#8a5a3a'))
  const view =
    sky([0, '#5aa8c8'], [0.3, '#a8dcc8'], [0.52, '#fff0b0']) +
    glow(640, 170, 380, '#fff6c0', 1) +
    cloud(330, 190, 300, '#fffdf0', '#a8ccc0', 4, 0.8) +
    cloud(820, 214, 260, '#fffdf0', '#a8d0bc', 2, 0.8) +
    mountain(120, 270, 170, 420, '#8ad0a0', '#4a9a94', 5) +
    mountain(360, 272, 96, 330, '#a0d8a8', '#68b0a0', 8) +
    mountain(860, 272, 130, 420, '#9ad8a4', '#5aa898', 3) +
    clip(`M0 0H${W}V270H0Z`, rainbow) +
    sea(268, '#a8f0dc', '#1f8aa0', '#fffde8', 640, 6, 130) +
    shape(soft('-20,330! 120,312 300,330 430,352 480,420! -20,440!'), '#3a9a5a') +
    shape(soft('980,320! 860,306 720,326 600,356 560,430! 980,440!'), '#4aa85a') +
    palm(226, 360, 190, -34, 0.9, '#3f9a4a') +
    palm(742, 366, 232, 46, 1.05, '#4aa84a') +
    palm(300, 372, 130, 26, 0.66, '#57b05a') +
    rain(5, 150, 0.14, 0.6)

  // ---- the veranda: dark posts, rail, planks that run to the light ----
  const wood = '#5a3248',
    veranda =
      shape('M-10-10H970V46L940 58H20L-10 46Z', linear(0, 0, 0, 58, [0, '#2a1838'], [1, '#6a3c4a'])) +
      line('M0 56H960', '#ffd89a', 3, 'opacity=".8"') +
      many(24, i => {
        const x = 20 + i * 40.5
        return glow(x, 60, 9, '#fff6c0', 0.6) + line(`M${x} 58V${66 + ((i * 7) % 12)}`, '#f0fff8', 2.4)
      }) +
      // Paper lanterns under the eaves.
      [250, 480, 710]
        .map(
          (x, i) =>
            line(`M${x} 40V66`, '#2a1838', 2) +
            glow(x, 88, 70, '#ffb04a', 0.7) +
            oval(
              x,
              88,
              22,
              20,
              radial(x, 88, 24, [0, '#fff8d0'], [1, ['#ff8a5a', '#ffc04a', '#ff7a9a'][i]!]),
            ) +
            line(
              `M${x - 9} 70Q${x - 15} 88 ${x - 9} 106M${x} 68V108M${x + 9} 70Q${x + 15} 88 ${x + 9} 106`,
              '#d8603a',
              1.4,
              'opacity=".7"',
            ),
        )
        .join('') +
      [96, 846].map(x => lit(bay, 3, rect(x, -20, 30, 460, wood))).join('') +
      [
        [-10, 96],
        [876, 970],
      ]
        .map(([a, b]) =>
          lit(
            bay,
            2.4,
            rect(a!, 318, b! - a!, 16, '#7a4450'),
            many(5, i => rect(a! + 6 + i * 22, 334, 9, 106, wood)),
          ),
        )
        .join('') +
      shape(
        'M-10 436H970V560H-10Z',
        linear(0, 436, 0, 540, [0, '#d89a6a'], [0.25, '#8a5058'], [1, '#3a2044']),
      ) +
      many(17, i =>
        line(`M${480 + (i - 8) * 64} 436L${480 + (i - 8) * 118} 560`, '#2a1638', 2.4, 'opacity=".55"'),
      ) +
      shape('M-10 434H970V444H-10Z', '#ffe0a8')

  // ---- the girl ----
  const skin = '#b8744c',
    leaf = (x: number, y: number, a: number, s = 1) =>
      group(
        `translate(${x} ${y}) rotate(${a}) scale(${s})`,
        shape(soft('0,-22! 9,-8 7,10 0,20! -7,10 -9,-8'), '#fff0dc'),
        line('M0-16V16M0-4L6-9M0-4L-6-9M0 6L6 1M0 6L-6 1', '#e0483f', 1.6),
      ),
    dress = soft('-48,16! -64,-8 -50,-48 -40,-92 -32,-112 32,-112 40,-92 50,-48 66,-8 50,16! 0,22'),
    girl =
      lit(
        bay,
        3,
        limb('-32,-104 -56,-70 -50,-28', [22, 18, 14], skin),
        limb('32,-104 66,-82 96,-66', [22, 18, 14], skin),
        oval(100, -64, 11, 10, skin),
        shape(dress, '#e0383f'),
      ) +
      clip(
        dress,
        leaf(-44, -6, 20),
        leaf(-8, 4, -14),
        leaf(32, -6, 30),
        leaf(48, 14, -30, 0.8),
        leaf(-30, -46, -24, 0.8),
        leaf(34, -52, 14, 0.8),
      ) +
      lit(
        bay,
        3,
        shape(
          soft(
            '-46,-160 -44,-196 -18,-220 18,-220 44,-196 48,-160 54,-110 50,-62 36,-30! 24,-40 8,-26! -6,-38 -22,-26! -34,-40 -48,-32! -54,-70 -52,-112',
          ),
          '#231630',
        ),
      ) +
      line('M-20-210Q-40-160-36-60M4-216Q-4-140 0-50M26-208Q42-150 36-56', '#5a3f70', 3.4) +
      // A red flower behind the ear.
      group(
        'translate(-40 -172)',
        many(5, i => oval(Math.cos(i * 1.257) * 9, Math.sin(i * 1.257) * 9, 8, 8, '#ff9ab0')),
        oval(0, 0, 5, 5, '#ffe06a'),
      )

  // ---- the blue one: ears like sails ----
  const blue = '#3f74d8',
    ear = (s: number) =>
      group(
        `scale(${s} 1)`,
        shape(
          soft('34,-150 70,-196 118,-226 156,-222 150,-186 160,-176! 140,-150 100,-122 56,-112'),
          '#4a80e4',
        ),
        shape(soft('58,-148 88,-184 124,-208 144,-208 138,-180 128,-162 96,-136 66,-126'), '#d87ab0'),
      ),
    body = shag('-46,16 -58,-20 -48,-66 -30,-96 30,-96 48,-66 58,-20 46,16 0,24', 5, 60),
    head = shag('-70,-108 -70,-146 -38,-180 38,-180 70,-146 70,-108 42,-80 -42,-80', 6, 66),
    imp =
      lit(
        bay,
        3,
        shape(ribbon(points('0,10 -30,24 -52,18'), [22, 20, 12], 10, true), blue),
        shape(body, linear(0, -90, 0, 20, [0, '#2a4fa0'], [0.5, blue], [1, '#3460bc'])),
        limb('36,-72 74,-62 92,-90', [30, 25, 20], blue),
        limb('-36,-72 -70,-50 -54,-26', [30, 25, 20], blue),
      ) +
      hairs(7, 34, [-40, -70, 80, 74], blue, 12) +
      lit(
        bay,
        3,
        ear(-1),
        group('rotate(10)', ear(1)),
        shape(soft('-12,-170 -20,-202 -4,-190 2,-210 10,-190 22,-198 14,-170'), '#5a90f0'),
        shape(head, linear(0, -180, 0, -80, [0, '#6098f4'], [0.6, '#4479dc'], [1, '#2f58b0'])),
      ) +
      hairs(4, 40, [-54, -160, 108, 60], blue, 12)
  const ukulele = group(
    'rotate(62)',
    lit(
      bay,
      2.4,
      rect(-6, -112, 12, 70, '#7a4430'),
      shape(soft('-9,-110! -11,-138! 0,-142 11,-138! 9,-110!'), '#a8623a'),
      oval(-14, -132, 4, 3.4, '#fff0d0'),
      oval(14, -132, 4, 3.4, '#fff0d0'),
      oval(-14, -120, 4, 3.4, '#fff0d0'),
      oval(14, -120, 4, 3.4, '#fff0d0'),
      shape(
        soft('0,-50 22,-44 26,-26 20,-10 32,12 26,36 0,44 -26,36 -32,12 -20,-10 -26,-26 -22,-44'),
        '#e0984a',
      ),
    ),
    oval(0, -8, 9, 9, '#4a2430'),
    line('M-3-112V26M0-112V26M3-112V26', '#fff6e0', 0.9),
  )

  // ---- beside them: a record player with its disc, a surfboard against the post ----
  const player =
    blur(5, oval(0, 4, 70, 9, '#1a0f30', 'opacity=".6"')) +
    lit(bay, 2.4, shape('M-58-76L58-76L50-26H-50Z', '#3f9a9a'), shape('M-64-30H64V2H-64Z', '#e8784a')) +
    shape('M-60-30L-46-40H46L60-30Z', '#fff0d0') +
    oval(-6, -36, 40, 7, '#231630') +
    oval(-6, -36, 13, 2.6, '#ffd04a') +
    line('M44-34L20-38', '#f4f4ff', 3) +
    oval(-40, -14, 5, 5, '#fff0d0') +
    many(6, i => line(`M${-8 + i * 10}-22V-6`, '#8a3a3a', 3))
  const board = group(
    'translate(890 500) rotate(9)',
    lit(bay, 3, shape(soft('0,-330! 32,-250 40,-130 30,-30 0,2 -30,-30 -40,-130 -32,-250'), '#fff4dc')),
    clip(
      soft('0,-330! 32,-250 40,-130 30,-30 0,2 -30,-30 -40,-130 -32,-250'),
      rect(-50, -190, 100, 26, '#ff7a5a'),
      rect(-50, -156, 100, 12, '#3fb0b8'),
      line('M0-330V0', '#d8b08a', 2),
    ),
  )

  return (
    view +
    veranda +
    blur(14, oval(400, 452, 260, 22, '#1f1038', 'opacity=".6"')) +
    group('translate(376 440) scale(1.18)', girl) +
    group('translate(640 404) scale(1.12)', ukulele) +
    group('translate(592 440) scale(1.16)', imp) +
    group('translate(170 506) scale(1.1)', player) +
    board +
    // Notes in the air.
    [
      [700, 226, 1],
      [744, 180, 0.8],
      [470, 196, 0.8],
    ]
      .map(([x, y, k]) =>
        group(
          `translate(${x} ${y}) scale(${k})`,
          oval(0, 0, 8, 6, '#fff8d8'),
          oval(24, -4, 8, 6, '#fff8d8'),
          line('M7-1V-28L31-32V-5', '#fff8d8', 3.6),
        ),
      )
      .join('') +
    scatter(3, 16, r => oval(r() * W, 450 + r() * 70, 5, 2, '#fff0d0', 'opacity=".35"')) +
    rect(0, 0, W, H, linear(0, 380, 0, H, [0, '#1a0f30', 0], [1, '#1a0f30', 0.4])) +
    vignette(0.5, '#160c2c')
  )
}
