/*
 * Offers up to three suggested replies below the chat and shows placeholders while they are being
 * generated. A hook derives the entries from the room's data and socket contexts, and an empty
 * result means nothing is offered. The list draws each entry by its position, so a text replaces
 * its placeholder in the same animated item. Once all texts are there and the list has a height,
 * it asks its parent to scroll down.
 */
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
import { VisibleWhenReady } from "./VisibleWhenReady";

const MAX_RECOMMENDATIONS = 3;
/**
 * A single shared array, so every render without texts returns the same three undefined entries.
 */
const PLACEHOLDERS: undefined[] = Array(MAX_RECOMMENDATIONS).fill(undefined);

/** Suggested messages; undefined while they are being generated. */
function useRecommendations(): (string | undefined)[] {
  const { characterInfo, isAutoRecommendUserNextMessage, isGeneratingRecommendMessages } =
    useEpisodeChatDataState();
  const { streamingStatus, hasDisabledChatInput } = useEpisodeChatSocketState();
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const { checkScheduledSubmitMessage } = useEpisodeChatSocketAction();
  // Both parts are needed: an ending reached while the input is still enabled keeps its
  // suggestions.
  const isAtOpenEnding = getEndingStatus(lastMessage?.endingInfo).isEndingReached && hasDisabledChatInput;
  const isShown =
    isAutoRecommendUserNextMessage &&
    !characterInfo.isProhibited &&
    !isAnswering(streamingStatus) &&
    !checkScheduledSubmitMessage() &&
    !isAtOpenEnding;
  if (!isShown) return [];
  // Five chips are cut to three. A missing chip list gives placeholders, but an empty one stays
  // empty, because ?? replaces only null and undefined.
  return isGeneratingRecommendMessages
    ? PLACEHOLDERS
    : (lastMessage?.dynamicChipList?.slice(0, MAX_RECOMMENDATIONS) ?? PLACEHOLDERS);
}

/**
 * Index 0 starts after 300 ms, index 1 after 600 and index 2 after 900.
 */
const STAGGER_MS = 300;
/**
 * Pixels an item starts below its place; at progress 0.5 it is still 10 away.
 */
const SLIDE_DISTANCE = 20;

type MessageRecommendationItemProps = { recommendation?: string; index: number };

/** Suggestions appear one after the other. */
function MessageRecommendationItem({ recommendation, index }: MessageRecommendationItemProps) {
  const { onPressRecommendedChatAnswer, onPressEditRecommendedChatAnswer } = useEpisodeChatAction();
  // False until a profile with the setting is there, and then the novel font applies.
  const hasBubbles = useUserProfileStore(
    ({ userProfile }) => userProfile?.uiSetting?.isEpisodeBubbleEnabled === true,
  );
  const novelFontFamily = useNovelFontSettingStore((state) => state.novelFontFamily);
  const progress = useSharedValue(0);
  // Runs on mount. The index is also the item's key, so a text arriving for a placeholder doesn't
  // play the entrance again.
  useEffect(() => {
    progress.set(withDelay((index + 1) * STAGGER_MS, withTiming(1)));
  }, [index, progress]);
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: SLIDE_DISTANCE * (1 - progress.get()) }],
  }));
  // Wraps an action so that pressing a placeholder does nothing.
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
  scrollToBottom?: () => void;
  sortOrder: ChatMessageListSortOrder;
};

export function MessageRecommendationList({ scrollToBottom, sortOrder }: MessageRecommendationListProps) {
  const recommendations = useRecommendations();
  // A ref, because a layout change must not cause a render; the effect below only reads its latest
  // value.
  const isLaidOut = useRef(false);
  // Calls the newest callback without making it a dependency, so a new function from the parent
  // doesn't restart the timer.
  const scroll = useEffectEvent(() => scrollToBottom?.());

  // The length check matters: every() is true for an empty array, which would count as complete.
  const isComplete = recommendations.length > 0 && recommendations.every((text) => text !== undefined);
  useEffect(() => {
    // Only the DESC order scrolls. If the texts disappear within the delay, the cleanup cancels
    // the pending scroll.
    if (!isComplete || !isLaidOut.current || sortOrder !== ChatMessageListSortOrder.DESC) return;
    const timer = setTimeout(scroll, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isComplete, sortOrder]);

  return (
    <VisibleWhenReady
      style={recommendations.length > 0 && styles.column}
      onLayout={({ nativeEvent }) => {
        isLaidOut.current = nativeEvent.layout.height > 0;
      }}
    >
      {recommendations.map((text, index) => (
        <MessageRecommendationItem key={index} recommendation={text} index={index} />
      ))}
    </VisibleWhenReady>
  );
}
