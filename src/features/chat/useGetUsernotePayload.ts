import { readNotePrice } from "@/lib/answerPrice";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useVariant } from "@/services/flags/useVariant";

/** What a longer user note costs with each message, and how long it may be. */
export type UsernotePayload = { pebbitQuantity: number; isBeta: boolean; maxLength: number };

const FALLBACK = { isBeta: false, maxLength: 2000 };

/** Operators may set some of it; the rest stays as it is. */
export function useGetUsernotePayload(): UsernotePayload {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.USERNOTE);
  const value = enabled ? payload?.value : undefined;
  return {
    ...FALLBACK,
    ...jsonParseSafely<Partial<UsernotePayload>>(value),
    pebbitQuantity: readNotePrice(value),
  };
}
