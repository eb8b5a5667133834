/*
 * Builds the portrait of an astonished old man with wild white hair who holds up a glowing bulb
 * between two sparking coils. Hair and sparks come from random draws in loops, while clothes and
 * tools are set by hand. The bulb's glow is part of its own look, and a separate lamp marked near,
 * placed in front of it, throws the warm light. The two blue lamps at the sides answer the coils
 * at x = 40 and 600 in the backdrop.
 */
import {
  arms,
  brass,
  button,
  cap,
  cord,
  dice,
  eggAt,
  garment,
  glasses,
  head,
  lock,
  moustache,
  outline,
  pin,
  pipe,
  place,
  plain,
  rgb,
  rod,
  satin,
  scalp,
  silver,
  strands,
  trunk,
  turnery,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, line, oval, rect, scatter } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(921, () => {
  const face = head({
    skin: '#f0c8ae',
    long: 1.08,
    wide: 0.9,
    jaw: 0.84,
    chin: 0.88,
    cheeks: 0.9,
    age: 0.8,
    ears: 1.25,
    blush: 0.8,
    nose: { long: 1.1, wide: 1, tip: 1.2, up: 0.4 },
    eyes: { iris: '#3f8ac8', size: 1.24, up: 1.12, low: 1, gaze: [0.4, -0.35] },
    brows: { at: [0.56, 0.7, 0.52], thick: 1.3, color: '#e0dee4' },
    mouth: { smile: 0.1, open: 1, wide: 0.62, full: 0.7, teeth: true },
    lines: [
      ['-0.45,0.84 0,0.9 0.45,0.84', 1],
      ['-0.4,0.98 0,1.03 0.4,0.98', 0.9],
    ],
  })
  // One dice source feeds all the hair in sequence, so an added or reordered draw changes every
  // value after it.
  const white = strands('#f2f1f6', { gloss: 0.3, fuzz: 0.8 }),
    on = scalp(face.skull),
    coat = plain('#f6f8fc', { fuzz: 0.2 }),
    body = trunk({ shoulders: 0.9, chest: 0.86, neck: 0.8 }),
    shirt = garment(body, '-3,-1.6! 3,-1.6! 3,-7! -3,-7!', 0.05, plain('#bcd0ec'), { side: 0 }),
    overall = garment(
      body,
      '0.1,-3.4! 0.62,-1.65! 3,-1.5! 3,-7! -3,-7! -3,-1.5! -0.62,-1.65! -0.1,-3.4!',
      0.11,
      coat,
      { side: 0 },
    ),
    r = dice(8)
  // hair stands up in all directions, as if struck by lightning
  const shock = Array.from({ length: 44 }, (_, i) => {
    // Steps of 97 within 350 spread the tufts without repeating a side angle. Near the face,
    // within 60 degrees, up stays between 56 and 86 to keep the forehead clear; elsewhere it may
    // start as low as -12. Tuft 2 has side 19, so it counts as front.
    const side = -175 + ((i * 97) % 350),
      up = Math.abs(side) < 60 ? 56 + r() * 30 : -12 + r() * 95,
      long = 0.45 + r() * 0.45,
      bend = (r() - 0.5) * 22
    // The root lies 0.02 under the scalp so that no gap shows. The sideways bend grows faster than
    // the height, 0.3, 1, then 2 times, so the tuft curves most near its thin tip.
    return lock(
      [
        on([side, up, -0.02]),
        on([side + bend * 0.3, up + 2, long * 0.35]),
        on([side + bend, up + 5, long * 0.7]),
        on([side + bend * 2, up + 12, long]),
      ],
      [0.13, 0.15, 0.1, 0.012],
      white,
      { flat: 0.6, grooves: 4 },
    )
  })
  const bulb = [
    {
      field: turnery(outline('0,0.1! 0.13,0.1 0.17,0.3 0.36,0.62 0.34,0.92 0.17,1.08 0,1.1!')),
      // The pattern depends on x and y only, so it is painted through the glass from front to
      // back. The two stems lean outwards, from 0.03 off the middle at y = 0.2 to 0.16 at y =
      // 0.72, where they meet the ends of the wavy wire.
      look: (x: number, y: number) => {
        // the wire shines through the glass
        const wire = Math.abs(y - 0.72 - 0.09 * Math.sin(x * 44)) < 0.035 && Math.abs(x) < 0.17,
          stem = Math.abs(Math.abs(x) - 0.16 + (0.72 - y) * 0.25) < 0.018 && y < 0.74 && y > 0.2
        // The wire is tested first and so wins where it crosses a stem. Plain glass fades from
        // 0.95 at the wire's centre to about 0.7 at 0.36 away.
        return {
          color: rgb(wire ? '#ffffff' : stem ? '#8a5a20' : '#ffc24e'),
          glow: wire ? 3 : stem ? 0.5 : 0.95 - Math.hypot(x, y - 0.72) * 0.7,
          gloss: 0.9,
        }
      },
    },
    {
      field: rod([0, -0.18, 0], [0, 0.12, 0], 0.13),
      look: brass,
      // Makes the screw ridges, about 0.075 apart.
      relief: (_x: number, y: number) => 0.03 * Math.abs(Math.sin(y * 42)),
    },
  ]
  const arm = arms({ look: face.flesh, sleeve: coat, on: overall, hem: plain('#bcd0ec') })
  // The bulb, the hand under it and the near lamp have separate coordinates, so they must be moved
  // together or the light will no longer seem to come from the bulb. The round button lies over
  // the middle of the bow tie and hides where its halves meet.
  return {
    zoom: 174,
    eyes: [325, 475],
    solids: [
      place(
        { turn: 12, tilt: -6 },
        face.solids,
        cap(face.skull, white, { line: [1.08, 0.75, -0.05, -0.4, -0.5], thick: 0.1 }),
        shock,
        moustache(face.skin, white, '0.02,-0.55,0.05 0.16,-0.55,0.075 0.32,-0.6,0.06 0.48,-0.58,0.015', 0.03),
        glasses(plain('#2c2630', { gloss: 0.7 }), { apart: 0.43, r: 0.37, thick: 0.05, z: 1.1, deep: 1.8 }),
      ),
      { field: body, look: face.flesh },
      shirt,
      [-1, 1].map(s =>
        pin(
          shirt.field,
          0,
          -1.95,
          place(
            { at: [s * 0.2, 0, 0.08], tilt: s * 16 },
            { field: eggAt([0, 0, 0], [0.22, 0.14, 0.07]), look: satin('#d8742a') },
          ),
        ),
      ),
      pin(shirt.field, 0, -1.95, button(0.08, satin('#b85a1c'))),
      overall,
      garment(overall.field, '0.12,-3.3! 0.64,-1.6! 1.05,-1.95! 0.95,-2.5! 0.8,-2.55!', 0.05, coat),
      garment(overall.field, '-0.12,-3.3! -0.64,-1.6! -1.05,-1.95! -0.95,-2.5! -0.8,-2.55!', 0.05, coat),
      garment(overall.field, '0.4,-2.95! 1,-2.95! 1,-3.6! 0.4,-3.6!', 0.04, coat),
      pipe('0.55,-3.2,0.82 0.55,-2.72,0.86', 0.045, plain('#d83a3a', { gloss: 0.6 })),
      pipe('0.7,-3.2,0.8 0.72,-2.66,0.84', 0.04, silver),
      pipe('0.84,-3.2,0.76 0.86,-2.76,0.8', 0.042, plain('#3a6ad0', { gloss: 0.6 })),
      cord(overall.field, '0.02,-3.45 0,-5', 0.015, plain('#a8b0c4')),
      [-3.65].map(y => pin(overall.field, 0.12, y, button(0.06, plain('#8a90a4')))),
      arm(-1, '-0.88,-3.1,1.35 0.4,0.95,0.15 0.4,0.1,0.9', [0.45, 0.4, 0.42, 0.45, 0.5, 0.6]),
      place({ at: [-0.55, -2.48, 1.72], tilt: 6, size: 1.05 }, bulb),
      arm(1, '1.2,-2.75,1.0 0.15,1,0.1 -0.5,0,1', [0, 0.05, 0.1, 0.08, 0.05, 1.6]),
    ],
    lamps: [
      { from: [-0.4, -1.9, 2.9], color: '#ffd88a', power: 3.2, near: true, soft: 0.6 },
      { from: [-2, 2.4, 4], color: '#dfe8ff', power: 0.7, soft: 0.5 },
      { from: [4, 0.6, -1.6], color: '#4f9aff', power: 3, bare: true },
      { from: [-4, 0.6, -1.6], color: '#4f9aff', power: 3, bare: true },
    ],
    sky: '#8aa0dc',
    ground: '#6a5a64',
    air: 0.5,
    behind:
      air([0, '#131a3a'], [0.6, '#1f2c58'], [1, '#141630']) +
      // sparks leap between two coils
      [40, 600]
        .map(
          x =>
            rect(x - 30, 520, 60, 700, '#6a4630') +
            Array.from({ length: 20 }, (_, i) => rect(x - 36, 530 + i * 34, 72, 16, '#c8824a')).join('') +
            oval(x, 480, 62, 62, '#c8d0e4'),
        )
        .join('') +
      scatter(14, 9, (r, i) => {
        // Odd sparks start at the left coil and run right, even ones start at the right coil and
        // run left.
        const s = i % 2 ? 1 : -1,
          x = s > 0 ? 40 : 600
        let d = `M${x} 480`
        // Seven points advance 44 each, so a spark reaches about 308 across, close to the far side
        // of the middle at 320. The climb of 46 per step is scaled by 0.3 to 1.3 at random, which
        // makes the line jagged.
        for (let k = 1; k < 8; k++)
          d += `L${x + s * k * 44 + (r() - 0.5) * 30} ${480 - k * 46 * (0.3 + r()) + (r() - 0.5) * 60}`
        // The same path is drawn twice, a wide half-clear blue line first and a thin pale one on
        // top, so the spark has a bright core in a halo.
        return line(d, '#5fb0ff', 12, 'opacity=".5"') + line(d, '#f0f8ff', 4)
      }) +
      glow(40, 480, 340, '#5fa8ff', 0.9) +
      glow(600, 480, 340, '#5fa8ff', 0.9) +
      corners(0.45),
    haze: 3,
  }
})
