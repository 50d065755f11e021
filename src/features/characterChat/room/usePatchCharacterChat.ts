import { useMutation, useMutationState, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { type CharacterChatPatch, patchCharacterChat } from "@/features/characterChat/api/patchCharacterChat";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import { invalidateCharacterChatListQueries } from "@/features/characterChat/invalidateCharacterChatListQueries";

type Variables = {
  params: CharacterChatPatch;
  onSuccessCallback?: () => void;
  onErrorCallback?: (error: Error) => void;
};

const MUTATION_KEY = ["patchCharacterChat"];

/** The chat mode that is being saved for a room: it is shown, with its price, from the press on. */
export const useChosenChatModelId = (chatId: string) =>
  useMutationState({
    filters: { mutationKey: MUTATION_KEY, status: "pending" },
    select: ({ state }) => (state.variables as Variables).params,
  }).findLast((params) => params.chatId === chatId && params.chatModelId)?.chatModelId;

/** Changes the room's own fields; it is done when the room has been read again. */
export function usePatchCharacterChat() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationKey: MUTATION_KEY,
    mutationFn: ({ params }: Variables) => patchCharacterChat(params),
    async onSuccess(_room, { params, onSuccessCallback }) {
      const { queryKey } = characterChatQueryKeys.getCharacterChat(params.chatId);
      await queryClient.invalidateQueries({ queryKey });
      // An empty title brings back the character's name.
      if (params.title !== undefined || params.userNote) void invalidateCharacterChatListQueries(queryClient);
      onSuccessCallback?.();
    },
    onError(error, { onErrorCallback }) {
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}
