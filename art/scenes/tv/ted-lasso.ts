import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { face } from '../faces.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  letters,
  line,
  linear,
  many,
  mix,
  oval,
  person,
  points,
  poses,
  rain,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** In the mouth of the players' tunnel, rain and an English football pitch behind them: a beaming man with moustache and sun visor offers a small pink box of biscuits to a frowning, elegant woman. */
export default function biscuitsInTheTunnel(): string {
  const r = dice(2020),
    lamp: Lamp = { from: [0.1, -0.99], rim: '#f0ffe8', shade: '#101c34', depth: 0.5, fine: 0.45 },
    cam = camera({ eye: [0, 1.5, 0], tilt: 1 }),
    left = cam.leftWall(-2.5, 3.1, 0.5),
    right = cam.rightWall(2.5, 3.1, 7),
    roof = cam.sheet([-2.5, 3.1, 7], [1, 0, 0], [0, 0, -1]),
    blue = '#2c5ab8',
    brick = (on: typeof left, lit1: boolean) =>
      shape(
        on(tile(0, 0, 6.5, 3.1)),
        lit1
          ? linear(0, 0, 270, 0, [0, '#24346a'], [1, '#5a7ab8'])
          : linear(690, 0, 960, 0, [0, '#5a7ab8'], [1, '#24346a']),
      ) +
      line(on(joints(0, 0, 6.5, 3.1, 0.5, 0.22, 0.5)), '#1c2a58', 1.6, 'opacity=".55"') +
      shape(on(tile(0, 1.7, 6.5, 0.2)), '#d83a3a')
  const skin = '#f4c09a'
  // A paper sign, painted by hand and stuck up crooked above the way out.
  const sign = group(
    'translate(480 84) rotate(-4)',
    blur(5, rect(-104, -26, 214, 66, '#0c142c', 'opacity=".5"')),
    lit(lamp, 1.2, shape('M-108-34L106-38L110 34L-104 36Z', '#ffd83a')),
    many(7, i =>
      group(
        `translate(${[-80, -53, -27, -10, 9, 34, 60][i]} ${-19 + (i % 2) * 3}) rotate(${(i % 3) * 3 - 3}) scale(1.9 2.5)`,
        line(letters['BELIEVE'[i]!]!, '#2c4ab0', 2.5),
      ),
    ),
    group('translate(-100 -30) rotate(-38)', rect(-16, -7, 34, 14, '#cfe0f0', 'opacity=".85"')),
    group('translate(100 -32) rotate(34)', rect(-16, -7, 34, 14, '#cfe0f0', 'opacity=".85"')),
  )
  const stand = (y: number, h: number) =>
    shape(`M190 ${y}H770V${y + h}H190Z`, '#3a4a7a') +
    many(5, j =>
      many(46, i =>
        r() < 0.72
          ? oval(
              196 + i * 12.6 + r() * 4,
              y + 8 + j * (h / 5) + r() * 3,
              4.6,
              5.4,
              ['#d84a4a', '#3a6ac8', '#f0e8dc', '#5a6488', '#e8b04a'][Math.floor(r() * 5)]!,
              'opacity=".75"',
            )
          : '',
      ),
    )
  const box = group(
    'translate(498 322) rotate(-4) scale(1.06)',
    blur(10, rect(-70, 20, 150, 40, '#0c142c', 'opacity=".4"')),
    // Lid up, paper inside, shortbread fingers.
    lit(lamp, 1.8, shape('M-70-6L-58-66H62L74-6Z', '#ff9ac4'), shape('M-70-6H74L64 12H-60Z', '#d8609a')),
    shape('M-56-10L-48-58H52L60-10Z', '#ffc0dc'),
    shape(soft('-64,-4! -40,-20 -10,-10 20,-22 50,-10 68,-4! 60,8 -56,8'), '#ffffff'),
    many(
      5,
      i =>
        lit(
          lamp,
          1,
          group(
            `translate(${-42 + i * 22} ${-10 + (i % 2) * 2}) rotate(${i * 3 - 6})`,
            rect(-9, -18, 18, 34, '#f0bc6a', 'rx="3"'),
          ),
        ) + many(3, k => oval(-42 + i * 22, -20 + k * 7, 1.5, 1.5, '#b87a3a')),
    ),
    lit(lamp, 2, shape('M-70-4L74-4L68 48H-62Z', linear(0, -4, 0, 48, [0, '#ffa8d0'], [1, '#e8609c']))),
    line('M-62 4H66', '#ffd8ea', 2.4),
  )
  const seam = (d: string, c: string, w = 3) => line(d, dark(c, 0.45), w, 'opacity=".65"')
  const man =
    lit(lamp, 1.8, shape(soft('-30,196! 42,196! 48,262! -44,262!'), mix(skin, '#a8483a', 0.25))) +
    lit(
      lamp,
      2.2,
      shape(
        soft('-46,244 -110,262 -148,300 -162,400 -168,580! 150,580! 146,400 134,306 108,266 50,246'),
        blue,
      ),
    ) +
    // White collar and zip, red stripes over the shoulders.
    shape(soft('-50,240! 2,272 54,242! 62,262! 4,306 -62,262!'), '#f4f8ff') +
    line('M4 296V580', '#ffffff', 7) +
    line('M4 296V580', '#8aa4d8', 1.6) +
    line('M-108 264Q-140 300-146 400M112 268Q128 300 132 360', '#e8404a', 9) +
    seam('M-126 400Q-110 480-116 580M-96 330Q-80 350-60 352M126 420Q112 480 118 580', blue) +
    line('M-40 262Q-30 380 20 396Q52 372 48 264', '#ffe04a', 4) +
    lit(lamp, 1, oval(22, 404, 13, 10, '#c8d4e4')) +
    group(
      'translate(10 172) scale(9)',
      lit(
        { ...lamp, fine: 1 },
        0.16,
        face({
          skin: '#f8c8a0',
          hair: '#7a4a2c',
          style: 'parted',
          mouth: 'grin',
          beard: 'moustache',
          turn: 0.5,
          gaze: [0.8, 0],
          iris: '#5a3a24',
          worry: 0.3,
          jaw: 1.04,
        }),
        shape(soft('-6.4,-4.4! -6.2,-7.4 0,-8.8 6.4,-7.4 6.6,-4.6! 0,-5.8'), '#f4f8ff'),
        shape(soft('-4,-5.6! 2,-6.6 7,-5.4! 12,-2.6 9,-1.6 3,-3.4 -2,-4'), '#e4ecf8'),
      ),
      line('M-6.3-4.6Q0-6 6.6-4.8', '#e8404a', 0.8),
    ) +
    // The arm that offers, and the hand below the box.
    lit(
      lamp,
      2.2,
      shape(ribbon(points('92,270 144,410 190,432 226,392'), [10, 92, 74, 56], 22, true), blue),
    ) +
    seam('M150 388Q166 404 190 398M144 412Q158 432 184 430', blue) +
    lit(lamp, 1.2, shape(ribbon(points('204,420 240,382'), [60, 58], 4), '#f4f8ff')) +
    group(
      'translate(226 394) rotate(-24) scale(.95)',
      hand(lamp, skin, {
        palm: true,
        fingers: [
          [6, -6],
          [10, -6],
          [14, -6],
          [20, -6],
        ],
        thumb: [-40, 20],
      }),
    )
  const red = '#c02444',
    woman =
      lit(lamp, 1.8, shape(soft('-32,190! 24,190! 34,262! -40,262!'), '#f0c0a0')) +
      lit(
        lamp,
        2.2,
        shape(
          soft(
            '-40,244 -88,262 -116,300 -112,400 -88,480 -98,580! 104,580! 92,480 114,400 116,300 88,262 34,244',
          ),
          red,
        ),
      ) +
      shape(soft('-38,240! -4,400! 32,240! 0,262'), '#fbd4b4') +
      lit(
        lamp,
        1.4,
        shape('M-40 240L-74 284L-48 294L-4 404L-18 330ZM34 240L68 284L44 294L-4 404L12 330Z', '#e03a58'),
      ) +
      line('M-34 254Q-4 318 28 254', '#ffe08a', 3) +
      oval(-3, 290, 6, 7, '#ffe08a') +
      // Arms folded high.
      lit(
        lamp,
        2.2,
        shape(ribbon(points('80,268 122,386 66,428 -52,418'), [10, 66, 56, 40], 22, true), red),
      ) +
      group(
        'translate(-50 418) rotate(188) scale(.74 -.74)',
        hand(lamp, '#fbd4b4', {
          nails: '#e02c4a',
          fingers: [
            [-4, 4],
            [0, 4],
            [4, 4],
            [10, 6],
          ],
          thumb: [-30, 12],
        }),
      ) +
      lit(
        lamp,
        2.2,
        shape(ribbon(points('-82,268 -124,388 -70,446 44,436'), [10, 66, 56, 40], 22, true), red),
      ) +
      seam('M-110 372Q-96 392-74 392M-104 410Q-86 428-64 424M104 380Q92 396 72 398', red) +
      group(
        'translate(42 436) rotate(-10) scale(.74)',
        hand(lamp, '#fbd4b4', {
          nails: '#e02c4a',
          fingers: [
            [-4, 4],
            [0, 4],
            [4, 4],
            [10, 6],
          ],
          thumb: [-30, 12],
        }),
      ) +
      group(
        'translate(-6 164) scale(8.8)',
        lit(
          { ...lamp, fine: 1 },
          0.16,
          face({
            skin: '#fddcc0',
            hair: '#f0d080',
            style: 'waves',
            lips: '#c82c44',
            mouth: 'calm',
            worry: -0.7,
            eyes: 'narrow',
            iris: '#3a8a7a',
            turn: -0.5,
            gaze: [0.8, 0.4],
          }),
        ),
        oval(-6, 3.4, 0.9, 1.3, '#ffe08a'),
      )
  return (
    // Pitch and stand in the rain.
    sky([0, '#8fa8b8'], [0.4, '#d8e4e0'], [0.6, '#e8f0e4']) +
    stand(150, 84) +
    rect(190, 134, 580, 18, '#24346a') +
    many(
      4,
      i =>
        line(`M${230 + i * 166} 134V36`, '#5a6a8a', 5) +
        rect(210 + i * 166, 26, 40, 18, '#f4fbff') +
        glow(230 + i * 166, 36, 70, '#ffffff', 0.8),
    ) +
    rect(190, 232, 580, 16, '#e8f0f4') +
    many(9, i => rect(196 + i * 64, 234, 58, 12, ['#d84a4a', '#2c5ab8', '#f0c83a'][i % 3]!)) +
    shape(cam.floor(0, -30, 60)(tile(0, 0, 60, 54)), linear(0, 270, 0, 460, [0, '#7ac86a'], [1, '#2f8a4a'])) +
    many(6, i =>
      shape(
        cam.flat(
          [-30, 0.01, 12 + i * 7],
          [30, 0.01, 12 + i * 7],
          [30, 0.01, 15.4 + i * 7],
          [-30, 0.01, 15.4 + i * 7],
        ),
        '#a8e08a',
        'opacity=".4"',
      ),
    ) +
    line(cam.flat([-30, 0.02, 10.4], [30, 0.02, 10.4]), '#ffffff', 4) +
    line('M430 276V250H530V276', '#ffffff', 3.4) +
    rect(432, 252, 96, 24, '#ffffff', 'opacity=".3"') +
    many(5, i =>
      person(
        300 + i * 78 + (i % 2) * 16,
        300 + (i % 3) * 9,
        44,
        i % 2 ? poses.run : poses.stand,
        ['#d83a3a', '#2c5ab8'][i % 2]!,
      ),
    ) +
    clip('M190 0H770V470H190Z', rain(4, 260, 0.14, 0.75)) +
    // The tunnel.
    shape(roof(tile(0, 0, 5, 7)), linear(0, 0, 0, 70, [0, '#14204a'], [1, '#3a4e8a'])) +
    brick(left, true) +
    brick(right, false) +
    many(
      3,
      i =>
        shape(left(tile(1.7 + i * 1.5, 0.66, 0.8, 0.84)), '#e8d8b0') +
        shape(left(tile(1.78 + i * 1.5, 0.74, 0.64, 0.68)), ['#d84a4a', '#f0c83a', '#7ac8e8'][i]!) +
        shape(right(tile(0.9 + i * 1.5, 0.66, 0.8, 0.84)), '#e8d8b0') +
        shape(right(tile(0.98 + i * 1.5, 0.74, 0.64, 0.68)), ['#7ac8e8', '#d84a4a', '#f0c83a'][i]!),
    ) +
    shape(cam.flat([-2.5, 2.5, 7], [2.5, 2.5, 7], [2.5, 3.1, 7], [-2.5, 3.1, 7]), '#24346a') +
    shape(cam.floor(0, -2.5, 7)(tile(0, 0, 5, 7)), linear(0, 460, 0, 540, [0, '#a8c0c8'], [1, '#2c3c64'])) +
    line(left('M6.5 0V3.1') + right('M0 0V3.1'), '#e8fff0', 4) +
    sign +
    // She: tall, blond, arms folded, not convinced yet.
    group('translate(722 6)', woman) +
    // He: visor, moustache, whistle, and the biggest smile in the league.
    group('translate(236 6)', man) +
    box +
    lit(
      lamp,
      1.4,
      shape(
        ribbon(
          [
            [470, 392],
            [456, 366],
            [464, 346],
          ],
          [26, 21, 16],
          10,
          true,
        ),
        skin,
      ),
      oval(464, 346, 8, 8, skin),
    ) +
    glow(500, 310, 150, '#ffc0dc', 0.3) +
    vignette(0.42, '#0a1230')
  )
}
