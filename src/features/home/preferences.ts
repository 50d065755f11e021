import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { putHomeGenres } from "@/features/content/api";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { usePatchProfile, useUserProfileStore } from "@/features/userProfile/myProfile";
import { type TargetPreference, useUserTargetPreferenceStore } from "./targetPreference";

export type HomeGenrePage = { _id: string; name: string };

const NONE: HomeGenrePage[] = [];

/** The genres of the home in the reader's order; the same list as long as it says the same. */
export function useGetHomeGenres() {
  const { data, isError, refetch } = useQuery(etcQueryKeys.getHomeGenres);
  return {
    genres: data?.pages ?? NONE,
    hasFailed: isError && data === undefined,
    retry: () => void refetch(),
  };
}

const targetChipList: { target: TargetPreference; targetText: string }[] = [
  { target: "male", targetText: "남성향" },
  { target: "female", targetText: "여성향" },
  { target: "all", targetText: "전체" },
];

/** For whom the reader wants works. During the onboarding the choice is kept as a guest's. */
export function usePreferredTarget(routeName: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const profile = useUserProfileStore(({ userProfile }) => userProfile);
  const { targetPreference, setTargetPreference } = useUserTargetPreferenceStore();
  // Until something is chosen, it follows the profile, which may come later.
  const [chosen, setChosen] = useState<TargetPreference>();
  const isOnboarding = routeName === "OnboardingThirdScreen";
  const target = isOnboarding ? targetPreference : (chosen ?? profile?.target);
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
    onPressTargetChip: isOnboarding ? setTargetPreference : setChosen,
    updatePreferredTarget: () => mutate({ profileId: profile?._id ?? "", params: { target } }),
  };
}

/** Puts the home's genres in another order. */
export function usePutHomeGenres() {
  const queryClient = useQueryClient();
  const { refreshHomeData } = useRefetchHomeData();
  const { handleErrorWithToast } = useApiErrorHandler();
  const toast = useToast();
  return useMutation({
    mutationFn: putHomeGenres,
    onSuccess(_answer, { pageIds }) {
      // In its new order at once: until it is loaded again, the old one would come back.
      queryClient.setQueryData(
        etcQueryKeys.getHomeGenres.queryKey,
        (known?: { pages: HomeGenrePage[] }) =>
          known && {
            pages: pageIds.flatMap((id) => known.pages.find(({ _id }) => _id === id) ?? []),
          },
      );
      void queryClient.invalidateQueries({ queryKey: etcQueryKeys.getHomeGenres.queryKey });
      void refreshHomeData();
      toast({ title: "개인 맞춤 설정이 수정되었습니다" });
    },
    onError: handleErrorWithToast,
  });
}
