/*
 * Draws grey placeholder rows, announced as loading to screen readers, in place of a list.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

/**
 * The numbers serve only as React keys; the array's length sets how many rows appear.
 */
const ROWS = [1, 2, 3];

export const ShortcutPanelSkeleton = () => (
  <VStack gap={20} ph={16} pv={14} aria-busy accessibilityLabel="불러오는 중">
    {ROWS.map((row) => (
      <VStack key={row} gap={6}>
        <ShimmerSkeleton width={140} height={16} borderRadius={4} />
        <ShimmerSkeleton width={220} height={12} borderRadius={4} />
      </VStack>
    ))}
  </VStack>
);
