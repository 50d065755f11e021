/*
 * Shows an ability check before the roll: the stat and difficulty as the title, the required dice,
 * and the terms that belong to it. During streaming only a thinking indicator is rendered.
 */
import { ARPGStreamingUI } from "@/components/arpg/narration";
import type { ARPGModifier, ARPGStatKey } from "@/features/arpg/records/history";
import { ARPG_STAT_NAMES } from "@/lib/arpg";
import { CheckCard, Difficulty, MagicCircle } from "./CheckCard";

/**
 * Exported because the stories take their difficulty options from its keys.
 */
export const ARPG_DIFFICULTY_CONFIG = {
  easy: "쉬움",
  normal: "보통",
  hard: "어려움",
  veryHard: "매우 어려움",
  nearlyImpossible: "불가능에 가까움",
  impossible: "불가능",
} as const;

type Props = {
  statType?: ARPGStatKey;
  stat?: number;
  /**
   * Any string is accepted; one that isn't a key of the table above leaves the label undefined.
   */
  difficulty?: string;
  requiredDice: number;
  difficultyDice?: number;
  /**
   * Become rows between the stat's bonus and the luck bonus, in the given order and labelled by
   * `source`.
   */
  modifiers: ARPGModifier[];
  luck?: number;
  isStreaming: boolean;
};

export function ARPGJudgeCard({
  statType,
  stat = 0,
  difficulty,
  requiredDice,
  difficultyDice = 0,
  modifiers,
  luck = 0,
  isStreaming,
}: Props) {
  if (isStreaming) return <ARPGStreamingUI thinkingState="judge" />;
  // Without a stat type the name is an empty string, which keeps "undefined" out of the title and
  // the bonus label.
  const statName = (statType && ARPG_STAT_NAMES[statType]) ?? "";
  return (
    <CheckCard
      color="RED"
      title={
        <Difficulty
          name={`${statName} 판정`}
          difficulty={ARPG_DIFFICULTY_CONFIG[difficulty as keyof typeof ARPG_DIFFICULTY_CONFIG]}
        />
      }
      requiredDice={requiredDice}
      terms={[
        ["기본 난이도", difficultyDice],
        [`${statName} 보정`, stat],
        ...modifiers.map(({ source, value }): [string, number] => [source, value]),
        ["행운 보너스", luck],
      ]}
      Background={<MagicCircle color="RED" />}
    />
  );
}
