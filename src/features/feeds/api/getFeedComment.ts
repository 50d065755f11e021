import type { CommentDTO } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getFeedComment = (feedId: string, commentId: string) =>
  ApiInstance.Tavio.get<CommentDTO>(apiPath`/feeds/${feedId}/comments/${commentId}`);
