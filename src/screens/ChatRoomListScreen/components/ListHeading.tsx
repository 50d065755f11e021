import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

/** Stands above the rows, with what can be done to the whole list. */
export const ListHeading = ({ children }: { children: ReactNode }) => (
  <HStack alignItems="center" justifyContent="space-between" pl={16} pr={8} style={{ minHeight: 48 }}>
    <Typo accessibilityRole="header" size="sm" weight="semibold">
      채팅 목록
    </Typo>
    <HStack alignItems="center">{children}</HStack>
  </HStack>
);
