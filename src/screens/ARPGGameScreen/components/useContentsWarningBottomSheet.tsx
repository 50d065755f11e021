/*
 * Presents the content warning sheet when loading is over and the stored flag isn't set yet. The
 * hook returns the sheet as an element that the caller has to render, because the effect opens it
 * through a ref.
 */
import { useEffect, useRef } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { SheetModal, type SheetModalHandle } from "@/components/common/sheets/sheet/SheetModal";
import { useArpgContentsWarningStore } from "@/features/arpg/guideStores";
import { ARPGContentsWarningBottomSheet } from "./sheets/ARPGContentsWarningBottomSheet";

/** Shows the content warning once per device, after the game has loaded. */
export function useContentsWarningBottomSheet({ isLoading }: { isLoading: boolean }) {
  const { isContentsWarningBlocked, setContentsWarningBlocked } = useArpgContentsWarningStore();
  const { colors } = useColors();
  const sheetRef = useRef<SheetModalHandle>(null);
  useEffect(() => {
    // Setting the flag below runs this effect again, and this check then ends that second run.
    if (isContentsWarningBlocked || isLoading) return;
    sheetRef.current?.present();
    // The flag is set on presenting, not on confirming, so closing the sheet another way counts as
    // well.
    setContentsWarningBlocked(true);
  }, [isContentsWarningBlocked, isLoading, setContentsWarningBlocked]);

  return {
    ContentsWarningBottomSheetComponent: (
      <SheetModal
        ref={sheetRef}
        accessibilityLabel="콘텐츠 경고"
        backdropOpacity={0.3}
        backgroundStyle={{ backgroundColor: colors.popover }}
        handleIndicatorStyle={{ backgroundColor: colors.primary }}
      >
        <ARPGContentsWarningBottomSheet onPressContentsWarningConfirm={() => sheetRef.current?.dismiss()} />
      </SheetModal>
    ),
  };
}
