/*
 * Runs the daily attendance from the button press to the reward. `attend` checks the identity
 * verification first, then either posts the attendance or sends the user to the verification
 * screen, whose callback posts it afterwards. Both ways share one busy flag. A success refreshes
 * status and balances, shows the recommendation and finally opens the alarm nudge.
 */
import { useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useRef, useState } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import {
  useAttendanceButtonText,
  useGetAttendance,
  usePostAttendance,
} from "@/features/attendance/attendance";
import type { AttendanceResult } from "@/features/attendance/records";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { useOpenAlarmNudge } from "@/features/notifications/nudges/openAlarmNudge";
import { AlarmNudgeType } from "@/features/notifications/nudges/records";
import type { VerificationResult } from "@/features/verification/records";
import {
  getIsPassIdentityVerified,
  useGetUserVerification,
  userQueryKeys,
} from "@/features/verification/verification";
import { refreshBalances } from "@/features/wallet/balance";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import { uuid } from "@/lib/uuid";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useAttendanceRecommendation } from "./useAttendanceRecommendation";

/** Daily attendance. The first one needs an identity verification. */
export function useAttendance() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const navigation = useRootNavigation();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { showAttendanceRecommendation } = useAttendanceRecommendation();
  const { handleOpenAlarmNudge } = useOpenAlarmNudge();
  const { attendanceStatus, refetch } = useGetAttendance();
  const attendanceButtonText = useAttendanceButtonText(attendanceStatus);
  const { refetchStatus } = useGetUserVerification();
  const { quantity } = useGetRewardPebbitQuantity("attendance");
  const [isAttending, setAttending] = useState(false);
  // The ref blocks a second press in the same render, when the `isAttending` state would still be
  // stale; the state drives the loading look. `setBusy` keeps the two in step.
  const isBusy = useRef(false);

  const setBusy = (next: boolean) => {
    isBusy.current = next;
    setAttending(next);
  };

  // The order matters: status and balance are refreshed before any sheet appears, and the nudge
  // waits until the recommendation is closed so the two don't overlap. The recommendation catches
  // its own failures, so they don't hold back the nudge.
  async function showReward({ cash }: AttendanceResult) {
    await refetch();
    await refreshBalances(queryClient);
    void queryClient.invalidateQueries({ queryKey: etcQueryKeys.getWelcomeMissionStatus.queryKey });
    const expiredAt = dayjs(cash?.expiredAt).format("YYYY.MM.DD");
    await showAttendanceRecommendation(expiredAt);
    handleOpenAlarmNudge({
      type: AlarmNudgeType.ATTENDANCE_PEBBIT,
      params: { expiredAt, quantity },
      impressionEventName: "imp_pebbit_daily_attendance_modal",
      ctaClickEventName: "click_pebbit_daily_attendance_modal_btn",
      eventParams: {
        imp_id: uuid(),
        service_detail: "pebbit",
        title: `출석 페빗 ${quantity}개 지급 완료!`,
      },
    });
  }

  const { attend: post } = usePostAttendance({
    // Not awaited, so the busy flag need not stay set while the reward sheets are open.
    onSuccess: (result) => void showReward(result),
    onError(error) {
      handleErrorWithToast(error);
      // Also after failures: the server may have recorded the attendance.
      void refetch();
      void refreshBalances(queryClient);
    },
    onSettled: () => setBusy(false),
  });
  // `usePostAttendance` has shown the error.
  const postOnce = () => post().catch(() => undefined);

  // Called by the verification screen with its outcome. It goes back to the free tab first, so the
  // toast appears there, and on success attends without another press.
  async function onVerificationComplete({ success, data, error }: VerificationResult) {
    navigation.returnTo("MegaTalkScreen", { initialTabKey: "free" });
    if (!success) {
      toast({ title: error?.message || "인증에 실패했어요" });
      return;
    }
    void queryClient.invalidateQueries({ queryKey: userQueryKeys.getUserVerification.queryKey });
    toast({ title: data?.message ?? "인증이 완료되었어요" });
    // The flag was released before the verification screen opened; if it is set now, another
    // attempt is already running.
    if (isBusy.current) return;
    setBusy(true);
    await postOnce();
  }

  async function attend() {
    if (isBusy.current) return;
    setBusy(true);
    // Asks for the current verification status instead of relying on a cached one, which could be
    // outdated.
    const { data } = await refetchStatus();
    if (getIsPassIdentityVerified(data)) {
      await postOnce();
      return;
    }
    // Must be released before leaving: `onVerificationComplete` returns early while the flag is
    // set, and the button would keep loading if the user gave up on the verification.
    setBusy(false);
    navigation.navigate("AttendanceAuthorizationScreen", { onVerificationComplete });
  }

  return {
    attend,
    isAttending,
    attendanceButtonText,
    attendanceStatus,
    dailyAttendancePebbitQuantity: quantity,
  };
}
