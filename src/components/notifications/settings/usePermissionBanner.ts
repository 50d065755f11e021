/*
 * Tracks the device permission for the banner and logs when a visit to the settings ends with it
 * granted. Pressing the banner's button records the current state and opens the settings; the
 * app's return to "active" triggers the check that compares against that record.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { AppState } from "react-native";
import { useNotificationPermission } from "@/features/notifications/permission";
import { logAlarmSettings } from "./logAlarmSettings";

/** The device's permission, looked up again when the reader comes back from the device's settings. */
export function usePermissionBanner() {
  const { hasPermission, checkPermission, openSettings } = useNotificationPermission();
  const lastKnown = useRef(hasPermission);
  useEffect(() => {
    lastKnown.current = hasPermission;
  }, [hasPermission]);

  const checkAgain = useEffectEvent(async () => {
    // Must be taken before the await, since a render during the check can already move the ref to
    // the new value.
    const before = lastKnown.current;
    if ((await checkPermission()) === true && !before) logAlarmSettings("done_push_allow");
  });
  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") void checkAgain();
    });
    return () => subscription.remove();
  }, []);

  return {
    hasPermission,
    onPressAllow() {
      lastKnown.current = hasPermission;
      logAlarmSettings("click_push_allow");
      openSettings();
    },
  };
}
