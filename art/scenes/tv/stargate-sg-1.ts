import type { Limb, Look } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, round } from '../form.ts'
import {
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { dashes } from '../props.ts'
import { wavy } from '../surface.ts'
import { scatter } from '../toon.ts'

const water: Glow = { from: 90, sun: '#9ae4ff', shade: '#0a1230', lit: 0.5, dim: 0.8 }

/** Deep under a mountain a ramp leads up to a great stone ring with glowing clasps, filled with standing water that shines; of four soldiers with packs the first already has one arm in it. */
export default function armInTheWater(): string {
  const r = dice(1997),
    [cx, cy] = [480, 238],
    at = (a: number, d: number): Pt => [cx + Math.cos(a) * d, cy + Math.sin(a) * d],
    hoop = (d: number) => `M${cx - d} ${cy}a${d} ${d} 0 1 0 ${2 * d} 0a${d} ${d} 0 1 0 ${-2 * d} 0Z`,
    stone = '#7a8098'
  // ---- the ring: segments without, a wheel of signs within ----
  const sign = (i: number) => {
    const a = (i / 39) * Math.PI * 2,
      stars: Pt[] = Array.from({ length: 3 + Math.floor(r() * 2) }, () =>
        at(a + (r() - 0.5) * 0.09, 168 + r() * 17),
      )
    return (
      line(`M${stars.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`, '#c8d4ec', 1.8) +
      stars.map(([x, y]) => oval(x, y, 2, 2, '#f0f6ff')).join('')
    )
  }
  const clasp = (i: number) => {
    const lit = i !== 4 && i !== 5 // seven are enough
    return group(
      `translate(${cx} ${cy}) rotate(${i * 40 - 90}) translate(207 0) rotate(90)`,
      round(water, 3, shape('M-30-20H30L20 22H-20Z', light(stone, 0.12))),
      shape('M-21-14H21L0 20Z', dark(stone, 0.5)),
      lit ? glow(0, -2, 52, '#ff8a2c', 0.9) : '',
      shape('M-15-11H15L0 14Z', lit ? '#ff9a2c' : '#5a3a34'),
      lit ? shape('M-9-8H9L0 7Z', '#fff0a8') : '',
    )
  }
  const ring =
    `<path fill-rule="evenodd" d="${hoop(226)}${hoop(152)}" fill="${radial(cx, cy, 226, [0.66, '#a8b0c8'], [0.72, '#4a5068'], [0.82, '#5c6480'], [0.86, '#8a92ac'], [1, '#3c4260'])}"/>` +
    many(39, i =>
      line(`M${at(((i + 0.5) / 39) * 6.2832, 162)}L${at(((i + 0.5) / 39) * 6.2832, 191)}`, '#2c3250', 2),
    ) +
    many(39, sign) +
    line(hoop(192), '#20264a', 4) +
    line(hoop(159), '#c8d8f4', 2.4) +
    many(27, i => line(`M${at((i / 27) * 6.2832, 196)}L${at((i / 27) * 6.2832, 224)}`, '#2c3250', 3)) +
    line(hoop(225), '#aab4d0', 2.4) +
    many(9, clasp)
  const pool = clip(
    hoop(154),
    oval(
      cx,
      cy,
      154,
      154,
      radial(cx, cy, 160, [0, '#f4feff'], [0.25, '#8ae0ff'], [0.62, '#2a8af0'], [1, '#1240a8']),
    ),
    wavy(
      { grain: [70, 46], sway: 8, seed: 3 },
      many(
        17,
        i =>
          `<circle cx="${cx}" cy="${cy}" r="${7 + i * 9.4}" fill="none" stroke="${i % 2 ? '#e8fcff' : '#1a5ad8'}" stroke-width="${1.6 + (i % 3) * 1.5}" opacity="${0.6 - i * 0.018}"/>`,
      ),
      scatter(5, 60, q => {
        const [a, d] = [q() * 6.3, 30 + q() * 120],
          [x, y] = at(a, d)
        return group(
          `translate(${x.toFixed()} ${y.toFixed()}) rotate(${((a * 180) / Math.PI + 90).toFixed()})`,
          oval(0, 0, 5 + q() * 15, 1.6 + q() * 2.4, q() < 0.7 ? '#ffffff' : '#0c3aa8', 'opacity=".5"'),
        )
      }),
    ),
  )
  // ---- the four ----
  const pack = (c: string) =>
    shape(soft('-8.6,2 8.6,2 10,10 9.4,27 0,28.6 -9.4,27 -10,10'), c) +
    shape(soft('-6.4,15 6.4,15 6.8,25 -6.8,25'), light(c, 0.12)) +
    shape(soft('-8.8,2 0,-0.4 8.8,2 9,8 0,10 -9,8'), light(c, 0.08)) +
    line('M-4 3V14M4 3V14M-6.4 18.4H6.4', dark(c, 0.5), 0.8) +
    shape(soft('-11,-3 11,-3 11.6,0 11,3 -11,3 -11.6,0'), '#5a6a5c') +
    line('M-6-3V3M6-3V3', '#2a3038', 1.2)
  const soldier = (x: number, y: number, h: number, from: number, arms: [Limb, Limb], look: Partial<Look>) =>
    figure(
      x,
      y,
      h,
      {
        arms,
        legs: [
          [-7, -3],
          [8, 3],
        ],
      },
      {
        lamp: { from: [from, -0.4], rim: '#8ae0ff', shade: '#0a1230', edge: 1, depth: 0.6 },
        view: 'back',
        top: '#5a6a58',
        legs: '#52624f',
        shoes: '#1c2030',
        bulk: 1.1,
        waist: 1.1,
        behind: pack('#4a5a4c'),
        ...look,
      },
    )
  // The two next to us stand against the light.
  const near = { top: '#3e4c58', behind: pack('#34424c') }
  const cap = (c: string) =>
    shape(soft('-6.2,-0.6! -6.2,-5 -3.6,-9 0,-9.8 3.6,-9 6.2,-5 6.2,-0.6! 0,0.6'), c) +
    shape('M-2.4 0Q0-3 2.4 0Z', '#4a3428')
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#28304e'], [1, '#141a34'])) +
    // Concrete ribs, pipes, red lamps.
    many(6, i =>
      rect(
        i * 192 - 20,
        0,
        46,
        420,
        linear(i * 192 - 20, 0, i * 192 + 26, 0, [0, '#4c5678'], [1, '#2a3252']),
      ),
    ) +
    many(3, i => line(`M0 ${40 + i * 17}H960`, ['#5a6486', '#7a4a4a', '#44507a'][i]!, 9)) +
    many(
      2,
      i => glow(i ? 858 : 102, 120, 110, '#ff3a3a', 0.8) + oval(i ? 858 : 102, 120, 13, 13, '#ffb0a0'),
    ) +
    glow(cx, cy, 420, '#3a9cff', 0.8) +
    pool +
    ring +
    // The ramp: a grating between rails with warning stripes.
    shape(
      'M376 392H584L790 560H170Z',
      linear(0, 392, 0, 540, [0, '#bfeaff'], [0.25, '#5a7ab0'], [1, '#2a3458']),
    ) +
    many(12, i =>
      line(
        `M${376 - (i / 11) ** 1.6 * 196} ${393 + (i / 11) ** 1.6 * 160}H${584 + (i / 11) ** 1.6 * 196}`,
        '#1c2446',
        2 + i * 0.3,
      ),
    ) +
    many(9, i => line(`M${396 + i * 21} 392L${232 + i * 62} 560`, '#1c2446', 1.6, 'opacity=".7"')) +
    many(
      2,
      i =>
        line(i ? 'M590 392L800 560' : 'M370 392L160 560', '#ffc43a', 15) +
        dashes(i ? 'M590 392L800 560' : 'M370 392L160 560', '#241c34', 15, '13 13'),
    ) +
    soldier(
      452,
      452,
      262,
      0,
      [
        [-18, -8],
        [66, 134, 0.8, 0.7],
      ],
      { hat: cap('#5a6a5c') },
    ) +
    // His hand is gone; rings run from the place.
    oval(517, 248, 19, 18, '#a8ecff') +
    many(
      4,
      i =>
        `<ellipse cx="517" cy="248" rx="${19 + i * 11}" ry="${18 + i * 10}" fill="none" stroke="#ffffff" stroke-width="${4 - i * 0.8}" opacity="${0.95 - i * 0.2}"/>`,
    ) +
    glow(517, 248, 60, '#ffffff', 0.7) +
    soldier(
      602,
      506,
      300,
      -0.7,
      [
        [-14, 10],
        [16, -12],
      ],
      { hair: '#e0b060', style: 'bob', bulk: 0.98 },
    ) +
    soldier(
      186,
      566,
      600,
      0.9,
      [
        [-20, 10],
        [24, -20],
      ],
      {
        ...near,
        bust: true,
        on: 'hips',
        hair: '#6a4a34',
        hat:
          shape(soft('-6.6,-3 -6.2,-8.6 0,-11 6.2,-8.6 6.6,-3'), '#4c5c5c') +
          shape(soft('-11,-1.4 -6,-4 0,-3.4 6,-4 11,-1.4 6,1 0,1.6 -6,1'), '#566868'),
      },
    ) +
    soldier(
      776,
      580,
      620,
      -0.9,
      [
        [-20, 10],
        [22, 162, 1, 0.9],
      ],
      {
        ...near,
        bust: true,
        on: 'hips',
        style: 'bald',
        skin: '#8a5a40',
        bulk: 1.24,
        // A long staff with a head like a closed bud.
        hold: [
          '',
          line('M0-46V60', '#5a5044', 2) +
            line('M-.5-46V60', '#c8b890', 0.6) +
            round(
              water,
              1,
              shape(soft('0,-62 2.6,-58 3.4,-50 1.4,-42 -1.4,-42 -3.4,-50 -2.6,-58'), '#b8a070'),
            ) +
            line('M0-61V-44', '#5a4a34', 0.5),
        ],
      },
    ) +
    vignette(0.45, '#060a20')
  )
}
