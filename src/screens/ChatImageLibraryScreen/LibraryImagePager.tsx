/*
 * Shows the library's images as full-window pages in a horizontal list, with pinch zoom on
 * collected images and a hint over locked ones. Swipes, arrow keys and the mouse buttons all end
 * in a scroll of the list; the page that settles in view is then reported to the context as the
 * focused image. The context's selectedImageIndex in turn decides which page the keys and buttons
 * go to next. A zoomed page switches the list's scrolling off through onScaleChange until the zoom
 * is released.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { type ComponentType, useRef, useState } from "react";
import { FlatList, StyleSheet, View, type ViewToken } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useStableCallback } from "@/components/common/hooks/callbacks";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getAspectRatio } from "@/components/common/images/ExternalImageAspectRatioCache";
import { LockBadge } from "@/components/common/images/OverlayWithLockIcon";
import { useArrowKeys } from "@/components/common/layers/keys";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import type { CollectedImage } from "@/features/collectedImages/records";
import { CachedImage } from "@/platform/CachedImage";
import { hasMouse } from "@/platform/mouse";
import { useChatImageLibraryContext } from "./ChatImageLibraryProvider";
import { logImage } from "./logImage";

/**
 * Lets touches pass through the overlay to the views below it.
 */
const lockStyles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center", gap: 10, pointerEvents: "none" },
});

/**
 * An empty hint falls back to the general tip just as a missing one does, because of the ||
 * operator.
 */
const LibraryImageDetailFullScreenSheetLockOverlay = ({ hint }: { hint?: string }) => (
  <View style={[layout.absoluteFill, lockStyles.cover]}>
    <LockBadge />
    <VStack maxWidth={311} ph={12} pv={8} bgColor="primary" borderRadius={8}>
      <Typo size="xs" weight="medium" fontColor="card" textAlign="center">
        {`[Tip] ${hint || "더 대화하다 보면 이 이미지를 볼 수 있어요"}`}
      </Typo>
    </VStack>
  </View>
);

type ItemProps = {
  item: CollectedImage;
  windowWidth: number;
  windowHeight: number;
  /** Swiping is off while an image is zoomed. */
  onScaleChange: (canSwipe: boolean) => void;
};

/**
 * Swiping stays on up to this scale, so a slight spread of the fingers doesn't lock the pages.
 */
const ZOOMED_SCALE = 1.1;
const itemStyles = StyleSheet.create({
  page: { alignItems: "center", justifyContent: "center" },
});

function LibraryImageDetailFullScreenSheetItem({
  item: { imageUrl, isCollected, hint },
  windowWidth,
  windowHeight,
  onScaleChange,
}: ItemProps) {
  // Width divided by height. Until the image loads, or when no ratio can be found, 1 gives a
  // square; at a width of 400, a ratio of 0.8 then makes the image 500 high.
  const [ratio, setRatio] = useState(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const scale = useSharedValue(1);

  // Locked images can't be zoomed. The gesture callbacks run on the UI thread, so they write
  // shared values directly and reach React state through scheduleOnRN.
  const pinch = Gesture.Pinch()
    .enabled(isCollected)
    .onUpdate((event) => {
      // The focal point is stored as an offset from the window's center, because transforms work
      // from the center of the view. In a window 400 wide, fingers around 300 give x = 100; at
      // scale 2 the point at 100 stays put while the center moves to 100 + 2 * (0 - 100) = -100.
      x.set(event.focalX - windowWidth / 2);
      y.set(event.focalY - windowHeight / 2);
      scale.set(event.scale);
      if (event.scale > ZOOMED_SCALE) scheduleOnRN(onScaleChange, false);
    })
    .onFinalize(() => {
      // Finalizing also covers a cancelled pinch, so the image springs back to its normal size
      // either way. Swiping comes back in the animation's callback rather than at once, which
      // keeps the pages still while the image shrinks.
      scale.set(
        withTiming(1, undefined, () => {
          "worklet";
          scheduleOnRN(onScaleChange, true);
        }),
      );
      x.set(withTiming(0));
      y.set(withTiming(0));
    });
  // Scale around the point between the fingers.
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { scale: scale.get() },
      { translateX: -x.get() },
      { translateY: -y.get() },
    ],
  }));

  return (
    <GestureDetector gesture={pinch} touchAction="pan-x">
      <View collapsable={false} style={[itemStyles.page, { width: windowWidth, height: windowHeight }]}>
        <Animated.View style={zoomStyle}>
          <CachedImage
            uri={imageUrl}
            accessibilityLabel={isCollected ? "모은 이미지" : "아직 모으지 못한 이미지"}
            onLoad={(size) => setRatio(getAspectRatio(size) ?? 1)}
            style={{ width: windowWidth, height: windowWidth / ratio }}
          />
          {!isCollected && <LibraryImageDetailFullScreenSheetLockOverlay hint={hint} />}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/**
 * onTurn gets -1 for the previous page and 1 for the next.
 */
type PageButtonsProps = { hasPrevious: boolean; hasNext: boolean; onTurn: (step: 1 | -1) => void };

/**
 * The negative margin is half of the 32 point button, which centers it on the 50% line.
 */
const pageButtonStyles = StyleSheet.create({
  button: {
    position: "absolute",
    top: "50%",
    marginTop: -16,
    borderRadius: 16,
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  left: { left: 8 },
  right: { right: 8 },
});

/**
 * The side serves both as the React key and as the name of the position style.
 */
const SIDES: { label: string; step: 1 | -1; side: "left" | "right"; Icon: ComponentType }[] = [
  { label: "이전 이미지", step: -1, side: "left", Icon: ChevronLeft },
  { label: "다음 이미지", step: 1, side: "right", Icon: ChevronRight },
];

/** Buttons for mouse users. */
const PageButtons = ({ hasPrevious, hasNext, onTurn }: PageButtonsProps) =>
  SIDES.filter(({ step }) => (step < 0 ? hasPrevious : hasNext)).map(({ label, step, side, Icon }) => (
    <ThemedIcon.Pressable
      key={side}
      color="whiteAllMode"
      width={32}
      hitSlop={hitSlop.medium}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => onTurn(step)}
      style={[pageButtonStyles.button, pageButtonStyles[side]]}
    >
      <Icon />
    </ThemedIcon.Pressable>
  ));

const loadingStyles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});

