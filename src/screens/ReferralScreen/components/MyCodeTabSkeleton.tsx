/*
 * Two grey placeholder blocks, hidden from screen readers; their differing heights double as keys.
 */
import { VStack } from "@/components/common/design/stacks/VStack";

export const MyCodeTabSkeleton = () => (
  <VStack gap={48} aria-hidden>
    {[196, 180].map((height) => (
      <VStack key={height} height={height} bgColor="accent" borderRadius={12} />
    ))}
  </VStack>
);
