/*
 * Orders a product through `placeOrder`, which receives `onLate` unchanged, and yields the
 * balance.
 */
import type { PebbitBalance } from "@/features/wallet/records";
import { placeOrder } from "@/services/http/placeOrder";

export const postPurchase = (productId: string, onLate: () => void) =>
  placeOrder<PebbitBalance>({ service: "TavioCash", url: "/cash/purchases", data: { productId } }, onLate);
