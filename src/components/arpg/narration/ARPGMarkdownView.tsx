/*
 * Shows Markdown narration in a gray line bubble, or a waiting line in its place until the first
 * text arrives. Text takes priority over isStreaming, so a partly streamed entry is already drawn
 * as a bubble.
 */
import { StyleSheet } from "react-native";
import { ARPGLineBubble } from "@/components/arpg/frames/ARPGLineBubble";
import Markdown from "@/components/common/markdown/Markdown";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";
import { ARPGStreamingUI } from "./ARPGStreamingUI";

type Props = {
  /** Markdown. */
  contents: string;
  isStreaming?: boolean;
  /** Describes the situation, not the character's action. */
  isSituationMessage?: boolean;
};

const styles = StyleSheet.create({ bubble: { paddingHorizontal: 16, paddingVertical: 20 } });

/** Narration, or its loading state. */
export function ARPGMarkdownView({ contents, isStreaming, isSituationMessage = false }: Props) {
  if (contents) {
    return (
      <ARPGLineBubble bgColor="card" color={ARPG_BUBBLE_COLOR.GRAY} style={styles.bubble}>
        <Markdown contents={contents} />
      </ARPGLineBubble>
    );
  }
  // isSituationMessage only picks the wording of the waiting line; it has no effect once there is
  // text.
  return isStreaming ? (
    <ARPGStreamingUI thinkingState={isSituationMessage ? "situation" : "characterAction"} />
  ) : null;
}
