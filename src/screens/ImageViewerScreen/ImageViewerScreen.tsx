/*
 * Shows one image from the route parameters on a black screen, with a close button on top. Gesture
 * callbacks write to shared values, and an animated style turns these into a transform without
 * rendering React again. Zoom lasts only as long as the gesture: afterwards scale and shift glide
 * back to 1 and 0.
 */
import { StatusBar } from "expo-status-bar";
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { CachedImage } from "@/platform/CachedImage";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const RESET_ANIMATION = { duration: 300 };

const imageStyles = StyleSheet.create({
  fill: { flex: 1 },
  image: { position: "absolute", top: 0, left: 0, width: "100%", height: "100%" },
});

/** Zooms and moves the image with two fingers, and resets it afterwards. */
function useZoom() {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      // `event.scale` counts from the start of the current pinch, so fingers spread to twice their
      // distance give 2. It can be used directly because the picture rests at 1.
      scale.set(event.scale);
    })
    .onFinalize(() => {
      // `onFinalize` also runs for a pinch that is cancelled, so the picture can't stay enlarged.
      scale.set(withTiming(1, RESET_ANIMATION));
    });
  const pan = Gesture.Pan()
    .minPointers(2)
    .onUpdate((event) => {
      x.set(event.translationX);
      y.set(event.translationY);
    })
    .onEnd(() => {
      x.set(withTiming(0, RESET_ANIMATION));
      y.set(withTiming(0, RESET_ANIMATION));
    });
  const style = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }, { translateX: x.get() }, { translateY: y.get() }],
  }));
  // Without `Simultaneous`, the first gesture to become active would cancel the other, and the
  // picture could not be zoomed and moved at once.
  return { gesture: Gesture.Simultaneous(pinch, pan), style };
}

function CharacterImage({ url }: { url: string }) {
  const { gesture, style } = useZoom();
  // This return must stay below `useZoom`, since hooks have to run in the same order on each
  // render.
  if (!url) return null;
  return (
    <GestureDetector gesture={gesture}>
      <View style={imageStyles.fill} collapsable={false}>
        <Animated.View style={[imageStyles.fill, style]}>
          <CachedImage uri={url} resizeMode="contain" accessibilityLabel="이미지" style={imageStyles.image} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/**
 * The image area is rendered after the button and fills the screen; `zIndex` keeps the button
 * above it and pressable.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000", overflow: "hidden" },
  close: { position: "absolute", right: 20, zIndex: 100 },
});

export default function ImageViewerScreen() {
  // Without parameters, or with an empty URL, just the black screen and the close button appear.
  const { imageUrl } = useRootRoute<"ImageViewerScreen">().params ?? {};
  const { goBack } = useRootNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      <ThemedIcon.Pressable
        color="whiteAllMode"
        width={32}
        hitSlop={hitSlop.small}
        accessibilityRole="button"
        accessibilityLabel="닫기"
        style={[styles.close, { top }]}
        onPress={goBack}
      >
        <X />
      </ThemedIcon.Pressable>
      {imageUrl ? <CharacterImage url={imageUrl} /> : null}
    </View>
  );
}
