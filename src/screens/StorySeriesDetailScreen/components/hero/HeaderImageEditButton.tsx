/*
 * Draws a round picture icon that darkens while the surrounding popover is open. It handles no
 * press itself and is announced as an image with a label.
 */
import ImageIcon from "lucide-react-native/icons/image";
import { StyleSheet, View } from "react-native";
import { usePopoverContext } from "@/components/common/design/Popover";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * The radius is half of the 28 side, which makes the box a circle; change them together.
 */
const styles = StyleSheet.create({
  circle: { width: 28, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
});

export function HeaderImageEditButton() {
  const { isOpen } = usePopoverContext();
  return (
    <View
      role="img"
      aria-label="헤더 이미지 바꾸기"
      style={[styles.circle, { backgroundColor: `rgba(0, 0, 0, ${isOpen ? 0.8 : 0.5})` }]}
    >
      <ThemedIcon width={16} color="whiteAllMode">
        <ImageIcon />
      </ThemedIcon>
    </View>
  );
}
