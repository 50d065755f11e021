/*
 * Lays out the epilogues of one screen as a swipeable row, or as a single locked card.
 * EpilogueCarousel derives the card size from the window width and the container height, then
 * either centres the first epilogue as uncollected or passes a renderPage callback to
 * SnapCarousel. That callback picks the view for each index, and the animation value it receives
 * drives both the fading and the flip reset of the card. When a page settles, the caller is told
 * its index and, near the end, asked for more epilogues.
 */
import Info from "lucide-react-native/icons/info";
import type { Ref } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import { CARD_ASPECT_RATIO, CARD_RADIUS, getRarityFrame } from "@/components/endingCard/geometry";
import { LoadingEndingCard } from "@/components/endingCard/LoadingEndingCard";
import { LockMark } from "@/components/endings/LockMark";
import { useCustomEndingCardStatusPolling } from "@/features/collectedEndings/customCards";
import type { Epilogue } from "@/features/collectedEndings/records";
import {
  EpilogueCard,
  getCarouselGeometry,
  INACTIVE_OPACITY,
  RARITY_IMAGE_WIDTH,
  SIDE_PEEK_GAP,
} from "./EpilogueCard";
import { type AnimationValue, SnapCarousel } from "./SnapCarousel";
import type { CardMode } from "./useEpilogueData";

/**
 * The hidden overflow clips the blurred image and the rarity image to the rounded corners.
 */
const uncollectedStyles = StyleSheet.create({
  card: { borderRadius: CARD_RADIUS, overflow: "hidden" },
  cover: { alignItems: "center", justifyContent: "center", gap: 10 },
  hint: { maxWidth: 255, borderRadius: 8, paddingHorizontal: 12, paddingVertical: 8 },
});

