import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type WelcomeMissionState = {
  /** The day, "YYYY-MM-DD", on which the fourth step was first seen done here: the fifth waits for the next one. */
  mission4CompleteDate: string | null;
  setMission4CompleteDate: (date: string | null) => void;
};

export const useWelcomeMissionStore = create<WelcomeMissionState>()(
  typedPersist(
    (set) => ({
      mission4CompleteDate: null,
      setMission4CompleteDate: (mission4CompleteDate) => set({ mission4CompleteDate }),
    }),
    { name: STORAGE_KEY.WELCOME_MISSION_4_COMPLETE_DATE },
  ),
);
