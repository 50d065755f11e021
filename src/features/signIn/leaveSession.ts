/*
 * Takes the device back to a guest's state in one synchronous pass. Open layers close first, then
 * monitoring, analytics and logging are told of the logout, and after that the tokens, the user,
 * the profile, the cached queries and the remaining session stores are emptied. Nothing is
 * awaited, so callers can go on as soon as the call returns.
 */
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { useIapStore } from "@/features/wallet/useIapStore";
import { googleSignIn } from "@/platform/googleSignIn";
import { rum } from "@/platform/rum";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { useApiLoggerStore } from "@/services/http/useApiLoggerStore";
import { unionLogger } from "@/services/logging/unionLogger";
import { closeKeptQueries } from "@/services/query/keptQueries";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { authTokenManager } from "@/services/session/authTokenManager";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useDeferredDeeplinkStore } from "@/services/session/useDeferredDeeplinkStore";
import { useRedirectUrlStore } from "@/services/session/useRedirectUrlStore";
import { userStorage } from "@/services/storage/userStorage";
import { forgetPerson } from "./forgetPerson";

/**
 * Ends the session on this device, in one run, so that no screen is drawn between losing the tokens and the guest's
 * navigator.
 */
export function leaveSession() {
  closeAllLayers({ reason: "hidden" });
  rum.clearUser();
  Analytics.logEvent("logout_done", { feature_name: "app", screen_name: "", service_detail: "app" });
  Analytics.logLogout();
  AirbridgeController.logLogout();
  unionLogger.logout();
  closeKeptQueries();
  forgetPerson();
  // Only now: other tabs then look whether the person is still known here.
  authTokenManager.clearTokens();
  userStorage.signOut();
  useDeferredDeeplinkStore.getState().resetDeferredDeeplink();
  useCurrentUserStore.getState().clearCurrentUser();
  useUserProfileStore.getState().setUserProfile(null);
  // `setState` merges the initial state into the present one, so each field and action that the
  // store began with is back at its first value.
  useIapStore.setState(useIapStore.getInitialState());
  // Empties the query and mutation caches without refetching, so the next account can't be shown
  // the last one's cached answers.
  rootQueryClient.clear();
  useRedirectUrlStore.getState().clearRedirectUrl();
  useApiLoggerStore.setState(useApiLoggerStore.getInitialState());
  useEventLoggerStore.setState(useEventLoggerStore.getInitialState());
  // Runs on after the function has returned. A failure is dropped, because the session here has
  // already ended and nothing waits for the result.
  googleSignIn.signOut().catch(() => {});
}
