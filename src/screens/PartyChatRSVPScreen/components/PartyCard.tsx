import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MemberCountField, NicknameField, ProfileImageField } from "@/components/partyChat/PartyInfo";
import type { PartyChatInfo } from "@/features/partyChat/records";

/** A new party and its host. */
export const PartyCard = ({
  title,
  manager,
  chatModelId,
  currentMemberCount,
  maxMemberCount,
}: PartyChatInfo) => (
  <VStack alignItems="center" gap={12} ph={20} pv={20} borderRadius={12} borderColor="border" bgColor="card">
    <VStack alignSelf="stretch" pb={16} mb={4} borderBottomWidth={1} borderBottomColor="border">
      <Typo size="lg" weight="semibold" textAlign="center">
        {title}
      </Typo>
    </VStack>
    <ProfileImageField imageUrl={manager.profileImageUrl} chatModelId={chatModelId} />
    <NicknameField nickname={manager.nickname} />
    {manager.description ? (
      <Typo size="sm" leading="none" fontColor="lineGray2" textAlign="center">
        {manager.description}
      </Typo>
    ) : null}
    <MemberCountField currentMemberCount={currentMemberCount} maxMemberCount={maxMemberCount} />
  </VStack>
);
