import { pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blob,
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
  mix,
  oval,
  type Pt,
  person,
  poses,
  rect,
  rush,
  shape,
  skyline,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both, dashes, pair } from '../props.ts'
import { blend } from '../surface.ts'

const night: Glow = { from: 270, sun: '#ffd8f0', shade: '#0c0624', lit: 0.8, dim: 0.9 }

/** A fat tyre seen from behind, its tread at x, standing on y = 0. */
const tyre = (x: number, w: number, h: number) =>
  round(night, 9, rect(x - w / 2, -h, w, h, '#2a2438', 'rx="13"')) +
  many(7, i =>
    line(`M${x - w * 0.42} ${-h + 14 + (i * (h - 22)) / 6.4}l${w * 0.42} 7l${w * 0.42} -7`, '#0c0818', 4),
  )

/** A low Japanese coupé from behind, 380 wide: a wing like a bridge, round lamps, one thick exhaust. */
function tuned(): string {
  const c = '#ff6f14',
    body = both('0,-176 70,-174 116,-158 150,-134 178,-112 192,-70 190,-30 172,-10 0,-8')
  return (
    tyre(-158, 54, 84) +
    tyre(158, 54, 84) +
    // Cabin and its rear window.
    round(night, 11, shape(both('0,-232 62,-230 92,-218 128,-150 0,-140'), dark(c, 0.12))) +
    shape(
      both('0,-221 56,-219 80,-210 108,-160 0,-154'),
      linear(0, -222, 0, -154, [0, '#8a5ad0'], [0.5, '#2a1c5c'], [1, '#140c30']),
    ) +
    shape('M-70-212L-40-218L-72-158L-98-160Z', '#ffffff', 'opacity=".25"') +
    shape('M-26-154V-176Q-24-186-14-186H14Q24-186 26-176V-154Z', '#0e0822') +
    round(night, 17, shape(body, linear(0, -176, 0, -8, [0, light(c, 0.2)], [0.5, c], [1, dark(c, 0.45)]))) +
    // A pale flash runs over the flanks.
    clip(
      body,
      pair(() => shape('M190-96Q120-84 70-128L84-106L58-104Q110-62 192-70Z', '#ffe45a')),
    ) +
    // Lamps: round and red, two on each side.
    pair(
      () =>
        shape('M60-128Q120-136 168-118Q178-96 164-84Q110-84 66-92Z', '#1c0c28') +
        [88, 122, 152]
          .map(
            (x, i) =>
              oval(x, -107 + i, 14.5, 14.5, i === 2 ? '#ffb03c' : '#d8203c') +
              oval(x, -107 + i, 8.4, 8.4, i === 2 ? '#fff0a0' : '#ff7a6a'),
          )
          .join('') +
        glow(108, -106, 80, '#ff2a48', 0.55),
    ) +
    round(night, 3, rect(-44, -118, 88, 30, '#e8e0f4', 'rx="4"')) +
    line('M-30-103h10M-14-103h12M4-103h10M20-103h12', '#4a3a6a', 9) +
    line('M-188-66Q0-56 188-66', dark(c, 0.5), 4) +
    shape(both('0,-46 120,-48 150,-34 136,-10 0,-8'), '#140c24') +
    many(5, i => line(`M${-72 + i * 36}-44V-12`, '#3a2c54', 5)) +
    // The wing on its posts.
    pair(() => round(night, 5, shape('M100-164L112-164L134-262L118-262Z', dark(c, 0.3)))) +
    round(night, 8, shape(both('0,-286 150,-290 186,-282 190,-262 150,-258 0,-258'), c)) +
    pair(() => round(night, 5, rect(180, -302, 12, 58, light(c, 0.1), 'rx="5"'))) +
    round(night, 6, oval(112, -30, 25, 25, '#d8d4ec')) +
    oval(112, -30, 18, 18, '#1c0c20') +
    oval(112, -30, 12, 12, '#5a8aff')
  )
}

