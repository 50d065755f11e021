import { create } from "zustand";

type IapState = {
  /** The sheet that sells pebbits is open. */
  iapSheetVisible: boolean;
  /** A pressed product is being bought. */
  isProcessing: boolean;
  setIapSheetVisible: (isVisible: boolean) => void;
  setProcessing: (isProcessing: boolean) => void;
  showIapSheet: () => void;
};

export const useIapStore = create<IapState>()((set) => ({
  iapSheetVisible: false,
  isProcessing: false,
  setIapSheetVisible: (iapSheetVisible) => set({ iapSheetVisible }),
  setProcessing: (isProcessing) => set({ isProcessing }),
  showIapSheet: () => set({ iapSheetVisible: true }),
}));
