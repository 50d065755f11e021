/*
 * Persists a list of closed notices that grows by one id per call.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type DismissedNoticeState = { dismissedNoticeIds: string[]; dismissNotice: (id: string) => void };

/** The notices that the reader closed for good. */
export const useDismissedNoticeStore = create<DismissedNoticeState>()(
  typedPersist(
    (set, get) => ({
      dismissedNoticeIds: [],
      // Makes a new array instead of pushing, because zustand's subscribers notice a change by
      // identity. Repeated ids are kept.
      dismissNotice: (id) => set({ dismissedNoticeIds: [...get().dismissedNoticeIds, id] }),
    }),
    { name: STORAGE_KEY.HOME_DISMISSED_NOTICE_IDS },
  ),
);
