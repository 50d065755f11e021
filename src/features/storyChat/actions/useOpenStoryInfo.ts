/*
 * Returns a handler that logs the click and then opens the story page with the room's funnel and
 * starting set.
 */
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Opens the page of the room's story. */
export function useOpenStoryInfo() {
  const navigation = useRootNavigation();
  const { characterInfo, funnelId, selectedStartingSet } = useEpisodeChatDataState();
  const { logClickCharacterInfo } = useLogEpisodeChatEvent();
  // Without a selected starting set both set ids are passed as undefined, and the page still
  // opens.
  return () => {
    logClickCharacterInfo();
    navigation.navigate("StoryInfoScreen", {
      characterId: characterInfo.characterId,
      funnelId,
      baseSetId: selectedStartingSet?.baseSetId,
      initialStartingSetId: selectedStartingSet?._id,
    });
  };
}
