import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type InvitationState = {
  /** A friend's code that came with a link before its reader had signed in. */
  refCode: string | null;
  keep: (refCode: string | null) => void;
};

/** Signing up takes a while and leads elsewhere: the code waits here. */
export const useInvitationStore = create<InvitationState>()(
  typedPersist((set) => ({ refCode: null, keep: (refCode) => set({ refCode }) }), {
    name: STORAGE_KEY.INVITATION,
  }),
);
