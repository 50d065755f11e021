import { useDerivedValue } from "react-native-reanimated";
import { FloatingButtonComponent } from "@/components/chat/floating/FloatingButtonComponent";
import type { ChatListMetrics } from "@/components/common/chatList/ChatListMetrics";
import {
  useCharacterChatInputState,
  useCharacterChatLogic,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { ChatMessageListSortOrder } from "@/features/chat/enums";

type Props = {
  metrics: ChatListMetrics;
  /** The list goes on beyond what is loaded. */
  hasMore: boolean;
  onScrollToTop: () => void;
  onScrollToBottom: () => void;
};

/** Stands for messages that aren't loaded: they are far enough to offer a button for. */
const UNLOADED_HEIGHT = 10_000;

/** The buttons over the list; what is typed concerns them alone. */
export function CharacterChatListButtons({ metrics, hasMore, ...actions }: Props) {
  const { character, chatId } = useCharacterChatSocket();
  const { sortOrder, streamStatus } = useCharacterChatLogic();
  const { inputValue } = useCharacterChatInputState();
  const { offset, contentHeight, layoutHeight } = metrics;
  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  const scrollY = useDerivedValue(() =>
    isNewestFirst ? contentHeight.get() - layoutHeight.get() - offset.get() : offset.get(),
  );
  const wholeHeight = useDerivedValue(() => contentHeight.get() + (hasMore ? UNLOADED_HEIGHT : 0));
  return (
    <FloatingButtonComponent
      {...actions}
      isReadyToStream={streamStatus === "ready"}
      hasInput={inputValue !== ""}
      sortOrder={sortOrder}
      scrollY={scrollY}
      contentHeight={wholeHeight}
      layoutHeight={layoutHeight}
      characterId={character._id}
      chatId={chatId}
    />
  );
}
