import { jsonParseSafely } from "./value";

/** A longer note needs the extension. */
export const DEFAULT_USERNOTE_LENGTH = 500;

/** What an extended note costs with each answer, and how long it may be. */
export type UsernotePayload = { pebbitQuantity: number; isBeta: boolean; maxLength: number };

/** Until an operator has set something else. */
const FALLBACK: UsernotePayload = { pebbitQuantity: 10, isBeta: false, maxLength: 2000 };

const toCount = (value: unknown, otherwise: number) =>
  Number.isInteger(value) && Number(value) >= 0 ? Number(value) : otherwise;

/** From the payload of the operator's switch, as it is or as text. */
export function readUsernotePayload(payload: unknown): UsernotePayload {
  const sent = Object(typeof payload === "string" ? jsonParseSafely(payload) : payload);
  return {
    pebbitQuantity: toCount(sent.pebbitQuantity, FALLBACK.pebbitQuantity),
    isBeta: sent.isBeta === true,
    maxLength: toCount(sent.maxLength, FALLBACK.maxLength),
  };
}
