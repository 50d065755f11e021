/** Reads an own property by a name from a request, never an inherited one. */
export const lookUp = <Value>(table: Record<string, Value>, name: unknown): Value | undefined =>
  typeof name === "string" && Object.hasOwn(table, name) ? table[name] : undefined;

/** Reads a list of ids from a request. */
export const toIds = (value: unknown): string[] => (Array.isArray(value) ? value.map(String) : []);

const REFUSED_WORDS = ["씨발", "병신", "개새끼"];

export const hasRefusedWord = (text: string) => REFUSED_WORDS.some((word) => text.includes(word));

type Paging = { limit?: string | number; cursor?: string };

export function paginate<Item>(items: Item[], { limit, cursor }: Paging, pageSize = 20) {
  const start = Math.max(0, Number(cursor) || 0);
  const end = start + Math.min(100, Math.max(1, Number(limit) || pageSize));
  return { items: items.slice(start, end), nextCursor: end < items.length ? String(end) : null };
}
