import { dollarsRender } from './money'

test.each([
  [0, undefined, '$ 0'],
  [999.99, undefined, '$ 999'],
  [1000, true, '$ 1 000'],
  [1500, false, '1 500'],
  [100_000, undefined, '$ 100 000'],
  [192_000_000, undefined, '$ 192 000 000'],
  [-250, undefined, '$ 0'],
  [-0.5, undefined, '$ 0'],
  [undefined, false, '0'],
])('%s dollars, sign %s: %s', (amount, withSign, text) => {
  expect(dollarsRender(amount, withSign)).toBe(text)
})
