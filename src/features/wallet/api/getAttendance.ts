/*
 * Reads the attendance status, which arrives wrapped in an object.
 */
import type { AttendanceStatus } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getAttendance = () =>
  ApiInstance.TavioCash.get<{ attendanceStatus: AttendanceStatus }>("/attendance");
