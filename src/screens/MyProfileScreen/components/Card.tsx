/*
 * Frames its children in a bordered panel whose hidden overflow clips them to the rounded corners.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";

export const Card = ({ children }: { children: ReactNode }) => (
  <VStack bgColor="card" borderRadius={12} borderWidth={1} borderColor="border" overflow="hidden">
    {children}
  </VStack>
);
