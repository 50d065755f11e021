/*
 * Derives the button's text from Seoul's hour first and the status second: at 05:59 even
 * "ATTENDED" reads as closed.
 */
import type { AttendanceStatus } from "@/features/wallet/records";
import { getSeoulTime } from "./getSeoulTime";

/** Attendance is closed from midnight on. */
const OPENING_HOUR = 6;

export function getAttendanceButtonText(status?: AttendanceStatus) {
  if (getSeoulTime().getUTCHours() < OPENING_HOUR) return "출석불가";
  return status === "ATTENDED" || status === "ATTENDED_BY_ANOTHER_ACCOUNT" ? "출석완료" : "출석하기";
}
