import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import Image from "lucide-react-native/icons/image";
import { ScrollView } from "react-native";
import { ChatRoomCollectedImages } from "@/components/chat/ChatRoomCollectedImages";
import { ChatRoomSettingItemMenu, PullToGenerateRow } from "@/components/chat/ChatRoomSettingRows";
import { Divider } from "@/components/common/design/Divider";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { ChatProfile } from "@/components/storyChat/settings/ChatProfile";
import { RoomCollections } from "@/components/storyChat/settings/RoomCollections";
import { RoomSettings } from "@/components/storyChat/settings/RoomSettings";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { useGetEpisodeChat } from "@/features/storyChat/queries";
import { useGetEpisodeChatCharacterInfo } from "@/features/storyChat/storyInfo";
import { useGetChatByStoryId } from "@/features/storyDetail/useGetChatByStoryId";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** The settings of a story chat; guests see those of the story alone. */
export default function EpisodeChatSettingScreen() {
  const navigation = useRootNavigation();
  const { storyId, characterInfo, baseSetId, ...params } = useRootRoute<"EpisodeChatSettingScreen">().params;
  const { recentChat } = useGetChatByStoryId(storyId ?? "", { isWanted: !params.chatId && Boolean(storyId) });
  const chatId = params.chatId ?? recentChat?._id;
  const { chat } = useGetEpisodeChat(chatId);
  const known = characterInfo as Partial<EpisodeChatCharacterInfo> | undefined;
  const characterId = storyId ?? known?.characterId ?? chat?.story._id ?? "";
  const info = useGetEpisodeChatCharacterInfo({ characterId, baseSetId, name: chat?.story.name });
  const { isImageVisible, setIsImageVisible } = useEpisodeChatImageSettingStore();
  const { playGuide } = chat?.story.startingSet ?? info?.selectedStartingSet ?? {};

  return (
    <ScreenLayout>
      <TopNavigation back title="채팅방 설정" />
      {info && (chat || !chatId) ? (
        <ScrollView>
          <ChatProfile
            imageUrl={info.profileImage}
            title={chat?.title ?? info.characterName}
            characterName={info.characterName}
            onPressTitle={() => navigation.push("StoryInfoScreen", { characterId, baseSetId })}
          />
          <Divider />
          {chat ? <RoomSettings chat={chat} info={info} /> : null}
          {playGuide ? (
            <ChatRoomSettingItemMenu
              title="플레이 가이드"
              Icon={CircleQuestionMark}
              onPress={() => navigation.navigate("PlayGuideScreen", { playGuide })}
            />
          ) : null}
          <ChatRoomSettingItemMenu
            type="toggle"
            title="상황 이미지 보기"
            Icon={Image}
            value={isImageVisible}
            onPress={setIsImageVisible}
          />
          {chat ? <PullToGenerateRow /> : null}
          {chat ? <RoomCollections chat={chat} info={info} /> : null}
          {chatId ? null : (
            <ChatRoomCollectedImages
              type="story"
              characterId={characterId}
              isAdult={info.isAdult}
              isLocked
              lockedTotalCount={info.situationImageCount}
              guestRedirect={{
                screen: "EpisodeChatSettingScreen",
                params: { baseSetId, storyId: characterId },
              }}
            />
          )}
        </ScrollView>
      ) : (
        <ListLoading />
      )}
    </ScreenLayout>
  );
}
