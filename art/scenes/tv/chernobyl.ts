import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  pines,
  poly,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { scatter } from '../toon.ts'

/** Night on a railway bridge: families watch the glow of a burning power station, from which a thin blue beam rises; ash falls like snow. */
export default function ashOnTheBridge(): string {
  const r = dice(1986),
    lamp: Lamp = { from: [0.35, -0.94], rim: '#ffb27a', shade: '#060a20', depth: 0.5 },
    [px, py] = [606, 300] // where the roof has burst
  const block = (x: number, y: number, w: number, h: number) =>
    rect(
      x,
      y,
      w,
      h,
      linear(
        x,
        0,
        x + w,
        0,
        x < px ? [0, '#2a2440'] : [0, '#7a4038'],
        x < px ? [1, '#9a4c3a'] : [1, '#2a2440'],
      ),
    ) +
    many(Math.floor(w / 9), i =>
      r() < 0.4 ? rect(x + 4 + i * 9, y + 8 + Math.floor(r() * 3) * 9, 4, 3, '#ffd08a', 'opacity=".8"') : '',
    )
  // Rails and wires below the bridge run towards the station.
  const rail = (x: number, w: number) =>
    shape(
      poly([
        [px - 30, 350],
        [px - 29, 350],
        [x + w, 560],
        [x - w, 560],
      ]),
      linear(0, 350, 0, 540, [0, '#ffb07a'], [0.5, '#c87a6a'], [1, '#4a4a80']),
    )
  const coat = (
    x: number,
    h: number,
    look: Partial<Parameters<typeof actor>[4]> & { top: string },
    act = pose(0, [-10, -4], [10, 4], [-4, -2], [4, 2]),
    y = 534,
  ) => actor(x, y, h, act, { view: 'back', lamp, legs: '#1c1c38', ...look })
  return (
    sky([0, '#070b2a'], [0.34, '#1a1c56'], [0.52, '#5a2a5e'], [0.62, '#c8503a'], [0.68, '#ff9a4a']) +
    stars(4, 140, 230) +
    glow(px, py, 430, '#ff7a3a', 0.75) +
    // Smoke leans to the left, lit from below.
    blur(
      12,
      ...Array.from({ length: 15 }, (_, i) =>
        oval(
          px - 10 - i * i * 1.75,
          py - 14 - i * 14,
          22 + i * 8,
          17 + i * 5.4,
          i < 4 ? '#c8603a' : i % 2 ? '#4a2c50' : '#2c2248',
          `opacity="${(0.85 - i * 0.035).toFixed(2)}"`,
        ),
      ),
    ) +
    // The beam.
    rect(
      px - 88,
      0,
      180,
      py + 2,
      linear(
        px - 88,
        0,
        px + 92,
        0,
        [0, '#3a8aff', 0],
        [0.3, '#4a9aff', 0.18],
        [0.47, '#8fd8ff', 0.85],
        [0.53, '#8fd8ff', 0.85],
        [0.7, '#4a9aff', 0.18],
        [1, '#3a8aff', 0],
      ),
    ) +
    rect(px, -10, 4, py + 12, '#f0fbff') +
    glow(px + 2, py, 130, '#a8dcff', 0.9) +
    ridge(7, 348, 10, '#3a2040', '#1c1434') +
    // The station: long halls, the torn one in the middle, a striped chimney.
    group(
      `translate(${-px * 0.3} ${-356 * 0.3}) scale(1.3)`,
      block(420, 322, 96, 34),
      block(512, 308, 70, 48),
      shape(
        `M578 356V296L590 300L596 286L602 304L${px + 6} 298L620 308L628 290L640 300V356Z`,
        linear(0, 286, 0, 356, [0, '#ffb04a'], [0.4, '#8a3a30'], [1, '#2a1c34']),
      ),
      block(640, 306, 84, 50),
      block(720, 322, 100, 34),
      [642, 690]
        .map((x, i) =>
          i
            ? ''
            : shape(`M${x} 306L${x + 5} 214H${x + 17}L${x + 22} 306Z`, '#d8d0d8') +
              clip(
                `M${x} 306L${x + 5} 214H${x + 17}L${x + 22} 306Z`,
                many(4, k => rect(x - 4, 218 + k * 22, 30, 10, '#b8323a')),
              ) +
              line(`M${x - 1} 262H${x + 23}M${x + 1} 238H${x + 21}`, '#3a2038', 2),
        )
        .join(''),
    ) +
    many(16, i => oval(px - 26 + r() * 56, 298 - r() * 34, 2, 2.6, i % 2 ? '#ffe9a0' : '#ff9a4a')) +
    fog(362, 46, '#ff9a6a', 0.4) +
    // A dark wood on both sides, rails between.
    rect(0, 352, 960, 200, linear(0, 352, 0, 520, [0, '#4a2a4a'], [1, '#0e0e2c'])) +
    shape(
      poly([
        [px - 40, 352],
        [px - 18, 352],
        [690, 560],
        [150, 560],
      ]),
      linear(0, 352, 0, 540, [0, '#a85a4a'], [0.4, '#3a2a4c'], [1, '#14142e']),
    ) +
    many(15, i => {
      const t = (i / 15) ** 2.2,
        y = 356 + t * 190,
        mid = px - 30 - t * 156
      return rect(mid - 8 - t * 230, y, 16 + t * 460, 1.4 + t * 10, '#1c1430', 'opacity=".85"')
    }) +
    rail(300, 5) +
    rail(520, 5) +
    clip('M0 0H520V540H0Z', pines(3, 400, 130, 15, '#1c1436')) +
    clip('M700 0H960V540H700Z', pines(8, 404, 140, 16, '#1c1436')) +
    clip('M0 0H300V540H0Z', pines(12, 470, 210, 9, '#0e0c28')) +
    clip('M800 0H960V540H800Z', pines(15, 470, 220, 9, '#0e0c28')) +
    // The bridge: a railing of iron, wet planks, ash on everything.
    rect(0, 470, 960, 80, linear(0, 470, 0, 540, [0, '#3a3458'], [1, '#12122e'])) +
    line(
      many(22, i => `M${480 + (i - 10.5) * 44} 470L${480 + (i - 10.5) * 62} 540`),
      '#0e0e28',
      2,
      'opacity=".6"',
    ) +
    many(
      33,
      i =>
        line(`M${-6 + i * 30} 376V474`, '#14122e', 5) +
        line(`M${-4 + i * 30} 378V474`, '#ff9a6a', 1.2, 'opacity=".55"'),
    ) +
    line('M-10 376H970M-10 468H970', '#14122e', 10) +
    line('M-10 371H970', '#ffb48a', 2.4, 'opacity=".8"') +
    many(60, () => oval(r() * 960, 371 + r() * 2, 5 + r() * 12, 2, '#e8e4f0', 'opacity=".8"')) +
    blur(
      8,
      many(7, i => oval([96, 204, 300, 404, 706, 800, 886][i]!, 530, 46, 7, '#04041a', 'opacity=".7"')),
    ) +
    // Father with a child on his shoulders, mother with a pram, two friends, an old couple.
    coat(
      118,
      318,
      { hair: '#2a1c20', top: '#3f4a7a', skirt: ['#3f4a7a', 12, 9] },
      pose(0, [-36, 176, 1, 0.7], [36, -176, 1, 0.7], [-4, -2], [4, 2]),
    ) +
    coat(
      118,
      176,
      { hair: '#c89a5a', top: '#c84a4e', legs: '#3a4a8a' },
      pose(0, [-30, -150], [22, 40], [-26, -4, 0.7, 0.8], [26, 4, 0.7, 0.8]),
      298,
    ) +
    coat(
      228,
      296,
      { hair: '#6a3a24', style: 'bob', top: '#a8485a', waist: 0.86, skirt: ['#a8485a', 26, 12], bare: true },
      pose(0, [-12, -6], [34, 62], [-4, -2], [4, 2]),
    ) +
    lit(
      lamp,
      1.6,
      shape(soft('284,462! 292,500 330,508 366,496 372,458!'), '#4a6a9a'),
      shape(soft('330,460! 326,424 350,418 374,432 374,460!'), '#5a7cb0'),
      line('M284 464L262 440M296 504L316 528M362 500L342 528', '#c8ccd8', 4),
    ) +
    oval(310, 526, 11, 11, '#1a1a34') +
    oval(350, 526, 11, 11, '#1a1a34') +
    `<ellipse cx="310" cy="526" rx="11" ry="11" fill="none" stroke="#c8ccd8" stroke-width="2.4"/><ellipse cx="350" cy="526" rx="11" ry="11" fill="none" stroke="#c8ccd8" stroke-width="2.4"/>` +
    // A girl has turned round and catches the flakes.
    actor(448, 536, 206, pose(0, [-62, -150], [62, 150], [-5, -2], [5, 2], -8), {
      lamp: { ...lamp, edge: 0.9 },
      face: face({ skin: '#f4c8a8', hair: '#d8a860', style: 'bun', gaze: [0.3, -1], mouth: 'laugh' }),
      top: '#e8b84a',
      legs: '#f0e8e0',
      shoes: '#a83a4a',
      skirt: ['#e8b84a', 18, 12, 2],
      bare: true,
    }) +
    coat(
      742,
      322,
      { hair: '#1c1620', top: '#5a6a4a', skirt: ['#5a6a4a', 14, 9] },
      pose(0, [-10, -4], [44, 176, 1, 0.9], [-4, -2], [4, 2]),
    ) +
    coat(
      816,
      292,
      { hair: '#d8c0a0', style: 'long', top: '#3f7a8a', waist: 0.86, skirt: ['#3f7a8a', 30, 12] },
      pose(0, [-22, -40], [10, 4], [-4, -2], [4, 2]),
    ) +
    coat(898, 312, {
      hair: '#b8b0b8',
      top: '#6a4a5a',
      skirt: ['#6a4a5a', 18, 10],
      hat: shape(soft('-6.6,-3 -7.4,-7 0,-10.4 7.4,-7 6.6,-3 0,-2'), '#3a2a3a'),
    }) +
    // Ash.
    scatter(5, 240, q => {
      const s = 0.8 + q() ** 4 * 4.6
      return group(
        `translate(${(q() * 960).toFixed(0)} ${(q() * 540).toFixed(0)}) rotate(${(q() * 180).toFixed(0)})`,
        oval(
          0,
          0,
          s * 1.4,
          s * 0.8,
          q() < 0.2 ? '#ffc89a' : '#e8e6f4',
          `opacity="${(0.4 + q() * 0.6).toFixed(2)}"`,
        ),
      )
    }) +
    vignette(0.5, '#04061c')
  )
}
