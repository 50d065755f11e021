import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { useRefetchHomeData } from "@/features/content/useRefetchHomeData";
import { postBlockUser } from "@/features/userProfile/api/postBlockUser";
import { reloadMyProfile } from "@/features/userProfile/reloadMyProfile";
import { userProfileQueryKeys } from "@/features/userProfile/userProfileQueryKeys";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Blocks a creator, and leaves for the home, which no longer shows them. */
export function usePostBlockUser() {
  const navigation = useRootNavigation();
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { refetchHomeDataWhenBlockAction } = useRefetchHomeData();
  return useMutation({
    mutationFn: postBlockUser,
    onError: handleErrorWithToast,
    async onSuccess(_answer, { blockedProfileId: profileId }) {
      toast({ title: "제작자가 차단되었어요" });
      // Nobody follows whom they have blocked.
      const { queryKey } = userProfileQueryKeys.getFollowingStatus({ profileId });
      void queryClient.invalidateQueries({ queryKey });
      void queryClient.invalidateQueries({
        queryKey: userProfileQueryKeys.getProfile._def,
        refetchType: "none",
      });
      void reloadMyProfile();
      await refetchHomeDataWhenBlockAction();
      navigation.leaveForHome();
    },
  });
}
