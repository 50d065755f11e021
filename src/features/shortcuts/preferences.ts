/*
 * Holds two independent yes/no flags in zustand stores, each wrapped by typedPersist under its own
 * storage key. Both start as false and their actions can only set them to true, so calling an
 * action again changes nothing.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ShortcutFirstEntryState = { hasUsedShortcut: boolean; markUsed: () => void };

/** Whether the shortcut panel was opened on this device. */
export const useShortcutFirstEntryStore = create<ShortcutFirstEntryState>()(
  typedPersist((set) => ({ hasUsedShortcut: false, markUsed: () => set({ hasUsedShortcut: true }) }), {
    name: STORAGE_KEY.SHORTCUT_FIRST_ENTRY,
  }),
);

type ShortcutHubPublicConfirmState = { hasShown: boolean; markShown: () => void };

/** Whether the hub's rules were confirmed. */
export const useShortcutHubPublicConfirmStore = create<ShortcutHubPublicConfirmState>()(
  typedPersist((set) => ({ hasShown: false, markShown: () => set({ hasShown: true }) }), {
    name: STORAGE_KEY.SHORTCUT_HUB_PUBLIC_CONFIRM,
  }),
);
