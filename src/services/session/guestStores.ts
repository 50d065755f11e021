import { create } from "zustand";
import type { RootRouteName, TabRouteName } from "@/services/navigation/routes";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type DeferredDeeplinkState = {
  deferredDeeplink: string | null;
  resetDeferredDeeplink: () => void;
};

/** A link that came while nobody was signed in. */
export const useDeferredDeeplinkStore = create<DeferredDeeplinkState>()(
  typedPersist(
    (set) => ({
      deferredDeeplink: null,
      resetDeferredDeeplink: () => set({ deferredDeeplink: null }),
    }),
    { name: STORAGE_KEY.DEFERRED_DEEPLINK },
  ),
);

export const setDeferredDeeplink = (link: string) =>
  useDeferredDeeplinkStore.setState({ deferredDeeplink: link });

export type RedirectTarget = {
  screen: RootRouteName | TabRouteName;
  params?: object;
  /** The target is a chat that the guest wanted to start. */
  intendsChat?: boolean;
  /** Goes into the target screen's input; that screen clears the target itself. */
  prefillText?: string;
};

type RedirectUrlState = {
  redirectUrl: RedirectTarget | null;
  setRedirectUrl: (target: RedirectTarget) => void;
  clearRedirectUrl: () => void;
};

/** The screen to open once the guest has signed in. */
export const useRedirectUrlStore = create<RedirectUrlState>()((set) => ({
  redirectUrl: null,
  setRedirectUrl: (redirectUrl) => set({ redirectUrl }),
  clearRedirectUrl: () => set({ redirectUrl: null }),
}));

type GuestLoginGateState = {
  hasDismissedLoginGate: boolean;
  hasLoggedInBefore: boolean;
  dismissLoginGate: () => void;
  markLoggedInBefore: () => void;
};

/** Neither flag is ever set back, not even at sign-out. */
export const useGuestLoginGateStore = create<GuestLoginGateState>()(
  typedPersist(
    (set) => ({
      hasDismissedLoginGate: false,
      hasLoggedInBefore: false,
      dismissLoginGate: () => set({ hasDismissedLoginGate: true }),
      markLoggedInBefore: () => set({ hasLoggedInBefore: true }),
    }),
    { name: STORAGE_KEY.GUEST_LOGIN_GATE },
  ),
);
