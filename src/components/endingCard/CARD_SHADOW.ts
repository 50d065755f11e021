/**
 * A shadow towards the lower right, read-only in its type.
 */
export const CARD_SHADOW = { boxShadow: "10px 20px 20px rgba(0, 0, 0, 0.25)" } as const;