const LibraryImageDetailFullScreenSheetLoadingOverlay = () => (
  <View style={[layout.absoluteFill, loadingStyles.cover]}>
    <PebbitLoadingIndicator />
  </View>
);

/**
 * A page counts as viewed once half of it has been visible for 100 ms, so pages flicked past are
 * not focused or logged. FlatList doesn't support changing this config on the fly, hence a
 * constant outside the component.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 50, minimumViewTime: 100 };
const RETRY_MS = 100;
const BATCH = 3;

const styles = StyleSheet.create({ list: { flex: 1 } });

/**
 * Needs the library context above it and an image already selected when it mounts, since that
 * index sets the starting page.
 */
export function LibraryImagePager() {
  const { width, height } = useWindowFrame();
  const library = useChatImageLibraryContext();
  const { images, selectedImageIndex: index, isFetching, screenName } = library;
  const [scrollEnabled, setScrollEnabled] = useState(true);
  // Frozen at mount: the selected index follows the swipes, but the list's initial scroll index
  // should not move with it.
  const [firstIndex] = useState(index);
  const list = useRef<FlatList<CollectedImage>>(null);
  const isLast = index === images.length - 1;

  // Browsers don't fire `onMomentumScrollEnd`.
  const handleViewableItems = useStableCallback(
    ({ viewableItems }: { viewableItems: ViewToken<CollectedImage>[] }) => {
      // Nothing may be in view for a moment, for example between two pages, and then the last
      // focused image is kept.
      const image = viewableItems[0]?.item;
      if (!image) return;
      library.updateCurrentFocusImage(image);
      // Compares ids with the last loaded image, so landing on the final page asks for more, even
      // if the pager was opened there.
      if (image.id === images.at(-1)?.id) library.onEndReached();
      logImage("view_image_gallery_image", image, screenName);
    },
  );

  // Only scrolls; the focus changes later, when the new page becomes viewable. Steps beyond either
  // end are ignored: from index 0, a step of -1 gives -1 and nothing happens.
  function turn(step: 1 | -1) {
    const next = index + step;
    if (next >= 0 && next < images.length) list.current?.scrollToIndex({ index: next, animated: true });
  }
  useArrowKeys(turn);

  // Each page is exactly one window wide, so getItemLayout can place it without measuring: at a
  // width of 400, page 3 starts at 1200. The item must keep that same width or the offsets drift.
  // Locked and collected images share the same page size.
  return (
    <>
      <FlatList
        ref={list}
        // Not focusable, since the arrow keys work everywhere on the screen.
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
        onScrollToIndexFailed={({ index: failedIndex }) => {
          // Waits for the list to render further before trying the same index again, without
          // animation. If the list has unmounted by then, the empty ref turns this into a no-op.
          setTimeout(() => list.current?.scrollToIndex({ index: failedIndex, animated: false }), RETRY_MS);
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
        onViewableItemsChanged={handleViewableItems}
        style={styles.list}
      />
      {hasMouse() && <PageButtons hasPrevious={index > 0} hasNext={!isLast} onTurn={turn} />}
      {isFetching && <LibraryImageDetailFullScreenSheetLoadingOverlay />}
    </>
  );
}
