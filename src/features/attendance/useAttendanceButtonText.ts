import { focusManager } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";
import type { AttendanceStatus } from "@/features/wallet/records";
import { getAttendanceButtonText } from "./getAttendanceButtonText";

/** Its words follow the clock: who left at night and comes back in the morning reads that it is open. */
export const useAttendanceButtonText = (status?: AttendanceStatus) =>
  useSyncExternalStore(focusManager.subscribe, () => getAttendanceButtonText(status));
