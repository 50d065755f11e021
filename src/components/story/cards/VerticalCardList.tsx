import { chunk } from "es-toolkit/array/chunk";
import { isValidElement } from "react";
import { type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ImpressionLegendList } from "@/components/common/impressions/ImpressionLegendList";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { NextPageFailure } from "@/components/common/lists/NextPageFailure";
import { EmptyBlock } from "@/components/home/EmptyBlock";
import {
  CHARACTER_CARD_VERTICAL_META_HEIGHT,
  HOME_VERTICAL_SEPARATOR_HEIGHT,
  MAX_MOBILE_SCREEN_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/home/layout";
import { VerticalCardListSkeleton } from "@/components/story/skeletons/VerticalCardListSkeleton";
import { useStoryGridLayout } from "@/components/story/useStoryGridLayout";
import type { Story } from "@/features/content/records";
import type { EventProperties } from "@/services/analytics/constants";
import type { CharacterCardProps } from "./CharacterCard";
import { EmptyRankingSection } from "./EmptyRankingSection";
import { StoryRow } from "./list/StoryRow";
import { type CardHandlers, useCardImpressions } from "./list/useCardImpressions";
import { useGifImage } from "./useGifImage";

type ListProps = FlatListProps<Story[]>;
type Slot = ListProps["ListHeaderComponent"];

export type VerticalCardListProps = Pick<
  ListProps,
  "ListHeaderComponent" | "ListEmptyComponent" | "onScroll" | "onLayout"
> &
  CardHandlers &
  Pick<CharacterCardProps, "showRanking" | "showMatchedTags"> & {
    currentFilter?: string[];
    /** The set's name in events. */
    title?: string;
    characters?: Story[];
    setType?: string;
    isLoading?: boolean;
    isFetching?: boolean;
    /** Whether the page that holds the list is in front. */
    isVisible?: boolean;
    hasNextPage?: boolean;
    fetchNextPage?: () => void;
    /** What could not be loaded: the whole list, or what follows the last row. */
    failure?: "all" | "next";
    retry?: () => void;
    filterName?: string;
    featureName?: string;
    serviceDetail?: string;
    recoId?: string;
    modelName?: string;
    analyticsExtraProperties?: EventProperties;
    setRank?: number;
    contentContainerStyle?: StyleProp<ViewStyle>;
  };

const styles = StyleSheet.create({
  list: { flex: 1 },
  // A browser draws this as a plain block unless told otherwise.
  content: { display: "flex", flexDirection: "column", flexGrow: 1, minHeight: "100%", paddingBottom: 56 },
  empty: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});

function toElement(Content: Slot) {
  if (!Content || isValidElement(Content)) return Content;
  return <Content />;
}

const VerticalCardListItemSeparator = () => <EmptyBlock height={HOME_VERTICAL_SEPARATOR_HEIGHT} />;

/** A page of stories as a grid that follows the window's width. */
export function VerticalCardList({
  title,
  characters,
  setType,
  ListHeaderComponent,
  ListEmptyComponent,
  isLoading = false,
  isFetching = false,
  isVisible = true,
  hasNextPage = false,
  showRanking = false,
  showMatchedTags = false,
  filterName,
  featureName,
  serviceDetail,
  recoId,
  modelName,
  currentFilter,
  analyticsExtraProperties,
  setRank = 1,
  fetchNextPage,
  failure,
  retry = () => {},
  onPressCard,
  onPressCreator,
  onScroll,
  onLayout,
  contentContainerStyle,
}: VerticalCardListProps) {
  const { width, height } = useWindowFrame();
  const { columnCount, ...size } = useStoryGridLayout();
  const useGif = useGifImage();
  const { noteSeen, pressCard, pressCreator } = useCardImpressions({
    place: { setName: title, setType, currentFilter, setRank, recoId, modelName },
    properties: {
      feature_name: featureName,
      filter_name: filterName,
      service_detail: serviceDetail,
      ...analyticsExtraProperties,
    },
    onPressCard,
    onPressCreator,
  });
  const rows = chunk(Array.isArray(characters) ? characters : [], columnCount);

  const skeleton = <VerticalCardListSkeleton {...size} columnCount={columnCount} />;
  if (isLoading && !ListHeaderComponent) return skeleton;

  const renderRow = ({ item, index }: { item: Story[]; index: number }) => (
    <StoryRow
      {...size}
      stories={item}
      rowIndex={index}
      columnCount={columnCount}
      showRanking={showRanking}
      showMatchedTags={showMatchedTags}
      useGif={useGif}
      onPressCard={pressCard}
      onPressCreator={pressCreator}
    />
  );
  const frame: ViewStyle =
    width > MAX_MOBILE_SCREEN_WIDTH
      ? {
          width: size.imageWidth * columnCount + SEPARATOR_WIDTH * (columnCount - 1),
          marginLeft: "auto",
          marginRight: "auto",
        }
      : { width, paddingLeft: PADDING_HORIZONTAL, paddingRight: PADDING_HORIZONTAL };
  const empty =
    (failure === "all" && <ListFailure onRetry={retry} />) ||
    ListEmptyComponent ||
    (showRanking && (
      <View style={styles.empty}>
        <EmptyRankingSection />
      </View>
    ));

  return (
    <ImpressionLegendList
      style={styles.list}
      contentContainerStyle={[styles.content, frame, contentContainerStyle]}
      data={rows}
      keyExtractor={([first], index) => `${title ?? ""}-row-${first ? `${first._id}-` : ""}${index}`}
      renderItem={renderRow}
      // Rows on screen are drawn anew for new stories only, unless told of other changes.
      extraData={renderRow}
      ItemSeparatorComponent={VerticalCardListItemSeparator}
      ListHeaderComponent={ListHeaderComponent && <View>{toElement(ListHeaderComponent)}</View>}
      ListEmptyComponent={isLoading ? skeleton : empty || undefined}
      ListFooterComponent={
        failure === "next" ? <NextPageFailure isRetrying={isFetching} onRetry={retry} /> : undefined
      }
      trackingEnable={isVisible}
      onItemImpression={({ item, index, impId }) =>
        item.forEach((story, column) => {
          noteSeen(story, index * columnCount + column, `${impId}-${column}`);
        })
      }
      onEndReached={() => {
        if (hasNextPage) fetchNextPage?.();
      }}
      onEndReachedThreshold={0.8}
      onScroll={onScroll}
      onLayout={onLayout}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      estimatedItemSize={
        size.imageHeight + CHARACTER_CARD_VERTICAL_META_HEIGHT + HOME_VERTICAL_SEPARATOR_HEIGHT
      }
      drawDistance={height}
    />
  );
}
