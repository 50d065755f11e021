import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type SelectedVersionState = {
  /** The chosen version's message id, by its turn. */
  selected: Record<string, string>;
  /** Without a message the newest version shows again. */
  selectVersion: (turnId: string, messageId?: string) => void;
  clearSelectedVersions: () => void;
};

/**
 * Which version of an answer the reader chose: the story goes on from it, also after a restart. Rows come and go
 * while scrolling; the choice stays until the next message makes it the only one.
 */
export const useSelectedVersionStore = create<SelectedVersionState>()(
  typedPersist(
    (set, get) => ({
      selected: {},
      selectVersion(turnId, messageId) {
        const { [turnId]: old, ...others } = get().selected;
        if (old !== messageId) set({ selected: messageId ? { ...others, [turnId]: messageId } : others });
      },
      clearSelectedVersions: () => set({ selected: {} }),
    }),
    { name: STORAGE_KEY.CHAT_SELECTED_VERSIONS },
  ),
);
