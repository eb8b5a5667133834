/*
 * Draws a snowy night street as one string of vector markup, built from fragments that are joined
 * with plus signs. World points go through a single camera that turns them into screen pixels,
 * while the house, the boy, the bell and the steam are set directly in pixels. Fragments are first
 * made as constants (house, street, ground, engine, headlight, figures) and only placed in the
 * final return, where later text covers earlier text. The screen position of the boiler's face is
 * shared by the headlight, the beam and the closing darkness, so these three follow the engine.
 */
import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { limb } from '../folk.ts'
import { haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  pine,
  points,
  radial,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'
import { blend, patchy } from '../surface.ts'
import { sample, scatter, snow, spark } from '../toon.ts'
import { barrel, drivingWheel } from '../train.ts'

/**
 * The direction has length one (0.8 and 0.6) and points right and up, since y grows downwards on
 * screen. That is the side of the headlight as seen by the boy, so his warm rim falls there.
 * Chimney and domes copy this object but swap in a cool rim from the upper left.
 */
const lamp: Lamp = { from: [0.8, -0.6], rim: '#ffe4a0', shade: '#0a1030', edge: 1, depth: 0.6 }

/** Midnight on Christmas Eve: a huge steam engine has stopped beside a snowed-up house, and in the light of its lamp stands a small boy in dressing gown and slippers; a silver bell lies in the snow. */
export default function trainInTheStreet(): string {
  // World y grows upwards and z away from the eye. T moves rails, train and guard together, but
  // the steam paths and the boy are in pixels and stay put, so a new camera angle or T needs those
  // paths redrawn to meet the chimney. The cast in at lets its result be spread as two arguments.
  const cam = camera({
      eye: [0, 1, 0],
      turn: 24,
      tilt: -4,
      zoom: 0.82,
      shades: { left: 0.04, front: -0.2, top: 0.4 },
    }),
    T = 4, // the middle of the track
    at = (x: number, y: number, z: number) => cam.at(x, y, z) as [number, number]

  // ---- his own home: lights along the eaves, a wreath on the door, a tree behind the pane ----
  const wood = '#2f4f94',
    pane = (x: number, y: number, w: number, h: number, art = '') =>
      glow(x + w / 2, y + h / 2, w * 1.7, '#ffb84a', 0.7) +
      rect(x - 5, y - 5, w + 10, h + 10, '#e8f0ff') +
      rect(x, y, w, h, linear(0, y, 0, y + h, [0, '#ffe9a0'], [1, '#ffb24a'])) +
      art +
      line(`M${x + w / 2} ${y}v${h}M${x} ${y + h * 0.42}h${w}`, '#e8f0ff', 3) +
      shape(
        soft(
          `${x - 9},${y + h + 8}! ${x - 4},${y + h - 2} ${x + w / 2},${y + h - 5} ${x + w + 4},${y + h - 2} ${x + w + 9},${y + h + 8}!`,
        ),
        '#f4f9ff',
      ),
    icicles = (x: number, y: number, w: number, lean: number) =>
      shape(
        many(
          Math.floor(w / 9),
          i => `M${x + i * 9} ${y + i * 9 * lean}l3.4 ${9 + ((i * 7) % 5) * 3}l3.6-${9 + ((i * 7) % 5) * 3}Z`,
        ),
        '#dcecff',
        'opacity=".9"',
      ),
    bulbs = (ax: number, ay: number, bx: number, by: number, n: number) =>
      many(n, i => {
        // The half step keeps bulbs off both ends of the string: with n = 9, t runs from 0.056 to
        // 0.944. Four colours repeat, so the ninth bulb is red again like the first.
        const t = (i + 0.5) / n,
          [x, y] = [ax + (bx - ax) * t, ay + (by - ay) * t + Math.abs(Math.sin(t * n * 1.57)) * 5],
          c = ['#ff5a4a', '#ffd04a', '#5ae08a', '#5ac8ff'][i % 4]!
        // The halo goes first, so the paler bulb stays crisp on top of it.
        return glow(x, y, 15, c, 0.9) + oval(x, y, 3.6, 4.6, light(c, 0.4))
      }),
    home =
      rect(160, 96, 24, 60, '#7a4a5a') +
      many(5, i => line(`M160 ${104 + i * 11}h24`, '#4a2c48', 2)) +
      round(
        { from: 300, sun: '#ffffff', shade: '#6a8cd0', lit: 0.5, dim: 0.5 },
        3,
        rect(154, 88, 36, 14, '#f4f9ff', 'rx="6"'),
      ) +
      // Gable with boards, its roof under a thick quilt of snow.
      shape(
        'M-20 176L98 92L226 190V352H-20Z',
        linear(0, 92, 0, 352, [0, light(wood, 0.08)], [1, dark(wood, 0.3)]),
      ) +
      clip(
        'M-20 176L98 92L226 190V352H-20Z',
        line(
          many(16, i => `M-20 ${112 + i * 16}H226`),
          dark(wood, 0.4),
          2,
          'opacity=".6"',
        ),
      ) +
      oval(98, 142, 15, 15, '#e8f0ff') +
      oval(98, 142, 10.5, 10.5, '#ffd27a') +
      line('M98 131v22M87 142h22', '#e8f0ff', 2.4) +
      icicles(112, 122, 118, 0.76) +
      round(
        { from: 300, sun: '#ffffff', shade: '#5a7cc8', lit: 0.6, dim: 0.7 },
        6,
        shape(
          soft(
            '-40,190! -40,156 20,112 80,70 98,64 118,70 180,118 240,168 250,186 240,202 224,200 160,146 98,104 40,146 -20,190!',
          ),
          '#eaf2ff',
        ),
      ) +
      bulbs(104, 112, 232, 208, 9) +
      pane(
        24,
        200,
        62,
        66,
        // The Christmas tree.
        shape('M55 206L74 264H36Z', '#2f7a5a') +
          many(7, i =>
            oval(45 + ((i * 11) % 22), 226 + i * 5, 2.6, 2.6, ['#ff5a4a', '#fff4b0', '#5ac8ff'][i % 3]!),
          ) +
          spark(55, 207, 8, '#fffbe0'),
      ) +
      // Porch: steps, posts, a door with a wreath.
      rect(134, 222, 50, 118, '#a8323a') +
      rect(141, 230, 36, 40, '#ffcf70') +
      line('M159 230v40M141 250h36', '#a8323a', 3) +
      oval(174, 292, 3, 3, '#ffe49a') +
      many(14, i =>
        oval(
          159 + Math.cos(i * 0.449) * 12,
          284 + Math.sin(i * 0.449) * 12,
          5.4,
          5,
          i % 2 ? '#3f9a5a' : '#2a7a4a',
        ),
      ) +
      shape(soft('159,296! 148,300 150,310 158,302! 168,310 170,300'), '#ff5a4a') +
      line('M118 214V344M202 214V344', '#e8f0ff', 7) +
      line('M118 306H134M184 306H202M118 340H134M184 340H202M126 306V340M193 306V340', '#e8f0ff', 3.4) +
      round(
        { from: 300, sun: '#ffffff', shade: '#5a7cc8', lit: 0.6, dim: 0.6 },
        4,
        shape(soft('98,216! 104,200 160,190 216,200 222,216! 190,212 130,212'), '#eaf2ff'),
      ) +
      icicles(106, 213, 108, 0)
  // Painted from back to front. The pines get their height from cam.size at their own depth, so
  // the one at z 16 comes out larger than the one at z 30. The house is last and its chimney
  // covers part of the moon.
  const street =
    sky([0, '#050b28'], [0.4, '#12306a'], [0.62, '#3a6ab0']) +
    stars(3, 150, 260) +
    glow(150, 90, 190, '#cfe4ff', 0.5) +
    oval(150, 90, 26, 26, '#f4faff') +
    [
      [-3.6, 16],
      [-1.2, 30],
    ]
      .map(([x, z]) => pine(...at(x!, 0, z!), cam.size(x!, 0, z!) * 4.4, '#163264', 5))
      .join('') +
    home
  // Each rail is two strokes at T ± 0.75: a wide dark one at height 0.02 as its shaded bed, then a
  // thin pale one at 0.06 as the shining top. Swapping them would bury the highlight.
  const ground =
    shape(
      cam.flat([-40, 0, 0.9], [40, 0, 0.9], [40, 0, 90], [-40, 0, 90]),
      linear(0, 320, 0, H, [0, '#5a88cc'], [0.4, '#9ac0f0'], [1, '#3f68b4']),
    ) +
    // The rails lie in the snow as if they had always been there.
    [-0.75, 0.75]
      .map(
        x =>
          line(`M${at(T + x, 0.02, 1.4)}L${at(T + x, 0.02, 60)}`, '#1c2f5c', 7) +
          line(`M${at(T + x, 0.06, 1.4)}L${at(T + x, 0.06, 60)}`, '#e8f4ff', 2),
      )
      .join('')

  // ---- carriages, tender, cab ----
  const carriage = (z: number) =>
    cam.box([T, 1.1, z + 4], [2.3, 2.3, 8], '#2f4a86', {
      // The on function carries flat wall measures onto the slanted side, in world units, so the
      // stripes of length 8 span the whole carriage. The sixth window starts at 0.4 + 5 × 1.25 =
      // 6.65 and ends at 7.55, still inside the wall. The thin line crosses each window at half
      // its height, 0.48 + 0.42 = 0.9.
      left: on =>
        shape(on(tile(0, 0.2, 8, 0.12)), '#ffd87a') +
        shape(on(tile(0, 1.5, 8, 0.1)), '#ffd87a') +
        many(
          6,
          i =>
            shape(on(tile(0.4 + i * 1.25, 0.48, 0.9, 0.84)), '#ffe49a') +
            line(on(`M${0.4 + i * 1.25} .9h.9`), '#c8843a', 1.4),
        ),
    }) +
    shape(
      cam.flat([T - 1.25, 3.4, z], [T - 0.8, 3.8, z], [T - 0.8, 3.8, z + 8], [T - 1.25, 3.4, z + 8]),
      '#dcecff',
    ) +
    shape(cam.flat([T - 0.8, 3.8, z], [T + 0.8, 3.8, z], [T + 1.2, 3.4, z], [T - 1.2, 3.4, z]), '#b8d0f4') +
    [1.2, 2.4, 5.8, 7].map(d => shape(cam.leftWall(T - 0.9, 0, z)(disc(d, -0.5, 0.48)), '#0c142e')).join('')
  // The boiler is built in slices, and the callback picks each slice's paint: numbers 3, 11, 19
  // and so on become brass hoops, the rest steel. Every gradient spans its own slice from top to
  // foot, so the shading narrows with distance. The near end, 4.94, is repeated in front and the
  // two must stay equal, or the face comes loose from the barrel. On the face's plane, height is
  // written as negative y.
  const steel = '#2a3a64',
    wheel = (z: number, r: number) => drivingWheel(cam, T - 1.02, z, r, '#b83c3c'),
    // Brass hoops hold the boiler together.
    boiler = barrel(cam, [T, 2.35, 0.98], [12.2, 4.94], (top, foot, i) =>
      i % 8 === 3
        ? linear(0, top, 0, foot, [0, '#fff4c8'], [0.4, '#e0a84a'], [1, '#5a3040'])
        : linear(
            0,
            top,
            0,
            foot,
            [0, '#dcecff'],
            [0.12, '#7a98d0'],
            [0.4, steel],
            [0.8, '#0f1836'],
            [1, '#3a5a9a'],
          ),
    ),
    front = 4.94,
    face = cam.wall(front, 0)
  // Centre of the boiler's face in pixels, and the pixels per world unit at that depth. The
  // gradients of the face use both; the headlight, the beam and the final darkening use the
  // centre.
  const [lx, ly] = at(T, 2.35, front),
    u = cam.size(T, 2.35, front)
  // Here w is 0.3 world units in pixels, the chimney's half width at its foot. The sides flare to
  // 1.1 w and the brass lip is 2.5 w wide. The foot reaches 10 pixels below its anchor so that no
  // gap shows above the curved boiler.
  const [hx, hy] = at(T, 3.3, 5.9),
    w = cam.size(T, 3.3, 5.9) * 0.3,
    chimney = lit(
      { ...lamp, from: [-0.6, -0.8], rim: '#dcecff' },
      2.4,
      shape(
        `M${hx - w} ${hy + 10}L${hx - w * 1.1} ${hy - w * 1.3}H${hx + w * 1.1}L${hx + w} ${hy + 10}Z`,
        linear(hx - w, 0, hx + w, 0, [0, '#4a66a8'], [0.35, '#1c2a54'], [1, '#0a1028']),
      ),
      rect(hx - w * 1.25, hy - w * 1.6, w * 2.5, w * 0.4, '#e0a84a', 'rx="4"'),
    )
  // Parts run from far to near because later ones cover earlier ones. Carriages are 8 long and
  // start 8.5 apart (18, 26.5, 35), which leaves a gap of 0.5 between them. The wheels come before
  // the boiler, so its belly overlaps their tops, and the face follows the barrel it closes.
  const engine =
    carriage(35) +
    carriage(26.5) +
    carriage(18) +
    cam.box([T, 0.9, 15.9], [2.2, 2.1, 3], '#1c2a52', {
      // The stripe's length of 3 repeats the tender's depth and has to change with it.
      left: on => shape(on(tile(0, 0.3, 3, 0.1)), '#ffd87a'),
    }) +
    cam.box([T, 1, 13.2], [2.5, 2.6, 1.8], '#22325e', {
      // The cab is 1.8 deep, so a window from 0.5 to 1.3 sits in its middle.
      left: on => shape(on(tile(0.5, 0.4, 0.8, 0.8)), '#ffb04a'),
    }) +
    shape(cam.flat([T - 1.4, 3.6, 12.2], [T - 1.4, 3.6, 14.2], [T, 3.95, 14.2], [T, 3.95, 12.2]), '#dcecff') +
    // Running board, wheels, rods.
    cam.box([T, 1.06, 8.7], [2.3, 0.14, 7.2], '#3a4c7c') +
    wheel(11.6, 0.82) +
    wheel(9.8, 0.82) +
    wheel(8, 0.82) +
    wheel(6.3, 0.46) +
    line(cam.leftWall(T - 1.08, 0, 0)('M6.2-.9L8-.66L11.6-.66'), '#e8f0ff', 6) +
    boiler +
    // Domes, bell and chimney.
    [
      [10.4, 0.36, 0.42],
      [8.4, 0.4, 0.46],
    ]
      .map(([z, r, h]) => {
        // The anchor at 3.28 lies just under the boiler's crown, 2.35 + 0.98 = 3.33, so the dome
        // appears to grow out of the metal. Scaling by k makes the farther dome smaller.
        const [x, y] = at(T, 3.28, z!),
          k = cam.size(T, 3.28, z!)
        // The outline drops 12 pixels below the anchor to hide the joint. With its handles at 1.3
        // h and its ends at 0.5 h, the curve peaks at 1.1 h: a dome with h = 0.42 stands about
        // 0.46 units high.
        return lit(
          { ...lamp, from: [-0.6, -0.8], rim: '#dcecff' },
          2,
          shape(
            `M${x - r! * k} ${y + 12}V${y - h! * k * 0.5}C${x - r! * k} ${y - h! * k * 1.3} ${x + r! * k} ${y - h! * k * 1.3} ${x + r! * k} ${y - h! * k * 0.5}V${y + 12}Z`,
            '#2a3a64',
          ),
        )
      })
      .join('') +
    chimney +
    // The face: door, bolts, lamp.
    shape(
      face(disc(T, -2.35, 1.04)),
      linear(lx, ly - u, lx, ly + u, [0, '#8aa8dc'], [0.3, '#33456f'], [1, '#131c3c']),
    ) +
    shape(face(disc(T, -2.35, 0.86)), radial(lx, ly, u, [0, '#b8925a'], [0.5, '#4a4a6a'], [1, '#1c284e'])) +
    line(face(disc(T, -2.35, 0.86)), '#0a1228', 3) +
    many(22, i =>
      oval(
        ...at(T + Math.cos(i * 0.2856) * 0.95, 2.35 + Math.sin(i * 0.2856) * 0.95, front),
        2.8,
        2.8,
        '#c8dcff',
      ),
    ) +
    line(face(`M${T - 0.82} -2.05H${T - 0.3}M${T - 0.82} -2.65H${T - 0.3}`), '#0a1228', 6) +
    // Buffer beam, steps and the cowcatcher.
    cam.box([T, 0.86, 4.9], [2.5, 0.34, 0.3], '#a8323a', {
      // The border keeps 0.06 from each edge of the 2.5 by 0.34 front: 2.5 - 0.06 = 2.44 and 0.34
      // - 0.06 = 0.28.
      front: on => line(on('M.06 .06H2.44V.28H.06Z'), '#ffd87a', 2),
    }) +
    shape(
      cam.flat(
        [T - 1.14, 0.86, 4.75],
        [T + 1.14, 0.86, 4.75],
        [T + 0.96, 0.12, 4.6],
        [T, 0.12, 4.2],
        [T - 0.96, 0.12, 4.6],
      ),
      '#4a1430',
    ) +
    many(9, i => {
      // Runs from -1 at the left bar through 0 in the middle to 1 at the right.
      const t = (i - 4) / 4
      // The feet follow the pointed lower edge of the plate behind: z is 4.2 at the centre bar and
      // 4.6 at the outer ones, the same corners as in the shape above. A point put into the
      // template text turns into "x,y", which a path accepts.
      return line(
        `M${at(T + t * 1.14, 0.86, 4.75)}L${at(T + t * 0.96, 0.12, 4.2 + Math.abs(t) * 0.4)}`,
        i % 2 ? '#c83f44' : '#e85a54',
        10,
      )
    }) +
    line(`M${at(T - 0.96, 0.12, 4.6)}L${at(T, 0.12, 4.2)}L${at(T + 0.96, 0.12, 4.6)}`, '#ffe0a0', 6) +
    // Small lamps at the corners.
    [-1, 1]
      .map(s => {
        // Only the position comes from the camera; the radius of 11 and the halo are fixed pixels.
        // Two half circles make up the brass ring, since one arc cannot close on its own start.
        const [x, y] = at(T + s * 1.02, 1.36, 4.8)
        return (
          glow(x, y, 60, '#ffb04a', 0.9) +
          oval(x, y, 11, 11, '#fff0b0') +
          line(`M${x - 11} ${y}a11 11 0 1 0 22 0a11 11 0 1 0-22 0`, '#e0a84a', 3.4)
        )
      })
      .join('')

  // Kept apart from the engine so that it can be painted after the beam and stay the brightest
  // spot. The lamp hangs at 2.42, a little above the face's centre at 2.35, hence the glows raised
  // by 8 pixels. Screen blending only brightens what lies below.
  const headlight =
    lit(lamp, 2, shape(face(disc(T, -2.42, 0.36)), '#e0a84a')) +
    shape(face(disc(T, -2.42, 0.29)), '#fffdf0') +
    blend('screen', 1, glow(lx, ly - 8, 300, '#ff9a3a', 0.9), glow(lx, ly - 8, 130, '#fff0c0', 1))

  // ---- the guard with his lantern on the step ----
  const [gx, gy] = at(T - 1.7, 0, 16.6),
    guard = figure(gx, gy, cam.size(T, 0, 16.6) * 2, pose(0, [-14, -4], [60, 150], [-3, -2], [4, 2]), {
      lamp,
      top: '#1c2a5a',
      legs: '#141f44',
      skirt: ['#1c2a5a', 20, 9],
      mood: 'none',
      hat: shape(soft('-7,-5 -6.4,-12 6.4,-12 7,-5! 9,-3 -7,-3.6'), '#1c2a5a'),
      hold: [glow(0, 4, 24, '#ffb84a', 1) + oval(0, 5, 3, 4, '#fff4c0')],
    })

  // ---- the boy, from behind: one arm up against the light ----
  const robe = '#d8584a',
    night = '#a8d4f8',
    [bx, by] = [428, 506],
    trousers = 'M-34-70H34V0H-34Z',
    boy = group(
      `translate(${bx} ${by}) scale(1.06)`,
      lit(
        lamp,
        2.4,
        oval(-16, -3, 17, 8, '#8a4a3a') + oval(18, -2, 17, 8, '#8a4a3a'),
        limb('-13,-66 -15,-8', [27, 24], night) + limb('13,-66 17,-7', [27, 24], night),
      ),
      clip(trousers, line('M-21-62V-12M-13-62V-10M-5-62V-12M9-62V-12M17-62V-10M25-62V-12', '#5a88cc', 2.4)),
      lit(
        lamp,
        2.4,
        shape(soft('-30,-150 -14,-160 14,-160 30,-150 32,-116 42,-40! 0,-33 -42,-40! -32,-116'), robe),
        limb('-27,-144 -42,-110 -38,-78', [26, 25, 24], robe) + oval(-37, -70, 9, 10, '#f4b890'),
        limb('27,-144 58,-152 66,-186', [26, 25, 23], robe) + limb('66,-190 60,-206', [13, 11], '#f4b890'),
      ),
      line('M-8-98Q-12-66-16-38M10-96Q14-64 18-38M-28-70q-2 14-6 30', dark(robe, 0.45), 2.4, 'opacity=".6"'),
      line('M-32-102Q0-94 33-102', '#ffe0b0', 8),
      line('M20-98q8 20 4 40M14-98q-2 16-4 32', '#ffe0b0', 5),
      lit(
        lamp,
        2.4,
        limb('0,-160 0,-172', [24, 24], '#e8a47e'),
        oval(-39, -196, 7, 10, '#f4b890'),
        oval(39, -196, 7, 10, '#f4b890'),
        shape(soft('-30,-160 0,-152 30,-160 16,-148 -16,-148'), '#ffe0b0'),
      ),
      round(
        { from: -35, sun: '#ffd88a', shade: '#1c1440', lit: 0.8, dim: 0.7 },
        9,
        shape(
          soft(
            '-38,-200 -36,-228 -18,-243 -2,-246! 2,-252 8,-245! 24,-240 37,-224 39,-198 34,-178 22,-164! 12,-170 0,-162! -12,-170 -24,-163! -34,-178',
          ),
          '#8a5434',
        ),
      ),
      line(
        'M-4-242Q-10-210-14-180M-4-242Q4-212 10-182M-18-234Q-28-210-28-188M16-238Q28-214 27-190',
        '#c8845a',
        2.6,
        'opacity=".7"',
      ),
    )
  // The drawing has its own origin at 560,490. The ball reaches down to y 14, and the snow bank,
  // painted later from about y 2 to 18, covers its foot so that the bell looks sunk in.
  const bell = group(
    'translate(560 490)',
    glow(0, -16, 90, '#dff0ff', 0.9),
    haze(2, 14, 50, 9, '#1c3a80', 0.7),
    lit(
      { ...lamp, rim: '#ffffff' },
      2,
      oval(0, -12, 27, 26, radial(-8, -22, 42, [0, '#ffffff'], [0.4, '#c8d8f0'], [1, '#5a70a8'])),
    ),
    line('M-26-12Q0-4 26-12', '#4a5c90', 3),
    line('M0-3V9M-8 2H8', '#2a3a6a', 4),
    line('M-9-36Q0-54 9-36', '#c8d8f0', 5),
    shape(soft('0,-42 -26,-60 -30,-40 -4,-38 26,-62 32,-42'), '#e8483f'),
    shape(soft('-34,8! -18,2 0,10 20,2 36,9! 30,18 -30,18'), '#cfe2ff'),
    spark(14, -28, 13),
  )
  /** Steam in fat heaps that grow on their way from the chimney: shaded bellies first, then crowns in the light of moon and lamp. */
  const steam = (seed: number, way: Pt[], from: number, to: number, count: number) => {
    // The puffs are rolled once and then shared by all three layers, which keeps every crown on
    // its own belly. The fixed seed repeats the same cloud; another r() call in this loop would
    // reshape every puff after it.
    const r = dice(seed),
      puffs = sample(way, count).map(([x, y], i): [number, number, number, number] => {
        // Age of the puff, 0 at the chimney and 1 at the end of the path. The count must be at
        // least 2, because 1 would divide zero by zero.
        const t = i / (count - 1),
          s = from + (to - from) * t
        // Scatter and radius both scale with s, so young steam stays tight. At s = 24 a puff
        // strays up to about 13 pixels sideways and has a radius between roughly 15 and 27.
        return [x + (r() - 0.5) * s * 1.1, y + (r() - 0.5) * s * 1.2, s * (0.62 + r() * 0.5), t]
      })
    // Paints one full pass over the puffs. Offsets and size are shares of each puff's own radius,
    // and tone gets the puff's age.
    const layer = (dx: number, dy: number, k: number, tone: (t: number) => string[]) =>
      puffs
        .map(([x, y, s, t]) => {
          // In the crown pass a puff of radius 40 becomes a disc of radius 20, moved 5.6 right and
          // 14.4 up.
          const [px, py, ps] = [x + s * dx, y + s * dy, s * k],
            [bright, mid, deep] = tone(t) as [string, string, string]
          // The bright centre sits up and to the right inside the disc, which makes the flat oval
          // look round.
          return oval(
            px,
            py,
            ps,
            ps * 0.94,
            radial(px + ps * 0.25, py - ps * 0.5, ps * 1.5, [0, bright], [0.5, mid], [1, deep]),
          )
        })
        .join('')
    // Warmth from the lamp fades with age: 0.9 at the chimney, 0.5 at t = 0.25, and none from t =
    // 0.5625 on, where the clamp stops the share from going negative.
    const glint = (t: number) => mix('#e8f0ff', '#ffdca8', Math.max(0, 0.9 - t * 1.6))
    // Passes are stacked whole. Finishing puff by puff would let the dark belly of one cover the
    // bright crown of its neighbour.
    return (
      layer(0, 0.2, 1, () => ['#5a7cc4', '#3f5ea8', '#2c478c']) +
      layer(0.06, -0.1, 0.8, t => [mix(glint(t), '#8aa8e4', 0.35), '#7a9adc', '#5676c0']) +
      layer(0.14, -0.36, 0.5, t => [glint(t), mix(glint(t), '#8aa8e4', 0.4), '#7a9adc'])
    )
  }
  // The order here is the depth of the picture. The long plume lies behind the engine and a small
  // second one in front, so the chimney stands inside its steam. The beam comes before the boy,
  // and his shadow just before him, so he stays solid against the light. The darkening near the
  // end is clear around the lamp and reaches half strength at its rim.
  return (
    street +
    ground +
    steam(4, points('600,26 480,24 350,26 210,-4 60,-50'), 24, 66, 46) +
    engine +
    steam(9, points('616,26 604,4 560,-8 500,2'), 17, 34, 12) +
    // Warm windows on the snow.
    haze(160, 372, 130, 20, '#ffc86a', 0.6) +
    guard +
    patchy({ grain: [170, 60], cover: 0.55, edge: 3, seed: 4 }, haze(420, 400, 320, 60, '#e8f2ff', 0.95)) +
    // The beam falls past the boy and throws his shadow towards us.
    blend(
      'screen',
      1,
      beam([lx - 6, ly], [150, 640], 40, 460, '#ffb45a', 0.75, 12),
      haze(430, 476, 330, 56, '#ff9a4a', 0.55),
    ) +
    headlight +
    blur(
      4,
      shape(
        soft(
          `${bx - 30},${by - 6}! ${bx + 30},${by - 2}! ${bx - 30},${by + 40} ${bx - 120},${by + 90} ${bx - 260},${by + 90} ${bx - 140},${by + 40}`,
        ),
        '#0c1c50',
        'opacity=".75"',
      ),
    ) +
    boy +
    bell +
    snow(8, 190, 0.95) +
    scatter(5, 14, (r, i) => oval(r() * W, r() * H, 5 + (i % 4), 5 + (i % 4), '#ffffff', 'opacity=".5"')) +
    rect(0, 0, W, H, radial(lx, ly, 760, [0.35, '#050a28', 0], [1, '#050a28', 0.5])) +
    vignette(0.35, '#040820')
  )
}
