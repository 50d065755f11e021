/*
 * Reads one page of payments; the list is wrapped in `histories`, which may be absent.
 */
import type { PaymentHistoryEntry } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type Params = { page: number; limit: number; type: string };

/** The newest first. */
export const getMegaTalkPaymentHistory = (params: Params) =>
  ApiInstance.TavioCash.get<{ histories?: PaymentHistoryEntry[] }>("/cash/payment-history", { params });
