/*
 * Lays works out in a virtualized grid whose list items are whole rows. `CardGrid` cuts the works
 * into rows, `CardGridRow` draws one of them, and `getGridFrame` sets the width of the content.
 * Cards are still counted singly: row and column are turned back into a position among all works
 * for rendering and for impressions. Loading, failure and empty states fill the slots of the same
 * list, so a header stays in place while they change.
 */
import { chunk } from "es-toolkit/array/chunk";
import { range } from "es-toolkit/math/range";
import { Fragment, isValidElement, type ReactElement, useDeferredValue } from "react";
import { type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ImpressionLegendList } from "@/components/common/impressions/ImpressionLegendList";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  HOME_VERTICAL_SEPARATOR_HEIGHT,
  MAX_MOBILE_SCREEN_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import {
  type PulledScrollProps,
  type RefreshControl,
  RefreshFrame,
} from "@/components/common/lists/RefreshFrame";
import { EmptyBlock } from "@/components/home/spacers";
import { VerticalCardListSkeleton } from "@/components/story/CardSkeletons";
import { EmptyRankingSection } from "@/components/story/cards/CharacterRanking";
import type { StoryImageSize } from "@/components/story/storyLayout";

/**
 * The wide frame is computed from these sizes: 3 columns take 3 image widths and 2 separators. The
 * row's gap uses the same separator, so both must change together.
 */
export type GridColumns = StoryImageSize & { columnCount: number };

/** Full width on phones, centred in wider windows. */
export const getGridFrame = (width: number, { columnCount, imageWidth }: GridColumns): ViewStyle =>
  width > MAX_MOBILE_SCREEN_WIDTH
    ? {
        width: imageWidth * columnCount + SEPARATOR_WIDTH * (columnCount - 1),
        marginLeft: "auto",
        marginRight: "auto",
      }
    : { width, paddingLeft: PADDING_HORIZONTAL, paddingRight: PADDING_HORIZONTAL };

type CardGridRowProps<Work> = {
  works: Work[];
  /**
   * Position of the row in the grid, from 0. With 3 columns, 5 works make two rows; the second has
   * index 1, holds the works 3 and 4 and gets one empty block.
   */
  rowIndex: number;
  columnCount: number;
  cardWidth: number;
  renderCard: (work: Work, index: number) => ReactElement;
};

const rowStyles = StyleSheet.create({ row: { flexDirection: "row", gap: SEPARATOR_WIDTH } });

/** Row of a grid. An incomplete row is filled with empty columns. */
export function CardGridRow<Work extends { _id: string }>({
  works,
  rowIndex,
  columnCount,
  cardWidth,
  renderCard,
}: CardGridRowProps<Work>) {
  // Without this check an empty row would be drawn as a full row of empty blocks.
  if (works.length === 0) return null;
  // The fallback only satisfies the type, since the row has at least one work here.
  const lastId = works.at(-1)?._id ?? `row-${rowIndex}`;
  return (
    <View style={rowStyles.row}>
      {works.map((work, column) => (
        <Fragment key={work._id}>{renderCard(work, rowIndex * columnCount + column)}</Fragment>
      ))}
      {range(columnCount - works.length).map((index) => (
        <EmptyBlock key={`${lastId}-empty-${index}`} width={cardWidth} height={0} />
      ))}
    </View>
  );
}

type ListProps = FlatListProps<unknown>;
type Slot = ListProps["ListHeaderComponent"];

export type CardGridProps = Pick<
  ListProps,
  "ListHeaderComponent" | "ListEmptyComponent" | "ListFooterComponent" | "onScroll" | "onLayout"
> & {
  /** Set name in events. */
  title?: string;
  /**
   * First load: the skeleton takes the place of the rows, or of the whole grid if there is no
   * header.
   */
  isLoading?: boolean;
  /**
   * Only drives the progress state of the retry shown after a failed following page.
   */
  isFetching?: boolean;
  /** Impressions are tracked only while visible. */
  isVisible?: boolean;
  hasNextPage?: boolean;
  fetchNextPage?: () => void;
  /** "all": the first page failed. "next": a following page failed. */
  failure?: "all" | "next";
  retry?: () => void;
  /** Enables pull to refresh. */
  refreshControl?: RefreshControl;
  /**
   * Offers the ranking when the grid is empty and no `ListEmptyComponent` is given.
   */
  showRanking?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Used until the header is measured. */
  estimatedHeaderSize?: number;
};

type Props<Work> = CardGridProps & {
  works?: Work[];
  columns: GridColumns;
  /** Estimated height of a card's text. */
  textHeight: number;
  /**
   * `index` counts through all works, not within the row.
   */
  renderCard: (work: Work, index: number) => ReactElement;
  onCardImpression: (work: Work, index: number, impId: string) => void;
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  // React Native Web needs an explicit flex container here.
  content: { display: "flex", flexDirection: "column", flexGrow: 1, minHeight: "100%", paddingBottom: 56 },
  empty: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});

