/*
 * Shows the settings of a chat room, or of a story that has no chat yet. The route may bring a
 * chat id, a story id or character info, so the code first settles on a chat and a character id,
 * then loads the info that the whole page needs. Sections that act on a room appear once its chat
 * is loaded; without any chat id, a locked image collection takes their place.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import Image from "lucide-react-native/icons/image";
import { ScrollView, StyleSheet } from "react-native";
import { ChatRoomCollectedImages } from "@/components/chat/ChatRoomCollectedImages";
import { ChatRoomSettingItemMenu, PullToGenerateRow } from "@/components/chat/ChatRoomSettingRows";
import { Divider } from "@/components/common/design/Divider";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image as ImagesImage } from "@/components/common/images/Image";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { useGetChatByStoryId, useGetEpisodeChat } from "@/features/storyChat/queries";
import { useGetEpisodeChatCharacterInfo } from "@/features/storyChat/storyInfo";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { RoomCollections } from "./RoomCollections";
import { RoomSettings } from "./RoomSettings";

/**
 * Lets a long title shrink and be cut off, so the chevron beside it stays in view.
 */
const styles = StyleSheet.create({ shrink: { flexShrink: 1 } });

type Props = { imageUrl: string; title: string; characterName: string; onPressTitle: () => void };

const ChatProfile = ({ imageUrl, title, characterName, onPressTitle }: Props) => (
  <HStack alignItems="center" gap={16} ph={20} pv={20}>
    <ImagesImage uri={imageUrl} width={70} height={70} borderRadius={35} />
    <VStack gap={4} flex={1}>
      <Pressable role="button" onPress={onPressTitle}>
        <HStack alignItems="center" gap={2}>
          <Typo size="lg" weight="semibold" numberOfLines={1} style={styles.shrink}>
            {title}
          </Typo>
          <ThemedIcon color="lineGray2" width={18}>
            <ChevronRight />
          </ThemedIcon>
        </HStack>
      </Pressable>
      <Typo size="sm" fontColor="lineGray2" numberOfLines={1}>
        {characterName}
      </Typo>
    </VStack>
  </HStack>
);

/** Guests see only the settings of the story. */
export default function EpisodeChatSettingScreen() {
  const navigation = useRootNavigation();
  const { storyId, characterInfo, baseSetId, ...params } = useRootRoute<"EpisodeChatSettingScreen">().params;
  // Looks for an existing chat of the story just when the route names a story but no chat.
  const { recentChat } = useGetChatByStoryId(storyId ?? "", { isWanted: !params.chatId && Boolean(storyId) });
  // The chat from the route wins over the one found. With neither, this stays undefined and the
  // page shows the story alone.
  const chatId = params.chatId ?? recentChat?._id;
  const { chat } = useGetEpisodeChat(chatId);
  // The route's character info may be incomplete, so each field is treated as optional.
  const routeInfo = characterInfo as Partial<EpisodeChatCharacterInfo> | undefined;
  // The story id from the route comes first, then the character info, then the loaded chat. When
  // the route brings a chat id alone, the id is therefore not known until the chat has arrived.
  const characterId = storyId ?? routeInfo?.characterId ?? chat?.story._id ?? "";
  const info = useGetEpisodeChatCharacterInfo({ characterId, baseSetId, name: chat?.story.name });
  const { isImageVisible, setIsImageVisible } = useEpisodeChatImageSettingStore();
  // The starting set of the chat takes precedence over the one selected in the story info. The
  // empty object keeps the destructuring from throwing while neither is loaded; playGuide is then
  // undefined and its row is left out.
  const { playGuide } = chat?.story.startingSet ?? info?.selectedStartingSet ?? {};

  // Info is needed in every case, a chat just when there is an id for it. With an id whose chat is
  // still loading, the loader stays up, so the page doesn't first appear without its room
  // sections. With no id, info is enough: the settings and collections of the room are left out,
  // and the locked images show the story's image count with a way back to this screen for guests.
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
