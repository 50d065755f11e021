import { create } from "zustand";

type PendingWelcomePebbit = { expiredAt: string; nickname: string; quantity: number };

type PendingWelcomePebbitState = {
  /** The welcome that waits until the chat has opened for which somebody signed up. */
  pending: PendingWelcomePebbit | null;
  setPendingWelcomePebbit: (pending: PendingWelcomePebbit) => void;
  clearPendingWelcomePebbit: () => void;
};

export const usePendingWelcomePebbitStore = create<PendingWelcomePebbitState>()((set) => ({
  pending: null,
  setPendingWelcomePebbit: (pending) => set({ pending }),
  clearPendingWelcomePebbit: () => set({ pending: null }),
}));
