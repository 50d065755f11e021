import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { Typo } from "./Typo";
import { Caret } from "./tooltip/Caret";
import {
  BORDER_RADIUS,
  POSITION_TO_CARET_ALIGNMENT,
  POSITION_TO_CARET_DIRECTION,
  type TooltipPosition,
  VARIANT_CONFIG,
} from "./tooltip/constants";

export type TooltipViewProps = {
  label?: string;
  caret?: boolean;
  /** Where the bubble stands: its caret points back from there. */
  position?: TooltipPosition;
  variant?: keyof typeof VARIANT_CONFIG;
  children?: ReactNode;
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  bubble: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    borderRadius: BORDER_RADIUS,
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
});

/** A tooltip's bubble alone, drawn where the caller lays it out. */
export function TooltipView({
  label,
  caret = true,
  position = "top",
  variant = "white",
  children,
  isDark,
  style,
}: TooltipViewProps) {
  const { colors } = useColors(isDark);
  const { background, fontWeight, foreground } = VARIANT_CONFIG[variant];
  const backgroundColor = colors[background];
  return (
    <View style={[styles.bubble, { backgroundColor }, style]}>
      {caret && (
        <Caret
          direction={POSITION_TO_CARET_DIRECTION[position]}
          alignment={POSITION_TO_CARET_ALIGNMENT[position]}
          backgroundColor={backgroundColor}
        />
      )}
      <Typo size="xs" weight={fontWeight} fontColor={foreground} isDark={isDark}>
        {label}
      </Typo>
      {children}
    </View>
  );
}

export default TooltipView;
