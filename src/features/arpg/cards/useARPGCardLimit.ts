/*
 * Reads the character limit from the payload of a feature flag, with a built-in default.
 */
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useVariant } from "@/services/flags/useVariant";

const DEFAULT_LIMIT = 3;

/** Maximum number of characters per player and game. */
export function useARPGCardLimit(): number {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.ARPG_CONFIG);
  const config = enabled
    ? jsonParseSafely<{ maxCharacterCount?: unknown } | null>(payload?.value, null)
    : null;
  const limit = config?.maxCharacterCount;
  // Only integers count: "5" or 2.5 falls back to 3, while 0 is accepted as given.
  return Number.isInteger(limit) ? (limit as number) : DEFAULT_LIMIT;
}
