/*
 * Takes the replay's numbers from a feature flag's JSON payload and lays them over the defaults,
 * which apply alone while the flag is off.
 */
import type { ReplayTuning } from "@/features/chat/pacedStream";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";

const DEFAULT: ReplayTuning = { delayRatio: 1, slice: 4, maxDuration: 500 };

/** How smoothly answers grow; operators may tune it. */
export function useStreamTuning(): ReplayTuning {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.STORY_CHAT_STREAM_DELAY);
  const tuning = enabled ? jsonParseSafely<Record<string, unknown>>(payload?.value) : {};
  // Drops everything but numbers: {"slice":"8","delayRatio":2} gives delayRatio 2 and leaves slice
  // at 4.
  const numbers = Object.entries(tuning).filter(([, value]) => typeof value === "number");
  return { ...DEFAULT, ...Object.fromEntries(numbers) };
}
