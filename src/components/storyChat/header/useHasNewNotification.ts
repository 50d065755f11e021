import { useGetCollectedEndingsNewStatus } from "@/features/collectedEndings/useGetCollectedEndingsNewStatus";
import { useGetStoryCollectedImagesNewStatus } from "@/features/collectedImages/useGetStoryCollectedImagesNewStatus";
import { useSnapshotUpdateSeenStore } from "@/features/contentUpdate/useSnapshotUpdateSeenStore";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetEpisodeChat } from "@/features/storyChat/data/useGetEpisodeChat";

/** Whether new pictures, new endings or an update of the story wait behind the room's menu. */
export function useHasNewNotification(): boolean {
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const storyId = characterInfo.characterId;
  const updateInfo = useGetEpisodeChat(chatId).chat?.updateInfo;
  const seenVersion = useSnapshotUpdateSeenStore(({ seenMap }) => seenMap[chatId] ?? 0);
  const hasNewImages = useGetStoryCollectedImagesNewStatus({ storyId });
  const { hasNew: hasNewEndings } = useGetCollectedEndingsNewStatus({ storyId });
  const hasNewUpdate =
    updateInfo !== undefined &&
    updateInfo.fromVersion < updateInfo.toVersion &&
    seenVersion < updateInfo.toVersion;
  return hasNewImages || hasNewEndings || hasNewUpdate;
}
