/*
 * Bordered card that stacks a bold heading and its children with a uniform gap, using theme tokens
 * for its colours.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

export const Panel = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap={12} p={16} borderRadius={12} borderWidth={1} borderColor="border" bgColor="card">
    <Typo role="heading" weight="bold">
      {title}
    </Typo>
    {children}
  </VStack>
);
