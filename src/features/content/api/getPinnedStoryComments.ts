import type { CommentDTO } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Null when no comment is pinned; a failure counts as none. */
export const getPinnedStoryComments = (storyId: string) =>
  ApiInstance.Tavio.get<CommentDTO | null>(apiPath`/stories/${storyId}/comments/pinned`).catch(() => null);
