import { useQuery } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "@/features/wallet/megaTalkQueryKeys";
import { askUntilAnswered } from "@/services/query/askUntilAnswered";

export function useGetAttendance() {
  const { data, refetch } = useQuery({ ...megaTalkQueryKeys.getAttendance, ...askUntilAnswered });
  return { attendanceStatus: data?.attendanceStatus, refetch };
}
