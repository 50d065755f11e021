/*
 * Persists the ids of blocked event sheets, in the order they were added.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type HomeEventModalState = { blockedIds: string[]; viewEventModal: (id: string) => void };

/** The event sheets that the reader wants no more. */
export const useHomeEventModalStore = create<HomeEventModalState>()(
  typedPersist(
    (set, get) => ({
      blockedIds: [],
      // Subscribers need a new array to notice the change; an id passed twice is listed twice.
      viewEventModal: (id) => set({ blockedIds: [...get().blockedIds, id] }),
    }),
    { name: STORAGE_KEY.HOME_EVENT_MODAL_IDS },
  ),
);
