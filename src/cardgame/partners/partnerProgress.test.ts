import { partnerProgress } from './partnerProgress'

const photo = (openParts: number) => ({
  id: 1,
  viewed: false,
  openParts: Array.from({ length: openParts }, (_, part) => part + 1),
})

test.each<[number, number, number[] | undefined, number, number]>([
  [5, 10, undefined, 0, 50],
  [5, 10, undefined, 20, 40],
  [7, 12, undefined, 20, 46],
  [2, 6, undefined, 0, 33],
  [1, 6, undefined, 0, 0],
  [6, 6, undefined, 100, 100],
  [1, 10, [0], 0, 0],
  [1, 10, [1], 0, 16],
  [5, 10, [2], 0, 50],
  [10, 10, [3], 0, 90],
  [10, 10, [4], 20, 100],
  [3, 10, [4, 0], 0, 38],
  [10, 10, [0, 0], 0, 60],
  [9, 10, [4, 4], 0, 94],
  [9, 10, [4, 4], 100, 0],
])(
  'level %i of %i with photo parts %j and step %i is %i %%',
  (currentLevel, maxLevel, parts, step, percent) => {
    expect(partnerProgress({ currentLevel, maxLevel, photos: parts?.map(photo) }, step)).toBe(percent)
  },
)
