import type { CommentVM } from "./records";

const isMissing = (id: string | undefined) => !id || id === "none";

/** Whether the writer has no profile to open. */
export const isAnonymousComment = (comment?: {
  writer?: Partial<Pick<CommentVM["writer"], "zorliUid" | "userId">>;
}) => isMissing(comment?.writer?.zorliUid) || isMissing(comment?.writer?.userId);
