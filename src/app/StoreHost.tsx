import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useIapStore } from "@/features/wallet/shop";

/** The shop's code arrives when somebody first opens it, or buys in the store's own screen. */
export function StoreHost() {
  const isOpen = useIapStore((state) => state.iapSheetVisible || state.isProcessing);
  const [Store, setStore] = useState<ComponentType>();
  const { handleErrorWithToast } = useApiErrorHandler();

  const load = useEffectEvent(async () => {
    try {
      const { default: Loaded } = await import("@/components/store/Store");
      setStore(() => Loaded);
    } catch (error) {
      // Closed again, the next press tries anew.
      useIapStore.getState().setIapSheetVisible(false);
      handleErrorWithToast(error);
    }
  });
  useEffect(() => {
    if (isOpen && !Store) void load();
  }, [isOpen, Store]);

  return Store ? <Store /> : null;
}
