import { useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { uuid } from "@/lib/uuid";
import { wasAnswered } from "@/services/http/wasAnswered";
import { userStorage } from "@/services/storage/userStorage";
import { postPurchase } from "./api/postPurchase";
import { refreshBalances } from "./refreshBalances";
import { useIapStore } from "./useIapStore";

/** Purchases whose answer never came: pressed again, even by way of a reload, they are finished and not made twice. */
const openPurchase = {
  getName: (productId: string) => `open-purchase-${productId}`,
  get: (productId: string) => userStorage.getString(openPurchase.getName(productId)) || undefined,
  keep: (productId: string, key: string) => userStorage.set(openPurchase.getName(productId), key),
  close: (productId: string) => userStorage.set(openPurchase.getName(productId), ""),
};

/** Gives a function that buys a product, once at a time, and closes the sheet that offered it. */
export function usePurchasePebbits() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return async (productId: string) => {
    const { isProcessing, setProcessing, setIapSheetVisible } = useIapStore.getState();
    if (isProcessing) return;
    setProcessing(true);
    const openKey = openPurchase.get(productId);
    const key = openKey ?? uuid();
    openPurchase.keep(productId, key);
    try {
      await postPurchase(productId, key);
      openPurchase.close(productId);
      setIapSheetVisible(false);
      toast({ title: openKey ? "앞서 누른 결제를 마쳤어요." : "페빗을 충전했어요." });
    } catch (error) {
      if (wasAnswered(error)) {
        openPurchase.close(productId);
        handleErrorWithToast(error);
      } else toast({ title: "결제 결과를 확인하지 못했어요. 다시 눌러도 한 번만 결제돼요." });
    } finally {
      setProcessing(false);
      void refreshBalances(queryClient);
    }
  };
}
