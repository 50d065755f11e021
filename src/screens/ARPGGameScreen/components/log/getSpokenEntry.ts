import { getOutcomeText } from "@/components/arpg/judge/getOutcomeText";
import type { ARPGGameHistory } from "@/features/arpg/records/history";
import { getSpokenText } from "@/lib/getSpokenText";

const RESULTS = ["judgeResult", "judgeInterveneResult", "judgeDeathResult"];

/** What is read out of an entry that has just come. */
export function getSpokenEntry({ status, content }: ARPGGameHistory): string | undefined {
  if (status === "start") return undefined;
  const { type, text, result, dice } = content;
  return RESULTS.includes(type)
    ? `주사위 결과 ${getOutcomeText(result, Number(dice) || 0)}`
    : text && getSpokenText(text);
}
