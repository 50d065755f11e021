/*
 * Keeps a preferred audience in a persisted store and hands it to queries only while nobody is
 * signed in. Signing in doesn't erase the choice; useGuestQueryTarget just stops returning it.
 */
import { create } from "zustand";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

export type TargetPreference = "male" | "female" | "all";

/**
 * The preference has no initial value: it is undefined until one is chosen or restored from
 * storage.
 */
type UserTargetPreferenceState = {
  targetPreference?: TargetPreference;
  setTargetPreference: (preference: TargetPreference) => void;
};

/** Target audience selected before signing in. */
export const useUserTargetPreferenceStore = create<UserTargetPreferenceState>()(
  typedPersist((set) => ({ setTargetPreference: (targetPreference) => set({ targetPreference }) }), {
    name: STORAGE_KEY.USER_TARGET_PREFERENCE,
  }),
);

/** Target audience for queries of guests. For signed-in users the server knows it. */
export function useGuestQueryTarget() {
  // Strictly null means guest; any other value counts as signed in.
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  const targetPreference = useUserTargetPreferenceStore((state) => state.targetPreference);
  return isGuest ? targetPreference : undefined;
}
