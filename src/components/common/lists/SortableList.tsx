import { type ReactNode, useState } from "react";
import { View } from "react-native";
import type Animated from "react-native-reanimated";
import type { AnimatedRef } from "react-native-reanimated";
import Sortable from "react-native-sortables";
import { getOrderProps } from "./order/getOrderProps";
import { getPullProps } from "./order/getPullProps";
import { moveItem } from "./order/moveItem";

type Props<Item> = {
  data: Item[];
  getKey: (item: Item) => string;
  /** The row's name for screen readers. */
  getLabel: (item: Item) => string;
  renderItem: (item: Item, isDragged: boolean) => ReactNode;
  /** The whole list in its new order, after each drop or step. */
  onOrder: (data: Item[]) => void;
  gap?: number;
  /** The page around the list: it scrolls along when a row is held at its edge. */
  scroller?: AnimatedRef<Animated.ScrollView>;
};

/** A vertical list put in order by its rows: held and dragged, or moved with the arrow keys. */
export function SortableList<Item>({
  data,
  getKey,
  getLabel,
  renderItem,
  onOrder,
  gap = 0,
  scroller,
}: Props<Item>) {
  const [dragged, setDragged] = useState<string>();
  return (
    <Sortable.Grid
      {...getPullProps()}
      columns={1}
      rowGap={gap}
      overDrag="vertical"
      activeItemScale={1}
      inactiveItemOpacity={1}
      scrollableRef={scroller}
      data={data}
      keyExtractor={getKey}
      onDragStart={({ key }) => setDragged(key)}
      onDragEnd={({ data: next }) => {
        setDragged(undefined);
        onOrder(next);
      }}
      renderItem={({ item, index }) => (
        <View
          {...getOrderProps({
            label: getLabel(item),
            place: index + 1,
            count: data.length,
            onMove: (step) => onOrder(moveItem(data, index, index + step)),
          })}
        >
          {renderItem(item, getKey(item) === dragged)}
        </View>
      )}
    />
  );
}