/** An American muscle car from behind, 390 wide: square shoulders, two long bars of red light, chrome. */
function muscle(): string {
  const c = '#2c2846',
    body = both('0,-170 150,-172 184,-160 196,-120 194,-60 186,-34 0,-32')
  return (
    tyre(-152, 74, 96) +
    tyre(152, 74, 96) +
    round(night, 11, shape(both('0,-254 86,-252 110,-238 150,-166 0,-158'), c)) +
    shape(
      both('0,-242 78,-240 96,-230 126,-176 0,-172'),
      linear(0, -242, 0, -172, [0, '#7a6ad0'], [0.5, '#2a2260'], [1, '#100a28']),
    ) +
    shape('M30-240L60-239L98-178L64-176Z', '#ffffff', 'opacity=".22"') +
    shape('M-66-172V-196Q-64-206-52-206H-36Q-24-206-22-196V-172Z', '#0a0620') +
    round(night, 15, shape(body, linear(0, -172, 0, -32, [0, light(c, 0.3)], [0.2, c], [1, '#0e0a20']))) +
    line('M-176-150Q-160-163-120-163H120Q160-163 176-150', '#a8a0e8', 3, 'opacity=".8"') +
    round(night, 4, shape(both('0,-138 170,-138 178,-128 176,-96 168,-88 0,-88'), '#c8c4e0')) +
    shape(both('0,-131 166,-131 171,-125 169,-99 163,-95 0,-95'), '#120a20') +
    pair(
      () =>
        shape(
          'M16-125H160V-101H16Z',
          linear(0, -125, 0, -101, [0, '#ff8a7a'], [0.4, '#ff2a3c'], [1, '#a80c30']),
        ) +
        many(8, i => line(`M${32 + i * 17}-125V-101`, '#7a0c2c', 2.4)) +
        glow(90, -112, 96, '#ff2a48', 0.5),
    ) +
    round(
      night,
      6,
      shape(
        both('0,-78 190,-80 204,-70 202,-54 190,-48 0,-48'),
        linear(0, -80, 0, -48, [0, '#ffffff'], [0.45, '#8a86b0'], [0.55, '#3a3660'], [1, '#c8c4e4']),
      ),
    ) +
    round(night, 3, rect(-42, -82, 84, 30, '#f0c84a', 'rx="4"')) +
    line('M-28-67h12M-8-67h8M8-67h8M24-67h8', '#3a2c54', 9) +
    pair(() => round(night, 4, oval(92, -30, 19, 14, '#d8d4ec')) + oval(92, -30, 13, 9, '#1c0c20'))
  )
}

