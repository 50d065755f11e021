/*
 * Builds the comment paths of a target. A comment's path extends the list's, as in
 * /stories/winter-duke/comments/c1.
 */
import type { CommentTarget } from "@/features/comments/threads/getCommentThread";
import { apiPath } from "@/services/http/apiPath";

export const getCommentsPath = ({ targetType, targetId }: CommentTarget) =>
  apiPath`/${targetType}/${targetId}/comments`;

export const getCommentPath = (target: CommentTarget, commentId: string) =>
  getCommentsPath(target) + apiPath`/${commentId}`;
