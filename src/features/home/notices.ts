import { useQuery } from "@tanstack/react-query";
import { create } from "zustand";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type DismissedNoticeState = { dismissedNoticeIds: string[]; dismissNotice: (id: string) => void };

/** Notices the user has closed for good. */
export const useDismissedNoticeStore = create<DismissedNoticeState>()(
  typedPersist(
    (set, get) => ({
      dismissedNoticeIds: [],
      dismissNotice: (id) => set({ dismissedNoticeIds: [...get().dismissedNoticeIds, id] }),
    }),
    { name: STORAGE_KEY.HOME_DISMISSED_NOTICE_IDS },
  ),
);

type HomeEventModalState = { blockedIds: string[]; viewEventModal: (id: string) => void };

/** Event sheets the user doesn't want to see again. */
export const useHomeEventModalStore = create<HomeEventModalState>()(
  typedPersist(
    (set, get) => ({
      blockedIds: [],
      viewEventModal: (id) => set({ blockedIds: [...get().blockedIds, id] }),
    }),
    { name: STORAGE_KEY.HOME_EVENT_MODAL_IDS },
  ),
);

export function useGetModals() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isLoading } = useQuery({ ...etcQueryKeys.getModals, enabled: isSignedIn });
  return { modal: data?.[0], isLoading };
}
