/*
 * Renders a pill-shaped message that fades and slides in, then asks its popup to close after a
 * timeout or a press. Both motions are registered with the surrounding popup, which waits for them
 * before it removes the message, so this component must be rendered inside one. The timer starts
 * on mount together with the entry animation, so the entry counts towards the duration.
 */
import { type ReactNode, useEffect } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import Animated from "react-native-reanimated";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useAnnouncement } from "@/components/common/hooks/announcements";
import {
  type FadeOptions,
  type SlideOptions,
  useFadeAnimationStyle,
  useSlideAnimationStyle,
} from "./core/animations";
import { usePopupContext } from "./core/ExternalPopupContext";

export type SnackbarToastOptions = {
  title?: string;
  description?: string;
  /** Milliseconds until the exit animation. */
  duration?: number;
  position?: "top" | "bottom";
  /**
   * Left out of SimpleSnackbarUI's props: its background comes from base.pill, or from
   * styles.container, which is applied later.
   */
  bgColor?: ColorToken;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  onPress?: () => void;
  hideOnPress?: boolean;
  offsetY?: number;
  translateY?: number;
  styles?: {
    style?: StyleProp<ViewStyle>;
    container?: StyleProp<ViewStyle>;
    titleContainer?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    description?: StyleProp<TextStyle>;
  };
  fadeAnimationConfig?: FadeOptions;
  /**
   * The distance is left out because translateY above sets it, with its sign taken from position.
   */
  slideAnimationConfig?: Pick<SlideOptions, "animationConfig">;
};

export const SIMPLE_SNACKBAR_UI_COLORS = { BG_COLOR: "#000000dd", TEXT_COLOR: "#ffffff" } as const;

const text = { fontSize: 14, textAlign: "center", color: SIMPLE_SNACKBAR_UI_COLORS.TEXT_COLOR } as const;

const base = StyleSheet.create({
  box: { position: "absolute", alignSelf: "center" },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 50,
    minWidth: 220,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 18,
    backgroundColor: SIMPLE_SNACKBAR_UI_COLORS.BG_COLOR,
  },
  texts: { flex: 1 },
  title: { ...text, fontWeight: "600" },
  description: text,
});

/** Hides after `duration` or on a press. */
export function SimpleSnackbarUI({
  title,
  description,
  duration = 2000,
  position = "top",
  leftElement,
  rightElement,
  onPress,
  hideOnPress = true,
  offsetY = 50,
  translateY = 30,
  styles = {},
  fadeAnimationConfig,
  slideAnimationConfig,
}: Omit<SnackbarToastOptions, "bgColor">) {
  const { hide } = usePopupContext();
  // The filter drops a missing part, so a title "Saved" without a description is announced as
  // "Saved" with no trailing space.
  useAnnouncement([title, description].filter(Boolean).join(" "));
  const fade = useFadeAnimationStyle(fadeAnimationConfig);
  // The sign makes the pill enter from its own edge: with 30, "top" starts at -30 and moves down
  // to 0, while "bottom" starts at 30 and moves up.
  const slide = useSlideAnimationStyle({
    ...slideAnimationConfig,
    translateY: position === "top" ? -translateY : translateY,
  });

  // A changed duration restarts the full wait. The popup context memoizes hide per layer, so
  // ordinary re-renders leave the timer running.
  useEffect(() => {
    const timer = setTimeout(hide, duration);
    return () => clearTimeout(timer);
  }, [hide, duration]);

  // With hideOnPress false a press only runs the callback, and the timer still closes the
  // snackbar.
  const press = () => {
    onPress?.();
    if (hideOnPress) void hide();
  };

  // The computed key sets one edge only: "bottom" with 50 gives bottom: 50. It comes after
  // styles.style, so it overrides that edge there.
  return (
    <View style={[base.box, styles.style, { [position]: offsetY }]}>
      <Pressable accessible={false} tabIndex={-1} onPress={press}>
        <Animated.View
          role="status"
          aria-live="polite"
          style={[base.pill, styles.container, fade.style, slide.style]}
        >
          {leftElement}
          <View style={[base.texts, styles.titleContainer]}>
            <Text allowFontScaling={false} style={[base.title, styles.title]}>
              {title}
            </Text>
            {description ? (
              <Text allowFontScaling={false} style={[base.description, styles.description]}>
                {description}
              </Text>
            ) : null}
          </View>
          {rightElement}
        </Animated.View>
      </Pressable>
    </View>
  );
}
