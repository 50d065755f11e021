import { jsonParseSafely } from "./value";

/** Maximum length of a note without the paid extension. */
export const DEFAULT_USERNOTE_LENGTH = 500;

/** Price per answer and maximum length of an extended note. */
export type UsernotePayload = { pebbitQuantity: number; isBeta: boolean; maxLength: number };

const FALLBACK: UsernotePayload = { pebbitQuantity: 10, isBeta: false, maxLength: 2000 };

const toCount = (value: unknown, fallback: number) =>
  Number.isInteger(value) && Number(value) >= 0 ? Number(value) : fallback;

/** Reads the feature flag's payload, an object or JSON text. */
export function readUsernotePayload(payload: unknown): UsernotePayload {
  const values = Object(typeof payload === "string" ? jsonParseSafely(payload) : payload);
  return {
    pebbitQuantity: toCount(values.pebbitQuantity, FALLBACK.pebbitQuantity),
    isBeta: values.isBeta === true,
    maxLength: toCount(values.maxLength, FALLBACK.maxLength),
  };
}
