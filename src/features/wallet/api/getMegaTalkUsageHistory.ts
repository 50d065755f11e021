/*
 * Reads one page of pebbit usage, which arrives as a bare array without a wrapper.
 */
import type { UsageHistoryEntry } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type Params = { page: number; limit: number; type: string };

/** The newest first. */
export const getMegaTalkUsageHistory = (params: Params) =>
  ApiInstance.TavioCash.get<UsageHistoryEntry[]>("/cash/history", { params });
