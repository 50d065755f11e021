import type { QueryClient } from "@tanstack/react-query";
import type { LayerEnd } from "@/components/common/layers/layersStore";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { myQueryKeys } from "@/features/my/myQueryKeys";
import type { AlarmNudgeSheet } from "@/features/notifications/nudges/records";
import { useAlarmNudgeStore } from "@/features/notifications/nudges/useAlarmNudgeStore";
import { useNotificationStore } from "@/features/notifications/permission/useNotificationStore";
import { hasAllSwitches } from "@/features/notifications/settings/hasAllSwitches";
import { AlarmNudgeBottomSheet } from "./AlarmNudgeBottomSheet";

/** Nobody has said no to a sheet that something else has taken away. */
const NO_ANSWER: LayerEnd["reason"][] = ["replaced", "hidden", "unmounted", "error"];

/** Without the settings nobody knows what to offer: then nothing shows. */
export async function showAlarmNudge(queryClient: QueryClient, nudge: AlarmNudgeSheet) {
  const settings = await queryClient.ensureQueryData(myQueryKeys.getAlarmSettings).catch(() => undefined);
  if (!settings) return;
  const isPushOn =
    !nudge.canReceiveMarketingPushReward &&
    useNotificationStore.getState().hasPermission &&
    settings.basic.marketingPush !== null &&
    hasAllSwitches(settings, nudge.detailSettings);

  let isAnswered = true;
  const result = await showSnackBottomSheet({
    showIndicator: false,
    content: ({ dismiss }) => <AlarmNudgeBottomSheet {...nudge} isPushOn={isPushOn} dismiss={dismiss} />,
    onEnd: (reason) => {
      isAnswered = !NO_ANSWER.includes(reason);
    },
  });
  if (result !== "dismissed" || !isAnswered || isPushOn || !nudge.nudgeType) return;
  useAlarmNudgeStore.getState().recordDismiss(nudge.nudgeType);
}
