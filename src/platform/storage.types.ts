/** The device's key-value store. Values are texts; an absent key reads as null. Every call can reject. */
export type KeyValueStore = {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
  clear(): Promise<void>
}
