import { useEffect, useRef } from "react";
import { usePendingWelcomePebbitStore } from "@/features/onboarding/usePendingWelcomePebbitStore";
import { welcomeWithPebbits } from "@/features/onboarding/welcomeWithPebbits";
import { useHasOnboarding } from "@/features/userProfile/useHasOnboarding";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { navigationRef } from "@/services/navigation/navigationRef";
import { openScreen } from "@/services/navigation/openScreen";
import { whenNavigationIsReady } from "@/services/navigation/whenNavigationIsReady";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useDeferredDeeplinkStore } from "@/services/session/useDeferredDeeplinkStore";
import { type RedirectTarget, useRedirectUrlStore } from "@/services/session/useRedirectUrlStore";

/** The navigators of somebody who has just signed in need a moment to stand. */
const SETTLING_MS = 100;

const getPlace = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/** Whoever signed up for a chat hears of their welcome pebbits there. */
function welcomeInChat() {
  const { pending, clearPendingWelcomePebbit } = usePendingWelcomePebbitStore.getState();
  if (!pending) return;
  clearPendingWelcomePebbit();
  void welcomeWithPebbits(pending).catch(() => {});
}

/** Opens what a guest wanted, once that person has signed in, unless the reader has gone elsewhere by then. */
export function useRedirectAfterLogin() {
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore();
  const hasOnboarding = useHasOnboarding();
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile && (userProfile.isNewbie ?? false));
  const lastFollowed = useRef<RedirectTarget>(null);
  const waitingPlace = useRef<string>(undefined);

  useEffect(() => {
    if (userId === undefined) {
      lastFollowed.current = null;
      return;
    }
    if (!redirectUrl) return;
    if (redirectUrl.userId !== undefined && redirectUrl.userId !== userId) return clearRedirectUrl();
    const isMission = redirectUrl.screen === "WelcomeMissionScreen";
    if (hasOnboarding === undefined || (hasOnboarding && isMission && isNewbie === null)) {
      const timer = setTimeout(() => {
        waitingPlace.current ??= getPlace();
      }, SETTLING_MS);
      return () => clearTimeout(timer);
    }
    const hasMovedOn = waitingPlace.current !== undefined && waitingPlace.current !== getPlace();
    waitingPlace.current = undefined;
    if (!hasOnboarding) {
      // A chat is worth the wait; anything else would come as a surprise after onboarding.
      if (!redirectUrl.intendsChat) clearRedirectUrl();
      return;
    }
    if (hasMovedOn || (isMission && !isNewbie)) return clearRedirectUrl();
    if (redirectUrl === lastFollowed.current) return;

    return whenNavigationIsReady(() => {
      useDeferredDeeplinkStore.getState().resetDeferredDeeplink();
      openScreen(redirectUrl);
      welcomeInChat();
      lastFollowed.current = redirectUrl;
      // With a text to fill in, the target screen reads it and clears.
      if (!redirectUrl.prefillText) clearRedirectUrl();
    }, clearRedirectUrl);
  }, [userId, redirectUrl, clearRedirectUrl, hasOnboarding, isNewbie]);
}
