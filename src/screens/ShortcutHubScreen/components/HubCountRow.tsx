import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import type { HubShortcutSort } from "@/features/shortcuts/api/getHubShortcutCommands";
import { ShortcutHubSortButton } from "./ShortcutHubSortButton";

type Props = {
  /** Missing while the list loads for the first time. */
  totalCount?: number;
  sort: HubShortcutSort;
  onChangeSort: (sort: HubShortcutSort) => void;
};

export const HubCountRow = ({ totalCount, sort, onChangeSort }: Props) => (
  <HStack alignItems="center" justifyContent="space-between" ph={16} pv={12}>
    {totalCount === undefined ? (
      <ShimmerSkeleton width={96} height={16} borderRadius={6} />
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
