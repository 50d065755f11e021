/*
 * Holds a welcome in memory until it can be shown, and opens the nudge for one. showWelcomePebbits
 * neither reads nor clears the store, so its caller passes the values in and clears the pending
 * entry.
 */
import { create } from "zustand";
import { AlarmNudgeType } from "@/features/notifications/nudges/records";

type PendingWelcomePebbit = { expiredAt: string; nickname: string; quantity: number };

type PendingWelcomePebbitState = {
  /** Shown after the chat that the user signed up for has opened. */
  pending: PendingWelcomePebbit | null;
  setPendingWelcomePebbit: (pending: PendingWelcomePebbit) => void;
  clearPendingWelcomePebbit: () => void;
};

export const usePendingWelcomePebbitStore = create<PendingWelcomePebbitState>()((set) => ({
  pending: null,
  setPendingWelcomePebbit: (pending) => set({ pending }),
  clearPendingWelcomePebbit: () => set({ pending: null }),
}));

type Welcome = { expiredAt?: string; nickname?: string; quantity?: number };

/** Opens the nudge that announces the welcome pebbits, if any were granted. */
export async function showWelcomePebbits({ expiredAt, nickname, quantity = 0 }: Welcome) {
  // A missing quantity defaults to 0 and so opens nothing, while a quantity of 1 passes if both
  // texts are present.
  if (!expiredAt || !nickname || quantity <= 0) return;
  // Imported after the check above, so the nudge's module is not requested when there is nothing
  // to show.
  const { openAlarmNudge } = await import("@/features/notifications/nudges/openAlarmNudge");
  openAlarmNudge({
    type: AlarmNudgeType.WELCOME_PEBBIT,
    params: { expiredAt, nickname, quantity },
    impressionEventName: "imp_welcome_pebbit_modal",
    ctaClickEventName: "click_welcome_pebbit_modal_btn",
    eventParams: { service_detail: "chat" },
  });
}
