import { useStreamingText } from "@/features/chat/streamingAnswers";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";

/** What the markdown view of the shown version draws; only that view redraws while an answer is written. */
export function useMessageText() {
  const { message } = useEpisodeChatMessageState();
  const streamingText = useStreamingText(message.streamingId);
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  return {
    contents: streamingText ?? message.content,
    isStreaming: streamingText !== undefined,
    hideImage: !isImageVisible,
    isUserMessage: message.role === "user",
    allowFontScaling: true,
  };
}
