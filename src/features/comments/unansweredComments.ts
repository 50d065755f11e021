import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";
import type { CommentDraft } from "./records";

const UNANSWERED_COMMENTS = "unanswered-comments";

type UnansweredComment = {
  /** As it was sent first: so its write is known. */
  as: string;
  /** As it was sent last. */
  draft: CommentDraft;
};

const read = () =>
  jsonParseSafely<Record<string, UnansweredComment>>(userStorage.getString(UNANSWERED_COMMENTS));

/** Comments that were sent and not answered, by where they were written: with them a reload loses no gift. */
export const unansweredComments = {
  get: (place: string): UnansweredComment | undefined => read()[place],
  set: (place: string, comment: UnansweredComment | undefined) =>
    userStorage.set(UNANSWERED_COMMENTS, JSON.stringify({ ...read(), [place]: comment })),
};
