/*
 * Shows one library image as a window-sized page that can be pinched larger and springs back on
 * release. Shared values carry the pinch from the gesture to the animated style without a React
 * render. The parent hears through onScaleChange when to stop and resume swiping.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { getAspectRatio } from "@/components/common/images/ExternalImageAspectRatioCache";
import type { CollectedImage } from "@/features/collectedImages/records";
import { CachedImage } from "@/platform/CachedImage";
import { LibraryImageDetailFullScreenSheetLockOverlay } from "./LibraryImageDetailFullScreenSheetLockOverlay";

type Props = {
  item: CollectedImage;
  windowWidth: number;
  windowHeight: number;
  /** Whether the pages may be swiped: not while one is magnified. */
  onScaleChange: (canSwipe: boolean) => void;
};

const MAGNIFIED = 1.1;
const styles = StyleSheet.create({ page: { alignItems: "center", justifyContent: "center" } });

export function LibraryImageDetailFullScreenSheetItem({
  item: { imageUrl, isCollected, hint },
  windowWidth,
  windowHeight,
  onScaleChange,
}: Props) {
  // Starts as a square and is corrected on load; a ratio of 2 at a width of 400 gives a height of
  // 200.
  const [ratio, setRatio] = useState(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const scale = useSharedValue(1);

  // Enabled for collected images only, so a locked one stays at scale 1 beneath its hint.
  const pinch = Gesture.Pinch()
    .enabled(isCollected)
    .onUpdate((event) => {
      // Offsets from the window's center, matching the origin of the transform: a focal point at
      // 100 in a window 400 wide becomes -100.
      x.set(event.focalX - windowWidth / 2);
      y.set(event.focalY - windowHeight / 2);
      scale.set(event.scale);
      // onScaleChange lives on the React Native thread and can't be called directly from this UI
      // thread callback.
      if (event.scale > MAGNIFIED) scheduleOnRN(onScaleChange, false);
    })
    .onFinalize(() => {
      // Swiping resumes from the animation's callback, so the pages can't move while the image is
      // still shrinking.
      scale.set(
        withTiming(1, undefined, () => {
          "worklet";
          scheduleOnRN(onScaleChange, true);
        }),
      );
      x.set(withTiming(0));
      y.set(withTiming(0));
    });
  // It grows around the place between the fingers.
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { scale: scale.get() },
      { translateX: -x.get() },
      { translateY: -y.get() },
    ],
  }));

  return (
    <GestureDetector gesture={pinch} touchAction="pan-x">
      <View collapsable={false} style={[styles.page, { width: windowWidth, height: windowHeight }]}>
        <Animated.View style={zoomStyle}>
          <CachedImage
            uri={imageUrl}
            accessibilityLabel={isCollected ? "모은 이미지" : "아직 모으지 못한 이미지"}
            onLoad={(size) => setRatio(getAspectRatio(size) ?? 1)}
            style={{ width: windowWidth, height: windowWidth / ratio }}
          />
          {!isCollected && <LibraryImageDetailFullScreenSheetLockOverlay hint={hint} />}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
