/*
 * Adapts the themed bottom sheet to the folder dialogs: sizing and `onDismiss` pass through in
 * `modalProps`, and `label` becomes the accessibility label. Visibility is up to the parent.
 */
import type { ReactNode } from "react";
import type { BottomSheetModalProps } from "@/components/common/sheets/SheetModal";
import { ThemedBottomSheetModal } from "@/components/common/sheets/ThemedBottomSheetModal";

type Props = Pick<BottomSheetModalProps, "snapPoints" | "maxDynamicContentSize" | "onDismiss"> & {
  visible: boolean;
  label: string;
  isDismissible?: boolean;
  children: ReactNode;
};

export const FolderSheet = ({ visible, label, isDismissible, children, ...modalProps }: Props) => (
  <ThemedBottomSheetModal
    isVisible={visible}
    isDismissible={isDismissible}
    modalProps={{ ...modalProps, accessibilityLabel: label }}
  >
    {children}
  </ThemedBottomSheetModal>
);
