import { create } from "zustand";
import type { CurrentUser } from "@/features/session/records";

type CurrentUserState = {
  currentUser: CurrentUser | null;
  /** The server has ended the session. The screens stay this person's until they or somebody else sign in. */
  isExpired: boolean;
  /** Somebody has been signed in since the app started. */
  hadSession: boolean;
  setCurrentUser: (user: CurrentUser) => void;
  clearCurrentUser: () => void;
  setExpired: (isExpired: boolean) => void;
};

/** Who is signed in; it chooses between the guest's and the user's navigator. */
export const useCurrentUserStore = create<CurrentUserState>()((set) => ({
  currentUser: null,
  isExpired: false,
  hadSession: false,
  setCurrentUser: (currentUser) => set({ currentUser, isExpired: false, hadSession: true }),
  clearCurrentUser: () => set({ currentUser: null, isExpired: false }),
  setExpired: (isExpired) => set({ isExpired }),
}));
