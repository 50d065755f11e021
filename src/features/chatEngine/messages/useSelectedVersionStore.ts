import { create } from "zustand";

type SelectedVersionState = {
  /** The chosen version's message id, by its turn. */
  selected: Record<string, string>;
  /** Without a message id the newest version shows again. */
  selectVersion: (turnId: string, messageId?: string) => void;
};

/** The versions of answers that the reader has chosen in the open room. Rows unmount while scrolling. */
export const useSelectedVersionStore = create<SelectedVersionState>()((set, get) => ({
  selected: {},
  selectVersion(turnId, messageId) {
    const { [turnId]: old, ...others } = get().selected;
    if (old !== messageId) set({ selected: messageId ? { ...others, [turnId]: messageId } : others });
  },
}));
