/*
 * Draws grey placeholder rows for a list of announcements, each with a badge, a date and a title
 * bar. The index can serve as key because rows hold no state and never change order.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

export const AnnouncementSkeleton = ({ rows }: { rows: number }) => (
  <VStack aria-busy>
    {Array.from({ length: rows }, (_, row) => (
      <VStack key={row} gap={14} ph={20} pv={18}>
        <HStack justifyContent="space-between">
          <ShimmerSkeleton width={40} height={18} />
          <ShimmerSkeleton width={110} height={14} />
        </HStack>
        <ShimmerSkeleton width={220} height={16} />
      </VStack>
    ))}
  </VStack>
);
