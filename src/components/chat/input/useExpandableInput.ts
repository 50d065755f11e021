/*
 * Drives the height of a chat input from its text, a drag and the keyboard. Shared values hold the
 * state so that gesture worklets can change it on the UI thread, while focusing, dismissing the
 * keyboard and `onExpandedChange` are scheduled back onto the JS thread. Text changes resize the
 * input only while it is collapsed; a drag can expand it up to a limit derived from window and
 * keyboard. The caller must register a focus callback before a drag can focus the field.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { Keyboard, Platform } from "react-native";
import { Gesture } from "react-native-gesture-handler";
import {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

const DRAG_HANDLE_HEIGHT = 24;
const FOOTER_HEIGHT = 32;
export const VERTICAL_PADDING = 24;
const MIN_DEFAULT_HEIGHT = 110;
export const MAX_DEFAULT_HEIGHT = 170;
export const SNAP_THRESHOLD = 0.3;
/** Points per second. */
const SWIPE_VELOCITY = 500;
const ANDROID_KEYBOARD_ALLOWANCE = 24;

/**
 * The lower bound wins when the bounds cross, as when a keyboard leaves less than the minimum
 * height.
 */
const clamp = (value: number, min: number, max: number) => {
  "worklet";
  return Math.min(Math.max(value, min), Math.max(min, max));
};

/**
 * Text 100 high adds up to 180 and is cut to 170; beyond that the text scrolls.
 */
const calculateContentBasedHeight = (textContentHeight: number) => {
  "worklet";
  return clamp(
    DRAG_HANDLE_HEIGHT + textContentHeight + FOOTER_HEIGHT + VERTICAL_PADDING,
    MIN_DEFAULT_HEIGHT,
    MAX_DEFAULT_HEIGHT,
  );
};

const clampToExpanded = (height: number, fullScreenHeight: number) => {
  "worklet";
  return clamp(height, MIN_DEFAULT_HEIGHT, fullScreenHeight);
};

type Viewport = { windowHeight: number; topInset: number; keyboardHeight: number; keyboardVisible: boolean };

/** The whole height on iOS, half of the window elsewhere. */
function getFullScreenHeight({ windowHeight, topInset, keyboardHeight, keyboardVisible }: Viewport) {
  // With a window of 800, an inset of 40 and a keyboard of 300, 460 remain: iOS uses all of it,
  // elsewhere the half, 400, is the limit.
  const above = windowHeight - topInset - (keyboardVisible ? keyboardHeight : 0);
  if (Platform.OS === "ios") return above;
  const allowance = Platform.OS === "android" && keyboardVisible ? ANDROID_KEYBOARD_ALLOWANCE : 0;
  return Math.min(windowHeight / 2, above + allowance);
}

/** What to do at the end of a drag. */
const getDragResult = (height: number, velocity: number, fullScreenHeight: number) => {
  "worklet";
  // Velocity is positive downwards, so a fast downward swipe dismisses from whatever height it
  // ends at.
  if (velocity > SWIPE_VELOCITY) return "dismiss";
  // With a full height of 400 the edge must pass 170 + 230 * 0.3 = 239 to expand without a swipe.
  const snap = MAX_DEFAULT_HEIGHT + (fullScreenHeight - MAX_DEFAULT_HEIGHT) * SNAP_THRESHOLD;
  return velocity < -SWIPE_VELOCITY || height > snap ? "expand" : "collapse";
};

const TIMING_CONFIG = { duration: 250, easing: Easing.bezier(0, 0, 0.58, 1) };

type Options = { isTyping: boolean; onExpandedChange?: (isExpanded: boolean) => void };

/** Height of the input: it follows the text, and a drag expands it while the user types. */
export function useExpandableInput({ isTyping, onExpandedChange }: Options) {
  const { height: windowHeight } = useWindowFrame();
  const { top: topInset } = useSafeAreaInsets();
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  const fullScreenHeight = getFullScreenHeight({ windowHeight, topInset, keyboardHeight, keyboardVisible });

  const inputHeight = useSharedValue(MIN_DEFAULT_HEIGHT);
  const startHeight = useSharedValue(MIN_DEFAULT_HEIGHT);
  // Kept apart from `inputHeight`, so that collapsing knows the text's height even if it changed
  // while expanded.
  const contentHeight = useSharedValue(0);
  const isExpanded = useSharedValue(false);
  const isDragging = useSharedValue(false);
  const focus = useRef(() => {});

  // A worklet, because it is called both from the JS thread and from the end of the gesture.
  const collapse = () => {
    "worklet";
    inputHeight.set(withTiming(calculateContentBasedHeight(contentHeight.get()), TIMING_CONFIG));
    isExpanded.set(false);
  };

  const collapseToDefault = useEffectEvent(collapse);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the keyboard collapses the input
  useEffect(() => collapseToDefault(), [isTyping, keyboardVisible]);

  useAnimatedReaction(
    () => isExpanded.get(),
    (isNow, wasBefore) => {
      // The previous value is null on the first run, so the initial `false` is reported as well.
      if (onExpandedChange && isNow !== wasBefore) scheduleOnRN(onExpandedChange, isNow);
    },
  );

  // Reads the ref when called, on the JS thread, and so uses the callback registered last.
  const startTyping = () => focus.current();
  const stopTyping = () => Keyboard.dismiss();

  const panGesture = Gesture.Pan()
    .onBegin(() => {
      "worklet";
      // A drag on an unfocused input only focuses it.
      isDragging.set(isTyping);
      // `onBegin` fires on touch-down, before the pan is recognised, so a mere tap focuses the
      // field too.
      if (isTyping) startHeight.set(inputHeight.get());
      else scheduleOnRN(startTyping);
    })
    .onUpdate(({ translationY }) => {
      "worklet";
      // Upward translation is negative: from 130, a drag of -100 gives 230.
      if (isDragging.get())
        inputHeight.set(clampToExpanded(startHeight.get() - translationY, fullScreenHeight));
    })
    .onEnd(({ velocityY }) => {
      "worklet";
      if (!isDragging.get()) return;
      const next = getDragResult(inputHeight.get(), velocityY, fullScreenHeight);
      if (next === "expand") {
        inputHeight.set(withTiming(fullScreenHeight, TIMING_CONFIG));
        isExpanded.set(true);
        return;
      }
      // Both remaining outcomes shrink the input to its text; a dismissal also closes the
      // keyboard.
      collapse();
      if (next === "dismiss") scheduleOnRN(stopTyping);
    });

  const containerAnimatedStyle = useAnimatedStyle(() => ({
    height: inputHeight.get(),
    overflow: "hidden",
    position: "relative",
    bottom: 0,
    zIndex: 99,
  }));
  // At a height of 130 the text gets at most 130 - 24 - 32 = 74.
  const textInputAnimatedStyle = useAnimatedStyle(() => ({
    flex: 1,
    maxHeight: inputHeight.get() - DRAG_HANDLE_HEIGHT - FOOTER_HEIGHT,
  }));

  return {
    containerAnimatedStyle,
    textInputAnimatedStyle,
    panGesture,
    onContentSizeChange(height: number) {
      // Stored before the check, so a later collapse fits text written while expanded.
      contentHeight.set(height);
      if (!isExpanded.get()) inputHeight.set(withTiming(calculateContentBasedHeight(height), TIMING_CONFIG));
    },
    registerFocusCallback(callback: () => void) {
      focus.current = callback;
    },
    collapseToDefault: collapse,
  };
}
