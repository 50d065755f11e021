/*
 * Opens the referral page and picks its first tab from two inputs, the route's refCode and the
 * user's eligibility to enter a code. An eligible user with a refCode starts on the input tab;
 * others start on their own code. The same choice decides the tab type logged with the page view,
 * and the content waits behind a loading list until eligibility is known. A refCode that reaches a
 * user who is no longer eligible leads to a dialog instead.
 */
import { useEffect, useRef } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { logReferral, useIsEligibleForCodeInput } from "@/features/referral/referral";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ReferralContent } from "./ReferralContent";

/** Shows a dialog if a link brought an invite code after the deadline. */
function useLateCodeAlert(isLate: boolean) {
  const isFocused = useIsScreenFocused();
  // A ref rather than state: it survives focus changes, so returning to the screen doesn't repeat
  // the dialog, and setting it causes no extra render.
  const hasShown = useRef(false);
  useEffect(() => {
    if (!isLate || !isFocused || hasShown.current) return;
    hasShown.current = true;
    logReferral("imp_referral_alert_modal");
    void showDialog({
      title: "입력 기간이 지났어요",
      description: "초대 코드는 가입 후 24시간\n이내에만 입력할 수 있어요",
      primaryLabel: "확인",
    });
  }, [isLate, isFocused]);
}

/** Invite code of the user and, for new users, a field for a friend's code. */
export default function ReferralScreen() {
  const { refCode } = useRootRoute<"ReferralScreen">().params ?? {};
  const { hasOnboarding, isEligible, isLoading, isReady } = useIsEligibleForCodeInput();
  const startsWithInput = isEligible && refCode !== undefined;
  const eligibleType = startsWithInput ? "code_input_tab" : "inv_code_tab";
  const tabType = isEligible ? eligibleType : "inv_code";

  // The void makes the effect return undefined; React would otherwise take a returned value for a
  // cleanup function.
  useEffect(() => void logReferral("view_referral_page", { tab_type: tabType }), [tabType]);
  // isReady holds the alert back while isEligible is still unsettled, and the strict comparison
  // with true keeps an unknown hasOnboarding from counting as finished.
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
