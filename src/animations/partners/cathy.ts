import type { PartnerLayer } from './acting'

const layers: PartnerLayer[] = [
  // The weight shifts from leg to leg; the feet stay where they are.
  { name: 'hips', place: { 0: [0, 0], 62: [13, 2], 158: [-9, 1], 230: [0, 0] } },
  // Today's popcorn is so fresh that it still pops.
  {
    name: 'kernel',
    picture: 'character6_7',
    parent: 'body',
    place: [
      [0, [262, 66], 'hold'],
      [64, [262, 66], 'out'],
      [74, [250, 14], 'in'],
      [84, [258, 70], 'hold'],
      [170, [262, 66], 'out'],
      [179, [276, 20], 'in'],
      [188, [262, 66], 'hold'],
    ],
  },
  {
    name: 'kernel 2',
    picture: 'character6_7',
    parent: 'body',
    place: [
      [0, [284, 70], 'hold'],
      [70, [284, 70], 'out'],
      [82, [296, 2], 'in'],
      [94, [284, 70], 'hold'],
      [200, [284, 70], 'out'],
      [209, [280, 22], 'in'],
      [218, [284, 70], 'hold'],
    ],
  },
  { name: 'eyelids', picture: 'character6_6', parent: 'head', place: [103.3, 105.1], blinks: [24, 104, 190] },
  {
    name: 'smile',
    picture: 'character6_0',
    parent: 'head',
    place: [103, 153.5],
    smiles: [107, 22],
  },
  {
    name: 'head',
    picture: 'character6_1',
    parent: 'body',
    joint: [103, 195.3],
    place: [135, 205],
    turn: { 0: -4, 30: 3, 78: 1, 112: -6, 176: -2, 230: -4 },
  },
  {
    name: 'body',
    breathes: true,
    picture: 'character6_2',
    parent: 'hips',
    joint: [137, 531],
    place: [266, 580],
    turn: { 0: 0, 56: -2, 150: 1.5, 228: 0 },
  },
  {
    name: 'leg 2',
    picture: 'character6_3',
    joint: [72, 717],
    place: [126, 1390],
    turn: { 0: 0, 62: 0.93, 158: -0.65, 230: 0 },
  },
  {
    name: 'leg 1',
    picture: 'character6_4',
    joint: [144, 746],
    place: [276, 1385],
    turn: { 0: 0, 62: 0.93, 158: -0.65, 230: 0 },
  },
  {
    name: 'arm',
    picture: 'character6_5',
    parent: 'body',
    joint: [86, 43],
    place: [39, 251],
    turn: { 0: 0, 28: -6, 96: -3, 150: -8, 196: -2, 230: 0 },
  },
]
export default layers
