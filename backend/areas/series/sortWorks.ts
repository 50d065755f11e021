/**
 * Sorts stories or series by a text from the query, made of a field and a direction.
 */
type Sortable = { createdAt: string; likeCount: number; totalMessageCount?: number };

const FIELDS = ["createdAt", "likeCount", "totalMessageCount"] as const;

/** Sorts by values such as "likeCount.desc". Keeps the order for unknown fields. */
export function sortWorks<Work extends Sortable>(works: Work[], sort?: string): Work[] {
  const [name, direction] = String(sort ?? "").split(".");
  const field = FIELDS.find((each) => each === name);
  if (!field) return works;
  // A missing or unknown direction sorts downwards.
  const sign = direction === "asc" ? 1 : -1;
  // toSorted leaves the caller's array as it was. Missing counts compare as 0.
  return works.toSorted((a, b) => {
    const [first = 0, second = 0] = [a[field], b[field]];
    return first === second ? 0 : first > second ? sign : -sign;
  });
}
