/*
 * Builds the rows of a chat room's settings, from its update notes and summary memory to its font
 * and starting set. The room and its character come in as props, and each row pairs a current
 * value with a function that opens the matching screen or sheet. The rows for profile, note and
 * output length get both from `useRoomAnswerEntries`. Two local hooks prepare the handlers that
 * need more than a plain navigation: one logs and marks an update as seen before showing it, the
 * other must know the summary version before it can pick a screen.
 */
import { useNavigation } from "@react-navigation/native";
import ALargeSmall from "lucide-react-native/icons/a-large-small";
import BookOpenText from "lucide-react-native/icons/book-open-text";
import CircleUserRound from "lucide-react-native/icons/circle-user-round";
import Flag from "lucide-react-native/icons/flag";
import NotebookPen from "lucide-react-native/icons/notebook-pen";
import TextQuote from "lucide-react-native/icons/text-quote";
import { ChatRoomSettingItemMenu } from "@/components/chat/ChatRoomSettingRows";
import { NOVEL_FONT_CONFIGS } from "@/components/common/markdown/novelFonts";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { UpdateInfoMenuRow } from "@/components/contentUpdate/ContentUpdateInfoEntry";
import { useShowUpdateInfoEpisodeChatSheet } from "@/components/contentUpdate/UpdateInfoBottomSheet";
import { logUpdateEntry, useSnapshotUpdateSeenStore } from "@/features/contentUpdate/updateInfo";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetChatSummariesVersion } from "@/features/storyChat/memory/memoryV1";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRoomAnswerEntries } from "./useRoomAnswerEntries";

/** Opens the release notes of the story's update. */
function useRoomUpdateEntry(chat?: ChatRoomInfo, info?: EpisodeChatCharacterInfo) {
  // The hook runs on each render, but the work is done in the returned function, when the row is
  // pressed. It does nothing if the room has no `updateInfo`.
  const showSheet = useShowUpdateInfoEpisodeChatSheet();
  return () => {
    if (!chat?.updateInfo || !info) return;
    // Takes `isForceRequired` out, so that neither the log nor the sheet receives it.
    const { isForceRequired, ...updateInfo } = chat.updateInfo;
    const eventParams = {
      character_id: info.characterId,
      character_name: info.characterName,
      chat_id: chat._id,
      entry_point: "chat_room",
      feature_name: "character",
      is_owner: info.isOwner,
      service_detail: "chat",
      visibility: info.visibility,
    };
    logUpdateEntry(updateInfo, eventParams);
    // Seen is recorded per room and target version. `getState()` reaches the store without
    // subscribing, so this hook doesn't render again when the store changes.
    useSnapshotUpdateSeenStore.getState().markSeen(chat._id, updateInfo.toVersion);
    showSheet({ chatId: chat._id, characterId: info.characterId, updateInfo, eventParams });
  };
}

/** Opens the screen for the room's version of summaries. */
function useOpenRoomMemory(
  { _id: chatId, isSummaryUpdated }: ChatRoomInfo,
  { characterId, characterName }: EpisodeChatCharacterInfo,
) {
  // `navigate` comes from the root navigation, whereas `isFocused` below belongs to the screen
  // that holds these rows.
  const navigation = useRootNavigation();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { isFocused } = useNavigation();
  const versionQuery = useGetChatSummariesVersion(chatId);

  // Both branches below yield an object with a `version`, so the rest needn't know whether it was
  // loaded earlier or fetched by this press.
  return async function openRoomMemory() {
    // Fetch the version if it isn't loaded yet.
    const { data, error } = versionQuery.version
      ? { data: versionQuery, error: null }
      : await versionQuery.refetch();
    // The fetch may take a while. If the user has moved to another screen by then, neither a
    // navigation nor an error toast should interrupt them.
    if (!isFocused()) return;
    if (!data) return handleErrorWithToast(error);
    // Only "v2" opens the newer screen; any other version falls through to V1. The two take
    // different params: V2 a plain `characterId`, V1 a `characterInfo` object that includes the
    // name.
    if (data.version === "v2")
      return navigation.navigate("EpisodeChatHistorySummaryV2Screen", {
        chatId,
        characterId,
        isSummaryUpdated,
      });
    navigation.navigate("EpisodeChatHistorySummaryV1Screen", {
      chatId,
      characterInfo: { characterId, characterName },
      isSummaryUpdated,
    });
  };
}

type Props = { chat: ChatRoomInfo; info: EpisodeChatCharacterInfo };

/** Settings that belong to the room itself. */
export function RoomSettings({ chat, info }: Props) {
  // The update row appears whenever the room has `updateInfo`, even with nothing newer: versions 2
  // and 3 give `hasUpdate` true, 3 and 3 give false.
  const navigation = useRootNavigation();
  const openUpdate = useRoomUpdateEntry(chat, info);
  const openRoomMemory = useOpenRoomMemory(chat, info);
  const { profile, note, maxOutput } = useRoomAnswerEntries(chat, info);
  // The row for starting sets is shown from two sets upwards, as a single one leaves nothing to
  // choose. Its value stays undefined if no set matches the room's `baseSetId`.
  const { characterId, startingSets } = info;
  const { chatProfileId, isSummaryUpdated } = chat;
  const { baseSetId } = chat.story;
  // Selecting just this field keeps the rows from rendering again when other settings in the store
  // change.
  const novelFontFamily = useNovelFontSettingStore((state) => state.novelFontFamily);

  return (
    <>
      {chat.updateInfo ? (
        <UpdateInfoMenuRow
          version={chat.updateInfo.fromVersion}
          hasUpdate={chat.updateInfo.fromVersion < chat.updateInfo.toVersion}
          onPress={openUpdate}
        />
      ) : null}
      <ChatRoomSettingItemMenu
        title="요약 메모리"
        Icon={BookOpenText}
        hasNew={isSummaryUpdated}
        onPress={() => void openRoomMemory()}
      />
      <ChatRoomSettingItemMenu
        title="대화 프로필"
        Icon={CircleUserRound}
        value={profile.value}
        onPress={profile.open}
      />
      <ChatRoomSettingItemMenu title="유저 노트" Icon={NotebookPen} value={note.value} onPress={note.open} />
      <ChatRoomSettingItemMenu
        title="최대 출력량"
        Icon={TextQuote}
        value={maxOutput.value}
        onPress={maxOutput.open}
      />
      <ChatRoomSettingItemMenu
        title="글꼴"
        Icon={ALargeSmall}
        value={NOVEL_FONT_CONFIGS[novelFontFamily]?.displayName}
        onPress={() => navigation.navigate("FontSettingScreen", { serviceDetail: "chat", storyInfo: info })}
      />
      {startingSets.length > 1 ? (
        <ChatRoomSettingItemMenu
          title="시작 설정"
          Icon={Flag}
          value={startingSets.find((set) => set.baseSetId === baseSetId)?.name}
          onPress={() =>
            navigation.navigate("EpisodeChatStartingSetScreen", {
              characterId,
              chatProfileId,
              currentBaseSetId: baseSetId,
              startingSets,
            })
          }
        />
      ) : null}
    </>
  );
}
