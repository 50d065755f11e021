import { closeAllLayers } from "@/components/common/layers/layersStore";
import { useToast } from "@/components/common/popups/useToast";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type RedirectTarget, useRedirectUrlStore } from "@/services/session/guestStores";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type CallOptions = {
  /** Where to go after signing in. */
  redirectUrl?: RedirectTarget;
  /** Don't come back to the screen now shown. */
  noRedirect?: boolean;
  skipToast?: boolean;
  replaceCurrentScreen?: boolean;
};

const isSignedIn = () => useCurrentUserStore.getState().currentUser !== null;

/** The screen now shown. */
function buildFallbackRedirectUrl(): RedirectTarget | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return route && { screen: route.name as RedirectTarget["screen"], params: route.params };
}

/** Lets signed-in people act, and leads guests to sign in and back. */
export function useGateAction({ defaultRedirectUrl }: { defaultRedirectUrl?: RedirectTarget } = {}) {
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  const navigation = useRootNavigation();
  const toast = useToast();

  function runGate({ redirectUrl, noRedirect, skipToast, replaceCurrentScreen }: CallOptions = {}) {
    const current = buildFallbackRedirectUrl();
    // The second tap of a double tap.
    if (current?.screen === "LoginScreen") return;
    const target = redirectUrl ?? defaultRedirectUrl ?? (noRedirect ? undefined : current);
    if (target) useRedirectUrlStore.getState().setRedirectUrl(target);
    // The login screen would open beneath the sheet whose button was pressed.
    closeAllLayers({ reason: "hidden" });
    if (!skipToast) toast({ title: "로그인 후 사용 가능한 기능이에요" });
    if (replaceCurrentScreen) navigation.replace("LoginScreen");
    else navigation.push("LoginScreen");
  }

  /** `onAttempt` hears of each press, whoever pressed. */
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
