import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  pines,
  points,
  radial,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { furry } from '../surface.ts'
import { snow } from '../toon.ts'

const door: Glow = { from: 100, sun: '#ffe0a0', shade: '#22265c', lit: 0.55, dim: 0.75 },
  dusk: Glow = { from: 250, sun: '#c8dcff', shade: '#1c1c4a', lit: 0.7, dim: 0.8 },
  /** White fur hardly darkens. */
  pale: Glow = { ...door, shade: '#8a86c0', dim: 0.5 },
  coat = '#dc9850',
  cream = '#fff0dc'

/** An Akita that sits and looks up at us, 400 high with its paws at 0, 0; snow lies on its head and back. */
function dog(): string {
  const leg = round(
    pale,
    9,
    shape(soft('10,-190! 52,-200 70,-150 62,-80 60,-24 68,-4 48,4 22,4 8,-6 14,-40 10,-100'), cream),
  )
  const body = furry(
    { length: 9, height: 0.4, seed: 4 },
    // The tail curls over the back.
    round(dusk, 12, line('M88-120Q150-140 148-196Q140-244 100-238Q66-228 76-194Q86-176 104-186', coat, 48)),
    line('M104-110Q136-140 132-194Q124-222 102-218', cream, 15, 'opacity=".8"'),
    pair(() => round(door, 16, shape(soft('20,-170! 84,-160 124,-96 128,-36 108,-4 60,2 20,-10!'), coat))),
    round(door, 22, shape(both('0,-290 60,-284 104,-232 112,-160 92,-90 60,-60 0,-50'), coat)),
    round(pale, 16, shape(both('0,-280 56,-262 78,-210 66,-140 40,-90 0,-70'), cream)),
  )
  const head = furry(
    { length: 8, height: 0.34, seed: 9 },
    pair(
      () =>
        round(dusk, 7, shape(soft('28,-72! 50,-126 82,-160 98,-154! 108,-110 100,-50 84,-26!'), coat)) +
        round(dusk, 5, shape(soft('52,-82! 64,-116 84,-138 90,-110 86,-64 78,-50!'), '#c8706a')),
    ),
    round(
      { ...door, dim: 0.45 },
      18,
      shape(both('0,-98 44,-94 82,-66 100,-18 116,26 90,60 52,80 0,86'), coat),
    ),
    round(
      pale,
      9,
      shape(
        soft(
          '-118,28! -92,6 -58,14 -34,-2 -18,-40 0,-60 18,-40 34,-2 58,14 92,6 118,28! 90,64 50,84 0,90 -50,84 -90,64',
        ),
        cream,
      ),
    ),
    pair(() => oval(37, -34, 13, 8, cream)),
    round(pale, 9, shape(both('0,0 26,4 42,30 40,56 22,70 0,74'), light(cream, 0.3))),
  )
  const heap = (d: string) => round(dusk, 5, shape(soft(d), '#f4f8ff'))
  return (
    blur(10, oval(0, 0, 170, 18, '#1c2460', 'opacity=".6"')) +
    body +
    furry(
      { length: 7, height: 0.3, seed: 2 },
      pair(() => leg),
    ) +
    pair(() => line('M30-2V-16M46-2V-16', '#a8806c', 3, 'opacity=".8"')) +
    // Collar with a tag.
    round(
      door,
      4,
      shape(
        soft('-74,-262! -40,-238 0,-230 40,-238 74,-262! 70,-238 36,-214 0,-208 -36,-214 -70,-238'),
        '#b8303c',
      ),
    ) +
    round(door, 3, oval(0, -200, 12, 12, '#ffd05a')) +
    heap('-112,-216 -100,-254 -74,-276! -66,-262 -80,-240 -96,-206') +
    heap('112,-216 100,-254 74,-276! 66,-262 80,-240 96,-206') +
    group(
      'translate(0 -316) rotate(-3)',
      head,
      pair(
        () =>
          shape(soft('18,-2! 30,-17 46,-18 56,-10! 48,2 32,5'), '#241420') +
          oval(38, -8, 9, 9.4, '#4a2418') +
          oval(38, -8, 5, 5.6, '#140a10') +
          oval(34, -12, 3.4, 3.6, '#ffffff') +
          oval(41, -4, 1.8, 1.8, '#ffd890') +
          line('M58-36Q44-46 26-36', mix(coat, '#5a2a2a', 0.5), 4, 'opacity=".5"'),
      ),
      round(dusk, 4, shape(both('0,14 16,14 24,24 14,37 0,41'), '#241a28')),
      oval(-5, 20, 6, 3, '#ffffff', 'opacity=".7"'),
      line('M0 40V50Q-14 62-28 54M0 50Q14 62 28 54', '#3a2430', 3.6),
      heap('-46,-88 -34,-106 -10,-116 16,-112 40,-104 48,-88 26,-82 0,-86 -24,-80'),
    )
  )
}

