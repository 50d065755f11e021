import { useEffect } from "react";
import { AppState } from "react-native";
import { create } from "zustand";
import { useCrmRewardHandler, usePushRewardHandler } from "@/components/rewards/rewardHandlers";
import { useNotificationToken } from "@/features/notifications/deviceToken";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { readJwtClaims } from "@/lib/jwt";
import { requestTrackingPermission } from "@/platform/trackingPermission";
import { Analytics } from "@/services/analytics/Analytics";
import { MixpanelController } from "@/services/analytics/adapters";
import { authTokenManager } from "@/services/session/tokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist, useHasHydrated } from "@/services/storage/typedPersist";

type MixpanelState = {
  hasOpenedAppOnce: boolean;
  setHasOpenedAppOnce: () => void;
};

/** Whether this installation has been opened before. */
const useMixpanelStore = create<MixpanelState>()(
  typedPersist(
    (set) => ({
      hasOpenedAppOnce: false,
      setHasOpenedAppOnce: () => set({ hasOpenedAppOnce: true }),
    }),
    { name: STORAGE_KEY.MIXPANEL },
  ),
);

function readSession() {
  const { refreshToken } = authTokenManager.getTokens();
  const claims = refreshToken ? readJwtClaims(refreshToken) : undefined;
  if (!claims) return { token_status: "empty", user_id: null };
  const isValid = claims.exp !== undefined && Date.now() < claims.exp * 1000;
  return { token_status: isValid ? "valid" : "expired", user_id: claims.id ?? null };
}

/** Signing in and out mounts everything anew, which is no opening. */
let isOpeningLogged = false;

function logOpening() {
  isOpeningLogged = true;
  const place = { feature_name: "app", screen_name: "", service_detail: "app" };
  Analytics.logEvent("app_open", { ...place, ...readSession() });
}

/** Logs each time a person opens the app or comes back to it. */
function useAppOpenLog() {
  useEffect(() => {
    if (!isOpeningLogged) logOpening();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") logOpening();
      if (state === "background") isOpeningLogged = false;
    });
    return () => subscription.remove();
  }, []);
}

function useTrackingPermission() {
  useEffect(() => {
    requestTrackingPermission().catch(() => {});
  }, []);
}

/** Reminds Mixpanel of who is signed in each time the app comes back to the front. */
function useMixpanelSession() {
  const userId = useCurrentUserStore((state) => state.currentUser?.id);
  useEffect(() => {
    if (!userId) return;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") MixpanelController.identify(userId);
    });
    return () => subscription.remove();
  }, [userId]);
}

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

  useEffect(() => {
    if (userProfile)
      fetchDeviceToken()
        .then(saveToken)
        .catch(() => {});
  }, [userProfile, fetchDeviceToken, saveToken]);

  useEffect(() => {
    if (!hasHydrated || hasOpenedAppOnce) return;
    Analytics.logEvent("first_open", {});
    setHasOpenedAppOnce();
  }, [hasHydrated, hasOpenedAppOnce, setHasOpenedAppOnce]);
}
