import { create } from "zustand";
import type { AlarmNudgeSheet } from "./records";

type RequestState = {
  /** The nudge that waits to be drawn: the sheet itself is no feature's to draw. */
  request: AlarmNudgeSheet | null;
  setRequest: (request: AlarmNudgeSheet | null) => void;
};

export const useAlarmNudgeRequestStore = create<RequestState>()((set) => ({
  request: null,
  setRequest: (request) => set({ request }),
}));
