/*
 * Loads the party named in the route and, once it is there, shows its card under a headline and
 * above two buttons. The screen component owns the query and its failure state, OpenedParty lays
 * out the result, and useOpenedParty holds what the buttons do. The funnelId is merely carried
 * along, from this route's parameters to those of PartyChatScreen.
 */
import Link from "lucide-react-native/icons/link";
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CloseButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { MemberCountField, NicknameField, ProfileImageField } from "@/components/partyChat/PartyInfo";
import { getPartyChatEnteredValidation } from "@/features/partyChat/api";
import { useGetPartyChat } from "@/features/partyChat/queries";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { useSharePartyChat } from "@/features/partyChat/useSharePartyChat";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Actions of the host: share the link or enter the room. */
function useOpenedParty(partyChat: PartyChatInfo, funnelId?: string) {
  const partyChatId = partyChat._id;
  const navigation = useRootNavigation();
  const { shareLink, isFetchingLink } = useSharePartyChat(partyChat);
  const { handleErrorWithToast } = useApiErrorHandler();
  // Covers the entry request alone; the progress of sharing comes from useSharePartyChat as
  // isFetchingLink.
  const [isEntering, setEntering] = useState(false);

  // Both actions log through this, so their events carry the same party id and differ in name
  // alone.
  const log = (event: string) =>
    Analytics.logEvent(event, {
      feature_name: "party_chat",
      partychat_id: partyChatId,
      service_detail: "tavio",
    });

  // The click is logged before the request starts, so an attempt that fails is counted too.
  async function enterRoom() {
    log("click_partychat_creation_enter_lobby_btn");
    setEntering(true);
    try {
      // PartyChatScreen is opened by a userPartyChatId, which this request returns; the
      // partyChatId known here would not do.
      const { userPartyChatId } = await getPartyChatEnteredValidation({ partyChatId });
      // replace takes this screen off the stack, so going back from the room does not lead here
      // again. Without a userPartyChatId the host stays where they are.
      if (userPartyChatId) navigation.replace("PartyChatScreen", { funnelId, userPartyChatId });
    } catch (error) {
      handleErrorWithToast(error);
    }
    // The catch ends the error, so this line is reached after a failure too and the button can be
    // pressed again.
    setEntering(false);
  }
  return {
    // The inner call reaches the function from useSharePartyChat. A method's name is not in scope
    // inside its own body, so this does not call itself.
    shareLink() {
      log("click_partychat_creation_link_btn");
      shareLink();
    },
    isSharing: isFetchingLink,
    // Drops the promise to give the button a plain handler; a failed request has already been
    // dealt with inside enterRoom.
    enterRoom: () => void enterRoom(),
    isEntering,
  };
}

/**
 * An empty or absent description renders null rather than an empty text, which would still take up
 * a gap of 12.
 */
const PartyCard = ({ title, manager, chatModelId, currentMemberCount, maxMemberCount }: PartyChatInfo) => (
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

type Props = { partyChat: PartyChatInfo; funnelId?: string };

/**
 * flexGrow stretches short content to the height of the scroll view, so that centring has room to
 * work; longer content scrolls.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", gap: 32, paddingHorizontal: 20, paddingVertical: 20 },
});

/**
 * Needs a loaded party, because the hook reads its _id at once. The screen therefore mounts this
 * after the query has delivered.
 */
function OpenedParty({ partyChat, funnelId }: Props) {
  const { shareLink, isSharing, enterRoom, isEntering } = useOpenedParty(partyChat, funnelId);
  return (
    <>
      <ScrollView
        style={styles.list}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <VStack alignItems="center" gap={12}>
          <VStack alignItems="center">
            <Typo size="xl" weight="bold" fontColor="violet" textAlign="center">
              {partyChat.story.name}
            </Typo>
            <Typo size="xl" weight="bold" textAlign="center" role="heading">
              파티챗이 열렸어요!
            </Typo>
          </VStack>
          <Typo fontColor="lineGray2" textAlign="center">
            {"초대 링크를 공유하고, 친구들과 함께\n파티챗을 시작해 보세요!"}
          </Typo>
        </VStack>
        <PartyCard {...partyChat} />
      </ScrollView>
      <VStack gap={8} ph={20} pv={12}>
        <Button
          fullWidth
          variant="secondary"
          label="초대 링크 복사"
          leftIcon={Link}
          loading={isSharing}
          onPress={shareLink}
        />
        <Button fullWidth variant="brand" label="채팅방 입장하기" loading={isEntering} onPress={enterRoom} />
      </VStack>
    </>
  );
}

/** Confirms that the party was created. */
export default function PartyChatRSVPScreen() {
  const { partyChatId, funnelId } = useRootRoute<"PartyChatRSVPScreen">().params;
  const navigation = useRootNavigation();
  const { partyChat, isError, refetch } = useGetPartyChat(partyChatId);
  // A party at hand stays on show even if isError is set; the failure view appears only when there
  // is none. Until either arrives, the top bar with its close button stands alone, so the user can
  // leave.
  return (
    <ScreenLayout>
      <TopNavigation RightElement={<CloseButton onPress={navigation.goBack} />} />
      {partyChat && <OpenedParty partyChat={partyChat} funnelId={funnelId} />}
      {!partyChat && isError && (
        <ListFailure title="파티챗을 불러오지 못했어요" onRetry={() => void refetch()} />
      )}
    </ScreenLayout>
  );
}
