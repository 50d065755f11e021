/*
 * Renders one epilogue as a pressable grid cell. The polling hook decides between two faces of the
 * same width: a loading card while a custom card is being made, otherwise the primary card with
 * its count, rarity and rank.
 */
import { Pressable } from "@/components/common/design/Pressable";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";
import { LoadingEndingCard } from "@/components/endingCard/LoadingEndingCard";
import { useCustomEndingCardStatusPolling } from "@/features/collectedEndings/customCards";
import type { Epilogue } from "@/features/collectedEndings/records";

type Props = { item: Epilogue; itemWidth: number; onPress: () => void };

/** An epilogue in a grid: its card, or the one that is being made for it. */
export function EpilogueListItem({ item, itemWidth, onPress }: Props) {
  const { _id: epilogueId, requestId, title, endingCardCount, primaryEndingCard: card } = item;
  // Called on each render, whether or not a card is being made, since hooks can't be conditional.
  // Once isPolling turns false, the cell shows whatever primaryEndingCard the item then holds.
  const { isPolling } = useCustomEndingCardStatusPolling({ epilogueId, requestId });
  return (
    <Pressable role="button" accessibilityLabel={title} pressedEffect onPress={onPress}>
      {isPolling ? (
        <LoadingEndingCard width={itemWidth} lottieWidth={87} text={null} shadow={false} />
      ) : (
        <EndingCardFrontFace
          width={itemWidth}
          imageUrl={card.endingImageUrl ?? ""}
          endingCardCount={{ value: endingCardCount, bottom: 10, left: 8 }}
          rarity={{ imageUrl: card.rarityImageUrl, width: 70 }}
          rank={{ imageUrl: card.clearRankingImageUrl, width: 37 }}
        />
      )}
    </Pressable>
  );
}
