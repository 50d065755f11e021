/*
 * Keeps in storage whether the party chat tooltip has been seen. The setter only ever turns the
 * flag to true.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type TooltipState = { hasSeenTooltip: boolean; setHasSeenTooltip: () => void };

export const usePartyChatTooltipStore = create<TooltipState>()(
  typedPersist((set) => ({ hasSeenTooltip: false, setHasSeenTooltip: () => set({ hasSeenTooltip: true }) }), {
    name: STORAGE_KEY.PARTY_CHAT_TOOLTIP,
  }),
);
