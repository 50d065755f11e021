/*
 * Persists the audience chosen during the onboarding, which is undefined until the first choice.
 * useGuestQueryTarget passes it on to home queries only while nobody is signed in.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

export type TargetPreference = "male" | "female" | "all";

type UserTargetPreferenceState = {
  targetPreference?: TargetPreference;
  setTargetPreference: (preference: TargetPreference) => void;
};

/** For whom a guest wants stories. */
export const useUserTargetPreferenceStore = create<UserTargetPreferenceState>()(
  typedPersist((set) => ({ setTargetPreference: (targetPreference) => set({ targetPreference }) }), {
    name: STORAGE_KEY.USER_TARGET_PREFERENCE,
  }),
);
