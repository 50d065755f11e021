/*
 * Remembers across restarts whether the login gate was dismissed and whether somebody has logged
 * in. Both flags start as false, and a setter passes only its own flag, which zustand merges into
 * the state beside the other one.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type GuestLoginGateState = {
  hasDismissedLoginGate: boolean;
  hasLoggedInBefore: boolean;
  dismissLoginGate: () => void;
  markLoggedInBefore: () => void;
};

/** Neither flag is ever set back, not even at sign-out. */
export const useGuestLoginGateStore = create<GuestLoginGateState>()(
  typedPersist(
    (set) => ({
      hasDismissedLoginGate: false,
      hasLoggedInBefore: false,
      dismissLoginGate: () => set({ hasDismissedLoginGate: true }),
      markLoggedInBefore: () => set({ hasLoggedInBefore: true }),
    }),
    { name: STORAGE_KEY.GUEST_LOGIN_GATE },
  ),
);
