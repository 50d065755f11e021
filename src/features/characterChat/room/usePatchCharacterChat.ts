/*
 * Patches a room and then refreshes what the cache holds of it. The order is server, room record,
 * lists, caller's callback, so the callback runs when an observed room has already been refetched.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { type CharacterChatPatch, patchCharacterChat } from "@/features/characterChat/api/patchCharacterChat";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import { invalidateCharacterChatListQueries } from "@/features/characterChat/invalidateCharacterChatListQueries";

type Variables = {
  params: CharacterChatPatch;
  onSuccessCallback?: () => void;
  onErrorCallback?: (error: Error) => void;
};

/** Changes the room's own fields; it is done when the room has been read again. */
export function usePatchCharacterChat() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ params }: Variables) => patchCharacterChat(params),
    async onSuccess(_room, { params, onSuccessCallback }) {
      const { queryKey } = characterChatQueryKeys.getCharacterChat(params.chatId);
      // Awaited so that the mutation stays pending until the refetch has settled. The list refresh
      // below is not awaited and cannot delay the callback.
      await queryClient.invalidateQueries({ queryKey });
      // An empty title brings back the character's name.
      if (params.title !== undefined || params.userNote) void invalidateCharacterChatListQueries(queryClient);
      onSuccessCallback?.();
    },
    // The error is reported before the caller's own callback runs; callers of mutateAsync still
    // get the rejection afterwards.
    onError(error, { onErrorCallback }) {
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}
