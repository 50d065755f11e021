/*
 * Passes two stat maps to getStatChanges and stacks one row per change it returns, all with the
 * same arrow type.
 */
import type { DoubleColorArrowType } from "@/components/arpg/frames/DoubleColorArrow";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { ARPGStatMap } from "@/features/arpg/records/history";
import { getStatChanges } from "@/features/arpg/rules";
import { ARPGStatUpdateItem } from "./ARPGStatUpdateItem";

type Props = { beforeStat?: ARPGStatMap; afterStat?: ARPGStatMap; type: DoubleColorArrowType };

/**
 * statKey keys the rows, so it must not repeat; an empty result leaves an empty stack.
 */
export const StatUpdateList = ({ beforeStat, afterStat, type }: Props) => (
  <VStack gap={8}>
    {getStatChanges(beforeStat, afterStat).map(({ statKey, statName, beforeValue, afterValue }) => (
      <ARPGStatUpdateItem key={statKey} {...{ statName, beforeValue, afterValue, type }} />
    ))}
  </VStack>
);
