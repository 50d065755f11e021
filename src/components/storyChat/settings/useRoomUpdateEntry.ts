/*
 * Gives a handler that reports the press, marks the newest version as seen for this room and then
 * opens the update sheet. The log and the sheet get the same event parameters.
 */
import { useShowUpdateInfoEpisodeChatSheet } from "@/components/contentUpdate/UpdateInfoBottomSheet";
import { logUpdateEntry } from "@/features/contentUpdate/logUpdateEntry";
import { useSnapshotUpdateSeenStore } from "@/features/contentUpdate/useSnapshotUpdateSeenStore";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatRoomInfo } from "@/features/storyChat/records";

/** Shows what the story's newest version brings to the room. */
export function useRoomUpdateEntry(chat?: ChatRoomInfo, info?: EpisodeChatCharacterInfo) {
  const showSheet = useShowUpdateInfoEpisodeChatSheet();
  return () => {
    // The hook may be called before the room or its info has loaded; until both are there and an
    // update exists, a press does nothing.
    if (!chat?.updateInfo || !info) return;
    // Takes isForceRequired out, so neither the log nor the sheet receives it.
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
    // Read through getState, as the handler writes to the store and needs no render when it
    // changes.
    useSnapshotUpdateSeenStore.getState().markSeen(chat._id, updateInfo.toVersion);
    showSheet({ chatId: chat._id, characterId: info.characterId, updateInfo, eventParams });
  };
}
