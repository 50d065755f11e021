/*
 * Exposes the cached attendance status, undefined until loaded, with a `refetch` for callers.
 */
import { useQuery } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "@/features/wallet/balance";

export function useGetAttendance() {
  const { data, refetch } = useQuery(megaTalkQueryKeys.getAttendance);
  return { attendanceStatus: data?.attendanceStatus, refetch };
}
