import type { PebbitBalance } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** One key is one purchase, however often it is sent. */
export const postPurchase = (productId: string, writeKey: string) =>
  ApiInstance.TavioCash.post<PebbitBalance>(
    "/cash/purchases",
    { productId },
    { headers: { "Idempotency-Key": writeKey } },
  );
