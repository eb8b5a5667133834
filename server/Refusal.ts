/** An answer that says no. The game reads the alias; nothing has changed. */
export class Refusal extends Error {
  readonly alias: string
  readonly status: number

  constructor(alias: string, status = 400) {
    super(alias)
    this.alias = alias
    this.status = status
  }
}
