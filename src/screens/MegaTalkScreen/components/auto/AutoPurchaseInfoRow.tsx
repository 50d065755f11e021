/*
 * Draws one label and value pair of the plan card.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

/**
 * A fixed width lines up the values of stacked rows; long values wrap in the remaining space.
 */
const LABEL_WIDTH = 56;

export const AutoPurchaseInfoRow = ({ label, value }: { label: string; value: string }) => (
  <HStack alignItems="flex-start" gap={12}>
    <Typo size="sm" leading="paragraph" fontColor="mutedForeground" style={{ width: LABEL_WIDTH }}>
      {label}
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray1" flex={1}>
      {value}
    </Typo>
  </HStack>
);
