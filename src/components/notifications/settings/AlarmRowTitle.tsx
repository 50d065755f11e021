/*
 * Lays out the text side of a settings row: the name with an optional icon beside it, and a
 * description below if there is one. It takes up the free width, which pushes a switch or chevron
 * to the row's end.
 */
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

export type AlarmRowTitleProps = { name: string; description?: string; icon?: ReactNode };

export const AlarmRowTitle = ({ name, description, icon }: AlarmRowTitleProps) => (
  <VStack flex={1} gap={8}>
    <HStack alignItems="center" gap={8}>
      <Typo size="base" weight="medium">
        {name}
      </Typo>
      {icon}
    </HStack>
    {description ? (
      <Typo size="sm" leading="paragraph" weight="medium" fontColor="lineGray2">
        {description}
      </Typo>
    ) : null}
  </VStack>
);
