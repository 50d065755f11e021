/*
 * Adds impression reports to a FlatList by placing the tracker's viewability pair in front of the
 * caller's own pairs. The other props go to the list as they are.
 */
import { type Ref, useState } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { renderSidewaysScroll } from "@/platform/renderSidewaysScroll";
import { type ItemImpressionProps, useItemImpressions } from "./useItemImpressions";

export type ImpressionFlatListProps<Item> = FlatListProps<Item> &
  ItemImpressionProps<Item> & { ref?: Ref<FlatList<Item>> };

export function ImpressionFlatList<Item>({
  trackingEnable,
  onItemImpression,
  viewabilityConfig,
  onViewableItemsChanged,
  viewabilityConfigCallbackPairs = [],
  ...props
}: ImpressionFlatListProps<Item>) {
  const impressions = useItemImpressions<Item>({ trackingEnable, onItemImpression });
  // FlatList rejects a new pairs array after mounting, so the first render's array is kept, and
  // callbacks passed later are not picked up. The single callback becomes a pair because FlatList
  // ignores it once pairs are given.
  const [pairs] = useState(() => [
    impressions,
    ...viewabilityConfigCallbackPairs,
    ...(onViewableItemsChanged
      ? [{ viewabilityConfig: viewabilityConfig ?? {}, onViewableItemsChanged }]
      : []),
  ]);
  return (
    <FlatList
      renderScrollComponent={props.horizontal ? renderSidewaysScroll : undefined}
      {...props}
      viewabilityConfigCallbackPairs={pairs}
    />
  );
}
