/*
 * Turns its children into a single button on each platform. On the web the press comes from the
 * hook on the view's ref, elsewhere from a tap gesture, with separate accessibility props for
 * screen readers.
 */
import { type ComponentProps, type ReactNode, useRef } from "react";
import { Platform, type View, type ViewProps } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useWebPress } from "@/components/common/layers/anchor/useWebPress";

type Props = {
  onTap: () => void;
  style?: ComponentProps<typeof Animated.View>["style"];
  children: ReactNode;
};

/**
 * A finger that travels further than this fails the tap, which leaves the movement to the
 * scrolling list.
 */
const MOST_PX = 5;
const isWeb = Platform.OS === "web";

/** One button around a list that scrolls: a finger that moves is no tap. */
export function TapArea({ onTap, style, children }: Props) {
  const view = useRef<View>(null);
  useWebPress(view, { isOpen: false, opens: "dialog", onPress: onTap });
  const tap = Gesture.Tap()
    .enabled(!isWeb)
    .maxDistance(MOST_PX)
    .onEnd((_event, isDone) => {
      "worklet";
      // The gesture callback runs on the UI thread, so the handler has to be scheduled on the
      // JavaScript thread.
      if (isDone) scheduleOnRN(onTap);
    });
  const forScreenReaders: ViewProps = isWeb
    ? {}
    : {
        accessible: true,
        accessibilityRole: "button",
        accessibilityActions: [{ name: "activate" }],
        onAccessibilityAction: onTap,
      };
  return (
    <GestureDetector gesture={tap} touchAction="pan-x">
      <Animated.View ref={view} collapsable={false} style={style} {...forScreenReaders}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
