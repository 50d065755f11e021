/*
 * Wraps a sheet's content in a view that fills the sheet, with the handle shown or hidden by one
 * flag. `modalProps` can override the handle settings, as it is spread after them, but the
 * backdrop handler and the remaining props come later and win.
 */
import { Platform, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type BottomSheetModalProps, SheetModal, type SheetModalProps } from "./SheetModal";

const styles = StyleSheet.create({ content: { flexGrow: 1, flexShrink: 1 } });

type Props = Pick<SheetModalProps, "children" | "isVisible" | "isDismissible" | "ref"> & {
  modalProps?: BottomSheetModalProps;
  /** Replaces closing the sheet. */
  onBackdropPress?: () => void;
  showIndicator?: boolean;
};

export function ThemedBottomSheetModal({
  children,
  modalProps,
  onBackdropPress,
  showIndicator = true,
  ...props
}: Props) {
  // Used on Android only; elsewhere this wrapper adds no bottom padding.
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetModal
      handleComponent={showIndicator ? undefined : null}
      handleStyle={{ paddingBottom: 0 }}
      {...modalProps}
      onPressBackdrop={onBackdropPress}
      {...props}
    >
      <View style={[styles.content, Platform.OS === "android" && { paddingBottom: bottom }]}>{children}</View>
    </SheetModal>
  );
}
