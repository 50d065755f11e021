/*
 * Wraps React Native's Pressable so that layout and spacing props become a style and
 * `pressedEffect` dims the surface while it is held. The layout style comes first and the caller's
 * `style` after it, so the caller wins where both set a value. The hit area is worked out once as
 * insets and goes both to the platform's `hitSlop` and, with the children, to `addHitArea`.
 */
import { memo, type Ref, useMemo } from "react";
import {
  Pressable as PlatformPressable,
  type PressableProps as PlatformPressableProps,
  type View as PlatformView,
  type PressableStateCallbackType,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { useLayoutStyle } from "./hooks/useLayoutStyle";
import { addHitArea, getRoleProps } from "./pressable/pressProps";
import { type LayoutProps, omitLayoutProps, toInsets } from "./utils/layout";
import type { SpacingProps } from "./utils/resolvers";

export type PressableProps = PlatformPressableProps &
  LayoutProps &
  SpacingProps & { pressedEffect?: boolean; ref?: Ref<PlatformView> };

const PRESSED: ViewStyle = { opacity: 0.7 };

export const Pressable = memo(function Pressable({
  pressedEffect,
  style,
  hitSlop,
  children,
  ...props
}: PressableProps) {
  const base = useLayoutStyle(props);
  const { disabled } = props;
  const hasFeedback = pressedEffect === true && !disabled;

  const pressableStyle = useMemo(() => {
    // Without feedback or a style function nothing depends on the pressed state, so a plain style
    // is enough.
    if (!hasFeedback && typeof style !== "function") return style ? [base, style] : base;
    return (state: PressableStateCallbackType): StyleProp<ViewStyle> => [
      base,
      typeof style === "function" ? style(state) : style,
      hasFeedback && state.pressed && PRESSED,
    ];
  }, [base, style, hasFeedback]);

  const slop = toInsets(hitSlop);

  return (
    <PlatformPressable
      {...getRoleProps(props)}
      {...omitLayoutProps(props)}
      style={pressableStyle}
      hitSlop={slop}
    >
      {addHitArea(children, slop)}
    </PlatformPressable>
  );
});
