/*
 * Draws a title with an optional count on the left, and a button on the right that names the
 * current sort. It holds no state: pressing the button asks the parent to choose, and the new
 * choice comes back as `currentSort`.
 */
import ArrowDownUp from "lucide-react-native/icons/arrow-down-up";
import type { StackProps } from "@/components/common/design/stacks/createStack";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { formatNumberWithCommas } from "@/lib/formatNumber";

export type SortOption = { name: string; value: string };

type Props = Omit<StackProps, "children"> & {
  title: string;
  /**
   * Zero is shown as a count; only undefined hides it.
   */
  totalCount?: number;
  currentSort?: SortOption;
  onPressSelectSort: () => void;
};

/** The header of a sortable list. */
export function SortView({ title, totalCount, currentSort, onPressSelectSort, ...row }: Props) {
  // `row` comes last, so callers can change the alignment as well as the spacing. Without a sort
  // the button's label is just "정렬"; with one, the name follows after a space.
  return (
    <HStack justifyContent="space-between" alignItems="center" {...row}>
      <HStack gap={8}>
        <Typo leading="none" weight="semibold">
          {title}
        </Typo>
        {totalCount !== undefined && (
          <Typo leading="none" weight="semibold" fontColor="lineGray2">
            {`${formatNumberWithCommas(totalCount)}건`}
          </Typo>
        )}
      </HStack>
      <HStack.Pressable
        accessibilityRole="button"
        accessibilityLabel={["정렬", currentSort?.name].filter(Boolean).join(" ")}
        hitSlop={12}
        gap={4}
        alignItems="center"
        onPress={onPressSelectSort}
      >
        <Typo size="sm" leading="none" weight="medium" fontColor="lineGray1">
          {currentSort?.name}
        </Typo>
        <ThemedIcon width={16} color="lineGray1">
          <ArrowDownUp />
        </ThemedIcon>
      </HStack.Pressable>
    </HStack>
  );
}
