import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  type ColorValue,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { useMenuFocus, useMenuKeys } from "@/components/common/layers/keys";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import type { Size, Viewport } from "./placement";

const styles = StyleSheet.create({
  viewport: { position: "absolute", top: 0, right: 0, left: 0, pointerEvents: "box-none" },
  panel: { position: "absolute" },
  // Shrinks, so that scrolling content inside can scroll.
  body: { flexShrink: 1 },
  unmeasured: { position: "absolute", left: -9999, top: -9999 },
});
const SPRING = { stiffness: 1171, damping: 61, mass: 1 };

type Props = {
  /** The panel's position, or undefined until it is known. The panel is invisible until then. */
  place: (size: Size, viewport: Viewport) => ViewStyle | undefined;
  duration: number;
  startScale?: number;
  hasSpring?: boolean;
  role: "menu" | "dialog";
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  "aria-label"?: string;
};

/** Native keyboards stay open below a panel. In browsers the panel takes the focus, which closes them. */
const useCoveredHeight = () =>
  useKeyboardStore(({ keyboardHeight, keyboardVisible }) =>
    keyboardVisible && Platform.OS !== "web" ? keyboardHeight : 0,
  );

/** Measures itself, then appears at its position. The arrow keys move between its rows. */
export function FloatingPanel({ place, duration, startScale = 0.95, hasSpring, style, ...props }: Props) {
  const ref = useRef<View>(null);
  const [size, setSize] = useState<Size>();
  const frame = useWindowFrame();
  const covered = useCoveredHeight();
  const placement = size && place(size, { width: frame.width, height: frame.height - covered, covered });
  const isPlaced = placement !== undefined;
  const opacity = useSharedValue(0);
  const scale = useSharedValue(startScale);
  const animated = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
  useMenuKeys(ref, isPlaced);
  useMenuFocus(ref, isPlaced);

  useEffect(() => {
    if (!isPlaced) return;
    opacity.set(withTiming(1, { duration }));
    scale.set(hasSpring ? withSpring(1, SPRING) : withTiming(1, { duration }));
  }, [isPlaced, duration, hasSpring, opacity, scale]);

  return (
    <View style={[styles.viewport, { bottom: covered }]}>
      <View
        ref={ref}
        style={placement ? [styles.panel, placement] : styles.unmeasured}
        onLayout={({ nativeEvent: { layout } }) => {
          const { width, height } = layout;
          if (width > 0 && height > 0) setSize({ width, height });
        }}
        {...props}
      >
        <Animated.View style={[styles.body, style, animated]}>{props.children}</Animated.View>
      </View>
    </View>
  );
}

const panelBackdropStyles = StyleSheet.create({
  overlay: { pointerEvents: "none" },
});

type PanelBackdropProps = { onPress: () => void; color?: ColorValue; opacity?: number; duration?: number };

/** Closes a panel on a press beside it. */
export function PanelBackdrop({ onPress, color, opacity = 0, duration = 0 }: PanelBackdropProps) {
  const shown = useSharedValue(0);
  const animated = useAnimatedStyle(() => ({ opacity: shown.get() }));
  useEffect(() => {
    shown.set(withTiming(opacity, { duration }));
  }, [opacity, duration, shown]);
  return (
    <Pressable style={layout.absoluteFill} onPress={onPress} tabIndex={-1} accessible={false} aria-hidden>
      {opacity > 0 && (
        <Animated.View
          style={[layout.absoluteFill, panelBackdropStyles.overlay, { backgroundColor: color }, animated]}
        />
      )}
    </Pressable>
  );
}
