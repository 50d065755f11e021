import { useEffect, useState } from "react";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";

const { LOADING, STREAMING } = EpisodeChatStreamingStatus;
/** By then the list has followed an answer's last words. */
const REST_MS = 200;

/** Whether something may be put under the newest answer: while the list follows its text, that would push it up. */
export function useIsAnswerAtRest() {
  const { streamingStatus } = useEpisodeChatSocketState();
  const isWriting = streamingStatus === LOADING || streamingStatus === STREAMING;
  const [isAtRest, setIsAtRest] = useState(!isWriting);
  if (isWriting && isAtRest) setIsAtRest(false);
  useEffect(() => {
    if (isWriting || isAtRest) return;
    const timer = setTimeout(setIsAtRest, REST_MS, true);
    return () => clearTimeout(timer);
  }, [isWriting, isAtRest]);
  return isAtRest;
}
