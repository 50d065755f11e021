import { cloneElement, type ReactElement, useEffect } from "react";
import { Keyboard } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useSafeBottomInset } from "@/components/common/hooks/useSafeBottomInset";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Device } from "@/platform/Device";
import { ActionSheetItem, type ActionSheetItemProps } from "./ActionSheetItem";
import { ActionSheetUI, type ActionSheetUIProps } from "./ActionSheetUI";
import { createPopup } from "./core/createPopup";
import { useHideOnAndroidBackPress } from "./core/ExternalPopupContext";

const TABLET_SHARE = 0.9;
const CORNERS = { borderRadius: 8 };

function ThemedActionSheet(props: ActionSheetUIProps) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  const { bottom } = useSafeBottomInset();
  useHideOnAndroidBackPress();
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <ActionSheetUI
      {...props}
      bottomInset={bottom}
      styles={{
        action: { backgroundColor: colors.popover },
        // Lines of the dark theme let through what lies behind them.
        actionGroup: { ...CORNERS, backgroundColor: colors.popover },
        cancelAction: CORNERS,
        container: {
          alignSelf: "center",
          maxWidth: Device.isTablet ? width * TABLET_SHARE : width,
          // The body reckons with higher rows: what is left over stays above them.
          justifyContent: "flex-end",
        },
        divider: { backgroundColor: colors.border },
        title: { color: colors.primary },
      }}
    />
  );
}

/** Choices that slide up from the bottom. Screens open it through `useActionSheet`. */
const ActionSheet = createPopup(ThemedActionSheet, { shouldWaitForUserInteraction: true });

export type ActionSheetOptions = {
  /** From top to bottom. */
  actions: ReactElement<ActionSheetItemProps>[];
  cancelText?: string;
  /** Called once the sheet has gone, whatever was chosen. */
  onHide?: () => void;
  itemHeight?: number;
};

const GAP = 10;

/** Opens a sheet of `ActionSheetItem`s: centred for menus, `useActionSheet(false)` for choices that mark one. */
export function useActionSheet(centered = true) {
  return ({ actions, cancelText = "취소", onHide, itemHeight }: ActionSheetOptions) => {
    const rows = actions.map((action) => cloneElement(action, { centered }));
    const cancelAction = <ActionSheetItem title={cancelText} />;
    void ActionSheet.show({ actions: rows, cancelAction, gap: GAP, itemHeight }).then(() => onHide?.());
  };
}
