/*
 * Sets up the shared filtered history for purchases, with their filters, page request and event
 * name. Rows are taken out of each page's `histories`, and date plus product name identifies one.
 */
import { getMegaTalkPaymentHistory } from "@/features/wallet/api";
import { useFilteredHistory } from "../useFilteredHistory";
import { paymentHistoryTypes } from "./paymentHistoryTypes";

export const useInfiniteMegaTalkPaymentHistory = (screenName: string) =>
  useFilteredHistory({
    name: "getMegaTalkPaymentHistory",
    filters: paymentHistoryTypes,
    fetchPage: getMegaTalkPaymentHistory,
    getRows: ({ histories }) => histories,
    getId: ({ paymentDate, productName }) => `${paymentDate}-${productName}`,
    event: "click_pebbit_purchase_usage_tab",
    screenName,
  });
