/*
 * Draws four stacked shimmer bars as a loading placeholder. Each bar is the window width minus 40,
 * which leaves the 20 of padding on either side.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

const ROWS = 4;

export function ShortcutListSkeleton() {
  const { width } = useWindowFrame();
  return (
    <VStack ph={20} pv={12} gap={8}>
      {Array.from({ length: ROWS }, (_, index) => (
        <ShimmerSkeleton key={index} width={width - 40} height={48} borderRadius={12} />
      ))}
    </VStack>
  );
}
