import { useQueryClient } from "@tanstack/react-query";
import { useOnePress } from "@/components/common/hooks/useOnePress";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { sendOnce } from "@/services/http/sendOnce";
import { wasAnswered } from "@/services/http/wasAnswered";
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
      const { isEarlier } = await sendOnce({ to: `purchase ${productId}` }, (writeKey) =>
        postPurchase(productId, writeKey),
      );
      setIapSheetVisible(false);
      toast({ title: isEarlier ? "앞서 요청한 결제가 완료되었어요." : "페빗를 충전했어요." });
    } catch (error) {
      if (wasAnswered(error)) handleErrorWithToast(error);
      else toast({ title: "결제 결과를 확인하지 못했어요. 다시 눌러도 한 번만 결제돼요." });
    } finally {
      setProcessing(false);
      void refreshBalances(queryClient);
    }
  }
  return (productId: string) => pressOnce(() => buy(productId));
}
