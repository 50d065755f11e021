import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { StartingSet } from "@/features/content/records";

/** Where a party's story begins. */
export const InvitationStartingSet = ({ startingSet }: { startingSet: Pick<StartingSet, "name"> }) => (
  <VStack gap={8} ph={12} pv={16} borderTopWidth={1} borderTopColor="border">
    <Typo size="md" weight="medium" fontColor="lineGray1">
      시작설정
    </Typo>
    <VStack alignItems="center" ph={12} pv={12} borderRadius={8} bgColor="accent">
      <Typo weight="medium" textAlign="center">
        {startingSet.name}
      </Typo>
    </VStack>
  </VStack>
);
