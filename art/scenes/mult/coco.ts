import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const petals: Lamp = { from: [0, 1], rim: '#ffc84a', shade: '#1f0f4a', edge: 1, depth: 0.55 }

/** On a bridge of glowing orange petals a boy with a white guitar walks towards a city of lights that rises like a mountain. */
export default function petalBridge(): string {
  const r = dice(41)
  // ---- the city: towers of little houses, stairs and cable cars, all of them lit ----
  const hues = ['#ff5a9a', '#ffb03a', '#4ad0e0', '#8ae05a', '#c86af0', '#ff7a4a', '#ffe06a']
  const tower = (x: number, top: number, w: number, haze: number, seed: number) => {
    const q = dice(seed)
    let art = ''
    for (let y = top; y < 400; ) {
      const k = 0.35 + 0.65 * Math.min(1, (y - top) / 200),
        h = 15 + q() * 15,
        tw = w * k * (0.8 + q() * 0.35),
        c = mix(hues[Math.floor(q() * 7)]!, '#3a2080', haze),
        px = x - tw / 2 + (q() - 0.5) * 14
      art +=
        rect(px, y, tw, h + 2, linear(px, 0, px + tw, 0, [0, light(c, 0.15)], [1, dark(c, 0.45)])) +
        rect(px - 4, y - 2, tw + 8, 4, light(c, 0.35))
      for (let a = px + 5; a < px + tw - 6; a += 11)
        if (q() < 0.75)
          art += shape(
            `M${a} ${y + h - 2}v-${h * 0.45}a3 3 0 0 1 6 0v${h * 0.45}Z`,
            q() < 0.7 ? '#fff0a0' : '#a8f4ff',
          )
      y += h
    }
    return (
      art +
      shape(
        soft(
          `${x - w * 0.2},${top}! ${x - w * 0.18},${top - 14} ${x},${top - 26} ${x + w * 0.18},${top - 14} ${x + w * 0.2},${top}!`,
        ),
        mix('#ffb03a', '#5a30a0', haze),
      ) +
      line(`M${x} ${top - 26}v-14`, '#ffe9a0', 2.4) +
      oval(x, top - 42, 3.4, 3.4, '#fffbd0')
    )
  }
  const city =
    glow(480, 240, 460, '#ff8a5a', 0.75) +
    [
      [250, 200, 90],
      [330, 140, 100],
      [420, 100, 100],
      [560, 90, 104],
      [650, 150, 100],
      [740, 210, 90],
      [170, 260, 80],
      [820, 264, 80],
    ]
      .map(([x, t, w], i) => tower(x!, t!, w!, 0.5, i + 3))
      .join('') +
    [
      [290, 220, 100],
      [390, 160, 110],
      [490, 54, 124],
      [590, 170, 110],
      [690, 230, 100],
      [206, 300, 90],
      [780, 304, 90],
      [120, 330, 80],
      [860, 334, 80],
    ]
      .map(([x, t, w], i) => tower(x!, t!, w!, 0.16, i + 21))
      .join('') +
    line('M120 180Q300 130 470 100M520 110Q700 160 900 150', '#c8a0ff', 1.6, 'opacity=".8"') +
    [
      [210, 156],
      [330, 126],
      [640, 134],
      [780, 152],
    ]
      .map(
        ([x, y], i) => rect(x! - 9, y!, 18, 13, hues[i]!, 'rx="3"') + rect(x! - 6, y! + 3, 12, 5, '#fff6c0'),
      )
      .join('') +
    blur(12, rect(-40, 372, 1040, 50, '#ff9a4a', 'opacity=".6"'))

  // ---- the bridge: a carpet of marigolds that narrows to the city gate ----
  const deck = 'M452 372H508L800 560H160Z'
  const blossoms = scatter(5, 480, q => {
    const t = q() ** 0.6,
      y = 374 + t * 186,
      half = 28 + ((y - 372) / 188) * 292,
      x = 480 + (q() * 2 - 1) * half,
      s = 1.5 + t * 7.5,
      c = ['#ff8a1f', '#ffb02a', '#ffd24a', '#f06a1f', '#ffe88a'][Math.floor(q() * 5)]!
    return shape(
      soft(
        `${x - s},${y} ${x - s * 0.2},${y - s * 0.7} ${x + s},${y - s * 0.2} ${x + s * 0.3},${y + s * 0.5}`,
      ),
      c,
    )
  })
  const edge = (s: 1 | -1) =>
    Array.from({ length: 17 }, (_, i) => {
      const t = (i / 16) ** 1.5,
        y = 374 + t * 178,
        x = 480 + s * (30 + ((y - 372) / 188) * 300),
        k = 0.3 + t * 1.5
      return (
        glow(x, y - 8 * k, 26 * k, '#ffb03a', 0.7) +
        Array.from({ length: 7 }, (_, j) =>
          oval(
            x + Math.cos(j * 0.9) * 9 * k,
            y - 8 * k + Math.sin(j * 0.9) * 7 * k,
            7 * k,
            6 * k,
            j % 2 ? '#ff9a2a' : '#ffc23a',
          ),
        ).join('') +
        oval(x, y - 8 * k, 6 * k, 5 * k, '#ffe06a')
      )
    }).join('')

  // ---- walkers in their Sunday best, all bones and manners ----
  const skull = (flower: string, hat: string) =>
    shape(soft('-17,-4 -15,-20 0,-27 15,-20 17,-4 10,6 9,14 -9,14 -10,6'), '#fff8e8') +
    oval(-7, -5, 5.4, 6, '#2a1a4a') +
    oval(7, -5, 5.4, 6, '#2a1a4a') +
    shape('M0 1L-2.6 6H2.6Z', '#2a1a4a') +
    line('M-7 10H7M-4 7.6V12.6M0 7.6V12.6M4 7.6V12.6', '#2a1a4a', 1.5) +
    [-7, 7]
      .map(x =>
        Array.from({ length: 8 }, (_, i) =>
          oval(x + Math.cos(i * 0.785) * 7, -5 + Math.sin(i * 0.785) * 7.6, 1.4, 1.4, flower),
        ).join(''),
      )
      .join('') +
    line('M-4-18Q0-23 4-18M0-14V-17', flower, 1.8) +
    hat
  const lady = lit(
    petals,
    2.2,
    shape(
      soft('-16,-92! -14,-70 -11,-58! -38,-10 -46,4! 46,4! 38,-10 11,-58! 14,-70 16,-92! 0,-96'),
      linear(-40, 0, 40, 0, [0, '#c83a8a'], [1, '#6a2a9a']),
    ),
    line('M-32-18Q0-8 32-18M-40-4Q0 6 40-4', '#ffc84a', 4),
    line('M-14-88L-32-62L-22-44M14-88L34-66L46-84', '#fff8e8', 5),
    line('M0-98V-92', '#fff8e8', 6),
    group(
      'translate(0 -114)',
      skull(
        '#ff5a9a',
        shape(soft('-34,-22 0,-30 34,-22 0,-14'), '#7a3ac0') +
          shape(soft('-16,-24 -12,-40 12,-40 16,-24'), '#7a3ac0') +
          oval(-10, -29, 6, 6, '#ff8a2a') +
          oval(2, -31, 7, 7, '#ffd24a') +
          oval(13, -28, 5, 5, '#ff5a9a'),
      ),
    ),
  )
  const gentleman = lit(
    petals,
    2.2,
    line('M-8-44L-10 0M8-44L12 0', '#3a2f7a', 11),
    shape(soft('-22,4! -18,-5 -4,-5 -2,4!'), '#1f1840') + shape(soft('4,4! 6,-5 20,-5 26,4!'), '#1f1840'),
    shape(soft('-20,-94! -22,-66 -18,-38! 18,-38! 22,-66 20,-94! 0,-98'), '#2f8a9a'),
    shape('M-6-96L0-70L6-96Z', '#fff8e8'),
    shape('M-8-90L8-84V-90L-8-84Z', '#ff5a4a'),
    line('M-18-88L-34-66L-30-46', '#2f8a9a', 9),
    line('M18-88L36-104L34-128', '#2f8a9a', 9),
    oval(-30, -42, 5, 5, '#fff8e8'),
    group('translate(0 -112)', skull('#4ad0e0', '')),
    group(
      'translate(34 -140) rotate(-12)',
      shape(soft('-24,2 0,-4 24,2 0,8'), '#1f1840'),
      shape('M-12 0L-11-18H11L12 0Z', '#1f1840'),
      rect(-12, -6, 24, 4, '#ff5a9a'),
    ),
  )
  const hidalgo = lit(
    petals,
    2.2,
    line('M-7-40L-9 0M7-40L9 0', '#5a2a6a', 10),
    shape(soft('-18,-84! -20,-60 -16,-34! 16,-34! 20,-60 18,-84! 0,-88'), '#e0703a'),
    line('M-16-78L-30-56L-18-46M16-78L30-56L20-44', '#e0703a', 8),
    group(
      'translate(0 -102)',
      skull(
        '#8ae05a',
        shape(soft('-36,-16 -14,-22 0,-20 14,-22 36,-16 14,-10 -14,-10'), '#e8b04a') +
          shape(soft('-13,-18 -8,-38 8,-38 13,-18'), '#e8b04a') +
          line('M-13-20H13', '#e0404a', 4),
      ),
    ),
  )

  // ---- the boy, from behind: red hood, white guitar on his back ----
  const boy =
    lit(
      petals,
      3,
      shape(ribbon(points('-13,-78 -16,-40 -22,-4'), [24, 21, 17]), '#3a5ab0') +
        shape(ribbon(points('13,-78 18,-40 14,-8'), [24, 21, 17]), '#2f4a9a'),
      shape(soft('-36,4! -34,-8 -14,-8 -10,4!'), '#5a3030') +
        shape(soft('4,0! 6,-12 24,-12 28,0!'), '#5a3030'),
      shape(ribbon(points('-26,-136 -44,-108 -40,-76'), [20, 17, 14], 12, true), '#e0383f') +
        shape(ribbon(points('26,-136 46,-110 44,-78'), [20, 17, 14], 12, true), '#e0383f') +
        oval(-39, -68, 7, 8, '#c88a5f') +
        oval(45, -70, 7, 8, '#c88a5f'),
      shape(soft('-28,-74! -32,-110 -30,-144 0,-152 30,-144 32,-110 28,-74! 0,-70'), '#f0484a'),
      shape(soft('-24,-146 0,-128 24,-146 20,-156 0,-150 -20,-156'), '#c82a3a'),
      shape(soft('-10,-150 -8,-164 8,-164 10,-150'), '#b5784f'),
      oval(-25, -176, 5, 7, '#c88a5f') + oval(25, -176, 5, 7, '#c88a5f'),
      shape(soft('-24,-164 -27,-186 -14,-206 10,-208 26,-190 24,-164 12,-154 -12,-154'), '#241a3a'),
    ) + line('M-10-200Q0-190 6-170M8-204Q16-190 14-172', '#5a4a90', 2.4)
  const guitar = group(
    'translate(2 -104) rotate(28)',
    lit(
      { ...petals, from: [-0.6, 0.8], rim: '#fff0b0' },
      2.4,
      rect(-5, -112, 10, 74, '#8a4a3a'),
      shape(soft('-9,-112! -11,-134! 11,-134! 9,-112!'), '#fff8f0'),
      [-130, -123, -116].map(y => oval(-13, y, 3, 2.4, '#ffd86a') + oval(13, y, 3, 2.4, '#ffd86a')).join(''),
      shape(
        soft('0,-48 20,-44 27,-28 20,-10 34,12 30,40 0,50 -30,40 -34,12 -20,-10 -27,-28 -20,-44'),
        '#ffffff',
      ),
    ),
    line(
      soft('0,-42 16,-38 21,-27 14,-10 28,12 25,35 0,44 -25,35 -28,12 -14,-10 -21,-27 -16,-38'),
      '#2a1a3a',
      1.8,
    ),
    oval(0, 0, 10, 10, '#2a1a3a'),
    oval(0, 0, 12.6, 12.6, 'none', 'stroke="#ffb03a" stroke-width="2"'),
    rect(-13, 25, 26, 5, '#2a1a3a', 'rx="2"'),
    line('M-3-112V27M0-112V27M3-112V27', '#c8a878', 0.8),
    oval(-19, 20, 3, 3, '#ff5a9a'),
    oval(19, 20, 3, 3, '#ff5a9a'),
  )

  const bunting = (y: number, sag: number, seed: number) =>
    Array.from({ length: 11 }, (_, i) => {
      const x = -20 + i * 98,
        t = i / 10,
        py = y + Math.sin(t * Math.PI) * sag,
        c = hues[(i + seed) % 7]!
      return group(
        `translate(${x} ${py}) rotate(${(0.5 - t) * 16})`,
        shape(`M-38 0H38V52${'l-6.3 8l-6.4-8'.repeat(6)}Z`, c, 'opacity=".92"'),
        shape('M0 12C-16-2-26 16 0 36C26 16 16-2 0 12Z', '#2a1458', 'opacity=".55"') +
          [-27, 27]
            .map(
              a =>
                oval(a, 14, 5, 5, '#2a1458', 'opacity=".55"') +
                shape(`M${a - 6} 40l6-10l6 10l-6 7Z`, '#2a1458', 'opacity=".55"'),
            )
            .join(''),
      )
    }).join('') + line(`M-40 ${y}Q480 ${y + sag * 2} 1000 ${y}`, '#ffe9c0', 2)
  return (
    sky([0, '#1a0f4f'], [0.35, '#4a1f8a'], [0.65, '#c83a8a'], [0.8, '#ff8a4a']) +
    stars(7, 160, 300) +
    city +
    rect(0, 396, W, 150, linear(0, 396, 0, 540, [0, '#7a2a8a'], [1, '#1a0a40'])) +
    fog(440, 90, '#ff7a5a', 0.35) +
    // Two more bridges far away.
    line('M-20 470Q180 440 300 384', '#ff9a2a', 9, 'opacity=".8"') +
    line('M980 470Q790 440 670 384', '#ff9a2a', 9, 'opacity=".8"') +
    line('M-20 468Q180 438 300 382M980 468Q790 438 670 382', '#ffe08a', 2.4) +
    blur(12, shape('M440 372H520L860 560H100Z', '#ff8a1f', 'opacity=".8"')) +
    shape(deck, linear(0, 372, 0, 540, [0, '#ffe08a'], [0.4, '#ff9a2a'], [1, '#d8501f'])) +
    blossoms +
    edge(-1) +
    edge(1) +
    group('translate(430 430) scale(.48)', gentleman) +
    group('translate(520 434) scale(.5)', lady) +
    oval(300, 512, 54, 7, '#8a2a1f', 'opacity=".5"') +
    group('translate(296 510) scale(1.1)', lady) +
    oval(676, 516, 44, 7, '#8a2a1f', 'opacity=".5"') +
    group('translate(674 514) scale(1.16)', gentleman) +
    group('translate(610 466) scale(.78)', hidalgo) +
    oval(484, 526, 62, 9, '#8a2a1f', 'opacity=".6"') +
    group('translate(482 524) scale(1.3)', boy, guitar) +
    scatter(17, 60, () => {
      const x = r() * W,
        y = 120 + r() * 400,
        s = 4 + r() * 6
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(r() * 360).toFixed()})`,
        oval(0, 0, s, s * 0.45, r() < 0.5 ? '#ffb02a' : '#ff7a1f'),
      )
    }) +
    bunting(-6, 34, 2) +
    vignette(0.45, '#12063a')
  )
}
