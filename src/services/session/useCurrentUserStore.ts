import { create } from "zustand";
import type { CurrentUser } from "@/features/session/records";

type CurrentUserState = {
  currentUser: CurrentUser | null;
  setCurrentUser: (user: CurrentUser) => void;
  clearCurrentUser: () => void;
};

/** Who is signed in; it chooses between the guest's and the user's navigator. */
export const useCurrentUserStore = create<CurrentUserState>()((set) => ({
  currentUser: null,
  setCurrentUser: (currentUser) => set({ currentUser }),
  clearCurrentUser: () => set({ currentUser: null }),
}));
