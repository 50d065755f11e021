/*
 * Saves settings for all rooms optimistically: the cache changes first, then the request is sent,
 * and a success triggers a refetch to confirm the value.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { postChatGlobalSetting } from "@/features/chat/api/postChatGlobalSetting";
import type { ChatGlobalSetting } from "@/features/chat/records";
import { chatSettingQueryKeys } from "./chatSettingQueryKeys";
import { invalidateChatGlobalSetting } from "./invalidateChatGlobalSetting";

type Variables = Partial<ChatGlobalSetting> & { onSuccessCallback?: () => void };

/** The rooms follow a choice at once: what it switches off may cost something. */
export function usePostChatGlobalSetting() {
  const queryClient = useQueryClient();
  const { queryKey } = chatSettingQueryKeys.getChatGlobalSetting;
  return useMutation({
    mutationFn: ({ onSuccessCallback: _callback, ...setting }: Variables) => postChatGlobalSetting(setting),
    async onMutate({ onSuccessCallback: _callback, ...setting }) {
      // Has to come before the cache is written, or a running fetch could replace the new choice
      // with the old one.
      await queryClient.cancelQueries({ queryKey });
      const before = queryClient.getQueryData<ChatGlobalSetting>(queryKey);
      queryClient.setQueryData<ChatGlobalSetting>(queryKey, { ...before, ...setting });
      return before;
    },
    onSuccess(_answer, { onSuccessCallback }) {
      void invalidateChatGlobalSetting(queryClient);
      onSuccessCallback?.();
    },
    // `before` is the snapshot from `onMutate`; writing it back undoes the optimistic change.
    onError(_error, _setting, before) {
      queryClient.setQueryData(queryKey, before);
    },
  });
}
