/*
 * Runs the app's background work: opening events, tracking permission, the Mixpanel identity,
 * reward handlers and the notification token. Each job is an effect or a hook of its own, and none
 * returns anything to render. A persisted store remembers that the app has been opened before,
 * while a module variable remembers whether the current opening is logged.
 */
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

/**
 * Persisted, so that first_open isn't logged again at later starts.
 */
const useMixpanelStore = create<MixpanelState>()(
  typedPersist(
    (set) => ({
      hasOpenedAppOnce: false,
      setHasOpenedAppOnce: () => set({ hasOpenedAppOnce: true }),
    }),
    { name: STORAGE_KEY.MIXPANEL },
  ),
);

function getTokenStatus() {
  const { refreshToken } = authTokenManager.getTokens();
  const claims = refreshToken ? readJwtClaims(refreshToken) : undefined;
  if (!claims) return { token_status: "empty", user_id: null };
  // The exp claim counts seconds and Date.now() milliseconds: an exp of 2000 is compared as
  // 2000000. A token without exp counts as expired.
  const isValid = claims.exp !== undefined && Date.now() < claims.exp * 1000;
  return { token_status: isValid ? "valid" : "expired", user_id: claims.id ?? null };
}

/** Outside the hook, because signing in and out remounts it. */
let isAppOpenLogged = false;

function logAppOpen() {
  isAppOpenLogged = true;
  Analytics.logEvent("app_open", {
    feature_name: "app",
    screen_name: "",
    service_detail: "app",
    ...getTokenStatus(),
  });
}

/** Logs each start of the app and each return from the background. */
function useAppOpenLog() {
  useEffect(() => {
    if (!isAppOpenLogged) logAppOpen();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") logAppOpen();
      // The flag only holds back the log made on mounting; "active" logs regardless. Clearing it
      // here lets a mount that follows count as a new opening.
      if (state === "background") isAppOpenLogged = false;
    });
    return () => subscription.remove();
  }, []);
}

function useTrackingPermission() {
  useEffect(() => {
    requestTrackingPermission().catch(() => {});
  }, []);
}

/** Identifies the user to Mixpanel whenever the app becomes active. */
function useMixpanelSession() {
  const userId = useCurrentUserStore((state) => state.currentUser?.id);
  // A changed id replaces the listener, so the previous user is no longer identified. While signed
  // out there is none.
  useEffect(() => {
    if (!userId) return;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") MixpanelController.identify(userId);
    });
    return () => subscription.remove();
  }, [userId]);
}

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
    // Runs for each new profile value, not just the first. Errors are dropped and nothing retries
    // by itself.
    if (userProfile)
      fetchDeviceToken()
        .then(saveToken)
        .catch(() => {});
  }, [userProfile, fetchDeviceToken, saveToken]);

  useEffect(() => {
    // Until hydration ends, the flag still holds its default false, and returning users would be
    // logged as new. Setting it afterwards reruns the effect, which then stops here.
    if (!hasHydrated || hasOpenedAppOnce) return;
    Analytics.logEvent("first_open", {});
    setHasOpenedAppOnce();
  }, [hasHydrated, hasOpenedAppOnce, setHasOpenedAppOnce]);
}
