/*
 * Lays out the row above the results, with the total on the left and the sort button on the right,
 * whatever state the list is in.
 */
import { View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import type { HubShortcutSort } from "@/features/shortcuts/api/getHubShortcutCommands";
import { ShortcutHubSortButton } from "./ShortcutHubSortButton";

type Props = {
  /** Missing until the list is there. */
  totalCount?: number;
  isLoading: boolean;
  sort: HubShortcutSort;
  onChangeSort: (sort: HubShortcutSort) => void;
};

/**
 * The test is for undefined, not falsiness, so a total of 0 is still printed. Without a total, the
 * View stays even when it is empty, which keeps the sort button pushed to the right edge.
 */
export const HubCountRow = ({ totalCount, isLoading, sort, onChangeSort }: Props) => (
  <HStack alignItems="center" justifyContent="space-between" ph={16} pv={12}>
    {totalCount === undefined ? (
      <View>{isLoading && <ShimmerSkeleton width={96} height={16} borderRadius={6} />}</View>
    ) : (
      <Typo size="sm">
        {"단축어 "}
        <Typo size="sm" weight="semibold" fontColor="blue">
          {totalCount}
        </Typo>
        개
      </Typo>
    )}
    <ShortcutHubSortButton sort={sort} onChange={onChangeSort} />
  </HStack>
);
