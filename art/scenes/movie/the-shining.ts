import { grip } from '../bodies.ts'
import { nearEye } from '../faces.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  group,
  H,
  letters,
  line,
  linear,
  many,
  type Pt,
  points,
  poly,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** A bare bulb over the basin on the left; behind the door the corridor glows. */
const bulb: Glow = { from: 215, sun: '#fffff0', shade: '#1c3048', lit: 0.7, dim: 0.8 },
  wood = '#e4c294'

/** Wood splits along its grain: a tall gap with long splinters above and below. */
const gap = points(
  '352,128 360,62 380,96 394,44 412,78 432,26 454,66 478,20 500,78 522,42 548,88 574,32 596,94 612,70 620,180 610,204 624,262 612,330 602,404 584,350 562,388 544,346 520,412 500,352 474,384 450,350 424,406 404,346 384,376 364,338 354,296 344,232 358,206',
)

/** Inside a white bathroom: an axe has torn a hole into the door; out of the dark a wild eye looks in, and a hand with a kitchen knife trembles. Red letters stand on the door the wrong way round. */
export default function throughTheDoor(): string {
  const r = dice(237)
  const tiles = (x: number, w: number) =>
    rect(x, 0, w, H, linear(x, 0, x + w, 0, [0, '#cfeee4'], [1, '#8fbcc0'])) +
    many(10, j => line(`M${x} ${j * 58}H${x + w}`, '#6a9aa8', 3, 'opacity=".6"')) +
    many(5, i => line(`M${x + i * 58} 0V540`, '#6a9aa8', 3, 'opacity=".6"'))
  const panel = (x: number, y: number, w: number, h: number) =>
    round(bulb, 5, rect(x, y, w, h, '#e4ece8', 'rx="4"')) +
    round({ ...bulb, from: 35 }, 5, rect(x + 13, y + 13, w - 26, h - 26, '#eef4f0', 'rx="3"'))
  const door =
    round(bulb, 12, rect(176, -20, 620, 600, '#f2f6f0')) +
    panel(222, -30, 250, 330) +
    panel(500, -30, 250, 330) +
    panel(222, 330, 250, 260) +
    panel(500, 330, 250, 260)
  // ---- the hole, and who stands behind it ----
  const torn = gap.map(([x, y], i): Pt => {
    const k = i % 2 ? 1.05 : 1.1
    return [486 + (x - 486) * (k + 0.02), 212 + (y - 212) * k]
  })
  const face = group(
    'translate(520 200) rotate(8) scale(1.35)',
    nearEye(1, { iris: '#5a7a4a', hair: '#3a2424', look: [0.25, 0], frown: 1.2, narrow: 0.1 }),
  )
  const hole =
    blur(8, shape(poly(torn.map(([x, y]): Pt => [x + 8, y + 12])), '#2c3c50', 'opacity=".6"')) +
    rough({ grain: [10, 120], height: 0.6, seed: 5, from: 200 }, shape(poly(torn), wood)) +
    line(poly(torn), '#fff8e0', 3) +
    blur(3, shape(poly(gap), '#5a2c1c')) +
    shape(poly(gap), '#140810') +
    clip(
      poly(gap),
      rect(300, 0, 400, 440, linear(360, 0, 600, 0, [0, '#2a0c14'], [1, '#d85a2a'])),
      face,
      // The dark of the corridor lies on brow and chin.
      rect(
        300,
        0,
        400,
        440,
        linear(
          0,
          30,
          0,
          420,
          [0, '#10040c', 0.95],
          [0.3, '#10040c', 0.2],
          [0.62, '#10040c', 0.1],
          [1, '#10040c', 0.85],
        ),
      ),
      rect(
        300,
        0,
        400,
        440,
        linear(350, 0, 620, 0, [0, '#10040c', 0.75], [0.45, '#10040c', 0], [1, '#10040c', 0.2]),
      ),
      line(poly(gap), '#1c060e', 16, 'opacity=".5"'),
    )
  // One board still holds, and hides half of him.
  const board =
    blur(
      7,
      shape(
        poly(points('398,0 452,0 448,196 440,262 430,214 418,246 404,180')),
        '#14060c',
        'opacity=".6" transform="translate(10 8)"',
      ),
    ) +
    shape(poly(points('386,0 448,0 444,190 434,270 424,212 410,250 394,176')), wood) +
    round(bulb, 5, shape(poly(points('386,-20 444,-20 440,172 430,226 420,190 406,216 392,160')), '#eef4f0'))
  // ---- the axe: its blade sticks out of a second cut ----
  const steel = soft('712,150! 676,146 622,118! 604,210 618,322! 672,282 712,274!')
  const axe =
    shape(poly(points('700,96 712,140 728,110 730,300 718,350 706,310 694,338 698,250 690,150')), wood) +
    shape(poly(points('706,128 720,140 722,296 708,310')), '#140810') +
    blur(8, shape(steel, '#2c3c50', 'opacity=".55" transform="translate(16 22)"')) +
    round(
      bulb,
      6,
      shape(
        steel,
        linear(
          606,
          0,
          712,
          0,
          [0, '#f4fbff'],
          [0.22, '#c8d8e4'],
          [0.26, '#8496ac'],
          [0.7, '#5a6a84'],
          [1, '#2c384c'],
        ),
      ),
    ) +
    line('M632 130Q616 212 630 308', '#ffffff', 3, 'opacity=".8"') +
    line('M664 160L690 166M660 190L700 194', '#c8d8e4', 3, 'opacity=".5"')
  const chips = many(26, () => {
    const a = r() * 6.283,
      d = 150 + r() * 190,
      [x, y] = [500 + Math.cos(a) * d, 220 + Math.sin(a) * d]
    return group(
      `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(r() * 180).toFixed()})`,
      round(bulb, 1.4, shape(`M-${8 + r() * 12} 0L4-3L${9 + r() * 8} 1L0 4Z`, wood)),
    )
  })
  // ---- lipstick on the door, and the one who has to read it in a mirror ----
  const word = [...'REDRUM']
    .map((c, i) =>
      group(
        `translate(${232 + i * 71} ${432 + [0, 5, -3, 4, -2, 3][i]!}) scale(${i === 3 ? -4.6 : 4.6} 5.7)${i === 3 ? ' translate(-10 0)' : ''}`,
        line(letters[c]!, '#c81428', 2.5),
        line(letters[c]!, '#ff5a5a', 0.7, 'transform="translate(-.3 -.3)" opacity=".7"'),
      ),
    )
    .join('')
  const knife = group(
    'translate(836 424) rotate(3)',
    grip(
      bulb,
      '#f0c4a4',
      round(bulb, 4, rect(-13, -62, 26, 130, '#3a2420', 'rx="8"')) +
        round(bulb, 3, rect(-17, -70, 34, 12, '#b8c4d0', 'rx="4"')) +
        round(
          bulb,
          5,
          shape(
            'M-15-70H17V-190Q14-250-13-292Q-20-180-15-70Z',
            linear(-16, 0, 17, 0, [0, '#ffffff'], [0.4, '#c8d8e4'], [0.46, '#8a9cb4'], [1, '#6a7c94']),
          ),
        ),
    ),
  )
  const arm =
    round(bulb, 14, limb('1030,600 960,546 916,486', [150, 124, 92], '#6a8a5c')) +
    round(bulb, 6, limb('930,504 912,478', [98, 90], '#54744c'))
  return (
    tiles(-10, 200) +
    tiles(790, 200) +
    door +
    word +
    hole +
    board +
    axe +
    chips +
    arm +
    knife +
    vignette(0.4, '#0c1a2c')
  )
}
