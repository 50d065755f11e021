/*
 * Shows the settings of one party chat: its story with invite link and chat model, its members and
 * the display settings. The screen component reads both ids from the route, loads the party and
 * the user's membership, and picks between a blocked notice, the settings, a retry view and a
 * loading view. Settings mounts once the party exists, so the code below it reads the party
 * without null checks. It creates one log object and shares it with Members and ViewSettings,
 * which keeps impressions and their clicks on the same trackers.
 */
import Link from "lucide-react-native/icons/link";
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { ChatRoomSettingTitle } from "@/components/chat/ChatRoomSettingRows";
import { Button } from "@/components/common/design/Button";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useToast } from "@/components/common/popups/useToast";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { ProfileImageField } from "@/components/partyChat/PartyInfo";
import { useGetChatModelV3 } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { usePatchPartyChats } from "@/features/partyChat/mutations";
import { getBlockedText, useGetPartyChatCharacterInfo } from "@/features/partyChat/PartyChatDataProvider";
import { useGetPartyChat, useGetPartyChatSettings, useGetUserPartyChat } from "@/features/partyChat/queries";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { useSharePartyChat } from "@/features/partyChat/useSharePartyChat";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { isTransientError } from "@/services/http/errors";
import { getProfileImageUrl } from "@/services/links/imageUrls";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { Members } from "./Members";
import { useLogPartyChatSettingImpression } from "./partyChatSettingEvents";
import { ViewSettings } from "./ViewSettings";

type PartyChatStoryProfileProps = {
  imageUrl: string;
  title: string;
  creatorName: string;
  isCertified: boolean;
  /** Below the invite button. */
  modelSelectElement: ReactNode;
  /**
   * Drives the button's loading state while the invite link is being fetched.
   */
  isFetchingLink: boolean;
  onPressShareLink: () => void;
};

/**
 * Lets the text column fill the width beside the picture, so that a long title is cut to one line
 * within it.
 */
const styles = StyleSheet.create({ text: { flex: 1 } });

/** The party's story, with invite link and chat model. */
const PartyChatStoryProfile = ({
  imageUrl,
  title,
  creatorName,
  isCertified,
  modelSelectElement,
  isFetchingLink,
  onPressShareLink,
}: PartyChatStoryProfileProps) => (
  <VStack gap={16} ph={20} pv={16}>
    <HStack alignItems="center" gap={12}>
      <ProfileImageField imageUrl={imageUrl} />
      <VStack gap={8} style={styles.text}>
        <Typo size="lg" weight="semibold" numberOfLines={1}>
          {title}
        </Typo>
        <CreatorInfo type="text" name={creatorName} isCertified={isCertified} showAddressIcon={false} />
      </VStack>
    </HStack>
    <Button
      label="초대 링크 복사"
      leftIcon={Link}
      fullWidth
      loading={isFetchingLink}
      onPress={onPressShareLink}
    />
    {modelSelectElement}
  </VStack>
);

/**
 * The caller decides who is the manager; the select just turns that flag into its disabled state.
 */
type ModelSelectProps = { partyChat: PartyChatInfo; isManager: boolean };

/** Only the host can change the chat model. */
function ModelSelect({ partyChat: { _id: partyChatId, chatModelId }, isManager }: ModelSelectProps) {
  const toast = useToast();
  const [isOpen, setIsOpen] = useState(false);
  // The list is limited to models offered for party chats through the service type.
  const { models } = useGetChatModelV3(ModelServiceType.PARTY_CHAT);
  // While a change is being saved, the select shows the requested model from variables. With "a"
  // saved and "b" chosen it shows "b" until the request ends, then whatever the party holds; after
  // a failure that is "a" again. The select is also disabled meanwhile, so a second change can't
  // start before the first has ended.
  const { mutate, isPending, variables } = usePatchPartyChats();
  return (
    <ChatModelSelectBottomSheet
      width="100%"
      availableModels={models}
      currentModelId={(isPending && variables.chatModelId) || chatModelId}
      disabled={!isManager || isPending}
      isModelSelectBottomSheetVisible={isOpen}
      setIsModelSelectBottomSheetVisible={setIsOpen}
      onPressModel={({ _id }) => {
        // Choosing the model the party already has sends no request and shows no toast.
        if (_id === chatModelId) return;
        // Passed to this one mutate call, so the toast appears after the server accepts the change
        // and not at the press.
        const onSuccess = () => toast({ title: "대화 모드가 변경됐어요" });
        mutate({ partyChatId, chatModelId: _id }, { onSuccess });
      }}
    />
  );
}

