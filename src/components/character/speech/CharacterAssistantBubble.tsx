/*
 * Renders a character's text as Markdown in an accent-coloured bubble, with optional children
 * inside the same bubble.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import Markdown from "@/components/common/markdown/characterChat/Markdown";

type Props = {
  contents: string;
  hideImage?: boolean;
  /**
   * Handed on to `Markdown`; the bubble's own style doesn't depend on it.
   */
  isStreaming?: boolean;
  /**
   * Takes precedence over the bubble's `maxWidth`, so a value wider than the parent would overflow
   * it.
   */
  minWidth?: number;
  /** Below the text. */
  children?: ReactNode;
};

const styles = StyleSheet.create({
  bubble: {
    // In browsers a word without an end would widen it.
    maxWidth: "100%",
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderTopStartRadius: 0,
  },
});

/** What a character says. */
export function CharacterAssistantBubble({ contents, hideImage, isStreaming, minWidth, children }: Props) {
  const { colors } = useColors();
  return (
    <View style={[styles.bubble, { minWidth, backgroundColor: colors.accent }]}>
      <Markdown contents={contents} hideImage={hideImage} isStreaming={isStreaming} />
      {children}
    </View>
  );
}
