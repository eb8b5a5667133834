/*
 * Builds the portrait of a laughing dancer in a gold sequinned suit, one arm raised and a pair of
 * roller skates over her shoulder. Parts that occur twice, such as earrings, lapels and skates,
 * are made once and then placed or mirrored with s = -1 and 1. Suit, lapels and sleeves share one
 * metal look and one sequin relief, so they read as the same cloth. The backdrop string paints a
 * mirror ball and its specks of light from random draws.
 */
import {
  arms,
  ball,
  button,
  cap,
  cord,
  flat,
  garment,
  gold,
  head,
  noise,
  pin,
  pipe,
  place,
  plain,
  rgb,
  ring,
  rod,
  strands,
  trunk,
} from '../../people/sculpt/kit.ts'
import { air, corners, glow, oval, rect, scatter } from '../backdrops.ts'
import { portrait } from '../portrait.ts'

export default portrait(928, () => {
  const face = head({
    skin: '#764a38',
    wide: 1.05,
    jaw: 0.98,
    chin: 0.82,
    cheeks: 1.28,
    nose: { long: 0.82, wide: 1.25, tip: 1 },
    eyes: { iris: '#4a2a16', lashes: 1.3, up: 0.85, low: 0.6, shade: '#3f9ac0' },
    brows: { at: [0.38, 0.54, 0.4], thick: 0.75, color: '#1a1114' },
    mouth: { smile: 1.1, open: 0.95, wide: 1.25, full: 1.2, lips: '#c03a5c' },
    blush: 0.5,
  })
  // The hoop is oriented in two steps: the inner place stands the ring up, [0].field takes the
  // finished shape out of the list that place returns, and the outer place turns it by 70.
  const curls = strands('#2c2226', { gloss: 0.2, fuzz: 0.8 }),
    body = trunk({ neck: 0.84, shoulders: 0.88, chest: 0.84, bust: 0.95, belly: 0.86 }),
    /** Small round plates of gold. */
    sequins = (x: number, y: number) => {
      // Odd rows shift by half a plate, like bricks, and adding 100 keeps row numbers and
      // remainders positive. For x = 0.1, y = 0.2, v is 101.8, an odd row, so u is 101.4 and d is
      // about 0.32, inside a plate of radius 0.5.
      const v = y * 9 + 100,
        u = x * 9 + (Math.floor(v) % 2) * 0.5 + 100,
        d = Math.hypot((u % 1) - 0.5, (v % 1) - 0.5)
      // The first term peaks at 0.0175 in the plate's centre. The noise reads only whole cell
      // numbers, so it is constant within a plate, and times u % 1 it tilts each plate by its own
      // amount.
      return (
        0.035 * Math.max(0, 0.5 - d) + 0.012 * noise(Math.floor(u) * 3.7, Math.floor(v) * 5.3, 1) * (u % 1)
      )
    },
    lame = { color: rgb('#ffc23c'), metal: 1, gloss: 0.55 },
    suit = garment(
      body,
      '0,-3.15! 0.35,-2.3 0.62,-1.6! 3,-1.5! 3,-7! -3,-7! -3,-1.5! -0.62,-1.6! -0.35,-2.3',
      0.07,
      lame,
      { side: 0, relief: sequins },
    ),
    hoop = place(
      { turn: 70 },
      {
        field: place(
          { up: [0, 0, 1], front: [0, 1, 0] },
          { field: ring([0, 0, 0], 0.25, 0.035), look: gold },
        )[0].field,
        look: gold,
      },
    )
  const white = plain('#fbfaf6', { gloss: 0.6 }),
    pink = plain('#f0468a', { gloss: 0.6 })
  // The skate is modelled round its own origin with the toe towards positive x, then shrunk to 0.9
  // and hung at the given point. Two x positions times two z positions give its four wheels.
  const skate = (at: [number, number, number], tilt: number) =>
    place(
      { at, tilt, size: 0.9 },
      flat('-0.34,0.62! 0.1,0.62! 0.14,0.15 0.6,-0.02 0.68,-0.26! -0.36,-0.26! -0.38,0.1', 0.17, white, 0.1),
      flat('-0.4,-0.24! 0.7,-0.24! 0.68,-0.36! -0.38,-0.36!', 0.17, pink, 0.04),
      flat('-0.37,0.5! 0.13,0.5! 0.14,0.62! -0.36,0.62!', 0.185, pink, 0.04),
      [
        [-0.2, -0.5],
        [0.46, -0.5],
      ].flatMap(([x, y]) =>
        [-0.1, 0.16].map(z => [
          {
            // A cylinder along z. Its arguments are a, b and c because x, y and z already name the
            // wheel's centre. The final 0.01 grows it to a radius of 0.165, so its top at -0.335
            // overlaps the sole, whose underside is at -0.36.
            field: (a: number, b: number, c: number) =>
              Math.max(Math.hypot(a - x, b - y) - 0.155, Math.abs(c - z) - 0.07) - 0.01,
            look: plain('#f6c22c', { gloss: 0.7 }),
          },
          { field: ball([x, y, z + 0.07], 0.05), look: gold },
        ]),
      ),
      [0.06, 0.2, 0.34].map((y, i) =>
        pipe(`${0.0 + i * -0.02},${y},0.17 ${0.17 - i * 0.02},${y + 0.05},0.13`, 0.022, pink),
      ),
      { field: rod([0.66, -0.3, 0], [0.74, -0.42, 0], 0.07), look: pink },
    )
  const arm = arms({ look: face.flesh, sleeve: lame, relief: sequins, on: suit, thick: 0.85 })
  // The skate cords end at y = -3 and -2.6, just below the boot tops at about -2.89 and -2.56,
  // which hides their ends. Moving a skate means moving its cord too.
  return {
    zoom: 160,
    eyes: [268, 500],
    solids: [
      place(
        { turn: 12, tilt: -7 },
        face.solids,
        cap(face.skull, curls, { line: [0.72, 0.4, -0.25, -0.6, -0.7], thick: 0.62, curly: 0.17 }),
        [-1, 1].map(s => place({ at: [s * 1.0, -0.62, 0.14], turn: s * 24 }, hoop)),
      ),
      { field: body, look: face.flesh },
      suit,
      [-1, 1].map(s =>
        garment(
          suit.field,
          `${s * 0.1},-3.1! ${s * 0.42},-2.2 ${s * 0.55},-1.5! ${s * 1.3},-1.55! ${s * 1.15},-2.5!`,
          0.05,
          lame,
          { relief: sequins },
        ),
      ),
      cord(body, '-0.45,-1.7 -0.2,-2.3 0,-2.5 0.2,-2.3 0.45,-1.7', 0.03, gold, { beads: 0.07 }),
      pin(body, 0, -2.55, button(0.1, gold)),
      cord(suit.field, '-2,-4.15 0,-4.22 2,-4.15', 0.13, white, { flat: 0.3 }),
      // one arm points straight up
      arm(1, '1.62,-0.05,0.35 0.03,1,0 -0.4,0,1 1,0.1,0', [0.75, 0.0, 0.9, 0.92, 0.9, 0]),
      // the skates hang over her shoulder
      cord(suit.field, '-0.78,-1.7 -0.75,-2.4 -0.62,-3', 0.04, pink),
      cord(suit.field, '-0.95,-1.7 -1.05,-2.2 -1.1,-2.6', 0.04, pink),
      skate([-0.52, -3.45, 1.05], -12),
      skate([-1.12, -3.12, 0.85], 14),
      arm(-1, '-1.35,-4.6,0.6 0.4,-1,0.2 0.3,0,-1'),
    ],
    lamps: [
      { from: [-2.4, 2.6, 4], color: '#fff0e4', power: 1.35, soft: 0.4 },
      { from: [4, 2, -2.4], color: '#ff5fd0', power: 2.6, bare: true },
      { from: [-4, 2, -2.4], color: '#4fc8ff', power: 2.6, bare: true },
    ],
    sky: '#c8a8e8',
    ground: '#8a4a80',
    air: 0.58,
    behind:
      air([0, '#1c1048'], [0.6, '#4a1c78'], [1, '#6a2470']) +
      // the mirror ball and its specks of light
      rect(98, -20, 4, 110, '#c8c8e0') +
      oval(100, 150, 78, 78, '#8a90c8') +
      scatter(3, 90, (r, i) => {
        // Turns the index into ten columns and nine rows centred on the ball: i = 44 gives u =
        // -0.5, v = 0.
        const [u, v] = [(i % 10) - 4.5, Math.floor(i / 10) - 4]
        // Tiles outside 4.6 steps return an empty string, which keeps them within 74 of the
        // centre, inside the disc's 78. The second r() is drawn only when the first is not below
        // 0.35.
        return Math.hypot(u, v) < 4.6
          ? rect(
              100 + u * 16 - 7,
              150 + v * 16 - 7,
              13,
              13,
              r() < 0.35 ? '#ffffff' : r() < 0.5 ? '#b8c4ff' : '#5a60a8',
            )
          : ''
      }) +
      glow(100, 150, 220, '#d8e0ff', 0.7) +
      scatter(12, 70, r => {
        // Position and size are drawn once and kept, since the rotation must use the same centre
        // as the oval or the speck would swing away from its spot.
        const [x, y, s] = [r() * 640, r() * 1216, 9 + r() * 13]
        return oval(
          x,
          y,
          s,
          s * 0.72,
          ['#ffffff', '#ffd0f4', '#b8e4ff', '#ffe6a0'][Math.floor(r() * 4)],
          `opacity="${0.3 + r() * 0.55}" transform="rotate(${r() * 40 - 20} ${x} ${y})"`,
        )
      }) +
      corners(0.45),
    haze: 3,
  }
})
