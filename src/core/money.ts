/** An amount of the game's dollars: "$ 1 500", or "1 500" without the sign. Fractions are dropped. */
export function dollarsRender(amount: number | null | undefined, withSign = true): string {
  const whole = amount && amount > 0 ? Math.floor(amount) : 0
  const grouped = String(whole).replace(/\B(?=(\d{3})+$)/g, ' ')
  return withSign ? `$ ${grouped}` : grouped
}
