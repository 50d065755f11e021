/*
 * Keeps all users' marks on works in one set of text keys, which lives only in memory.
 */
import { firstLikes } from "../../seed/people";

export type ActionType = "like" | "dislike" | "block" | "report";

/** Works that users have liked, disliked, blocked or reported. */
export function createUserActions() {
  // The parts are joined by spaces, so user ids must not contain any.
  const key = (userId: string, action: ActionType, workId: string) => `${userId} ${action} ${workId}`;
  const actions = new Set(firstLikes.map((workId) => key("user-jiu", "like", workId)));
  return {
    has: (userId: string | undefined, action: ActionType, workId: string) =>
      userId !== undefined && actions.has(key(userId, action, workId)),
    /** Ids of the works, latest first. */
    of(userId: string, action: ActionType): string[] {
      // An empty work id leaves a prefix ending in a space, so "user-ji" can't match keys of
      // "user-jiu".
      const start = key(userId, action, "");
      const found = [...actions].filter((each) => each.startsWith(start));
      // A set keeps insertion order. Marking a work again doesn't move it to the front, unless it
      // was unset before.
      return found.map((each) => each.slice(start.length)).reverse();
    },
    set: (userId: string, action: ActionType, workId: string) => actions.add(key(userId, action, workId)),
    unset: (userId: string, action: ActionType, workId: string) =>
      actions.delete(key(userId, action, workId)),
  };
}
