/**
 * A single value, so a field can't be in error and disabled at once.
 */
export type InputState = "enabled" | "error" | "disabled";
