/*
 * Draws shimmering placeholders in the shape of the category menu and the chip grid.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

/**
 * Five labels, each 14 high with a gap of 34, repeat every 48, which is the height of a menu tab.
 */
const KINDS = [0, 1, 2, 3, 4];
/**
 * Placeholder widths; repeated values are why the index is the key.
 */
const KEYWORDS = [56, 72, 48, 64, 80, 56, 64, 48, 72];

/** The keywords' places, until they are known. */
export const ContentPreferenceSkeleton = () => (
  <HStack flex={1} aria-busy>
    <VStack width={92} gap={34} ph={16} pv={17}>
      {KINDS.map((kind) => (
        <ShimmerSkeleton key={kind} width={44} height={14} />
      ))}
    </VStack>
    <HStack flex={1} flexWrap="wrap" alignContent="flex-start" gap={8} p={16}>
      {KEYWORDS.map((width, index) => (
        <ShimmerSkeleton key={index} width={width} height={32} borderRadius={16} />
      ))}
    </HStack>
  </HStack>
);
