/*
 * Shows a picture behind a crop window, lets it be dragged, and tells the parent where it lies.
 * The position lives in shared values, so a drag moves the picture without rendering React. Two
 * paths change it: a new `zoom` prop goes through `applyZoom`, and a drag goes through `pan`. Both
 * pass offsets through `clampOffset` and finish with `report`, which hands the parent a full
 * `CropState`.
 */
import { useEffect, useEffectEvent } from "react";
import { Image, StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { type CropState, type CropWindow, clampOffset, getFillSize } from "./cropGeometry";

const cropOverlayStyles = StyleSheet.create({
  layer: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, pointerEvents: "none" },
  band: { position: "absolute", backgroundColor: "rgba(0, 0, 0, 0.5)" },
  frame: { position: "absolute", borderWidth: 1, borderColor: "#F5F5F5" },
});

type CropOverlayProps = CropWindow & { containerWidth: number; containerHeight: number };

/** Dims the area outside the crop window. */
function CropOverlay({
  containerWidth,
  containerHeight,
  cropWindowWidth,
  cropWindowHeight,
}: CropOverlayProps) {
  // Half of the spare width; the right side is what remains, so the bands and the window add up to
  // the container's width.
  const left = (containerWidth - cropWindowWidth) / 2;
  const top = (containerHeight - cropWindowHeight) / 2;
  const right = containerWidth - left - cropWindowWidth;
  const bottom = containerHeight - top - cropWindowHeight;
  return (
    <View style={cropOverlayStyles.layer}>
      <View style={[cropOverlayStyles.band, { top: 0, left: 0, right: 0, height: top }]} />
      <View style={[cropOverlayStyles.band, { bottom: 0, left: 0, right: 0, height: bottom }]} />
      <View style={[cropOverlayStyles.band, { top, left: 0, width: left, height: cropWindowHeight }]} />
      <View style={[cropOverlayStyles.band, { top, right: 0, width: right, height: cropWindowHeight }]} />
      <View
        style={[cropOverlayStyles.frame, { top, left, width: cropWindowWidth, height: cropWindowHeight }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: "#000", borderRadius: 8, overflow: "hidden" },
  fill: { width: "100%", height: "100%" },
  image: { position: "absolute" },
});

type Props = CropWindow & {
  base64: string;
  imageNativeWidth: number;
  imageNativeHeight: number;
  containerWidth: number;
  containerHeight: number;
  zoom: number;
  onCropStateChange: (state: CropState) => void;
};

export function CropPreview({
  base64,
  imageNativeWidth,
  imageNativeHeight,
  containerWidth,
  containerHeight,
  cropWindowWidth,
  cropWindowHeight,
  zoom,
  onCropStateChange,
}: Props) {
  const cropWindow = { cropWindowWidth, cropWindowHeight };
  // The size at zoom 1. Zoom is never folded into it, so code that needs the visible size
  // multiplies by the scale.
  const { displayWidth, displayHeight } = getFillSize(imageNativeWidth, imageNativeHeight, cropWindow);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  // Where the picture lay when the last drag or zoom ended; a drag in progress is measured from
  // here.
  const savedX = useSharedValue(0);
  const savedY = useSharedValue(0);
  // A copy of `zoom` that the gesture and the animated style can read on the UI thread.
  const shownZoom = useSharedValue(zoom);

  const report = (x: number, y: number, scale: number) =>
    onCropStateChange({ ...cropWindow, displayWidth, displayHeight, scale, translateX: x, translateY: y });

  // Clamps again because the allowed offset depends on the scaled size: after zooming out, an old
  // offset may be too large. The saved values are set too, or the next drag would jump back to the
  // earlier position. As an effect event it sees the latest sizes and callback without making the
  // effect depend on them.
  const applyZoom = useEffectEvent((next: number) => {
    const x = clampOffset(translateX.get(), displayWidth * next, cropWindowWidth);
    const y = clampOffset(translateY.get(), displayHeight * next, cropWindowHeight);
    translateX.set(x);
    translateY.set(y);
    savedX.set(x);
    savedY.set(y);
    shownZoom.set(next);
    report(x, y, next);
  });
  // Also runs on mount, so the parent gets a first state before any drag or zoom.
  useEffect(() => applyZoom(zoom), [zoom]);

  const pan = Gesture.Pan()
    .onUpdate(({ translationX, translationY }) => {
      "worklet";
      // The translation counts from the start of the drag, so it is added to the saved offset.
      // From 20, events of 15 and then 30 give 35 and then 50 before clamping; adding to the live
      // value would count the first 15 twice.
      const scale = shownZoom.get();
      translateX.set(clampOffset(savedX.get() + translationX, displayWidth * scale, cropWindowWidth));
      translateY.set(clampOffset(savedY.get() + translationY, displayHeight * scale, cropWindowHeight));
    })
    .onEnd(() => {
      "worklet";
      // Saves the clamped offset rather than the finger's travel, so the next drag starts from
      // where the picture is seen.
      savedX.set(translateX.get());
      savedY.set(translateY.get());
      // `report` calls React code, so it has to be scheduled from the UI thread. Doing so at the
      // end gives one report per drag.
      scheduleOnRN(report, translateX.get(), translateY.get(), shownZoom.get());
    });

  // Zero offsets centre the picture: 400 wide in a container of 300 gives left -50. Scaling works
  // about the picture's middle and leaves `left` and `top` alone, so the offsets stay in unscaled
  // screen points.
  const placement = useAnimatedStyle(() => ({
    left: (containerWidth - displayWidth) / 2 + translateX.get(),
    top: (containerHeight - displayHeight) / 2 + translateY.get(),
    transform: [{ scale: shownZoom.get() }],
  }));

  return (
    <View style={[styles.container, { width: containerWidth, height: containerHeight }]}>
      <GestureDetector gesture={pan} touchAction="none">
        <Animated.View
          accessibilityLabel="자를 사진"
          style={[styles.image, { width: displayWidth, height: displayHeight }, placement]}
        >
          <Image
            source={{ uri: `data:image/jpeg;base64,${base64}` }}
            resizeMode="cover"
            style={styles.fill}
          />
        </Animated.View>
      </GestureDetector>
      <CropOverlay {...cropWindow} containerWidth={containerWidth} containerHeight={containerHeight} />
    </View>
  );
}
