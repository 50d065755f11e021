/*
 * Wraps a suggestion so that it fades in and rises into place, and passes its presses to the
 * chat's actions. It may be mounted before its text exists, and the entrance doesn't start again
 * when the text arrives.
 */
import { useEffect } from "react";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { MessageRecommendationItemView } from "@/components/chat/MessageRecommendationItemView";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useUserProfileStore } from "@/features/userProfile/myProfile";

const STEP_MS = 300;
const RISE = 20;

type Props = { recommendation?: string; index: number };

/** One suggestion; they come in one after the other. */
export function MessageRecommendationItem({ recommendation, index }: Props) {
  const { onPressRecommendedChatAnswer, onPressEditRecommendedChatAnswer } = useEpisodeChatAction();
  const hasBubbles = useUserProfileStore(
    ({ userProfile }) => userProfile?.uiSetting?.isEpisodeBubbleEnabled === true,
  );
  const novelFontFamily = useNovelFontSettingStore((state) => state.novelFontFamily);
  const progress = useSharedValue(0);
  useEffect(() => {
    // The first item starts after 300 ms, the third after 900 ms.
    progress.set(withDelay((index + 1) * STEP_MS, withTiming(1)));
  }, [index, progress]);
  // A single progress drives both: at 0.5 the item is half visible and 10 below its place.
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: RISE * (1 - progress.get()) }],
  }));
  const run = (action: (text: string) => void) => () => {
    // A press before the text has arrived does nothing.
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
