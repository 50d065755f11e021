/*
 * Renders filters as a horizontal row of chips while the parent owns the selection. A press is
 * reported to the parent and scrolls the row, but the highlight changes when currentFilter does. A
 * preselected chip is also brought into view by a delayed effect that succeeds at most once per
 * mount. Both paths end in scrollTo, and a scroll that fails is tried again after the same delay.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { FlatList, View } from "react-native";
import { Chip, type ChipProps } from "@/components/common/design/Chip";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";

/**
 * The name is both the chip's label and its list key, so names must be unique within one list.
 */
type Filter = { name: string };

type FilterItemProps<Item extends Filter> = {
  filter: Item;
  index: number;
  currentFilter?: Item;
  currentFilterChipVariant?: ChipProps["variant"];
  onPressFilter: (filter: Item, index: number) => void;
};

export function FilterItem<Item extends Filter>({
  filter,
  index,
  currentFilter,
  currentFilterChipVariant = "brand",
  onPressFilter,
}: FilterItemProps<Item>) {
  // Compared by reference: an equal copy of a filter is not highlighted, and indexOf in FilterList
  // would not find it either.
  const isCurrent = filter === currentFilter;
  return (
    <Chip
      label={filter.name}
      variant={isCurrent ? currentFilterChipVariant : "outline"}
      aria-pressed={isCurrent}
      onPress={() => onPressFilter(filter, index)}
    />
  );
}

const GAP = 8;
/**
 * Used for the first scroll and for the retry, giving the chips time to be laid out.
 */
const SCROLL_DELAY_MS = 100;

type Props<Item extends Filter> = {
  filters: Item[];
  currentFilter?: Item;
  currentFilterChipVariant?: ChipProps["variant"];
  marginBottom?: number;
  marginTop?: number;
  minHeight?: number;
  onPressFilter: (filter: Item, index: number) => void;
  ph?: number;
  /**
   * When off, the first render includes every chip, which makes scrolling to a far index less
   * likely to fail. When on, FlatList uses its default count.
   */
  enableVirtualization?: boolean;
};

const Separator = () => <View style={{ width: GAP }} />;

/** Row of filter chips that scrolls the selected one towards the centre. */
export function FilterList<Item extends Filter>({
  filters,
  currentFilter,
  currentFilterChipVariant,
  marginBottom = 4,
  marginTop = 0,
  minHeight = 42,
  onPressFilter,
  ph = PADDING_HORIZONTAL,
  enableVirtualization = false,
}: Props<Item>) {
  const { width } = useWindowFrame();
  const list = useRef<FlatList<Item>>(null);
  // A ref, so setting it causes no render. It lasts until unmount, and a parent that wants another
  // automatic scroll has to change the key.
  const hasScrolled = useRef(false);
  // viewOffset leaves room before the chip: with a width of 400 the chip starts about 150 from the
  // left edge, which puts a chip 100 wide in the middle.
  const scrollTo = (index: number) =>
    list.current?.scrollToIndex({ index, viewOffset: width / 2 - 50, animated: true });

  // Reads the latest width without making it a dependency, so a resize does not restart the effect
  // below.
  const scroll = useEffectEvent(scrollTo);
  useEffect(() => {
    // Gives -1 while nothing is selected or the filter is not in the list yet; the effect then
    // waits for either to change.
    const index = currentFilter ? filters.indexOf(currentFilter) : -1;
    if (hasScrolled.current || index < 0) return;
    // The flag is set inside the timer. If the filters change within the delay, the cleanup
    // cancels this scroll and the next run can still schedule one.
    const timer = setTimeout(() => {
      hasScrolled.current = true;
      scroll(index);
    }, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [currentFilter, filters]);

  function press(filter: Item, index: number) {
    onPressFilter(filter, index);
    // The first chip is left out, so pressing it does not move the row.
    if (index > 0) scrollTo(index);
  }

  return (
    <FlatList
      ref={list}
      horizontal
      data={filters}
      keyExtractor={({ name }) => name}
      extraData={currentFilter}
      renderItem={({ item, index }) => (
        <FilterItem
          filter={item}
          index={index}
          currentFilter={currentFilter}
          currentFilterChipVariant={currentFilterChipVariant}
          onPressFilter={press}
        />
      )}
      ItemSeparatorComponent={Separator}
      initialNumToRender={enableVirtualization ? undefined : filters.length}
      showsHorizontalScrollIndicator={false}
      // Not all chips are laid out yet.
      onScrollToIndexFailed={({ index }) => setTimeout(() => scrollTo(index), SCROLL_DELAY_MS)}
      style={{ minHeight, maxHeight: minHeight, marginTop, marginBottom, flexGrow: 0 }}
      contentContainerStyle={{ paddingLeft: ph, paddingRight: ph, alignItems: "center" }}
    />
  );
}
