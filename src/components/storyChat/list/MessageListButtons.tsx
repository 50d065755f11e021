import { useDerivedValue, withTiming } from "react-native-reanimated";
import { FloatingButtonComponent } from "@/components/chat/floating/FloatingButtonComponent";
import { THRESHOLD } from "@/components/chat/floating/useScrollButtons";
import type { ChatListMetrics } from "@/components/common/chatList/ChatListMetrics";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useEpisodeChatActionState } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { useMessageList } from "./MessageListContext";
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
/** The controls at an answer's end. */
const FOOT_HEIGHT = 44;
/** What the buttons cover, from the list's lower edge: a single one, or two. */
const COVER = { from: 8, one: 54, two: 104 };

/** The buttons over the list. They leave free what can be pressed at its newest end; what is typed concerns them alone. */
export function MessageListButtons({ metrics, hasMore, ...actions }: Props) {
  const { chatId, characterInfo, sortOrder } = useEpisodeChatDataState();
  const { input, isInputExpanded } = useEpisodeChatActionState();
  const isReady = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.READY;
  const hint = useEndingHint({ isButtonShown: isReady && !isInputExpanded });

  const { below } = useMessageList();
  const { offset, contentHeight, layoutHeight } = metrics;
  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  const scrollY = useDerivedValue(() =>
    isNewestFirst ? contentHeight.get() - layoutHeight.get() - offset.get() : offset.get(),
  );
  const wholeHeight = useDerivedValue(() => contentHeight.get() + (hasMore ? UNLOADED_HEIGHT : 0));
  const isOverFoot = useDerivedValue(() => {
    const rest = contentHeight.get() - layoutHeight.get() - offset.get();
    const foot = below.all.get() - rest;
    const covered = hint.exists && rest >= THRESHOLD.MIN_DISTANCE_FROM_BOTTOM ? COVER.two : COVER.one;
    return foot - below.suggestions.get() < covered && foot + FOOT_HEIGHT > COVER.from;
  });
  const clearance = useDerivedValue<number>(() => withTiming(isOverFoot.get() ? 0 : 1, { duration: 150 }));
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
      clearance={clearance}
    />
  );
}
