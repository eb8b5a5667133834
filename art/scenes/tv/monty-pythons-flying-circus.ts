import { pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import { blur, dark, group, light, line, linear, many, oval, rect, shape, soft, vignette } from '../kit.ts'
import { cutout, etched } from '../surface.ts'
import { scatter } from '../toon.ts'

const north: Glow = { from: 225, sun: '#fff2d8', shade: '#5a2434', lit: 0.5, dim: 0.75 },
  paper = '#fff6e0',
  ink = '#3c2430'

/** A gentleman in a bowler hat, with umbrella and briefcase, walks to work with one leg absurdly high; out of engraved clouds an enormous bare foot comes down where he will tread next. A parrot lies on its back in its cage. */
export default function footFromAbove(): string {
  // ---- the foot, seen from the side of its little toe ----
  const flesh = '#f6c0a8'
  const toe = (x: number, y: number, rx: number, ry: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(north, ry * 0.4, oval(0, 0, rx, ry, flesh)),
      `<ellipse rx="${rx}" ry="${ry}" fill="none" stroke="${ink}" stroke-width="2"/>`,
      oval(-rx * 0.58, -ry * 0.2, rx * 0.27, ry * 0.44, '#fff0e4'),
      line(`M${-rx * 0.36} ${-ry * 0.62}q${rx * 0.14} ${ry * 0.5} ${-rx * 0.04} ${ry * 0.86}`, ink, 1.6),
    )
  const sole = soft(
    '596,-30! 600,60 584,112 536,156 484,188 446,210 430,236 438,266 470,290 540,288 610,298 690,320 770,326 826,310 842,274 822,218 800,150 796,70 806,-30!',
  )
  const foot = cutout(
    4,
    paper,
    etched(
      { gap: 6, bend: 60, round: 20 },
      toe(418, 214, 52, 34, -16) +
        toe(402, 244, 37, 21, -8) +
        toe(412, 264, 33, 18, -2) +
        toe(426, 280, 30, 16, 4),
      round(north, 20, shape(sole, flesh)),
      round(north, 6, oval(452, 291, 30, 15, flesh)),
    ),
    line(sole, ink, 2.4),
    oval(436, 289, 8, 6.4, '#fff0e4'),
    // Ankle bone, tendons, a vein.
    line('M714 168Q728 142 758 150Q778 160 774 186M722 196Q740 214 764 204', ink, 2.6, 'opacity=".7"'),
    line(
      'M652 70Q640 140 576 186M676 120Q630 190 540 220M664 190Q600 226 512 240M770 40Q764 100 776 140',
      ink,
      2,
      'opacity=".45"',
    ),
  )
  // ---- clouds as on an old map: heaps with curls ----
  const cloud = (x: number, y: number, s: number, seed: number) =>
    cutout(
      3,
      paper,
      etched(
        { gap: 6, bend: 70, round: 12 },
        scatter(seed, 9, (r, i) => {
          const t = ((i % 2 ? 1 : -1) * (4 - Math.floor(i / 2))) / 4
          return round(
            north,
            9,
            oval(
              x + t * 130 * s,
              y - (1 - t * t) * 26 * s + r() * 8,
              (34 + r() * 18) * s,
              (30 + r() * 10) * s,
              '#f4ecdc',
            ),
          )
        }),
      ),
      scatter(seed, 9, (r, i) => {
        const t = ((i % 2 ? 1 : -1) * (4 - Math.floor(i / 2))) / 4,
          [cx, cy, w] = [x + t * 130 * s, y - (1 - t * t) * 26 * s + r() * 8, (34 + r() * 18) * s * 0.5]
        return line(
          `M${cx - w} ${cy + w * 0.4}A${w} ${w} 0 1 1 ${cx + w * 0.6} ${cy + w * 0.3}A${w * 0.5} ${w * 0.5} 0 0 1 ${cx - w * 0.2} ${cy}`,
          ink,
          1.8,
          'opacity=".6"',
        )
      }),
    )

  // ---- a street of narrow houses, coloured by hand ----
  const house = (x: number, w: number, h: number, wall: string, door: string) => {
    const top = 452 - h,
      pane = (px: number, py: number, pw: number, ph: number) =>
        rect(px, py, pw, ph, paper) +
        rect(px + 3, py + 3, pw - 6, ph - 6, '#5a6a78') +
        line(`M${px + pw / 2} ${py}V${py + ph}M${px} ${py + ph / 2}H${px + pw}`, paper, 2)
    return cutout(
      2.4,
      paper,
      rect(x, top, w, h, linear(x, 0, x + w, 0, [0, light(wall, 0.2)], [1, dark(wall, 0.12)])),
      rect(x - 3, top - 9, w + 6, 12, light(wall, 0.5)),
      many(Math.floor(h / 13), i =>
        line(`M${x + 3} ${top + 12 + i * 13}H${x + w - 3}`, ink, 1, 'opacity=".28"'),
      ),
      many(Math.floor((h - 60) / 56), j =>
        many(3, i => pane(x + w * (0.1 + i * 0.3), top + 18 + j * 56, w * 0.2, 36)),
      ),
      shape(`M${x + w * 0.1} 452V414A${w * 0.12} ${w * 0.12} 0 0 1 ${x + w * 0.34} 414V452Z`, door),
      oval(x + w * 0.3, 432, 2, 2, '#ffe08a'),
      pane(x + w * 0.46, 398, w * 0.42, 38),
    )
  }
  const street =
    house(-34, 128, 232, '#c8844c', '#2f5a6a') +
    house(98, 116, 268, '#d8a860', '#8a2c34') +
    house(218, 124, 216, '#b8705a', '#2f6a4a') +
    house(346, 118, 196, '#d8b070', '#3a3a6a') +
    house(468, 126, 168, '#c07c58', '#8a2c34') +
    house(598, 118, 160, '#d0a05c', '#2f5a6a') +
    house(720, 124, 172, '#b46a50', '#4a3a2c') +
    house(848, 130, 190, '#d8a860', '#2f6a4a')

  // ---- the gentleman ----
  const hold = [
    // Rolled umbrella, carried like a lance; the case.
    group(
      'rotate(38)',
      shape(soft('-1,-30! 1,-30! 2.2,-6 1.4,4 -1.4,4 -2.2,-6'), '#3a3648') +
        line('M0 4V11Q0 14 3 14T6 11', '#a8683c', 1.4) +
        line('M0-30V-34', '#c8c0b0', 0.8),
    ),
    line('M-2.6 0Q0-3 2.6 0', '#5a3424', 1.2) +
      shape('M-10 0H10L10.6 13H-10.6Z', '#9a5a34') +
      line('M-10 4.4H10M-5 2.4V6.6M5 2.4V6.6', '#5a3020', 0.9),
  ] as [string, string]
  const gentleman = cutout(
    3,
    paper,
    figure(228, 502, 318, pose(-13, [44, 74], [-34, -12], [-7, 5], [116, 108]), {
      lamp: { from: [-0.7, -0.7], rim: '#fff2d8', shade: '#1c1430', depth: 0.5 },
      view: 'side',
      top: '#4a4860',
      legs: '#6a6880',
      shoes: '#241e2c',
      hair: '#4a3428',
      skirt: ['#4a4860', 9, 7],
      chest:
        shape(soft('2.6,-1.6! 5.4,3 6,10! 3,7 1.4,2!'), paper) +
        shape('M4.2 1L5.8 4L5.8 10L4.4 7Z', '#b8303c') +
        line('M4.6 12V30', dark('#4a4860', 0.5), 0.5),
      hat:
        shape(soft('-7,-3.4! -7,-9 -4,-13 0.4,-13.8 4.6,-12.4 6.4,-8 6.2,-3.4! 0,-2.6'), '#302a3a') +
        line('M-6.8-5Q0-3.8 6.2-5', '#5a5468', 1.2) +
        shape(soft('-9.6,-4.8! -5,-3.8 0,-3.2 6,-3.8 9.6,-5.2! 8,-2.2 0,-1.4 -8,-2'), '#3c3648') +
        // A small moustache.
        shape(soft('4.6,3.2! 6.6,3 7,4.4! 5,4.6'), '#4a3428'),
      hold,
    }),
  )
  // ---- the late parrot ----
  const cage = cutout(
    2.4,
    paper,
    oval(640, 500, 54, 9, '#a8783c'),
    shape(soft('594,492! 604,484 630,482 650,478 672,482 690,492! 640,498'), '#3a7ac0'),
    shape(soft('594,492! 586,484 592,474 604,474 612,484!'), '#3a9ad8'),
    shape(soft('592,474! 598,464 606,472!'), '#ffb03a'),
    line('M597 482l5 5M602 482l-5 5', ink, 1.8),
    line('M640 480V462M634 460l6 5l6-5M654 480V464M648 462l6 5l6-5', '#e88a3c', 2.6),
    shape(soft('664,482! 700,478 712,488! 690,494'), '#e8503c'),
    many(9, i => line(`M${590 + i * 12.5} 500V440Q${590 + i * 12.5} 412 640 402`, '#c89a4a', 2.4)),
    line('M588 452H692M592 428Q640 420 688 428', '#c89a4a', 2.4),
    `<circle cx="640" cy="394" r="7" fill="none" stroke="#c89a4a" stroke-width="3"/>`,
  )
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 420, [0, '#5a9aa4'], [0.6, '#b8d0b4'], [1, '#f8e4b0'])) +
    many(26, i => line(`M0 ${6 + i * 11}H960`, '#2c5a6a', 2.6 - i * 0.09, 'opacity=".22"')) +
    cloud(150, 84, 0.92, 4) +
    street +
    rect(0, 450, 960, 100, linear(0, 450, 0, 540, [0, '#e0d0b0'], [1, '#b09a84'])) +
    rect(0, 450, 960, 5, paper) +
    many(12, i => line(`M${i * 92 - 20} 455L${i * 116 - 150} 540`, ink, 1.6, 'opacity=".4"')) +
    line('M0 494H960', ink, 1.6, 'opacity=".4"') +
    // The shadow of what is to come.
    blur(7, oval(640, 504, 236, 25, ink, 'opacity=".55"')) +
    cage +
    foot +
    cloud(590, 22, 0.9, 8) +
    cloud(800, 40, 0.94, 3) +
    gentleman +
    haze(480, 270, 700, 330, '#fff0c8', 0.12) +
    vignette(0.34, '#3a2424')
  )
}
