import { CHARACTER_CARD_HORIZONTAL_META_HEIGHT } from "@/components/common/layouts/measures";
import { HomeHorizontalSkeleton } from "@/components/home/skeletons/HomeHorizontalSkeleton";
import { ListedCard } from "@/components/story/cards/list/ListedCard";
import { type CardHandlers, useCardImpressions } from "@/components/story/cards/list/useCardImpressions";
import { useGifImage } from "@/components/story/cards/useGifImage";
import { useGetStoryImageSize } from "@/components/story/useGetStoryImageSize";
import type { Story } from "@/features/content/records";
import { CardRow } from "./CardRow";

export type HorizontalCardListProps = CardHandlers & {
  title: string;
  tags?: string[];
  setType?: string;
  showRanking?: boolean;
  currentFilter?: string[];
  data?: Story[];
  /** The section's number among the page's card sections. */
  setRank?: number;
  /** Whether the section itself is in view. */
  isVisible?: boolean;
  isLoading?: boolean;
  /** The look of cards in a vertical ranking. */
  showVerticalRanking?: boolean;
  /** The side margin. */
  inset?: number;
  filterName?: string;
  recoId?: string;
  modelName?: string;
};

/** Stories in a row that scrolls sideways. */
export function HorizontalCardList({
  title,
  tags,
  data,
  setType,
  setRank = 1,
  isVisible = false,
  isLoading,
  showRanking,
  showVerticalRanking = false,
  currentFilter,
  inset,
  filterName,
  recoId,
  modelName,
  onPressCard,
  onPressCreator,
}: HorizontalCardListProps) {
  const size = useGetStoryImageSize({ horizontalScroll: true });
  const useGif = useGifImage();
  const { noteSeen, pressCard, pressCreator } = useCardImpressions({
    place: { setName: title, setTag: tags, setType, currentFilter, setRank, recoId, modelName },
    properties: { feature_name: "character", filter_name: filterName, service_detail: "home" },
    onPressCard,
    onPressCreator,
  });

  if (isLoading) return <HomeHorizontalSkeleton section={title} {...size} />;
  if (!Array.isArray(data) || data.length === 0) return null;
  return (
    <CardRow
      title={title}
      works={data}
      // The longest name may stand on a card that is drawn later: what lies below never moves.
      minHeight={size.imageHeight + CHARACTER_CARD_HORIZONTAL_META_HEIGHT}
      inset={inset}
      isVisible={isVisible}
      renderCard={(story, index) => (
        <ListedCard
          {...size}
          character={story}
          index={index}
          showRanking={showRanking}
          isVertical={showVerticalRanking}
          useGif={useGif}
          onPressCard={pressCard}
          onPressCreator={pressCreator}
        />
      )}
      onSeen={noteSeen}
    />
  );
}
