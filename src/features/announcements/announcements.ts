/*
 * Reads announcements, one by id or all of them page by page.
 */
import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createNumberedPagesQuery } from "@/services/query/pagedQueries";
import { usePagedList } from "@/services/query/usePagedList";
import type { Announcement } from "./records";

const getAnnouncements = (params: { page: number; limit: number }) =>
  ApiInstance.Tavio.get<Announcement[]>("/announcements", { params });

export function useGetAnnouncement(id: string) {
  // An error counts as failed only while there is nothing to show, so a failed refetch leaves the
  // loaded text in place.
  const { data, isLoading, isError, refetch } = useQuery(etcQueryKeys.getAnnouncement(id));
  return { announcement: data, isLoading, hasFailed: isError && !data, retry: () => void refetch() };
}

/**
 * A null page counts as empty.
 */
const getItems = (page: Announcement[] | null) => page ?? [];

/**
 * Built once at module level, as it depends on no argument of the hook.
 */
const query = createNumberedPagesQuery({
  queryKey: ["getAnnouncements"],
  pageSize: 20,
  fetchPage: getAnnouncements,
  getItems,
});

export function useInfiniteAnnouncements() {
  const { items, ...list } = usePagedList(query, getItems);
  return { data: items, ...list };
}
