import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** Spring-green hills: four plush creatures in purple, yellow, green and red wave beside their grassy dome; a baby laughs in the sun. */
export default function wavingOnTheHills(): string {
  const r = dice(97),
    lamp: Lamp = { from: [0.1, -0.99], rim: '#fffbd0', shade: '#2a1a5a', depth: 0.34 }
  // One creature, soles at 0,0, about 300 high.
  const plush = (x: number, y: number, k: number, c: string, skin: string, aerial: string, wave: 1 | -1) => {
    const belly = soft('-34,-150! -20,-160 20,-160 34,-150! 37,-112 32,-98 -32,-98 -37,-112')
    const arm = (s: 1 | -1) =>
      s === wave
        ? shape(
            soft(
              `${s * 44},-172 ${s * 74},-190 ${s * 92},-226 ${s * 108},-240 ${s * 122},-226 ${s * 112},-190 ${s * 84},-150 ${s * 52},-140`,
            ),
            c,
          )
        : shape(
            soft(
              `${s * 44},-174 ${s * 74},-150 ${s * 84},-112 ${s * 80},-92 ${s * 60},-92 ${s * 50},-120 ${s * 40},-140`,
            ),
            c,
          )
    return group(
      `translate(${x} ${y}) scale(${k})`,
      blur(6, oval(0, -2, 84, 11, '#1c4a2a', 'opacity=".5"')),
      lit(
        lamp,
        2.4,
        aerial,
        shape(soft('-52,-70 -10,-80 -6,-30 -8,-2 -44,2 -66,-6 -58,-40'), c),
        shape(soft('52,-70 10,-80 6,-30 8,-2 44,2 66,-6 58,-40'), c),
        shape(
          soft('0,-192 44,-182 62,-130 60,-80 34,-52 0,-46 -34,-52 -60,-80 -62,-130 -44,-182'),
          radial(-10, -150, 130, [0, light(c, 0.22)], [0.6, c], [1, dark(c, 0.25)]),
        ),
        arm(-1),
        arm(1),
        // Ears, then the round head.
        shape(soft('-52,-246 -72,-262 -80,-244 -70,-222 -52,-222'), c),
        shape(soft('52,-246 72,-262 80,-244 70,-222 52,-222'), c),
        shape(
          soft('0,-300 44,-288 62,-250 54,-206 28,-180 0,-174 -28,-180 -54,-206 -62,-250 -44,-288'),
          radial(-14, -266, 100, [0, light(c, 0.3)], [0.6, c], [1, dark(c, 0.22)]),
        ),
      ),
      oval(-68, -242, 5, 9, skin),
      oval(68, -242, 5, 9, skin),
      shape(
        soft('0,-276 32,-268 44,-240 34,-206 0,-192 -34,-206 -44,-240 -32,-268'),
        radial(-8, -250, 66, [0, light(skin, 0.35)], [1, skin]),
      ),
      many(2, i => {
        const s = i ? 1 : -1
        return (
          oval(s * 17, -242, 8, 9, '#ffffff') +
          oval(s * 17 + 1, -241, 5.4, 6.6, '#2c1a1c') +
          oval(s * 17 - 1, -244, 2, 2, '#ffffff') +
          oval(s * 29, -222, 8, 5.4, '#ff7a7a', 'opacity=".45"') +
          line(`M${s * 17 - 7} -256q7-5 14 0`, dark(skin, 0.4), 2)
        )
      }),
      oval(0, -229, 6, 4.6, dark(skin, 0.16)),
      shape('M-17-217Q0-209 17-217Q12-200 0-199Q-12-200-17-217Z', '#7a1c2c'),
      oval(0, -204, 7, 3.6, '#ff8a8a'),
      // The screen on the belly.
      shape(belly, linear(-34, -160, 34, -98, [0, '#f4faff'], [0.45, '#9fb4d0'], [1, '#dcebf8'])),
      line(belly, dark(c, 0.35), 2.4),
      clip(belly, shape('M-20-165H0L-26-92H-46Z', '#ffffff', 'opacity=".75"')),
      many(26, () => {
        const a = r() * 6.28,
          d = Math.sqrt(r()),
          px = Math.cos(a) * 46 * d,
          py = -70 + Math.sin(a) * 18 * d
        return line(`M${px.toFixed(0)} ${py.toFixed(0)}l2 6`, light(c, 0.4), 1.6, 'opacity=".6"')
      }),
    )
  }
  const stalk = (d: string, c: string) => line('M0-296V-314', c, 9) + line(d, c, 9)
  const rabbit = (x: number, y: number, k: number, c: string, flip = 1) =>
    group(
      `translate(${x} ${y}) scale(${k * flip} ${k})`,
      oval(0, 2, 34, 5, '#1c5a2c', 'opacity=".5"'),
      lit(
        lamp,
        1.6,
        shape(soft('-30,-6 -26,-26 -4,-34 14,-28 22,-40 34,-42 42,-32 36,-22 26,-16 24,0 -24,0'), c),
        shape(soft('26,-40 20,-70 28,-74 33,-42'), c),
        shape(soft('31,-40 34,-70 42,-70 38,-40'), c),
      ),
      oval(-29, -12, 7, 7, '#ffffff'),
      oval(34, -32, 2.2, 2.6, '#2a1c24'),
    )
  const flower = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      line('M0 0Q3-14 0-28', '#2f8a3a', 4),
      many(6, i => oval(Math.cos(i * 1.047) * 9, -32 + Math.sin(i * 1.047) * 9, 6.6, 6.6, c)),
      oval(0, -32, 5.6, 5.6, '#ffd83a'),
    )
  const hill = (d: string, y: number, c: string) =>
    shape(soft(d), linear(0, y, 0, y + 190, [0, light(c, 0.3)], [0.35, c], [1, dark(c, 0.25)]))
  const [sx, sy] = [520, 104]
  return (
    sky([0, '#3a9cf0'], [0.4, '#8fd4fa'], [0.7, '#e8fbff']) +
    glow(sx, sy, 380, '#fff8b0', 0.95) +
    // The baby in the sun.
    many(20, i =>
      group(
        `translate(${sx} ${sy}) rotate(${i * 18})`,
        shape(`M-8-74L0-${i % 2 ? 98 : 112}L8-74Z`, '#ffd83a'),
      ),
    ) +
    oval(sx, sy, 76, 76, radial(sx - 14, sy - 22, 96, [0, '#fff6b0'], [1, '#ffc82a'])) +
    shape(
      soft(
        `${sx},${sy - 58} ${sx + 42},${sy - 40} ${sx + 54},${sy + 4} ${sx + 38},${sy + 42} ${sx},${sy + 56} ${sx - 38},${sy + 42} ${sx - 54},${sy + 4} ${sx - 42},${sy - 40}`,
      ),
      radial(sx - 10, sy - 16, 76, [0, '#ffe6cc'], [1, '#f8bc98']),
    ) +
    line(`M${sx - 8} ${sy - 56}q-8 10 2 14q10-2 6-9M${sx + 8} ${sy - 55}q8 8 0 12`, '#c8924a', 3) +
    many(2, i => {
      const s = i ? 1 : -1
      return (
        shape(
          soft(
            `${sx + s * 20 - 10},${sy - 8} ${sx + s * 20},${sy - 17} ${sx + s * 20 + 10},${sy - 8} ${sx + s * 20},${sy - 2}`,
          ),
          '#ffffff',
        ) +
        oval(sx + s * 20, sy - 9, 5.6, 6.4, '#3a6ab8') +
        oval(sx + s * 20 - 2, sy - 11, 2, 2, '#ffffff') +
        oval(sx + s * 32, sy + 14, 11, 8, '#ff8a7a', 'opacity=".5"') +
        line(`M${sx + s * 12} ${sy - 24}q${s * 8}-6 ${s * 17}-1`, '#c8924a', 2.4)
      )
    }) +
    line(`M${sx - 4} ${sy + 6}q4 4 8 0`, '#d8805a', 2.6) +
    shape(
      `M${sx - 23} ${sy + 16}Q${sx} ${sy + 26} ${sx + 23} ${sy + 16}Q${sx + 17} ${sy + 44} ${sx} ${sy + 45}Q${sx - 17} ${sy + 44} ${sx - 23} ${sy + 16}Z`,
      '#a82a3c',
    ) +
    oval(sx, sy + 37, 11, 6, '#ff8a8a') +
    rect(sx - 6, sy + 20, 5, 5, '#ffffff') +
    cloud(180, 150, 270, '#ffffff', '#c8e8fa', 4, 0.95) +
    cloud(820, 110, 300, '#ffffff', '#c8e8fa', 8, 0.95) +
    hill('-40,330! 120,270 320,300 480,262 680,296 860,256 1000,300! 1000,560! -40,560!', 256, '#7ad04a') +
    // A windmill of bright sails on the far hill.
    group(
      'translate(896 262)',
      lit(lamp, 1.4, shape('M-11 24L-6-56H6L11 24Z', '#f4f0fa')),
      many(4, i =>
        group(
          `translate(0 -56) rotate(${20 + i * 90})`,
          shape('M0 0C14-10 22-34 10-52C0-40-6-20 0 0Z', ['#ff6a8a', '#ffd23a', '#6ad0f0', '#b07af0'][i]!),
        ),
      ),
      oval(0, -56, 5, 5, '#ffffff'),
    ) +
    hill('-40,400! 60,360 260,330 420,372 620,352 800,330 1000,380! 1000,560! -40,560!', 330, '#5abe3a') +
    // The dome: grass on top, round windows, a door like a porthole.
    shape(
      soft('604,428! 612,330 680,262 762,244 846,262 912,330 920,428!'),
      radial(720, 270, 230, [0, '#a8ec6a'], [0.5, '#5fc03e'], [1, '#2f8a3c']),
    ) +
    many(90, () => {
      const a = Math.PI * (1 + r()),
        d = Math.sqrt(r())
      return line(
        `M${(762 + Math.cos(a) * 150 * d).toFixed(0)} ${(424 + Math.sin(a) * 172 * d).toFixed(0)}l${(r() * 6 - 3).toFixed(0)} -9`,
        r() < 0.5 ? '#c8f88a' : '#2f8a3c',
        2.4,
        'opacity=".55"',
      )
    }) +
    [
      [762, 302, 26],
      [680, 338, 19],
      [846, 338, 19],
    ]
      .map(
        ([x, y, s]) =>
          oval(x!, y!, s! + 7, s! + 7, '#e8f0fa') +
          oval(x!, y!, s!, s!, linear(x! - s!, y! - s!, x! + s!, y! + s!, [0, '#fff6b0'], [1, '#ff9ac0'])) +
          line(`M${x! - s!} ${y}H${x! + s!}M${x} ${y! - s!}V${y! + s!}`, '#e8f0fa', 4),
      )
      .join('') +
    shape('M722 428V392A40 40 0 0 1 802 392V428Z', '#e8f0fa') +
    shape('M731 428V392A31 31 0 0 1 793 392V428Z', linear(0, 360, 0, 428, [0, '#7a5ae0'], [1, '#ffa8d0'])) +
    hill('-40,452! 120,418 330,432 520,418 740,426 1000,436! 1000,560! -40,560!', 420, '#52b83a') +
    many(120, () => {
      const x = r() * 960,
        y = 440 + r() * 100
      return line(
        `M${x.toFixed(0)} ${y.toFixed(0)}l${(r() * 6 - 3).toFixed(0)} -10`,
        r() < 0.5 ? '#a8ec6a' : '#2c8a3a',
        2.4,
        'opacity=".6"',
      )
    }) +
    rabbit(74, 424, 0.7, '#c8946a') +
    rabbit(936, 454, 0.8, '#e0c8a8', -1) +
    rabbit(584, 446, 0.6, '#a87a5a', -1) +
    plush(
      130,
      500,
      1.08,
      '#8a4fe0',
      '#f0cdb8',
      line('M0-296V-312', '#8a4fe0', 9) +
        shape('M-34-352H34L0-308Z', '#8a4fe0') +
        shape('M-16-343H16L0-321Z', '#6ab8f4'),
      -1,
    ) +
    plush(300, 512, 0.98, '#52c83a', '#c8946a', stalk('M0-310V-362', '#52c83a'), 1) +
    plush(
      462,
      506,
      0.9,
      '#ffd020',
      '#f8d4b8',
      stalk('M0-312Q-26-322-20-342Q-6-360 12-350Q22-338 8-330', '#ffd020'),
      -1,
    ) +
    plush(
      612,
      512,
      0.76,
      '#f0283c',
      '#f8d4c0',
      `${line('M0-296V-312', '#f0283c', 9)}<circle cx="0" cy="-332" r="18" fill="none" stroke="#f0283c" stroke-width="9"/>`,
      1,
    ) +
    rabbit(820, 506, 1.25, '#b8845e', -1) +
    rabbit(716, 530, 0.9, '#f0e0cc') +
    many(13, i =>
      flower(
        [30, 54, 214, 388, 548, 690, 760, 872, 900, 930, 230, 660, 400][i]!,
        528 - ((i * 37) % 22),
        0.9 + (i % 3) * 0.2,
        ['#ff7ab0', '#ffffff', '#ff9a3a', '#b08aff'][i % 4]!,
      ),
    ) +
    vignette(0.2, '#0a3a5a')
  )
}
