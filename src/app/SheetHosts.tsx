/*
 * Nests the two sheet providers around the screens and adds the snack sheet's host after them.
 */
import type { ReactNode } from "react";
import { CustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import {
  getSnackBottomSheetRef,
  SnackBottomSheetHost,
} from "@/components/common/sheets/showSnackBottomSheet";
import { VelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";

/** Lets every screen show the app's sheets. */
export function SheetHosts({ children }: { children: ReactNode }) {
  // The snack host gets a shared ref instead of a context, so code without access to the tree's
  // contexts can reach it.
  return (
    <>
      <VelvikBottomSheet.Provider>
        <CustomScreenTrueSheet.Provider>{children}</CustomScreenTrueSheet.Provider>
      </VelvikBottomSheet.Provider>
      <SnackBottomSheetHost ref={getSnackBottomSheetRef()} />
    </>
  );
}
