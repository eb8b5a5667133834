/*
 * Describes a bust in khaki with glasses, a painted clay jar and a brush, set before a torchlit
 * brick wall. The function handed to portrait makes materials first, then the body, then the shirt
 * that lies on it, and returns the scene as one object. Hair, pencil and glasses share the head's
 * place call and so follow the turn of the face, while collar, buttons and strap rest on
 * shirt.field. Hands, jar and brush have separate scene coordinates, so they must be moved
 * together.
 */
import {
  arms,
  brass,
  button,
  cap,
  cord,
  eggAt,
  flat,
  garment,
  glasses,
  head,
  leather,
  lock,
  locks,
  noise,
  outline,
  pin,
  place,
  plain,
  rod,
  scalp,
  strands,
  trunk,
  turnery,
  wood,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, rect, scatter, shape } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

/**
 * The test reads the keys of this default export and expects a single one, the image path of the
 * record whose alias is the file's name.
 */
export default portrait(918, () => {
  const face = head({
    skin: '#eabd98',
    jaw: 0.82,
    chin: 0.72,
    cheeks: 1.05,
    freckles: 0.35,
    blush: 0.7,
    nose: { long: 0.9, wide: 0.88, tip: 0.9, up: 0.7 },
    eyes: { iris: '#6a8a3a', size: 1.08, up: 1, low: 0.85, gaze: [0.35, -0.25], lashes: 0.4 },
    brows: { at: [0.44, 0.56, 0.42], thick: 0.8, color: '#6a3f22' },
    mouth: { smile: 0.4, wide: 0.72, full: 1, lips: '#c06a5c' },
  })
  // The shirt needs body and khaki, so it comes after them. Points made by on belong to this
  // skull, which is why the locks using it stay inside the head's place call.
  const brown = strands('#7c4c2a', { gloss: 0.5 }),
    on = scalp(face.skull),
    khaki = plain('#c6a66c', { fuzz: 0.2 }),
    body = trunk({ neck: 0.88, shoulders: 0.9, chest: 0.86, bust: 0.75 }),
    shirt = garment(body, '0,-2.55! 0.55,-1.65! 3,-1.55! 3,-7! -3,-7! -3,-1.55! -0.55,-1.65!', 0.1, khaki, {
      side: 0,
    })
  // Picks clay or dark paint for a point in the coordinates of the jar's outline, where y runs
  // from -0.85 to 0.94. The angle a is zero at the front, so the sun, centred on a 0.1 and y
  // -0.06, faces forward. The factor 0.62 turns angle into a length comparable with y.
  const pot = (x: number, y: number, z: number) => {
    // Adding 20 keeps the remainder positive for negative angles. The diamonds narrow from a half
    // width of 0.33 of a repeat at y 0.42 to 0.03 at y 0.52. Likewise 12.5 keeps the ray term
    // positive and centres one of the twelve rays straight up, where atan2 is 0 and 12.5 % 1 - 0.5
    // gives 0.
    const a = Math.atan2(x, z),
      key = Math.abs(y - 0.42) < 0.1 && Math.abs(((a * 2.4 + 20) % 1) - 0.5) + Math.abs(y - 0.42) * 3 < 0.33,
      band = Math.abs(Math.abs(y - 0.42) - 0.15) < 0.022 || Math.abs(y + 0.42) < 0.03,
      [u, v] = [(a - 0.1) * 0.62, y + 0.06],
      r = Math.hypot(u, v),
      sun =
        r < 0.09 ||
        Math.abs(r - 0.14) < 0.02 ||
        (r > 0.18 &&
          r < 0.27 &&
          Math.abs((((Math.atan2(u, v) * 12) / (2 * Math.PI) + 12.5) % 1) - 0.5) < 0.16)
    return plain(key || band || sun ? '#2f2028' : '#cf6f3c', { gloss: 0.45 })
  }
  const arm = arms({ look: face.flesh, sleeve: khaki, on: shirt, cover: [-1, 1.1] })
  // In the wall, 44 bricks make 11 rows of 112, or 1232, which covers the frame's height of 1216.
  // Odd rows shift by 88, half the pitch of 176.
  return {
    zoom: 182,
    eyes: [322, 450],
    solids: [
      place(
        { turn: 17, tilt: 5, nod: 6 },
        face.solids,
        cap(face.skull, brown, { line: [0.92, 0.58, 0.05, -0.4, -0.5], thick: 0.1, flow: 'back' }),
        {
          field: eggAt([-0.1, 1.5, -0.35], [0.46, 0.4, 0.42]),
          look: brown,
          // The offsets 0.1 and 0.35 measure the angle around the bun's own centre. Adding y * 7
          // shifts the pattern with height, so the strands wind instead of running straight up.
          relief: (x, y, z) => 0.07 * noise(Math.atan2(x + 0.1, z + 0.35) * 6 + y * 7, y * 2, 1),
        },
        { field: rod([-0.75, 1.32, -0.1], [0.55, 1.75, -0.3], 0.035), look: plain('#e0a030') },
        { field: rod([0.55, 1.75, -0.3], [0.66, 1.79, -0.32], 0.055, 0.03), look: plain('#3a2a28') },
        locks(
          2,
          ['-48,50,.03 -60,20,.12 -62,-20,.14 -58,-42,.2', '-54,50,.03 -66,22,.12 -68,-14,.16 -66,-34,.24'],
          [0.03, 0.05, 0.045, 0.01],
          brown,
          { on },
        ),
        lock(
          [on([40, 55, 0.04]), on([54, 30, 0.16]), on([58, 2, 0.13]), on([54, -18, 0.2])],
          [0.03, 0.05, 0.04, 0.01],
          brown,
        ),
        glasses(brass, { apart: 0.42, r: 0.33, thick: 0.022, z: 1.06 }),
      ),
      { field: body, look: face.flesh },
      shirt,
      garment(shirt.field, '0.04,-2.5! 0.5,-1.5! 1.0,-1.85! 0.62,-2.5!', 0.05, khaki),
      garment(shirt.field, '-0.04,-2.5! -0.5,-1.5! -1.0,-1.85! -0.62,-2.5!', 0.05, khaki),
      garment(shirt.field, '-1.05,-2.75! -0.45,-2.75! -0.45,-3.35! -0.75,-3.45 -1.05,-3.35!', 0.05, khaki),
      pin(shirt.field, -0.75, -2.88, button(0.05, plain('#6a4a2c'))),
      [-2.85, -3.35, -3.85].map(y => pin(shirt.field, 0.02, y, button(0.055, plain('#6a4a2c')))),
      cord(shirt.field, '1.2,-1.7 0.6,-2.7 -0.6,-4.6', 0.1, leather('#7a4626'), { flat: 0.35 }),
      place(
        { at: [0.68, -3.15, 1.5], tilt: -8, size: 0.92 },
        {
          field: turnery(
            outline(
              '0,-0.85! 0.28,-0.85! 0.32,-0.72 0.62,-0.1 0.6,0.3 0.3,0.62 0.26,0.8 0.4,0.92! 0.3,0.94! 0.16,0.8! 0,0.7!',
            ),
          ),
          look: pot,
          relief: (x, y, z) => 0.015 * noise(x * 9, y * 16, z * 9),
        },
        [-1, 1].map(s =>
          lock(
            `${s * 0.24},0.78,0 ${s * 0.62},0.82,0 ${s * 0.7},0.5,0 ${s * 0.55},0.28,0`,
            [0.055, 0.06, 0.06, 0.06],
            plain('#cf6f3c', { gloss: 0.45 }),
            { flat: 1, grooves: 1 },
          ),
        ),
      ),
      arm(1, '1.35,-3.75,1.25 -0.85,0.35,0.45 -0.3,0.55,0', [0.2, 0.2, 0.2, 0.22, 0.25, 0.6]),
      arm(-1, '-0.72,-3.55,1.5 0.5,0.85,0.2 0.4,0,-1', 'pinch'),
      place(
        { at: [-0.32, -3.05, 1.95], up: [0.85, 0.28, 0.05] },
        { field: rod([0, -0.75, 0], [0, 0.12, 0], 0.04, 0.055), look: wood('#a8643a') },
        { field: rod([0, 0.1, 0], [0, 0.2, 0], 0.075), look: brass },
        flat(
          '-0.07,0.2! 0.07,0.2! 0.12,0.42 0.05,0.55! -0.05,0.55! -0.12,0.42',
          0.05,
          plain('#f2e4c4', { fuzz: 0.5 }),
          0.04,
        ),
      ),
    ],
    lamps: [
      { from: [3.6, 0.8, 3.2], color: '#ffb45a', power: 1.7, soft: 0.35 },
      { from: [-2.5, 2, 4], color: '#ffe2c4', power: 0.6, soft: 0.5 },
      { from: [-4, 2, -2.5], color: '#5f8ad0', power: 1.3, bare: true },
    ],
    sky: '#8a86a8',
    ground: '#a86c40',
    air: 0.5,
    behind:
      air([0, '#5a3c34'], [0.5, '#8a5a3a'], [1, '#4a2c28']) +
      scatter(7, 44, (r, i) =>
        rect(
          (i % 4) * 176 - (Math.floor(i / 4) % 2) * 88,
          Math.floor(i / 4) * 112,
          168,
          104,
          r() < 0.5 ? '#c88a54' : '#a06a44',
          `opacity="${0.25 + r() * 0.35}" rx="6"`,
        ),
      ) +
      // signs that nobody has read for long
      scatter(5, 16, r => {
        const [x, y, k] = [30 + r() * 240, 60 + r() * 760, r()]
        // About a third of the signs each become a ring, a cross or a wave. In the wave, t mirrors
        // the control point of q, so the first half arches up and the second dips.
        return k < 0.33
          ? `<circle cx="${x}" cy="${y}" r="18" fill="none" stroke="#4a2a24" stroke-width="7"/>`
          : k < 0.66
            ? line(`M${x - 20} ${y}h40m-20-22v44`, '#4a2a24', 7)
            : line(`M${x - 22} ${y + 14}q11-26 22 0t22 0`, '#4a2a24', 7)
      }) +
      line('M600 620L570 900', '#3a2420', 26) +
      shape('M560 600C520 520 580 470 590 380C640 450 680 530 630 610Z', '#ff9a2c') +
      shape('M578 600C560 550 590 520 600 460C625 510 640 560 616 604Z', '#fff0a8') +
      glow(595, 520, 520, '#ffa640', 0.9) +
      corners(0.55),
    haze: 5,
  }
})
