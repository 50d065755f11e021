import { ScrollView } from "react-native";
import { ChatRoomSettingTitle } from "@/components/chat/ChatRoomSettingRows";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { VStack } from "@/components/common/design/stacks/VStack";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { getBlockedText } from "@/features/partyChat/data/getBlockedText";
import { useGetPartyChatCharacterInfo } from "@/features/partyChat/data/useGetPartyChatCharacterInfo";
import { useGetPartyChatSettings } from "@/features/partyChat/data/useGetPartyChatSettings";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { useGetPartyChat } from "@/features/partyChat/useGetPartyChat";
import { useGetUserPartyChat } from "@/features/partyChat/useGetUserPartyChat";
import { useSharePartyChat } from "@/features/partyChat/useSharePartyChat";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { isTransientError } from "@/services/http/errors";
import { getProfileImageUrl } from "@/services/links/imageUrls";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { Members } from "./components/Members";
import { ModelSelect } from "./components/ModelSelect";
import { PartyChatStoryProfile } from "./components/PartyChatStoryProfile";
import { useLogPartyChatSettingImpression } from "./components/useLogPartyChatSettingImpression";
import { ViewSettings } from "./components/ViewSettings";

function Settings({ partyChat, userPartyChatId }: { partyChat: PartyChatInfo; userPartyChatId: string }) {
  const { _id: partyChatId, manager, status, story } = partyChat;
  const { shareLink, isFetchingLink } = useSharePartyChat(partyChat);
  const settings = useGetPartyChatSettings();
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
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

/** A party's story, mode and members, and what the reader wants to see of it. */
export default function PartyChatSettingScreen() {
  const { partyChatId, userPartyChatId } = useRootRoute<"PartyChatSettingScreen">().params;
  const { partyChat, error, hasFailed, refetch } = useGetPartyChat(partyChatId);
  const { partyChat: membership } = useGetUserPartyChat(userPartyChatId);
  // Who is out of the party reads why, here as in the room.
  const reason = getBlockedText({
    hasFailed: hasFailed && !isTransientError(error),
    status: membership?.status ?? "entered",
    isManager: false,
  });
  return (
    <ScreenLayout>
      <TopNavigation back title="파티챗 설정" />
      {reason ? (
        <VStack style={layout.flex} justifyContent="center" ph={20} role="status">
          <EmptyCase title={reason} />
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
