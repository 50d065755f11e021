/*
 * Builds the settings of a chat room from two queries, the character and the chat. The character
 * is required: without it only a failure with a retry is shown. The chat is optional, and its head
 * and rows appear only once it is there. The remaining rows depend on the character, the guest
 * state or the stored image setting, so they work without a room.
 */
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import Image from "lucide-react-native/icons/image";
import { ScrollView } from "react-native";
import { ChatRoomCollectedImages } from "@/components/chat/ChatRoomCollectedImages";
import {
  ChatRoomSettingItemMenu,
  ChatRoomSettingTitle,
  PullToGenerateRow,
} from "@/components/chat/ChatRoomSettingRows";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useCharacterChatImageSettingsStore } from "@/features/characterChat/preferences";
import { useGetCharacterChat, useGetCharacterChatByCharacterId } from "@/features/characterChat/queries";
import { useGetCharacter } from "@/features/content/characterQueries";
import { useGateAction } from "@/features/session/useGateAction";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { RoomHead } from "./RoomHead";
import { RoomRows } from "./RoomRows";

/** Guests see only the settings of the character. */
export default function CharacterChatSettingScreen() {
  const { characterId, chatId: givenId } = useRootRoute<"CharacterChatSettingScreen">().params;
  const navigation = useRootNavigation();
  const { isGuest } = useGateAction();
  const { character, isLoadingCharacter, refetch } = useGetCharacter({ characterId });
  // The recent chat is wanted only if the route names none, as when the screen is opened with just
  // a characterId.
  const { recentChat } = useGetCharacterChatByCharacterId(characterId, { isWanted: !givenId });
  // A guest gets no chatId even if the route gives one, which leaves out the room's head and rows
  // and locks the collected images. For others the route's id wins over the recent chat, and with
  // neither it stays undefined.
  const chatId = isGuest ? undefined : (givenId ?? recentChat?._id);
  // Depends on the id worked out above, so a chat found through the character is loaded in a
  // second step.
  const { chat, isLoading: isLoadingChat, refetch: refetchChat } = useGetCharacterChat(chatId);
  const { isImageVisible, setIsImageVisible } = useCharacterChatImageSettingsStore();
  // Undefined until the character is loaded; a missing or empty guide leaves out its row.
  const playGuide = character?.playGuide;

  // The settings wait for both queries, so the room's rows don't push the others down when the
  // chat arrives. If there is a chatId but no chat after loading, a failure with its own retry
  // stands at the top and the character's settings stay usable below it.
  return (
    <ScreenLayout>
      <TopNavigation back title="채팅방 설정" />
      {isLoadingCharacter || isLoadingChat ? <ListLoading /> : null}
      {character || isLoadingCharacter ? null : (
        <ListFailure title="설정을 불러오지 못했어요" onRetry={() => void refetch()} />
      )}
      {character && !isLoadingChat ? (
        <ScrollView>
          {!chatId || chat ? null : (
            <ListFailure title="채팅방 정보를 불러오지 못했어요" onRetry={() => void refetchChat()} />
          )}
          {chat ? <RoomHead chat={chat} character={character} /> : null}
          {chat ? <RoomRows chat={chat} character={character} /> : null}
          <ChatRoomSettingTitle title="보기와 진행" />
          <ChatRoomSettingItemMenu
            type="toggle"
            title="상황 이미지 보기"
            Icon={Image}
            value={isImageVisible}
            onPress={setIsImageVisible}
          />
          {isGuest ? null : <PullToGenerateRow />}
          {playGuide ? (
            <ChatRoomSettingItemMenu
              title="플레이 가이드"
              Icon={CircleQuestionMark}
              onPress={() => navigation.navigate("PlayGuideScreen", { playGuide })}
            />
          ) : null}
          {/* Loads late, so it is last: nothing below it can move. */}
          <ChatRoomCollectedImages
            type="character"
            characterId={characterId}
            chatId={chatId}
            snapshotId={chat?.snapshotId}
            isAdult={false}
            isLocked={!chatId}
            lockedTotalCount={character.imageCount}
            guestRedirect={{ screen: "CharacterChatSettingScreen", params: { characterId } }}
          />
        </ScrollView>
      ) : null}
    </ScreenLayout>
  );
}
