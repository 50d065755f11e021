import { useEffect } from "react";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { openExternal } from "@/services/links/openExternal";
import { useDeferredDeeplinkStore, useRedirectUrlStore } from "@/services/session/guestStores";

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
