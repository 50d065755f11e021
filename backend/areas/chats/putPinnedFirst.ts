/** For lists: the room that was pinned last leads, the others keep their order. */
export const putPinnedFirst = <Room extends { pinnedAt?: string | null }>(rooms: Room[]): Room[] =>
  [...rooms].sort((a, b) => (b.pinnedAt ?? "").localeCompare(a.pinnedAt ?? ""));
