import { type ReactElement, type Ref, useState } from "react";
import { ScrollView, type ScrollViewProps, type View } from "react-native";
import { Gesture, GestureDetector, type SimultaneousGesture } from "react-native-gesture-handler";
import type { Pull } from "./createPull";

type PullGesture = {
  frameRef?: Ref<View>;
  renderScrollComponent?: (props: ScrollViewProps) => ReactElement<ScrollViewProps>;
};

/** The list adds rows and a ref to this element, which has to pass them on. */
const PulledScrollView = ({ gesture, ...props }: ScrollViewProps & { gesture: SimultaneousGesture }) => (
  <GestureDetector gesture={gesture}>
    <ScrollView {...props} />
  </GestureDetector>
);

/** Runs beside the list's own scrolling. */
export function usePullGesture(pull: Pull): PullGesture {
  const [renderScrollComponent] = useState(() => {
    const pan = Gesture.Pan()
      .withTestId("pull")
      .runOnJS(true)
      // Horizontal drags belong to rows and pages.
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
