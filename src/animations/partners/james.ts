import type { PartnerLayer } from './acting'

const layers: PartnerLayer[] = [
  {
    name: 'root',
    place: { 0: [280, 750], 52: [297, 752], 140: [270, 751], 202: [280, 750] },
  },
  { name: 'steam', steams: true, picture: 'character8_8', parent: 'body', place: [42.5, -17.5] },
  {
    name: 'body',
    breathes: true,
    picture: 'character8_0',
    parent: 'root',
    joint: [218.5, 428.5],
    place: [-40, -90],
    turn: { 0: 0, 46: -2, 132: 1.2, 200: 0 },
  },
  {
    name: 'eyelids',
    picture: 'character8_1',
    parent: 'head',
    place: [64, 95],
    blinks: [11, 119, 172],
  },
  {
    name: 'smile',
    picture: 'character8_2',
    parent: 'head',
    place: [63.5, 155],
    smiles: [17, 72],
  },
  {
    name: 'head',
    picture: 'character8_3',
    parent: 'body',
    joint: [65, 223],
    place: [203, 47],
    turn: { 0: 0, 26: 4, 70: 2, 112: -5, 160: -2, 204: 0 },
  },
  {
    name: 'leg 1',
    picture: 'character8_4',
    joint: [76, 672],
    place: [188, 1395],
    turn: { 0: 0, 52: 1.4, 140: -0.82, 202: 0 },
  },
  {
    name: 'leg 2',
    picture: 'character8_5',
    joint: [181, 646],
    place: [418, 1395],
    turn: { 0: 0, 52: 1.4, 140: -0.82, 202: 0 },
  },
  {
    name: 'pelvis',
    picture: 'character8_6',
    parent: 'root',
    place: [-50, -39.5],
  },
  {
    name: 'arm',
    picture: 'character8_7',
    parent: 'body',
    joint: [24.5, 32.5],
    place: [347.5, 72.5],
    turn: { 0: 3, 36: 7, 88: 0, 128: 4, 172: 1, 204: 3 },
  },
]
export default layers
