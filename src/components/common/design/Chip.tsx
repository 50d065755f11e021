/*
 * Renders a pill-shaped chip, or a circle when there is no label, with optional icons and a
 * loading spinner. `variant`, `size` and `state` are turned into colours and box metrics before
 * rendering. The right icon can become a button inside the pressable chip. `getRowProps` then
 * supplies one set of props for the chip and one for its body, and the body gets a view of its own
 * when both actions exist.
 */
import { memo, type ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { useSpacingStyle } from "./hooks/useSpacingStyle";
import { Pressable, type PressableProps } from "./Pressable";
import { getRowProps } from "./pressable/rowProps";
import { type IconComponent, IconSlot } from "./ThemedIcon";
import { Typo } from "./Typo";
import type { ColorToken } from "./tokens/colors";
import { borderRadius, sizes, spacing } from "./tokens/scales";
import { keepsColors } from "./utils/colors";
import type { SpacingProps } from "./utils/resolvers";
import { mergeStyles } from "./utils/styles";

export type ChipProps = Omit<PressableProps, "children" | "onPress" | "disabled" | "style"> &
  SpacingProps & {
    /** Without a label the chip is a circle around its icon. */
    label?: string;
    leftIcon?: IconComponent;
    rightIcon?: IconComponent;
    leftElement?: ReactNode;
    rightElement?: ReactNode;
    variant?: keyof typeof VARIANTS;
    state?: "default" | "disabled" | "loading";
    size?: keyof typeof SIZES;
    /**
     * Called without the press event, and only in the "default" state.
     */
    onPress?: () => void;
    /** Makes the right icon a button of its own, usually to remove the chip. */
    onRightIconPress?: () => void;
  };

type Variant = Record<"background" | "border" | "text" | "icon" | "spinner", ColorToken> & {
  /** Text and icon colour of an inactive chip, which otherwise is dimmed. */
  inert?: ColorToken;
};

const ICON_SIZE = 16;

/**
 * `height` is also the width of a chip without a label.
 */
const SIZES = {
  default: { height: sizes[9], padding: spacing[3], gap: spacing[1], text: "sm" },
  small: { height: sizes[7], padding: spacing[2], gap: spacing[0.5], text: "xs" },
} as const;

/**
 * Only `outline` has an `inert` token, so it changes its text and icon colour when inactive, while
 * the others become translucent.
 */
const VARIANTS = {
  primary: {
    background: "primary",
    border: "primary",
    text: "primaryForeground",
    icon: "primaryForeground",
    spinner: "primaryForeground",
  },
  brand: {
    background: "brand",
    border: "brand",
    text: "whiteAllMode",
    icon: "whiteAllMode",
    spinner: "primaryForeground",
  },
  outline: {
    background: "card",
    border: "border",
    text: "lineGray1",
    icon: "lineGray2",
    spinner: "ring",
    inert: "focus",
  },
} satisfies Record<string, Variant>;

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: borderRadius.full,
    borderWidth: 1,
  },
  content: { flexDirection: "row", alignItems: "center", flexShrink: 1 },
  hidden: { opacity: 0 },
  spinner: { position: "absolute" },
});

export const Chip = memo(function Chip({
  label,
  leftIcon,
  rightIcon,
  leftElement,
  rightElement,
  variant = "primary",
  state = "default",
  size = "default",
  onPress,
  onRightIconPress,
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
  ...props
}: ChipProps) {
  const { colors } = useColors();
  const spacingStyle = useSpacingStyle({ gap, m, mt, mb, mh, mv, p, pt, pb, ph, pv });
  const { height, padding, gap: sizeGap, text } = SIZES[size];
  // The wider type is needed to read `inert`, which the inferred types of the other variants don't
  // have.
  const look: Variant = VARIANTS[variant];
  const isLoading = state === "loading";
  const isEnabled = state === "default";
  // A disabled `outline` chip draws text and icons in "focus" at full opacity. A disabled
  // `primary` chip has no such token, keeps its colours and gets an opacity of 0.5. Loading chips
  // are treated the same way.
  const inert = isEnabled ? undefined : look.inert;
  const iconColor = colors[inert ?? look.icon];

  // An empty label counts as none. The chip then gets no padding, and its width equals its height,
  // which the full radius rounds to a circle. Padding given through the spacing props still
  // applies, as it is merged later.
  const box: ViewStyle = {
    height,
    backgroundColor: colors[look.background],
    borderColor: colors[look.border],
    ...(label ? { gap: sizeGap, paddingHorizontal: padding } : { width: height }),
  };
  const right = <IconSlot element={rightElement} icon={rightIcon} size={ICON_SIZE} color={iconColor} />;
  // `rightElement` takes the place of the icon, and the icon's action goes with it:
  // `onRightIconPress` has no effect then.
  const hasIconAction = Boolean(onRightIconPress && rightIcon && !rightElement);
  const press = () => onPress?.();
  const { row, part } = getRowProps({
    hasButtons: hasIconAction,
    role: onPress && "button",
    isDisabled: !isEnabled,
    onPress: press,
  });
  // Only a chip with two actions needs its body apart from the icon button. With
  // `accessible={false}` the caller opts out, and the body is rendered without the extra view.
  const isSpoken = hasIconAction && onPress && props.accessible !== false;

  // Shared by both branches below, so the left side and label look the same with or without the
  // wrapper.
  const body = (
    <>
      <IconSlot element={leftElement} icon={leftIcon} size={ICON_SIZE} color={iconColor} />
      {label ? (
        <Typo size={text} weight="medium" leading="none" fontColor={colors[inert ?? look.text]}>
          {label}
        </Typo>
      ) : null}
    </>
  );

  // `props` may override what `row` sets, but not `disabled`, `onPress` or `style`, which follow
  // it. While loading, the hidden content still takes up its space, so the chip doesn't shrink.
  // The icon button is named after the chip, as in "서울 지우기" for the label "서울"; without a label,
  // trimming leaves just "지우기".
  return (
    <Pressable
      {...row}
      {...props}
      disabled={!isEnabled}
      onPress={press}
      style={({ pressed }) =>
        mergeStyles<ViewStyle>(
          styles.box,
          keepsColors,
          box,
          spacingStyle,
          !isEnabled && !inert && { opacity: 0.5 },
          isEnabled && pressed && { opacity: 0.9 },
        )
      }
    >
      {isLoading && <ActivityIndicator size="small" color={colors[look.spinner]} style={styles.spinner} />}
      <View style={[styles.content, { gap: sizeGap }, isLoading && styles.hidden]}>
        {isSpoken ? (
          <View {...part} style={[styles.content, { gap: sizeGap }]}>
            {body}
          </View>
        ) : (
          body
        )}
        {hasIconAction ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${label ?? ""} 지우기`.trim()}
            hitSlop={4}
            disabled={!isEnabled}
            onPress={() => onRightIconPress?.()}
          >
            {right}
          </Pressable>
        ) : (
          right
        )}
      </View>
    </Pressable>
  );
});

export default Chip;
