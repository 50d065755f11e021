/*
 * Posts an action on a character; all fields but the id, including any report fields, form the
 * body.
 */
import type { ContentUserAction } from "@/features/userActions/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = ContentUserAction & { characterId: string };

export const postCharacterUserActions = ({ characterId, ...body }: Params) =>
  ApiInstance.Tavio.post<void>(apiPath`/characters/${characterId}/character-user-actions`, body);
