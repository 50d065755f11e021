/*
 * Floats a button over the page that fades in once the user has scrolled far down the tab with
 * their own code. The decision runs on shared values, so scrolling needs no React render: a
 * reaction turns scroll offset, tab and settling state into an opacity, and the style and
 * impression logging both follow that opacity. The scrolling itself is left to onPress.
 */
import ArrowUpToLine from "lucide-react-native/icons/arrow-up-to-line";
import { useEffect } from "react";
import { Platform, StyleSheet } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { IconButton } from "@/components/common/design/IconButton";
import { useImpressionByOpacity } from "@/components/common/impressions/useImpressionByOpacity";
import { logReferral } from "../logReferral";

type Props = { scrollY: SharedValue<number>; isOnMyCodeTab: SharedValue<number>; onPress: () => void };

/**
 * The offset must exceed this: at 800 the button is hidden, at 801 it shows.
 */
const SCROLL_TO_TOP_THRESHOLD = 800;
const SETTLING_MS = 300;
const FADE = { duration: 150 };
const EDGE = 20;
const IS_WEB = Platform.OS === "web";

const styles = StyleSheet.create({ place: { position: "absolute", right: EDGE } });

export function ScrollToTopButton({ scrollY, isOnMyCodeTab, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  const isSettled = useSharedValue(0);
  const opacity = useSharedValue(0);
  // Until SETTLING_MS has passed the button stays hidden, whatever offsets come in after mounting.
  // The cleanup stops the timer if the button unmounts earlier.
  useEffect(() => {
    const timer = setTimeout(() => isSettled.set(1), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [isSettled]);
  useAnimatedReaction(
    () => isSettled.get() === 1 && isOnMyCodeTab.get() === 1 && scrollY.get() > SCROLL_TO_TOP_THRESHOLD,
    (isSeen) => opacity.set(isSettled.get() ? withTiming(isSeen ? 1 : 0, FADE) : 0),
  );
  // The tab type is fixed because the button comes up on that tab alone.
  const log = (name: "imp_scroll_to_top_btn" | "click_scroll_to_top_btn", id?: string) =>
    logReferral(name, { imp_id: id, tab_type: "inv_code_tab" });
  const impression = useImpressionByOpacity(opacity, (id) => log("imp_scroll_to_top_btn", id));
  // Opacity alone would leave an invisible button that still catches touches, so pointer events
  // are turned off at 0.
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    pointerEvents: opacity.get() > 0 ? ("auto" as const) : ("none" as const),
    // Else the keyboard would still come to it.
    ...(IS_WEB && { visibility: opacity.get() > 0 ? "visible" : "hidden" }),
  }));

  return (
    <Animated.View style={[styles.place, { bottom: bottom + EDGE }, style]}>
      <IconButton
        icon={ArrowUpToLine}
        variant="outline"
        size="medium"
        accessibilityLabel="맨 위로"
        onPress={() => {
          // Sends the current impression's id, so the click can be matched with the showing it
          // belongs to.
          log("click_scroll_to_top_btn", impression.current);
          onPress();
        }}
      />
    </Animated.View>
  );
}
