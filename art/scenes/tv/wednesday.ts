import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  fog,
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
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'

/** Night on a school balcony: a girl with two black plaits plays the cello before a round cobweb window, half of it in colours; a lone hand turns her page. */
export default function celloOnTheBalcony(): string {
  const r = dice(13),
    [cx, cy, R] = [450, 212, 204],
    lamp: Lamp = { from: [0.3, -0.95], rim: '#cfe0ff', shade: '#0a0820', depth: 0.45, fine: 0.8 },
    stone = '#3c3f6e'
  // Threads sag towards the middle, as in a web.
  const N = 14,
    radii = [0.14, 0.32, 0.52, 0.75, 1],
    spot = (i: number, k: number) => {
      const a = ((i + 0.5) / N) * Math.PI * 2 - Math.PI / 2
      return [cx + Math.cos(a) * R * k, cy + Math.sin(a) * R * k] as const
    },
    thread = (i: number, k: number, back = false) => {
      const [a, b] = back ? [i + 1, i] : [i, i + 1],
        [mx, my] = spot(i + 0.5, k * 0.84),
        [bx, by] = spot(b, k)
      return a === b ? '' : `Q${mx.toFixed(1)} ${my.toFixed(1)} ${bx.toFixed(1)} ${by.toFixed(1)}`
    },
    hues = ['#ff5a6a', '#ffb83a', '#4fd08a', '#3fa8ff', '#b06aff', '#ff8ad0', '#ffe06a']
  const cell = (i: number, j: number) => {
    const [a, b] = [radii[j]!, radii[j + 1]!],
      [x1, y1] = spot(i, a),
      [x2, y2] = spot(i + 1, b),
      hue = hues[(i * 3 + j * 2) % 7]!,
      coloured = i >= N / 2
    return shape(
      `M${x1.toFixed(1)} ${y1.toFixed(1)}${thread(i, a)}L${x2.toFixed(1)} ${y2.toFixed(1)}${thread(i, b, true)}Z`,
      coloured ? mix(hue, '#fff3c8', 0.1 + r() * 0.25) : mix('#8fb4e8', '#e8f4ff', r() * 0.7),
    )
  }
  const window =
    glow(cx, cy, 380, '#ffcf8a', 0.55) +
    oval(cx, cy, R + 26, R + 26, dark(stone, 0.2)) +
    oval(cx - 2, cy - 3, R + 22, R + 22, light(stone, 0.25)) +
    oval(cx, cy, R + 10, R + 10, '#14122c') +
    clip(
      `M${cx - R} ${cy}A${R} ${R} 0 1 1 ${cx + R} ${cy}A${R} ${R} 0 1 1 ${cx - R} ${cy}Z`,
      rect(
        cx - R,
        cy - R,
        R * 2,
        R * 2,
        linear(cx - R, 0, cx + R, 0, [0, '#ffd27a'], [0.5, '#ffe8b8'], [0.5, '#b8d4f4'], [1, '#e8f4ff']),
      ),
      many(N, i => many(4, j => cell(i, j))),
      line(
        many(
          N,
          i =>
            `M${cx} ${cy}L${spot(i, 1.05)
              .map(v => v.toFixed(1))
              .join(' ')}`,
        ),
        '#14122c',
        4.4,
      ),
      line(
        radii
          .map(k =>
            many(
              N,
              i =>
                `M${spot(i, k)
                  .map(v => v.toFixed(1))
                  .join(' ')}${thread(i, k)}`,
            ),
          )
          .join(''),
        '#14122c',
        3.4,
      ),
      oval(cx, cy, 14, 14, '#14122c'),
    )
  const wood = linear(-70, 0, 70, 0, [0, '#5a2018'], [0.55, '#b05a30'], [1, '#e8a060'])
  const cello = group(
    'translate(450 404) rotate(11) scale(.92)',
    line('M0 150V196', '#c8d4e8', 4),
    lit(
      lamp,
      1.6,
      shape(
        soft(
          '0,-96 34,-92 54,-66 50,-36! 36,-22 34,8 44,24! 66,44 74,84 58,128 0,152 -58,128 -74,84 -66,44 -44,24! -34,8 -36,-22 -50,-36! -54,-66 -34,-92',
        ),
        wood,
      ),
    ),
    line('M-30-10C-40 8-20 18-30 40M30-10C40 8 20 18 30 40', '#2a0c10', 4),
    shape('M-7 30L-10-214H10L7 30Z', '#1c1020'),
    shape('M-12 96L-6 46H6L12 96Z', '#1c1020'),
    line('M-22 46H22', '#e8c890', 5),
    line('M-4-210V90M0-210V90M4-210V90', '#f4e8d8', 0.9),
    shape(soft('-8,-214 -9,-244 -2,-262 10,-262 12,-250 4,-246 9,-214'), '#5a2018'),
    line('M-18-228H18M-17-240H17', '#1c1020', 4),
  )
  const plait = (d: string, s: number) => {
    const p = points(d)
    return (
      many(9, i => {
        const t = i / 8,
          x = p[0]![0] + (p[1]![0] - p[0]![0]) * t,
          y = p[0]![1] + (p[1]![1] - p[0]![1]) * t
        return group(
          `translate(${x} ${y}) rotate(${i % 2 ? 28 * s : -28 * s})`,
          oval(0, 0, 2.3 - t * 0.5, 1.7, i % 2 ? '#1c1a2c' : '#2e2c48'),
        )
      }) +
      shape(
        soft(
          `${p[1]![0] - 1.4},${p[1]![1] + 1} ${p[1]![0] + 1.4},${p[1]![1] + 1} ${p[1]![0]},${p[1]![1] + 6}`,
        ),
        '#1c1a2c',
      )
    )
  }
  // The lone hand walks on the edge of the music stand.
  const finger = (d: string, w: number) =>
    shape(ribbon(points(d), [w, w * 0.95, w * 0.8, w * 0.7], 10, true), '#e4b49a')
  const thing = lit(
    { ...lamp, edge: 0.7 },
    1.3,
    finger('22,-26 32,-18 34,-8 30,3', 12),
    finger('14,-26 12,-12 10,-4 10,4', 11),
    finger('4,-28 -4,-14 -6,-4 -5,4', 12),
    finger('-4,-32 -18,-22 -22,-8 -21,4', 12.5),
    finger('-6,-38 -28,-38 -40,-24 -42,-6', 12.5),
    shape(soft('50,-50! 26,-54 2,-50 -14,-40 -8,-26 16,-20 34,-22 50,-26!'), '#ecc0a4'),
    oval(50, -38, 5, 12, '#7a2a3a'),
    line('M38-52L40-24M34-48l10-2M35-40l10-1M35-32l10 0M8-44l12 6M12-46l-2 8M17-42l-3 7', '#5a2a34', 1.8),
    line('M-44-8l4-1M-23 2l4 0M-7 2l4 0', '#fff0e8', 3),
  )
  return (
    sky([0, '#0c0c30'], [0.5, '#2a2466'], [1, '#4a3a86']) +
    many(70, () => oval(r() * 960, r() * 260, 1, 1, '#ffffff', 'opacity=".6"')) +
    sun(842, 92, 46, '#f4f6ff', '#a8b8ff') +
    oval(828, 82, 10, 8, '#c8d0f0') +
    oval(856, 104, 7, 6, '#c8d0f0') +
    cloud(820, 170, 330, '#6a68b0', '#2c2a68', 5, 0.9) +
    cloud(80, 130, 300, '#5a589c', '#26245c', 8, 0.8) +
    // School roofs and towers, a flight of bats.
    [
      [20, 290, 66],
      [116, 330, 44],
      [806, 320, 50],
      [900, 270, 74],
    ]
      .map(
        ([x, y, w]) =>
          rect(
            x! - w! / 2,
            y!,
            w!,
            300,
            linear(x! - w! / 2, 0, x! + w! / 2, 0, [0, '#1a1a48'], [1, '#343470']),
          ) +
          shape(
            `M${x! - w! * 0.62} ${y}L${x} ${y! - w! * 2}L${x! + w! * 0.62} ${y}Z`,
            linear(x! - w! / 2, 0, x! + w! / 2, 0, [0, '#12123a'], [1, '#4a4a8c']),
          ) +
          shape(
            `M${x! - 7} ${y! + 50}V${y! + 28}Q${x} ${y! + 14} ${x! + 7} ${y! + 28}V${y! + 50}Z`,
            '#ffc86a',
          ),
      )
      .join('') +
    many(7, i =>
      group(
        `translate(${640 + ((i * 67) % 250)} ${40 + ((i * 41) % 120)}) scale(${0.5 + (i % 3) * 0.25})`,
        shape(
          'M0 0Q-8-12-26-8Q-20-2-20 6Q-14 0-8 6Q-4 2 0 8Q4 2 8 6Q14 0 20 6Q20-2 26-8Q8-12 0 0Z',
          '#0a0a28',
        ),
      ),
    ) +
    // The gable with the window.
    shape(
      'M176 560V150L450 -90L724 150V560Z',
      linear(176, 0, 724, 0, [0, '#1e1e4c'], [0.6, stone], [1, '#5a5c94']),
    ) +
    line(
      many(
        12,
        j => `M176 ${60 + j * 40}H724${many(8, i => `M${190 + i * 72 + (j % 2) * 36} ${60 + j * 40}v40`)}`,
      ),
      '#16163c',
      2,
      'opacity=".45"',
    ) +
    line('M166 160L450 -90L734 160', '#7a7cb4', 9) +
    window +
    fog(440, 60, '#8a7ac8', 0.3) +
    // Balcony floor and the far parapet.
    rect(0, 432, 960, 110, linear(0, 432, 0, 540, [0, '#5a5a98'], [1, '#1a1a44'])) +
    line(
      `${many(13, i => `M${480 + (i - 6) * 90} 432L${480 + (i - 6) * 190} 540`)}M0 460H960M0 500H960`,
      '#1c1c4a',
      2,
      'opacity=".6"',
    ) +
    blur(12, shape('M330 440L560 440L700 540H230Z', '#ffc88a', 'opacity=".28"')) +
    blur(9, oval(458, 508, 170, 17, '#080824', 'opacity=".8"')) +
    // Chair, girl, cello.
    line('M392 392V506M520 392V506M392 330V392M520 330V392', '#14122c', 9) +
    rect(384, 388, 144, 12, '#1c1a3a') +
    actor(
      456,
      396,
      440,
      pose(0, [-44, -22, 1, 0.98], [40, -158, 0.9, 0.84], [-34, 4, 0.62, 0.94], [34, -4, 0.62, 0.94]),
      {
        on: 'hips',
        lamp,
        skin: '#f0dcd8',
        face: face({
          skin: '#f4e4e0',
          hair: '#1c1a2c',
          style: 'bob',
          eyes: 'wide',
          worry: -0.5,
          mouth: 'calm',
          lips: '#6a2c48',
          iris: '#3a2430',
        }),
        top: '#26263e',
        legs: '#1a1a30',
        shoes: '#0c0c1c',
        waist: 0.86,
        chest:
          many(6, i => rect(-6.4 + i * 2.2, 1, 0.8, 31, '#5a5c86')) +
          shape('M-3.4-.4L-6 3L-1 7L0 3.6L1 7L6 3L3.4-.4Q0 2.6-3.4-.4Z', '#f4f4fa') +
          shape('M-.9 3.4H.9L1.3 10L0 12L-1.3 10Z', '#0e0e20'),
        hat: plait('-6.6,4 -8.6,24', 1) + plait('6.6,4 9,24', -1),
      },
    ) +
    cello +
    line('M338 392L604 366', '#f4e8d8', 4.4) +
    line('M338 397L604 371', '#3a1a18', 2.2) +
    // Fingers on the strings.
    many(4, i => line(`M${499 - i * 1.6} ${262 + i * 8.5}l-13-1`, '#f0dcd8', 7)) +
    // Music stand on the right.
    line('M716 330V500M716 500L680 524M716 500L754 524', '#0e0e26', 7) +
    lit(lamp, 1.6, shape('M636 262L798 252L806 346L640 356Z', '#1a1a3c')) +
    shape('M648 240L716 250L718 340L650 340Z', '#f4ecd8') +
    shape('M716 250L788 232L794 330L718 340Z', '#fff8e8') +
    shape('M716 250Q744 206 790 214Q772 262 774 318L718 340Z', '#ffffff') +
    line(
      many(5, i => `M656 ${256 + i * 17}l54 5M656 ${260 + i * 17}l54 5M724 ${262 + i * 15}q20-10 44-12`),
      '#5a5a7a',
      1.1,
    ) +
    many(14, i =>
      oval(662 + (i % 5) * 11, 258 + Math.floor(i / 5) * 26 + ((i * 7) % 9), 2.8, 2.2, '#2a2a48'),
    ) +
    group('translate(764 230) scale(1.36) rotate(-5)', thing) +
    shape('M632 344L808 334L810 346L634 357Z', '#34346a') +
    many(9, i =>
      group(
        `translate(${[60, 110, 262, 290, 640, 676, 700, 850, 900][i]} ${468 + ((i * 31) % 60)}) rotate(${i * 40})`,
        shape(soft('-9,0! 0,-5 9,0! 0,5'), ['#a8485a', '#c87a4a', '#7a4a8a'][i % 3]!),
      ),
    ) +
    vignette(0.5, '#06061e')
  )
}
