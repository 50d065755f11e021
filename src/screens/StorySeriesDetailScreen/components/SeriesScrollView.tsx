/*
 * Wraps the page in one scroll view that feeds impression tracking and reports when the end is
 * near.
 */
import { type ReactNode, type RefObject, useRef } from "react";
import { type NativeScrollEvent, ScrollView, StyleSheet } from "react-native";
import { useImpressionTrackingContext } from "@/components/common/impressions/ImpressionTrackingProvider";

type Props = { scrollRef: RefObject<ScrollView | null>; children?: ReactNode; onEndReached: () => void };

/** How much of the visible height may be left below. */
const REACH = 0.6;

const styles = StyleSheet.create({ content: { flexGrow: 1 } });

/** The page scrolls as a whole and asks for more near its end, also where the first works don't fill the window. */
export function SeriesScrollView({ scrollRef, children, onEndReached }: Props) {
  const { handleScroll, handleLayout, handleContentSizeChange } = useImpressionTrackingContext();
  // Kept in a ref, so that scrolling doesn't render the page again.
  const place = useRef({ top: 0, visible: 0, whole: 0 });

  // With 600 visible, the limit is 360: content of 1500 asks for more from a top of 540. A visible
  // height of 0 means no layout yet and is skipped. Repeated calls near the end are possible, so
  // the callback must tolerate them.
  function move(change: Partial<typeof place.current>) {
    Object.assign(place.current, change);
    const { top, visible, whole } = place.current;
    if (visible > 0 && whole - top - visible <= REACH * visible) onEndReached();
  }
  return (
    <ScrollView
      ref={scrollRef}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      contentContainerStyle={styles.content}
      onScroll={(event) => {
        handleScroll(event);
        const { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent = event.nativeEvent;
        move({ top: contentOffset.y, visible: layoutMeasurement.height, whole: contentSize.height });
      }}
      onLayout={(event) => {
        handleLayout(event);
        move({ visible: event.nativeEvent.layout.height });
      }}
      onContentSizeChange={(width, height) => {
        // Runs the check again after new items arrive, which keeps loading until the content
        // reaches past the limit.
        handleContentSizeChange(width, height);
        move({ whole: height });
      }}
    >
      {children}
    </ScrollView>
  );
}
