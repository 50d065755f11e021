/*
 * Lays out an open invitation as a fixed header, a scrolling card about the story and a fixed
 * button at the bottom. The party record comes in whole and is split up here, so the header and
 * card get just the fields they show, while the report menu and the start hook get the full
 * record.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { PartyBackground } from "@/components/partyChat/PartyInfo";
import { usePartyReportMenu } from "@/components/partyChat/usePartyReportMenu";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { InvitationCard } from "./InvitationCard";
import { InvitationHeader } from "./InvitationHeader";
import { useStartPartyChat } from "./useStartPartyChat";

type Props = { partyChat: PartyChatInfo; serviceDetail?: string };

/**
 * The literal type from as const keeps "hidden" from widening to string, which the style type
 * would refuse.
 */
const styles = { body: { flex: 1, overflow: "hidden" } } as const;

export function Invitation({ partyChat, serviceDetail }: Props) {
  // These repeat the screen's own parameters, so that the redirect target names this same
  // invitation.
  const params = { partyChatId: partyChat._id, serviceDetail };
  const openMenu = usePartyReportMenu(partyChat, {
    serviceDetail: "party_chat_invitation",
    redirectUrl: { screen: "PartyChatInvitationScreen", params },
  });
  const { start, isStarting } = useStartPartyChat(partyChat, serviceDetail);
  const { chatModelId, manager, title, maxMemberCount, currentMemberCount, story } = partyChat;
  return (
    <VStack style={styles.body}>
      <PartyBackground />
      <InvitationHeader
        chatModelId={chatModelId}
        profileImageUrl={manager.profileImageUrl}
        title={title}
        managerNickname={manager.nickname}
        maxMemberCount={maxMemberCount}
        currentMemberCount={currentMemberCount}
        onPressMore={openMenu}
      />
      <InvitationCard story={story} />
      <VStack ph={20} pv={12} bgColor="card">
        <Button fullWidth variant="brand" label="파티챗 시작하기" loading={isStarting} onPress={start} />
      </VStack>
    </VStack>
  );
}
