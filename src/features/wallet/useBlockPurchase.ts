/*
 * Reads the purchase flag's JSON payload and lays it over defaults that leave each product type
 * open.
 */
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useVariant } from "@/services/flags/useVariant";

type Block = { description: string; isDisabled: boolean };
type Blocks = Record<"pebbit" | "subscription" | "unlimited", Block>;

const OPEN: Block = { description: "", isDisabled: false };

/** What the operators have taken off sale for now. */
export function useBlockPurchase(): Blocks {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.PURCHASE_TOGGLE);
  const blocks = enabled ? jsonParseSafely<Partial<Blocks>>(payload?.value ?? "") : {};
  // Shallow: a payload with only `pebbit` replaces that whole block, `description` included, and
  // the others stay open.
  return { pebbit: OPEN, subscription: OPEN, unlimited: OPEN, ...blocks };
}
