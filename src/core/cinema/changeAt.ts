/** A copy of a list with the entry at one place replaced. */
export const changeAt = <Item>(list: readonly Item[], place: number, change: (item: Item) => Item): Item[] =>
  list.map((item, index) => (index === place ? change(item) : item))
