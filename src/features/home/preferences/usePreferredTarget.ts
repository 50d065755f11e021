/*
 * Backs the choice of preferred audience, which lives in one of two places depending on the route.
 * On OnboardingThirdScreen a press goes straight into the persisted guest store; elsewhere it
 * stays in local state until updatePreferredTarget patches the profile. A successful patch
 * invalidates the popular search keywords and shows a toast.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { homeQueryKeys } from "@/features/content/homeQueries";
import {
  type TargetPreference,
  useUserTargetPreferenceStore,
} from "@/features/home/useUserTargetPreferenceStore";
import { usePatchProfile } from "@/features/userProfile/usePatchProfile";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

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
  // With a profile of "male" and nothing chosen this is "male"; once "all" is pressed it stays
  // "all", even if the profile changes later.
  const target = isOnboarding ? targetPreference : (chosen ?? profile?.target);
  const { mutate, isPending } = usePatchProfile({
    onSuccess() {
      // _def is the prefix shared by these keys, so the keywords are invalidated for all params
      // they were cached with.
      void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getPopularSearchKeywords._def });
      toast({ title: "개인 맞춤 설정이 수정되었습니다" });
    },
  });
  // hasChangedTarget stays false while the profile is null, so a chip pressed before it arrives
  // doesn't count as a change yet.
  return {
    target,
    targetChipList,
    hasChangedTarget: profile !== null && target !== profile.target,
    isUpdatingTarget: isPending,
    onPressTargetChip: isOnboarding ? setTargetPreference : setChosen,
    updatePreferredTarget: () => mutate({ profileId: profile?._id ?? "", params: { target } }),
  };
}
