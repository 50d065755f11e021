import { firstLikes } from "../../seed/likes";

export type Mark = "like" | "dislike" | "block" | "report";

/** What people think of works: who liked, disliked, blocked or reported which. */
export function createMarks() {
  const key = (userId: string, mark: Mark, workId: string) => `${userId} ${mark} ${workId}`;
  const marks = new Set(firstLikes.map((workId) => key("user-jiu", "like", workId)));
  return {
    has: (userId: string | undefined, mark: Mark, workId: string) =>
      userId !== undefined && marks.has(key(userId, mark, workId)),
    /** The works that somebody marked, the latest first. */
    of(userId: string, mark: Mark): string[] {
      const start = key(userId, mark, "");
      const found = [...marks].filter((each) => each.startsWith(start));
      return found.map((each) => each.slice(start.length)).reverse();
    },
    set: (userId: string, mark: Mark, workId: string) => marks.add(key(userId, mark, workId)),
    unset: (userId: string, mark: Mark, workId: string) => marks.delete(key(userId, mark, workId)),
  };
}
