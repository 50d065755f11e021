/*
 * Holds the mutations that change a room or branch off a new one. They differ in how the cache
 * follows: a patch refetches the room, a model replacement writes the returned room directly, and
 * a branch leaves the cache to its caller. Failures of all three end in a toast; patch and branch
 * then also call the caller's error callback.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import {
  type ChatBranch,
  type ChatPatch,
  patchChat,
  patchChatReplacementModel,
  postChatByBranch,
} from "./api";
import { chatQueryKeys, invalidateEpisodeChatListQueries } from "./queries";
import type { ChatRoomInfo } from "./records";

type PatchVariables = {
  params: ChatPatch;
  onSuccessCallback?: (params: ChatPatch) => void;
  onErrorCallback?: (error: Error) => void;
};

/** Changes the room. Pending until the room has been refetched. */
export function usePatchEpisodeChat() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ params }: PatchVariables) => patchChat(params),
    async onSuccess(_room, { params, onSuccessCallback }) {
      // The callback must find the new room in the cache, so the refetch is awaited. It resolves
      // even if the refetch fails.
      await queryClient.invalidateQueries({
        queryKey: chatQueryKeys.getChatRoomInfoV2(params.chatId).queryKey,
      });
      // The lists are refetched after the room, not alongside it, and a patch of only
      // maxOutputSettings leaves them alone.
      if (params.title || params.userNote) await invalidateEpisodeChatListQueries(queryClient);
      // Passes on the fields that were sent, not the room that came back.
      onSuccessCallback?.(params);
    },
    onError(error, { onErrorCallback }) {
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}

type BranchVariables = {
  params: ChatBranch;
  onSuccessCallback?: (room: ChatRoomInfo) => void;
  onErrorCallback?: (error: Error) => void;
};

export function usePostChatByBranch() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ params }: BranchVariables) => postChatByBranch(params),
    // Gets the new room, whose _id the caller needs to go there.
    onSuccess: (room, { onSuccessCallback }) => onSuccessCallback?.(room),
    onError(error, { onErrorCallback }) {
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}

/** Switches the room to the replacement of its removed model. */
export function usePatchChatReplacementModel(chatId: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: () => patchChatReplacementModel(chatId),
    onSuccess(room) {
      toast({ title: "대화 모드가 변경됐어요" });
      // Replaces the cached room under the same key that useGetEpisodeChat reads, so no refetch is
      // needed.
      queryClient.setQueryData(chatQueryKeys.getChatRoomInfoV2(chatId).queryKey, room);
    },
    onError: handleErrorWithToast,
  });
}
