import { useEffect, useState } from "react";

type PersistedStore = {
  persist: { hasHydrated: () => boolean; onFinishHydration: (listener: () => void) => () => void };
};

/** Whether a persisted store has read what an earlier run saved. */
export function useHasHydrated(store: PersistedStore): boolean {
  const [hasHydrated, setHasHydrated] = useState(() => store.persist.hasHydrated());
  useEffect(() => {
    if (store.persist.hasHydrated()) setHasHydrated(true);
    return store.persist.onFinishHydration(() => setHasHydrated(true));
  }, [store]);
  return hasHydrated;
}
