import { limb } from '../folk.ts'
import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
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
  W,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { furry } from '../surface.ts'
import { fade } from '../toon.ts'

const dawn: Glow = { from: 310, sun: '#fff0b8', shade: '#3a1444', lit: 0.8, dim: 0.8 },
  fur = '#f28a26',
  ink = '#2a1022',
  cream = '#fff2dc'

/** The tiger's head from ahead, 300 high round the point between its eyes. */
function tigerHead(): string {
  const skull = both('0,-122 50,-122 98,-96 128,-48 138,6 168,54 154,104 112,140 62,156 0,158'),
    stripe = (at: string, w: number[]) => shape(ribbon(points(at), w, 16), ink)
  return (
    pair(
      () =>
        furry(
          { length: 8, seed: 3, height: 0.5 },
          round(dawn, 8, shape(soft('58,-104! 66,-150 100,-170 134,-150 132,-106 108,-74!'), ink)),
        ) + round(dawn, 5, shape(soft('76,-104! 82,-138 102,-152 120,-138 118,-108 106,-86!'), '#f4c8a8')),
    ) +
    furry(
      { length: 13, seed: 8, height: 0.55 },
      round(
        dawn,
        24,
        shape(skull, fur),
        // White cheeks stand out as a ruff.
        pair(() => shape(soft('96,34 134,20 172,56 160,106 116,144 70,156 60,110'), cream)),
      ),
      shape(both('0,92 50,90 72,118 58,150 0,160'), cream),
      pair(
        () =>
          // Above and below the eye it is white.
          shape(soft('18,-30 34,-58 70,-62 92,-40 80,-26 44,-30'), cream) +
          shape(soft('34,16 66,22 96,12 100,34 74,54 48,48'), cream) +
          // Stripes run from the brow over the crown, and around the cheeks.
          stripe('8,-62 24,-78 42,-84 60,-80', [0, 10, 9, 0]) +
          stripe('0,-84 20,-100 46,-104 74,-92', [6, 12, 11, 0]) +
          stripe('0,-108 22,-122 48,-120', [6, 11, 0]) +
          stripe('78,-76 100,-62 112,-40', [0, 11, 0]) +
          stripe('100,-30 118,-14 122,10', [0, 12, 0]) +
          stripe('104,4 124,26 128,50', [0, 11, 0]) +
          stripe('100,46 126,62 134,88', [0, 11, 0]) +
          stripe('92,76 112,94 112,122', [0, 10, 0]) +
          stripe('74,104 84,124 76,144', [0, 8, 0]),
      ),
      stripe('0,-58 -3,-40 0,-24', [0, 9, 0]),
    ) +
    relief(
      { ...dawn, lit: 0.45, dim: 0.75 },
      13,
      6,
      // What stands out: the brows, the bridge of the nose, the muzzle.
      shape(both('0,-30 20,-44 62,-52 92,-34 70,-24 36,-20 27,10 34,54 0,60'), '#fff', 'opacity=".7"'),
      pair(() => oval(34, 78, 37, 30, '#fff', 'opacity=".9"')),
    ) +
    // The jaw drops: gums, tongue and four long fangs between the white cushions and the chin.
    round(dawn, 8, shape(both('0,128 34,120 46,136 32,168 0,176'), cream)) +
    shape(both('0,84 40,92 50,108 40,134 22,150 0,152'), '#5a1028') +
    round(dawn, 5, shape(both('0,122 20,124 24,140 14,149 0,150'), '#e8707c')) +
    pair(
      () =>
        shape(soft('20,98! 36,94! 33,116 27,132!'), '#fffbe8') +
        shape(soft('18,149! 31,143! 27,128 25,118!'), '#fff4d8') +
        shape(soft('2,98! 9,97 9,107! 3,107!') + soft('11,97! 18,96 17,107! 12,107!'), '#fffbe8'),
    ) +
    pair(() => round(dawn, 9, shape(soft('2,54 30,46 64,56 76,82 60,106 34,108 12,98 2,92'), cream))) +
    line('M-62 104Q-30 116 0 92Q30 116 62 104', ink, 4) +
    line('M0 74V92', ink, 4) +
    round(dawn, 6, shape(both('0,38 24,36 35,46 22,66 0,78'), '#e8808a')) +
    pair(
      () =>
        shape(soft('9,60 20,54 27,58 16,68'), ink) +
        // Folds of anger beside the nose.
        line('M34 36Q46 30 50 18M46 46Q60 38 66 26', ink, 3, 'opacity=".4"') +
        many(6, i => oval(32 + (i % 3) * 12, 70 + (i > 2 ? 12 : 0) + (i % 3) * 1.5, 2, 2, ink)) +
        line(
          'M46 74Q106 60 178 72M48 82Q110 86 172 112M42 92Q90 112 140 158M50 66Q106 40 166 34',
          '#ffffff',
          1.8,
          'opacity=".95"',
        ),
    ) +
    // Eyes of amber, rimmed with black down to the nose.
    pair(
      s =>
        shape(soft('22,14! 34,-8 54,-19 74,-17 84,-8! 76,10 54,16 36,13'), ink) +
        shape(
          soft('33,7! 42,-6 56,-13 71,-12! 70,4 56,10 44,9'),
          radial(56, 6, 26, [0, '#fff6a0'], [0.6, '#f4b820'], [1, '#a8600c']),
        ) +
        oval(56, -2, 6.4, 7.6, ink) +
        oval(s > 0 ? 59 : 53, -6, 2.8, 2.8, '#ffffff') +
        shape(soft('32,2! 42,-12 56,-18 74,-16! 58,-9 46,-4'), ink),
    )
  )
}

