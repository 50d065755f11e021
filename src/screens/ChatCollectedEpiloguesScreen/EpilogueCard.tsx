/*
 * Draws one collected epilogue as a card that can be flipped, and works out how wide such a card
 * may be. The carousel calls getCarouselGeometry first and hands the resulting width down to
 * EpilogueCard. The card keeps its own front or back state. A press toggles that state, while the
 * carousel's animation value resets it once the page has moved away.
 */
import { type Ref, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Typo } from "@/components/common/design/Typo";
import { EndingCard } from "@/components/endingCard/EndingCard";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import { CARD_ASPECT_RATIO, MAX_CARD_WIDTH } from "@/components/endingCard/geometry";
import type { Epilogue } from "@/features/collectedEndings/records";
import type { AnimationValue } from "./SnapCarousel";

/** Gap between two cards. */
export const SIDE_PEEK_GAP = 8;
export const INACTIVE_OPACITY = 0.5;
export const RARITY_IMAGE_WIDTH = 125;
const RANK_IMAGE_WIDTH = 48;

const MAX_MOBILE_SCREEN_WIDTH = 480;
const MARGIN = 16;
/** Height of the texts above and below a card. */
const CAPTION_HEIGHTS = 2 * 28;

/** The card's width is limited by the height, too, so that it fits in landscape mode. */
export function getCarouselGeometry({ width, height }: { width: number; height: number }) {
  const isWideScreen = width > MAX_MOBILE_SCREEN_WIDTH;
  const availableWidth = width - 2 * MARGIN;
  // A wide screen caps the card at MAX_CARD_WIDTH, while a narrow one uses all the space between
  // the margins. At width 390 the limit is 390 - 32 = 358.
  const maxWidth = isWideScreen ? Math.min(availableWidth, MAX_CARD_WIDTH) : availableWidth;
  // The height limit is turned into a width by the aspect ratio, which is width over height. With
  // height 600, 600 - 56 = 544 remains for the card, so cardWidth is the smaller of maxWidth and
  // 544 times the ratio, rounded down.
  return {
    isWideScreen,
    cardWidth: Math.min(maxWidth, Math.floor((height - CAPTION_HEIGHTS) * CARD_ASPECT_RATIO)),
  };
}

const NO_EPILOGUE_TEXT = "에필로그를 쓰지 못했어요. 채팅방에서 다시 만들 수 있어요.";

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

/** A card that flips when pressed, and back to its front when the user swipes on. */
export function EpilogueCard({ item, cardWidth, animationValue, ref }: Props) {
  const { title, content, isEpilogueGenerationError, endingCardCount, primaryEndingCard: card } = item;
  const [direction, setDirection] = useState<"front" | "back">("front");
  useAnimatedReaction(
    () => Math.abs(animationValue.get()) > 0.5,
    (isAway, wasAway) => {
      // On the first run wasAway is null, so a card that mounts off centre schedules nothing. Only
      // the change from near to away resets it. The reaction runs on the UI thread, so the React
      // state setter has to be scheduled on the RN thread.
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
        content={isEpilogueGenerationError ? NO_EPILOGUE_TEXT : content}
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