/** Between the legs of people who come off the evening train a dog is seen: he sits in the falling snow before the station, white on head and back, and looks for one who does not come. */
export default function waitingForOne(): string {
  const r = dice(2009),
    wool = '#232046'
  // ---- the square outside ----
  const coach = (x: number) =>
    round(dusk, 5, rect(x, 196, 268, 74, '#6a3a5e', 'rx="12"')) +
    rect(x + 4, 190, 260, 12, '#f0f5ff', 'rx="6"') +
    rect(x, 244, 268, 6, '#e0b068') +
    many(6, i => rect(x + 18 + i * 40, 210, 30, 26, '#ffd27a', 'rx="4"')) +
    many(4, i => (r() < 0.7 ? oval(x + 34 + i * 62, 231, 7, 9, '#7a4a50') : '')) +
    many(4, i => oval(x + [36, 66, 204, 234][i]!, 274, 9, 9, '#1c1a40'))
  const lampPost = (x: number, y: number, h: number) =>
    glow(x, y - h, h * 0.7, '#ffd080', 0.7) +
    line(`M${x} ${y}V${y - h}`, '#1c2050', h * 0.03) +
    oval(x, y - h, h * 0.06, h * 0.07, '#fff2c8') +
    oval(x, y - h * 1.06, h * 0.08, h * 0.02, '#f0f6ff')
  // ---- travellers ----
  const trousers = (x: number, lean: number, c: string) =>
    round(
      dusk,
      13,
      shape(ribbon(points(`${x},-40 ${x + lean * 0.4},220 ${x + lean},452`), [112, 94, 84], 16), c),
    ) +
    round(
      dusk,
      7,
      shape(
        soft(
          `${x + lean - 44},446! ${x + lean + 40},446! ${x + lean + 48},476 ${x + lean + 58},506 ${x + lean},514 ${x + lean - 52},506 ${x + lean - 50},470`,
        ),
        '#16142e',
      ),
    )
  return (
    sky([0, '#26307a'], [0.4, '#6a7ac4'], [0.62, '#c0a8cc'], [1, '#8a96d0']) +
    ridge(5, 220, 60, '#5a68b4', '#a0a8dc') +
    pines(6, 262, 90, 16, '#3a4690') +
    shape('M-20 276H980V300H-20Z', '#8a90cc') +
    many(4, i => coach(-40 + i * 276)) +
    glow(500, 224, 420, '#ffc870', 0.25) +
    lampPost(330, 320, 150) +
    lampPost(742, 322, 160) +
    shape(
      'M-20 276Q300 262 480 268T980 276V560H-20Z',
      linear(0, 270, 0, 540, [0, '#b8c4f0'], [0.5, '#dce4ff'], [1, '#8a98d8']),
    ) +
    // Warm light falls out of the station.
    blur(
      16,
      shape(
        'M250 560L390 330H640L800 560Z',
        linear(0, 330, 0, 540, [0, '#ffdc98', 0.1], [1, '#ffc870', 0.95]),
      ),
    ) +
    many(16, i =>
      oval(330 + (i % 2) * 34 + i * 3, 520 - i * 13, 13 - i * 0.5, 5 - i * 0.2, '#8a88c0', 'opacity=".5"'),
    ) +
    snow(5, 150, 0.9, 420) +
    // ---- the round flower bed on which he always sits ----
    round(dusk, 8, shape('M290 462Q290 430 556 430T822 462V494Q822 526 556 526T290 494Z', '#8a86b8')) +
    many(13, i =>
      line(`M${312 + i * 41} ${474 + Math.sin((i / 12) * 3.14) * 20}v34`, '#4a4888', 3, 'opacity=".7"'),
    ) +
    round(dusk, 6, oval(556, 460, 268, 36, '#f0f5ff')) +
    group('translate(556 466) scale(.85)', dog()) +
    snow(12, 60, 1) +
    // ---- canopy with the clock ----
    shape('M-20-20H980V34H-20Z', linear(0, 0, 0, 34, [0, '#16142e'], [1, '#2c2858'])) +
    line('M-20 35H980', '#ffcf80', 3, 'opacity=".7"') +
    line('M366 30V52', '#16142e', 12) +
    glow(366, 100, 120, '#ffe0a0', 0.6) +
    round(dusk, 4, oval(366, 100, 56, 56, '#1c1a3c')) +
    oval(366, 100, 47, 47, radial(366, 100, 47, [0, '#fffdf0'], [1, '#ffe0a0'])) +
    many(12, i =>
      line('M0-41V-34', '#1c1a3c', i % 3 ? 3 : 5, `transform="translate(366 100) rotate(${i * 30})"`),
    ) +
    line('M366 100L380 122M366 100V64', '#1c1a3c', 6) +
    // ---- legs that pass ----
    trousers(190, 20, wool) +
    trousers(74, -30, mix(wool, '#000010', 0.25)) +
    round(dusk, 12, shape(soft('-60,-60! 262,-60! 268,60 258,120! 140,134 -60,122!'), '#34305e')) +
    round(dusk, 8, rect(-40, 250, 150, 120, '#7a4434', 'rx="14"')) +
    round(dusk, 4, rect(20, 292, 26, 22, '#f0c060', 'rx="4"')) +
    line('M-10 250Q40 210 80 250', '#5a2c28', 12) +
    trousers(880, 24, '#4a2c54') +
    round(dusk, 12, shape(soft('760,-60! 1000,-60! 1000,210! 860,224 772,204!'), '#7a3a5c')) +
    haze(480, 560, 560, 90, '#ffc870', 0.35) +
    vignette(0.5, '#0c0c34')
  )
}
