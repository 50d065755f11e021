import { useEffect, useEffectEvent, useRef } from "react";
import { Keyboard } from "react-native";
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
import {
  calculateContentBasedHeight,
  clampToExpanded,
  DRAG_HANDLE_HEIGHT,
  decideRelease,
  FOOTER_HEIGHT,
  getFullScreenHeight,
  MIN_DEFAULT_HEIGHT,
} from "./inputHeights";

const TIMING_CONFIG = { duration: 250, easing: Easing.bezier(0, 0, 0.58, 1) };

type Options = { isTyping: boolean; onExpandedChange?: (isExpanded: boolean) => void };

/** The input is as high as its text, and while somebody types its edge can be pulled up for more room. */
export function useExpandableInput({ isTyping, onExpandedChange }: Options) {
  const { height: windowHeight } = useWindowFrame();
  const { top: topInset } = useSafeAreaInsets();
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  const fullScreenHeight = getFullScreenHeight({ windowHeight, topInset, keyboardHeight, keyboardVisible });

  const inputHeight = useSharedValue(MIN_DEFAULT_HEIGHT);
  const startHeight = useSharedValue(MIN_DEFAULT_HEIGHT);
  const contentHeight = useSharedValue(0);
  const isExpanded = useSharedValue(false);
  const isPulling = useSharedValue(false);
  const focus = useRef(() => {});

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
      if (onExpandedChange && isNow !== wasBefore) scheduleOnRN(onExpandedChange, isNow);
    },
  );

  const startTyping = () => focus.current();
  const stopTyping = () => Keyboard.dismiss();

  const panGesture = Gesture.Pan()
    .onBegin(() => {
      "worklet";
      // A pull that only begins the typing goes on after it has begun.
      isPulling.set(isTyping);
      if (isTyping) startHeight.set(inputHeight.get());
      else scheduleOnRN(startTyping);
    })
    .onUpdate(({ translationY }) => {
      "worklet";
      if (isPulling.get())
        inputHeight.set(clampToExpanded(startHeight.get() - translationY, fullScreenHeight));
    })
    .onEnd(({ velocityY }) => {
      "worklet";
      if (!isPulling.get()) return;
      const next = decideRelease(inputHeight.get(), velocityY, fullScreenHeight);
      if (next === "expand") {
        inputHeight.set(withTiming(fullScreenHeight, TIMING_CONFIG));
        isExpanded.set(true);
        return;
      }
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
  const textInputAnimatedStyle = useAnimatedStyle(() => ({
    flex: 1,
    maxHeight: inputHeight.get() - DRAG_HANDLE_HEIGHT - FOOTER_HEIGHT,
  }));

  return {
    containerAnimatedStyle,
    textInputAnimatedStyle,
    panGesture,
    onContentSizeChange(height: number) {
      contentHeight.set(height);
      if (!isExpanded.get()) inputHeight.set(withTiming(calculateContentBasedHeight(height), TIMING_CONFIG));
    },
    registerFocusCallback(callback: () => void) {
      focus.current = callback;
    },
    collapseToDefault: collapse,
  };
}
