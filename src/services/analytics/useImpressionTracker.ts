import { useMemo, useRef } from "react";

type Entry = { _id: string; impId: string };

/** Remembers which impression an item was last seen with, so that the tap on it carries the same id. */
export function useImpressionTracker(capacity = 100) {
  const entries = useRef<Entry[]>([]);
  // Callers list the operations among what their effects depend on.
  return useMemo(
    () => ({
      addImpression(_id: string, impId: string) {
        const others = entries.current.filter((entry) => entry._id !== _id);
        entries.current = [{ _id, impId }, ...others].slice(0, capacity);
      },
      getImpId: (_id: string) => entries.current.find((entry) => entry._id === _id)?.impId,
      clearImpressions() {
        entries.current = [];
      },
    }),
    [capacity],
  );
}
