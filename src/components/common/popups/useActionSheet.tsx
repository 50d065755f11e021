/*
 * Opens a list of actions with a cancel row beneath it. The hook returns a function that prepares
 * the rows and shows them through one popup shared by all callers. The popup's body reads colours,
 * window width and bottom inset while it renders, so callers pass only content. When the promise
 * from showing fulfils, the caller's callback runs.
 */
import { cloneElement, type ReactElement, useEffect } from "react";
import { Keyboard } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useSafeBottomInset } from "@/components/common/layouts/layout";
import { Device } from "@/platform/Device";
import { ActionSheetItem, type ActionSheetItemProps } from "./ActionSheetItem";
import { ActionSheetUI, type ActionSheetUIProps } from "./ActionSheetUI";
import { createPopup } from "./core/createPopup";
import { useHideOnAndroidBackPress } from "./core/ExternalPopupContext";

const TABLET_WIDTH_RATIO = 0.9;
const CORNERS = { borderRadius: 8 };

function ThemedActionSheet(props: ActionSheetUIProps) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  const { bottom } = useSafeBottomInset();
  useHideOnAndroidBackPress();
  // The empty dependency list limits this to the moment the sheet mounts, so later renders leave a
  // keyboard alone.
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <ActionSheetUI
      {...props}
      bottomInset={bottom}
      styles={{
        action: { backgroundColor: colors.popover },
        // The dark theme's borders are translucent.
        actionGroup: { ...CORNERS, backgroundColor: colors.popover },
        cancelAction: CORNERS,
        container: {
          alignSelf: "center",
          maxWidth: Device.isTablet ? width * TABLET_WIDTH_RATIO : width,
          // Keeps the space that taller rows would need above the actions.
          justifyContent: "flex-end",
        },
        divider: { backgroundColor: colors.border },
        title: { color: colors.primary },
      }}
    />
  );
}

/**
 * Created once at module level: a popup made inside the hook would be a new one on each render.
 */
const ActionSheet = createPopup(ThemedActionSheet, { shouldWaitForUserInteraction: true });

export type ActionSheetOptions = {
  actions: ReactElement<ActionSheetItemProps>[];
  cancelText?: string;
  /** Called after the sheet has closed. */
  onHide?: () => void;
  itemHeight?: number;
};

const GAP = 10;

/** `useActionSheet(false)` is for options, of which one is marked as selected. */
export function useActionSheet(centered = true) {
  return ({ actions, cancelText = "취소", onHide, itemHeight }: ActionSheetOptions) => {
    // Cloning keeps an action's own props and key but overrides a `centered` set on it, so the
    // rows of one sheet line up alike.
    const rows = actions.map((action) => cloneElement(action, { centered }));
    const cancelAction = <ActionSheetItem title={cancelText} />;
    void ActionSheet.show({ actions: rows, cancelAction, gap: GAP, itemHeight }).then(() => onHide?.());
  };
}
