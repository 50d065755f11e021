/*
 * Renders a small one-line label pill with an optional icon or element on either side. `size`
 * picks the box metrics, text size and icon size from one table, and `type` picks colour tokens
 * from another; the colour props then override single tokens. The tokens are resolved during
 * render through `useColors`, and its `isDark` is handed on to the label, so that box, icons and
 * text agree on one mode.
 */
import { memo, type ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { useSpacingStyle } from "./hooks/useSpacingStyle";
import { type IconComponent, IconSlot } from "./ThemedIcon";
import { Typo } from "./Typo";
import { borderRadius, spacing } from "./tokens/scales";
import type { ColorValue } from "./utils/colors";
import type { SpacingProps } from "./utils/resolvers";
import { mergeStyles } from "./utils/styles";

export type BadgeProps = SpacingProps & {
  label?: string | number;
  size?: keyof typeof SIZES;
  type?: keyof typeof TYPES;
  leftIcon?: IconComponent;
  rightIcon?: IconComponent;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  textColor?: ColorValue;
  bgColor?: ColorValue;
  iconColor?: ColorValue;
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The `number` entry has a `minWidth` equal to its height of 16, so a single digit can't shrink
 * the pill below a circle, while longer numbers widen it. It has no `gap`, unlike the other sizes.
 */
const SIZES = {
  large: {
    box: { height: 24, paddingHorizontal: spacing[2], gap: spacing[1], borderRadius: borderRadius.s },
    text: "sm",
    leading: "none",
    icon: 12,
  },
  medium: {
    box: { height: 20, paddingHorizontal: spacing[1.5], gap: spacing[1], borderRadius: borderRadius.s },
    text: "xs",
    leading: "none",
    icon: 12,
  },
  small: {
    box: { height: 16, paddingHorizontal: spacing[1], gap: spacing[0.5], borderRadius: borderRadius.s },
    text: "2xs",
    leading: "none",
    icon: 10,
  },
  number: {
    box: { height: 16, minWidth: 16, paddingHorizontal: spacing[1], borderRadius: borderRadius.full },
    text: "2xs",
    leading: "paragraph",
    icon: 10,
  },
} as const;

/**
 * Holds token names, not colours, so that one entry serves light and dark mode.
 */
const TYPES = {
  primary: { background: "primary", border: "primary", text: "primaryForeground" },
  secondary: { background: "muted", border: "input", text: "lineGray1" },
  outline: { background: "background", border: "border", text: "lineGray1" },
  brand: { background: "brand", border: "brand", text: "whiteAllMode" },
} as const;

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", justifyContent: "center", overflow: "hidden" },
  label: { flexShrink: 1 },
});

export const Badge = memo(function Badge({
  label,
  size = "large",
  type = "primary",
  leftIcon,
  rightIcon,
  leftElement,
  rightElement,
  textColor,
  bgColor,
  iconColor,
  isDark: forcedDark,
  style,
  ...spacingProps
}: BadgeProps) {
  const { isDark, resolveColor } = useColors(forcedDark);
  const spacingStyle = useSpacingStyle(spacingProps);
  const { box, text, leading, icon } = SIZES[size];
  const { background, border, text: typeText } = TYPES[type];
  // Stays unresolved, because `Typo` gets it together with `isDark`.
  const labelColor = textColor ?? typeText;
  // Icons follow the label unless told otherwise: with `textColor` set and no `iconColor`, both
  // icons take `textColor`; with neither, they take the text token of the type.
  const resolvedIconColor = resolveColor(iconColor ?? labelColor);

  // A border colour is set for each type, but only `outline` gets a border width. The caller's
  // `style` comes last, after the spacing props.
  return (
    <View
      style={mergeStyles<ViewStyle>(
        styles.box,
        box,
        type === "outline" && { borderWidth: 1 },
        { backgroundColor: resolveColor(bgColor ?? background), borderColor: resolveColor(border) },
        spacingStyle,
        style,
      )}
    >
      <IconSlot element={leftElement} icon={leftIcon} size={icon} color={resolvedIconColor} />
      <Typo
        size={text}
        leading={leading}
        weight="medium"
        fontColor={labelColor}
        isDark={isDark}
        numberOfLines={1}
        ellipsizeMode="tail"
        style={styles.label}
      >
        {label}
      </Typo>
      <IconSlot element={rightElement} icon={rightIcon} size={icon} color={resolvedIconColor} />
    </View>
  );
});

export default Badge;
