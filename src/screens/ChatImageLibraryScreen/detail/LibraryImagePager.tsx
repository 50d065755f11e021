/*
 * Shows the library's images as pages of a horizontal list, each as wide as the window, and opens
 * at the image that is selected on mount. A page changes by swipe, arrow key or page button; the
 * last two share one function, which scrolls and leaves the selection alone. The context hears of
 * the new page from the viewability callback, so the selection is reported after the scroll
 * instead of driving it. The same callback asks for more images at the end of the list and logs
 * the view.
 */
import { useRef, useState } from "react";
import { FlatList, StyleSheet, type ViewToken } from "react-native";
import { useStableCallback } from "@/components/common/hooks/callbacks";
import { useArrowKeys } from "@/components/common/layers/useArrowKeys";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { CollectedImage } from "@/features/collectedImages/records";
import { hasMouse } from "@/platform/hasMouse";
import { useChatImageLibraryContext } from "../ChatImageLibraryContext";
import { logImage } from "../logImage";
import { LibraryImageDetailFullScreenSheetItem } from "./LibraryImageDetailFullScreenSheetItem";
import { LibraryImageDetailFullScreenSheetLoadingOverlay } from "./LibraryImageDetailFullScreenSheetLoadingOverlay";
import { PageTurner } from "./PageTurner";

/**
 * React Native refuses a `viewabilityConfig` that changes between renders, so the object lives
 * outside the component. A page counts once half of it has been visible for 100 ms; pages that fly
 * past faster are neither reported nor logged.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 50, minimumViewTime: 100 };
const RETRY_MS = 100;
const BATCH = 3;

const styles = StyleSheet.create({ list: { flex: 1 } });

/** The pictures of the list that the library shows, side by side. */
export function LibraryImagePager() {
  // The width is both the page size and the base of `getItemLayout`: at 390 wide, page 3 starts at
  // 1170. Knowing this, the list can jump to a page that it has not rendered yet.
  const { width, height } = useWindowFrame();
  const library = useChatImageLibraryContext();
  const { images, selectedImageIndex: index, isFetching, screenName } = library;
  const [scrollEnabled, setScrollEnabled] = useState(true);
  // Kept from the first render, because `index` moves with the pages while the starting point of
  // the list must stay as it was.
  const [firstIndex] = useState(index);
  const list = useRef<FlatList<CollectedImage>>(null);
  const isLast = index === images.length - 1;

  // A fling tells its end on phones only; what is in view is known everywhere.
  const onView = useStableCallback(({ viewableItems }: { viewableItems: ViewToken<CollectedImage>[] }) => {
    // Nothing may be in view for a moment, and then the last reported image stands.
    const image = viewableItems[0]?.item;
    if (!image) return;
    library.updateCurrentFocusImage(image);
    // Compared by id, so `images` may have grown since the last page: the check is against its
    // present end.
    if (image.id === images.at(-1)?.id) library.onEndReached();
    logImage("view_image_gallery_image", image, screenName);
  });

  // Steps beyond either end are dropped: with 5 images, a step of 1 from index 4 gives 5 and does
  // nothing. The arrow keys have no other bound.
  function turn(step: 1 | -1) {
    const next = index + step;
    if (next >= 0 && next < images.length) list.current?.scrollToIndex({ index: next, animated: true });
  }
  useArrowKeys(turn);

  return (
    <>
      <FlatList
        ref={list}
        // Turned by the arrow keys from anywhere, it needs no stop of its own.
        tabIndex={-1}
        horizontal
        pagingEnabled
        data={images}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <LibraryImageDetailFullScreenSheetItem
            item={item}
            windowWidth={width}
            windowHeight={height}
            onScaleChange={setScrollEnabled}
          />
        )}
        getItemLayout={(_images, position) => ({ length: width, offset: width * position, index: position })}
        initialScrollIndex={firstIndex}
        onScrollToIndexFailed={({ index: wanted }) => {
          // The list may not be ready for the jump yet, so it is tried again shortly, without
          // animation. The ref is read when the timer fires, so a list that is gone by then is
          // skipped.
          setTimeout(() => list.current?.scrollToIndex({ index: wanted, animated: false }), RETRY_MS);
        }}
        scrollEnabled={scrollEnabled}
        bounces={false}
        decelerationRate="fast"
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        initialNumToRender={BATCH}
        maxToRenderPerBatch={BATCH}
        windowSize={5}
        removeClippedSubviews={false}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={onView}
        style={styles.list}
      />
      {hasMouse() && <PageTurner hasPrevious={index > 0} hasNext={!isLast} onTurn={turn} />}
      {isFetching && <LibraryImageDetailFullScreenSheetLoadingOverlay />}
    </>
  );
}
