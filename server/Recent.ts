/** Keeps the latest values by key, and starts over when there are too many. */
export class Recent<Key, Value> {
  readonly #most: number
  readonly #values = new Map<Key, Value>()

  constructor(most: number) {
    this.#most = most
  }

  get(key: Key) {
    return this.#values.get(key)
  }

  set(key: Key, value: Value) {
    if (this.#values.size >= this.#most) this.#values.clear()
    this.#values.set(key, value)
    return value
  }

  delete(key: Key) {
    this.#values.delete(key)
  }
}
