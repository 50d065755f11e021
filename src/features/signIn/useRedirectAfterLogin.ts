import { useEffect, useRef } from "react";
import { useHasOnboarding } from "@/features/userProfile/useHasOnboarding";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { openScreen } from "@/services/navigation/openScreen";
import { whenNavigationIsReady } from "@/services/navigation/whenNavigationIsReady";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useDeferredDeeplinkStore } from "@/services/session/useDeferredDeeplinkStore";
import { type RedirectTarget, useRedirectUrlStore } from "@/services/session/useRedirectUrlStore";

/** Opens what a guest wanted, once that person has signed in. */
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
      // A chat is worth the wait; anything else would come as a surprise after onboarding.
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
      lastFollowed.current = redirectUrl;
      // With a text to fill in, the target screen reads it and clears.
      if (!redirectUrl.prefillText) clearRedirectUrl();
    }, clearRedirectUrl);
  }, [isSignedIn, redirectUrl, clearRedirectUrl, hasOnboarding, isNewbie]);
}
