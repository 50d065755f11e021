import { ChatRoomCollectedImages } from "@/components/chat/collectedImages/ChatRoomCollectedImages";
import { UpdateInfoMenuRow } from "@/components/contentUpdate/UpdateInfoMenuRow";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { useGetChatSummariesVersion } from "@/features/storyChat/room/useGetChatSummariesVersion";
import { usePatchEpisodeChat } from "@/features/storyChat/room/usePatchEpisodeChat";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ChatRoomCollectedEndings } from "./ChatRoomCollectedEndings";
import { SettingRow } from "./SettingRow";
import { useRoomUpdateEntry } from "./useRoomUpdateEntry";

type Props = { chat: ChatRoomInfo; info: EpisodeChatCharacterInfo };

/** What belongs to one room. */
export function RoomSettings({ chat, info }: Props) {
  const navigation = useRootNavigation();
  const openUpdate = useRoomUpdateEntry(chat, info);
  const { version } = useGetChatSummariesVersion(chat._id);
  const { mutate: patchRoom } = usePatchEpisodeChat();
  const { characterId, characterName, startingSets, isAdult } = info;
  const { snapshotId, baseSetId, userNote } = chat.story;
  const chatId = chat._id;

  return (
    <>
      {chat.updateInfo ? (
        <UpdateInfoMenuRow
          version={chat.updateInfo.fromVersion}
          hasUpdate={chat.updateInfo.fromVersion < chat.updateInfo.toVersion}
          onPress={openUpdate}
        />
      ) : null}
      <ChatRoomCollectedEndings
        characterId={characterId}
        characterName={characterName}
        snapshotId={snapshotId}
        baseSetId={baseSetId}
      />
      <ChatRoomCollectedImages
        type="story"
        characterId={characterId}
        chatId={chatId}
        snapshotId={snapshotId}
        isAdult={isAdult}
      />
      {version ? (
        <SettingRow
          label="채팅 메모리"
          onPress={() =>
            version === "v1"
              ? navigation.navigate("EpisodeChatHistorySummaryV1Screen", { chatId, characterInfo: info })
              : navigation.navigate("EpisodeChatHistorySummaryV2Screen", { chatId, characterId })
          }
        />
      ) : null}
      <SettingRow
        label="유저 노트"
        value={userNote?.content ? "사용 중" : undefined}
        onPress={() =>
          navigation.navigate("UserNoteSettingScreen", {
            userNote,
            onUpdateUserNote: ({ userNote, onSuccessCallback }) =>
              patchRoom({ params: { chatId, userNote }, onSuccessCallback }),
          })
        }
      />
      {startingSets.length > 1 ? (
        <SettingRow
          label="시작 설정"
          value={startingSets.find((set) => set.baseSetId === baseSetId)?.name}
          onPress={() =>
            navigation.navigate("EpisodeChatStartingSetScreen", {
              characterId,
              currentBaseSetId: baseSetId,
              startingSets,
            })
          }
        />
      ) : null}
    </>
  );
}
