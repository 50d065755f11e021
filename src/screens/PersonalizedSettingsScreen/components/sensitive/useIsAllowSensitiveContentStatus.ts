/*
 * Reads the adult-works setting from the stored profile and gives the press handler that flips it.
 * A press passes the account checks, is logged, then passes the age checks, and only then reaches
 * the mutation. Nothing is changed locally: the value moves when the store gets a new profile.
 */
import { useToast } from "@/components/common/popups/useToast";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { Analytics } from "@/services/analytics/Analytics";
import { usePatchAllowSensitiveContentsStatus } from "./usePatchAllowSensitiveContentsStatus";

/** Whether adult works show among the others, and the way to change it for those who have proved their age. */
export function useIsAllowSensitiveContentStatus() {
  const profile = useUserProfileStore(({ userProfile }) => userProfile);
  const verification = useAdultVerificationStatus();
  const { mutate, isPending } = usePatchAllowSensitiveContentsStatus();
  const toast = useToast();
  const isAllowSensitiveContents = profile?.isAllowSensitiveContents === true;

  return {
    isAllowSensitiveContents,
    isKnown: profile !== null,
    onPressAllowSensitiveContentsToggle() {
      // A second press while a change is still running is dropped, so two opposite requests can't
      // overlap from here.
      if (!profile?._id || isPending) return;
      if (profile.isAdultVerificationBlocked) return toast({ title: "성인 인증이 제한된 계정입니다" });
      const next = !isAllowSensitiveContents;
      Analytics.logEvent("click_character_safety_filter_toggle", {
        feature_name: "character",
        is_on: next,
        service_detail: "my_page",
      });
      // These checks come after the log, so the event also counts presses that end in a dialog and
      // change nothing.
      if (verification.isAdultExpired) return verification.showAdultVerificationExpiredDialog();
      if (verification.isAdultUnverified) return verification.showAdultVerificationUnverifiedDialog();
      mutate({ isAllowSensitiveContents: next, profileId: profile._id });
    },
  };
}
