import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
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
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'

const storm: Glow = { from: 285, sun: '#f4ffc8', shade: '#14203a', lit: 0.7, dim: 0.85 },
  lamp: Lamp = { from: [0, -1], rim: '#f0ffc0', shade: '#14203a', depth: 0.5 }

/** Through the wet windscreen of a pickup, the passenger points: a black-and-white cow sails past the bonnet, behind her a tornado tears up the fields. */
export default function cowInTheWay(): string {
  const r = dice(1996)

  // ---- the funnel: bands that wind round it, torn at the edges, and the dust it drinks ----
  const core = (t: number): [x: number, y: number, w: number] => [
      604 + t * 26 + Math.sin(t * 5) * 16,
      -30 + t * 404,
      392 * (1 - t) ** 1.7 + 30,
    ],
    edge = (s: number) =>
      many(15, i => `${(core(i / 14)[0] + s * core(i / 14)[2]).toFixed()},${core(i / 14)[1].toFixed()} `),
    funnel = soft(`${edge(-1)} ${edge(1).trim().split(' ').reverse().join(' ')}`),
    twister =
      haze(620, 374, 330, 74, '#8a7a58', 0.95) +
      round(
        { ...storm, from: 200, lit: 0.5 },
        26,
        shape(funnel, linear(240, 0, 900, 0, [0, '#6a7c74'], [0.5, '#7c8a80'], [1, '#3c4e58'])),
      ) +
      many(70, i => {
        const [x, y, w] = core(((i * 0.618) % 1) * 0.97),
          [from, to] = [-1.08 + r() * 0.9, 0.2 + r() * 0.92],
          dip = w * 0.2 + 5,
          way = Array.from({ length: 7 }, (_, k): Pt => {
            const u = from + ((to - from) * k) / 6
            return [x + u * w, y + Math.sqrt(Math.max(0, 1.2 - u * u)) * dip - u * w * 0.07]
          })
        return shape(
          ribbon(way, [0, 3 + w * 0.07, 2 + w * 0.05, 0], 16),
          ['#dce4bc', '#26363e', '#a4b09c', '#182630'][i % 4]!,
          `opacity="${0.2 + r() * 0.3}"`,
        )
      }) +
      many(60, () => {
        const a = r() * 6.3,
          t = r(),
          d = 70 + (1 - t) * 240
        return rect(
          0,
          0,
          5 + r() * 20,
          2.5 + r() * 4,
          r() < 0.5 ? '#241c20' : '#b89868',
          `transform="translate(${(618 + Math.cos(a) * d).toFixed()} ${(90 + t * 250 + Math.sin(a) * 26).toFixed()}) rotate(${(r() * 180).toFixed()})"`,
        )
      })

  // ---- land: a road between wheat fields, poles that lean ----
  const land =
    rect(0, 366, W, H, linear(0, 366, 0, 460, [0, '#a8a04c'], [1, '#5c6a30'])) +
    many(11, i => line(`M${-300 + i * 150} 470L${470 + i * 14} 368`, '#3c4c28', 4, 'opacity=".4"')) +
    shape(
      poly([
        [524, 367],
        [544, 367],
        [860, 480],
        [250, 480],
      ]),
      linear(0, 367, 0, 470, [0, '#a4aaa0'], [1, '#4c5660']),
    ) +
    line('M534 369L548 470', '#f4d860', 5, 'stroke-dasharray="12 9"') +
    [
      [210, 404, 1.5],
      [350, 384, 0.8],
      [430, 376, 0.5],
    ]
      .map(([x, y, s]) =>
        group(
          `translate(${x} ${y}) rotate(11) scale(${s})`,
          line('M0 0V-112M-22-98H22M-16-84H16', '#2c2a30', 5),
        ),
      )
      .join('') +
    line('M228 242Q300 330 366 296Q410 330 440 320', '#2c2a30', 1.6)

  // ---- the cow ----
  const white = '#fbf4ea',
    black = '#2a2230',
    hoof = (x: number, y: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        shape(soft('-12,-6! 12,-6! 15,14! 1,17 -15,14!'), '#5a4a4c'),
        line('M0 0V15', '#241c24', 2.4),
      ),
    leg = (at: string, x: number, y: number, turn: number, far = false) =>
      round(storm, 5, limb(at, [60, 42, 29, 27, 19, 22], far ? '#c4bcc4' : white), hoof(x, y, turn))
  const trunk = soft(
      '-128,-54 -84,-78 -20,-72 50,-78 118,-76 152,-50 160,-6 148,36 104,58 40,74 -30,76 -90,60 -130,24 -142,-16',
    ),
    neck = soft('-60,-70! -120,-110 -170,-122 -196,-90 -190,-40 -150,10 -100,50!')
  const patches = [
    '-70,-90 -10,-90 10,-50 -10,-8 -56,-2 -84,-34',
    '52,-90 110,-90 126,-50 104,-20 64,-28 44,-56',
    '120,0 170,-10 170,50 124,48 104,26',
    '-30,40 16,28 40,56 20,90 -40,90',
    '-150,0 -124,-16 -104,10 -116,44 -150,30',
  ]
  const face = group(
    'translate(-186 -92) rotate(13) scale(1.12)',
    round(
      storm,
      4,
      shape(soft('-30,-38! -62,-52 -92,-44 -96,-30 -70,-18 -34,-20!'), black),
      shape(soft('30,-38! 62,-50 92,-38 94,-24 68,-14 34,-20!'), black),
    ) +
      shape(soft('-42,-36 -64,-42 -84,-36 -66,-26') + soft('42,-36 64,-40 82,-32 66,-23'), '#e89a9c') +
      round(
        storm,
        2.4,
        shape(
          soft('-26,-48! -42,-62 -44,-84! -28,-76 -12,-54!') + soft('26,-48! 42,-62 44,-84! 28,-76 12,-54!'),
          '#f0dcae',
        ),
      ) +
      round(
        storm,
        9,
        shape(soft('0,-62 30,-54 43,-26 38,10 32,44 30,74 -30,74 -32,44 -38,10 -43,-26 -30,-54'), black),
        shape(soft('0,-64 12,-50 13,-10 24,40 22,64 -22,64 -24,40 -13,-10 -12,-50'), white),
      ) +
      // Open mouth below a pink muzzle.
      round(storm, 4, shape(soft('-26,66 26,66 24,94 12,108 -12,108 -24,94'), '#e4a09c')) +
      shape(soft('-19,72 19,72 17,91 8,99 -8,99 -17,91'), '#5a1428') +
      shape(soft('-10,90 10,90 12,100 0,106 -12,100'), '#ff8c94') +
      round(storm, 8, shape(soft('-36,44 -24,34 24,34 36,44 38,66 22,80 -22,80 -38,66'), '#f4b4ae')) +
      oval(-18, 55, 6, 8, '#7a3444') +
      oval(18, 55, 6, 8, '#7a3444') +
      many(2, i => {
        const s = i ? 1 : -1
        return (
          oval(s * 27, -16, 14.5, 17, '#ffffff') +
          oval(s * 27 + 5, -11, 7.6, 9, '#3a2018') +
          oval(s * 27 + 2.6, -15, 2.8, 3.2, '#ffffff')
        )
      }) +
      round(storm, 3, shape(soft('-17,-62! -10,-44 -4,-56! 0,-40 6,-56! 13,-44 18,-62! 0,-74'), '#3c3040')),
  )
  const cow = group(
    'translate(448 196) rotate(-9) scale(1.06)',
    // Far legs and tail behind the body.
    round(storm, 3, limb('150,-44 186,-76 222,-82 246,-58', [13, 9, 7, 6], white)) +
      round(storm, 3, shape(soft('240,-66 258,-62 280,-40 312,-34! 288,-18 254,-28 238,-48'), black)) +
      leg('-84,30 -120,72 -152,104 -178,104 -206,132', -212, 140, 40, true) +
      leg('116,34 160,62 196,66 220,64 254,92', 262, 98, -46, true),
    round(storm, 7, shape(soft('54,60 110,46 122,76 100,102 70,100 52,82'), '#f2a8a4')) +
      many(3, i => round(storm, 2, limb(`${70 + i * 17},96 ${72 + i * 18},116`, [9, 6], '#ec9896'))),
    round(
      storm,
      17,
      shape(trunk, white),
      shape(neck, white),
      clip(trunk, ...patches.map(p => shape(soft(p), black))),
      clip(neck, shape(soft('-200,-130! -110,-130! -110,-80 -130,-40 -160,-20 -200,-40!'), black)),
    ),
    leg('-104,20 -126,66 -126,94 -112,114 -96,146', -93, 154, -18),
    leg('126,20 150,70 166,112 176,128 210,152', 218, 157, -52),
    line('M-190 2Q-150 34-118-4', '#c83030', 13),
    round(storm, 3, shape(soft('-172,14! -148,14! -138,48! -182,48!'), '#f4c040')),
    oval(-160, 51, 7, 6, '#8a5a20'),
    face,
  )

  // ---- the cabin ----
  const glass = `M34 ${H}L96 22Q100 12 116 12H846Q862 12 866 22L926 ${H}Z`,
    drops = many(46, () => {
      const [x, y, s] = [90 + r() * 780, 30 + r() * 370, 1.6 + r() ** 3 * 5]
      return (
        oval(x, y, s, s * 1.25, '#e4f4ec', 'opacity=".5"') +
        oval(x - s * 0.3, y - s * 0.4, s * 0.35, s * 0.4, '#ffffff') +
        (s > 3.4
          ? line(`M${x} ${y - s}q-4-16 2-${(18 + r() * 26).toFixed()}`, '#e4f4ec', s * 0.6, 'opacity=".25"')
          : '')
      )
    })
  const frame = round(storm, 5, `<path fill-rule="evenodd" d="M-20-20H980V560H-20Z${glass}" fill="#241f2c"/>`)
  const dash =
    round(storm, 10, shape(soft('-30,452! 120,424 480,414 840,424 990,452! 990,600! -30,600!'), '#3a3040')) +
    line('M0 458Q480 398 960 458', '#7c8878', 2.4, 'opacity=".6"')
  const dial = (x: number, y: number, s: number, turn: number) =>
    oval(x, y, s, s, '#120e18') +
    `<circle cx="${x}" cy="${y}" r="${s}" fill="none" stroke="#9a94a0" stroke-width="3"/>` +
    many(7, k =>
      line(
        `M0 ${-s * 0.8}V${-s * 0.62}`,
        '#ffd890',
        2.4,
        `transform="translate(${x} ${y}) rotate(${-120 + k * 40})"`,
      ),
    ) +
    line(`M0 4V${-s * 0.66}`, '#ff6a34', 3, `transform="translate(${x} ${y}) rotate(${turn})"`)
  // The back of a fist on the wheel, seen by its owner: four knuckles over the rim, the thumb inside.
  const fist = (x: number, y: number, turn: number, flip: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${flip} 1)`,
      round(storm, 9, limb('-4,52 -30,106 -84,200', [60, 80, 116], '#5a6a88')),
      round(
        storm,
        6,
        shape(soft('-32,-22 -14,-32 18,-30 34,-18 36,14 28,50 6,62 -18,56 -32,26'), '#e0a47c'),
        ...[-25, -8, 9, 25].map((px, i) =>
          limb(
            `${px},-6 ${px - 1},-22 ${px},-${[27, 32, 31, 26][i]}`,
            [18, 20, 18],
            i % 2 ? '#e0a47c' : '#e4aa84',
          ),
        ),
      ),
      round(storm, 5, limb('30,18 48,-2 44,-22', [22, 20, 17], '#e4aa84')),
      line('M-17-34V-16M0-36V-18M17-34V-16', '#8a4a4c', 2, 'opacity=".6"'),
    )
  const wheel =
    `<g fill="none">${round(storm, 4, '<ellipse cx="254" cy="560" rx="206" ry="150" stroke="#16121c" stroke-width="25"/>')}</g>` +
    round(storm, 5, shape(soft('78,560! 168,520 218,490 290,490 340,520 438,560!'), '#241e2c')) +
    fist(98, 462, -30, 1) +
    fist(410, 458, 30, -1)
  // One of the tin eyes they want to feed to the storm: a glass ball with wings cut from a drink can.
  const sensor = group(
    'translate(560 428)',
    oval(4, 20, 44, 8, '#100c18', 'opacity=".6"'),
    many(4, i =>
      round(
        storm,
        2,
        shape(
          soft('0,-4! 16,-36 34,-30 22,-6 4,4!'),
          i % 2 ? '#d83a34' : '#e8ecf0',
          `transform="translate(0 -30) rotate(${i * 90 - 20}) scale(1 .7)"`,
        ),
      ),
    ),
    round(storm, 6, oval(0, 0, 25, 25, '#b4c8cc')),
    line('M-25 0Q0 10 25 0', '#5a6a78', 3),
    oval(0, -8, 6, 6, '#ff5a34'),
    glow(0, -8, 26, '#ff7a40', 0.8),
    oval(-10, -12, 5, 4, '#ffffff', 'opacity=".8"'),
  )
  const finger = group(
    'translate(846 400) rotate(205) scale(1.02 -1.02)',
    hand(lamp, '#e8b48c', {
      fingers: [
        [-4, 3],
        [10, 62, 0.8],
        [14, 62, 0.8],
        [18, 62, 0.8],
      ],
      thumb: [-30, 30],
    }),
  )
  return (
    sky([0, '#16242c'], [0.3, '#3c5650'], [0.55, '#a8ac68'], [0.69, '#f0e08c']) +
    haze(160, 40, 420, 90, '#101c26', 0.9) +
    haze(880, 60, 300, 90, '#101c26', 0.8) +
    land +
    twister +
    blur(
      5,
      many(9, i => oval(500 + i * 30, 378 + (i % 3) * 6, 46, 17, '#7c6c4c', 'opacity=".7"')),
    ) +
    cow +
    // Bonnet of the pickup.
    round(storm, 8, shape(soft('130,470! 210,416 400,396 640,396 800,418 860,470!'), '#b82c30')) +
    line('M470 398L460 460', dark('#b82c30', 0.4), 3) +
    shape('M250 12H400L190 470H70Z', '#ffffff', 'opacity=".07"') +
    drops +
    line('M700 452Q760 300 818 150', '#17131d', 9) +
    line('M704 452Q764 300 822 150', '#6a7470', 2) +
    frame +
    dash +
    dial(212, 470, 26, -30) +
    dial(290, 470, 26, 66) +
    // Radio: nothing but crackling.
    round(storm, 4, rect(470, 466, 196, 52, '#17131d', 'rx="8"')) +
    rect(512, 476, 112, 20, '#ffc468', 'rx="3"') +
    many(9, i => line(`M${520 + i * 12} 480v${i % 2 ? 6 : 10}`, '#6a3a1c', 1.8)) +
    line('M590 477V495', '#d82c28', 3) +
    glow(568, 486, 90, '#ffb04a', 0.4) +
    many(2, i => round(storm, 2, oval(491 + i * 154, 487, 11, 11, '#a49ca8'))) +
    sensor +
    wheel +
    round(storm, 10, limb('850,404 900,452 1010,560', [56, 76, 120], light('#b8803c', 0.1))) +
    finger +
    vignette(0.4, '#0a1018')
  )
}
