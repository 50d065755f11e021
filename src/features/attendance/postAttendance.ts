import { uuid } from "@/lib/uuid";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { AttendanceResult } from "./records";

/** Kept until there is an answer: pressed again after a lost one, it is the same attendance. */
let key = uuid();

export async function postAttendance(): Promise<AttendanceResult> {
  // Yesterday's lost answer says nothing about today.
  const headers = { "Idempotency-Key": `${key} ${new Date().toDateString()}` };
  const result = await ApiInstance.TavioCash.post<AttendanceResult | null>("/attendance", undefined, {
    headers,
  });
  key = uuid();
  return result ?? {};
}
