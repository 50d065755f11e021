import { useEffect } from "react";
import { getMyProfile } from "@/features/userProfile/getMyProfile";
import { useHasOnboarding } from "@/features/userProfile/useHasOnboarding";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { Analytics } from "@/services/analytics/Analytics";
import { isApiError } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Loads the signed-in person's profile, or leads to onboarding when there is none yet. */
export function useCheckUserProfile() {
  const zorliUid = useCurrentUserStore((state) => state.currentUser?.zorliUid);
  const hasOnboarding = useHasOnboarding();
  const navigation = useRootNavigation();

  useEffect(() => {
    if (!zorliUid || hasOnboarding === undefined) return;
    if (!hasOnboarding) {
      navigation.navigate("OnboardingFirstScreen");
      return;
    }
    let isCurrent = true;
    getMyProfile().then(
      (profile) => {
        if (!isCurrent) return;
        Analytics.mergeGlobalProperties({ is_new_tavio_user: profile.service === "tavio" });
        useUserProfileStore.getState().setUserProfile(profile);
      },
      (error) => {
        const hasNoProfile = isApiError(error) && error.metadata.statusCode === 404;
        if (isCurrent && hasNoProfile) navigation.navigate("OnboardingFirstScreen");
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [zorliUid, hasOnboarding, navigation]);
}
