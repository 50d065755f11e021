import { create } from "zustand";
import { jsonParseSafely } from "@/lib/value";
import type { RootRouteName, TabRouteName } from "@/services/navigation/routes";
import { kvStorageForStores } from "@/services/storage/kvStorageForStores";

export type RedirectTarget = {
  screen: RootRouteName | TabRouteName;
  params?: object;
  /** The target is a chat that the guest wanted to start. */
  intendsChat?: boolean;
  /** Goes into the target screen's input; that screen clears the target itself. */
  prefillText?: string;
  /** Belongs to this person, whose session has ended, and is nobody else's concern. */
  userId?: string;
};

type RedirectUrlState = {
  redirectUrl: RedirectTarget | null;
  setRedirectUrl: (target: RedirectTarget) => void;
  clearRedirectUrl: () => void;
};

const KEY = "redirect-after-restart";

function takeKeptRedirectUrl() {
  const kept = jsonParseSafely<RedirectTarget | null>(kvStorageForStores.getItem(KEY), null);
  kvStorageForStores.removeItem(KEY);
  return kept;
}

/** The screen to open once the guest has signed in. */
export const useRedirectUrlStore = create<RedirectUrlState>()((set) => ({
  redirectUrl: takeKeptRedirectUrl(),
  setRedirectUrl: (redirectUrl) => set({ redirectUrl }),
  clearRedirectUrl: () => set({ redirectUrl: null }),
}));

/** The app is about to start anew for whoever has signed in. */
export function keepRedirectUrl() {
  const { redirectUrl } = useRedirectUrlStore.getState();
  if (redirectUrl) kvStorageForStores.setItem(KEY, JSON.stringify(redirectUrl));
}
