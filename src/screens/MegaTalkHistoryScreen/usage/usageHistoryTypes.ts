/*
 * Lists the filter chips of the usage history; the first one is selected at the start.
 */
import type { HistoryFilter } from "../useFilteredHistory";

export const usageHistoryTypes: HistoryFilter[] = [
  { name: "전체", value: "all" },
  { name: "사용", value: "consumed" },
  { name: "획득", value: "rewarded" },
  { name: "선물", value: "supported" },
  { name: "소멸", value: "expired" },
];
