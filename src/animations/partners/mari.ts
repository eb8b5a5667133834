import type { PartnerLayer } from './acting'

const layers: PartnerLayer[] = [
  {
    name: 'lower raincoat',
    picture: 'character5_0',
    joint: [151.5, 17.5],
    place: { 0: [259.5, 563.5], 62: [273, 564.5], 158: [251, 563], 232: [259.5, 563.5] },
    turn: { 0: 0, 72: 2.5, 168: -1.5, 236: 0 },
  },
  {
    name: 'upper raincoat',
    breathes: true,
    picture: 'character5_1',
    place: { 0: [270, 537.5], 62: [283.5, 538.5], 158: [261.5, 537], 232: [270, 537.5] },
    turn: { 0: 0, 56: -1.5, 120: 1, 170: 2, 230: 0 },
  },
  {
    name: 'leg 1',
    picture: 'character5_2',
    joint: [88.5, 662.5],
    place: [113.5, 1426.5],
    turn: { 0: 0, 62: 0.9, 158: -0.55, 232: 0 },
  },
  {
    name: 'leg 2',
    picture: 'character5_3',
    joint: [78.5, 622],
    place: [323.5, 1433],
    turn: { 0: 0, 62: 0.9, 158: -0.55, 232: 0 },
  },
  {
    name: 'eyelids',
    picture: 'character5_4',
    parent: 'head',
    place: [77.5, 121.25],
    blinks: [66, 124, 210],
  },
  { name: 'wink', picture: 'character5_5', parent: 'head', place: [99, 118.5], blinks: [[17, 32]] },
  { name: 'smile', picture: 'character5_6', parent: 'head', place: [86.5, 168.5], smiles: [7, 92] },
  {
    name: 'head',
    picture: 'character5_7',
    parent: 'upper raincoat',
    joint: [90, 222],
    place: [152, 34],
    turn: { 0: 0, 24: -8, 66: -3, 118: 4, 176: 2, 234: 0 },
  },
]
export default layers
