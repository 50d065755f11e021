import { useDerivedValue, withTiming } from "react-native-reanimated";
import { FloatingButtonComponent } from "@/components/chat/floating/FloatingButtonComponent";
import { THRESHOLD } from "@/components/chat/floating/useScrollButtons";
import type { ListButtonsProps } from "@/components/chat/list/RoomMessageList";
import { useEpisodeChatActionState } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { useMessageList } from "./MessageListContext";
import { useEndingHint } from "./useEndingHint";

/** The controls at an answer's end. */
const FOOT_HEIGHT = 44;
/** What the buttons cover, from the list's lower edge: a single one, or two. */
const COVER = { from: 8, one: 54, two: 104 };

/** The buttons over the list. They leave free what can be pressed at its newest end; what is typed concerns them alone. */
export function MessageListButtons({ rest, ...place }: ListButtonsProps) {
  const { chatId, characterInfo, sortOrder } = useEpisodeChatDataState();
  const { input, isInputExpanded } = useEpisodeChatActionState();
  const isReady = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.READY;
  const hint = useEndingHint({ isButtonShown: isReady && !isInputExpanded });

  const { below } = useMessageList();
  const isOverFoot = useDerivedValue(() => {
    const foot = below.all.get() - rest.get();
    const covered = hint.exists && rest.get() >= THRESHOLD.MIN_DISTANCE_FROM_BOTTOM ? COVER.two : COVER.one;
    return foot - below.suggestions.get() < covered && foot + FOOT_HEIGHT > COVER.from;
  });
  const clearance = useDerivedValue<number>(() => withTiming(isOverFoot.get() ? 0 : 1, { duration: 150 }));
  return (
    <FloatingButtonComponent
      {...place}
      isReadyToStream={isReady}
      isInputExpanded={isInputExpanded}
      hasInput={input !== ""}
      sortOrder={sortOrder}
      characterId={characterInfo.characterId}
      chatId={chatId}
      hint={hint}
      clearance={clearance}
    />
  );
}
