import type { CommentDTO } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Null when no comment is pinned. */
export const getFeedCommentPinned = (feedId: string) =>
  ApiInstance.Tavio.get<CommentDTO | null>(apiPath`/feeds/${feedId}/comments/pinned`);
