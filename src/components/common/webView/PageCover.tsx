/*
 * Covers a page with a loading indicator, fades away once loaded is true and then calls onHidden.
 * If loaded turns false again, the cover comes back.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useColors } from "@/components/common/design/hooks/useColors";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

const DEFAULT_ANIMATION_DURATION = 500;

const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  leaving: { pointerEvents: "none" },
  bar: { position: "absolute", top: 0, left: 0, right: 0 },
});

type Props = {
  loaded: boolean;
  /**
   * Pass the same function between renders: the effect depends on it, so a new one during the fade
   * would start the 500 ms again from the current opacity.
   */
  onHidden: () => void;
  /** The page brings its top bar itself: until then this is the only way back. */
  hasBar?: boolean;
};

/** Lies over a page until it has loaded. */
export function PageCover({ loaded, onHidden, hasBar }: Props) {
  const { colors } = useColors();
  const opacity = useSharedValue(1);
  useEffect(() => {
    if (!loaded) {
      opacity.set(withTiming(1));
      return;
    }
    const leave = { duration: DEFAULT_ANIMATION_DURATION, easing: Easing.inOut(Easing.cubic) };
    opacity.set(
      withTiming(0, leave, (isFinished) => {
        "worklet";
        // The callback runs on the UI thread, hence the hop to the JavaScript one. isFinished is
        // false when loaded turned false during the fade and the animation to 1 took over, so a
        // returning cover isn't reported as hidden.
        if (isFinished) scheduleOnRN(onHidden);
      }),
    );
  }, [loaded, onHidden, opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // The leaving style applies as soon as loaded is true, so touches reach the page during the
  // fade.
  return (
    <Animated.View style={[styles.cover, { backgroundColor: colors.card }, loaded && styles.leaving, style]}>
      {hasBar && (
        <View style={styles.bar}>
          <TopNavigation back />
        </View>
      )}
      <PebbitLoadingIndicator />
    </Animated.View>
  );
}
