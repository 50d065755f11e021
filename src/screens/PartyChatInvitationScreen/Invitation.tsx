/*
 * Shows a party that can be joined and runs the press that joins it. Invitation lays out the
 * header, the story card and the start button, and hands the press to useStartPartyChat. That hook
 * passes through the session gate, logs the press and runs a series of checks that lead to a
 * navigation, a toast or a silent stop. Member count and status come from the party passed in,
 * while kicked and entered are asked for on each attempt.
 */
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import {
  MemberCountField,
  NicknameField,
  PartyBackground,
  ProfileImageField,
} from "@/components/partyChat/PartyInfo";
import { usePartyReportMenu } from "@/components/partyChat/partyChatActions";
import { getPartyStoryProperties } from "@/components/partyChat/partyChatEvents";
import { useGetStory } from "@/features/content/storyQueries";
import { getPartyChatEnteredValidation } from "@/features/partyChat/api";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { useCheckPartyChatSanction } from "@/features/partyChat/useCheckPartyChatSanction";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { InvitationCard } from "./InvitationCard";

/** Enters the party, or opens the profile form first. */
function useStartPartyChat(partyChat: PartyChatInfo, serviceDetail?: string) {
  const { _id: partyChatId, chatModel, currentMemberCount, maxMemberCount, status } = partyChat;
  const navigation = useRootNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const checkSanction = useCheckPartyChatSanction();
  // May still be undefined when the button is pressed. It only adds story properties to the
  // analytics event, so starting doesn't wait for it.
  const { character: story } = useGetStory({ storyId: partyChat.story._id });
  // Points back to this same invitation, so the params must match what the screen reads from its
  // route.
  const { gateAction } = useGateAction({
    defaultRedirectUrl: { screen: "PartyChatInvitationScreen", params: { partyChatId, serviceDetail } },
  });
  const [isStarting, setStarting] = useState(false);

  // The order of the tests decides the outcome. A kicked user is refused first, and a member
  // returns to the chat before status and size are looked at: in a party with 4 of 4 places taken,
  // a member still gets in while a newcomer gets the limit toast. Only someone who passes all the
  // tests reaches the profile form.
  async function enter() {
    // A truthy result ends the attempt before the server is asked about membership.
    if (await checkSanction()) return;
    const { hasBeenKicked, hasEntered, userPartyChatId } = await getPartyChatEnteredValidation({
      partyChatId,
    });
    // The user has left the screen.
    if (!navigation.isFocused()) return;
    if (hasBeenKicked) toast({ title: "내보내기를 당한 채팅방에는 입장이 불가능해요" });
    else if (hasEntered && userPartyChatId)
      navigation.navigate("PartyChatScreen", { funnelId: "undefined", userPartyChatId });
    else if (status === "playing") toast({ title: "이미 시작된 파티챗은 입장이 불가능해요" });
    else if (maxMemberCount === currentMemberCount)
      toast({ title: "최대 인원을 초과한 파티챗은 입장이 불가능해요" });
    else navigation.navigate("PartyChatUserFormScreen", { partyChatId });
  }
  const start = gateAction(async () => {
    // Logged before the checks run, so the event counts attempts, including those that end in a
    // toast.
    Analytics.logEvent("click_partychat_invitation_start_btn", {
      ...(story && getPartyStoryProperties(story)),
      feature_name: "party_chat",
      partychat_chat_mode: chatModel,
      partychat_id: partyChatId,
      partychat_max_participants: maxMemberCount,
      service_detail: "tavio",
    });
    setStarting(true);
    // A failure is handled here and the chain goes on, so the next line runs and the button stops
    // loading.
    await enter().catch(handleErrorWithToast);
    setStarting(false);
  });
  return { start: () => void start(), isStarting };
}

type InvitationHeaderProps = Pick<
  PartyChatInfo,
  "chatModelId" | "title" | "maxMemberCount" | "currentMemberCount"
> & {
  profileImageUrl: string;
  managerNickname: string;
  onPressMore: () => void;
};

/**
 * React Native doesn't shrink items by default; this lets a long title wrap within the row instead
 * of pushing the menu icon out.
 */
const headerStyles = { shrinking: { flexShrink: 1 } } as const;

const InvitationHeader = ({
  chatModelId,
  profileImageUrl,
  title,
  managerNickname,
  maxMemberCount,
  currentMemberCount,
  onPressMore,
}: InvitationHeaderProps) => (
  <HStack alignItems="center" gap={12} ph={20} pv={12} bgColor="card">
    <ProfileImageField imageUrl={profileImageUrl} chatModelId={chatModelId} />
    <VStack flex={1} gap={8}>
      <HStack alignItems="flex-start" justifyContent="space-between" gap={8}>
        <Typo weight="semibold" numberOfLines={2} style={headerStyles.shrinking}>
          {title}
        </Typo>
        <ThemedIcon.Pressable
          color="lineGray3"
          width={24}
          hitSlop={hitSlop.small}
          accessibilityRole="button"
          accessibilityLabel="더보기"
          onPress={onPressMore}
        >
          <EllipsisVertical />
        </ThemedIcon.Pressable>
      </HStack>
      <HStack alignItems="center" justifyContent="space-between" gap={8}>
        <NicknameField nickname={managerNickname} size="sm" />
        <MemberCountField currentMemberCount={currentMemberCount} maxMemberCount={maxMemberCount} />
      </HStack>
    </VStack>
  </HStack>
);

type InvitationProps = { partyChat: PartyChatInfo; serviceDetail?: string };

/**
 * Clips whatever the children, such as the background, would draw outside the body.
 */
const styles = { body: { flex: 1, overflow: "hidden" } } as const;

export function Invitation({ partyChat, serviceDetail }: InvitationProps) {
  const params = { partyChatId: partyChat._id, serviceDetail };
  // The menu gets a fixed service detail of its own; the one from the route travels only in the
  // redirect params.
  const openMenu = usePartyReportMenu(partyChat, {
    serviceDetail: "party_chat_invitation",
    redirectUrl: { screen: "PartyChatInvitationScreen", params },
  });
  const { start, isStarting } = useStartPartyChat(partyChat, serviceDetail);
  const { chatModelId, manager, title, maxMemberCount, currentMemberCount, story } = partyChat;
  // The background comes first so that the header, card and button are painted over it where they
  // overlap.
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
