/*
 * Signs the user out and gives the sign-in web pages their functions for signing in and out.
 * Signing out has two stages: a request that removes the device token, which may fail, and then a
 * run of local clearing without any `await`. Since nothing local changes before the request has
 * settled, a failure leaves the user signed in as before. The functions for the pages turn
 * failures into plain values or drop them, so none of them rejects.
 */
import { ExternalImageAspectRatioCache } from "@/components/common/images/ExternalImageAspectRatioCache";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { useChatInputDraftStore } from "@/features/chat/drafts";
import { useLastActiveCharacterIdsStore } from "@/features/chat/useLastActiveCharacterIdsStore";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { useAdultTransitionAlertStore } from "@/features/myContent/useAdultTransitionAlertStore";
import { deleteDeviceToken } from "@/features/notifications/deviceToken";
import { resetOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import type { TokenPair } from "@/features/session/records";
import { setUserSession } from "@/features/session/session";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { googleSignIn } from "@/platform/googleSignIn";
import { clearImageCaches } from "@/platform/imageCache";
import { rum } from "@/platform/monitoring";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { isApiError } from "@/services/http/errors";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { deleteSavedQueries } from "@/services/query/savedQueries";
import { useDeferredDeeplinkStore, useRedirectUrlStore } from "@/services/session/guestStores";
import { authTokenManager } from "@/services/session/tokens";
import { savedUser, useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/storages";
import { unionLogger } from "@/services/unionLogger";

/** The server has already deleted the session or the push token. */
const isAlreadySignedOut = (error: unknown) =>
  isApiError(error) && (error.metadata.statusCode === 401 || error.metadata.statusCode === 404);

/** Signs out. Fails offline, because the device would still receive the account's push messages. */
async function unsetUserSession(): Promise<void> {
  try {
    // Comes before `clearTokens`, so the session's tokens are still in place while this request
    // runs.
    await deleteDeviceToken();
  } catch (error) {
    // A 401 or 404 lets the sign-out go on. Any other error, such as a 500 or a lost connection,
    // leaves the function here, before a store or token has been touched.
    if (!isAlreadySignedOut(error)) throw error;
  }

  // Synchronous, so that no screen for users renders without tokens.
  closeAllLayers({ reason: "hidden" });
  authTokenManager.clearTokens();
  rum.clearUser();
  Analytics.logEvent("logout_done", { feature_name: "app", screen_name: "", service_detail: "app" });
  Analytics.logLogout();
  AirbridgeController.logLogout();
  unionLogger.logout();
  deleteSavedQueries();
  userStorage.signOut();
  savedUser.delete();
  useDeferredDeeplinkStore.getState().resetDeferredDeeplink();
  useCurrentUserStore.getState().clearCurrentUser();
  useUserProfileStore.getState().setUserProfile(null);
  // Drops cached answers without refetching them, so the next account starts with an empty cache.
  rootQueryClient.clear();
  resetOnboardingStore();
  useHomeFilterStore.getState().clearAllFilters();
  useAdultTransitionAlertStore.getState().clearBlockedCharacterIds();
  useLastActiveCharacterIdsStore.getState().clearCharacterIds();
  useRedirectUrlStore.getState().clearRedirectUrl();
  useChatInputDraftStore.getState().clearAll();
  // Not awaited, so signing out doesn't take longer with a large cache.
  void clearImageCaches();
  ExternalImageAspectRatioCache.getInstance().clear();
  // A failure is ignored, as the local session has already ended.
  googleSignIn.signOut().catch(() => {});
}

/**
 * Hands out the same function on every render, so it can stand in dependency lists without causing
 * reruns.
 */
export const useUnsetUserSession = () => unsetUserSession;

/** Functions for the sign-in web pages. */
const authentication = {
  async onAuthenticate(tokens: TokenPair): Promise<{ success: boolean }> {
    try {
      await setUserSession(tokens);
      // Success is read from the store and not from the call having resolved: a session without a
      // current user counts as `false`.
      return { success: useCurrentUserStore.getState().currentUser !== null };
    } catch {
      return { success: false };
    }
  },
  // A failed lookup gives `null`, so the page has one case to handle for a missing ID.
  getAirbridgeUUID: (): Promise<string | null> => AirbridgeController.getDeviceUUID().catch(() => null),
  // Returns before signing out has finished. If that fails, the page isn't told and the user
  // remains signed in.
  onUnauthenticate() {
    unsetUserSession().catch(() => {});
  },
};

export const useAuthenticateSession = () => authentication;
