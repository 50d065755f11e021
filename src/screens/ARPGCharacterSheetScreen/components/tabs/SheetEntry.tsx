/*
 * Lays out one bordered row of a sheet: an icon, then a name with its badge above a description,
 * then a kind at the far right. The middle column takes up the free width, which pushes the kind
 * to the edge and makes long descriptions wrap.
 */
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  icon?: ReactNode;
  name: string;
  /** Shown after the name. */
  badge?: ReactNode;
  description: string;
  /** Shown at the right. */
  kind?: ReactNode;
};

export const SheetEntry = ({ icon, name, badge, description, kind }: Props) => (
  <HStack alignItems="center" gap={12} p={16} borderRadius={12} borderColor="border" bgColor="popover">
    {icon}
    <VStack flex={1} gap={4}>
      <HStack alignItems="center" flexWrap="wrap" gap={4}>
        <Typo weight="semibold">{name}</Typo>
        {badge}
      </HStack>
      <Typo size="xs" weight="medium" fontColor="lineGray1">
        {description}
      </Typo>
    </VStack>
    {kind}
  </HStack>
);
