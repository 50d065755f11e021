import { type ReactNode, useState } from "react";
import { Platform, View } from "react-native";
import type Animated from "react-native-reanimated";
import type { AnimatedRef } from "react-native-reanimated";
import Sortable from "react-native-sortables";

/** A mouse drags at once. A finger has to rest first, since it also scrolls the page. */
const getDragProps = () =>
  Platform.OS === "web" && window.matchMedia("(pointer: fine)").matches
    ? { dragActivationDelay: 0, dragActivationFailOffset: Number.MAX_SAFE_INTEGER }
    : {};

type Options = { label: string; position: number; count: number; onMove: (step: 1 | -1) => void };

const STEPS: Record<string, 1 | -1> = { ArrowUp: -1, ArrowDown: 1, decrement: -1, increment: 1 };

/** Moves a row by arrow keys and screen reader actions. */
function getOrderProps({ label, position, count, onMove }: Options) {
  const keys: object = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const step = STEPS[event.key];
      if (!step) return;
      event.preventDefault();
      onMove(step);
    },
  };
  return {
    accessible: true,
    accessibilityRole: "adjustable",
    accessibilityLabel: `${label} 순서`,
    tabIndex: 0,
    "aria-valuemin": 1,
    "aria-valuemax": count,
    "aria-valuenow": position,
    accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
    onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) => {
      const step = STEPS[nativeEvent.actionName];
      if (step) onMove(step);
    },
    ...keys,
  } as const;
}

function moveItem<Item>(data: Item[], from: number, to: number): Item[] {
  const item = data[from];
  if (item === undefined || to < 0 || to >= data.length) return data;
  const others = data.filter((_, index) => index !== from);
  return [...others.slice(0, to), item, ...others.slice(to)];
}

type Props<Item> = {
  data: Item[];
  getKey: (item: Item) => string;
  /** Accessible name of the row. */
  getLabel: (item: Item) => string;
  renderItem: (item: Item, isDragged: boolean) => ReactNode;
  /** Gets the whole list in its new order. */
  onOrder: (data: Item[]) => void;
  gap?: number;
  /** The scroll view around the list, which scrolls when a row is dragged to its edge. */
  scroller?: AnimatedRef<Animated.ScrollView>;
};

/** Rows are reordered by dragging or with the arrow keys. */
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
      {...getDragProps()}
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
            position: index + 1,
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
