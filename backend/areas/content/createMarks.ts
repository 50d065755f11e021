export type Mark = "like" | "dislike" | "block" | "report";

/** What people think of works: who liked, disliked, blocked or reported which. */
export function createMarks() {
  const marks = new Set<string>();
  const key = (userId: string, mark: Mark, workId: string) => `${userId} ${mark} ${workId}`;
  return {
    has: (userId: string | undefined, mark: Mark, workId: string) =>
      userId !== undefined && marks.has(key(userId, mark, workId)),
    set: (userId: string, mark: Mark, workId: string) => marks.add(key(userId, mark, workId)),
    unset: (userId: string, mark: Mark, workId: string) => marks.delete(key(userId, mark, workId)),
  };
}
