/*
 * Supplies the socket handlers for collected pictures and endings, and marks the queries they
 * affect as stale. An ending also changes the message list directly, so the room shows it without
 * waiting for a refetch.
 */
import { useQueryClient } from "@tanstack/react-query";
import {
  collectedEndingsInfiniteQueries,
  collectedEndingsQueryKeys,
  invalidateCollectedEndingsNewStatus,
} from "@/features/collectedEndings/queries";
import { invalidateStoryCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpilogueEvents } from "@/features/storyChat/epilogue/useEpilogueEvents";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";

/** What the room tells about the reader's collections: a new picture, or an ending with its epilogue. */
export function useCollectionEvents() {
  const queryClient = useQueryClient();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { updateMessageById, filterMessageByParentTurnId } = useEpisodeChatMessageListActions();
  // A story's collections are keyed by the character's id, not by the chat's.
  const storyId = characterInfo.characterId;

  // The message is updated before the list is filtered by its turn, so that the version that stays
  // already carries the new data.
  const epilogueEvents = useEpilogueEvents(chatId, (message) => {
    updateMessageById(message);
    filterMessageByParentTurnId(message);
    void invalidateCollectedEndingsNewStatus({ queryClient, storyId });
    // The _def keys are prefixes and match those queries with whatever parameters; the other two
    // name just this story and this room.
    for (const queryKey of [
      collectedEndingsQueryKeys.getCollectedEpilogue._def,
      collectedEndingsInfiniteQueries.getCollectedEpilogues._def,
      homeQueryKeys.getStory(storyId).queryKey,
      chatQueryKeys.getChatRoomInfoV2(chatId).queryKey,
    ])
      void queryClient.invalidateQueries({ queryKey });
  });

  return {
    // A picture touches only the marker for new images, while the spread below adds the epilogue
    // handlers.
    imageCollected: () => void invalidateStoryCollectedImagesNewStatus(queryClient, storyId),

    ...epilogueEvents,
  };
}
