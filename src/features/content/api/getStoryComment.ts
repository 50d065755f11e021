/*
 * Fetches one comment of a story; the path needs the story's id as well as the comment's.
 */
import type { CommentDTO } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getStoryComment = ({ storyId, commentId }: { storyId: string; commentId: string }) =>
  ApiInstance.Tavio.get<CommentDTO>(apiPath`/stories/${storyId}/comments/${commentId}`);
