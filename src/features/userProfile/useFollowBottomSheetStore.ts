import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type BlockedState = {
  /** Following somebody from the follow list offers no notices any more. */
  isBlocked: boolean;
  setIsBlocked: (isBlocked: boolean) => void;
};

export const useFollowBottomSheetStore = create<BlockedState>()(
  typedPersist((set) => ({ isBlocked: false, setIsBlocked: (isBlocked) => set({ isBlocked }) }), {
    name: STORAGE_KEY.BOTTOM_SHEET_BLOCKED_IN_FOLLOW_LIST,
  }),
);