/** Two cars from behind, a moment before the street race starts: one spits blue fire, the other burns its tyres. */
export default function readySteady(): string {
  const r = dice(2001),
    vx = 480,
    vy = 262
  const crowd = (s: 1 | -1) =>
    many(15, i => {
      const t = i / 14,
        x = vx + s * (70 + t * t * 460),
        y = vy + 22 + t * t * 120
      return person(
        x,
        y + 60 * t,
        62 + t * 120,
        i % 3 ? poses.stand : poses.lift,
        mix('#3a1c6a', '#140a34', t),
        {
          hair: (['short', 'long', 'bun', 'short'] as const)[i % 4],
          rim: i % 2 ? '#ff5ac8' : '#3ae0ff',
          from: -s,
        },
      )
    })
  /** Blue fire that shoots out of the exhaust towards us. */
  const burst = (x: number, y: number, size: number) =>
    glow(x, y, size * 2.6, '#2a7aff', 0.9) +
    ['#2a4aff', '#3ab4ff', '#b8f4ff', '#ffffff']
      .map((c, k) =>
        shape(
          blob(
            Array.from({ length: 22 }, (_, i): Pt => {
              const a = (i / 22) * 6.283,
                d = size * (1 - k * 0.23) * (i % 2 ? 0.62 : 0.86 + r() * 0.4)
              return [x + Math.cos(a) * d, y + Math.sin(a) * d * 0.92, i % 2 ? undefined : 1]
            }),
          ),
          c,
        ),
      )
      .join('')
  const starter = figure(480, 404, 214, pose(0, [-152, -172], [152, 172], [-9, -4], [10, 4]), {
    view: 'front',
    mood: 'smile',
    style: 'long',
    hair: '#3a1c2c',
    lamp: { from: [0, 1], rim: '#fff0c0', shade: '#2a1050', edge: 0.9, depth: 0.5 },
    skin: '#d8946c',
    top: '#ffe45a',
    sleeves: 'short',
    legs: '#4a8ae8',
    shoes: '#ffffff',
    waist: 0.78,
    bulk: 0.9,
    hold: [undefined, shape(soft('0,-2! 12,-14 26,-10 38,-20! 40,-6 26,4 12,0 0,6!'), '#ff3a5a')],
  })
  const smoke = (x: number, s: 1 | -1) =>
    many(11, i =>
      haze(
        x + s * (i * 13 - 30) + r() * 30,
        486 - (i % 5) * 17 * r() * 1.6,
        60 + r() * 50,
        34 + r() * 26,
        i % 3 ? '#e8d8f8' : '#ff8ac8',
        0.42,
      ),
    )
  return (
    rect(0, 0, W, H, linear(0, 0, 0, vy, [0, '#160a3c'], [0.6, '#5a1c7a'], [1, '#e8489a'])) +
    skyline(5, vy + 10, 190, '#2a1460', '#ffb06a', 0.55) +
    haze(vx, vy, 420, 120, '#ff7ab0', 0.7) +
    // Lamps on strings over the street.
    [40, 92]
      .map(
        (y, k) =>
          line(`M-20 ${y - 30}Q480 ${y + 110 - k * 20} 980 ${y - 30}`, '#1c0c3c', 2.4) +
          many(15, i => {
            const t = (i + 0.5) / 15,
              by = (1 - t) ** 2 * (y - 30) + 2 * t * (1 - t) * (y + 110 - k * 20) + t * t * (y - 30) + 7
            return glow(t * 1000 - 20, by, 22, '#ffc86a', 0.7) + oval(t * 1000 - 20, by, 3.6, 4.2, '#fff4c8')
          }),
      )
      .join('') +
    rect(0, vy, W, H - vy, linear(0, vy, 0, H, [0, '#7a3a8a'], [0.3, '#34205a'], [1, '#150c30'])) +
    crowd(-1) +
    crowd(1) +
    // Headlights meet on the one who starts the race.
    blend(
      'screen',
      0.8,
      beam([250, 420], [500, 300], 30, 190, '#fff0c0', 0.6, 8),
      beam([710, 420], [460, 300], 30, 190, '#fff0c0', 0.6, 8),
    ) +
    dashes(`M${vx} 404V560`, '#ffd85a', 9, '30 24') +
    blur(4, oval(480, 404, 44, 6, '#12082c', 'opacity=".7"')) +
    starter +
    // Wet asphalt: neon under the left car, red lamps mirrored below both.
    haze(236, 504, 270, 42, '#3affc0', 1) +
    rush(
      3,
      14,
      many(
        3,
        i =>
          rect(110 + i * 18, 506, 11, 40, '#ff3a5a', 'opacity=".7"') +
          rect(326 + i * 18, 506, 11, 40, '#ff3a5a', 'opacity=".7"'),
      ) + many(6, i => rect(588 + i * 52, 510, 20, 34, '#ff2a48', 'opacity=".5"')),
    ) +
    smoke(560, -1) +
    smoke(890, 1) +
    group('translate(236 496) scale(1.02)', tuned()) +
    group('translate(726 498) scale(1.02)', muscle()) +
    burst(350, 466, 46) +
    group('translate(0 26)', smoke(590, -1), smoke(886, 1)) +
    vignette(0.45, '#08041c')
  )
}
