/*
 * Decides when the home should open the sheet that asks for pushes, and renders nothing itself.
 * Several stores and the screen's focus are folded into the single boolean `isWanted`; when it
 * turns true, a short timer starts, and `open` runs at its end.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { useLayersStore } from "@/components/common/layers/layersStore";
import { useAlarmSettings } from "@/features/notifications/alarmSettings";
import { useOpenAlarmNudge } from "@/features/notifications/nudges/openAlarmNudge";
import { AlarmNudgeType } from "@/features/notifications/nudges/records";
import { useNotificationStore } from "@/features/notifications/permission";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

const DELAY_MS = 300;

/** Asks the user to enable pushes, once per mount of the home. */
function useHomeAlarmNudge() {
  const { handleOpenAlarmNudge } = useOpenAlarmNudge();
  const { alarmSettings, isKnown } = useAlarmSettings();
  const { hasPermission, hasChecked, isRequesting } = useNotificationStore();
  const hasOnboarding = useUserProfileStore(({ userProfile }) => userProfile?.hasOnboarding === true);
  const isFocused = useIsScreenFocused();
  const hasTried = useRef(false);
  // Both halves are needed: a device permission without marketing consent still counts as having
  // no pushes.
  const hasPushes = hasPermission && alarmSettings.basic.marketingPush !== null;
  // `isKnown` and `hasChecked` keep defaults that haven't been confirmed from triggering the
  // nudge, and `isRequesting` keeps it away from a running permission request.
  const isWanted = isFocused && isKnown && hasChecked && !isRequesting && !hasPushes && hasOnboarding;

  const open = useEffectEvent(() => {
    // Don't cover an open sheet or dialog.
    if (useLayersStore.getState().layers.length) return;
    // Set only once the sheet really opens. If a layer was in the way, the attempt doesn't count,
    // and the next time `isWanted` turns true it is made again.
    hasTried.current = true;
    handleOpenAlarmNudge({
      type: AlarmNudgeType.APP_LAUNCH,
      params: {
        canReceiveMarketingPushReward:
          useUserProfileStore.getState().userProfile?.canReceiveMarketingPushReward ?? false,
      },
      impressionEventName: "imp_receive_push_modal",
      ctaClickEventName: "click_receive_push_modal_btn",
      eventParams: { service_detail: "home" },
    });
  });
  // If `isWanted` turns false within the 300 ms, for example because the screen loses focus, the
  // cleanup cancels the timer.
  useEffect(() => {
    if (!isWanted || hasTried.current) return;
    const timer = setTimeout(open, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isWanted]);
}

export default function HomeAlarmNudge() {
  useHomeAlarmNudge();
  return null;
}
