/*
 * Renders works as a horizontal list that reports impressions. The caller supplies the card and
 * receives each seen work with its impression id, so the row knows nothing of a work but its
 * `_id`. Tracking runs only while the section is in view, since a card can be within the row while
 * the row is off screen.
 */
import type { ReactElement } from "react";
import type { ViewStyle } from "react-native";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { EmptyBlock } from "@/components/home/EmptyBlock";

type Props<Work> = {
  title: string;
  works: Work[];
  minHeight?: ViewStyle["minHeight"];
  /** The side margin. */
  inset?: number;
  /** Whether the section itself is in view. */
  isVisible: boolean;
  renderCard: (work: Work, index: number) => ReactElement;
  onSeen: (work: Work, index: number, impId: string) => void;
};

/**
 * Defined outside the row so that its identity stays the same and the separators aren't remounted
 * on each render.
 */
const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

/** Cards of works in a row that scrolls sideways. */
export const CardRow = <Work extends { _id: string }>({
  title,
  works,
  minHeight,
  inset = PADDING_HORIZONTAL,
  isVisible,
  renderCard,
  onSeen,
}: Props<Work>) => (
  <ImpressionFlatList
    horizontal
    style={{ minHeight }}
    contentContainerStyle={{ paddingHorizontal: inset }}
    data={works}
    keyExtractor={({ _id }, index) => `${title}-${_id}-${index}`}
    renderItem={({ item, index }) => renderCard(item, index)}
    ItemSeparatorComponent={Separator}
    trackingEnable={isVisible}
    onItemImpression={({ item, index, impId }) => onSeen(item, index, impId)}
    showsHorizontalScrollIndicator={false}
    initialNumToRender={3}
    maxToRenderPerBatch={5}
    updateCellsBatchingPeriod={50}
    windowSize={3}
  />
);
