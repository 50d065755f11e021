import { useQueryClient } from "@tanstack/react-query";
import { getCharacterChatMessage } from "@/features/characterChat/api/getCharacterChatMessage";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { createCharacterChatMessageListActions } from "./createCharacterChatMessageListActions";

/** Reads one message anew, and lays it over the cached one in whatever order the room shows them. */
export function useRefetchCharacterChatMessage({ chatId }: { chatId?: string }) {
  const queryClient = useQueryClient();
  return async function refetch(messageId: string): Promise<CharacterChatMessage> {
    if (!chatId) throw new Error("chatId is required");
    const message = await getCharacterChatMessage({ chatId, messageId });
    createCharacterChatMessageListActions(queryClient, chatId).patchMessageById(messageId, () => message);
    return message;
  };
}
