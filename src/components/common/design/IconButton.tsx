/*
 * Draws a button with one icon, or a spinner while loading. Two tables drive it: `SIZES` gives the
 * measures and `VARIANTS` names colour tokens, which are turned into real colours at render so
 * that they follow the theme. Disabled and loading buttons share one inert state that blocks
 * presses and dims the button.
 */
import { memo } from "react";
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { useSpacingStyle } from "./hooks/useSpacingStyle";
import { Pressable } from "./Pressable";
import { type IconComponent, ThemedIcon } from "./ThemedIcon";
import type { ColorToken } from "./tokens/colors";
import { borderRadius } from "./tokens/scales";
import { keepsColors } from "./utils/colors";
import type { ShadowValue, SpacingProps } from "./utils/resolvers";
import { mergeStyles } from "./utils/styles";

export type IconButtonProps = SpacingProps & {
  icon: IconComponent;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  size?: keyof typeof SIZES;
  variant?: keyof typeof VARIANTS;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

type Variant = {
  background: ColorToken;
  icon: ColorToken;
  spinner: ColorToken;
  border?: ColorToken;
  radius?: number;
  /** Background while pressed. Other variants change their opacity. */
  pressed?: ColorToken;
  shadow?: ShadowValue;
};

/**
 * `side` is both width and height and doesn't depend on the content, so swapping the icon for the
 * spinner doesn't resize the button.
 */
const SIZES = {
  large: { side: 48, icon: 24 },
  medium: { side: 36, icon: 16 },
  small: { side: 28, icon: 16 },
} as const;

const plain = {
  background: "transparent",
  icon: "lineGray2",
  spinner: "primary",
  pressed: "secondary",
} as const;

/**
 * `satisfies` checks each entry against `Variant` but keeps the exact keys, from which the
 * `variant` prop gets its allowed names.
 */
const VARIANTS = {
  primary: {
    background: "primary",
    icon: "primaryForeground",
    spinner: "primaryForeground",
    shadow: "shadow-xs",
  },
  secondary: { background: "secondary", icon: "lineGray2", spinner: "lineGray2" },
  outline: {
    background: "background",
    border: "border",
    icon: "primary",
    spinner: "primary",
    pressed: "secondary",
  },
  plain,
  plain2: { ...plain, radius: borderRadius.lg },
  brand: { background: "brand", icon: "whiteAllMode", spinner: "whiteAllMode", shadow: "shadow-2xs" },
} satisfies Record<string, Variant>;

/**
 * Stands in for a variant name that isn't in the table at run time. `SIZES` has no such fallback,
 * so `size` must be one of its keys.
 */
const UNKNOWN: Variant = { ...VARIANTS.primary, shadow: undefined };

const styles = StyleSheet.create({ surface: { alignItems: "center", justifyContent: "center" } });

export const IconButton = memo(function IconButton({
  icon,
  onPress,
  disabled = false,
  loading = false,
  size = "large",
  variant = "primary",
  style,
  accessibilityLabel,
  ...spacing
}: IconButtonProps) {
  const { colors } = useColors();
  const spacingStyle = useSpacingStyle(spacing);
  const { side, icon: iconSize } = SIZES[size];
  const look: Variant = VARIANTS[variant] ?? UNKNOWN;
  const isInert = disabled || loading;

  const container: ViewStyle = {
    width: side,
    height: side,
    backgroundColor: colors[look.background],
    borderRadius: look.radius ?? borderRadius.full,
    ...(look.border && { borderWidth: 1, borderColor: colors[look.border] }),
  };
  // Goes after `container` in the merge, so its background replaces the normal one: "outline"
  // turns from "background" to "secondary", while "primary" keeps its colour at 0.9 opacity. The
  // caller's `style` comes last.
  const pressedStyle: ViewStyle = look.pressed ? { backgroundColor: colors[look.pressed] } : { opacity: 0.9 };

  return (
    <Pressable
      disabled={isInert}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      shadow={look.shadow}
      onPress={() => onPress?.()}
      style={({ pressed }) =>
        mergeStyles<ViewStyle>(
          styles.surface,
          keepsColors,
          container,
          spacingStyle,
          pressed && !isInert && pressedStyle,
          isInert && { opacity: 0.5 },
          style,
        )
      }
    >
      {loading ? (
        <ActivityIndicator size="small" color={colors[look.spinner]} />
      ) : (
        <ThemedIcon icon={icon} size={iconSize} colorValue={colors[look.icon]} />
      )}
    </Pressable>
  );
});
