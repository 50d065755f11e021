/*
 * Keeps track of which party chat hints have been shown, in two persisted stores with separate
 * storage keys. The flags start as false and the setters only turn them true, so a hint that was
 * marked stays marked as far as these stores are concerned.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type PartyChatState = {
  hasSeenPebbitDialog: boolean;
  setHasSeenPebbitDialog: () => void;
  hasSeenProceedPebbitCost: boolean;
  setHasSeenProceedPebbitCost: () => void;
  hasSeenSkipTooltip: boolean;
  setHasSeenSkipTooltip: () => void;
  hasSeenStartTooltip: boolean;
  setHasSeenStartTooltip: () => void;
  hasSeenUserTalkTooltip: boolean;
  setHasSeenUserTalkTooltip: () => void;
};

/** Tooltips and confirmations that were shown. */
export const usePartyChatStore = create<PartyChatState>()(
  typedPersist(
    (set) => ({
      hasSeenPebbitDialog: false,
      // `set` merges this partial object into the state, so the other flags and the setters
      // survive.
      setHasSeenPebbitDialog: () => set({ hasSeenPebbitDialog: true }),
      hasSeenProceedPebbitCost: false,
      setHasSeenProceedPebbitCost: () => set({ hasSeenProceedPebbitCost: true }),
      hasSeenSkipTooltip: false,
      setHasSeenSkipTooltip: () => set({ hasSeenSkipTooltip: true }),
      hasSeenStartTooltip: false,
      setHasSeenStartTooltip: () => set({ hasSeenStartTooltip: true }),
      hasSeenUserTalkTooltip: false,
      setHasSeenUserTalkTooltip: () => set({ hasSeenUserTalkTooltip: true }),
    }),
    { name: STORAGE_KEY.PARTY_CHAT },
  ),
);

type TooltipState = { hasSeenTooltip: boolean; setHasSeenTooltip: () => void };

/**
 * Stored under its own key, so marking this tooltip doesn't touch the saved flags of the store
 * above.
 */
export const usePartyChatTooltipStore = create<TooltipState>()(
  typedPersist((set) => ({ hasSeenTooltip: false, setHasSeenTooltip: () => set({ hasSeenTooltip: true }) }), {
    name: STORAGE_KEY.PARTY_CHAT_TOOLTIP,
  }),
);
