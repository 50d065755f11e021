import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type OpenedHintState = {
  /** The last hint opened in each chat. */
  openedHints: Record<string, string>;
  openHint: (chatId: string, hintId: string) => void;
};

/** Hints that were opened on this device lose their red dot. */
export const useOpenedHintStore = create<OpenedHintState>()(
  typedPersist(
    (set, get) => ({
      openedHints: {},
      openHint: (chatId, hintId) => set({ openedHints: { ...get().openedHints, [chatId]: hintId } }),
    }),
    { name: STORAGE_KEY.OPENED_ENDING_HINTS },
  ),
);
