import { useShowUpdateInfoEpisodeChatSheet } from "@/components/contentUpdate/useShowUpdateInfoEpisodeChatSheet";
import { formatAnalyticsVersion } from "@/features/contentUpdate/formatAnalyticsVersion";
import { useSnapshotUpdateSeenStore } from "@/features/contentUpdate/useSnapshotUpdateSeenStore";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";

/** Shows what the story's newest version brings to the room. */
export function useRoomUpdateEntry(chat?: ChatRoomInfo, info?: EpisodeChatCharacterInfo) {
  const showSheet = useShowUpdateInfoEpisodeChatSheet();
  return () => {
    if (!chat?.updateInfo || !info) return;
    const { isForceRequired, ...updateInfo } = chat.updateInfo;
    const { fromVersion, toVersion } = updateInfo;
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
    Analytics.logEvent("click_content_update_info_btn", {
      ...eventParams,
      current_version: formatAnalyticsVersion(fromVersion),
      is_new_update: fromVersion < toVersion,
      update_version: formatAnalyticsVersion(toVersion),
    });
    useSnapshotUpdateSeenStore.getState().markSeen(chat._id, toVersion);
    showSheet({ chatId: chat._id, characterId: info.characterId, updateInfo, eventParams });
  };
}
