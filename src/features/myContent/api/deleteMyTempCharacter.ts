import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** The draft of a character is addressed by the character. */
export const deleteMyTempCharacter = ({ characterId }: { characterId: string }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/characters/${characterId}/drafts`);
