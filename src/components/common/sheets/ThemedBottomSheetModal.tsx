import type { ReactNode, Ref } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SheetModal, type SheetModalHandle } from "./sheet/SheetModal";
import type { BottomSheetModalProps } from "./sheet/toSheetOptions";

const styles = StyleSheet.create({ content: { flexGrow: 1, flexShrink: 1 } });

type Props = {
  children?: ReactNode;
  modalProps?: BottomSheetModalProps;
  /** Called instead of closing the sheet. */
  onBackdropPress?: () => void;
  showIndicator?: boolean;
  /** Off, only its own content closes it. */
  isDismissible?: boolean;
  ref?: Ref<SheetModalHandle>;
};

/** On Android the sheet itself keeps its content off the system's navigation bar. */
function AboveNavigationBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.content, Platform.OS === "android" && { paddingBottom: bottom }]}>{children}</View>
  );
}

/** A sheet in the theme's colours, opened through its reference. */
export function ThemedBottomSheetModal({
  children,
  modalProps,
  onBackdropPress,
  showIndicator = true,
  isDismissible,
  ref,
}: Props) {
  return (
    <SheetModal
      handleComponent={showIndicator ? undefined : null}
      handleStyle={{ paddingBottom: 0 }}
      {...modalProps}
      onPressBackdrop={onBackdropPress}
      isDismissible={isDismissible}
      ref={ref}
    >
      <AboveNavigationBar>{children}</AboveNavigationBar>
    </SheetModal>
  );
}
