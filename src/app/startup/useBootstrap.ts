/*
 * Gathers the work that runs alongside the screens. The hooks called first each look after
 * themselves, and two effects follow: one passes the device's notification token on to be saved,
 * the other logs the first opening. Both wait for store data and run again when it changes.
 */
import { useEffect } from "react";
import { useCrmRewardHandler, usePushRewardHandler } from "@/components/rewards/rewardHandlers";
import { useNotificationToken } from "@/features/notifications/deviceToken";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { Analytics } from "@/services/analytics/Analytics";
import { useMixpanelSession } from "@/services/analytics/useMixpanelSession";
import { useMixpanelStore } from "@/services/analytics/useMixpanelStore";
import { useHasHydrated } from "@/services/storage/typedPersist";
import { useAppOpenLog } from "./useAppOpenLog";
import { useTrackingPermission } from "./useTrackingPermission";

/** What runs beside the screens for as long as the app does. */
export function useBootstrap() {
  const userProfile = useUserProfileStore((state) => state.userProfile);
  const { fetchDeviceToken, saveToken } = useNotificationToken();
  const { hasOpenedAppOnce, setHasOpenedAppOnce } = useMixpanelStore();
  const hasHydrated = useHasHydrated(useMixpanelStore);

  useAppOpenLog();
  useTrackingPermission();
  useMixpanelSession();
  useCrmRewardHandler();
  usePushRewardHandler();

  // Without a profile nothing is fetched. A failure is swallowed, so the next attempt comes when a
  // dependency changes or the hook mounts anew.
  useEffect(() => {
    if (userProfile)
      fetchDeviceToken()
        .then(saveToken)
        .catch(() => {});
  }, [userProfile, fetchDeviceToken, saveToken]);

  useEffect(() => {
    // Before storage has been read, the flag may not yet show an earlier opening.
    if (!hasHydrated || hasOpenedAppOnce) return;
    Analytics.logEvent("first_open", {});
    setHasOpenedAppOnce();
  }, [hasHydrated, hasOpenedAppOnce, setHasOpenedAppOnce]);
}
