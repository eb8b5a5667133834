/**
 * The visitors of the cinemas, one for each picture `person_<n>`: the side to which the picture faces, and where the hips
 * lie across it. Legs hang there, and the arm in front swings unless it holds something.
 */
export const figures: readonly { faces: 1 | -1; hips: readonly number[]; holds?: true }[] = [
  { faces: -1, hips: [14.5] },
  { faces: 1, hips: [15] },
  { faces: 1, hips: [40] },
  { faces: -1, hips: [20], holds: true },
  { faces: 1, hips: [12] },
  { faces: 1, hips: [18] },
  { faces: -1, hips: [68, 25.4] },
  { faces: 1, hips: [23] },
  { faces: 1, hips: [23], holds: true },
  { faces: 1, hips: [24] },
  { faces: 1, hips: [21.5] },
  { faces: -1, hips: [16] },
  { faces: -1, hips: [16.5] },
  { faces: 1, hips: [23] },
  { faces: -1, hips: [21] },
  { faces: -1, hips: [22] },
  { faces: -1, hips: [24], holds: true },
  { faces: 1, hips: [23] },
  { faces: 1, hips: [23] },
  { faces: 1, hips: [23] },
]
