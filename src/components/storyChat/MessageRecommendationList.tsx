import { useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { MessageRecommendationItemView } from "@/components/chat/MessageRecommendationItemView";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  isAnswering,
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
  useEpisodeChatSocketTransientState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { getEndingStatus } from "@/features/storyChat/endings";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ReadyRoomOnly } from "./ReadyRoomOnly";

const MOST = 3;
const WAITING: undefined[] = Array(MOST).fill(undefined);

/** The suggested next messages. An absent text is still being written. */
function useRecommendations(): (string | undefined)[] {
  const { characterInfo, isAutoRecommendUserNextMessage, isGeneratingRecommendMessages } =
    useEpisodeChatDataState();
  const { streamingStatus, hasDisabledChatInput } = useEpisodeChatSocketState();
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const { checkScheduledSubmitMessage } = useEpisodeChatSocketAction();
  const isAtOpenEnding = getEndingStatus(lastMessage?.endingInfo).isEndingReached && hasDisabledChatInput;
  const isShown =
    isAutoRecommendUserNextMessage &&
    !characterInfo.isProhibited &&
    !isAnswering(streamingStatus) &&
    !checkScheduledSubmitMessage() &&
    !isAtOpenEnding;
  if (!isShown) return [];
  return isGeneratingRecommendMessages ? WAITING : (lastMessage?.dynamicChipList?.slice(0, MOST) ?? WAITING);
}

const STEP_MS = 300;
const RISE = 20;

type MessageRecommendationItemProps = { recommendation?: string; index: number };

/** One suggestion; they come in one after the other. */
function MessageRecommendationItem({ recommendation, index }: MessageRecommendationItemProps) {
  const { onPressRecommendedChatAnswer, onPressEditRecommendedChatAnswer } = useEpisodeChatAction();
  const hasBubbles = useUserProfileStore(
    ({ userProfile }) => userProfile?.uiSetting?.isEpisodeBubbleEnabled === true,
  );
  const novelFontFamily = useNovelFontSettingStore((state) => state.novelFontFamily);
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay((index + 1) * STEP_MS, withTiming(1)));
  }, [index, progress]);
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: RISE * (1 - progress.get()) }],
  }));
  const run = (action: (text: string) => void) => () => {
    if (recommendation !== undefined) action(recommendation);
  };
  return (
    <Animated.View style={[{ width: "100%" }, style]}>
      <MessageRecommendationItemView
        recommendation={recommendation}
        novelFontId={hasBubbles ? undefined : novelFontFamily}
        onPressText={run(onPressRecommendedChatAnswer)}
        onPressEdit={run(onPressEditRecommendedChatAnswer)}
      />
    </Animated.View>
  );
}

const SCROLL_DELAY_MS = 150;

const styles = StyleSheet.create({
  column: { width: "100%", alignItems: "flex-end", gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});

type MessageRecommendationListProps = {
  /** Brings the list's newest end into view. */
  scrollToBottom?: () => void;
  sortOrder: ChatMessageListSortOrder;
};

/** Up to three next messages that the story suggests. */
export function MessageRecommendationList({ scrollToBottom, sortOrder }: MessageRecommendationListProps) {
  const slots = useRecommendations();
  const isLaidOut = useRef(false);
  const scroll = useEffectEvent(() => scrollToBottom?.());

  const isComplete = slots.length > 0 && slots.every((text) => text !== undefined);
  useEffect(() => {
    if (!isComplete || !isLaidOut.current || sortOrder !== ChatMessageListSortOrder.DESC) return;
    const timer = setTimeout(scroll, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isComplete, sortOrder]);

  return (
    <ReadyRoomOnly
      style={slots.length > 0 && styles.column}
      onLayout={({ nativeEvent }) => {
        isLaidOut.current = nativeEvent.layout.height > 0;
      }}
    >
      {slots.map((text, index) => (
        <MessageRecommendationItem key={index} recommendation={text} index={index} />
      ))}
    </ReadyRoomOnly>
  );
}
