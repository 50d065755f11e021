import { type ReactElement, type Ref, useState } from "react";
import { ScrollView, type ScrollViewProps, type View } from "react-native";
import { Gesture, GestureDetector, type SimultaneousGesture } from "react-native-gesture-handler";
import type { Pull } from "./createPull";

type PullGesture = {
  frameRef?: Ref<View>;
  renderScrollComponent?: (props: ScrollViewProps) => ReactElement<ScrollViewProps>;
};

/** Lists put their rows and their ref into the element they are given: it must pass both on to the scroll view. */
const PulledScrollView = ({ gesture, ...props }: ScrollViewProps & { gesture: SimultaneousGesture }) => (
  <GestureDetector gesture={gesture}>
    <ScrollView {...props} />
  </GestureDetector>
);

/** Watches the finger beside the list's own scrolling. */
export function usePullGesture(pull: Pull): PullGesture {
  const [renderScrollComponent] = useState(() => {
    const pan = Gesture.Pan()
      .withTestId("pull")
      .runOnJS(true)
      // Sideways the finger means a row or a page.
      .activeOffsetY([-10, 10])
      .failOffsetX([-10, 10])
      .onBegin(({ absoluteY }) => pull.begin(absoluteY))
      .onUpdate(({ absoluteY }) => void pull.move(absoluteY))
      .onFinalize((_event, isReleased) => pull.end(isReleased));
    const gesture = Gesture.Simultaneous(pan, Gesture.Native());
    return (props: ScrollViewProps) => <PulledScrollView {...props} gesture={gesture} />;
  });
  return { renderScrollComponent };
}
