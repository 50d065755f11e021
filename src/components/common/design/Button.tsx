/*
 * Renders a pressable button with a label, optional icons and a loading spinner. Variant and size
 * tables supply the look, and spacing and width props are merged over it. `disabled`, `loading`
 * and `onPressDisabled` are first reduced to a few flags, which then decide the callback, the
 * dimming and whether presses get through at all. Presses go through one handler that also drops
 * the second half of a double tap, using a timestamp kept in a ref.
 */
import { memo, type ReactNode, useEffect, useImperativeHandle, useLayoutEffect, useRef } from "react";
import {
  ActivityIndicator,
  type DimensionValue,
  Platform,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useColors } from "./hooks/useColors";
import { useSpacingStyle } from "./hooks/useSpacingStyle";
import { Pressable, type PressableProps } from "./Pressable";
import { type IconComponent, IconSlot } from "./ThemedIcon";
import { Typo } from "./Typo";
import type { ColorToken, ColorTokens } from "./tokens/colors";
import { borderRadius, sizes, spacing } from "./tokens/scales";
import { keepsColors } from "./utils/colors";
import { resolveSize, type SizeValue, type SpacingProps } from "./utils/resolvers";
import { mergeStyles } from "./utils/styles";

type ButtonVariant = keyof typeof VARIANTS;

type Variant = {
  background: ColorToken;
  border?: ColorToken;
  text: ColorToken;
  icon: ColorToken;
  /** Background while pressed. Other variants change their opacity. */
  pressed?: ColorToken;
};

const VARIANTS = {
  primary: { background: "primary", text: "primaryForeground", icon: "background" },
  secondary: { background: "secondary", text: "primary", icon: "lineGray2" },
  outline: {
    background: "background",
    border: "input",
    text: "primary",
    icon: "lineGray2",
    pressed: "secondary",
  },
  brand: { background: "brand", text: "whiteAllMode", icon: "whiteAllMode" },
  brandOpacity: { background: "brandForeground", text: "brand", icon: "brand" },
  plain: { background: "background", text: "lineGray2", icon: "lineGray2", pressed: "secondary" },
} satisfies Record<string, Variant>;

/**
 * Turns a variant's tokens into colours of the current theme. The variant may be any string at
 * runtime: the own-property check sends unknown names, and inherited ones such as "toString", to
 * `primary`.
 */
function getVariantStyles(variant: ButtonVariant | (string & {}), colors: ColorTokens) {
  const { background, border, text, icon, pressed }: Variant = Object.hasOwn(VARIANTS, variant)
    ? VARIANTS[variant as ButtonVariant]
    : VARIANTS.primary;
  const container: ViewStyle = {
    backgroundColor: colors[background],
    ...(border && { borderWidth: 1, borderColor: colors[border] }),
  };
  // `outline` and `plain` swap their background while pressed; a variant without `pressed` fades
  // to 0.9 instead.
  const pressedContainer: ViewStyle = pressed ? { backgroundColor: colors[pressed] } : { opacity: 0.9 };
  return { container, iconColor: colors[icon], pressedContainer, text: colors[text] };
}

export type ButtonProps = Omit<PressableProps, "children" | "onPress" | "disabled" | "style" | "width"> &
  SpacingProps & {
    label?: string;
    onPress?: () => void;
    disabled?: boolean;
    /** When given, a double tap counts as one press. */
    loading?: boolean;
    /** Lets a disabled button explain itself. */
    onPressDisabled?: () => void;
    size?: keyof typeof SIZES;
    variant?: ButtonVariant;
    leftIcon?: IconComponent;
    rightIcon?: IconComponent;
    LeftElement?: ReactNode;
    RightElement?: ReactNode;
    fullWidth?: boolean;
    width?: SizeValue;
    flex?: number;
  };

const ICON_SIZE = 16;
/**
 * Applies only to buttons that are given `loading`, be it true or false.
 */
const DOUBLE_TAP_MS = 300;

const SIZES = {
  large: {
    box: { height: sizes[11], borderRadius: borderRadius.md, paddingHorizontal: spacing[8], gap: spacing[2] },
    text: "sm",
  },
  default: {
    box: { height: sizes[9], borderRadius: borderRadius.sm, paddingHorizontal: spacing[4], gap: spacing[2] },
    text: "sm",
  },
  small: {
    box: { height: sizes[6], borderRadius: borderRadius.s, paddingHorizontal: spacing[2], gap: spacing[0.5] },
    text: "xs",
  },
} as const;

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  content: { flexDirection: "row", alignItems: "center", flexShrink: 1 },
  label: { flexShrink: 1, textAlign: "center" },
  hidden: { opacity: 0 },
  spinner: { position: "absolute" },
});

