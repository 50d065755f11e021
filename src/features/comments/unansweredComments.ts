import { jsonParseSafely } from "@/lib/value";
import { takeUp } from "@/services/http/sendOnce";
import { userStorage } from "@/services/storage/userStorage";
import type { CommentDraft } from "./records";

const UNANSWERED_COMMENTS = "unanswered-comments";

/** Those whose fate isn't known yet. */
const readOpen = () =>
  Object.entries(
    jsonParseSafely<Record<string, CommentDraft>>(userStorage.getString(UNANSWERED_COMMENTS)),
  ).filter(([to]) => takeUp({ to }));

/** Comments that were sent and not answered, by their writes: with them a reload loses no words and no gift. */
export const unansweredComments = {
  set: (to: string, comment: CommentDraft | undefined) =>
    userStorage.set(
      UNANSWERED_COMMENTS,
      JSON.stringify({ ...Object.fromEntries(readOpen()), [to]: comment }),
    ),
  find: (place: string): CommentDraft | undefined => readOpen().find(([to]) => to.startsWith(place))?.[1],
};
