/*
 * Draws a round button from two nested views of the same size. The inner one takes the press and
 * shows either its children or a spinner; the outer one carries the margins and, when disabled, a
 * translucent cover. Colours come in as tokens and are looked up in the current theme.
 */
import { memo, type ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { layout } from "@/components/common/layouts/layout";

type Props = {
  onPress: () => void;
  accessibilityLabel: string;
  size?: number;
  disabled?: boolean;
  /**
   * Blocks presses like `disabled`, but swaps the children for a spinner and adds no cover.
   */
  isLoading?: boolean;
  bgColor?: ColorToken;
  borderColor?: ColorToken;
  borderWidth?: number;
  indicatorColor?: ColorToken;
  mh?: number;
  mv?: number;
  ph?: number;
  pv?: number;
  children: ReactNode;
};

/**
 * The cover is a square; `overflow: "hidden"` on the round outer view clips it to the circle.
 */
const styles = StyleSheet.create({
  circle: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  disabledOverlay: { opacity: 0.7, pointerEvents: "none" },
});

/** Memoised, since each answer has several. */
export const CircleButton = memo(function CircleButton({
  onPress,
  accessibilityLabel,
  size = 32,
  disabled = false,
  isLoading = false,
  bgColor,
  borderColor = "border",
  borderWidth = 0,
  indicatorColor = "lineGray1",
  mh,
  mv,
  ph,
  pv,
  children,
}: Props) {
  const { colors } = useColors();
  // Half the size as radius makes the circle: the default 32 gives 16. Padding and border lie
  // within this size, so they shrink the room for the children, not the button.
  const circle: ViewStyle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.circle, circle, { marginHorizontal: mh, marginVertical: mv }]}>
      <Pressable
        role="button"
        accessibilityLabel={accessibilityLabel}
        pressedEffect
        hitSlop={6}
        disabled={disabled || isLoading}
        onPress={onPress}
        style={[
          styles.circle,
          circle,
          { paddingHorizontal: ph, paddingVertical: pv, borderWidth, borderColor: colors[borderColor] },
          bgColor && { backgroundColor: colors[bgColor] },
        ]}
      >
        {isLoading ? <ActivityIndicator size="small" color={colors[indicatorColor]} /> : children}
      </Pressable>
      {disabled && (
        <View style={[layout.absoluteFill, styles.disabledOverlay, { backgroundColor: colors.opacity80 }]} />
      )}
    </View>
  );
});
