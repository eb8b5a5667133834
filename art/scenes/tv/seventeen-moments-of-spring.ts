import { actor, acts, type Lamp, lit } from '../actors.ts'
import { face } from '../faces.ts'
import {
  beam,
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  toned,
  vignette,
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'

/** All in black and white, as the series was: in a dim wartime café an officer in a dark suit, matches laid out as a hedgehog before him, looks across two tables at a woman. */
export default function silentMeeting(): string {
  const r = dice(1973),
    cam = camera({ eye: [0, 1.42, 0], tilt: 3 }),
    lamp: Lamp = { from: [0.55, -0.84], rim: '#ffffff', shade: '#101018', depth: 0.6, fine: 0.5 },
    Z = 8.2,
    back = cam.wall(Z, 3.6, -7)
  const table = (x: number, z: number, on = '') => {
    const [px, py] = cam.at(x, 0.74, z),
      k = cam.size(x, 0.74, z),
      [, foot] = cam.at(x, 0, z)
    return (
      blur(7, oval(px, foot, k * 0.5, k * 0.07, '#101018', 'opacity=".7"')) +
      line(`M${px} ${py}V${foot}`, '#3a3844', k * 0.07) +
      lit(lamp, 1.3, oval(px, py + k * 0.035, k * 0.52, k * 0.085, '#8a8894')) +
      (on.length > 200
        ? shape(
            soft(
              `${px - k * 0.52},${py}! ${px + k * 0.52},${py}! ${px + k * 0.5},${py + k * 0.42}! ${px + k * 0.3},${py + k * 0.46} ${px + k * 0.1},${py + k * 0.5}! ${px - k * 0.2},${py + k * 0.47} ${px - k * 0.5},${py + k * 0.42}!`,
            ),
            linear(px - k * 0.5, 0, px + k * 0.5, 0, [0, '#a8a4ac'], [0.6, '#f0ecec'], [1, '#c8c4c8']),
          ) +
          many(6, i =>
            line(
              `M${px - k * 0.4 + i * k * 0.16} ${py + k * 0.06}v${k * 0.38}`,
              '#8a8690',
              2,
              'opacity=".6"',
            ),
          )
        : '') +
      oval(px, py, k * 0.52, k * 0.085, '#f8f4f0') +
      group(`translate(${px} ${py}) scale(${(k / 100).toFixed(3)})`, on)
    )
  }
  const lampshade = (x: number, y: number) =>
    line(`M${x} -10V${y - 30}`, '#2c2a34', 3) +
    shape(
      `M${x - 15} ${y - 30}H${x + 15}L${x + 46} ${y}H${x - 46}Z`,
      linear(x - 40, 0, x + 40, 0, [0, '#4a4854'], [0.6, '#a8a6b0'], [1, '#5a5864']),
    ) +
    oval(x, y, 46, 7, '#ffffff') +
    glow(x, y + 8, 190, '#ffffff', 0.55) +
    beam([x, y], [x, y + 300], 70, 330, '#ffffff', 0.34, 12)
  const [wx, wy, wh] = cam.foot(1.0, 5.1, 1.72),
    coat = '#5c5a68'
  // The spiny little animal of matches on the table: long ones for the back, a snout, two feet.
  const hedgehog = group(
    'translate(470 470) scale(1.14)',
    many(13, i => {
      const a = Math.PI * (1.06 + i * 0.068),
        [x, y] = [Math.cos(a) * 44, Math.sin(a) * 16]
      return (
        line(
          `M${x * 0.7} ${y * 0.5 + 4}L${x * 1.75} ${y * 2.4 - 14}`,
          '#101018',
          5,
          'opacity=".35" transform="translate(7 5)"',
        ) +
        line(`M${x * 0.7} ${y * 0.5 + 4}L${x * 1.75} ${y * 2.4 - 14}`, '#f4ead8', 4.4) +
        oval(x * 1.75, y * 2.4 - 14, 4.4, 4.4, '#2c2830')
      )
    }),
    line('M-42 12H46M46 12L76 4M46 14L74 12', '#f4ead8', 4.4),
    oval(77, 4, 4.6, 4.6, '#2c2830'),
    line('M-26 13L-30 26M24 13L28 26', '#f4ead8', 4.4),
  )
  const matchbox = group(
    'translate(322 486) rotate(-12)',
    blur(5, rect(-34, -6, 76, 34, '#101018', 'opacity=".5"')),
    lit(lamp, 1.4, shape('M-36-16H36V14H-36Z', '#c8c4c0'), shape('M-36 14H36V24H-36Z', '#6a6874')),
    rect(-26, -10, 52, 18, '#8a8894'),
    oval(0, -1, 8, 7, '#f4f0ec'),
  )
  return toned(
    '#0c0c12',
    '#f2efe8',
    rect(0, 0, 960, 540, '#6a6874'),
    shape(back(tile(0, 0, 14, 3.6)), linear(0, 30, 0, 340, [0, '#5a5864'], [1, '#8a8894'])),
    shape(back(tile(0, 2.3, 14, 1.3)), '#3c3a46'),
    ...Array.from({ length: 15 }, (_, i) => line(back(tile(0.1 + i * 0.95, 2.42, 0.78, 1)), '#6a6874', 2)),
    line(back('M0 2.3H14'), '#b8b6c0', 5),
    // The window: rain, crossed with strips of paper against the bombs; a street with a shaded lamp.
    shape(back(tile(2.5, 0.5, 3.2, 1.8)), '#d8d6dc'),
    shape(back(tile(2.64, 0.62, 2.92, 1.58)), linear(0, 90, 0, 250, [0, '#4a4854'], [1, '#a8a6b0'])),
    clip(
      back(tile(2.64, 0.62, 2.92, 1.58)),
      many(5, i => rect(150 + i * 84, 130 + (i % 3) * 22, 70, 170, '#34323e')),
      many(12, i => rect(164 + i * 34, 160 + (i % 4) * 20, 9, 13, '#8a8894')),
      glow(330, 176, 70, '#ffffff', 0.8),
      line('M330 176V290', '#24222c', 5),
      many(40, () => {
        const [x, y] = [150 + r() * 400, 60 + r() * 200]
        return line(`M${x} ${y}l-3 20`, '#f4f2f6', 1.4, 'opacity=".6"')
      }),
    ),
    line(
      back('M4.1 .62V2.2M2.64 .62L4.1 2.2M4.1 .62L2.64 2.2M4.1 .62L5.56 2.2M5.56 .62L4.1 2.2'),
      '#e8e6ea',
      5,
    ),
    // Bar with bottles and an old radio.
    shape(back(tile(9.6, 0.6, 3.8, 0.1)), '#2c2a34'),
    shape(back(tile(9.6, 1.3, 3.8, 0.1)), '#2c2a34'),
    many(18, i => {
      const x = 9.75 + (i % 9) * 0.4,
        y = i < 9 ? 0.6 : 1.3,
        h = 0.34 + r() * 0.16
      return shape(
        back(`M${x} ${y}v${-h * 0.6}l.05-.06v${-h * 0.3}h.08v${h * 0.3}l.05 .06V${y}Z`),
        ['#a8a6b0', '#4a4854', '#d8d6dc'][i % 3]!,
      )
    }),
    cam.box([4, 0, Z - 0.7], [3.6, 1.12, 0.7], '#4a4854', {
      front: on => many(5, i => line(on(tile(0.1 + i * 0.7, 0.16, 0.6, 0.8)), '#7a7884', 2)),
      top: on => shape(on(tile(0, 0, 3.6, 0.7)), '#c8c6cc'),
    }),
    cam.box([3.4, 1.12, Z - 0.6], [0.6, 0.42, 0.3], '#8a8894', {
      front: on =>
        shape(on(disc(0.2, 0.2, 0.13)), '#34323e') + shape(on(tile(0.38, 0.1, 0.16, 0.1)), '#ffffff'),
    }),
    shape(cam.floor(0, -9, Z)(tile(0, 0, 18, 7.8)), linear(0, 350, 0, 540, [0, '#8a8894'], [1, '#34323e'])),
    ...Array.from({ length: 90 }, (_, i) =>
      (i + Math.floor(i / 15)) % 2
        ? shape(
            cam.floor(0, -6, Z)(tile((i % 15) * 0.8, Math.floor(i / 15) * 0.8, 0.8, 0.8)),
            '#3c3a46',
            'opacity=".6"',
          )
        : '',
    ),
    lampshade(640, 96),
    // An old couple further back, a waiter: nobody may notice anything.
    table(-2.7, 7.2, line('M-10-12V0M12-9V0', '#c8c6cc', 8)),
    actor(...cam.foot(3.3, Z - 0.2, 1.78), acts.stand, {
      lamp,
      skin: '#c8c4c8',
      hair: '#8a8894',
      top: '#f4f2f6',
      legs: '#24222c',
      chest: shape('M-1 2H1L2 5L1 7H-1L-2 5Z', '#24222c'),
      mood: 'calm',
      bust: true,
    }),
    cam.box([3.3, 0, Z - 0.75], [2.2, 1.12, 0.7], '#4a4854', {
      top: on => shape(on(tile(0, 0, 2.2, 0.7)), '#c8c6cc'),
    }),
    // She: a dark coat, a small hat, her hands round the cup. She does not look away.
    actor(
      wx,
      wy - wh * 0.28,
      wh * 1.06,
      {
        arms: [
          [-14, 52, 1, 0.8],
          [14, -52, 1, 0.8],
        ],
        legs: [
          [-4, -2, 0.4],
          [4, 2, 0.4],
        ],
      },
      {
        on: 'hips',
        lamp: { ...lamp, fine: 0.8 },
        skin: '#eae4e0',
        hair: '#4a4650',
        mood: 'none',
        top: coat,
        legs: coat,
        waist: 0.88,
        chest:
          shape('M-4 0L0 9L4 0L6 4L1 14H-1L-6 4Z', '#c8c4cc') +
          many(3, i => oval(0, 17 + i * 5, 0.8, 0.8, '#1c1a24')),
        face: face({
          skin: '#f4eeea',
          hair: '#4a4650',
          style: 'bob',
          lips: '#5a5058',
          iris: '#3a3640',
          mouth: 'calm',
          worry: 0.5,
          turn: -0.35,
          gaze: [0.75, 0.1],
        }),
        hat:
          shape(soft('-6.8,-3.6! -6,-9 0,-11.2 6.4,-9.6 7.6,-4.4! 0,-6.2'), '#34323e') +
          line('M-6.6-4.2Q0-7 7.4-5', '#a8a6b0', 1) +
          line('M5-9l4-5', '#a8a6b0', 0.8),
      },
    ),
    table(
      1.0,
      4.72,
      lit(lamp, 0.8, shape('M-9-11H9L6 0H-6Z', '#ffffff')) +
        oval(0, 1, 13, 2.6, '#ffffff') +
        line('M-2-14q-4-7 0-13M3-14q4-7 0-13', '#ffffff', 1.6, 'opacity=".7"'),
    ),
    // He sits near us, half turned away: cheekbone, collar, a shoulder like a wall.
    shape(
      'M-10 452L960 430V560H-10Z',
      linear(0, 430, 0, 540, [0, '#f4f0ec'], [0.4, '#c8c4c8'], [1, '#5a5864']),
    ),
    line('M-10 452L960 430', '#ffffff', 4),
    many(24, i => line(`M${i * 44 - 20} ${452 - i}l-26 108`, '#a8a4ac', 2, 'opacity=".4"')),
    blur(12, oval(480, 492, 130, 16, '#101018', 'opacity=".4"')),
    lit(
      lamp,
      2.6,
      shape(soft('-40,580! -40,330 20,280 96,262 130,250 214,262 268,296 300,380 312,580!'), '#24222e'),
    ),
    line('M120 262Q150 340 148 560M232 276Q270 360 268 470', '#4a4856', 4, 'opacity=".8"'),
    shape(soft('128,258! 150,240 214,244 226,270! 196,286 150,284'), '#f4f2f6'),
    group(
      'translate(6 42)',
      lit(lamp, 2, shape(soft('128,176! 200,186! 206,232 150,236 124,226'), '#a8a2a6')),
      lit(
        lamp,
        2.2,
        shape(
          soft(
            '84,96 100,44 150,22 202,36 224,72 225,96 238,126 229,134 232,146 228,156 228,172 212,192 184,200 140,190 100,156',
          ),
          '#dcd6d4',
        ),
        shape(
          soft(
            '216,58! 196,52 180,74 176,104 168,132! 150,132 146,160 130,186 104,162 86,140 78,100 92,50 140,14 196,20 224,48!',
          ),
          '#1c1a24',
        ),
      ),
      lit(lamp, 1.2, oval(156, 118, 12, 18, '#c8c0c0')),
      line('M152 110Q163 110 160 126', '#6a646a', 3),
      shape(soft('200,104! 210,97 220,101! 211,108'), '#ffffff'),
      oval(214, 102.6, 4, 4.6, '#16141c'),
      line('M198 101Q210 93 221 99', '#16141c', 2.6),
      line('M196 87Q210 80 223 86', '#2c2830', 4),
      line('M231 158L212 159', '#6a5c62', 3),
      line('M104 50Q140 26 190 36M92 76Q126 46 176 58', '#5a5864', 3, 'opacity=".7"'),
    ),
    // Untouched coffee, the matches, his hand quite still.
    group(
      'translate(668 478)',
      blur(7, oval(14, 20, 74, 12, '#101018', 'opacity=".5"')),
      lit(lamp, 1.6, oval(0, 14, 68, 14, '#ffffff')),
      oval(0, 12, 50, 9, '#d8d4d8'),
      lit(lamp, 1.8, shape(soft('-40,-34! 40,-34! 30,4 18,14 -18,14 -30,4'), '#ffffff')),
      line('M38-24Q62-24 54-6Q48 4 30-2', '#ffffff', 7),
      oval(0, -34, 40, 9, '#d8d4d8'),
      oval(0, -33, 34, 6.6, '#24202a'),
    ),
    matchbox,
    hedgehog,
    blur(
      14,
      many(6, i => oval(560 + i * 54, 210 - (i % 3) * 34, 80, 13, '#ffffff', 'opacity=".16"')),
    ),
    vignette(0.6, '#000006'),
    many(40, () => oval(r() * 960, r() * 540, 1.2, 1.2, '#ffffff', 'opacity=".25"')),
  )
}
