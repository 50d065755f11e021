/*
 * Sets up useFilteredHistory for pebbit usage, where a page is itself the array of rows.
 */
import { getMegaTalkUsageHistory } from "@/features/wallet/api";
import { useFilteredHistory } from "../useFilteredHistory";
import { usageHistoryTypes } from "./usageHistoryTypes";

export const useInfiniteMegaTalkUsageHistory = (screenName: string) =>
  useFilteredHistory({
    name: "getMegaTalkUsageHistory",
    filters: usageHistoryTypes,
    fetchPage: getMegaTalkUsageHistory,
    getRows: (rows) => rows,
    // Rows are told apart by these four fields together, joined into one string.
    getId: ({ date, title, isConsumed, balance }) => [date, title, isConsumed, balance.total].join("-"),
    event: "click_pebbit_usage_tab",
    screenName,
  });
