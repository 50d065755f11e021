import { useEffect } from "react";
import { AppState } from "react-native";
import { readJwtClaims } from "@/lib/jwt";
import { Analytics } from "@/services/analytics/Analytics";
import { authTokenManager } from "@/services/session/tokens";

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
export function useAppOpenLog() {
  useEffect(() => {
    if (!isOpeningLogged) logOpening();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") logOpening();
      if (state === "background") isOpeningLogged = false;
    });
    return () => subscription.remove();
  }, []);
}
