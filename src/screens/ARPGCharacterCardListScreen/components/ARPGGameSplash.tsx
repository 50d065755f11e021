/*
 * Covers its parent with a black-backed picture, waits, fades it out and then tells the parent. It
 * doesn't remove itself, so the parent has to unmount it when onFadeComplete runs.
 */
import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { getSplashUrl } from "@/features/arpg/pictures";
import { CachedImage } from "@/platform/CachedImage";

const FADE_DELAY_MS = 1500;
const FADE_MS = 500;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1000, backgroundColor: "#000000" },
});

/** Splash image that fades out over the cards. */
export function ARPGGameSplash({ onFadeComplete }: { onFadeComplete: () => void }) {
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const complete = useEffectEvent(onFadeComplete);
  useEffect(() => {
    // Defined on the React Native side because the animation callback runs on the UI thread and
    // has to schedule the call back across.
    const finish = () => complete();
    opacity.value = withDelay(
      FADE_DELAY_MS,
      withTiming(0, { duration: FADE_MS }, (isFinished) => {
        // Skipped when the fade was cut short, so the parent hears of completed fades alone.
        if (isFinished) scheduleOnRN(finish);
      }),
    );
  }, [opacity]);
  return (
    <Animated.View testID="game-splash" style={[styles.cover, fade]}>
      <CachedImage uri={getSplashUrl()} accessibilityLabel="별무리 연대기" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}
