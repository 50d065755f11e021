/*
 * Catalogue entries for the judge card. The default export holds the shared arguments and the
 * controls, and `check` builds each story from a name, a difficulty, the required dice and a stat.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import type { ARPGStatKey } from "@/features/arpg/records/history";
import { ARPG_STAT_NAMES } from "@/lib/arpg";
import { ARPG_DIFFICULTY_CONFIG, ARPGJudgeCard } from "./ARPGJudgeCard";

export default {
  title: "ARPG/ARPGGame/ARPGJudgeCard",
  component: ARPGJudgeCard,
  args: { modifiers: [], isStreaming: false },
  argTypes: {
    difficulty: { control: { type: "select" }, options: Object.keys(ARPG_DIFFICULTY_CONFIG) },
    requiredDice: { control: { type: "number", min: 0, max: 90 } },
    statType: { control: "select", options: Object.keys(ARPG_STAT_NAMES) },
  },
} satisfies Meta<typeof ARPGJudgeCard>;

/**
 * Leaves out `stat`, `difficultyDice` and `luck`, so the card falls back to 0 for each. The key
 * types make a misspelt difficulty or stat a compile error.
 */
const check = (
  name: string,
  difficulty: keyof typeof ARPG_DIFFICULTY_CONFIG,
  requiredDice: number,
  statType: ARPGStatKey,
): StoryObj<typeof ARPGJudgeCard> => ({ name, args: { difficulty, requiredDice, statType } });

/**
 * From here to `Impossible` the stories go through the difficulties, each with a different stat.
 */
export const Default = check("기본", "normal", 12, "strength");
export const Easy = check("쉬움", "easy", 8, "luck");
export const Normal = check("보통", "normal", 15, "dexterity");
export const Hard = check("어려움", "hard", 20, "intelligence");
export const VeryHard = check("매우 어려움", "veryHard", 25, "willpower");
export const NearlyImpossible = check("불가능에 가까움", "nearlyImpossible", 35, "charisma");
/**
 * The highest dice among the stories; the control allows up to 90.
 */
export const Impossible = check("불가능", "impossible", 70, "health");
/**
 * From here on there is one story for each stat, with difficulties that repeat.
 */
export const HealthCheck = check("체력 판정", "normal", 12, "health");
export const StrengthCheck = check("힘 판정", "hard", 18, "strength");
export const DexterityCheck = check("민첩 판정", "normal", 14, "dexterity");
export const WillpowerCheck = check("의지 판정", "veryHard", 28, "willpower");
export const IntelligenceCheck = check("지능 판정", "hard", 16, "intelligence");
export const CharismaCheck = check("매력 판정", "normal", 11, "charisma");
export const LuckCheck = check("행운 판정", "nearlyImpossible", 30, "luck");
