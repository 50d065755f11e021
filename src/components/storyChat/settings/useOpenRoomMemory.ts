/*
 * Gives a handler that finds out which version of the summary memory a room has and opens the
 * matching screen. The version is normally there from the query by the time of the press;
 * otherwise the handler fetches it first.
 */
import { useNavigation } from "@react-navigation/native";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetChatSummariesVersion } from "@/features/storyChat/memory/memoryV1";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Opens the room's memory, of whichever kind it is. */
export function useOpenRoomMemory(
  { _id: chatId, isSummaryUpdated }: ChatRoomInfo,
  { characterId, characterName }: EpisodeChatCharacterInfo,
) {
  const navigation = useRootNavigation();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { isFocused } = useNavigation();
  const known = useGetChatSummariesVersion(chatId);

  return async function openRoomMemory() {
    // Pressed before it is known, or after a failure: the answer is awaited.
    const { data, error } = known.version ? { data: known, error: null } : await known.refetch();
    // The wait may outlast the reader's stay on this screen. Without this check a late answer
    // would open the memory over another screen, or show an error there, so it comes before both.
    if (!isFocused()) return;
    if (!data) return handleErrorWithToast(error);
    if (data.version === "v2")
      return navigation.navigate("EpisodeChatHistorySummaryV2Screen", {
        chatId,
        characterId,
        isSummaryUpdated,
      });
    // Any version other than v2 ends up here. This screen takes the character as one object,
    // unlike the V2 screen, which takes characterId alone.
    navigation.navigate("EpisodeChatHistorySummaryV1Screen", {
      chatId,
      characterInfo: { characterId, characterName },
      isSummaryUpdated,
    });
  };
}
