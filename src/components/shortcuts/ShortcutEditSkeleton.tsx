/*
 * Draws three pairs of label and field as a placeholder, sized from the window. A width of 400
 * gives fields of 360 and labels of 108.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";

/**
 * Serves as the side padding and is taken off the width twice, so the fields fit exactly.
 */
const MARGIN = 20;
/**
 * One entry for each field, from top to bottom.
 */
const FIELD_HEIGHTS = [44, 44, 120];

/** Stands for the three texts of a shortcut. */
export function ShortcutEditSkeleton() {
  const width = useWindowFrame().width - 2 * MARGIN;
  return (
    <VStack ph={MARGIN} pv={20} gap={24} testID="shortcut-skeleton">
      {FIELD_HEIGHTS.map((height, index) => (
        <VStack key={index} gap={8}>
          <ShimmerSkeleton width={width * 0.3} height={16} borderRadius={4} />
          <ShimmerSkeleton width={width} height={height} borderRadius={8} />
        </VStack>
      ))}
    </VStack>
  );
}
