/*
 * Sends an edited message to the server and hands the stored message to the caller's callback. No
 * cache is touched here, so without onSuccessCallback the list keeps the old text.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { type ChatMessagePatch, patchChatMessage } from "@/features/storyRooms/api/patchChatMessage";
import type { ChatMessage } from "@/features/storyRooms/records";

type Variables = {
  params: ChatMessagePatch;
  onSuccessCallback?: (message: ChatMessage) => void;
  onErrorCallback?: (error: Error) => void;
};

/** Saves an edited message; the caller writes it into the list. */
export function usePatchEpisodeChatMessage() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ params }: Variables) => patchChatMessage(params),
    onSuccess: (message, { onSuccessCallback }) => onSuccessCallback?.(message),
    onError(error, { onErrorCallback }) {
      // The toast comes first and in every case; the callback only adds the caller's own cleanup.
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}
