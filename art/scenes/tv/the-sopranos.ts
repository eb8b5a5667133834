import type { Lamp } from '../actors.ts'
import { hand, sleeve } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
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
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, dashes } from '../props.ts'

/** On an opera stage three sopranos in evening gowns and gangsters' hats hold the highest note; a violin case full of banknotes stands open at their feet and a glass bursts. */
export default function threeSopranosInHats(): string {
  const r = dice(659),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#ffe2b0', shade: '#2a0a2c', depth: 0.55 },
    sun: Glow = { from: 240, sun: '#ffe2b0', shade: '#2a0a2c', lit: 0.5, dim: 0.8 }
  /** A soft felt hat with a dented crown, for a head 150 high. */
  const fedora = (felt: string, band: string) =>
    round(
      sun,
      7,
      shape(soft('-60,-42 -58,-92 -40,-122 -14,-112 4,-118 24,-112 46,-122 58,-92 60,-42'), felt),
    ) +
    line('M-16-110Q0-92 20-110', dark(felt, 0.5), 4, 'opacity=".6"') +
    shape(soft('-61,-66! 0,-56 61,-66! 61,-40! 0,-30 -61,-40!'), band) +
    round(sun, 5, shape(soft('-104,-36 -70,-52 0,-36 70,-52 104,-36 74,-20 0,-14 -74,-20'), felt)) +
    line('M-98-35Q-40-16 0-17T98-35', light(felt, 0.35), 2, 'opacity=".6"')
  /** One singer down to the hips, her neck at 0, 0. */
  const singer = (o: {
    skin: string
    hair: string
    style: 'waves' | 'bob' | 'long'
    gown: string
    turn: number
    wide: number
    felt: string
    band: string
    jewels: string
  }) => {
    const w = o.wide,
      body = both(
        `0,70 ${18 * w},52 ${46 * w},46 ${84 * w},96 ${78 * w},168 ${72 * w},230 ${104 * w},340 ${128 * w},520 0,540`,
      ),
      bust = both(`0,-4 22,-2 30,18 ${66 * w},28 ${96 * w},48 ${104 * w},90 ${70 * w},130 0,140`)
    return (
      round(sun, 10, shape(bust, o.skin)) +
      shape(both('0,0 24,0 26,16 10,30 0,34'), mix(o.skin, '#7a2c48', 0.5), 'opacity=".5"') +
      round(sun, 14, shape(body, o.gown)) +
      // Pinstripes that follow the body, as on a gangster's suit.
      clip(
        body,
        many(17, i => {
          const k = (i - 8) / 8
          return line(
            `M${k * 70 * w} 40C${k * 92 * w} 110 ${k * 66 * w} 190 ${k * 84 * w} 260S${k * 128 * w} 420 ${k * 136 * w} 540`,
            light(o.gown, 0.55),
            1.6,
            'opacity=".5"',
          )
        }),
        haze(-30 * w, 110, 54 * w, 40, light(o.gown, 0.6), 0.25),
      ) +
      many(11, i => {
        const a = Math.PI * (0.12 + (i / 10) * 0.76)
        return (
          oval(Math.cos(a) * 40, 4 + Math.sin(a) * 34, 5.4, 5.4, o.jewels) +
          oval(Math.cos(a) * 40 - 1.6, 2 + Math.sin(a) * 34, 1.6, 1.6, '#ffffff')
        )
      }) +
      group(
        `translate(0 -62) rotate(${o.turn * -7}) scale(${o.turn < 0 ? -1 : 1} 1)`,
        group(
          'scale(10)',
          face({
            skin: o.skin,
            hair: o.hair,
            style: o.style,
            turn: Math.abs(o.turn),
            eyes: 'closed',
            worry: 1,
            mouth: 'calm',
            lips: '#c8203c',
            age: 0.25,
          }),
        ),
        // The mouth wide open for the high note.
        oval(Math.abs(o.turn) * 19, 49, 19, 24, '#b0182e'),
        oval(Math.abs(o.turn) * 19, 50, 14, 19, '#4a0a22'),
        shape(
          soft(
            `${Math.abs(o.turn) * 19 - 11},38! ${Math.abs(o.turn) * 19},33 ${Math.abs(o.turn) * 19 + 11},38! ${Math.abs(o.turn) * 19},43`,
          ),
          '#fff8ee',
        ),
        oval(Math.abs(o.turn) * 19, 62, 9, 6, '#e8586a'),
        fedora(o.felt, o.band),
      )
    )
  }
  /** An arm in a long glove. */
  const reach = (way: string, turn: number, flip = 1, fingers = [-14, -2, 9, 22]) => {
    const pts = points(way),
      [x, y] = pts.at(-1)!
    return (
      group(
        `translate(${x} ${y}) rotate(${turn}) scale(.62 ${0.62 * flip})`,
        hand(lamp, '#f0dcc8', { glove: true, fingers: fingers.map(a => [a, 5]), thumb: [-56, 12] }),
      ) + sleeve(lamp, pts, [50, 42, 34, 25], '#f0dcc8', 2)
    )
  }
  // ---- the house: curtain, boxes with men who never clap first ----
  const fold = (x: number, w: number) =>
    rect(
      x,
      -10,
      w,
      480,
      linear(x, 0, x + w, 0, [0, '#5a0a28'], [0.35, '#d8304a'], [0.6, '#a01838'], [1, '#3a0620']),
    )
  const swag = (x: number) =>
    round(sun, 8, shape(`M${x - 6} -10H${x + 246}V46Q${x + 120} 138 ${x - 6} 46Z`, '#b81c3c')) +
    many(4, i =>
      line(
        `M${x + 6} ${i * 14}Q${x + 120} ${70 + i * 20} ${x + 234} ${i * 14}`,
        '#6a0c2c',
        3,
        'opacity=".6"',
      ),
    ) +
    dashes(`M${x} 52Q${x + 120} 140 ${x + 240} 52`, '#f0b84a', 14, '3 4')
  const caseOfMoney = group(
    'translate(176 470)',
    blur(9, oval(20, 34, 150, 20, '#1a0414', 'opacity=".7"')),
    // Lid, then the lower half, lined with velvet and full of bundles.
    round(
      sun,
      6,
      shape(soft('-134,-2! -120,-66 -76,-84 -34,-66 0,-72 46,-92 104,-84 132,-48 136,-2!'), '#3a2030'),
    ),
    shape(soft('-120,-6! -108,-58 -74,-72 -34,-56 0,-61 48,-80 100,-72 120,-42 124,-6!'), '#8a1c4a'),
    many(13, i => {
      const x = -104 + (i % 7) * 33,
        y = -8 - Math.floor(i / 7) * 15 + r() * 6
      return group(
        `translate(${x} ${y}) rotate(${r() * 24 - 12})`,
        rect(-21, -12, 42, 20, '#3a8a5c', 'stroke="#1c4a3c" stroke-width="1.4"'),
        rect(-17, -8, 34, 12, '#8ac89a'),
        rect(-6, -13, 12, 22, '#fff0c0'),
      )
    }),
    round(sun, 6, shape(soft('-142,-4! 0,4 144,-4! 138,34 104,46 -104,46 -136,34'), '#4a2a3c')),
    many(3, i => rect(-82 + i * 76, 8, 18, 16, '#f0c05a', 'rx="3"')),
  )
  const burst = group(
    'translate(806 414)',
    glow(0, -30, 90, '#ffe8c0', 0.6),
    rect(-3, 8, 6, 48, '#d8f0ff', 'opacity=".85"'),
    oval(0, 58, 26, 6, '#d8f0ff', 'opacity=".85"'),
    shape('M-24-14L-12-4L-4-20L6-2L16-16L24-10Q20 10 0 12Q-20 10-24-14Z', '#c8e8ff', 'opacity=".9"'),
    many(16, i => {
      const a = -Math.PI * (0.08 + (i / 15) * 0.84),
        d = 34 + r() * 54
      return group(
        `translate(${Math.cos(a) * d} ${Math.sin(a) * d - 14}) rotate(${r() * 360}) scale(${0.7 + r()})`,
        shape('M-5-6L7-2L0 8Z', i % 3 ? '#f0fbff' : '#9ad0f4', 'opacity=".95"'),
      )
    }),
    line('M0-40V-58M-24-34L-36-50M24-34L38-48', '#ffffff', 3),
  )
  const L = {
      skin: '#8a5238',
      hair: '#1c1020',
      style: 'bob',
      gown: '#1f2a5c',
      turn: -0.5,
      wide: 0.92,
      felt: '#e8dcc8',
      band: '#1f2a5c',
      jewels: '#ffd86a',
    } as const,
    M = {
      skin: '#f4c09a',
      hair: '#a8401c',
      style: 'waves',
      gown: '#34203c',
      turn: 0.2,
      wide: 1.16,
      felt: '#4a2c44',
      band: '#e0b04a',
      jewels: '#fff6e8',
    } as const,
    R = {
      skin: '#eeb48c',
      hair: '#f0a860',
      style: 'long',
      gown: '#5a2030',
      turn: 0.6,
      wide: 0.9,
      felt: '#8a4a34',
      band: '#2a1020',
      jewels: '#8ae0d0',
    } as const
  return (
    rect(0, 0, 960, 540, '#3a0620') +
    many(17, i => fold(i * 58 - 14, 60)) +
    rect(
      0,
      0,
      960,
      470,
      linear(0, 0, 0, 470, [0, '#2a0418', 0.6], [0.5, '#2a0418', 0], [1, '#2a0418', 0.5]),
    ) +
    many(4, i => swag(i * 240)) +
    shape('M-10 452H970V550H-10Z', linear(0, 450, 0, 540, [0, '#c87a44'], [1, '#6a2c2c'])) +
    line(
      many(13, i => `M${480 + (i - 6) * 62} 452L${480 + (i - 6) * 110} 545`),
      '#5a2428',
      2,
      'opacity=".6"',
    ) +
    beam([230, -40], [300, 500], 40, 420, '#fff0c0', 0.5, 12) +
    beam([760, -40], [640, 500], 40, 460, '#ffe0a0', 0.45, 12) +
    haze(480, 486, 420, 44, '#ffe2a8', 0.6) +
    reach('232,294 150,268 128,222 138,176', -82, -1) +
    group('translate(304 236) scale(.88)', singer(L)) +
    reach('734,296 800,282 836,236 846,180', -76) +
    group('translate(664 240) scale(.88)', singer(R)) +
    group('translate(482 204) scale(1.06)', singer(M)) +
    // She presses both hands to her heart.
    reach('380,282 352,360 384,398 452,366', -24, -1, [-8, 0, 8, 16]) +
    reach('584,282 614,364 580,404 512,380', 204, 1, [-8, 0, 8, 16]) +
    caseOfMoney +
    burst +
    many(26, () =>
      oval(
        r() * 960,
        r() * 440,
        1.4 + r() * 2,
        1.4 + r() * 2,
        '#fff0c0',
        `opacity="${(0.2 + r() * 0.4).toFixed(2)}"`,
      ),
    ) +
    rect(
      0,
      0,
      960,
      540,
      radial(480, 240, 560, [0, '#fff0c0', 0.1], [0.5, '#2a0418', 0], [1, '#1a0214', 0.5]),
    ) +
    vignette(0.35, '#14020f')
  )
}
