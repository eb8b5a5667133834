import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  pines,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { snow } from '../toon.ts'

/** Before a pink hotel like a wedding cake on a snowy mountain: a concierge in a purple tailcoat and a lobby boy with a pillbox hat carry towers of pink cake boxes to the cable railway. */
export default function weddingCakeHotel(): string {
  const r = dice(213),
    lamp: Lamp = { from: [-0.4, -0.92], rim: '#fffaf0', shade: '#5a3a6a', depth: 0.4, edge: 0.9, fine: 0.55 },
    pink = '#f4a8b4',
    cream = '#fff0e4'
  const pane = (x: number, y: number, w: number, h: number, lit_ = false) =>
    rect(x - w / 2 - 3, y - 3, w + 6, h + 6, cream) +
    rect(x - w / 2, y, w, h, lit_ ? '#ffe49a' : '#8a7aa8') +
    line(`M${x} ${y}v${h}M${x - w / 2} ${y + h * 0.4}h${w}`, cream, 1.4) +
    rect(x - w / 2 - 5, y + h + 3, w + 10, 3, '#ffffff')
  const floor = (y: number, half: number, h: number, n: number, tone: string) =>
    rect(
      480 - half,
      y,
      half * 2,
      h,
      linear(480 - half, 0, 480 + half, 0, [0, light(tone, 0.2)], [0.5, tone], [1, dark(tone, 0.14)]),
    ) +
    many(n, i =>
      Math.abs(i - (n - 1) / 2) * ((half * 2 - 30) / n) < 44
        ? ''
        : pane(480 + (i - (n - 1) / 2) * ((half * 2 - 30) / n), y + 9, 15, h - 21, r() < 0.3),
    ) +
    rect(480 - half - 7, y - 5, half * 2 + 14, 7, cream) +
    rect(480 - half - 7, y - 8, half * 2 + 14, 4, '#ffffff')
  const turret = (x: number, y: number, w: number, h: number) =>
    rect(
      x - w / 2,
      y,
      w,
      h,
      linear(x - w / 2, 0, x + w / 2, 0, [0, light(pink, 0.35)], [0.5, pink], [1, dark(pink, 0.2)]),
    ) +
    many(3, i => pane(x, y + 12 + i * 42, w * 0.32, 26, i === 1)) +
    rect(x - w / 2 - 4, y - 5, w + 8, 6, cream) +
    lit(
      lamp,
      1.4,
      shape(
        soft(
          `${x - w / 2 - 3},${y - 5}! ${x - w * 0.46},${y - w * 0.42} ${x - w * 0.1},${y - w * 0.74} ${x},${y - w * 1.12}! ${x + w * 0.1},${y - w * 0.74} ${x + w * 0.46},${y - w * 0.42} ${x + w / 2 + 3},${y - 5}!`,
        ),
        '#b8587a',
      ),
    ) +
    shape(
      soft(
        `${x - w * 0.4},${y - w * 0.36}! ${x - w * 0.1},${y - w * 0.76} ${x},${y - w * 1.1}! ${x + w * 0.08},${y - w * 0.7} ${x - w * 0.1},${y - w * 0.46}`,
      ),
      '#ffffff',
      'opacity=".8"',
    ) +
    line(`M${x} ${y - w * 1.1}v-17`, '#e8b84a', 2.4) +
    oval(x, y - w * 1.1 - 18, 3, 3, '#ffd86a')
  const hotel =
    floor(122, 186, 44, 13, pink) +
    floor(166, 224, 42, 15, '#f0a0b0') +
    floor(208, 262, 42, 17, pink) +
    floor(250, 296, 46, 19, '#ec98aa') +
    turret(262, 118, 58, 180) +
    turret(698, 118, 58, 180) +
    turret(188, 196, 46, 102) +
    turret(772, 196, 46, 102) +
    // The middle: a gable with a big arched window, an empty name board, the porch with its red carpet.
    shape(
      'M410 298V86Q480 30 550 86V298Z',
      linear(410, 0, 550, 0, [0, light(pink, 0.45)], [0.5, light(pink, 0.2)], [1, pink]),
    ) +
    line('M404 88Q480 26 556 88', '#ffffff', 8) +
    line('M404 92Q480 30 556 92', '#c8688a', 2) +
    shape('M444 150V116Q444 84 480 84Q516 84 516 116V150Z', cream) +
    shape('M449 148V117Q449 90 480 90Q511 90 511 117V148Z', '#ffe49a') +
    line('M480 90V148M449 120H511', cream, 2) +
    rect(424, 160, 112, 19, '#b8587a') +
    rect(427, 163, 106, 13, '#ffd86a') +
    many(3, i => pane(446 + i * 34, 190, 17, 32, i === 1)) +
    rect(416, 236, 128, 8, cream) +
    many(4, i => rect(420 + i * 38, 244, 8, 56, '#ffffff')) +
    rect(448, 250, 64, 50, '#8a3a5a') +
    rect(456, 254, 48, 46, '#ffe49a') +
    line('M480 254V300', '#8a3a5a', 2) +
    lit(lamp, 1.4, shape(soft('430,74! 440,44 468,32 480,10! 492,32 520,44 530,74! 480,52'), '#b8587a')) +
    shape(soft('440,60! 450,44 470,34 479,14! 484,34 470,46 456,52'), '#ffffff', 'opacity=".8"') +
    line('M480 14V-2', '#e8b84a', 3)
  // ---- the cable railway climbs at the right ----
  const rail =
    many(17, i => {
      const t = i / 16
      return line(`M${806 + t * 150} ${470 - t * 250}h${38 - t * 16}`, '#8a6a7a', 4 - t * 2)
    }) +
    line('M808 476L956 220M844 476L978 220', '#6a4a6a', 3) +
    group(
      'translate(852 374) rotate(-2)',
      lit(lamp, 1.6, shape('M-44 50V-12L44-48V50Z', linear(0, -48, 0, 50, [0, '#e8646a'], [1, '#a83a54']))),
      shape('M-50-12L50-52V-42L-50-2Z', cream),
      many(3, i =>
        shape(
          `M${-34 + i * 26} ${12 - i * 10}V${-6 - i * 10}L${-14 + i * 26} ${-14 - i * 10}V${4 - i * 10}Z`,
          '#ffe49a',
        ),
      ),
      rect(-44, 26, 88, 4, '#ffd86a'),
    )
  // ---- boxes with a blue ribbon ----
  const box = (y: number, w: number, c: string, turn: number) =>
      group(
        `translate(0 ${y}) rotate(${turn})`,
        lit({ ...lamp, fine: 1 }, 0.5, rect(-w / 2, -9, w, 9, c)),
        rect(-w / 2 - 0.5, -9.6, w + 1, 2.6, light(c, 0.5)),
        rect(-1.6, -9.4, 3.2, 9.4, '#6a9ad8'),
      ),
    bow = (y: number) =>
      shape(soft(`0,${y} -6,${y - 5} -8,${y - 1} -1,${y + 1}`), '#6a9ad8') +
      shape(soft(`0,${y} 6,${y - 5} 8,${y - 1} 1,${y + 1}`), '#6a9ad8')
  const stack = (n: number) =>
    group(
      'translate(-1.4 4)',
      many(n, i => box(-i * 9.2, 24 - i * 2.2, i % 2 ? '#f8b8c4' : '#f49cb0', (i % 3) - 1)),
      bow(-n * 9.2 - 0.6),
    )
  const purple = '#7a3f96'
  const trim = (c: string) =>
    line('M-3.4-.4L0 11L3.4-.4', c, 1) +
    many(4, i => oval(-2.6, 13 + i * 4.6, 0.8, 0.8, '#ffd86a') + oval(2.6, 13 + i * 4.6, 0.8, 0.8, '#ffd86a'))
  const concierge = actor(
    398,
    522,
    318,
    pose(-1, [-12, 58, 1, 0.9], [10, -58, 1, 0.9], [-12, -3], [12, 4], -3),
    {
      lamp,
      skin: '#fbd0b0',
      top: purple,
      legs: '#4a2a64',
      shoes: '#2a1838',
      skirt: [dark(purple, 0.12), 20, 9.4, -2],
      bulk: 1.04,
      face: face({
        skin: '#fbd0b0',
        hair: '#c89a5a',
        style: 'parted',
        turn: 0.5,
        gaze: [0.6, 0],
        mouth: 'smile',
        beard: 'moustache',
        worry: -0.2,
      }),
      chest:
        shape('M-3.4-.4L0 12L3.4-.4L0 2Z', '#ffffff') +
        shape('M-2.4 2.6L0 4L2.4 2.6V6L0 4.8L-2.4 6Z', '#2a1838') +
        trim(light(purple, 0.4)) +
        oval(-5, 9, 1.2, 1.2, '#ffd86a'),
      hold: [undefined, stack(2)],
    },
  )
  const boy = actor(566, 526, 288, pose(2, [-12, 58, 1, 0.9], [10, -58, 1, 0.9], [-10, -6], [14, 2], 2), {
    lamp,
    skin: '#c88a60',
    top: purple,
    legs: purple,
    shoes: '#2a1838',
    bulk: 0.94,
    head: 1.1,
    face: face({
      skin: '#c88a60',
      hair: '#2a1820',
      style: 'crop',
      turn: -0.55,
      gaze: [0.7, -0.3],
      eyes: 'wide',
      mouth: 'calm',
      worry: 0.5,
      over: line('M-2 37Q10 33 24 37', '#2a1820', 2.6),
    }),
    hat:
      shape(soft('-5.8,-5.4! -5.4,-11.6! 0,-12.6 5.4,-11.6! 5.8,-5.4! 0,-4.6'), purple) +
      line('M-5.6-6.4Q0-5.4 5.6-6.4', '#ffd86a', 1) +
      line('M-5.6-5.4Q-7 3-4.4 6.6', '#ffd86a', 0.6),
    chest:
      shape('M-3-1H3V2H-3Z', '#ffd86a') +
      trim('#ffd86a') +
      line('M-7.4 30H7.4', '#ffd86a', 0.9) +
      line('M-7 4H-3M7 4H3', '#ffd86a', 1.6),
    hold: [undefined, stack(3)],
  })
  const drift = (d: string, a: string, b: string) =>
    lit({ ...lamp, depth: 0.3 }, 4, shape(soft(d), linear(0, 290, 0, 540, [0, a], [1, b])))
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 330, [0, '#a8b8e8'], [0.5, '#f4c8d8'], [1, '#fff0dc'])) +
    glow(240, 60, 380, '#fffaf0', 0.8) +
    mountain(130, 330, 270, 420, '#fffaf8', '#c8a8d0', 4, -1) +
    mountain(850, 330, 300, 440, '#fffaf8', '#c0a0cc', 7, -1) +
    mountain(480, 320, 330, 620, '#fff6f6', '#d4b4d4', 12, -1) +
    pines(3, 306, 74, 30, '#8a7aa8') +
    blur(12, rect(-30, 270, 1020, 90, '#ffe8ec', 'opacity=".6"')) +
    hotel +
    pines(8, 332, 60, 22, '#5a6a98') +
    drift(
      '-20,330! 90,304 200,316 330,298 480,292 630,298 760,318 880,306 980,330! 980,560! -20,560!',
      '#ffffff',
      '#e0c8e0',
    ) +
    // Steps and the red carpet down to us.
    shape('M452 298H508L560 470H400Z', linear(0, 298, 0, 470, [0, '#c8405a'], [1, '#e8647a'])) +
    many(7, i => line(`M${449 - i * i * 1.1} ${308 + i * 21}H${511 + i * i * 1.1}`, '#a02a48', 1.6)) +
    many(10, i => {
      const s = i % 2 ? 1 : -1,
        k = i >> 1,
        x = 480 + s * (52 + k * 17),
        y = 326 + k * 32
      return (
        line(`M${x} ${y}v${-26 - k * 5}`, '#4a2a64', 3 + k * 0.4) +
        glow(x, y - 30 - k * 5, 26, '#ffe49a', 0.8) +
        oval(x, y - 30 - k * 5, 4 + k, 5 + k, '#fffbe0')
      )
    }) +
    rail +
    drift(
      '-20,452! 120,430 300,452 480,446 660,456 800,470 980,448! 980,560! -20,560!',
      '#ffffff',
      '#d0b0d8',
    ) +
    blur(
      4,
      oval(410, 526, 66, 7, '#6a4a8a', 'opacity=".5"'),
      oval(574, 530, 60, 7, '#6a4a8a', 'opacity=".5"'),
    ) +
    many(8, i => oval(90 + i * 34, 512 - (i % 2) * 9, 9, 3.4, '#b898cc')) +
    concierge +
    boy +
    // A sledge with more boxes waits at the left.
    group(
      'translate(186 508) scale(2.3)',
      line('M-34 4Q-42 4-42-4M-34 4H34', '#8a4a3c', 2.6),
      rect(-32, -5, 62, 4, '#b8704c'),
      group(
        'translate(-14 -5)',
        box(0, 24, '#f49cb0', 0),
        box(-9.2, 21, '#f8b8c4', 1),
        box(-18.4, 18, '#f49cb0', -1),
        bow(-28),
      ),
      group('translate(14 -5)', box(0, 24, '#f8b8c4', 0), box(-9.2, 20, '#f49cb0', 1), bow(-19)),
    ) +
    snow(5, 120) +
    vignette(0.28, '#6a3a7a')
  )
}
