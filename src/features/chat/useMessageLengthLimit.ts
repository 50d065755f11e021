import get from "es-toolkit/compat/get";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";

/** The longest text that operators allow for one kind of message; Infinity when they set none. */
export function useMessageLengthLimit(key: string): number {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.CHATTING_MAX_LENGTH);
  const limit: unknown = enabled ? get(jsonParseSafely<object>(payload?.value), key) : undefined;
  return typeof limit === "number" ? limit : Number.POSITIVE_INFINITY;
}
