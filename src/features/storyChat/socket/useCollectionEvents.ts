import { useQueryClient } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import type { SocketAck } from "@/features/chat/records";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";
import { invalidateCollectedEndingsNewStatus } from "@/features/collectedEndings/invalidateCollectedEndingsNewStatus";
import { invalidateStoryCollectedImagesNewStatus } from "@/features/collectedImages/invalidateStoryCollectedImagesNewStatus";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import type { ChatMessage } from "@/features/storyChat/records";

/** What the room tells about the reader's collections: a new picture, or an ending with its epilogue. */
export function useCollectionEvents() {
  const queryClient = useQueryClient();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { updateMessageById, filterMessageByParentTurnId } = useEpisodeChatMessageListActions();
  const storyId = characterInfo.characterId;

  return {
    imageCollected: () => void invalidateStoryCollectedImagesNewStatus(queryClient, storyId),

    epilogueGenerated({ result, data }: SocketAck<ChatMessage>) {
      if (result !== "success" || !data) return;
      updateMessageById(data);
      filterMessageByParentTurnId(data);
      void invalidateCollectedEndingsNewStatus({ queryClient, storyId });
      for (const queryKey of [
        collectedEndingsQueryKeys._def,
        homeQueryKeys.getStory(storyId).queryKey,
        chatQueryKeys.getChatRoomInfoV2(chatId).queryKey,
      ])
        void queryClient.invalidateQueries({ queryKey });
    },
  };
}
