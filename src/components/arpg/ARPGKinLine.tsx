/*
 * Shows two names on one line, separated by a dot and each followed by its mark. The line wraps
 * when space runs out.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ARPGCardClass } from "@/features/arpg/records/game";
import { ARPGMarkIcon } from "./icons/ARPGMarkIcon";

/** A character's brood and class. */
export function ARPGKinLine({
  brood,
  classCategory,
}: {
  /**
   * Both props have the same type, so the compiler won't notice if they are swapped; the names and
   * marks would simply trade places.
   */
  brood: ARPGCardClass;
  classCategory: ARPGCardClass;
}) {
  const { colors } = useColors();
  return (
    <HStack alignItems="center" flexWrap="wrap" gap={4}>
      <Typo size="xs" weight="medium">
        {brood.name}
      </Typo>
      <ARPGMarkIcon kind="brood" isHidden={brood.isHidden} color={colors.primary} />
      <Typo size="xs" weight="medium">
        •
      </Typo>
      <Typo size="xs" weight="medium">
        {classCategory.name}
      </Typo>
      <ARPGMarkIcon kind="class" isHidden={classCategory.isHidden} color={colors.primary} />
    </HStack>
  );
}
