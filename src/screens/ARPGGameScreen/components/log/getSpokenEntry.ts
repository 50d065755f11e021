/*
 * Picks what is read aloud for a log entry: nothing for a start, the outcome for a dice result,
 * the entry's text otherwise.
 */
import { getOutcomeText } from "@/components/arpg/judge/getOutcomeText";
import type { ARPGGameHistory } from "@/features/arpg/records/history";
import { getSpokenText } from "@/lib/getSpokenText";

const RESULT_TYPES = ["judgeResult", "judgeInterveneResult", "judgeDeathResult"];

/** Text that screen readers announce for a new entry. */
export function getSpokenEntry({ status, content }: ARPGGameHistory): string | undefined {
  if (status === "start") return undefined;
  const { type, text, result, dice } = content;
  // Missing or non-numeric dice count as 0, and missing text is returned unconverted.
  return RESULT_TYPES.includes(type)
    ? `주사위 결과 ${getOutcomeText(result, Number(dice) || 0)}`
    : text && getSpokenText(text);
}
