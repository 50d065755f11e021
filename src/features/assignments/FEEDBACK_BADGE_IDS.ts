const configured = process.env.EXPO_PUBLIC_FEEDBACK_BADGE_IDS;

/** The badges after which readers are asked how they like the service. */
export const FEEDBACK_BADGE_IDS =
  configured?.split(",") ??
  (["68f1a0c2b7d93e5401a0c003", "68f1a0c2b7d93e5401a0c006", "68f1a0c2b7d93e5401a0c00e"] as const);
