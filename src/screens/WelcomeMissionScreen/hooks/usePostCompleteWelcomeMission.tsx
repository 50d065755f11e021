/*
 * Wraps the claim request in a mutation that also reloads the mission status, opens the result
 * sheet and refreshes the balances. The mutation stays pending until onSuccess is through, so a
 * caller awaiting it continues after the status reload has ended.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { refreshBalances } from "@/features/wallet/balance";
import { WELCOME_MISSION_TOTAL_STEPS } from "@/features/welcomeMission/steps";
import {
  postWelcomeMissionComplete,
  useUpdateWelcomeMissionStatus,
} from "@/features/welcomeMission/welcomeMission";
import { Analytics } from "@/services/analytics/Analytics";
import { WelcomeMissionBottomSheet } from "../components/WelcomeMissionBottomSheet";
import { MISSION_EVENT } from "./MISSION_EVENT";

/** Claims a finished step and, but for the last one, tells what it has brought. */
export function usePostCompleteWelcomeMission() {
  const queryClient = useQueryClient();
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  const { handleErrorWithToast } = useApiErrorHandler();
  const sheet = useCustomScreenTrueSheet();

  return useMutation({
    mutationFn: postWelcomeMissionComplete,
    // The catch matters: a rejection in here would make the mutation fail and run onError, showing
    // an error for a claim that went through.
    async onSuccess({ cash }, { completedStep }) {
      // It has been paid: a reload that fails changes nothing about that.
      await updateMissionStatus().catch(() => {});
      // The caller opens a screen for the last step, so no sheet may come up as well.
      if (completedStep === WELCOME_MISSION_TOTAL_STEPS) return;
      // The step comes from the request's variables, because the reloaded status may already name
      // the next one.
      void sheet.show({
        Component: (
          <WelcomeMissionBottomSheet
            step={completedStep}
            pebbitQuantity={cash?.quantity}
            pebbitExpiredAt={dayjs(cash?.expiredAt).format("YYYY.MM.DD")}
            onClose={(step) => {
              Analytics.logEvent("click_welcome_mission_reward_btn", { ...MISSION_EVENT, step_num: step });
              void sheet.hide();
            }}
          />
        ),
        trueSheetProps: { detents: ["auto"], accessibilityLabel: `${completedStep}단계 미션 성공` },
      });
    },
    onError(error) {
      handleErrorWithToast(error);
      // Perhaps only the answer was lost.
      void updateMissionStatus().catch(() => {});
    },
    // Runs after success and failure alike, and does not hold the mutation back.
    onSettled: () => void refreshBalances(queryClient),
  });
}
