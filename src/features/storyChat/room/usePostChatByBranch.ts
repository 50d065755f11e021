/*
 * Creates a room from a branch of another and hands it to the caller, who decides what follows,
 * such as opening it. No cached list is changed or invalidated here.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { type ChatBranch, postChatByBranch } from "@/features/storyRooms/api/postChatByBranch";
import type { ChatRoomInfo } from "@/features/storyRooms/records";

type Variables = {
  params: ChatBranch;
  onSuccessCallback?: (room: ChatRoomInfo) => void;
  onErrorCallback?: (error: Error) => void;
};

export function usePostChatByBranch() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ params }: Variables) => postChatByBranch(params),
    onSuccess: (room, { onSuccessCallback }) => onSuccessCallback?.(room),
    onError(error, { onErrorCallback }) {
      // The error is shown before the caller's callback, which therefore needs no toast of its
      // own.
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}