/**
 * Needs a loaded party. Everything that depends on the party's fields is derived here and passed
 * down, including whether the user is the host, found by comparing the manager's user id with the
 * user's own.
 */
function Settings({ partyChat, userPartyChatId }: { partyChat: PartyChatInfo; userPartyChatId: string }) {
  const { _id: partyChatId, manager, status, story } = partyChat;
  const { shareLink, isFetchingLink } = useSharePartyChat(partyChat);
  // May be undefined until the settings arrive, hence the optional chains below and the
  // comparisons with true that turn a missing value into false.
  const settings = useGetPartyChatSettings();
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  // Talk counts as enabled whenever the party isn't playing, whatever the settings say. While
  // playing it follows sendEnabled, so missing settings give false. The character info hook is
  // called inside the argument, which is fine because it runs on every render.
  const log = useLogPartyChatSettingImpression({
    characterLoggingProperties: useGetPartyChatCharacterInfo(story._id),
    isUserTalkEnabled: status !== "playing" || settings?.userTalk.sendEnabled === true,
    isUserTalkViewEnabled: settings?.userTalk.viewEnabled === true,
    partyChatId,
  });
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: 24 }}>
      <PartyChatStoryProfile
        imageUrl={getProfileImageUrl({ profileImage: story.profileImage, useGif: false })}
        title={story.name}
        creatorName={story.creator.nickname}
        isCertified={story.creator.isCertifiedCreator ?? false}
        modelSelectElement={<ModelSelect partyChat={partyChat} isManager={manager.userId === myUserId} />}
        isFetchingLink={isFetchingLink}
        onPressShareLink={shareLink}
      />
      <ChatRoomSettingTitle title="참여자" />
      <Members partyChat={partyChat} userPartyChatId={userPartyChatId} log={log} />
      <ChatRoomSettingTitle title="채팅방 설정" />
      <ViewSettings settings={settings} log={log} />
    </ScrollView>
  );
}

/** Story, chat model, members and display settings of a party. */
export default function PartyChatSettingScreen() {
  const { partyChatId, userPartyChatId } = useRootRoute<"PartyChatSettingScreen">().params;
  // Keeps the error next to hasFailed because the two lead to different views: a transient error
  // offers a retry, others may block the screen.
  const { partyChat, error, hasFailed, refetch } = useGetPartyChat(partyChatId);
  // This is the user's own membership, not the party. Until it is loaded its status counts as
  // "entered", so a slow request doesn't show a blocked notice.
  const { partyChat: membership } = useGetUserPartyChat(userPartyChatId);
  // Removed members see the same reason as in the room.
  const blockedText = getBlockedText({
    hasFailed: hasFailed && !isTransientError(error),
    status: membership?.status ?? "entered",
    isManager: false,
  });
  // The order of the cases matters. A blocked notice comes before the party, so a removed member
  // doesn't see settings that are still held in memory. The party comes before the error, so a
  // failed refetch leaves loaded settings on screen. With a transient error and no party the retry
  // view appears, and with neither the loading view does.
  return (
    <ScreenLayout>
      <TopNavigation back title="파티챗 설정" />
      {blockedText ? (
        <VStack style={layout.flex} justifyContent="center" ph={20} role="status">
          <EmptyCase title={blockedText} />
        </VStack>
      ) : partyChat ? (
        <Settings partyChat={partyChat} userPartyChatId={userPartyChatId} />
      ) : error ? (
        <ListFailure title="설정을 불러오지 못했어요" onRetry={() => void refetch()} />
      ) : (
        <ListLoading />
      )}
    </ScreenLayout>
  );
}
