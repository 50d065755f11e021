import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useStreamingText } from "@/features/storyChat/useStreamingAnswerStore";

type Props = { messageGroup: MessageGroup; isMostRecentMessage: boolean; hasOneMessage: boolean };

/** One turn of the story. */
export function EpisodeChatMessage({ messageGroup }: Props) {
  const [message] = messageGroup;
  const streamingText = useStreamingText(message?.streamingId);
  const isMine = message?.role === "user";
  return (
    <View ph={20} pv={12} items={isMine ? "end" : "start"}>
      <View ph={14} pv={10} rounded={16} bg={isMine ? "secondary" : "card"}>
        <Typo>{streamingText ?? message?.content}</Typo>
      </View>
    </View>
  );
}
