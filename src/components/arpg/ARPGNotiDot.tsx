/*
 * Draws an 8-point dot placed absolutely within its parent. By default half of it sticks out past
 * the parent's right edge.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";

export function ARPGNotiDot({ top = 0, right = -4 }: { top?: number; right?: number }) {
  const { colors } = useColors();
  return (
    <VStack
      style={{
        position: "absolute",
        top,
        right,
        width: 8,
        height: 8,
        borderRadius: 4,
        backgroundColor: colors.brandStroke,
      }}
    />
  );
}
