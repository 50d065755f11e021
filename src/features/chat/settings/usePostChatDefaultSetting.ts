/*
 * Saves changed defaults of new rooms, then invalidates their cache entry and runs the caller's
 * callback. The callback is removed from the variables before the request.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { postChatDefaultSetting } from "@/features/chat/api/postChatDefaultSetting";
import type { ChatDefaultSetting } from "@/features/chat/records";
import { invalidateChatDefaultSetting } from "./invalidateChatDefaultSetting";

type Variables = Partial<ChatDefaultSetting> & { onSuccessCallback?: () => void };

/** What new rooms begin with. Telling a failure is the caller's. */
export function usePostChatDefaultSetting() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ onSuccessCallback: _callback, ...setting }: Variables) => postChatDefaultSetting(setting),
    // The callback doesn't wait for the refetch, so cached defaults may still be old.
    onSuccess(_answer, { onSuccessCallback }) {
      void invalidateChatDefaultSetting(queryClient);
      onSuccessCallback?.();
    },
  });
}
