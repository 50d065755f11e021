import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { deleteChatProfile, patchChatProfile, postChatProfile } from "./api";

/** The user's personas, for stories and characters. */
export function useGetCharacterChatProfiles() {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id ?? "");
  const { data, isPending, isError, refetch } = useQuery({
    ...myQueryKeys.getChatProfiles(profileId),
    enabled: profileId !== "",
  });
  return {
    chatProfiles: data?.chatProfiles ?? [],
    isLoading: isPending,
    hasFailed: isError && !data,
    refetch,
  };
}

/**
 * Changes the user's personas, refetches the list and shows a toast. Pass screen callbacks, such as going back, to
 * `mutate`: they don't run after the screen has unmounted.
 */
function useChatProfileMutation<Params extends { profileId: string }>(
  change: (params: Params) => Promise<unknown>,
  successText: string,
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
      toast({ title: successText });
    },
    onError: handleErrorWithToast,
  });
}

export const usePostCharacterChatProfile = () =>
  useChatProfileMutation(postChatProfile, "대화 프로필이 추가되었어요");

/** Edits a persona, or makes it the default. */
export const usePatchChatProfile = (isEdit = false) =>
  useChatProfileMutation(
    patchChatProfile,
    isEdit ? "대화 프로필이 수정되었어요" : "대표 프로필이 변경되었어요",
  );

export const useDeleteChatProfile = () =>
  useChatProfileMutation(deleteChatProfile, "대화 프로필이 삭제되었어요");
