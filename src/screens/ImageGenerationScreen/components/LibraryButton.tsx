/*
 * Draws the button for the image library, with a dot in its corner when the caller reports new
 * results. The caller owns that flag, and the label changes with it, so the news does not depend
 * on seeing the dot.
 */
import Images from "lucide-react-native/icons/images";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";

type Props = { hasNewResult: boolean; onPress: () => void };

/**
 * The dot lies over the icon as a sibling, so it must let touches through to the button.
 */
const styles = StyleSheet.create({
  dot: {
    position: "absolute",
    top: -5,
    right: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    pointerEvents: "none",
  },
});

/** The dot tells of pictures that were ordered since it was last pressed. */
export function LibraryButton({ hasNewResult, onPress }: Props) {
  const { colors } = useColors();
  return (
    <View>
      <ThemedIcon.Pressable
        role="button"
        aria-label={hasNewResult ? "이미지 라이브러리, 새 이미지" : "이미지 라이브러리"}
        hitSlop={hitSlop.small}
        width={24}
        onPress={onPress}
      >
        <Images />
      </ThemedIcon.Pressable>
      {hasNewResult && <View style={[styles.dot, { backgroundColor: colors.brandStroke }]} />}
    </View>
  );
}
