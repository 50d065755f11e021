/*
 * Shortens tall content to a fixed height, with a fade at the lower edge and a button that toggles
 * it. The content is first laid out whole to learn its height, and only then is it decided whether
 * to clip. `CollapsableView` leaves the open state to its parent, while `Collapsable` keeps it
 * itself. Header and footer lie outside the clipped area and stay visible.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { type ReactNode, startTransition, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";

type CollapsableViewProps = {
  content: ReactNode;
  header?: ReactNode;
  footer?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Content higher than this is clipped. */
  thresholdHeight?: number;
  /**
   * Kept well below the threshold so that opening is worth a press. With the defaults, content of
   * 600 is shown whole, while content of 720 is cut to 480.
   */
  collapsedHeight?: number;
  /** The colour the lower edge fades into, as "#rrggbb". */
  bottomColor?: string;
  /**
   * `collapsed` labels the button while the prop `collapsed` is true, that is, while the content
   * is open, so it should offer to close it.
   */
  actionButtonTexts?: { collapsed?: string; expanded?: string };
  /** True if the whole content is visible. */
  collapsed: boolean;
  onPressCollapseButton: () => void;
};

/**
 * One position for each of the three gradient colours, so both lists must keep the same length.
 */
const GRADIENT_STOPS = [0, 0.65, 1];

const styles = StyleSheet.create({
  column: { gap: 12 },
  clip: { overflow: "hidden" },
  overflowing: { paddingBottom: 16 },
  fade: { position: "absolute", left: 0, right: 0, bottom: -2, pointerEvents: "none" },
  gradient: { height: 50 },
  clear: { height: 16 },
  control: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
});

/**
 * Clips long content behind a "show more" button. Measures the content once, so use a new key when it changes.
 */
export function CollapsableView({
  content,
  header,
  footer,
  containerStyle,
  thresholdHeight = 700,
  collapsedHeight = 480,
  bottomColor,
  actionButtonTexts,
  collapsed,
  onPressCollapseButton,
}: CollapsableViewProps) {
  const { colors } = useColors();
  // Undefined until the first layout; later layouts are ignored, so content that grows afterwards
  // is still judged by its first height.
  const [height, setHeight] = useState<number>();
  const [isReady, setIsReady] = useState(false);
  // Marked as a transition, so the first render shows the content unclipped and this update yields
  // to more urgent ones.
  useEffect(() => startTransition(() => setIsReady(true)), []);

  // Stays true after opening, because the button must remain to close the content again.
  const overflows = isReady && height !== undefined && height > thresholdHeight;
  const isClipped = overflows && !collapsed;
  // Two alpha digits are appended to it for the fade: "#ffffff" becomes "#ffffff00", fully clear,
  // and "#ffffffAA", about two thirds opaque. A colour name or a form with alpha would yield an
  // invalid colour.
  const edge = bottomColor ?? colors.card;
  // The defaults apply to each label separately, so a caller can replace just one.
  const { collapsed: less = "접기", expanded: more = "더 보기" } = actionButtonTexts ?? {};
  return (
    <View style={[styles.column, containerStyle]}>
      {header}
      <View>
        <View style={overflows && styles.overflowing}>
          <View style={[styles.clip, isClipped && { maxHeight: collapsedHeight }]}>
            <View onLayout={({ nativeEvent }) => setHeight((known) => known ?? nativeEvent.layout.height)}>
              {content}
            </View>
          </View>
          {isClipped && (
            <Animated.View entering={FadeIn} style={styles.fade}>
              <LinearGradient
                colors={[`${edge}00`, `${edge}AA`, edge]}
                locations={GRADIENT_STOPS}
                style={styles.gradient}
              />
              <View style={styles.clear} />
            </Animated.View>
          )}
        </View>
        {overflows && (
          <Pressable
            accessibilityRole="button"
            aria-expanded={collapsed}
            hitSlop={hitSlop.medium}
            onPress={onPressCollapseButton}
            style={styles.control}
          >
            <Typo size="sm" weight="semibold">
              {collapsed ? less : more}
            </Typo>
            <ThemedIcon width={14}>{collapsed ? <ChevronUp /> : <ChevronDown />}</ThemedIcon>
          </Pressable>
        )}
      </View>
      {footer}
    </View>
  );
}

type Props = Omit<CollapsableViewProps, "collapsed" | "onPressCollapseButton">;

/** `CollapsableView` with its own state. */
export function Collapsable(props: Props) {
  // Starts clipped if the content is too tall; for shorter content the value has no visible
  // effect.
  const [collapsed, setCollapsed] = useState(false);
  return (
    <CollapsableView
      {...props}
      collapsed={collapsed}
      onPressCollapseButton={() => setCollapsed((current) => !current)}
    />
  );
}
