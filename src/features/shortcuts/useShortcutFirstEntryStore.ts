import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ShortcutFirstEntryState = { hasUsedShortcut: boolean; markUsed: () => void };

/** Whether somebody has ever looked for a shortcut on this device. */
export const useShortcutFirstEntryStore = create<ShortcutFirstEntryState>()(
  typedPersist((set) => ({ hasUsedShortcut: false, markUsed: () => set({ hasUsedShortcut: true }) }), {
    name: STORAGE_KEY.SHORTCUT_FIRST_ENTRY,
  }),
);
