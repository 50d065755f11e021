import { type ReactNode, useEffect, useRef } from "react";
import type { SheetModalHandle } from "@/components/common/sheets/sheet/SheetModal";
import type { BottomSheetModalProps } from "@/components/common/sheets/sheet/toSheetOptions";
import { ThemedBottomSheetModal } from "@/components/common/sheets/ThemedBottomSheetModal";

type Props = Pick<BottomSheetModalProps, "snapPoints" | "maxDynamicContentSize"> & {
  visible: boolean;
  label: string;
  isDismissible?: boolean;
  /** After every closing, whatever caused it. */
  onDismiss: () => void;
  children: ReactNode;
};

/** A sheet that is open while its screen says so. */
export function FolderSheet({ visible, label, isDismissible, children, ...modalProps }: Props) {
  const sheet = useRef<SheetModalHandle>(null);
  useEffect(() => {
    if (visible) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [visible]);
  return (
    <ThemedBottomSheetModal
      ref={sheet}
      isDismissible={isDismissible}
      modalProps={{ ...modalProps, accessibilityLabel: label }}
    >
      {children}
    </ThemedBottomSheetModal>
  );
}
