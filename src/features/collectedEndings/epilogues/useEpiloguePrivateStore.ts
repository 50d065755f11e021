/*
 * Holds one flag in a zustand store that is persisted under its own storage key. It is false until
 * a stored value or `setIsPrivate` changes it.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type EpiloguePrivateState = { isPrivate: boolean; setIsPrivate: (isPrivate: boolean) => void };

/** Whether shared endings hide their text. */
export const useEpiloguePrivateStore = create<EpiloguePrivateState>()(
  typedPersist((set) => ({ isPrivate: false, setIsPrivate: (isPrivate) => set({ isPrivate }) }), {
    name: STORAGE_KEY.EPILOGUE_PRIVATE,
  }),
);
