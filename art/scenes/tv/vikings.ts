import { grip } from '../bodies.ts'
import { nearEye } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  fog,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { rough } from '../surface.ts'

const day: Glow = { from: 250, sun: '#f4fbff', shade: '#16202c', lit: 0.65, dim: 0.85 },
  iron = '#7a8690'

/** In sea mist a wall of painted round shields; over their rims three northerners fix us: one in a helmet, one with a shaved, tattooed head, one with fair braids. An axe is ready, a dragon's prow rises behind them. */
export default function theShieldWall(): string {
  const r = dice(793)
  // ---- a shield of boards: painted, hacked, bound with iron ----
  const disc = (x: number, y: number, rad: number, wood: string, paint: string) => {
    const edge = `M${-rad} 0A${rad} ${rad} 0 1 0 ${rad} 0A${rad} ${rad} 0 1 0 ${-rad} 0Z`,
      boards = Math.round(rad / 17)
    return group(
      `translate(${x} ${y})`,
      blur(10, oval(6, -8, rad + 8, rad + 8, '#0c1218', 'opacity=".55"')),
      rough(
        { grain: [16, 150], height: 0.2, seed: Math.round(x) % 50, fine: 2 },
        round(day, 16, shape(edge, wood), clip(edge, paint)),
      ),
      clip(
        edge,
        many(boards, i => {
          const px = -rad + ((i + 1) * 2 * rad) / (boards + 1)
          return (
            line(`M${px} ${-rad}V${rad}`, '#1c1418', 2.6, 'opacity=".55"') +
            line(`M${px + 2.4} ${-rad}V${rad}`, '#ffffff', 1, 'opacity=".25"')
          )
        }),
        many(6, () => {
          const [a, b] = [(r() - 0.5) * rad * 1.5, (r() - 0.5) * rad * 1.5],
            l = 14 + r() * 26
          return (
            line(`M${a} ${b}l${l} ${l * (r() - 0.2)}`, '#2c1c18', 5, 'opacity=".7"') +
            line(`M${a + 1} ${b + 3}l${l} ${l * 0.3}`, '#e8c8a0', 1.6, 'opacity=".6"')
          )
        }),
      ),
      round(day, 3, `<circle cx="0" cy="0" r="${rad - 5}" fill="none" stroke="${iron}" stroke-width="13"/>`),
      many(16, i =>
        oval(Math.cos(i * 0.3927) * (rad - 5), Math.sin(i * 0.3927) * (rad - 5), 3.4, 3.4, '#dfe8ee'),
      ),
      blur(5, oval(6, 10, rad * 0.29, rad * 0.29, '#0c1218', 'opacity=".6"')),
      round(day, 10, oval(0, 0, rad * 0.27, rad * 0.27, '#8a96a0')),
      many(8, i => oval(Math.cos(i * 0.785) * rad * 0.23, Math.sin(i * 0.785) * rad * 0.23, 3, 3, '#3c4650')),
    )
  }
  /** Bent rays that turn round the boss, every second one painted. */
  const rays = (rad: number, n: number, c: string) =>
    many(n, i =>
      shape(
        `M0 0Q${rad * 0.7} ${-rad * 0.12} ${rad * 1.1} ${rad * 0.3}L${rad * 1.1 * Math.cos(Math.PI / n)} ${rad * (0.3 + 1.1 * Math.sin(Math.PI / n) + 0.2)}Q${rad * 0.6} ${rad * 0.2} 0 0Z`,
        c,
        `transform="rotate(${(i * 360) / n})"`,
      ),
    )
  const raven = soft(
    '-118,-20! -60,-44 -20,-100 20,-116 60,-108 84,-92! 112,-88! 82,-76 66,-50 96,-30 130,-60! 128,0 96,40 50,62 20,108! 6,70 -20,64! -30,110! -44,60 -80,40! -64,20 -100,14!',
  )

  // ---- faces: what is below the nose stays behind the shields ----
  const head = (x: number, y: number, k: number, skin: string, ...more: string[]) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      round(day, 16, shape(both('0,-190 70,-180 122,-130 138,-40 132,50 108,130 60,190! 0,190!'), skin)),
      round(day, 6, oval(-138, 6, 12, 28, skin), oval(138, 6, 12, 28, skin)),
      shape(
        soft('10,-10! 20,40 30,84 16,104 -8,104! 10,80 12,40'),
        mix(skin, '#5a2a3c', 0.45),
        'opacity=".6"',
      ),
      line('M-26 98Q-12 112 2 104Q16 112 30 96', mix(skin, '#4a1a2c', 0.7), 4),
      ...more,
    )
  const eyes = (o: Parameters<typeof nearEye>[1]) =>
    group('translate(-60 0) scale(.8)', nearEye(-1, o)) + group('translate(60 0) scale(.8)', nearEye(1, o))
  const pale = '#e4b498'
  const leader = head(
    496,
    192,
    0.86,
    pale,
    // Shaved to the skin on both sides, knotwork down the temples, a crest combed back.
    shape(
      soft('-138,-40! -124,-132 -72,-182 -40,-188! -56,-140 -104,-96 -122,-30!') +
        soft('138,-40! 124,-132 72,-182 40,-188! 56,-140 104,-96 122,-30!'),
      '#4a3c3c',
      'opacity=".4"',
    ),
    pair(() =>
      line(
        'M96-150C126-130 84-112 112-94C136-78 96-62 122-44M112-142C90-124 132-110 100-92C82-76 132-66 110-44',
        '#1c3a48',
        5,
        'opacity=".85"',
      ),
    ),
    round(day, 9, shape(both('0,-136 24,-142 52,-128! 66,-160 58,-210 30,-250! 0,-250!'), '#6a4a34')),
    many(13, i =>
      line(
        `M${-45 + i * 7.5} ${-133 - Math.sin((i / 12) * 6.3) * 3}Q${-58 + i * 9.6} -180 ${-34 + i * 5.6} -240`,
        i % 2 ? '#a07a58' : '#3a2420',
        2.6,
        'opacity=".7"',
      ),
    ),
    eyes({ iris: '#5ac0f0', skin: pale, hair: '#4a3228', narrow: 0.3, frown: 0.9 }),
    // Blue war paint drawn by four fingers.
    many(4, i =>
      line(
        `M${-112 + i * 14} ${26 + (i % 2) * 6}Q${-108 + i * 15} 70 ${-100 + i * 15} ${118 - i * 5}`,
        '#24566e',
        9,
        'opacity=".8"',
      ),
    ),
    shape(both('0,122 40,116 96,76 124,40! 118,190! 0,190!'), '#5a3c2c'),
    many(15, i =>
      line(
        `M${-98 + i * 14} ${118 - Math.abs(i - 7) * 5}l${(i - 7) * 0.8} 60`,
        i % 2 ? '#8a6248' : '#34201c',
        3,
        'opacity=".7"',
      ),
    ),
  )
  const helmet = head(
    132,
    222,
    0.72,
    '#d8a080',
    eyes({ iris: '#6a8a5a', skin: '#d8a080', hair: '#8a3c1c', narrow: 0.4, frown: 1 }),
    shape(both('0,126 50,110 110,60 130,30! 130,200! 0,200!'), '#a84a1c'),
    many(15, i =>
      line(
        `M${-110 + i * 16} ${112 - Math.abs(i - 7) * 8}q6 30-2 70`,
        i % 2 ? '#e07a34' : '#6a2a14',
        4,
        'opacity=".7"',
      ),
    ),
    round(day, 14, shape(both('0,-250 60,-236 120,-180 148,-90 152,-36! 80,-44 0,-40'), iron)),
    round(day, 5, shape(both('0,-256 12,-250 13,-60! 0,-56!'), '#94a0aa')),
    // Iron spectacles and the chain mail that hangs from the brim.
    pair(
      () =>
        many(6, j =>
          many(
            3,
            k =>
              `<circle cx="${134 + k * 12 - j}" cy="${-22 + j * 25 + (k % 2) * 12}" r="9" fill="none" stroke="#8a96a0" stroke-width="4"/>`,
          ),
        ) +
        round(
          day,
          4,
          `<path fill-rule="evenodd" d="${soft('6,-60! 70,-66 130,-44! 134,10 104,46 56,50 24,30 16,90! 0,98! 0,-60!')}${soft('60,-30 24,-18 20,8 44,28 84,26 108,6 100,-20')}" fill="#9aa6b0"/>`,
        ),
    ),
    many(9, i => oval(-128 + i * 32, -52 + Math.abs(i - 4) * 2, 4.4, 4.4, '#dfe8ee')),
  )
  const maiden = head(
    826,
    220,
    0.74,
    '#f0c4a8',
    round(
      { ...day, dim: 0.4 },
      8,
      shape(both('0,-200 70,-192 130,-146 148,-40! 122,-66 96,-106 46,-134 0,-118'), '#e0b468'),
    ),
    pair(() =>
      many(9, k =>
        line(
          `M${2 + k * 2} ${-196 + k * 8}Q${70 + k * 3} ${-184 + k * 9} ${142 - k * 4} ${-60 - k * 2}`,
          k % 2 ? '#fbe0a0' : '#a87a44',
          2.6,
          'opacity=".7"',
        ),
      ),
    ),
    // The same paint below her eyes, braids at both sides.
    pair(() => line('M40 38Q38 62 42 84M60 42Q59 72 63 100M80 38Q80 60 83 82', '#24566e', 9, 'opacity=".8"')),
    eyes({ iris: '#7ac8d8', skin: '#f0c4a8', hair: '#8a5a34', narrow: 0.2, frown: 0.7, lashes: true }),
    pair(() =>
      many(8, k =>
        round(
          day,
          4,
          shape(
            soft(k % 2 ? '-18,-20 8,-14 20,8 8,22 -12,10' : '18,-20 -8,-14 -20,8 -8,22 12,10'),
            k % 2 ? '#d8a858' : '#ecc47c',
            `transform="translate(${138 + k * 2} ${-60 + k * 27})"`,
          ),
        ),
      ),
    ),
  )
  const axe = group(
    'translate(672 180) rotate(4)',
    round(day, 3, rect(-9, -128, 18, 440, '#7a5234', 'rx="6"')),
    round(
      day,
      6,
      shape(
        soft('-14,-112! 30,-116 66,-136 92,-150! 106,-96 98,-34 84,8! 62,-30 34,-62 -14,-70!'),
        '#a8b4be',
      ),
    ),
    line('M93-148Q106-94 85 6', '#ffffff', 5),
    line('M18-104Q38-96 50-80M20-90Q34-84 42-72', '#4a5864', 3),
  )
  const prow = group(
    'translate(318 34)',
    shape(ribbon(points('20,420 26,260 10,140 -10,70'), [120, 84, 56, 44], 24), '#6a7a80'),
    shape(
      soft('20,30! -8,-6 -50,-8 -84,14 -110,26! -104,44 -70,48! -92,58 -96,70! -60,74 -20,66 10,90 34,70!'),
      '#6a7a80',
    ),
    many(6, i => shape(`M${22 + i * 3} ${40 + i * 34}l34-22-6 34Z`, '#6a7a80')),
    oval(-44, 14, 6, 5, '#eef6f4'),
    shape(soft('-8,-2! -20,-34 -6,-52! 8,-20 16,14!'), '#6a7a80'),
    many(5, i => shape(`M${-96 + i * 13} 45l4 11l5-11Z`, '#eef6f4')),
  )
  const sail = clip(
    soft('560,0! 960,0! 960,250! 600,260! 570,120'),
    many(7, i => rect(560 + i * 62, -10, 62, 290, i % 2 ? '#d8d8cc' : '#b86a5c')),
    rect(560, 0, 400, 260, linear(560, 0, 960, 0, [0, '#c8d4d2', 0.2], [1, '#c8d4d2', 0.6])),
  )
  const arrow = group(
    'translate(392 430) rotate(28)',
    line('M0 0H-130', '#3a2418', 7) + line('M0-1H-130', '#c89a64', 3),
    shape('M-92-2L-130-18H-152L-128 0L-152 16H-130L-92 2Z', '#eef2ee'),
    oval(2, 0, 6, 5, '#140c10'),
  )
  return (
    sky([0, '#b4c8c8'], [0.5, '#e0eae4'], [1, '#9aacb0']) +
    haze(250, 70, 300, 170, '#ffffff', 0.8) +
    sail +
    line('M566 0Q580 130 604 262', '#7a8a8c', 4) +
    prow +
    many(7, i => {
      const x = [40, 414, 400, 600, 740, 900, 936][i]!
      return (
        line(`M${x} 300L${x + 8 - i * 3} ${40 + (i % 3) * 18}`, '#5a5450', 7) +
        shape(
          soft(
            `${x + 8 - i * 3},${-6 + (i % 3) * 18}! ${x + 18 - i * 3},${28 + (i % 3) * 18} ${x + 8 - i * 3},${52 + (i % 3) * 18}! ${x - 2 - i * 3},${28 + (i % 3) * 18}`,
          ),
          '#8a98a2',
        )
      )
    }) +
    fog(230, 90, '#e8f0ec', 0.5, 3) +
    helmet +
    maiden +
    leader +
    disc(-40, 430, 150, '#5a6a54', rays(150, 4, '#d8ccb0')) +
    disc(1000, 440, 150, '#7a2c24', rays(150, 4, '#2a2428')) +
    disc(
      150,
      456,
      164,
      '#d0a04c',
      group('scale(1.06)', shape(raven, '#20181c'), oval(66, -90, 6, 6, '#f4ead0')),
    ) +
    axe +
    group('translate(668 274) rotate(4) scale(1.06)', grip(day, pale)) +
    disc(818, 456, 164, '#e0d4b8', shape('M0 0H-200V-200H0ZM0 0H200V200H0Z', '#2a6a74')) +
    disc(486, 474, 186, '#a82c24', rays(190, 6, '#e8d8b4')) +
    arrow +
    fog(550, 50, '#dfe8e6', 0.3, 5) +
    vignette(0.42, '#0c1820')
  )
}
