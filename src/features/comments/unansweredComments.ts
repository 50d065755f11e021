import { jsonParseSafely } from "@/lib/value";
import { takeUp } from "@/services/http/sendOnce";
import { userStorage } from "@/services/storage/userStorage";
import type { UnansweredComment } from "./records";
import type { CommentTarget } from "./threads/getCommentThread";

const UNANSWERED_COMMENTS = "unanswered-comments";

type Kept = { target: CommentTarget; draft: UnansweredComment["draft"] };

const read = () =>
  Object.entries(jsonParseSafely<Record<string, Kept>>(userStorage.getString(UNANSWERED_COMMENTS)));

/** Comments that were sent and not answered, by their writes: with them a restart loses no words and no gift. */
export const unansweredComments = {
  isEmpty: () => read().length === 0,
  set: (to: string, comment: Kept | undefined) =>
    userStorage.set(UNANSWERED_COMMENTS, JSON.stringify({ ...Object.fromEntries(read()), [to]: comment })),
  /** Those that the server still knows by their keys. */
  getOpen: () =>
    read()
      .filter(([to]) => takeUp({ to }))
      .map(([, kept]) => kept),
  /** The words of one that can't be finished any more are left to their writer. */
  find(place: string): UnansweredComment | undefined {
    const [to, kept] = read().find(([each]) => each.startsWith(place)) ?? [];
    if (!to || !kept) return undefined;
    const isOpen = takeUp({ to });
    if (!isOpen) unansweredComments.set(to, undefined);
    return { draft: kept.draft, isOpen };
  },
};
