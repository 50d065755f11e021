/*
 * Draws the bordered frame shared by the read-only values. A fixed height centres the content
 * without vertical padding; otherwise content starts at the top with a padding of 10 and can grow.
 */
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";

type Props = { height?: number; minHeight?: number; children: ReactNode };

/** Looks like a field, but takes no typing. */
export const ValueBox = ({ height, minHeight, children }: Props) => (
  <HStack
    alignItems={height === undefined ? "flex-start" : "center"}
    height={height}
    minHeight={minHeight}
    ph={12}
    pv={height === undefined ? 10 : 0}
    bgColor="secondary"
    borderWidth={1}
    borderColor="border"
    borderRadius={8}
  >
    {children}
  </HStack>
);
