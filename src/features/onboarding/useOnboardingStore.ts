/*
 * Keeps the onboarding form in one zustand store that the persist middleware saves under a storage
 * key. Callers pass partial changes, which are merged into the form, and a saved form is merged
 * over the current one when it is read back.
 */
import { create } from "zustand";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type OnboardingForm = {
  agreed: boolean;
  chatNickname?: string;
  date: Date;
  gender: "f" | "m" | "none";
  profileImageUrl: string;
  profileNickname: string;
  tags: { id: string; index: number; name: string }[];
  /** The account's data has been filled in. Prevents overwriting the user's input later. */
  isPrefilled: boolean;
};

type OnboardingState = { state: OnboardingForm; setState: (change: Partial<OnboardingForm>) => void };

const getInitialForm = (): OnboardingForm => ({
  agreed: false,
  date: new Date(2001, 0, 1),
  gender: "none",
  profileImageUrl: DEFAULT_CHARACTER_IMAGE_URL,
  profileNickname: "",
  tags: [],
  isPrefilled: false,
});

/** The form shared by the onboarding steps. Persisted until it has been submitted. */
export const useOnboardingStore = create<OnboardingState>()(
  typedPersist(
    (set, get) => ({
      state: getInitialForm(),
      setState: (change) => set({ state: { ...get().state, ...change } }),
    }),
    {
      name: STORAGE_KEY.ONBOARDING,
      partialize: ({ state }) => ({ state }),
      merge(saved, current) {
        const { state } = (saved ?? {}) as Partial<OnboardingState>;
        if (!state) return current;
        // JSON turns a Date into a string, so the date is rebuilt here. Fields absent from the
        // saved form keep their current value.
        return { ...current, state: { ...current.state, ...state, date: new Date(state.date) } };
      },
    },
  ),
);

export const clearStoredOnboardingForm = () => useOnboardingStore.persist.clearStorage();

export const resetOnboardingStore = () => {
  // Setting the state makes persist write the form again, so the storage has to be cleared after
  // it, not before.
  useOnboardingStore.setState({ state: getInitialForm() });
  useOnboardingStore.persist.clearStorage();
};
