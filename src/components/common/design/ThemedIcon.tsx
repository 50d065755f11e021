/*
 * Draws icons in theme colours, plain or inside a round pressable frame. `RoundedIcon` resolves
 * its size and padding tokens to numbers, sizes the frame from them and lets `ThemedIcon` draw the
 * icon. `IconSlot` is apart from the theme: it takes a finished element or an icon component with
 * a ready colour.
 */
import { type ComponentType, memo, type ReactNode } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import type { SvgProps } from "react-native-svg";
import { useColors } from "./hooks/useColors";
import { Pressable, type PressableProps } from "./Pressable";
import type { ColorToken } from "./tokens/colors";
import type { ColorValue } from "./utils/colors";
import {
  type RadiusValue,
  resolveSize,
  resolveSpacing,
  type SizeValue,
  type SpacingToken,
} from "./utils/resolvers";

/**
 * The least an icon must accept. The size and the colour come in as props, so the component should
 * not fix its own.
 */
export type IconComponent = ComponentType<{ width?: number; height?: number; color?: string }>;

/**
 * Without `colorValue`, the token is looked up in the current theme.
 */
type IconColor = {
  color?: ColorToken;
  /** A raw colour, in place of a token. */
  colorValue?: string;
};

/**
 * `width` and `height` each fall back to `size`, so `size` 24 with `width` 32 gives 32 by 24.
 */
export type ThemedIconProps = Omit<SvgProps, "color" | "width" | "height" | "children"> &
  IconColor & { icon: IconComponent; size?: number; width?: number; height?: number };

/** Most screens use `icons/ThemedIcon`. */
export const ThemedIcon = memo(function ThemedIcon({
  icon: Icon,
  color = "foreground",
  colorValue,
  size = 24,
  width = size,
  height = size,
  ...props
}: ThemedIconProps) {
  const { colors } = useColors();
  // The size and the colour come after the spread, so nothing in `props` can replace them.
  return <Icon {...props} width={width} height={height} color={colorValue ?? colors[color]} />;
});

/**
 * `p` is omitted and declared again because here it sets the frame's side and isn't passed on as
 * padding.
 */
export type RoundedIconProps = Omit<PressableProps, "children" | "style" | "width" | "height" | "p"> &
  IconColor & {
    icon: IconComponent;
    size?: SizeValue;
    p?: SpacingToken;
    borderColor?: ColorValue;
    rounded?: RadiusValue;
    /**
     * Spread last into the frame's style, so it can override the computed side and the border.
     */
    containerStyle?: ViewStyle;
  };

/** An icon in a bordered, pressable frame. */
export const RoundedIcon = memo(function RoundedIcon({
  icon,
  size = "size-4",
  p = "spacing-2",
  borderColor = "border",
  rounded = "rounded-full",
  color = "lineGray2",
  colorValue,
  containerStyle,
  ...props
}: RoundedIconProps) {
  const { resolveColor } = useColors();
  const iconSize = Number(resolveSize(size));
  // The side is the icon plus padding on both sides: an icon of 16 with a padding of 8 gives 16 +
  // 2 * 8 = 32. The border of 1 lies inside that side. Padding that resolves to nothing counts as
  // 0.
  const side = iconSize + 2 * (resolveSpacing(p) ?? 0);
  // The role comes before the spread, so a caller can replace it, and a frame without `onPress`
  // isn't announced as a button. The centring props come after it and stay fixed.
  return (
    <Pressable
      accessibilityRole={props.onPress ? "button" : undefined}
      {...props}
      items="center"
      justify="center"
      rounded={rounded}
      style={{
        width: side,
        height: side,
        borderWidth: 1,
        borderColor: resolveColor(borderColor),
        ...StyleSheet.flatten(containerStyle),
      }}
    >
      <ThemedIcon icon={icon} size={iconSize} color={color} colorValue={colorValue} />
    </Pressable>
  );
});

/**
 * Only a null or undefined `element` gives way to `icon`. An `element` of false counts as given,
 * so nothing is drawn.
 */
type Props = { element?: ReactNode; icon?: IconComponent; size: number; color: string };

/** `element` wins over `icon`. */
export const IconSlot = ({ element, icon: Icon, size, color }: Props) =>
  element ?? (Icon ? <Icon width={size} height={size} color={color} /> : null);
