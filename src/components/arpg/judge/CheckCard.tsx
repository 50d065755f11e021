import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ARPGBoxBubble } from "@/components/arpg/frames/ARPGBoxBubble";
import { GradientView } from "@/components/arpg/frames/GradientView";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ARPG_BUBBLE_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import { ARPGJudgeItem } from "./ARPGJudgeItem";
import { ARPGRequiredDice } from "./ARPGRequiredDice";

type Props = {
  color: "GRAY" | "RED";
  title: ReactNode;
  requiredDice: number;
  /** Summands of `requiredDice`. */
  terms: [label: string, value: number][];
  Background?: ReactNode;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 16, paddingTop: 28, paddingBottom: 24 },
});

/** The required dice result and its summands. */
export function CheckCard({ color, title, requiredDice, terms, Background, children }: Props) {
  const bubbleColor = ARPG_BUBBLE_COLOR[color];
  const [clear, glow] = ARPG_GRADIENT_COLORS[color].OUTER;
  return (
    <ARPGBoxBubble color={bubbleColor}>
      {Background}
      <GradientView isVertical colors={[glow, clear]} style={styles.panel}>
        {title}
        <ARPGRequiredDice
          requiredDice={requiredDice || 0}
          color={bubbleColor}
          linearGradientColors={[clear, bubbleColor, clear]}
        />
        <VStack alignItems="center" gap={4}>
          {terms.map(([label, value], index) => (
            <ARPGJudgeItem key={index} label={label} value={value} type={color === "RED" ? "red" : "gray"} />
          ))}
        </VStack>
      </GradientView>
      {children}
    </ARPGBoxBubble>
  );
}
