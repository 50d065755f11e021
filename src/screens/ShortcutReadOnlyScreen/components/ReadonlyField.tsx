/*
 * Stacks a field label over whatever value box is passed as children, with a gap of 8.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ShortcutFieldLabel } from "@/components/shortcuts/ShortcutFormParts";

export const ReadonlyField = ({ label, children }: { label: string; children: ReactNode }) => (
  <VStack gap={8}>
    <ShortcutFieldLabel label={label} />
    {children}
  </VStack>
);
