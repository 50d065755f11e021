import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { putHomeGenres } from "@/features/content/api";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { usePatchProfile, useUserProfileStore } from "@/features/userProfile/myProfile";
import { type TargetPreference, useUserTargetPreferenceStore } from "./targetPreference";

export type HomeGenrePage = { _id: string; name: string };

const NO_GENRES: HomeGenrePage[] = [];

export function useGetHomeGenres() {
  const { data, isError, refetch } = useQuery(etcQueryKeys.getHomeGenres);
  return {
    genres: data?.pages ?? NO_GENRES,
    hasFailed: isError && data === undefined,
    retry: () => void refetch(),
  };
}

const targetChipList: { target: TargetPreference; targetText: string }[] = [
  { target: "male", targetText: "남성향" },
  { target: "female", targetText: "여성향" },
  { target: "all", targetText: "전체" },
];

/** Selected target audience. Onboarding saves it locally, the settings in the profile. */
export function usePreferredTarget(routeName: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const profile = useUserProfileStore(({ userProfile }) => userProfile);
  const { targetPreference, setTargetPreference } = useUserTargetPreferenceStore();
  // Follows the profile until the user selects something.
  const [selected, setSelected] = useState<TargetPreference>();
  const isOnboarding = routeName === "OnboardingThirdScreen";
  const target = isOnboarding ? targetPreference : (selected ?? profile?.target);
  const { mutate, isPending } = usePatchProfile({
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getPopularSearchKeywords._def });
      toast({ title: "개인 맞춤 설정이 수정되었습니다" });
    },
  });
  return {
    target,
    targetChipList,
    hasChangedTarget: profile !== null && target !== profile.target,
    isUpdatingTarget: isPending,
    onPressTargetChip: isOnboarding ? setTargetPreference : setSelected,
    updatePreferredTarget: () => mutate({ profileId: profile?._id ?? "", params: { target } }),
  };
}

export function usePutHomeGenres() {
  const queryClient = useQueryClient();
  const { refreshHomeData } = useRefetchHomeData();
  const { handleErrorWithToast } = useApiErrorHandler();
  const toast = useToast();
  return useMutation({
    mutationFn: putHomeGenres,
    onSuccess(_answer, { pageIds }) {
      // Show the new order before the refetch.
      queryClient.setQueryData(
        etcQueryKeys.getHomeGenres.queryKey,
        (current?: { pages: HomeGenrePage[] }) =>
          current && {
            pages: pageIds.flatMap((id) => current.pages.find(({ _id }) => _id === id) ?? []),
          },
      );
      void queryClient.invalidateQueries({ queryKey: etcQueryKeys.getHomeGenres.queryKey });
      void refreshHomeData();
      toast({ title: "개인 맞춤 설정이 수정되었습니다" });
    },
    onError: handleErrorWithToast,
  });
}
