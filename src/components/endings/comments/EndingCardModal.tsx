/*
 * Shows an ending card enlarged over a dark ground, where a press on the card turns it and a press
 * beside it closes the dialog. EndingCardModal opens the layer while endingCard is set, so the
 * parent closes it by clearing that value in onClose. Card holds the side that is shown.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { EndingCard } from "@/components/endingCard/EndingCard";
import { RANK_WIDTH, RARITY_WIDTH } from "@/components/endingCard/endingDisplay";
import { CARD_ASPECT_RATIO, MAX_CARD_WIDTH } from "@/components/endingCard/geometry";
import type { AttachedEndingCard } from "@/features/comments/records";

const MARGIN = 28;

/**
 * The centring layer covers the whole ground, so box-none lets presses beside the card fall
 * through to the close button below. The cast is there because the style type doesn't accept none
 * as an outline.
 */
const styles = StyleSheet.create({
  dialog: { outlineStyle: "none" as "solid" },
  ground: { backgroundColor: "rgba(0, 0, 0, 0.75)" },
  centre: { alignItems: "center", justifyContent: "center", pointerEvents: "box-none" },
});

type Props = { endingCard?: AttachedEndingCard; onClose: () => void };

function Card({ endingCard, onClose }: Required<Props>) {
  const { width, height } = useWindowFrame();
  // The state lives in Card, which is mounted only while there is an ending, so a newly mounted
  // card starts on its front.
  const [direction, setDirection] = useState<"front" | "back">("front");
  // The card's width is the smallest of three limits: the window less both margins, the maximum
  // width, and the width whose height still fits. In a window of 390 by 844 the first is 334, and
  // the last is 732 times the aspect ratio.
  return (
    <View
      role="dialog"
      aria-modal
      aria-label="크게 본 엔딩 카드"
      tabIndex={-1}
      style={[layout.absoluteFill, styles.dialog]}
    >
      <Pressable
        role="button"
        aria-label="닫기"
        onPress={onClose}
        style={[layout.absoluteFill, styles.ground]}
      />
      <View style={[layout.absoluteFill, styles.centre]}>
        <EndingCard
          width={Math.min(width - 2 * MARGIN, MAX_CARD_WIDTH, (height - 4 * MARGIN) * CARD_ASPECT_RATIO)}
          imageUrl={endingCard.endingImageUrl}
          blurredImageUrl={endingCard.blurredEndingImageUrl}
          title={endingCard.title}
          content={endingCard.content}
          isPrivate={endingCard.isContentHidden}
          direction={direction}
          onPress={() => setDirection(direction === "front" ? "back" : "front")}
          rarity={{ imageUrl: endingCard.rarityImageUrl, width: RARITY_WIDTH }}
          rank={{ imageUrl: endingCard.clearRankingImageUrl, width: RANK_WIDTH }}
          statBadge={{ stats: endingCard.stats }}
        />
      </View>
    </View>
  );
}

/** An ending from a comment, to turn and read. */
export const EndingCardModal = ({ endingCard, onClose }: Props) => (
  <LayerPortal isOpen={endingCard !== undefined} onClose={onClose} fades>
    {endingCard && <Card endingCard={endingCard} onClose={onClose} />}
  </LayerPortal>
);
