import type { CommentDraft, CommentDTO } from "@/features/comments/records";
import type { CommentTarget } from "@/features/comments/threads/getCommentThread";
import { ApiInstance } from "@/services/http/ApiInstance";
import { getCommentsPath } from "./commentPaths";

/** With the same `writeKey` the comment is written, and its gift paid, once. */
export const postComment = (target: CommentTarget, draft: CommentDraft, writeKey: string) =>
  ApiInstance.Tavio.post<CommentDTO>(getCommentsPath(target), draft, {
    headers: { "Idempotency-Key": writeKey },
  });
