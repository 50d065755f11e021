/*
 * Turns the choice between the two story layouts into a boolean and patches it into the user's
 * profile settings. A success reloads the profile, so that screens reading it see the new layout;
 * a failure goes to the toast handler.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import type { EpisodeChatBubbleTheme } from "@/features/storyChat/enums";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { ApiInstance } from "@/services/http/ApiInstance";

const patchUiSetting = (body: { isEpisodeBubbleEnabled: boolean }) =>
  ApiInstance.Tavio.patch("/profiles/ui-setting", body);

/** Saved in the profile, so it applies to all of the user's devices. */
export function useUpdateBubbleTheme() {
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate } = useMutation({
    mutationFn: patchUiSetting,
    onSuccess: reloadMyProfile,
    onError: handleErrorWithToast,
  });
  return {
    // "chat" sends true and "novel" sends false.
    updateBubbleTheme: (theme: EpisodeChatBubbleTheme) =>
      mutate({ isEpisodeBubbleEnabled: theme === "chat" }),
  };
}
