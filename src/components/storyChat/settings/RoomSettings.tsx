/*
 * Lists the settings of one room as rows that each open a screen or a sheet. The values and
 * handlers for profile, note and output length come from useRoomAnswerEntries, and the update and
 * the memory have hooks of their own, so this component mostly decides which rows appear. The font
 * is the exception among the values: it is read from a store of its own and not from the room.
 */
import { NOVEL_FONT_CONFIGS } from "@/components/common/markdown/novelFonts";
import { UpdateInfoMenuRow } from "@/components/contentUpdate/UpdateInfoMenuRow";
import { useNovelFontSettingStore } from "@/features/settings/useNovelFontSettingStore";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { SettingRow } from "./SettingRow";
import { useOpenRoomMemory } from "./useOpenRoomMemory";
import { useRoomAnswerEntries } from "./useRoomAnswerEntries";
import { useRoomUpdateEntry } from "./useRoomUpdateEntry";

/**
 * The room's own state comes from chat, such as its current baseSetId, while info describes the
 * character and carries the starting sets to choose from.
 */
type Props = { chat: ChatRoomInfo; info: EpisodeChatCharacterInfo };

/** What belongs to one room. */
export function RoomSettings({ chat, info }: Props) {
  const navigation = useRootNavigation();
  // Called on each render, even when the row is hidden, since hooks can't be conditional; the
  // handler checks for updateInfo itself.
  const openUpdate = useRoomUpdateEntry(chat, info);
  const openRoomMemory = useOpenRoomMemory(chat, info);
  const { profile, note, maxOutput } = useRoomAnswerEntries(chat, info);
  const { characterId, startingSets } = info;
  const { chatProfileId, isSummaryUpdated } = chat;
  const { baseSetId } = chat.story;
  // Selects just the family, so other changes in the store don't render the rows again. A family
  // that has no entry in NOVEL_FONT_CONFIGS leaves the row without a value.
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
      <SettingRow label="요약 메모리" isNew={isSummaryUpdated} onPress={() => void openRoomMemory()} />
      <SettingRow label="대화 프로필" value={profile.value} onPress={profile.open} />
      <SettingRow label="유저 노트" value={note.value} onPress={note.open} />
      <SettingRow label="최대 출력량" value={maxOutput.value} onPress={maxOutput.open} />
      <SettingRow
        label="글꼴"
        value={NOVEL_FONT_CONFIGS[novelFontFamily]?.displayName}
        onPress={() => navigation.navigate("FontSettingScreen", { serviceDetail: "chat", storyInfo: info })}
      />
      {startingSets.length > 1 ? (
        <SettingRow
          label="시작 설정"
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
