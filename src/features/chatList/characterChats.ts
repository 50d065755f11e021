/*
 * Collects the hooks behind the list of chats with characters: reading, deleting, pinning and
 * renaming. Deleting and pinning pass their requests to shared room hooks, while renaming edits
 * the cache itself. The reading, deleting and renaming hooks all name the same list query and its
 * "characterChats" field, which must agree for a change to show up in the list.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import {
  deleteCharacterChat,
  deleteCharacterChats,
  patchCharacterChat,
  patchPinCharacterChat,
  patchUnpinCharacterChat,
} from "@/features/characterChat/api";
import { characterChatInfiniteQuery, characterChatQueryKeys } from "@/features/characterChat/queries";
import type { CharacterChat, ListedCharacterChat } from "@/features/characterChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { createPageEdits } from "@/services/query/pageEdits";
import { type PinnableList, showDeletionFailure, useDeleteRooms, useTogglePin } from "./roomActions";
import { useRoomList } from "./roomList";

/**
 * Shared by single and bulk deletion, so both treat the same caches and show the same message. The
 * keys name the list, and related adds the lookup of a chat by its character.
 */
const characterChatDeletion = {
  keys: [characterChatInfiniteQuery.getCharacterChatRoomList._def],
  field: "characterChats",
  related: [characterChatQueryKeys.getCharacterChatByCharacterId],
  success: "채팅방이 삭제되었어요",
  // The wrapper drops any arguments that the caller hands over.
  onFailure: () => showDeletionFailure(),
};

export const useDeleteCharacterChat = () =>
  useDeleteRooms({
    ...characterChatDeletion,
    // The variables are an object here but a plain array in the bulk version; getIds brings both
    // to a list of ids.
    getIds: ({ chatId }: { chatId: string }) => [chatId],
    request: ({ chatId }) => deleteCharacterChat(chatId),
  });

export const useDeleteCharacterChats = () =>
  useDeleteRooms({
    ...characterChatDeletion,
    getIds: (chatIds: string[]) => chatIds,
    request: deleteCharacterChats,
  });

export const useGetCharacterChatRoomList = () =>
  useRoomList(characterChatInfiniteQuery.getCharacterChatRoomList({}), "characterChats");

export const useTogglePinCharacterChat = (list: PinnableList<ListedCharacterChat>) =>
  useTogglePin({
    list,
    pin: patchPinCharacterChat,
    unpin: patchUnpinCharacterChat,
    // Given for pinning only; no event is passed for unpinning.
    onPin: ({ _id, character }) =>
      Analytics.logEvent("done_chat_room_pin", {
        character_id: character._id,
        character_name: character.name,
        chat_id: _id,
        feature_name: "single_character",
        service_detail: "chat",
      }),
  });

export function useUpdateCharacterChatTitle() {
  const client = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: (variables: { chatId: string; title: string }) => patchCharacterChat(variables),
    // Works from the variables that were sent, since the answer is ignored. The order is edit,
    // invalidate, message; neither reload is awaited, so the message doesn't depend on them.
    onSuccess(_answer, { chatId, title }) {
      // A key without parameters, so invalidating it reaches the list whatever parameters it was
      // loaded with.
      const { _def } = characterChatInfiniteQuery.getCharacterChatRoomList;
      createPageEdits<CharacterChat>(client, { keys: [_def], field: "characterChats" }).mutateItem({
        _id: chatId,
        title,
      });
      // A list request in flight may still return the old title.
      for (const queryKey of [_def, characterChatQueryKeys.getCharacterChat(chatId).queryKey])
        void client.invalidateQueries({ queryKey });
      toast({ title: "채팅방 이름이 수정되었어요" });
    },
    onError: handleErrorWithToast,
  });
}
