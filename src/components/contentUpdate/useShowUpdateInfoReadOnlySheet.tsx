/*
 * Opens the sheet that shows an update without offering to apply it.
 */
import type { ComponentProps } from "react";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { buildSheetModalProps } from "./buildSheetModalProps";
import { UpdateInfoBottomSheetReadOnly } from "./UpdateInfoBottomSheetReadOnly";

/**
 * Follows the sheet's props, minus the onClose that is filled in below.
 */
type Shown = Omit<ComponentProps<typeof UpdateInfoBottomSheetReadOnly>, "onClose">;

export function useShowUpdateInfoReadOnlySheet() {
  const { show, hide } = useVelvikBottomSheet();
  // Pan-down closing stays on by default, as nothing is being applied.
  return (update: Shown) =>
    show({
      Component: <UpdateInfoBottomSheetReadOnly {...update} onClose={hide} />,
      bottomSheetModalProps: buildSheetModalProps(),
    });
}
