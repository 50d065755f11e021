import { useQuery } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "@/features/wallet/megaTalkQueryKeys";

export function useGetAttendance() {
  const { data, refetch } = useQuery(megaTalkQueryKeys.getAttendance);
  return { attendanceStatus: data?.attendanceStatus, refetch };
}
