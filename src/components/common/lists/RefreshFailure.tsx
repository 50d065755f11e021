/*
 * Shows a floating pill that says a refresh failed and calls `onRetry` when pressed.
 */
import RotateCw from "lucide-react-native/icons/rotate-cw";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { shadows } from "@/components/common/design/tokens/scales";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * Taken out of the layout flow and placed 20 below the top of the parent, so the parent decides
 * what it covers. The radius is half the height, 18 of 36, for round ends.
 */
const styles = StyleSheet.create({
  pill: {
    position: "absolute",
    top: 20,
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    borderWidth: 1,
    ...shadows.md,
  },
});

/** Lies over what was loaded earlier and could not be renewed. Nothing moves for it. */
export function RefreshFailure({ onRetry }: { onRetry: () => void }) {
  const { colors } = useColors();
  // `polite` lets a screen reader finish its sentence before it reads this, since the old content
  // is still there.
  return (
    <Pressable
      role="button"
      accessibilityLabel="새로운 내용을 불러오지 못했어요. 다시 시도"
      aria-live="polite"
      pressedEffect
      hitSlop={8}
      onPress={onRetry}
      style={[styles.pill, { backgroundColor: colors.popover, borderColor: colors.border }]}
    >
      <Typo size="sm" weight="medium">
        새로운 내용을 불러오지 못했어요
      </Typo>
      <ThemedIcon width={14} color="lineGray1">
        <RotateCw />
      </ThemedIcon>
    </Pressable>
  );
}
