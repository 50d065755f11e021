/** The `code` (live: `errorDetail`) of a refusal: what was asked for costs something else than its reader was shown. */
export const PRICE_HAS_CHANGED = "PRICE_HAS_CHANGED";
