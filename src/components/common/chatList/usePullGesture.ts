/*
 * Feeds a pan gesture into the pull tracker: the start, each move, then the end. The gesture wraps
 * the scroll view that the returned function renders for the list.
 */
import { createElement, type Ref, useState } from "react";
import { ScrollView, type ScrollViewProps, type View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import type { Pull } from "./createPull";

type PullGesture = {
  frameRef?: Ref<View>;
  renderScrollComponent?: (props: ScrollViewProps) => React.ReactElement<ScrollViewProps>;
};

/** Watches the finger beside the list's own scrolling. */
export function usePullGesture(pull: Pull): PullGesture {
  // The initialiser runs once, so the list gets the same function and gesture on every render.
  const [renderScrollComponent] = useState(() => {
    const pan = Gesture.Pan()
      .withTestId("pull")
      .runOnJS(true)
      .onBegin(({ absoluteY }) => pull.begin(absoluteY))
      .onUpdate(({ absoluteY }) => void pull.move(absoluteY))
      .onFinalize((_event, isReleased) => pull.end(isReleased));
    // Without this pairing, the pan and the native scrolling would compete for the same touch.
    const gesture = Gesture.Simultaneous(pan, Gesture.Native());
    return (props: ScrollViewProps) =>
      createElement(GestureDetector, { gesture }, createElement(ScrollView, props));
  });
  return { renderScrollComponent };
}
