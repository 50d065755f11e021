/*
 * Lets a list and the sheet around it share one drag. Inside a sheet, the motion from the context
 * connects the list's native gesture with the sheet's content gesture, and the list tells the
 * sheet how far it is scrolled. Without that context a plain scroll view is rendered.
 */
import { type Ref, use, useState } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import { makeMutable } from "react-native-reanimated";
import { type SheetMotion, SheetMotionContext } from "./core/createSheetMotion";

export type SheetScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> };

const styles = StyleSheet.create({ body: { flexGrow: 0, flexShrink: 1 } });

/** Scrolls only when the sheet's own gesture doesn't take the drag. */
function createListGesture({ scrollOffset, contentGesture }: SheetMotion) {
  // Each list keeps its own offset, because the sheet has just one `scrollOffset`. With lists at
  // 120 and 0, touching the second one sets the sheet's value to 0.
  const offset = makeMutable(0);
  const gesture = Gesture.Native()
    .requireExternalGestureToFail(contentGesture)
    .onBegin(() => {
      "worklet";
      // Copied as a touch begins; scrolling after that changes only the list's own offset.
      scrollOffset.set(offset.get());
    });
  return { offset, gesture };
}

function ListInSheet({ motion, onScroll, style, ...props }: SheetScrollViewProps & { motion: SheetMotion }) {
  // The state initializer runs once, so renders keep the same gesture and offset. Creating them
  // anew would set the offset back to 0 while the list is scrolled.
  const [{ offset, gesture }] = useState(() => createListGesture(motion));
  return (
    <GestureDetector gesture={gesture}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        style={[styles.body, style]}
        onScroll={(event) => {
          // This handler stands after the spread props, so a caller's `onScroll` can't replace the
          // tracking and is called from here instead.
          offset.set(event.nativeEvent.contentOffset.y);
          onScroll?.(event);
        }}
      />
    </GestureDetector>
  );
}

/**
 * A scroll view that moves the sheet when it is pulled down at its top. Also works as a list's
 * `renderScrollComponent`.
 */
export function SheetScrollView(props: SheetScrollViewProps) {
  const motion = use(SheetMotionContext);
  return motion ? <ListInSheet {...props} motion={motion} /> : <ScrollView {...props} />;
}
