import Siren from "lucide-react-native/icons/siren";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { getColorWithOpacity } from "@/components/common/visuals/getColorWithOpacity";
import { ImageGenerationReportBottomSheetContent } from "./ImageGenerationReportBottomSheetContent";

const styles = StyleSheet.create({
  button: { position: "absolute", top: 12, right: 12, padding: 6, borderRadius: 8, overflow: "hidden" },
});

/** In the upper right corner of a picture. */
export function ImageReportButton() {
  const { colors } = useColors();
  const { show } = useCustomScreenTrueSheet();
  return (
    <Pressable
      role="button"
      aria-label="신고하기"
      hitSlop={6}
      style={[styles.button, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}
      onPress={() =>
        void show({
          Component: <ImageGenerationReportBottomSheetContent />,
          trueSheetProps: { detents: ["auto"], accessibilityLabel: "이미지 신고" },
        })
      }
    >
      <ThemedIcon color="whiteAllMode" width={20}>
        <Siren />
      </ThemedIcon>
    </Pressable>
  );
}
