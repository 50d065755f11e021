import { create } from "zustand";

type SelectedVersionState = {
  /** The chosen version's message id, by its turn. */
  selected: Record<string, string>;
  selectVersion: (turnId: string, messageId: string) => void;
  clearSelectedVersions: () => void;
};

/** Which version of an answer the reader chose. Rows come and go while scrolling; the choice stays. */
export const useSelectedVersionStore = create<SelectedVersionState>()((set, get) => ({
  selected: {},
  selectVersion: (turnId, messageId) => set({ selected: { ...get().selected, [turnId]: messageId } }),
  clearSelectedVersions: () => set({ selected: {} }),
}));