/** From the stern of a lifeboat we hold an oar against the tiger that comes at us from the bow, at dawn on a sea like a mirror. */
export default function fromOneEndToTheOther(): string {
  const r = dice(227),
    horizon = 176,
    skin = '#9a5c3e'
  // ---- the boat, seen from its stern: two white rims that meet at the bow ----
  const rim = points('-150,600 -20,440 170,300 330,226 480,204'),
    right = rim.map(([x, y]) => [960 - x, y] as [number, number]),
    hull = soft('-150,620! -20,440 170,300 330,226 480,204! 630,226 790,300 980,440 1110,620!')
  const boat =
    shape(hull, linear(0, 204, 0, 540, [0, '#e8a86a'], [0.4, '#c87a4a'], [1, '#7a4048'])) +
    clip(
      hull,
      // Planks run towards the bow, ribs across; canvas is stretched over the front.
      many(13, i =>
        line(
          `M${480 + (i - 6) * 30} 330L${480 + (i - 6) * 150} 560`,
          i % 2 ? '#5a2a3c' : '#f0b070',
          3,
          'opacity=".4"',
        ),
      ),
      many(3, i =>
        line(
          `M-60 ${440 + i * 46}Q480 ${480 + i * 60} 1020 ${440 + i * 46}`,
          '#5a2a3c',
          12 + i * 5,
          'opacity=".3"',
        ),
      ),
      round(
        dawn,
        10,
        shape(
          soft('100,330! 330,212 480,196 630,212 860,330! 740,400 600,424 480,430 360,424 220,400'),
          '#e6e2ee',
        ),
      ),
      line(
        'M480 204Q470 300 478 428M400 214Q330 300 300 414M560 214Q630 300 660 414',
        '#8a80a8',
        3,
        'opacity=".5"',
      ),
    ) +
    [rim, right]
      .map(way => round(dawn, 8, shape(ribbon(way, [96, 66, 40, 24, 15], 30), '#f8f4fa')))
      .join('') +
    [rim, right]
      .map(way =>
        shape(
          ribbon(
            way.map(([x, y]) => [x, y + 2]),
            [16, 11, 7, 4, 2],
            30,
          ),
          '#f06a2c',
        ),
      )
      .join('')
  // ---- the tiger: shoulders high, head low ----
  const stripes = (list: string[], w = 12) =>
    list.map(at => shape(ribbon(points(at), [0, w, w * 0.9, 0], 14), ink)).join('')
  const leg = '86,-90 124,-60 132,0 118,70 112,140 118,186! 46,186! 52,120 40,40'
  const body = group(
    'translate(480 244) scale(1.16 1.08)',
    round(
      dawn,
      6,
      shape(ribbon(points('60,-70 150,-110 196,-168 172,-216'), [30, 27, 22, 16], 24, true), fur),
    ) +
      oval(171, -216, 8, 8, ink) +
      stripes(
        [
          '92,-98 104,-88 112,-76',
          '124,-116 138,-104 146,-94',
          '154,-142 168,-134 180,-128',
          '172,-170 186,-168 202,-170',
        ],
        10,
      ) +
      shape(ribbon(points('188,-190 184,-206 170,-218'), [19, 18, 15], 8), ink),
    furry(
      { length: 9, seed: 5, height: 0.45 },
      round(dawn, 22, shape(both('0,-124 50,-118 90,-92 104,-20 90,90 0,110'), '#c8602a')),
      pair(() => round(dawn, 20, shape(soft(leg), '#e07a26'))),
      pair(() =>
        stripes([
          '6,-118 20,-108 30,-92',
          '36,-116 56,-104 62,-86',
          '92,-76 108,-66 124,-60',
          '88,-44 108,-34 128,-36',
          '96,-6 112,0 130,-4',
          '92,32 106,38 122,34',
          '54,60 84,70 116,60',
          '54,92 82,102 112,92',
          '54,124 84,134 112,124',
        ]),
      ),
    ),
    pair(
      () =>
        furry(
          { length: 6, seed: 9, height: 0.45 },
          round(dawn, 12, oval(84, 190, 60, 33, fur), oval(84, 197, 52, 25, light(fur, 0.35))),
        ) + line('M62 194Q60 206 64 218M84 196V221M106 194Q108 206 104 218', ink, 3.4, 'opacity=".75"'),
    ),
  )
  // ---- our own thin hands hold an oar between us and him ----
  const wood = '#e8b878',
    knuckles = many(4, i =>
      round(
        dawn,
        6,
        shape(
          ribbon(points(`${-32 + i * 21.6},30 ${-33 + i * 22},0 ${-33 + i * 22},-18`), [23, 25, 21], 14),
          skin,
        ),
        oval(-33 + i * 22, -18, 10.5, 9, skin),
      ),
    )
  const fist = (x: number, y: number, s: 1 | -1) =>
    group(
      `translate(${x} ${y}) scale(${s} 1)`,
      knuckles,
      round(dawn, 6, limb('22,56 50,50 62,32', [30, 25, 20], skin)),
      // The back of the hand flows into the wrist and the fingers.
      round(
        dawn,
        15,
        shape(soft('-46,2 -34,-12 0,-16 34,-12 46,2 46,34 30,66 -26,72 -46,44'), skin),
        limb('-100,168 -48,104 -6,48', [80, 66, 60], skin),
      ),
      line('M-32-4L-26 30M-10-8L-8 28M12-8L10 28M34-4L28 30', '#ffd0a0', 3, 'opacity=".22"'),
    )
  const oar =
    blur(6, line('M-40 486L1000 452', '#3a1434', 26, 'opacity=".35"')) +
    round(dawn, 8, shape('M-40 440L1000 404L1000 430L-40 468Z', wood)) +
    many(9, i =>
      line(
        `M${i * 120 - 30} ${447 - i * 4.1 + (i % 3) * 6}l${70 + (i % 4) * 14} -2.6`,
        '#9a5c3c',
        2,
        'opacity=".6"',
      ),
    )
  /** A flying fish, 70 long, on its way to the left. */
  const flyer = (x: number, y: number, s: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      shape(soft('-2,-4! 20,-34 44,-40! 34,-16 16,2!'), '#e8f6ff', 'opacity=".9"') +
        line('M2-4L38-34M8-3L40-26', '#7a9ac8', 1.2),
      round(dawn, 4, shape(soft('-38,0! -20,-9 10,-8 32,-2! 48,-12! 42,2 50,12! 30,3 8,8 -20,8'), '#7ab0dc')),
      shape(soft('0,0! 14,18 30,22! 26,8 14,1!'), '#e8f6ff', 'opacity=".9"'),
      oval(-27, -2, 2.8, 2.8, ink),
    )
  // Far out a whale dives.
  const whale = group(
    'translate(190 180)',
    round(dawn, 5, shape(both('0,-72! 18,-84 56,-100 84,-88! 62,-66 30,-52 17,-30 22,-2! 0,-2'), '#5a5a98')),
    many(13, i => oval(-60 + i * 10, 2 - (i % 3) * 5, 10, 7 + (i % 2) * 4, '#fff6e4', 'opacity=".85"')),
    many(12, i => oval(-70 + i * 13, -40 + ((i * 29) % 60), 1.5, 3, '#fff6e4', 'opacity=".8"')),
  )
  const clouds =
    cloud(330, 118, 230, '#fff0c8', '#e89a8a', 3, 0.95) + cloud(800, 96, 300, '#fff0c8', '#e89a8a', 8, 0.95)
  return (
    sky([0, '#5a86cc'], [0.15, '#f0b4a8'], [0.33, '#ffe29a']) +
    glow(880, horizon, 380, '#fff6c8', 0.9) +
    clouds +
    rect(
      0,
      horizon,
      W,
      400,
      linear(0, horizon, 0, 540, [0, '#ffe8ac'], [0.25, '#f4b8a0'], [0.7, '#7a8acc']),
    ) +
    // The sea is a mirror.
    clip(`M0 ${horizon}H960V540H0Z`, group(`translate(0 ${horizon * 2}) scale(1 -1)`, fade(0.55, clouds))) +
    many(60, () => {
      const t = r() ** 1.6
      return oval(
        r() * W,
        horizon + 3 + t * 200,
        12 + t * 70,
        0.8 + t * 1.8,
        r() < 0.6 ? '#fff8dc' : '#e88a80',
        'opacity=".55"',
      )
    }) +
    whale +
    haze(180, horizon + 4, 130, 9, '#ffffff', 0.7) +
    boat +
    blur(9, oval(480, 446, 190, 16, '#3a1434', 'opacity=".5"')) +
    body +
    group('translate(480 268) scale(.86)', tigerHead()) +
    flyer(830, 214, 1.05, 12) +
    flyer(806, 60, 0.7, -14) +
    flyer(60, 300, 1.2, 20) +
    oar +
    fist(196, 430, 1) +
    fist(764, 412, -1) +
    vignette(0.35, '#3a1444')
  )
}
