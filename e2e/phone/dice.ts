/**
 * Lets chance repeat itself: `rollAnew` begins the same row of numbers again. It runs as it stands in a phone's world and
 * in a browser's page, so that both draw the same cards.
 */
export function loadDice() {
  let last = 1
  const next = () => {
    last = (last * 48271) % 2147483647
    return last / 2147483647
  }
  const rollAnew = () => {
    last = 1
  }
  Math.random = next
  Object.assign(globalThis, { rollAnew })
}
