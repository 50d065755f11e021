/*
 * Spreads one number over four sides; anything else passes unchanged.
 */
import type { Insets } from "react-native";

export const toInsets = (slop?: Insets | number | null): Insets | null | undefined =>
  typeof slop === "number" ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
