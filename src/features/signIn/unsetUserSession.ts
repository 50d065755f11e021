import { ExternalImageAspectRatioCache } from "@/components/common/images/ExternalImageAspectRatioCache";
import { useLastActiveCharacterIdsStore } from "@/features/characterChat/useLastActiveCharacterIdsStore";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import { useCharacterChatNotificationStore } from "@/features/chatList/useCharacterChatNotificationStore";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { deleteDeviceToken } from "@/features/notifications/api/deleteDeviceToken";
import { resetOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { usePendingWelcomePebbitStore } from "@/features/onboarding/usePendingWelcomePebbitStore";
import { useCrmRewardStore } from "@/features/rewards/useCrmRewardStore";
import { usePushRewardStore } from "@/features/rewards/usePushRewardStore";
import { useAdultTransitionAlertStore } from "@/features/storyDetail/useAdultTransitionAlertStore";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { useWelcomeMissionStore } from "@/features/welcomeMission/useWelcomeMissionStore";
import { googleSignIn } from "@/platform/googleSignIn";
import { clearImageCaches } from "@/platform/imageCache";
import { rum } from "@/platform/rum";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { isApiError } from "@/services/http/errors";
import { useApiLoggerStore } from "@/services/http/useApiLoggerStore";
import { unionLogger } from "@/services/logging/unionLogger";
import { forgetKeptQueries } from "@/services/query/keptQueries";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { authTokenManager } from "@/services/session/authTokenManager";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useDeferredDeeplinkStore } from "@/services/session/useDeferredDeeplinkStore";
import { useRedirectUrlStore } from "@/services/session/useRedirectUrlStore";
import { userStorage } from "@/services/storage/userStorage";

/** The session has ended on the server already, or the token is gone: nothing keeps the device signed in. */
const isAlreadyOver = (error: unknown) =>
  isApiError(error) && (error.metadata.statusCode === 401 || error.metadata.statusCode === 404);

/**
 * Ends the session. Without a connection it fails and the person stays signed in, so that the account's push
 * messages don't go on arriving here; an account that was withdrawn is left in any case.
 */
export async function unsetUserSession({ isWithdrawn = false } = {}): Promise<void> {
  try {
    await deleteDeviceToken();
  } catch (error) {
    if (!isWithdrawn && !isAlreadyOver(error)) throw error;
  }

  // In one run, so that no screen is drawn between losing the tokens and the guest's navigator.
  authTokenManager.clearTokens();
  rum.clearUser();
  Analytics.logEvent("logout_done", { feature_name: "app", screen_name: "", service_detail: "app" });
  Analytics.logLogout();
  AirbridgeController.logLogout();
  unionLogger.logout();
  forgetKeptQueries();
  userStorage.signOut();
  useDeferredDeeplinkStore.getState().resetDeferredDeeplink();
  useCurrentUserStore.getState().clearCurrentUser();
  useUserProfileStore.getState().setUserProfile(null);
  rootQueryClient.clear();
  resetOnboardingStore();
  useWelcomeMissionStore.getState().setMission4CompleteDate(null);
  usePendingWelcomePebbitStore.getState().clearPendingWelcomePebbit();
  // A gift that still waits was sent to the one who leaves.
  useCrmRewardStore.getState().resetCrmNotificationId();
  usePushRewardStore.getState().resetPushNotificationId();
  useHomeFilterStore.getState().clearAllFilters();
  useAdultTransitionAlertStore.getState().clearBlockedCharacterIds();
  useLastActiveCharacterIdsStore.getState().clearCharacterIds();
  useRedirectUrlStore.getState().clearRedirectUrl();
  useChatInputDraftStore.getState().clearAll();
  useCharacterChatNotificationStore.getState().setHasUnreadNotification(false);
  useSelectedVersionStore.getState().clearSelectedVersions();
  useApiLoggerStore.setState(useApiLoggerStore.getInitialState());
  useEventLoggerStore.setState(useEventLoggerStore.getInitialState());
  void clearImageCaches();
  ExternalImageAspectRatioCache.getInstance().clear();
  googleSignIn.signOut().catch(() => {});
}

export const useUnsetUserSession = () => unsetUserSession;
