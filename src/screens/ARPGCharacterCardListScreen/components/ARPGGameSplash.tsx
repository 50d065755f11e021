import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { getSplashUrl } from "@/features/arpg/getSplashUrl";
import { CachedImage } from "@/platform/CachedImage";

/** From when the picture is there, but nobody waits for one that is late. */
const WAIT_MS = 1500;
const MOST_LATE_MS = 2000;
const FADE_MS = 500;

const styles = StyleSheet.create({
  // Above the screen's top bar.
  cover: { ...StyleSheet.absoluteFill, zIndex: 1000, backgroundColor: "#000000" },
});

/** The game's title picture, which fades out over the cards. */
export function ARPGGameSplash({ onFadeComplete }: { onFadeComplete: () => void }) {
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const complete = useEffectEvent(onFadeComplete);
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(true), MOST_LATE_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (!isSeen) return;
    const finish = () => complete();
    opacity.value = withDelay(
      WAIT_MS,
      withTiming(0, { duration: FADE_MS }, (isFinished) => {
        if (isFinished) scheduleOnRN(finish);
      }),
    );
  }, [isSeen, opacity]);
  return (
    <Animated.View testID="game-splash" style={[styles.cover, fade]}>
      <CachedImage
        uri={getSplashUrl()}
        accessibilityLabel="별무리 연대기"
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setSeen(true)}
      />
    </Animated.View>
  );
}
