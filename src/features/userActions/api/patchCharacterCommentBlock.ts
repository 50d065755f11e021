/*
 * Sends a character's new comment-block flag as the PATCH body, while the id goes into the path
 * alone.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { characterId: string; isCommentBlocked: boolean };

export const patchCharacterCommentBlock = ({ characterId, ...body }: Params) =>
  ApiInstance.Tavio.patch<void>(apiPath`/characters/${characterId}/comment-block`, body);
