/*
 * Fetches the comment block of a profile, addressed by the profile's id.
 */
import type { CommentBlock } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCommentBlock = (profileId: string) =>
  ApiInstance.Tavio.get<CommentBlock>(apiPath`/profiles/${profileId}/comment-block`);
