import type { Lamp } from '../actors.ts'
import { pinch, sleeve } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  dark,
  dice,
  foliage,
  glow,
  group,
  H,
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
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera } from '../room.ts'
import { scatter, spark } from '../toon.ts'

const lantern: Glow = { from: 250, sun: '#ffe6b0', shade: '#1c1048', lit: 0.7, dim: 0.7 },
  lamp: Lamp = { from: [-0.3, -0.95], rim: '#ffe6b0', shade: '#1c1048' },
  china = ['#fff4ec', '#ffc8d8', '#b8e8e0', '#ffe08a', '#c8b8ff', '#9ad0ff']

/** A cup of tea on its saucer; the middle of its rim lies at 0, -34. */
const cup = (color: string, i: number) =>
  oval(0, 2, 40, 11, '#1c1048', 'opacity=".45"') +
  oval(0, -2, 38, 10, linear(-38, 0, 38, 0, [0, light(color, 0.4)], [1, dark(color, 0.35)])) +
  oval(0, -4, 24, 5.4, dark(color, 0.25)) +
  `<ellipse cx="${i % 2 ? 29 : -29}" cy="-20" rx="9" ry="10" fill="none" stroke="${dark(color, 0.1)}" stroke-width="5"/>` +
  shape(
    soft('-27,-34! 27,-34! 24,-14 12,-3 -12,-3 -24,-14'),
    linear(-27, 0, 27, 0, [0, light(color, 0.5)], [0.4, color], [1, dark(color, 0.4)]),
  ) +
  line('M-25-22Q0-14 25-22', ['#f0608a', '#4a90c8', '#e8a02e'][i % 3]!, 4) +
  oval(0, -34, 27, 7, light(color, 0.5)) +
  oval(0, -33, 22.5, 5, '#b8642e') +
  oval(-7, -34, 8, 1.6, '#ffd08a', 'opacity=".7"')
/** A pot-bellied pot; its spout points to the left. */
const pot = (color: string, lid = '') =>
  oval(0, 2, 58, 13, '#1c1048', 'opacity=".45"') +
  round(
    lantern,
    5,
    limb('-40,-36 -66,-46 -74,-78', [24, 17, 11], color),
    `<path d="M44-62Q84-66 78-36Q72-12 42-20" fill="none" stroke="${color}" stroke-width="11"/>`,
    shape(soft('-50,-40 -40,-70 -14,-82 14,-82 40,-70 50,-40 40,-10 20,0 -20,0 -40,-10'), color),
  ) +
  many(5, i =>
    group(
      `translate(${-26 + i * 13} ${-40 + Math.abs(i - 2) * 3})`,
      many(5, j => oval(0, -5, 3.4, 5, light(color, 0.6), `transform="rotate(${j * 72})"`)),
      oval(0, 0, 2.4, 2.4, '#ffb02e'),
    ),
  ) +
  (lid ||
    round(
      lantern,
      3,
      shape(soft('-24,-78 0,-96 24,-78 0,-72'), dark(color, 0.1)),
      oval(0, -98, 7, 7, '#ffd86a'),
    ))

