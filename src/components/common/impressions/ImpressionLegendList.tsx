/*
 * Adds impression reports to a LegendList through its viewability pairs. A single
 * onViewableItemsChanged is not merged here but passes through with the other props.
 */
import { LegendList, type LegendListProps, type LegendListRef } from "@legendapp/list/react-native";
import { type Ref, useState } from "react";
import { type ItemImpressionProps, useItemImpressions } from "./useItemImpressions";

export type ImpressionLegendListProps<Item> = LegendListProps<Item> &
  ItemImpressionProps<Item> & { ref?: Ref<LegendListRef> };

export function ImpressionLegendList<Item>({
  trackingEnable,
  onItemImpression,
  viewabilityConfigCallbackPairs = [],
  ...props
}: ImpressionLegendListProps<Item>) {
  const impressions = useItemImpressions<Item>({ trackingEnable, onItemImpression });
  // Built on the first render only, so the array keeps its identity. Pairs that a caller passes on
  // a later render have no effect.
  const [pairs] = useState(() => [impressions, ...viewabilityConfigCallbackPairs]);
  return <LegendList {...props} viewabilityConfigCallbackPairs={pairs} />;
}
