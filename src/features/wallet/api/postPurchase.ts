import type { PebbitBalance } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postPurchase = (productId: string) =>
  ApiInstance.TavioCash.post<PebbitBalance>("/cash/purchases", { productId });
