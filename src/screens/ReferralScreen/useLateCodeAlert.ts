/*
 * Waits until the code is late and the screen is focused, then logs and opens one dialog per
 * mount.
 */
import { useEffect, useRef } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { logReferral } from "./logReferral";

/** Tells once that a friend's code has come too late. */
export function useLateCodeAlert(isLate: boolean) {
  const isFocused = useIsScreenFocused();
  const hasShown = useRef(false);
  useEffect(() => {
    if (!isLate || !isFocused || hasShown.current) return;
    // Set before the dialog opens, because losing and regaining focus reruns the effect and would
    // show it again.
    hasShown.current = true;
    logReferral("imp_referral_alert_modal");
    void showDialog({
      title: "입력 기간이 지났어요",
      description: "초대 코드는 가입 후 24시간\n이내에만 입력할 수 있어요",
      primaryLabel: "확인",
    });
  }, [isLate, isFocused]);
}
