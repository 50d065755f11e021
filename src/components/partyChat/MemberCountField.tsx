import Users from "lucide-react-native/icons/users";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { PartyChatInfo } from "@/features/partyChat/records";

type Props = Pick<PartyChatInfo, "currentMemberCount" | "maxMemberCount">;

/** How many of a party's places are taken. */
export const MemberCountField = ({ currentMemberCount, maxMemberCount }: Props) => (
  <HStack
    alignItems="center"
    gap={4}
    accessible
    accessibilityLabel={`${maxMemberCount}명 중 ${currentMemberCount}명 참여`}
  >
    <ThemedIcon color="lineGray2" width={12}>
      <Users />
    </ThemedIcon>
    <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
      {`${currentMemberCount}/${maxMemberCount}`}
    </Typo>
  </HStack>
);
