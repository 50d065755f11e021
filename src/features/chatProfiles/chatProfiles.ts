import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { deleteChatProfile, patchChatProfile, postChatProfile } from "./api";

/** The personas of the signed-in person, for stories and characters alike. */
export function useGetCharacterChatProfiles() {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id ?? "");
  const { data, isPending, isError, refetch } = useQuery({
    ...myQueryKeys.getChatProfiles(profileId),
    enabled: profileId !== "",
  });
  return {
    chatProfiles: data?.chatProfiles ?? [],
    /** Also while it isn't known yet whose they are. */
    isLoading: isPending,
    hasFailed: isError && !data,
    refetch,
  };
}

/**
 * One change of the personas: fills in whose they are, loads the list anew and says that it is done. What belongs to
 * the calling screen, such as going back, is passed with the single call: it falls away when the screen has gone.
 */
function useChatProfileMutation<Params extends { profileId: string }>(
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

export const usePostCharacterChatProfile = () =>
  useChatProfileMutation(postChatProfile, "대화 프로필이 추가되었어요");

/** Changes a persona's words, or makes one the representative. */
export const usePatchChatProfile = (isEdit = false) =>
  useChatProfileMutation(
    patchChatProfile,
    isEdit ? "대화 프로필이 수정되었어요" : "대표 프로필이 변경되었어요",
  );

export const useDeleteChatProfile = () =>
  useChatProfileMutation(deleteChatProfile, "대화 프로필이 삭제되었어요");
