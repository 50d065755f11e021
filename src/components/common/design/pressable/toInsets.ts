import type { Insets } from "react-native";

/** A single number widens the touch area on all four sides. */
export const toInsets = (slop?: Insets | number | null): Insets | null | undefined =>
  typeof slop === "number" ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
