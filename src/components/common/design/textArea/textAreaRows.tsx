import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { resolveSpacing, type SpacingToken } from "@/components/common/design/utils/resolvers";
import { type Align, type Justify, mapAlign, mapJustify, SPACING } from "./TextAreaContainer";

export type TextAreaRowProps = {
  children?: ReactNode;
  direction?: "row" | "column";
  justify?: Justify;
  align?: Align;
  gap?: SpacingToken;
  style?: StyleProp<ViewStyle>;
};

function createTextAreaRow(displayName: string, defaultAlign: Align, padding: ViewStyle) {
  function Row({
    children,
    direction = "row",
    justify = "start",
    align = defaultAlign,
    gap,
    style,
  }: TextAreaRowProps) {
    const rowStyle: ViewStyle = {
      flexDirection: direction,
      justifyContent: mapJustify(justify),
      alignItems: mapAlign(align),
      gap: resolveSpacing(gap) ?? SPACING.md,
      ...padding,
    };
    return <View style={[rowStyle, style]}>{children}</View>;
  }
  Row.displayName = displayName;
  return Row;
}

export const TextAreaHeader = createTextAreaRow("TextArea.Header", "center", {
  paddingTop: SPACING.xl,
  paddingRight: SPACING.xl,
  paddingBottom: SPACING.xs,
  paddingLeft: SPACING.xl,
});

export const TextAreaFooter = createTextAreaRow("TextArea.Footer", "end", {
  paddingTop: SPACING.sm,
  paddingRight: SPACING.lg,
  paddingBottom: SPACING.xl,
  paddingLeft: SPACING.xl,
});
