/**
 * Cuts one page from a list; the cursor is the next start index as text, or null at the end.
 */
type Paging = { limit?: string | number; cursor?: string };

export function paginate<Item>(items: Item[], { limit, cursor }: Paging, pageSize = 20) {
  const start = Math.max(0, Number(cursor) || 0);
  // A limit of 500 gives 100, -5 gives 1, and 0 or a word gives pageSize.
  const end = start + Math.min(100, Math.max(1, Number(limit) || pageSize));
  return { items: items.slice(start, end), nextCursor: end < items.length ? String(end) : null };
}
