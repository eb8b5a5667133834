import { emerge, type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const noon: Glow = { from: 235, sun: '#fff6d0', shade: '#1c2458', lit: 0.8, dim: 0.75 },
  iron = '#56607c',
  leaf = '#3f9a44'

/** A leaf of spinach, `size` long, that grows up from its stalk at x, y. */
const spinach = (x: number, y: number, size: number, turn: number, color = leaf) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size / 100})`,
    round(
      noon,
      7,
      shape(
        soft(
          '0,0! -10,-18 -34,-24 -30,-44 -40,-62 -22,-78 -12,-98 0,-104 14,-96 24,-78 40,-60 30,-42 34,-22 10,-18',
        ),
        color,
      ),
    ),
    line('M0 14V-90M0-30L-24-46M0-30L24-44M0-54L-22-68M0-54L22-68M0-76L-9-88', light(color, 0.45), 3.4),
  )

/** A sunny quay: beside an open tin of spinach, eaten half empty, stands an iron anchor whose thick shank somebody has bent into a loop with bare hands. A gull cannot believe it. */
export default function whoBentTheAnchor(): string {
  // ---- the tin ----
  const tin =
    blur(8, oval(20, 4, 130, 16, '#2c1c38', 'opacity=".7"')) +
    // The lid is bent back.
    round(
      noon,
      6,
      shape(soft('-96,-236 -128,-262 -138,-312 -112,-348 -74,-336 -60,-290 -70,-244'), '#c8d0e0'),
    ) +
    line(soft('-98,-246 -120,-268 -126,-308 -108,-334 -82,-326 -72,-290 -80,-250'), '#7a86a8', 2.6) +
    round(noon, 14, shape('M-100-232V-8Q0 24 100-8V-232Z', '#d8dce8')) +
    clip(
      'M-100-232V-8Q0 24 100-8V-232Z',
      // A paper label with a leaf and waves, no words.
      round(noon, 14, shape('M-104-196Q0-166 104-196V-38Q0-6-104-38Z', '#f0c040')),
      shape('M-104-76Q-78-92-52-72T0-62T52-72T104-76V-38Q0-6-104-38Z', '#2f7ab0'),
      line('M-104-196Q0-166 104-196M-104-38Q0-6 104-38', '#c8503c', 7),
      line(
        many(3, i => `M-104 ${-222 + i * 8}Q0 ${-192 + i * 8} 104 ${-222 + i * 8}`),
        '#8a94b0',
        2,
      ),
      rect(
        -104,
        -240,
        208,
        260,
        linear(
          -100,
          0,
          100,
          0,
          [0, '#ffffff', 0],
          [0.2, '#ffffff', 0.5],
          [0.34, '#ffffff', 0],
          [0.7, '#1c2458', 0],
          [1, '#1c2458', 0.5],
        ),
      ),
    ) +
    spinach(0, -78, 78, 8, '#4aa84a') +
    oval(0, -232, 100, 27, '#eef2fa') +
    oval(0, -231, 90, 21, '#2c4a34') +
    [
      [-62, -226, 70, -42],
      [54, -224, 84, 44],
      [-36, -222, 92, -20],
      [30, -220, 104, 16],
      [-4, -216, 96, -4],
      [66, -216, 56, 70],
      [-20, -212, 60, -58],
    ]
      .map(([x, y, s, t], i) => spinach(x!, y! - 9, s!, t!, [leaf, dark(leaf, 0.15), '#56b04a'][i % 3]))
      .join('') +
    shape('M-100-232A100 27 0 0 0 100-232L94-231A94 22 0 0 1-94-231Z', '#f4f8ff')

  // ---- the anchor: a bar that runs down, makes a loop and runs on ----
  const bar = (way: string) => {
    const d = ribbon(points(way), [36, 36], 50)
    return line(d, '#1c2040', 5) + round(noon, 9, shape(d, iron))
  }
  const arms = ribbon(
    points('-136,44 -110,108 -50,148 0,154 54,146 112,106 134,42'),
    [12, 30, 38, 40, 38, 30, 12],
    40,
  )
  const anchor =
    `<circle cx="-6" cy="-214" r="25" fill="none" stroke="#1c2040" stroke-width="19"/>` +
    round(noon, 5, `<circle cx="-6" cy="-214" r="25" fill="none" stroke="${iron}" stroke-width="14"/>`) +
    round(noon, 7, rect(-78, -180, 150, 24, '#a8683c', 'rx="12"')) +
    bar('-4,-190 -4,-120 6,-50 40,0 96,2 122,-46 96,-94 40,-104 -30,-92 -68,-40 -58,30 -20,80 0,134') +
    // Where it crosses itself the later part lies on top.
    emerge([92, 0], [56, 0], bar('96,-94 40,-104 -30,-92 -68,-40 -58,30')) +
    line(arms, '#1c2040', 5) +
    round(noon, 10, shape(arms, iron), shape('M-150 16L-166 84L-96 76ZM150 16L166 84L96 76Z', iron))

  const gull =
    line('M-8 0V26M8 0V26M-14 27H0M2 27H16', '#e88a3a', 4) +
    round(
      noon,
      7,
      shape(soft('-30,-84 -12,-98 10,-92 16,-72 30,-46 56,-20 78,-10! 40,4 0,6 -26,-10 -34,-44'), '#f8f8fc'),
    ) +
    round(noon, 5, shape(soft('0,-52 26,-44 54,-18 84,-6! 40,-4 10,-14 -4,-34'), '#a0b0cc')) +
    shape(soft('-28,-82! -58,-74 -62,-66! -30,-68!'), '#f0a030') +
    shape(soft('-30,-66! -54,-58 -52,-52! -26,-60!'), '#d87a28') +
    oval(-14, -82, 8, 9, '#ffffff') +
    oval(-17, -81, 3.6, 4.6, '#1c1838') +
    line('M-22-96Q-14-100-6-95', '#5a6484', 3)

  const quay = 'M-10 392H970V560H-10Z'
  return (
    sky([0, '#2a8ad0'], [0.5, '#8ad4ec'], [0.7, '#e8f8f0']) +
    cloud(230, 160, 300, '#ffffff', '#a8cce8', 3) +
    cloud(800, 110, 240, '#ffffff', '#a8cce8', 9) +
    sea(292, '#4ab8cc', '#1c7aa8', '#ffffff', 520, 6, 200) +
    // A harbour far away: breakwater, a fishing boat.
    shape('M620 296L660 282L960 278V304H620Z', '#6a90a8') +
    group(
      'translate(520 300)',
      shape('M-44-10H46L34 10H-32Z', '#d85040') +
        rect(-8, -30, 26, 20, '#fff4dc') +
        line('M-20-10V-62M-20-60L40-14', '#5a4a5c', 2.4) +
        rect(-2, -25, 8, 8, '#3c7a98'),
    ) +
    // ---- quay of planks ----
    rough({ grain: [220, 14], height: 0.5, from: 235, seed: 4 }, shape(quay, '#d09a68')) +
    line(
      many(5, i => `M0 ${392 + i * i * 7 + i * 10}H960`),
      '#7a4a40',
      3,
    ) +
    line(
      many(9, i => `M${60 + i * 112 + (i % 2) * 30} ${i % 2 ? 392 : 409}v${i % 2 ? 17 : 31}`),
      '#7a4a40',
      2.4,
    ) +
    line('M0 393H960', '#ffe8b8', 4) +
    haze(400, 440, 420, 60, '#fff6d0', 0.3) +
    // ---- bollard with rope, and the gull on it ----
    round(noon, 10, shape(soft('846,470! 852,380 836,356! 930,356! 914,380 920,470!'), '#7a4a58')) +
    round(
      noon,
      5,
      many(4, i => line(`M848 ${404 + i * 15}Q884 ${416 + i * 15} 918 ${404 + i * 15}`, '#f0d8a0', 13)),
    ) +
    group('translate(882 330) scale(1.1)', gull) +
    blur(9, shape(soft('440,456 560,440 760,446 830,470 700,500 500,496'), '#3c2038', 'opacity=".7"')) +
    group('translate(610 286) rotate(7) scale(1.12)', anchor) +
    group('translate(232 492) scale(1.18)', tin) +
    // What fell down while eating; a bent fork.
    spinach(404, 506, 52, 76) +
    spinach(92, 512, 40, -70, '#56b04a') +
    round(
      noon,
      3,
      line('M420 520Q470 496 500 520T560 512', '#dce4f4', 8) +
        line('M560 512l26-12M560 512l30-3M560 512l28 7', '#dce4f4', 4),
    ) +
    scatter(29, 7, r => spark(470 + r() * 290, 90 + r() * 240, 7 + r() * 9, '#ffffff', 'opacity=".9"')) +
    vignette(0.28, '#1c2050')
  )
}
