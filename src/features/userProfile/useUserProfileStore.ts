import { create } from "zustand";
import type { UserProfile } from "./records";

type UserProfileState = {
  userProfile: UserProfile | null;
  setUserProfile: (profile: UserProfile | null) => void;
};

/** The signed-in person's profile; its presence tells that it has been loaded. Replaced whole, never edited. */
export const useUserProfileStore = create<UserProfileState>()((set) => ({
  userProfile: null,
  setUserProfile: (userProfile) => set({ userProfile }),
}));
