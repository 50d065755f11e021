/*
 * Draws one filter as a chip and reports a press with the filter and its index. It keeps no
 * selection of its own; the caller passes the current filter in.
 */
import { Chip, type ChipProps } from "@/components/common/design/Chip";

export type Filter = { name: string };

type Props<Item extends Filter> = {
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
}: Props<Item>) {
  // A reference check, so currentFilter must be the same object as the entry in the list.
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
