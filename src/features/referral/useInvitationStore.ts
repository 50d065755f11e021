import { create } from "zustand";

type InvitationState = {
  /** A friend's code that came with a link before its reader had signed in. */
  refCode?: string;
  keep: (refCode?: string) => void;
};

/** Signing up takes a while and leads elsewhere: the code waits here. */
export const useInvitationStore = create<InvitationState>()((set) => ({
  keep: (refCode) => set({ refCode }),
}));
