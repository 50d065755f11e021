/*
 * Shows what an intervention check demands: the intervention as Markdown, the required dice and a
 * difficulty label, all in a red line bubble. While the text is still streaming, a thinking
 * indicator stands in for the whole card and the other props aren't used.
 */
import { StyleSheet } from "react-native";
import { ARPGLineBubble } from "@/components/arpg/frames/ARPGLineBubble";
import { ARPGRequiredDice } from "@/components/arpg/judge/ARPGRequiredDice";
import { Difficulty } from "@/components/arpg/judge/Difficulty";
import { ARPGStreamingUI } from "@/components/arpg/narration/ARPGStreamingUI";
import Markdown from "@/components/common/markdown/Markdown";
import { ARPG_BUBBLE_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";

/**
 * Keys are the values expected in the `difficulty` prop. This scale has steps of its own, such as
 * `veryEasy` and `worldChange`, that the ordinary judge card's table lacks.
 */
const INTERVENE_DIFFICULTY_CONFIG = {
  veryEasy: "경미함",
  easy: "쉬움",
  normal: "보통",
  hard: "어려움",
  veryHard: "아주 어려움",
  impossible: "불가능",
  worldChange: "세계관적 변화",
} as const;

type Props = {
  /**
   * A plain string, cast to a key at the lookup. The cast checks nothing at run time, so a missing
   * or unknown value gives Difficulty an undefined label.
   */
  difficulty?: string;
  requiredDice: number;
  interventionContent: string;
  isStreaming: boolean;
};

const styles = StyleSheet.create({
  bubble: { alignItems: "center", gap: 12, paddingVertical: 20, paddingHorizontal: 16 },
});

export const ARPGInterveneJudgeCard = ({
  difficulty,
  requiredDice,
  interventionContent,
  isStreaming,
}: Props) =>
  isStreaming ? (
    <ARPGStreamingUI thinkingState="judgeIntervene" />
  ) : (
    <ARPGLineBubble bgColor="brandForeground" color={ARPG_BUBBLE_COLOR.RED} style={styles.bubble}>
      <Markdown contents={interventionContent} />
      <ARPGRequiredDice
        requiredDice={requiredDice}
        color={ARPG_BUBBLE_COLOR.RED}
        linearGradientColors={ARPG_GRADIENT_COLORS.RED.LINE}
      />
      <Difficulty
        name="개입"
        difficulty={INTERVENE_DIFFICULTY_CONFIG[difficulty as keyof typeof INTERVENE_DIFFICULTY_CONFIG]}
      />
    </ARPGLineBubble>
  );
