import { create } from "zustand";
import type { RootRouteName, TabRouteName } from "@/services/navigation/routes";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type DeferredDeeplinkState = {
  deferredDeeplink: string | null;
  resetDeferredDeeplink: () => void;
};

/** A link that was opened before signing in. */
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
  /** The guest wanted to start a chat, so the target is kept during onboarding. */
  intendsChat?: boolean;
  /** Text for the target screen's input. That screen clears the target itself. */
  prefillText?: string;
};

type RedirectUrlState = {
  redirectUrl: RedirectTarget | null;
  setRedirectUrl: (target: RedirectTarget) => void;
  clearRedirectUrl: () => void;
};

/** The screen to open after signing in. */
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

/** Both flags persist after signing out. */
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
