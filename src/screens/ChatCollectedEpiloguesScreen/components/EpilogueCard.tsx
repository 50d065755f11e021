/*
 * Renders an epilogue on a two-sided card and keeps track of the side that is showing. Presses
 * change that side from React, whereas the carousel's animation value changes it from the UI
 * thread, and both end in the same state setter. The caption for AI images stays mounted for other
 * cards too, but is transparent and hidden from accessibility there.
 */
import { type Ref, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Typo } from "@/components/common/design/Typo";
import { EndingCard } from "@/components/endingCard/EndingCard";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import type { Epilogue } from "@/features/collectedEndings/records";
import { RANK_IMAGE_WIDTH, RARITY_IMAGE_WIDTH } from "./carousel";
import type { AnimationValue } from "./SnapCarousel";

/**
 * Takes the place of the content when generation failed. The title and the images are still shown.
 */
const UNWRITTEN = "에필로그를 쓰지 못했어요. 채팅방에서 다시 만들 수 있어요.";

const styles = StyleSheet.create({
  caption: {
    position: "absolute",
    top: "100%",
    left: 0,
    right: 0,
    marginTop: 12,
    alignItems: "center",
    zIndex: -1,
  },
});

type Props = {
  item: Epilogue;
  cardWidth: number;
  animationValue: AnimationValue;
  ref?: Ref<EndingCardHandle>;
};

/** An epilogue's card, which turns when it is pressed, and back when it is left. */
export function EpilogueCard({ item, cardWidth, animationValue, ref }: Props) {
  const { title, content, isEpilogueGenerationError, endingCardCount, primaryEndingCard: card } = item;
  const [direction, setDirection] = useState<"front" | "back">("front");
  // Away means more than half a page from the centre. If the position slides from 2 to 3, page 2
  // turns to its front once the position passes 2.5, and not at the start of the swipe.
  useAnimatedReaction(
    () => Math.abs(animationValue.get()) > 0.5,
    (isAway, wasAway) => {
      // The strict comparison with false skips the first run, where there is no previous value.
      // Without it, each neighbour would schedule a needless reset on mounting.
      if (isAway && wasAway === false) scheduleOnRN(setDirection, "front");
    },
  );
  return (
    <View>
      <View style={[styles.caption, { opacity: card.isCustom ? 1 : 0 }]} aria-hidden={!card.isCustom}>
        <Typo size="xs" leading="none" fontColor="mutedForeground">
          AI로 생성된 이미지예요
        </Typo>
      </View>
      <EndingCard
        ref={ref}
        width={cardWidth}
        imageUrl={card.endingImageUrl ?? ""}
        blurredImageUrl={card.blurredEndingImageUrl}
        title={title}
        content={isEpilogueGenerationError ? UNWRITTEN : content}
        direction={direction}
        onPress={() => setDirection(direction === "front" ? "back" : "front")}
        endingCardCount={{ value: endingCardCount }}
        rarity={{ imageUrl: card.rarityImageUrl, width: RARITY_IMAGE_WIDTH }}
        rank={{ imageUrl: card.clearRankingImageUrl, width: RANK_IMAGE_WIDTH }}
        statBadge={{ stats: card.stats }}
      />
    </View>
  );
}
