/*
 * Reads the monthly plan, turning undefined into null for TanStack Query.
 */
import type { AutoPurchasePlan } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getTermAutoPurchase = async () =>
  (await ApiInstance.TavioCash.get<AutoPurchasePlan | null>("/auto-purchases/term")) ?? null;
