import { useEffect } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useInvitationStore } from "@/features/referral/useInvitationStore";
import { useIsEligibleForCodeInput } from "@/features/referral/useIsEligibleForCodeInput";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { ReferralContent } from "./components/ReferralContent";
import { logReferral } from "./logReferral";
import { useLateCodeAlert } from "./useLateCodeAlert";
import { useRefCode } from "./useRefCode";

/** Friends invite each other: the own code, and for who is new the field for a friend's. */
export default function ReferralScreen() {
  const { refCode: linkedCode } = useRootRoute<"ReferralScreen">().params ?? {};
  const refCode = useRefCode();
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  const { hasOnboarding, isEligible, isLoading, isReady } = useIsEligibleForCodeInput();
  const startsWithInput = isEligible && refCode !== undefined;
  const eligibleType = startsWithInput ? "code_input_tab" : "inv_code_tab";
  const tabType = isEligible ? eligibleType : "inv_code";

  useEffect(() => void logReferral("view_referral_page", { tab_type: tabType }), [tabType]);
  useEffect(() => {
    if (isGuest && linkedCode) useInvitationStore.getState().keep(linkedCode);
  }, [isGuest, linkedCode]);
  // An account of old has no use for it, and nobody else who signs up here was meant.
  useEffect(() => {
    if (isReady && !isEligible) useInvitationStore.getState().keep(null);
  }, [isReady, isEligible]);
  useLateCodeAlert(isReady && hasOnboarding === true && linkedCode !== undefined && !isEligible);

  return (
    <KeyboardScreenLayout bottomInset={false}>
      <TopNavigation back title="친구 초대" />
      {isLoading ? (
        <ListLoading />
      ) : (
        <ReferralContent
          // What is known only after a failure decides anew where it begins.
          key={String(isEligible)}
          isEligible={isEligible}
          initialKey={startsWithInput ? "codeInput" : "myCode"}
        />
      )}
    </KeyboardScreenLayout>
  );
}
