/*
 * Draws one choice of an action sheet: either the caller's own element, or a text row that runs
 * its callback and then hides the sheet. It reads the layer and the popup from context, so both
 * must surround it.
 */
import { isValidElement } from "react";
import { StyleSheet, Text, type ViewStyle } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { useLayer } from "@/components/common/layers/LayerContext";
import { isLayerOpen } from "@/components/common/layers/layersStore";
import { usePopupContext } from "@/components/common/popups/core/ExternalPopupContext";
import type { Action, ActionSheetUIProps } from "./ActionSheetUIProps";
import { ACTION_SHEET_UI_COLORS } from "./colors";

type Props = Pick<ActionSheetUIProps, "itemHeight" | "touchableOpacityProps" | "styles"> & { action: Action };

const base = StyleSheet.create({
  row: {
    width: "100%",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ACTION_SHEET_UI_COLORS.ACTION_BG_COLOR,
  },
  text: { fontSize: 14, fontWeight: "500" },
});

export function ActionRow({ action, itemHeight, touchableOpacityProps, styles }: Props) {
  const { id } = useLayer();
  const { hide } = usePopupContext();
  // This return comes after the hooks because React needs the same hook calls on each render. An
  // element gets no row height, styles or tap guard.
  if (isValidElement(action)) return action;

  const { text, color, onPress, style } = action;
  const press = () => {
    // A second tap may land before the sheet has begun to leave.
    if (!isLayerOpen(id)) return;
    // Passing the text lets one handler serve several rows. Its result isn't awaited, so the sheet
    // starts to hide at once.
    onPress?.(text);
    void hide();
  };
  const row: ViewStyle = { height: itemHeight };
  // The caller's props come before onPress and style, so they can change the role but can't
  // replace the guarded press.
  return (
    <Pressable
      accessibilityRole="menuitem"
      {...touchableOpacityProps}
      onPress={press}
      style={({ pressed }) => [base.row, row, styles?.action, pressed && { opacity: 0.8 }]}
    >
      <Text allowFontScaling={false} style={[base.text, { color }, style]}>
        {text}
      </Text>
    </Pressable>
  );
}
