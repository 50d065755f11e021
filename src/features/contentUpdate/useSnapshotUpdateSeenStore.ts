import { create } from "zustand";

type SeenState = {
  /** By chat, the highest version whose update was seen. */
  seenMap: Record<string, number>;
  markSeen: (chatId: string, version: number) => void;
  reset: () => void;
};

/** Which offered updates the person has seen already, until the app is closed. */
export const useSnapshotUpdateSeenStore = create<SeenState>()((set) => ({
  seenMap: {},
  markSeen: (chatId, version) =>
    set((state) =>
      isSeen(state, chatId, version) ? state : { seenMap: { ...state.seenMap, [chatId]: version } },
    ),
  reset: () => set({ seenMap: {} }),
}));

const isSeen = ({ seenMap }: Pick<SeenState, "seenMap">, chatId: string, version: number) =>
  (seenMap[chatId] ?? Number.NEGATIVE_INFINITY) >= version;

export const isSnapshotUpdateSeen = (chatId: string, version: number) =>
  isSeen(useSnapshotUpdateSeenStore.getState(), chatId, version);
