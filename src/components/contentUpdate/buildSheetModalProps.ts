import type { BottomSheetModalProps } from "@/components/common/sheets/SheetModal";

type Options = { backgroundColor?: string; enablePanDownToClose?: boolean };

/** The looks of the sheets about updates: as high as their content, with a close button for a handle. */
export const buildSheetModalProps = ({
  backgroundColor,
  enablePanDownToClose = true,
}: Options = {}): BottomSheetModalProps => ({
  enablePanDownToClose,
  handleComponent: null,
  ...(backgroundColor && { backgroundStyle: { backgroundColor } }),
});
