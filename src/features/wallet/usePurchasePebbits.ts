import { useQueryClient } from "@tanstack/react-query";
import { useOnePress } from "@/components/common/hooks/useOnePress";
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
  const pressOnce = useOnePress();

  async function buy(productId: string) {
    const { isProcessing, setProcessing, setIapSheetVisible } = useIapStore.getState();
    if (isProcessing) return;
    setProcessing(true);
    try {
      await postPurchase(productId, () => setProcessing(false));
      setIapSheetVisible(false);
      toast({ title: "페빗를 충전했어요." });
    } catch (error) {
      handleErrorWithToast(error);
    } finally {
      setProcessing(false);
      void refreshBalances(queryClient);
    }
  }
  return (productId: string) => pressOnce(() => void buy(productId));
}
