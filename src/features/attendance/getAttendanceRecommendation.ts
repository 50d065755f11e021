/*
 * Fetches the attendance recommendation for a gender, sent as a query parameter; null is possible.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { AttendanceRecommendation } from "./records";

export const getAttendanceRecommendation = (gender: string) =>
  ApiInstance.Tavio.get<AttendanceRecommendation | null>("/stories/recommendations/attendance", {
    params: { gender },
  });
