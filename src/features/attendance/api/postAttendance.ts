import type { AttendanceResult } from "@/features/attendance/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { sendOnce } from "@/services/http/sendOnce";

export async function postAttendance(): Promise<AttendanceResult> {
  // Yesterday's lost answer says nothing about today.
  const result = await sendOnce({ to: "attendance", as: new Date().toDateString() }, (writeKey) =>
    ApiInstance.TavioCash.post<AttendanceResult | null>("/attendance", undefined, {
      headers: { "Idempotency-Key": writeKey },
    }),
  );
  return result ?? {};
}
