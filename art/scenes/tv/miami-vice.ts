import { type Act, actor, type Lamp, type Look, lit } from '../actors.ts'
import { builds, car } from '../car.ts'
import { face } from '../faces.ts'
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
  rect,
  ribbon,
  sea,
  shape,
  sky,
  skyline,
  soft,
  vignette,
} from '../kit.ts'
import { camera } from '../room.ts'

/** Two men in pastel jackets with pushed-up sleeves lean on a white sports car by the quay; flamingos before them, neon hotels behind, a speedboat cuts the bay in the pink of dusk. */
export default function pastelByTheBay(): string {
  const r = dice(1984),
    cam = camera({ eye: [0, 2.1, 0], tilt: 6.5 }),
    lamp: Lamp = { from: [0.62, -0.78], rim: '#ffd8f0', shade: '#3a1c6a', depth: 0.45, fine: 0.8 },
    auto = car(cam, builds.spider, [-0.7, 0, 6.1], -52, '#f8f4ff', {
      glass: '#7ad0dc',
      shine: '#ffffff',
      floor: '#2a1450',
    }),
    neon = (d: string, c: string, w = 4) =>
      blur(6, line(d, c, w * 3, 'opacity=".8"')) + line(d, c, w) + line(d, '#ffffff', w * 0.35)
  // Hotels of the thirties: rounded corners, eyebrows over the windows, a fin in the middle.
  const hotel = (x: number, w: number, h: number, c: string, glowing: string) => {
    const y = 300 - h
    return (
      shape(
        `M${x} 300V${y + 12}Q${x} ${y} ${x + 12} ${y}H${x + w * 0.36}V${y - 16}H${x + w * 0.64}V${y}H${x + w - 12}Q${x + w} ${y} ${x + w} ${y + 12}V300Z`,
        linear(x, 0, x + w, 0, [0, dark(c, 0.25)], [1, light(c, 0.25)]),
      ) +
      many(
        Math.floor((h - 20) / 25),
        j =>
          rect(x + 8, y + 18 + j * 25, w - 16, 11, r() < 0.6 ? '#fff0a8' : '#5a4a9a') +
          rect(x + 3, y + 13 + j * 25, w - 6, 3, '#ffffff'),
      ) +
      neon(`M${x + w * 0.5} ${y - 30}V${y + h * 0.66}`, glowing, 3.4) +
      neon(`M${x + 4} ${y + 6}H${x + w - 4}`, glowing, 2)
    )
  }
  const palm = (x: number, y: number, h: number, lean: number, c: string) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + lean * 0.25, y - h * 0.5],
          [x + lean, y - h],
        ],
        [h * 0.05, h * 0.032, h * 0.028],
        12,
      ),
      c,
    ) + many(10, i => frond(x + lean, y - h, h * 0.36, -194 + i * 22, c))
  const flamingo = (x: number, y: number, s: number, flip: boolean, bow: boolean) =>
    group(
      `translate(${x} ${y}) scale(${flip ? -s : s} ${s})`,
      line('M-4-58L-2-28L-4 0M6-58L12-36L-1-32', '#ff7a9a', 3),
      lit(
        lamp,
        1.2,
        line(bow ? 'M22-74Q46-92 44-66Q42-46 50-30' : 'M20-72Q44-80 32-102Q22-120 40-130', '#ff8fb0', 7),
        shape(soft('-34,-62 -20,-84 8,-88 26,-74 16,-56 -8,-52'), '#ff8fb0'),
        shape(soft('-40,-58 -22,-78 4,-76 0,-60 -20,-54'), '#ff5f8f'),
      ),
      group(
        bow ? 'translate(50 -28) rotate(74)' : 'translate(41 -130) rotate(14)',
        oval(0, 0, 8, 6.4, '#ff8fb0'),
        shape('M5-4Q18-3 17 8L12 8Q10 2 4 3Z', '#fff0e8'),
        shape('M14 3Q18 5 16 11L11 7Z', '#2a1430'),
        oval(1, -1.6, 1.3, 1.3, '#2a1430'),
      ),
    )
  const man = (x: number, z: number, look: Omit<Look, 'lamp'>, act: Act) => {
    const [px, py, h] = cam.foot(x, z, 1.84)
    return (
      blur(8, oval(px - 12, py, 62, 9, '#2a1450', 'opacity=".6"')) + actor(px, py, h, act, { lamp, ...look })
    )
  }
  return (
    sky([0, '#6a4ac8'], [0.12, '#c86ad0'], [0.26, '#ff9ab0'], [0.38, '#ffe0a8']) +
    group(
      'translate(0 -100)',
      glow(300, 282, 360, '#fff0a8', 0.9) +
        `${clip(
          'M0 0H960V290H0Z',
          oval(300, 268, 74, 74, linear(0, 194, 0, 300, [0, '#fff6c0'], [1, '#ff8a9a'])),
          many(5, i => rect(200, 236 + i * 13, 200, 2 + i * 1.4, '#ffb0a8')),
        )}` +
        [
          [130, 130, 190, 7],
          [460, 92, 260, 8],
          [60, 190, 150, 5],
          [560, 168, 180, 5],
        ]
          .map(([x, y, w, h]) => oval(x!, y!, w!, h!, '#ffc8e0', 'opacity=".65"'))
          .join('') +
        skyline(8, 284, 66, '#a85ab0', '#ffe9a0', 0.8) +
        sea(288, '#8fe0dc', '#0c98ac', '#fff3d8', 300, 6, 260) +
        // A boat like an arrow, standing on its wake.
        shape(soft('70,330! 190,318 330,324 340,330! 250,338'), '#ffffff', 'opacity=".85"') +
        many(22, i =>
          oval(
            96 + i * 8,
            326 - r() * 12 - (i > 10 ? (i - 10) * 0.6 : 0),
            7 + r() * 6,
            5,
            '#ffffff',
            'opacity=".7"',
          ),
        ) +
        lit(
          lamp,
          1.4,
          shape('M252 322L262 300L336 298L420 288L372 324Z', '#ffffff'),
          shape('M256 314L396 302L380 313Z', '#2ad0c8'),
          shape('M300 298L316 284L334 298Z', '#3a2a6a'),
        ) +
        hotel(632, 70, 130, '#ffc8a8', '#ff5fae') +
        hotel(712, 92, 176, '#a8e8dc', '#3af0ff') +
        hotel(816, 76, 146, '#ffb0c8', '#ffe04a') +
        hotel(902, 70, 190, '#c8b8ff', '#ff5fae') +
        palm(664, 322, 150, 14, '#3a2a6a') +
        palm(806, 326, 196, -22, '#3a2a6a'),
    ) +
    // The quay of pale stone.
    shape(
      'M-10 400L560 372L634 206L970 192V560H-10Z',
      linear(0, 200, 0, 540, [0, '#ffd0c8'], [0.5, '#e8a0c0'], [1, '#8a5ab0']),
    ) +
    line('M-10 400L560 372L634 206L970 192', '#fff6ec', 6) +
    many(7, i =>
      line(`M${-100 + i * 190} 560L${300 + i * 76} ${392 - i * 8}`, '#a86ab0', 1.8, 'opacity=".5"'),
    ) +
    palm(916, 450, 420, -46, '#2a1c54') +
    auto.art +
    // Seats, screen frame, pop-up lamps, a dark strake down the side.
    line(auto.side('M.5 .62H4.2'), '#c8b8e0', 2) +
    many(5, i => line(auto.side(`M1.9 ${0.44 + i * 0.06}H3`), '#5a4a8a', 3.4)) +
    line(auto.side('M1.86 .86V.32M2.96 .86V.32'), '#b8a8d0', 2) +
    shape(auto.front('M-.7 .46H.7V.56H-.7Z'), '#3a2a5a') +
    many(2, i => shape(auto.front(`M${i ? 0.36 : -0.72} .47h.36v.08h-.36Z`), '#ffb04a')) +
    man(
      -1.22,
      5.35,
      {
        skin: '#f0b890',
        hair: '#d8a85a',
        mood: 'none',
        top: '#ffffff',
        sleeves: 'pushed',
        legs: '#f4ecf8',
        shoes: '#f8f4ff',
        bulk: 1.1,
        skirt: ['#ffffff', 6, 8],
        chest:
          shape('M-3.6 0L-3 32H3.4L3.6 0Q0 3-3.6 0Z', '#2ad0c8') +
          line('M-3.8 0L-3.4 32M3.8 0L3.6 32', '#c8b8e0', 0.8),
        face: face({
          skin: '#f0b890',
          hair: '#d8a85a',
          style: 'quiff',
          glasses: 'shades',
          beard: 'stubble',
          mouth: 'wry',
          turn: 0.5,
        }),
      },
      {
        lean: -4,
        arms: [
          [-30, 38, 1, 0.9],
          [26, -8],
        ],
        legs: [
          [-7, -3],
          [26, -22],
        ],
      },
    ) +
    man(
      1.3,
      5.3,
      {
        skin: '#8a5638',
        hair: '#1c1018',
        mood: 'none',
        top: '#c89ae8',
        sleeves: 'pushed',
        legs: '#b88ad8',
        shoes: '#3a2450',
        bulk: 1.12,
        skirt: ['#c89ae8', 8, 8],
        chest:
          shape('M-4 0L0 18L4 0Q0 3-4 0Z', '#ffa8c0') +
          line('M-4 0L0 18L4 0', '#8a5ab0', 1) +
          many(4, i => oval(i % 2 ? 2.4 : -2.4, 21 + Math.floor(i / 2) * 5, 0.7, 0.7, '#fff0ff')),
        face: face({
          skin: '#8a5638',
          hair: '#1c1018',
          style: 'crop',
          mouth: 'calm',
          turn: -0.5,
          beard: 'moustache',
        }),
      },
      {
        lean: 3,
        arms: [
          [-24, -64, 1, 0.8],
          [22, 70, 1, 0.8],
        ],
        legs: [
          [-8, -4],
          [9, 2],
        ],
      },
    ) +
    flamingo(560, 524, 1.2, true, false) +
    flamingo(846, 530, 1.05, false, true) +
    flamingo(92, 528, 1.2, false, false) +
    vignette(0.32, '#2a0c5a')
  )
}
