/*
 * Sends the wallet's requests, one function per endpoint, and leaves caching and error handling to
 * the callers. Pebbit costs and the cost guide dismissal go to `Tavio`, the rest to `TavioCash`.
 * `balance.ts` turns the balance, cost, product, attendance and reward reads into queries,
 * `shop.ts` does the same for the auto-purchase plans, and `costs.ts` posts the dismissal.
 */
import type { UserProfile } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type {
  AttendanceStatus,
  AutoPurchasePlan,
  PaymentHistoryEntry,
  PebbitBalance,
  PebbitCosts,
  PebbitInfo,
  ProductDTO,
  PromotionDTO,
  UsageHistoryEntry,
} from "./records";

export const getPebbitInfo = () => ApiInstance.TavioCash.get<PebbitInfo>("/cash");

export const getPebbitBalance = () => ApiInstance.TavioCash.get<PebbitBalance>("/cash/balance");

export const getPebbitCosts = () => ApiInstance.Tavio.get<PebbitCosts>("/cash/costs");

export const getRewardPebbitCount = (type: string) =>
  ApiInstance.TavioCash.get<{ quantity: number }>(apiPath`/pebbits/reward/${type}`);

export const getAttendance = () =>
  ApiInstance.TavioCash.get<{ attendanceStatus: AttendanceStatus }>("/attendance");

/**
 * Either list may be absent, so readers need a fallback for both.
 */
export type PebbitProducts = { products?: ProductDTO[]; promotions?: PromotionDTO[] };

export const getPebbitProducts = () => ApiInstance.TavioCash.get<PebbitProducts>("/cash/products");

/** Starts the countdown of the user's limited offers. */
export const postPromotionSession = () => ApiInstance.TavioCash.post("/cash/promotion-session");

/** Whether the user is barred from buying. */
export const getPebbitAbuse = () => ApiInstance.TavioCash.get<boolean>("/cash/abuse");

/**
 * `?? null` matters because a TanStack Query function must not resolve to undefined; null stands
 * for no plan.
 */
export const getBalanceAutoPurchase = async () =>
  (await ApiInstance.TavioCash.get<AutoPurchasePlan | null>("/auto-purchases/balance")) ?? null;

export const getTermAutoPurchase = async () =>
  (await ApiInstance.TavioCash.get<AutoPurchasePlan | null>("/auto-purchases/term")) ?? null;

type HistoryParams = { page: number; limit: number; type: string };

/**
 * The list sits under `histories` and may be absent, whereas the usage history is a bare array.
 */
export const getMegaTalkPaymentHistory = (params: HistoryParams) =>
  ApiInstance.TavioCash.get<{ histories?: PaymentHistoryEntry[] }>("/cash/payment-history", { params });

export const getMegaTalkUsageHistory = (params: HistoryParams) =>
  ApiInstance.TavioCash.get<UsageHistoryEntry[]>("/cash/history", { params });

/**
 * Derived from the profile's field so that the two can't drift apart; null and undefined are ruled
 * out.
 */
export type CostGuideDismissal = NonNullable<UserProfile["pebbitCostGuideDismissal"]>;

export const postDontShowAgainForPebbitFeature = (dismissal: CostGuideDismissal) =>
  ApiInstance.Tavio.post("/profiles/cost-guide-dismissal", dismissal);
