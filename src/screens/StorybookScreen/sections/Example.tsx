import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Props = { title: string; column?: boolean; children: ReactNode };

export const Example = ({ title, column, children }: Props) => (
  <VStack gap={8}>
    <Typo size="xs" fontColor="mutedForeground" leading="none">
      {title}
    </Typo>
    {column ? (
      <VStack gap={12}>{children}</VStack>
    ) : (
      <HStack gap={8} flexWrap="wrap" alignItems="center">
        {children}
      </HStack>
    )}
  </VStack>
);
