import type { StoredMemory } from "./createMemory";

type Paging = { orderBy?: string; cursor?: string; limit?: string };

const PAGE_SIZE = 20;

/** The cursor names the last memory told. It keeps its place when it is deleted, so that none is passed over. */
export function pageMemories(items: StoredMemory[], { orderBy, cursor, limit }: Paging) {
  const ordered = orderBy === "oldest" ? [...items].reverse() : items;
  const isThere = ({ isDeleted }: StoredMemory) => !isDeleted;
  const rest = ordered.slice(ordered.findIndex(({ _id }) => _id === cursor) + 1).filter(isThere);
  const summaries = rest.slice(0, Math.min(100, Math.max(1, Number(limit) || PAGE_SIZE)));
  return {
    summaries,
    totalCount: items.filter(isThere).length,
    nextCursor: summaries.length < rest.length ? (summaries.at(-1)?._id ?? null) : null,
  };
}
