/*
 * Tells the server that a room's memory was read, and on success has the room's info loaded again.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { postReadChatSummaries } from "./api/postReadChatSummaries";

/** The reader has seen what the room's memory took in. */
export function usePostChatSummaryReadStatus() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ chatId }: { chatId: string }) => postReadChatSummaries(chatId),
    onSuccess(_answer, { chatId }) {
      // Not awaited, so the mutation settles before the fresh room info is there. After a failure
      // nothing is invalidated.
      void queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey });
    },
    onError: handleErrorWithToast,
  });
}
