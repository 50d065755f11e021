/*
 * Keeps the version that was last recommended in persisted storage, so that a later start can tell
 * whether it has been offered already.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type AppVersionState = {
  lastRecommendedVersion: string;
  setLastRecommendedVersion: (version: string) => void;
};

export const useAppVersionStore = create<AppVersionState>()(
  typedPersist(
    (set) => ({
      lastRecommendedVersion: "1.0.0",
      setLastRecommendedVersion: (lastRecommendedVersion) => set({ lastRecommendedVersion }),
    }),
    { name: STORAGE_KEY.APP_VERSION },
  ),
);
