import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";
import type { CommentDraft } from "./records";

const RETURNED_COMMENTS = "returned-comments";

const read = () => jsonParseSafely<Record<string, CommentDraft>>(userStorage.getString(RETURNED_COMMENTS));

/** Comments that were refused when no field held their words any more. The next field at their place begins with them. */
export const returnedComments = {
  find: (place: string): CommentDraft | undefined => read()[place],
  set: (place: string, draft: CommentDraft | undefined) =>
    userStorage.set(RETURNED_COMMENTS, JSON.stringify({ ...read(), [place]: draft })),
};
