import { buildingLayers, buildingText } from './buildingLayers'

test.each([
  [1, '1'],
  [3, '1 2 3'],
  [4, '4 2 3'],
  [5, '5 4 2 3'],
  [12, '5 4 2 3 6 7 8 9 10 12 11'],
  [21, '14 13 5 4 2 3 6 7 8 9 10 12 11 15 16 17 18 19 20 21'],
  [22, '1'],
])('at level %i the building is made of %s', (level, elements) => {
  expect(
    buildingLayers(level, {})
      .map(({ element }) => element)
      .join(' '),
  ).toBe(elements)
})

test('the back end is told elements and styles, the ground always in its first', () => {
  const text = (level: number, styles = {}) => buildingText(buildingLayers(level, styles), level)
  expect(text(1, { 1: 3 })).toBe('2-1')
  expect(text(5, { 2: 3 })).toBe(`6-1, 5-1,${' '.repeat(9)}3-3, 4-1`)
  expect(text(13)).toContain(`6-1,${' '.repeat(10)}5-1`)
})
