// What the device has kept may come from an older version or be damaged inside. A reader gives back what is sound in
// such a value, and nothing for the rest.

export type Reader<Value> = (value: unknown) => Value | undefined

type Readers<Type> = { [Name in keyof Type]-?: Reader<Type[Name]> }
type OptionalName<Type> = {
  [Name in keyof Type]-?: object extends Pick<Type, Name> ? Name : never
}[keyof Type]

export const flag: Reader<boolean> = value => (typeof value === 'boolean' ? value : undefined)

export const text: Reader<string> = value => (typeof value === 'string' ? value : undefined)

export const number =
  (least = Number.NEGATIVE_INFINITY, most = Number.MAX_VALUE): Reader<number> =>
  value =>
    typeof value === 'number' && value >= least && value <= most ? value : undefined

export const whole =
  (least = 0, most?: number): Reader<number> =>
  value =>
    Number.isInteger(value) ? number(least, most)(value) : undefined

export const oneOf =
  <Word extends string | number>(...words: Word[]): Reader<Word> =>
  value =>
    words.find(word => word === value)

/** The sound entries of a list. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  value =>
    Array.isArray(value) ? value.map(read).filter(item => item !== undefined) : undefined

/** A count that is kept as text; 0 before the first. */
export const countOf = (text: string | null) => Math.max(0, Number.parseInt(text ?? '', 10) || 0)

/** So many whole numbers; an unsound one becomes 0. */
export const counters =
  (length: number): Reader<number[]> =>
  value =>
    Array.isArray(value) ? Array.from({ length }, (_, place) => whole()(value[place]) ?? 0) : undefined

/** A list whose entries have their places: each takes over what is sound in the kept entry at its place. */
export const places =
  <Item extends object>(
    items: Item[],
    read: (value: unknown, item: NoInfer<Item>) => Partial<NoInfer<Item>>,
  ): Reader<Item[]> =>
  value =>
    Array.isArray(value) ? items.map((item, place) => ({ ...item, ...read(value[place], item) })) : undefined

const isRecord = (value: unknown): value is Record<string, unknown> => !!value && typeof value === 'object'

/** The sound members of a record. */
export const members =
  <Type extends object>(readers: Readers<Type>) =>
  (value: unknown): Partial<Type> => {
    const kept: Partial<Type> = {}
    if (!isRecord(value)) return kept
    for (const name of Object.keys(readers) as (keyof Type & string)[]) {
      const member = readers[name](value[name])
      if (member !== undefined) kept[name] = member
    }
    return kept
  }

/** A record of which nothing may be missing but the optional members. */
export const record = <Type extends object>(
  required: Readers<Omit<Type, OptionalName<Type>>>,
  optional?: Readers<Pick<Type, OptionalName<Type>>>,
): Reader<Type> => {
  const read = members({ ...required, ...optional } as Readers<Type>)
  return value => {
    const kept = read(value)
    return isRecord(value) && Object.keys(required).every(name => name in kept) ? (kept as Type) : undefined
  }
}