export const Button = memo(function Button({
  label,
  onPress,
  disabled = false,
  loading,
  onPressDisabled,
  size = "large",
  variant = "primary",
  leftIcon,
  rightIcon,
  LeftElement,
  RightElement,
  fullWidth = false,
  width,
  flex,
  gap,
  m,
  mt,
  mb,
  mh,
  mv,
  p,
  pt,
  pb,
  ph,
  pv,
  ref,
  ...props
}: ButtonProps) {
  const { colors } = useColors();
  const { container, iconColor, pressedContainer, text } = getVariantStyles(variant, colors);
  const spacingStyle = useSpacingStyle({ gap, m, mt, mb, mh, mv, p, pt, pb, ph, pv });
  const { box, text: textSize } = SIZES[size];

  // A reporting button looks disabled but still takes presses. With `disabled` and
  // `onPressDisabled` it is dimmed, not inert, and calls `onPressDisabled`. With `loading` and
  // `onPressDisabled` but no `disabled`, it is dimmed and inert, and nothing is called.
  const isReporting = disabled && onPressDisabled !== undefined;
  const isDimmed = disabled || loading === true;
  const isInert = isDimmed && !isReporting;
  const press = isReporting ? onPressDisabled : onPress;
  // `fullWidth` leaves `width` out altogether, since a fixed width would defeat the stretching.
  const widthStyle = fullWidth
    ? { alignSelf: "stretch" as const }
    : { width: (resolveSize(width) ?? "auto") as DimensionValue };

  const surface = useRef<View>(null);
  // The component needs the view for itself in the effect below, so the caller's `ref` is pointed
  // at the same view instead of being passed down.
  useImperativeHandle(ref, () => surface.current as View);
  // There are three cases: a reporting button gets the attribute, an enabled one loses it, and an
  // inert one is left alone because it receives a real `disabled`. A layout effect sets the
  // attribute before the browser paints.
  useLayoutEffect(() => {
    // On the web, `disabled` would block `onPressDisabled`, too. This only announces the state.
    const element = Platform.OS === "web" && (surface.current as unknown as HTMLElement | null);
    if (!element) return;
    if (isDimmed && !isInert) element.setAttribute("aria-disabled", "true");
    else if (!isDimmed) element.removeAttribute("aria-disabled");
  }, [isDimmed, isInert]);

  // Minus infinity makes the elapsed time infinite, so the first press is never taken for a second
  // tap.
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  // With `loading` given, a press at 1000 ms runs and one at 1200 ms is dropped, as 200 is below
  // 300. A dropped press doesn't move the timestamp, so one at 1300 ms runs again. The ref is
  // written at once, without waiting for a render, which is why the second tap sees it.
  function handlePress() {
    // A double tap can arrive before `loading` turns true.
    if (loading !== undefined && Date.now() - pressedAt.current < DOUBLE_TAP_MS) return;
    pressedAt.current = Date.now();
    press?.();
  }
  // Allows a retry as soon as `loading` ends.
  useEffect(() => {
    // Runs on mount and when `loading` changes, not after each press. While `loading` stays false,
    // the 300 ms window therefore remains in force.
    if (!loading) pressedAt.current = Number.NEGATIVE_INFINITY;
  }, [loading]);

  // `props` can override the role, label and `aria-disabled` above it, but not the ref,
  // `disabled`, handler or style below it. While loading, the content is made transparent rather
  // than removed, so the button keeps its size under the absolutely placed spinner.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={isDimmed}
      {...props}
      ref={surface}
      disabled={isInert || undefined}
      onPress={handlePress}
      style={({ pressed }) =>
        mergeStyles<ViewStyle>(
          styles.box,
          keepsColors,
          box,
          widthStyle,
          flex !== undefined && { flex },
          container,
          spacingStyle,
          pressed && !isDimmed && pressedContainer,
          isDimmed && { opacity: 0.5 },
        )
      }
    >
      {loading && <ActivityIndicator size="small" color={text} style={styles.spinner} />}
      <View style={[styles.content, { gap: box.gap }, loading && styles.hidden]}>
        <IconSlot element={LeftElement} icon={leftIcon} size={ICON_SIZE} color={iconColor} />
        <Typo size={textSize} weight="medium" leading="none" fontColor={text} style={styles.label}>
          {label}
        </Typo>
        <IconSlot element={RightElement} icon={rightIcon} size={ICON_SIZE} color={iconColor} />
      </View>
    </Pressable>
  );
});

export default Button;
