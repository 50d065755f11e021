import { useIapStore } from "@/features/wallet/shop";
import { IapSheet } from "./IapSheet";
import { PurchaseOverlay } from "./PurchaseOverlay";

/** The sheet that sells pebbits, for the app's root. */
export default function Store() {
  const { iapSheetVisible, isProcessing } = useIapStore();
  return (
    <>
      <IapSheet visible={iapSheetVisible} />
      <PurchaseOverlay isVisible={isProcessing} />
    </>
  );
}
