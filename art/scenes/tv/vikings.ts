import { sample } from '../../people/draw.ts'
import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blob,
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
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** Out of white sea mist glides a longship, its dragon's head high above the water, painted shields along the side; the man at the bow watches two ravens. */
export default function longshipInTheMist(): string {
  const r = dice(793),
    lamp: Lamp = { from: [-0.62, -0.78], rim: '#fff6dc', shade: '#142430', depth: 0.5, fine: 0.8 },
    oak = '#7a4a34'
  // Edges of the hull, from the stem on the left to the stern beyond the right edge.
  const gunwale = points('286,214 322,286 408,318 560,330 760,328 1000,306'),
    keel = points('262,226 276,330 330,420 440,462 640,476 1000,470'),
    top = sample(gunwale, 40),
    low = sample(keel, 40),
    at = (t: number, v: number): Pt => {
      const i = Math.min(38.99, t * 39),
        k = Math.floor(i),
        m = i - k
      const on = (p: Pt[]) => [0, 1].map(c => p[k]![c]! + (p[k + 1]![c]! - p[k]![c]!) * m) as [number, number]
      const [a, b] = [on(top), on(low)]
      return [a[0] + (b[0] - a[0]) * v, a[1] + (b[1] - a[1]) * v]
    },
    plank = (v: number) =>
      sample(
        Array.from({ length: 12 }, (_, i) => at(i / 11, v)),
        24,
      )
  const hull = blob([...top, ...low.toReversed()])
  const hues = ['#c83a34', '#e8b04a', '#3f7a86', '#f0e4cc', '#4a5a44']
  const shield = (x: number, y: number, s: number, i: number) => {
    const [a, b] = [hues[i % 5]!, hues[(i * 2 + 3) % 5]!]
    return group(
      `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${(s * 0.94).toFixed(2)} ${s.toFixed(2)})`,
      lit(
        lamp,
        1.4,
        oval(0, 0, 33, 33, '#4a3028'),
        oval(0, 0, 29, 29, a),
        i % 3 === 0
          ? shape('M0 0L0-29A29 29 0 0 1 29 0ZM0 0L0 29A29 29 0 0 1-29 0Z', b)
          : i % 3 === 1
            ? many(4, k =>
                shape(
                  `M0 0L${Math.cos(k * 1.571) * 29} ${Math.sin(k * 1.571) * 29}A29 29 0 0 1 ${Math.cos(k * 1.571 + 0.785) * 29} ${Math.sin(k * 1.571 + 0.785) * 29}Z`,
                  b,
                ),
              )
            : oval(0, 0, 18, 18, b),
      ),
      oval(0, 0, 9, 9, '#5a6a74'),
      oval(-2, -3, 5, 4, '#e0eaf0'),
      many(10, k => oval(Math.cos(k * 0.628) * 30.6, Math.sin(k * 0.628) * 30.6, 1.5, 1.5, '#e8d8a0')),
    )
  }
  // The stem curls up into a neck of scales and an open mouth.
  const neck = points('296,256 270,214 264,166 286,112 268,72 226,66')
  const dragon = lit(
    lamp,
    2.2,
    many(9, i => {
      const [x, y] = sample(neck, 12)[i + 1]!
      return shape(`M${x + 12} ${y - 8}L${x + 40} ${y - 16}L${x + 16} ${y + 14}Z`, '#a83a30')
    }),
    shape(
      ribbon(neck, [58, 44, 38, 34, 36, 34], 26),
      linear(240, 0, 316, 0, [0, '#b8784a'], [0.5, oak], [1, '#4a2a26']),
    ),
    shape('M262 48L300 14L290 52ZM252 44L272 6L270 48Z', '#a83a30'),
    shape(soft('286,60 270,40 240,38 204,46 168,42 152,52! 156,64 190,70 222,78 256,92 284,88'), '#a8683e'),
    shape(soft('262,86 230,84 196,92 164,88! 172,102 206,110 246,110 272,102'), '#8a5034'),
    shape('M164 66L168 78L176 68L184 80L192 70L200 82L208 74L216 84L222 76Z', '#fff3dc'),
    shape('M170 90L176 80L182 92L190 82L198 92L206 82L212 90Z', '#fff3dc'),
    shape(soft('196,86 166,82 140,92! 168,92 196,94'), '#c83a34'),
  )
  const raven = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      shape(soft('-34,2! -26,-7 -12,-8 14,-4 44,2! 52,10! 30,8 4,10 -16,8'), '#1a222c'),
      shape('M-6-4C-2-30 14-52 40-66L36-52L46-54L36-42L46-42L32-30L40-28C26-16 20-8 18 0Z', '#1a222c'),
      shape('M0-4C-14-26-10-46-2-62L0-48L10-54L8-40L16-42L12-26C12-14 12-8 12-2Z', '#3a4854'),
      oval(-22, -3, 1.6, 1.6, '#e8f0f0'),
    )
  const ghost = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape(
        soft(
          '-120,-34! -116,-64 -126,-80! -104,-74 -104,-40 -60,-14 0,-8 70,-14 108,-40 112,-78! 120,-40 90,8 0,20 -90,8',
        ),
        c,
      ),
      rect(-3, -170, 6, 160, c),
      shape(soft('-76,-160! 76,-160! 84,-100 70,-46! 0,-36 -70,-46! -84,-100'), c),
    )
  return (
    sky([0, '#b8ccc8'], [0.35, '#dce6da'], [0.6, '#f8f4e0'], [1, '#a8c0bc']) +
    glow(170, 130, 400, '#fffbe8', 1) +
    oval(170, 128, 42, 42, '#fffef4') +
    // Cliffs and two more ships, hardly more than shadows.
    shape(
      soft('600,300! 640,180 700,150 730,90 800,70 850,110 920,60 980,80! 980,330! 600,330!'),
      linear(0, 60, 0, 320, [0, '#94aeac'], [1, '#d0dcd2']),
    ) +
    shape(soft('760,330! 800,230 860,200 980,170! 980,330!'), '#8aa6a4', 'opacity=".6"') +
    fog(290, 120, '#f4f4e6', 0.75) +
    ghost(92, 322, 0.66, '#b4c8c4') +
    ghost(470, 316, 0.5, '#c4d4ce') +
    fog(330, 70, '#f8f6ea', 0.6, 6) +
    rect(0, 340, 960, 210, linear(0, 340, 0, 540, [0, '#d4e2da'], [0.35, '#8fb0ae'], [1, '#3a6068'])) +
    many(120, () => {
      const t = r() ** 1.4,
        w = 12 + t * 50
      return oval(
        r() * 960,
        350 + t * 186,
        w,
        1 + t * 2.6,
        r() < 0.55 ? '#f4f8ee' : '#4a7478',
        `opacity="${(0.2 + r() * 0.4).toFixed(2)}"`,
      )
    }) +
    // Sail, mast and ropes.
    lit(lamp, 2, shape(ribbon(points('690,340 694,120 696,-20'), [20, 16, 14], 6), '#6a4434')) +
    (() => {
      const sail = soft('452,-20! 960,-20! 1000,80 960,236! 830,214 700,232 560,212 470,232! 430,110')
      return (
        shape(sail, linear(440, 0, 960, 0, [0, '#fff3da'], [0.5, '#e8d0b0'], [1, '#b89a8a'])) +
        clip(
          sail,
          many(6, i =>
            shape(
              soft(
                `${476 + i * 92},-30! ${522 + i * 92},-30! ${534 + i * 92},110 ${520 + i * 92},250! ${474 + i * 92},250! ${484 + i * 92},110`,
              ),
              '#b83a34',
            ),
          ),
          shape(soft('440,190 700,214 980,190 980,250 440,250'), '#4a2030', 'opacity=".3"'),
        ) +
        line('M470 232L430 322M960 236L990 320M452-20L296 220M700 232L690 334', '#5a4438', 3)
      )
    })() +
    // Crew behind the shields, oars.
    [470, 556, 640, 770, 850, 926]
      .map((x, i) =>
        actor(x, 410, 196 + i * 4, pose(8, [30, 70], [40, 80], [0, 0], [0, 0]), {
          view: 'side',
          flip: true,
          on: 'feet',
          lamp,
          hair: ['#a85a30', '#5a3a28', '#c8a060'][i % 3]!,
          style: i % 2 ? 'long' : 'short',
          mood: 'none',
          top: ['#5a6a5a', '#6a4a44', '#4a5a74'][i % 3]!,
          legs: '#3a3030',
          hat: i % 2 ? '' : shape(soft('-6.8,-1.6 -7,-7 0,-11.6 7,-7 6.8,-1.6 0,-3.4'), '#94a4ac'),
        }),
      )
      .join('') +
    dragon +
    oval(246, 54, 7, 5, '#ffcf4a') +
    oval(244, 54, 2.4, 4.4, '#2a1418') +
    line('M236 44Q248 38 262 46M160 52H172M274 96Q262 130 272 160Q256 190 270 226', '#3a1c20', 3) +
    many(10, i => {
      const [x, y] = sample(neck, 22)[i + 6]!
      return line(`M${x - 10} ${y + 3}q9 7 18 0`, '#3a1c20', 2, 'opacity=".6"')
    }) +
    // The leader stands in the bow, one hand on the dragon's neck.
    actor(384, 338, 262, pose(-2, [66, 108, 1, 1], [16, 34], [-12, -4], [16, 2], -8), {
      view: 'side',
      flip: true,
      lamp,
      skin: '#e0b090',
      hair: '#6a4a34',
      style: 'bald',
      mood: 'calm',
      top: '#3a4a5a',
      legs: '#4a3a34',
      shoes: '#2a1c1c',
      bulk: 1.12,
      skirt: ['#3a4a5a', 14, 8, -1],
      behind:
        shape(soft('3,-2 -3,-3 -8,4 -12,30 -17,58! -6,60 2,50 4,20'), '#6a5a50') +
        shape(soft('4,-3 -3,-5 -9,0 -10,8 -4,9 4,6'), '#b8a48c'),
      chest: line('M-5 24H5.4', '#2a1c1c', 2) + line('M4 4L-5 22', '#8a5a3a', 1.6),
      // Shaved sides, a braided crest down the neck, a long beard.
      hat:
        shape(soft('5,-5 3,-9 -1,-10.4 -6,-8 -7.4,-4! -4,-5.6 0,-6.6 3,-5.6'), '#6a4a34') +
        many(7, i =>
          oval(-6.6 - i * 0.65, -4.6 + i * 2.7, 1.9 - i * 0.08, 1.8, i % 2 ? '#8a6444' : '#5a3c2c'),
        ) +
        shape(soft('6.4,3.2 4,2.6 1,3.4 -2,2 -3.4,5 0,8.4 3.4,14 5.4,16! 7,9 7,5.4'), '#7a5238') +
        line('M4 5.4L6.4 4.8', '#3a2420', 0.6) +
        line('M-4-1.4Q-2 0-3.4 2', '#24405a', 0.7),
    }) +
    lit(lamp, 2, shape(hull, linear(0, 230, 0, 480, [0, '#b87a4a'], [0.45, oak], [1, '#3a2228']))) +
    clip(
      hull,
      many(
        6,
        i =>
          line(
            `M${plank(0.16 + i * 0.15)
              .map(p => `${p[0].toFixed(0)} ${p[1].toFixed(0)}`)
              .join('L')}`,
            i % 2 ? '#3a2028' : '#4a2a2c',
            3.4,
          ) +
          line(
            `M${plank(0.185 + i * 0.15)
              .map(p => `${p[0].toFixed(0)} ${p[1].toFixed(0)}`)
              .join('L')}`,
            '#d89a64',
            1.3,
            'opacity=".7"',
          ),
      ),
      many(70, i => {
        const [x, y] = at((i % 14) / 14 + 0.02, 0.22 + Math.floor(i / 14) * 0.15)
        return oval(x, y, 2, 2, '#2a1820')
      }),
    ) +
    line(`M${top.map(p => `${p[0].toFixed(0)} ${p[1].toFixed(0)}`).join('L')}`, '#d8a068', 9) +
    many(7, i => {
      const [x, y] = at(0.33 + i * 0.1, 0.16)
      return shield(x, y, 0.98 + i * 0.05, i)
    }) +
    many(6, i => {
      const [x, y] = at(0.38 + i * 0.1, 0.5)
      return (
        line(`M${x} ${y}L${x - 66} ${y + 116}`, '#a87a50', 6.5) +
        shape(
          soft(`${x - 62},${y + 104} ${x - 52},${y + 110} ${x - 76},${y + 152} ${x - 92},${y + 148}`),
          '#c89a68',
        )
      )
    }) +
    raven(330, 60, 0.82, -6) +
    raven(70, 216, 0.9, 8) +
    // Bow wave and the mist that closes in front.
    shape(
      soft('250,440 300,408 350,440 450,470 640,482 980,474 980,500 640,504 420,500 300,474'),
      '#f8fbf4',
      'opacity=".9"',
    ) +
    many(60, () =>
      oval(290 + r() * 120 - r() * 60, 430 + r() * 50, 2 + r() * 5, 2 + r() * 3, '#ffffff', 'opacity=".85"'),
    ) +
    fog(520, 90, '#f4f6ec', 0.55, 4) +
    blur(20, oval(840, 500, 260, 40, '#f8f8ee', 'opacity=".6"')) +
    vignette(0.35, '#1c3a44')
  )
}