/** Night under a tree full of lanterns: a tea table that never ends; from the branch shines a grin without a cat, and a white-gloved paw lowers a watch into a cup. */
export default function teaWithoutEnd(): string {
  const r = dice(1865),
    cam = camera({ eye: [0, 1.5, 0], tilt: 1, zoom: 0.82 }),
    at = (x: number, y: number, z: number) => cam.at(x, y, z) as [number, number],
    top = 0.86

  // ---- the wood ----
  const wood =
    rect(0, 0, W, H, linear(0, 0, 0, 330, [0, '#1a0f48'], [0.6, '#2f3a8a'], [1, '#4a9a9a'])) +
    glow(480, 250, 340, '#8af0d0', 0.55) +
    many(15, i => {
      const x = i * 70 - 20,
        w = 14 + ((i * 7) % 18)
      return shape(
        soft(
          `${x - w},330! ${x - w * 0.5},200 ${x - w * 0.8},60 ${x - w},-20! ${x + w},-20! ${x + w * 0.6},90 ${x + w * 0.5},220 ${x + w},330!`,
        ),
        i % 2 ? '#2a2f7a' : '#3a4a94',
        'opacity=".75"',
      )
    }) +
    foliage(60, 250, 130, 60, '#2f6a8a', 3) +
    foliage(900, 246, 130, 64, '#2f6a8a', 8) +
    shape(
      soft('-20,286! 240,262 480,258 720,262 980,284! 980,560! -20,560!'),
      linear(0, 258, 0, H, [0, '#3f9a84'], [1, '#123a5a']),
    )

  // ---- chairs of every house, then the table ----
  const chair = (x: number, z: number, kind: number, c: string) => {
    const [px, py] = at(x, 0, z),
      k = cam.size(x, 0, z) / 100
    return group(
      `translate(${px} ${py}) scale(${(x < 0 ? k : -k).toFixed(3)} ${k.toFixed(3)})`,
      round(
        lantern,
        4,
        [
          shape(soft('-34,0! -30,-60 -40,-130 0,-162 40,-130 30,-60 34,0!'), c),
          shape('M-32 0V-128H-20V0ZM32 0V-128H20V0ZM-32-124H32V-108H-32ZM-32-92H32V-78H-32Z', c),
          shape(soft('-46,0! -54,-90 -30,-140 30,-140 54,-90 46,0!'), c),
        ][kind % 3]!,
        rect(-38, -62, 76, 14, light(c, 0.2)),
      ),
      kind % 3
        ? ''
        : line('M-20-58Q-26-110-8-146M0-58V-152M20-58Q26-110 8-146M-34-96Q0-84 34-96', dark(c, 0.45), 5),
      kind % 3 === 2 ? many(5, i => oval(-24 + i * 12, -104 + Math.abs(i - 2) * 5, 3, 3, dark(c, 0.5))) : '',
    )
  }
  const chairs = [9, 6.6, 4.9, 3.7]
    .map(
      (z, i) =>
        chair(-1.42, z, i, ['#e8703f', '#4a90d8', '#d84a7a', '#6ab04a'][i]!) +
        chair(1.42, z + 0.4, i + 1, ['#8a5ad8', '#e8b03a', '#3fa8a0', '#d8503f'][i]!),
    )
    .join('')
  const near = 1.42,
    table =
      shape(
        cam.flat([-1, top, near], [1, top, near], [1, top, 90], [-1, top, 90]),
        linear(0, 252, 0, H, [0, '#d8f0f0'], [0.3, '#f4ecff'], [1, '#c8b0e0']),
      ) +
      // The cloth hangs down in scallops.
      [-1, 1]
        .map(s =>
          shape(
            cam.drape((u, v) => [s * 1.01, top - v, u])(
              `M${near} 0H60V.3${many(48, i => `Q${60 - i * 1.2 - 0.6} .44 ${60 - i * 1.2 - 1.2} .3`)}Z`,
            ),
            s < 0 ? '#a890d0' : '#9a80c8',
          ),
        )
        .join('') +
      line(cam.floor(top, -1, 90)('M.12 0V90M1.88 0V90'), '#f08ab0', 5) +
      line(cam.floor(top, -1, 90)('M.2 0V90M1.8 0V90'), '#ffffff', 2)
  const set = (art: string, x: number, z: number, size: number) => {
    const [px, py] = at(x, top, z)
    return group(
      `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${((cam.size(x, top, z) * size) / 100).toFixed(3)})`,
      art,
    )
  }
  const cake =
    round(
      lantern,
      5,
      rect(-46, -32, 92, 32, '#ffb8d0', 'rx="8"'),
      rect(-30, -62, 60, 32, '#fff4ec', 'rx="8"'),
    ) +
    line('M-46-20q11 12 23 0t23 0t23 0t23 0M-30-52q10 10 20 0t20 0t20 0', '#f0608a', 5) +
    many(
      3,
      i =>
        rect(-17 + i * 15, -80, 4, 18, '#6ad0e0') +
        glow(-15 + i * 15, -86, 22, '#ffc84a', 1) +
        oval(-15 + i * 15, -86, 3.4, 6, '#fff4b0'),
    )
  const things = many(17, i => {
    const z = 17 * 0.8 ** i + 2.05,
      kind = i % 4
    return [-0.72, 0.68, 0]
      .map((x, j) =>
        set(
          j === 2
            ? kind === 2
              ? cake
              : kind === 0
                ? pot(china[(i + 3) % 6]!)
                : ''
            : cup(china[(i * 2 + j) % 6]!, i + j),
          x + (r() - 0.5) * 0.2,
          z + j * 0.1,
          j === 2 ? 0.34 : 0.36,
        ),
      )
      .join('')
  })

  // ---- the tree above, lanterns, and who is not quite there ----
  const bark = '#3a2460',
    branch =
      round(
        { ...lantern, lit: 0.4 },
        9,
        shape(
          ribbon(
            points('-40,60 160,112 340,136 520,128 700,92 860,60 1000,70'),
            [90, 60, 46, 40, 34, 26, 20],
            50,
          ),
          bark,
        ),
        limb('640,104 720,60 800,-20', [26, 20, 16], bark),
        limb('230,124 190,60 200,-20', [40, 30, 26], bark),
      ) +
      line(
        'M0 74Q200 126 420 134M60 60Q230 110 330 122M480 118Q640 106 780 70',
        '#6a4a9a',
        3,
        'opacity=".6"',
      ) +
      foliage(60, 6, 190, 50, '#3a8a8a', 2) +
      foliage(330, -12, 180, 38, '#2f7a84', 5) +
      foliage(650, -14, 190, 40, '#3a8a8a', 7) +
      foliage(900, 8, 130, 54, '#2f7a84', 4)
  const bulbs = [
    [92, 190, '#ff8a5a', 22],
    [190, 226, '#ffd84a', 17],
    [286, 206, '#6ae0d0', 13],
    [690, 200, '#ff7ab0', 14],
    [800, 172, '#ffd84a', 20],
    [896, 204, '#7ad06a', 24],
  ] as const
  const lanterns = bulbs
    .map(
      ([x, y, c, s]) =>
        line(`M${x} ${y - s}V80`, '#1a0f3a', 2) +
        glow(x, y, s * 5, c, 0.75) +
        oval(
          x,
          y,
          s,
          s * 1.15,
          radial(x - s * 0.2, y - s * 0.2, s * 1.3, [0, '#fffbe8'], [0.5, light(c, 0.2)], [1, dark(c, 0.3)]),
        ) +
        line(
          `M${x - s * 0.5} ${y - s}Q${x - s * 0.8} ${y} ${x - s * 0.5} ${y + s}M${x + s * 0.5} ${y - s}Q${x + s * 0.8} ${y} ${x + s * 0.5} ${y + s}`,
          dark(c, 0.3),
          1.6,
        ) +
        rect(x - s * 0.4, y - s * 1.25, s * 0.8, s * 0.24, '#3a2460') +
        rect(x - s * 0.4, y + s * 1.04, s * 0.8, s * 0.24, '#3a2460'),
    )
    .join('')
  const plum = '#b04ac8',
    pink = '#ff8ad8',
    smile = soft(
      '352,96! 386,148 440,180 480,186 520,180 574,148 608,96! 566,124 520,140 480,144 440,140 394,124',
    )
  const cat =
    glow(480, 120, 250, '#ff6ad0', 0.75) +
    // Only stripes are left of him: a tail that hangs down, a back.
    many(9, i => {
      const t = i / 8,
        x = 640 + t * 60 + Math.sin(t * 5) * 26,
        y = 96 + t * 118
      return line(
        `M${x - 18 + t * 6} ${y}q18 ${9 + t * 3} ${36 - t * 12} -2`,
        i % 2 ? plum : pink,
        9,
        `opacity="${(0.95 - t * 0.55).toFixed(2)}"`,
      )
    }) +
    many(6, i =>
      line(
        `M${588 + i * 11} ${60 + i * 3}q10 16 6 40`,
        i % 2 ? plum : pink,
        8,
        `opacity="${(0.25 + i * 0.09).toFixed(2)}"`,
      ),
    ) +
    shape(soft('396,56! 382,4 424,30!'), plum, 'opacity=".55"') +
    shape(soft('564,56! 578,4 536,30!'), plum, 'opacity=".55"') +
    [430, 530]
      .map(
        x =>
          oval(x, 76, 30, 25, radial(x, 72, 32, [0, '#fffbc0'], [0.7, '#ffe04a'], [1, '#e8902e'])) +
          oval(x + 2, 78, 5.4, 18, '#2a0f4a') +
          oval(x - 8, 66, 6, 4, '#ffffff'),
      )
      .join('') +
    shape(soft('468,106 492,106 480,118'), '#ff5a9a') +
    shape(smile, '#ffffff', 'stroke="#ff4ab0" stroke-width="5"') +
    clip(
      smile,
      line(
        many(15, i => `M${366 + i * 16.4} 80Q${380 + i * 14.4} 150 ${392 + i * 12.6} 200`),
        '#c890d8',
        2.4,
      ),
      line('M352 100Q480 190 608 100', '#d8a8e8', 2, 'opacity=".6"'),
    )

  // ---- near to us: a hat with a guest in the pot beside it, and the paw with the watch ----
  const hat = group(
    'translate(176 476) rotate(-7) scale(1.16)',
    haze(0, 4, 110, 15, '#1c1048', 0.7),
    round(lantern, 8, oval(0, 0, 88, 17, '#2f7a5a')),
    round(lantern, 10, shape(soft('-50,-2! -56,-60 -66,-128! 0,-138 66,-128! 56,-60 50,-2! 0,8'), '#3f9a6a')),
    shape(soft('-52,-22! 0,-12 52,-22! 51,2! 0,12 -51,2!'), '#e8608a'),
    oval(0, -128, 65, 11, '#58b482'),
    group(
      'translate(34 -40) rotate(12)',
      round(lantern, 2, rect(-17, -24, 40, 44, '#fff6dc', 'rx="3"')),
      line('M-9-12v16M-2-4a5 7 0 1 0 .1 0M16-14L8 8M-8 12H14', '#5a3a5a', 3),
    ),
  )
  const mouse = group(
    'translate(0 -84)',
    round(
      lantern,
      4,
      oval(-19, -24, 11, 12, '#c8906a'),
      oval(19, -24, 11, 12, '#c8906a'),
      shape(soft('-24,4! -26,-14 -12,-30 12,-30 26,-14 24,4!'), '#d8a078'),
    ),
    oval(-19, -24, 6, 7, '#ffb8b8') + oval(19, -24, 6, 7, '#ffb8b8'),
    line('M-14-10q5 4 9 0M5-10q5 4 9 0', '#3a1c3a', 3),
    oval(0, -3, 4, 3, '#3a1c3a'),
    round(lantern, 2, shape(soft('-30,4! 0,14 30,4! 24,-2 0,4 -24,-2'), '#e89a2e')),
  )
  const fob = [690, 330] as const,
    watch =
      line(`M${fob[0]} ${fob[1] - 68}L694 236`, '#e8b04a', 5) +
      group(
        `translate(${fob[0]} ${fob[1]}) rotate(6)`,
        glow(0, 0, 130, '#ffd86a', 0.7),
        `<circle cy="-72" r="10" fill="none" stroke="#ffd86a" stroke-width="6"/>`,
        round(lantern, 6, rect(-8, -66, 16, 14, '#e8a83a'), oval(0, 0, 60, 60, '#f0b440')),
        oval(0, 0, 49, 49, radial(-12, -14, 64, [0, '#ffffff'], [1, '#f0dcc0'])),
        line(
          many(
            12,
            i =>
              `M${Math.sin(i * 0.5236) * 43} ${-Math.cos(i * 0.5236) * 43}L${Math.sin(i * 0.5236) * (i % 3 ? 38 : 33)} ${-Math.cos(i * 0.5236) * (i % 3 ? 38 : 33)}`,
          ),
          '#3a1c4a',
          4,
        ),
        line('M0 0V24M0 0V-32', '#3a1c4a', 5),
        oval(0, 0, 5, 5, '#e8608a'),
        // Jam between the wheels.
        shape(
          soft(
            '-50,26! -30,40 0,50 34,38 48,20! 52,44 44,52 40,84 32,52 20,58 14,74 6,58 -14,60 -26,54 -44,46',
          ),
          '#d8304a',
        ),
        oval(38, 66, 3, 8, '#ff9aa8', 'opacity=".8"'),
      )
  const paw =
    sleeve(lamp, points('1000,70 900,120 822,176'), [120, 104, 88], '#d8453f', 3) +
    round(lantern, 6, limb('838,156 812,190', [98, 94], '#fff4ec')) +
    group(
      'translate(806 188) rotate(156) scale(1.06 -1.06)',
      pinch(lantern, '#fffaf6', { glove: true, closed: true }),
    )
  const [cx, cy] = [700, 506]
  return (
    wood +
    chairs +
    table +
    things +
    branch +
    lanterns +
    cat +
    hat +
    group('translate(336 506) scale(.98)', pot('#8ad0e8', mouse)) +
    group(`translate(${cx} ${cy}) scale(1.9)`, cup('#ffd0dc', 1)) +
    paw +
    watch +
    // Crumbs, sugar, sparks where he vanishes.
    many(5, i =>
      group(
        `translate(${470 + (i % 3) * 24} ${500 - Math.floor(i / 3) * 20}) rotate(${i * 17})`,
        round(lantern, 2, rect(-11, -11, 22, 22, '#ffffff', 'rx="3"')),
      ),
    ) +
    scatter(9, 22, q =>
      spark(330 + q() * 380, 20 + q() * 210, 3 + q() * 9, q() < 0.5 ? '#ffb0f0' : '#ffffff'),
    ) +
    vignette(0.45, '#0c0630')
  )
}
