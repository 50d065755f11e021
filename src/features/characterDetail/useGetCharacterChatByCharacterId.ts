import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import { useOwnRoom } from "@/features/chat/useOwnRoom";

export const useGetCharacterChatByCharacterId = (characterId: string) =>
  useOwnRoom(characterChatQueryKeys.getCharacterChatByCharacterId(characterId));
