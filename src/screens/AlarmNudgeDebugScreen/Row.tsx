/*
 * Lays out a label on the left and its value on the right, with an optional smaller note under the
 * value.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";

type RowProps = { label: string; value: string; note?: string; color?: ColorToken };

/**
 * An empty note counts as missing, so a formatter's empty result leaves no blank line. The color
 * affects the value alone.
 */
export const Row = ({ label, value, note, color = "foreground" }: RowProps) => (
  <HStack justifyContent="space-between" alignItems="flex-start" gap={12}>
    <Typo size="sm" fontColor="mutedForeground">
      {label}
    </Typo>
    <VStack alignItems="flex-end">
      <Typo size="sm" fontColor={color}>
        {value}
      </Typo>
      {note ? (
        <Typo size="xs" fontColor="lineGray2">
          {note}
        </Typo>
      ) : null}
    </VStack>
  </HStack>
);
