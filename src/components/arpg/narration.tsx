/*
 * Renders story text from Markdown in a bubble, and a waiting line with a blinking cursor while
 * that text is still empty. ARPGMarkdownView chooses between them: non-empty contents goes into
 * the bubble, otherwise isStreaming decides whether ARPGStreamingUI or nothing appears. The
 * waiting line takes its words from a table keyed by state and drives its cursor from a timer that
 * lives as long as the component is mounted.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import Markdown from "@/components/common/markdown/Markdown";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";
import { ARPGLineBubble } from "./frames/bubbles";

/**
 * The keys also form the type of thinkingState, so a new state needs only an entry here.
 */
const THINKING_STATE_MESSAGES = {
  characterAction: "AI가 고민하는 중...",
  judge: "판정 난이도 연산 중...",
  judgeIntervene: "인과율 계산 중...",
  situation: "연결된 사건 확인 중...",
} as const;

const BLINK_MS = 500;
const streamingUIStyles = StyleSheet.create({ cursor: { width: 2, height: "60%", borderRadius: 2 } });

/** Shown while the server generates an entry. */
export function ARPGStreamingUI({ thinkingState }: { thinkingState: keyof typeof THINKING_STATE_MESSAGES }) {
  const { colors } = useColors();
  const opacity = useSharedValue(0);
  const blinking = useAnimatedStyle(() => ({ opacity: opacity.value }));
  // The shared value keeps its identity between renders, so one interval runs per mount; the
  // cleanup stops it on unmount.
  useEffect(() => {
    const timer = setInterval(() => {
      // Exactly 0 fades in and any other value fades out, over the same time as the interval.
      opacity.value = withTiming(opacity.value === 0 ? 1 : 0, { duration: BLINK_MS });
    }, BLINK_MS);
    return () => clearInterval(timer);
  }, [opacity]);
  return (
    <HStack alignItems="center" justifyContent="center" gap={2} pv={12} ph={8} role="status">
      <Typo fontColor="lineGray1">{THINKING_STATE_MESSAGES[thinkingState]}</Typo>
      <Animated.View style={[streamingUIStyles.cursor, { backgroundColor: colors.brandStroke }, blinking]} />
    </HStack>
  );
}

type Props = {
  /** Markdown. */
  contents: string;
  isStreaming?: boolean;
  /** Describes the situation, not the character's action. */
  isSituationMessage?: boolean;
};

const markdownViewStyles = StyleSheet.create({ bubble: { paddingHorizontal: 16, paddingVertical: 20 } });

/** Narration, or its loading state. */
export function ARPGMarkdownView({ contents, isStreaming, isSituationMessage = false }: Props) {
  if (contents) {
    return (
      <ARPGLineBubble bgColor="card" color={ARPG_BUBBLE_COLOR.GRAY} style={markdownViewStyles.bubble}>
        <Markdown contents={contents} />
      </ARPGLineBubble>
    );
  }
  // Empty contents ends up here, so an entry that is no longer streaming and has no text renders
  // nothing.
  return isStreaming ? (
    <ARPGStreamingUI thinkingState={isSituationMessage ? "situation" : "characterAction"} />
  ) : null;
}
