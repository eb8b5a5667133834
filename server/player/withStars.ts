/** `progress` holds one digit per level number; a better result replaces the older one. */
export function withStars(progress: string, number: number, stars: number) {
  const digits = progress.padEnd(number, '0')
  const best = Math.max(stars, Number(digits[number - 1]))
  return digits.slice(0, number - 1) + best + digits.slice(number)
}
