/*
 * Loads the alarm settings, shows the nudge sheet and waits for its result. A dismissal is
 * recorded in the nudge store, but only for a nudge that has a type and was shown while pushes
 * were off.
 */
import type { QueryClient } from "@tanstack/react-query";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { hasAllSwitches } from "@/features/notifications/alarmSettings";
import type { AlarmNudgeSheet } from "@/features/notifications/nudges/records";
import { useAlarmNudgeStore } from "@/features/notifications/nudges/useAlarmNudgeStore";
import { useNotificationStore } from "@/features/notifications/permission";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { AlarmNudgeBottomSheet } from "./AlarmNudgeBottomSheet";

/** Without the settings nobody knows what to offer: then nothing shows. */
export async function showAlarmNudge(queryClient: QueryClient, nudge: AlarmNudgeSheet) {
  // Uses cached settings if there are any and fetches them otherwise; a failed fetch becomes
  // undefined and ends the function quietly.
  const settings = await queryClient.ensureQueryData(myQueryKeys.getAlarmSettings).catch(() => undefined);
  if (!settings) return;
  // A user who can still get the reward is treated as not having pushes on, even with the
  // permission, the consent and all switches in place.
  const isPushOn =
    !nudge.canReceiveMarketingPushReward &&
    useNotificationStore.getState().hasPermission &&
    settings.basic.marketingPush !== null &&
    hasAllSwitches(settings, nudge.detailSettings);

  const result = await showSnackBottomSheet({
    showIndicator: false,
    content: ({ dismiss }) => <AlarmNudgeBottomSheet {...nudge} isPushOn={isPushOn} dismiss={dismiss} />,
  });
  if (result !== "dismissed" || isPushOn || !nudge.nudgeType) return;
  useAlarmNudgeStore.getState().recordDismiss(nudge.nudgeType);
}
