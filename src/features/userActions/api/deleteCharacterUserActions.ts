/*
 * Removes one kind of user action from a character; the id and the action are both path segments.
 */
import type { UserAction } from "@/features/userActions/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteCharacterUserActions = ({
  characterId,
  action,
}: {
  characterId: string;
  action: UserAction;
}) => ApiInstance.Tavio.delete<void>(apiPath`/characters/${characterId}/character-user-actions/${action}`);
