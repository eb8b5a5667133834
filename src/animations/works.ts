/*
 * Assembles two animations from the same layer functions. Their key frames are written for the
 * cinema, which uses a shift of 0, and the road passes negative shifts to play the same movements
 * earlier. Hammer, hits and bits need the same shift, because the frames in `blows` repeat those
 * at which the hammer's `turn` comes down; the dust takes a start of its own instead.
 */
import { animation, type LayerTable, type Pair, type Place, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

// Building works: a hammer and a saw change places, bits fly, dust rises. The works at the road are cut out of the
// middle of those at a cinema, with earlier ends for what would still be seen when they repeat.

type Frames<Value> = { [frame: number]: Value }
/**
 * Shifted frames may be negative and are kept so. Should two keys land on one frame, the later
 * entry wins.
 */
const later = <Value>(shift: number, keys: [frame: number, value: Value][]): Frames<Value> =>
  Object.fromEntries(keys.map(([frame, value]) => [frame + shift, value]))

/**
 * Place and scale change between 42.36 and 54.08, just while the opacity is 0, so nobody sees the
 * hammer travel and flip. Being mirrored at the first place, it strikes there at a turn of 20, and
 * at the second at 0. `leaves` holds two frames, not a point: the last one in full view and the
 * one at which it is gone.
 */
const hammer = (picture: PictureName, shift: number, first: number, leaves: Pair): LayerTable => ({
  name: 'hammer',
  picture,
  joint: [373.9, 346.5], // the end of its handle
  place: {
    [first]: [127.9, 438.3, 135.1, 444.5, 107.6, 421.1],
    ...later<Place>(shift, [
      [42.36, [127.9, 438.3]],
      [54.08, [493.8, 688]],
      [66, [489.4, 664.2]],
      [73.28, [493.8, 688]],
    ]),
  },
  scale: later<Pair>(shift, [
    [42.36, [-60, 60]],
    [54.08, [60, 60]],
  ]),
  turn: later(shift, [
    [23.16, 0],
    [27, 20],
    [30.84, 0],
    [34.68, 20],
    [38.52, -20],
    [42.36, 20],
    [54.08, 0],
    [57.92, 20],
    [61.76, 0],
    [65.6, 20],
    [69.44, 0],
    [73.28, 20],
  ]),
  opacity: {
    ...later(shift, [
      [23.16, 0],
      [27, 100],
      [38.52, 100],
      [42.36, 0],
      [54.08, 0],
      [57.92, 100],
    ]),
    [leaves[0]]: 100,
    [leaves[1]]: 0,
  },
})

/**
 * The saw changes sides unseen, between 27.84 and 39.36. `leaves` is spread last and must lie
 * after the shifted 43.2, or it would cut into the second appearance.
 */
const saw = (picture: PictureName, shift: number, leaves: Frames<number>): LayerTable => {
  const [low, lower, high, higher]: Pair[] = [
    [503.9, 579.2],
    [415.5, 538.8],
    [430.6, 328.6],
    [490.6, 298.6],
  ]
  return {
    name: 'saw',
    picture,
    joint: [325.4, 131.2],
    place: later<Place>(shift, [
      [9.28, low],
      [13.12, lower],
      [16.64, low],
      [20.48, lower],
      [24, low],
      [27.84, lower],
      [39.36, high],
      [43.2, higher],
      [47.04, high],
      [50.88, higher],
      [54.08, high],
      [57.92, higher],
    ]),
    scale: later<Pair>(shift, [
      [27.84, [36.79, 36.79]],
      [39.36, [-36.8, 37.8]],
    ]),
    turn: later(shift, [
      [27.84, 20],
      [39.36, -20],
    ]),
    opacity: {
      ...later(shift, [
        [9.28, 0],
        [13.12, 100],
        [24, 100],
        [27.84, 0],
        [39.36, 0],
        [43.2, 100],
      ]),
      ...leaves,
    },
  }
}

/** Where the hammer comes down, and when. */
const blows: [frame: number, place: Pair][] = [
  [27, [340, 376]],
  [34.68, [340, 376]],
  [61.76, [318, 552]],
  [69.44, [318, 552]],
]
/**
 * A hit needs no opacity, as a scale of 0 hides it. With a shift of -23 the blow at 27 grows from
 * frame 2, peaks at 4 and is gone at 11. The turn tells apart two hits at one place.
 */
const hits = (shift: number): LayerTable[] =>
  blows.map(([frame, place], i) => ({
    name: `hit ${i + 1}`,
    picture: 'works_hit',
    place,
    turn: i * 40,
    scale: { [frame + shift - 2]: 0, [frame + shift]: 105, [frame + shift + 3]: 90, [frame + shift + 7]: 0 },
  }))

/** A bit of wall flies off once. */
const bit = (name: string, picture: PictureName, start: number, place: Track<Place>): LayerTable => ({
  name,
  picture,
  place,
  scale: { [start]: 50, [start + 19.2]: 120 },
  turn: { [start]: 0, [start + 19.2]: 45 },
  opacity: { [start]: 0, [start + 4.8]: 100, [start + 12.8]: 100, [start + 19.2]: 0 },
})
/**
 * The last place of each bit lies 19.2 frames after its start, where `bit` ends the fade: 51 and
 * 70.2, for example. Change a start and its places must follow.
 */
const bits = (set: 'upgrade_cinema' | 'smoke', shift: number): LayerTable[] => [
  bit('bit up', `${set}_2`, 51 + shift, {
    [51 + shift]: [369.9, 349.1],
    [66 + shift]: [372.3, 143.7],
    [70.2 + shift]: [373, 111.8],
  }),
  bit('bit down', `${set}_3`, 66.8 + shift, {
    [66.8 + shift]: [425.6, 555.7],
    [86 + shift]: [428.6, 768.4],
  }),
  bit('bit down left', `${set}_4`, 51.2 + shift, {
    [51.2 + shift]: [309.3, 602],
    [66 + shift]: [214.2, 707],
    [70.4 + shift]: [185.9, 764.1],
  }),
  bit('bit up right', `${set}_5`, 67 + shift, {
    [67 + shift]: [541.9, 316.3],
    [86.2 + shift]: [598, 180.1],
  }),
  bit('bit up left', `${set}_6`, 20.8 + shift, {
    [20.8 + shift]: [243.5, 346.6],
    [40 + shift]: [160.6, 172.5],
  }),
]

/** Dust swells and settles three times. */
const dust = (
  name: string,
  picture: PictureName,
  place: Pair,
  start: number,
  [size, density]: Pair = [60, 80],
): LayerTable => {
  const puffs = [start, start + 26.667, start + 53.333]
  // Each puff lasts 21.333 of the 26.667 frames up to the next one. Size and turn jump back in the
  // gap of 5.333, while the opacity is 0 at both ends.
  const each = (from: number, to: number) =>
    Object.fromEntries(
      puffs.flatMap(puff => [
        [puff, from],
        [puff + 21.333, to],
      ]),
    )
  return {
    name,
    picture,
    place,
    scale: each(size, size + 10),
    turn: each(0, 15),
    opacity: Object.fromEntries(
      puffs.flatMap(puff => [
        [puff, 0],
        [puff + 10.667, density],
        [puff + 21.333, 0],
      ]),
    ),
  }
}

export default {
  // The tools take turns: the hammer is in full view from 27 to 38.52, the saw from 43.2 to 54.08,
  // then the hammer again from 57.92.
  upgradeCinema: () =>
    animation('building', catalogue.upgradeCinema, [
      hammer('upgrade_cinema_0', 0, 23.16, [69.44, 73.28]),
      saw('upgrade_cinema_1', 0, { 54.08: 100, 57.92: 0 }),
      ...hits(0),
      ...bits('upgrade_cinema', 0),
      dust('upper dust', 'upgrade_cinema_7', [255, 507.5], 4),
      dust('lower dust', 'upgrade_cinema_7', [297.5, 599.9], 17.333),
      dust('dust at the other side', 'upgrade_cinema_8', [520, 490], 10, [52, 95]),
      dust('dust on the ground', 'upgrade_cinema_8', [430, 660], 0, [58, 95]),
      dust('grit', 'upgrade_cinema_9', [390, 470], 8, [70, 100]),
    ]),
  // With shifts of -23 and -5 hammer and saw overlap here. The hammer fades from 42 to 47, which
  // would be 65 to 70 at the cinema, where it goes from 69.44 on. Some bits and dust start before
  // frame 0 and are already under way when the animation begins.
  constructionSmoke: () =>
    animation('building at the road', catalogue.constructionSmoke, [
      hammer('smoke_0', -23, 0, [42, 47]),
      saw('smoke_1', -5, { 44: 100, 47.84: 0, 49.08: 100 }),
      ...hits(-23),
      ...bits('smoke', -23),
      dust('dust', 'smoke_7', [255, 507.5], -19),
      dust('dust at the other side', 'smoke_8', [520, 490], 0, [52, 95]),
      dust('grit', 'smoke_9', [390, 470], 0, [70, 100]),
    ]),
} satisfies Documents
