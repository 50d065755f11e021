/*
 * Applies a room's replacement model and shows the outcome. The chatId is fixed by the hook, so
 * mutate takes no argument.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { patchChatReplacementModel } from "@/features/storyRooms/api/patchChatReplacementModel";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";

/** Moves the room to the chat mode that replaces its withdrawn one. */
export function usePatchChatReplacementModel(chatId: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: () => patchChatReplacementModel(chatId),
    onSuccess(room) {
      toast({ title: "대화 모드가 변경됐어요" });
      // The answer is the whole room, so it goes straight into the cache: readers of the room see
      // the new model at once, without another request.
      queryClient.setQueryData(chatQueryKeys.getChatRoomInfoV2(chatId).queryKey, room);
    },
    onError: handleErrorWithToast,
  });
}
