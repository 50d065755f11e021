import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";

/** The grey box in which a tab's first part stands. */
export const ReferralCard = ({ children, gap = 16 }: { children: ReactNode; gap?: number }) => (
  <VStack bgColor="muted" borderRadius={12} ph={20} pv={24} gap={gap} alignItems="center">
    {children}
  </VStack>
);
