/*
 * Combines three separate checks for news into one flag: the room's update info, the story's
 * collected images and its collected endings.
 */
import { useGetCollectedEndingsNewStatus } from "@/features/collectedEndings/queries";
import { useGetStoryCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { useHasNewUpdate } from "@/features/contentUpdate/useHasNewUpdate";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetEpisodeChat } from "@/features/storyChat/queries";

/** Whether new pictures, new endings or an update of the story wait behind the room's menu. */
export function useHasNewNotification(): boolean {
  const { chatId, characterInfo } = useEpisodeChatDataState();
  // Both status queries take the characterId of the data context as their storyId.
  const storyId = characterInfo.characterId;
  const hasNewUpdate = useHasNewUpdate(chatId, useGetEpisodeChat(chatId).chat?.updateInfo);
  const hasNewImages = useGetStoryCollectedImagesNewStatus({ storyId });
  const { hasNew: hasNewEndings } = useGetCollectedEndingsNewStatus({ storyId });
  // The hooks have run above. Called inside this expression, some would be skipped by the short
  // circuit, and the hook order would change between renders.
  return hasNewImages || hasNewEndings || hasNewUpdate;
}
