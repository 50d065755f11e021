/*
 * Records today's attendance with a post that has no body.
 */
import type { AttendanceResult } from "@/features/attendance/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postAttendance = () => ApiInstance.TavioCash.post<AttendanceResult>("/attendance");
