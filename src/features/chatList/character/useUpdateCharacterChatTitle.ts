/*
 * Renames a chat with a character. Once the server has accepted, the title is edited in the cached
 * list and then the list and the chat's own query are invalidated. The edit comes first so the new
 * name needn't wait for a reload.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { patchCharacterChat } from "@/features/characterChat/api/patchCharacterChat";
import { characterChatInfiniteQuery } from "@/features/characterChat/characterChatInfiniteQuery";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import type { CharacterChat } from "@/features/characterChat/records";
import { createPageEdits } from "@/services/query/createPageEdits";

export function useUpdateCharacterChatTitle() {
  const client = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: (variables: { chatId: string; title: string }) => patchCharacterChat(variables),
    // The server's answer isn't used; id and title are those that were sent.
    onSuccess(_answer, { chatId, title }) {
      // The list's key without parameters, used for both the edit and the invalidation so that
      // they aim at the same list.
      const { _def } = characterChatInfiniteQuery.getCharacterChatRoomList;
      createPageEdits<CharacterChat>(client, { keys: [_def], field: "characterChats" }).mutateItem({
        _id: chatId,
        title,
      });
      // A list that was just loading has the old name.
      for (const queryKey of [_def, characterChatQueryKeys.getCharacterChat(chatId).queryKey])
        void client.invalidateQueries({ queryKey });
      toast({ title: "채팅방 이름이 수정되었어요" });
    },
    onError: handleErrorWithToast,
  });
}
