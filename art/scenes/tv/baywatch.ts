import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, type Spot, tile } from '../room.ts'

/** Glittering forenoon: two lifeguards in red run through the surf with red floats, past a pale blue tower on stilts. */
export default function runningInTheSurf(): string {
  const r = dice(89),
    red = '#e8202c',
    lamp: Lamp = { from: [0.62, -0.78], rim: '#fffbe0', shade: '#5a2a5a', depth: 0.34, fine: 0.8 },
    cam = camera({
      eye: [0, 0.9, 0],
      tilt: -4,
      shades: { left: -0.18, front: 0.12, right: -0.3, bottom: -0.45 },
    }),
    blue = '#8fd4ec'
  // The lookout: a hut on legs with a balcony, a ramp and a flag.
  const [tx, tz] = [4.7, 12.4],
    leg = (x: number, z: number) => cam.box([tx + x, 0, tz + z], [0.16, 1.7, 0.16], '#e8f4f8'),
    brace = (...s: Spot[]) => line(cam.flat(...s), '#c8e0ec', 5),
    tower =
      leg(-1.4, 1.2) +
      leg(1.4, 1.2) +
      brace([tx - 1.4, 0.2, tz + 1.2], [tx + 1.4, 1.6, tz + 1.2]) +
      leg(-1.4, -1.2) +
      leg(1.4, -1.2) +
      brace([tx - 1.4, 0.2, tz - 1.2], [tx + 1.4, 1.6, tz - 1.2]) +
      brace([tx + 1.4, 0.2, tz - 1.2], [tx - 1.4, 1.6, tz - 1.2]) +
      shape(
        cam.flat(
          [tx - 1.6, 1.7, tz - 0.6],
          [tx - 1.6, 1.7, tz + 0.4],
          [tx - 4.8, 0, tz + 0.4],
          [tx - 4.8, 0, tz - 0.6],
        ),
        '#d8ecf4',
      ) +
      line(cam.flat([tx - 1.6, 2.5, tz - 0.6], [tx - 4.6, 0.9, tz - 0.6]), '#ffffff', 5) +
      many(4, i =>
        line(
          cam.flat(
            [tx - 1.8 - i * 0.9, 1.65 - i * 0.48, tz - 0.6],
            [tx - 1.8 - i * 0.9, 2.44 - i * 0.48, tz - 0.6],
          ),
          '#ffffff',
          4,
        ),
      ) +
      cam.box([tx, 1.7, tz], [3.6, 0.16, 3.2], '#e8f6fa') +
      cam.box([tx + 0.2, 1.86, tz + 0.2], [2.4, 2, 2.2], blue, {
        front: on =>
          line(on(joints(0, 0, 2.4, 2, 5, 0.2)), '#5aa8c8', 1.6, 'opacity=".7"') +
          shape(
            on(tile(0.2, 0.5, 1.1, 0.8)),
            linear(600, 120, 800, 260, [0, '#2a6a9a'], [0.5, '#bfeaf8'], [1, '#3a80a8']),
          ) +
          line(on(`${tile(0.2, 0.5, 1.1, 0.8)}M.75 .5V1.3`), '#ffffff', 4) +
          shape(on(tile(1.55, 0.4, 0.6, 1.6)), '#f4fbfc') +
          shape(on(tile(1.63, 0.48, 0.44, 0.6)), '#4a90b8'),
        left: on =>
          line(on(joints(0, 0, 2.2, 2, 5, 0.2)), '#4a90b0', 1.6, 'opacity=".7"') +
          shape(on(tile(0.6, 0.5, 1, 0.8)), '#2a6a9a') +
          line(on(tile(0.6, 0.5, 1, 0.8)), '#ffffff', 3),
      }) +
      shape(
        cam.flat(
          [tx - 1.5, 3.8, tz - 1.5],
          [tx + 1.9, 3.8, tz - 1.5],
          [tx + 1.6, 4.3, tz + 0.2],
          [tx - 1.2, 4.3, tz + 0.2],
        ),
        '#f4fbfc',
      ) +
      shape(
        cam.flat(
          [tx - 1.5, 3.7, tz - 1.5],
          [tx + 1.9, 3.7, tz - 1.5],
          [tx + 1.9, 3.82, tz - 1.5],
          [tx - 1.5, 3.82, tz - 1.5],
        ),
        '#5aa8c8',
      ) +
      line(
        cam.flat([tx - 1.7, 2.7, tz - 1.55], [tx + 1.7, 2.7, tz - 1.55]) +
          many(9, i =>
            cam.flat([tx - 1.7 + i * 0.425, 1.86, tz - 1.55], [tx - 1.7 + i * 0.425, 2.7, tz - 1.55]),
          ),
        '#ffffff',
        4,
      ),
    [fx, fy] = cam.at(tx - 1.1, 4.2, tz)
  const float = (turn: number) =>
    group(
      `rotate(${turn})`,
      shape(
        soft('-17,-3.4 -10,-5.6 10,-5.6 17,-3.4 18,0 17,3.4 10,5.6 -10,5.6 -17,3.4 -18,0'),
        linear(0, -6, 0, 6, [0, '#ff8a7a'], [0.35, red], [1, '#8a0a2a']),
      ),
      line('M-9-5.4Q0-9 9-5.4', '#ffd0c0', 1.4),
      shape('M-12-5L-9-5.4V5.4L-12 5Z', '#fff3e8'),
      shape('M12-5L9-5.4V5.4L12 5Z', '#fff3e8'),
    )
  const splash = (x: number, y: number, w: number, h: number) =>
    many(46, () => {
      const a = -Math.PI * (0.08 + r() * 0.84),
        d = r() ** 0.7,
        s = 1.5 + r() ** 3 * 7
      return oval(
        x + Math.cos(a) * w * d,
        y + Math.sin(a) * h * d,
        s,
        s * (0.8 + r() * 0.6),
        r() < 0.7 ? '#ffffff' : '#bff0fa',
        'opacity=".92"',
      )
    }) +
    shape(
      soft(
        `${x - w * 0.9},${y + 6} ${x - w * 0.62},${y - h * 0.34}! ${x - w * 0.34},${y - h * 0.14} ${x - w * 0.1},${y - h * 0.5}! ${x + w * 0.14},${y - h * 0.16} ${x + w * 0.5},${y - h * 0.4}! ${x + w * 0.64},${y - h * 0.06} ${x + w * 0.95},${y + 6} ${x},${y + 14}`,
      ),
      '#ffffff',
      'opacity=".85"',
    )
  const tan = '#d89868',
    bare = '#e8ac7c'
  const man = (x: number, y: number, h: number) =>
    actor(x, y, h, pose(12, [-56, 22, 1, 1], [30, 128, 1, 1], [-26, -88], [60, 6]), {
      view: 'side',
      lamp,
      skin: tan,
      hair: '#4a2c1c',
      style: 'short',
      mood: 'smile',
      top: tan,
      sleeves: 'short',
      legs: red,
      bare: true,
      shoes: tan,
      bulk: 1.1,
      chest:
        line('M5 9Q2 13-1 11M4 15.4L1 15.6M4 19L1.4 19.4', dark(tan, 0.25), 0.6) +
        line('M-1 0Q3 5 5 12', '#f8e0a0', 0.7) +
        shape('M-6 30H6L6 35H-6Z', red),
      hold: [float(-30), ''],
    })
  const woman = (x: number, y: number, h: number) =>
    actor(x, y, h, pose(10, [-60, 26, 1, 1], [34, 124, 1, 1], [-30, -84], [64, 8]), {
      view: 'side',
      lamp,
      skin: bare,
      hair: '#f4cf70',
      style: 'long',
      mood: 'smile',
      top: bare,
      sleeves: 'short',
      legs: bare,
      bare: true,
      shoes: bare,
      waist: 0.82,
      // A red swimsuit, cut high at the leg; hair blows back.
      chest:
        shape(soft('-2.4,1! 0.6,5 3,1! 5,6 6.4,10 4.6,20 5.6,31! 2,37! -5.8,33! -4.4,24 -4,16 -5,9'), red) +
        line('M4.8 9.4Q2 12-.6 10.6', dark(red, 0.4), 0.6),
      hat:
        shape(soft('-2,-8 -8,-7 -16,-9 -24,-5! -17,-4 -25,1! -16,1 -21,7! -10,6 -4,4'), '#f4cf70') +
        line('M-3-6Q-12-7-21-5M-4-2Q-12-3-21 1M-5 2Q-11 2-17 6', '#c8943a', 0.6),
      hold: [float(-34), ''],
    })
  return (
    sky([0, '#3aa8e8'], [0.35, '#9fe0f4'], [0.56, '#fffbe8']) +
    glow(700, 30, 480, '#fffbe0', 0.95) +
    cloud(160, 168, 330, '#ffffff', '#b8e0f0', 4, 0.9) +
    cloud(470, 110, 200, '#ffffff', '#b8e0f0', 9, 0.7) +
    // Hills with houses along the bay.
    shape(
      soft('380,334! 470,290 560,296 650,262 760,272 860,240 980,250! 980,334!'),
      linear(0, 240, 0, 334, [0, '#c89a8a'], [1, '#e8d0a8']),
    ) +
    shape(soft('560,336! 660,306 780,312 880,290 980,296! 980,336!'), '#b8a878') +
    many(14, i => rect(600 + i * 26, 312 - ((i * 17) % 16), 12, 9, i % 3 ? '#fff6e8' : '#e8a888')) +
    sea(332, '#2a9ac8', '#7fe4e0', '#ffffff', 320, 7, 420) +
    many(3, i =>
      shape(
        soft(
          `-20,${364 + i * 24}! 200,${354 + i * 24} 460,${366 + i * 24} 720,${352 + i * 22} 720,${358 + i * 22} 460,${378 + i * 25} 200,${368 + i * 25} -20,${378 + i * 25}!`,
        ),
        '#ffffff',
        `opacity="${0.6 + i * 0.14}"`,
      ),
    ) +
    shape(
      soft('980,334! 720,338 560,380 440,440 300,480 -20,520! -20,560! 980,560!'),
      linear(0, 334, 0, 540, [0, '#ffe9b8'], [0.5, '#f4c888'], [1, '#c88a68']),
    ) +
    shape(
      soft('720,338 560,380 440,440 300,480 -20,520! -20,560! 430,560! 560,500 660,420 760,360'),
      '#a87a78',
      'opacity=".45"',
    ) +
    line('M720 338Q640 352 560 380T440 440T300 480T-20 520', '#ffffff', 10) +
    many(40, () =>
      oval(
        500 + r() * 460,
        400 + r() * 140,
        6 + r() * 15,
        1.8,
        r() < 0.5 ? '#c8906a' : '#fff3d0',
        'opacity=".5"',
      ),
    ) +
    blur(
      4,
      shape(
        cam.flat([tx - 4.6, 0, tz + 0.4], [tx - 1, 0, tz - 1.5], [tx - 2.4, 0, tz - 4], [tx - 6, 0, tz - 2]),
        '#8a5a6a',
        'opacity=".45"',
      ),
    ) +
    tower +
    line(`M${fx} ${fy}V${fy - 66}`, '#f4fbfc', 4) +
    shape(`M${fx} ${fy - 66}q-26-12-50 0t-44-2v34q22 10 44 2t50 0Z`, '#ffd02a') +
    blur(6, oval(470, 500, 100, 8, '#5a3a5a', 'opacity=".4"')) +
    man(474, 496, 366) +
    splash(402, 498, 66, 88) +
    splash(560, 504, 80, 66) +
    woman(238, 516, 364) +
    splash(160, 518, 80, 110) +
    splash(330, 524, 92, 76) +
    lit(
      lamp,
      1.5,
      shape('M790 498L798 512L820 510L804 520L812 534L792 526L770 534L778 520L762 510L784 512Z', '#ff9a7a'),
    ) +
    vignette(0.25, '#1a4a7a')
  )
}
