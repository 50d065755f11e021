/*
 * Shows the selected starting set's play guide in the room and logs that it was viewed.
 */
import { useEffect, useEffectEvent } from "react";
import { PlayGuideView } from "@/components/chat/PlayGuide";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";

/** How to play, under the opening of a story. */
export function EpisodeChatPlayGuide() {
  const { selectedStartingSet } = useEpisodeChatDataState();
  const { logViewPlayGuideSummary, logClickChatPlayGuideMoreBtn } = useLogEpisodeChatEvent();
  const logView = useEffectEvent(() => void logViewPlayGuideSummary());
  // The empty dependency list logs once per mount; the effect event lets it call the current
  // logger without listing it.
  useEffect(() => logView(), []);
  return (
    <PlayGuideView playGuide={selectedStartingSet?.playGuide} onPressMore={logClickChatPlayGuideMoreBtn} />
  );
}
