import { create } from "zustand";
import type { RootRouteName, TabRouteName } from "@/services/navigation/routes";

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
