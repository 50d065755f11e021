/*
 * Pages through the badges of one status, ten at a time, and returns them as `assignments` beside
 * the other fields of the paged list. The status is in both key and request, so the two lists
 * never share cached pages.
 */
import { getAssignments } from "@/features/content/api/getAssignments";
import { createNumberedPagesQuery } from "@/services/query/createNumberedPagesQuery";
import { usePagedList } from "@/services/query/usePagedList";
import { getAssignmentListKey } from "./getAssignmentListKey";
import type { AssignmentPage } from "./records";

const getItems = ({ assignments }: AssignmentPage) => assignments;

/** Badges that are still open, or those that have been earned. */
export function useInfiniteAssignments(status: "challenging" | "success") {
  const { items, ...list } = usePagedList(
    createNumberedPagesQuery({
      queryKey: getAssignmentListKey(status),
      pageSize: 10,
      fetchPage: (params) => getAssignments({ ...params, status }),
      getItems,
    }),
    getItems,
  );
  return { assignments: items, ...list };
}
