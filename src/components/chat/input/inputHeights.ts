/*
 * Holds the arithmetic of the input's height: how tall it is for its text, how far it can expand,
 * and what a released drag leads to. The functions marked as worklets can also run on the UI
 * thread during a gesture.
 */
import { Platform } from "react-native";

export const DRAG_HANDLE_HEIGHT = 24;
export const FOOTER_HEIGHT = 32;
export const VERTICAL_PADDING = 24;
export const MIN_DEFAULT_HEIGHT = 110;
export const MAX_DEFAULT_HEIGHT = 170;
export const SNAP_THRESHOLD = 0.3;
/** Points per second. */
const SWIPE_VELOCITY = 500;
const ANDROID_KEYBOARD_ALLOWANCE = 24;

/**
 * If `most` is below `least`, `least` wins.
 */
const clamp = (value: number, least: number, most: number) => {
  "worklet";
  return Math.min(Math.max(value, least), Math.max(least, most));
};

/**
 * Text 50 high gives 24 + 50 + 32 + 24 = 130; text 20 high gives 100, raised to 110.
 */
export const calculateContentBasedHeight = (textContentHeight: number) => {
  "worklet";
  return clamp(
    DRAG_HANDLE_HEIGHT + textContentHeight + FOOTER_HEIGHT + VERTICAL_PADDING,
    MIN_DEFAULT_HEIGHT,
    MAX_DEFAULT_HEIGHT,
  );
};

export const clampToExpanded = (height: number, fullScreenHeight: number) => {
  "worklet";
  return clamp(height, MIN_DEFAULT_HEIGHT, fullScreenHeight);
};

type Room = { windowHeight: number; topInset: number; keyboardHeight: number; keyboardVisible: boolean };

/** Up to the top of the screen on iOS; elsewhere half of it stays with the story. */
export function getFullScreenHeight({ windowHeight, topInset, keyboardHeight, keyboardVisible }: Room) {
  // Window 800, inset 40, keyboard 400: 360 on iOS, 384 on Android.
  const above = windowHeight - topInset - (keyboardVisible ? keyboardHeight : 0);
  if (Platform.OS === "ios") return above;
  const allowance = Platform.OS === "android" && keyboardVisible ? ANDROID_KEYBOARD_ALLOWANCE : 0;
  return Math.min(windowHeight / 2, above + allowance);
}

/** What follows when the finger lets the input's edge go. */
export const decideRelease = (height: number, velocity: number, fullScreenHeight: number) => {
  "worklet";
  if (velocity > SWIPE_VELOCITY) return "dismiss";
  // For a full height of 420 the threshold is 170 + 250 * 0.3 = 245.
  const snap = MAX_DEFAULT_HEIGHT + (fullScreenHeight - MAX_DEFAULT_HEIGHT) * SNAP_THRESHOLD;
  return velocity < -SWIPE_VELOCITY || height > snap ? "expand" : "collapse";
};
