/*
 * Buys a product by posting its id, and yields the balance.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { PebbitBalance } from "./records";

export const postPurchase = (productId: string) =>
  ApiInstance.TavioCash.post<PebbitBalance>("/cash/purchases", { productId });
