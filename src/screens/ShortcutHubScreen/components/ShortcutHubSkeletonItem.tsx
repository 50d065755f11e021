/*
 * Draws a placeholder shaped like a hub card, for use while the real cards load.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

/** The card's margins, borders and paddings. */
const AROUND = 2 * (16 + 1 + 16);

/**
 * The widest bar follows the window, so it fills the card's inner width after a resize or rotation
 * too. For a window 360 wide it measures 360 - 66 = 294; the other bars have fixed widths.
 */
export function ShortcutHubSkeletonItem() {
  const { width } = useWindowFrame();
  return (
    <VStack p={16} gap={8} bgColor="card" borderColor="border" borderRadius={12}>
      <ShimmerSkeleton width={80} height={20} borderRadius={6} />
      <ShimmerSkeleton width={128} height={16} borderRadius={6} />
      <ShimmerSkeleton width={width - AROUND} height={12} borderRadius={6} />
      <ShimmerSkeleton width={96} height={12} borderRadius={6} />
      <HStack mt={20} justifyContent="space-between">
        <ShimmerSkeleton width={64} height={16} borderRadius={6} />
        <ShimmerSkeleton width={40} height={16} borderRadius={6} />
      </HStack>
    </VStack>
  );
}
