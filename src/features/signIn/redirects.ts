import { useEffect, useRef } from "react";
import { showWelcomePebbits, usePendingWelcomePebbitStore } from "@/features/onboarding/welcomePebbits";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useHasOnboarding } from "@/features/userProfile/queries";
import { openExternal } from "@/services/links/openExternal";
import { openScreen, whenNavigationIsReady } from "@/services/navigation/navigationRef";
import {
  type RedirectTarget,
  useDeferredDeeplinkStore,
  useRedirectUrlStore,
} from "@/services/session/guestStores";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Users who signed up from a chat see the welcome sheet there. */
function showPendingWelcome() {
  const { pending, clearPendingWelcomePebbit } = usePendingWelcomePebbitStore.getState();
  if (!pending) return;
  clearPendingWelcomePebbit();
  void showWelcomePebbits(pending).catch(() => {});
}

/** Opens the screen that a guest had chosen, after signing in. */
export function useRedirectAfterLogin() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore();
  const hasOnboarding = useHasOnboarding();
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile && (userProfile.isNewbie ?? false));
  const lastRedirect = useRef<RedirectTarget>(null);

  useEffect(() => {
    if (!isSignedIn) {
      lastRedirect.current = null;
      return;
    }
    if (!redirectUrl || hasOnboarding === undefined) return;
    if (!hasOnboarding) {
      // Only chats are opened after onboarding.
      if (!redirectUrl.intendsChat) clearRedirectUrl();
      return;
    }
    if (redirectUrl.screen === "WelcomeMissionScreen") {
      if (isNewbie === null) return;
      if (!isNewbie) return clearRedirectUrl();
    }
    if (redirectUrl === lastRedirect.current) return;

    return whenNavigationIsReady(() => {
      useDeferredDeeplinkStore.getState().resetDeferredDeeplink();
      openScreen(redirectUrl);
      showPendingWelcome();
      lastRedirect.current = redirectUrl;
      // The target screen reads `prefillText` and clears the target itself.
      if (!redirectUrl.prefillText) clearRedirectUrl();
    }, clearRedirectUrl);
  }, [isSignedIn, redirectUrl, clearRedirectUrl, hasOnboarding, isNewbie]);
}

/** Opens a link that was received before signing in. */
export function useDeferredDeeplink() {
  const link = useDeferredDeeplinkStore(({ deferredDeeplink }) => deferredDeeplink);
  const hasOnboarding = useUserProfileStore(({ userProfile }) => userProfile?.hasOnboarding ?? false);

  useEffect(() => {
    const { deferredDeeplink, resetDeferredDeeplink } = useDeferredDeeplinkStore.getState();
    if (!hasOnboarding || !link || link !== deferredDeeplink) return;
    resetDeferredDeeplink();
    // A screen that the guest chose in the app takes precedence.
    if (!useRedirectUrlStore.getState().redirectUrl) void openExternal(link);
  }, [link, hasOnboarding]);
}
