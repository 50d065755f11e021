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

/** A user who signed up for a chat gets the welcome notice there. */
function showPendingWelcome() {
  const { pending, clearPendingWelcomePebbit } = usePendingWelcomePebbitStore.getState();
  if (!pending) return;
  clearPendingWelcomePebbit();
  void showWelcomePebbits(pending).catch(() => {});
}

/** Opens the screen that a guest wanted, once signed in. */
export function useRedirectAfterLogin() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore();
  const hasOnboarding = useHasOnboarding();
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile && (userProfile.isNewbie ?? false));
  const lastFollowed = useRef<RedirectTarget>(null);

  useEffect(() => {
    if (!isSignedIn) {
      lastFollowed.current = null;
      return;
    }
    if (!redirectUrl || hasOnboarding === undefined) return;
    if (!hasOnboarding) {
      // Only a chat is still opened after onboarding.
      if (!redirectUrl.intendsChat) clearRedirectUrl();
      return;
    }
    if (redirectUrl.screen === "WelcomeMissionScreen") {
      if (isNewbie === null) return;
      if (!isNewbie) return clearRedirectUrl();
    }
    if (redirectUrl === lastFollowed.current) return;

    return whenNavigationIsReady(() => {
      useDeferredDeeplinkStore.getState().resetDeferredDeeplink();
      openScreen(redirectUrl);
      showPendingWelcome();
      lastFollowed.current = redirectUrl;
      // The target screen reads `prefillText` and clears the target itself.
      if (!redirectUrl.prefillText) clearRedirectUrl();
    }, clearRedirectUrl);
  }, [isSignedIn, redirectUrl, clearRedirectUrl, hasOnboarding, isNewbie]);
}

/** Opens the link that came before anybody was signed in. */
export function useDeferredDeeplink() {
  const link = useDeferredDeeplinkStore(({ deferredDeeplink }) => deferredDeeplink);
  const hasOnboarding = useUserProfileStore(({ userProfile }) => userProfile?.hasOnboarding ?? false);

  useEffect(() => {
    const { deferredDeeplink, resetDeferredDeeplink } = useDeferredDeeplinkStore.getState();
    if (!hasOnboarding || !link || link !== deferredDeeplink) return;
    resetDeferredDeeplink();
    // What the guest chose in the app counts more.
    if (!useRedirectUrlStore.getState().redirectUrl) void openExternal(link);
  }, [link, hasOnboarding]);
}
