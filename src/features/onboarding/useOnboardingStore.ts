import { create } from "zustand";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";

type OnboardingForm = {
  agreed: boolean;
  chatNickname?: string;
  date: Date;
  gender: "f" | "m" | "none";
  profileImageUrl: string;
  profileNickname: string;
  tags: { id: string; index: number; name: string }[];
};

type OnboardingState = { state: OnboardingForm; setState: (change: Partial<OnboardingForm>) => void };

const getInitialForm = (): OnboardingForm => ({
  agreed: false,
  date: new Date(2001, 0, 1),
  gender: "none",
  profileImageUrl: DEFAULT_CHARACTER_IMAGE_URL,
  profileNickname: "",
  tags: [],
});

/** The answers that the onboarding steps share. */
export const useOnboardingStore = create<OnboardingState>()((set, get) => ({
  state: getInitialForm(),
  setState: (change) => set({ state: { ...get().state, ...change } }),
}));

export const resetOnboardingStore = () => useOnboardingStore.setState({ state: getInitialForm() });
