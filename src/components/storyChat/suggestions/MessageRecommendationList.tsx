import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatSocketTransientState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import type { ChatMessageListSortOrder } from "@/features/storyChat/enums";

type Props = { scrollToBottom?: () => void; sortOrder: ChatMessageListSortOrder };

/** Next messages that the story suggests. */
export function MessageRecommendationList(_props: Props) {
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const { onPressRecommendedChatAnswer } = useEpisodeChatAction();
  return (
    <View items="end" ph={20} pv={12} gap={8}>
      {lastMessage?.dynamicChipList?.slice(0, 3).map((text) => (
        <Pressable
          key={text}
          accessibilityRole="button"
          border
          rounded={16}
          ph={12}
          pv={8}
          onPress={() => onPressRecommendedChatAnswer(text)}
        >
          <Typo size="sm">{text}</Typo>
        </Pressable>
      ))}
    </View>
  );
}
