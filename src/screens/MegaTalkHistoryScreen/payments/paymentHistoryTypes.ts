/*
 * Lists the purchase filters, pairing each label with the value it selects.
 */
import type { HistoryFilter } from "../useFilteredHistory";

export const paymentHistoryTypes: HistoryFilter[] = [
  { name: "전체", value: "all" },
  { name: "일반 구매", value: "pebbit" },
  { name: "자동 구매", value: "auto-purchase" },
  { name: "기타", value: "etc" },
];
