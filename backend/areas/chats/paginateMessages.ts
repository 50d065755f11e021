type Paging = { sortOrder?: string; limit?: string; cursor?: string };

const PAGE_SIZE = 10;

/** The cursor names the last message told, and its place in case it is deleted: new messages shift nothing. */
export function paginateMessages<Message extends { _id: string }>(
  messages: Message[],
  { sortOrder, limit, cursor = "" }: Paging,
) {
  const ordered = sortOrder === "asc" ? messages : [...messages].reverse();
  const [place, lastId] = cursor.split("_");
  const last = ordered.findIndex(({ _id }) => _id === lastId);
  const start = last < 0 ? Number(place) || 0 : last + 1;
  const end = start + Math.min(100, Math.max(1, Number(limit) || PAGE_SIZE));
  const page = ordered.slice(start, end);
  return { messages: page, nextCursor: end < ordered.length ? `${end - 1}_${page.at(-1)?._id}` : null };
}