/**
 * A slot may hold an element or a component type; a missing one is passed on as it is. A component
 * type created anew on each render would be remounted each time, so callers should pass a stable
 * one or an element.
 */
function toElement(Content: Slot) {
  if (!Content || isValidElement(Content)) return Content;
  return <Content />;
}

const Separator = () => <EmptyBlock height={HOME_VERTICAL_SEPARATOR_HEIGHT} />;

/** Grid of works that adapts its columns to the window width. */
export function CardGrid<Work extends { _id: string }>({
  title = "",
  works,
  columns,
  textHeight,
  renderCard,
  onCardImpression,
  ListHeaderComponent,
  ListEmptyComponent,
  ListFooterComponent,
  isLoading = false,
  isFetching = false,
  isVisible = true,
  hasNextPage = false,
  fetchNextPage,
  failure,
  retry = () => {},
  refreshControl,
  showRanking = false,
  onScroll,
  onLayout,
  contentContainerStyle,
  estimatedHeaderSize,
}: Props<Work>) {
  const { width, height } = useWindowFrame();
  const { columnCount, imageWidth, imageHeight } = columns;
  // Render the visible rows first, then the ones below.
  const drawDistance = useDeferredValue(height, 0);
  // A change of `columnCount` regroups all works. It must be a whole number above 0, or `chunk`
  // throws.
  const rows = chunk(Array.isArray(works) ? works : [], columnCount);

  // Stands after the hooks, whose order must not change between renders. With a header the list is
  // rendered instead, and the skeleton goes into its empty slot.
  if (isLoading && !ListHeaderComponent) return <VerticalCardListSkeleton {...columns} />;

  const renderRow = ({ item, index }: { item: Work[]; index: number }) => (
    <CardGridRow
      works={item}
      rowIndex={index}
      columnCount={columnCount}
      cardWidth={imageWidth}
      renderCard={renderCard}
    />
  );
  const frame = getGridFrame(width, columns);
  // The first match wins: failure of the first page, then the caller's own content, then the
  // ranking. The list shows it only when there are no rows, and loading takes precedence over all
  // three.
  const empty =
    (failure === "all" && <ListFailure onRetry={retry} />) ||
    ListEmptyComponent ||
    (showRanking && (
      <View style={styles.empty}>
        <EmptyRankingSection />
      </View>
    ));

  // `scroll` comes from `RefreshFrame` and is absent without pull to refresh. It is spread first,
  // so the props below replace those of the same name.
  const renderList = (scroll?: PulledScrollProps) => (
    <ImpressionLegendList
      {...scroll}
      style={styles.list}
      contentContainerStyle={[styles.content, frame, contentContainerStyle]}
      data={rows}
      keyExtractor={([first], index) => `${title}-row-${first ? `${first._id}-` : ""}${index}`}
      renderItem={renderRow}
      // Re-render visible rows when the cards change without new data.
      extraData={renderRow}
      ItemSeparatorComponent={Separator}
      estimatedHeaderSize={estimatedHeaderSize}
      ListHeaderComponent={ListHeaderComponent && <View>{toElement(ListHeaderComponent)}</View>}
      ListEmptyComponent={isLoading ? <VerticalCardListSkeleton {...columns} /> : empty || undefined}
      ListFooterComponent={
        failure === "next" ? (
          <NextPageFailure isRetrying={isFetching} onRetry={retry} />
        ) : (
          toElement(ListFooterComponent)
        )
      }
      trackingEnable={isVisible}
      onItemImpression={({ item, index, impId }) =>
        item.forEach((work, column) => {
          // The list reports an impression per row, so it is split among the cards. With 3
          // columns, column 1 of row 2 is work 7, and the suffix "-1" keeps its id apart from its
          // neighbours'.
          onCardImpression(work, index * columnCount + column, `${impId}-${column}`);
        })
      }
      onEndReached={() => {
        // `isFetching` is not consulted here, so `fetchNextPage` has to cope with a call during a
        // running fetch.
        if (hasNextPage) fetchNextPage?.();
      }}
      onEndReachedThreshold={0.8}
      onScroll={(event) => {
        // This handler replaces the spread one, so the frame's must be called by hand or pull to
        // refresh would miss the scrolling.
        scroll?.onScroll(event);
        onScroll?.(event);
      }}
      onLayout={onLayout}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      estimatedItemSize={imageHeight + textHeight + HOME_VERTICAL_SEPARATOR_HEIGHT}
      drawDistance={drawDistance}
    />
  );
  return refreshControl ? <RefreshFrame control={refreshControl}>{renderList}</RefreshFrame> : renderList();
}
