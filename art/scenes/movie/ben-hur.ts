import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dark,
  dice,
  glow,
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
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'

/** Low in the bend of a Roman racecourse: four white horses charge at us before a chariot, wheel to wheel with a black team whose axle carries whirling blades. */
export default function intoTheBend(): string {
  const r = dice(159),
    lamp: Lamp = { from: [0.5, -0.86], rim: '#fffbe0', shade: '#5a2a3c', depth: 0.55, edge: 0.95 }
  /** A galloping horse from the front, 330 high with its chest at 0, 0; `beat` 0 or 1 says which foreleg is up. */
  const charger = (coat: string, mane: string, beat: number, nod: number, strap: string) => {
    const leg = (s: number, up: boolean) =>
      up
        ? lit(
            lamp,
            2.4,
            shape(ribbon(points(`${s * 26},44 ${s * 42},88 ${s * 30},118`), [38, 26, 20], 12, true), coat),
            shape(
              soft(
                `${s * 30 - 15},112 ${s * 30 + 15},112 ${s * 30 + 17},132 ${s * 30},142 ${s * 30 - 17},132`,
              ),
              '#3a2a34',
            ),
          ) + oval(s * 30, 130, 9, 7, '#8a6a68')
        : lit(
            lamp,
            2.4,
            shape(ribbon(points(`${s * 26},44 ${s * 30},104 ${s * 22},168`), [38, 25, 17], 12, true), coat),
            shape(`M${s * 22 - 12} 164H${s * 22 + 12}L${s * 22 + 16} 186H${s * 22 - 16}Z`, '#3a2a34'),
          )
    return (
      // Hind legs and belly in the shade behind.
      shape(ribbon(points('-34,50 -46,108 -38,150'), [34, 22, 14], 10, true), dark(coat, 0.42)) +
      shape(ribbon(points('34,50 48,100 42,140'), [34, 22, 14], 10, true), dark(coat, 0.42)) +
      lit(
        lamp,
        3,
        shape(
          both('0,-52 40,-44 58,-4 54,44 30,76 0,82'),
          linear(0, -52, 0, 82, [0, coat], [1, dark(coat, 0.22)]),
        ),
      ) +
      leg(-1, !beat) +
      leg(1, !!beat) +
      line('M0-20V64M-30 4Q-14 22-6 58M30 4Q14 22 6 58', dark(coat, 0.35), 3, 'opacity=".45"') +
      group(
        `rotate(${nod})`,
        // Mane flies back, neck, ears, head.
        lit(
          lamp,
          2,
          shape(
            soft('6,-170 -22,-166 -58,-150 -88,-118! -58,-124 -86,-88! -48,-98 -66,-56! -26,-70 0,-50'),
            mane,
          ),
        ),
        lit(lamp, 2.6, shape(both('0,-150 18,-142 30,-90 44,-30 0,-12'), coat)),
        lit(
          lamp,
          1.6,
          shape(soft('-18,-166 -24,-196! -7,-178'), coat),
          shape(soft('18,-166 24,-196! 7,-178'), coat),
        ),
        lit(
          lamp,
          2.6,
          shape(
            both('0,-180 19,-172 24,-152 19,-118 16,-90 18,-74 11,-62 0,-60'),
            linear(-24, 0, 24, 0, [0, dark(coat, 0.12)], [0.5, light(coat, 0.2)], [1, dark(coat, 0.06)]),
          ),
        ),
        shape(soft('-8,-180 8,-180 12,-160 0,-140! -10,-158'), mane),
        many(
          2,
          i =>
            oval(i ? 20 : -20, -148, 4, 5.4, '#1c1020') +
            oval(i ? 19 : -21, -150, 1.4, 1.6, '#ffffff') +
            oval(i ? 9 : -9, -72, 4, 5, '#4a2c34'),
        ),
        line('M-21-138L-16-96M21-138L16-96M-17-96Q0-88 17-96M-22-160Q0-152 22-160', strap, 4.4),
        many(2, i => oval(i ? 17 : -17, -96, 4, 4, '#ffd86a')),
      ) +
      line('M-50-10Q0 22 50-10', strap, 11) +
      many(5, i => oval(-30 + i * 15, 4 - Math.abs(i - 2) * 3 + 4, 3, 3, '#ffe08a'))
    )
  }
  const team = (coat: (i: number) => string, mane: string, strap: string) =>
    [0, 3, 1, 2]
      .map(i =>
        group(
          `translate(${(i - 1.5) * 106} ${i === 0 || i === 3 ? -12 : 8}) scale(${i === 0 || i === 3 ? 0.94 : 1})`,
          charger(coat(i), mane, i % 2, (i - 1.5) * 5, strap),
        ),
      )
      .join('')
  const reins = (hx: number, hy: number, c: string) =>
    line(
      many(4, i => `M${(i - 1.5) * 106} -96Q${(i - 1.5) * 60} -150 ${hx} ${hy}`),
      c,
      3,
    )
  const car = (c: string, trim: string) =>
    lit(
      lamp,
      3,
      shape(
        soft('-74,-60! -78,-130 -60,-162 0,-170 60,-162 78,-130 74,-60!'),
        linear(-78, 0, 78, 0, [0, dark(c, 0.2)], [0.6, c], [1, light(c, 0.3)]),
      ),
    ) +
    line('M-76-130Q0-184 76-130M-66-100Q0-130 66-100', trim, 6) +
    oval(0, -140, 13, 13, trim)
  const driver = (cloth: string, cloak: string, hair: string, whip: boolean) =>
    figure(
      0,
      -112,
      262,
      whip
        ? pose(4, [-36, 40, 1, 0.8], [142, 164], [0, 0], [0, 0])
        : pose(-3, [-34, 52, 1, 0.8], [34, -52, 1, 0.8], [0, 0], [0, 0]),
      {
        on: 'hips',
        bust: true,
        lamp,
        skin: '#c88458',
        hair,
        mood: whip ? 'shock' : 'calm',
        top: cloth,
        sleeves: 'short',
        legs: cloth,
        bulk: 1.16,
        behind: shape(soft('-6,0 6,0 14,8 30,18 48,14! 36,26 50,34! 26,36 6,30 -6,20'), cloak),
        chest:
          shape(soft('-7,8 0,11 7,8 6.6,30 -6.6,30'), '#8a5034') +
          line('M-6.6 14H6.6M-6.4 20H6.4M-6.4 26H6.4', '#ffd27a', 0.8),
        hat: line('M-6.2-3.6Q0-5.6 6.2-3.6', '#ffd27a', 1.3),
        hold: whip ? [undefined, line('M0 0Q8-20 26-18T46-30', '#3a1c24', 1)] : [],
      },
    )
  // The spiked hub: blades around a cone, blurred by their speed.
  const hub =
    oval(0, 0, 50, 62, '#ffffff', 'opacity=".25"') +
    lit(lamp, 2, oval(26, 0, 26, 68, '#4a3040')) +
    oval(22, 0, 18, 54, '#6a4a50') +
    many(8, i => {
      const a = i * 0.785 + 0.2
      return shape(
        `M${-6 + Math.cos(a) * 9} ${Math.sin(a) * 13}L${-22 + Math.cos(a) * 36} ${Math.sin(a) * 48}L${4 + Math.cos(a + 0.5) * 10} ${Math.sin(a + 0.5) * 15}Z`,
        linear(-40, -40, 20, 40, [0, '#ffffff'], [1, '#8a90a8']),
      )
    }) +
    lit(lamp, 1.6, shape('M16-20L-66 0L16 20Z', linear(0, -20, 0, 20, [0, '#ffffff'], [1, '#7a809a']))) +
    `<ellipse cx="-8" cy="0" rx="34" ry="48" fill="none" stroke="#ffffff" stroke-width="2.4" opacity=".7"/>`
  const crowd = (y: number, h: number, n: number) =>
    shape(
      `M-10 ${y + 20}Q480 ${y - 30} 970 ${y + 20}V${y + h + 20}Q480 ${y + h - 30} -10 ${y + h + 20}Z`,
      linear(0, y, 0, y + h, [0, '#e0a880'], [1, '#b87a64']),
    ) +
    many(n, i => {
      const x = (i / n) * W + r() * 6,
        py = y + 20 - Math.sin((x / W) * 3.14) * 25 + (i % 3) * (h / 3.4) + 8
      return (
        oval(
          x,
          py,
          5,
          6,
          mix('#fff0dc', ['#d8503c', '#5a7ab0', '#e8b04a', '#8a5a7a'][Math.floor(r() * 4)]!, r()),
        ) + oval(x, py - 8, 3, 3.4, '#a86a4c')
      )
    })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 260, [0, '#4aa4d8'], [1, '#d8f0ec'])) +
    glow(820, 20, 380, '#fffbe0', 0.9) +
    // Tiers, awnings, colonnade; on the middle island gilded dolphins and an obelisk.
    many(17, i =>
      rect(
        12 + i * 58,
        52 - Math.sin((i / 16) * 3.14) * 20,
        12,
        60,
        linear(12 + i * 58, 0, 24 + i * 58, 0, [0, '#c89a84'], [1, '#fff3e0']),
      ),
    ) +
    line('M-10 56Q480 6 970 56', '#fff0dc', 13) +
    many(8, i =>
      shape(
        `M${i * 124 - 10} ${46 - Math.sin((i / 8) * 3.14) * 20}l60 -26l58 24Z`,
        i % 2 ? '#d8503c' : '#fff3e0',
      ),
    ) +
    crowd(92, 46, 150) +
    crowd(142, 50, 130) +
    shape(
      'M-10 218Q480 168 970 218V262Q480 214 -10 262Z',
      linear(0, 180, 0, 250, [0, '#fff0dc'], [1, '#d8a888']),
    ) +
    shape('M452 236L462 66L472 50L482 66L492 236Z', linear(452, 0, 492, 0, [0, '#b87a5c'], [1, '#ffe2b8'])) +
    rect(404, 222, 136, 32, '#e8c09a') +
    rect(0, 240, W, 310, linear(0, 240, 0, 540, [0, '#f4d4a0'], [1, '#c88a5c'])) +
    blur(
      14,
      many(18, i => oval(i * 58, 262 + (i % 3) * 16, 76, 34, i % 2 ? '#fff0d0' : '#e8c090', 'opacity=".8"')),
    ) +
    // The black team, half a length behind.
    group(
      'translate(738 318) scale(.82)',
      group('translate(0 -34)', driver('#4a3a5a', '#3a2a4a', '#1c1420', true), car('#3a2c44', '#c8ccd8')),
      team(i => (i % 2 ? '#3e3444' : '#4a3e50'), '#1c1424', '#b83444'),
      reins(-16, -186, '#2a1c28'),
    ) +
    blur(
      12,
      many(10, i => oval(560 + i * 46, 466 + (i % 2) * 12, 50, 24, '#f4d8a8', 'opacity=".75"')),
    ) +
    group(
      'translate(290 330)',
      group('translate(0 -34)', driver('#f4ecdc', '#e8f0ff', '#4a2c24', false), car('#c83c34', '#ffd86a')),
      team(i => (i % 2 ? '#fffaf0' : '#f4ece4'), '#e8dcd0', '#c83c34'),
      reins(0, -196, '#6a3a2c'),
    ) +
    group('translate(548 300) scale(1.02)', hub) +
    many(34, () => {
      const a = r() * 6.3,
        d = 30 + r() * 70
      return line(
        `M${506 + Math.cos(a) * d} ${300 + Math.sin(a) * d}l${Math.cos(a) * 12} ${Math.sin(a) * 12}`,
        r() < 0.5 ? '#ffe08a' : '#ffffff',
        2,
      )
    }) +
    // Dust and clods under the hooves.
    blur(
      10,
      many(20, i =>
        oval(i * 52 - 10, 520 + (i % 3) * 8, 56, 26, i % 2 ? '#fff0d0' : '#e8bc88', 'opacity=".8"'),
      ),
    ) +
    many(60, () => {
      const s = 2 + r() * 5
      return oval(r() * W, 420 + r() * 110, s, s * 0.8, mix('#a8683c', '#fff0d0', r()), 'opacity=".9"')
    }) +
    vignette(0.42, '#5a1c2c')
  )
}
