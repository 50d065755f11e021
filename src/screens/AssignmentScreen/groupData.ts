/** Consecutive pairs; an odd last item stands alone. */
export const groupData = <Item>(items: Item[]): Item[][] =>
  items.flatMap((_, index) => (index % 2 === 0 ? [items.slice(index, index + 2)] : []));
