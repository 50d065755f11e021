/*
 * Fetches one comment of a character; both ids are needed, as the path nests one under the other.
 */
import type { CommentDTO } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCharacterComment = ({ characterId, commentId }: { characterId: string; commentId: string }) =>
  ApiInstance.Tavio.get<CommentDTO>(apiPath`/characters/${characterId}/comments/${commentId}`);
