/*
 * Draws the heading of a list of endings, with its count on the left and the sort button on the
 * right. It holds no sort state: the parent passes the current label, and changes it in answer to
 * `onPressSortOrder`.
 */
import ArrowDownUp from "lucide-react-native/icons/arrow-down-up";
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { LoadingText } from "@/components/common/visuals/ShimmerSkeleton";
import type { EpilogueOrder } from "@/features/collectedEndings/records";

/**
 * A `totalCount` of 0 is shown as "0"; only a missing one leaves `LoadingText` without text.
 */
type Props = {
  title: string;
  /** Undefined while loading. */
  totalCount?: number;
  sortLabel: string;
  onPressSortOrder: () => void;
  /**
   * False removes the whole right side, so `children` disappear along with the sort button.
   */
  showControls?: boolean;
  /** Further controls after the sort button. */
  children?: ReactNode;
};

/** The title, size and sort order of a list of endings. */
export const EndingListHeader = ({
  title,
  totalCount,
  sortLabel,
  onPressSortOrder,
  showControls = true,
  children,
}: Props) => (
  <HStack justifyContent="space-between" alignItems="center" minHeight={24}>
    <HStack gap={6} accessibilityRole="header">
      <Typo leading="none" weight="semibold">
        {title}
      </Typo>
      <LoadingText leading="none" weight="semibold" fontColor="lineGray1" barWidth={20}>
        {totalCount?.toString()}
      </LoadingText>
    </HStack>
    {showControls && (
      <HStack gap={16} alignItems="center">
        <HStack.Pressable
          accessibilityRole="button"
          accessibilityLabel={`정렬 ${sortLabel}`}
          hitSlop={12}
          gap={4}
          alignItems="center"
          onPress={onPressSortOrder}
        >
          <Typo size="sm" leading="none" weight="medium" fontColor="lineGray1">
            {sortLabel}
          </Typo>
          <ThemedIcon width={16} color="lineGray1">
            <ArrowDownUp />
          </ThemedIcon>
        </HStack.Pressable>
        {children}
      </HStack>
    )}
  </HStack>
);

/**
 * `name` is the text for the user, `value` the order it stands for. The list below is typed as a
 * pair, so its first entry is known to exist without a check.
 */
export type EpilogueSort = { name: string; value: EpilogueOrder };

/** The first is the default. */
export const EPILOGUE_SORTS: [EpilogueSort, EpilogueSort] = [
  { name: "최신순", value: "newest" },
  { name: "오래된순", value: "oldest" },
];
