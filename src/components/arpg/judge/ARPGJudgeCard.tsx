import { ARPGStreamingUI } from "@/components/arpg/narration/ARPGStreamingUI";
import { ARPG_DIFFICULTY_CONFIG } from "@/features/arpg/constants";
import type { ARPGModifier, ARPGStatKey } from "@/features/arpg/records/history";
import { ARPG_STAT_NAMES } from "@/lib/arpg/constants";
import { CheckCard } from "./CheckCard";
import { Difficulty } from "./Difficulty";
import { MagicCircle } from "./MagicCircle";

type Props = {
  statType?: ARPGStatKey;
  stat?: number;
  difficulty?: string;
  requiredDice: number;
  difficultyDice?: number;
  modifiers: ARPGModifier[];
  luck?: number;
  isStreaming: boolean;
};

/** A check of a stat. */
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
