/*
 * Reads the onboarding flag and the profile query, then acts on them in two independent effects. A
 * newcomer is sent to the first onboarding screen, and a loaded profile tags analytics and
 * monitoring.
 */
import { useEffect } from "react";
import { useHasOnboarding } from "@/features/userProfile/useHasOnboarding";
import { useMyProfile } from "@/features/userProfile/useMyProfile";
import { rum } from "@/platform/rum";
import { Analytics } from "@/services/analytics/Analytics";
import { isNotFound } from "@/services/http/isNotFound";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Loads the signed-in person's profile, or leads to onboarding when there is none yet. */
export function useCheckUserProfile() {
  const hasOnboarding = useHasOnboarding();
  const { profile, error } = useMyProfile();
  const navigation = useRootNavigation();

  // A flag that is still undefined makes nobody a newcomer, so nothing navigates before the answer
  // is known.
  const isNewcomer = hasOnboarding === false || (hasOnboarding === true && isNotFound(error));
  useEffect(() => {
    if (isNewcomer) navigation.navigate("OnboardingFirstScreen");
  }, [isNewcomer, navigation]);

  // A profile without a service gives an empty string instead of undefined, so the effect below
  // still runs for it.
  const service = profile && (profile.service ?? "");
  const profileId = profile?._id;
  useEffect(() => {
    if (service === undefined) return;
    Analytics.mergeGlobalProperties({ is_new_tavio_user: service === "tavio" });
    rum.addToUser({ profileId });
  }, [service, profileId]);
}
