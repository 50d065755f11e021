import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";

/** What the dialog's main button costs. */
export const PebbitCostBadge = ({ pebbitCost }: { pebbitCost: number }) => (
  <HStack bgColor="accent" borderRadius={12} alignItems="center" justifyContent="center" gap={4} p={12}>
    <PebbitIcon width={24} height={24} />
    <Typo weight="semibold">{`${pebbitCost}개 차감`}</Typo>
  </HStack>
);
