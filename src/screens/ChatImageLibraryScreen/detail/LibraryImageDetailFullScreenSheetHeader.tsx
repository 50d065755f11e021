/*
 * Draws the black bar across the top of the image detail view, with a close button on the left and
 * optional delete and save buttons on the right. It holds no state: the parent decides which icons
 * show and handles the presses.
 */
import Download from "lucide-react-native/icons/download";
import Trash2 from "lucide-react-native/icons/trash-2";
import X from "lucide-react-native/icons/x";
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";

/**
 * The two flags control visibility alone; the close button is always there.
 */
type Props = {
  shouldShowTrashIcon: boolean;
  shouldShowDownloadIcon: boolean;
  onPressCancel: () => void;
  onPressDelete: () => void;
  onPressDownload: () => void;
};

const MARGIN = 16;

/**
 * Positioned absolutely, so the bar lies over the content and takes no room in the layout.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    paddingBottom: MARGIN,
    backgroundColor: "#000000",
  },
});

const HeaderButton = (props: { label: string; Icon: ComponentType; onPress: () => void }) => (
  <ThemedIcon.Pressable
    color="whiteAllMode"
    width={24}
    hitSlop={hitSlop.small}
    accessibilityRole="button"
    accessibilityLabel={props.label}
    onPress={props.onPress}
  >
    <props.Icon />
  </ThemedIcon.Pressable>
);

export function LibraryImageDetailFullScreenSheetHeader({
  shouldShowTrashIcon,
  shouldShowDownloadIcon,
  onPressCancel,
  onPressDelete,
  onPressDownload,
}: Props) {
  // The safe area inset is added to the margin to keep the buttons below a notch or status bar: an
  // inset of 47 gives 47 + 16 = 63.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + MARGIN }]}>
      <HeaderButton label="닫기" Icon={X} onPress={onPressCancel} />
      <HStack gap={24}>
        {shouldShowTrashIcon && <HeaderButton label="삭제" Icon={Trash2} onPress={onPressDelete} />}
        {shouldShowDownloadIcon && <HeaderButton label="저장" Icon={Download} onPress={onPressDownload} />}
      </HStack>
    </View>
  );
}
