/*
 * Draws a row of story cards that scrolls sideways, with an optional header above it, and reports
 * the cards that come into view. HorizontalListSection puts the header on top and hands the rest
 * of its props to HorizontalCardList. That one chooses between skeleton, nothing and a filled row,
 * and binds the cards to analytics. CardRow at the bottom knows no stories: it owns the list
 * settings and gets both the card drawing and the impression callback from its caller.
 */
import type { ReactElement } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import {
  CHARACTER_CARD_HORIZONTAL_META_HEIGHT,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import { HomeHorizontalSkeleton } from "@/components/home/HomeSkeletons";
import { EmptyBlock } from "@/components/home/spacers";
import {
  type CardHandlers,
  ListedCard,
  useCardImpressions,
  useGifImage,
} from "@/components/story/cards/ListedCard";
import { useGetStoryImageSize } from "@/components/story/storyLayout";
import type { Story } from "@/features/content/records";
import { Header } from "./SectionFrame";

type CardRowProps<Work> = {
  title: string;
  works: Work[];
  minHeight?: ViewStyle["minHeight"];
  /** Horizontal padding. */
  inset?: number;
  isVisible: boolean;
  /**
   * The row passes the index along with the work, because a card needs its place for the ranking
   * number and the impression log needs it too.
   */
  renderCard: (work: Work, index: number) => ReactElement;
  onCardImpression: (work: Work, index: number, impId: string) => void;
};

/**
 * Defined once at module level, so that the list sees the same component on each render. An inline
 * function would be a new component type each time and remount the gaps.
 */
const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

/** Horizontal row of cards. */
export const CardRow = <Work extends { _id: string }>({
  title,
  works,
  minHeight,
  inset = PADDING_HORIZONTAL,
  isVisible,
  renderCard,
  onCardImpression,
}: CardRowProps<Work>) => (
  <ImpressionFlatList
    horizontal
    style={{ minHeight }}
    contentContainerStyle={{ paddingHorizontal: inset }}
    data={works}
    keyExtractor={({ _id }, index) => `${title}-${_id}-${index}`}
    renderItem={({ item, index }) => renderCard(item, index)}
    ItemSeparatorComponent={Separator}
    trackingEnable={isVisible}
    onItemImpression={({ item, index, impId }) => onCardImpression(item, index, impId)}
    showsHorizontalScrollIndicator={false}
    initialNumToRender={3}
    maxToRenderPerBatch={5}
    updateCellsBatchingPeriod={50}
    windowSize={3}
  />
);

type HorizontalCardListProps = CardHandlers & {
  title: string;
  tags?: string[];
  setType?: string;
  showRanking?: boolean;
  currentFilter?: string[];
  data?: Story[];
  /** Position among the page's card sections. */
  setRank?: number;
  isVisible?: boolean;
  isLoading?: boolean;
  showVerticalRanking?: boolean;
  /** Horizontal padding. */
  inset?: number;
  filterName?: string;
  recoId?: string;
  modelName?: string;
};

/** Horizontal row of story cards. */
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
  // One size feeds the skeleton, the cards and the row's minimum height, so the three stay in step
  // when the measures change.
  const size = useGetStoryImageSize({ horizontalScroll: true });
  const useGif = useGifImage();
  // The caller's press handlers go in here and come back as pressCard and pressCreator. The cards
  // must get the returned pair, since the raw handlers bypass this hook.
  const { logImpression, pressCard, pressCreator } = useCardImpressions({
    context: { setName: title, setTag: tags, setType, currentFilter, setRank, recoId, modelName },
    properties: { feature_name: "character", filter_name: filterName, service_detail: "home" },
    onPressCard,
    onPressCreator,
  });

  // Loading is tested before the data, so a first load with undefined data shows the skeleton
  // instead of nothing. Both early returns stand below the hooks, because React needs the same
  // hooks to run on each render.
  if (isLoading) return <HomeHorizontalSkeleton section={title} {...size} />;
  // Missing or empty data draws nothing. A caller that wants a placeholder has to choose it before
  // it renders this list.
  if (!Array.isArray(data) || data.length === 0) return null;
  return (
    <CardRow
      title={title}
      works={data}
      // Cards rendered later may have longer names. A fixed height keeps the layout below stable.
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
      onCardImpression={logImpression}
    />
  );
}

/**
 * The omitted props keep their defaults in this section: no filter is logged, no skeleton appears
 * and the vertical ranking style stays off.
 */
type Props = Omit<HorizontalCardListProps, "currentFilter" | "isLoading" | "showVerticalRanking"> & {
  onPressTag?: (name: string) => void;
  onPressMore?: () => void;
};

const styles = StyleSheet.create({ section: { marginTop: 24, gap: SEPARATOR_WIDTH } });

/**
 * The two tag and more handlers are taken out because they concern the header alone. Title, tags
 * and inset stay in list, so header and cards share them. An undefined inset falls back to
 * PADDING_HORIZONTAL in both.
 */
export const HorizontalListSection = ({ onPressTag, onPressMore, ...list }: Props) => (
  <View style={styles.section}>
    <Header
      title={list.title}
      tags={list.tags}
      inset={list.inset}
      onPressTag={onPressTag}
      onPressMore={onPressMore}
    />
    <HorizontalCardList {...list} />
  </View>
);
