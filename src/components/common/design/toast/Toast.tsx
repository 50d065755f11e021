/*
 * Draws a single toast at the top or bottom edge, with its texts and, if wanted, an action and a
 * close button. It doesn't decide whether it is open: the parent sets `visible`, `useToastMotion`
 * supplies the animated style and the swipe gesture, and `onClose` asks the parent to hide it. The
 * measured height goes back to the parent, which needs it to stack several toasts.
 */
import X from "lucide-react-native/icons/x";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { useAnnouncement } from "@/components/common/hooks/announcements";
import { type ToastOptions, type ToastPosition, VARIANT_CONFIG } from "./records";
import { useToastMotion } from "./useToastMotion";

type Props = Pick<ToastOptions, "title" | "description" | "variant" | "actionLabel" | "onActionPress"> & {
  visible?: boolean;
  showCloseButton?: boolean;
  /**
   * Applies to the title alone; the description keeps its default alignment.
   */
  titleAlign?: "left" | "center";
  position?: ToastPosition;
  /** Distance to the edge, added to the safe area. */
  offset?: number;
  /**
   * `ToastHost` relies on the default of 300, since it removes a toast 300 ms after closing it.
   */
  animationDuration?: number;
  dismissStyle?: "slide" | "fade";
  /** Called by the close button and by a swipe towards the edge. */
  onClose?: () => void;
  /**
   * `ToastHost` doesn't pass this; it removes its toasts by timer.
   */
  onHideComplete?: () => void;
  horizontalMargin?: number;
  isDark?: boolean;
  /**
   * Goes to the bar, not to the positioned container, and comes last, so it can override the
   * background.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Gets the height of the bar alone, without safe area or offset, again after each layout change.
   */
  onMeasuredHeight?: (height: number) => void;
};

const styles = StyleSheet.create({
  container: { position: "absolute", zIndex: 9999 },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 8,
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    elevation: 4,
    boxShadow: "0px 4px 6px rgba(0, 0, 0, 0.1)",
  },
  texts: { flex: 1 },
  description: { letterSpacing: 0.12 },
  action: {
    height: 24,
    minWidth: 40,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    alignItems: "center",
    justifyContent: "center",
    elevation: 1,
    boxShadow: "0px 1px 2px rgba(26, 26, 26, 0.05)",
  },
});

export function Toast({
  visible = false,
  title,
  description,
  variant = "default",
  actionLabel,
  onActionPress,
  showCloseButton = false,
  titleAlign,
  position = "top",
  offset = 0,
  animationDuration = 300,
  dismissStyle = "slide",
  onClose,
  onHideComplete,
  horizontalMargin = 16,
  isDark,
  style,
  onMeasuredHeight,
}: Props) {
  // The resulting `isDark` is handed on to the texts, so that they use the same mode as the bar.
  const { colors, ...theme } = useColors(isDark);
  const insets = useSafeAreaInsets();
  // Title and description form one announcement. The filter drops a missing description, so
  // "Saved" alone stays "Saved" without a trailing space.
  useAnnouncement([title, description].filter(Boolean).join(" "), visible);
  // The container is pinned to 0 at its edge, so the whole distance is left to the motion: an
  // inset of 44 and an offset of 60 give 104.
  const motion = useToastMotion({
    visible,
    position,
    distance: insets[position] + offset,
    duration: animationDuration,
    dismissStyle,
    onClose,
    onHideComplete,
  });
  // These are names of color tokens, not colors. They have to be looked up in `colors`, which
  // makes a variant follow the theme.
  const { titleColor, descriptionColor, buttonBackground, buttonTextColor, closeIconColor } =
    VARIANT_CONFIG[variant];
  // With both sides set and no width, the toast fills the screen's width less the margins.
  const sides = { left: horizontalMargin, right: horizontalMargin };

  return (
    <GestureDetector gesture={motion.gesture}>
      <Animated.View style={[styles.container, sides, { [position]: 0 }, motion.style]}>
        <View
          role="status"
          aria-live="polite"
          style={[styles.bar, { backgroundColor: colors.primary }, style]}
          onLayout={({ nativeEvent }) => onMeasuredHeight?.(nativeEvent.layout.height)}
        >
          <View style={styles.texts}>
            <Typo
              size="sm"
              weight="semibold"
              fontColor={titleColor}
              textAlign={titleAlign}
              isDark={theme.isDark}
            >
              {title}
            </Typo>
            {description ? (
              <Typo size="xs" fontColor={descriptionColor} isDark={theme.isDark} style={styles.description}>
                {description}
              </Typo>
            ) : null}
          </View>
          {actionLabel ? (
            <Pressable
              accessibilityRole="button"
              hitSlop={8}
              style={[styles.action, { backgroundColor: colors[buttonBackground] }]}
              onPress={onActionPress}
            >
              <Typo
                size="xs"
                weight="medium"
                leading="none"
                fontColor={buttonTextColor}
                isDark={theme.isDark}
              >
                {actionLabel}
              </Typo>
            </Pressable>
          ) : null}
          {showCloseButton && (
            <Pressable accessibilityRole="button" accessibilityLabel="닫기" hitSlop={8} onPress={onClose}>
              <X width={16} height={16} color={colors[closeIconColor]} />
            </Pressable>
          )}
        </View>
      </Animated.View>
    </GestureDetector>
  );
}
