import { useQueryClient } from "@tanstack/react-query";
import { isAxiosError } from "axios";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { purchaseProduct } from "@/platform/purchaseProduct";
import { usePaidRequest } from "@/services/http/idempotencyKey";
import { NetworkError } from "@/services/http/NetworkError";
import { authTokenManager } from "@/services/session/authTokenManager";
import { refreshBalances } from "./refreshBalances";
import { useIapStore } from "./useIapStore";

/** Gives a function that buys a product, one at a time, and closes the sheet that offered it. */
export function usePurchasePebbits() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const sendPaid = usePaidRequest();
  return async (productId: string) => {
    const { isProcessing, setProcessing, setIapSheetVisible } = useIapStore.getState();
    if (isProcessing) return;
    setProcessing(true);
    try {
      const { accessToken } = authTokenManager.getTokens();
      await sendPaid(productId, (options) => purchaseProduct({ productId, accessToken, ...options }));
      setIapSheetVisible(false);
      toast({ title: "페빗를 충전했어요." });
    } catch (error) {
      // The store is called without our HTTP services, which would give its message.
      handleErrorWithToast(isAxiosError(error) ? new NetworkError(error) : error);
    } finally {
      setProcessing(false);
      void refreshBalances(queryClient);
    }
  };
}
