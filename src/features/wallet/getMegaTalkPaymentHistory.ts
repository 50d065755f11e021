/*
 * Reads one page of payments, typed as `Payment` entries under a `histories` list that is required
 * here.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { Payment } from "./records";

type Params = { page: number; limit: number; type: string };

/** The newest first. */
export const getMegaTalkPaymentHistory = (params: Params) =>
  ApiInstance.TavioCash.get<{ histories: Payment[] }>("/cash/payment-history", { params });
