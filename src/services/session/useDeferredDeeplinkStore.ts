/*
 * Keeps one pending link on the device, so that it outlives a restart of the app. A newer link
 * replaces the older one, and the link stays until resetDeferredDeeplink puts null back.
 */
import { create } from "zustand";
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