/** An ending that isn't collected yet, with its hint. */
function UncollectedCarouselItem({ item, cardWidth }: { item: Epilogue; cardWidth: number }) {
  const { colors } = useColors();
  // Only the blurred image is read here, so the locked card doesn't reveal the sharp one or the
  // title.
  const { blurredEndingImageUrl, rarityImageUrl } = item.primaryEndingCard;
  // The ratio is width over height, so dividing by it gives the height. getCarouselGeometry uses
  // the same ratio the other way round, which keeps the card within the container.
  const height = cardWidth / CARD_ASPECT_RATIO;
  const { width: rarityWidth, height: rarityHeight } = getRarityFrame(RARITY_IMAGE_WIDTH);
  return (
    <View style={[uncollectedStyles.card, { width: cardWidth, height, backgroundColor: colors.card }]}>
      <Image uri={blurredEndingImageUrl} width={cardWidth} height={height} />
      {rarityImageUrl ? (
        <View style={layout.absoluteTopLeft}>
          <Image uri={rarityImageUrl} width={rarityWidth} height={rarityHeight} />
        </View>
      ) : null}
      <View style={[layout.absoluteFill, uncollectedStyles.cover]}>
        <LockMark />
        {item.hint ? (
          <View style={[uncollectedStyles.hint, { backgroundColor: colors.primary }]}>
            <Typo size="sm" weight="medium" fontColor="primaryForeground" textAlign="center">
              {item.hint}
            </Typo>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Deletion wins when both flags are set, so at most one notice appears. With neither flag the
 * result is undefined and the notice row is left out.
 */
function getNotice({ isDeletedEnding, isRarityChangedEnding }: Epilogue) {
  if (isDeletedEnding) return "이미 삭제된 엔딩이예요";
  return isRarityChangedEnding ? "등급이 변경된 엔딩이예요" : undefined;
}

const collectedStyles = StyleSheet.create({
  notice: {
    position: "absolute",
    bottom: "100%",
    left: 0,
    right: 0,
    marginBottom: 8,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
  },
});

type CollectedCarouselItemProps = {
  item: Epilogue;
  cardWidth: number;
  animationValue: AnimationValue;
  /** Set for the focused card. */
  endingCardRef?: Ref<EndingCardHandle>;
  isWideScreen: boolean;
};

/** A collected epilogue with a notice if its ending was removed or regraded. */
function CollectedCarouselItem({
  item,
  cardWidth,
  animationValue,
  endingCardRef,
  isWideScreen,
}: CollectedCarouselItemProps) {
  // While isPolling is true, LoadingEndingCard takes the place of EpilogueCard. The card is
  // unmounted then, so it comes back with its front showing, and endingCardRef has no card to
  // point to in the meantime.
  const { isPolling } = useCustomEndingCardStatusPolling({ epilogueId: item._id, requestId: item.requestId });
  // On narrow screens the opacity follows the distance from the centre: 1 at 0, 0.75 at half a
  // page, and 0.5 from one page on, where the clamp holds it. Reading the value inside the
  // animated style lets it follow a swipe without rendering React again.
  const style = useAnimatedStyle(() => ({
    opacity: isWideScreen
      ? 1
      : interpolate(animationValue.get(), [-1, 0, 1], [INACTIVE_OPACITY, 1, INACTIVE_OPACITY], "clamp"),
  }));
  const notice = getNotice(item);
  return (
    <Animated.View style={style}>
      {notice && (
        <View style={collectedStyles.notice}>
          <ThemedIcon width={16} color="mutedForeground">
            <Info />
          </ThemedIcon>
          <Typo size="xs" leading="none" fontColor="mutedForeground">
            {notice}
          </Typo>
        </View>
      )}
      {isPolling ? (
        <LoadingEndingCard width={cardWidth} />
      ) : (
        <EpilogueCard ref={endingCardRef} item={item} cardWidth={cardWidth} animationValue={animationValue} />
      )}
    </Animated.View>
  );
}

type EpilogueCarouselProps = {
  epilogues: Epilogue[];
  initialIndex: number;
  /** Of the area that it fills. */
  containerHeight: number;
  cardMode?: CardMode;
  endingCardRef?: Ref<EndingCardHandle>;
  /**
   * Decides only which item receives endingCardRef. SnapCarousel keeps its own focused page, so
   * changing this doesn't move the carousel.
   */
  focusedIndex: number;
  onEndReached: () => void;
  onSnapToItem: (index: number) => void;
};

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: "center", justifyContent: "center" },
});

/** Shows one epilogue with parts of its neighbours. */
export function EpilogueCarousel({
  epilogues,
  initialIndex,
  containerHeight,
  cardMode = "collected",
  endingCardRef,
  focusedIndex,
  onEndReached,
  onSnapToItem,
}: EpilogueCarouselProps) {
  const { width } = useWindowFrame();
  const [first] = epilogues;
  // Without a height or a first epilogue there is nothing to measure or show. SnapCarousel
  // therefore mounts only when both exist, and that is when its focus state takes initialIndex.
  // The window hook stays above this return so that hooks run in the same order on each render.
  if (containerHeight <= 0 || !first) return null;
  const { cardWidth, isWideScreen } = getCarouselGeometry({ width, height: containerHeight });
  // In this mode the rest of the list is ignored, and neither onSnapToItem nor onEndReached is
  // called.
  if (cardMode === "uncollected")
    return (
      <View style={styles.center}>
        <UncollectedCarouselItem item={first} cardWidth={cardWidth} />
      </View>
    );

  const renderPage = (index: number, animationValue: AnimationValue) => {
    const item = epilogues[index];
    if (!item) return null;
    const props = { item, cardWidth, animationValue };
    // Legacy epilogues get the bare card: no polling, no notice, no fading at the sides, and no
    // endingCardRef even when focused.
    if (item.isLegacy) return <EpilogueCard {...props} />;
    return (
      <CollectedCarouselItem
        {...props}
        isWideScreen={isWideScreen}
        endingCardRef={index === focusedIndex ? endingCardRef : undefined}
      />
    );
  };
  // The step is the card width plus the gap, so neighbouring cards stand 8 apart. A window of 5
  // keeps two pages on each side of the focused one, and a window of 3 keeps one.
  return (
    <SnapCarousel
      ids={epilogues.map(({ _id }) => _id)}
      initialIndex={initialIndex}
      step={cardWidth + SIDE_PEEK_GAP}
      windowSize={isWideScreen ? 5 : 3}
      renderPage={renderPage}
      onSnapToItem={(index) => {
        onSnapToItem(index);
        // More is requested from the second to last page on: with 10 epilogues, at index 8 or 9.
        // This runs on each settle there, so onEndReached can be called repeatedly for the same
        // list.
        if (index >= epilogues.length - 2) onEndReached();
      }}
    />
  );
}
