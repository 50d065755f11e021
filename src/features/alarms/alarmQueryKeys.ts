/*
 * Joins the cache key of the unread check with its request.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getCheckAlarm } from "./api/getCheckAlarm";

export const alarmQueryKeys = createQueryKeys("@alarm", {
  getCheckAlarm: { queryKey: null, queryFn: getCheckAlarm },
});
