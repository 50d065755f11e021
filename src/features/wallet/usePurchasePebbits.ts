import { useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { postPurchase } from "./api/postPurchase";
import { refreshBalances } from "./refreshBalances";
import { useIapStore } from "./useIapStore";

/** Gives a function that buys a product, once at a time, and closes the sheet that offered it. */
export function usePurchasePebbits() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return async (productId: string) => {
    const { isProcessing, setProcessing, setIapSheetVisible } = useIapStore.getState();
    if (isProcessing) return;
    setProcessing(true);
    try {
      await postPurchase(productId);
      setIapSheetVisible(false);
      toast({ title: "페빗을 충전했어요." });
    } catch (error) {
      handleErrorWithToast(error);
    } finally {
      setProcessing(false);
      void refreshBalances(queryClient);
    }
  };
}
