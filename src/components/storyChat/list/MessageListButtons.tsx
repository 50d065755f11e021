import { useDerivedValue } from "react-native-reanimated";
import { FloatingButtonComponent } from "@/components/chatPieces/FloatingButtonComponent";
import type { ChatListMetrics } from "@/components/common/chatList/ChatListMetrics";
import { useEpisodeChatActionState } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { ChatMessageListSortOrder, EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { useEndingHint } from "./useEndingHint";

type Props = { metrics: ChatListMetrics; onScrollToTop: () => void; onScrollToBottom: () => void };

/** The buttons over the list. What is typed concerns them alone. */
export function MessageListButtons({ metrics, ...actions }: Props) {
  const { chatId, characterInfo, sortOrder } = useEpisodeChatDataState();
  const { input, isInputExpanded } = useEpisodeChatActionState();
  const isReady = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.READY;
  const hint = useEndingHint({ isButtonShown: isReady && !isInputExpanded });

  const { offset, contentHeight, layoutHeight } = metrics;
  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  const scrollY = useDerivedValue(() =>
    isNewestFirst ? contentHeight.get() - layoutHeight.get() - offset.get() : offset.get(),
  );
  return (
    <FloatingButtonComponent
      {...actions}
      isReadyToStream={isReady}
      isInputExpanded={isInputExpanded}
      hasInput={input !== ""}
      sortOrder={sortOrder}
      scrollY={scrollY}
      contentHeight={contentHeight}
      layoutHeight={layoutHeight}
      characterId={characterInfo.characterId}
      chatId={chatId}
      hint={hint}
    />
  );
}
