/*
 * Looks up the reader's room with a character by handing its query to `useOwnRoom`.
 */
import { characterChatQueryKeys } from "@/features/characterChat/queries";
import { useOwnRoom } from "@/features/chat/rooms";

export const useGetCharacterChatByCharacterId = (characterId: string, options?: { isWanted?: boolean }) =>
  useOwnRoom(characterChatQueryKeys.getCharacterChatByCharacterId(characterId), options);
