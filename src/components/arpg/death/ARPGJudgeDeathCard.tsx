/*
 * Shows a thinking indicator while the judgement is streaming, and afterwards a gray check card
 * listing the required dice and the terms behind it.
 */
import { CheckCard } from "@/components/arpg/judge/CheckCard";
import { MagicCircle } from "@/components/arpg/judge/MagicCircle";
import { ARPGStreamingUI } from "@/components/arpg/narration/ARPGStreamingUI";
import { Typo } from "@/components/common/design/Typo";
import type { ARPGModifier } from "@/features/arpg/records/history";

type Props = {
  requiredDice: number;
  /**
   * A missing number becomes 0, so its row stays in the list instead of disappearing.
   */
  difficultyDice?: number;
  health?: number;
  /**
   * Each modifier adds a row of source and value, in array order, between health and luck.
   */
  modifiers: ARPGModifier[];
  luck?: number;
  isStreaming: boolean;
};

export const ARPGJudgeDeathCard = ({
  requiredDice,
  difficultyDice = 0,
  health = 0,
  modifiers,
  luck = 0,
  isStreaming,
}: Props) =>
  isStreaming ? (
    <ARPGStreamingUI thinkingState="judge" />
  ) : (
    <CheckCard
      color="GRAY"
      title={<Typo weight="medium">사망 판정</Typo>}
      requiredDice={requiredDice}
      terms={[
        ["기본 난이도", difficultyDice],
        ["체력 보정", health],
        ...modifiers.map(({ source, value }): [string, number] => [source, value]),
        ["행운 보너스", luck],
      ]}
    >
      <MagicCircle color="GRAY" />
    </CheckCard>
  );
