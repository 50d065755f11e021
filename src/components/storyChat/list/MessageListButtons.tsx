import { useDerivedValue } from "react-native-reanimated";
import { FloatingButtonComponent } from "@/components/chat/floating/FloatingButtonComponent";
import type { ChatListMetrics } from "@/components/common/chatList/ChatListMetrics";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useEpisodeChatActionState } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { useEndingHint } from "./useEndingHint";

type Props = {
  metrics: ChatListMetrics;
  /** The list goes on beyond what is loaded. */
  hasMore: boolean;
  onScrollToTop: () => void;
  onScrollToBottom: () => void;
};

/** Stands for messages that aren't loaded: they are far enough to offer a button for. */
const UNLOADED_HEIGHT = 10_000;

/** The buttons over the list. What is typed concerns them alone. */
export function MessageListButtons({ metrics, hasMore, ...actions }: Props) {
  const { chatId, characterInfo, sortOrder } = useEpisodeChatDataState();
  const { input, isInputExpanded } = useEpisodeChatActionState();
  const isReady = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.READY;
  const hint = useEndingHint({ isButtonShown: isReady && !isInputExpanded });

  const { offset, contentHeight, layoutHeight } = metrics;
  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  const scrollY = useDerivedValue(() =>
    isNewestFirst ? contentHeight.get() - layoutHeight.get() - offset.get() : offset.get(),
  );
  const wholeHeight = useDerivedValue(() => contentHeight.get() + (hasMore ? UNLOADED_HEIGHT : 0));
  return (
    <FloatingButtonComponent
      {...actions}
      isReadyToStream={isReady}
      isInputExpanded={isInputExpanded}
      hasInput={input !== ""}
      sortOrder={sortOrder}
      scrollY={scrollY}
      contentHeight={wholeHeight}
      layoutHeight={layoutHeight}
      characterId={characterInfo.characterId}
      chatId={chatId}
      hint={hint}
    />
  );
}
