import type { ReactNode, Ref } from "react";
import { SheetModal, type SheetModalHandle } from "./sheet/SheetModal";
import type { BottomSheetModalProps } from "./sheet/toSheetOptions";

type Props = {
  children?: ReactNode;
  modalProps?: BottomSheetModalProps;
  /** Called instead of closing the sheet. */
  onBackdropPress?: () => void;
  showIndicator?: boolean;
  ref?: Ref<SheetModalHandle>;
};

/** A sheet in the theme's colours, opened through its reference. */
export function ThemedBottomSheetModal({
  children,
  modalProps,
  onBackdropPress,
  showIndicator = true,
  ref,
}: Props) {
  return (
    <SheetModal
      handleComponent={showIndicator ? undefined : null}
      handleStyle={{ paddingBottom: 0 }}
      {...modalProps}
      onPressBackdrop={onBackdropPress}
      ref={ref}
    >
      {children}
    </SheetModal>
  );
}
