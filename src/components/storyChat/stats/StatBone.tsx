import { useColors } from "@/components/common/design/hooks/useColors";
import { Skeleton } from "@/components/common/images/Skeleton";
import { BAR_HEIGHT, BAR_WIDTH } from "./sizes";

const SHAPE = { width: BAR_WIDTH, height: BAR_HEIGHT, borderRadius: 9999 };

/** Stands for a bar while the stats are being worked out. */
export function StatBone() {
  const { colors, isDark } = useColors();
  return (
    <Skeleton
      layout={[SHAPE]}
      boneColor={isDark ? colors.secondary : colors.border}
      highlightColor={colors.card}
    />
  );
}
