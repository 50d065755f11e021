/*
 * Lays out one overview section: a header with title, count and sort control, a horizontal list of
 * cards, and a button that opens the tab with all results. The previews supply the cards, the card
 * renderer and the impression callback, so this generic component asks only for an _id on each
 * card. The layout goes up through onSectionLayout, and visibility comes back as sectionVisible,
 * which together with isActive decides whether impressions are tracked.
 */
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import {
  PADDING_HORIZONTAL,
  SCREEN_PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import { EmptyBlock } from "@/components/home/spacers";
import type { SearchSortFilter } from "@/features/search/records";
import { SearchContentHeader } from "../results/ResultPage";

export type SectionProps = {
  query: string;
  /** Whether the overview tab is selected. */
  isActive: boolean;
  searchId?: string;
  sectionId: string;
  /**
   * Counts as true when left out, so tracking then depends on isActive alone.
   */
  sectionVisible?: boolean;
  onSectionLayout?: (sectionId: string, y: number, height: number) => void;
  jumpTo?: (key: string) => void;
};

type Props<Card> = Omit<SectionProps, "query" | "searchId"> & {
  /** Key of the tab with all results. */
  tabKey: string;
  title: string;
  /**
   * Count for the header, separate from cards.length: a search may have 120 hits while 8 cards are
   * passed.
   */
  totalCount: number;
  currentSort: SearchSortFilter;
  onPressSelectSort: () => void;
  cards: Card[];
  renderCard: (card: Card, index: number) => ReactElement;
  onCardImpression: (card: Card, index: number, impId: string) => void;
};

const styles = StyleSheet.create({
  section: { paddingBottom: 36 },
  header: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 12 },
  row: { paddingHorizontal: PADDING_HORIZONTAL },
  all: { paddingTop: 20, paddingHorizontal: PADDING_HORIZONTAL },
});

const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

/** Horizontal row of results of one type. */
export function CardSection<Card extends { _id: string }>({
  tabKey,
  title,
  totalCount,
  currentSort,
  onPressSelectSort,
  cards,
  renderCard,
  onCardImpression,
  isActive,
  sectionId,
  sectionVisible = true,
  onSectionLayout,
  jumpTo,
}: Props<Card>) {
  // The list key joins tab, id and index, so an id that occurs twice still gets two keys, such as
  // series-a1-0 and series-a1-3. In return, a card whose position changes gets a new key and is
  // mounted again.
  return (
    <View
      style={styles.section}
      onLayout={({ nativeEvent: { layout } }) => onSectionLayout?.(sectionId, layout.y, layout.height)}
    >
      <View style={styles.header}>
        <SearchContentHeader
          title={title}
          totalCount={totalCount}
          currentSort={currentSort}
          onPressSelectSort={onPressSelectSort}
        />
      </View>
      <ImpressionFlatList
        horizontal
        contentContainerStyle={styles.row}
        data={cards}
        keyExtractor={({ _id }, index) => `${tabKey}-${_id}-${index}`}
        renderItem={({ item, index }) => renderCard(item, index)}
        ItemSeparatorComponent={Separator}
        trackingEnable={isActive && sectionVisible}
        onItemImpression={({ item, index, impId }) => onCardImpression(item, index, impId)}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={4}
      />
      <View style={styles.all}>
        <Button label="전체보기" variant="secondary" fullWidth onPress={() => jumpTo?.(tabKey)} />
      </View>
    </View>
  );
}
