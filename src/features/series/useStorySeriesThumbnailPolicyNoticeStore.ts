import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type NoticeState = { isShown: boolean; setShown: () => void };

/** Whoever has seen what covers may show isn't told again on this device. */
export const useStorySeriesThumbnailPolicyNoticeStore = create<NoticeState>()(
  typedPersist((set) => ({ isShown: false, setShown: () => set({ isShown: true }) }), {
    name: STORAGE_KEY.STORY_SERIES_THUMBNAIL_POLICY_NOTICE_SHOWN,
  }),
);
