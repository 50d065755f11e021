/*
 * Stands in for the alarm list while it loads, with seven shimmering rows.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

const ROWS = [0, 1, 2, 3, 4, 5, 6];

/**
 * Padding, gap and icon size match AlarmItem, which limits the jump when real rows appear.
 * aria-busy tells assistive technology that content is loading.
 */
export const AlarmListSkeleton = () => (
  <VStack aria-busy>
    {ROWS.map((row) => (
      <HStack key={row} gap={12} ph={20} pv={14}>
        <ShimmerSkeleton width={24} height={24} />
        <VStack gap={8}>
          <ShimmerSkeleton width={48} height={10} />
          <ShimmerSkeleton width={200} height={14} />
          <ShimmerSkeleton width={260} height={12} />
        </VStack>
      </HStack>
    ))}
  </VStack>
);
