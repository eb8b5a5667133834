/*
 * Assembles a deep court scene as one SVG string, painted from the sky to the figure in the
 * foreground. The wall, the gravel, the warriors and the sailor are placed by ground position
 * through one camera, which gives them their size and screen point. Castle, maple and lord are set
 * directly in canvas units. The figures are drawn around a point on the ground or a middle line of
 * their own, then moved and scaled by a group.
 */
import { type Lamp, lit } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  fog,
  foliage,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, disc, tile } from '../room.ts'

/** From behind the lord's armour and the crescent on his helmet: on a raked gravel court kneels a ragged, bearded sailor between rows of kneeling warriors, one red maple glowing in the mist. */
export default function sailorBeforeTheLord(): string {
  // Z is the depth of the court's far wall; the gravel and the rake lines start from it as well,
  // so moving the wall moves them along. The random source serves only the fallen leaves, and the
  // lamp lights both the sailor and the lord.
  const r = dice(1600),
    cam = camera({ eye: [-0.9, 2.5, 0], tilt: 10, turn: 3 }),
    lamp: Lamp = { from: [0.35, -0.93], rim: '#ffffff', shade: '#1c2434', depth: 0.5, fine: 0.8 },
    Z = 22
  // Castle roofs in the mist: white walls, grey tiles turned up at the corners.
  const roof = (x: number, y: number, w: number, h: number, c: string) =>
    shape(
      `M${x - w / 2} ${y + h}Q${x - w * 0.36} ${y + h * 0.7} ${x - w * 0.22} ${y}H${x + w * 0.22}Q${x + w * 0.36} ${y + h * 0.7} ${x + w / 2} ${y + h}L${x + w / 2 - 4} ${y + h + 7}Q${x} ${y + h * 0.86} ${x - w / 2 + 4} ${y + h + 7}Z`,
      c,
    ) +
    many(9, i =>
      line(
        `M${x - w * 0.19 + (i * w * 0.38) / 8} ${y + 2}L${x - w * 0.4 + (i * w * 0.8) / 8} ${y + h - 1}`,
        light(c, 0.25),
        1.2,
        'opacity=".5"',
      ),
    )
  // x, y is the foot of the castle and s its scale. The walls narrow upwards, 156, 108 and 68
  // wide, and their roofs measure 226, 170 and 128, so the eaves jut out by 30 to 35 on each side.
  // Each wall is painted before its own roof, which then covers part of it.
  const keep = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      shape('M-110 0L-92-50H92L110 0Z', mix(c, '#8a94a8', 0.5)),
      rect(-78, -104, 156, 56, '#eef2f4'),
      roof(0, -76, 226, 30, c),
      rect(-54, -156, 108, 56, '#f4f6f8'),
      roof(0, -130, 170, 28, c),
      rect(-34, -202, 68, 50, '#f8fafa'),
      roof(0, -222, 128, 36, c),
      many(5, i => rect(-40 + i * 18, -122 + (i % 2) * 2, 8, 15, '#5a6478')),
    )
  // x and z are a place on the ground. The man is drawn looking right, with his knees at positive
  // x and the sword behind him; flip turns him to the left.
  const warrior = (x: number, z: number, flip: boolean, c: string) => {
    // The figure is drawn at 100 units to one unit of the court, hence the division. If the camera
    // gives a size of 40 at that depth, k is 0.4 and the topknot, at -123, stands 49 above the
    // ground point. Only the horizontal scale takes the minus sign, as a negative vertical one
    // would turn him upside down.
    const [px, py] = cam.at(x, 0, z),
      k = cam.size(x, 0.5, z) / 100
    // Kneeling on his heels, hands on his thighs, a sword through the belt.
    return group(
      `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${(flip ? -k : k).toFixed(3)} ${k.toFixed(3)})`,
      oval(6, 1, 52, 8, '#3a4454', 'opacity=".4"'),
      line('M-34-26L-78-44', '#2c2430', 5),
      shape(soft('-36,2! -38,-16 -20,-30 20,-30 50,-16 54,0!'), dark(c, 0.3)),
      shape(soft('-28,-16! -32,-60 -22,-82 12,-82 24,-62 20,-18!'), c),
      shape(soft('-40,-62 -30,-84 -8,-84 -8,-56! -38,-52!'), light(c, 0.2)),
      shape(soft('8,-70 26,-50 40,-26 30,-20 10,-40'), dark(c, 0.12)),
      line('M-36-70H-10M-37-62H-10', '#e8d8a8', 1.6, 'opacity=".7"'),
      oval(2, -98, 13, 15, '#e0b090'),
      shape(soft('-13,-96 -12,-112 2,-118 14,-108 15,-98! 4,-106 -4,-104'), '#1c1820'),
      oval(-4, -119, 5, 4, '#1c1820'),
    )
  }
  // x, y is the foot of the trunk. The four crowns are painted last and hide the ends of trunk and
  // branches; each is centred near such an end, so the two lists must change together. The seeds 3
  // to 6 keep the crowns from looking alike.
  const maple = (x: number, y: number) =>
    shape(
      ribbon(
        [
          [x, y],
          [x - 10, y - 70],
          [x + 14, y - 130],
          [x - 4, y - 190],
        ],
        [25, 18, 13, 6],
        14,
      ),
      '#3a2434',
    ) +
    line(
      `M${x - 4} ${y - 86}Q${x - 50} ${y - 116} ${x - 84} ${y - 124}M${x + 10} ${y - 116}Q${x + 50} ${y - 140} ${x + 82} ${y - 146}`,
      '#3a2434',
      7,
    ) +
    [
      [-78, -140, 62, 32],
      [74, -160, 66, 34],
      [-14, -206, 74, 40],
      [16, -150, 56, 28],
    ]
      .map(([dx, dy, w, h], i) => foliage(x + dx!, y + dy!, w!, h!, '#e0303a', i + 3, 1))
      .join('')
  // Drawn around the origin, so it turns on its own middle. It serves both the leaves on the
  // gravel and the large ones drifting close to the viewer.
  const leaf = 'M-6 0L-2-2L0-6L2-2L6 0L2 2L0 4L-2 2Z'
  // The point 0.75, 9.4 is also the centre of the raked rings below, so both must move together.
  // Like the warriors he is drawn at 100 units to one, but a further factor of 1.26 makes him
  // stand out among them.
  const [sx, sy] = cam.at(0.75, 0, 9.4),
    sk = cam.size(0.75, 0.6, 9.4) / 100
  // The stranger: torn shirt, beard, straw hair; hands bound before him, his head not quite bowed.
  const sailor = group(
    `translate(${sx} ${sy}) scale(${(sk * 1.26).toFixed(3)})`,
    blur(6, oval(20, 2, 74, 10, '#3a4454', 'opacity=".6"')),
    lit(lamp, 1.2, shape(soft('-44,4! -46,-14 -24,-30 24,-30 48,-14 46,4!'), '#6a5444')),
    lit(lamp, 1.2, shape(soft('-26,-18! -34,-50 -38,-74 -22,-88 22,-88 38,-74 34,-50 26,-18!'), '#e8dcc0')),
    shape('M-8-88L0-58L8-88Z', '#d8986c'),
    // What is left of a seaman's jerkin.
    lit(
      lamp,
      1,
      shape(soft('-24,-88! -9,-86! -12,-50 -14,-22! -30,-20! -34,-50 -36,-74'), '#7a4a3a'),
      shape(soft('24,-88! 9,-86! 12,-50 16,-26! 30,-20! 34,-50 36,-74'), '#7a4a3a'),
    ),
    line('M-20-30l5-14l5 12M12-24l4-12l6 10M-26-60l8 4', '#a8987c', 2),
    lit(
      lamp,
      1.2,
      shape(ribbon(points('-32,-76 -42,-48 -10,-34'), [17, 14, 11], 12, true), '#e8dcc0'),
      shape(ribbon(points('32,-76 42,-48 10,-34'), [17, 14, 11], 12, true), '#e8dcc0'),
    ),
    oval(0, -34, 13, 8, '#d8986c'),
    line('M-9-40L9-28M-9-28L9-40M-11-34H11', '#8a6a44', 3),
    group(
      'translate(0 -112) scale(2.5)',
      face({
        skin: '#e0a478',
        hair: '#b87a3a',
        style: 'mop',
        beard: 'full',
        eyes: 'narrow',
        worry: -0.6,
        gaze: [-0.5, -0.6],
        turn: -0.35,
        iris: '#3a7ab0',
      }),
    ),
  )
  // His lordship from behind: lacquered plates laced with cord, a helmet with a neck guard, a golden crescent.
  const plate = (y: number, w: number, h: number, c: string) =>
    lit(
      lamp,
      1.4,
      shape(soft(`${-w},${y}! ${w},${y}! ${w * 1.05},${y + h}! 0,${y + h + 6} ${-w * 1.05},${y + h}!`), c),
    ) +
    many(13, i =>
      line(
        `M${-w + 8 + (i * (w * 2 - 16)) / 12} ${y + 3}v${h - 5}`,
        i % 2 ? '#d84a4a' : '#f0c868',
        2.4,
        'opacity=".75"',
      ),
    )
  // Stacked from the back plates outwards. The six plates sit 42 apart and are 36 high, each 3
  // wider to either side than the one above. The crescent comes before the helmet, whose bowl
  // covers its lower middle, and it uses a copy of the lamp with edge 1, leaving the shared one as
  // it was. The strips of the neck guard spread from a half width of 70 to 110, each overlapping
  // the one before, and the bowl finally covers the top strip.
  const lord =
    lit(lamp, 2, shape(both('0,150 60,156 104,196 112,300 122,600! 0,600'), '#1c1c2a')) +
    many(6, i => plate(206 + i * 42, 82 + i * 3, 36, i % 2 ? '#24263a' : '#2c3048')) +
    // Shoulder guards like two shields.
    many(2, i =>
      group(
        `translate(${i ? 126 : -126} 176) rotate(${i ? -11 : 11})`,
        many(
          6,
          k =>
            lit(lamp, 1.4, shape(`M-44 ${k * 27}H44L46 ${k * 27 + 24}H-46Z`, k % 2 ? '#2c3048' : '#24263a')) +
            many(7, q =>
              line(`M${-36 + q * 12} ${k * 27 + 3}v18`, q % 2 ? '#d84a4a' : '#f0c868', 2.2, 'opacity=".75"'),
            ),
        ),
      ),
    ) +
    shape(both('0,190 12,190 15,200 10,216 0,220'), '#d83a44') +
    line('M0 206L-22 236M0 206L22 236M-8 214L-12 254M8 214L12 254', '#d83a44', 6) +
    // The crescent rises behind the bowl: seen through from the back.
    lit(
      { ...lamp, edge: 1 },
      1.6,
      shape(
        'M-104-60C-98 40-40 60 0 58C40 60 98 40 104-60C84 6 46 30 0 30C-46 30-84 6-104-60Z',
        linear(-100, -60, 100, 60, [0, '#fff3b8'], [0.5, '#e8b03a'], [1, '#b87a24']),
      ),
    ) +
    many(5, i =>
      lit(
        lamp,
        1.4,
        shape(
          both(
            `0,${104 + i * 14} ${56 + i * 9},${108 + i * 13} ${70 + i * 10},${126 + i * 13}! 0,${124 + i * 15}`,
          ),
          i % 2 ? '#2c3048' : '#1c1e2e',
        ),
      ),
    ) +
    lit(
      lamp,
      2,
      shape(
        both('0,28 36,34 58,60 64,104 60,120! 0,126'),
        linear(-60, 0, 60, 0, [0, '#14141f'], [0.6, '#3c4058'], [0.8, '#5c627c'], [1, '#1c1e2e']),
      ),
    ) +
    many(7, i => line(`M0 30Q${-54 + i * 18} 60 ${-58 + i * 19.4} 120`, '#7a809a', 1.6, 'opacity=".7"')) +
    oval(0, 30, 9, 6, '#f0c868')
  // Mist follows the castles to veil their feet, and the court wall then closes the view. The
  // gravel is 21 deep from the wall at 22, so it stops at depth 1, still in front of the eye. The
  // rings go from large to small over the rake lines, in alternating greys. Warriors are painted
  // in pairs from depth 19.4 to 7.4, so nearer men cover farther ones; the right row's colours are
  // shifted by one, so men facing each other differ. The lord comes near the end, in front of the
  // whole court.
  return (
    sky([0, '#b8c8d0'], [0.3, '#e4eaea'], [0.6, '#f4f2ec']) +
    oval(640, 70, 42, 42, '#ffffff', 'opacity=".85"') +
    ridge(7, 200, 90, '#c4d0d6', '#dce4e4', true) +
    keep(420, 226, 0.92, '#8a98aa') +
    keep(690, 214, 0.56, '#a4b0be') +
    fog(206, 70, '#f8faf8', 0.75) +
    // Wall round the court, gate in the middle.
    shape(
      cam.flat([-20, 0, Z], [20, 0, Z], [20, 2.3, Z], [-20, 2.3, Z]),
      linear(0, 160, 0, 240, [0, '#fbf8f0'], [1, '#d8d8d4']),
    ) +
    shape(cam.flat([-20, 2.2, Z], [20, 2.2, Z], [20, 2.8, Z], [-20, 2.8, Z]), '#5a6478') +
    many(60, i => line(cam.flat([-18 + i * 0.62, 2.25, Z], [-18 + i * 0.62, 2.75, Z]), '#8a94a8', 1.6)) +
    shape(
      cam.floor(0, -24, Z)(tile(0, 0, 48, Z - 1)),
      linear(0, 220, 0, 540, [0, '#f0eee6'], [0.5, '#d4d4d0'], [1, '#a4a8b0']),
    ) +
    // Lines of the rake, bending round him in rings.
    many(44, i => line(cam.floor(0, -10, Z)(`M${i * 0.5} 0V21`), '#b0b4b8', 1.3, 'opacity=".7"')) +
    many(6, i =>
      shape(
        cam.floor(0, 0.75, 9.4)(disc(0, 0, 2.3 - i * 0.24, 1.7 - i * 0.2)),
        i % 2 ? '#dcdcd6' : '#b8bcc0',
      ),
    ) +
    maple(842, 262) +
    many(40, () => {
      // Scatters leaves over the right side of the court, x from 3 to 10 and depth from 6 to 20,
      // at ground height. They are painted before the warriors, who therefore kneel on top of
      // them. Each leaf draws four numbers, for x, depth, turn and opacity.
      const [x, y] = cam.at(3 + r() * 7, 0, 6 + r() * 14)
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(r() * 180).toFixed()})`,
        shape(leaf, '#e0303a', `opacity="${(0.6 + r() * 0.4).toFixed(2)}"`),
      )
    }) +
    many(
      7,
      i =>
        warrior(-3.4, 19.4 - i * 2, false, ['#4a5a7a', '#5a6a84', '#3c4a66'][i % 3]!) +
        warrior(4.6, 19.4 - i * 2, true, ['#5a6a84', '#3c4a66', '#4a5a7a'][i % 3]!),
    ) +
    sailor +
    fog(330, 60, '#ffffff', 0.22, 6) +
    // The lord, above his soft shadow.
    blur(14, oval(250, 548, 210, 24, '#1c2434', 'opacity=".5"')) +
    group('translate(232 96) scale(.94)', lord) +
    many(7, i =>
      group(
        `translate(${[380, 520, 610, 700, 900, 460, 790][i]} ${[110, 300, 60, 420, 380, 470, 150][i]}) rotate(${i * 50}) scale(${1.4 + (i % 3) * 0.5})`,
        shape(leaf, '#e83a40'),
      ),
    ) +
    vignette(0.34, '#1c2434')
  )
}
