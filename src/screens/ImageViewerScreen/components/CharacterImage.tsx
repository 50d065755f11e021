/*
 * Draws a picture that two fingers can enlarge and move, and that glides back once they lift. The
 * gestures and the animated style share three values, so movement needs no React render. No zoom
 * is kept between gestures.
 */
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { CachedImage } from "@/platform/CachedImage";

const SETTLE = { duration: 300 };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  image: { position: "absolute", top: 0, left: 0, width: "100%", height: "100%" },
});

/** Two fingers magnify and shift the picture while they are down. */
function useZoom() {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      scale.set(event.scale);
    })
    .onFinalize(() => {
      // Runs at the end of a failed or cancelled pinch too, so the scale finds its way back to 1
      // in each case.
      scale.set(withTiming(1, SETTLE));
    });
  const pan = Gesture.Pan()
    .minPointers(2)
    .onUpdate((event) => {
      x.set(event.translationX);
      y.set(event.translationY);
    })
    .onEnd(() => {
      x.set(withTiming(0, SETTLE));
      y.set(withTiming(0, SETTLE));
    });
  const style = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }, { translateX: x.get() }, { translateY: y.get() }],
  }));
  return { gesture: Gesture.Simultaneous(pinch, pan), style };
}

/** A picture to look at closely. */
export function CharacterImage({ url }: { url: string }) {
  // The outer view holds the gestures and stays still while the inner one is transformed, so the
  // touch area doesn't shrink or wander with the picture.
  const { gesture, style } = useZoom();
  if (!url) return null;
  return (
    <GestureDetector gesture={gesture}>
      <View style={styles.fill} collapsable={false}>
        <Animated.View style={[styles.fill, style]}>
          <CachedImage uri={url} resizeMode="contain" accessibilityLabel="이미지" style={styles.image} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
