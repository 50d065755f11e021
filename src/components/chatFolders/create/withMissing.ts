/** The list, and what has left it since it was `before`, each at its old place. */
export function withMissing<Item extends { _id: string }>(list: Item[], before: Item[]): Item[] {
  const listed = new Set(list.map(({ _id }) => _id));
  const all = [...list];
  for (const [index, item] of before.entries()) if (!listed.has(item._id)) all.splice(index, 0, item);
  return all;
}
