/*
 * Lays out a label, an optional required mark, the input given as children and a right-aligned
 * count below it.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { RequiredMark } from "@/components/reports/RequiredMark";

/**
 * Give length whenever longest is given, as the count prints both: 3 and 11 become 3/11.
 */
type Props = { label: string; isRequired?: boolean; length?: number; longest?: number; children: ReactNode };

/** One entry of the form, with how much of its room is taken. */
export const Field = ({ label, isRequired = false, length, longest, children }: Props) => (
  <VStack gap={8}>
    <Typo size="sm" weight="medium">
      {label}
      {isRequired && <RequiredMark />}
    </Typo>
    {children}
    {longest !== undefined && (
      <Typo size="xs" fontColor="lineGray3" textAlign="right">
        {`${length}/${longest}`}
      </Typo>
    )}
  </VStack>
);
