import { closeAllLayers } from "@/components/common/layers/layersStore";
import { useToast } from "@/components/common/popups/useToast";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type RedirectTarget, useRedirectUrlStore } from "@/services/session/guestStores";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type CallOptions = {
  /** The screen to open after signing in. */
  redirectUrl?: RedirectTarget;
  /** Don't return to the current screen. */
  noRedirect?: boolean;
  skipToast?: boolean;
  replaceCurrentScreen?: boolean;
};

const isSignedIn = () => useCurrentUserStore.getState().currentUser !== null;

function buildFallbackRedirectUrl(): RedirectTarget | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return route && { screen: route.name as RedirectTarget["screen"], params: route.params };
}

/** Runs actions for signed-in users only. Guests see the login screen and return after signing in. */
export function useGateAction({ defaultRedirectUrl }: { defaultRedirectUrl?: RedirectTarget } = {}) {
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  const navigation = useRootNavigation();
  const toast = useToast();

  function runGate({ redirectUrl, noRedirect, skipToast, replaceCurrentScreen }: CallOptions = {}) {
    const current = buildFallbackRedirectUrl();
    // Ignore the second press of a double press.
    if (current?.screen === "LoginScreen") return;
    const target = redirectUrl ?? defaultRedirectUrl ?? (noRedirect ? undefined : current);
    if (target) useRedirectUrlStore.getState().setRedirectUrl(target);
    // The login screen would open below an open sheet.
    closeAllLayers({ reason: "hidden" });
    if (!skipToast) toast({ title: "로그인 후 사용 가능한 기능이에요" });
    if (replaceCurrentScreen) navigation.replace("LoginScreen");
    else navigation.push("LoginScreen");
  }

  /** `onAttempt` is also called for guests. */
  const gateAction =
    <Args extends unknown[], Result>(
      action: (...args: Args) => Result,
      { onAttempt, ...options }: CallOptions & { onAttempt?: (...args: Args) => void } = {},
    ) =>
    (...args: Args): Result | undefined => {
      onAttempt?.(...args);
      if (isSignedIn()) return action(...args);
      runGate(options);
    };

  return { isGuest, runGate, gateAction };
}
