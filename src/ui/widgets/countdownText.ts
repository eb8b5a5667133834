const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0')

/** Hours, minutes and seconds that are left; hours go on beyond a day. A time that has run out reads zero. */
export function countdownText(milliseconds: number): [hours: string, minutes: string, seconds: string] {
  const seconds = Math.max(0, milliseconds) / 1000
  return [twoDigits(seconds / 3600), twoDigits((seconds / 60) % 60), twoDigits(seconds % 60)]
}
