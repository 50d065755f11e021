import { useMemo } from "react";

type Entry = { _id: string; impId: string };

function createImpressionTracker(capacity: number) {
  /** Newest first. */
  let entries: Entry[] = [];
  return {
    addImpression(_id: string, impId: string) {
      const others = entries.filter((entry) => entry._id !== _id);
      entries = [{ _id, impId }, ...others].slice(0, capacity);
    },
    getImpId: (_id: string) => entries.find((entry) => entry._id === _id)?.impId,
    clearImpressions() {
      entries = [];
    },
  };
}

/** Remembers under which impression an item was seen, so that a press on it carries the same id. */
export const useImpressionTracker = (capacity = 100) =>
  useMemo(() => createImpressionTracker(capacity), [capacity]);
