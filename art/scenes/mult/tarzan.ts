/*
 * Composes a jungle picture as one SVG string, built round the path of a sloping branch. The path
 * and its widths yield the bark band and also a list of points along its upper edge, from which
 * moss cushions and hanging beards are placed. Man, moss spray and shadow are set by fixed
 * coordinates that fit this slope, so a change to the path means adjusting them too. The return
 * goes from hazy distance to dark leaves close to the eye.
 */
import { type Act, type Lamp, lit } from '../actors.ts'
import { figure } from '../figure.ts'
import { limb, shag } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  beam,
  blur,
  dark,
  fog,
  foliage,
  frond,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { sample, scatter } from '../toon.ts'

/**
 * The first light serves the bodies, the branch and the man; the second, in nearly the same
 * colours, only models the gorilla's face.
 */
const shaft: Lamp = { from: [0.6, -0.8], rim: '#f4ffb0', shade: '#0c2a34', edge: 1, depth: 0.6 },
  form: Glow = { from: 310, sun: '#f4ffb0', shade: '#0c2430', lit: 0.45, dim: 0.8 }

/** High in the jungle a long-haired man in a loincloth surfs barefoot down a giant mossy branch; beside him a young gorilla swings along on a vine and tries to keep up. */
export default function surfingTheCanopy(): string {
  // ---- trunks in green haze, nearer ones darker ----
  const trunk = (x: number, w: number, lean: number, c: string) =>
    shape(
      soft(
        `${x - w},${H + 20}! ${x - w * 0.7 + lean * 0.5},270 ${x - w * 0.8 + lean},-20! ${x + w * 0.8 + lean},-20! ${x + w * 0.6 + lean * 0.5},270 ${x + w},${H + 20}!`,
      ),
      linear(x - w, 0, x + w, 0, [0, dark(c, 0.25)], [0.6, c], [1, light(c, 0.22)]),
    )
  // The control point hangs sag below the midpoint of the two ends, and the curve itself comes
  // down by half of that. From 250,-10 to 420,190 with sag 120, its middle is at y 150 instead of
  // 90.
  const liana = (x: number, y: number, to: number, ty: number, sag: number, c: string, w = 5) =>
    line(`M${x} ${y}Q${(x + to) / 2} ${(y + ty) / 2 + sag} ${to} ${ty}`, c, w)
  // Depth comes from the order: pale trunks and leaves, then fog over them, then darker trunks
  // that the fog does not veil.
  const backdrop =
    rect(
      0,
      0,
      W,
      H,
      radial(690, 90, 720, [0, '#f8ffc0'], [0.3, '#a8dc7a'], [0.65, '#3f9a6a'], [1, '#12504c']),
    ) +
    [
      [90, 34, 20],
      [270, 22, -10],
      [430, 30, 24],
      [590, 18, -14],
      [770, 28, 16],
      [900, 36, -30],
    ]
      .map(([x, w, l]) => trunk(x!, w!, l!, '#8ccc88'))
      .join('') +
    many(14, i => foliage(i * 76, 18 + (i % 4) * 16, 70, 42, '#7ac070', i, 1)) +
    fog(330, 130, '#d4f4a0', 0.4, 5) +
    [
      [30, 46, -30],
      [344, 30, 30],
      [850, 50, 40],
    ]
      .map(([x, w, l]) => trunk(x!, w!, l!, '#4a8a5c'))
      .join('') +
    many(12, i => foliage(i * 90, 470 + (i % 3) * 30, 88, 54, '#3f8a56', i + 20, 1)) +
    liana(250, -10, 420, 190, 120, '#4a8a5a') +
    liana(560, -10, 860, 40, 190, '#4a8a5a', 6)

  // ---- the branch: bark below, a pelt of moss above, a polished track in the middle ----
  const way = points('-80,76 110,150 300,290 470,374 660,410 830,396 1040,330'),
    widths = [54, 66, 84, 100, 120, 146, 180],
    band = ribbon(way, widths, 46),
    upper = sample(way, 60),
    bark = '#8a6240'
  // Walks along the 60 samples and gives, for each, the point on the upper edge and half the width
  // there.
  const mossEdge = upper.map(([x, y], i) => {
    // The neighbours give the direction of the branch, clamped so that the ends use themselves.
    // Seven widths leave six gaps, so u runs from 0 to 6, j picks the gap and the rest blends
    // within it. At the last sample u is 6 and the cap of 5 keeps j + 1 inside the list: 146 + 34,
    // halved, is 90.
    const [px, py] = upper[Math.min(59, i + 1)]!,
      [qx, qy] = upper[Math.max(0, i - 1)]!,
      l = Math.hypot(px - qx, py - qy),
      u = (i / 59) * 6,
      j = Math.min(5, Math.floor(u)),
      w = (widths[j]! + (widths[j + 1]! - widths[j]!) * (u - j)) / 2
    // Turns the direction by a quarter so that a branch running right is shifted up, by half its
    // width. The opposite signs would put the moss on the underside.
    return [x + ((py - qy) / l) * w, y - ((px - qx) / l) * w, w] as const
  })
  const branch =
    lit(
      shaft,
      4,
      rough(
        { grain: [120, 22], height: 0.9, from: 300, seed: 3 },
        shape(band, linear(300, 240, 260, 420, [0, light(bark, 0.15)], [1, '#3a2a3c'])),
      ),
    ) +
    // Cushions of moss hang over the edge and trail down in beards.
    lit(
      shaft,
      2.4,
      scatter(4, 150, (q, i) => {
        // The index wraps after 60, so the cushions go round the edge more than once. Their size
        // follows the local half width, which makes the moss coarser where the branch is thick.
        const [x, y, w] = mossEdge[i % 60]!,
          s = w * (0.18 + q() * 0.24),
          d = q() * w * 0.5
        // d sinks the cushion from the edge into the bark, and the last factor falls from 1 at the
        // edge to about a half at the deepest, so the lightest greens stay on top.
        return oval(x - d * 0.5, y + d, s * 1.5, s, mix('#4a9a3a', '#b4d84a', q() * (1 - d / w)))
      }),
    ) +
    mossEdge
      .filter((_, i) => i % 3 === 1)
      .map(([x, y, w], i) =>
        many(4, k => {
          // Every third edge point carries a beard, and i counts these chosen points, not the
          // original samples. The remainders vary length and sway without random draws: i 2 and k
          // 1 give 19 % 9, which is 1, so 7 is added to the length.
          const [px, l, sway] = [x - 16 + k * 10, w * 0.7 + ((i * 7 + k * 5) % 9) * 7, ((i + k) % 3) * 5 - 5]
          // Starts 0.6 of the half width below the edge, so its root lies on the branch, and each
          // further thread is thinner by 0.7.
          return line(
            `M${px} ${y + w * 0.6}q${sway} ${l * 0.5} ${sway * 0.4} ${l}`,
            ['#7ab83e', '#4a8f3c', '#a4cc4a'][k % 3]!,
            4.4 - k * 0.7,
          )
        }),
      )
      .join('')

  // ---- the man: weight on bent knees, arms wide, ropes of hair behind him ----
  const skin = '#d8946a',
    locks = ['#5a3426', '#7a4a30', '#452420'],
    mane =
      shape(soft('-6,-1 -5,-7 0,-9 5,-7 6,-1 5,5 1,7 -4,6'), '#5a3426') +
      many(17, i => {
        // The roots run round the head from just past the top, at 1.7 radians, down the left side
        // to 3.62; the minus before the sine turns y upwards.
        const a = 1.7 + i * 0.12,
          l = 16 + ((i * 5) % 7) * 1.9,
          [x, y] = [Math.cos(a) * 4.6, -Math.sin(a) * 5]
        // Each lock streams to the left, up the slope he came down. The first ends 9 above its
        // root and the last 5.4 below, so the mane fans out while the widths taper.
        return limb(
          `${x.toFixed(1)},${y.toFixed(1)} ${(x - l * 0.5).toFixed(1)},${(y - 4 + i * 0.3).toFixed(1)} ${(x - l).toFixed(1)},${(y - 9 + i * 0.9 + ((i * 3) % 4)).toFixed(1)}`,
          [3, 2.5, 1.1],
          locks[i % 3]!,
        )
      }),
    // Shoulder blades, spine, and the loincloth that flaps behind.
    back =
      line('M-.6 6Q.4 16-.2 27M-5.4 6Q-3 8-4.6 13M5 6Q2.4 8 4.4 13', '#8a4a3c', 0.7, 'opacity=".55"') +
      shape(soft('-7,25 0,26.4 7,25 8,31 10,41! 5,39 2,44! -3,39 -10,42! -14,36! -8.6,31'), '#9a5c2e') +
      line('M-3 29Q-5 34-9 37M3 29Q3 36 2 41M-7.2 26.6Q0 28.4 7.2 26.6', '#5a3020', 0.6, 'opacity=".8"')
  const stance: Act = {
    lean: 8,
    nod: 6,
    flat: true,
    arms: [
      [-104, -128],
      [84, 112],
    ],
    legs: [
      [-64, 14],
      [60, 2],
    ],
  }
  // The turn of 17 degrees tilts the whole pose downhill, so the slope is set here and the stance
  // stays untouched. Body, legs and shoes get the skin colour; the loincloth comes from the
  // drawing passed as chest.
  const man = group(
    'translate(428 316) rotate(17)',
    figure(0, 0, 312, stance, {
      view: 'back',
      lamp: shaft,
      skin,
      hair: '#5a3426',
      style: 'short',
      top: skin,
      legs: skin,
      bare: true,
      skirt: [skin, 3, 7],
      shoes: skin,
      bulk: 1.05,
      waist: 0.8,
      hat: mane,
      chest: back,
    }),
  )
  // Moss sprays up behind his heels.
  const spray = scatter(9, 80, q => {
    // t is the distance back up the branch from the heels, a the height of the throw.
    const t = q(),
      a = q()
    // The sine is near zero at both ends of the trail and 1 in the middle, so the moss flies in an
    // arc. With t 0.5 and a 1 a speck lies at 293,192, about 72 above the line of the branch.
    return oval(
      388 - t * 190,
      312 - t * 96 - a * 60 * Math.sin(t * 3.1) - a * 12,
      2 + q() * 5,
      1.6 + q() * 3.4,
      mix('#4a9a3a', '#d0ec6a', q()),
    )
  })

  // ---- the gorilla, one arm on the vine, feet in the air ----
  const fur = '#3a3a54'
  // The vine is first, so the hand closes over its lower end; the upper end leaves the picture.
  // Three limbs come before the trunk, which hides their joints, and the outstretched arm comes
  // after it.
  const gorilla = group(
    'translate(742 214) rotate(-14)',
    line('M-4-260Q10-120 16-92', '#5a8a4a', 7),
    lit(
      shaft,
      2.6,
      limb('18,-18 34,-56 16,-96', [34, 28, 20], fur),
      limb('14,50 50,62 74,40', [30, 24, 18], fur),
      limb('-10,52 12,84 44,84', [32, 26, 20], fur),
      shape(shag('-28,-24 8,-36 36,-18 40,24 24,60 -12,64 -34,34 -38,0', 5, 70, 0.6), fur),
      limb('-22,-10 -62,10 -86,-14', [32, 26, 20], fur),
      shape(shag('-34,-34 -34,-66 -14,-84 12,-80 24,-58 18,-32 -8,-22', 4, 54, 0.3), fur),
      oval(82, 36, 11, 9, '#6a6078'),
      oval(50, 84, 12, 8, '#6a6078'),
      oval(-90, -20, 11, 11, '#6a6078'),
      oval(15, -98, 12, 12, '#6a6078'),
    ),
    round(
      form,
      4,
      shape(soft('-34,-52 -24,-66 -12,-58 0,-66 8,-52 6,-36 -8,-26 -28,-30 -40,-40'), '#8a7a90'),
    ),
    oval(-20, -53, 5, 5.6, '#ffffff') +
      oval(-3, -54, 5, 5.6, '#ffffff') +
      oval(-22, -52, 2.6, 3, '#1a1024') +
      oval(-5, -53, 2.6, 3, '#1a1024'),
    oval(-18, -43, 2, 1.4, '#2a1a30') + oval(-11, -43, 2, 1.4, '#2a1a30'),
    shape(soft('-30,-37! -16,-34 0,-38! -8,-27 -22,-28'), '#5a1c30'),
    shape('M-28-36Q-16-33-2-37L-4-34Q-16-30-26-33Z', '#fff6e8'),
  )

  const leaf = (x: number, y: number, l: number, a: number, c: string) => frond(x, y, l, a, c, 17)
  // The gorilla is painted before the branch and so flies beyond it. The blurred oval at the man's
  // feet must come between moss and man to read as his shadow.
  return (
    backdrop +
    beam([690, -60], [330, 420], 70, 210, '#fbffc8', 0.6, 12) +
    beam([780, -60], [610, 480], 60, 170, '#fbffc8', 0.5, 12) +
    beam([560, -60], [90, 330], 40, 130, '#fbffc8', 0.4, 12) +
    gorilla +
    branch +
    spray +
    blur(6, oval(424, 330, 100, 9, '#12301c', 'opacity=".6" transform="rotate(24 424 330)"')) +
    man +
    // Wind past his ears.
    line(
      'M250 150Q300 130 352 150M210 196Q270 186 316 206M560 236Q610 262 664 268M540 92Q590 92 640 116',
      '#f8ffd8',
      3,
      'opacity=".6"',
    ) +
    scatter(12, 24, q =>
      group(
        `translate(${(q() * W).toFixed(0)} ${(q() * 420).toFixed(0)}) rotate(${(q() * 180).toFixed(0)})`,
        shape(
          'M-10 0Q0-7 10 0Q0 7-10 0Z',
          ['#d8f06a', '#7ac04a', '#ffd05a'][Math.floor(q() * 3)]!,
          'opacity=".9"',
        ),
      ),
    ) +
    glow(700, 40, 300, '#fbffd0', 0.6) +
    // Leaves so near that they are only dark shapes.
    blur(
      2.4,
      leaf(-30, 530, 300, -32, '#0f4038') +
        leaf(990, 560, 330, 212, '#0f4038') +
        leaf(100, 590, 240, -66, '#0c342f') +
        leaf(990, -10, 230, 146, '#14503e') +
        leaf(-20, -20, 220, 36, '#14503e'),
    ) +
    vignette(0.45, '#04201f')
  )
}
