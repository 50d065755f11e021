/*
 * Tells the server that a room's memory has been read, then invalidates the cached room, whose
 * isSummaryUpdated flag would otherwise stay stale.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { postReadCharacterChatSummaries } from "@/features/characterChat/api/postReadCharacterChatSummaries";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";

/** Marks a room's changed memory as read. */
export function usePostCharacterChatSummaryReadStatus() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ chatId }: { chatId: string }) => postReadCharacterChatSummaries(chatId),
    // Returning the promise keeps the mutation pending until an observed room has been refetched.
    onSuccess: (_nothing, { chatId }) =>
      queryClient.invalidateQueries({ queryKey: characterChatQueryKeys.getCharacterChat(chatId).queryKey }),
    onError: handleErrorWithToast,
  });
}
