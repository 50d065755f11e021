/*
 * Holds the chosen filter and loads the matching history in numbered pages. Pressing a chip
 * changes the state, the state changes the query key, and the new key gives each filter its own
 * set of pages. Callers supply how a page is fetched, unpacked into rows and how a row is
 * identified.
 */
import { useState } from "react";
import { Analytics } from "@/services/analytics/Analytics";
import { createNumberedPagesQuery } from "@/services/query/createNumberedPagesQuery";
import { usePagedList } from "@/services/query/usePagedList";

export type HistoryFilter = { name: string; value: string };
type Options<Page, Row> = {
  name: string;
  filters: HistoryFilter[];
  fetchPage: (params: { page: number; limit: number; type: string }) => Promise<Page>;
  getRows: (page: Page) => Row[] | undefined;
  getId: (row: Row) => string;
  event: string;
  screenName: string;
};

const PAGE_SIZE = 10;

/** A history, page by page, of the kind that a chip chooses. */
export function useFilteredHistory<Page, Row>({
  name,
  filters,
  fetchPage,
  getRows,
  getId,
  event,
  screenName,
}: Options<Page, Row>) {
  const [currentFilter, setCurrentFilter] = useState(filters[0]);
  // An empty filter list leaves no current filter, so the type falls back to "all".
  const type = currentFilter?.value ?? "all";
  const { items, ...list } = usePagedList(
    createNumberedPagesQuery({
      queryKey: [name, type],
      pageSize: PAGE_SIZE,
      // Adds the type to the page and limit that the pager passes in.
      fetchPage: (params) => fetchPage({ ...params, type }),
      getItems: getRows,
    }),
    getRows,
    getId,
  );
  return {
    ...list,
    histories: items,
    currentFilter,
    onPressFilter(filter: HistoryFilter) {
      Analytics.logEvent(event, {
        feature_name: "pebbit",
        screen_name: screenName,
        service_detail: "pebbit",
        tab_name: filter.name,
      });
      setCurrentFilter(filter);
    },
  };
}
