/*
 * Shows the outcome of a roll as an icon and a line of text in a highlighted band. The result is
 * reduced to success or failure, which selects both the icon and a colour set prepared when the
 * module loads, while the text comes from getOutcomeText.
 */
import { StyleSheet } from "react-native";
import { GradientView, TitleBand } from "@/components/arpg/frames/gradients";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_BUBBLE_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import { CheckIcon } from "./CheckCard";

/**
 * A dice of 0 takes precedence over `result` and gives a fixed text. Otherwise 15 with "success"
 * reads "15 → 성공!", and any other result, even a missing one, reads as a failure.
 */
export const getOutcomeText = (result: string | undefined, dice: number): string =>
  dice === 0 ? "사망 치트" : `${dice} → ${result === "success" ? "성공" : "실패"}!`;

/**
 * `color` is the bare list of channels, as in "255, 209, 26". With an opacity of 0.2 the gradient
 * rises from transparent to 0.2 in the middle and fades out again.
 */
const getGradient = (color: string, opacity: number) => [
  `rgba(${color}, 0.00)`,
  `rgba(${color}, ${opacity})`,
  `rgba(${color}, 0.00)`,
];
const COLORS = {
  success: {
    color: ARPG_BUBBLE_COLOR.YELLOW,
    panel: getGradient("255, 209, 26", 0.2),
    line: ARPG_GRADIENT_COLORS.YELLOW.LINE,
    band: getGradient("255, 238, 163", 0.15),
  },
  failure: {
    color: ARPG_BUBBLE_COLOR.GRAY,
    panel: ARPG_GRADIENT_COLORS.GRAY.OUTER,
    line: ARPG_GRADIENT_COLORS.GRAY.LINE,
    band: getGradient("204, 204, 204", 0.15),
  },
};

const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 12, paddingVertical: 16, paddingHorizontal: 16 },
  band: { borderRadius: 4 },
});

export function ARPGJudgeResultCard({ result, dice }: { result?: string; dice: number }) {
  // Follows the same rule as getOutcomeText, so the colours and the wording agree.
  const outcome = result === "success" ? "success" : "failure";
  const { color, panel, line, band } = COLORS[outcome];
  return (
    <GradientView colors={panel} style={styles.panel}>
      <Typo weight="medium">주사위 결과</Typo>
      <TitleBand innerColors={band} lineColors={line} diamondColor={color} style={styles.band}>
        <CheckIcon name={outcome} />
        <Typo size="lg" leading="none" weight="semibold">
          {getOutcomeText(result, dice)}
        </Typo>
      </TitleBand>
    </GradientView>
  );
}
