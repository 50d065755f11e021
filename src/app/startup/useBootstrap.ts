import { useEffect } from "react";
import { Analytics } from "@/services/analytics/Analytics";
import { useMixpanelSession } from "@/services/analytics/useMixpanelSession";
import { useMixpanelStore } from "@/services/analytics/useMixpanelStore";
import { useHasHydrated } from "@/services/storage/useHasHydrated";
import { useAppOpenLog } from "./useAppOpenLog";
import { useTrackingPermission } from "./useTrackingPermission";

/** What runs beside the screens for as long as the app does. */
export function useBootstrap() {
  const { hasOpenedAppOnce, setHasOpenedAppOnce } = useMixpanelStore();
  const hasHydrated = useHasHydrated(useMixpanelStore);

  useAppOpenLog();
  useTrackingPermission();
  useMixpanelSession();

  useEffect(() => {
    if (!hasHydrated || hasOpenedAppOnce) return;
    Analytics.logEvent("first_open", {});
    setHasOpenedAppOnce();
  }, [hasHydrated, hasOpenedAppOnce, setHasOpenedAppOnce]);
}
