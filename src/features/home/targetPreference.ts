import { create } from "zustand";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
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

/** The audience that home queries are sent with; the server knows that of signed-in people. */
export function useGuestQueryTarget() {
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  const targetPreference = useUserTargetPreferenceStore((state) => state.targetPreference);
  return isGuest ? targetPreference : undefined;
}
