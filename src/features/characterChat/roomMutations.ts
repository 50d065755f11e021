/*
 * Each hook here sends one change to the server and then marks the cached queries it touches as
 * stale, so screens get new values by refetching and not from a patched cache.
 * `useUpdateCharacterChat` runs on `usePatchCharacterChat` with a fixed room; the others own their
 * mutation. They differ in whether the mutation waits for the refetch and whether a failure is
 * shown.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import {
  type CharacterChatPatch,
  type ContactSetting,
  patchCharacterChat,
  postCharacterChatCheckContactMessage,
  postCharacterChatContactSetting,
  postReadCharacterChatSummaries,
} from "./api";
import { characterChatQueryKeys, invalidateCharacterChatListQueries } from "./queries";

/**
 * The callbacks travel with the variables so that the mutation's own handlers call them. Callbacks
 * given to `mutate` itself would be dropped once the component has unmounted.
 */
type Variables = {
  params: CharacterChatPatch;
  onSuccessCallback?: () => void;
  onErrorCallback?: (error: Error) => void;
};

/** Changes a room. Pending until the room has been refetched. */
export function usePatchCharacterChat() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ params }: Variables) => patchCharacterChat(params),
    async onSuccess(_room, { params, onSuccessCallback }) {
      const { queryKey } = characterChatQueryKeys.getCharacterChat(params.chatId);
      // The await keeps the mutation pending and makes `onSuccessCallback` run after the refetch.
      // The list queries below are not waited for.
      await queryClient.invalidateQueries({ queryKey });
      // An empty title resets it to the character's name.
      if (params.title !== undefined || params.userNote) void invalidateCharacterChatListQueries(queryClient);
      onSuccessCallback?.();
    },
    onError(error, { onErrorCallback }) {
      handleErrorWithToast(error);
      onErrorCallback?.(error);
    },
  });
}

type Change = Omit<CharacterChatPatch, "chatId"> & {
  onSuccessCallback?: () => void;
  onErrorCallback?: (error: Error) => void;
};

/** Like `usePatchCharacterChat`, for one room. Shows errors, then rejects. */
export function useUpdateCharacterChat({ chatId }: { chatId?: string }) {
  const { mutateAsync } = usePatchCharacterChat();
  return async function update({ onSuccessCallback, onErrorCallback, ...fields }: Change) {
    // Without a room nothing is sent, the promise resolves and neither callback runs.
    if (!chatId) return;
    await mutateAsync({ params: { chatId, ...fields }, onSuccessCallback, onErrorCallback });
  };
}

/** Whether the character may write first. Shows errors, then rejects. */
export function useUpdateCharacterChatContactSetting({ chatId }: { chatId?: string }) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutateAsync } = useMutation({
    async mutationFn(setting: ContactSetting) {
      // Throwing inside the mutation sends a missing id down the same path as a failed request:
      // toast, then rejection.
      if (!chatId) throw new Error("chatId is required");
      return postCharacterChatContactSetting({ ...setting, chatId });
    },
    // `void` drops the promise, so callers continue before the refetch has ended.
    onSuccess: () =>
      void queryClient.invalidateQueries({
        queryKey: characterChatQueryKeys.getCharacterChat(chatId ?? "").queryKey,
      }),
    onError: handleErrorWithToast,
  });
  return mutateAsync;
}

/** Marks an updated memory as read. */
export function usePostCharacterChatSummaryReadStatus() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ chatId }: { chatId: string }) => postReadCharacterChatSummaries(chatId),
    // Returning the promise keeps the mutation pending until the refetch is done.
    onSuccess: (_nothing, { chatId }) =>
      queryClient.invalidateQueries({ queryKey: characterChatQueryKeys.getCharacterChat(chatId).queryKey }),
    onError: handleErrorWithToast,
  });
}

/** Marks contact messages as seen and refetches the unread counts. */
export function useCheckCharacterChatContactMessage({ chatId }: { chatId?: string }) {
  const queryClient = useQueryClient();
  // There is no `onError`, and `mutate` does not reject, so a failure stays silent.
  const { mutate } = useMutation({
    async mutationFn() {
      if (!chatId) throw new Error("chatId is required");
      await postCharacterChatCheckContactMessage({ chatId });
    },
    // The key is a prefix: it matches each query whose key starts with it.
    onSuccess: () => queryClient.invalidateQueries({ queryKey: ["getCharacterChatRoomList"] }),
  });
  return () => mutate();
}
