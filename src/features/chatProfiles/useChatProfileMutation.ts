import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";

/**
 * One change of the personas: fills in whose they are, loads the list anew and says that it is done. What belongs to
 * the calling screen, such as going back, is passed with the single call: it falls away when the screen has gone.
 */
export function useChatProfileMutation<Params extends { profileId: string }>(
  change: (params: Params) => Promise<unknown>,
  doneText: string,
) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const getProfileId = () => useUserProfileStore.getState().userProfile?._id ?? "";
  return useMutation({
    mutationFn: (params: Omit<Params, "profileId">) =>
      change({ ...params, profileId: getProfileId() } as Params),
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: myQueryKeys.getChatProfiles(getProfileId()).queryKey });
      toast({ title: doneText });
    },
    onError: handleErrorWithToast,
  });
}
