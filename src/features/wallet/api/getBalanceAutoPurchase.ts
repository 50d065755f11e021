/*
 * Reads the balance-based plan, turning undefined into null for TanStack Query.
 */
import type { AutoPurchasePlan } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getBalanceAutoPurchase = async () =>
  (await ApiInstance.TavioCash.get<AutoPurchasePlan | null>("/auto-purchases/balance")) ?? null;
