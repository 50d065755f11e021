/**
 * Picks a random item by index. The list must not be empty, or the result is undefined.
 */
export const pickOne = <Item>(items: readonly Item[]): Item =>
  items[Math.floor(Math.random() * items.length)] as Item;
