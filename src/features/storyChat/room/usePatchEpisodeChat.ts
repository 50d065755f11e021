/*
 * Saves changed room fields, then refetches what shows them before telling the caller. The
 * server's answer is not written to the cache; the room is read again instead.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { type ChatPatch, patchChat } from "@/features/storyRooms/api/patchChat";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { invalidateEpisodeChatListQueries } from "@/features/storyRooms/invalidateEpisodeChatListQueries";

type Variables = {
  params: ChatPatch;
  onSuccessCallback?: (params: ChatPatch) => void;
  onErrorCallback?: (error: Error) => void;
};

/** Changes the room's own fields; it is done when the room has been read again. */
export function usePatchEpisodeChat() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ params }: Variables) => patchChat(params),
    async onSuccess(_room, { params, onSuccessCallback }) {
      // Awaited, so the mutation stays pending until mounted readers of the room have new data. A
      // failed refetch doesn't reject, so the callback still runs.
      await queryClient.invalidateQueries({
        queryKey: chatQueryKeys.getChatRoomInfoV2(params.chatId).queryKey,
      });
      // Title and note concern the room lists as well; a patch of chatModelId alone skips them.
      if (params.title || params.userNote) await invalidateEpisodeChatListQueries(queryClient);
      onSuccessCallback?.(params);
    },
    onError(error, { onErrorCallback }) {
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}
