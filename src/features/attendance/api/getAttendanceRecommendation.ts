/*
 * Asks for the stories recommended at attendance for a gender; the answer may be null.
 */
import type { AttendanceRecommendation } from "@/features/attendance/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getAttendanceRecommendation = (gender: string) =>
  ApiInstance.Tavio.get<AttendanceRecommendation | null>("/stories/recommendations/attendance", {
    params: { gender },
  });
