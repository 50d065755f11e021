/*
 * Saves a room's contact setting and then marks the cached room as stale. The returned function is
 * the mutation's mutateAsync, so a caller can await it and must handle its rejection.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import {
  type ContactSetting,
  postCharacterChatContactSetting,
} from "@/features/characterChat/api/postCharacterChatContactSetting";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";

/** Whether the character may write first. Rejects after it has told about a failure. */
export function useUpdateCharacterChatContactSetting({ chatId }: { chatId?: string }) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutateAsync } = useMutation({
    async mutationFn(setting: ContactSetting) {
      // Thrown inside the mutation so that a missing id takes the same path as a failed request:
      // the error handler runs, then the promise rejects.
      if (!chatId) throw new Error("chatId is required");
      return postCharacterChatContactSetting({ ...setting, chatId });
    },
    // The void drops the promise, so callers continue without waiting for the room to be
    // refetched.
    onSuccess: () =>
      void queryClient.invalidateQueries({
        queryKey: characterChatQueryKeys.getCharacterChat(chatId ?? "").queryKey,
      }),
    onError: handleErrorWithToast,
  });
  return mutateAsync;
}
