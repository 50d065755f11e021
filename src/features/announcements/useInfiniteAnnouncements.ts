/*
 * Loads announcements in pages of 20 and returns them as one list under data.
 */
import type { Announcement } from "@/features/announcements/records";
import { createNumberedPagesQuery } from "@/services/query/createNumberedPagesQuery";
import { usePagedList } from "@/services/query/usePagedList";
import { getAnnouncements } from "./api/getAnnouncements";

/**
 * Turns a null page into an empty one, so the helpers that call it always get an array.
 */
const getItems = (page: Announcement[] | null) => page ?? [];

const query = createNumberedPagesQuery({
  queryKey: ["getAnnouncements"],
  pageSize: 20,
  fetchPage: getAnnouncements,
  getItems,
});

/** All notices, as the server orders them. */
export function useInfiniteAnnouncements() {
  const { items, ...list } = usePagedList(query, getItems);
  return { data: items, ...list };
}
