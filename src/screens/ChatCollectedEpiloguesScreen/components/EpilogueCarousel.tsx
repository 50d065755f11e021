/*
 * Chooses what to show for a list of epilogues: nothing, one locked card, or a swipeable row. The
 * size is computed once here and shared by the cards and the carousel's step, so the two stay in
 * line. SnapCarousel asks for pages by index through renderPage and reports back when a slide has
 * finished.
 */
import type { Ref } from "react";
import { StyleSheet, View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import type { Epilogue } from "@/features/collectedEndings/records";
import type { CardMode } from "../hooks/useEpilogueData";
import { CollectedCarouselItem } from "./CollectedCarouselItem";
import { getCarouselGeometry, SIDE_PEEK_GAP } from "./carousel";
import { EpilogueCard } from "./EpilogueCard";
import { type AnimationValue, SnapCarousel } from "./SnapCarousel";
import { UncollectedCarouselItem } from "./UncollectedCarouselItem";

type Props = {
  epilogues: Epilogue[];
  initialIndex: number;
  /** Of the area that it fills. */
  containerHeight: number;
  cardMode?: CardMode;
  endingCardRef?: Ref<EndingCardHandle>;
  focusedIndex: number;
  onEndReached: () => void;
  onSnapToItem: (index: number) => void;
};

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: "center", justifyContent: "center" } });

/** The epilogues one at a time, the next ones peeking in from the sides. */
export function EpilogueCarousel({
  epilogues,
  initialIndex,
  containerHeight,
  cardMode = "collected",
  endingCardRef,
  focusedIndex,
  onEndReached,
  onSnapToItem,
}: Props) {
  const { width } = useWindowFrame();
  const [first] = epilogues;
  // SnapCarousel reads initialIndex only when it mounts, so mounting waits for a height and a
  // first epilogue. A later change of initialIndex doesn't move it.
  if (containerHeight <= 0 || !first) return null;
  const { cardWidth, isWideScreen } = getCarouselGeometry({ width, height: containerHeight });
  if (cardMode === "uncollected")
    return (
      <View style={styles.centre}>
        <UncollectedCarouselItem item={first} cardWidth={cardWidth} />
      </View>
    );

  const renderPage = (index: number, animationValue: AnimationValue) => {
    const item = epilogues[index];
    if (!item) return null;
    const props = { item, cardWidth, animationValue };
    // A legacy epilogue skips the wrapper, so it isn't polled, dimmed or given a notice, and
    // endingCardRef stays unset for it.
    if (item.isLegacy) return <EpilogueCard {...props} />;
    return (
      <CollectedCarouselItem
        {...props}
        isWideScreen={isWideScreen}
        endingCardRef={index === focusedIndex ? endingCardRef : undefined}
      />
    );
  };
  return (
    <SnapCarousel
      ids={epilogues.map(({ _id }) => _id)}
      initialIndex={initialIndex}
      step={cardWidth + SIDE_PEEK_GAP}
      windowSize={isWideScreen ? 5 : 3}
      renderPage={renderPage}
      onSnapToItem={(index) => {
        // Runs after the slide has completed; one that is interrupted by a new drag doesn't report
        // its page.
        onSnapToItem(index);
        // Asks for more one page before the end. With 5 epilogues that is from index 3, and with
        // one or two any settled page qualifies.
        if (index >= epilogues.length - 2) onEndReached();
      }}
    />
  );
}
