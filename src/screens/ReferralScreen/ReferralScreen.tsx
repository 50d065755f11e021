import { useEffect } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useIsEligibleForCodeInput } from "@/features/referral/referral";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ReferralContent } from "./components/ReferralContent";
import { logReferral } from "./logReferral";
import { useLateCodeAlert } from "./useLateCodeAlert";

/** Friends invite each other: the own code, and for who is new the field for a friend's. */
export default function ReferralScreen() {
  const { refCode } = useRootRoute<"ReferralScreen">().params ?? {};
  const { hasOnboarding, isEligible, isLoading, isReady } = useIsEligibleForCodeInput();
  const startsWithInput = isEligible && refCode !== undefined;
  const eligibleType = startsWithInput ? "code_input_tab" : "inv_code_tab";
  const tabType = isEligible ? eligibleType : "inv_code";

  useEffect(() => void logReferral("view_referral_page", { tab_type: tabType }), [tabType]);
  useLateCodeAlert(isReady && hasOnboarding === true && refCode !== undefined && !isEligible);

  return (
    <KeyboardScreenLayout bottomInset={false}>
      <TopNavigation back title="친구 초대" />
      {isLoading ? (
        <ListLoading />
      ) : (
        <ReferralContent isEligible={isEligible} initialKey={startsWithInput ? "codeInput" : "myCode"} />
      )}
    </KeyboardScreenLayout>
  );
}
