/*
 * Reads alarms from the server in two ways: a paged list for one category, and a flag for unread
 * ones. The list goes through the shared paging helpers, while the flag is a plain query that
 * depends on sign-in and screen focus.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { ApiInstance } from "@/services/http/ApiInstance";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { createNumberedPagesQuery } from "@/services/query/pagedQueries";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { AlarmCategory, AlarmPage } from "./records";

export const ALARM_TABS: { key: AlarmCategory; title: string }[] = [
  { key: "all", title: "전체" },
  { key: "system", title: "소식" },
  { key: "like", title: "좋아요" },
  { key: "comment", title: "댓글" },
  { key: "follow", title: "팔로우" },
];

type Params = { type?: AlarmCategory; page: number; limit: number };

const getAlarms = (params: Params) => ApiInstance.Tavio.get<AlarmPage>("/alarm", { params });

const getCheckAlarm = () => ApiInstance.Tavio.get<boolean>("/alarm/check");

const alarmQueryKeys = createQueryKeys("@alarm", {
  getCheckAlarm: { queryKey: null, queryFn: getCheckAlarm },
});

const PAGE_SIZE = 20;
/**
 * Needed twice below, by the query and by the list; a page without alarms gives undefined.
 */
const getItems = ({ alarms }: AlarmPage) => alarms;

export function useGetAlarms(type: AlarmCategory = "all") {
  const { items, ...list } = usePagedList(
    createNumberedPagesQuery({
      queryKey: ["getAlarms", type],
      pageSize: PAGE_SIZE,
      // The type is set after the spread. "all" becomes undefined, which axios leaves out of the
      // query string, while the cache key keeps "all".
      fetchPage: (params) => getAlarms({ ...params, type: type === "all" ? undefined : type }),
      getItems,
    }),
    getItems,
  );
  return { alarms: items, ...list };
}

/** Whether there are unread alarms. Refetches when the screen gets focus. */
export function useGetCheckAlarm(): boolean {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const isFocused = useIsScreenFocused();
  const { data, refetch } = useQuery({
    ...alarmQueryKeys.getCheckAlarm,
    enabled: isSignedIn,
  });
  // In React Query, refetch runs even when enabled is false, so sign-in has to be checked here
  // again.
  useEffect(() => {
    if (isFocused && isSignedIn) void refetch();
  }, [isFocused, isSignedIn, refetch]);
  // A cached true may outlive the sign-out, and data is undefined while loading; both give false.
  return isSignedIn && data === true;
}
