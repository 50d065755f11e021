/*
 * Loads one category's alarms page by page and returns them as one list, with a separate cache key
 * for each category.
 */
import { createNumberedPagesQuery } from "@/services/query/createNumberedPagesQuery";
import { usePagedList } from "@/services/query/usePagedList";
import { getAlarms } from "./api/getAlarms";
import type { AlarmCategory, AlarmPage } from "./records";

const PAGE_SIZE = 20;
const getItems = ({ alarms }: AlarmPage) => alarms;

/** The alarms of one category, newest first. */
export function useGetAlarms(type: AlarmCategory = "all") {
  const { items, ...list } = usePagedList(
    createNumberedPagesQuery({
      queryKey: ["getAlarms", type],
      pageSize: PAGE_SIZE,
      // No type is sent for "all", since axios drops undefined params; other categories go out by
      // name.
      fetchPage: (params) => getAlarms({ ...params, type: type === "all" ? undefined : type }),
      getItems,
    }),
    getItems,
  );
  return { alarms: items, ...list };
}
